namespace Workshop;

/// <summary>Random fields for everything that is painted. Same input, same value, on every machine.</summary>
public static class Noise
{
    /// <summary>0 to 1, unrelated from one corner of the grid to the next.</summary>
    public static float Corner(int x, int y, int seed = 0)
    {
        var h = (uint)(x * 374761393 + y * 668265263 + seed * 1274126177);
        h = (h ^ (h >> 13)) * 1274126177;
        return ((h ^ (h >> 16)) & 0xffffff) / 16777215f;
    }

    /// <summary>0 to 1, one bump per unit.</summary>
    public static float At(float x, float y, int seed = 0)
    {
        int i = (int)MathF.Floor(x), j = (int)MathF.Floor(y);
        float u = x - i, v = y - j;
        u = u * u * (3 - 2 * u);
        v = v * v * (3 - 2 * v);
        var low = Corner(i, j, seed) * (1 - u) + Corner(i + 1, j, seed) * u;
        var high = Corner(i, j + 1, seed) * (1 - u) + Corner(i + 1, j + 1, seed) * u;
        return low * (1 - v) + high * v;
    }

    /// <summary>The same in space.</summary>
    public static float At(Vector3 p)
    {
        int layer = (int)MathF.Floor(p.Z);
        return float.Lerp(At(p.X, p.Y, layer), At(p.X, p.Y, layer + 1), Edge(0, 1, p.Z - layer));
    }

    /// <summary>Three layers, each finer and weaker. 0 to 1, mostly near 0.5.</summary>
    public static float Cloud(float x, float y, int seed) =>
        At(x, y, seed) * 0.55f + At(x * 2.1f, y * 2.1f, seed + 1) * 0.29f + At(x * 4.3f, y * 4.3f, seed + 2) * 0.16f;

    /// <summary>Distances to the nearest and the second nearest of one point in each square, and the way to the nearest.</summary>
    public static (float First, float Second, float X, float Y) Cells(float x, float y, int seed, float jitter)
    {
        int i = (int)MathF.Floor(x), j = (int)MathF.Floor(y);
        float first = 9, second = 9, toX = 0, toY = 0;
        for (var a = i - 1; a <= i + 1; a++)
            for (var b = j - 1; b <= j + 1; b++)
            {
                // Odd columns are staggered, so that little jitter gives neat rows.
                var dx = a + 0.5f + (Corner(a, b, seed) - 0.5f) * jitter - x;
                var dy = b + 0.5f + (a & 1) * 0.5f - 0.25f + (Corner(a, b, seed + 7) - 0.5f) * jitter - y;
                var d = MathF.Sqrt(dx * dx + dy * dy);
                if (d < first)
                    (first, second, toX, toY) = (d, first, dx, dy);
                else if (d < second)
                    second = d;
            }
        return (first, second, toX, toY);
    }

    /// <summary>Space cut into irregular cells: distance to the centre, to the nearest wall, and the cell's own number.</summary>
    public static (float Nearest, float Wall, float Number) Cells(Vector3 p)
    {
        float first = 9, second = 9, number = 0;
        for (int i = 0; i < 27; i++)
        {
            int x = (int)MathF.Floor(p.X) + i % 3 - 1, y = (int)MathF.Floor(p.Y) + i / 3 % 3 - 1, z = (int)MathF.Floor(p.Z) + i / 9 - 1;
            var centre = new Vector3(x + Corner(x, y, 4 * z), y + Corner(x, y, 4 * z + 1), z + Corner(x, y, 4 * z + 2));
            float d = Vector3.Distance(p, centre);
            if (d < first)
                (first, second, number) = (d, first, Corner(x, y, 4 * z + 3));
            else if (d < second)
                second = d;
        }
        return (first, second - first, number);
    }

    /// <summary>A soft edge: 0 at one value, 1 at the other, which may be the smaller.</summary>
    public static float Edge(float from, float to, float x)
    {
        x = Math.Clamp((x - from) / (to - from), 0, 1);
        return x * x * (3 - 2 * x);
    }
}
