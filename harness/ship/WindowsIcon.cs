using SkiaSharp;

/// <summary>Makes the .ico file of the Windows program: a table of sizes, then each as a PNG.</summary>
static class WindowsIcon
{
    const int HeadBytes = 6, EntryBytes = 16;

    static readonly int[] sizes = [16, 32, 48, 256];

    public static void Write(string picture, string icon)
    {
        using var source = SKBitmap.Decode(picture);
        byte[][] files = [.. sizes.Select(size => Scaled(source, size))];
        using var writer = new BinaryWriter(File.Create(icon));
        writer.Write([0, 0, 1, 0, (byte)sizes.Length, 0]);
        int at = HeadBytes + EntryBytes * sizes.Length;
        foreach (var (size, file) in sizes.Zip(files))
        {
            // 256 is written as 0. One plane, 32 bits.
            writer.Write([(byte)size, (byte)size, 0, 0, 1, 0, 32, 0]);
            writer.Write(file.Length);
            writer.Write(at);
            at += file.Length;
        }
        Array.ForEach(files, writer.Write);
    }

    static byte[] Scaled(SKBitmap source, int size)
    {
        using var small = source.Resize(new SKSizeI(size, size), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        return small.Encode(SKEncodedImageFormat.Png, 100).ToArray();
    }
}
