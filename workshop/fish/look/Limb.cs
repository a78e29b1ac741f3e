namespace Workshop.Fish;

/// <summary>A tapered tube: whisker, leg, arm, bill, horn, lamp.</summary>
public sealed class Limb
{
    public float[] At { get; set; } = [0, 0.5f];
    /// <summary>Forward, up, out.</summary>
    public float[] Aim { get; set; } = [1, 0, 0];
    /// <summary>Bends the whole limb, and its last third alone.</summary>
    public float[] Curl { get; set; } = [0, 0, 0];
    public float[] End { get; set; } = [0, 0, 0];
    public float Length { get; set; } = 0.2f;
    /// <summary>Radius in equal steps from root to end.</summary>
    public float[] Thick { get; set; } = [0.01f, 0.004f];
    /// <summary>Height of the cross-section against its width: paddles and ears are flat.</summary>
    public float Flat { get; set; } = 1;
    public bool Pair { get; set; } = true;
    public int Count { get; set; } = 1;
    /// <summary>Change from the first to the last of Count, of At, Aim and Length.</summary>
    public float[] AtStep { get; set; } = [0, 0];
    public float[] AimStep { get; set; } = [0, 0, 0];
    public float LengthStep { get; set; }
    /// <summary>Size of a claw or of a ball at the end.</summary>
    public float Claw { get; set; }
    public float Ball { get; set; }
    public string Colour { get; set; } = "fin";
    public string Tip { get; set; } = "tip";
    public string BallColour { get; set; } = "tip";
    public float Glow { get; set; }
    public int Bands { get; set; }
    /// <summary>How much it waves along.</summary>
    public float Wave { get; set; } = 0.5f;
}
