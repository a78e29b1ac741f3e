/*
 * Turns recipes into the painted mesh the angler stands on. Add finds the builder for a recipe's
 * name in Parts, and that builder appends its shapes to one shared Shipwright, whose mesh Finish
 * hands over. On the way Add gathers contacts, and the builders of hulls and platforms replace
 * waterline; Shadow makes a second mesh from these two, so call it, like Finish, after the last
 * Add. Builders may also add to Lamps, which the caller reads.
 */
namespace Workshop.Places;

/// <summary>Builds hulls and platforms. Smaller things lie in BoatMaker.Things.cs.</summary>
sealed partial class BoatMaker(int seed)
{
    /// <summary>
    /// Holds the geometry and also the random numbers. The builders draw from one sequence, so an
    /// extra draw, or a recipe moved to another place in the order, changes the random shades and
    /// grain of what is built after it.
    /// </summary>
    readonly Shipwright shapes = new(seed);
    /// <summary>Where lamps hang; the last number is the size of the halo.</summary>
    public readonly List<Vector4> Lamps = [];
    /// <summary>Half the width at the water line, by distance: the shadow follows it.</summary>
    (float Away, float Half)[] waterline = [(0.5f, 1), (3.2f, 1)];

    /// <summary>Where small things touch the deck: each gets a soft shadow, else it would hover. The last number is its radius.</summary>
    readonly List<Vector4> contacts = [];

    static readonly Vector3 Rope = Rgb.Parse("E8CC94"), Plank = Rgb.Parse("F0BC84");

    /// <summary>High enough to stay above the water while the boat rocks.</summary>
    const float ShadowHeight = 0.045f;

    public Mesh Finish() => shapes.Finish();

    /// <summary>
    /// The entries take the maker as an argument, so one static table serves all makers. A key in
    /// Footprints has to match the key here exactly, or the part gets no soft shadow from Add.
    /// </summary>
    static readonly Dictionary<string, Action<BoatMaker, Recipe>> Parts = new()
    {
        ["hull"] = (m, r) => m.Hull(r),
        ["sleigh"] = (m, r) => m.Sleigh(Own(r, "E0302A")),
        ["present"] = (m, r) => m.Present(r.Point("at"), r.Number("size", 0.3f), r.Number("turn"), Own(r, "4FA7C9"), r.Colours("ribbon", "FFD04A")[0]),
        ["raft"] = (m, r) => m.Raft(r),
        ["deck"] = (m, r) => m.Deck(r),
        ["plates"] = (m, r) => m.Plates(r),
        ["columns"] = (m, _) => m.Columns(),
        ["post"] = (m, r) => m.Post(r),
        ["rail"] = (m, r) => m.Rail(r),
        ["outrigger"] = (m, r) => m.Outrigger(Own(r, "FFC83A")),
        ["lantern"] = (m, r) => m.Lantern(r.Point("at"), r.Number("size", 1), Own(r, "4A5A6A")),
        ["bucket"] = (m, r) => m.Bucket(r.Point("at"), Own(r, "B8CCD8")),
        ["hat"] = (m, r) => m.Hat(r.Point("at")),
        ["ring"] = (m, r) => m.LifeRing(r.Point("at")),
        ["box"] = (m, r) => m.FishBox(r.Point("at"), r.Number("turn"), Own(r, "4FA7C9")),
        ["stove"] = (m, r) => m.Stove(r.Point("at")),
        ["kettle"] = (m, r) => m.Kettle(r.Point("at")),
        ["mat"] = (m, r) => m.Mat(r.Point("at"), r.Range("half", 0.4f)),
        ["cat"] = (m, r) => m.Cat(r.Point("at")),
        ["pot"] = (m, r) => m.FlowerPot(r.Point("at"), Own(r, "F0568C")),
        ["eyes"] = (m, r) => m.Eyes(r.Point("at")),
        ["cloud"] = (m, r) => m.CloudSail(r.Point("at")),
        ["telescope"] = (m, r) => m.Telescope(r.Point("at")),
        ["hide"] = (m, r) => m.Hide(r.Point("at")),
        ["lights"] = (m, r) => m.Lights(r),
        ["leaves"] = (m, r) => m.Leaves(r.Point("at"), r.Range("half", 0.8f)),
        ["rack"] = (m, r) => m.Rack(r.Point("at")),
        ["rope"] = (m, r) => m.Coil(r.Point("at")),
        ["snow"] = (m, r) => m.SnowHeaps(r.Lists("heaps")),
    };

