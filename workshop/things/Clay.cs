namespace Workshop.Things;

/// <summary>Collects painted surfaces and hands them out as one piece.</summary>
sealed class Clay(string name, bool clear)
{
    readonly List<Vector3> positions = [], normals = [];
    readonly List<Vector2> finish = [];
    readonly List<Vector4> colours = [];
    readonly List<int> indices = [];

    public string Name => name;
    public bool Clear => clear;
    public bool HasRoomFor(int count) => positions.Count + count <= ushort.MaxValue;

    /// <summary>Adds a grid of points. The grid must close around a volume: that tells its outside from its inside.</summary>
    public void Add(Vector3[,] grid, Matrix4x4 place, Paint paint)
    {
        int rows = grid.GetLength(0), columns = grid.GetLength(1), first = positions.Count;
        var placed = new Vector3[rows * columns];
        for (int r = 0; r < rows; r++)
            for (int c = 0; c < columns; c++)
                placed[r * columns + c] = Vector3.Transform(grid[r, c], place);

        var triangles = new List<int>();
        for (int r = 0; r + 1 < rows; r++)
            for (int c = 0; c + 1 < columns; c++)
            {
                int a = r * columns + c, b = a + 1, d = a + columns, e = d + 1;
                triangles.AddRange([a, b, e, a, e, d]);
            }

        float volume = 0;
        for (int i = 0; i < triangles.Count; i += 3)
            volume += Vector3.Dot(placed[triangles[i]], Vector3.Cross(placed[triangles[i + 1]], placed[triangles[i + 2]]));
        if (volume < 0)
            for (int i = 0; i < triangles.Count; i += 3)
                (triangles[i], triangles[i + 1]) = (triangles[i + 1], triangles[i]);

        // Points at the same place share a normal, so seams and poles stay smooth.
        var sums = new Dictionary<(int, int, int), Vector3>();
        static (int, int, int) Key(Vector3 p) => ((int)MathF.Round(p.X * 4096), (int)MathF.Round(p.Y * 4096), (int)MathF.Round(p.Z * 4096));
        for (int i = 0; i < triangles.Count; i += 3)
        {
            Vector3 a = placed[triangles[i]], b = placed[triangles[i + 1]], c = placed[triangles[i + 2]];
            var normal = Vector3.Cross(b - a, c - a);
            if (normal.LengthSquared() < 1e-14f)
                continue;
            for (int k = 0; k < 3; k++)
            {
                var key = Key(placed[triangles[i + k]]);
                sums[key] = sums.GetValueOrDefault(key) + normal;
            }
        }

        for (int r = 0; r < rows; r++)
            for (int c = 0; c < columns; c++)
            {
                var point = placed[r * columns + c];
                var normal = sums.GetValueOrDefault(Key(point), Vector3.UnitY);
                var (colour, shine) = paint.At((float)c / (columns - 1), (float)r / (rows - 1), grid[r, c]);
                positions.Add(point);
                normals.Add(normal.LengthSquared() > 0 ? Vector3.Normalize(normal) : Vector3.UnitY);
                colours.Add(colour);
                finish.Add(shine);
            }
        foreach (int index in triangles)
            indices.Add(first + index);
    }

    public Piece Bake() => new(name, clear, [.. positions], [.. normals], [.. finish],
        [.. colours.SelectMany(c => new[] { Byte(c.X), Byte(c.Y), Byte(c.Z), Byte(c.W) })],
        [.. indices.Select(i => (ushort)i)]);

    static byte Byte(float value) => (byte)Math.Clamp(value * 255 + 0.5f, 0, 255);
}
