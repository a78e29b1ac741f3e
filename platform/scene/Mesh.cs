namespace Platform;

/// <summary>Triangles, counter-clockwise as seen from their front. A mesh from a file reads its arrays when they are first needed.</summary>
public sealed class Mesh : Asset
{
    readonly Func<MeshArrays>? read;
    MeshArrays? arrays, prepared;
    MeshBuffers? buffers;
    int vertexCount = -1, indexCount = -1;
    bool stale;

    /// <param name="colours">Red, green, blue and alpha of each vertex.</param>
    public Mesh(Vector3[] positions, ushort[] indices, Vector3[]? normals = null, Vector2[]? uvs = null, byte[]? colours = null)
    {
        arrays = new MeshArrays(positions, indices, normals ?? [], uvs ?? [], colours ?? []);
        arrays.Check();
        Low = High = positions.FirstOrDefault();
        foreach (var position in positions)
        {
            Low = Vector3.Min(Low, position);
            High = Vector3.Max(High, position);
        }
    }

    internal Mesh(Vector3 low, Vector3 high, Func<MeshArrays> read)
    {
        Low = low;
        High = high;
        this.read = read;
    }

    /// <summary>Corners of the box around the mesh as it was made.</summary>
    public Vector3 Low { get; }
    public Vector3 High { get; }

    public Vector3[] Positions => Arrays.Positions;
    public ushort[] Indices => Arrays.Indices;
    public Vector3[] Normals => Arrays.Normals;
    public Vector2[] Uvs => Arrays.Uvs;
    public byte[] Colours => Arrays.Colours;

    internal MeshArrays Arrays => arrays ??= prepared ?? read!();

    /// <summary>Lies in x and z around the origin and faces up; the picture's top is at the far edge.</summary>
    public static Mesh Plane(float width, float depth) => Sheet(new(width / 2, 0, 0), new(0, 0, depth / 2), Vector3.UnitY);

    /// <summary>Stands in x and y around the origin and faces a camera that looks along z.</summary>
    public static Mesh Quad(float width, float height) => Sheet(new(width / 2, 0, 0), new(0, height / 2, 0), -Vector3.UnitZ);

    static Mesh Sheet(Vector3 right, Vector3 up, Vector3 normal) => new(
        [-right - up, right - up, right + up, -right + up],
        [0, 1, 2, 0, 2, 3],
        [normal, normal, normal, normal],
        [new(0, 1), new(1, 1), new(1, 0), new(0, 0)]);

    /// <summary>One with arrays of its own, to be rewritten without touching other users.</summary>
    public Mesh Copy() => new([.. Positions], [.. Indices], [.. Normals], [.. Uvs], [.. Colours]);

    /// <summary>Call it after writing into the arrays.</summary>
    public void Changed() => Changed(Positions.Length, Indices.Length);

    /// <summary>From now on only so many vertices and indices count.</summary>
    public void Changed(int vertices, int indices)
    {
        vertexCount = vertices;
        indexCount = indices;
        stale = true;
    }

    /// <summary>Frees its memory on the graphics card now. Drawing it again brings it back.</summary>
    public override void Release()
    {
        buffers?.Free();
        prepared = null;
    }

    protected internal override void Prepare()
    {
        if (arrays is null && buffers is not { Held: true })
            prepared = read!();
    }

    internal void Draw()
    {
        if (indexCount == 0)
            return;
        if (buffers is not { Held: true })
            buffers = new MeshBuffers(this, arrays ?? prepared ?? read!(), changing: vertexCount >= 0);
        else if (stale)
            buffers.Update(Arrays, vertexCount, indexCount);
        stale = false;
        prepared = null;
        buffers.Draw(indexCount);
    }
}
