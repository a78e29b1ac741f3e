using System.IO.Compression;
using SkiaSharp;

namespace Platform;

// A .tex file: size and flags, then the pixels, deflated or as a picture file.
public partial class Texture
{
    /// <summary>Below this many pixels, a picture file saves little and shows its blocks.</summary>
    const int LeastWorthPacking = 128 * 128;

    /// <summary>Length of the picture file; 0 when the pixels are deflated.</summary>
    int packedLength;

    /// <summary>For the package that players download: it is slow to write, and loses what no eye can see.</summary>
    [field: OutsideSnapshots]
    public static bool WritesSmall { get; set; }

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
            packedLength = reader.ReadInt32(),
            file = file,
            pixelsAt = reader.BaseStream.Position,
        };
    }

    internal void Write(Stream stream)
    {
        byte[] plain = Pixels(), packed = WritesSmall ? Pack(plain) : [];
        var writer = new BinaryWriter(stream);
        writer.Write(Width);
        writer.Write(Height);
        writer.Write(Repeats);
        writer.Write(Mipmaps);
        writer.Write(packed.Length);
        writer.Write(packed);
        if (packed.Length > 0)
            return;
        using var deflated = new DeflateStream(stream, new ZLibCompressionOptions { CompressionLevel = WritesSmall ? 7 : 2 }, leaveOpen: true);
        deflated.Write(plain);
    }

    /// <summary>
    /// Nothing for what must stay exact: tiles would show their seams, the slopes of waves are no colours,
    /// and colour spreads into the clear parts, which would give the figures of a premultiplied sheet a bright rim.
    /// </summary>
    unsafe byte[] Pack(byte[] plain)
    {
        if (Repeats || Width * Height < LeastWorthPacking)
            return [];
        fixed (byte* first = plain)
        {
            using var map = new SKPixmap(Layout, (nint)first);
            bool opaque = map.ComputeIsOpaque();
            if (Premultiplied && !opaque)
                return [];
            using var packed = opaque
                ? map.Encode(new SKJpegEncoderOptions(92, SKJpegEncoderDownsample.Downsample444, SKJpegEncoderAlphaOption.Ignore))
                : map.Encode(new SKWebpEncoderOptions(SKWebpEncoderCompression.Lossy, 95));
            return packed!.ToArray();
        }
    }

    SKImageInfo Layout => new(Width, Height, SKColorType.Rgba8888, SKAlphaType.Unpremul);

    /// <summary>Straight into the buffer that is given: a backdrop is too large for a second one.</summary>
    unsafe void ReadInto(Span<byte> buffer)
    {
        if (packedLength == 0)
        {
            using var source = OpenPixels();
            source.ReadExactly(buffer);
            return;
        }
        using var stored = OpenFile();
        using var data = SKData.Create(stored, packedLength);
        using var codec = SKCodec.Create(data);
        fixed (byte* first = buffer)
            if (codec?.GetPixels(Layout, (nint)first) != SKCodecResult.Success)
                throw new InvalidDataException($"The picture in {file} is damaged.");
    }

    /// <summary>The same as Pixels, for those who need only a row at a time.</summary>
    internal Stream OpenPixels() =>
        file is null ? new MemoryStream(Pixels())
        : packedLength == 0 ? new DeflateStream(OpenFile(), CompressionMode.Decompress)
        : new FreedWhenClosed(ReadOutsideHeap(), Width * Height * 4);

    FileStream OpenFile() => new(file!, FileMode.Open, FileAccess.Read, FileShare.Read, bufferSize: 0) { Position = pixelsAt };

    sealed unsafe class FreedWhenClosed(nint block, int length) : UnmanagedMemoryStream((byte*)block, length)
    {
        nint held = block;

        protected override void Dispose(bool disposing)
        {
            base.Dispose(disposing);
            System.Runtime.InteropServices.Marshal.FreeHGlobal(Interlocked.Exchange(ref held, 0));
        }
    }
}
