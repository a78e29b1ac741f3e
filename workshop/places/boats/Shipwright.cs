/*
 * Gathers vertices and triangles in shared lists until Finish copies them into a mesh. Tube,
 * Turned and Ball work out a net of points with outward directions and pass it to Sheet, Ring goes
 * through Tube, and Box is made of Quads. Sheet and Quad store vertices with Add and then join
 * them with Triangle, which needs the positions to be there already. Random and Shines carry over
 * from one shape to the next, so the order of calls matters.
 */
namespace Workshop.Places;

/// <summary>
/// Collects boxes, tubes and turned shapes into one mesh. Points are given as x right, y up, z away from the angler.
/// Callers give outward directions, the builder finds the winding.
/// </summary>
sealed class Shipwright(int seed = 1)
{
    /// <summary>
    /// Vertex i owns entry i in positions, normals and texCoords and four bytes from 4 * i in
    /// colours. Only Add may extend these lists, or they fall out of step.
    /// </summary>
    readonly List<Vector3> positions = [], normals = [];
    readonly List<Vector2> texCoords = [];
    readonly List<byte> colours = [];
    /// <summary>
    /// Indices have 16 bits, so one mesh has room for 65,536 vertices.
    /// </summary>
    readonly List<ushort> indices = [];
    public readonly Random Random = new(seed);

    /// <summary>Vertices with alpha 0 shine by themselves once lamps are lit.</summary>
    public bool Shines;

    public Mesh Finish() => new([.. positions], [.. indices], [.. normals], [.. texCoords], [.. colours]);

    int Add(Vector3 p, Vector3 n, Vector2 uv, Vector3 colour)
    {
        positions.Add(p);
        normals.Add(n);
        texCoords.Add(uv);
        // Callers brighten colours by factors such as 1.45. Without the clamp a channel above 1
        // would not fit into its byte.
        colour = Vector3.Clamp(colour, Vector3.Zero, Vector3.One) * 255;
        colours.AddRange([(byte)colour.X, (byte)colour.Y, (byte)colour.Z, Shines ? (byte)0 : (byte)255]);
        return positions.Count - 1;
    }

    void Triangle(int a, int b, int c, Vector3 outward)
    {
        // The cross product is twice the triangle's area long. Triangles with almost no area are
        // dropped: they arise where points fall together, as at the poles of a ball or the tip of
        // a bow.
        var turn = Vector3.Cross(positions[b] - positions[a], positions[c] - positions[a]);
        if (turn.LengthSquared() < 1e-12f)
            return;
        // Swaps two corners when the cross product points along outward, so that in each stored
        // triangle it points the other way. Callers need not care about the order, but a wrong
        // outward turns the face inside out.
        if (Vector3.Dot(turn, outward) > 0)
            (b, c) = (c, b);
        indices.AddRange([(ushort)a, (ushort)b, (ushort)c]);
    }

    /// <summary>A part of the wood texture: one of its planks, or the plain corner for paint, metal and cloth.</summary>
    public Func<float, float, Vector2> Skin(bool wood, int plank = -1)
    {
        if (!wood)
            return (_, _) => new Vector2(0.5f, 0.875f);
        // A wooden skin draws a plank, unless one is given, and a shift; a plain one draws
        // nothing. Switching wood on or off therefore changes the random numbers that follow.
        if (plank < 0)
            plank = Random.Next(Tiles.Planks);
        float shift = Random.NextSingle();
        // The clamp keeps a small distance from the plank's edges, so the neighbouring plank does
        // not bleed in.
        return (along, across) => new Vector2(along * 0.42f + shift, (plank + Math.Clamp(across, 0.02f, 0.98f)) / 8f);
    }

