namespace Workshop.Fish;

public sealed class Eye
{
    public float[] At { get; set; } = [0.11f, 0.38f];
    public float Size { get; set; } = 0.03f;
    public float Bulge { get; set; } = 0.55f;
    public float Pupil { get; set; } = 0.55f;
    /// <summary>How far the upper lid hangs (0 to 0.6) and how it leans: above 0 bold, below 0 gentle.</summary>
    public float Lid { get; set; } = 0.12f;
    public float Lean { get; set; }
    /// <summary>Turns the eye forward or up.</summary>
    public float Forward { get; set; } = 0.12f;
    public float Up { get; set; } = 0.1f;
    /// <summary>Degrees that the eye's picture is turned: 90 for animals that stand upright or are seen from the front.</summary>
    public float Turn { get; set; }
    public string White { get; set; } = "FFF8E4";
    /// <summary>Flatfish: both eyes on one side, this far apart in t and v.</summary>
    public float[]? SameSide { get; set; }
}
