using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Platform;

/// <summary>
/// Work on premultiplied RGBA pixels, done once for each picture. The loops are optimised from their first call on,
/// because a screen that opens needs them at once.
/// </summary>
static class Pixels
{
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public static byte[] White(byte[] cover)
    {
        var pixels = new byte[cover.Length * 4];
        for (int i = 0; i < pixels.Length; i++)
            pixels[i] = cover[i / 4];
        return pixels;
    }

    /// <summary>
    /// Brings a part of a plain RGBA picture to a size. Each new pixel is the mean of the area that it covers: that is
    /// sharper than the usual curves (they blur a 3 pixel rim into 4) and than mipmaps (they jump from half to a quarter).
    /// </summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public static byte[] Resize(ReadOnlySpan<byte> source, int sourceWidth, Area part, int width, int height)
    {
        var columns = Covers(part.Low.X, part.High.X, width);
        var line = new Vector4[sourceWidth];
        var result = new byte[width * height * 4];
        int at = 0;
        foreach (var row in Covers(part.Low.Y, part.High.Y, height))
        {
            Array.Clear(line);
            for (int y = row.First; y <= row.Last; y++)
                AddRow(line, source.Slice(y * sourceWidth * 4, sourceWidth * 4), row.Share(y) / 255);
            foreach (var column in columns)
            {
                var sum = new Vector4(0.5f);
                for (int x = column.First; x <= column.Last; x++)
                    sum += line[x] * column.Share(x);
                result[at++] = (byte)sum.X;
                result[at++] = (byte)sum.Y;
                result[at++] = (byte)sum.Z;
                result[at++] = (byte)sum.W;
            }
        }
        return result;
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    static void AddRow(Vector4[] line, ReadOnlySpan<byte> row, float share)
    {
        for (int x = 0, i = 0; x < line.Length; x++, i += 4)
            if (row[i + 3] > 0)
                line[x] += new Vector4(row[i], row[i + 1], row[i + 2], 255) * (row[i + 3] * share);
    }

    /// <summary>The old pixels under a new one, and how much of it the first, the last and the others fill.</summary>
    readonly record struct Cover(int First, int Last, float FirstShare, float InnerShare, float LastShare)
    {
        public float Share(int i) => i == First ? FirstShare : i == Last ? LastShare : InnerShare;
    }

    // When it enlarges, a new pixel still covers a whole old one: that blends neighbours softly.
    static Cover[] Covers(float low, float high, int count)
    {
        float step = (high - low) / count;
        float reach = MathF.Max(step, 1) / 2;
        var covers = new Cover[count];
        for (int i = 0; i < count; i++)
        {
            float middle = low + (i + 0.5f) * step;
            float start = MathF.Max(middle - reach, low);
            float end = MathF.Min(middle + reach, high);
            int first = (int)start;
            int last = (int)MathF.Ceiling(end - 0.001f) - 1;
            float share = 1 / (end - start);
            covers[i] = first >= last
                ? new(first, first, 1, 1, 1)
                : new(first, last, (first + 1 - start) * share, share, (end - last) * share);
        }
        return covers;
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public static void MakeGrey(byte[] pixels)
    {
        for (int i = 0; i < pixels.Length; i += 4)
            pixels[i] = pixels[i + 1] = pixels[i + 2] = (byte)(0.2126f * pixels[i] + 0.7152f * pixels[i + 1] + 0.0722f * pixels[i + 2]);
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public static void MakeWhite(byte[] pixels)
    {
        for (int i = 0; i < pixels.Length; i += 4)
            pixels[i] = pixels[i + 1] = pixels[i + 2] = pixels[i + 3];
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public static void RoundCorners(byte[] pixels, int width, int height, float radius)
    {
        var half = new Vector2(width, height) / 2;
        radius = MathF.Min(radius, MathF.Min(half.X, half.Y));
        for (int y = 0; y < height; y++)
            for (int x = 0; x < width; x++)
            {
                var beyond = Vector2.Abs(new Vector2(x + 0.5f, y + 0.5f) - half) - half + new Vector2(radius);
                if (beyond.X <= 0 || beyond.Y <= 0)
                    continue;
                float share = Math.Clamp(radius + 0.5f - beyond.Length(), 0, 1);
                foreach (ref byte channel in pixels.AsSpan((y * width + x) * 4, 4))
                    channel = (byte)(channel * share);
            }
    }

    /// <summary>The picture's blurred shape in white, larger by twice the blur on each side.</summary>
    public static byte[] Blurred(byte[] pixels, int width, int height, int blur)
    {
        using var picture = SKImage.FromPixelCopy(Format(width, height), pixels);
        using var filter = SKImageFilter.CreateDropShadowOnly(2 * blur, 2 * blur, blur, blur, SKColors.White);
        using var paint = new SKPaint { ImageFilter = filter };
        using var bitmap = new SKBitmap(Format(width + 4 * blur, height + 4 * blur));
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(SKColors.Transparent);
        canvas.DrawImage(picture, 0, 0, SKSamplingOptions.Default, paint);
        return bitmap.Bytes;
    }

    static SKImageInfo Format(int width, int height) => new(width, height, SKColorType.Rgba8888, SKAlphaType.Premul);
}
