using System.Runtime.InteropServices;

namespace Platform;

/// <summary>Breaks a text into lines and measures it, in UI units. Needs no window, so sizes are known at once.</summary>
sealed class TextLayout
{
    const float MostShrink = 0.8f;
    const float SmallestReadable = 18;
    const float SmallestAtAll = 6;
    const float ShrinkStep = 0.96f;
    const float TightLineHeight = 1.02f;
    const int LinesWithoutHeight = 2;
    const float Slack = 0.5f;
    const float ShortestLine = 0.4f;
    const int MostBalancedLines = 3;
    const int FirstWideLetter = 0x2E80;
    const string NeverFirst = "、。，．,.!！?？:：;；)）]】}」』》〉”’…—%％·~～";
    const string NeverLast = "(（[【{「『《〈“‘$￥+-";
    const string Pauses = "，。！？；：…”,.!?;:";

    TextFrame frame;
    float lineHeight;
    bool cutAWord, breaksAtPauses;

    public List<Letter> Letters { get; } = [];
    public List<float> LineWidths { get; } = [];
    public Font Font { get; private set; } = null!;
    /// <summary>The frame's font size, or less where the text had to shrink.</summary>
    public float FontSize { get; private set; }
    public float Width { get; private set; }
    public float Height => FontSize + (LineWidths.Count - 1) * LineStep;
    public float LineStep => FontSize * lineHeight + frame.LineSpacing;
    /// <summary>False when the text took more room than it has, or became too small to read.</summary>
    public bool Fits { get; private set; }
    /// <summary>Counts the changes, for whoever keeps pictures of the letters.</summary>
    public int Version { get; private set; }

    public void Set(ReadOnlySpan<char> text, in TextFrame newFrame)
    {
        frame = newFrame;
        Font = Font.Named(frame.FontName);
        Version++;
        ColourTags.Read(text, frame.Tags, Letters);
        bool wraps = frame.Overflow == Overflow.Wrap;
        Arrange(frame.FontSize, wraps ? frame.Width : 0, frame.LineHeight);
        if (frame.Overflow == Overflow.Shrink && frame.Width > 0)
            Fits = FitsBox(int.MaxValue) || Squeeze();
        else
            Fits = !wraps || FitsBox(frame.MaxLines > 0 ? frame.MaxLines : int.MaxValue);
        if (frame.Width > 0 && frame.Overflow != Overflow.Grow)
            Balance();
    }

    /// <summary>In this order: break where the box is high enough, shrink by a fifth, do both, get smaller than is good.</summary>
    bool Squeeze()
    {
        float full = frame.FontSize;
        float floor = MathF.Max(full * MostShrink, MathF.Min(full, SmallestReadable));
        int ownLines = LineWidths.Count;
        int mostLines = frame.MaxLines > 0 ? frame.MaxLines : frame.Height > 0 ? int.MaxValue : LinesWithoutHeight;
        mostLines = Math.Max(mostLines, ownLines);
        float unbroken = UnbrokenSize();
        bool roomForLines = frame.Height > 0 || frame.MaxLines > LinesWithoutHeight;
        if (roomForLines && Try(full, frame.Width, frame.LineHeight, mostLines))
            return true;
        if (unbroken >= floor && Try(unbroken, 0, frame.LineHeight, mostLines))
            return true;
        for (float size = full * ShrinkStep; roomForLines && size > floor; size *= ShrinkStep)
            if (Try(size, frame.Width, frame.LineHeight, mostLines))
                return true;

        float tight = MathF.Min(TightLineHeight, frame.LineHeight);
        for (float size = floor; size > SmallestAtAll; size *= ShrinkStep)
        {
            if (size < floor && unbroken >= size && Try(MathF.Min(unbroken, floor), 0, tight, mostLines))
                return false;
            if (Try(size, frame.Width, tight, mostLines))
                return size == floor;
        }
        return false;
    }

