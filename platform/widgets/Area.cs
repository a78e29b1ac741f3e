/*
 * Keeps a rectangle as two corners, where a low corner beyond the high one means no area at all,
 * so that joining and intersecting need no special cases.
 */
namespace Platform;

/// <summary>An upright rectangle.</summary>
public readonly record struct Area(Vector2 Low, Vector2 High)
{
    /// <summary>Joined with another, it gives that one.</summary>
    public static Area Nothing => new(new(float.MaxValue), new(float.MinValue));

    /// <summary>
    /// A rectangle of zero width or height still counts as something.
    /// </summary>
    public bool IsNothing => Low.X > High.X || Low.Y > High.Y;
    public Vector2 Size => IsNothing ? Vector2.Zero : High - Low;
    public Vector2 Centre => (Low + High) / 2;

    public static Area Around(Vector2 centre, Vector2 size) => new(centre - size / 2, centre + size / 2);

    public bool Contains(Vector2 point) => point.X >= Low.X && point.X <= High.X && point.Y >= Low.Y && point.Y <= High.Y;
    public Area Joined(Area other) => new(Vector2.Min(Low, other.Low), Vector2.Max(High, other.High));
    /// <summary>
    /// Areas that do not meet come out as nothing: 0 to 2 within 3 to 5 gives Low 3 and High 2.
    /// </summary>
    public Area Within(Area other) => new(Vector2.Max(Low, other.Low), Vector2.Min(High, other.High));
    public Area Widened(float margin) => new(Low - new Vector2(margin), High + new Vector2(margin));

    /// <summary>The smallest upright rectangle round it after it was moved, scaled and turned.</summary>
    public Area Transformed(in Matrix3x2 by)
    {
        var size = High - Low;
        // Adds up the absolute reach of both sides along each axis: 4 by 2 turned a quarter
        // becomes 2 by 4.
        var reach = Vector2.Abs(new(by.M11, by.M12)) * size.X + Vector2.Abs(new(by.M21, by.M22)) * size.Y;
        return IsNothing ? this : Around(Vector2.Transform(Centre, by), reach);
    }
}