    /// <summary>Radius of the shadow under the things that stand on a deck.</summary>
    static readonly Dictionary<string, float> Footprints = new()
    {
        ["lantern"] = 0.2f,
        ["bucket"] = 0.23f,
        ["hat"] = 0.3f,
        ["box"] = 0.33f,
        ["stove"] = 0.28f,
        ["kettle"] = 0.22f,
        ["cat"] = 0.29f,
        ["pot"] = 0.16f,
        ["rope"] = 0.21f,
        ["telescope"] = 0.2f,
    };

    /// <summary>
    /// An unknown name throws before anything is changed; Boats.Built catches that and adds the
    /// name of the file. The shadow's radius is the footprint times the recipe's size: a lantern of
    /// size 1.5 gets 0.2 * 1.5 = 0.3.
    /// </summary>
    public void Add(Recipe r)
    {
        if (!Parts.TryGetValue(r.Name, out var build))
            throw new InvalidDataException($"Nobody knows how to build \"{r.Name}\".");
        // What is higher than any deck sits on a post.
        if (Footprints.TryGetValue(r.Name, out float radius) && r.Point("at").Y < 1.7f)
            contacts.Add(new Vector4(r.Point("at"), radius * r.Number("size", 1)));
        build(this, r);
    }

    static Vector3 Own(Recipe r, string otherwise) => r.Colours("colour", otherwise)[0];

    void Coil(Vector3 at)
    {
        // The radii run 0.135, 0.116, 0.121, 0.102. Neighbouring turns lie less than twice their
        // thickness apart, so they sink into each other and no gap shows between them.
        for (int i = 0; i < 4; i++)
            shapes.Ring(at + new Vector3(0, 0.014f + 0.02f * i, 0), 0.135f - 0.012f * (i % 2) - 0.007f * i, 0.018f, i % 2 == 0 ? Rope : Rope * 0.9f);
    }

    void SnowHeaps(float[][] heaps)
    {
        // A heap needs six numbers, and the last two change places on the way: 0, 1, 2, 0.3, 0.2,
        // 0.1 becomes the place (0, 1, 2) and the vector (0.3, 0.1, 0.2).
        foreach (float[] heap in heaps)
            Snow(new Vector3(heap[0], heap[1], heap[2]), new Vector3(heap[3], heap[5], heap[4]));
    }

