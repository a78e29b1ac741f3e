/*
 * Paints boats, a buoy, animals, falling water, lights in the air and lava from curves, boxes,
 * discs and glows. Paint finds the method by entry name in Brushes and passes a Spot with place,
 * size, colour, distance and recipe; Hull is a helper shared by the three vessels. Shapes are laid
 * from back to front, so the order of calls decides what hides what. Ordinary surfaces take their
 * colour through Tone, while the lightship's lamps, the rainbow, the sunbeam and the lava use
 * theirs untinted.
 */
namespace Workshop.Places;

/// <summary>What floats, swims, falls and shines.</summary>
sealed partial class Painter
{
    /// <summary>
    /// A boat's side with the stern left and the bow right. x is the middle, y the keel and h the
    /// stern's height; the bow rises to 1.25 h. Callers draw it after mast and cabin so that it
    /// hides their feet.
    /// </summary>
    void Hull(float x, float y, float w, float h, Vector3 colour, float far)
    {
        // The outline runs down the stern, along the keel, up the bow and back over the sagging
        // deck. Bend touches only its first and last point; the middle one just pulls the curve.
        Vector2[] side = [new(x - w / 2, y + h), .. Bend(new(x - w / 2, y + h), new(x - w * 0.42f, y), new(x - w * 0.30f, y)), new(x + w * 0.26f, y),
            .. Bend(new(x + w * 0.28f, y), new(x + w * 0.42f, y), new(x + w * 0.56f, y + h * 1.25f)), new(x, y + h * 0.86f)];
        canvas.Fill(side, Tone(Rgb.Light(colour, 0.12f), far), Tone(Rgb.Dark(colour, 0.4f), far));
        canvas.Stroke([new(x - w / 2, y + h), new(x, y + h * 0.88f), new(x + w * 0.56f, y + h * 1.25f)], h * 0.14f, h * 0.14f, Tone("FFF4E0", far));
    }

    void Sail(Spot s)
    {
        float h = s.Size;
        Vector3 cloth = Tone(s.Colour, s.Far), shade = Tone(Rgb.Mix(s.Colour, Rgb.Parse("9AB4D0"), 0.5f), s.Far);
        canvas.Stroke([new(s.X, s.Y + h * 0.1f), new(s.X, s.Y + h)], h * 0.02f, h * 0.012f, Tone("7A5A44", s.Far));
        canvas.Fill([.. Bend(new(s.X + h * 0.02f, s.Y + h * 0.97f), new(s.X + h * 0.30f, s.Y + h * 0.52f), new(s.X + h * 0.34f, s.Y + h * 0.22f)),
            new(s.X + h * 0.02f, s.Y + h * 0.20f)], cloth, shade);
        canvas.Fill([.. Bend(new(s.X - h * 0.02f, s.Y + h * 0.86f), new(s.X - h * 0.16f, s.Y + h * 0.5f), new(s.X - h * 0.25f, s.Y + h * 0.21f)),
            new(s.X - h * 0.02f, s.Y + h * 0.24f)], shade, cloth);
        // The hull takes its own colour from the recipe, since s.Colour is the cloth.
        Hull(s.X, s.Y, h * 0.62f, h * 0.13f, s.Recipe.Colours("hull", "A85A3C")[0], s.Far);
    }

    void Trawler(Spot s)
    {
        // Size is the length here, not the height: at size 1 the hull is 0.2 high and the mast
        // reaches 0.95.
        float w = s.Size, h = w * 0.2f;
        Vector3 white = Tone("FBF6EC", s.Far), mast = Tone("8A6248", s.Far);
        canvas.Stroke([new(s.X - w * 0.05f, s.Y + h), new(s.X - w * 0.05f, s.Y + w * 0.95f)], w * 0.025f, w * 0.014f, mast);
        canvas.Stroke([new(s.X - w * 0.05f, s.Y + w * 0.9f), new(s.X + w * 0.45f, s.Y + h * 1.3f)], 0.005f, 0.005f, mast);
        canvas.Stroke([new(s.X - w * 0.05f, s.Y + w * 0.9f), new(s.X - w * 0.45f, s.Y + h)], 0.005f, 0.005f, mast);
        canvas.Fill(Box(s.X - w * 0.30f, s.Y + h * 0.9f, s.X + w * 0.02f, s.Y + h * 2.1f), white, Rgb.Dark(white, 0.2f));
        canvas.Fill(Box(s.X - w * 0.34f, s.Y + h * 2.05f, s.X + w * 0.06f, s.Y + h * 2.3f), Tone(s.Colour, s.Far));
        Lit(s.X - w * 0.08f, s.Y + h * 1.55f, w * 0.05f, w * 0.035f, s.Far, 3);
        Hull(s.X, s.Y, w, h, s.Colour, s.Far);
    }

