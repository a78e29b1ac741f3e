/*
 * Paints trees, water plants and coral on the shared canvas, one plant for each Spot, with X and Y
 * at the foot or the middle and lengths mostly in fractions of Size. Stems are strokes, while
 * foliage is made of dabs, discs or filled outlines; Palm and Fern share Frond, and BigLeaves ends
 * with Blossom. Parts are painted from back to front, so the order of the loops is part of the
 * picture. The shared random gives each plant its own form and must be drawn in the same order to
 * repeat it. The land plants pass Far to Tone, but BigLeaves, the lotus and the coral pass 0.
 */
namespace Workshop.Places;

sealed partial class Painter
{
    /// <summary>A round tree: dark tufts behind, lighter ones towards the sun.</summary>
    void Tree(Spot s)
    {
        float h = s.Size, spread = s.Recipe.Number("spread", 0.8f), trunk = s.Recipe.Number("trunk", 0.10f);
        // Other painters plant trees with their own recipe, as FloatingRock does; numbers of the
        // same name in it must not shape the tree.
        if (s.Recipe.Name != "tree")
            (spread, trunk) = (0.8f, 0.10f);
        var bark = Tone("6E5C4A", s.Far);
        // Here trunk only chooses the form, since the seven stems have a fixed width. They stand
        // wide at the foot, are drawn together low down and part again above. Adding 7 to i keeps
        // the remainder positive, so the bark takes three shades in turn.
        if (trunk > 0.2f) // a giant: several roots and stems that run together
            for (int i = -3; i <= 3; i++)
                canvas.Stroke(Bend(new(s.X + i * h * 0.085f, s.Y - 0.03f), new(s.X + i * h * 0.02f, s.Y + h * 0.15f),
                    new(s.X + i * h * 0.075f, s.Y + h * 0.62f)),
                    h * 0.075f, h * 0.03f, Rgb.Mix(bark, Tone("C8A480", s.Far), 0.15f + 0.1f * ((i + 7) % 3)));
        else
            canvas.Stroke([new(s.X, s.Y - 0.02f), new(s.X + h * 0.01f, s.Y + h * 0.5f)], h * trunk, h * trunk * 0.6f, bark);
        // Small trees get fewer but relatively larger tufts, so the crown stays closed: a height
        // of 1.2 gives 64 tufts of 0.156, a height of 0.5 gives 12 of 0.125.
        int tufts = h > 1 ? 64 : h > 0.6f ? 26 : 12;
        float size = h * (h > 1 ? 0.13f : h > 0.6f ? 0.19f : 0.25f);
        for (int i = 0; i < tufts; i++)
        {
            // The square root spreads the tufts evenly over the disc; without it they would crowd
            // in the middle. As k grows, they draw in by up to 30 percent and move up and towards
            // the light.
            float k = i / (float)tufts, a = Between(0, MathF.Tau), d = MathF.Sqrt(random.NextSingle()) * (1 - k * 0.3f);
            float x = s.X + MathF.Cos(a) * d * h * 0.36f * spread + toLight.X * k * h * 0.07f;
            float y = s.Y + h * (0.63f + 0.27f * MathF.Sin(a) * d + k * 0.05f);
            // Both a late place in the order and a high place in the crown make a tuft lighter.
            // Halfway through, at 0.7 of the height, the share is 0.375 + 0.15 = 0.525.
            var leaf = Rgb.Mix(Rgb.Dark(s.Colour, 0.45f), Rgb.Light(s.Colour, 0.16f), k * 0.75f + (y - s.Y - h * 0.4f) / h * 0.5f);
            Dab(x, y, size * Between(0.75f, 1.15f), Tone(Rgb.Light(leaf, 0.22f), s.Far), Tone(Rgb.Dark(leaf, 0.45f), s.Far), 0.55f);
        }
    }

