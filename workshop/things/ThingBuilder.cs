namespace Workshop.Things;

/// <summary>Turns the parts of a look into pieces.</summary>
sealed class ThingBuilder
{
    readonly List<Clay> clays = [];
    readonly float detail;

    ThingBuilder(float detail) => this.detail = detail;

    /// <param name="detail">1 for an icon, about 0.4 for the fishing scene.</param>
    public static Piece[] Build(IEnumerable<Part> parts, float detail)
    {
        var builder = new ThingBuilder(detail);
        foreach (var part in parts)
            builder.Add(part, Matrix4x4.Identity, "body");
        return [.. builder.clays.Select(clay => clay.Bake())];
    }

    void Add(Part part, Matrix4x4 parent, string piece)
    {
        if (part.Piece != "")
            piece = part.Piece;
        var size = Vector(part.Scale);
        var turn = Maths.Radians * new Vector3(part.Turn.Length == 1 ? [0, 0, part.Turn[0]] : part.Turn);
        var own = Matrix4x4.CreateScale(size)
            * Matrix4x4.CreateRotationX(turn.X) * Matrix4x4.CreateRotationY(turn.Y) * Matrix4x4.CreateRotationZ(turn.Z)
            * Matrix4x4.CreateTranslation(Vector(part.At));
        for (int i = 0; i < part.Around; i++)
        {
            float angle = i * MathF.Tau / part.Around;
            var place = own * (part.Axis == "y" ? Matrix4x4.CreateRotationY(angle) : Matrix4x4.CreateRotationZ(-angle)) * parent;
            Form(part, place, piece);
        }
        if (part.Mirror)
            Form(part, own * Matrix4x4.CreateScale(-1, 1, 1) * parent, piece);
    }

    void Form(Part part, Matrix4x4 place, string piece)
    {
        var inside = part.Shape == "group" ? part.Parts : Fittings.Parts(part);
        foreach (var inner in inside)
            Add(inner, place, piece);
        if (inside.Length > 0)
            return;

        var paint = new Paint(part);
        var grid = Grid(part, paint.HasPattern);
        var clay = clays.Find(c => c.Name == piece && c.Clear == paint.Clear && c.HasRoomFor(grid.Length));
        if (clay == null)
            clays.Add(clay = new Clay(piece, paint.Clear));
        clay.Add(grid, place, paint);
    }

    Vector3[,] Grid(Part part, bool patterned)
    {
        // Patterns live in the vertices, so a patterned part needs more of them. Plain straight stretches need none.
        float fine = detail * (patterned ? 2.5f : 1), step = patterned || part.Puff > 0 ? 0.13f / fine : float.MaxValue;
        int bend = detail > 0.7f ? 4 : detail > 0.3f ? 2 : 1;
        float[] s = part.Size;
        float x = s[0], y = s.Length > 1 ? s[1] : x, z = s.Length > 2 ? s[2] : x;
        int Sides(float radius) => Math.Max(6, (int)(MathF.Sqrt(Math.Min(1.5f, radius)) * 40 * fine));

        switch (part.Shape)
        {
            case "ball":
                int rows = Math.Max(4, Sides(Math.Max(x, y)) / 2);
                var half = Enumerable.Range(0, rows + 1).Select(i => new Vector2(MathF.Sin(i * MathF.PI / rows), -MathF.Cos(i * MathF.PI / rows)));
                return Scaled(Shapes.Turned([.. half], Outlines.Make(part.Outline, Sides(x)), facing: false), x, y, z);

            case "turn": // stands up; profile = [radius, height] from below
                var profile = part.Profile.Select(p => new Vector2(p[0], p[1])).ToList();
                if (profile[0].X > 0)
                    profile.Insert(0, new(0, profile[0].Y));
                if (profile[^1].X > 0)
                    profile.Add(new(0, profile[^1].Y));
                var line = part.Ribs > 0 ? Ribbed(profile, part, bend) : Shapes.Smooth(profile, part.Round, step, bend);
                return Shapes.Turned(line, Outlines.Make(part.Outline, Sides(profile.Max(p => p.X))), facing: false);

            case "disc": // faces the viewer; puff bulges its front
                float d = part.Depth / 2;
                var face = Shapes.Smooth([new(0, -d), new(1, -d), new(1, d), new(0, d)], part.Round, step, bend);
                for (int i = 0; i < face.Count; i++)
                    if (face[i].Y > 0)
                        face[i] = face[i] with { Y = face[i].Y + part.Puff * MathF.Sqrt(Math.Max(0, 1 - face[i].X * face[i].X)) };
                return Scaled(Shapes.Turned(face, Outlines.Make(part.Outline, Sides(x)), facing: true), x, y, 1);

            case "box":
                var edge = Shapes.Smooth([new(0, -z / 2), new(1, -z / 2), new(1, z / 2), new(0, z / 2)], part.Round, step, bend);
                return Scaled(Shapes.Turned(edge, Outlines.Make("square", Sides(x / 2)), facing: true), x / 2, y / 2, 1);

            case "tube":
                int pieces = Math.Max(2, (int)((patterned ? 30 : 9) * detail));
                return Shapes.Tube([.. part.Points.Select(Vector)], part.Radius, Math.Max(5, (int)(Sides(part.Radius.Max()) * 0.8f)), pieces, bend);

            case "ring":
                return Shapes.Ring(x, part.Radius[0], Math.Max(x > 0.5f ? 24 : 12, Sides(x)), Math.Max(5, (int)(12 * detail)));

            default:
                throw new FormatException($"unknown shape '{part.Shape}'");
        }
    }

    /// <summary>Wound thread, rope and basket work: the profile swells and shrinks evenly.</summary>
    List<Vector2> Ribbed(List<Vector2> profile, Part part, int bend)
    {
        float low = profile.Min(p => p.Y), high = profile.Max(p => p.Y);
        float step = (high - low) / part.Ribs / (detail > 0.7f ? 8 : 4);
        var line = Shapes.Smooth(profile, part.Round, step, bend);
        return [.. line.Select(p =>
            p.X < 0.01f ? p : p with { X = p.X - 0.045f + 0.09f * MathF.Abs(MathF.Sin((p.Y - low) / (high - low) * MathF.PI * part.Ribs)) })];
    }

    static Vector3[,] Scaled(Vector3[,] grid, float x, float y, float z)
    {
        for (int r = 0; r < grid.GetLength(0); r++)
            for (int c = 0; c < grid.GetLength(1); c++)
                grid[r, c] *= new Vector3(x, y, z);
        return grid;
    }

    static Vector3 Vector(float[] v) => v.Length == 1 ? new(v[0]) : new(v[0], v[1], v.Length > 2 ? v[2] : 0);
}
