namespace Workshop.Fish;

/// <summary>Paints the one texture of an animal: flank above, cells for eye, fins and limbs below.</summary>
sealed partial class Painter(FishLook look, Trunk body, int size)
{
    readonly byte[] pixels = new byte[size * size * 4];

    public byte[] Paint()
    {
        PaintBody();
        var cell = SkinLayout.EyeCell;
        PaintCell(cell++, Eye);
        foreach (var (name, fin) in look.Fins)
            PaintCell(cell++, FinColour(name, fin));
        foreach (var (name, limb) in look.Limbs)
            PaintCell(cell++, LimbColour(name, limb));
        return pixels;
    }

    /// <summary>One of the look's own colours by name, or RRGGBB.</summary>
    Vector3 Colour(string name) => Platform.Colour.Parse(look.Colours.GetValueOrDefault(name, name)).ToVector().AsVector3();

    void Set(int x, int y, Vector3 c, float gloss, float glow)
    {
        // A little more colour than life: it is a sunny game.
        var grey = Vector3.Dot(c, new Vector3(0.3f, 0.59f, 0.11f));
        c = Vector3.Clamp(new Vector3(grey) + (c - new Vector3(grey)) * 1.16f, Vector3.Zero, Vector3.One);
        var i = (y * size + x) * 4;
        pixels[i] = (byte)(c.X * 255);
        pixels[i + 1] = (byte)(c.Y * 255);
        pixels[i + 2] = (byte)(c.Z * 255);
        pixels[i + 3] = (byte)(255 * (glow > 0.02f ? 0.7f + 0.3f * Math.Clamp(glow, 0, 1) : Math.Clamp(gloss, 0, 1) * 0.7f));
    }

    void PaintBody()
    {
        Vector3 back = Colour("back"), side = Colour("side"), belly = Colour("belly"), lip = Colour(look.Mouth.Lip);
        var layers = Layers("body", "body");
        var shape = look.Body;
        // Scales and colours fade into the tail fin, earlier along its edges, so that no seam shows.
        var tailFin = look.Fins.Values.FirstOrDefault(f => f.On == "tail");
        var tail = tailFin is null ? Vector3.Zero : Colour(tailFin.Colour);
        var eyeGirth = body.Ring(look.Eye.At[0]).Girth;

        for (var column = 0; column < size; column++)
        {
            var t = Trunk.ColumnToT((column + 0.5f) / size);
            var girth = MathF.Max(0.01f, body.Ring(t).Girth);
            for (var row = 0; row < size / 2; row++)
            {
                var v = (row + 0.5f) / (size / 2);
                var c = Vector3.Lerp(back, side, Noise.Edge(shape.Blend[0] - 0.16f, shape.Blend[0] + 0.16f, v));
                c = Vector3.Lerp(c, belly, Noise.Edge(shape.Blend[1] - 0.16f, shape.Blend[1] + 0.16f, v));
                c += (Vector3.One - c) * shape.Shine * 0.5f * MathF.Exp(-MathF.Pow((v - 0.44f) / 0.09f, 2)) * Noise.Edge(0.02f, 0.2f, t);
                var glow = Cover(layers, ref c, t, v, 1, girth);
                c *= Grain(t, v, girth);
                if (tailFin is not null)
                    c = Vector3.Lerp(c, tail, Noise.Edge(0.87f, 0.985f, t + 0.2f * (v - 0.5f) * (v - 0.5f)));
                c *= Gill(t, v, girth) * Socket(t, v, eyeGirth);
                Set(column, row, MouthColour(c, lip, t, v, girth), shape.Gloss, glow);
            }
        }
    }

    // Scales, side line and a little unevenness: no skin is one flat colour.
    float Grain(float t, float v, float girth)
    {
        var shape = look.Body;
        var y = (v - 0.5f) * girth;
        var light = 0.95f + 0.1f * Noise.Cloud(t * 34, y * 34, 11);
        if (shape.Scales > 0)
            light *= 1 + shape.ScaleDepth * Scale(t, y, shape.Scales) * Noise.Edge(shape.Gill, shape.Gill + 0.05f, t) * Noise.Edge(0.96f, 0.8f, v);
        return shape.Gill > 0 ? light * SideLine(t, v, girth) * Nostril(t, v, girth) : light;
    }

    /// <summary>Lays the patterns over a colour and returns how much the place glows.</summary>
    static float Cover((Layer Layer, Vector3 Colour)[] layers, ref Vector3 c, float u, float v, float length, float height)
    {
        var glow = 0f;
        foreach (var (l, colour) in layers)
        {
            var cover = l.Alpha * Patterns.Cover(l, u, v, length, height);
            if (cover <= 0)
                continue;
            c = Vector3.Lerp(c, colour, cover);
            glow = glow * (1 - cover) + l.Glow * cover;
        }
        return glow;
    }

    (Layer Layer, Vector3 Colour)[] Layers(string name, string group) =>
        [.. look.Layers.Where(l => l.On == name || l.On == group).Select(l => (l, Colour(l.Colour)))];

    // Staggered discs; the one nearer the head lies on top. Light in the middle, dark along the rear edge.
    static float Scale(float x, float y, float size)
    {
        var column = (int)MathF.Floor(x / size * 1.7f) - 1;
        for (var i = column; i <= column + 2; i++)
        {
            float cx = i / 1.7f * size, row = y / size - (i & 1) * 0.5f;
            float dy = (row - MathF.Round(row)) * size, dx = x - cx;
            var d = MathF.Sqrt(dx * dx + dy * dy) / (size * 0.72f);
            if (d < 1 && dx > -size * 0.2f)
                return 0.35f - 1.35f * Noise.Edge(0.55f, 1, d);
        }
        return -0.8f;
    }
}
