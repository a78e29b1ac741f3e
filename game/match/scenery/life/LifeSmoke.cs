/// <summary>Puffs or rings that leave a chimney or a crater one after the other.</summary>
sealed class LifeSmoke(Recipe entry, Vector3 tint) : Life
{
    readonly int count = entry.Count(6);
    readonly Vector3 source = new(entry.Number("x"), entry.Number("y"), entry.Number("z", Far));
    readonly Vector2 sizes = entry.Range("size", 0.2f), drift = entry.Range("drift");
    readonly float every = entry.Number("every", 1), alpha = entry.Number("alpha", 0.6f);
    readonly Vector3[] colours = Tinted(entry, tint, 0.15f);
    readonly LifeSprite sprite = SpriteOf(entry, LifeSprite.Puff);

    public override void Draw(LifeBatch batch, float time)
    {
        bool rings = sprite == LifeSprite.Ring;
        // With this life one puff leaves the source every so many seconds: six puffs at 1 second
        // live for 6 seconds each.
        float life = every * count;
        for (int i = 0; i < count; i++)
        {
            // Rings age faster and are finished after 62.5 percent of the life. They then wait at
            // age 1, where the paint below has no light.
            float age = MathF.Min(1, Maths.Repeat(time + i * every, life) / life * (rings ? 1.6f : 1));
            float size = Pick(sizes, MathF.Sqrt(age)) * 2;
            float way = age * life * 0.16f;
            // Each puff has its own fixed depth, so overlapping puffs keep their order. The
            // sideways drift grows with age, which bends the trail.
            var at = source + new Vector3(drift.X * way * (0.4f + age) + 0.03f * MathF.Sin(i * 4 + time), drift.Y * way, -0.002f * i);
            var paint = Paint(colours[i % colours.Length], alpha * Ramp(0, 0.12f, age) * (1 - age) * (1 - age * 0.3f), 0);
            batch.Upright(at, size, rings ? size * 0.45f : size, LifeSheet.Cell(sprite), paint, rings ? 0 : i * 1.3f + age * 0.6f);
        }
    }
}
