/*
 * Draws pictures into one bitmap as a grid, filled row by row from the top left, and returns its
 * pixels as a new texture. One cell size, taken from the first picture, serves the whole sheet;
 * pictures of another shape are fitted into it with their proportions kept. The list must hold at
 * least one picture.
 */
using SkiaSharp;
using Workshop;

/// <summary>Pictures in rows, each over its caption.</summary>
public static class ContactSheet
{
    const int Gap = 8, CaptionHeight = 24;
    static readonly SKColor ground = new(0x0D, 0x46, 0x62);

    /// <summary>Every cell is as large as the first picture times the scale.</summary>
    public static Texture Of(IReadOnlyList<(string Caption, Texture Picture)> cells, int columns, float scale = 1)
    {
        var cell = new SKSize(MathF.Round(cells[0].Picture.Width * scale), MathF.Round(cells[0].Picture.Height * scale));
        var step = new SKSizeI((int)cell.Width + Gap, (int)cell.Height + CaptionHeight + Gap);
        // Rounds up, so that a last row that is only partly filled still gets its height: 13 cells
        // in 6 columns make (13 + 5) / 6 = 3 rows.
        int rows = (cells.Count + columns - 1) / columns;
        using var sheet = new SKBitmap(PictureFile.Format(Math.Min(columns, cells.Count) * step.Width + Gap, rows * step.Height + Gap));
        using var canvas = new SKCanvas(sheet);
        using var font = new SKFont(SKTypeface.FromFile(House.At("content/fonts/ui-bold.ttf")), 15);
        using var white = new SKPaint { Color = SKColors.White, IsAntialias = true };
        canvas.Clear(ground);
        foreach (var (i, (caption, picture)) in cells.Index())
        {
            var box = SKRect.Create(new SKPoint(Gap + i % columns * step.Width, Gap + i / columns * step.Height), cell);
            using var image = PictureFile.Image(picture);
            canvas.DrawImage(image, box.AspectFit(new SKSize(image.Width, image.Height)), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
            canvas.DrawText(caption, box.MidX, box.Bottom + CaptionHeight - 6, SKTextAlign.Center, font, white);
        }
        return new Texture(sheet.Width, sheet.Height, sheet.Bytes);
    }
}
