using System.Diagnostics.CodeAnalysis;
using System.Text;

namespace Platform;

/// <summary>One line that the user types, after a click on its node's hit box. Enter, Escape or a press elsewhere ends the typing.</summary>
public sealed class TextField : Component, IPressHandler
{
    const int BlinkSteps = 32;

    static TextField focused = null!;

    public Label Label = null!;
    /// <summary>Shown while it is empty. May be left out, like the ground.</summary>
    public Label Placeholder = null!;
    /// <summary>Shows FocusSprite while somebody types.</summary>
    public Sprite Ground = null!;
    public string FocusSprite = "";
    /// <summary>In characters; it limits typing only.</summary>
    public int MaxLength = 64;

    [Copied] string text = "";
    string restingSprite = "";
    int caret, caretMovedAt, focusedAt;
    /// <summary>What is typed next takes the place of the whole text.</summary>
    bool allSelected;

    /// <summary>After every change, also one made by code.</summary>
    public event Action<string>? Changed;
    public event Action<string>? Submitted, Cancelled;

    /// <summary>Somebody is typing: keys must not steer the game.</summary>
    public static bool Typing => focused != null;

    [AllowNull]
    public string Text
    {
        get => text;
        set => Change(value ?? "", value?.Length ?? 0);
    }

    public bool Focused
    {
        get => focused == this;
        set
        {
            if (value == Focused)
                return;
            if (value && focused != null)
                focused.Focused = false;
            focused = value ? this : null!;
            focusedAt = Clock.Frame;
            (caret, caretMovedAt, allSelected) = (text.Length, Clock.Frame, false);
            if (Ground != null && FocusSprite != "")
                (restingSprite, Ground.SpriteName) = (Ground.SpriteName, value ? FocusSprite : restingSprite);
            Show();
        }
    }

    public void SelectAll()
    {
        Focused = true;
        Change(text, text.Length);
        Label.Marked = allSelected = text != "";
    }

    internal static void NoticePress(HitBox pressed)
    {
        if (focused != null && (pressed == null || pressed.Node != focused.Node))
            focused.Focused = false;
    }

    void IPressHandler.OnPress(bool pressed)
    {
        if (!pressed || !ActiveAndEnabled)
            return;
        Focused = true;
        Change(text, caret);
    }

    protected internal override void OnEnabled() => Show();
    protected internal override void OnDisabled() => Focused = false;

    // Late, so that everybody else in this step still sees that the Escape was meant for the field.
    protected internal override void OnLate()
    {
        // A key that has only just brought it the focus is no part of the text.
        if (!Focused || focusedAt == Clock.Frame)
            return;
        if (Keys.Typed != "")
            Insert(Keys.Typed);
        Edit();
        bool lit = (Clock.Frame - caretMovedAt) / BlinkSteps % 2 == 0;
        Label.Caret = lit ? LettersIn(text.AsSpan(0, caret)) : -1;
        if (Keys.Pressed(Key.Enter) || Keys.Pressed(Key.Escape))
            Focused = false;
        if (Keys.Pressed(Key.Enter))
            Journal.Guard(Submitted, text);
        else if (Keys.Pressed(Key.Escape))
            Journal.Guard(Cancelled, text);
    }

    void Edit()
    {
        Rune.DecodeLastFromUtf16(text.AsSpan(0, caret), out _, out int before);
        Rune.DecodeFromUtf16(text.AsSpan(caret), out _, out int after);
        if (Keys.Pressed(Key.SelectAll))
            SelectAll();
        else if (allSelected && (Keys.Pressed(Key.Backspace) || Keys.Pressed(Key.Delete)))
            Change("", 0);
        else if (Keys.Repeated(Key.Backspace))
            Change(text.Remove(caret - before, before), caret - before);
        else if (Keys.Repeated(Key.Delete))
            Change(text.Remove(caret, after), caret);
        else if (Keys.Repeated(Key.Left))
            Change(text, caret - before);
        else if (Keys.Repeated(Key.Right))
            Change(text, caret + after);
        else if (Keys.Pressed(Key.Home) || Keys.Pressed(Key.End))
            Change(text, Keys.Pressed(Key.Home) ? 0 : text.Length);
    }

    /// <summary>What cannot be shown is left out: line ends of a pasted text, and characters that the font lacks.</summary>
    void Insert(string typed)
    {
        var font = Font.Named(Label.FontName);
        var (kept, at) = allSelected ? ("", 0) : (text, caret);
        string taken = string.Concat(typed.EnumerateRunes()
            .Where(letter => !Rune.IsControl(letter) && font.Has(letter.Value))
            .Take(MaxLength - LettersIn(kept)));
        Change(kept.Insert(at, taken), at + taken.Length);
    }

    static int LettersIn(ReadOnlySpan<char> words)
    {
        int count = 0;
        foreach (var _ in words.EnumerateRunes())
            count++;
        return count;
    }

    void Change(string newText, int newCaret)
    {
        bool differs = newText != text;
        (text, caret, caretMovedAt, allSelected) = (newText, newCaret, Clock.Frame, false);
        Show();
        if (differs)
            Journal.Guard(Changed, text);
    }

    void Show()
    {
        if (Label != null)
            (Label.Tags, Label.Text, Label.Caret, Label.Marked) = (false, text, -1, false);
        if (Placeholder != null)
            Placeholder.Enabled = text == "";
    }
}
