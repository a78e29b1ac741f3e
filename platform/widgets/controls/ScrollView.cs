namespace Platform;

/// <summary>
/// Moves the widgets below it through the clip rectangle of the panel on its node: the node goes one way and the
/// clip offset the other. It follows drags that begin anywhere inside, and the mouse wheel. Runs on real time.
/// </summary>
public class ScrollView : Component
{
    private protected const float UsualStrength = 12;
    const float Friction = 3.2f;
    const float FrictionBeyondEnd = 30;
    const float PullBeyondEnd = 0.45f;
    /// <summary>Speeds in UI units a second.</summary>
    const float RestSpeed = 12, FlyingSpeed = 400;
    const float Near = 0.4f;
    const float WheelNotch = 110;
    const int StepsBetweenMeasures = 10;

    public bool Sideways;
    /// <summary>Air before the first and after the last widget.</summary>
    public float Padding = 8;
    /// <summary>Rolls on after a drag.</summary>
    public bool Momentum = true;
    /// <summary>Resists at its ends and springs back from beyond them.</summary>
    public bool KeepInside = true;

    Panel panel = null!;
    Vector3? target;
    float strength;
    (float Start, float End) range;
    int measuredAt = -StepsBetweenMeasures;

    public event Action? DragStarted;
    public event Action? DragEnded;
    /// <summary>It has come to rest after a drag, the wheel or a spring.</summary>
    public event Action? Stopped;

    public Panel Panel => panel != null ? panel : panel = Node.Get<Panel>();
    public bool Dragging { get; private set; }
    /// <summary>Dragged, rolling or springing.</summary>
    public bool Moving { get; private set; }

    /// <summary>0 at the start, 1 at the end.</summary>
    public float Value
    {
        get => ValueIn(Measure());
        set
        {
            var (start, end) = Measure();
            Halt();
            Place = float.Lerp(start, end, Math.Clamp(value, 0, 1));
        }
    }

    /// <summary>The share of the content that can be seen. It gets less while the list is pulled past an end.</summary>
    public float BarSize => SizeIn(Measure());

    internal Area Window => Panel.ClipArea;

    /// <summary>For a bar that asks in every step: the content is measured only now and then.</summary>
    internal (float Value, float Size) Bar
    {
        get
        {
            if (Clock.Frame - measuredAt >= StepsBetweenMeasures)
                Measure();
            return (ValueIn(range), SizeIn(range));
        }
    }

    /// <summary>Towards the end of the content: to the right, or down.</summary>
    Vector2 Onward => Sideways ? Vector2.UnitX : -Vector2.UnitY;
    private protected float WindowLength => MathF.Abs(Vector2.Dot(Panel.ClipSize, Onward));
    private protected float Speed { get; set; }

    /// <summary>How far the window has gone onward through the content.</summary>
    private protected float Place
    {
        get => Vector2.Dot(Panel.ClipOffset, Onward);
        set => MoveNodeTo(NodePositionAt(value));
    }

    /// <summary>Where it will be when its spring has ended.</summary>
    private protected float Aim => target is { } at ? Place - Vector2.Dot((at - Node.Position).AsVector2() / Node.Scale.AsVector2(), Onward) : Place;

    /// <summary>Back to the start, at once.</summary>
    public void ResetPosition() => Value = 0;

    /// <summary>Takes its node to a local position; the clip rectangle stays where it is on the screen. A drag ends it.</summary>
    public void SpringTo(Vector3 position, float springStrength = UsualStrength) =>
        (target, strength, Speed, Moving) = (position, springStrength, 0, true);

    /// <summary>Springs just so far that a node inside it can be seen whole.</summary>
    public void Reveal(Node node)
    {
        var box = Extent.Of(node);
        for (var at = node; at != null && at != Node; at = at.Parent)
            box = box.Transformed(Placement.PoseOf(at));
        if (box.IsNothing)
            return;
        var (first, last) = PlacesAtEndsOf(box);
        var (start, end) = Measure();
        SpringToPlace(Math.Clamp(MathF.Min(MathF.Max(Place, last), first), start, end));
    }

    /// <summary>Springs back when it stands beyond an end, as after rows were removed.</summary>
    public void ReturnInside()
    {
        Measure();
        if (Beyond != 0)
            SpringToPlace(Place - Beyond);
    }

