/// <summary>
/// Each time its node is activated, copies of its children spray out, fall and fade; then the node hides itself.
/// Particles for places among the widgets: coins at a counter, a firework over a pop-up.
/// </summary>
public class SpriteBurst : Component
{
    /// <summary>Turns each piece away from all before it, so that a burst is even without drawing on the game's luck.</summary>
    const float GoldenShare = 0.618034f;

    public int count = 8;
    public float seconds = 0.7f;
    /// <summary>How far the fastest piece gets, and how far all have fallen in the end.</summary>
    public float reach = 60, fall;
    /// <summary>Degrees: the middle of the spray (0 is to the right, 90 up), and its width.</summary>
    public float direction = 90, spread = 360;
    /// <summary>Degrees that a piece turns on its way, to either side.</summary>
    public float spin;
    public float delay;

    readonly List<Widget> pieces = [];
    float passed;

    protected override void OnEnabled() => passed = -delay;

    protected override void OnFirstFrame()
    {
        for (int i = 0; Node.Count < count; i++)
            Node[i].Copy(Node);
        foreach (var child in Node)
            pieces.Add(child.Get<Widget>());
    }

    protected override void OnLate()
    {
        passed += Clock.RealDelta;
        float age = Math.Clamp(passed / seconds, 0, 1);
        for (int i = 0; i < pieces.Count; i++)
            Place(pieces[i], i, age);
        if (age >= 1)
            Node.Active = false;
    }

    void Place(Widget piece, int index, float age)
    {
        float side = index * GoldenShare % 1 - 0.5f;
        float way = reach * MathF.Sqrt((index + 1f) / pieces.Count) * Ease.OutCubic(age);
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(direction + side * spread));
        piece.Node.Position = new(cos * way, sin * way - fall * age * age, 0);
        piece.Node.Angles = new(0, 0, 2 * side * spin * age);
        piece.Alpha = age > 0 ? 1 - age * age * age : 0;
    }
}
