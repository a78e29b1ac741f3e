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
    static readonly Dictionary<GlyphKey, Glyph> made = [];

    public static void Forget() => made.Clear();

    public static Glyph Get(in GlyphKey key)
    {
        if (!made.TryGetValue(key, out var glyph))
            made[key] = glyph = Make(key);
        return glyph;
    }

    static Glyph Make(in GlyphKey key)
    {
        using var path = key.Font.Shape(key.Code, key.Size, key.Quarters / 4f);
        if (path is null || path.IsEmpty)
            return default;
        var box = path.TightBounds;
        float border = MathF.Ceiling(key.Outline) + 1;
        box.Inflate(border, border);
        box.Bottom += MathF.Ceiling(key.Drop);
        var frame = SKRectI.Ceiling(box, true);

        using var bitmap = new SKBitmap(new SKImageInfo(frame.Width, frame.Height, SKColorType.Alpha8), frame.Width);
        using var canvas = new SKCanvas(bitmap);
        using var paint = new SKPaint { IsAntialias = true, Color = SKColors.White };
        canvas.Clear(SKColors.Transparent);
        canvas.Translate(-frame.Left, -frame.Top);
        canvas.DrawPath(path, paint);
        var cover = bitmap.GetPixelSpan();
        if (key.Outline > 0)
            GlyphOutline.Grow(cover, frame.Width, key.Outline, key.Drop);
        using Borrowed<byte> pixels = new(cover.Length * 4);
        Pixels.White(cover, pixels.Span);
        var patch = Sheet.Reserve(frame.Width, frame.Height);
        Sheet.Fill(patch, pixels.Span);
        return new(patch, frame.Left, frame.Top);
    }
}
