/// <summary>A UI root and a finger, in UI units.</summary>
public abstract class WidgetStage : FreshStage
{
    protected WidgetStage() => Root = UiRoot.Create();

    protected UiRoot Root { get; }
    protected List<string> Heard { get; } = [];

    /// <summary>
    /// The node gets its parent and position before the component is added, so the component joins
    /// a node that already has its place. Without a parent the node hangs directly under the root.
    /// </summary>
    protected T Put<T>(T component, Node? parent = null, float x = 0, float y = 0, string name = "") where T : Component =>
        new Node(name, parent == null ? Root.Node : parent) { Position = new(x, y, 0) }.Add(component);

    /// <summary>200 by 100; writes what it is told into Heard.</summary>
    protected HitBox Button(string name, Node? parent = null, float x = 0, float y = 0)
    {
        var box = Put(new Widget { Size = new(200, 100) }, parent, x, y, name).Node.Add<HitBox>();
        box.Pressed += down => Heard.Add(name + (down ? " down" : " up"));
        box.Clicked += () => Heard.Add(name + " click");
        box.DoubleClicked += () => Heard.Add(name + " double");
        return box;
    }

    protected static void Press(float x, float y)
    {
        Pointer.MoveTo(Screen.FromUi(new(x, y)));
        Pointer.Press();
        // A step after the pointer call lets the stage handle the press before the caller looks at
        // Heard.
        Stage.Step();
    }

    protected static void Drag(float x, float y, int steps = 1)
    {
        // Read once before the loop, because MoveTo changes the pointer's position and every later
        // point is measured from the start of the drag.
        var from = Pointer.Position;
        for (int i = 1; i <= steps; i++)
        {
            // With 4 steps the pointer stops at 1/4, 2/4, 3/4 and 4/4 of the way. Without the cast
            // the integer division would give 0 until the last step.
            Pointer.MoveTo(Vector2.Lerp(from, Screen.FromUi(new(x, y)), i / (float)steps));
            Stage.Step();
        }
    }

    protected static void Release()
    {
        Pointer.Release();
        Stage.Step();
    }

    protected static void Tap(float x, float y)
    {
        Press(x, y);
        Release();
    }
}
