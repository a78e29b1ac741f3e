using System.Globalization;
using System.Text;

namespace Platform;

/// <summary>A character with the colour of the tag that holds for it, and its place: x from its line's left end.</summary>
record struct Letter(int Code, Colour? Tag, float X = 0, int Line = 0);

/// <summary>[RRGGBB] and [RRGGBBAA] hold until the next tag; [-] gives the colour before it back.</summary>
static class ColourTags
{
    const int Deepest = 16;

    /// <summary>Turns a text into its letters. Brackets that are no tag stay as they are.</summary>
    public static void Read(ReadOnlySpan<char> text, bool tags, List<Letter> letters)
    {
        // Texts often begin colours and never end them, so the oldest are simply overwritten.
        Span<Colour> open = stackalloc Colour[Deepest];
        int depth = 0;
        letters.Clear();
        while (!text.IsEmpty)
        {
            int end = tags && text[0] == '[' ? text.IndexOf(']') : -1;
            var tag = end > 0 ? text[1..end] : default;
            int used = end + 1;
            if (tag is "-")
                depth = Math.Max(depth - 1, 0);
            else if (TryParse(tag, out var colour))
                open[depth++ % Deepest] = colour;
            else
            {
                Rune.DecodeFromUtf16(text, out var rune, out used);
                letters.Add(new(rune.Value, depth > 0 ? open[(depth - 1) % Deepest] : null));
            }
            text = text[used..];
        }
    }

    static bool TryParse(ReadOnlySpan<char> tag, out Colour colour)
    {
        colour = default;
        if (tag.Length is not (6 or 8) || !uint.TryParse(tag, NumberStyles.AllowHexSpecifier, null, out uint value))
            return false;
        colour = tag.Length == 6 ? Colour.Hex((int)value) : Colour.Hex((int)(value >> 8), (byte)value / 255f);
        return true;
    }
}
