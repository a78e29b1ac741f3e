/// <summary>A server's text of any length in a window of fixed size: in the middle while it fits, else from the top and to be scrolled.</summary>
public sealed class ScrollingText : Component
{
    const int LongestText = 2000;

    public ScrollView window;
    public Label label;
    public Node bar;

    public void Show(string text)
    {
        label.Text = OutsideText.Cut(text, LongestText);
        label.Align = label.LineCount == 1 ? Align.Centre : Align.Left;
        float room = window.Panel.ClipSize.Y;
        label.Node.Position = new(0, room / 2, 0);
        window.ResetPosition();
        window.Enabled = bar.Active = label.TextSize.Y > room;
        label.Node.Position = new(0, Math.Min(label.TextSize.Y, room) / 2, 0);
    }
}