    /// <summary>An old lightship that plants have taken over; somebody still lights its lamps.</summary>
    void Lightship(Spot s)
    {
        float w = s.Size * 1.25f, h = s.Size * 0.30f, y = s.Y - 0.03f;
        Vector3 iron = Tone("6A5A68", s.Far);
        foreach (float u in new[] { -0.24f, 0.18f })
        {
            float x = s.X + u * w, top = y + s.Size * (u < 0 ? 1.25f : 1.05f);
            foreach (float k in new[] { -1f, 1f })
                canvas.Stroke([new(x + k * w * 0.045f, y + h), new(x, top)], 0.022f, 0.015f, iron);
            for (int i = 1; i < 5; i++)
                canvas.Stroke([new(x - w * 0.04f * (1 - i / 5f), y + h + (top - y - h) * i / 5),
                    new(x + w * 0.04f * (1 - i / 5f), y + h + (top - y - h) * (i + 0.6f) / 5)], 0.009f, 0.009f, iron);
            // Raw colours, not Tone: neither haze nor the hour dims the mast lamps, and mood.Lamps
            // has no say here as it has in Lit.
            canvas.Disc(x, top + 0.03f, s.Size * 0.06f, Rgb.Parse("FFE9A8"));
            canvas.Glow(x, top + 0.03f, s.Size * 0.55f, Rgb.Parse("FFB64A"), 0.85f, 2.4f);
            canvas.Stroke([new(x - 0.07f, top + 0.10f), new(x, top + 0.14f), new(x + 0.07f, top + 0.10f)], 0.02f, 0.02f, iron);
        }
        canvas.Fill(Box(s.X - w * 0.34f, y + h * 0.9f, s.X + w * 0.28f, y + h * 1.55f), Tone("E8DCD8", s.Far), Tone("A89AAC", s.Far));
        canvas.Fill(Box(s.X - w * 0.36f, y + h * 1.5f, s.X + w * 0.30f, y + h * 1.62f), Tone("7A4438", s.Far));
        for (int i = 0; i < 6; i++)
            Lit(s.X - w * 0.29f + i * w * 0.105f, y + h * 1.22f, w * 0.018f, w * 0.018f, s.Far, 5);
        Hull(s.X, y, w, h, s.Colour, s.Far);
        canvas.Fill(Box(s.X - w * 0.4f, y + h * 0.42f, s.X + w * 0.42f, y + h * 0.58f), Tone("F4E8E0", s.Far), 0.8f);
        for (int i = 0; i < 70; i++) // ivy over rail and bow
        {
            // Squaring keeps many leaves near the rail and lets few hang far: a draw of 0.5 falls
            // a quarter of the local length. The noise depends on u, so neighbours hang to similar
            // lengths.
            float u = Between(-0.5f, 0.52f), fall = MathF.Pow(random.NextSingle(), 2) * h * (0.5f + 0.6f * Noise.At(u * 9, 2));
            Dab(s.X + u * w, y + h * 1.05f - fall, s.Size * Between(0.02f, 0.045f), Tone("8AD090", s.Far), Tone("2F6A5A", s.Far), 0.7f);
        }
        for (int i = 0; i < 12; i++) // a string of lamps between the masts
        {
            // At t = 0 and 1 the string meets the masts at -0.24 and 0.18 of w, 0.03 of the size
            // below their tops, so move masts and string together. The last term lets it sag by up
            // to 0.15 halfway.
            float t = i / 11f, x = s.X + w * (-0.24f + 0.42f * t), ly = y + s.Size * (1.22f - 0.2f * t - 0.6f * t * (1 - t));
            var colour = Rgb.Parse(i % 3 == 0 ? "8AF0FF" : i % 3 == 1 ? "FFD27A" : "FF9AB0");
            canvas.Disc(x, ly, 0.018f, colour);
            canvas.Glow(x, ly, 0.10f, colour, 0.6f);
        }
    }

