using System.Runtime.CompilerServices;

namespace Platform;

/// <summary>
/// Grows a letter's picture into its outline: each pixel takes the strongest one within the outline's reach.
/// Several times faster than stroking the letter's curves, which also leaves specks in small eyes (8, 6, 日).
/// The loops are optimised from their first call on, because a screen that opens needs them at once.
/// </summary>
static class GlyphOutline
{
    /// <summary>How many strengths the soft rim of the reach has.</summary>
    const int Strengths = 16;

    /// <param name="letter">Coverage, a byte a pixel, with an empty border at least as wide as the outline.</param>
    /// <param name="drop">How much further the outline reaches down.</param>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public static void Grow(Span<byte> letter, int width, float radius, float drop)
    {
        // What has grown so far, then the letter in each of its strengths, faded when first needed.
        using Borrowed<byte> room = new((Strengths + 1) * letter.Length);
        Span<bool> ready = stackalloc bool[Strengths + 1];
        var grown = room.Span[..letter.Length];
        grown.Clear();
        int reach = (int)MathF.Ceiling(radius);
        for (int y = -reach; y <= reach + (int)MathF.Ceiling(drop); y++)
            for (int x = -reach; x <= reach; x++)
            {
                float beyond = y - Math.Clamp(y, 0, drop);
                int strength = (int)(Strengths * Math.Clamp(radius + 1 - MathF.Sqrt(x * x + beyond * beyond), 0, 1));
                if (strength == 0)
                    continue;
                var faded = room.Span.Slice(strength * letter.Length, letter.Length);
                if (!ready[strength])
                    Fade(letter, strength, faded);
                ready[strength] = true;
                TakeStronger(grown, faded, y * width + x);
            }

        // The letter itself is left out, all but a thin rim: else a fading letter would show its outline through.
        for (int i = width; i < letter.Length - width; i++)
        {
            int inside = Math.Min(Math.Min(letter[i - 1], letter[i + 1]), Math.Min(letter[i - width], letter[i + width]));
            grown[i] = (byte)(grown[i] * (255 - inside) / 255);
        }
        grown.CopyTo(letter);
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    static void Fade(ReadOnlySpan<byte> letter, int strength, Span<byte> faded)
    {
        for (int i = 0; i < faded.Length; i++)
            faded[i] = (byte)(letter[i] * strength / Strengths);
    }

    /// <summary>The empty border makes it safe to treat the picture as one long row.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    static void TakeStronger(Span<byte> grown, ReadOnlySpan<byte> letter, int shift)
    {
        int i = Math.Max(0, shift);
        int end = letter.Length + Math.Min(0, shift);
        for (; i <= end - Vector<byte>.Count; i += Vector<byte>.Count)
            Vector.Max(new Vector<byte>(grown[i..]), new Vector<byte>(letter[(i - shift)..])).CopyTo(grown[i..]);
        for (; i < end; i++)
            grown[i] = Math.Max(grown[i], letter[i - shift]);
    }
}
