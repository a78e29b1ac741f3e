/// <summary>Paths as the game spells them on every system: with forward slashes.</summary>
public static class PathTools
{
    public static string CombinePath(params string[] parts) =>
        parts.Select(part => part.Replace('\\', '/')).Aggregate((path, part) => path.EndsWith('/') ? path + part : $"{path}/{part}");

    public static string GetDirectoryName(string path) => path[..path.LastIndexOf('/')];
}