    /// <summary>
    /// Paints a bent trunk, then a round crown of dabs, and last a curtain of thin strokes that
    /// hangs over both.
    /// </summary>
    void Willow(Spot s)
    {
        float h = s.Size;
        canvas.Stroke(Bend(new(s.X, s.Y - 0.02f), new(s.X + h * 0.05f, s.Y + h * 0.3f), new(s.X - h * 0.04f, s.Y + h * 0.65f)), h * 0.10f, h * 0.05f,
            Tone("6A5040", s.Far));
        for (int i = 0; i < 26; i++)
        {
            float a = Between(0, MathF.Tau), d = MathF.Sqrt(random.NextSingle());
            Dab(s.X + MathF.Cos(a) * d * h * 0.30f, s.Y + h * (0.74f + 0.17f * MathF.Sin(a) * d), h * 0.12f, Tone(Rgb.Light(s.Colour, 0.15f), s.Far),
                Tone(Rgb.Dark(s.Colour, 0.5f), s.Far));
        }
        for (int i = 0; i < 120; i++) // hanging twigs make it a willow
        {
            // The twigs start along an arch, at most 0.92 h in the middle and 0.58 h at the sides,
            // and each is lowered by a random part of 0.2 h so that the curtain has depth.
            float u = Between(-1, 1), top = s.Y + h * (0.92f - 0.34f * u * u) - Between(0, h * 0.2f), x = s.X + u * h * 0.42f;
            // Outer twigs are longer, by a factor that goes from 0.75 in the middle to 1.10 at the
            // edge. The maximum stops them just above the ground, which a long twig from a low
            // start would otherwise pass.
            float length = h * Between(0.25f, 0.55f) * (0.75f + 0.35f * MathF.Abs(u)), foot = MathF.Max(s.Y + h * 0.06f, top - length);
            var twig = Rgb.Mix(Rgb.Dark(s.Colour, 0.45f), Rgb.Light(s.Colour, 0.3f), random.NextSingle() * 0.8f + u * toLight.X * 0.4f);
            canvas.Stroke(Bend(new(x, top), new(x + u * h * 0.07f, (top + foot) / 2), new(x + u * h * 0.06f, foot), 5), h * 0.022f, h * 0.006f,
                Tone(twig, s.Far));
        }
    }

    /// <summary>Ragged skirts one above the other; snow lies on their upper edges.</summary>
    void Pine(Spot s)
    {
        float h = s.Size, snow = s.Recipe.Number("snow"), side = toLight.X < 0 ? -1 : 1;
        int skirts = h > 0.7f ? 8 : h > 0.3f ? 5 : 4;
        canvas.Fill(Box(s.X - h * 0.02f, s.Y - 0.02f, s.X + h * 0.02f, s.Y + h * 0.2f), Tone("5A4438", s.Far));
        Vector3 dark = Tone(Rgb.Dark(s.Colour, 0.35f), s.Far), light = Tone(Rgb.Light(s.Colour, 0.22f), s.Far), white = Tone("FFFFFF", s.Far),
            blue = Tone("A4C0E4", s.Far);
        // From the lowest skirt to the highest, so each one covers the upper part of the one
        // below.
        for (int i = 0; i < skirts; i++)
        {
            // The minimum keeps the upper skirts from growing past the tip. With eight skirts the
            // last has k = 0.875 and starts at 0.78 h; it would end at 1.04 h and is cut to 1.
            float k = i / (float)skirts, low = s.Y + h * (0.10f + 0.78f * k), high = MathF.Min(s.Y + h, low + h * (0.36f - 0.12f * k)),
                half = h * 0.21f * (1.08f - k) + h * 0.012f;
            int teeth = 7;
            // The outline starts at the tip and then runs along the lower edge from right to left.
            // Odd points are raised by 0.028 h, which makes the teeth, and the random factor keeps
            // the two sides from matching.
            var skirt = new List<Vector2> { new(s.X, high) };
            for (int t = 0; t <= teeth * 2; t++)
            {
                float u = 1 - t / (float)teeth;
                skirt.Add(new Vector2(s.X + u * half * Between(0.94f, 1.06f), low + h * 0.05f * (1 - u * u) * -0.4f + (t % 2 == 1 ? h * 0.028f : 0)
                    + MathF.Abs(u) * h * 0.012f));
            }
            float shift = random.Next(90);
            canvas.Fill(skirt.ToArray(), (x, y) =>
            {
                // Here v is 0 at the lower edge of the skirt and 1 at its tip. The snow is
                // thickest at v = 0.22: with snow at 1 and no noise the value there is 0.46, and
                // it has sunk to 0 at v = 0.62.
                float u = (x - s.X) / half, v = (y - low) / (high - low);
                // Dividing by h ties the grain to the tree, so that small and large pines show the
                // same pattern size.
                float n = Noise.At(x * 26 / h + shift, y * 34 / h) - 0.5f;
                var c = Rgb.Mix(dark, light, 0.25f + u * side * 0.5f + (1 - v) * 0.25f + n * 0.7f);
                // Snow slides down: most of it lies low on each skirt, and none right under the next one.
                if (snow > 0)
                    c = Rgb.Mix(c, Rgb.Mix(blue, white, 0.55f + u * side * 0.6f + n),
                        Noise.Edge(0.10f, 0.2f, snow * 0.46f - MathF.Abs(v - 0.22f) * 1.15f + n * 0.5f));
                return new Vector4(c, 1);
            });
        }
    }

