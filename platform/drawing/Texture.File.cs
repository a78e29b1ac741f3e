using System.IO.Compression;

namespace Platform;

// A .tex file: size and flags, then the deflated pixels.
public partial class Texture
{
    public static Texture Read(string file) => Read(file, 0);

    public void Write(string path)
    {
        using var stream = File.Create(path);
        Write(stream);
    }

    internal static Texture Read(string file, long start)
    {
        using var reader = new BinaryReader(File.OpenRead(file));
        reader.BaseStream.Position = start;
        return new(reader.ReadInt32(), reader.ReadInt32())
        {
            Repeats = reader.ReadBoolean(),
            Mipmaps = reader.ReadBoolean(),
            file = file,
            pixelsAt = reader.BaseStream.Position,
        };
    }

    internal void Write(Stream stream)
    {
        var writer = new BinaryWriter(stream);
        writer.Write(Width);
        writer.Write(Height);
        writer.Write(Repeats);
        writer.Write(Mipmaps);
        using var packed = new DeflateStream(stream, new ZLibCompressionOptions { CompressionLevel = 2 }, leaveOpen: true);
        packed.Write(Pixels());
    }

    DeflateStream Unpack() =>
        new(new FileStream(file!, FileMode.Open, FileAccess.Read, FileShare.Read, bufferSize: 0) { Position = pixelsAt }, CompressionMode.Decompress);
}