    /// <summary>
    /// Rails, walls, floor and foredeck take their points from the same two curves, Half for the
    /// width and Top for the height, so they fit together at any span, beam or sheer. Change a
    /// curve and they all follow; change the offsets of one surface and gaps can open beside it.
    /// </summary>
    void Hull(Recipe r)
    {
        Vector2 span = r.Has("span") ? r.Range("span") : new Vector2(0.3f, 3.4f);
        float beam = r.Number("beam", 1.06f), height = r.Number("height", 1.2f), sheer = r.Number("sheer", 0.35f), fore = r.Number("foredeck", 0.72f),
            bench = r.Number("bench", 1.8f), floor = height * 0.55f;
        // Any "smooth" other than 0 swaps the planks of rail, walls and foredeck for plain paint.
        // Floor boards and bench stay wooden either way.
        bool wood = r.Number("smooth") == 0;
        Vector3 deck = r.Colours("deck", "6CC05A")[0], rail = r.Colours("rail", "F4E2BE")[0], inside = r.Colours("inside", "E8B888")[0],
            boards = r.Colours("floor", "F0C494")[0], seat = r.Colours("seat", "F4CC9A")[0];
        // Clamped, because the hull's points begin 0.9 before span.X: all of that stretch counts
        // as 0 and keeps the full width and the lowest rail.
        float T(float z) => Math.Clamp((z - span.X) / (span.Y - span.X), 0, 1);
        float Half(float z)
        {
            // The first 12 percent keep the full beam, then the width falls to nothing at the bow.
            // Halfway through the rest, t = 0.5 gives (1 - 0.203) to the power 0.86, about 0.82 of
            // the beam.
            float t = MathF.Max(0, (T(z) - 0.12f) / 0.88f);
            return beam * MathF.Pow(1 - MathF.Pow(t, 2.3f), 0.86f);
        }
        // The square keeps the rail nearly level at first and lifts it late: with the default
        // numbers 1.2 at the near end, about 1.29 in the middle and 1.55 at the bow.
        float Top(float z) => height + sheer * T(z) * T(z);
        const int steps = 26;
        // Spaces the cross-sections unevenly, since the outline bends most at the bow. With the
        // default span the first step covers about 0.99 and the last only 0.03; step 0 lands on
        // span.X - 0.9 and step 26 on span.Y.
        float Z(int i) => span.X - 0.9f + (span.Y - span.X + 0.9f) * MathF.Sqrt(i / (float)steps * (2 - i / (float)steps) * 0.6f + i / (float)steps * 0.4f);
        waterline = [.. Enumerable.Range(0, 13).Select(i => (span.X + (span.Y - span.X) * i / 12f,
            Half(span.X + (span.Y - span.X) * i / 12f) * 0.98f))];

        foreach (float side in new[] { -1f, 1f })
        {
            // Rail: outer side, flat top, inner side. It runs into the stem at the bow.
            Vector3[,] points = new Vector3[steps + 1, 6], outward = new Vector3[steps + 1, 6];
            for (int i = 0; i <= steps; i++)
            {
                // The rail thins out as the hull closes: at w = 0 it is 0.03 thick instead of
                // 0.10.
                float z = Z(i), w = Half(z), y = Top(z), thick = MathF.Min(0.10f, w + 0.03f);
                (float X, float Y, Vector3 N)[] ring = [(w + 0.035f, y - 0.10f, new(side, 0, 0.3f)), (w + 0.04f, y + 0.005f, new(side, 0.6f, 0.2f)),
                    (w + 0.02f, y + 0.028f, Vector3.UnitY),
                    (w - thick + 0.025f, y + 0.028f, Vector3.UnitY), (w - thick, y, new(-side, 0.6f, 0)), (w - thick, y - 0.09f, new(-side, 0, 0))];
                // Near the bow the inner points would cross the middle, for example w - thick =
                // -0.03 at w = 0. Holding them at 0 lets both rails meet there instead of running
                // through each other.
                for (int k = 0; k < 6; k++)
                    (points[i, k], outward[i, k]) = (new Vector3(side * MathF.Max(0, ring[k].X), ring[k].Y, z), ring[k].N);
            }
            shapes.Sheet(points, outward, (_, k) => rail * (k is 0 or 5 ? 0.72f : 1), wood ? shapes.Skin(true) : null);
            // Inner wall in five planks, darker towards the floor.
            for (int plank = 0; plank < 5; plank++)
            {
                Vector3[,] p = new Vector3[steps + 1, 2], n = new Vector3[steps + 1, 2];
                for (int i = 0; i <= steps; i++)
                    for (int k = 0; k < 2; k++)
                    {
                        // v goes from 0 under the rail to 1 at the floor, where the wall has drawn
                        // in to 66 percent of its width. The lower edge of one plank has the same
                        // v as the upper edge of the next, so no crack opens between them.
                        float z = Z(i), v = (plank + k) / 5f, w = MathF.Max(0, Half(z) - 0.08f) * (1 - 0.34f * v * v),
                            y = Top(z) - 0.06f + (floor - Top(z) + 0.06f) * v;
                        (p[i, k], n[i, k]) = (new Vector3(side * w, y, z), new Vector3(-side, 0.5f, -0.45f * T(z)));
                    }
                int own = plank;
                // The shade also runs on across the joint, from 1.0 to 0.9 on the first plank and
                // from 0.9 to 0.8 on the second. Only the grain jumps, because each plank asks for
                // its own skin.
                shapes.Sheet(p, n, (_, k) => inside * (1.0f - 0.10f * (own + k)), wood ? shapes.Skin(true) : null);
            }
            // Outer wall, seen when the boat heels.
            Vector3[,] q = new Vector3[steps + 1, 2], m = new Vector3[steps + 1, 2];
            // The upper edge lies at Top - 0.08, above the rail's outer lower edge at Top - 0.10,
            // so the two overlap. The lower edge goes just below height 0.
            for (int i = 0; i <= steps; i++)
                for (int k = 0; k < 2; k++)
                    (q[i, k], m[i, k]) = (new Vector3(side * Half(Z(i)) * (k == 0 ? 1.01f : 0.86f), k == 0 ? Top(Z(i)) - 0.08f : -0.05f, Z(i)),
                        new Vector3(side, 0, 0.4f));
            shapes.Sheet(q, m, (_, k) => deck * (k == 0 ? 0.95f : 0.6f));
        }
        // Floor boards run lengthwise.
        float foreZ = span.X + (span.Y - span.X) * fore, reach = foreZ + 0.25f;
        // The default beam gives (int)6.89 = 6 boards; a narrow boat still gets three.
        int boardCount = Math.Max(3, (int)(beam * 6.5f));
        for (int b = 0; b < boardCount; b++)
        {
            // Spreads the joints evenly over the floor: of six boards, k = 0, 3 and 6 lie at the
            // left edge, the middle and the right edge. The factor 0.68 is a little more than the
            // wall's 0.66 at floor height, so the boards reach into the wall and hide the seam.
            float Edge(float z, int k) => (MathF.Max(0.02f, Half(z) - 0.08f) * 0.68f) * (2f * k / boardCount - 1);
            Vector3[,] p = new Vector3[9, 2], n = new Vector3[9, 2];
            for (int i = 0; i < 9; i++)
                for (int k = 0; k < 2; k++)
                {
                    float z = 0.3f + (reach - 0.3f) * i / 8;
                    (p[i, k], n[i, k]) = (new Vector3(Edge(z, b + k), floor, z), Vector3.UnitY);
                }
            float own = 0.88f + 0.12f * shapes.Random.NextSingle();
            // The last two rows are darker, for there the floor passes under the foredeck. It runs
            // on beyond the wall that closes the bow, so no slit shows at its foot.
            shapes.Sheet(p, n, (i, _) => boards * own * (i > 6 ? 0.62f : 1), shapes.Skin(true));
        }
        // Foredeck in four boards that meet at the stem, closed by a beam.
        int parts = beam < 0.8f ? 2 : 4;
        for (int b = 0; b < parts; b++)
        {
            Vector3[,] p = new Vector3[11, 2], n = new Vector3[11, 2];
            for (int i = 0; i < 11; i++)
                for (int k = 0; k < 2; k++)
                {
                    // u goes from -1 at the left edge to 1 at the right. The term with 1 - u * u
                    // arches the deck, 0.035 higher in the middle than at the edges, and the
                    // normals lean outwards to match.
                    float z = foreZ + (span.Y - foreZ) * i / 10, u = 2f * (b + k) / parts - 1;
                    (p[i, k], n[i, k]) = (new Vector3(u * MathF.Max(0, Half(z) - 0.05f), Top(z) - 0.03f + 0.035f * (1 - u * u), z),
                        new Vector3(u * 0.25f, 1, 0));
                }
            float own = 0.94f + 0.06f * (b % 2);
            shapes.Sheet(p, n, (_, _) => deck * own, wood ? shapes.Skin(true) : null);
        }
        float y0 = Top(foreZ), half = Half(foreZ) - 0.06f;
        shapes.Box(new Vector3(0, y0 - 0.02f, foreZ), new Vector3(half, 0.055f, 0.045f), rail, wood);
        // This wall shuts off the hollow bow. Its normal points back at the angler, and the second
        // colour darkens it towards the floor.
        shapes.Quad(new(-half, y0 - 0.05f, foreZ + 0.02f), new(half, y0 - 0.05f, foreZ + 0.02f), new(half * 0.7f, floor, foreZ + 0.02f),
            new(-half * 0.7f, floor, foreZ + 0.02f), -Vector3.UnitZ, Rgb.Mix(inside, deck, 0.35f) * 0.72f, wood,
            Rgb.Mix(inside, deck, 0.35f) * 0.40f);
        // The bench in front of the angler's knees.
        float bw = Half(bench) - 0.07f;
        // Two boards, each 0.17 deep with their middles 0.185 apart, leave a slit of 0.015 between
        // them.
        shapes.Box(new Vector3(0, height - 0.16f, bench), new Vector3(bw, 0.03f, 0.085f), seat, true);
        shapes.Box(new Vector3(0, height - 0.16f, bench - 0.185f), new Vector3(bw, 0.03f, 0.085f), seat * 0.95f, true);
        // The stem closes the rails.
        shapes.Turned(new Vector3(0, Top(span.Y) - 0.12f, span.Y - 0.035f), [(0.060f, 0), (0.064f, 0.15f), (0.050f, 0.185f), (0, 0.195f)], rail,
            wood, sides: 12);
    }

