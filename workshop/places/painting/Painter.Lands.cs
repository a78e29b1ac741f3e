/*
 * Paints land and rocks on the shared canvas. Land turns a recipe into a height for each x, raises
 * Skyline to it, keeps the height function in ground and shades the pixels below it; Forest then
 * reads ground to set its crowns, so it must run after Land. The methods that take a Spot build
 * one object each, with X and Y at its foot and lengths mostly in fractions of Size. What is
 * painted later covers what is already there, so the order of calls is the order of depth. Shapes
 * and shades also draw from the shared random, so an added or removed draw changes everything
 * painted afterwards.
 */
namespace Workshop.Places;

sealed partial class Painter
{
    /// <summary>Hills, peaks, cliffs and cones: one height for every x, shaded as if it had depth.</summary>
    void Land(Recipe r)
    {
        // The name is tested in several places. A name that is none of the four still gets the
        // cosine outline from Own, but the finer roughness and the sharp joins of the rocky
        // shapes, because Jag and Height ask for "hill" itself.
        string shape = r.Text("shape") ?? "hill";
        // Each entry holds the x of the centre, the height and the half width, in that order. The
        // half width is a divisor in Own, so it must not be zero.
        float[][] tops = r.Lists("tops");
        float foot = r.Number("foot", -0.02f), far = r.Number("far"), rough = r.Number("rough", 0.08f), mist = r.Number("mist", 0.25f),
            snow = r.Number("snow"), crowns = r.Number("crowns");
        var colours = r.Colours("colours", "4E8A5A", "A6D873");
        // Drawn once and captured by the functions below, so that the same x gives the same height
        // whenever it is asked for, also later through ground.
        float shift = random.Next(90);

        // Each top has its own outline; where several overlap, the later one in the list stands in front.
        float Own(float[] top, float x)
        {
            // Distance from the centre in half widths: 0 at the summit, 1 where the top ends. A
            // hill at x 1 with height 0.5 and half width 2 has u = 0.5 at x 2, and so half its
            // height, 0.25.
            float u = MathF.Abs(x - top[0]) / top[2], h = top[1];
            if (u >= 1)
                return 0;
            // The cone's curve is divided by its own value at u = 0.075, so nearer to the centre
            // it would rise above h. The minimum cuts it there and leaves a blunt summit that
            // ripples between 0.965 and 1.005 of h.
            return shape switch
            {
                "peak" => h * MathF.Pow(1 - u, 1.12f),
                "cone" => MathF.Min(h * MathF.Pow(1 - u, 1.55f) / MathF.Pow(1 - 0.075f, 1.55f), h * (0.985f + 0.02f * MathF.Cos(x * 40))),
                "cliff" => h * Noise.Edge(1, 0.72f, u) * (0.82f + 0.18f * Noise.At(x * 2.5f + shift, 3)),
                _ => h * (0.5f + 0.5f * MathF.Cos(u * MathF.PI)),
            };
        }
        float Jag(float x) => (Rough.Layers(x * (shape == "hill" ? 2.2f : 4.5f) + shift, 1, 5) - 0.5f) * 2 * rough;
        // Hills join by the root of their squares: 0.3 and 0.4 give 0.5, so they melt into each
        // other, while a single hill keeps its height. The other shapes take the maximum, which
        // leaves a sharp notch where two outlines cross.
        float Height(float x)
        {
            float best = 0;
            foreach (var t in tops)
                best = shape == "hill" ? MathF.Sqrt(best * best + Own(t, x) * Own(t, x)) : MathF.Max(best, Own(t, x));
            // The roughness grows with the height; the small second share also ruffles the foot,
            // where best is 0.
            return foot + best * (1 + Jag(x)) + Jag(x) * 0.06f;
        }

        // Forest asks this function for the land under each crown. The next call of Land replaces
        // it.
        ground = Height;
        var heights = new float[canvas.Width];
        // The assignment inside the call fills the cache that the shading below reads. Skyline
        // only ever rises here, so low land in front does not erase a higher ridge behind it.
        for (int c = 0; c < heights.Length; c++)
            Skyline[c] = MathF.Max(Skyline[c], heights[c] = Height(canvas.X(c)));
        bool steep = shape is "peak" or "cone";
        // Height merges the tops, but steep land must know which top a pixel belongs to. So each
        // top gets its own outline, one value per column, without the small ruffle at the foot.
        var outlines = steep ? tops.Select(t =>
            Enumerable.Range(0, canvas.Width).Select(c => foot + Own(t, canvas.X(c)) * (1 + Jag(canvas.X(c)))).ToArray()).ToArray() : [];
        Vector3 dark = Tone(colours[0], far), light = Tone(colours[^1], far), white = Tone("FFFFFF", far), blue = Tone("7FA3D6", far);
        // Offsets in x are multiplied by side, so that positive means towards the light wherever
        // it stands.
        float side = toLight.X < 0 ? -1 : 1, highest = heights.Max();

        canvas.Each(canvas.Left, -0.1f, -canvas.Left, highest + 0.1f, (c, row, x, y) =>
        {
            // Depth below the outline in pixels, plus a half. A pixel centre right on the outline
            // gets 0.5, one half a pixel above it gets 0 and is skipped, and that softens the
            // edge.
            float h = heights[c], cover = (h - y) * canvas.Scale + 0.5f;
            if (cover <= 0)
                return;
            float below = h - y, lit;
            Vector3 colour;
            if (steep)
            {
                // The search runs from the last top to the first and stops at the first one that
                // reaches this pixel. With outlines at 0.5 and 0.3, y = 0.2 belongs to the second
                // top and y = 0.4 to the first.
                int mine = tops.Length - 1, highestHere = 0;
                for (int k = 1; k < tops.Length; k++)
                    if (outlines[k][c] > outlines[highestHere][c])
                        highestHere = k;
                while (mine >= 0 && outlines[mine][c] < y)
                    mine--;
                if (mine < 0)
                    mine = highestHere; // the soft edge belongs to the top that makes it
                float[] top = tops[mine];
                // Clamped because a pixel of the soft edge may lie a little above the outline it
                // was given to.
                below = MathF.Max(0, outlines[mine][c] - y);
                // Ribs run down from the summit like the folds of a tent; each has a bright and a dark side.
                float down = MathF.Max(0, top[1] - y), u = (x - top[0]) * side, fan = u / (down + 0.22f);
                // The line between the sunny and the shaded face starts at the summit, since the
                // offset is multiplied by down, and strays further sideways the lower it gets.
                float ridge = (Rough.Layers(down * 1.9f + top[0] * 5, shift, 4) - 0.5f) * down * 0.8f;
                float wander = Noise.At(down * 2.6f + shift, top[0]) * 0.9f;
                float Rib(float q) => Rough.Layers(q * 4.2f + shift, down * 1.1f + wander, 3);
                // Two samples on either side of fan give the slope of the rib: positive where it
                // falls towards the light. The 0.22 in fan keeps the division finite at the
                // summit, where down is 0.
                float relief = (Rib(fan - 0.07f) - Rib(fan + 0.07f)) * 3.0f, grain = Rough.Layers(x * 9, y * 9, 3) - 0.5f;
                lit = 0.20f + 0.46f * Noise.Edge(-0.03f, 0.04f + down * 0.03f, u - ridge) + relief * 0.85f + grain * 0.28f;
                colour = Rgb.Mix(dark, light, lit);
                if (snow > 0)
                {
                    float streaks = Rib(fan * 1.7f + 9) * 0.65f + Rough.Layers(x * 3.1f + u * y, y * 1.7f + shift, 3) * 0.35f - 0.5f;
                    // Low values mean snow, high ones bare rock. Leaving out the noise, the value
                    // passes zero at a depth of about 0.96 times snow, so a larger number brings
                    // the snow further down. The test above also keeps snow from being a zero
                    // divisor.
                    float bare = below / snow * 0.52f - 0.50f + streaks * 2.3f - relief * 0.5f + grain * 0.45f;
                    colour = Rgb.Mix(colour, Rgb.Mix(blue, white, lit * 1.35f - 0.05f), Noise.Edge(0.10f, 0.0f, bare));
                }
            }
            else if (shape == "cliff")
            {
                float bend = (Rough.Layers(x * 2.7f + shift, y * 2.7f, 3) - 0.5f) * 0.5f;
                // The noise changes much faster along x than along y, which draws it out into
                // upright columns; bend keeps them from standing dead straight.
                float columns = Rough.Layers((x + bend) * 4.5f + shift, y * 0.8f + bend, 4),
                    faces = Rough.Facet(x * 4 + bend * 3 + shift, y * 2.2f + bend * 2);
                lit = 0.45f + (columns - 0.5f) * 1.9f + (faces - 0.5f) * 0.30f;
                if (below < 0.06f)
                    lit += 0.4f;
                colour = Rgb.Mix(dark, light, lit);
            }
            else
            {
                // At least two columns, so the slope is not taken from neighbouring pixels and its
                // divisor is not zero.
                int step = Math.Max(2, (int)(canvas.Scale * 0.06f));
                // Left height minus right height, as rise per unit of width; positive land faces
                // right. With a scale of 100 and a step of 6, heights of 0.50 and 0.38 give 0.12 *
                // 100 / 12 = 1.
                float slope = (heights[Math.Max(0, c - step)] - heights[Math.Min(heights.Length - 1, c + step)]) * canvas.Scale / (2 * step);
                float folds = Rough.Layers(x * 1.4f + shift, (y + below * 0.4f) * 2.6f, 4) - 0.5f;
                // The floor of 0.3 stops very low land from darkening over a tiny depth.
                lit = 0.66f + slope * side * 0.45f + folds * 1.1f - below * 0.22f / MathF.Max(0.3f, highest);
                colour = Rgb.Mix(dark, light, lit);
            }
            colour = Rgb.Mix(colour, mood.Haze, mist * Noise.Edge(highest * 0.75f, 0, y) * 0.8f);
            canvas.Cover(c, row, colour, cover);
        });
        if (crowns > 0)
            Forest(crowns, colours, far, mist, highest);
    }

