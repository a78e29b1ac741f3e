/*
 * Paints the sky: a colour gradient with stars and a sun or moon, thin cloud, northern lights and
 * clouds built from balls. Sky lays the gradient first, and Stars and Sun paint over it; the
 * recipe methods are called by Paint, after it has reseeded random for the entry. Heap and
 * CloudBank collect balls, stored as x, y and radius, and Puffs turns them into a height field,
 * blurs it with Soften and lights it. Random numbers are drawn outside the pixel callbacks, so the
 * order in which pixels are visited does not matter.
 */
namespace Workshop.Places;

sealed partial class Painter
{
    public void Sky(bool withSun)
    {
        Vector2 sun = mood.Sun;
        canvas.Each(canvas.Left, 0, -canvas.Left, 99, (c, r, x, y) =>
        {
            var colour = Rgb.Mix(mood.SkyLow, mood.SkyMiddle, Noise.Edge(-0.1f, 2.1f, y));
            colour = Rgb.Mix(colour, mood.SkyTop, Noise.Edge(1.2f, 4.9f, y));
            // Air near the sun is brighter, and widest along the horizon.
            float dx = x - sun.X, dy = y - sun.Y, d = MathF.Sqrt(dx * dx * 0.55f + dy * dy);
            // A wide soft halo plus a tight core: at the sun they add up to 0.8 of SunGlow, one
            // unit away to only about 0.16.
            float glow = mood.SunGlow * (0.50f * MathF.Exp(-d * 1.15f) + 0.30f * MathF.Exp(-d * d * 5));
            // The last factor holds back channels that are already bright: one at 1 takes 0.3 of
            // the light, one at 0 takes it all.
            colour += mood.SunColour * glow * (mood.IsMoon ? 0.55f : 1) * (Vector3.One - colour * 0.7f);
            canvas.Cover(c, r, colour, 1);
        });
        Stars();
        if (withSun && mood.SunSize > 0.05f)
            Sun();
    }

    void Stars()
    {
        if (mood.Stars <= 0)
            return;
        // A faint river of light first, then single stars of very different brightness.
        canvas.Each(canvas.Left, 0.6f, -canvas.Left, 99, (c, r, x, y) =>
        {
            float across = (y - 3.1f - x * 0.55f) / 1.0f;
            float band = MathF.Exp(-across * across) * (0.35f + Rough.Layers(x * 2.2f, y * 2.2f)) * Noise.Edge(0.6f, 2.4f, y);
            // Light is added, not covered, and the 0 leaves the fourth component as it was.
            canvas[c, r] += new Vector4(new Vector3(0.42f, 0.50f, 0.86f) * (band * 0.13f * mood.Stars), 0);
        });
        int count = (int)(420 * mood.Stars);
        for (int i = 0; i < count; i++)
        {
            // The cube makes bright stars rare: a draw of 0.5 gives 0.125, and only draws above
            // about 0.82 pass the 0.55 that earns a glow below.
            float x = Between(canvas.Left, -canvas.Left), y = Between(0.7f, 8), bright = MathF.Pow(random.NextSingle(), 3);
            var colour = Rgb.Mix(new Vector3(0.75f, 0.86f, 1), new Vector3(1, 0.92f, 0.76f), random.NextSingle());
            canvas.Disc(x, y, 0.006f + 0.014f * bright, colour, (0.35f + 0.65f * bright) * Noise.Edge(0.5f, 2, y) * MathF.Min(1, mood.Stars));
            if (bright > 0.55f)
                canvas.Glow(x, y, 0.10f, colour, 0.45f);
        }
    }