    void Raft(Recipe r)
    {
        int poles = (int)r.Number("poles", 11);
        // The radius follows from the number of poles, so that the raft keeps its width: 1.08 / 11
        // is about 0.098. Poles stand 2.02 radii apart, which leaves a hair's breadth between
        // them.
        float half = r.Number("half", 1.08f), thick = half / poles;
        var colours = r.Colours("colours", "D2B468", "B9A25A", "DCC080");
        for (int i = 0; i < poles; i++)
        {
            // Subtracting the radius puts the tops at 0.60 whatever the number of poles. The far
            // ends are uneven by chance, and outer poles end a little sooner.
            float x = (i - (poles - 1) / 2f) * thick * 2.02f, end = 3.25f + 0.13f * shapes.Random.NextSingle() - 0.05f * MathF.Abs(x),
                y = 0.60f - thick;
            var own = colours[i % colours.Length] * (0.92f + 0.08f * shapes.Random.NextSingle());
            // Moves the knots of each pole by a different amount, or they would line up across the
            // raft.
            float shift = shapes.Random.NextSingle() * 0.4f;
            // A knot every half step: two rings close together, darker between.
            var path = new List<Vector3>();
            var tone = new List<float>();
            // path and tone must grow together, since the ring's index into one is used for the
            // other below. The largest offset, 0.42, stays under the step of 0.46, so the points
            // keep moving forward and the tube never folds back.
            for (float z = 0.2f + shift; z < end; z += 0.46f)
                foreach (var (dz, k) in new[] { (0f, 0.60f), (0.018f, 1.12f), (0.05f, 1f), (0.42f, 0.93f) })
                    if (z + dz < end)
                    {
                        // Beyond 2.3 the poles bend upwards with the square of the distance: 0.06
                        // at 2.95 - 2.3 = 0.65 would be too much, the formula gives 0.05. The bars
                        // across use the same curve.
                        path.Add(new Vector3(x, y + 0.12f * MathF.Pow(MathF.Max(0, z + dz - 2.3f), 2), z + dz));
                        tone.Add(k);
                    }
            shapes.Tube([.. path], thick, own, sides: 10, ring: k => own * tone[k]);
            // A tube is open at its ends, so a flat ball closes the far one that the angler sees.
            shapes.Ball(path[^1], new Vector3(thick * 0.97f, thick * 0.97f, 0.02f), own * 0.55f, 4, 8);
        }
        foreach (float z in new[] { 1.75f, 2.95f })
        {
            float y = 0.62f + 0.12f * MathF.Pow(MathF.Max(0, z - 2.3f), 2);
            shapes.Tube([new(-half * 1.02f, y, z), new(half * 1.02f, y, z)], 0.045f, Rgb.Parse("B89A50"), true);
            // Adding thick moves each lashing from the middle of a pole to its right edge, where
            // the next pole begins.
            for (int i = 0; i < poles; i++) // lashings
                foreach (float d in new[] { -0.018f, 0.018f })
                    shapes.Ring(new Vector3((i - (poles - 1) / 2f) * thick * 2.02f + thick, y - 0.005f, z + d), 0.056f, 0.012f, Rope, steps: 8);
        }
        waterline = [(0.5f, half), (3.2f, half)];
    }

