namespace Platform;

/// <summary>Four-cornered pieces, gathered anew for each picture and drawn in one go: particles, ribbons, sprites in the scene.</summary>
[OutsideSnapshots]
public static class Quads
{
    const int Most = 2048;

    static Mesh? mesh;
    static Material material = null!;
    static int corners;

    /// <summary>What is added until End is drawn with this material, in world space.</summary>
    public static void Begin(Material with)
    {
        mesh ??= new Mesh(new Vector3[Most * 4], Indices(), uvs: new Vector2[Most * 4], colours: new byte[Most * 16]);
        material = with;
        corners = 0;
    }

    /// <param name="cell">Left, top, right and bottom in the texture.</param>
    public static void Add(Vector3 middle, Vector3 right, Vector3 up, Vector4 cell, Colour colour)
    {
        Corner(middle - right - up, new(cell.X, cell.W), colour);
        Corner(middle + right - up, new(cell.Z, cell.W), colour);
        Corner(middle + right + up, new(cell.Z, cell.Y), colour);
        Corner(middle - right + up, new(cell.X, cell.Y), colour);
    }

    /// <summary>Four in a row, counter-clockwise, make a piece.</summary>
    public static void Corner(Vector3 place, Vector2 uv, Colour colour)
    {
        if (corners == Most * 4)
            End();
        var arrays = mesh!.Arrays;
        arrays.Positions[corners] = place;
        arrays.Uvs[corners] = uv;
        var bytes = Vector4.Clamp(colour.ToVector(), Vector4.Zero, Vector4.One) * 255 + new Vector4(0.5f);
        for (int i = 0; i < 4; i++)
            arrays.Colours[corners * 4 + i] = (byte)bytes[i];
        corners++;
    }

    public static void End()
    {
        if (corners == 0)
            return;
        mesh!.Changed(corners, corners / 4 * 6);
        Gpu.Draw(mesh, material, Matrix4x4.Identity);
        corners = 0;
    }

    static ushort[] Indices()
    {
        ReadOnlySpan<int> ofOne = [0, 1, 2, 0, 2, 3];
        var indices = new ushort[Most * 6];
        for (int i = 0; i < indices.Length; i++)
            indices[i] = (ushort)(i / 6 * 4 + ofOne[i % 6]);
        return indices;
    }
}
