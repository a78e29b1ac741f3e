using SkiaSharp;

namespace Platform;

/// <summary>How a letter's picture looks. Sizes in pixels; outline 0 is the bare letter.</summary>
/// <param name="Quarters">Quarter pixels to the right: letters keep their true distance without being blurred.</param>
readonly record struct GlyphKey(Font Font, int Code, float Size, float Outline, float Drop, int Quarters);

/// <summary>A picture on the sheet, and its corner as seen from the letter's origin on the base line.</summary>
readonly record struct Glyph(Patch Patch, int X, int Y);

/// <summary>Pictures of letters, white, drawn onto the sheet when first needed.</summary>
[OutsideSnapshots]
static class Glyphs
{
    static readonly Dictionary<GlyphKey, Glyph> made = new(4096);
    // Kept from letter to letter: a counting number asks for new ones in the midst of play, and must leave no garbage.
    static SKBitmap? slate;
    static SKCanvas? canvas;
    static SKPaint? ink;

    public static void Forget() => made.Clear();

    public static Glyph Get(in GlyphKey key)
    {
        if (!made.TryGetValue(key, out var glyph))
            made[key] = glyph = Make(key);
        return glyph;
    }

    static Glyph Make(in GlyphKey key)
    {
        var path = key.Font.Shape(key.Code);
        if (path is null || path.IsEmpty)
            return default;
        var sizing = SKMatrix.CreateScaleTranslation(key.Size, key.Size, key.Quarters / 4f, 0);
        var box = sizing.MapRect(path.TightBounds);
        float border = MathF.Ceiling(key.Outline) + 1;
        box.Inflate(border, border);
        box.Bottom += MathF.Ceiling(key.Drop);
        var frame = SKRectI.Ceiling(box, true);

        using Borrowed<byte> room = new(frame.Width * frame.Height);
        var cover = room.Span;
        Trace(path, sizing, frame, cover);
        if (key.Outline > 0)
            GlyphOutline.Grow(cover, frame.Width, key.Outline, key.Drop);
        using Borrowed<byte> pixels = new(cover.Length * 4);
        Pixels.White(cover, pixels.Span);
        var patch = Sheet.Reserve(frame.Width, frame.Height);
        Sheet.Fill(patch, pixels.Span);
        return new(patch, frame.Left, frame.Top);
    }

    /// <summary>How much of each pixel of the frame the letter covers.</summary>
    static void Trace(SKPath path, SKMatrix sizing, SKRectI frame, Span<byte> cover)
    {
        const int usualSide = 256;
        int side = Math.Max(usualSide, Math.Max(frame.Width, frame.Height));
        if (slate is null || canvas is null || slate.Width < side)
        {
            canvas?.Dispose();
            slate?.Dispose();
            slate = new SKBitmap(new SKImageInfo(side, side, SKColorType.Alpha8), side);
            canvas = new SKCanvas(slate);
        }
        var drawn = slate.GetPixelSpan();
        drawn[..(frame.Height * slate.Width)].Clear();
        canvas.SetMatrix(sizing.PostConcat(SKMatrix.CreateTranslation(-frame.Left, -frame.Top)));
        canvas.DrawPath(path, ink ??= new SKPaint { IsAntialias = true, Color = SKColors.White });
        for (int y = 0; y < frame.Height; y++)
            drawn.Slice(y * slate.Width, frame.Width).CopyTo(cover[(y * frame.Width)..]);
    }
}
