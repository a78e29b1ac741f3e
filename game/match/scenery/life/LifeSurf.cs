/// <summary>Foam that runs up and fades.</summary>
sealed class LifeSurf(Recipe entry, Vector3 tint) : Life
{
    readonly int count = entry.Count(8);
    readonly Vector2 across = entry.Range("x"), size = entry.Range("size", 0.5f);
    readonly float z = entry.Number("z", 11), every = entry.Number("every", 4), glow = entry.Number("glow");
    readonly Vector3[] colours = Tinted(entry, tint, entry.Number("glow") > 0 ? 1 : 0.35f);

    public override void Draw(LifeBatch batch, float time)
    {
        for (int i = 0; i < count; i++)
        {
            // Time shifts the lot, so it serves as an age that runs from 0 to 1 once in every so
            // many seconds, with each patch at its own stage.
            float age = LotX(i, time / every);
            float x = Pick(across, (i + 0.5f) / count);
            var paint = Paint(colours[i % colours.Length], 0.85f * Ramp(0, 0.25f, age) * Ramp(1, 0.45f, age), glow);
            // Here the two sizes are width and depth, not a range to pick from. The height of 0.02
            // lifts the foam above pieces at Flat's default height.
            batch.Flat(x, z - 0.25f + 0.3f * age, size.X * (1.1f + age), size.Y * (1.3f + age), LifeSheet.Cell(LifeSprite.Foam), paint, 0, 0.02f);
        }
    }
}
