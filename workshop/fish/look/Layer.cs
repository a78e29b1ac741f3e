namespace Workshop.Fish;

public sealed class Layer
{
    /// <summary>bars, lines, spots, rings, net, cells, mottle, maze, patch, fill, row or spiral.</summary>
    public string Kind { get; set; } = "spots";
    public string Colour { get; set; } = "mark";
    /// <summary>body, fins, or the name of one fin or limb.</summary>
    public string On { get; set; } = "body";
    public float[] T { get; set; } = [0, 1];
    public float[] V { get; set; } = [0, 1];
    public float Count { get; set; } = 6;
    public float Size { get; set; } = 0.05f;
    public float Width { get; set; } = 0.5f;
    public float Soft { get; set; } = 0.1f;
    public float Rough { get; set; }
    public float Slant { get; set; }
    public int Seed { get; set; }
    public float Alpha { get; set; } = 1;
    public float Glow { get; set; }
}
