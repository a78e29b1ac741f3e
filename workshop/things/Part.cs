namespace Workshop.Things;

/// <summary>One solid of a thing, as written in a look file: a shape, its place and its paint.</summary>
public sealed record Part
{
    // Shape. Which of these count depends on the shape: see Shapes.
    public string Shape { get; init; } = "ball";
    public string Outline { get; init; } = "circle";
    public float[] Size { get; init; } = [1];
    public float Depth { get; init; } = 0.2f;
    public float Round { get; init; } = 0.06f;
    public float Puff { get; init; }
    public float Ribs { get; init; }
    public float[] Radius { get; init; } = [0.1f];
    public float[][] Profile { get; init; } = [];
    public float[][] Points { get; init; } = [];
    public Part[] Parts { get; init; } = [];

    // Place. Turns are degrees about x, y, z.
    public float[] At { get; init; } = [0, 0, 0];
    public float[] Turn { get; init; } = [0, 0, 0];
    public float[] Scale { get; init; } = [1];
    public int Around { get; init; } = 1;
    public string Axis { get; init; } = "z";
    public bool Mirror { get; init; }
    /// <summary>On a rod: grows longer with the blank.</summary>
    public bool Stretch { get; init; }
    public string Piece { get; init; } = "";

    // Paint. Colours are RRGGBB or RRGGBBAA, parted by blanks.
    public string Colour { get; init; } = "FFFFFF";
    public string Pattern { get; init; } = "";
    public float[] Count { get; init; } = [8, 8];
    public string Finish { get; init; } = "gloss";
    public string Finish2 { get; init; } = "";
}