    void Sun()
    {
        float size = mood.SunSize;
        Vector2 at = mood.Sun;
        canvas.Glow(at.X, at.Y, size * 5, mood.SunColour, 0.40f * mood.SunGlow, 2.6f);
        canvas.Glow(at.X, at.Y, size * 2.2f, mood.SunColour, (mood.IsMoon ? 0.5f : 0.42f) * mood.SunGlow, 1.6f);
        var pale = Rgb.Mix(mood.SunColour, Vector3.One, mood.IsMoon ? 0.3f : 0.85f);
        canvas.Each(at.X - size * 1.1f, at.Y - size * 1.1f, at.X + size * 1.1f, at.Y + size * 1.1f, (c, r, x, y) =>
        {
            float dx = (x - at.X) / size, dy = (y - at.Y) / size, d = MathF.Sqrt(dx * dx + dy * dy);
            var colour = pale;
            if (mood.IsMoon)
            {
                // Grey seas and a soft edge make it a ball; the same seas every night, as it should be.
                float seas = Noise.Edge(0.46f, 0.62f, Rough.Layers(dx * 2.1f + 8.3f, dy * 2.1f + 3.1f, 5) + 0.10f * dy - 0.06f * dx);
                colour = Rgb.Mix(pale, mood.SunColour * new Vector3(0.78f, 0.79f, 0.86f), seas * 0.62f + d * d * d * 0.22f);
            }
            // (1 - d) * size * Scale is the distance inside the rim in pixels. The moon reaches
            // full cover after 1.25 of them, the sun only after about 4.5; outside the rim the
            // value is negative.
            canvas.Cover(c, r, colour, (1 - d) * size * canvas.Scale * (mood.IsMoon ? 0.8f : 0.22f));
        });
    }

    /// <summary>Thin high cloud, drawn out sideways.</summary>
    void Wisp(Recipe r)
    {
        Vector2 at = r.Range("at"), size = r.Range("size");
        float strength = r.Number("strength", 0.5f), shift = random.Next(50);
        canvas.Each(at.X - size.X / 2, at.Y - size.Y / 2, at.X + size.X / 2, at.Y + size.Y / 2, (c, row, x, y) =>
        {
            // v runs from -1 to 1 over the height, so 1 - v * v thins the cloud to nothing at top
            // and bottom. bend tilts and ripples the streaks.
            float v = (y - at.Y) / size.Y * 2, bend = y + x * 0.12f + Noise.At(x * 0.4f, shift) * 0.5f;
            float n = Rough.Layers(x * 0.55f + shift, bend * 2.6f, 5);
            float cover = Noise.Edge(0.47f, 0.80f, n) * (1 - v * v) * strength;
            canvas.Cover(c, row, Rgb.Mix(mood.CloudLight, mood.SkyMiddle, 0.15f), cover);
        });
    }

    /// <summary>Northern lights, painted behind the mountains. The moving ones ("aurora" under "life") dance in front of them.</summary>
    void Curtains(Recipe r)
    {
        Vector2 at = r.Range("at");
        float high = r.Number("size", 2), strength = r.Number("strength", 0.6f);
        var colours = r.Colours("colours", "3AE88A", "9A5AE8");
        canvas.Each(canvas.Left, at.Y - 1, -canvas.Left, 99, (c, row, x, y) =>
        {
            Vector3 sum = default;
            for (int band = 0; band < 3; band++)
            {
                // Three waving feet, 0.55 apart and out of step; v is the height above the foot, 1
                // at the full size. The seed shifts the waves, so another seed hangs the curtains
                // differently.
                float foot = at.Y + band * 0.55f + 0.34f * MathF.Sin(x * 1.25f + band * 2.1f + seed) + 0.14f * MathF.Sin(x * 2.9f + band * 4),
                    v = (y - foot) / high;
                if (v < -0.03f)
                    continue;
                float bend = x + (y - at.Y) * 0.10f * (x - at.X); // rays lean outwards, as if far above us
                float rays = Rough.Layers(bend * 5.5f + band * 31, v * 0.8f, 3), wide = Noise.At(x * 0.8f + band * 7, 5);
                float light = Noise.Edge(-0.03f, 0.04f, v) * MathF.Exp(-v * (2.2f - wide)) * (0.2f + 1.5f * rays * rays) * (0.35f + wide) * (1 - 0.25f * band);
                sum += Rgb.Mix(colours[0], colours[^1], v * 1.5f + 0.12f * band) * light;
            }
            canvas[c, row] += new Vector4(sum * strength, 0);
        });
    }

