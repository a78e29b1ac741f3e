namespace Platform;

/// <summary>The heavy part of a mesh. Normals, texture points and colours may be empty.</summary>
sealed record MeshArrays(Vector3[] Positions, ushort[] Indices, Vector3[] Normals, Vector2[] Uvs, byte[] Colours)
{
    /// <summary>The graphics card would read past the end of an array that is too short.</summary>
    public void Check()
    {
        int count = Positions.Length;
        if (count > ushort.MaxValue + 1)
            throw new ArgumentException($"A mesh has room for 65,536 vertices, not for {count}");
        if (!Fits(Normals.Length, count) || !Fits(Uvs.Length, count) || !Fits(Colours.Length, count * 4))
            throw new ArgumentException($"Normals, texture points or colours are not those of {count} vertices");
        if (count > 0 && Indices.AsSpan().ContainsAnyExceptInRange((ushort)0, (ushort)(count - 1)))
            throw new ArgumentException($"An index points past the {count} vertices");
    }

    static bool Fits(int length, int expected) => length == 0 || length == expected;
}
