using Raylib_cs;

namespace Platform;

/// <summary>
/// One texture for pictures and letters alike, filled while the game runs. Everything lies on it at the size in
/// which it is drawn, so a whole panel is one draw call and no pixel is ever scaled.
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

    record struct Shelf(int Y, int Height, int Used);

    static readonly List<Shelf> shelves = [];
    static Texture2D texture;
    static float density;
    static int top, born;

    /// <summary>Changes whenever the sheet begins anew. Whoever keeps a patch keeps this number too.</summary>
    public static int Generation { get; private set; }

    /// <summary>A plain white spot.</summary>
    public static Patch White { get; private set; }

    /// <summary>In a window of another size everything is made anew.</summary>
    public static void Suit(float newDensity)
    {
        if (density == newDensity)
            return;
        density = newDensity;
        Renew(density > DensityOfSmallSheets ? 2 * SmallSide : SmallSide);
    }

    public static void Close()
    {
        (texture, density) = (default, 0);
        Cuttings.DropLarge(usedBefore: int.MaxValue);
    }

    /// <summary>Copies premultiplied pixels in. When there is no room left, all that was there is forgotten.</summary>
    public static unsafe Patch Add(int width, int height, ReadOnlySpan<byte> pixels)
    {
        int x, y;
        while (!TryPlace(width + Gap, height + Gap, out x, out y))
            Renew(Brush.PictureNumber - born < ShortLife ? texture.Width * 2 : texture.Width);
        fixed (byte* data = pixels)
            Raylib.UpdateTextureRec(texture, new Rectangle(x, y, width, height), data);
        return new(texture, x, y, width, height);
    }

    /// <summary>A texture of its own, for what would take too much of the sheet.</summary>
    public static unsafe Patch AddApart(int width, int height, ReadOnlySpan<byte> pixels)
    {
        fixed (byte* data = pixels)
        {
            var image = new Image { Data = data, Width = width, Height = height, Mipmaps = 1, Format = PixelFormat.UncompressedR8G8B8A8 };
            var own = Raylib.LoadTextureFromImage(image);
            Raylib.SetTextureWrap(own, TextureWrap.Clamp);
            return new(own, 0, 0, width, height);
        }
    }

    static void Renew(int side)
    {
        // What was written so far still needs the old pixels.
        Brush.Flush();
        if (texture.Id != 0)
            Raylib.UnloadTexture(texture);
        var empty = Raylib.GenImageColor(side, side, Color.Blank);
        texture = Raylib.LoadTextureFromImage(empty);
        Raylib.UnloadImage(empty);
        shelves.Clear();
        Glyphs.Forget();
        Cuttings.Forget();
        (top, born) = (0, Brush.PictureNumber);
        Generation++;
        White = Add(4, 4, Enumerable.Repeat(byte.MaxValue, 4 * 4 * 4).ToArray()).Part(Vector2.One, new(2));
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
        (x, y) = (0, top);
        if (width > texture.Width || top + height > texture.Height)
            return false;
        shelves.Add(new(top, height, width));
        top += height;
        return true;
    }
}
