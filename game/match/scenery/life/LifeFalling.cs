/// <summary>Leaves, snow, rain and embers (a negative speed rises) in the air between angler and shore.</summary>
sealed class LifeFalling(Recipe entry, int seed, Vector3 tint) : Life
{
    const float Ceiling = 4.6f;

    readonly int count = entry.Count(20);
    readonly Vector2 sizes = entry.Range("size", 0.03f);
    readonly float speed = entry.Number("speed", 0.5f), sway = entry.Number("sway"), drift = entry.Number("drift");
    readonly float glow = entry.Number("glow"), alpha = entry.Number("alpha", 1);
    readonly Vector3[] colours = Tinted(entry, tint, entry.Number("glow") > 0 ? 1 : 0.25f);
    readonly LifeSprite sprite = SpriteOf(entry, LifeSprite.Flake);
    readonly bool spins = entry.Has("spins");

    public override void Draw(LifeBatch batch, float time)
    {
        bool streaks = sprite == LifeSprite.Line;
        for (int i = 0; i < count; i++)
        {
            float phase = i * 2.39f + seed;
            // For lots from 0 to 1 the depth runs from 4.2 to 11.4.
            float z = 4.2f + 7.2f * LotX(i);
            // Each piece has its own pace, from 0.8 to 1.2 of the speed. A falling piece soon
            // gives a negative number here, so this relies on Repeat to bring it back between 0
            // and Ceiling; the fade below hides the jump.
            float y = Maths.Repeat(LotY(i) * Ceiling - speed * (0.8f + 0.4f * (i * 0.33f % 1)) * time, Ceiling);
            // Half the width of the strip grows with depth, as the view does: 2.46 at depth 4.2
            // and 4.62 at 11.4. The wrap in x uses the same number.
            float reach = 1.2f + z * 0.3f;
            float x = Maths.Repeat((i * 0.377f + seed * 0.1f) % 1 * reach * 2 + drift * time, reach * 2) - reach + sway * MathF.Sin(time * 0.9f + phase) * 0.5f;
            // Streaks lean along their path: drift 0.5 at speed 5 turns them by 0.1, which is
            // close to the true angle while the drift is small against the speed.
            float turn = spins ? phase + MathF.Sin(time * 1.3f + phase) * 1.6f : streaks ? drift / speed : 0;
            // The width swings between 0.45 and 1, so a flat sprite seems to tumble.
            float narrow = spins ? 0.45f + 0.55f * MathF.Abs(MathF.Sin(time * 1.1f + phase)) : streaks ? 0.35f : 1;
            float size = Pick(sizes, LotSize(i)) * 2;
            float fade = Ramp(0, 0.3f, y) * Ramp(Ceiling, Ceiling - 0.4f, y);
            batch.Upright(new Vector3(x, y, z), size * narrow, size, LifeSheet.Cell(sprite), Paint(colours[i % colours.Length], alpha * fade, glow), turn);
        }
    }
}