    void Buoy(Spot s)
    {
        float h = s.Size;
        // Round gets the widest half width, 0.34 h, so its shading spans the whole body.
        canvas.Fill([new(s.X - h * 0.30f, s.Y - 0.02f), new(s.X + h * 0.30f, s.Y - 0.02f), new(s.X + h * 0.34f, s.Y + h * 0.2f),
            new(s.X + h * 0.13f, s.Y + h * 0.66f), new(s.X - h * 0.13f, s.Y + h * 0.66f), new(s.X - h * 0.34f, s.Y + h * 0.2f)],
            Round(s.X, h * 0.34f, s.Colour, s.Far));
        canvas.Fill(Box(s.X - h * 0.27f, s.Y + h * 0.28f, s.X + h * 0.27f, s.Y + h * 0.42f), Round(s.X, h * 0.3f, Rgb.Parse("FFF6E8"), s.Far));
        canvas.Stroke([new(s.X, s.Y + h * 0.64f), new(s.X, s.Y + h * 0.9f)], h * 0.06f, h * 0.05f, Tone("4A4A58", s.Far));
        Lit(s.X, s.Y + h * 0.9f, h * 0.06f, h * 0.07f, s.Far, 5);
    }

    void Duck(Spot s)
    {
        // Distance 0 goes to Tone throughout, so s.Far has no effect and the duck stays clear of
        // the haze.
        float h = s.Size;
        canvas.Fill([.. Bend(new(s.X - h * 0.62f, s.Y + h * 0.42f), new(s.X - h * 0.45f, s.Y - h * 0.08f), new(s.X + h * 0.12f, s.Y - h * 0.02f)),
            .. Bend(new(s.X + h * 0.12f, s.Y - h * 0.02f), new(s.X + h * 0.6f, s.Y + h * 0.1f), new(s.X + h * 0.3f, s.Y + h * 0.44f)),
            .. Bend(new(s.X + h * 0.2f, s.Y + h * 0.44f), new(s.X - h * 0.2f, s.Y + h * 0.5f), new(s.X - h * 0.62f, s.Y + h * 0.42f))],
            Tone(Rgb.Light(s.Colour, 0.4f), 0), Tone(s.Colour, 0));
        canvas.Disc(s.X + h * 0.32f, s.Y + h * 0.68f, h * 0.21f, Tone("2F8A5A", 0));
        canvas.Fill(Box(s.X + h * 0.2f, s.Y + h * 0.42f, s.X + h * 0.42f, s.Y + h * 0.5f), Tone("FFFFFF", 0));
        canvas.Fill([new(s.X + h * 0.48f, s.Y + h * 0.72f), new(s.X + h * 0.74f, s.Y + h * 0.62f), new(s.X + h * 0.48f, s.Y + h * 0.58f)],
            Tone("F5A53A", 0));
        canvas.Disc(s.X + h * 0.39f, s.Y + h * 0.73f, h * 0.035f, Tone("10202A", 0));
    }