    /// <summary>Covers the land painted last with tree tops, the far ones first.</summary>
    void Forest(float size, Vector3[] colours, float far, float mist, float highest)
    {
        // Rows step down from the highest point, so nearer crowns cover the feet of those behind.
        // The size must be above zero or neither loop would advance; Land calls only when crowns
        // is.
        for (float y = highest; y > 0; y -= size * 0.42f)
            for (float x = -5 + Between(0, size); x < 5; x += size * Between(0.5f, 0.9f))
            {
                // A crown needs its centre a little below the outline, or it would float above the
                // land.
                if (y > ground(x) - size * 0.1f)
                    continue;
                // The fog starts at far and closes only a part of the gap to 1, so with mist up to
                // 1 it does not pass 1.
                float fog = far + (1 - far) * mist * Noise.Edge(highest * 0.8f, 0, y) * 0.6f, kind = random.NextSingle();
                // With more than two colours each crown takes one of them as it is. With two it
                // takes a mixture between a quarter and three quarters, so neither appears pure.
                var own = colours.Length > 2 ? colours[random.Next(colours.Length)] : Rgb.Mix(colours[0], colours[1], 0.25f + 0.5f * kind);
                Dab(x, y, size * Between(0.42f, 0.62f), Tone(Rgb.Light(own, 0.22f), fog), Tone(Rgb.Dark(own, 0.42f), fog), 0.5f);
            }
    }

