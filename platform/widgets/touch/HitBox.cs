namespace Platform;

/// <summary>A rectangle that catches touches and hides what lies under it from them, whether anything is drawn there or not.</summary>
public sealed class HitBox : Component
{
    const float HalfSeen = 0.5f;

    /// <summary>Moves it off the centre of its widget, or of its node where there is none.</summary>
    public Vector2 Centre;
    /// <summary>Off: a drag that begins here does not move the scroll view above it.</summary>
    public bool Scrolls = true;
    /// <summary>For views: unlike the handlers of the events, a copy keeps it. Called before them.</summary>
    public Action? OnClick;

    [Copied] Vector2? givenSize;

    public event Action<bool>? Pressed;
    public event Action? Clicked;
    public event Action? DoubleClicked;
    /// <summary>Once a step in which the pointer moved: how far, on a screen 1920 high, y up.</summary>
    public event Action<Vector2>? Dragged;

    /// <summary>Until one is set, that of the widget on its node.</summary>
    public Vector2 Size
    {
        get => givenSize ?? WidgetBox.Size;
        set => givenSize = value;
    }

    /// <summary>Its rectangle in its node's space.</summary>
    public Area Box => Area.Around(WidgetBox.Centre + Centre, Size);

    /// <summary>False while what it belongs to is still fading in: it can be touched by then, but nobody has seen it.</summary>
    public bool IsSeen => Placement.TryFind(Node, out var placement, out _) && placement.Below(Node).Alpha > HalfSeen;

    Area WidgetBox => Node.Get<Widget>() is var widget && widget != null ? widget.Box : default;

    /// <summary>As if a finger had clicked it.</summary>
    public void Click()
    {
        Journal.Guard(OnClick);
        Tell<IClickHandler, int>(0, static (handler, _) => handler.OnClick());
        Journal.Guard(Clicked);
    }

    internal void DoubleClick()
    {
        Tell<IDoubleClickHandler, int>(0, static (handler, _) => handler.OnDoubleClick());
        Journal.Guard(DoubleClicked);
    }

    internal void Press(bool pressed)
    {
        Tell<IPressHandler, bool>(pressed, static (handler, value) => handler.OnPress(value));
        Journal.Guard(Pressed, pressed);
    }

    internal void Drag(Vector2 step)
    {
        Tell<IDragHandler, Vector2>(step, static (handler, value) => handler.OnDrag(value));
        Journal.Guard(Dragged, step);
    }

    /// <summary>Also those that are switched off: a button that was disabled while held must still hear of its release.</summary>
    void Tell<THandler, TValue>(TValue value, Action<THandler, TValue> call)
    {
        for (int i = 0; i < Node.Components.Count; i++)
            if (Node.Components[i] is THandler handler and Component { Gone: false })
                Guarded(handler, value, call);
    }

    static void Guarded<THandler, TValue>(THandler handler, TValue value, Action<THandler, TValue> call)
    {
        try { call(handler, value); }
        catch (Exception error) { Journal.Write(error); }
    }
}
