namespace Platform;

/// <summary>Lines in world space, as ribbons of even width with soft edges. Draw them in an after-render hook or a drawable's Draw.</summary>
public static class Lines
{
    const int PiecesOfALink = 3;

    static readonly Material ribbon = new("Ribbon");

    /// <param name="width">In UI units.</param>
    /// <param name="smooth">A curve through the points instead of corners at them.</param>
    public static void Draw(ReadOnlySpan<Vector3> points, Colour colour, float width = 2, bool smooth = true)
    {
        if (points.Length < 2 || Gpu.Camera == null)
            return;
        int pieces = smooth && points.Length > 2 ? PiecesOfALink : 1;
        int last = (points.Length - 1) * pieces;
        // Each edge fades over one pixel.
        float pixels = width * Gpu.Pixels.X / Screen.UiWidth + 1;
        ribbon.Set(Uniform.MainColour, colour);
        Quads.Begin(ribbon);
        Vector3 before = points[0], here = points[0], lastSide = default;
        for (int i = 0; i <= last; i++)
        {
            var after = Along(points, Math.Min(i + 1, last) / (float)pieces);
            var side = Side(here, after - before, pixels);
            if (i > 0)
            {
                Quads.Corner(before - lastSide, new(-1, pixels), Colour.White);
                Quads.Corner(before + lastSide, new(1, pixels), Colour.White);
                Quads.Corner(here + side, new(1, pixels), Colour.White);
                Quads.Corner(here - side, new(-1, pixels), Colour.White);
            }
            (before, here, lastSide) = (here, after, side);
        }
        Quads.End();
    }

    /// <summary>A Catmull-Rom curve; whole numbers give the points themselves.</summary>
    internal static Vector3 Along(ReadOnlySpan<Vector3> points, float place)
    {
        int i = Math.Min((int)place, points.Length - 2);
        float t = place - i;
        Vector3 a = points[Math.Max(i - 1, 0)], b = points[i], c = points[i + 1], d = points[Math.Min(i + 2, points.Length - 1)];
        return b + 0.5f * t * (c - a + t * (2 * a - 5 * b + 4 * c - d + t * (3 * (b - c) + d - a)));
    }

    static Vector3 Side(Vector3 place, Vector3 direction, float pixels)
    {
        var camera = Gpu.Camera;
        var side = Vector3.Cross(direction, camera.Orthographic ? Gpu.Forward : place - Gpu.Eye);
        float length = side.Length();
        float halfHeight = camera.HalfHeightAt(Vector3.Dot(place - Gpu.Eye, Gpu.Forward));
        return length > 0 ? side * (pixels * halfHeight / Gpu.Pixels.Y / length) : default;
    }
}
