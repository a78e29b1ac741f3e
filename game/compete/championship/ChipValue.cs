/// <summary>One line of the chip screen: a value now, and after the next strengthening.</summary>
public class ChipValue : Component
{
    public Label now, next;
    /// <summary>The arrow with the next value.</summary>
    public Node change;

    public void Show(int value, int gain)
    {
        now.Text = $"{value:n0}";
        next.Text = $"{value + gain:n0}";
        change.Active = gain != 0;
    }
}
