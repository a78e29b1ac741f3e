/*
 * Builds the downloads: it bakes the content package once, then for each wanted system publishes
 * the program, adds the package and licences, and packs the folder. All systems share one build
 * folder, which is emptied only at the start of a run. The result is 0 only if every wanted
 * archive was made and is within the size limit. The names and paths here also serve the trial of
 * the shipped game.
 */
using System.Diagnostics;
using System.Formats.Tar;
using System.IO.Compression;
using Workshop;

/// <summary>./ship [RID ...]: for each system one archive with the program, its package and the licences.</summary>
public static class Shipping
{
    public const string Linux = "linux-x64", Windows = "win-x64", Mac = "osx-arm64", Name = "yangbo";
    const long MostBytes = 150_000_000;

    static readonly string[] systems = [Linux, Windows, Mac];
    static readonly string folder = House.At("out/ship");

    static string Package => Path.Combine(folder, "package");

    /// <summary>
    /// For example yangbo-VERSION-win-x64.zip, but yangbo-VERSION-linux-x64.tar.gz.
    /// </summary>
    public static string ArchiveOf(string system) => Path.Combine(folder, $"{Name}-{new Edition().version}-{system}.{(system == Windows ? "zip" : "tar.gz")}");

    /// <summary>What the archive holds.</summary>
    public static string FolderOf(string system) => Path.Combine(folder, system, Name);

    public static int Run(string[] wanted)
    {
        // Checked before anything is deleted, so a mistyped system costs nothing.
        if (wanted.Except(systems).Any())
            return Launch.Refuse($"./ship [{string.Join('|', systems)} ...]", Launch.BadOptions);
        // Must be set before the bake, which writes the textures.
        Texture.WritesSmall = true;
        // From nothing: what is handed out owes nothing to an earlier bake, nor to a project's earlier settings.
        foreach (string old in (string[])[Package, BuildFolder])
            if (Directory.Exists(old))
                Directory.Delete(old, recursive: true);
        if (!Program.Bake(Package))
            return 1;
        // No names mean all three systems. All stops at the first that fails, so later ones are
        // not tried.
        return (wanted.Length == 0 ? systems : wanted).All(Ships) ? 0 : 1;
    }

    static bool Ships(string system)
    {
        string whole = FolderOf(system);
        // Files of an earlier run would otherwise be packed along with the new ones.
        if (Directory.Exists(whole))
            Directory.Delete(whole, recursive: true);
        if (!Publishes(system, whole))
            return false;
        CopyPackage(Path.Combine(whole, "package"));
        // Only after publishing, whose restore has just written the notes for this very system;
        // the next system's restore replaces them.
        Licences.Copy(system, BuildFolder, Path.Combine(whole, "licences"));

        long size = Pack(whole, ArchiveOf(system));
        Console.WriteLine($"{House.Short(ArchiveOf(system))}: {size / 1e6:0.0} MB, of {MostBytes / 1e6:0} at most");
        // An archive that is too big stays on the disk, but the run fails.
        return size <= MostBytes;
    }

    /// <summary>Apart from the usual one, which a restore for another system would spoil.</summary>
    static string BuildFolder => Path.Combine(folder, "build");

    static bool Publishes(string system, string into)
    {
        string icon = Path.Combine(folder, Name + ".ico");
        // Written before the build, which takes the icon by its path.
        WindowsIcon.Write(House.At("content/pictures/title/icon.png"), icon);
        string[] args = ["publish", House.At("start"), "-r", system, "-o", into, "-v", "quiet", $"-p:ArtifactsPath={BuildFolder}", $"-p:ShipIcon={icon}", "-p:DebugType=none"];
        using var compiler = Process.Start("dotnet", args);
        compiler.WaitForExit();
        if (compiler.ExitCode != 0)
            return false;
        Array.ForEach(Directory.GetFiles(into, "*.pdb"), File.Delete);
        return true;
    }

    /// <summary>Without the bakery's own notes, which lie at its top.</summary>
    static void CopyPackage(string into)
    {
        // Takes only the folders, and writes the list once they are all in place.
        foreach (string part in Directory.GetDirectories(Package))
            Folders.Copy(part, Path.Combine(into, Path.GetFileName(part)));
        PackageList.Write(into);
    }

    static long Pack(string whole, string archive)
    {
        // The block closes the file before its length is read; until then the last compressed
        // bytes may be missing.
        using (var file = File.Create(archive))
        {
            if (archive.EndsWith(".zip"))
                ZipFile.CreateFromDirectory(whole, file, CompressionLevel.Optimal, includeBaseDirectory: true);
            else
            {
                using var packed = new GZipStream(file, CompressionLevel.Optimal);
                TarFile.CreateFromDirectory(whole, packed, includeBaseDirectory: true);
            }
        }
        return new FileInfo(archive).Length;
    }
}
