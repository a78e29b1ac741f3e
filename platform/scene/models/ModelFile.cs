using System.Reflection;

namespace Platform;

/// <summary>
/// A tree of nodes with the public fields of its components, meshes, materials and clips included.
/// The tree comes first; vertices and pixels follow it and are only read when they are needed.
/// </summary>
public static class ModelFile
{
    internal const int Format = 1;

    /// <summary>The root of a tree to be written. It belongs to no stage and no hook runs in it, so any thread may build one.</summary>
    public static Node NewRoot(string name) => new(name, null, active: true);

    /// <summary>Answers the names of the classes that it stored, for <see cref="Shape"/>.</summary>
    public static IEnumerable<string> Write(string path, Node root) => new ModelWriter().Write(path, root);

    /// <summary>
    /// What a file takes for granted of a class that it stores: the fields, their types, and the values that they begin with.
    /// Nothing once the class is gone.
    /// </summary>
    public static string Shape(string name)
    {
        if (Type.GetType(name) is not { } type)
            return "";
        object fresh = Activator.CreateInstance(type)!;
        return $"{name}: {string.Join(", ", FieldsOf(type).Select(field => $"{field.FieldType} {field.Name} = {field.GetValue(fresh)}"))}";
    }

    /// <summary>A template on the shelf.</summary>
    public static Node Read(string path)
    {
        using var reader = new ModelReader(path);
        var root = reader.Read();
        root.Parent = Stage.Shelf;
        return root;
    }

    /// <summary>The meshes and textures that a tree draws.</summary>
    internal static IEnumerable<Asset> AssetsOf(Node root)
    {
        var assets = new HashSet<Asset?>();
        root.Visit(component =>
        {
            if (component is MeshRenderer renderer)
                assets.UnionWith([renderer.Mesh, .. renderer.Shared?.Values.Select(value => value.Texture) ?? []]);
        });
        return assets.OfType<Asset>();
    }

    /// <summary>Of a class the public fields, of a struct all: those of a record are hidden.</summary>
    internal static FieldInfo[] FieldsOf(Type type) => type.IsValueType
        ? type.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic)
        : Array.FindAll(type.GetFields(), field => !field.IsStatic && !field.IsInitOnly && !field.FieldType.IsAssignableTo(typeof(Delegate)));
}
