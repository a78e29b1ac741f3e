/*
 * Builds one square sheet of small pictures. Paint first fills the small cells with the LifeSprite
 * shapes, then the large cells with the variants of the things present at the mood's hour. Each
 * picture is painted on a canvas of its own and then copied to the corner that LifeSheet gives, so
 * no stroke runs into a neighbouring cell. PaintCommon draws a sprite from a formula in Hazy or a
 * case of its switch, while PaintThing hands a recipe to a Painter.
 */
namespace Workshop.Places;

/// <summary>
/// Paints the sheet with everything that stands, floats or flies between angler and backdrop at one place and hour.
/// Common sprites are white and take their colour when drawn; the place's own things are painted in the light of the hour.
/// </summary>
static class SheetPainter
{
    /// <summary>
    /// A thing's cell follows from its turn among the things present: if the first has three
    /// variants, it takes 0 to 2 and the second starts at 3. A lookup must count in the same order
    /// and for the same hour.
    /// </summary>
    public static Canvas Paint(PlaceLook place, Mood mood)
    {
        var sheet = new Canvas(LifeSheet.Size, LifeSheet.Size, 1, 0);
        foreach (var sprite in Enum.GetValues<LifeSprite>())
        {
            // The canvas spans 2.1 units from -1.05, so shapes drawn between -1 and 1 keep a clear
            // margin of 0.05.
            var canvas = new Canvas(LifeSheet.Small, LifeSheet.Small, LifeSheet.Small / 2.1f, -1.05f, -1.05f);
            PaintCommon(canvas, sprite);
            Copy(canvas, sheet, LifeSheet.Corner(sprite));
        }
        int next = 0;
        foreach (var thing in place.Things.Where(thing => thing.IsThereAt(mood.Hour)))
        {
            for (int variant = 0; variant < LifeSheet.Variants(thing); variant++, next++)
            {
                if (next == LifeSheet.MostThings)
                    throw new InvalidDataException($"\"things\" needs more than {LifeSheet.MostThings} pictures.");
                // The running number goes into the seed, so the variants of one thing get
                // different seeds, yet the same place and hour give the same ones again.
                Copy(PaintThing(thing, mood, place.Seed + next * 13), sheet, LifeSheet.Corner(next));
            }
        }
        return sheet;
    }

    static Canvas PaintThing(Recipe thing, Mood mood, int seed)
    {
        float room = LifeSheet.Room(thing);
        // With a room of 4, a turning thing gets a lower edge of Axle - 2, which puts the axle in
        // the middle of the cell; a flat one gets -2, with its origin in the middle; the rest
        // stand on the lower edge. Turn wins over flat.
        float bottom = thing.Has("turn") ? LifeSheet.Axle - room / 2 : thing.Has("flat") ? -room / 2 : 0;
        var canvas = new Canvas(LifeSheet.Large, LifeSheet.Large, LifeSheet.Large / room, -room / 2, bottom);
        new Painter(canvas, mood, seed).Paint(thing.Name, new Spot(0, 0, 1, thing.Colours("colours", "FFFFFF")[0], default, 0, thing));
        return canvas;
    }

    /// <summary>
    /// Overwrites pixels without blending, clear ones included. The corner plus the size of the
    /// picture must lie within the sheet.
    /// </summary>
    static void Copy(Canvas from, Canvas sheet, (int X, int Y) corner)
    {
        for (int row = 0; row < from.Height; row++)
            for (int column = 0; column < from.Width; column++)
                sheet[corner.X + column, corner.Y + row] = from[column, row];
    }

