namespace Workshop.Fish;

public sealed class Fin
{
    /// <summary>back, belly, tail or pair.</summary>
    public string On { get; set; } = "back";
    public float From { get; set; } = 0.4f;
    public float To { get; set; } = 0.6f;
    public float Height { get; set; } = 0.1f;
    /// <summary>Outline from front to rear in equal steps, as parts of the height.</summary>
    public float[] Form { get; set; } = [0.5f, 1, 0.7f, 0.4f];
    public float Lean { get; set; } = 0.5f;
    public int Spines { get; set; }
    public float Rays { get; set; } = 14;
    /// <summary>Tail: height of the tips; fork 0.85 tuna, 0.5 bream, -0.4 round; Upper makes the upper lobe longer.</summary>
    public float Spread { get; set; } = 0.14f;
    public float Fork { get; set; } = 0.5f;
    public float Upper { get; set; } = 1;
    /// <summary>Pairs: place on the flank, and direction: back, down, out.</summary>
    public float V { get; set; } = 0.62f;
    public float[] Aim { get; set; } = [0.8f, 0.5f, 0.5f];
    public float Fan { get; set; } = 0.3f;
    /// <summary>0: the base of a paired fin lies along the body (wings, flippers); 1: it stands upright (breast fins).</summary>
    public float Stand { get; set; }
    public string Colour { get; set; } = "fin";
    public string Tip { get; set; } = "tip";
    /// <summary>Width of a clean seam in the tip colour; 0 blends softly.</summary>
    public float Seam { get; set; }
}
