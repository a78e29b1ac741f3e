/// <summary>A row of stars: the children of its node.</summary>
public class ItemStar : Component
{
    /// <summary>From one star to the next.</summary>
    public int AutoSpan = 25;
    public int CurrStar;
    public StarFitPivot Pivot;

    public void Star(int star)
    {
        CurrStar = star;
        for (int i = 0; i < Node.Count; i++)
        {
            float place = Pivot switch
            {
                StarFitPivot.Left => i,
                StarFitPivot.Middle => i - (star - 1) * 0.5f,
                _ => -i,
            };
            Node[i].Position = new(place * AutoSpan, 0, 0);
            Node[i].Active = i < star;
        }
    }

    public void Excute() => Star(CurrStar);
}
