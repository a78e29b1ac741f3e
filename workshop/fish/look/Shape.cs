namespace Workshop.Fish;

public sealed class Shape
{
    /// <summary>Edges of the side view and half the width, as points [t, value].</summary>
    public float[][] Top { get; set; } = [];
    public float[][] Bottom { get; set; } = [];
    public float[][] Width { get; set; } = [];
    public float Height { get; set; } = 1;
    public float Thick { get; set; } = 1;
    /// <summary>Height of a bump on the forehead or neck, and where it is.</summary>
    public float Hump { get; set; }
    public float HumpAt { get; set; } = 0.22f;
    /// <summary>Extra belly at t = 0.45.</summary>
    public float Belly { get; set; }
    /// <summary>How long the rounding of snout and stern is: 0.03 pointed, 0.15 blunt. Stern 0 ends in an upright edge, for a tail fin.</summary>
    public float Snout { get; set; } = 0.06f;
    public float Stern { get; set; }
    /// <summary>Powers of the cross-section: 1, 1 round; 2.3, 1 thin-edged; 0.5, 0.5 a box.</summary>
    public float[] Section { get; set; } = [1, 1];
    /// <summary>Bent bodies: points [x, y] that the straight axis is laid along, evenly from t = 0 to 1.</summary>
    public float[][]? Spine { get; set; }
    public float Scales { get; set; }
    public float ScaleDepth { get; set; } = 0.3f;
    public float Gill { get; set; } = 0.24f;
    public float Gloss { get; set; } = 0.5f;
    /// <summary>Strength of the metallic light along the flank.</summary>
    public float Shine { get; set; } = 0.35f;
    /// <summary>Where the back colour ends and where the belly colour begins.</summary>
    public float[] Blend { get; set; } = [0.3f, 0.68f];
}
