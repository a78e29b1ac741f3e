namespace Platform;

/// <summary>
/// Hands the pointer to the widgets. The topmost hit box gets the press and keeps the touch: its drags, its release
/// in every case, then a click when the pointer is still over it. Beside that, the same touch can be read raw.
/// </summary>
public static class Touches
{
    const float DragScreenHeight = 1920;
    /// <summary>In UI units: a shorter way is still a tap.</summary>
    const float ScrollThreshold = 12;
    const double DoubleClickSeconds = 0.35;

    static Component caught = null!;
    static ScrollView scrolling = null!;
    static HitBox lastClicked = null!;
    static double lastClickTime;
    static Vector2 pressedAt;
    static bool takenAway;

    /// <summary>The hit box that has the touch; null when none has.</summary>
    public static HitBox Held { get; private set; } = null!;

    /// <summary>The topmost hit box under the pointer now. Null for a touch that a scroll view has taken: that one clicks nothing.</summary>
    public static HitBox Under => takenAway ? null! : At(UiPosition);

    public static bool Began => Pointer.Pressed;
    public static bool Ended => Pointer.Released;
    public static bool Down => Pointer.Held;
    /// <summary>A screen point, as cameras take it for a ray.</summary>
    public static Vector2 Position => Pointer.Position;
    public static Vector2 UiPosition => Screen.ToUi(Pointer.Position);
    /// <summary>Pixels moved in this step.</summary>
    public static Vector2 Delta => Pointer.Delta;
    /// <summary>The same as hit boxes are told it, whatever the size of the window.</summary>
    public static Vector2 DragStep => Delta * DragScreenHeight / Screen.Height;
    /// <summary>Whether the running or last touch went down on a widget.</summary>
    public static bool Caught { get; private set; }

    /// <summary>The topmost hit box at a point in UI units, or null.</summary>
    public static HitBox At(Vector2 uiPoint) => (Topmost(uiPoint) as HitBox)!;

    /// <param name="through">Its children do not count.</param>
    public static HitBox At(Vector2 uiPoint, Node through) =>
        (HitSearch.At(uiPoint).Find(hit => hit.Target.Node.Parent != through).Target as HitBox)!;

    /// <summary>Where the pointer is in a node's own space.</summary>
    public static Vector2 PositionIn(Node node) => Placement.TryFind(node, out var placement, out _) ? placement.ToLocal(UiPosition) : Vector2.Zero;

    internal static void Step()
    {
        if (Began)
            Begin();
        else if (Down || Ended)
            Move();
        if (Ended)
            End();
        if (Pointer.Wheel != 0 && !Down)
            TurnWheel();
    }

    static Component Topmost(Vector2 uiPoint) => HitSearch.At(uiPoint) is [var first, ..] ? first.Target : null!;

    static void Begin()
    {
        pressedAt = UiPosition;
        caught = Topmost(pressedAt);
        Caught = caught != null;
        Held = (caught as HitBox)!;
        TextField.NoticePress(Held);
        // A list that is flying by is only stopped by a touch.
        var view = ViewOf(caught);
        if (view != null && view.Grab())
            Held = null!;
        if (Held != null)
            Held.Press(true);
    }

    static void Move()
    {
        if (Down && !takenAway && Vector2.Distance(UiPosition, pressedAt) > ScrollThreshold)
            TryScroll(UiPosition - pressedAt);
        if (scrolling != null && Down)
            scrolling.Drag(Delta / Screen.PixelsPerUnit);
        else if (Held != null && Held.Node.ActiveInTree && Delta != Vector2.Zero)
            Held.Drag(DragStep);
    }

    static void TryScroll(Vector2 way)
    {
        bool sideways = MathF.Abs(way.X) > MathF.Abs(way.Y);
        var view = ViewOf(caught);
        while (view != null && view.Sideways != sideways)
            view = ViewAt(view.Node.Parent);
        if (view == null)
            return;
        (scrolling, takenAway) = (view, true);
        Release();
        view.BeginDrag();
    }

    static void End()
    {
        var box = Held;
        bool over = box != null && Under == box;
        Release();
        if (over && box != null)
            Click(box);
        if (scrolling != null)
            scrolling.EndDrag();
        (caught, scrolling, takenAway) = (null!, null!, false);
    }

    static void Release()
    {
        var box = Held;
        Held = null!;
        if (box != null)
            box.Press(false);
    }

    static void Click(HitBox box)
    {
        bool second = box == lastClicked && Clock.RealTime - lastClickTime <= DoubleClickSeconds;
        (lastClicked, lastClickTime) = (second ? null! : box, Clock.RealTime);
        box.Click();
        if (second && box != null)
            box.DoubleClick();
    }

    static void TurnWheel()
    {
        var target = Topmost(UiPosition);
        var view = target == null ? null : ViewAt(target.Node);
        if (view != null)
            view.TurnWheel(Pointer.Wheel);
    }

    static ScrollView? ViewOf(Component? target) => target == null || target is HitBox { Scrolls: false } ? null : ViewAt(target.Node);

    static ScrollView? ViewAt(Node? node)
    {
        for (; node != null; node = node.Parent)
            if (node.Get<ScrollView>() is var view && view != null && view.ActiveAndEnabled)
                return view;
        return null;
    }
}
