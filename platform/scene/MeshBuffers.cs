/*
 * Holds one mesh's vertex and index data in graphics memory and draws it from there. Mesh.Draw
 * makes a new object when none is held, calls Update when the arrays were rewritten since, and
 * then calls Draw. A part that the mesh lacks keeps the buffer number 0, which Write skips and
 * Draw checks for the colours. The buffers keep the size they were made with, so later counts can
 * only use less of them.
 */
using Raylib_cs;

namespace Platform;

/// <summary>A mesh on the graphics card.</summary>
sealed unsafe class MeshBuffers : GpuMemory
{
    // The places at which every shader finds the parts of a vertex.
    const uint PositionSlot = 0, UvSlot = 1, NormalSlot = 2, ColourSlot = 3;

    readonly uint layout, positions, uvs, normals, colours, indices;
    readonly int allIndices;

    public MeshBuffers(Mesh owner, MeshArrays arrays, bool changing) : base(owner)
    {
        layout = Rlgl.LoadVertexArray();
        Rlgl.EnableVertexArray(layout);
        positions = Load(arrays.Positions, PositionSlot, 3, Rlgl.FLOAT, changing);
        uvs = Load(arrays.Uvs, UvSlot, 2, Rlgl.FLOAT, changing);
        normals = Load(arrays.Normals, NormalSlot, 3, Rlgl.FLOAT, changing);
        colours = Load(arrays.Colours, ColourSlot, 4, Rlgl.UNSIGNED_BYTE, changing);
        allIndices = arrays.Indices.Length;
        fixed (ushort* data = arrays.Indices)
            indices = Rlgl.LoadVertexBufferElement(data, allIndices * sizeof(ushort), changing);
        Rlgl.DisableVertexArray();
    }

    public void Update(MeshArrays arrays, int vertexCount, int indexCount)
    {
        // Binding an index buffer changes whichever layout is bound, so this mesh's own must be
        // bound before the indices are written.
        Rlgl.EnableVertexArray(layout);
        Write(positions, arrays.Positions, vertexCount);
        Write(uvs, arrays.Uvs, vertexCount);
        Write(normals, arrays.Normals, vertexCount);
        // Colours count in bytes: 8 vertices take 32 of them.
        Write(colours, arrays.Colours, vertexCount * 4);
        fixed (ushort* data = arrays.Indices)
            Rlgl.UpdateVertexBufferElements(indices, data, Math.Min(indexCount, allIndices) * sizeof(ushort), 0);
    }

    /// <param name="indexCount">Below 0: all.</param>
    public void Draw(int indexCount)
    {
        Touch();
        Rlgl.EnableVertexArray(layout);
        // Without a colour array the shader reads the slot's constant. That belongs to the context
        // and not to the layout, so it is set again at each such draw.
        if (colours == 0)
        {
            var white = Vector4.One;
            Rlgl.SetVertexAttributeDefault((int)ColourSlot, &white, (int)ShaderAttributeDataType.Vec4, 4);
        }
        Rlgl.DrawVertexArrayElements(0, indexCount < 0 ? allIndices : Math.Min(indexCount, allIndices), null);
        Rlgl.DisableVertexArray();
    }

    protected override void Unload()
    {
        Rlgl.UnloadVertexArray(layout);
        foreach (uint buffer in (ReadOnlySpan<uint>)[positions, uvs, normals, colours, indices])
            Rlgl.UnloadVertexBuffer(buffer);
    }

    static uint Load<T>(T[] values, uint slot, int numbers, int kind, bool changing) where T : unmanaged
    {
        if (values.Length == 0)
            return 0;
        fixed (T* data = values)
        {
            uint buffer = Rlgl.LoadVertexBuffer(data, values.Length * sizeof(T), changing);
            // Bytes are normalised, so 255 reaches the shader as 1.0.
            Rlgl.SetVertexAttribute(slot, numbers, kind, kind == Rlgl.UNSIGNED_BYTE, 0, 0);
            Rlgl.EnableVertexAttribute(slot);
            return buffer;
        }
    }

    static void Write<T>(uint buffer, T[] values, int count) where T : unmanaged
    {
        if (buffer == 0)
            return;
        fixed (T* data = values)
            Rlgl.UpdateVertexBuffer(buffer, data, Math.Min(count, values.Length) * sizeof(T), 0);
    }
}