    /// <summary>A few stones in a heap, broad and wet at the foot.</summary>
    void Boulders(Spot s)
    {
        float moss = s.Recipe.Number("moss");
        // Offsets and sizes are in units of s.Size and listed back to front: two flanks, the big
        // middle one, two small ones before it. For a size of 2 the first stone stands 1.04 to the
        // left and has size 1.24.
        foreach (var (dx, dy, k) in new[] { (-0.52f, 0f, 0.62f), (0.55f, 0f, 0.55f), (0.05f, 0.1f, 0.9f), (-0.2f, -0.04f, 0.42f),
            (0.36f, -0.05f, 0.34f) })
            Stone(s.X + dx * s.Size, s.Y + (dy - 0.06f) * s.Size, k * s.Size, s.Colour, s.Far, moss);
    }

    /// <summary>One stone: a few random cuts through a ball make flat faces.</summary>
    void Stone(float x, float y, float size, Vector3 colour, float far, float moss = 0)
    {
        int faces = 9;
        var outline = new Vector2[faces];
        for (int i = 0; i < faces; i++)
        {
            // The corners walk a half circle from right to left in steps of 22.5 degrees, each
            // shifted by up to a quarter step. Where that carries an end below the foot line, the
            // maximum below puts it back, so the base stays flat.
            float a = MathF.PI * (i + Between(-0.25f, 0.25f)) / (faces - 1);
            outline[i] = new Vector2(x + MathF.Cos(a) * size * 0.56f * Between(0.9f, 1.1f),
                y + MathF.Max(0, MathF.Sin(a)) * size * 0.68f * Between(0.85f, 1.1f));
        }
        float tilt = Between(-0.4f, 0.4f), shift = random.Next(99);
        Vector3 light = Tone(Rgb.Light(colour, 0.40f), far), dark = Tone(Rgb.Dark(colour, 0.85f), far);
        Vector3 green = Tone("8CB04A", far), deepGreen = Tone("4A6A34", far);
        canvas.Fill(outline, (px, py) =>
        {
            float u = (px - x) / size, v = (py - y) / size;
            float facet = Rough.Facet(u * 2.6f + shift, v * 2.6f + u * tilt) * 0.55f + 0.16f + u * toLight.X * 0.5f + v * 0.42f;
            // Dividing by the size makes the grain coarser on big stones; the added 0.3 keeps it
            // from becoming too fine on small ones.
            float grain = Rough.Layers(px * 22 / (size + 0.3f), py * 22 / (size + 0.3f), 2) - 0.5f;
            var c = Rgb.Mix(dark, light, facet * 0.95f + v * 0.35f - 0.22f + grain * 0.25f);
            if (moss > 0)
                c = Rgb.Mix(c, Rgb.Mix(deepGreen, green, 0.5f + grain * 1.4f), Noise.Edge(0.30f, 0.5f, v + grain * 0.5f + u * 0.1f) * moss);
            return new Vector4(Rgb.Mix(dark * 0.75f, c, Noise.Edge(0.0f, 0.12f, v)), 1); // wet foot
        });
    }

