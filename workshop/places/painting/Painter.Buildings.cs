/*
 * Paints buildings and a few smaller things onto the shared canvas, in world units with y upwards.
 * A method that takes a Spot reads its place, colours, size and Far from it, and nearly all
 * measurements are fractions of the size, so that a picture scales as a whole. Opaque fills cover
 * what is already there, so the order of calls is the depth: what stands behind or is to be partly
 * hidden must come first. Box, Bend and Arc give outlines, Tone and Round give colours, and Lit is
 * called for windows and lamps. CurledRoof and Pennant are shared pieces that take plain numbers
 * instead of a Spot.
 */
namespace Workshop.Places;

sealed partial class Painter
{
    /// <summary>A house seen from its corner: a gable towards the light, a long wall beside it.</summary>
    void House(Spot s)
    {
        var r = s.Recipe;
        // The gable always takes 0.46 of the size, whatever the length. "long" must therefore stay
        // above 0.46, or xg passes x1 and no long wall is left; at 1 the wall gets the other 0.54.
        float w = s.Size * r.Number("long", 1), gable = s.Size * 0.46f, wall = s.Size * 0.40f, roof = s.Size * r.Number("steep", 0.42f),
            eave = s.Size * 0.07f;
        // From here y is the floor, not the ground: stilts lift it and everything measured from
        // it, while s.Y stays at the foot of the posts.
        float stilts = r.Number("stilts") * s.Size, y = s.Y + stilts, x0 = s.X - w / 2, x1 = s.X + w / 2, xg = x0 + gable, top = y + wall,
            snow = r.Number("snow");
        Vector3 lit = Tone(Rgb.Light(s.Colour, 0.18f), s.Far), shade = Tone(Rgb.Mix(s.Colour, Rgb.Dark(s.Colour, 0.6f), 0.42f), s.Far);
        Vector3 tiles = Tone(s.Second, s.Far), tilesDark = Tone(Rgb.Dark(s.Second, 0.5f), s.Far), wood = Tone("8A6248", s.Far);
        if (stilts > 0)
        {
            // Five posts at the quarters of the width. The platform comes after them and hides
            // their upper ends.
            for (int i = 0; i <= 4; i++)
                canvas.Fill(Box(x0 + w * i / 4 - s.Size * 0.018f, s.Y - 0.03f, x0 + w * i / 4 + s.Size * 0.018f, y), wood, Rgb.Dark(wood, 0.5f));
            canvas.Fill(Box(x0 - s.Size * 0.12f, y - s.Size * 0.05f, x1 + s.Size * 0.12f, y), Rgb.Light(wood, 0.25f), Rgb.Dark(wood, 0.3f));
        }
        // The chimney starts at the wall top and is painted before the roof, which hides its lower
        // part. The ridge lies at top + roof, so of 1.35 roof heights only the last 0.35 shows.
        if (r.Has("chimney"))
        {
            canvas.Fill(Box(x1 - w * 0.28f, top, x1 - w * 0.28f + s.Size * 0.11f, top + roof * 1.35f), Tone("B0705A", s.Far), Tone("7A4A40", s.Far));
            // The snow cap starts just below the chimney's top and juts out by 0.01 of the width
            // on both sides, so no gap opens between them.
            if (snow > 0)
                canvas.Fill(Box(x1 - w * 0.29f, top + roof * 1.33f, x1 - w * 0.27f + s.Size * 0.11f, top + roof * 1.45f), Tone("FFFFFF", s.Far));
        }
        canvas.Fill(Box(xg, y, x1, top), shade, Rgb.Dark(shade, 0.15f));
        Vector2 peak = new(x0 + gable / 2, top + roof * 0.92f);
        // Five corners, wall and triangle in one piece, so there is no seam where the gable
        // begins. The shared edge at xg lies over the end of the long wall.
        canvas.Fill([new(x0, y), new(xg, y), new(xg, top), peak, new(x0, top)], lit, Rgb.Dark(lit, 0.10f));
        // Five seams at the sixths of the wall height cross both walls in one go; a cover of 0.55
        // lets the different shades of the two walls show through.
        if (snow > 0 || r.Has("porch")) // logs
            for (int i = 1; i < 6; i++)
                canvas.Fill(Box(x0, y + wall * i / 6 - 0.004f, x1, y + wall * i / 6 + 0.002f), Rgb.Dark(shade, 0.6f), 0.55f);
        // Roof over the long wall, then the two slanting edges of the gable.
        float back = x1 + eave - gable * 0.30f;
        // Corners in order: ridge left, ridge right, eave right, eave left. The ridge ends 0.30 of
        // a gable short of the right eave, so the far edge slants too.
        Vector2[] slope = [peak + new Vector2(-eave * 0.3f, roof * 0.08f), new(back, peak.Y + roof * 0.08f), new(x1 + eave, top - eave * 0.5f),
            new(xg + eave * 0.7f, top - eave * 0.5f)];
        // Dividing by the roof height keeps the number of tile rows equal on every house: the sine
        // below runs through 27 radians, a little over four waves, between wall top and ridge.
        float rows = 9 / roof;
        // Brightness climbs from 0.45 at the wall top to 0.85 at the ridge, before the waves are
        // added. Snow switches off the rows but not the faint upright ripple.
        canvas.Fill(slope, (x, py) =>
            new Vector4(Rgb.Mix(tilesDark, Rgb.Light(tiles, 0.12f), 0.45f + 0.4f * (py - top) / roof
            + (snow > 0 ? 0 : 0.20f * MathF.Sin(py * rows * 3)) + 0.1f * MathF.Sin(x * 90 / (s.Size + 0.4f))), 1));
        // The same slope again, lifted by 0.035 of the size. It hides the tiles except for a
        // narrow strip along the eave, which makes the snow look thick.
        if (snow > 0)
            canvas.Fill(slope.Select(p => p + new Vector2(0, s.Size * 0.035f)).ToArray(), Tone("FFFFFF", s.Far), Tone("B4CCE8", s.Far));
        Vector3 edge = snow > 0 ? Tone("FFFFFF", s.Far) : Rgb.Light(tiles, 0.20f);
        float thick = s.Size * (snow > 0 ? 0.085f : 0.05f);
        // Runs from eave over peak to eave, and comes after slope and gable because it hides the
        // joint between them.
        canvas.Stroke([new(x0 - eave, top - eave * 0.7f), peak + new Vector2(0, roof * 0.06f), new(xg + eave * 0.7f, top - eave * 0.7f)], thick,
            thick, edge);
        // h is half a window's width, as the frames below show by reaching from wx - h to wx + h.
        float h = s.Size * 0.055f, mid = y + wall * 0.52f, halo = s.Size > 0.45f ? 4.5f : 3;
        Lit(x0 + gable * 0.5f, mid + wall * 0.1f, h, h * 1.15f, s.Far, halo);
        float room = x1 - xg;
        Lit(xg + room * 0.70f, mid, h, h * 1.1f, s.Far, halo);
        canvas.Fill(Box(xg + room * 0.30f - h, y, xg + room * 0.30f + h, y + wall * 0.68f), Tone("6A4634", s.Far));
        // Small houses end here, so they also go without the railing and flowers further down,
        // even on stilts.
        if (s.Size < 0.3f)
            return;
        // Frames and a cross make a window out of a square.
        var frame = Tone("FFF6E4", s.Far);
        // These two middles repeat the ones given to Lit above; move a window in both places, or
        // its frame stays behind.
        foreach (var (wx, wy) in new[] { (x0 + gable * 0.5f, mid + wall * 0.1f), (xg + room * 0.70f, mid) })
        {
            canvas.Fill(Box(wx - h * 0.10f, wy - h, wx + h * 0.10f, wy + h), frame);
            canvas.Fill(Box(wx - h, wy - h * 0.08f, wx + h, wy + h * 0.08f), frame);
            canvas.Fill(Box(wx - h * 1.3f, wy - h * 1.4f, wx + h * 1.3f, wy - h * 1.1f), frame);
        }
        if (stilts > 0) // railing, flowers, and a lamp beside the door
        {
            // The handrail lies between 0.28 and 0.32 of the wall height, and the bars end at 0.3,
            // inside it.
            canvas.Fill(Box(x0 - s.Size * 0.12f, y + wall * 0.28f, x1 + s.Size * 0.12f, y + wall * 0.32f), Rgb.Light(wood, 0.3f));
            for (float u = -0.1f; u <= 1.1f; u += 0.1f)
                canvas.Fill(Box(x0 + w * u - 0.005f, y, x0 + w * u + 0.005f, y + wall * 0.3f), Rgb.Light(wood, 0.2f));
            // Flowers at 0.10, 0.36, 0.62 and 0.88 of the width, in two colours by turns. The test
            // for snow in the loop's condition leaves them all out in winter.
            for (int i = 0; i < 4 && snow <= 0; i++)
                Dab(x0 + w * (0.1f + 0.26f * i), y + wall * 0.36f, s.Size * 0.035f, Tone(i % 2 == 0 ? "FF7AA8" : "FFD45A", s.Far),
                    Tone("4A8A44", s.Far), 0.8f);
        }
    }

