namespace Platform;

/// <summary>Where and how a widget is painted. Everything is in pixels of the picture, y down.</summary>
/// <param name="Right">Where a step of one pixel to the right leads, and <paramref name="Down"/> one down. They stretch what is there and make no new pictures.</param>
/// <param name="Density">Pixels per UI unit. Pictures and letters are made for this size.</param>
/// <param name="Additive">Adds its light to what is behind it.</param>
readonly record struct Pose(Vector2 Centre, Vector2 Right, Vector2 Down, float Density, float Alpha, Area Clip, bool Additive = false)
{
    public bool Turned => Right.Y != 0 || Down.X != 0;
    public bool AtRest => !Turned && MathF.Abs(Right.X) == 1 && MathF.Abs(Down.Y) == 1;
    public float Zoom => MathF.Max(Right.Length(), Down.Length());

    /// <summary>A point given in pixels around the centre, as a point of the picture.</summary>
    public Vector2 ToPixels(Vector2 point) => Centre + Right * point.X + Down * point.Y;

    public Pose Moved(Vector2 units) => this with { Centre = ToPixels(new Vector2(units.X, -units.Y) * Density) };

    public int Pixels(float units) => (int)MathF.Round(units * Density);

    public Vector2 Pixels(Vector2 units) => Vector2.Round(units * Density);

    /// <summary>
    /// At rest, a picture of this size meets the pixels exactly; that keeps it crisp. Moving the whole widget once,
    /// instead of rounding each of its quads, leaves no gaps between them.
    /// </summary>
    public Pose Snapped(Vector2 size = default)
    {
        if (!AtRest)
            return this;
        // Slightly more than a half, so that rounding noise cannot make a centred thing jump to and fro.
        var corner = Centre - size / 2 + new Vector2(0.51f);
        return this with { Centre = new Vector2(MathF.Floor(corner.X), MathF.Floor(corner.Y)) + size / 2 };
    }
}
