using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Runtime.Intrinsics;
using SkiaSharp;

namespace Platform;

/// <summary>
/// Work on premultiplied RGBA pixels, done once for each picture. The loops are optimised from their first call on,
/// because a screen that opens needs them at once.
/// </summary>
static class Pixels
{
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public static void White(ReadOnlySpan<byte> cover, Span<byte> pixels)
    {
        var whole = MemoryMarshal.Cast<byte, uint>(pixels);
        for (int i = 0; i < cover.Length; i++)
            whole[i] = cover[i] * 0x01010101u;
    }

    /// <summary>
    /// Brings a part of a plain RGBA picture to a size. Each new pixel is the mean of the area that it covers: that is
    /// sharper than the usual curves (they blur a 3 pixel rim into 4) and than mipmaps (they jump from half to a quarter).
    /// The source passes through row by row, so it never lies in memory whole.
    /// </summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public static void Resize(Stream source, int sourceWidth, Area part, Span<byte> result, int width, int height)
    {
        using Borrowed<Cover> columns = new(width), rows = new(height);
        using Borrowed<Vector4> sums = new(sourceWidth);
        // Two neighbouring new rows share two old ones at most.
        using Borrowed<uint> lastTwo = new(2 * sourceWidth);
        Covers(part.Low.X, part.High.X, columns.Span);
        Covers(part.Low.Y, part.High.Y, rows.Span);
        int read = 0;
        foreach (var row in rows.Span)
        {
            sums.Span.Clear();
            for (int y = row.First; y <= row.Last; y++)
            {
                for (; read <= y; read++)
                    source.ReadExactly(MemoryMarshal.AsBytes(lastTwo.Span.Slice(read % 2 * sourceWidth, sourceWidth)));
                AddRow(sums.Span, lastTwo.Span.Slice(y % 2 * sourceWidth, sourceWidth), row.Share(y) / 255);
            }
            Narrow(sums.Span, columns.Span, result);
            result = result[(4 * width)..];
        }
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    static void AddRow(Span<Vector4> sums, ReadOnlySpan<uint> row, float share)
    {
        // Each channel is masked where it lies and shifted down by its factor: far quicker than fetching four bytes.
        var (channels, opaque) = (Vector128.Create(0xFF, 0xFF00, 0xFF0000, 0), Vector128.Create(0, 0, 0, 255));
        var factors = new Vector4(1, 1f / 0x100, 1f / 0x10000, 1) * share;
        for (int x = 0; x < row.Length; x++)
        {
            var colour = Vector128.ConvertToSingle(Vector128.Create((int)row[x]) & channels | opaque).AsVector4();
            sums[x] += colour * factors * Vector128.ConvertToSingle(Vector128.Create((int)row[x]) >>> 24).AsVector4();
        }
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    static void Narrow(ReadOnlySpan<Vector4> sums, ReadOnlySpan<Cover> columns, Span<byte> result)
    {
        var pixels = MemoryMarshal.Cast<byte, uint>(result);
        for (int i = 0; i < columns.Length; i++)
        {
            var column = columns[i];
            var sum = new Vector4(0.5f);
            for (int x = column.First; x <= column.Last; x++)
                sum += sums[x] * column.Share(x);
            var whole = Vector128.ConvertToInt32Native(Vector4.Min(sum, new(255)).AsVector128());
            pixels[i] = (uint)(whole[0] | whole[1] << 8 | whole[2] << 16 | whole[3] << 24);
        }
    }

    /// <summary>The old pixels under a new one, and how much of it the first, the last and the others fill.</summary>
    readonly record struct Cover(int First, int Last, float FirstShare, float InnerShare, float LastShare)
    {
        public float Share(int i) => i == First ? FirstShare : i == Last ? LastShare : InnerShare;
    }

    // When it enlarges, a new pixel still covers a whole old one: that blends neighbours softly.
    static void Covers(float low, float high, Span<Cover> covers)
    {
        float step = (high - low) / covers.Length;
        float reach = MathF.Max(step, 1) / 2;
        for (int i = 0; i < covers.Length; i++)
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
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public static void MakeGrey(Span<byte> pixels)
    {
        for (int i = 0; i < pixels.Length; i += 4)
            pixels[i] = pixels[i + 1] = pixels[i + 2] = (byte)(0.2126f * pixels[i] + 0.7152f * pixels[i + 1] + 0.0722f * pixels[i + 2]);
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public static void MakeWhite(Span<byte> pixels)
    {
        for (int i = 0; i < pixels.Length; i += 4)
            pixels[i] = pixels[i + 1] = pixels[i + 2] = pixels[i + 3];
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public static void RoundCorners(Span<byte> pixels, int width, int height, float radius)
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
                foreach (ref byte channel in pixels.Slice((y * width + x) * 4, 4))
                    channel = (byte)(channel * share);
            }
    }

    /// <summary>Replaces the picture by its blurred shape in white, larger by twice the blur on each side. There must be room for that.</summary>
    public static void Blur(Span<byte> pixels, int width, int height, int blur)
    {
        using var picture = SKImage.FromPixelCopy(Format(width, height), pixels);
        using var filter = SKImageFilter.CreateDropShadowOnly(2 * blur, 2 * blur, blur, blur, SKColors.White);
        using var paint = new SKPaint { ImageFilter = filter };
        using var bitmap = new SKBitmap(Format(width + 4 * blur, height + 4 * blur));
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(SKColors.Transparent);
        canvas.DrawImage(picture, 0, 0, SKSamplingOptions.Default, paint);
        bitmap.GetPixelSpan().CopyTo(pixels);
    }

    static SKImageInfo Format(int width, int height) => new(width, height, SKColorType.Rgba8888, SKAlphaType.Premul);
}
