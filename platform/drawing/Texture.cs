using System.IO.Compression;
using Raylib_cs;

namespace Platform;

/// <summary>A picture: four bytes a pixel, red first, top row first. Its size is known at once, its pixels are read when somebody draws it.</summary>
public sealed class Texture(int width, int height, byte[]? pixels = null) : Asset
{
    const int HeaderSize = 10;

    string? file;
    Texture2D handle;

    public int Width => width;
    public int Height => height;
    public bool Repeats { get; init; }
    public bool Mipmaps { get; init; }

    public static Texture Read(string file)
    {
        using var reader = new BinaryReader(File.OpenRead(file));
        return new(reader.ReadInt32(), reader.ReadInt32()) { Repeats = reader.ReadBoolean(), Mipmaps = reader.ReadBoolean(), file = file };
    }

    public void Write(string path)
    {
        using var writer = new BinaryWriter(File.Create(path));
        writer.Write(width);
        writer.Write(height);
        writer.Write(Repeats);
        writer.Write(Mipmaps);
        using var packed = new DeflateStream(writer.BaseStream, new ZLibCompressionOptions { CompressionLevel = 2 });
        packed.Write(Pixels());
    }

    /// <summary>Read anew from the file at each call, unless they were prepared.</summary>
    public byte[] Pixels()
    {
        if (pixels is { } ready)
            return ready;
        using var stream = File.OpenRead(file!);
        stream.Position = HeaderSize;
        using var packed = new DeflateStream(stream, CompressionMode.Decompress);
        byte[] read = GC.AllocateUninitializedArray<byte>(width * height * 4);
        packed.ReadExactly(read);
        return read;
    }

    protected internal override void Prepare()
    {
        if (handle.Id == 0)
            pixels = Pixels();
    }

    /// <summary>Uploaded at first use.</summary>
    internal Texture2D Handle => handle.Id != 0 ? handle : Upload();

    public override void Release()
    {
        if (handle.Id != 0)
            Raylib.UnloadTexture(handle);
        handle = default;
        if (file is not null)
            pixels = null;
    }

    unsafe Texture2D Upload()
    {
        fixed (byte* data = Pixels())
            handle = Raylib.LoadTextureFromImage(new Image { Data = data, Width = width, Height = height, Mipmaps = 1, Format = PixelFormat.UncompressedR8G8B8A8 });
        if (Mipmaps)
            Raylib.GenTextureMipmaps(ref handle);
        Raylib.SetTextureFilter(handle, Mipmaps ? TextureFilter.Trilinear : TextureFilter.Bilinear);
        Raylib.SetTextureWrap(handle, Repeats ? TextureWrap.Repeat : TextureWrap.Clamp);
        if (file is not null)
            pixels = null;
        return handle;
    }
}
