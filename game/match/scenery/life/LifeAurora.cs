/// <summary>Northern lights on the move: tall narrow curtains side by side, green at the foot and violet above.</summary>
sealed class LifeAurora(Recipe entry, int seed, PlaceLook place) : Life
{
    readonly int count = entry.Count(24) * 2;
    readonly Vector2 across = entry.Range("x"), up = entry.Range("y", 1.2f), heights = entry.Range("size", 2);
    readonly float alpha = entry.Number("alpha", 0.8f);
    readonly Vector3[] colours = entry.Colours("colours", "3AE88A");

    public override void Draw(LifeBatch batch, float time)
    {
        // Both bands run through the same places and differ only in phase, height, size and light.
        // If Count gives 24, that is 48 curtains a band and up to 96 of the batch's 1024 pieces.
        for (int band = 0; band < 2; band++)
            for (int i = 0; i < count; i++)
                Curtain(batch, time, band, (i + 0.5f) / count);
    }

    void Curtain(LifeBatch batch, float time, int band, float along)
    {
        float slow = time * 0.2f + band * 2.4f;
        // The weights 0.7 and 0.3 add up to 1, so the wave stays from -1 to 1 and 0.5 + 0.5 * wave
        // stays within 0 to 1 for Pick.
        float wave = MathF.Sin(along * 6.5f + slow) * 0.7f + MathF.Sin(along * 15 - slow) * 0.3f;
        float x = Pick(across, along) + 0.1f * MathF.Sin(along * 22 + slow * 2);
        float foot = Pick(up, 0.5f + 0.5f * wave) + band * 0.75f;
        float tall = Pick(heights, Wander(along * 9 + time * 0.3f, seed + band));
        float shimmer = 0.12f + 1.25f * MathF.Pow(Wander(along * 13 + time * 0.35f, seed + band * 9), 1.5f);
        float light = alpha * (band == 0 ? 0.62f : 0.34f) * shimmer * Ramp(0, 0.08f, along) * Ramp(1, 0.92f, along);

        // Land hides the lower part: cut there, on the card and on the sprite.
        float step = (across.Y - across.X) / count;
        // The card reaches 1.7 steps to either side, so the higher land of two points decides.
        // Land at 1.5, foot at 1 and height 2 give a cut of 0.25; the card then spans 1.5 to 3,
        // with its top unmoved.
        float cut = Math.Clamp((MathF.Max(place.Land(x - step), place.Land(x + step)) - foot) / tall, 0, 1);
        if (cut >= 1)
            return;
        var cell = LifeSheet.Cell(LifeSprite.Curtain);
        cell.W -= (cell.W - cell.Y) * cut;
        // The more is cut, the nearer the foot's colour comes to the top's, as it would at that
        // height of a whole curtain. Its light fades out by a cut of 0.25, so no bright edge
        // stands along the land.
        var low = Paint(Vector3.Lerp(colours[band % colours.Length], colours[^1], cut), light * Ramp(0.25f, 0, cut), 1);
        var middle = new Vector3(x, foot + tall * (1 + cut) / 2, Far - 0.02f);
        batch.Upright(middle, step * 3.4f, tall * (1 - cut), cell, Paint(colours[^1], light, 1), 0, low);
    }
}
