namespace Workshop;

/// <summary>Gives a job the paths to write to, and remembers them, so that nothing stale stays in the package.</summary>
public sealed class Output(string package)
{
    internal List<string> Written { get; } = [];
    /// <summary>The classes whose fields stand in what was written.</summary>
    internal SortedSet<string> Stored { get; } = new(StringComparer.Ordinal);

    /// <summary>Resource("Icon/Item/Rod.tex") is loaded as "Icon/Item/Rod".</summary>
    public string Resource(string file) => Claim("resources/" + file);

    /// <summary>InBundle("Others/data", "main.json") is that bundle's main object.</summary>
    public string InBundle(string bundle, string file) => Claim($"bundles/{bundle}/{file}");

    /// <summary>Into a path from above.</summary>
    public void Model(string path, Node root) => Stored.UnionWith(ModelFile.Write(path, root));

    string Claim(string file)
    {
        lock (Written)
            Written.Add(file);
        string path = Path.Combine(package, file);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        // Where the file system ignores case, a name that changed only in case would keep its old spelling and be swept away.
        File.Delete(path);
        return path;
    }
}
