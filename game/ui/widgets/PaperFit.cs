/// <summary>Makes a pop-up's paper as high as what stands on it: the shown rows, from the top down.</summary>
public class PaperFit : Component
{
    public Widget paper;
    public Widget[] rows = [];
    /// <summary>What rides on the paper's upper edge, and what stands on its lower one.</summary>
    public Node[] head = [], foot = [];
    public float top, gap, bottom;

    public void Arrange()
    {
        var shown = Array.FindAll(rows, row => row.Node.Active);
        float height = top + shown.Sum(row => row.Height) + gap * (shown.Length - 1) + bottom;
        Lift(head, (height - paper.Height) / 2);
        Lift(foot, (paper.Height - height) / 2);
        paper.Height = height;
        float y = paper.Node.Position.Y + height / 2 - top;
        foreach (var row in shown)
        {
            row.Node.Position = row.Node.Position with { Y = y - row.Height / 2 };
            y -= row.Height + gap;
        }
    }

    static void Lift(Node[] nodes, float by)
    {
        foreach (var node in nodes)
            node.Position += Vector3.UnitY * by;
    }
}
