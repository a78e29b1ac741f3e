namespace Workshop.Places;

/// <summary>The roughness of clouds, rocks and leaves.</summary>
static class Rough
{
    /// <summary>0 to 1, the same value all over a flat face with straight edges: cut stone, broken ice.</summary>
    public static float Facet(float x, float y)
    {
        int ix = (int)MathF.Floor(x), iy = (int)MathF.Floor(y);
        float nearest = 9, value = 0;
        for (int j = iy - 1; j <= iy + 1; j++)
            for (int i = ix - 1; i <= ix + 1; i++)
            {
                float dx = i + Noise.Corner(i * 3 + 7, j) - x, dy = j + Noise.Corner(i, j * 3 + 5) - y, d = dx * dx + dy * dy;
                if (d < nearest)
                    (nearest, value) = (d, Noise.Corner(i + 91, j + 17));
            }
        return value;
    }

    /// <summary>Several layers of noise, each finer and weaker. 0 to 1, mostly near 0.5.</summary>
    public static float Layers(float x, float y, int layers = 4)
    {
        float sum = 0, strength = 0.5f, total = 0;
        for (int i = 0; i < layers; i++)
        {
            sum += Noise.At(x, y) * strength;
            total += strength;
            strength *= 0.5f;
            (x, y) = (x * 1.9f + y * 0.5f + 17.3f, y * 1.9f - x * 0.5f + 9.1f); // turned, so that no grid shows
        }
        return sum / total;
    }
}
