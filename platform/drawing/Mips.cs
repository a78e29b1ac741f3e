using System.Numerics;
using System.Runtime.CompilerServices;

namespace Platform;

/// <summary>
/// The smaller copies of a picture that the card draws from afar, each half as wide as the one before. They lie behind it.
/// Made here, on the thread that reads the picture: without a graphics card, the driver would take a whole frame for them.
/// </summary>
static class Mips
{
    const uint RedAndBlue = 0x00FF00FF, HalfOfEach = 0x00020002;

    public static int Levels(int width, int height) => 1 + BitOperations.Log2((uint)Math.Max(width, height));

    /// <summary>The pixels of the picture and of all its copies.</summary>
    public static int Room(int width, int height)
    {
        int room = 1;
        for (; width > 1 || height > 1; (width, height) = Halved(width, height))
            room += width * height;
        return room;
    }

    /// <param name="all">Begins with the picture.</param>
    public static void Fill(Span<uint> all, int width, int height)
    {
        while (width > 1 || height > 1)
        {
            var picture = all[..(width * height)];
            all = all[picture.Length..];
            Halve(picture, width, height, all);
            (width, height) = Halved(width, height);
        }
    }

    static (int Width, int Height) Halved(int width, int height) => (Math.Max(width / 2, 1), Math.Max(height / 2, 1));

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    static void Halve(ReadOnlySpan<uint> picture, int width, int height, Span<uint> half)
    {
        var (columns, rows) = Halved(width, height);
        // A picture that is one pixel wide or high has no neighbour there.
        int right = width > 1 ? 1 : 0, below = height > 1 ? width : 0;
        for (int y = 0; y < rows; y++)
            for (int x = 0; x < columns; x++)
            {
                int at = 2 * y * width + 2 * x;
                half[y * columns + x] = Mean(picture[at], picture[at + right], picture[at + below], picture[at + below + right]);
            }
    }

    /// <summary>Two channels at a time: their sums have room in sixteen bits each.</summary>
    static uint Mean(uint a, uint b, uint c, uint d)
    {
        uint even = (a & RedAndBlue) + (b & RedAndBlue) + (c & RedAndBlue) + (d & RedAndBlue) + HalfOfEach;
        uint odd = (a >> 8 & RedAndBlue) + (b >> 8 & RedAndBlue) + (c >> 8 & RedAndBlue) + (d >> 8 & RedAndBlue) + HalfOfEach;
        return (even >> 2 & RedAndBlue) | (odd >> 2 & RedAndBlue) << 8;
    }
}
