using Raylib_cs;

namespace Platform;

/// <summary>
/// One texture for small pictures and letters alike, filled while the game runs. Everything lies on it at the size in
/// which it is drawn, so a panel takes few draw calls and no pixel is ever scaled.
/// </summary>
[OutsideSnapshots]
static class Sheet
{
    /// <summary>An empty pixel, so that a neighbour never bleeds in while something is turned or zoomed.</summary>
    const int Gap = 1;
    const float DensityOfSmallSheets = 720 / 640f;
    const int SmallSide = 2048;
    /// <summary>A sheet that is full again within so many pictures is too small for what is on screen.</summary>
    const int ShortLife = 2;
    /// <summary>A window that has kept its size for so many pictures is no longer being dragged.</summary>
    const int PicturesToSettle = 12;
    /// <summary>What takes more than this part of the sheet would soon fill it.</summary>
    const int LargestShare = 160;

    record struct Shelf(int Y, int Height, int Used);

    static readonly List<Shelf> shelves = [];
    static readonly byte[] nothing = new byte[1 << 18];
    static Texture2D texture;
    static float wanted;
    static int top, born, resized;

    /// <summary>The pixels per UI unit that it is made for. It follows the window's when that has come to rest.</summary>
    public static float Density { get; private set; }

    /// <summary>Changes whenever the sheet begins anew. Whoever keeps a patch keeps this number too.</summary>
    public static int Generation { get; private set; }

    /// <summary>A plain white spot.</summary>
    public static Patch White { get; private set; }

    /// <summary>In pixels.</summary>
    public static int Room => texture.Width * texture.Height;

    /// <summary>In a window of another size everything is made anew, but not while its corner is dragged.</summary>
    public static void Suit(float density)
    {
        if (wanted != density)
            (wanted, resized) = (density, Brush.PictureNumber);
        bool dragged = Density > 0 && !Brush.Still && Brush.PictureNumber - resized < PicturesToSettle;
        if (Density == density || dragged)
            return;
        Density = density;
        Cuttings.DropApart(usedBefore: int.MaxValue);
        Renew(density > DensityOfSmallSheets ? 2 * SmallSide : SmallSide);
    }

    public static void Close()
    {
        Cuttings.DropApart(usedBefore: int.MaxValue);
        (texture, Density) = (default, 0);
    }

    public static bool Takes(Vector2 size) => !Cuttings.IsLarge(size) && size.X * size.Y <= Room / LargestShare;

    /// <summary>An empty place. When there is no room left, all that was there is forgotten.</summary>
    public static Patch Reserve(int width, int height)
    {
        int x, y;
        while (!TryPlace(width + Gap, height + Gap, out x, out y))
            Renew(Brush.PictureNumber - born < ShortLife ? texture.Width * 2 : texture.Width);
        return new(texture, x, y, width, height);
    }

    /// <summary>A texture of its own. A backdrop keeps hard edges; all else has an empty rim, as on the sheet.</summary>
    public static Patch ReserveApart(int width, int height)
    {
        int rim = Cuttings.IsLarge(new(width, height)) ? 0 : Gap;
        var own = NewTexture(width + 2 * rim, height + 2 * rim);
        if (rim > 0)
            Wipe(own, 0, own.Height);
        return new(own, rim, rim, width, height);
    }

    /// <summary>Copies premultiplied pixels in.</summary>
    public static unsafe void Fill(in Patch patch, ReadOnlySpan<byte> pixels)
    {
        fixed (byte* data = pixels)
            Raylib.UpdateTextureRec(patch.Texture, new Rectangle(patch.X, patch.Y, patch.Width, patch.Height), data);
    }

    static unsafe Texture2D NewTexture(int width, int height)
    {
        const PixelFormat format = PixelFormat.UncompressedR8G8B8A8;
        var made = new Texture2D { Id = Rlgl.LoadTexture(null, width, height, format, 1), Width = width, Height = height, Mipmaps = 1, Format = format };
        Raylib.SetTextureWrap(made, TextureWrap.Clamp);
        return made;
    }

    static void Wipe(in Texture2D target, int from, int to)
    {
        int rows = nothing.Length / (target.Width * 4);
        for (int y = from; y < to; y += rows)
            Fill(new(target, 0, y, target.Width, Math.Min(rows, to - y)), nothing);
    }

    // The old pixels stay until a shelf is opened over them: wiping all at once would be felt.
    static void Renew(int side)
    {
        // What was written so far still needs them.
        Brush.Flush();
        if (texture.Width != side)
        {
            if (texture.Id != 0)
                Raylib.UnloadTexture(texture);
            texture = NewTexture(side, side);
        }
        shelves.Clear();
        Glyphs.Forget();
        Cuttings.Forget();
        (top, born) = (Gap, Brush.PictureNumber);
        Generation++;
        var spot = Reserve(4, 4);
        Fill(spot, [.. Enumerable.Repeat(byte.MaxValue, 4 * 4 * 4)]);
        White = spot.Part(Vector2.One, new(2));
    }

    static bool TryPlace(int width, int height, out int x, out int y)
    {
        for (int i = 0; i < shelves.Count; i++)
        {
            var shelf = shelves[i];
            if (height > shelf.Height || height < shelf.Height * 3 / 4 || shelf.Used + width > texture.Width)
                continue;
            (x, y) = (shelf.Used, shelf.Y);
            shelves[i] = shelf with { Used = x + width };
            return true;
        }
        (x, y) = (Gap, top);
        if (x + width > texture.Width || top + height > texture.Height)
            return false;
        Wipe(texture, top - Gap, top + height);
        shelves.Add(new(top, height, x + width));
        top += height;
        return true;
    }
}
