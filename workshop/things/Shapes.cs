namespace Workshop.Things;

/// <summary>Every solid is one of two: a profile carried around an outline, or a tube along a line.</summary>
static class Shapes
{
    /// <summary>Rows run along the profile, columns around it. Facing: the axis is z instead of y.</summary>
    public static Vector3[,] Turned(IReadOnlyList<Vector2> profile, Vector2[] outline, bool facing)
    {
        var grid = new Vector3[profile.Count, outline.Length + 1];
        for (int r = 0; r < profile.Count; r++)
            for (int c = 0; c <= outline.Length; c++)
            {
                var around = outline[c % outline.Length] * profile[r].X;
                grid[r, c] = facing ? new(around.X, around.Y, profile[r].Y) : new(around.X, profile[r].Y, around.Y);
            }
        return grid;
    }

    /// <summary>Rounds the corners, because nothing in this world has a sharp edge, and adds points between them.</summary>
    public static List<Vector2> Smooth(IReadOnlyList<Vector2> corners, float round, float step, int bend)
    {
        var soft = new List<Vector2> { corners[0] };
        for (int i = 1; i + 1 < corners.Count; i++)
        {
            Vector2 before = corners[i - 1] - corners[i], after = corners[i + 1] - corners[i];
            if (Vector2.Dot(before, after) < -0.985f * before.Length() * after.Length())
            {
                soft.Add(corners[i]); // hardly a corner
                continue;
            }
            Vector2 a = corners[i] + Shorten(before, round), b = corners[i] + Shorten(after, round);
            for (int k = 0; k <= bend; k++)
            {
                float t = (float)k / bend;
                soft.Add(Vector2.Lerp(Vector2.Lerp(a, corners[i], t), Vector2.Lerp(corners[i], b, t), t));
            }
        }
        soft.Add(corners[^1]);

        var dense = new List<Vector2> { soft[0] };
        for (int i = 1; i < soft.Count; i++)
        {
            int pieces = Math.Clamp((int)(Vector2.Distance(soft[i - 1], soft[i]) / step), 1, 400);
            for (int k = 1; k <= pieces; k++)
                dense.Add(Vector2.Lerp(soft[i - 1], soft[i], (float)k / pieces));
        }
        return dense;
    }

    static Vector2 Shorten(Vector2 side, float length) => side.Length() < 1e-5f ? side : side * Math.Min(0.45f, length / side.Length());

    /// <summary>A tube through the points with round ends. Radii are spread evenly along it.</summary>
    public static Vector3[,] Tube(Vector3[] points, float[] radii, int sides, int piecesEach, int cap)
    {
        var line = Curve(points, piecesEach);
        int rows = line.Length + 2 * cap;
        var grid = new Vector3[rows, sides + 1];
        var direction = Vector3.Normalize(line[1] - line[0]);
        var side = Vector3.Normalize(Vector3.Cross(direction, MathF.Abs(direction.Z) > 0.9f ? Vector3.UnitX : Vector3.UnitZ));
        for (int r = 0; r < rows; r++)
        {
            int at = Math.Clamp(r - cap, 0, line.Length - 1);
            direction = Vector3.Normalize(line[Math.Min(at + 1, line.Length - 1)] - line[Math.Max(at - 1, 0)]);
            side = Vector3.Normalize(side - direction * Vector3.Dot(side, direction)); // carried along, so the tube never twists
            var up = Vector3.Cross(direction, side);
            float place = (float)at / (line.Length - 1) * (radii.Length - 1), radius = Between(radii, place);
            float beyond = r < cap ? r - cap : Math.Max(0, r - cap - line.Length + 1);
            var centre = line[at] + direction * radius * MathF.Sin(beyond / cap * MathF.PI / 2);
            float width = radius * MathF.Cos(beyond / cap * MathF.PI / 2);
            for (int c = 0; c <= sides; c++)
            {
                float a = c % sides * MathF.Tau / sides;
                grid[r, c] = centre + (side * MathF.Cos(a) + up * MathF.Sin(a)) * width;
            }
        }
        return grid;
    }

    public static Vector3[,] Ring(float radius, float thick, int around, int sides)
    {
        var grid = new Vector3[around + 1, sides + 1];
        for (int r = 0; r <= around; r++)
            for (int c = 0; c <= sides; c++)
            {
                float a = r % around * MathF.Tau / around, b = c % sides * MathF.Tau / sides;
                float far = radius + thick * MathF.Cos(b);
                grid[r, c] = new(MathF.Sin(a) * far, MathF.Cos(a) * far, thick * MathF.Sin(b));
            }
        return grid;
    }

    static float Between(float[] values, float place)
    {
        int low = Math.Min((int)place, values.Length - 1), high = Math.Min(low + 1, values.Length - 1);
        return values[low] + (values[high] - values[low]) * (place - low);
    }

    static Vector3[] Curve(Vector3[] p, int piecesEach)
    {
        if (p.Length == 2)
            return [.. Enumerable.Range(0, piecesEach + 1).Select(i => Vector3.Lerp(p[0], p[1], (float)i / piecesEach))];
        var line = new List<Vector3>();
        for (int i = 0; i + 1 < p.Length; i++)
            for (int k = 0; k < piecesEach; k++)
            {
                line.Add(Spline.Through(p[Math.Max(i - 1, 0)], p[i], p[i + 1], p[Math.Min(i + 2, p.Length - 1)], (float)k / piecesEach));
            }
        line.Add(p[^1]);
        return [.. line];
    }
}
