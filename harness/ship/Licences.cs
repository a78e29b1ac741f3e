/*
 * Collects licence texts into one flat folder: the project's own, those of fonts and other
 * content, and those of the native SkiaSharp and .NET runtime packages for the given system. The
 * packages are found through the notes of the restore, so the program must have been published for
 * that system into the same build folder first.
 */
using System.Text.Json.Nodes;
using Workshop;

/// <summary>Gathers the licences of all that is in a download, from where each thing came.</summary>
static class Licences
{
    static readonly string[] own = ["LICENSE", "content/LICENCES.md", "content/pictures/icons-MIT.txt"];

    public static void Copy(string system, string buildFolder, string into)
    {
        Directory.CreateDirectory(into);
        // Names must differ and the target must be fresh, since File.Copy throws on a file that
        // exists.
        foreach (string file in own.Select(House.At).Concat(House.Files("content/fonts", "*.txt")).Concat(House.Files("content/licences")))
            File.Copy(file, Path.Combine(into, Path.GetFileName(file)));

        // The restore has noted which packages it took, and where they lie.
        var restored = JsonNode.Parse(File.ReadAllText(Path.Combine(buildFolder, "obj/start/project.assets.json")))!;
        string store = (string)restored["project"]!["restore"]!["packagesPath"]!;
        string skia = "SkiaSharp.NativeAssets." + (system == Shipping.Windows ? "Win32" : system == Shipping.Mac ? "macOS" : "Linux.NoDependencies");
        CopyTexts(Path.Combine(store, (string)restored["libraries"]!.AsObject().Single(one => one.Key.StartsWith(skia + "/")).Value!["path"]!), "SkiaSharp", into);

        // The runtime is noted as a download, not among the libraries. Its version is a range, so
        // "[1.2.3, 1.2.3]" is cut to "1.2.3"; the store's folder names are in lower case.
        string runtime = "Microsoft.NETCore.App.Runtime." + system;
        var download = restored["project"]!["frameworks"]!.AsObject().Single().Value!["downloadDependencies"]!.AsArray().Single(one => (string)one!["name"]! == runtime)!;
        CopyTexts(Path.Combine(store, runtime.ToLowerInvariant(), ((string)download["version"]!).Trim('[', ']').Split(',')[0]), "dotnet", into);
    }

    static void CopyTexts(string package, string name, string into)
    {
        // Packages differ in how they write the ending. A missing text throws, so no archive goes
        // out without it.
        var anyCase = new EnumerationOptions { MatchCasing = MatchCasing.CaseInsensitive };
        foreach (string text in (string[])["LICENSE.txt", "THIRD-PARTY-NOTICES.txt"])
            File.Copy(Directory.GetFiles(package, text, anyCase).Single(), Path.Combine(into, $"{name}-{text}"));
    }
}
