/*
 * Walks the node trees of the UI roots depth first, handing placement and rank down by value, and
 * gathers what covers the point into one shared list, which is then sorted by rank.
 */
namespace Platform;

/// <summary>Finds what lies under a point of the screen.</summary>
[OutsideSnapshots]
static class HitSearch
{
    /// <summary>A hit box, or the empty space of a scroll view. The rest ranks it exactly as it is drawn.</summary>
    public readonly record struct Hit(Component Target, int Depth, int Panel, int Order, int Index);

    static readonly List<Hit> hits = [];
    static Vector2 point;
    static int visited;

    /// <summary>The topmost first. Valid until the next call.</summary>
    public static List<Hit> At(Vector2 uiPoint)
    {
        hits.Clear();
        (point, visited) = (uiPoint, 0);
        foreach (var root in UiRoot.All)
            Search(root.Node, Placement.Whole, default);
        hits.Sort(static (a, b) => (b.Depth, b.Panel, b.Order, b.Index).CompareTo((a.Depth, a.Panel, a.Order, a.Index)));
        return hits;
    }

    static void Search(Node node, Placement placement, Hit rank)
    {
        placement = placement.Below(node);
        // Parents are numbered before their children, so at equal order the later visited node
        // wins: index 7 comes before index 3.
        rank = rank with { Order = placement.Order, Index = ++visited };
        var panel = node.Get<Panel>();
        if (panel != null && panel.Enabled)
        {
            if (panel.Alpha <= Panel.Invisible)
                return;
            // The subtree inherits this until a nested enabled panel replaces it; a disabled panel
            // leaves the outer rank in force.
            rank = rank with { Depth = panel.Depth, Panel = Drawable.All.IndexOf(panel) };
        }
        // Outside the clip, the children are skipped too.
        if (!placement.Clip.Contains(point))
            return;
        foreach (var component in node.Components)
        {
            // A scroll view gets the lowest order, so hit boxes of the same depth and panel come
            // first, whatever their index.
            if (component is HitBox { Enabled: true } box && Covers(box.Box, placement))
                hits.Add(rank with { Target = box });
            else if (component is ScrollView { ActiveAndEnabled: true } view && Covers(view.Window, placement))
                hits.Add(rank with { Target = view, Order = int.MinValue });
        }
        for (int i = 0; i < node.Count; i++)
            if (Placement.IsShown(node[i]))
                Search(node[i], placement.At(node[i]), rank);
    }

    /// <summary>
    /// A box without a size or a widget is empty and catches nothing.
    /// </summary>
    static bool Covers(Area area, in Placement placement) => area.Size is { X: > 0, Y: > 0 } && area.Contains(placement.ToLocal(point));
}
