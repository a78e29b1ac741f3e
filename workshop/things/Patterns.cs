namespace Workshop.Things;

/// <summary>Patterns answer with a place in the part's row of colours: 0 the first, 1 the second, 0.5 half way.</summary>
static class Patterns
{
    public static float Pick(string name, float u, float v, Vector3 p, float n, float m, int colours) => name switch
    {
        "" => 0,
        "fade" => v * (colours - 1),
        "around" => (0.5f - 0.5f * MathF.Cos(u * MathF.Tau * n)) * (colours - 1),
        "rise" => Math.Clamp(0.5f + (p.Y - m) * n, 0, 1) * (colours - 1),
        "layers" => Math.Min(colours - 1, MathF.Floor(Math.Clamp(0.5f + (p.Y - m) * n, 0, 1) * colours)),
        "bands" => Step(v * n, colours),
        "stripes" => Step(u * n, colours),
        "swirl" => Step(u * n + v * m, colours), // n must be a multiple of the number of colours
        "dots" => Dots(u * n, v * m),
        "weave" => Weave(u * n, v * m),
        "honey" => Honey(u * n, v * m),
        "cracks" => 1 - Noise.Edge(0.05f, 0.14f, Noise.Cells(p * n).Wall),
        "specks" => Specks(p * n, m, colours),
        "panes" => Panes(p * n, colours),
        "grain" => 0.5f + 0.5f * MathF.Sin(u * MathF.Tau * n + 3 * Noise.At(new Vector3(u * 6, v * m, 1))) * Noise.At(new Vector3(u * 9, v * m * 2, 5)),
        "clouds" => Math.Clamp(Noise.At(p * n) * 1.6f - 0.3f, 0, 1) * (colours - 1),
        _ => throw new FormatException($"unknown pattern '{name}'"),
    };

    static float Step(float x, int colours)
    {
        if (colours == 2)
            return Noise.Edge(0.36f, 0.64f, Wave(x / 2 - 0.25f)); // a soft edge hides the grid of points
        float step = MathF.Floor(x + 1e-4f);
        return step - colours * MathF.Floor(step / colours);
    }

    static float Wave(float x) => 0.5f - 0.5f * MathF.Cos(x * MathF.Tau);
    static float Fraction(float x) => x - MathF.Floor(x);

    static float Dots(float x, float y)
    {
        x += 0.5f * (MathF.Floor(y) - 2 * MathF.Floor(MathF.Floor(y) / 2)); // every second row is shifted
        float dx = Fraction(x) - 0.5f, dy = Fraction(y) - 0.5f;
        return 1 - Noise.Edge(0.05f, 0.11f, dx * dx + dy * dy);
    }

    static float Weave(float x, float y)
    {
        bool over = ((int)MathF.Floor(x) + (int)MathF.Floor(y)) % 2 == 0;
        float across = over ? Fraction(y) : Fraction(x);
        return Noise.Edge(0.3f, 1, MathF.Abs(across - 0.5f) * 2) * 0.8f + (over ? 0.2f : 0);
    }

    static float Honey(float x, float y)
    {
        // The nearest two centres of a hexagon grid tell how close the wall is.
        float first = 9, second = 9;
        for (int row = (int)MathF.Floor(y) - 1; row <= (int)MathF.Floor(y) + 2; row++)
            for (int k = -1; k <= 2; k++)
            {
                float cx = MathF.Floor(x) + k + (row % 2 == 0 ? 0 : 0.5f);
                float d = MathF.Sqrt((x - cx) * (x - cx) + (y - row) * (y - row) * 0.75f);
                if (d < first)
                    (first, second) = (d, first);
                else if (d < second)
                    second = d;
            }
        return 1 - Noise.Edge(0.1f, 0.26f, second - first);
    }

    static float Specks(Vector3 p, float size, int colours)
    {
        var (nearest, _, seed) = Noise.Cells(p);
        return nearest < size ? 1 + (int)(seed * (colours - 1) * 0.999f) : 0;
    }

    static float Panes(Vector3 p, int colours)
    {
        var (_, edge, seed) = Noise.Cells(p);
        return edge < 0.1f ? 0 : 1 + (int)(seed * (colours - 1) * 0.999f);
    }
}