    /// <summary>Sits on a roof ridge with its tail down and watches the float.</summary>
    void Monkey(Spot s)
    {
        // s.Y is the seat, not the lowest point: the head reaches 0.94 of the size above it, while
        // the tail's path ends 0.62 below. The tail is painted first so that the body covers its
        // root.
        float h = s.Size;
        Vector3 fur = Tone(s.Colour, s.Far), dark = Tone(Rgb.Dark(s.Colour, 0.5f), s.Far), face = Tone("F6CFA4", s.Far);
        canvas.Stroke(Bend(new(s.X - h * 0.16f, s.Y + h * 0.12f), new(s.X - h * 0.62f, s.Y - h * 0.1f), new(s.X - h * 0.40f, s.Y - h * 0.62f)),
            h * 0.07f, h * 0.05f, dark);
        canvas.Disc(s.X, s.Y + h * 0.26f, h * 0.22f, fur, 1, 1.35f);
        canvas.Disc(s.X + h * 0.04f, s.Y + h * 0.22f, h * 0.12f, Rgb.Mix(fur, face, 0.6f), 1, 1.4f);
        // Arms and ears come before the head. An ear's middle lies 0.20 from the axis, just the
        // head's radius, so the head hides its inner half.
        foreach (float k in new[] { -1f, 1f })
        {
            canvas.Stroke([new(s.X + k * h * 0.15f, s.Y + h * 0.42f), new(s.X + k * h * 0.27f, s.Y + h * 0.2f),
                new(s.X + k * h * 0.14f, s.Y + h * 0.04f)], h * 0.09f, h * 0.07f, dark);
            canvas.Disc(s.X + k * h * 0.20f, s.Y + h * 0.74f, h * 0.08f, face);
        }
        canvas.Disc(s.X, s.Y + h * 0.74f, h * 0.20f, fur);
        canvas.Disc(s.X, s.Y + h * 0.70f, h * 0.14f, face, 1, 0.85f);
        foreach (float k in new[] { -1f, 1f })
            canvas.Disc(s.X + k * h * 0.06f, s.Y + h * 0.74f, h * 0.028f, Tone("201812", s.Far));
    }

