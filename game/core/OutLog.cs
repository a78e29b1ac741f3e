/// <summary>This run's log, as a file in the player's folder. It is complete up to the last message at any moment.</summary>
public static class OutLog
{
    const int LogsKept = 10;

    static string logPath = "";

    /// <summary>Newest first.</summary>
    public static List<FileInfo> Files() =>
        [.. new DirectoryInfo(UserFolder.Path).GetFiles("outLog*").OrderByDescending(file => (file.LastWriteTimeUtc, file.Name))];

    public static void InitLogger()
    {
        logPath = PathTools.CombinePath(UserFolder.Path, $"outLog_{Clock.Now:yyyy.MM.dd HH.mm.ss}.txt");
        try
        {
            Directory.CreateDirectory(PathTools.GetDirectoryName(logPath));
            File.WriteAllText(logPath, "");
            foreach (var old in Files().Where(file => file.Name != PathTools.GetFileName(logPath)).Skip(LogsKept - 1))
                old.Delete();
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Journal.Write($"No log is kept: {error.Message}", Severity.Warning);
        }
        Journal.Written -= Append;
        Journal.Written += Append;
        Journal.Write($"version {Edition.Current.version} on {Device.Model}");
    }

    // Whoever deletes the file wants no log any more.
    static void Append(Severity severity, string text, string stack)
    {
        if (File.Exists(logPath))
            File.AppendAllLines(logPath, [$"[{(severity == Severity.Info ? "Log" : severity)}]{text}", stack]);
    }
}