    /// <summary>A seal on its ice floe, looking at the angler.</summary>
    void Seal(Spot s)
    {
        float h = s.Size;
        // The blue ellipse lies lower and reaches a little wider than the white one, so its rim
        // shows as the thickness of the ice.
        canvas.Fill(Arc(s.X, s.Y + h * 0.06f, h * 0.72f, h * 0.13f, 0, 360, 24), Tone("7CC0E4", 0));
        canvas.Fill(Arc(s.X, s.Y + h * 0.10f, h * 0.70f, h * 0.12f, 0, 360, 24), Tone("FFFFFF", 0), Tone("D4E8F6", 0));
        Vector3 light = Tone(Rgb.Light(s.Colour, 0.45f), 0), dark = Tone(Rgb.Dark(s.Colour, 0.3f), 0);
        Vector2[] body = [.. Bend(new(s.X - h * 0.56f, s.Y + h * 0.14f), new(s.X - h * 0.2f, s.Y + h * 0.46f), new(s.X + h * 0.12f, s.Y + h * 0.50f)),
            .. Bend(new(s.X + h * 0.40f, s.Y + h * 0.45f), new(s.X + h * 0.46f, s.Y + h * 0.10f), new(s.X + h * 0.12f, s.Y + h * 0.10f))];
        // Lighter towards the back, with dark spots where the noise passes 0.72. At half of h the
        // weight is 0.75, the same that the head gets below, so the two blend.
        canvas.Fill(body, (x, y) => new Vector4(Rgb.Mix(dark, light, (y - s.Y) / h * 1.5f + (Noise.At(x * 26, y * 26) > 0.72f ? -0.3f : 0)), 1));
        canvas.Fill([new(s.X - h * 0.52f, s.Y + h * 0.17f), new(s.X - h * 0.70f, s.Y + h * 0.28f), new(s.X - h * 0.72f, s.Y + h * 0.14f)], dark);
        canvas.Disc(s.X + h * 0.25f, s.Y + h * 0.56f, h * 0.17f, Rgb.Mix(dark, light, 0.75f));
        canvas.Disc(s.X + h * 0.28f, s.Y + h * 0.50f, h * 0.085f, Rgb.Light(light, 0.4f), 1, 0.7f);
        canvas.Disc(s.X + h * 0.28f, s.Y + h * 0.535f, h * 0.027f, Tone("20202A", 0));
        foreach (float u in new[] { 0.19f, 0.35f })
        {
            canvas.Disc(s.X + h * u, s.Y + h * 0.60f, h * 0.030f, Tone("14141C", 0));
            canvas.Disc(s.X + h * (u + 0.01f), s.Y + h * 0.61f, h * 0.010f, Vector3.One);
        }
        canvas.Fill([new(s.X + h * 0.30f, s.Y + h * 0.24f), new(s.X + h * 0.54f, s.Y + h * 0.09f), new(s.X + h * 0.32f, s.Y + h * 0.10f)], dark);
    }

    void Waterfall(Spot s)
    {
        float w = s.Recipe.Number("wide", 0.15f), h = s.Size;
        Vector3 white = Tone("FFFFFF", s.Far * 0.5f), blue = Tone("8CC8D8", s.Far);
        canvas.Each(s.X - w * 1.6f, s.Y, s.X + w * 1.6f, s.Y + h, (c, row, x, y) =>
        {
            float top = s.Y + h - w * 0.5f * MathF.Pow((x - s.X) / w, 2); // the lip is round
            // v is 0 at the lip and 1 at s.Y; points above the curved lip get a negative v and no
            // cover. The half width grows from 0.62 w to 0.97 w on the way down.
            float v = (top - y) / h, half = w * (0.62f + 0.35f * v), u = (x - s.X + 0.02f * MathF.Sin(y * 4)) / half;
            // Noise changes fast across and slowly down, which gives long upright streaks; the
            // same value frays the sides below.
            float streak = Rough.Layers(x * 42, y * 2.2f + v * 3, 3);
            canvas.Cover(c, row, Rgb.Mix(blue, white, streak * 1.9f - 0.32f + v * 0.2f),
                Noise.Edge(1, 0.72f + streak * 0.2f, MathF.Abs(u)) * Noise.Edge(0, 0.05f, v));
        });
        for (int i = 0; i < 26; i++) // spray
            canvas.Glow(s.X + Between(-1, 1) * w * 2.4f, s.Y + MathF.Abs(Between(-1, 1)) * h * 0.16f, w * Between(0.8f, 1.7f), Tone("FFFFFF", 0),
                0.16f);
    }