    /// <summary>Four corners in order around. "Along" is the way from a to b.</summary>
    public void Quad(Vector3 a, Vector3 b, Vector3 c, Vector3 d, Vector3 outward, Vector3 colour, bool wood = false, Vector3? second = null)
    {
        var skin = Skin(wood);
        float length = Vector3.Distance(a, b);
        var n = Vector3.Normalize(outward);
        var far = second ?? colour;
        // The colour belongs to the edge from a to b, the second one to the edge from c to d, and
        // the face blends between them. The four vertices are not shared with other faces, which
        // keeps edges sharp.
        int i = Add(a, n, skin(0, 0), colour), j = Add(b, n, skin(length, 0), colour), k = Add(c, n, skin(length, 1), far),
            l = Add(d, n, skin(0, 1), far);
        Triangle(i, j, k, n);
        Triangle(i, k, l, n);
    }

    /// <summary>A block without its underside, turned about the upright axis.</summary>
    public void Box(Vector3 middle, Vector3 half, Vector3 colour, bool wood = false, float turn = 0)
    {
        var (sin, cos) = MathF.SinCos(turn * MathF.PI / 180);
        Vector3 P(float x, float y, float z) => middle + new Vector3(x * half.X * cos + z * half.Z * sin, y * half.Y,
            z * half.Z * cos - x * half.X * sin);
        Vector3 right = P(1, 0, 0) - middle, away = P(0, 0, 1) - middle;
        // Grain runs from a to b, so the top begins along whichever side is longer.
        if (half.X >= half.Z)
            Quad(P(-1, 1, -1), P(1, 1, -1), P(1, 1, 1), P(-1, 1, 1), Vector3.UnitY, colour, wood);
        else
            Quad(P(-1, 1, -1), P(-1, 1, 1), P(1, 1, 1), P(1, 1, -1), Vector3.UnitY, colour, wood);
        Vector3 side = colour * 0.86f, foot = colour * 0.60f;
        // On the sides a and b are the upper corners, so the shade goes from 0.86 at the top to
        // 0.60 at the foot.
        Quad(P(-1, 1, -1), P(1, 1, -1), P(1, -1, -1), P(-1, -1, -1), -away, side, wood, foot);
        Quad(P(-1, 1, 1), P(1, 1, 1), P(1, -1, 1), P(-1, -1, 1), away, side, wood, foot);
        Quad(P(-1, 1, -1), P(-1, 1, 1), P(-1, -1, 1), P(-1, -1, -1), -right, side, wood, foot);
        Quad(P(1, 1, -1), P(1, 1, 1), P(1, -1, 1), P(1, -1, -1), right, side, wood, foot);
    }

    /// <summary>A net of points with their normals, for example half a hull. Colour may change over the net.</summary>
    public void Sheet(Vector3[,] points, Vector3[,] outward, Func<int, int, Vector3> colour, Func<float, float, Vector2>? skin = null)
    {
        // The net needs at least two columns, because the place across is c / (columns - 1). The
        // grain follows Z. Outward directions may have any length, and the tiny push upwards saves
        // a zero vector from becoming NaN.
        skin ??= Skin(false);
        int rows = points.GetLength(0), columns = points.GetLength(1), first = positions.Count;
        for (int r = 0; r < rows; r++)
            for (int c = 0; c < columns; c++)
                Add(points[r, c], Vector3.Normalize(outward[r, c] + new Vector3(0, 1e-6f, 0)), skin(points[r, c].Z, c / (columns - 1f)),
                    colour(r, c));
        for (int r = 0; r + 1 < rows; r++)
            for (int c = 0; c + 1 < columns; c++)
            {
                int i = first + r * columns + c;
                // The sum of the four corners decides the winding for both triangles; only its
                // direction counts.
                var n = outward[r, c] + outward[r + 1, c] + outward[r, c + 1] + outward[r + 1, c + 1];
                Triangle(i, i + 1, i + columns + 1, n);
                Triangle(i, i + columns + 1, i + columns, n);
            }
    }