    /// <summary>A roof whose corners curl up, as on pagodas and gates.</summary>
    void CurledRoof(float x, float y, float half, float high, Vector3 colour, float far)
    {
        Vector3 light = Tone(Rgb.Light(colour, 0.28f), far), dark = Tone(Rgb.Dark(colour, 0.45f), far);
        // y is the middle of the eave. The tips stand 0.28 of the height above it, and the ridge
        // is flat over the middle 0.30 of the width.
        Vector2 leftTip = new(x - half, y + high * 0.28f), rightTip = new(x + half, y + high * 0.28f), ridgeL = new(x - half * 0.30f, y + high),
            ridgeR = new(x + half * 0.30f, y + high);
        // One round: up the left side, along the ridge by the straight edge from ridgeL to ridgeR,
        // down the right side, and back along the eave. Each curve must start where the last one
        // ended, or the shape gets a cut.
        var outline = Bend(leftTip, new(x - half * 0.5f, y + high * 0.25f), ridgeL, 8)
            .Concat(Bend(ridgeR, new(x + half * 0.5f, y + high * 0.25f), rightTip, 8))
            .Concat(Bend(rightTip, new(x + half * 0.7f, y - high * 0.02f), new(x, y), 8))
            .Concat(Bend(new(x, y), new(x - half * 0.7f, y - high * 0.02f), leftTip, 8)).ToArray();
        // The sine makes about eleven ribs over the full width, whatever the roof's size. The last
        // term brightens the right side and darkens the left when toLight.X is positive, and the
        // reverse when it is negative.
        canvas.Fill(outline, (px, py) =>
            new Vector4(Rgb.Mix(dark, light, 0.30f + (py - y) / high * 0.5f + 0.16f * MathF.Sin(px * 34 / half) + (px - x) / half * toLight.X * 0.4f), 1));
        // Both rims repeat the eave curves of the outline, so a change to those control points has
        // to be made here as well.
        canvas.Stroke(Bend(leftTip, new(x - half * 0.7f, y - high * 0.02f), new(x, y), 8), high * 0.09f, high * 0.09f, light);
        canvas.Stroke(Bend(new(x, y), new(x + half * 0.7f, y - high * 0.02f), rightTip, 8), high * 0.09f, high * 0.09f, light);
    }