    /// <summary>Sprites without an outline: how much covers x and y, which lie d from the middle.</summary>
    static readonly Dictionary<LifeSprite, Func<float, float, float, float>> Hazy = new()
    {
        [LifeSprite.Glow] = (_, _, d) => MathF.Pow(MathF.Max(0, 1 - d), 2.4f) * 0.8f + Noise.Edge(0.3f, 0.12f, d),
        [LifeSprite.Flake] = (_, _, d) => Noise.Edge(0.95f, 0.45f, d),
        [LifeSprite.Ring] = (x, y, d) => Noise.Edge(0.35f, 0.68f, d) * Noise.Edge(1, 0.72f, d) * (0.6f + 0.6f * Rough.Layers(x * 3, y * 3, 3)),
        [LifeSprite.Star] = (x, y, d) => MathF.Pow(MathF.Max(0, 1 - d), 4) + Spike(x, y) + Spike(y, x),
        [LifeSprite.Puff] = (x, y, d) =>
            Noise.Edge(0.95f, 0.15f, d + (Rough.Layers(x * 2.4f + 4, y * 2.4f) - 0.5f) * 1.1f) * 0.9f * Noise.Edge(1, 0.8f, d),
        [LifeSprite.Foam] = (x, y, d) =>
            Noise.Edge(0.52f, 0.66f, Rough.Layers(x * 5 + 2, y * 9) + 0.12f * (1 - d)) * Noise.Edge(1, 0.4f, float.Hypot(x, y * 1.5f)),
        [LifeSprite.Line] = (x, y, _) => Noise.Edge(0.05f, 0, MathF.Abs(x)) * Noise.Edge(1, 0, MathF.Abs(y)),
        [LifeSprite.Curtain] = (x, y, _) =>
            Noise.Edge(1, 0, MathF.Abs(x)) * (y < -0.78f ? Noise.Edge(-1, -0.78f, y) : MathF.Pow(MathF.Max(0, 1 - y) / 1.78f, 1.8f)),
    };

    /// <summary>
    /// One ray of the star: brightest where across is 0, gone at an across of 0.25 and at an along
    /// of about 0.91. Star adds it twice with x and y swapped, which makes a cross.
    /// </summary>
    static float Spike(float across, float along) => MathF.Max(0, 0.035f / (MathF.Abs(across) + 0.03f) - 0.1f)
        * MathF.Max(0, 1 - MathF.Abs(along) * 1.1f) * MathF.Max(0, 1 - MathF.Abs(across) * 4);

