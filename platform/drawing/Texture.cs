using System.Runtime.InteropServices;
using Raylib_cs;

namespace Platform;

/// <summary>A picture: four bytes a pixel, red first, top row first. Its size is known at once, its pixels are read when somebody draws it.</summary>
public partial class Texture(int width, int height, byte[]? pixels = null) : Asset
{
    string? file;
    long pixelsAt;
    TextureMemory? memory;
    /// <summary>Pixels on their way to the card. They lie outside the collected heap, which would keep the room of every backdrop.</summary>
    nint prepared;

    public int Width => width;
    public int Height => height;
    public bool Repeats { get; init; }
    public bool Mipmaps { get; init; }
    /// <summary>Its colours are multiplied by their alpha, as its maker says. What shows through in places is then stored exactly.</summary>
    public bool Premultiplied { get; init; }

    internal string? SharedResource { get; private init; }

    /// <summary>Uploaded at first use. Ask anew for each picture: what lies idle for long leaves the graphics card.</summary>
    internal Texture2D Handle => Memory.Handle;

    internal TextureMemory Memory
    {
        get
        {
            if (memory is not { Held: true })
                memory = Upload();
            memory.Touch();
            return memory;
        }
    }

    /// <summary>For the makers of models: it is stored as a reference to that resource, not as pixels.</summary>
    public static Texture Shared(string resource) => new(0, 0) { SharedResource = resource };

    /// <summary>Those of a file are read anew at each call.</summary>
    public virtual byte[] Pixels()
    {
        if (pixels is { } ready)
            return ready;
        byte[] read = GC.AllocateUninitializedArray<byte>(width * height * 4);
        ReadInto(read);
        return read;
    }

    /// <summary>A copy of an opaque picture that holds its pixels, shrunk if it is wider than this. On any thread.</summary>
    internal Texture Unpacked(int widest)
    {
        int across = Math.Min(width, widest), down = height * across / width;
        byte[] shrunk = new byte[across * down * 4];
        new Cutting(this).Paint(shrunk, across, down);
        return new(across, down, shrunk) { Name = Name };
    }

    public override void Release()
    {
        memory?.Free();
        Marshal.FreeHGlobal(Interlocked.Exchange(ref prepared, 0));
    }

    protected internal override void Prepare()
    {
        if (file is not null && prepared == 0 && memory is not { Held: true })
            Marshal.FreeHGlobal(Interlocked.Exchange(ref prepared, ReadOutsideHeap(Mipmaps)));
    }

    unsafe nint ReadOutsideHeap(bool withMips = false)
    {
        int own = width * height, room = withMips ? Mips.Room(width, height) : own;
        nint data = Marshal.AllocHGlobal(room * 4);
        try
        {
            var all = new Span<uint>((void*)data, room);
            ReadInto(MemoryMarshal.AsBytes(all[..own]));
            if (withMips)
                Mips.Fill(all, width, height);
        }
        catch
        {
            Marshal.FreeHGlobal(data);
            throw;
        }
        return data;
    }

    private protected virtual unsafe TextureMemory Upload()
    {
        // Pixels that lie in memory and need nothing else go to the card without a copy.
        nint data = pixels is not null && !Mipmaps ? 0 : Interlocked.Exchange(ref prepared, 0) is not 0 and var ready ? ready : ReadOutsideHeap(Mipmaps);
        Texture2D handle;
        fixed (byte* held = pixels)
            handle = Raylib.LoadTextureFromImage(new Image
            {
                Data = data != 0 ? (void*)data : held,
                Width = width,
                Height = height,
                Mipmaps = Mipmaps ? Mips.Levels(width, height) : 1,
                Format = PixelFormat.UncompressedR8G8B8A8,
            });
        Marshal.FreeHGlobal(data);
        Raylib.SetTextureFilter(handle, Mipmaps ? TextureFilter.Trilinear : TextureFilter.Bilinear);
        Raylib.SetTextureWrap(handle, Repeats ? TextureWrap.Repeat : TextureWrap.Clamp);
        return new TextureMemory(this, new RenderTexture2D { Texture = handle }) { Kept = file is null };
    }
}