    void Rainbow(Spot s)
    {
        // The spot is the centre of the circle and its size the radius to the middle of the band;
        // arc is in degrees, counted from the right over the top.
        Vector2 arc = s.Recipe.Range("arc", 180);
        float wide = s.Recipe.Number("wide", 0.1f), strength = s.Recipe.Number("strength", 0.4f);
        string[] colours = ["9A7AF0", "5AA8FF", "5AE0A0", "FFF07A", "FFB45A", "FF6A6A"];
        canvas.Each(s.X - s.Size - wide, s.Y, s.X + s.Size + wide, s.Y + s.Size + wide, (c, row, x, y) =>
        {
            float d = (Vector2.Distance(new(x, y), new(s.X, s.Y)) - s.Size) / wide + 0.5f, a = MathF.Atan2(y - s.Y, x - s.X) * 180 / MathF.PI;
            if (d <= 0 || d >= 1)
                return;
            // Six colours make five gaps. At d = 0.5, at is 2.495, so k is 2 and the third and
            // fourth colours mix about evenly; the Clamp keeps k + 1 inside the array.
            float at = d * 5.99f - 0.5f;
            int k = Math.Clamp((int)at, 0, 4);
            var colour = Rgb.Mix(Rgb.Parse(colours[k]), Rgb.Parse(colours[k + 1]), at - k);
            // The sine fades both rims, and the two edges fade the ends of the arc over 30
            // degrees.
            canvas.Cover(c, row, colour, strength * MathF.Sin(d * MathF.PI) * Noise.Edge(arc.X, arc.X + 30, a) * Noise.Edge(arc.Y, arc.Y - 30, a));
        });
    }

    /// <summary>Broad light through a gap in the clouds, made of many soft rays.</summary>
    void Sunbeam(Spot s)
    {
        float wide = s.Recipe.Number("wide", 0.6f), lean = s.Recipe.Number("lean"), strength = s.Recipe.Number("strength", 0.4f);
        canvas.Each(s.X - wide * 3, 0, s.X + wide * 3, s.Y, (c, row, x, y) =>
        {
            // s.Y is the top and Size the length: down goes from 0 to 1 over it, while the half
            // width grows from 0.30 to 1.25 of wide and the middle moves by lean.
            float down = (s.Y - y) / s.Size, half = wide * (0.30f + 0.95f * down), u = (x - s.X - lean * down) / half;
            if (u is < -1 or > 1)
                return;
            // Only u enters the noise, so the rays spread with the beam instead of running
            // straight down.
            float rays = 0.55f + 0.75f * (Rough.Layers(u * 4.5f + 9, 1, 3) - 0.2f);
            float light = strength * rays * Noise.Edge(1, 0.45f, MathF.Abs(u)) * Noise.Edge(0, 0.38f, down) * (1 - 0.35f * down);
            canvas[c, row] += new Vector4(s.Colour * light * 0.8f, 0);
        });
    }

    void Lava(Spot s)
    {
        // Points are given in picture coordinates, so s.X and s.Y play no part; Size sets only the
        // thickness and the reach of the glow.
        var path = s.Recipe.Lists("path").Select(p => new Vector2(p[0], p[1])).ToArray();
        var smooth = new List<Vector2>();
        for (int i = 0; i + 1 < path.Length; i++)
            for (int k = 0; k < 6; k++)
            {
                var p = Vector2.Lerp(path[i], path[i + 1], k / 6f);
                smooth.Add(p + new Vector2((Noise.At(p.Y * 7, 3) - 0.5f) * 0.09f, 0));
            }
        foreach (var p in smooth)
            canvas.Glow(p.X, p.Y, s.Size * 7, Rgb.Parse("FF5A1E"), 0.13f);
        // Widest and darkest first: the later strokes are narrower and brighter, so the earlier
        // ones remain visible as edges.
        canvas.Stroke(smooth.ToArray(), s.Size * 1.4f, s.Size * 2.0f, Rgb.Parse("F0481E"));
        canvas.Stroke(smooth.ToArray(), s.Size * 0.8f, s.Size * 1.3f, Rgb.Parse("FF9A32"));
        canvas.Stroke(smooth.ToArray(), s.Size * 0.35f, s.Size * 0.6f, Rgb.Parse("FFE88A"));
    }
}
