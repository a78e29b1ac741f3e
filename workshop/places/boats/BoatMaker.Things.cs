/*
 * Adds the small gear of a boat to the shape builder that the class shares. Post, Rail and Lights
 * read a recipe, with defaults for some of its values, while things such as Bucket or Cat take a
 * spot and build up from it in fixed proportions. Profiles given to Turned are pairs of radius and
 * height, which run over the rim and down again where a vessel is hollow. Glowing parts are added
 * between Shines = true and Shines = false, and Lantern, Lights and Stove also record lamps.
 * Leaves draws from the builder's Random, so extra draws before it change how the leaves fall.
 */
namespace Workshop.Places;

/// <summary>The small things that tell whose boat this is.</summary>
sealed partial class BoatMaker
{
    void Post(Recipe r)
    {
        Vector2 at = r.Range("at");
        float top = r.Number("top", 1.6f), radius = r.Number("radius", 0.085f);
        var colour = r.Colours("colour", "D89A64")[0];
        Vector3 foot = new(at.X, 0, at.Y);
        // Points 2 and 3 of the profile, the bevel and the middle of the top, are lighter, so the
        // cut end stands out from the side.
        shapes.Turned(foot, [(radius, 0), (radius, top - 0.03f), (radius * 0.85f, top), (0, top + 0.004f)], colour, true, sides: 12,
            ring: k => k >= 2 ? Rgb.Light(colour, 0.35f) : colour);
        // The cap is wider than the post and closes above it: with the default top of 1.6 it
        // reaches from 1.54 to 1.675 and hides the bare end.
        if (r.Has("cap"))
            shapes.Turned(foot, [(radius * 1.18f, top - 0.06f), (radius * 1.18f, top + 0.01f), (radius * 0.8f, top + 0.06f), (0, top + 0.075f)],
                r.Colours("cap")[0]);
        // Rope is on unless the recipe sets it to 0, but posts of radius 0.05 or less go without.
        // The three turns lie 0.17, 0.205 and 0.24 below the top, and each sinks 0.008 into the
        // wood so that no gap shows.
        if (r.Number("rope", 1) > 0 && radius > 0.05f)
            for (int i = 0; i < 3; i++)
                shapes.Ring(foot + new Vector3(0, top - 0.17f - 0.035f * i, 0), radius + 0.012f, 0.020f, i == 1 ? Rope * 0.9f : Rope, steps: 14);
    }

    void Rail(Recipe r)
    {
        // Each point needs three numbers; a shorter list fails here.
        var points = r.Lists("points").Select(p => new Vector3(p[0], p[1], p[2])).ToArray();
        float sag = r.Number("sag", 0.08f), radius = r.Number("radius", 0.026f);
        bool bent = r.Number("round") > 0;
        var path = new List<Vector3>();
        for (int i = 0; i + 1 < points.Length; i++)
            for (int k = i == 0 ? 0 : 1; k <= 6; k++)
            {
                float t = k / 6f;
                // The curve also needs the points around the span; at either end of the rail the
                // end point itself is used twice.
                Vector3 a = points[i], b = points[i + 1], before = points[Math.Max(i - 1, 0)], after = points[Math.Min(i + 2, points.Length - 1)];
                var p = bent ? Spline.Through(before, a, b, after, t) : Vector3.Lerp(a, b, t);
                // The drop is 0 at both ends of a span and the full sag in its middle. With a sag
                // of 0.08 it is 0.044 at k = 1 and 0.08 at k = 3, so the rail still meets its
                // points.
                path.Add(p - new Vector3(0, sag * 4 * t * (1 - t), 0));
            }
        shapes.Tube([.. path], radius, r.Colours("colour", "E8CC94")[0]);
    }

