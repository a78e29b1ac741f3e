// The player's hand: everything goes through the pointer and the keys, past locks and blockers as a real finger would.
public sealed partial class Session
{
    const float LongestLock = 5;

    /// <summary>Waits for free input, then presses and releases in the middle of a widget. Throws when something else lies on top.</summary>
    public void Tap(Component widget) => Tap(widget.Node);

    public void Tap(Node node)
    {
        Press(node);
        // A session means what it taps, also where it has been quick.
        if (Touches.Held != null && Touches.Held.Node.Get<ClickDad>() is var button && button != null && !button.Listens)
        {
            Release();
            Wait((float)TapSeries.Rest + 0.1f);
            Press(node);
        }
        Release();
    }

    /// <summary>Taps a point in UI units, whatever is there.</summary>
    public void Tap(Vector2 uiPoint)
    {
        Press(uiPoint);
        Release();
    }

    public void Press(Component widget) => Press(widget.Node);

    public void Press(Node node)
    {
        Until(() => !ViewMask.IsLock, LongestLock);
        var point = MiddleOf(node);
        var top = Touches.At(point);
        if (top == null || !IsWithin(top.Node, node) && !IsWithin(node, top.Node))
            throw new InvalidOperationException($"{PathOf(node)} cannot be touched at {point}: "
                + (top == null ? "nothing takes touches there" : PathOf(top.Node) + " lies on top"));
        Press(point);
    }

    public void Press(Vector2 uiPoint)
    {
        Hand.Press(Screen.FromUi(uiPoint));
        Step();
    }

    /// <summary>Moves the pointer so far, in UI units, over some steps. Between Press and Release that is a drag.</summary>
    public void Move(Vector2 way, int steps = 6)
    {
        var from = Screen.ToUi(Pointer.Position);
        for (int i = 1; i <= steps; i++)
        {
            Hand.MoveTo(Screen.FromUi(from + way * i / steps));
            Step();
        }
    }

    public void Release()
    {
        Hand.Release();
        Step();
    }

    /// <summary>Waits for free input, then strikes the Back key.</summary>
    public void Escape()
    {
        Until(() => !ViewMask.IsLock, LongestLock);
        Strike(Key.Escape);
    }

    public void Strike(Key key)
    {
        Hand.Strike(key);
        Step();
    }

    public void Hold(Key key, bool down)
    {
        Hand.Hold(key, down);
        Step();
    }

    public static Vector2 MiddleOf(Node node)
    {
        var box = node.Get<HitBox>();
        return UiRoot.ToUi(box == null ? node.WorldPosition : Vector3.Transform(new Vector3(box.Box.Centre, 0), node.World));
    }

    static string PathOf(Node node) => node.Parent == null ? node.Name : $"{PathOf(node.Parent)}/{node.Name}";

    static bool IsWithin(Node? node, Node ancestor) => node != null && (node == ancestor || IsWithin(node.Parent, ancestor));
}
