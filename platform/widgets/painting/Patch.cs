using Raylib_cs;

namespace Platform;

/// <summary>A rectangle of a texture on the graphics card, in pixels.</summary>
/// <param name="Stretched">It is not drawn in the size for which it was made, and needs smoothing.</param>
readonly record struct Patch(Texture2D Texture, float X, float Y, float Width, float Height, bool Stretched = false)
{
    public Vector2 Size => new(Width, Height);

    public Patch Part(Vector2 from, Vector2 size) => new(Texture, X + from.X, Y + from.Y, size.X, size.Y, Stretched);
}
