namespace Platform;

/// <summary>What one sprite name shows: layers, the first at the back.</summary>
public sealed record AtlasEntry
{
    /// <summary>Natural size in UI units. Without one, that of its first layer.</summary>
    public Vector2 Size { get; init; }
    /// <summary>Holds unless the sprite asks for something other than Stretch.</summary>
    public Fit Fit { get; init; }
    public SpriteLayer[] Layers { get; init; } = [];
    /// <summary>Names of other entries: the one whose height is nearest to the sprite's is drawn under this one's layers.</summary>
    public string[] ByHeight { get; init; } = [];
}

/// <summary>A picture, a text, or with neither a plain colour.</summary>
public sealed record SpriteLayer
{
    /// <summary>The path of a resource.</summary>
    public string? Texture { get; init; }
    public Borders Borders { get; init; }
    public Colour Tint { get; init; } = Colour.White;
    public bool Tiled { get; init; }
    /// <summary>A key of the text table, or words that stand for themselves.</summary>
    public string? Text { get; init; }
    public TextStyle? Style { get; init; }
    /// <summary>Place and size while the sprite has its natural size. Without a size it fills the sprite.</summary>
    public Vector2 At { get; init; }
    public Vector2 Size { get; init; }
}

/// <summary>Which edges of a picture keep their size when it is stretched, in UI units. 0: does not stretch that way.</summary>
public readonly record struct Borders(float Left, float Top, float Right, float Bottom);
