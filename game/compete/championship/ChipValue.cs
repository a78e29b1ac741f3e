/// <summary>One line of the chip screen: a value now, and after the next strengthening.</summary>
public class ChipValue : Component
{
    public Label now, next;
    /// <summary>The arrow with the next value.</summary>
    public Node change;

    public void Show(int value, int gain, Func<int, string>? write = null)
    {
        write ??= number => $"{number:n0}";
        now.Text = write(value);
        next.Text = write(value + gain);
        change.Active = gain != 0;
    }
}