    /// <summary>
    /// Builds from the ground up: each floor's wall starts 0.02 below its own level and is painted
    /// over the ridge of the roof beneath, which reaches 1.07 steps high.
    /// </summary>
    void Pagoda(Spot s)
    {
        var roof = s.Recipe.Has("roof") ? s.Second : Rgb.Parse("4A5A6A");
        int floors = s.Size > 0.6f ? 5 : 3;
        // The floors share 0.84 of the size; the rest is left for the spire.
        float y = s.Y, step = s.Size * 0.84f / floors;
        for (int i = 0; i < floors; i++, y += step)
        {
            // The factor 5 / floors spreads the narrowing over the floors there are: the top
            // half-width is 0.079 of the size with five floors and 0.088 with three.
            float half = s.Size * (0.135f - 0.014f * i * 5 / floors);
            canvas.Fill(Box(s.X - half, y - 0.02f, s.X + half, y + step * 0.62f), Round(s.X, half, s.Colour, s.Far));
            foreach (float u in new[] { -0.5f, 0f, 0.5f })
                Lit(s.X + u * half, y + step * 0.30f, half * 0.13f, step * 0.16f, s.Far, 4);
            canvas.Fill(Box(s.X - half * 1.1f, y - step * 0.02f, s.X + half * 1.1f, y + step * 0.06f), Tone("C8503C", s.Far));
            CurledRoof(s.X, y + step * 0.55f, half * 1.75f, step * 0.52f, roof, s.Far);
        }
        // The loop has left y one step above the last floor, at 0.84 of the size. The spire starts
        // there, below the tip of the last roof, so it does not float.
        canvas.Stroke([new(s.X, y + step * 0.02f), new(s.X, s.Y + s.Size)], s.Size * 0.022f, 0.004f, Tone("E8B84A", s.Far));
    }

    /// <summary>
    /// Works from the rock up to the dome and lights the lamp last, so that its glow falls on the
    /// finished tower. Widths are half-widths: foot at the bottom of the shaft, head at its top.
    /// </summary>
    void Lighthouse(Spot s)
    {
        float h = s.Size, foot = h * 0.105f, head = h * 0.068f;
        canvas.Fill([new(s.X - foot * 1.25f, s.Y - 0.05f), new(s.X + foot * 1.25f, s.Y - 0.05f), new(s.X + foot * 1.12f, s.Y + h * 0.05f),
            new(s.X - foot * 1.12f, s.Y + h * 0.05f)], Round(s.X, foot * 1.2f, Rgb.Parse("B8A898"), s.Far));
        Paint white = Round(s.X, foot, s.Colour, s.Far), red = Round(s.X, foot, Rgb.Parse("D8402E"), s.Far);
        canvas.Fill([new(s.X - foot, s.Y + h * 0.04f), new(s.X + foot, s.Y + h * 0.04f), new(s.X + head, s.Y + h * 0.78f),
            new(s.X - head, s.Y + h * 0.78f)], (x, y) =>
        {
            float bow = (1 - MathF.Pow((x - s.X) / foot, 2)) * 0.012f * h; // stripes sag, because the tower is round and we stand below
            // A stripe is h / 6.7 high and even numbers are red. The shaft covers 0.04 to 0.78 of
            // the height, which gives the numbers 0 to 5: red at the bottom, white at the top.
            return MathF.Floor((y - s.Y + bow) / h * 6.7f) % 2 == 0 ? red(x, y) : white(x, y);
        });
        canvas.Fill(Box(s.X - head * 1.5f, s.Y + h * 0.775f, s.X + head * 1.5f, s.Y + h * 0.80f),
            Round(s.X, head * 1.5f, Rgb.Parse("3A4A66"), s.Far));
        // The last bar belongs at 1.4; the limit of 1.5 keeps rounding in the repeated sum from
        // dropping it.
        for (float u = -1.4f; u <= 1.5f; u += 0.35f)
            canvas.Fill(Box(s.X + u * head - 0.004f, s.Y + h * 0.80f, s.X + u * head + 0.004f, s.Y + h * 0.835f), Tone("F4F4F0", s.Far));
        // The glass keeps at least a quarter of the warm colour by day and takes more as the lamps
        // come up.
        canvas.Fill(Box(s.X - head * 0.8f, s.Y + h * 0.80f, s.X + head * 0.8f, s.Y + h * 0.89f), Rgb.Mix(Tone("A8D0E0", s.Far), Rgb.Parse("FFF0B0"),
            MathF.Max(0.25f, mood.Lamps)));
        foreach (float u in new[] { -0.8f, -0.27f, 0.27f, 0.8f })
            canvas.Fill(Box(s.X + u * head - 0.005f, s.Y + h * 0.80f, s.X + u * head + 0.005f, s.Y + h * 0.89f), Tone("3A4A66", s.Far));
        canvas.Fill([.. Bend(new(s.X - head * 1.05f, s.Y + h * 0.885f), new(s.X - head * 0.5f, s.Y + h * 0.965f), new(s.X, s.Y + h * 0.975f)),
            .. Bend(new(s.X, s.Y + h * 0.975f), new(s.X + head * 0.5f, s.Y + h * 0.965f), new(s.X + head * 1.05f, s.Y + h * 0.885f))],
            Round(s.X, head, Rgb.Parse("C83A2C"), s.Far));
        canvas.Disc(s.X, s.Y + h * 0.985f, h * 0.012f, Tone("E8B84A", s.Far));
        canvas.Fill(Box(s.X - foot * 0.22f, s.Y + h * 0.05f, s.X + foot * 0.22f, s.Y + h * 0.13f), Tone("3A4A66", s.Far));
        for (int i = 0; i < 3; i++)
            Lit(s.X, s.Y + h * (0.26f + 0.18f * i), h * 0.011f, h * 0.02f, s.Far, 3);
        // The glow grows with the lamps, but the disc is opaque as soon as they pass 0.3. Neither
        // colour goes through Tone.
        if (mood.Lamps > 0.3f)
        {
            canvas.Glow(s.X, s.Y + h * 0.845f, h * 0.55f, Rgb.Parse("FFE49A"), 0.75f * mood.Lamps, 2.6f);
            canvas.Disc(s.X, s.Y + h * 0.845f, head * 0.55f, Rgb.Parse("FFFBE0"));
        }
    }