    /// <summary>Six-sided basalt columns, broken at different heights.</summary>
    void Columns(Spot s)
    {
        // Six columns stand behind and five in front, the front row lower and moved by half a
        // column to fill the gaps.
        for (int row = 0; row < 2; row++)
            for (int i = 0; i < 6 - row; i++)
            {
                float w = s.Size * 0.17f, x = s.X + (i - 2.5f + row * 0.5f) * w * 1.02f, away = MathF.Abs(i - 2.3f) / 3;
                // The heights fall away from a point slightly left of the middle. The first column
                // behind has away = 0.77 and reaches 0.92 * 0.54 = 0.50 of the size, give or take
                // 0.08.
                float top = s.Y + s.Size * ((row == 0 ? 0.92f : 0.55f) * (1 - away * 0.6f) + Between(-0.08f, 0.08f));
                Vector3 lit = Tone(Rgb.Light(s.Colour, 0.30f), s.Far), mid = Tone(s.Colour, s.Far), dark = Tone(Rgb.Dark(s.Colour, 0.8f), s.Far);
                float h = w * 0.5f, q = w * 0.25f;
                canvas.Fill(Box(x - h, s.Y - 0.03f, x - q, top), toLight.X < 0 ? mid : dark, dark);
                canvas.Fill(Box(x - q, s.Y - 0.03f, x + q, top - q * 0.6f), Rgb.Mix(mid, lit, 0.25f), dark);
                canvas.Fill(Box(x + q, s.Y - 0.03f, x + h, top), toLight.X < 0 ? dark : mid, dark);
                // The six-sided cap comes last, because it hides the upper ends of the three faces
                // and makes them one column.
                canvas.Fill([new(x - h, top), new(x - q, top - q * 0.7f), new(x + q, top - q * 0.7f), new(x + h, top), new(x + q, top + q * 0.7f),
                    new(x - q, top + q * 0.7f)], lit);
            }
    }