    /// <summary>The size at which the widest line just fills the box. Letter spacing does not shrink along.</summary>
    float UnbrokenSize()
    {
        float full = frame.FontSize;
        float wide = Width;
        if (wide <= frame.Width)
            return full;
        Arrange(full / 2, 0, frame.LineHeight);
        return full - (wide - frame.Width) / (wide - Width) * full / 2;
    }

    /// <summary>
    /// Gives a short text lines of about equal length, so that no lonely word is left over.
    /// They end where the voice pauses, if that takes no further line. A longer text is for reading, and fills its box.
    /// </summary>
    void Balance()
    {
        var (lines, size, spacing) = (LineWidths.Count, FontSize, lineHeight);
        if (lines is < 2 or > MostBalancedLines)
            return;
        float average = 0;
        foreach (float width in LineWidths)
            average += width / lines;
        breaksAtPauses = true;
        bool done = Narrow(average, size, spacing, lines, ShortestLine);
        breaksAtPauses = false;
        if (!done && !Narrow(average, size, spacing, lines, 0))
            Arrange(size, frame.Width, spacing);
    }

    bool Narrow(float room, float size, float spacing, int lines, float shortestLine)
    {
        for (; room < frame.Width + size / 2; room += size / 2)
            if (Try(size, MathF.Min(room, frame.Width), spacing, lines) && !cutAWord && !HasALineBelow(Width * shortestLine))
                return true;
        return false;
    }

    bool HasALineBelow(float least)
    {
        foreach (float width in LineWidths)
            if (width < least)
                return true;
        return false;
    }

    bool Try(float size, float room, float newLineHeight, int mostLines)
    {
        Arrange(size, room, newLineHeight);
        return FitsBox(mostLines) && (!cutAWord || size < frame.FontSize / 2);
    }

    // One line always has room: boxes are often drawn round the letters' ink, which is lower than the font size.
    bool FitsBox(int mostLines) => (frame.Width <= 0 || Width <= frame.Width + Slack)
        && LineWidths.Count <= mostLines
        && (LineWidths.Count == 1 || frame.Height <= 0 || Height <= frame.Height + Slack);

    void Arrange(float size, float room, float newLineHeight)
    {
        (FontSize, lineHeight, Width, cutAWord) = (size, newLineHeight, 0, false);
        LineWidths.Clear();
        var letters = CollectionsMarshal.AsSpan(Letters);
        int start = 0;
        float x = 0;
        for (int i = 0; i < letters.Length; i++)
        {
            int code = letters[i].Code;
            float advance = Font.Advance(code) * size;
            bool full = room > 0 && i > start && code > ' ' && x + advance > room + Slack;
            if (full)
                i = BreakBefore(start, i) - 1;
            else
                (letters[i].X, letters[i].Line, x) = (x, LineWidths.Count, x + advance + frame.LetterSpacing);
            if (!full && code != '\n')
                continue;
            EndLine(letters[start..(i + 1)]);
            (start, x) = (i + 1, 0);
        }
        EndLine(letters[start..]);
    }

    void EndLine(ReadOnlySpan<Letter> line)
    {
        while (line is [.., { Code: <= ' ' }])
            line = line[..^1];
        float width = line is [.., var last] ? last.X + Font.Advance(last.Code) * FontSize : 0;
        LineWidths.Add(width);
        Width = MathF.Max(Width, width);
    }

    /// <summary>The last place up to end where a new line may begin: not inside a Latin word, not before a closing sign.</summary>
    int BreakBefore(int start, int end)
    {
        for (int at = end; at > start; at--)
        {
            int before = Letters[at - 1].Code;
            int after = Letters[at].Code;
            bool insideWord = before < FirstWideLetter && after < FirstWideLetter && before != ' ';
            bool mayBreak = !insideWord && after != ' ' && !IsOneOf(NeverFirst, after) && !IsOneOf(NeverLast, before);
            if (mayBreak && (!breaksAtPauses || IsOneOf(Pauses, before == ' ' ? Letters[Math.Max(at - 2, 0)].Code : before)))
                return at;
        }
        cutAWord = true;
        return end;
    }

    static bool IsOneOf(string signs, int code) => code <= char.MaxValue && signs.Contains((char)code);
}