    /// <summary>
    /// Paints a leaning stem, then eleven drooping fronds from its top, and last two discs over the
    /// point where they meet.
    /// </summary>
    void Palm(Spot s)
    {
        // A recipe may give its own range for the lean; a negative value leans to the left. Each
        // palm draws its own value from it.
        float h = s.Size, lean = Between(s.Recipe.Has("lean") ? s.Recipe.Range("lean") : new Vector2(-0.28f, 0.3f));
        Vector2 foot = new(s.X, s.Y - 0.02f), top = new(s.X + lean * h * 0.8f, s.Y + h * 0.78f);
        Vector3 bark = Tone("9A7654", s.Far);
        var stem = Bend(foot, new(s.X + lean * h * 0.15f, s.Y + h * 0.45f), top, 12);
        canvas.Stroke(stem, h * 0.055f, h * 0.03f, Rgb.Dark(bark, 0.4f));
        // A narrower, lighter stroke, moved a little towards the light, makes the flat stem look
        // round.
        canvas.Stroke(stem.Select(p => p + new Vector2(toLight.X * h * 0.010f, 0)).ToArray(), h * 0.026f, h * 0.014f, Rgb.Light(bark, 0.25f));
        int fronds = 11;
        for (int i = 0; i < fronds; i++)
        {
            // From back to front: the upright ones first.
            float k = i / (float)(fronds - 1), way = i % 2 == 0 ? 1 : -1, a = (88 - k * 96 + Between(-6, 6)) * MathF.PI / 180,
                length = h * Between(0.36f, 0.46f);
            // The angle falls from 88 degrees for the first frond to -8 for the last, and way
            // sends them right and left in turn. The droop grows too, from 0.22 to 0.42 of the
            // length, so the front fronds hang lowest.
            var tip = top + new Vector2(MathF.Cos(a) * way * length, MathF.Sin(a) * length * 0.6f - length * (0.22f + 0.2f * k));
            var bend = top + new Vector2(MathF.Cos(a) * way * length * 0.55f, MathF.Sin(a) * length * 0.75f + length * 0.16f);
            // Fronds on the side of the light get lighter, and so do upright ones.
            var leaf = Rgb.Mix(Rgb.Dark(s.Colour, 0.35f), Rgb.Light(s.Colour, 0.25f), 0.35f + 0.45f * way * toLight.X + MathF.Sin(a) * 0.4f
                + Between(-0.1f, 0.1f));
            Frond(top, bend, tip, length * 0.22f, Tone(leaf, s.Far));
        }
        canvas.Disc(top.X - h * 0.02f, top.Y - h * 0.02f, h * 0.028f, Tone("8A6A3C", s.Far));
        canvas.Disc(top.X + h * 0.022f, top.Y - h * 0.028f, h * 0.026f, Tone("A07C46", s.Far));
    }

