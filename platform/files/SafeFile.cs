using System.Text;

namespace Platform;

/// <summary>Whole text files that are either the old or the new one, whenever the machine stops.</summary>
public static class SafeFile
{
    /// <summary>Runs that play thousands of casts into a scratch folder switch the wait for the disk off.</summary>
    public static bool WaitsForDisk { get; set; } = true;

    /// <summary>Written to a temporary name, flushed, then renamed over the old one. Throws when the disk refuses.</summary>
    public static void Write(string path, string text)
    {
        string temporary = path + ".tmp";
        using (var stream = new FileStream(temporary, FileMode.Create, FileAccess.Write, FileShare.None, bufferSize: 0))
        {
            stream.Write(Encoding.UTF8.GetBytes(text));
            stream.Flush(WaitsForDisk);
        }
        File.Move(temporary, path, overwrite: true);
    }

    /// <summary>Null when it is missing or cannot be read.</summary>
    public static string? Read(string path)
    {
        try { return File.Exists(path) ? File.ReadAllText(path) : null; }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Journal.Write($"{path} cannot be read: {error.Message}", Severity.Warning);
            return null;
        }
    }
}
