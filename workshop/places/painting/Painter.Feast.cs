namespace Workshop.Places;

/// <summary>What a feast hangs up. It shines by itself, so it takes no tone of the hour.</summary>
sealed partial class Painter
{
    /// <summary>A round paper lantern that hangs from the point, with gold caps and a tassel.</summary>
    void PaperLantern(Spot s)
    {
        float radius = s.Size / 2, middle = s.Y - radius * 1.25f;
        Vector3 gold = Rgb.Parse("FFD25A"), flame = Rgb.Parse("FFD98A");
        canvas.Glow(s.X, middle, s.Size * 2.2f, Rgb.Mix(s.Colour, flame, 0.3f), 0.55f, 2.4f);
        canvas.Stroke([new(s.X, s.Y), new(s.X, middle - radius * 1.9f)], radius * 0.12f, radius * 0.3f, gold);
        canvas.Fill(Box(s.X - radius * 0.4f, middle - radius, s.X + radius * 0.4f, middle + radius), gold);
        canvas.Fill(Arc(s.X, middle, radius, radius * 0.85f, 0, 360), (x, y) =>
        {
            float across = (x - s.X) / radius, up = (y - middle) / radius, ribs = 0.08f * MathF.Cos(across * 9 / MathF.Sqrt(1.1f - up * up));
            return new Vector4(Rgb.Mix(s.Colour, flame, 0.8f - float.Hypot(across, up) * 1.15f + ribs), 1);
        });
    }

    /// <summary>Lanterns on a cord that sags between the points of its path.</summary>
    void Garland(Spot s)
    {
        var ends = s.Recipe.Lists("path").Select(point => new Vector2(point[0], point[1])).ToArray();
        var colours = s.Recipe.Colours("colours");
        foreach (var (from, to) in ends.Zip(ends[1..]))
        {
            int steps = Math.Max(2, (int)(Vector2.Distance(from, to) / (s.Size * 1.9f)));
            var cord = Bend(from, (from + to) / 2 - Vector2.UnitY * s.Recipe.Number("sag", 0.3f), to, steps);
            canvas.Stroke(cord, 0.01f, 0.01f, Rgb.Parse("C89A5A"));
            for (int i = 1; i < steps; i++)
                PaperLantern(s with { X = cord[i].X, Y = cord[i].Y, Colour = colours[i % colours.Length] });
        }
    }
}
