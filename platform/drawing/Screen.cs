namespace Platform;

/// <summary>The portrait picture inside the window. Screen points are its pixels, from the lower left corner, y up.</summary>
public static class Screen
{
    public const float UiWidth = 640, UsualShape = 9 / 16f;

    /// <summary>Width over height, from the next <see cref="Fit"/> on. Only tests and pictures try another.</summary>
    public static float Shape { get; set; } = UsualShape;

    public static int Width { get; private set; } = 540;
    public static int Height { get; private set; } = 960;
    /// <summary>The bars left of and below the picture, in pixels of the window.</summary>
    public static int Left { get; private set; }
    public static int Bottom { get; private set; }

    public static float PixelsPerUnit => Width / UiWidth;
    public static float UiHeight => Height / PixelsPerUnit;

    /// <summary>A screen point in UI units from the picture's centre.</summary>
    public static Vector2 ToUi(Vector2 point) => (point - new Vector2(Width, Height) / 2) / PixelsPerUnit;
    public static Vector2 FromUi(Vector2 point) => point * PixelsPerUnit + new Vector2(Width, Height) / 2;

    public static void Fit(int windowWidth, int windowHeight)
    {
        (Width, Height) = (Math.Max(windowWidth, 9), Math.Max(windowHeight, 16));
        float excess = Width / (Height * Shape);
        // A window that is nearly right is filled: a bar of one pixel looks like a fault.
        if (excess > 1.004f)
            Width = (int)MathF.Round(Height * Shape);
        else if (excess < 0.996f)
            Height = (int)MathF.Round(Width / Shape);
        (Left, Bottom) = ((windowWidth - Width) / 2, (windowHeight - Height) / 2);
    }
}
