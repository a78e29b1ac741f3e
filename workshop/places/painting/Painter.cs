namespace Workshop.Places;

/// <summary>
/// Paints the parts of a landscape onto a canvas. Each kind of thing has its own short method in the files beside this one;
/// they all take their colours through <see cref="Tone"/>.
/// </summary>
sealed partial class Painter(Canvas canvas, Mood mood, int seed)
{
    Random random = new(seed);
    int entry;

    /// <summary>Height of the land painted last: trees and houses with "rise" stand on it.</summary>
    Func<float, float> ground = _ => 0;

    /// <summary>Height of the highest land in every column: lights in the sky must stay behind it.</summary>
    public readonly float[] Skyline = new float[canvas.Width];

    /// <summary>Where light comes from, seen from the picture: always from above and a little towards the viewer.</summary>
    readonly Vector3 toLight = Vector3.Normalize(new Vector3(Math.Clamp(mood.Sun.X * 0.5f, -0.7f, 0.7f), 0.75f, 0.55f));

    /// <summary>The one rule of the whole picture: own colour, times the light of the hour, lost in the haze with distance.</summary>
    Vector3 Tone(Vector3 colour, float far) => Rgb.Mix(Rgb.Rich(colour, 1.18f) * mood.Tint, mood.Haze, far);
    Vector3 Tone(string hex, float far) => Tone(Rgb.Parse(hex), far);

    float Between(float a, float b) => a + (b - a) * random.NextSingle();
    float Between(Vector2 pair) => Between(pair.X, pair.Y);

    public void Paint(Recipe r)
    {
        // Every entry has its own luck: a house must not move because at night there are stars.
        random = new Random(seed * 1000 + ++entry);
        if (!r.IsThereAt(mood.Hour))
            return;
        switch (r.Name)
        {
            case "wisp":
                Wisp(r);
                return;
            case "heap":
                Heap(r);
                return;
            case "cloud bank":
                CloudBank(r);
                return;
            case "curtains":
                Curtains(r);
                return;
            case "land":
                Land(r);
                return;
        }
        foreach (var spot in Spots(r))
            Paint(r.Name, spot);
    }

    /// <summary>Spreads the copies of an entry: even steps with some disorder, the farther (higher) ones first.</summary>
    List<Spot> Spots(Recipe r)
    {
        int count = (int)r.Number("count", 1);
        Vector2 across = r.Range("x"), up = r.Range("y"), size = r.Range("size", 1);
        Vector3[] colours = r.Colours("colours", "FFFFFF"), second = r.Colours("roof", "8A5A40");
        var list = new List<Spot>();
        for (int i = 0; i < count; i++)
        {
            float x = count == 1 ? (across.X + across.Y) / 2 : across.X + (across.Y - across.X) * (i + 0.15f + 0.7f * random.NextSingle()) / count;
            float y = r.Has("rise") ? ground(x) * Between(r.Range("rise")) : Between(up);
            list.Add(new Spot(x, y, Between(size), colours[(i * 7 + random.Next(2)) % colours.Length],
                second[(i * 5 + random.Next(2)) % second.Length], r.Number("far"), r));
        }
        list.Sort((a, b) => b.Y.CompareTo(a.Y));
        return list;
    }

    public void Paint(string name, Spot spot)
    {
        if (!Brushes.TryGetValue(name, out var brush))
            throw new InvalidDataException($"Nobody knows how to paint \"{name}\".");
        brush(this, spot);
    }

    static readonly Dictionary<string, Action<Painter, Spot>> Brushes = new()
    {
        ["tree"] = (p, s) => p.Tree(s),
        ["willow"] = (p, s) => p.Willow(s),
        ["pine"] = (p, s) => p.Pine(s),
        ["palm"] = (p, s) => p.Palm(s),
        ["mangrove"] = (p, s) => p.Mangrove(s),
        ["reeds"] = (p, s) => p.Reeds(s),
        ["fern"] = (p, s) => p.Fern(s),
        ["big leaves"] = (p, s) => p.BigLeaves(s),
        ["lotus"] = (p, s) => p.Lotus(s),
        ["lotus leaf"] = (p, s) => p.LotusLeaf(s),
        ["coral"] = (p, s) => p.Coral(s),
        ["house"] = (p, s) => p.House(s),
        ["monkey"] = (p, s) => p.Monkey(s),
        ["pagoda"] = (p, s) => p.Pagoda(s),
        ["lighthouse"] = (p, s) => p.Lighthouse(s),
        ["bridge"] = (p, s) => p.Bridge(s),
        ["hanging bridge"] = (p, s) => p.HangingBridge(s),
        ["moon gate"] = (p, s) => p.MoonGate(s),
        ["tower"] = (p, s) => p.Tower(s),
        ["stone lantern"] = (p, s) => p.StoneLantern(s),
        ["wheel"] = (p, s) => p.Wheel(s),
        ["trawler"] = (p, s) => p.Trawler(s),
        ["sail"] = (p, s) => p.Sail(s),
        ["lightship"] = (p, s) => p.Lightship(s),
        ["buoy"] = (p, s) => p.Buoy(s),
        ["boulders"] = (p, s) => p.Boulders(s),
        ["columns"] = (p, s) => p.Columns(s),
        ["mushroom"] = (p, s) => p.Mushroom(s),
        ["floating rock"] = (p, s) => p.FloatingRock(s),
        ["iceberg"] = (p, s) => p.Iceberg(s),
        ["floe"] = (p, s) => p.Floe(s),
        ["waterfall"] = (p, s) => p.Waterfall(s),
        ["rainbow"] = (p, s) => p.Rainbow(s),
        ["sunbeam"] = (p, s) => p.Sunbeam(s),
        ["lava"] = (p, s) => p.Lava(s),
        ["duck"] = (p, s) => p.Duck(s),
        ["seal"] = (p, s) => p.Seal(s),
        ["moon"] = (p, _) => p.Sun(),
        ["paper lantern"] = (p, s) => p.PaperLantern(s),
        ["garland"] = (p, s) => p.Garland(s),
        ["glow"] = (p, s) => p.Glow(s),
    };

