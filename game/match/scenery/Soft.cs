/// <summary>Soft edges and smooth random fields: the roughness of clouds, rocks and leaves. Same input, same value, on every machine.</summary>
public static class Soft
{
    /// <summary>0 at <paramref name="from"/>, 1 at <paramref name="to"/>, without a kink at either.</summary>
    public static float Step(float from, float to, float x)
    {
        float t = Math.Clamp((x - from) / (to - from), 0, 1);
        return t * t * (3 - 2 * t);
    }

    static float Corner(int x, int y)
    {
        uint h = (uint)x * 374761393u + (uint)y * 668265263u;
        h = (h ^ (h >> 13)) * 1274126177u;
        return ((h ^ (h >> 16)) & 0xFFFFFF) / 16777215f;
    }

    /// <summary>0 to 1, one bump per unit.</summary>
    public static float Noise(float x, float y)
    {
        int ix = (int)MathF.Floor(x), iy = (int)MathF.Floor(y);
        float u = x - ix, v = y - iy;
        u = u * u * (3 - 2 * u);
        v = v * v * (3 - 2 * v);
        float top = Corner(ix, iy) + (Corner(ix + 1, iy) - Corner(ix, iy)) * u;
        float low = Corner(ix, iy + 1) + (Corner(ix + 1, iy + 1) - Corner(ix, iy + 1)) * u;
        return top + (low - top) * v;
    }

    /// <summary>0 to 1, the same value all over a flat face with straight edges: cut stone, broken ice.</summary>
    public static float Facet(float x, float y)
    {
        int ix = (int)MathF.Floor(x), iy = (int)MathF.Floor(y);
        float nearest = 9, value = 0;
        for (int j = iy - 1; j <= iy + 1; j++)
            for (int i = ix - 1; i <= ix + 1; i++)
            {
                float dx = i + Corner(i * 3 + 7, j) - x, dy = j + Corner(i, j * 3 + 5) - y, d = dx * dx + dy * dy;
                if (d < nearest) (nearest, value) = (d, Corner(i + 91, j + 17));
            }
        return value;
    }

    /// <summary>Several layers of noise, each finer and weaker. 0 to 1, mostly near 0.5.</summary>
    public static float Clouds(float x, float y, int layers = 4)
    {
        float sum = 0, strength = 0.5f, total = 0;
        for (int i = 0; i < layers; i++)
        {
            sum += Noise(x, y) * strength;
            total += strength;
            strength *= 0.5f;
            (x, y) = (x * 1.9f + y * 0.5f + 17.3f, y * 1.9f - x * 0.5f + 9.1f); // turned, so that no grid shows
        }
        return sum / total;
    }
}
