/*
 * Rebuilds a tree of nodes from one model file. Read checks the header, builds all nodes and
 * components in a first pass and fills the components' fields in a second, since a field may refer
 * to a node that comes later. The stored numbers become references through objects, whose order
 * must match the writer's numbering. Mesh arrays stay in the file until they are asked for. An
 * instance serves one Read, as the stream only runs forwards.
 */
using System.Collections;
using System.Runtime.InteropServices;

namespace Platform;

/// <summary>Reads what ModelWriter wrote, in the same order.</summary>
sealed class ModelReader(string path) : IDisposable
{
    readonly BinaryReader tree = new(File.OpenRead(path));
    readonly List<object?> objects = [];
    long heavyStart;

    public Node Read()
    {
        if (tree.ReadInt32() != ModelFile.Format)
            throw new InvalidDataException("it is no model of this version");
        // The length is read first and Position after it, when it is 8: a tree of 100 bytes puts
        // the heavy part at 108.
        heavyStart = tree.ReadInt32() + tree.BaseStream.Position;
        var root = ReadNode(null);
        // ReadFields adds to objects, and a list cannot be enumerated while it changes, hence the
        // copy.
        foreach (var component in objects.OfType<Component>().ToArray())
            ReadFields(component);
        return root;
    }

    public void Dispose() => tree.Dispose();

    Node ReadNode(Node? parent)
    {
        var node = new Node(tree.ReadString(), parent, tree.ReadBoolean()) { Tag = tree.ReadString() };
        objects.Add(node);
        var pose = ReadBlock<Vector3>(tree);
        (node.Position, node.Angles, node.Scale) = (pose[0], pose[1], pose[2]);
        for (int i = tree.ReadInt32(); i > 0; i--)
        {
            var component = (Component)Activator.CreateInstance(Type.GetType(tree.ReadString(), throwOnError: true)!)!;
            component.Enabled = tree.ReadBoolean();
            objects.Add(node.Add(component));
        }
        for (int i = tree.ReadInt32(); i > 0; i--)
            ReadNode(node);
        return node;
    }

    /// <summary>
    /// Fields that the file does not name keep what the constructor gave them; a stored name that
    /// the class lacks throws. A struct comes in boxed and is filled in its box, so the box must be
    /// handed back.
    /// </summary>
    object ReadFields(object owner)
    {
        var fields = ModelFile.FieldsOf(owner.GetType());
        for (int i = tree.ReadInt32(); i > 0; i--)
        {
            string name = tree.ReadString();
            var field = Array.Find(fields, one => one.Name == name) ?? throw new InvalidDataException($"{owner.GetType().Name} has no field {name}");
            field.SetValue(owner, ReadValue(field.FieldType));
        }
        return owner;
    }

    object? ReadValue(Type type)
    {
        var inner = Nullable.GetUnderlyingType(type);
        if ((!type.IsValueType || inner is not null) && !tree.ReadBoolean())
            return null;
        type = inner ?? type;
        if (type == typeof(string))
            return tree.ReadString();
        if (type.IsEnum)
            return Enum.ToObject(type, (long)tree.ReadDouble());
        if (type.IsPrimitive)
            return Convert.ChangeType(tree.ReadDouble(), type);
        if (type.IsValueType)
            return ReadFields(Activator.CreateInstance(type)!);
        int number = tree.ReadInt32();
        // A number below the count was met before. Otherwise it is the next free one and its
        // content follows: if object 7 is a list holding new objects 8 and 9, the null keeps place
        // 7 while they are added.
        if (number < objects.Count)
            return objects[number];
        objects.Add(null);
        return objects[number] = ReadObject(type);
    }

    object? ReadObject(Type type)
    {
        if (type == typeof(Mesh))
            return ReadMesh();
        if (type == typeof(Texture))
            return tree.ReadString() is { Length: > 0 } resource ? Resources.Load<Texture>(resource) : Texture.Read(path, heavyStart + tree.ReadInt64());
        if (type == typeof(Material))
            return ReadMaterial();
        if (type == typeof(Curve))
            return new Curve(ReadBlock<Curve.Key>(tree));
        return type.IsAssignableTo(typeof(IList)) ? ReadList(type) : ReadFields(Activator.CreateInstance(type)!);
    }

    object ReadList(Type type)
    {
        var itemType = type.GetElementType() ?? type.GenericTypeArguments[0];
        var items = Array.CreateInstance(itemType, tree.ReadInt32());
        for (int i = 0; i < items.Length; i++)
            items.SetValue(ReadValue(itemType), i);
        return type.IsArray ? items : Activator.CreateInstance(type, [items])!;
    }

    Mesh ReadMesh()
    {
        var box = ReadBlock<Vector3>(tree);
        // Copied to locals so that the function holds these two and not the reader with all its
        // objects. It opens the file anew, because the tree's stream may be closed by then.
        var (file, start) = (path, heavyStart + tree.ReadInt64());
        return new Mesh(box[0], box[1], () => ReadArrays(file, start));
    }

    Material ReadMaterial()
    {
        var material = new Material(tree.ReadString()) { OwnQueue = (int?)ReadValue(typeof(int?)) };
        // Arguments are evaluated from left to right, so their order here is the order in the
        // file.
        for (int i = tree.ReadInt32(); i > 0; i--)
            material.Values.Add(new(tree.ReadString(), ReadBlock<Vector4>(tree)[0], (Texture?)ReadValue(typeof(Texture)), (Vector4[]?)ReadValue(typeof(Vector4[]))));
        return material;
    }

    static MeshArrays ReadArrays(string file, long start)
    {
        using var heavy = new BinaryReader(File.OpenRead(file));
        heavy.BaseStream.Position = start;
        var arrays = new MeshArrays(ReadBlock<Vector3>(heavy), ReadBlock<ushort>(heavy), ReadBlock<Vector3>(heavy), ReadBlock<Vector2>(heavy),
            ReadBlock<byte>(heavy));
        arrays.Check();
        return arrays;
    }

    static T[] ReadBlock<T>(BinaryReader reader) where T : unmanaged
    {
        // The count is in elements, not bytes: three Vector3 take 4 + 36 bytes. A file that ends
        // too early throws.
        var values = new T[reader.ReadInt32()];
        reader.BaseStream.ReadExactly(MemoryMarshal.AsBytes(values.AsSpan()));
        return values;
    }
}
