using System.Collections.Concurrent;

/// <summary>
/// This run's log, as a file in the player's folder. It is complete up to the last message at any moment,
/// but an error may come back in every frame: what has been written before is only counted, and one that differs each time ends the log.
/// </summary>
public static class OutLog
{
    const int LogsKept = 10, MostMessages = 10_000;

    static readonly ConcurrentDictionary<string, int> counts = [];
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
        counts.Clear();
        Journal.Written -= Append;
        Journal.Written += Append;
        Journal.Write($"version {Edition.Current.version} on {Device.Model}");
    }

    // Whoever deletes the file wants no log any more.
    static void Append(Severity severity, string text, string stack)
    {
        if (counts.Count >= MostMessages || !File.Exists(logPath))
            return;
        string line = $"[{(severity == Severity.Info ? "Log" : severity)}]{text}";
        int count = counts.AddOrUpdate(line + stack, 1, (_, before) => before + 1);
        if (count == 1)
            File.AppendAllLines(logPath, [line, stack]);
        else if (IsPowerOfTen(count))
            File.AppendAllLines(logPath, [$"{line} ({count} times)"]);
    }

    static bool IsPowerOfTen(int number) => $"{number}".TrimEnd('0') == "1";
}