    /// <summary>A feather leaf: a curved rib with slanting fingers on both sides.</summary>
    void Frond(Vector2 foot, Vector2 bend, Vector2 tip, float wide, Vector3 colour)
    {
        var rib = Bend(foot, bend, tip, 14);
        var upper = new List<Vector2>();
        var lower = new List<Vector2>();
        for (int i = 0; i < rib.Length; i++)
        {
            // Half a sine wave, entered at 0.12 and left at 0.97, shapes the leaf: about 0.45 of
            // the width at the stalk, full in the middle, 0.15 at the tip.
            float t = i / (float)(rib.Length - 1), w = wide * MathF.Pow(MathF.Sin(MathF.PI * MathF.Min(1, t * 0.85f + 0.12f)), 0.8f);
            // The direction comes from the neighbours before and after, or from the point itself
            // at the ends. Neighbouring points of the rib must differ, because a zero vector has
            // no direction.
            var along = Vector2.Normalize(rib[Math.Min(i + 1, rib.Length - 1)] - rib[Math.Max(i - 1, 0)]);
            Vector2 side = new(-along.Y, along.X);
            // Turned upwards whichever way the frond points; otherwise the light half would hang
            // underneath on fronds that go to the left.
            if (side.Y < 0)
                side = -side;
            // Every second point reaches out less than half as far, and this zigzag makes the
            // fingers.
            float cut = i % 2 == 0 ? 1 : 0.45f;
            upper.Add(rib[i] + side * w * 0.35f * cut + along * w * 0.3f);
            lower.Add(rib[i] - side * w * 0.95f * cut + along * w * 0.4f);
        }
        // The outline goes out along the upper edge, so the lower edge has to come back from tip
        // to foot.
        lower.Reverse();
        canvas.Fill([.. upper, .. lower], colour);
        // The strip between the upper edge and the rib is painted again in a lighter tone, so it
        // must follow the whole leaf.
        canvas.Fill([.. upper, .. rib.Reverse()], Rgb.Light(colour, 0.22f));
    }

    /// <summary>
    /// Nine roots arch out from one place below the crown and end under the foot line; the crown is
    /// painted after them and covers where they meet.
    /// </summary>
    void Mangrove(Spot s)
    {
        float h = s.Size;
        var root = Tone("7A5C48", s.Far);
        // Adding 4 to i keeps the remainder from being negative, so the roots take three tones in
        // turn.
        for (int i = -4; i <= 4; i++)
            canvas.Stroke(Bend(new(s.X + i * h * 0.02f, s.Y + h * 0.42f), new(s.X + i * h * 0.10f, s.Y + h * 0.36f),
                new(s.X + i * h * 0.115f, s.Y - 0.02f)), h * 0.035f, h * 0.022f, Rgb.Mix(root, Tone("B08A6A", s.Far), (i + 4) % 3 * 0.25f));
        // Later tufts are lighter and sit up to 0.05 h higher, so the crown brightens towards the
        // front.
        for (int i = 0; i < 22; i++)
        {
            float a = Between(0, MathF.Tau), d = MathF.Sqrt(random.NextSingle()), k = i / 22f;
            var leaf = Rgb.Mix(Rgb.Dark(s.Colour, 0.4f), Rgb.Light(s.Colour, 0.1f), k);
            Dab(s.X + MathF.Cos(a) * d * h * 0.38f, s.Y + h * (0.64f + 0.20f * MathF.Sin(a) * d + 0.05f * k), h * 0.13f,
                Tone(Rgb.Light(leaf, 0.25f), s.Far), Tone(Rgb.Dark(leaf, 0.5f), s.Far), 0.6f);
        }
    }

