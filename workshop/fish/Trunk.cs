namespace Workshop.Fish;

/// <summary>The trunk: rings along the axis. Snout at x = 0, tail root at x = -1, y up, z sideways.</summary>
sealed class Trunk
{
    readonly Shape shape;
    readonly Profile top, bottom, width;

    public Trunk(Shape shape)
    {
        this.shape = shape;
        top = new Profile(shape.Top);
        bottom = new Profile(shape.Bottom);
        width = new Profile(shape.Width);
    }

    /// <summary>Rings and texture columns stand closer at head and tail, where the shape changes fastest.</summary>
    public static float ColumnToT(float u) => 0.45f * u + 0.55f * (0.5f - 0.5f * MathF.Cos(MathF.PI * u));

    public float Top(float t) => (top[t] * shape.Height + Bump(t, shape.HumpAt, 0.16f) * shape.Hump) * Ends(t);
    public float Bottom(float t) => (bottom[t] * shape.Height - Bump(t, 0.45f, 0.3f) * shape.Belly) * Ends(t);
    // A fish grows thin towards its tail fin, or the end of the body would show as a seam.
    float Width(float t) => width[t] * shape.Thick * Ends(t) * (shape.Stern > 0 ? 1 : MathF.Min(1, 0.02f + (1 - t) / 0.12f));

    static float Bump(float t, float at, float reach) => MathF.Exp(-(t - at) * (t - at) / (reach * reach) * 2.5f);

    float Ends(float t) => Round(t, shape.Snout) * (shape.Stern > 0 ? Round(1 - t, shape.Stern) : 1);

    static float Round(float d, float reach) =>
        d >= reach ? 1 : MathF.Sqrt(MathF.Max(0, 1 - (1 - d / reach) * (1 - d / reach)));

    Vector3 Point(float t, float angle)
    {
        float up = Top(t), low = Bottom(t), c = MathF.Cos(angle), s = MathF.Sin(angle);
        return new Vector3(-t,
            (up + low) / 2 + (up - low) / 2 * MathF.Sign(c) * MathF.Pow(MathF.Abs(c), shape.Section[0]),
            Width(t) * MathF.Pow(MathF.Max(0, s), shape.Section[1]));
    }

    /// <summary>One flank from back to belly, with v by true length, so that patterns keep their shape.</summary>
    public (Vector3[] Points, float[] V, float Girth) Ring(float t, int half = 15)
    {
        var points = new Vector3[half + 1];
        var v = new float[half + 1];
        for (var i = 0; i <= half; i++)
        {
            points[i] = Point(t, MathF.PI * i / half);
            if (i > 0)
                v[i] = v[i - 1] + Vector3.Distance(points[i], points[i - 1]);
        }
        var girth = v[half];
        for (var i = 1; i <= half; i++)
            v[i] = girth > 1e-6f ? v[i] / girth : (float)i / half;
        return (points, v, girth);
    }

    /// <summary>A point on the skin.</summary>
    public Vector3 At(float t, float v)
    {
        var inside = Math.Clamp(t, 0, 1);
        var ring = Ring(inside);
        var i = 1;
        while (i < ring.V.Length - 1 && ring.V[i] < v)
            i++;
        var point = Vector3.Lerp(ring.Points[i - 1], ring.Points[i],
            Math.Clamp((v - ring.V[i - 1]) / MathF.Max(1e-6f, ring.V[i] - ring.V[i - 1]), 0, 1));
        return point with { X = -t };
    }

    public Vector3 Normal(float t, float v)
    {
        t = Math.Clamp(t, 0.02f, 0.98f);
        var along = At(t + 0.015f, v) - At(t - 0.015f, v);
        var down = At(t, Math.Min(1, v + 0.04f)) - At(t, Math.Max(0, v - 0.04f));
        var normal = Vector3.Cross(along, down);
        return normal.LengthSquared() < 1e-12f ? Vector3.UnitZ : Vector3.Normalize(normal);
    }

    public void Build(MeshBuilder mesh)
    {
        int rings = mesh.Steps(52), half = mesh.Steps(15), around = half * 2;
        var start = mesh.Count;
        for (var r = 0; r <= rings; r++)
        {
            var u = (float)r / rings;
            var ring = Ring(ColumnToT(u), half);
            for (var i = 0; i < around; i++)
            {
                var k = i <= half ? i : around - i;
                var p = ring.Points[k];
                if (i > half)
                    p.Z = -p.Z;
                mesh.Add(p, SkinLayout.OnBody(u, ring.V[k]), 0, 0);
            }
        }
        mesh.Wall(start, rings, around);
    }
}
