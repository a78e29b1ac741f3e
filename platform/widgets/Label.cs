using System.Diagnostics.CodeAnalysis;

namespace Platform;

/// <summary>Where the lines stand in a label's box. Auto: on the side of its pivot.</summary>
public enum Align { Auto, Left, Centre, Right }

/// <summary>Text. Its size can be read right after any change, also without a window.</summary>
public sealed class Label : Widget
{
    const float CaretWidth = 2;

    static readonly Colour MarkColour = Colour.Hex(0xA9DCF5);

    public string FontName = Font.Usual;
    public float FontSize = 22;
    /// <summary>Each is multiplied with the label's colour. A colour tag replaces all three.</summary>
    public Colour GradientTop = Colour.White, GradientBottom = Colour.White;
    public Colour OutlineColour = Colour.Black;
    public float OutlineWidth;
    /// <summary>How much further the outline reaches down.</summary>
    public float Drop;
    /// <summary>A second copy of the text behind it, so far to the right and down. None at (0, 0).</summary>
    public Vector2 ShadowOffset;
    public Colour ShadowColour = Colour.Black;
    /// <summary>Added between letters and between lines; may be negative.</summary>
    public float LetterSpacing, LineSpacing;
    /// <summary>From line to line, in font sizes.</summary>
    public float LineHeight = TextFrame.UsualLineHeight;
    public Align Align;
    public Overflow Overflow;
    /// <summary>How many lines a shrinking text may break into. 0: as many as its height holds; two where it has none.</summary>
    public int MaxLines;
    /// <summary>Off for names and texts that come from outside: brackets are shown as they are.</summary>
    public bool Tags = true;
    public bool StruckThrough;

    /// <summary>Before which letter a text field's caret stands; none below 0.</summary>
    internal int Caret = -1;
    /// <summary>A text field has all of it selected.</summary>
    internal bool Marked;

    // What was written without a string lies in the buffer until somebody asks for Text.
    [Copied] string? text = "";
    [Copied] char[] buffer = [];
    [Copied] int length;
    TextLayout? layout;
    TextFrame? laidOutFor;
    Lettering? lettering;

    [AllowNull]
    public string Text
    {
        get => text ??= new(Written);
        set
        {
            if (!Written.SequenceEqual(value))
                laidOutFor = null;
            text = value ?? "";
        }
    }

    /// <summary>Setting a role sets font, size, colours, outline and spacing.</summary>
    [field: Copied]
    public TextStyle? Style
    {
        get;
        set
        {
            field = value;
            if (value is null)
                return;
            (FontName, FontSize, LetterSpacing, LineHeight) = (value.FontName, value.FontSize, value.LetterSpacing, value.LineHeight);
            (Colour, GradientTop, GradientBottom) = (value.Colour, value.GradientTop, value.GradientBottom);
            (OutlineColour, OutlineWidth, Drop) = (value.OutlineColour, value.OutlineWidth, value.Drop);
        }
    }

    /// <summary>The room that the letters really take, which may be less than the box.</summary>
    public Vector2 TextSize => text is "" ? Vector2.Zero : new(Layout.Width, Layout.Height);
    public override Vector2 NaturalSize => TextSize;
    public int LineCount => Layout.LineWidths.Count;
    /// <summary>The font size after shrinking.</summary>
    public float DrawnFontSize => Layout.FontSize;

    /// <summary>False when the text runs out of its box, or had to shrink by more than a fifth or below 18.</summary>
    public bool Fits => Layout.Fits;

    /// <summary>The first character that the font does not have; empty when all are there.</summary>
    public string MissingLetter => Layout.Letters
        .Where(letter => letter.Code > ' ' && !Layout.Font.Has(letter.Code))
        .Select(letter => char.ConvertFromUtf32(letter.Code))
        .FirstOrDefault("");

    /// <summary>The colours that its letters have.</summary>
    public IEnumerable<Colour> Inks => Layout.Letters.Where(letter => letter.Code > ' ').Select(letter => letter.Tag ?? Opaque * GradientBottom).Distinct();

