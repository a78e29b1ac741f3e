namespace Workshop.Places;

/// <summary>The two textures that all places share. Both repeat without a seam.</summary>
static class Tiles
{
    public const int Planks = 6, WoodSize = 512, WaveSize = 256;

    /// <summary>Six planks one above the other, then a plain white strip for everything that is not wood.</summary>
    public static byte[] Wood()
    {
        var bytes = new byte[WoodSize * WoodSize * 4];
        Parallel.For(0, WoodSize, row =>
        {
            int plank = row * 8 / WoodSize;
            float across = row * 8f / WoodSize - plank;
            for (int c = 0; c < WoodSize; c++)
            {
                float light = 1;
                if (plank < Planks)
                {
                    float u = c / (float)WoodSize;
                    // Noise on a circle repeats after one turn.
                    float cx = MathF.Cos(u * MathF.Tau), cy = MathF.Sin(u * MathF.Tau);
                    float bend = Rough.Layers(cx * 1.1f + plank * 7, cy * 1.1f + across * 0.6f, 3) * 3.2f;
                    float rings = MathF.Abs((across * 4.5f + bend) % 1 - 0.5f) * 2;
                    float fine = Noise.At(cx * 5 + plank * 3, cy * 5 + across * 60);
                    light = 0.80f + 0.16f * rings * rings + 0.13f * (fine - 0.5f);
                    float edge = MathF.Min(across, 1 - across);
                    light *= 0.45f + 0.55f * Noise.Edge(0.0f, 0.055f, edge);
                    light += 0.07f * Noise.Edge(0.05f, 0.07f, edge) * Noise.Edge(0.13f, 0.08f, edge); // worn edge catches light
                }
                int i = (row * WoodSize + c) * 4;
                bytes[i] = bytes[i + 1] = bytes[i + 2] = (byte)(Math.Clamp(light, 0, 1) * 255);
                bytes[i + 3] = 255;
            }
        });
        return bytes;
    }

    /// <summary>Slope of the water in red and green, its height in blue, a net of light in alpha.</summary>
    public static byte[] Waves(int seed)
    {
        const int n = WaveSize;
        var high = new float[n * n];
        var random = new Random(seed);
        // A sum of waves whose lengths all fit the tile: nothing repeats worse than a seam.
        var waves = Enumerable.Range(0, 46).Select(i =>
        {
            int kx = random.Next(-9, 10), ky = random.Next(1, 12);
            return (kx, ky, Phase: random.NextSingle() * MathF.Tau, Strength: 1f / (1.2f + MathF.Sqrt(kx * kx + ky * ky)));
        }).ToArray();
        Parallel.For(0, n, y =>
        {
            for (int x = 0; x < n; x++)
                foreach (var w in waves)
                    high[y * n + x] += w.Strength * (1 - MathF.Abs(MathF.Sin((w.kx * x + w.ky * y) * MathF.PI / n + w.Phase)) * 1.6f);
        });
        float mean = high.Average(), range = high.Max(h => MathF.Abs(h - mean));
        var bytes = new byte[n * n * 4];
        for (int y = 0; y < n; y++)
            for (int x = 0; x < n; x++)
            {
                float H(int dx, int dy) => high[(y + dy + n) % n * n + (x + dx + n) % n];
                float sx = (H(1, 0) - H(-1, 0)) / range * 2.4f, sy = (H(0, 1) - H(0, -1)) / range * 2.4f, h = (H(0, 0) - mean) / range;
                int i = (y * n + x) * 4;
                bytes[i] = (byte)Math.Clamp(127.5f + sx * 127, 0, 255);
                bytes[i + 1] = (byte)Math.Clamp(127.5f + sy * 127, 0, 255);
                bytes[i + 2] = (byte)Math.Clamp(127.5f + h * 127, 0, 255);
                bytes[i + 3] = (byte)(Net(x / (float)n, y / (float)n) * 255);
            }
        return bytes;
    }

    /// <summary>Light on the bottom gathers along the borders between cells.</summary>
    static float Net(float x, float y)
    {
        const int cells = 7;
        float first = 9, second = 9;
        x = x * cells + 0.35f * MathF.Sin(y * MathF.Tau * 2);
        y = y * cells + 0.35f * MathF.Sin(x / cells * MathF.Tau * 2);
        int cx = (int)MathF.Floor(x), cy = (int)MathF.Floor(y);
        for (int j = -1; j <= 1; j++)
            for (int i = -1; i <= 1; i++)
            {
                int kx = ((cx + i) % cells + cells) % cells, ky = ((cy + j) % cells + cells) % cells;
                var random = new Random(kx * 31 + ky * 977 + 4);
                float dx = cx + i + random.NextSingle() - x, dy = cy + j + random.NextSingle() - y, d = MathF.Sqrt(dx * dx + dy * dy);
                if (d < first)
                    (first, second) = (d, first);
                else if (d < second)
                    second = d;
            }
        return MathF.Pow(Math.Clamp(1 - (second - first) * 3.2f, 0, 1), 2);
    }
}
