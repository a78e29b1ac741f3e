// Files and folders. Whatever deletes refuses to do so outside the player's folder.
public static partial class TCommonFunc
{
    const string Md5Separator = "__";

    public static string GetPacketName(string channel, string version) => $"Fishing{channel}{version}.apk";
    public static string MergeMD5FileContent(string date, string content) => date + Md5Separator + content;

    public static void SplitMD5FileContent(string text, out string date, out string content)
    {
        string[] parts = text.Split(Md5Separator, 2);
        (date, content) = (parts[0], parts.ElementAtOrDefault(1) ?? "");
    }

    /// <summary>Makes room for a new file: removes the old one, or makes its folder.</summary>
    public static void CheckFileExist(string path)
    {
        if (File.Exists(path))
            File.Delete(Own(path));
        else if (path.Contains('/'))
            CheckFolderExist(PathTools.GetDirectoryName(path));
    }

    public static void CheckFolderExist(string folder) => Directory.CreateDirectory(folder);

    public static void CopyFile(string source, string destination)
    {
        CheckFileExist(destination);
        Journal.Write($"{source}_CopyTo_{destination}");
        File.Copy(source, destination);
    }

    /// <summary>The files of the source take the place of those in the destination; folders inside either are left alone.</summary>
    public static void CopyFolder(string source, string destination)
    {
        string[] files = Directory.GetFiles(source);
        CheckFolderExist(destination);
        Array.ForEach(Directory.GetFiles(destination), CheckFileExist);
        foreach (string file in files)
            CopyFile(file, PathTools.CombinePath(destination, Path.GetFileName(file)));
    }

    public static void DeleteFolder(string folder)
    {
        if (Directory.Exists(folder))
            Directory.Delete(Own(folder), recursive: true);
    }

    static string Own(string path) =>
        UserFolder.Path != "" && PathTools.ChangeToLeft(Path.GetFullPath(path)).TrimEnd('/').StartsWith(UserFolder.Path + "/", StringComparison.Ordinal)
            ? path
            : throw new UnauthorizedAccessException($"{path} is not in the player's folder");
}