    /// <summary>Where in its node's space the letters stand.</summary>
    public Area TextBox
    {
        get
        {
            var (lines, box) = (Layout, Box);
            var size = new Vector2(lines.Width, lines.Height);
            var low = box.Low + (box.Size - size) * new Vector2(Lean, Pivot.Share.Y);
            return new(low, low + size);
        }
    }

    float Lean => Align == Align.Auto ? Pivot.Share.X : (Align - Align.Left) / 2f;

    ReadOnlySpan<char> Written => text ?? (ReadOnlySpan<char>)buffer.AsSpan(0, length);

    internal TextLayout Layout
    {
        get
        {
            var frame = new TextFrame(FontName, FontSize, LetterSpacing, LineHeight, LineSpacing, givenWidth ?? 0, givenHeight ?? 0, MaxLines, Overflow, Tags);
            layout ??= new();
            if (laidOutFor != frame)
                layout.Set(Written, frame);
            laidOutFor = frame;
            return layout;
        }
    }

    /// <summary>Grouped by thousands. Leaves no garbage, so it may be called in every frame.</summary>
    public void SetNumber(long number) => Write($"{number:n0}");

    /// <summary>label.Write($"{metres:0.0}m"): like setting Text, but without making a string.</summary>
    public void Write(ref Wording words)
    {
        SetText(words.Text);
        words.Clear();
    }

    public void SetText(ReadOnlySpan<char> words)
    {
        if (words.SequenceEqual(Written))
            return;
        if (buffer.Length < words.Length)
            buffer = new char[Math.Max(2 * words.Length, 16)];
        words.CopyTo(buffer);
        (text, length, laidOutFor) = (null, words.Length, null);
    }

    private protected override Vector2 Measure() => Overflow switch
    {
        Overflow.Grow => TextSize,
        Overflow.Wrap => new(givenWidth ?? TextSize.X, MathF.Max(givenHeight ?? 0, TextSize.Y)),
        _ => base.Measure(),
    };

    private protected override void Paint(in Pose unsnapped)
    {
        var pose = unsnapped.Snapped();
        var lines = Layout;
        var box = TextBox;
        float lean = Lean;
        var topLeft = new Vector2(box.Low.X, box.High.Y);
        if (Marked)
            Bar(pose, topLeft, new(lines.Width, lines.FontSize), MarkColour);
        lettering ??= new();
        lettering.Prepare(lines, pose, topLeft, lean, OutlineWidth, Drop);
        if (ShadowOffset != Vector2.Zero)
            lettering.Draw(pose.Moved(ShadowOffset with { Y = -ShadowOffset.Y }).Snapped(), ShadowColour, ShadowColour, ShadowColour, tags: false);
        lettering.Draw(pose, OutlineColour, Opaque * GradientTop, Opaque * GradientBottom);
        if (StruckThrough)
            Bar(pose, topLeft - new Vector2(0, lines.FontSize / 2), new(lines.Width, CaretWidth), Opaque);
        if (Caret >= 0)
            Bar(pose, topLeft + CaretPlace(lines, lean), new(CaretWidth, lines.FontSize), Opaque);
    }

    Vector2 CaretPlace(TextLayout lines, float lean)
    {
        if (lines.Letters.Count == 0)
            return Vector2.Zero;
        var letter = lines.Letters[Math.Min(Caret, lines.Letters.Count - 1)];
        float x = letter.X + (Caret < lines.Letters.Count ? 0 : lines.Font.Advance(letter.Code) * lines.FontSize);
        return new(x + (lines.Width - lines.LineWidths[letter.Line]) * lean, -letter.Line * lines.LineStep);
    }

    void Bar(in Pose pose, Vector2 topLeft, Vector2 size, Colour colour) =>
        Brush.Quad(pose, Sheet.White, pose.Pixels(topLeft with { Y = -topLeft.Y }), pose.Pixels(size), colour);
}