    /// <summary>
    /// Paints a loose bunch of thin bent stems, some of which carry a thick head near the tip.
    /// </summary>
    void Reeds(Spot s)
    {
        float heads = s.Recipe.Number("heads", 0.3f), h = s.Size;
        var head = s.Recipe.Colours("headColour", "8A5A3C")[0];
        int stems = h > 0.4f ? 16 : 7;
        for (int i = 0; i < stems; i++)
        {
            float x = s.X + Between(-0.20f, 0.20f) * h, lean = Between(-0.16f, 0.16f) * h, tall = h * Between(0.55f, 1f);
            var c = Rgb.Mix(Rgb.Dark(s.Colour, 0.4f), Rgb.Light(s.Colour, 0.3f), random.NextSingle());
            canvas.Stroke(Bend(new(x, s.Y - 0.02f), new(x, s.Y + tall * 0.6f), new(x + lean, s.Y + tall), 6), h * 0.026f, h * 0.006f, Tone(c, s.Far));
            // The share of stems with a head: 0 gives none, 1 gives all, and 0.3 gives about five
            // of sixteen. The number is drawn for every stem, so changing the share leaves the
            // other stems as they were.
            if (random.NextSingle() < heads)
                canvas.Stroke([new(x + lean * 0.7f, s.Y + tall * 0.82f), new(x + lean, s.Y + tall * 0.99f)], h * 0.045f, h * 0.04f,
                    Tone(head, s.Far));
        }
    }

    /// <summary>
    /// Spreads eleven fronds like a fan from one foot and leaves their shape to Frond.
    /// </summary>
    void Fern(Spot s)
    {
        for (int i = 0; i < 11; i++)
        {
            // Seven and eleven share no factor, so i * 7 % 11 visits each place once, in the order
            // 0, 7, 3, 10 and so on. Neighbours then overlap in mixed order instead of like a hand
            // of cards. The angles go from about 17 to 163 degrees.
            float a = (10 + 160 * ((i * 7 % 11) + 0.5f) / 11) * MathF.PI / 180, length = s.Size * Between(0.5f, 0.72f);
            var foot = new Vector2(s.X, s.Y);
            var tip = foot + new Vector2(MathF.Cos(a) * length * 0.95f, MathF.Sin(a) * length * 0.75f);
            var leaf = Rgb.Mix(Rgb.Dark(s.Colour, 0.45f), Rgb.Light(s.Colour, 0.25f), random.NextSingle());
            // The middle point lies higher and closer to the foot than the tip, so the frond rises
            // first and then bends over.
            Frond(foot, foot + new Vector2(MathF.Cos(a) * length * 0.4f, MathF.Sin(a) * length * 0.85f), tip, length * 0.17f, Tone(leaf, s.Far));
        }
    }

    /// <summary>Jungle leaves as large as a person, and one orchid.</summary>
    void BigLeaves(Spot s)
    {
        for (int i = 0; i < 8; i++)
        {
            // Again each place is taken once, here in the order 0, 5, 2, 7, 4, 1, 6, 3, between 27
            // and 153 degrees.
            float a = (18 + 144 * ((i * 5 % 8) + 0.5f) / 8) * MathF.PI / 180, length = s.Size * Between(0.62f, 0.85f), wide = length * 0.20f;
            Vector2 foot = new(s.X, s.Y - 0.02f), way = new(MathF.Cos(a), MathF.Sin(a)), side = new(-way.Y, way.X);
            Vector2 neck = foot + way * length * 0.22f, tip = foot + way * length + new Vector2(way.X * length * 0.08f, -length * 0.08f);
            // Later leaves are lighter, and as they also lie on top, they seem nearer.
            var c = Rgb.Mix(Rgb.Dark(s.Colour, 0.5f), Rgb.Light(s.Colour, 0.18f), 0.25f + i / 9f);
            canvas.Stroke([foot, neck], s.Size * 0.022f, s.Size * 0.018f, Tone(Rgb.Dark(c, 0.3f), 0));
            // The sign of k picks the side of the midrib. Both halves start at the neck and end at
            // the tip, so they meet along the middle without a gap.
            Vector2[] half(float k) => [neck, neck + way * length * 0.18f + side * wide * k, neck + way * length * 0.42f + side * wide * k * 0.92f,
                neck + way * length * 0.64f + side * wide * k * 0.5f, tip];
            canvas.Fill(half(1), Tone(Rgb.Light(c, 0.16f), 0));
            canvas.Fill(half(-1), Tone(Rgb.Dark(c, 0.18f), 0));
            canvas.Stroke([neck, tip], s.Size * 0.014f, 0.002f, Tone(Rgb.Light(c, 0.55f), 0));
            // Four pairs of side veins leave the midrib at even steps, each pair 14 points shorter
            // than the one before, because the leaf narrows towards its tip.
            for (int v = 1; v < 5; v++)
                foreach (float k in new[] { 0.72f, -0.72f })
                    canvas.Stroke([neck + way * length * 0.13f * v, neck + way * length * (0.13f * v + 0.09f) + side * wide * k * (1 - v * 0.14f)],
                        0.006f, 0.003f, Tone(Rgb.Light(c, 0.4f), 0), 0.7f);
        }
        foreach (var (dx, dy) in new[] { (-0.1f, 0.30f), (0.02f, 0.38f), (0.12f, 0.32f) })
            Blossom(s.X + dx * s.Size, s.Y + dy * s.Size, s.Size * 0.065f, Rgb.Parse("FF7AC0"), Rgb.Parse("FFE070"));
    }