    /// <summary>Three arches of old stone. Their feet stand in the water, so that the mirror closes them to circles.</summary>
    void Bridge(Spot s)
    {
        // The place comes from "span" alone: s.X and s.Y are not read, and the water is taken to
        // be at y = 0.
        Vector2 span = s.Recipe.Range("span");
        // Arch middles lie one bay apart. With a length of 6.5 a bay is 2, the radii below are
        // 0.77, 0.86 and 0.77, and each inner pier is 0.37 wide. The middle arch rises to 0.132 of
        // the length, so h must stay well above that for stone to remain over it.
        float length = span.Y - span.X, h = s.Size, bay = length / 3.25f, shift = 7;
        // A flat parabola: 0.80 h at both ends and 1.04 h in the middle. Everything that lies on
        // the bridge asks here for its height.
        float Deck(float x)
        {
            float u = (x - span.X) / length * 2 - 1;
            return h * (0.80f + 0.24f * (1 - u * u));
        }
        // Wall and arches are one outline: along the deck to the right, down, then back to the
        // left under the three arches. The openings are thus outside the shape, and what was
        // painted behind shows through them.
        var outline = new List<Vector2> { new(span.X, -0.03f) };
        for (int i = 0; i <= 24; i++)
        {
            float x = span.X + length * i / 24;
            outline.Add(new Vector2(x, Deck(x)));
        }
        outline.Add(new Vector2(span.Y, -0.03f));
        float[] radius = [bay * 0.385f, bay * 0.43f, bay * 0.385f];
        // From right to left, since the outline comes back that way; each arc likewise starts at
        // its right foot. Another order would make the outline cross itself.
        var centres = new[] { 1, 0, -1 }.Select(i => (span.X + span.Y) / 2 + i * bay).ToArray();
        for (int i = 0; i < 3; i++)
        {
            outline.Add(new Vector2(centres[i] + radius[i], -0.03f));
            outline.AddRange(Arc(centres[i], 0, radius[i], radius[i], 0, 180, 26));
            outline.Add(new Vector2(centres[i] - radius[i], -0.03f));
        }
        Vector3 light = Tone(Rgb.Light(s.Colour, 0.3f), s.Far), dark = Tone(Rgb.Dark(s.Colour, 0.55f), s.Far), moss = Tone("8A9A48", s.Far),
            deepMoss = Tone("55682E", s.Far);
        canvas.Fill(outline.ToArray(), (x, y) =>
        {
            // Courses are 0.085 high, stones 0.17 long, and each course is shifted by half a
            // stone. At x = 0.20, y = 0.10 the row is 1 and the stone 1, with jx = 0.68 and jy =
            // 0.18: inside the stone, not in a joint.
            float row = MathF.Floor(y / 0.085f), stone = MathF.Floor(x / 0.17f + row * 0.5f);
            float jx = x / 0.17f + row * 0.5f - stone, jy = y / 0.085f - row;
            bool joint = jx < 0.06f || jy < 0.1f;
            // The first noise is asked by stone and row number, so a whole stone gets one shade;
            // the second changes within it.
            float lit = 0.42f + (Noise.At(stone * 7.7f, row * 5.3f) - 0.5f) * 0.75f + (Rough.Layers(x * 9, y * 9, 3) - 0.5f) * 0.8f + y / h * 0.18f;
            var c = Rgb.Mix(dark, light, joint ? lit - 0.3f : lit);
            for (int i = 0; i < 3; i++) // wedge stones around each arch
            {
                // d is the distance outside the arch. Up to 0.115 the wedges replace the courses,
                // and the last 0.015 is a dark joint around them.
                float dx = x - centres[i], d = MathF.Sqrt(dx * dx + y * y) - radius[i];
                if (d > 0.115f)
                    continue;
                // Fifteen wedges to the half circle, 12 degrees each; the first tenth of each is
                // joint.
                float a = MathF.Atan2(y, dx) * 15 / MathF.PI, wedge = MathF.Floor(a);
                c = Rgb.Mix(dark, Rgb.Light(light, 0.15f), a - wedge < 0.1f || d > 0.10f ? 0.15f : 0.62f + (Noise.At(wedge * 3.1f, i) - 0.5f) * 0.5f);
            }
            float green = Rough.Layers(x * 3.3f + shift, y * 3.3f, 4) + Noise.Edge(0.2f, 0, y) * 0.3f + Noise.Edge(Deck(x) - 0.22f, Deck(x),
                y) * 0.16f;
            // Moss takes its shade from the same lit, so stones can still be told apart beneath
            // it, and the factor 0.85 holds back its full cover.
            return new Vector4(Rgb.Mix(c, Rgb.Mix(deepMoss, moss, lit + 0.2f), Noise.Edge(0.56f, 0.70f, green) * 0.85f), 1);
        });
        for (int i = 0; i < 3; i++) // the dark inner side of each arch gives it depth
            canvas.Stroke(Arc(centres[i] - 0.025f, 0, radius[i] - 0.02f, radius[i] - 0.02f, 62, 180, 20), 0.05f, 0.075f, Rgb.Dark(dark, 0.5f));
        // The same 25 places as the deck in the outline, so the strokes follow its straight pieces
        // exactly and leave no gaps.
        var wall = Enumerable.Range(0, 25).Select(i => new Vector2(span.X + length * i / 24, Deck(span.X + length * i / 24))).ToArray();
        canvas.Stroke(wall.Select(p => p + new Vector2(0, 0.07f)).ToArray(), 0.15f, 0.15f, Rgb.Mix(dark, light, 0.62f));
        canvas.Stroke(wall.Select(p => p + new Vector2(0, 0.15f)).ToArray(), 0.04f, 0.04f, Rgb.Light(light, 0.2f));
        canvas.Stroke(wall, 0.03f, 0.03f, Rgb.Dark(dark, 0.2f));
        for (int i = 0; i < 9; i++) // posts, every second with a lamp
        {
            // Posts stand in the middle of nine equal parts, so none sits on an end; lamps fall on
            // numbers 0, 2, 4, 6 and 8, the outermost included.
            float x = span.X + length * (i + 0.5f) / 9, y = Deck(x);
            canvas.Fill(Box(x - 0.035f, y, x + 0.035f, y + 0.22f), light, dark);
            if (i % 2 == 0)
                Lit(x, y + 0.265f, 0.026f, 0.032f, s.Far, 6);
        }
        for (int i = 0; i < 30; i++) // creepers over the edge
        {
            // Painted last, over parapet and posts, from 0.12 below the deck to 0.10 above it.
            float x = Between(span.X, span.Y), k = Between(0.03f, 0.06f);
            Dab(x, Deck(x) - Between(-0.1f, 0.12f), k, i % 3 == 0 ? Tone("F0A03C", s.Far) : moss, deepMoss, 0.7f);
        }
    }

