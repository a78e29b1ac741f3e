namespace Workshop.Things;

/// <summary>What moves as a whole: "body", "handle", "lid". On the drawing board, where z looks at the viewer.</summary>
/// <param name="Clear">Glass and ice: drawn after everything solid.</param>
/// <param name="Finish">Shine (0 cloth, 0.5 lacquer, 1 metal) and glow (0 to 1); they travel as texture coordinates.</param>
sealed record Piece(string Name, bool Clear, Vector3[] Positions, Vector3[] Normals, Vector2[] Finish, byte[] Colours, ushort[] Indices)
{
    public Piece Moved(Matrix4x4 place) => Moved(_ => place);

    /// <summary>Every point by a matrix of its own: bends and tapers.</summary>
    public Piece Moved(Func<Vector3, Matrix4x4> placeOf) => this with
    {
        Positions = [.. Positions.Select(p => Vector3.Transform(p, placeOf(p)))],
        Normals = [.. Normals.Select((n, i) => Vector3.Normalize(Vector3.TransformNormal(n, placeOf(Positions[i]))))],
    };

    public static Piece Joined(Piece[] pieces) => pieces.Aggregate((a, b) => new(a.Name, a.Clear || b.Clear,
        [.. a.Positions, .. b.Positions], [.. a.Normals, .. b.Normals], [.. a.Finish, .. b.Finish], [.. a.Colours, .. b.Colours],
        [.. a.Indices, .. b.Indices.Select(i => checked((ushort)(i + a.Positions.Length)))]));

    public Mesh ToMesh() => new([.. Positions.Select(InGame)], Indices, [.. Normals.Select(InGame)], Finish, Colours);

    public static Vector3 InGame(Vector3 point) => point with { Z = -point.Z };

    public static (Vector3 Low, Vector3 High) Bounds(IEnumerable<Piece> pieces)
    {
        var points = pieces.SelectMany(piece => piece.Positions);
        return (points.Aggregate(Vector3.Min), points.Aggregate(Vector3.Max));
    }
}