    /// <summary>A summer cloud: flat foot, towers in the middle.</summary>
    void Heap(Recipe r)
    {
        Vector2 at = r.Range("at"), size = r.Range("size");
        var balls = new List<Vector3>();
        float lean = Between(-0.35f, 0.35f);
        // The step makes neighbours stand 0.41 of the height apart whatever the width: a cloud 3
        // wide and 1 high steps by 0.3 and gets about seven puffs.
        for (float u = -0.9f; u <= 0.9f; u += 0.9f * size.Y / size.X)
        {
            float dome = MathF.Max(0, 1 - (u - lean) * (u - lean) * 1.1f), radius = size.Y * (0.15f + 0.30f * dome) * Between(0.8f, 1.1f);
            AddPuff(balls, at.X + u * size.X * 0.46f, at.Y + radius * 0.25f + size.Y * 0.30f * dome * random.NextSingle(), radius);
        }
        Puffs(balls, at.Y, r.Number("far", 0.08f), 1);
    }

    /// <summary>One large ball with small ones on its upper side, like a cauliflower.</summary>
    void AddPuff(List<Vector3> balls, float x, float y, float radius)
    {
        balls.Add(new Vector3(x, y, radius));
        for (int i = 0; i < 5; i++)
        {
            // The angle stays between 0.08 and 0.92 of a half turn, so its sine is positive and
            // the small balls sit on the upper side, their centres just inside the large one.
            float a = Between(0.08f, 0.92f) * MathF.PI, small = radius * Between(0.30f, 0.52f);
            balls.Add(new Vector3(x + MathF.Cos(a) * radius * 0.82f, y + MathF.Sin(a) * radius * 0.82f, small));
        }
    }

    /// <summary>Clouds as ground: long rolling banks.</summary>
    void CloudBank(Recipe r)
    {
        Vector2 span = r.Range("span");
        float y = r.Number("y"), size = r.Number("size", 1);
        var balls = new List<Vector3>();
        for (float x = span.X; x < span.Y; x += size * 0.24f)
        {
            float edge = MathF.Min(1, MathF.Min(x - span.X, span.Y - x) / (size * 0.9f) + 0.2f);
            float high = size * (0.20f + 0.80f * Noise.At(x * 0.8f / size + seed, y * 3)) * edge,
                radius = size * Between(0.17f, 0.27f) * (0.45f + 0.55f * edge);
            balls.Add(new Vector3(x, y + size * 0.06f, radius));
            // Stacks puffs downwards from the top. With high 0.8 and radius 0.2 they stand at 0.6,
            // 0.38 and 0.16; the Max gives even a low column one puff.
            for (float up = MathF.Max(0, high - radius); up >= 0; up -= radius * 1.1f)
                AddPuff(balls, x + Between(-0.1f, 0.1f) * size, y + up, radius * Between(0.85f, 1.1f));
        }
        Puffs(balls, y - size * 0.1f, r.Number("far"), 0.9f, r.Number("heavy"));
    }

    /// <summary>Blurs along rows, then along columns: the creases between balls become folds.</summary>
    static void Soften(float[] field, int wide, int high, int reach)
    {
        var copy = new float[field.Length];
        for (int pass = 0; pass < 2; pass++)
        {
            // step leads to the next cell of a line, jump to the next line; swapping them turns
            // the same loop from rows to columns.
            int step = pass == 0 ? 1 : wide, length = pass == 0 ? wide : high, lines = pass == 0 ? high : wide, jump = pass == 0 ? wide : 1;
            // Reads must come from a copy, since the sliding sum still subtracts old values after
            // their cells have been overwritten.
            Array.Copy(field, copy, field.Length);
            Parallel.For(0, lines, line =>
            {
                float sum = 0;
                // Starts before the line so that the window is filled before the first write. With
                // reach 1, cell 0 gets (c0 + c1) / 3: cells outside count as zero.
                for (int i = -reach; i < length; i++)
                {
                    if (i + reach < length)
                        sum += copy[line * jump + (i + reach) * step];
                    if (i - reach - 1 >= 0)
                        sum -= copy[line * jump + (i - reach - 1) * step];
                    if (i >= 0)
                        field[line * jump + i * step] = sum / (2 * reach + 1);
                }
            });
        }
    }

