namespace Workshop.Fish;

// Gill cover, side line, mouth and eye: what gives a fish its face.
sealed partial class Painter
{
    // The edge of the gill cover with its shadow behind and a light in front.
    float Gill(float t, float v, float girth)
    {
        var at = look.Body.Gill;
        if (at <= 0)
            return 1;
        var w = (v - 0.52f) / 0.34f;
        if (w * w >= 1)
            return 1;
        var d = t - (at - 0.055f * w * w * (0.5f + girth));
        var fade = Noise.Edge(0, 0.35f, 1 - w * w);
        return 1 - fade * (d > 0 ? 0.42f * MathF.Exp(-d / 0.014f) : -0.14f * MathF.Exp(d / 0.016f));
    }

    // The thin line of sense organs along the flank.
    float SideLine(float t, float v, float girth)
    {
        var from = look.Body.Gill + 0.02f;
        var at = 0.36f + 0.08f * Noise.Edge(from, 0.6f, t);
        return 1 - 0.22f * Noise.Edge(0.0035f, 0.001f, MathF.Abs(v - at) * girth) * Noise.Edge(from, from + 0.03f, t);
    }

    float Nostril(float t, float v, float girth)
    {
        float dx = t - look.Eye.At[0] * 0.42f, dy = (v - look.Eye.At[1] * 0.92f) * girth;
        return 1 - 0.5f * Noise.Edge(0.007f, 0.004f, MathF.Sqrt(dx * dx * 0.6f + dy * dy));
    }

    // A soft dark ring seats the eye in the head.
    float Socket(float t, float v, float girth)
    {
        if (look.Eye.Size <= 0)
            return 1;
        float dx = t - look.Eye.At[0], dy = (v - look.Eye.At[1]) * girth;
        var d = MathF.Sqrt(dx * dx + dy * dy) / look.Eye.Size;
        return 1 - 0.4f * Noise.Edge(1.5f, 0.95f, d);
    }

    Vector3 MouthColour(Vector3 c, Vector3 lip, float t, float v, float girth)
    {
        var m = look.Mouth;
        if (m.Length <= 0)
            return c;
        float along, off;
        if (m.OnBack is { } place)
        {
            along = v * girth / m.Length;
            off = t - place - m.Smile * along * along * m.Length;
        }
        else
        {
            along = t / m.Length;
            // Jaws that open upwards start high, sink and rise again: even they smile.
            var rise = m.Smile >= 0 ? along * along : 3 * along * (1 - along);
            off = (v - m.At) * girth + m.Smile * rise * m.Length * 0.8f;
        }
        if (along > 1.15f)
            return c;
        var end = Noise.Edge(1.05f, 0.92f, along);
        var thin = 0.0035f + m.Length * 0.03f;
        if (m.Lips > 0)
            c = Vector3.Lerp(c, lip, end * Noise.Edge(m.Lips + thin, m.Lips * 0.7f, MathF.Abs(off)));
        var dark = c * 0.28f + new Vector3(0.05f, 0, 0.01f);
        var gap = m.Open * m.Length * MathF.Sqrt(MathF.Max(0, 1 - along * along));
        if (gap > thin)
        {
            var inside = end * Noise.Edge(gap + 0.004f, gap - 0.002f, MathF.Abs(off));
            c = Vector3.Lerp(c, new Vector3(0.32f, 0.07f, 0.1f) * (0.5f + 0.9f * MathF.Abs(off) / gap), inside);
            if (m.Teeth > 0)
            {
                var tooth = 1 - MathF.Abs(along * m.Teeth - MathF.Floor(along * m.Teeth) - 0.5f) * 2;
                var depth = gap - MathF.Abs(off);
                c = Vector3.Lerp(c, new Vector3(1, 0.98f, 0.9f), inside * Noise.Edge(0, 0.25f, tooth - depth / (gap * 0.8f)));
            }
            return c;
        }
        return Vector3.Lerp(c, dark, 0.9f * end * Noise.Edge(thin, thin * 0.35f, MathF.Abs(off)));
    }

    (Vector3, float, float) Eye(float u, float v)
    {
        var eye = look.Eye;
        var (sin, cos) = MathF.SinCos(eye.Turn * MathF.PI / 180);
        float ahead = u * 2 - 1, above = 1 - v * 2;
        float x = ahead * cos + above * sin, y = above * cos - ahead * sin, r = MathF.Sqrt(x * x + y * y);
        Vector3 iris = Colour("eye"), skin = Vector3.Lerp(Colour("back"), Colour("side"), 0.4f);
        var c = Vector3.Lerp(iris * (0.75f - 0.35f * y), iris * 0.45f, Noise.Edge(0.62f, 0.8f, r));
        c = Vector3.Lerp(c, Colour(eye.White), Noise.Edge(0.76f, 0.8f, r));
        c = Vector3.Lerp(c, new Vector3(0.05f, 0.04f, 0.06f), Noise.Edge(eye.Pupil + 0.04f, eye.Pupil - 0.04f, r));
        c = Vector3.Lerp(c, skin * 0.3f, Noise.Edge(0.88f, 0.95f, r));
        float Spot(float sx, float sy, float size) =>
            Noise.Edge(size, size * 0.7f, MathF.Sqrt((x - sx) * (x - sx) + (y - sy) * (y - sy)));
        c = Vector3.Lerp(c, Vector3.One, MathF.Max(Spot(0.2f, 0.3f, 0.22f), 0.7f * Spot(-0.22f, -0.28f, 0.11f)));
        var lid = y - (1 - 2 * eye.Lid) - eye.Lean * x * 0.5f + 0.25f * x * x;
        c = Vector3.Lerp(c, skin * (lid < 0.08f ? 0.45f : 0.9f), Noise.Edge(0, 0.04f, lid));
        return (c, lid > 0 ? 0.3f : 1, 0);
    }
}
