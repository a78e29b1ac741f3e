/// <summary>From a large square photo to an icon: shrunk, with a soft dark outline, and a halo where it glows.</summary>
static class Darkroom
{
    const int HaloReach = 7;
    const float OutlineWidth = 2.6f;
    static readonly Vector4 OutlineColour = new Vector4(0.03f, 0.17f, 0.26f, 1) * 0.8f;

    /// <param name="glow">The same photo with only what glows.</param>
    public static Texture Develop(Texture photo, Texture? glow, int size)
    {
        var thing = Shrink(photo, size);
        var light = glow is null ? new Vector4[thing.Length] : Blur(Shrink(glow, size), size);
        byte[] pixels = new byte[size * size * 4];
        for (int i = 0; i < thing.Length; i++)
        {
            // Colours are multiplied by alpha until the end.
            float peak = Math.Max(0.001f, Math.Max(light[i].X, Math.Max(light[i].Y, light[i].Z)));
            float power = peak > 0.001f ? Math.Min(1, peak * 1.5f) : 0;
            var halo = (light[i] / peak) with { W = 1 } * power;
            var sum = Over(thing[i], Over(OutlineColour * Nearness(thing, size, i % size, i / size), halo));
            sum += light[i] with { W = 0 } * 0.28f * power * thing[i].W;
            var colour = (sum / Math.Max(sum.W, 0.001f)) with { W = sum.W };
            for (int k = 0; k < 4; k++)
                pixels[i * 4 + k] = (byte)Math.Clamp(colour[k] * 255 + 0.5f, 0, 255);
        }
        return new(size, size, pixels);
    }

    static Vector4 Over(Vector4 front, Vector4 back) => front + back * (1 - front.W);

    static Vector4[] Shrink(Texture photo, int size)
    {
        byte[] pixels = photo.Pixels();
        int factor = photo.Width / size;
        var small = new Vector4[size * size];
        for (int i = 0; i < pixels.Length / 4; i++)
        {
            var colour = new Vector4(pixels[i * 4], pixels[i * 4 + 1], pixels[i * 4 + 2], 255) / 255 * (pixels[i * 4 + 3] / 255f);
            small[i / photo.Width / factor * size + i % photo.Width / factor] += colour / (factor * factor);
        }
        return small;
    }

    static Vector4[] Blur(Vector4[] picture, int size)
    {
        // Each pass blurs along the rows and turns rows into columns.
        for (int pass = 0; pass < 4; pass++)
        {
            var next = new Vector4[picture.Length];
            for (int y = 0; y < size; y++)
                for (int x = 0; x < size; x++)
                    for (int at = Math.Max(0, x - HaloReach); at <= Math.Min(size - 1, x + HaloReach); at++)
                        next[x * size + y] += picture[y * size + at] / (2 * HaloReach + 1);
            picture = next;
        }
        return picture;
    }

    /// <summary>1 close to the thing, fading to 0. One pixel lower than the thing: the light comes from above.</summary>
    static float Nearness(Vector4[] thing, int size, int x, int y)
    {
        const int Reach = (int)OutlineWidth + 2;
        float most = 0;
        for (int row = Math.Max(0, y - 1 - Reach); row <= Math.Min(size - 1, y - 1 + Reach); row++)
            for (int column = Math.Max(0, x - Reach); column <= Math.Min(size - 1, x + Reach); column++)
            {
                float near = Maths.Clamp01((OutlineWidth + 0.7f - new Vector2(column - x, row - y + 1).Length()) / 1.6f);
                most = Math.Max(most, thing[row * size + column].W * near);
            }
        return most;
    }
}
