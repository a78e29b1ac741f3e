/// <summary>Lanterns, candles, fireflies, jellyfish, kites: they hover, breathe and slowly travel.</summary>
sealed class LifeDrift : Life
{
    readonly int count, seed;
    readonly Vector2 across, up, away, sizes, drift;
    readonly float sway, speed, glow, halo, mirror, alpha;
    readonly Vector3[] colours;
    readonly LifeSprite sprite;
    readonly bool flat, burns;

    public LifeDrift(Recipe entry, int seed, Vector3 tint)
    {
        this.seed = seed;
        count = entry.Count(1);
        (across, up, away) = (entry.Range("x"), entry.Range("y"), entry.Range("z", Far));
        sizes = entry.Range("size", 0.1f);
        // A single number arrives as two equal parts, so a pair of equal numbers is treated in the
        // same way and loses its climb.
        drift = entry.Range("drift");
        // One number drifts sideways only.
        if (drift.X == drift.Y)
            drift.Y = 0;
        (sway, speed, alpha) = (entry.Number("sway"), entry.Number("speed", 0.8f), entry.Number("alpha", 1));
        (glow, halo, mirror) = (entry.Number("glow"), entry.Number("halo"), entry.Number("mirror"));
        sprite = SpriteOf(entry, LifeSprite.Glow);
        flat = entry.Has("flat");
        burns = sprite is LifeSprite.Lantern or LifeSprite.Candle;
        colours = Tinted(entry, tint, burns || glow > 0 ? 1 : 0);
    }

    public override void Draw(LifeBatch batch, float time)
    {
        float length = across.Y - across.X, room = up.Y - up.X;
        for (int i = 0; i < count; i++)
        {
            float phase = i * 2.39f + seed;
            // The extra 0.01 keeps the lap above zero when the range is a single number. With
            // length 6 and drift 0.5, a piece that starts at 5.4 has reached 6.4 after two seconds
            // and reappears at 0.39.
            float along = Maths.Repeat(LotX(i, seed * 0.11f) * length + drift.X * time, length + 0.01f);
            float climb = room > 0 ? Maths.Repeat(LotY(i, seed * 0.23f) * room + drift.Y * time, room) : 0;
            // Depth goes by index in even steps, not by lot, and a single piece gets the middle of
            // the range. The sway is added after the wrap, so a piece may swing a little beyond
            // its range.
            var at = new Vector3(
                across.X + along + sway * MathF.Sin(time * 0.7f + phase),
                up.X + climb + sway * 0.5f * MathF.Sin(time * 0.9f + phase * 1.7f),
                Pick(away, (i + 0.5f) / count));
            // Only an axis that drifts has a jump to hide. A thing that stands still near the edge
            // of its range must not be dimmed for it.
            float fade = (drift.X == 0 ? 1 : AwayFromEnds(along, length)) * (drift.Y == 0 || room <= 0 ? 1 : AwayFromEnds(climb, room));
            // The two sines of unequal pace give 0.15 to 1.25; the clamp below cuts this at 1, so
            // a piece rests at full light for a while before it dims.
            float breath = glow > 0 ? 0.7f + 0.55f * MathF.Sin(time * speed + phase * 3) * MathF.Sin(time * speed * 0.37f + phase) : 1;
            float size = Pick(sizes, LotSize(i)) * 2;
            var colour = colours[i % colours.Length];
            var paint = Paint(colour, alpha * fade * Math.Clamp(breath, 0.08f, 1), glow);
            if (flat)
                Lay(batch, at, size, paint, phase);
            else
                Hang(batch, at, size, paint, colour * fade, phase);
        }
    }

    /// <summary>
    /// Nothing at either end and full light from 0.4 inwards, so a range shorter than 0.8 never
    /// lets a piece reach full light.
    /// </summary>
    static float AwayFromEnds(float along, float length) => Ramp(0, 0.4f, along) * Ramp(length, length - 0.4f, along);

    /// <summary>
    /// The height in at is not used: Flat puts the piece at its own default height just above the
    /// water.
    /// </summary>
    void Lay(LifeBatch batch, Vector3 at, float size, Vector4 paint, float phase)
    {
        // Foam lies along the waves.
        if (sprite == LifeSprite.Foam)
            batch.Flat(at.X, at.Z, size * 2.2f, size * 0.8f, LifeSheet.Cell(sprite), paint);
        else
            batch.Flat(at.X, at.Z, size, size * 1.5f, LifeSheet.Cell(sprite), paint, sprite == LifeSprite.Glow ? 0 : phase);
    }

    /// <summary>
    /// The light passed in carries the fade at the ends but neither alpha nor breath, so the halo
    /// keeps its strength while the sprite breathes.
    /// </summary>
    void Hang(LifeBatch batch, Vector3 at, float size, Vector4 paint, Vector3 light, float phase)
    {
        Vector4 cell = LifeSheet.Cell(sprite), shine = LifeSheet.Cell(LifeSprite.Glow);
        // Lanterns and candles are lifted by a third of their size. This comes first, because the
        // sprite, its halo and both mirror images all take their place from the same point.
        if (burns)
            at.Y += size * 0.35f;
        // LifeRenderer hands batch.Time to Draw as its time, so the swing of kites and the flicker
        // below run on the same clock as the movement.
        batch.Upright(at, size, size, cell, paint, sprite == LifeSprite.Kite ? 0.3f * MathF.Sin(batch.Time * 0.8f + phase) : 0);
        if (mirror > 0)
            batch.Mirrored(at, size * 0.9f, size * 1.6f, cell, paint * mirror);
        if (halo <= 0)
            return;
        float flicker = 0.85f + 0.15f * MathF.Sin(batch.Time * 5 + phase);
        // A hundredth nearer is enough for the batch to sort the halo after its sprite, and so to
        // draw it over it.
        batch.Upright(at with { Z = at.Z - 0.01f }, size + halo, size + halo, shine, Paint(light, 0.42f * flicker, 1));
        if (mirror > 0)
            batch.Mirrored(at with { Y = at.Y + size }, size * 1.8f, halo * 2.2f, shine, Paint(light, 0.45f * mirror, 1));
    }
}
