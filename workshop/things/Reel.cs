namespace Workshop.Things;

/// <summary>A drum that faces the viewer, hanging from its foot, with a handle that turns about z. Its theme is on its face.</summary>
static class Reel
{
    public static IEnumerable<Part> Parts(ThingLook look)
    {
        var steel = new Part { Colour = "DCE6EA", Finish = "metal" };
        var foot = look.Foot ?? steel;
        var frame = look.Frame ?? steel;
        yield return foot with { Shape = "tube", Points = [[0, 0.8f, -0.35f], [0, 1.32f, -0.25f]], Radius = [0.17f, 0.13f] };
        yield return foot with { Shape = "box", Size = [1.5f, 0.17f, 0.4f], At = [0, 1.4f, -0.25f], Round = 0.08f };
        yield return frame with { Shape = "disc", Size = [1.05f], Depth = 0.2f, At = [0, 0, -0.55f], Round = 0.08f };
        yield return (look.Thread ?? new Part { Colour = "FFF3D4 E6D3A4", Pattern = "bands", Count = [14] }) with
        {
            Shape = "turn",
            Turn = [90, 0, 0],
            Ribs = 7,
            Profile = [[0.78f, -0.5f], [0.78f, 0.3f]],
        };
        if (look.Face is { } face)
            yield return face with { Shape = "disc", At = [0, 0, 0.2f] };
        foreach (var part in look.Parts)
            yield return part;

        var arm = look.Arm ?? steel;
        yield return arm with
        {
            Shape = "tube",
            Piece = "handle",
            Points = [[-0.2f, 0.12f, 0.5f], [0.35f, -0.2f, 0.54f], [0.98f, -0.6f, 0.54f]],
            Radius = [0.11f, 0.08f, 0.1f],
        };
        yield return arm with { Shape = "turn", Piece = "handle", Turn = [90, 0, 0], Profile = [[0.17f, 0.3f], [0.17f, 0.64f]] };
        var knob = look.Knob ?? new Part { Colour = "0F4C69" };
        yield return new Part
        {
            Shape = "group",
            Piece = "handle",
            At = [0.98f, -0.6f, 0.82f],
            Parts = knob.Shape == "group" ? knob.Parts : [knob.Outline == "circle"
                ? knob with { Size = [0.24f, 0.24f, 0.3f] } : knob with { Shape = "disc", Size = [0.3f], Depth = 0.24f }],
        };
    }
}
