namespace Workshop.Fish;

// The cells of the lower half: eye, fins and limbs.
sealed partial class Painter
{
    delegate (Vector3 Colour, float Gloss, float Glow) CellPaint(float u, float v);

    void PaintCell(int cell, CellPaint paint)
    {
        int wide = size / 4, high = size / 8;
        for (var y = 0; y < high; y++)
            for (var x = 0; x < wide; x++)
            {
                var (c, gloss, glow) = paint((x + 0.5f) / wide, (y + 0.5f) / high);
                Set(cell % 4 * wide + x, size / 2 + cell / 4 * high + y, c, gloss, glow);
            }
    }

    CellPaint FinColour(string name, Fin fin)
    {
        Vector3 root = Colour(fin.Colour), tip = Colour(fin.Tip);
        var layers = Layers(name, "fins");
        var rays = fin.Spines > 0 ? fin.Spines : fin.Rays;
        var flesh = fin.On == "tail" ? root : Vector3.Lerp(Colour("side"), root, 0.7f);
        var length = fin.On == "tail" ? fin.Spread * 2 : MathF.Max(fin.To - fin.From, 0.05f);
        return (u, v) =>
        {
            var c = fin.Seam > 0 ? Vector3.Lerp(root, tip, Noise.Edge(1 - fin.Seam - 0.03f, 1 - fin.Seam + 0.03f, v))
                : Vector3.Lerp(root, tip, Noise.Edge(0.35f, 1, v));
            c = Vector3.Lerp(flesh, c, Noise.Edge(0, 0.2f, v));
            var ray = MathF.Abs(u * rays - MathF.Floor(u * rays) - (fin.Spines > 0 ? 0 : 0.5f));
            if (fin.Spines > 0)
                ray = MathF.Min(ray, 1 - ray);
            var glow = Cover(layers, ref c, u, v, length, fin.Height);
            c *= 1 - 0.2f * Noise.Edge(0.1f, 0.32f, ray) * Noise.Edge(0.05f, 0.5f, v);
            if (fin.On != "tail")
                c *= 0.82f + 0.18f * Noise.Edge(0, 0.25f, v);
            return (c, 0.25f, glow);
        };
    }

    CellPaint LimbColour(string name, Limb limb)
    {
        Vector3 root = Colour(limb.Colour), tip = Colour(limb.Tip), ball = Colour(limb.BallColour);
        var layers = Layers(name, "limbs");
        return (u, v) =>
        {
            if (u > Limbs.TubePart + 0.03f)
                return (ball, 0.8f, limb.Glow);
            u /= Limbs.TubePart;
            var c = Vector3.Lerp(root, tip, limb.Bands > 0 ? Noise.Edge(0.4f, 0.6f, MathF.Abs(u * limb.Bands - MathF.Floor(u * limb.Bands) - 0.5f) * 2) : u);
            var glow = Cover(layers, ref c, u, v, limb.Length, limb.Thick[0] * 3);
            return (c * (1.06f - 0.2f * v), 0.5f, glow);
        };
    }
}
