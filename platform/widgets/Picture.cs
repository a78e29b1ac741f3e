namespace Platform;

/// <summary>Shows any texture, also one that a camera draws into. Without one it draws nothing.</summary>
public sealed class Picture : Artwork
{
    public Texture? Texture;

    public override Vector2 NaturalSize => Texture is null ? Vector2.Zero : SizeOf(Texture);

    private protected override void Paint(in Pose pose, Vector2 size)
    {
        if (Texture is null)
            return;
        if (Fit == Fit.Contain)
            size = Contained(NaturalSize, size);
        if (Texture is RenderTexture live)
            PaintLive(pose, live, pose.Pixels(size));
        else if (Fill == Fill.Tiled)
            PaintTiled(pose, Texture, size, NaturalSize, Opaque);
        else
            PaintWhole(pose, Texture, size, Opaque, Fit == Fit.Cover);
    }

    /// <summary>A camera's picture stays on the graphics card, so it takes tint and fill only.</summary>
    void PaintLive(in Pose pose, RenderTexture live, Vector2 size) =>
        PaintFilled(pose.Snapped(size), new(live.Handle, 0, 0, live.Width, live.Height, Stretched: true), size, Opaque);
}
