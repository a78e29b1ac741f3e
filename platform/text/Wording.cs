using System.Runtime.CompilerServices;

namespace Platform;

/// <summary>An interpolated text that never becomes a string. Unlike the standard handler it boxes no number, also before the JIT has warmed up.</summary>
[InterpolatedStringHandler]
public ref struct Wording(int literalLength, int formattedCount)
{
    const int LongestValue = 128;

    DefaultInterpolatedStringHandler words = new(literalLength, formattedCount);

    internal ReadOnlySpan<char> Text => words.Text;

    public void AppendLiteral(string text) => words.AppendLiteral(text);
    public void AppendFormatted(string? text) => words.AppendFormatted(text);

    public void AppendFormatted<T>(T value, string? format = null) where T : ISpanFormattable
    {
        Span<char> letters = stackalloc char[LongestValue];
        value.TryFormat(letters, out int count, format, null);
        words.AppendFormatted(letters[..count]);
    }

    internal void Clear() => words.Clear();
}