    /// <summary>Stops rolling and springing where it is.</summary>
    public void Halt() => (target, Speed) = (null, 0);

    /// <summary>A finger comes down. True when it was too fast for anybody to aim at a row.</summary>
    internal bool Grab()
    {
        bool flying = MathF.Abs(Speed) > FlyingSpeed;
        Speed = 0;
        return flying;
    }

    internal void BeginDrag()
    {
        Halt();
        Measure();
        Dragging = Moving = true;
        Journal.Guard(DragStarted);
    }

    internal void Drag(Vector2 uiUnits)
    {
        const float newestShare = 0.4f;
        if (!Dragging || !Placement.TryFind(Node, out var placement, out _))
            return;
        float way = -Vector2.Dot(placement.ToLocal(uiUnits) - placement.ToLocal(Vector2.Zero), Onward);
        if (KeepInside && Beyond != 0)
            way *= PullBeyondEnd;
        Place += way;
        Speed = float.Lerp(Speed, way / Clock.RealDelta, newestShare);
    }

    internal void EndDrag()
    {
        if (!Dragging)
            return;
        Dragging = false;
        LetGo();
        Journal.Guard(DragEnded);
    }

    internal virtual void TurnWheel(float notches)
    {
        var (start, end) = Measure();
        SpringToPlace(Math.Clamp(Aim - notches * WheelNotch, start, end));
    }

    private protected virtual void LetGo()
    {
        if (!Momentum)
            Speed = 0;
    }

    private protected void SpringToPlace(float place, float springStrength = UsualStrength) => SpringTo(NodePositionAt(place), springStrength);

    private protected virtual (float Start, float End) FindRange()
    {
        var content = Extent.Of(Node);
        if (content.IsNothing)
            return (0, 0);
        var (start, end) = PlacesAtEndsOf(content);
        return (start, MathF.Max(start, end));
    }

    protected internal override void OnDisabled()
    {
        Halt();
        Dragging = Moving = false;
    }

    protected internal override void OnLate()
    {
        if (!Moving || Dragging)
            return;
        if (target is { } position)
            Spring(position);
        else if (MathF.Abs(Speed) > RestSpeed)
            Roll();
        else
            ComeToRest();
    }

    void Spring(Vector3 position)
    {
        bool there = Vector3.Distance(Node.Position, position) < Near;
        MoveNodeTo(there ? position : Vector3.Lerp(Node.Position, position, 1 - MathF.Exp(-strength * Clock.RealDelta)));
        if (there)
            Stop();
    }

    void Roll()
    {
        Place += Speed * Clock.RealDelta;
        Speed *= MathF.Exp(-(KeepInside && Beyond != 0 ? FrictionBeyondEnd : Friction) * Clock.RealDelta);
    }

    void ComeToRest()
    {
        if (KeepInside)
            ReturnInside();
        if (target is null)
            Stop();
    }

    void Stop()
    {
        Halt();
        Moving = false;
        Journal.Guard(Stopped);
    }

    float Beyond => Place - Math.Clamp(Place, range.Start, range.End);

    (float Start, float End) Measure()
    {
        measuredAt = Clock.Frame;
        return range = FindRange();
    }

    /// <summary>The places at which the window begins with an area, and at which it ends with it.</summary>
    (float First, float Last) PlacesAtEndsOf(Area area)
    {
        float middle = Vector2.Dot(area.Centre - Panel.ClipCentre, Onward);
        float spare = (MathF.Abs(Vector2.Dot(area.Size, Onward)) - WindowLength) / 2 + Padding;
        return (middle - spare, middle + spare);
    }

    float ValueIn((float Start, float End) ends) => ends.End > ends.Start ? Math.Clamp((Place - ends.Start) / (ends.End - ends.Start), 0, 1) : 0;

    float SizeIn((float Start, float End) ends) => MathF.Max(WindowLength - MathF.Abs(Beyond), 0) / MathF.Max(ends.End - ends.Start + WindowLength, 1);

    Vector3 NodePositionAt(float place) => Node.Position - new Vector3(Onward * (place - Place), 0) * Node.Scale;

    void MoveNodeTo(Vector3 position)
    {
        Panel.ClipOffset -= (position - Node.Position).AsVector2() / Node.Scale.AsVector2();
        Node.Position = position;
    }
}
