namespace Platform;

/// <summary>One role of text, such as a title or a note. Sizes in UI units; Label tells what each value means.</summary>
public sealed record TextStyle
{
    public string FontName { get; init; } = Font.Usual;
    public float FontSize { get; init; } = 22;
    public Colour Colour { get; init; } = Colour.White;
    public Colour GradientTop { get; init; } = Colour.White;
    public Colour GradientBottom { get; init; } = Colour.White;
    public Colour OutlineColour { get; init; } = Colour.Black;
    public float OutlineWidth { get; init; }
    public float Drop { get; init; }
    public float LetterSpacing { get; init; }
    public float LineHeight { get; init; } = TextFrame.UsualLineHeight;
}