    /// <summary>Glass that shines at night, a little roof, a handle.</summary>
    void Lantern(Vector3 at, float size, Vector3 colour)
    {
        // Every measure below is a multiple of s, so the lantern scales as a whole. At size 1 the
        // handle peaks at 2.1 * 0.17 = 0.357 above the foot.
        float s = size * 0.17f;
        shapes.Turned(at, [(s * 0.62f, 0), (s * 0.66f, s * 0.18f), (s * 0.45f, s * 0.26f)], colour);
        shapes.Shines = true;
        shapes.Turned(at, [(s * 0.40f, s * 0.24f), (s * 0.50f, s * 0.55f), (s * 0.50f, s * 0.95f), (s * 0.36f, s * 1.2f)], Rgb.Parse("FFE7A0"));
        // Back off before the bars, the roof and the handle, which must not glow.
        shapes.Shines = false;
        for (int i = 0; i < 4; i++)
        {
            // The bars stand at 0.55 s, just outside the glass, whose widest radius is 0.50 s.
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 4 + 0.4f);
            shapes.Tube([at + new Vector3(cos * s * 0.55f, s * 0.2f, sin * s * 0.55f), at + new Vector3(cos * s * 0.55f, s * 1.15f, sin * s * 0.55f)],
                s * 0.05f, colour, sides: 5);
        }
        shapes.Turned(at, [(s * 0.72f, s * 1.15f), (s * 0.60f, s * 1.28f), (s * 0.22f, s * 1.5f), (s * 0.16f, s * 1.62f), (0, s * 1.66f)], colour);
        shapes.Tube([.. Enumerable.Range(0, 9).Select(i =>
        {
            var (sin, cos) = MathF.SinCos(i * MathF.PI / 8);
            return at + new Vector3(cos * s * 0.55f, s * (1.35f + sin * 0.75f), 0);
        })], s * 0.045f, colour * 1.2f, sides: 5);
        // The lamp sits inside the glass, which reaches from 0.24 s to 1.2 s, and its last number
        // grows with the size.
        Lamps.Add(new Vector4(at + new Vector3(0, s * 0.8f, 0), 0.55f * size));
    }

    /// <summary>A cord with small coloured bulbs, hanging between the points.</summary>
    void Lights(Recipe r)
    {
        var points = r.Lists("points").Select(p => new Vector3(p[0], p[1], p[2])).ToArray();
        var colours = r.Colours("colours", "FFD27A", "8AF0FF", "FF9AB0");
        float sag = r.Number("sag", 0.16f);
        for (int i = 0; i + 1 < points.Length; i++)
        {
            // Ten points from k = 0 to 9; the drop is 0 at both ends, so neighbouring cords meet
            // at the shared point.
            var cord = Enumerable.Range(0, 10).Select(k => Vector3.Lerp(points[i], points[i + 1], k / 9f) - new Vector3(0,
                sag * 4 * k / 9f * (1 - k / 9f), 0)).ToArray();
            shapes.Tube(cord, 0.008f, Rgb.Parse("3A3448"), sides: 5);
            // The ends carry no bulb, which leaves eight for each span and none doubled where two
            // spans meet.
            for (int k = 1; k < 9; k++)
            {
                shapes.Shines = true;
                // Adding i starts each span one colour further on. The bulb reaches to 0.003 below
                // the middle of the cord, which is 0.008 thick to each side, so the two touch.
                shapes.Ball(cord[k] - new Vector3(0, 0.035f, 0), new Vector3(0.026f, 0.032f, 0.026f), colours[(k + i) % colours.Length], 5, 8);
                shapes.Shines = false;
                Lamps.Add(new Vector4(cord[k] - new Vector3(0, 0.035f, 0), 0.13f));
            }
        }
    }

    void Bucket(Vector3 at, Vector3 colour)
    {
        // The profile climbs the outside, turns over the rim at point 2 and goes down the inside.
        // The rim is brightened and the last point, deep inside, is darkened to give the bucket
        // depth.
        shapes.Turned(at, [(0.12f, 0), (0.165f, 0.26f), (0.175f, 0.27f), (0.155f, 0.265f), (0.135f, 0.12f)], colour, sides: 26,
            ring: k => colour * (k == 2 ? 1.2f : k == 4 ? 0.5f : k == 0 ? 0.7f : 1));
        // At height 0.17 the inner wall is about 0.142 from the middle, so the water meets it
        // without coming through the outside. A change to the profile above has to move this
        // radius too.
        shapes.Turned(at, [(0.142f, 0.17f), (0, 0.172f)], Rgb.Parse("4FB0C8"));
        // The handle has fallen to one side: its middle hangs 0.03 below its ends and rests
        // against the outer wall, which is about 0.16 wide at that height.
        shapes.Tube([.. Enumerable.Range(0, 11).Select(i =>
            {
                var (sin, cos) = MathF.SinCos(i * MathF.PI / 10);
                return at + new Vector3(cos * 0.17f, 0.26f - sin * 0.03f, -sin * 0.17f);
            })], 0.010f, colour * 0.6f);
    }

    void Hat(Vector3 at)
    {
        var straw = Rgb.Parse("F6D98A");
        shapes.Turned(at, [(0.27f, 0.012f), (0.275f, 0.02f), (0.15f, 0.035f), (0.145f, 0.06f), (0.135f, 0.13f), (0.09f, 0.165f), (0, 0.172f)],
            straw, sides: 32, ring: k => straw * (k == 0 ? 0.75f : k == 2 ? 0.88f : 1));
        // The band stands a little off the crown and closes onto it at the top, where both are
        // about 0.143 wide.
        shapes.Turned(at, [(0.150f, 0.036f), (0.150f, 0.075f), (0.143f, 0.078f)], Rgb.Parse("F0587A"), sides: 32);
    }

    void LifeRing(Vector3 at)
    {
        // Bands of three steps: k 0 to 2 are red, 3 to 5 white, and so on, eight bands in 24
        // steps. The number of steps has to stay a multiple of 6, or two bands of one colour would
        // meet.
        shapes.Ring(at + new Vector3(0, 0.05f, 0), 0.165f, 0.055f, Vector3.One, k => k / 3 % 2 == 0 ? Rgb.Parse("F4583A") : Rgb.Parse("FFFAF0"), steps: 24);
        // The rope runs at 0.225, just beyond the outer edge of the ring at 0.165 + 0.055 = 0.22.
        shapes.Ring(at + new Vector3(0, 0.06f, 0), 0.225f, 0.010f, Rope);
    }

    void FishBox(Vector3 at, float turn, Vector3 colour)
    {
        // Sizes are halves, so the box reaches from 0 to 0.18. The lid begins at 0.175 and the
        // grip at 0.212, each sunk a little into the part below. All three take the same turn to
        // stay aligned.
        shapes.Box(at + new Vector3(0, 0.09f, 0), new Vector3(0.21f, 0.09f, 0.14f), colour, turn: turn);
        shapes.Box(at + new Vector3(0, 0.195f, 0), new Vector3(0.225f, 0.02f, 0.155f), Rgb.Parse("FBFDFF"), turn: turn);
        shapes.Box(at + new Vector3(0, 0.222f, 0), new Vector3(0.06f, 0.010f, 0.02f), colour * 0.7f, turn: turn);
    }

    void Stove(Vector3 at)
    {
        var clay = Rgb.Parse("C8744C");
        shapes.Turned(at, [(0.15f, 0), (0.185f, 0.10f), (0.17f, 0.20f), (0.19f, 0.22f), (0.15f, 0.225f), (0.13f, 0.16f)], clay, sides: 16,
            ring: k => clay * (k == 5 ? 0.4f : k == 3 ? 1.2f : 0.75f + 0.06f * k));
        shapes.Shines = true;
        // The embers reach 0.135 at height 0.17, slightly into the inner wall, so no gap shows
        // around them.
        shapes.Turned(at, [(0.135f, 0.17f), (0, 0.185f)], Rgb.Parse("FF8A3A"));
        shapes.Shines = false;
        // The foot of the pot stands level with the rim at 0.225. Its radius of 0.104 is smaller
        // than the opening, which leaves a ring where the embers show.
        Pot(at + new Vector3(0, 0.225f, 0), 0.13f, Rgb.Parse("5A6270"));
        // This lamp lies 0.22 in front of the middle, outside the clay, whose widest radius is
        // 0.19.
        Lamps.Add(new Vector4(at + new Vector3(0, 0.12f, -0.22f), 0));
    }

    void Pot(Vector3 at, float r, Vector3 colour)
    {
        // All measures are multiples of r, so Stove and Kettle can share the shape. The shade
        // rises from 0.75 at the foot to 1.25 at the top of the lid.
        shapes.Turned(at, [(r * 0.8f, 0), (r, r * 0.35f), (r * 0.95f, r * 0.8f), (r * 1.04f, r * 0.84f), (r * 0.7f, r * 1.05f),
            (r * 0.12f, r * 1.12f)], colour, sides: 16, ring: k => colour * (0.75f + 0.1f * k));
        shapes.Ball(at + new Vector3(0, r * 1.2f, 0), new Vector3(r * 0.15f), Rgb.Parse("E8B84A"), 5, 8);
    }

    void Kettle(Vector3 at)
    {
        var copper = Rgb.Parse("E08A4E");
        Pot(at, 0.12f, copper);
        // The spout starts 0.10 from the middle, inside the body, which is about 0.119 wide there,
        // so the joint is hidden.
        shapes.Tube([at + new Vector3(0.10f, 0.05f, 0), at + new Vector3(0.17f, 0.08f, 0), at + new Vector3(0.20f, 0.14f, 0)], 0.026f, copper, endRadius: 0.014f);
        shapes.Tube([.. Enumerable.Range(0, 9).Select(i =>
            {
                var (sin, cos) = MathF.SinCos(i * MathF.PI / 8);
                return at + new Vector3(cos * 0.11f, 0.11f + sin * 0.14f, 0);
            })], 0.012f, Rgb.Parse("5A4438"));
        shapes.Turned(at + new Vector3(0.32f, 0, -0.08f), [(0.035f, 0), (0.05f, 0.07f), (0.042f, 0.068f), (0.03f, 0.03f)], Rgb.Parse("F4F0E4"));
    }

    /// <summary>Woven in two colours.</summary>
    void Mat(Vector3 at, Vector2 half)
    {
        const int columns = 12, rows = 8;
        string[] colours = ["F5D58A", "E8785A", "F5D58A", "4FB0A8"];
        for (int i = 0; i < columns; i++)
            for (int j = 0; j < rows; j++)
            {
                // Half holds half the width along x and half the depth along z. With halves of 0.6
                // and 0.4 each cell measures 0.1 by 0.1.
                float x0 = at.X - half.X + 2 * half.X * i / columns, z0 = at.Z - half.Y + 2 * half.Y * j / rows, w = 2 * half.X / columns,
                    d = 2 * half.Y / rows;
                bool border = i is 0 or columns - 1 || j is 0 or rows - 1;
                // One column on takes the next colour and one row on takes the third next, which
                // is one back, so the colours run in diagonals. Cell (1, 1) gives 4 % 4 = 0 and
                // cell (2, 1) gives 1.
                var c = border ? Rgb.Parse("D9483E") : Rgb.Parse(colours[(i + j * 3) % 4]);
                shapes.Quad(new(x0, at.Y + 0.012f, z0), new(x0 + w, at.Y + 0.012f, z0), new(x0 + w, at.Y + 0.012f, z0 + d),
                    new(x0, at.Y + 0.012f, z0 + d),
                    Vector3.UnitY, c * ((i + j) % 2 == 0 ? 1 : 0.9f));
            }
    }

    /// <summary>Asleep, curled up, chin on the tail.</summary>
    void Cat(Vector3 at)
    {
        Vector3 fur = Rgb.Parse("FF9E45"), pale = Rgb.Parse("FFF0DC"), stripe = Rgb.Parse("D9702A");
        // Curled: the back is the far side of a thick ring.
        shapes.Ball(at + new Vector3(0.03f, 0.060f, 0.03f), new Vector3(0.165f, 0.085f, 0.125f), fur, 9, 18);
        shapes.Ball(at + new Vector3(0.11f, 0.065f, -0.02f), new Vector3(0.105f, 0.085f, 0.105f), fur, 9, 16);
        for (int i = 0; i < 4; i++)
        {
            // Bow shrinks each stripe as the body narrows away from its middle at 0.03. The
            // distance x - 0.03 has to stay below 0.168, or the root has no value; here it reaches
            // 0.081 at most.
            float x = -0.045f + i * 0.052f, bow = MathF.Sqrt(1 - MathF.Pow((x - 0.03f) / 0.168f, 2));
            shapes.Tube([.. Enumerable.Range(0, 6).Select(k =>
            {
                var (sin, cos) = MathF.SinCos((0.12f + k / 5f * 0.42f) * MathF.PI);
                // The stripes follow the outline of the body, only 0.001 larger, so that they lie
                // on the fur.
                return at + new Vector3(x, 0.060f + sin * 0.086f * bow, 0.03f + cos * 0.126f * bow);
            })], 0.010f, stripe, endRadius: 0.003f, sides: 5);
        }
        // The tail leaves the rump and sweeps round the front to the angle -2.5, where its pale
        // tip ends beneath the muzzle. Head and tail have to move together.
        shapes.Tube([.. Enumerable.Range(0, 12).Select(k =>
            {
                var (sin, cos) = MathF.SinCos(0.1f - k / 11f * 2.6f);
                return at + new Vector3(0.03f + cos * 0.185f, 0.032f, sin * 0.150f);
            })], 0.034f, fur, endRadius: 0.024f, sides: 9, ring: k => k > 9 ? pale : k % 3 == 2 ? stripe : fur);
        Vector3 head = at + new Vector3(-0.115f, 0.092f, -0.035f);
        shapes.Ball(head, new Vector3(0.080f, 0.066f, 0.070f), fur, 9, 16);
        shapes.Ball(head + new Vector3(0, -0.016f, -0.045f), new Vector3(0.045f, 0.030f, 0.034f), pale, 6, 12);
        shapes.Ball(head + new Vector3(0, -0.002f, -0.078f), new Vector3(0.011f, 0.008f, 0.008f), Rgb.Parse("F0708A"), 4, 8);
        foreach (float s in new[] { -1f, 1f })
        {
            shapes.Turned(head + new Vector3(s * 0.048f, 0.036f, 0.004f), [(0.030f, 0), (0.020f, 0.034f), (0, 0.066f)], fur, sides: 7,
                ring: k => k == 2 ? stripe : fur);
            shapes.Tube([.. Enumerable.Range(0, 5).Select(k => head + new Vector3(s * (0.020f + 0.008f * k),
                0.022f - 0.006f * MathF.Sin(k / 4f * MathF.PI),
                -0.062f + 0.004f * k))], 0.0045f, Rgb.Parse("5A3020"), sides: 4); // closed eyes
        }
    }

    void FlowerPot(Vector3 at, Vector3 colour)
    {
        shapes.Turned(at, [(0.075f, 0), (0.105f, 0.13f), (0.115f, 0.135f), (0.115f, 0.165f), (0.08f, 0.16f)], Rgb.Parse("D8825A"));
        for (int i = 0; i < 16; i++)
        {
            // Steps of 2.4 are close to the golden angle, so the balls do not line up, and the
            // root spreads them evenly over the area. Distance grows from 0.03 to 0.103 while the
            // height falls from 0.26 to 0.194, which makes a dome.
            float a = i * 2.4f, d = 0.03f + 0.075f * MathF.Sqrt(i / 16f);
            Vector3 p = at + new Vector3(MathF.Cos(a) * d, 0.19f + 0.07f * (1 - i / 16f), MathF.Sin(a) * d);
            // Even balls are blossoms and odd ones leaves, eight of each.
            shapes.Ball(p, new Vector3(0.04f), i % 2 == 0 ? colour : Rgb.Parse("5CB04A"), 5, 8);
            if (i % 2 == 0)
                shapes.Ball(p + new Vector3(0, 0.033f, 0), new Vector3(0.013f), Rgb.Parse("FFE070"), 4, 6);
        }
    }

    /// <summary>Painted eyes, so that the canoe finds its way.</summary>
    void Eyes(Vector3 at)
    {
        // Here at.X is a distance from the middle line, mirrored to both sides. The discs shrink
        // from 0.080 to 0.055 and 0.030. Each lies 0.004 above the last, more than the 0.003 by
        // which a disc bulges, so the lower one never pokes through.
        foreach (float s in new[] { -1f, 1f })
            for (int i = 0; i < 3; i++)
                shapes.Turned(new Vector3(s * at.X, at.Y + 0.016f + 0.004f * i, at.Z - 0.015f * i), [(0.080f - 0.025f * i, 0), (0, 0.003f)],
                    Rgb.Parse(i == 0 ? "FFFFFF" : i == 1 ? "1E8FA8" : "12242E"), sides: 14);
    }

    void Outrigger(Vector3 colour)
    {
        // Half sets where the arm ends on the right and where both lashings sit, so it has to suit
        // the hull at that z. The far ends at x = -1.5 finish inside the float added below.
        foreach (var (z, y, half) in new[] { (1.62f, 1.17f, 0.64f), (2.50f, 1.35f, 0.50f) })
        {
            shapes.Tube([new(half, y, z), new(-0.2f, y + 0.03f, z), new(-0.8f, y - 0.04f, z), new(-1.15f, y - 0.28f, z + 0.02f),
                new(-1.4f, 0.55f, z + 0.03f),
                new(-1.5f, 0.14f, z + 0.04f)], 0.032f, Rgb.Parse("E8C48A"), true);
            foreach (float x in new[] { -half + 0.02f, half - 0.05f }) // tied to the rails
                for (int i = 0; i < 3; i++)
                    shapes.Tube([new(x - 0.02f + 0.03f * i, y + 0.036f, z - 0.05f), new(x - 0.02f + 0.03f * i, y + 0.046f, z),
                        new(x - 0.02f + 0.03f * i, y + 0.036f, z + 0.05f)], 0.013f, Rgb.Parse("E8604A"), sides: 5);
        }
        shapes.Tube([new(-1.5f, 0.12f, 0.4f), new(-1.5f, 0.10f, 2.7f), new(-1.5f, 0.16f, 3.15f), new(-1.5f, 0.30f, 3.42f)], 0.085f, colour,
            endRadius: 0.03f, sides: 10);
    }

    /// <summary>A mast with a real cloud tied to it.</summary>
    void CloudSail(Vector3 at)
    {
        const int rows = 12, columns = 8;
        // So low that it does not hide the float.
        const float foot = 0.24f, head = 0.8f, boom = 0.42f;
        Vector3 mast = Rgb.Parse("F0D8B4"), gold = Rgb.Parse("FFC84A");
        shapes.Tube([at, at + new Vector3(0, head + 0.06f, 0)], 0.022f, mast, true, endRadius: 0.014f);
        shapes.Ball(at + new Vector3(0, head + 0.08f, 0), new Vector3(0.028f), gold);
        Vector3[,] cloth = new Vector3[rows + 1, columns + 1], outward = new Vector3[rows + 1, columns + 1];
        for (int row = 0; row <= rows; row++)
            for (int column = 0; column <= columns; column++)
            {
                float up = row / (float)rows, across = column / (float)columns;
                // The cloth is flat at the mast, at its outer edge and along the head. At the foot
                // the second sine is still 0.45, so the bottom edge keeps a belly of about 0.04.
                float belly = MathF.Sin(across * MathF.PI) * MathF.Sin((0.15f + 0.85f * up) * MathF.PI);
                // The width shrinks from 0.42 at the foot to 0.32 halfway up and 0.013 at the
                // head. The factor 0.97 keeps the top row from falling together into one point.
                cloth[row, column] = at + new Vector3(-0.02f - across * boom * (1 - up * up * 0.97f), float.Lerp(foot, head, up), 0.09f * belly);
                outward[row, column] = new Vector3(0.3f - across, 0.9f, -0.8f);
            }
        shapes.Sheet(cloth, outward, (row, _) => Rgb.Mix(Rgb.Parse("FFFFFF"), Rgb.Parse("FF9CBC"), (row - 3f) / rows * 1.3f));
        // The cloth grows out of a cloud that lies along its boom.
        for (int i = 0; i < 6; i++)
        {
            // The middle puffs are the thickest and every second one is 0.012 larger, so the row
            // looks uneven.
            float radius = 0.05f + 0.03f * MathF.Sin((i + 0.5f) / 6 * MathF.PI) + 0.012f * (i % 2);
            var middle = at + new Vector3(-0.03f - i * boom / 5.5f, foot + 0.015f * (i % 2), -0.03f);
            shapes.Ball(middle, new Vector3(radius, radius * 0.8f, radius * 0.7f), Vector3.One, 8, 14);
        }
    }

    void Telescope(Vector3 at)
    {
        Vector3 brass = Rgb.Parse("F0C050"), head = at + new Vector3(0, 0.42f, 0);
        // The angles lie 2.1 apart, about a third of a turn, so the three legs spread evenly.
        foreach (float a in new[] { 0.5f, 2.6f, 4.7f })
            shapes.Tube([head, at + new Vector3(MathF.Cos(a) * 0.17f, 0, MathF.Sin(a) * 0.17f)], 0.017f, Rgb.Parse("7A5A44"));
        // Both tubes meet at the same point above the head of the stand, and the ring is centred
        // on that joint; move all three together.
        shapes.Tube([head + new Vector3(0.15f, -0.01f, -0.11f), head + new Vector3(0, 0.05f, 0.02f)], 0.034f, brass * 0.85f);
        shapes.Tube([head + new Vector3(0, 0.05f, 0.02f), head + new Vector3(-0.24f, 0.13f, 0.20f)], 0.048f, brass, endRadius: 0.058f, sides: 10);
        shapes.Ring(head + new Vector3(0, 0.05f, 0.02f), 0.03f, 0.024f, Rgb.Parse("FFE08A"), steps: 10);
    }

    /// <summary>Blown snow: a low mound with an uneven edge.</summary>
    void Snow(Vector3 at, Vector3 half)
    {
        const int rings = 6, sides = 28;
        Vector3[,] points = new Vector3[rings + 1, sides + 1], outward = new Vector3[rings + 1, sides + 1];
        for (int i = 0; i <= rings; i++)
            for (int s = 0; s <= sides; s++)
            {
                // The last column comes back to the angle of the first, and the noise is taken
                // from cosine and sine instead of the angle, so the mound closes without a seam.
                var (sin, cos) = MathF.SinCos(s * MathF.Tau / sides);
                float d = i / (float)rings, edge = 0.72f + 0.55f * Noise.At(cos * 2.2f + at.X * 9 + 20, sin * 3.5f + at.Z * 9);
                // The height follows a dome that falls to 0 at the rim, and 0.004 less sinks the
                // rim below the ground point. At d = 0 the noise is the same for every side, so
                // the innermost ring is a single point.
                float high = half.Y * MathF.Sqrt(MathF.Max(0, 1 - d * d)) * (0.65f + 0.7f * Noise.At(cos * d * 3 + at.X * 7, sin * d * 6 + 9));
                points[i, s] = at + new Vector3(cos * d * edge * half.X, high - 0.004f, sin * d * edge * half.Z);
                outward[i, s] = new Vector3(cos * d * 0.9f, 1.15f - d * 0.7f, sin * d * 0.9f);
            }
        shapes.Sheet(points, outward, (i, _) => Rgb.Mix(Rgb.Parse("FFFFFF"), Rgb.Parse("C2D8F2"), MathF.Pow(i / (float)rings, 3)));
    }

    /// <summary>Maple leaves that came down during the night.</summary>
    void Leaves(Vector3 at, Vector2 half)
    {
        string[] colours = ["E8482A", "F58A2A", "FFC23A", "D8382A"];
        // Reach of the ten outline points, as a share of the size: even places are tips and odd
        // ones notches.
        float[] lobes = [1, 0.42f, 0.85f, 0.40f, 0.62f, 0.30f, 0.62f, 0.40f, 0.85f, 0.42f];
        for (int i = 0; i < 11; i++)
        {
            float turn = i * 2.1f, size = 0.075f + 0.02f * (i % 3);
            // Two draws for each leaf, x before z, 22 in all. Heights of 0, 0.006 and 0.012 keep
            // overlapping leaves apart.
            var middle = at + new Vector3((shapes.Random.NextSingle() * 2 - 1) * half.X, 0.006f * (i % 3),
                (shapes.Random.NextSingle() * 2 - 1) * half.Y);
            Vector3 P(int k) => middle + new Vector3(MathF.Sin(turn + k * MathF.Tau / 10), 0,
                MathF.Cos(turn + k * MathF.Tau / 10)) * size * lobes[k % 10];
            for (int k = 0; k < 10; k++)
                shapes.Quad(middle + new Vector3(0, 0.012f, 0), P(k), P(k + 1), middle + new Vector3(0, 0.012f, 0), Vector3.UnitY,
                    Rgb.Parse(colours[i % 4]) * (k % 2 == 0 ? 1 : 0.9f));
        }
    }

    /// <summary>A reindeer hide: neck, four legs, a short tail.</summary>
    void Hide(Vector3 at)
    {
        Vector2[] half = [new(0, 0.50f), new(0.09f, 0.49f), new(0.11f, 0.36f), new(0.30f, 0.40f), new(0.36f, 0.31f), new(0.24f, 0.20f),
            new(0.25f, 0f),
            new(0.23f, -0.16f), new(0.34f, -0.30f), new(0.27f, -0.37f), new(0.14f, -0.28f), new(0.05f, -0.32f), new(0, -0.40f)];
        // Neck and tail lie on the middle line, so the mirrored half leaves them out; otherwise
        // they would appear twice. 13 + 11 points make 24, and rounding twice doubles them to 96.
        Vector2[] outline = [.. half, .. half[1..^1].Reverse().Select(p => new Vector2(-p.X, p.Y))];
        outline = Rounded(Rounded(outline));
        const int rings = 8;
        Vector3[,] fur = new Vector3[rings + 1, outline.Length + 1], outward = new Vector3[rings + 1, outline.Length + 1];
        for (int ring = 0; ring <= rings; ring++)
            for (int i = 0; i <= outline.Length; i++)
            {
                float share = ring / (float)rings;
                // Share draws the outline in towards the middle, ring by ring. The remainder gives
                // the extra last column the same point and noise as the first, so the hide closes.
                var point = outline[i % outline.Length] * share * (1 + 0.09f * (Noise.Corner(i % outline.Length, ring) - 0.5f));
                fur[ring, i] = at + new Vector3(point.Y * 1.15f, 0.008f + 0.035f * (1 - share * share), point.X * 1.1f);
                outward[ring, i] = new Vector3(point.Y, 1, point.X);
            }
        Vector3 back = Rgb.Parse("96643E"), belly = Rgb.Parse("FFF2DE");
        shapes.Sheet(fur, outward, (ring, i) =>
            Rgb.Mix(back, belly, MathF.Pow(ring / (float)rings, 2.5f) + 0.22f * (Noise.Corner(i % outline.Length, ring, 3) - 0.5f)));
    }

    /// <summary>Cuts every corner of a closed outline.</summary>
    static Vector2[] Rounded(Vector2[] outline) => [.. outline.SelectMany((point, i) =>
    {
        // Each edge gives way to the points at a quarter and three quarters of its length, so n
        // points become 2n: an edge from 0 to 4 keeps 1 and 3. The remainder joins the last point
        // to the first.
        var next = outline[(i + 1) % outline.Length];
        return new[] { Vector2.Lerp(point, next, 0.25f), Vector2.Lerp(point, next, 0.75f) };
    })];

    void Rack(Vector3 at)
    {
        var wood = Rgb.Parse("B08A68");
        foreach (float x in new[] { -0.24f, 0.24f })
            foreach (float z in new[] { -0.10f, 0.10f })
                shapes.Tube([at + new Vector3(x, 0, z), at + new Vector3(x, 0.62f, -z * 0.2f)], 0.018f, wood, true);
        shapes.Tube([at + new Vector3(-0.33f, 0.57f, 0), at + new Vector3(0.33f, 0.57f, 0)], 0.018f, wood, true);
        for (int i = 0; i < 5; i++) // stockfish, tails up
        {
            // A body reaches up to 0.51 and its tail from 0.505 to 0.555, just touching the pole,
            // whose underside is at 0.552.
            var p = at + new Vector3(-0.20f + 0.10f * i, 0.38f, 0);
            shapes.Ball(p, new Vector3(0.030f, 0.13f, 0.018f), Rgb.Parse(i % 2 == 0 ? "E8C8A0" : "D8AE84"), 6, 8);
            shapes.Ball(p + new Vector3(0, 0.15f, 0), new Vector3(0.034f, 0.025f, 0.008f), Rgb.Parse("C89468"), 4, 6);
        }
    }
}
