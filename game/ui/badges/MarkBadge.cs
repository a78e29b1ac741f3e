/// <summary>The red badge: a number, or a dot where there is nothing to count.</summary>
public class MarkBadge : Component
{
    const int HighestCount = 99;

    public Node dot, plate;
    public Label count;

    public void Show(int value)
    {
        dot.Active = value < 1;
        plate.Active = value >= 1;
        count.SetNumber(Math.Min(value, HighestCount));
    }
}
