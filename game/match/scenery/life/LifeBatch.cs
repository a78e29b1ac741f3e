/// <summary>Collects the sprites of one picture and writes them into a mesh, the farthest first. Colours are premultiplied: alpha 0 adds light.</summary>
public sealed class LifeBatch
{
    public const int Capacity = 1024;
    /// <summary>What stands beyond this belongs to the card and leans with it.</summary>
    const float Shore = 10.9f;

    readonly record struct Piece(Vector3 A, Vector3 B, Vector3 C, Vector3 D, Vector4 Cell, Vector4 Top, Vector4 Foot);

    readonly Piece[] pieces = new Piece[Capacity];
    readonly long[] order = new long[Capacity];

    public int Count { get; private set; }
    /// <summary>The seconds that the picture shows.</summary>
    public float Time { get; private set; }

    public static Mesh NewMesh()
    {
        ushort[] quad = [0, 3, 2, 0, 2, 1];
        ushort[] indices = [.. Enumerable.Range(0, Capacity * 6).Select(i => (ushort)(i / 6 * 4 + quad[i % 6]))];
        return new Mesh(new Vector3[Capacity * 4], indices, null, new Vector2[Capacity * 4], new byte[Capacity * 16]);
    }

    public void Begin(float time)
    {
        Time = time;
        Count = 0;
    }

    /// <summary>Corners: left top, right top, right bottom, left bottom.</summary>
    public void Put(Vector3 a, Vector3 b, Vector3 c, Vector3 d, Vector4 cell, Vector4 top, Vector4 foot, float away)
    {
        if (Count == Capacity)
            return;
        pieces[Count] = new Piece(Leaned(a), Leaned(b), Leaned(c), Leaned(d), cell, top, foot);
        // The index settles ties, or pieces at one distance would swap places from picture to picture.
        order[Count] = (long)((100 - away) * 10000) * Capacity + Count;
        Count++;
    }

    /// <summary>An upright piece that may be turned about its middle.</summary>
    public void Upright(Vector3 at, float wide, float high, Vector4 cell, Vector4 paint, float turn = 0, Vector4? foot = null)
    {
        var (sin, cos) = MathF.SinCos(turn);
        Vector3 side = new Vector3(cos, sin, 0) * wide / 2, up = new Vector3(-sin, cos, 0) * high / 2;
        Put(at - side + up, at + side + up, at + side - up, at - side - up, cell, paint, foot ?? paint, at.Z);
    }

    /// <summary>The mirror image of an upright piece, laid onto the water where the eye would see it: so it needs no second pass.</summary>
    public void Mirrored(Vector3 at, float wide, float high, Vector4 cell, Vector4 paint)
    {
        Vector3 side = new(wide / 2, 0, 0), up = new(0, high / 2, 0);
        Put(OnWater(at - side + up), OnWater(at + side + up), OnWater(at + side - up), OnWater(at - side - up), cell, paint * 0.35f, paint, at.Z + 0.1f);
    }

    /// <summary>A piece that lies on the water.</summary>
    public void Flat(float x, float z, float wide, float deep, Vector4 cell, Vector4 paint, float turn = 0, float y = 0.012f)
    {
        var (sin, cos) = MathF.SinCos(turn);
        Vector3 at = new(x, y, z), side = new Vector3(cos, 0, sin) * wide / 2, away = new Vector3(-sin, 0, cos) * deep / 2;
        Put(at - side + away, at + side + away, at + side - away, at - side - away, cell, paint, paint, z + 0.2f);
    }

    public void WriteTo(Mesh mesh)
    {
        order.AsSpan(0, Count).Sort();
        for (int i = 0; i < Count; i++)
        {
            ref readonly var piece = ref pieces[order[i] % Capacity];
            var cell = piece.Cell;
            Corner(mesh, i * 4, piece.A, new Vector2(cell.X, cell.Y), piece.Top);
            Corner(mesh, i * 4 + 1, piece.B, new Vector2(cell.Z, cell.Y), piece.Top);
            Corner(mesh, i * 4 + 2, piece.C, new Vector2(cell.Z, cell.W), piece.Foot);
            Corner(mesh, i * 4 + 3, piece.D, new Vector2(cell.X, cell.W), piece.Foot);
        }
        mesh.Changed(Count * 4, Count * 6);
    }

    static void Corner(Mesh mesh, int index, Vector3 position, Vector2 uv, Vector4 paint)
    {
        mesh.Positions[index] = position;
        mesh.Uvs[index] = uv;
        var bytes = Vector4.Clamp(paint, Vector4.Zero, Vector4.One) * 255;
        for (int channel = 0; channel < 4; channel++)
            mesh.Colours[index * 4 + channel] = (byte)bytes[channel];
    }

    static Vector3 Leaned(Vector3 point) => point.Z > Shore ? Card.Lean(point) : point;

    Vector3 OnWater(Vector3 point)
    {
        float eye = SceneEnvConfig.vMainCamInitPos.Y;
        float up = MathF.Max(0, point.Y);
        float shrink = eye / (eye + up);
        float ripple = 0.02f * MathF.Sin(Time * 1.7f + point.Z * 3 + up * 9);
        return new Vector3((point.X + ripple) * shrink, 0.006f, point.Z * shrink);
    }
}
