/*
 * Turns a tree of nodes into one model file. WriteNode numbers and stores nodes and components,
 * WriteFields then stores the components' fields, and WriteValue descends from there into structs,
 * lists and assets. Two buffers grow side by side: tree for the structure, heavy for vertices and
 * pixels, to which the tree refers by offset. The buffers and numbers are not reset, so an
 * instance serves one Write.
 */
using System.Collections;
using System.Runtime.InteropServices;

namespace Platform;

/// <summary>Objects are numbered as they are met, nodes and components first; one that is met again is stored as its number.</summary>
sealed class ModelWriter
{
    readonly BinaryWriter tree = new(new MemoryStream()), heavy = new(new MemoryStream());
    readonly Dictionary<object, int> numbers = new(ReferenceEqualityComparer.Instance);
    readonly List<Component> components = [];
    /// <summary>
    /// Classes and structs whose fields are stored by name. Meshes, textures, materials, curves and
    /// lists have layouts of their own and do not get in.
    /// </summary>
    readonly HashSet<Type> classes = [];

    public IEnumerable<string> Write(string path, Node root)
    {
        WriteNode(root);
        // Only now has each node and component its number, so a field may refer to one that comes
        // after its owner.
        foreach (var component in components)
            WriteFields(component);
        // Create empties a file that exists, so it waits until here: an exception above leaves the
        // old file untouched.
        using var file = new BinaryWriter(File.Create(path));
        file.Write(ModelFile.Format);
        file.Write((int)tree.BaseStream.Length);
        ((MemoryStream)tree.BaseStream).WriteTo(file.BaseStream);
        ((MemoryStream)heavy.BaseStream).WriteTo(file.BaseStream);
        return classes.Select(NameOf);
    }

    void WriteNode(Node node)
    {
        // A root with two components and a child gets 0, the components 1 and 2, the child 3. The
        // reader counts along, so these numbers are not stored here.
        numbers[node] = numbers.Count;
        tree.Write(node.Name);
        tree.Write(node.Active);
        tree.Write(node.Tag);
        WriteBlock(tree, [node.Position, node.PlainAngles, node.Scale]);
        tree.Write(node.Components.Count);
        foreach (var component in node.Components)
        {
            numbers[component] = numbers.Count;
            components.Add(component);
            tree.Write(NameOf(component.GetType()));
            tree.Write(component.Enabled);
        }
        tree.Write(node.Count);
        for (int i = 0; i < node.Count; i++)
            WriteNode(node[i]);
    }

    static string NameOf(Type type) => $"{type.FullName}, {type.Assembly.GetName().Name}";

    // With their names, so that a class may gain fields without spoiling the files.
    void WriteFields(object owner)
    {
        classes.Add(owner.GetType());
        var fields = ModelFile.FieldsOf(owner.GetType());
        tree.Write(fields.Length);
        foreach (var field in fields)
        {
            tree.Write(field.Name);
            WriteValue(field.GetValue(owner), field.FieldType);
        }
    }

    void WriteValue(object? value, Type type)
    {
        // The declared type decides on the flag, as the reader knows no other. A filled int? is
        // boxed as a plain int and is handled as one below.
        if (!type.IsValueType || Nullable.GetUnderlyingType(type) is not null)
            tree.Write(value is not null);
        if (value is null)
            return;
        if (value is string text)
            tree.Write(text);
        else if (value is Enum || value.GetType().IsPrimitive)
            tree.Write(Convert.ToDouble(value));
        else if (value is ValueType)
            WriteFields(value);
        else if (IsNew(value))
            WriteObject(value);
    }

    bool IsNew(object value)
    {
        // The number is taken before the content is written, so objects inside get higher ones, as
        // the reader expects. A mesh first met as 12 stores 12 and its content, later just 12.
        bool added = numbers.TryAdd(value, numbers.Count);
        tree.Write(numbers[value]);
        return added;
    }

    void WriteObject(object value)
    {
        switch (value)
        {
            case LiveObject:
                throw new ArgumentException($"A model refers to a {value.GetType().Name} outside its tree");
            case Mesh mesh:
                WriteMesh(mesh);
                break;
            case Texture texture:
                WriteTexture(texture);
                break;
            case Material material:
                WriteMaterial(material);
                break;
            case Curve curve:
                WriteBlock(tree, [.. curve.Keys]);
                break;
            case IList list:
                tree.Write(list.Count);
                foreach (object? item in list)
                    WriteValue(item, list.GetType().GetElementType() ?? list.GetType().GenericTypeArguments[0]);
                break;
            default:
                WriteFields(value);
                break;
        }
    }

    void WriteMesh(Mesh mesh)
    {
        // The bounds stay in the tree, so the reader has them without loading the arrays. The
        // offset counts from the start of the heavy part, since the tree's final length is not
        // known yet.
        WriteBlock(tree, [mesh.Low, mesh.High]);
        tree.Write(heavy.BaseStream.Position);
        WriteBlock(heavy, mesh.Positions);
        WriteBlock(heavy, mesh.Indices);
        WriteBlock(heavy, mesh.Normals);
        WriteBlock(heavy, mesh.Uvs);
        WriteBlock(heavy, mesh.Colours);
    }

    void WriteTexture(Texture texture)
    {
        tree.Write(texture.SharedResource ?? "");
        if (texture.SharedResource is not null)
            return;
        tree.Write(heavy.BaseStream.Position);
        texture.Write(heavy.BaseStream);
    }

    void WriteMaterial(Material material)
    {
        tree.Write(material.ShaderName);
        WriteValue(material.OwnQueue, typeof(int?));
        tree.Write(material.Values.Count);
        foreach (var value in material.Values)
        {
            tree.Write(value.Name.Name);
            WriteBlock(tree, [value.Numbers]);
            WriteValue(value.Texture, typeof(Texture));
            WriteValue(value.Row, typeof(Vector4[]));
        }
    }

    /// <summary>
    /// The elements' memory goes out as it is, so changing the layout of a T such as Curve.Key
    /// changes the file format.
    /// </summary>
    static void WriteBlock<T>(BinaryWriter writer, T[] values) where T : unmanaged
    {
        writer.Write(values.Length);
        writer.Write(MemoryMarshal.AsBytes(values.AsSpan()));
    }
}
