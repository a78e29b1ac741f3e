namespace Workshop;

/// <summary>The folders of the checkout that this program was built in.</summary>
public static class House
{
    public static string Root { get; } = FindRoot();
    public static string Package => At("out/package");

    public static string At(string path) => Path.GetFullPath(Path.Combine(Root, path));

    /// <summary>All files in and below a folder of the checkout, in plain character order.</summary>
    public static string[] Files(string folder, string pattern = "*") => Directory.Exists(At(folder))
        ? [.. Directory.EnumerateFiles(At(folder), pattern, SearchOption.AllDirectories).Order(StringComparer.Ordinal)]
        : [];

    /// <summary>A path as people read it: from the root, or from a folder below it, with "/".</summary>
    public static string Short(string file, string from = "") => Path.GetRelativePath(At(from), At(file)).Replace('\\', '/');

    static string FindRoot()
    {
        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder is not null; folder = folder.Parent)
            if (File.Exists(Path.Combine(folder.FullName, "yangbo.slnx")))
                return folder.FullName;
        throw new DirectoryNotFoundException("The program runs from its checkout, and this is none.");
    }
}
