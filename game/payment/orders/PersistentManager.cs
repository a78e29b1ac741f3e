/// <summary>The file of open orders, a line for each. No two lines are equal, and without lines there is no file.</summary>
public static class PersistentManager
{
    static string FilePath => UserFolder.Path + "/diandan.txt";

    /// <summary>Null when there is no file, or it cannot be read.</summary>
    public static List<string>? GetContents() => SafeFile.Read(FilePath)?.Split(['\r', '\n'], StringSplitOptions.RemoveEmptyEntries).ToList();

    /// <returns>False when the disk has refused. A file that cannot be read is not replaced.</returns>
    public static bool SaveContent(string line) => (GetContents() ?? (File.Exists(FilePath) ? null : [])) is { } lines && Write([.. lines, line]);

    public static void DelContent(string line)
    {
        if (GetContents() is not { } lines)
            return;
        lines.Remove(line);
        Write(lines);
    }

    static bool Write(List<string> lines)
    {
        try
        {
            if (lines.Count == 0)
                File.Delete(FilePath);
            else
                SafeFile.Write(FilePath, string.Concat(lines.Distinct().Select(line => line + Environment.NewLine)));
            return true;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Journal.Write($"The open orders cannot be saved: {error.Message}", Severity.Error);
            return false;
        }
    }
}