    /// <summary>Melts many balls into one soft body, then lights its surface. That is the whole secret of a cloud.</summary>
    void Puffs(List<Vector3> balls, float foot, float far, float cover, float heavy = 0)
    {
        // Z is the radius. The list must not be empty, or Min throws.
        float x0 = balls.Min(b => b.X - b.Z) - 0.1f, x1 = balls.Max(b => b.X + b.Z) + 0.1f;
        float y0 = foot - 0.12f, y1 = balls.Max(b => b.Y + b.Z) + 0.1f, mean = balls.Average(b => b.Z);
        int c0 = Math.Max(0, canvas.Column(x0)), c1 = Math.Min(canvas.Width - 1, canvas.Column(x1));
        int r0 = Math.Max(0, canvas.Row(y1)), r1 = Math.Min(canvas.Height - 1, canvas.Row(y0));
        int wide = c1 - c0 + 1, high = r1 - r0 + 1;
        // Lighting reads the neighbours on four sides, so a body needs three cells each way; one
        // outside the picture ends here too.
        if (wide < 3 || high < 3)
            return;
        var body = new float[wide * high];
        Parallel.For(0, high, row =>
        {
            float y = canvas.Y(row + r0);
            // Looks 0.4 of a radius beyond the ball, because the warp below measures from a
            // shifted height.
            var near = balls.Where(b => MathF.Abs(b.Y - y) < b.Z * 1.4f).ToArray();
            for (int i = 0; i < wide; i++)
            {
                float x = canvas.X(i + c0), f = 1.1f / mean;
                float wx = x + (Rough.Layers(x * f, y * f, 3) - 0.5f) * mean * 0.8f,
                    wy = y + (Rough.Layers(x * f + 31, y * f + 7, 3) - 0.5f) * mean * 0.8f;
                float sum = 0;
                foreach (var b in near)
                {
                    float dx = wx - b.X;
                    if (dx > b.Z || dx < -b.Z)
                        continue;
                    float q = b.Z * b.Z - dx * dx - (wy - b.Y) * (wy - b.Y);
                    if (q > 0)
                        sum += q * q * q;
                }
                // A lone ball gives its true height: q cubed, then the sixth root, is the square
                // root of q. Two equal balls on one spot give only 1.12 times that, so overlaps
                // swell smoothly.
                body[row * wide + i] = MathF.Pow(sum, 1 / 6f);
            }
        });
        Soften(body, wide, high, Math.Max(1, (int)(mean * canvas.Scale * 0.07f)));
        Vector3 light = Rgb.Mix(mood.CloudLight, mood.Haze, far), dark = Rgb.Mix(mood.CloudDark, mood.Haze, far),
            low = Rgb.Mix(Rgb.Mix(mood.Haze, dark, 0.45f), dark * 0.62f, heavy);
        Parallel.For(1, high - 1, row =>
        {
            float y = canvas.Y(row + r0), top = Math.Clamp((y - foot) / (y1 - foot), 0, 1);
            for (int i = 1; i < wide - 1; i++)
            {
                int k = row * wide + i;
                float h = body[k];
                if (h <= 0)
                    continue;
                // The slope of the height field gives the surface normal. Rows count downwards, so
                // below minus above points up; a z under 2 exaggerates the relief.
                var n = Vector3.Normalize(new Vector3((body[k - 1] - body[k + 1]) * canvas.Scale, (body[k + wide] - body[k - wide]) * canvas.Scale,
                    1.25f));
                float lit = Vector3.Dot(n, toLight) * 0.95f + top * 0.38f - 0.02f;
                var colour = Rgb.Mix(dark, light, lit);
                // At heavy 0 the foot keeps 0.35 of the lit colour and has all of it from top 0.3;
                // at heavy 1 it starts from none and that takes until 0.67.
                colour = Rgb.Mix(low, colour, 0.35f * (1 - heavy) + top * (2.2f - heavy * 0.7f)); // rain clouds have dark bellies
                float soft = Noise.Edge(0, mean * 0.55f, h) * Noise.Edge(foot - 0.10f, foot + mean * 0.5f, y) * cover;
                canvas.Cover(i + c0, row + r0, colour, soft);
            }
        });
    }
}
