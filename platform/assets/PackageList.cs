using System.Runtime.InteropServices;

namespace Platform;

/// <summary>The files of a downloaded package with their check sums, so that a damaged one is found before it is played.</summary>
public static class PackageList
{
    const string Name = "contents";

    public static void Write(string package) => File.WriteAllLines(Path.Combine(package, Name),
        Directory.GetDirectories(package).SelectMany(folder => Directory.GetFiles(folder, "*", SearchOption.AllDirectories))
            .Select(file => $"{Sum(file):x8} {Path.GetRelativePath(package, file).Replace('\\', '/')}").Order(StringComparer.Ordinal));

    /// <summary>The first file that is missing or changed; null when all is well.</summary>
    /// <param name="note">Where <see cref="Trust"/> has noted this package when it was sound: then its files are only looked at, not read.</param>
    public static string? Damaged(string package, string note)
    {
        if (SafeFile.Read(note) == LookOf(package))
            return null;
        string list = Path.Combine(package, Name);
        if (!File.Exists(list) || File.ReadAllLines(list) is not [_, ..] lines)
            return Name;
        return lines.AsParallel().Select(line => line.Split(' ', 2)).FirstOrDefault(entry => !IsSound(Path.Combine(package, entry[^1]), entry[0]))?[^1];
    }

    /// <summary>After a good sum: at the next start names, sizes and times are enough.</summary>
    public static void Trust(string package, string note)
    {
        string look = LookOf(package);
        if (SafeFile.Read(note) == look)
            return;
        try { SafeFile.Write(note, look); }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Journal.Write($"The package will be read whole at the next start too: {error.Message}");
        }
    }

    static string LookOf(string package) => $"{Fingerprint.Of(package)} {package}";

    static bool IsSound(string file, string sum)
    {
        try { return $"{Sum(file):x8}" == sum; }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException or ArgumentException) { return false; }
    }

    static uint Sum(string file)
    {
        using var stream = new FileStream(file, FileMode.Open, FileAccess.Read, FileShare.Read, bufferSize: 0);
        Span<byte> block = stackalloc byte[1 << 16];
        uint sum = (uint)stream.Length;
        for (int read; (read = stream.ReadAtLeast(block, block.Length, throwOnEndOfStream: false)) > 0;)
        {
            block[read..].Clear();
            foreach (ulong word in MemoryMarshal.Cast<byte, ulong>(block)[..((read + 7) / 8)])
                sum = BitOperations.Crc32C(sum, word);
        }
        return sum;
    }
}
