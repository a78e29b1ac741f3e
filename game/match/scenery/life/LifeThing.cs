/// <summary>The place's own things: lotus, rocks, reeds. They sway and bob where they stand.</summary>
sealed class LifeThing(Recipe entry, int seed, int firstCell) : Life
{
    const float DriftLap = 8;

    readonly int count = entry.Count(1), variants = LifeSheet.Variants(entry);
    readonly Vector2 across = entry.Range("x"), away = entry.Range("z", Far), sizes = entry.Range("size", 1);
    readonly float room = LifeSheet.Room(entry), drift = entry.Number("drift"), sway = entry.Number("sway"), bob = entry.Number("bob");
    /// <summary>
    /// The value of under thins only flat things, since upright ones are painted at full strength.
    /// The turn is in degrees a second, as it is multiplied by time below.
    /// </summary>
    readonly float mirror = entry.Number("mirror", 0.42f), alpha = 1 - entry.Number("under"), spin = float.DegreesToRadians(entry.Number("turn"));
    readonly bool flat = entry.Has("flat"), turns = entry.Has("turn");
    /// <summary>
    /// Without an entry this stays null, and then every second thing is mirrored.
    /// </summary>
    readonly bool? flipped = entry.Has("flip") ? entry.Number("flip") > 0 : null;

    public override void Draw(LifeBatch batch, float time)
    {
        for (int i = 0; i < count; i++)
        {
            float phase = i * 1.9f + seed;
            float x = Pick(across, count == 1 ? 0.5f : LotX(i, seed * 0.37f));
            // A drifting thing laps from 1 before the range to 7 beyond its start: with a range
            // from -3 it runs from -4 to 4. Nothing fades at the jump, so both ends should be out
            // of sight.
            if (drift != 0)
                x = across.X - 1 + Maths.Repeat(x - across.X + 1 + drift * time, DriftLap);
            float y = bob * MathF.Sin(time * 1.3f + phase);
            float z = Pick(away, (i + 0.5f) / count);
            float size = Pick(sizes, LotSize(i));
            float wide = size * room;
            float lean = sway * MathF.Sin(time * 0.9f + phase);
            var cell = LifeSheet.Cell(firstCell + i % variants);
            if (flipped ?? i % 2 == 1)
                (cell.X, cell.Z) = (cell.Z, cell.X);
            if (flat)
            {
                // A flat thing slides with the sway instead of leaning, and the absolute value
                // keeps it at least 0.01 above the water while it bobs.
                batch.Flat(x + lean, z, wide, wide * 1.05f, cell, new Vector4(alpha), 0.03f * MathF.Sin(time * 0.5f + phase), 0.01f + MathF.Abs(y));
                continue;
            }
            // Half the width sets the lower edge on the water, sunk by 0.02 of the size. A turning
            // thing hangs by its axle instead and does not bob: at size 2 its middle is at 0.92.
            var middle = new Vector3(x, turns ? size * LifeSheet.Axle : wide / 2 + y - 0.02f * size, z);
            batch.Upright(middle, wide, wide, cell, Vector4.One, spin * time + lean * 0.6f);
            // The mirror image takes no turn, so it stays upright while the thing sways.
            if (mirror > 0)
                batch.Mirrored(middle, wide, wide, cell, new Vector4(mirror));
        }
    }
}
