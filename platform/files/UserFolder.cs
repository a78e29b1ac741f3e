namespace Platform;

/// <summary>The game's own folder for one user: saves, preferences, logs.</summary>
public static class UserFolder
{
    const string Marker = ".game-folder";
    /// <summary>What the systems say of a file that another process holds.</summary>
    const int SharingViolation = unchecked((int)0x80070020), HeldOnLinux = 11, HeldOnMac = 35;

    /// <summary>With "/" between its parts and none at the end. Empty until one is opened.</summary>
    public static string Path { get; private set; } = "";

    /// <summary>Where the system keeps a program's data for this user.</summary>
    public static string Usual(string name) => System.IO.Path.Combine(
        Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify), name);

    /// <summary>Makes it where it is missing and reads its preferences. Only a folder that began empty is marked as the game's.</summary>
    /// <inheritdoc cref="FileSet.Read" path="/exception"/>
    public static void Open(string path)
    {
        Path = Directory.CreateDirectory(path).FullName.Replace('\\', '/').TrimEnd('/');
        if (!Directory.EnumerateFileSystemEntries(Path).Any())
            File.WriteAllBytes($"{Path}/{Marker}", []);
        Preferences.Load();
    }

    /// <summary>Keeps other processes out until it is disposed. Null when another one is playing from this folder. Throws when the folder takes no files.</summary>
    public static IDisposable? Claim()
    {
        try
        {
            return new FileStream($"{Path}/.playing", FileMode.OpenOrCreate, FileAccess.Write, FileShare.None);
        }
        catch (IOException error) when (error.HResult == (OperatingSystem.IsWindows() ? SharingViolation : OperatingSystem.IsMacOS() ? HeldOnMac : HeldOnLinux))
        {
            return null;
        }
    }

    /// <summary>Deletes all that the game has stored. Refuses a folder that is not marked as the game's.</summary>
    public static bool Reset()
    {
        if (Path == "" || !File.Exists($"{Path}/{Marker}"))
        {
            Journal.Write($"'{Path}' is not the game's folder; nothing was deleted", Severity.Warning);
            return false;
        }
        foreach (var entry in new DirectoryInfo(Path).GetFileSystemInfos())
        {
            if (entry is DirectoryInfo folder)
                folder.Delete(recursive: true);
            else if (!entry.Name.StartsWith('.'))
                entry.Delete();
        }
        Preferences.Load();
        return true;
    }
}
