/// <summary>A glow among the widgets that turns slowly and may pulse.</summary>
public sealed class LightRotate : Component
{
    public float speed = 4;
    public bool isRotate = true;
    public bool isBright;

    float timer;
    Widget wi;

    protected override void OnFirstFrame() => wi = Node.Get<Widget>();

    protected override void OnFrame()
    {
        timer += Clock.Delta * speed;
        if (isBright)
            wi.Alpha = MathF.Sin(timer) * 0.4f + 0.7f;
        if (isRotate)
            Node.Angles = new Vector3(0, 0, timer * 1.2f);
    }
}
