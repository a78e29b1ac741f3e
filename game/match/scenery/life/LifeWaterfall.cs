/// <summary>Bright streaks that run down a painted waterfall, and the spray at its foot.</summary>
sealed class LifeWaterfall(Recipe entry, Vector3 tint) : Life
{
    const int Streaks = 22, Puffs = 5;

    readonly Vector3 foot = new(entry.Number("x"), entry.Number("y"), Far);
    readonly float high = entry.Number("size", 1), wide = entry.Number("wide", 0.15f), speed = entry.Number("speed", 1);

    public override void Draw(LifeBatch batch, float time)
    {
        for (int i = 0; i < Streaks; i++)
        {
            // Time shifts the lot, so each streak runs from 0 at the top to 1 at the foot and
            // starts again, in about 2.9 seconds at speed 1.
            float down = LotX(i, time * speed * 0.35f);
            float light = Ramp(0, 0.15f, down) * Ramp(1, 0.85f, down);
            // The square speeds the streak up as it falls: half way through its time it is still
            // at three quarters of the height. Each keeps its own lane, which widens towards the
            // foot.
            var at = foot + new Vector3(wide * 0.62f * MathF.Sin(i * 2.4f) * (0.7f + 0.3f * down), high * (1 - down * down), 0);
            batch.Upright(at, wide * 0.9f, high * 0.26f, LifeSheet.Cell(LifeSprite.Line), Paint(tint, 0.75f * light, 0));
        }
        for (int i = 0; i < Puffs; i++)
        {
            // The spray lies a hundredth nearer than the streaks, so it is drawn over their lower
            // ends.
            var at = foot + new Vector3(wide * 1.2f * MathF.Sin(time * 0.6f + i * 2), 0.06f, -0.01f);
            batch.Upright(at, 0.42f, 0.28f, LifeSheet.Cell(LifeSprite.Puff), Paint(tint, 0.22f, 0), i);
        }
    }
}
