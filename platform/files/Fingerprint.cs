using System.IO.Enumeration;

namespace Platform;

/// <summary>A number that changes when any file in a folder comes, goes or is written. It reads none of them.</summary>
public static class Fingerprint
{
    const ulong Prime = 1099511628211;

    public static ulong Of(string folder)
    {
        if (!Directory.Exists(folder))
            return 0;
        ulong sum = 0;
        var options = new EnumerationOptions { RecurseSubdirectories = true, AttributesToSkip = 0 };
        foreach (ulong one in new FileSystemEnumerable<ulong>(folder, OfEntry, options))
            sum += one;
        return sum;
    }

    static ulong OfEntry(ref FileSystemEntry entry)
    {
        ulong hash = ((ulong)entry.LastWriteTimeUtc.Ticks * Prime ^ (ulong)entry.Length) * Prime;
        foreach (char letter in entry.FileName)
            hash = (hash ^ letter) * Prime;
        return hash;
    }
}