    /// <summary>
    /// Five discs in a slightly flattened ring overlap in turn, each lighter than the last so that
    /// they stay apart; the heart comes last and closes the middle.
    /// </summary>
    void Blossom(float x, float y, float size, Vector3 colour, Vector3 heart)
    {
        for (int i = 0; i < 5; i++)
        {
            float a = i * MathF.Tau / 5 + 0.3f;
            canvas.Disc(x + MathF.Cos(a) * size * 0.6f, y + MathF.Sin(a) * size * 0.55f, size * 0.5f, Tone(Rgb.Light(colour, 0.1f + 0.08f * i), 0));
        }
        canvas.Disc(x, y, size * 0.28f, Tone(heart, 0));
    }

    /// <summary>Seen from above, lying on the water: a plate with a notch, veins and a light rim.</summary>
    void LotusLeaf(Spot s)
    {
        float turn = Between(0, 360), size = s.Size * 0.46f;
        // The arc leaves out 24 degrees around turn, and the added centre point turns that gap
        // into the notch.
        var outline = Arc(s.X, s.Y, size, size, turn + 12, turn + 348, 30).Append(new Vector2(s.X, s.Y)).ToArray();
        // The same outline, moved a little down and to the right, lies under the leaf as its
        // shadow.
        canvas.Fill(outline.Select(p => p + new Vector2(0.012f, -0.022f)).ToArray(), Tone("0E3A44", 0), 0.5f);
        Vector3 dark = Tone(Rgb.Dark(s.Colour, 0.35f), 0), light = Tone(Rgb.Light(s.Colour, 0.35f), 0);
        canvas.Fill(outline, (x, y) =>
        {
            float dx = x - s.X, dy = y - s.Y, d = MathF.Sqrt(dx * dx + dy * dy) / size, a = MathF.Atan2(dy, dx);
            // The cosine of seven times the angle peaks fourteen times around the leaf when its
            // sign is dropped. The high power leaves only narrow lines, which fade to half at the
            // rim.
            float vein = MathF.Pow(MathF.Abs(MathF.Cos(a * 7)), 26) * (1 - d * 0.5f);
            float lit = 0.30f + d * 0.32f + dy / size * 0.16f + vein * 0.45f + (d > 0.92f ? 0.3f : 0) + (Noise.At(x * 12, y * 12) - 0.5f) * 0.25f;
            return new Vector4(Rgb.Mix(dark, light, lit), 1);
        });
        if (random.Next(2) == 0)
            canvas.Disc(s.X + size * 0.3f, s.Y - size * 0.1f, size * 0.07f, Rgb.Mix(Tone("FFFFFF", 0), mood.SkyMiddle, 0.3f)); // a drop of dew
    }

