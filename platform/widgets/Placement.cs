namespace Platform;

/// <summary>
/// What a node hands down to those below it. It is worked out from the local values, not from the world's:
/// a thousand world units from the origin these are too coarse to meet pixels.
/// </summary>
/// <param name="ToUi">From the node's own space to UI units around the screen's centre.</param>
/// <param name="Clip">What of the screen may be seen and touched, in UI units.</param>
readonly record struct Placement(Matrix3x2 ToUi, float Alpha, int Order, Area Clip)
{
    /// <summary>The camera does not see what is put away further than this along z.</summary>
    const float Farthest = UiRoot.Reach * UiRoot.UnitsPerWorldUnit;

    public static Placement Whole => new(Matrix3x2.Identity, 1, 0, Area.Around(Vector2.Zero, UiRoot.Size));

    public static bool IsShown(Node node) => node.Active && node.Scale is { X: not 0, Y: not 0 } && MathF.Abs(node.Position.Z) < Farthest;

    /// <summary>The node's pose in its parent, seen from the front.</summary>
    public static Matrix3x2 PoseOf(Node node)
    {
        var (at, scale, angles) = (node.Position, node.Scale, node.Angles);
        if (angles == Vector3.Zero)
            return new(scale.X, 0, 0, scale.Y, at.X, at.Y);
        angles *= MathF.PI / 180;
        var turn = Matrix4x4.CreateFromYawPitchRoll(angles.Y, angles.X, angles.Z);
        return new(turn.M11 * scale.X, turn.M12 * scale.X, turn.M21 * scale.Y, turn.M22 * scale.Y, at.X, at.Y);
    }

    /// <summary>Where a node stands, with its own panel's and widget's alpha not yet applied. False when it cannot be seen at all.</summary>
    public static bool TryFind(Node? node, out Placement placement, out UiRoot root)
    {
        placement = Whole;
        root = node == null ? null! : node.Get<UiRoot>();
        if (node == null || root != null)
            return root != null;
        if (!IsShown(node) || !TryFind(node.Parent, out placement, out root))
            return false;
        placement = placement.Below(node.Parent!).At(node);
        return true;
    }

    public Placement At(Node child) => this with { ToUi = PoseOf(child) * ToUi };

    /// <summary>With what the panel and the widget on that node do to everything below it.</summary>
    public Placement Below(Node node)
    {
        var below = this;
        foreach (var component in node.Components)
        {
            if (component is Widget { Enabled: true } widget)
                below = below.With(widget);
            else if (component is Panel { Enabled: true } panel)
                below = below.With(panel);
        }
        return below;
    }

    public Placement With(Widget widget) =>
        this with { Alpha = Alpha * Math.Clamp(widget.Alpha, 0, 1), Order = widget.Order != 0 ? widget.Order : Order };

    public Placement With(Panel panel) =>
        new(ToUi, Alpha * panel.Alpha, 0, panel.IsClipping ? Clip.Within(panel.ClipArea.Transformed(ToUi)) : Clip);

    /// <summary>A point of the screen, in UI units, in the node's own space.</summary>
    public Vector2 ToLocal(Vector2 point) => Matrix3x2.Invert(ToUi, out var back) ? Vector2.Transform(point, back) : new(float.NaN);
}
