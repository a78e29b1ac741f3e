using SkiaSharp;

namespace Workshop;

/// <summary>Between textures and the files that people look at.</summary>
public static class PictureFile
{
    /// <summary>A PNG or JPEG.</summary>
    public static Texture Read(string file)
    {
        using var codec = SKCodec.Create(file) ?? throw new ContentError(file, 0, "this is no picture");
        var format = Format(codec.Info.Width, codec.Info.Height);
        return codec.GetPixels(format, out byte[] pixels) == SKCodecResult.Success
            ? new Texture(format.Width, format.Height, pixels)
            : throw new ContentError(file, 0, "the picture is damaged");
    }

    /// <summary>For a picture that is also shown much smaller than it is.</summary>
    public static Texture ReadWithMipmaps(string file)
    {
        var picture = Read(file);
        return new Texture(picture.Width, picture.Height, picture.Pixels()) { Mipmaps = true };
    }

    /// <summary>As PNG.</summary>
    /// <param name="small">Packs harder, which takes several times as long: for files that are committed.</param>
    public static void Write(Texture texture, string file, bool small = false)
    {
        using var image = Image(texture);
        using var pixels = image.PeekPixels();
        using var data = pixels.Encode(small ? SKPngEncoderOptions.Default : new(SKPngEncoderFilterFlags.Sub, zLibLevel: 1))!;
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.WriteAllBytes(file, data.ToArray());
    }

    public static SKImage Image(Texture texture) => SKImage.FromPixelCopy(Format(texture.Width, texture.Height), texture.Pixels());

    public static SKImageInfo Format(int width, int height) => new(width, height, SKColorType.Rgba8888, SKAlphaType.Unpremul);
}
