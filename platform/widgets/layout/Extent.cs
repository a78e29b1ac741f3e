namespace Platform;

public static class Extent
{
    /// <summary>The rectangle round all active widgets on a node and below it, in the node's own space.</summary>
    public static Area Of(Node node) => Of(node, Matrix3x2.Identity, top: true);

    /// <summary>The same in the space of its parent.</summary>
    internal static Area InParent(Node node) => Of(node, Placement.PoseOf(node), top: false);

    static Area Of(Node node, in Matrix3x2 pose, bool top)
    {
        var area = Area.Nothing;
        foreach (var component in node.Components)
        {
            // What a nested panel cuts off takes no room.
            if (!top && component is Panel { IsClipping: true } panel)
                return panel.ClipArea.Transformed(pose);
            if (component is Widget { Enabled: true } widget && widget.Box is var box && box.Size != Vector2.Zero)
                area = area.Joined(box.Transformed(pose));
        }
        for (int i = 0; i < node.Count; i++)
            if (Placement.IsShown(node[i]) && !node[i].Doomed)
                area = area.Joined(Of(node[i], Placement.PoseOf(node[i]) * pose, top: false));
        return area;
    }
}
