namespace Platform;

/// <summary>Moves bodies and casts rays.</summary>
public static class Physics
{
    public const float FixedStep = 0.02f;
    /// <summary>Six to a fixed step are five to a frame: bodies move in every picture, and by the same amount.</summary>
    internal const int InnerSteps = 6;
    const float InnerStep = FixedStep / InnerSteps;

    public static readonly Vector3 Gravity = new(0, -9.81f, 0);

    internal static readonly List<Body> Bodies = [];
    internal static readonly List<Spring> Springs = [];
    internal static readonly List<Shape> Shapes = [];
    static float owed;

    /// <summary>The nearest shape that the ray meets within the length.</summary>
    public static bool Cast(Ray ray, float length, out RayHit hit, int layers = ~0)
    {
        hit = default;
        foreach (var shape in Shapes)
        {
            if ((layers & 1 << shape.Node.Layer) == 0 || shape.Distance(ray) is not { } distance || distance > length)
                continue;
            length = distance;
            hit = new RayHit(shape, ray.At(distance), distance);
        }
        return hit.Shape != null;
    }

    internal static void Step()
    {
        if (Bodies.Count == 0)
            return;
        owed += Clock.Delta / InnerStep;
        int steps = (int)(owed + 0.01f);
        owed -= steps;
        if (steps == 0)
            return;
        foreach (var body in Bodies)
            body.Place = body.Node.WorldPosition;
        for (int i = 0; i < steps; i++)
        {
            foreach (var spring in Springs)
                spring.Pull();
            foreach (var body in Bodies)
                body.Advance(InnerStep);
        }
        foreach (var body in Bodies)
            if (!body.Kinematic)
                body.Node.WorldPosition = body.Place;
    }
}
