/// <summary>Paths as the game spells them on every system: with forward slashes.</summary>
public static class PathTools
{
    const string Assets = "Assets";

    /// <summary>The address of the packaged bundles, as the edition's platform spells it.</summary>
    public static string Load_StreamingAssetsPath => BuildManager.OnPlatform() switch
    {
        PlayPlatform.Android => $"jar:file://{DataPath}!/assets",
        PlayPlatform.IOS => $"file://{DataPath}/Raw",
        _ => CDNServerPath,
    };

    public static string CDNServerPath => $"File:///{DataPath}/bundles";
    public static string Save_PersistentDataPath => UserFolder.Path;
    public static string Load_PersistentDataPath => (BuildManager.IsEditor() ? "File:///" : "file://") + Save_PersistentDataPath;

    /// <summary>
    /// Has forward slashes and none at the end, because the addresses above add their own and
    /// ChangeToAssetPath cuts by its length.
    /// </summary>
    static string DataPath => ChangeToLeft(Package.Folder).TrimEnd('/');

    /// <summary>
    /// A slash at the end of a part is not doubled: "a\b/" and "c" give "a/b/c". At least one part
    /// is needed, since Aggregate throws on an empty list.
    /// </summary>
    public static string CombinePath(params string[] parts) =>
        parts.Select(ChangeToLeft).Aggregate((path, part) => path.EndsWith('/') ? path + part : $"{path}/{part}");

    /// <summary>
    /// Needs a forward slash in the path and throws without one, so callers test first, as
    /// TCommonFunc.CheckFileExist does.
    /// </summary>
    public static string GetDirectoryName(string path) => path[..path.LastIndexOf('/')];
    /// <summary>
    /// Without a slash LastIndexOf gives -1, so the cut starts at 0 and the whole text comes back.
    /// </summary>
    public static string GetFileName(string path) => path[(path.LastIndexOf('/') + 1)..];
    public static string GetExtension(string name) => name.Contains('.') ? name[(name.LastIndexOf('.') + 1)..] : "";
    /// <summary>
    /// Cuts at the last point, so "a.tar.gz" gives "a.tar". A name without a point throws, and so
    /// does ChangeExtension, which relies on this.
    /// </summary>
    public static string GetWithoutExtensionName(string name) => name[..name.LastIndexOf('.')];
    public static string ChangeExtension(string name, string extension) => $"{GetWithoutExtensionName(name)}.{extension}";
    public static string ChangeToLeft(string path) => path.Replace('\\', '/');
    public static string ChangeToRight(string path) => path.Replace('/', '\\');
    /// <summary>
    /// Cuts by length without comparing, so the path must already begin with DataPath and use
    /// forward slashes.
    /// </summary>
    public static string ChangeToAssetPath(string fullPath) => Assets + fullPath[DataPath.Length..];

    /// <summary>
    /// Drops "Assets" and the slash after it, seven characters: "Assets/x.png" becomes DataPath
    /// plus "/x.png". Other paths are appended whole.
    /// </summary>
    public static string ChangeToFilePath(string assetPath) =>
        $"{DataPath}/{(assetPath.StartsWith(Assets, StringComparison.Ordinal) ? assetPath[(Assets.Length + 1)..] : assetPath)}";
}