    /// <summary>The flower: outer petals low and wide, inner ones upright, glowing from within.</summary>
    void Lotus(Spot s)
    {
        float h = s.Size * 0.62f;
        canvas.Stroke([new(s.X, s.Y - 0.02f), new(s.X, s.Y + h * 0.6f)], s.Size * 0.035f, s.Size * 0.03f, Tone("4F9A54", 0));
        Vector2 heart = new(s.X, s.Y + h * 0.62f);
        // Draws one petal from the heart at an angle counted from the right, out along one curve
        // and back along its mirror image. A larger light value holds back the pink.
        void Petal(float degrees, float length, float wide, float light)
        {
            float a = degrees * MathF.PI / 180;
            Vector2 way = new(MathF.Cos(a), MathF.Sin(a)), side = new(-way.Y, way.X), tip = heart + way * length;
            var outline = Bend(heart, heart + way * length * 0.42f + side * wide * 1.5f, tip,
                8).Concat(Bend(tip, heart + way * length * 0.42f - side * wide * 1.5f, heart, 8)).ToArray();
            canvas.Fill(outline, (x, y) =>
            {
                float t = Vector2.Distance(new(x, y), heart) / length; // white at the heart, pink at the tip
                return new Vector4(Rgb.Mix(Tone("FFF4F0", 0), Tone(s.Colour, 0), t * 1.15f - light), 1);
            });
        }
        // Three tall petals stand behind, four low ones spread to the sides, and four short, paler
        // ones close the front, so the three loops must keep this order.
        foreach (float a in new[] { 90f, 66, 114 })
            Petal(a, s.Size * 0.40f, s.Size * 0.095f, 0);
        foreach (float a in new[] { 10f, 170, 38, 142 })
            Petal(a, s.Size * 0.36f, s.Size * 0.09f, 0.05f);
        foreach (float a in new[] { 54f, 126, 78, 102 })
            Petal(a, s.Size * 0.30f, s.Size * 0.085f, 0.22f);
        canvas.Disc(heart.X, heart.Y + s.Size * 0.05f, s.Size * 0.05f, Tone("FFD45A", 0), 1, 0.6f);
    }

    /// <summary>Coral heads on the bottom, seen through the water from above.</summary>
    void Coral(Spot s)
    {
        var kinds = s.Recipe.Colours("corals", "FF6F92", "C86AE0", "FF9A6A", "FFD25A");
        for (int i = 0; i < 15; i++)
        {
            float a = Between(0, MathF.Tau), d = MathF.Sqrt(random.NextSingle()) * s.Size * 0.34f, x = s.X + MathF.Cos(a) * d,
                y = s.Y + MathF.Sin(a) * d,
                size = s.Size * Between(0.05f, 0.11f);
            // Colours and the three forms go round separately. With the four standard colours each
            // form shows them all; a list of three would tie each form to one colour.
            var c = kinds[i % kinds.Length];
            // The forms are a soft dab, a star of nine fingers, and five discs. The discs go from
            // large to small, since the largest would otherwise hide the rest.
            if (i % 3 == 0)
                Dab(x, y, size * 1.2f, Tone(Rgb.Light(c, 0.35f), 0), Tone(Rgb.Dark(c, 0.35f), 0), 0.9f);
            else if (i % 3 == 1) // a fan of fingers
                for (int f = 0; f < 9; f++)
                {
                    float b = f * MathF.Tau / 9;
                    // All tips are moved up by 0.3 of the size, so the star seems to rise from the
                    // bottom instead of lying flat.
                    var tip = new Vector2(x + MathF.Cos(b) * size * 1.3f, y + MathF.Sin(b) * size * 1.3f + size * 0.3f);
                    // The remainder divided by 2f gives 0, 0.5 and 1 in turn, three tones that
                    // keep neighbouring fingers apart.
                    canvas.Stroke([new(x, y), tip], size * 0.42f, size * 0.30f, Tone(Rgb.Mix(Rgb.Dark(c, 0.25f), Rgb.Light(c, 0.2f), f % 3 / 2f), 0));
                    canvas.Disc(tip.X, tip.Y, size * 0.2f, Tone(Rgb.Light(c, 0.6f), 0));
                }
            else
                for (int ring = 5; ring > 0; ring--)
                    canvas.Disc(x, y + size * 0.04f * (5 - ring), size * ring / 5f, Tone(ring % 2 == 0 ? Rgb.Light(c, 0.35f) : Rgb.Dark(c, 0.2f), 0));
        }
    }
}
