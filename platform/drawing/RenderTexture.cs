using Raylib_cs;

namespace Platform;

/// <summary>A texture that a camera draws into, with alpha and upright like any other. Its edges are hard: draw it at double size to get soft ones.</summary>
public sealed class RenderTexture(int width, int height) : Texture(width, height)
{
    /// <summary>What was drawn last, with colours that are not multiplied by alpha.</summary>
    public override unsafe byte[] Pixels()
    {
        var image = Raylib.LoadImageFromTexture(Handle);
        byte[] pixels = new Span<byte>(image.Data, Width * Height * 4).ToArray();
        Raylib.UnloadImage(image);
        for (int i = 0; i < pixels.Length; i += 4)
        {
            int alpha = pixels[i + 3];
            for (int k = i; k < i + 3 && alpha is > 0 and < 255; k++)
                pixels[k] = (byte)Math.Min(255, pixels[k] * 255 / alpha);
        }
        return pixels;
    }

    private protected override TextureMemory Upload()
    {
        var target = Raylib.LoadRenderTexture(Width, Height);
        Raylib.SetTextureFilter(target.Texture, TextureFilter.Bilinear);
        Raylib.SetTextureWrap(target.Texture, TextureWrap.Clamp);
        Gpu.ResumeTarget();
        return new TextureMemory(this, target) { Kept = true };
    }
}
