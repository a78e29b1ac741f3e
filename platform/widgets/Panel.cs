using System.Runtime.InteropServices;

namespace Platform;

/// <summary>Draws the widgets below it, down to the next panel. It fades and clips those of nested panels too.</summary>
public sealed class Panel : Drawable, IFading
{
    const int FirstQueue = 3000;
    internal const float Invisible = 0.001f;
    /// <summary>Outlines, shadows and auras reach beyond their widget's box.</summary>
    const float Fringe = 32;

    [OutsideSnapshots]
    static readonly List<(Widget Widget, Placement Placement)> shown = [];

    /// <summary>Higher is drawn later and touched first, wherever it stands in the tree. Among equals the one switched on last wins.</summary>
    public int Depth;
    /// <summary>Off: shows everything, although it has a clip size.</summary>
    public bool Clips = true;
    /// <summary>The visible part, in the panel's own space, around centre + offset. Without a size nothing is clipped.</summary>
    public Vector2 ClipSize, ClipCentre, ClipOffset;

    /// <summary>At 0 the panel counts as put away and takes no touches.</summary>
    [field: Copied]
    public float Alpha { get; set => field = Math.Clamp(value, 0, 1); } = 1;

    public override int Queue => FirstQueue + Depth;

    public Area ClipArea => Area.Around(ClipCentre + ClipOffset, ClipSize);

    protected internal override Vector3 Middle => UiRoot.Centre;
    protected internal override bool IsSheet => true;

    internal bool IsClipping => Clips && ClipSize != Vector2.Zero;

    /// <summary>The widgets that it would draw now, the one at the back first.</summary>
    public Widget[] DrawOrder() =>
        Placement.TryFind(Node, out var placement, out _) ? [.. Collect(placement).ToArray().Select(one => one.Widget)] : [];

    protected internal override void OnEnabled()
    {
        Node.Layer = Layers.UI;
        base.OnEnabled();
    }

    protected internal override void Draw(Camera camera)
    {
        if (!Placement.TryFind(Node, out var placement, out var root) || root.Camera != camera)
            return;
        var widgets = Collect(placement);
        if (widgets.IsEmpty)
            return;
        Brush.Begin();
        try
        {
            foreach (ref readonly var one in widgets)
                one.Widget.Draw(one.Placement);
        }
        finally
        {
            Brush.End();
            shown.Clear();
        }
    }

    /// <summary>Valid until the next call.</summary>
    ReadOnlySpan<(Widget Widget, Placement Placement)> Collect(in Placement placement)
    {
        shown.Clear();
        Collect(Node, placement.With(this));
        // Nearly always in order already; equals must stay as they are.
        var widgets = CollectionsMarshal.AsSpan(shown);
        for (int i = 1; i < widgets.Length; i++)
            for (int k = i; k > 0 && widgets[k].Placement.Order < widgets[k - 1].Placement.Order; k--)
                (widgets[k], widgets[k - 1]) = (widgets[k - 1], widgets[k]);
        return widgets;
    }

    void Collect(Node node, Placement placement)
    {
        var components = CollectionsMarshal.AsSpan(node.Components);
        foreach (var component in components)
            if (component is Panel { Enabled: true } && !ReferenceEquals(component, this))
                return;
        foreach (var component in components)
        {
            if (component is not Widget { Enabled: true } widget)
                continue;
            placement = placement.With(widget);
            if (placement.Alpha > Invisible && !widget.Box.Widened(Fringe).Transformed(placement.ToUi).Within(placement.Clip).IsNothing)
                shown.Add((widget, placement));
        }
        if (placement.Alpha <= Invisible)
            return;
        for (int i = 0; i < node.Count; i++)
            if (Placement.IsShown(node[i]))
                Collect(node[i], placement.At(node[i]));
    }
}
