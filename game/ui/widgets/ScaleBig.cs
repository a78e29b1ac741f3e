/// <summary>One pulse: the node swells and settles again.</summary>
public class ScaleBig : Component
{
    /// <summary>Pulses a second.</summary>
    public float speed = 1;
    public float maxSize = 1.5f;

    float timer = 1;

    public void PlayOnce() => timer = 0;

    protected override void OnFrame()
    {
        if (timer >= 1)
            return;
        timer += Clock.Delta * speed;
        float size = timer >= 1 ? 1 : 1 + (maxSize - 1) * MathF.Sin(MathF.PI * timer);
        Node.Scale = new(size, size, 1);
    }
}
