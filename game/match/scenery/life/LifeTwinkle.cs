/// <summary>The few stars that flicker.</summary>
sealed class LifeTwinkle(Recipe entry, int seed, PlaceLook place) : Life
{
    readonly int count = entry.Count(12);
    readonly Vector2 across = entry.Range("x"), up = entry.Range("y"), sizes = entry.Range("size", 0.1f);
    readonly Vector3[] colours = entry.Colours("colours", "FFFFFF");

    public override void Draw(LifeBatch batch, float time)
    {
        for (int i = 0; i < count; i++)
        {
            var at = new Vector3(Pick(across, LotX(i, seed * 0.1f)), Pick(up, LotY(i, seed * 0.2f)), Far);
            // The place does not depend on time, so a star behind or close above the land is left
            // out in every picture, and fewer than count may show.
            if (at.Y < place.Land(at.X) + 0.15f)
                continue;
            // Five different paces, from 0.7 to 1.62, keep the stars out of step. The square makes
            // them dim for longer than they are bright: half way up the swing gives only 0.25.
            float light = MathF.Pow(0.5f + 0.5f * MathF.Sin(time * (0.7f + i % 5 * 0.23f) + i * 2.1f), 2);
            float size = Pick(sizes, LotSize(i)) * 2 * (0.6f + 0.4f * light);
            batch.Upright(at, size, size, LifeSheet.Cell(LifeSprite.Star), Paint(colours[i % colours.Length], 0.25f + 0.75f * light, 1));
        }
    }
}
