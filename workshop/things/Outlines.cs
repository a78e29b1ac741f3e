namespace Workshop.Things;

/// <summary>Closed lines about the origin, one unit large. Every point must be seen from the middle: shapes shrink towards it.</summary>
static class Outlines
{
    static readonly Dictionary<string, float[]> Polygons = new()
    {
        ["bolt"] = [0.15f, 1, -0.55f, -0.12f, -0.1f, -0.08f, -0.25f, -1, 0.55f, 0.2f, 0.1f, 0.14f],
        ["crown"] = [-0.8f, -0.6f, 0.8f, -0.6f, 1, 0.55f, 0.45f, 0.05f, 0, 0.8f, -0.45f, 0.05f, -1, 0.55f],
        ["shield"] = [-0.75f, 0.8f, 0.75f, 0.8f, 0.75f, -0.1f, 0.45f, -0.65f, 0, -1, -0.45f, -0.65f, -0.75f, -0.1f],
        ["fish"] =
        [
            1, 0, 0.75f, 0.32f, 0.3f, 0.48f, -0.15f, 0.38f, -0.52f, 0.1f, -1, 0.5f,
            -0.86f, 0, -1, -0.5f, -0.52f, -0.1f, -0.15f, -0.38f, 0.3f, -0.48f, 0.75f, -0.32f,
        ],
        ["maple"] =
        [
            0, 1, 0.16f, 0.62f, 0.36f, 0.72f, 0.3f, 0.34f, 0.56f, 0.52f, 0.62f, 0.36f, 0.98f, 0.34f, 0.76f, 0.1f, 0.86f, -0.06f,
            0.36f, -0.32f, 0.4f, -0.5f, 0.06f, -0.42f, 0.05f, -0.95f, -0.05f, -0.95f, -0.06f, -0.42f, -0.4f, -0.5f, -0.36f, -0.32f, -0.86f, -0.06f,
            -0.76f, 0.1f, -0.98f, 0.34f, -0.62f, 0.36f, -0.56f, 0.52f, -0.3f, 0.34f, -0.36f, 0.72f, -0.16f, 0.62f,
        ],
        ["ticket"] =
        [
            -1, 0.58f, 1, 0.58f, 1, 0.18f, 0.86f, 0.1f, 0.86f, -0.1f, 1, -0.18f,
            1, -0.58f, -1, -0.58f, -1, -0.18f, -0.86f, -0.1f, -0.86f, 0.1f, -1, 0.18f,
        ],
        ["fin"] = [-0.5f, -0.6f, 0.7f, -0.6f, 0.35f, -0.1f, 0.3f, 0.4f, 0.45f, 1, -0.05f, 0.65f, -0.38f, 0.1f],
    };

    public static Vector2[] Make(string name, int points)
    {
        if (name == "lid") // a barrel's end: flat below, round above
        {
            int arc = Math.Clamp(points / 2, 8, 24);
            return [.. Enumerable.Range(0, arc + 1).Select(i => new Vector2(MathF.Cos(i * MathF.PI / arc), MathF.Sin(i * MathF.PI / arc) * 0.9f - 0.4f))];
        }
        if (Polygons.TryGetValue(name, out var list))
            return Dense([.. Enumerable.Range(0, list.Length / 2).Select(i => new Vector2(list[2 * i], list[2 * i + 1]))], points);
        string word = name.TrimEnd("0123456789".ToCharArray());
        int n = word.Length < name.Length ? int.Parse(name[word.Length..]) : word == "square" ? 8 : 4;
        if (word != "circle")
            points = Math.Max((points + n - 1) / n, Fewest(word)) * n; // every tip alike
        return [.. Enumerable.Range(0, points).Select(i => Polar(word, n, i * MathF.Tau / points))];
    }

    /// <summary>Points that one of n tips needs to be itself.</summary>
    static int Fewest(string word) => word switch { "snow" => 20, "gear" => 8, "star" or "poly" => 4, "square" => 2, "heart" or "drop" or "leaf" => 5, _ => 6 };

    /// <summary>a = 0 is up.</summary>
    static Vector2 Polar(string word, int n, float a)
    {
        var up = new Vector2(MathF.Sin(a), MathF.Cos(a));
        float turn = a * n / MathF.Tau, near = MathF.Abs(turn - MathF.Round(turn)) * 2; // 0 on a tip, 1 between two tips
        return word switch
        {
            "circle" => up,
            "square" => up / MathF.Pow(MathF.Pow(MathF.Abs(up.X), 9) + MathF.Pow(MathF.Abs(up.Y), 9), 1 / 9f),
            "poly" => up * (MathF.Cos(MathF.PI / n) / MathF.Cos((near - 1) * MathF.PI / n)),
            "star" => up * (0.5f / (0.5f + 0.5f * MathF.Pow(near, 0.85f))),
            "flower" => up * (0.78f + 0.22f * MathF.Cos(a * n)),
            "cloud" => up * (0.72f + 0.28f * MathF.Abs(MathF.Cos(a * n / 2))) * new Vector2(1, 0.72f),
            "gear" => up * (near < 0.5f ? 1 : 0.84f),
            "wave" => up * (0.93f + 0.07f * MathF.Cos(a * n)),
            "snow" => up * (near < 0.21f ? 1 : near is > 0.3f and < 0.52f ? 0.62f : 0.3f),
            "leaf" => new Vector2(MathF.Sin(a) * (0.3f + 0.22f * MathF.Cos(a / 2) * MathF.Cos(a / 2)) * (1 - 0.4f * MathF.Cos(a)), MathF.Cos(a)),
            "drop" => new Vector2(MathF.Sin(a) * MathF.Pow(MathF.Sin(a / 2), 1.4f) * 0.9f, MathF.Cos(a)),
            "heart" => new Vector2(MathF.Pow(MathF.Sin(a), 3), (13 * MathF.Cos(a) - 5 * MathF.Cos(2 * a) - 2 * MathF.Cos(3 * a) - MathF.Cos(4 * a)) / 16),
            _ => throw new FormatException($"unknown outline '{word}'"),
        };
    }

    static Vector2[] Dense(Vector2[] corners, int points)
    {
        int each = Math.Max(1, points / corners.Length);
        return [.. corners.SelectMany((corner, i) =>
            Enumerable.Range(0, each).Select(k => Vector2.Lerp(corner, corners[(i + 1) % corners.Length], (float)k / each)))];
    }
}
