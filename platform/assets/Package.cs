namespace Platform;

/// <summary>The folder that the workshop fills: resources/ and bundles/. Names have no extension and are case-sensitive on every system.</summary>
public static class Package
{
    [OutsideSnapshots] static string folder = "";
    [OutsideSnapshots] static ILookup<string, string> files = Enumerable.Empty<string>().ToLookup(file => file);
    /// <summary>The names directly in each folder.</summary>
    [OutsideSnapshots] static ILookup<string, string> folders = files;
    [OutsideSnapshots] static readonly Dictionary<string, Asset> assets = [];
    // Templates are part of the scene, so these come and go with a snapshot.
    static readonly Dictionary<string, Node> templates = [];

    public static string Folder => folder;

    /// <param name="without">Names that begin so count as missing: for trying what a damaged installation does.</param>
    public static void Open(string path, string? without = null)
    {
        folder = Path.GetFullPath(path);
        files = Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories)
            .Select(file => (File: file, Name: Path.ChangeExtension(Path.GetRelativePath(folder, file), null).Replace('\\', '/')))
            .Where(one => without is null || !one.Name.StartsWith(without, StringComparison.Ordinal))
            .ToLookup(one => one.Name, one => one.File);
        folders = files.Select(group => (Name: group.Key, Slash: group.Key.LastIndexOf('/')))
            .ToLookup(one => one.Name[..Math.Max(one.Slash, 0)], one => one.Name[(one.Slash + 1)..]);
        assets.Clear();
        templates.Clear();
    }

    internal static void ForgetTemplates(string extension)
    {
        foreach (string file in templates.Keys.Where(file => Path.GetExtension(file) == extension).ToList())
        {
            // Off the shelf, but whole: a living view may still point to it.
            templates[file].Parent = Node.Top(active: false);
            templates.Remove(file);
        }
    }

    internal static bool Has(string name) => files.Contains(name);

    /// <summary>The names directly in a folder, without the folder, in plain character order.</summary>
    internal static string[] NamesIn(string path) => [.. folders[path].Order(StringComparer.Ordinal)];

    /// <summary>A template also answers for the components on its root. Null, with a logged reason, when there is no such thing.</summary>
    internal static T Load<T>(string name) where T : class
    {
        foreach (string file in files[name])
        {
            object? thing = Read(file);
            if ((thing as T ?? (thing as Node)?.Get<T>()) is { } found)
                return found;
        }
        Journal.Write($"The package has no {typeof(T).Name} {name}", Severity.Warning);
        return null!;
    }

    /// <summary>Reads the files of that name and gives the assets among and in them.</summary>
    internal static IEnumerable<Asset> AssetsOf(string name) => files[name].Select(Read)
        .SelectMany(thing => thing is Node node ? ModelFile.AssetsOf(node) : new[] { thing }.OfType<Asset>());

    static object? Read(string file)
    {
        if (assets.TryGetValue(file, out var known))
            return known;
        if (templates.TryGetValue(file, out var template) && template != null)
            return template;
        try
        {
            object thing = AssetReaders.Read(file);
            if (thing is Asset asset)
            {
                asset.Name = Path.GetFileNameWithoutExtension(file);
                assets[file] = asset;
            }
            else if (thing is Node node)
                templates[file] = node;
            return thing;
        }
        catch (Exception error)
        {
            Journal.Write($"{Path.GetRelativePath(folder, file)} cannot be read: {error.Message}", Severity.Error);
            return null;
        }
    }
}