    /// <summary>A round bar along a path: ropes, poles, handles.</summary>
    public void Tube(Vector3[] path, float radius, Vector3 colour, bool wood = false, float? endRadius = null, int sides = 8,
        Func<int, Vector3>? ring = null)
    {
        int n = path.Length;
        var points = new Vector3[n, sides + 1];
        var outward = new Vector3[n, sides + 1];
        for (int i = 0; i < n; i++)
        {
            // The direction at a point comes from its two neighbours, at the ends from the one
            // there is. A path needs at least two points, and these must not coincide, or the
            // direction is undefined.
            var along = Vector3.Normalize(path[Math.Min(i + 1, n - 1)] - path[Math.Max(i - 1, 0)]);
            // An upright bar is nearly parallel to UnitY and the cross product would vanish, so it
            // is measured against UnitX.
            var side = Vector3.Normalize(Vector3.Cross(along, MathF.Abs(along.Y) > 0.9f ? Vector3.UnitX : Vector3.UnitY));
            var up = Vector3.Cross(side, along);
            float r = radius + ((endRadius ?? radius) - radius) * i / (n - 1);
            // The last side repeats the first, which closes the tube.
            for (int s = 0; s <= sides; s++)
            {
                var (sin, cos) = MathF.SinCos(s * MathF.Tau / sides);
                outward[i, s] = side * cos + up * sin;
                points[i, s] = path[i] + outward[i, s] * r;
            }
        }
        Sheet(points, outward, (i, _) => ring?.Invoke(i) ?? colour, Skin(wood));
    }

    /// <summary>A shape from the potter's wheel: pairs of radius and height from bottom to top.</summary>
    public void Turned(Vector3 foot, (float Radius, float Height)[] profile, Vector3 colour, bool wood = false, int sides = 20,
        Func<int, Vector3>? ring = null)
    {
        int n = profile.Length;
        var points = new Vector3[n, sides + 1];
        var outward = new Vector3[n, sides + 1];
        for (int i = 0; i < n; i++)
        {
            var (a, b) = (profile[Math.Max(i - 1, 0)], profile[Math.Min(i + 1, n - 1)]);
            float rise = b.Height - a.Height, widen = b.Radius - a.Radius;
            for (int s = 0; s <= sides; s++)
            {
                var (sin, cos) = MathF.SinCos(s * MathF.Tau / sides);
                // The normal stands at right angles to the profile: a straight wall (widen 0)
                // faces outwards, a disc that narrows towards its middle faces up. Listing the
                // profile from top to bottom would turn the shape inside out.
                outward[i, s] = new Vector3(cos * rise, -widen, sin * rise);
                points[i, s] = foot + new Vector3(cos * profile[i].Radius, profile[i].Height, sin * profile[i].Radius);
            }
        }
        Sheet(points, outward, (i, _) => ring?.Invoke(i) ?? colour, wood ? Skin(true) : null);
    }

    public void Ball(Vector3 middle, Vector3 radii, Vector3 colour, int rings = 7, int sides = 12)
    {
        var points = new Vector3[rings + 1, sides + 1];
        var outward = new Vector3[rings + 1, sides + 1];
        for (int i = 0; i <= rings; i++)
            for (int s = 0; s <= sides; s++)
            {
                var (sin, cos) = MathF.SinCos(s * MathF.Tau / sides);
                var (high, wide) = MathF.SinCos((i / (float)rings - 0.5f) * MathF.PI);
                Vector3 way = new(wide * cos, high, wide * sin);
                // Dividing by the radii gives the true normal of a squashed ball; multiplying
                // would tilt it the wrong way. No radius may be 0.
                outward[i, s] = way / radii;
                points[i, s] = middle + way * radii;
            }
        Sheet(points, outward, (_, _) => colour);
    }

    /// <summary>A closed ring lying flat: rope coils, life rings, rims.</summary>
    public void Ring(Vector3 middle, float radius, float thick, Vector3 colour, Func<int, Vector3>? part = null, int steps = 20) =>
        Tube([.. Enumerable.Range(0, steps + 1).Select(i =>
        {
            // The last step lands on the first point again, so the open tube closes into a ring.
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / steps);
            return middle + new Vector3(cos * radius, 0, sin * radius);
        })], thick, colour, sides: 7, ring: part);
}
