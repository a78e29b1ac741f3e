namespace Workshop.Fish;

/// <summary>A flat dome pushed a little into the head. Large eyes give the animal its character.</summary>
static class Eyes
{
    public static void Build(MeshBuilder mesh, Trunk body, FishLook look)
    {
        var eye = look.Eye;
        if (eye.Size <= 0)
            return;
        Dome(mesh, body, eye, eye.At[0], eye.At[1], 1);
        if (eye.SameSide is { } other)
            Dome(mesh, body, eye, eye.At[0] + other[0], eye.At[1] + other[1], 1);
        else
            Dome(mesh, body, eye, eye.At[0], eye.At[1], -1);
    }

    static void Dome(MeshBuilder mesh, Trunk body, Eye eye, float t, float v, int side)
    {
        Vector3 centre = body.At(t, v), outward = body.Normal(t, v);
        outward = Vector3.Normalize(outward + new Vector3(eye.Forward, eye.Up, 0));
        centre -= outward * eye.Size * 0.2f;
        var ahead = Vector3.Normalize(Vector3.UnitX - outward * outward.X);
        var up = Vector3.Cross(outward, ahead);
        int rings = mesh.Steps(6), around = mesh.Steps(20), start = mesh.Count;
        for (var r = 0; r <= rings; r++)
            for (var i = 0; i < around; i++)
            {
                float far = MathF.Sin(r * MathF.PI / 2 / rings), high = MathF.Cos(r * MathF.PI / 2 / rings);
                float x = far * MathF.Cos(i * MathF.Tau / around), y = far * MathF.Sin(i * MathF.Tau / around);
                var p = centre + (ahead * x + up * y + outward * high * eye.Bulge) * eye.Size;
                mesh.Add(p with { Z = p.Z * side }, SkinLayout.OnCell(SkinLayout.EyeCell, 0.5f + x / 2, 0.5f - y / 2), 0, 0);
            }
        mesh.Wall(start, rings, around, side);
    }
}