    /// <summary>
    /// A sprite found neither in Hazy nor in the switch leaves its cell clear without an error, so
    /// a new LifeSprite needs an entry in one of them.
    /// </summary>
    static void PaintCommon(Canvas c, LifeSprite sprite)
    {
        Vector3 white = Vector3.One, grey = new(0.72f);
        if (Hazy.TryGetValue(sprite, out var cover))
            c.Each(-1, -1, 1, 1, (column, row, x, y) => c.Cover(column, row, white, cover(x, y, float.Hypot(x, y))));
        switch (sprite)
        {
            case LifeSprite.Leaf: // maple: five points
                Vector2[] half = [new(0, 1), new(0.14f, 0.62f), new(0.34f, 0.70f), new(0.30f, 0.34f), new(0.60f, 0.50f), new(0.66f, 0.34f),
                    new(0.98f, 0.30f), new(0.78f, 0.04f), new(0.86f, -0.10f), new(0.40f, -0.30f), new(0.44f, -0.46f), new(0.05f, -0.38f)];
                // The right half runs from the tip down to the stalk and its mirror image runs
                // back up; without Reverse the outline would cross itself.
                c.Fill([.. half, .. half.Reverse().Select(p => new Vector2(-p.X, p.Y))],
                    (x, y) => new Vector4(MathF.Abs(x) < 0.035f ? grey : Vector3.Lerp(white, grey, x * 0.5f + 0.3f), 1));
                c.Stroke([new(0, -0.3f), new(0.06f, -0.95f)], 0.08f, 0.06f, grey);
                break;
            case LifeSprite.Petal:
                c.Fill([new(0, -0.9f), new(0.5f, -0.2f), new(0.42f, 0.6f), new(0.08f, 0.72f), new(0, 0.55f), new(-0.08f, 0.72f), new(-0.42f, 0.6f),
                    new(-0.5f, -0.2f)], white, grey);
                break;
            case LifeSprite.Kite:
                // The product is positive in the upper right and lower left quarters about the
                // crossing at 0, 0.35, so white and grey alternate.
                c.Fill([new(0, 0.95f), new(0.5f, 0.35f), new(0, -0.35f), new(-0.5f, 0.35f)],
                    (x, y) => new Vector4(x * (y - 0.35f) > 0 ? white : grey, 1));
                c.Stroke([new(0, -0.35f), new(0.12f, -0.55f), new(-0.08f, -0.75f), new(0.06f, -1)], 0.04f, 0.03f, white);
                foreach (var (x, y) in new[] { (0.06f, -0.56f), (-0.04f, -0.76f) })
                    c.Fill([new(x - 0.16f, y + 0.08f), new(x + 0.16f, y - 0.08f), new(x + 0.16f, y + 0.08f), new(x - 0.16f, y - 0.08f)], white);
                break;
            case LifeSprite.Lantern: // paper, brightest in the middle
                c.Each(-0.62f, -0.8f, 0.62f, 0.8f, (px, py, x, y) =>
                {
                    // d is 1 on the rim of a rounded box, where the cover below reaches 0. The
                    // remainder of y * 5 darkens a thin rib at each step of 0.2 from the middle.
                    float d = MathF.Pow(MathF.Abs(x) / 0.58f, 2.6f) + MathF.Pow(MathF.Abs(y) / 0.74f, 4);
                    c.Cover(px, py, Vector3.Lerp(white, new Vector3(0.62f, 0.5f, 0.5f),
                        MathF.Min(1, d * 0.8f) + (MathF.Abs(y * 5 % 1) < 0.12f ? 0.12f : 0)), (1 - d) * 12);
                });
                c.Fill([new(-0.34f, 0.70f), new(0.34f, 0.70f), new(0.34f, 0.82f), new(-0.34f, 0.82f)], new Vector3(0.45f, 0.3f, 0.3f));
                c.Fill([new(-0.34f, -0.82f), new(0.34f, -0.82f), new(0.34f, -0.70f), new(-0.34f, -0.70f)], new Vector3(0.45f, 0.3f, 0.3f));
                break;
            case LifeSprite.Candle:
                c.Fill([new(-0.75f, -0.62f), new(0.75f, -0.62f), new(0.5f, -0.95f), new(-0.5f, -0.95f)], new Vector3(0.62f, 0.42f, 0.5f),
                    new Vector3(0.3f, 0.2f, 0.3f));
                c.Fill([new(-0.22f, -0.65f), new(0.22f, -0.65f), new(0.2f, 0), new(-0.2f, 0)], white, grey);
                c.Fill([new(0, 0.85f), new(0.16f, 0.35f), new(0.10f, 0.08f), new(-0.10f, 0.08f), new(-0.16f, 0.35f)], white);
                break;
            case LifeSprite.Jelly:
                c.Each(-0.8f, 0, 0.8f, 0.95f, (px, py, x, y) =>
                {
                    // d is 1 at about 0.74 to the side and 0.89 up. The cover grows with its
                    // square, so the bell is thin in the middle and dense towards the rim.
                    float d = MathF.Sqrt(x * x / 0.55f + y * y / 0.8f);
                    c.Cover(px, py, white, Noise.Edge(1, 0.9f, d) * (0.35f + 0.6f * d * d + (MathF.Abs(MathF.Sin(x * 11)) < 0.2f ? 0.15f : 0)));
                });
                // Seven arms start at 0.02, inside the bell; the middle one hangs to -0.95, the
                // outermost to -0.68.
                for (int i = -3; i <= 3; i++)
                    c.Stroke([new(i * 0.17f, 0.02f), new(i * 0.19f + 0.06f, -0.3f), new(i * 0.15f - 0.05f, -0.62f),
                        new(i * 0.17f, -0.95f + MathF.Abs(i) * 0.09f)], 0.07f, 0.015f, white, 0.7f);
                break;
            case LifeSprite.WingsUp:
                c.Fill([new(0, -0.12f), new(-0.35f, 0.32f), new(-0.95f, 0.50f), new(-0.42f, 0.10f), new(-0.08f, -0.32f), new(0.08f, -0.32f),
                    new(0.42f, 0.10f), new(0.95f, 0.50f), new(0.35f, 0.32f)], white, grey);
                break;
            case LifeSprite.WingsDown:
                c.Fill([new(0, 0.10f), new(-0.45f, 0.16f), new(-0.98f, -0.26f), new(-0.42f, -0.06f), new(-0.08f, -0.16f), new(0.08f, -0.16f),
                    new(0.42f, -0.06f), new(0.98f, -0.26f), new(0.45f, 0.16f)], white, grey);
                break;
        }
    }
}
