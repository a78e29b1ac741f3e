namespace Workshop.Fish;

/// <summary>Tapered tubes with, at their end, a claw or a ball.</summary>
static class Limbs
{
    // The tube has the first three quarters of its texture cell, claw and ball have the rest.
    public const float TubePart = 0.75f;

    public static void Build(MeshBuilder mesh, Trunk body, Limb limb, int cell)
    {
        for (var i = 0; i < limb.Count; i++)
        {
            var step = limb.Count > 1 ? (float)i / (limb.Count - 1) : 0;
            One(mesh, body, limb, cell, step, 1);
            if (limb.Pair)
                One(mesh, body, limb, cell, step, -1);
        }
    }

    static void One(MeshBuilder mesh, Trunk body, Limb limb, int cell, float step, int side)
    {
        float t = limb.At[0] + limb.AtStep[0] * step, v = limb.At[1] + limb.AtStep[1] * step;
        var aim = Vector3.Normalize(Vector(limb.Aim) + Vector(limb.AimStep) * step);
        var length = limb.Length + limb.LengthStep * step;
        var thick = new Profile(limb.Thick);
        var root = body.At(t, v);
        if (t > 0.01f)
            root -= body.Normal(t, v) * limb.Thick[0] * 0.4f;

        Vector3 Path(float s) => root + length * (aim * s + Vector(limb.Curl) * s * s + Vector(limb.End) * MathF.Pow(s, 5));
        Tube(mesh, Path, thick, limb, cell, side);

        var end = Path(1);
        var ahead = Vector3.Normalize(end - Path(0.9f));
        if (limb.Ball > 0)
            Ball(mesh, end + ahead * limb.Ball * 0.7f, new Vector3(limb.Ball), cell, side);
        if (limb.Claw > 0)
            Claw(mesh, end, ahead, limb, cell, side);
    }

    static Vector3 Vector(float[] v) => new(v[0], v[1], v[2]);

    static (Vector3 Across, Vector3 Up) Frame(Vector3 along)
    {
        var across = Vector3.Cross(along, MathF.Abs(along.Y) > 0.95f ? Vector3.UnitX : Vector3.UnitY);
        across = Vector3.Normalize(across);
        return (across, Vector3.Cross(across, along));
    }

    static void Tube(MeshBuilder mesh, Func<float, Vector3> path, Profile thick, Limb limb, int cell, int side)
    {
        // Long feelers need more joints to look smooth, but they are too thin to show their roundness.
        var thin = limb.Thick.Max() < 0.015f;
        var steps = mesh.Steps(Math.Clamp((int)(8 + limb.Length * (thin ? 30 : 16)), 8, 30));
        int around = thin ? 4 : mesh.Steps(9), start = mesh.Count;
        // One ring more at each end closes the tube.
        for (var i = -1; i <= steps + 1; i++)
        {
            // The end bends most, so the joints stand closer there.
            var s = MathF.Pow(Math.Clamp((float)i / steps, 0, 1), 0.8f);
            var along = Vector3.Normalize(path(s + 0.02f) - path(s - 0.02f));
            var (across, up) = Frame(along);
            var radius = i < 0 || i > steps ? 0.0005f : thick[s];
            var middle = path(s) + along * (i > steps ? thick[1] * 0.5f : 0);
            for (var k = 0; k < around; k++)
            {
                var angle = k * MathF.Tau / around;
                var p = middle + (across * MathF.Sin(angle) + up * MathF.Cos(angle) * limb.Flat) * radius;
                mesh.Add(p with { Z = p.Z * side }, SkinLayout.OnCell(cell, s * TubePart, 0.5f - 0.5f * MathF.Cos(angle)), 0, limb.Wave * s);
            }
        }
        mesh.Wall(start, steps + 2, around, -side);
    }

    static void Ball(MeshBuilder mesh, Vector3 centre, Vector3 size, int cell, int side)
    {
        const int rows = 8, columns = 12;
        var start = mesh.Count;
        for (var i = 0; i <= rows; i++)
            for (var k = 0; k < columns; k++)
            {
                float a = MathF.PI * i / rows, b = MathF.Tau * k / columns;
                var p = centre + size * new Vector3(MathF.Sin(a) * MathF.Cos(b), MathF.Cos(a), MathF.Sin(a) * MathF.Sin(b));
                mesh.Add(p with { Z = p.Z * side }, SkinLayout.OnCell(cell, 0.9f, (float)i / rows), 0, 0);
            }
        mesh.Wall(start, rows, columns, -side);
    }

    // A palm and two fingers that bend towards each other.
    static void Claw(MeshBuilder mesh, Vector3 wrist, Vector3 ahead, Limb limb, int cell, int side)
    {
        var size = limb.Claw;
        var (across, up) = Frame(ahead);
        var finger = new Limb { Length = 0.1f, Flat = 0.7f, Wave = 0 };
        Vector3 Palm(float s) => wrist + ahead * size * (0.9f * s - 0.1f);
        Tube(mesh, Palm, new Profile([0.12f * size, 0.36f * size, 0.42f * size, 0.34f * size]), finger, cell, side);
        Vector3 Upper(float s) => wrist + ahead * size * (0.7f + 0.85f * s) + across * size * (0.2f + 0.22f * s - 0.36f * s * s);
        Vector3 Lower(float s) => wrist + ahead * size * (0.7f + 0.7f * s) - across * size * (0.2f + 0.2f * s - 0.3f * s * s);
        Tube(mesh, Upper, new Profile([0.2f * size, 0.17f * size, 0.03f * size]), finger, cell, side);
        Tube(mesh, Lower, new Profile([0.16f * size, 0.13f * size, 0.03f * size]), finger, cell, side);
    }
}
