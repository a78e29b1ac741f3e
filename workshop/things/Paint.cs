namespace Workshop.Things;

/// <summary>The colour and finish of every point of a part.</summary>
sealed class Paint
{
    readonly Vector4[] colours;
    readonly Vector2 finish, finish2;
    readonly string pattern;
    readonly float n, m;

    public Paint(Part part)
    {
        colours = [.. part.Colour.Split(' ').Select(hex => Colour.Parse(hex).ToVector())];
        pattern = part.Pattern;
        n = part.Count[0];
        m = part.Count[^1];
        finish = Finish(part.Finish);
        finish2 = part.Finish2 == "" ? finish : Finish(part.Finish2);
    }

    public bool Clear => colours[0].W < 0.99f;
    public bool HasPattern => pattern != "";

    /// <summary>u runs around the part, v along it, both 0 to 1; p is the point itself.</summary>
    public (Vector4 Colour, Vector2 Finish) At(float u, float v, Vector3 p)
    {
        float pick = Patterns.Pick(pattern, u, v, p, n, m, colours.Length);
        int low = Math.Clamp((int)pick, 0, colours.Length - 1), high = Math.Min(low + 1, colours.Length - 1);
        float part = Math.Clamp(pick - low, 0, 1);
        return (Vector4.Lerp(colours[low], colours[high], part), Vector2.Lerp(finish, finish2, Math.Clamp(pick, 0, 1)));
    }

    static Vector2 Finish(string name) => name switch
    {
        "cloth" => new(0, 0),
        "satin" => new(0.25f, 0),
        "gloss" => new(0.5f, 0),
        "pearl" => new(0.68f, 0.1f),
        "metal" => new(1, 0),
        "glow" => new(0.3f, 1),
        "shimmer" => new(0.5f, 0.45f),
        _ => throw new FormatException($"unknown finish '{name}'"),
    };
}
