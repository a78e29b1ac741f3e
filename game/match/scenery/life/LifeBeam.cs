/// <summary>A lighthouse's turning lamp: two cones of light that swing through the sky, and their lanes on the water.</summary>
sealed class LifeBeam(Recipe entry) : Life
{
    /// <summary>A cone is cut into short pieces, or the picture on the widening strip would bend.</summary>
    const int Pieces = 7;

    readonly Vector3 lamp = new(entry.Number("x"), entry.Number("y"), Far), colour = entry.Colours("colours", "FFF0B4")[0];
    readonly float length = entry.Number("size", 5), wide = entry.Number("wide", 0.5f), every = entry.Number("every", 8);

    public override void Draw(LifeBatch batch, float time)
    {
        float turn = time / every * MathF.Tau;
        Beam(batch, turn);
        Beam(batch, turn + MathF.PI);
    }

    void Beam(LifeBatch batch, float turn)
    {
        // With near at 1 the lamp looks at us.
        var (near, across) = MathF.SinCos(turn);
        var reach = new Vector3(length * across, -0.16f * length * near, 0);
        Cone(batch, reach, wide * (1 + 0.9f * MathF.Max(0, near)), Paint(colour, 0.85f * (0.75f + 0.25f * near), 1));
        var glow = LifeSheet.Cell(LifeSprite.Glow);
        float dazzle = MathF.Pow(MathF.Max(0, near), 12);
        if (dazzle > 0.02f)
            batch.Upright(lamp with { Z = Far - 0.1f }, 1.9f, 1.9f, glow, Paint(colour, dazzle, 1));
        var lane = Paint(colour, 0.2f * (0.6f + 0.4f * near), 1);
        batch.Flat(lamp.X + reach.X * 0.55f, 9.2f, 1.1f + 1.4f * MathF.Abs(across), 5.5f, glow, lane, 0.35f * across);
    }

    void Cone(LifeBatch batch, Vector3 reach, float spread, Vector4 paint)
    {
        var cell = LifeSheet.Cell(LifeSprite.Curtain);
        float height = cell.W - cell.Y;
        for (int i = 0; i < Pieces; i++)
        {
            float from = i / (float)Pieces, to = (i + 1f) / Pieces;
            Vector3 start = lamp + reach * from, end = lamp + reach * to;
            Vector3 narrow = new(0, 0.05f + spread * from, 0), broad = new(0, 0.05f + spread * to, 0);
            var part = cell with { Y = cell.W - height * (0.11f + 0.89f * to), W = cell.W - height * (0.11f + 0.89f * from) };
            batch.Put(end + broad, end - broad, start - narrow, start + narrow, part, paint, paint, Far - 0.01f);
        }
    }
}