    void Glow(Spot s) => canvas.Glow(s.X, s.Y, s.Size, s.Colour, s.Recipe.Number("strength", 0.5f), s.Recipe.Number("falloff", 2));

    // Small tools that the other files share.

    static Vector2[] Box(float x0, float y0, float x1, float y1) => [new(x0, y0), new(x1, y0), new(x1, y1), new(x0, y1)];

    static Vector2[] Arc(float x, float y, float rx, float ry, float from, float to, int steps = 20)
    {
        var points = new Vector2[steps + 1];
        for (int i = 0; i <= steps; i++)
        {
            float a = (from + (to - from) * i / steps) * MathF.PI / 180;
            points[i] = new Vector2(x + rx * MathF.Cos(a), y + ry * MathF.Sin(a));
        }
        return points;
    }

    static Vector2[] Bend(Vector2 a, Vector2 b, Vector2 c, int steps = 10) =>
        Enumerable.Range(0, steps + 1).Select(i =>
        {
            float t = i / (float)steps;
            return a * (1 - t) * (1 - t) + b * 2 * t * (1 - t) + c * t * t;
        }).ToArray();

    /// <summary>A round thing standing upright, lit from one side: posts, towers, drums.</summary>
    Paint Round(float x, float half, Vector3 colour, float far)
    {
        Vector3 lit = Tone(Rgb.Light(colour, 0.25f), far), dark = Tone(Rgb.Dark(colour, 0.6f), far);
        float side = toLight.X < 0 ? -1 : 1;
        return (px, _) =>
        {
            float u = Math.Clamp((px - x) / half * side, -1, 1);
            return new Vector4(Rgb.Mix(dark, lit, 0.28f + 0.62f * MathF.Cos((u - 0.35f) * 1.3f) * Noise.Edge(-1.3f, 0.4f, u)), 1);
        };
    }

    /// <summary>A tuft of leaves: a ball of light and shadow with a ragged edge.</summary>
    void Dab(float x, float y, float radius, Vector3 light, Vector3 dark, float ragged = 0.5f, float flat = 1)
    {
        float grain = 4.5f / radius, edge = radius * canvas.Scale * 0.55f;
        float reach = radius * 1.25f;
        canvas.Each(x - reach, y - reach * flat, x + reach, y + reach * flat, (c, r, px, py) =>
        {
            float dx = (px - x) / radius, dy = (py - y) / radius / flat, d = dx * dx + dy * dy;
            if (d > 1.5f)
                return;
            float n = Noise.At(px * grain, py * grain) - 0.5f;
            float cover = (1 - MathF.Sqrt(d) + n * ragged) * edge;
            if (cover <= 0)
                return;
            float lit = dx * toLight.X + dy * toLight.Y + MathF.Sqrt(MathF.Max(0, 1 - d)) * toLight.Z;
            canvas.Cover(c, r, Rgb.Mix(dark, light, 0.32f + 0.62f * lit + n * ragged * 0.9f), cover);
        });
    }

    /// <summary>A window or lamp: shines when the hour wants it.</summary>
    void Lit(float x, float y, float halfWide, float halfHigh, float far, float halo = 5)
    {
        var off = Tone("5A7C94", far);
        var on = Rgb.Parse("FFD873");
        canvas.Fill(Box(x - halfWide, y - halfHigh, x + halfWide, y + halfHigh), Rgb.Mix(off, on, mood.Lamps));
        if (mood.Lamps > 0.3f)
            canvas.Glow(x, y, (halfWide + halfHigh) * halo, Rgb.Parse("FFA640"), 0.5f * mood.Lamps);
    }
}