    /// <summary>Boards across, as on every good pier.</summary>
    void Deck(Recipe r)
    {
        float half = r.Number("half", 1.02f), end = r.Number("end", 3.05f);
        var colours = r.Colours("colours", "F0C090", "E2AE7C");
        int row = 0;
        // Rows are laid from the far end towards the angler. Boards are 0.256 deep in steps of
        // 0.268, so a gap of 0.012 stays open; an end of 3.05 gives nine rows.
        for (float z = end - 0.13f; z > 0.7f; z -= 0.268f, row++)
        {
            // The joint wanders through three places, about -0.35, 0.08 and 0.51 for the default
            // width, so that it never continues straight into the next row. The outer ends stick
            // out by up to 0.03 at random.
            float seam = (row % 3 - 1) * half * 0.42f + half * 0.08f, l = half + 0.03f * shapes.Random.NextSingle(),
                right = half + 0.03f * shapes.Random.NextSingle();
            Vector3 a = colours[row % colours.Length] * (0.93f + 0.07f * shapes.Random.NextSingle()),
                b = colours[(row + 1) % colours.Length] * (0.93f + 0.07f * shapes.Random.NextSingle());
            // A board from -l to seam has its middle at (seam - l) / 2 and half its length is
            // (seam + l) / 2. Taking off 0.004 at each end leaves the joint visible.
            shapes.Box(new Vector3((seam - l) / 2, 1.12f, z), new Vector3((seam + l) / 2 - 0.004f, 0.04f, 0.128f), a, true);
            shapes.Box(new Vector3((seam + right) / 2, 1.12f, z), new Vector3((right - seam) / 2 - 0.004f, 0.04f, 0.128f), b, true);
            foreach (float x in new[] { -half + 0.09f, seam - 0.06f, seam + 0.06f, half - 0.09f })
                shapes.Ball(new Vector3(x, 1.160f, z), new Vector3(0.014f, 0.006f, 0.014f), Rgb.Parse("6A5448"), 3, 6);
        }
        shapes.Box(new Vector3(0, 0.98f, end - 0.06f), new Vector3(half - 0.05f, 0.10f, 0.05f), Plank * 0.62f, true);
        waterline = [(0.5f, half), (end, half)];
    }