    /// <summary>An islet that the sea has gnawed at: thin neck, thick head, green hair.</summary>
    void Mushroom(Spot s)
    {
        float h = s.Size, w = h * s.Recipe.Number("wide", 0.7f);
        Vector2[] outline = [new(-0.26f, 0), new(-0.22f, 0.07f), new(-0.25f, 0.14f), new(-0.42f, 0.24f), new(-0.5f, 0.40f), new(-0.46f, 0.62f),
            new(-0.34f, 0.82f), new(-0.12f, 0.95f),
            new(0.1f, 0.97f), new(0.32f, 0.84f), new(0.45f, 0.64f), new(0.5f, 0.42f), new(0.44f, 0.26f), new(0.27f, 0.15f), new(0.23f, 0.07f),
            new(0.28f, 0)];
        var rock = Rgb.Parse("D9C8B0");
        Vector3 light = Tone(rock, s.Far), dark = Tone(Rgb.Dark(Rgb.Parse("8A7C78"), 0.5f), s.Far);
        float shift = random.Next(90), side = toLight.X < 0 ? -1 : 1;
        canvas.Fill(outline.Select(p => new Vector2(s.X + p.X * w, s.Y + p.Y * h)).ToArray(), (x, y) =>
        {
            float u = (x - s.X) / w, v = (y - s.Y) / h, n = Rough.Layers(x * 9 + shift, y * 2.2f, 4) - 0.5f;
            return new Vector4(Rgb.Mix(dark, light, 0.55f + u * side * 0.7f + n * 1.6f - Noise.Edge(0.28f, 0.1f, v) * 0.45f), 1);
        });
        // Leaves hang over the upper half; the rock shows in between.
        for (int i = 0; i < 95; i++)
        {
            // The tufts go down from v = 1 to about 0.39. Their spread follows an ellipse around v
            // = 0.45, 0.09 of the width to each side at the top and 0.5 at the broadest, so they
            // keep to the head of the rock.
            float v = 1 - i / 95f * 0.62f, half = 0.5f * MathF.Sqrt(MathF.Max(0, 1 - MathF.Pow((v - 0.45f) / 0.56f, 2))), u = Between(-1, 1) * half;
            // The noise depends on u alone, so the gaps line up into upright strips of bare rock.
            if (v < 0.66f && Noise.At(u * 6 + shift, 2) < 0.5f)
                continue;
            float k = h * Between(0.045f, 0.09f);
            var leaf = Rgb.Mix(s.Colour, Rgb.Parse("A8D860"), random.NextSingle() * 0.5f);
            Dab(s.X + u * w, s.Y + v * h, k, Tone(Rgb.Light(leaf, 0.2f), s.Far), Tone(Rgb.Dark(leaf, 0.6f), s.Far), 0.6f);
        }
        canvas.Fill(Box(s.X - w * 0.32f, s.Y - 0.01f, s.X + w * 0.33f, s.Y + 0.025f), Tone("F4FFFF", s.Far), 0.7f);
    }

    /// <summary>A rock that nothing holds, with one pine and a stream that falls into nothing.</summary>
    void FloatingRock(Spot s)
    {
        float w = s.Size * 0.5f, h = s.Size * 0.72f, shift = random.Next(90), side = toLight.X < 0 ? -1 : 1;
        // Painted before the rock, which then hides where the stream begins. Each piece is 0.085 h
        // tall and the next starts 0.079 h lower, so they overlap without gaps.
        for (int i = 0; i < 14; i++) // the stream, thinner and thinner
        {
            float a = 1 - i / 14f, y = s.Y - h * 1.1f * i / 14f;
            canvas.Fill(Box(s.X + w * 0.30f, y - h * 0.085f, s.X + w * (0.38f + 0.05f * (1 - a)), y), Tone("FFFFFF", s.Far), a * 0.85f);
        }
        var outline = new List<Vector2> { new(s.X - w * 0.52f, s.Y), new(s.X + w * 0.55f, s.Y) };
        for (int i = 1; i < 12; i++)
        {
            // These points run from right to left under the rock, deepest at i = 6 where u is 0.
            // The order matters: it continues from the top right corner, so the outline closes
            // without crossing itself.
            float u = 1 - i / 6f, deep = (1 - MathF.Abs(u)) * (0.8f + 0.4f * Noise.At(i * 1.7f + shift, 1));
            outline.Add(new Vector2(s.X + u * w * 0.5f, s.Y - h * (0.06f + MathF.Pow(deep, 0.9f))));
        }
        Vector3 light = Tone(Rgb.Light(s.Colour, 0.3f), s.Far), dark = Tone(Rgb.Dark(s.Colour, 0.6f), s.Far);
        canvas.Fill(outline.ToArray(), (x, y) => new Vector4(Rgb.Mix(dark, light,
            0.62f + (x - s.X) / w * side * 0.9f + (Rough.Layers(x * 14 + shift, y * 4, 3) - 0.5f) * 1.9f + (y - s.Y) / h * 0.35f), 1));
        var grass = Rgb.Parse("8CCB6A");
        for (float u = -0.5f; u <= 0.52f; u += 0.07f)
            Dab(s.X + u * w, s.Y + w * 0.02f * (1 - u * u * 4), w * 0.075f, Tone(Rgb.Light(grass, 0.3f), s.Far), Tone(Rgb.Dark(grass, 0.5f), s.Far),
                0.5f);
        // Both plants keep the recipe of the rock: Pine reads its snow from there, while Tree
        // falls back to its own standard shape.
        Pine(s with { X = s.X - w * 0.14f, Y = s.Y + w * 0.02f, Size = s.Size * 0.62f, Colour = Rgb.Parse("3F8A6A") });
        Tree(s with { X = s.X + w * 0.2f, Y = s.Y + w * 0.02f, Size = s.Size * 0.26f, Colour = Rgb.Parse("F0A0B8") });
    }

