namespace Platform;

/// <summary>What a text does when it is too long for its box.</summary>
public enum Overflow
{
    /// <summary>Gets smaller and breaks until it fits. Without a width it is as large as the text.</summary>
    Shrink,
    /// <summary>The box is as large as the text, whatever size was set.</summary>
    Grow,
    /// <summary>Keeps its width and letter size, breaks lines and grows in height.</summary>
    Wrap,
}

/// <summary>Everything but the words that decides where letters stand. UI units; a width, height or line limit of 0 is none.</summary>
readonly record struct TextFrame(
    string FontName, float FontSize, float LetterSpacing, float LineHeight, float LineSpacing,
    float Width, float Height, int MaxLines, Overflow Overflow, bool Tags)
{
    public const float UsualLineHeight = 1.25f;
}