    /// <summary>Riveted iron plates with a painted edge.</summary>
    void Plates(Recipe r)
    {
        var colours = r.Colours("colours", "A8604E");
        var edge = r.Colours("edge", "E0B83C")[0];
        for (int row = 0; row < 5; row++)
            for (int column = 0; column < 3; column++)
            {
                float x = (column - 1) * 0.72f, z = 2.80f - row * 0.50f;
                var own = colours[(row * 2 + column) % colours.Length] * (0.92f + 0.1f * shapes.Random.NextSingle());
                shapes.Box(new Vector3(x, 1.10f, z), new Vector3(0.352f, 0.03f, 0.242f), own);
                // Four rivets along the near edge, then four along the far one. Their middles lie
                // just above the plate's top at 1.13, so about half of each shows.
                for (int k = 0; k < 8; k++)
                    shapes.Ball(new Vector3(x + (k % 4 - 1.5f) * 0.205f, 1.132f, z + (k < 4 ? -0.2f : 0.2f)), new Vector3(0.018f, 0.012f, 0.018f),
                        own * 1.25f, 3, 6);
            }
        shapes.Box(new Vector3(0, 1.09f, 3.09f), new Vector3(1.12f, 0.055f, 0.045f), edge);
        foreach (float s in new[] { -1f, 1f })
            shapes.Box(new Vector3(s * 1.11f, 1.09f, 1.9f), new Vector3(0.035f, 0.055f, 1.2f), edge);
        waterline = [(0.5f, 1.12f), (3.12f, 1.12f)];
    }