    /// <summary>
    /// Shades a jagged outline with noise facets, from deep blue through blue to white as they get
    /// lighter, and can cut an arch through it. Here w is half the width, so outline runs from -1
    /// to 1.
    /// </summary>
    void Iceberg(Spot s)
    {
        float h = s.Size, w = h * s.Recipe.Number("wide", 1.6f) / 2, side = toLight.X < 0 ? -1 : 1;
        Vector2[] outline = [new(-1, 0), new(-0.93f, 0.30f), new(-0.72f, 0.46f), new(-0.58f, 0.80f), new(-0.36f, 1), new(-0.1f, 0.74f),
            new(0.18f, 0.60f),
            new(0.42f, 0.68f), new(0.66f, 0.50f), new(0.86f, 0.22f), new(1, 0)];
        var points = outline.Select(p => new Vector2(s.X + p.X * w, s.Y + p.Y * h)).ToList();
        // The outline ends at the right foot. The arc goes on from the right side of the opening
        // to the left one before the shape closes, so the arch is left out of the fill.
        if (s.Recipe.Has("arch"))
            points.AddRange(Arc(s.X + w * 0.22f, s.Y, w * 0.27f, h * 0.42f, 0, 180, 14));
        Vector3 white = Tone("FFFFFF", s.Far), blue = Tone(s.Colour, s.Far), deep = Tone(Rgb.Dark(s.Colour, 0.4f), s.Far);
        float shift = random.Next(90);
        canvas.Fill(points.ToArray(), (x, y) =>
        {
            float u = (x - s.X) / w, v = (y - s.Y) / h;
            float lit = Rough.Facet(u * 2.1f + v * 0.9f + shift, v * 1.7f - u * 0.5f) * 0.62f + 0.10f + u * side * 0.28f + v * 0.38f;
            // Blue is complete at a brightness of 0.5, white starts at 0.35 and is complete at
            // about 0.91, so the steps overlap.
            var c = Rgb.Mix(Rgb.Mix(deep, blue, lit * 2), white, (lit - 0.35f) * 1.8f);
            return new Vector4(Rgb.Mix(Tone("5AE0E8", s.Far), c, Noise.Edge(0, 0.16f, v)), 1); // light shines through the foot
        });
        if (s.Recipe.Has("arch")) // inner wall of the arch
            canvas.Stroke(Arc(s.X + w * 0.235f, s.Y, w * 0.27f, h * 0.42f, 4, 176, 16), h * 0.05f, h * 0.05f, blue);
    }

    /// <summary>A flat plate of ice seen from above, with a thick blue rim.</summary>
    void Floe(Spot s)
    {
        int corners = random.Next(6, 9);
        // The radius of a corner depends on its index, the number of corners and the size, not on
        // a new random draw. So the three plates have the same outline and differ only in scale
        // and offset.
        Vector2[] Plate(float k, float dy) => Enumerable.Range(0, corners).Select(i =>
        {
            float a = i * MathF.Tau / corners, r = s.Size * k * (0.40f + 0.09f * Noise.At(i * 3.3f + corners, s.Size));
            return new Vector2(s.X + MathF.Cos(a) * r, s.Y + dy + MathF.Sin(a) * r);
        }).ToArray();
        canvas.Fill(Plate(1.1f, -0.05f), Tone("9AF0F0", 0), 0.35f);
        canvas.Fill(Plate(1.02f, -0.045f), Tone(s.Colour, 0));
        Vector3 white = Tone("FFFFFF", 0), blue = Tone("C4E2F4", 0);
        canvas.Fill(Plate(1, 0), (x, y) => new Vector4(Rgb.Mix(blue, white, Rough.Layers(x * 4 + corners, y * 4, 3) * 2.2f - 0.5f), 1));
    }
}