    /// <summary>
    /// Hangs between the two ends of "span" at height s.Y; s.X is not read.
    /// </summary>
    void HangingBridge(Spot s)
    {
        Vector2 span = s.Recipe.Range("span");
        Vector2 a = new(span.X, s.Y), b = new(span.Y, s.Y), mid = new((span.X + span.Y) / 2, s.Y - s.Size * 2.4f);
        var rope = Bend(a, mid, b, 16);
        // A copy of the rope, point for point, which lets the uprights below join the two by
        // index.
        var rail = rope.Select(p => p + new Vector2(0, s.Size * 1.3f)).ToArray();
        canvas.Stroke(rope, s.Size * 0.35f, s.Size * 0.35f, Tone(s.Colour, s.Far));
        canvas.Stroke(rail, s.Size * 0.14f, s.Size * 0.14f, Tone(Rgb.Light(s.Colour, 0.4f), s.Far));
        for (int i = 0; i < rope.Length; i++)
            canvas.Stroke([rope[i], rail[i]], s.Size * 0.09f, s.Size * 0.09f, Tone(Rgb.Light(s.Colour, 0.3f), s.Far));
    }

    /// <summary>A white wall with a round door. Its foot stands in the water: the mirror makes two moons of it.</summary>
    void MoonGate(Spot s)
    {
        float h = s.Size, ring = h * 0.41f, hole = h * 0.305f, cy = s.Y + h * 0.40f;
        Vector3 dark = Tone("9A88C0", s.Far), light = Tone(s.Colour, s.Far);
        canvas.Fill(Box(s.X - h * 0.50f, s.Y - 0.03f, s.X + h * 0.50f, s.Y + h * 0.08f), Tone("EFE4EA", s.Far), Tone("B4A4C4", s.Far));
        // The inner circle runs against the outer one. Fill counts turns, so the hole gets 1 - 1 =
        // 0 and stays open; with both the same way it would count 2 and be painted shut.
        canvas.Fill([.. Arc(s.X, cy, ring, ring, 0, 360, 48), .. Arc(s.X, cy, hole, hole, 360, 0, 48)], (x, y) =>
        {
            float d = Vector2.Distance(new(x, y), new(s.X, cy)), a = MathF.Atan2(y - cy, x - s.X);
            float lit = 0.62f + (y - cy) / ring * 0.22f + (x - s.X) / ring * toLight.X * 0.35f - Noise.Edge(hole * 1.06f, hole, d) * 0.5f;
            // A joint every 15 degrees. The angle runs from -12 to 12 in these units, both whole
            // numbers, so the pattern meets itself on the left side.
            if (MathF.Abs(a * 12 / MathF.PI - MathF.Round(a * 12 / MathF.PI)) < 0.03f)
                lit -= 0.18f;
            return new Vector4(Rgb.Mix(dark, light, lit + (Rough.Layers(x * 7, y * 7, 3) - 0.5f) * 0.3f), 1);
        });
        // Lies over the rim of the hole and hides the edge of the stone.
        canvas.Stroke(Arc(s.X, cy, hole * 1.01f, hole * 1.01f, 0, 360, 48), h * 0.016f, h * 0.016f, Tone("E8C06A", s.Far));
        canvas.Fill(Box(s.X - h * 0.17f, cy + ring * 0.86f, s.X + h * 0.17f, cy + ring * 1.04f), light, dark);
        CurledRoof(s.X, cy + ring * 0.82f, h * 0.40f, h * 0.21f, s.Second, s.Far);
        foreach (float side in new[] { -1f, 1f })
        {
            CurledRoof(s.X + side * h * 0.46f, s.Y + h * 0.30f, h * 0.13f, h * 0.09f, s.Second, s.Far);
            canvas.Fill(Box(s.X + side * h * 0.46f - h * 0.06f, s.Y, s.X + side * h * 0.46f + h * 0.06f, s.Y + h * 0.30f),
                Round(s.X + side * h * 0.46f, h * 0.06f, s.Colour, s.Far));
            Lit(s.X + side * h * 0.46f, s.Y + h * 0.2f, h * 0.018f, h * 0.028f, s.Far, 7);
        }
    }

