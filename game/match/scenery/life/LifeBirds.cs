/// <summary>A small flock that crosses the sky in a wedge.</summary>
sealed class LifeBirds(Recipe entry, int seed, Vector3 tint) : Life
{
    const float Lap = 14;

    readonly int count = entry.Count(4);
    readonly Vector2 up = entry.Range("y", 2), sizes = entry.Range("size", 0.12f);
    readonly float gap = entry.Number("x", 0.4f), speed = entry.Number("speed", 0.4f);
    readonly Vector3[] colours = Tinted(entry, tint, 0.3f);

    public override void Draw(LifeBatch batch, float time)
    {
        // Seed 3 starts the flock at 9.3 % 4 + 2.2 = 3.5. The whole flock shares this one way and
        // its fade, which hides the jump when the lap starts again.
        float way = Maths.Repeat(time * MathF.Abs(speed) + seed * 3.1f % 4 + 2.2f, Lap);
        float alpha = 0.95f * Ramp(0, 0.5f, way) * Ramp(Lap, Lap - 0.5f, way);
        for (int i = 0; i < count; i++)
        {
            // Bird 0 leads; birds 1 and 2 have rank 1, birds 3 and 4 rank 2. Odd birds fly above
            // the leader and even ones below, which makes the wedge.
            int rank = (i + 1) / 2;
            float phase = i * 1.7f + seed;
            // The sign is applied last, so a negative speed mirrors the whole wedge and the leader
            // still flies in front.
            float x = (way - 4.5f - rank * gap) * MathF.Sign(speed);
            float y = Pick(up, LotX(i)) + (i % 2 == 0 ? -rank : rank) * 0.07f + 0.06f * MathF.Sin(time * 0.6f + phase);
            bool glides = MathF.Sin(time * 0.7f + phase) <= -0.4f;
            var wings = !glides && MathF.Sin(time * 5 + phase) > 0.25f ? LifeSprite.WingsDown : LifeSprite.WingsUp;
            float size = Pick(sizes, LotSize(i)) * 2;
            var paint = Paint(colours[i % colours.Length], alpha, 0);
            batch.Upright(new Vector3(x, y, Far - 0.3f), size, size, LifeSheet.Cell(wings), paint, 0.15f * MathF.Sin(phase));
        }
    }
}
