namespace Platform;

/// <summary>
/// Ties the edges of its node's widget to the screen, for a parent that stands at the screen's centre. Each edge is
/// (relative, absolute): 0 is the screen's left or lower edge, 1 the other, and so many UI units are added. One edge
/// of an axis moves the node, two give the widget its size. It acts only when they change, so tweens may move the node.
/// </summary>
public sealed class Anchor : Component
{
    public Vector2? Left, Right, Bottom, Top;

    (Vector2?, Vector2?, Vector2?, Vector2?, Vector2) applied;

    public void Apply()
    {
        var screen = UiRoot.Size;
        applied = (Left, Right, Bottom, Top, screen);
        var (left, right) = (Place(Left, screen.X), Place(Right, screen.X));
        var (bottom, top) = (Place(Bottom, screen.Y), Place(Top, screen.Y));
        var widget = Node.Get<Widget>();
        if (widget != null && right - left is { } width)
            widget.Width = width;
        if (widget != null && top - bottom is { } height)
            widget.Height = height;
        var box = widget != null ? widget.Box : default;
        var at = Node.Position;
        Node.Position = new(left - box.Low.X ?? right - box.High.X ?? at.X, bottom - box.Low.Y ?? top - box.High.Y ?? at.Y, at.Z);
    }

    static float? Place(Vector2? edge, float screen) => (edge?.X - 0.5f) * screen + edge?.Y;

    protected internal override void OnCreated() => Apply();

    protected internal override void OnLate()
    {
        if (applied != (Left, Right, Bottom, Top, UiRoot.Size))
            Apply();
    }
}