    /// <summary>The judges' drum: round, with galleries and pennants in the wind.</summary>
    void Tower(Spot s)
    {
        float h = s.Size, half = h * 0.15f;
        canvas.Fill(Box(s.X - half * 1.15f, s.Y - 0.03f, s.X + half * 1.15f, s.Y + h * 0.09f), Round(s.X, half * 1.15f, Rgb.Parse("8E9494"), s.Far));
        for (int i = 0; i < 3; i++)
        {
            // Each storey is a tenth of the base width narrower, and they start 0.21 apart though
            // only 0.20 high.
            float k = half * (1 - 0.10f * i), y = s.Y + h * (0.09f + 0.21f * i);
            canvas.Fill(Box(s.X - k, y, s.X + k, y + h * 0.20f), Round(s.X, k, i == 1 ? Rgb.Parse("2F8F94") : s.Colour, s.Far));
            for (int v = -2; v <= 2; v++)
                Lit(s.X + v * k * 0.36f, y + h * 0.11f, h * 0.011f, h * 0.028f, s.Far, 4);
            // The gallery reaches from 0.185 to 0.215 and so closes the gap of 0.01 below the next
            // storey.
            canvas.Fill(Box(s.X - k * 1.18f, y + h * 0.185f, s.X + k * 1.18f, y + h * 0.215f), Round(s.X, k * 1.18f, Rgb.Parse("D9A04A"), s.Far));
        }
        CurledRoof(s.X, s.Y + h * 0.715f, half * 1.3f, h * 0.13f, Rgb.Parse("D9483A"), s.Far);
        canvas.Stroke([new(s.X, s.Y + h * 0.83f), new(s.X, s.Y + h)], 0.018f, 0.012f, Tone("F0E8D8", s.Far));
        string[] colours = ["FFC83A", "F0583A", "3AB8C8", "FFFFFF"];
        Pennant(s.X, s.Y + h, h * 0.24f, h * 0.075f, colours[0], s.Far);
        foreach (float side in new[] { -1f, 1f }) // a line of flags down to the water
            for (int i = 0; i < 8; i++)
            {
                // A straight fall from 0.84 to 0.14 of the height, less a sag that is strongest in
                // the middle: the fourth flag, t = 0.44, hangs at 0.42 instead of 0.53.
                float t = (i + 0.5f) / 8, x = s.X + side * (half * 0.3f + h * 0.42f * t),
                    y = s.Y + h * (0.84f - 0.70f * t - 0.12f * MathF.Sin(t * MathF.PI));
                canvas.Fill([new(x - h * 0.017f, y), new(x + h * 0.017f, y), new(x + h * 0.006f, y - h * 0.05f)], Tone(colours[i % 4], s.Far));
            }
    }

