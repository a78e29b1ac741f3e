namespace Workshop.Fish;

/// <summary>Collects vertices and triangles; normals come from the triangles at the end.</summary>
/// <param name="detail">Share of the rings and columns that the makers ask for.</param>
sealed class MeshBuilder(float detail)
{
    readonly List<Vector3> points = [];
    readonly List<Vector2> texture = [];
    readonly List<(byte Flap, byte Flutter)> motion = [];
    readonly List<int> indices = [];

    public int Count => points.Count;
    public int Steps(int full) => Math.Max(3, (int)MathF.Round(full * detail));

    /// <param name="flap">0 to 1: how far a paired fin or limb beats.</param>
    /// <param name="flutter">0 to 1: how far a fin's edge ripples.</param>
    public int Add(Vector3 point, Vector2 uv, float flap, float flutter)
    {
        points.Add(point);
        texture.Add(uv);
        motion.Add(((byte)(255 * Math.Clamp(flap, 0, 1)), (byte)(255 * Math.Clamp(flutter, 0, 1))));
        return points.Count - 1;
    }

    public void Quad(int a, int b, int c, int d) => indices.AddRange([a, b, c, a, c, d]);

    /// <summary>A wall of bands, each from one ring of points to the next.</summary>
    /// <param name="start">The first point of the first ring.</param>
    /// <param name="side">-1 turns its outside in.</param>
    public void Wall(int start, int bands, int around, int side = 1)
    {
        for (var r = 0; r < bands; r++)
            for (var i = 0; i < around; i++)
            {
                int a = start + r * around + i, b = start + r * around + (i + 1) % around;
                if (side > 0)
                    Quad(a, a + around, b + around, b);
                else
                    Quad(a, b, b + around, a + around);
            }
    }

    /// <summary>A sheet of columns x rows points with a back side of its own.</summary>
    public void Grid(int columns, int rows, Func<float, float, Vector3> at, Func<float, float, Vector2> uv,
        float flap, float flutter)
    {
        for (var side = 0; side < 2; side++)
        {
            var start = Count;
            for (var i = 0; i <= columns; i++)
                for (var j = 0; j <= rows; j++)
                {
                    float u = (float)i / columns, v = (float)j / rows;
                    Add(at(u, v), uv(u, v), flap * v, flutter * v);
                }
            for (var i = 0; i < columns; i++)
                for (var j = 0; j < rows; j++)
                {
                    int a = start + i * (rows + 1) + j, b = a + rows + 1;
                    if (side == 0)
                        Quad(a, a + 1, b + 1, b);
                    else
                        Quad(a, b, b + 1, a + 1);
                }
        }
    }

    /// <summary>Lays everything along a bent axis.</summary>
    public void Bend(float[][] spine)
    {
        for (var i = 0; i < points.Count; i++)
            points[i] = Bend(spine, points[i]);
    }

    public static Vector3 Bend(float[][] spine, Vector3 point)
    {
        // Points before the snout or behind the tail go on in a straight line.
        var t = -point.X;
        var inside = Math.Clamp(t, 0, 1);
        Vector2 at = On(spine, inside), ahead = On(spine, Math.Max(0, inside - 0.02f)) - On(spine, Math.Min(1, inside + 0.02f));
        ahead = Vector2.Normalize(ahead);
        var flat = at + ahead * (inside - t) + new Vector2(-ahead.Y, ahead.X) * point.Y;
        return new Vector3(flat, point.Z);
    }

    static Vector2 On(float[][] spine, float t)
    {
        var s = t * (spine.Length - 1);
        var i = Math.Min((int)s, spine.Length - 2);
        Vector3 P(int k) => new(new Vector2(spine[Math.Clamp(k, 0, spine.Length - 1)]), 0);
        return Spline.Through(P(i - 1), P(i), P(i + 1), P(i + 2), s - i).AsVector2();
    }

    /// <summary>From the drawing board (snout towards x, flank towards z) into the game (snout towards z).</summary>
    public static Vector3 InGame(Vector3 point) => new(point.Z, point.Y, point.X);

    public Mesh ToMesh()
    {
        var normals = new Vector3[points.Count];
        for (var i = 0; i < indices.Count; i += 3)
        {
            int a = indices[i], b = indices[i + 1], c = indices[i + 2];
            var n = Vector3.Cross(points[b] - points[a], points[c] - points[a]);
            normals[a] += n;
            normals[b] += n;
            normals[c] += n;
        }
        return new Mesh(
            [.. points.Select(InGame)],
            [.. indices.Select(i => checked((ushort)i))],
            [.. normals.Select(n => InGame(n.LengthSquared() > 1e-16f ? Vector3.Normalize(n) : Vector3.UnitX))],
            [.. texture],
            [.. motion.SelectMany(m => new byte[] { m.Flap, m.Flutter, 0, 255 })]);
    }
}
