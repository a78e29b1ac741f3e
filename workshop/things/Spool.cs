namespace Workshop.Things;

/// <summary>Line on a spool that stands up: frame = the two ends, thread = the line.</summary>
static class Spool
{
    public static IEnumerable<Part> Parts(ThingLook look)
    {
        var end = look.Frame ?? new Part { Colour = "D5DEE1" };
        var thread = look.Thread ?? new Part();
        if (end.Shape != "none")
            foreach (float y in new[] { -0.92f, 0.92f })
                yield return end with { Shape = "disc", Size = [1.02f], Depth = 0.24f, Round = 0.09f, Turn = [-90, 0, 0], At = [0, y, 0] };
        yield return thread with { Shape = "turn", Ribs = 9, Round = 0.1f, Profile = [[0.74f, -0.85f], [0.84f, -0.3f], [0.84f, 0.3f], [0.74f, 0.85f]] };
        yield return thread with
        {
            Shape = "tube",
            Pattern = "",
            Points = [[0.6f, -0.55f, 0.58f], [0.95f, -0.72f, 0.5f], [1.2f, -0.5f, 0.35f], [1.3f, -0.85f, 0.3f], [1.16f, -1.15f, 0.3f]],
            Radius = [0.06f, 0.06f, 0.05f],
        };
        foreach (var part in look.Parts)
            yield return part;
    }
}