    /// <summary>
    /// The point given is the upper corner at the pole. The wave is multiplied by t, so that end
    /// stays fixed and the flutter grows towards the tip.
    /// </summary>
    void Pennant(float x, float y, float length, float high, string colour, float far)
    {
        var top = new List<Vector2>();
        var low = new List<Vector2>();
        for (int i = 0; i <= 8; i++)
        {
            float t = i / 8f, wave = MathF.Sin(t * 7) * high * 0.22f * t;
            top.Add(new Vector2(x + t * length, y + wave));
            // Put in at the front, so the lower edge runs back from tip to pole and the outline
            // does not cross itself. The tip keeps 0.15 of the height.
            low.Insert(0, new Vector2(x + t * length, y - high * (1 - t * 0.85f) + wave));
        }
        canvas.Fill([.. top, .. low], Tone(colour, far));
    }

    void StoneLantern(Spot s)
    {
        float h = s.Size;
        // Each part passes its own half-width, so the rounding fits that part and not the widest
        // one.
        Paint stone(float half) => Round(s.X, half, s.Colour, s.Far);
        canvas.Fill(Box(s.X - h * 0.13f, s.Y - 0.02f, s.X + h * 0.13f, s.Y + h * 0.09f), stone(h * 0.13f));
        canvas.Fill(Box(s.X - h * 0.055f, s.Y + h * 0.08f, s.X + h * 0.055f, s.Y + h * 0.48f), stone(h * 0.055f));
        canvas.Fill([new(s.X - h * 0.07f, s.Y + h * 0.46f), new(s.X + h * 0.07f, s.Y + h * 0.46f), new(s.X + h * 0.15f, s.Y + h * 0.54f),
            new(s.X - h * 0.15f, s.Y + h * 0.54f)], stone(h * 0.15f));
        canvas.Fill(Box(s.X - h * 0.11f, s.Y + h * 0.54f, s.X + h * 0.11f, s.Y + h * 0.74f), stone(h * 0.11f));
        Lit(s.X, s.Y + h * 0.64f, h * 0.062f, h * 0.07f, s.Far, 4.2f);
        CurledRoof(s.X, s.Y + h * 0.73f, h * 0.24f, h * 0.15f, Rgb.Dark(s.Colour, 0.2f), s.Far);
        canvas.Disc(s.X, s.Y + h * 0.91f, h * 0.035f, Tone(s.Colour, s.Far));
    }

    /// <summary>A mill wheel, drawn round its middle so that the game can turn it.</summary>
    void Wheel(Spot s)
    {
        // The paddles reach a little past r, to about 1.05 r or 0.49 of the size, so the wheel
        // stays within half its size of the middle at any angle.
        float r = s.Size * 0.46f, cy = s.Y + r;
        Vector3 wood = Tone(s.Colour, s.Far), light = Tone(Rgb.Light(s.Colour, 0.35f), s.Far), dark = Tone(Rgb.Dark(s.Colour, 0.5f), s.Far);
        for (int i = 0; i < 12; i++)
        {
            float a = i * MathF.Tau / 12;
            // side is way turned a quarter to the left. Each paddle leans along it by the same
            // amount, so all of them tilt the same way round.
            Vector2 way = new(MathF.Cos(a), MathF.Sin(a)), side = new(-way.Y, way.X), mid = new(s.X, cy);
            canvas.Stroke([mid, mid + way * r * 0.9f], r * 0.07f, r * 0.07f, i % 2 == 0 ? wood : dark);
            canvas.Stroke([mid + way * r * 0.86f - side * r * 0.13f, mid + way * r + side * r * 0.13f], r * 0.11f, r * 0.11f, light);
        }
        // The rings go over spokes and paddle roots, and the hub comes last to hide where the
        // twelve spokes meet.
        canvas.Stroke(Arc(s.X, cy, r * 0.86f, r * 0.86f, 0, 360, 40), r * 0.09f, r * 0.09f, wood);
        canvas.Stroke(Arc(s.X, cy, r * 0.62f, r * 0.62f, 0, 360, 40), r * 0.05f, r * 0.05f, light);
        canvas.Disc(s.X, cy, r * 0.13f, light);
    }
}