    /// <summary>The tops of basalt columns, honeycomb with steps.</summary>
    void Columns()
    {
        // A hexagon of radius r is 1.73 r wide and its rows fit 1.5 r apart. The factors 1.74 and
        // 1.51 below are slightly larger and leave thin cracks; odd rows shift by half a column.
        const float r = 0.27f;
        for (int row = 0; row < 8; row++)
            for (int column = -4; column <= 4; column++)
            {
                float x = (column + (row % 2) * 0.5f) * r * 1.74f, z = 3.02f - row * r * 1.51f, away = MathF.Abs(x) / 1.25f;
                // Keeps columns within about 1.28 of the middle, and in the farthest row only the
                // three within 0.65, which rounds off the front.
                if (away > 1.02f || (row == 0 && MathF.Abs(x) > 0.65f))
                    continue;
                float top = row == 0 ? 0.95f : 1.10f + 0.04f * shapes.Random.NextSingle() - (away > 0.8f ? 0.16f : 0);
                var own = Rgb.Mix(Rgb.Parse("4A4456"), Rgb.Parse("665C6A"), shapes.Random.NextSingle());
                Vector3 P(int i, float k, float y) => new(x + MathF.Sin(i * MathF.PI / 3) * r * k, y, z + MathF.Cos(i * MathF.PI / 3) * r * k);
                for (int i = 0; i < 6; i++)
                {
                    // The two corners minus twice the middle give an arrow through the centre of
                    // this side. Its length does not matter, as Quad normalizes it.
                    var outward = P(i, 1, 0) + P(i + 1, 1, 0) - 2 * new Vector3(x, 0, z);
                    shapes.Quad(P(i, 0.975f, top - 0.02f), P(i + 1, 0.975f, top - 0.02f), P(i + 1, 0.975f, 0), P(i, 0.975f, 0), outward,
                        own * 0.72f, second: own * 0.35f);
                    // A narrow slope between top and side, lighter than both, so that the edges of
                    // the columns stand out.
                    shapes.Quad(P(i, 0.91f, top), P(i + 1, 0.91f, top), P(i + 1, 0.975f, top - 0.02f), P(i, 0.975f, top - 0.02f),
                        outward + Vector3.UnitY * 0.3f, own * 1.45f);
                }
                shapes.Quad(P(0, 0.91f, top), P(1, 0.91f, top), P(2, 0.91f, top), P(3, 0.91f, top), Vector3.UnitY, own);
                shapes.Quad(P(3, 0.91f, top), P(4, 0.91f, top), P(5, 0.91f, top), P(0, 0.91f, top), Vector3.UnitY, own * 0.97f);
            }
        // Warmth from below shines through the cracks around the kettle.
        shapes.Shines = true;
        // The glowing disc lies between 0.98 and 1.06, below the tops of the inner columns at 1.10
        // and more, so it shows only in the cracks.
        shapes.Turned(new Vector3(-0.35f, 1.03f, 2.28f), [(0.52f, -0.05f), (0.36f, 0.02f), (0, 0.03f)], Rgb.Parse("FF8A2E"), sides: 16,
            ring: k => Rgb.Parse(k == 0 ? "40181C" : k == 1 ? "E85A1E" : "FFB84A"));
        // The switch holds for every vertex added while it is on. Left on, it would make the next
        // part glow as well.
        shapes.Shines = false;
        // A halo of size 0 draws no square in Boats.Halos, yet the entry still counts as a lamp
        // and can give the hull its lampPlace.
        Lamps.Add(new Vector4(-0.32f, 1.22f, 2.16f, 0));
        waterline = [(0.5f, 1.2f), (2.7f, 1.2f), (3.2f, 0.7f)];
    }

    /// <summary>A dark seam on the water ties the boat to it, and its load to the deck. Red says how dark.</summary>
    public Mesh Shadow()
    {
        // A builder of its own, so that the shadow neither lands in the boat's mesh nor uses up
        // its random numbers.
        var soft = new Shipwright();
        int n = waterline.Length;
        foreach (float side in new[] { -1f, 1f })
        {
            Vector3[,] p = new Vector3[n + 1, 3], up = new Vector3[n + 1, 3];
            for (int i = 0; i <= n; i++)
            {
                // One row more than waterline has: the extra one repeats the last entry and is
                // then drawn to the middle, which closes the seam round the front.
                var (z, half) = waterline[Math.Min(i, n - 1)];
                for (int k = 0; k < 3; k++)
                {
                    float grow = k == 0 ? -0.35f : k == 1 ? 0.06f : 0.38f;
                    // Three lines follow the hull: under it, just outside it and further out. For
                    // a half width of 1.08 they lie at 0.73, 1.14 and 1.46. The last two rows are
                    // also pushed away from the angler, to round the corner.
                    p[i, k] = new Vector3(side * MathF.Max(0, half + grow), ShadowHeight,
                        z + (i == n ? MathF.Max(0, grow) + 0.05f : i == n - 1 ? MathF.Max(0, grow) * 0.6f : 0));
                    if (i == n)
                        p[i, k].X = 0;
                    up[i, k] = Vector3.UnitY;
                }
            }
            // The strength falls to 0 at the outer line, so the shadow fades into the water
            // without an edge.
            soft.Sheet(p, up, (_, k) => new Vector3(k == 0 ? 0.6f : k == 1 ? 0.5f : 0)); // red = strength
        }
        // Each contact is a flat disc from strength 0 at the rim to 0.5 in the middle. It floats
        // 0.012 above the deck, or the two surfaces would flicker through each other, and it is
        // shifted slightly to the right and away.
        foreach (var c in contacts)
            soft.Turned(new Vector3(c.X + c.W * 0.10f, c.Y + 0.012f, c.Z + c.W * 0.05f), [(c.W, 0), (c.W * 0.72f, 0.0003f), (0, 0.0006f)],
                Vector3.Zero, sides: 16, ring: k => new Vector3(k == 0 ? 0 : k == 1 ? 0.28f : 0.50f));
        return soft.Finish();
    }
}
