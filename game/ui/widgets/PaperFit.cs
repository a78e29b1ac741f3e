/// <summary>Makes a pop-up's paper as high as what stands on it: the shown rows, from the top down.</summary>
public class PaperFit : Component
{
    public Widget paper;
    public Widget[] rows = [];
    /// <summary>What rides on the paper's upper edge, and what stands on its lower one.</summary>
    public Node head, foot;
    public float top, gap, bottom;

    public void Arrange()
    {
        var shown = Array.FindAll(rows, row => row.Node.Active);
        paper.Height = top + shown.Sum(row => row.Height) + gap * (shown.Length - 1) + bottom;
        float edge = paper.Height / 2;
        Lift(head, edge);
        Lift(foot, -edge);
        float y = edge - top;
        foreach (var row in shown)
        {
            Lift(row.Node, y - row.Height / 2);
            y -= row.Height + gap;
        }
    }

    static void Lift(Node node, float y) => node.Position = node.Position with { Y = y };
}
