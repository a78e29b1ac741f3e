namespace Workshop;

/// <summary>Fonts, the pictures of content/pictures, and the atlas that gives every picture its names.</summary>
public static class PicturePack
{
    public const string Folder = "content/pictures";
    /// <summary>What single languages have in place of something shared, under the paths that the game asks for.</summary>
    const string Localized = "content/Localization";
    const string Maker = "workshop/pictures/PicturePack.cs";

    public static IEnumerable<Job> Jobs()
    {
        foreach (string file in Files().Concat(OwnFiles()))
            yield return new(ResourceOf(file), [file, Maker, .. Sources.Pictures], output =>
                PictureFile.Read(file).Write(output.Resource(ResourceOf(file) + ".tex")));
        string[] shared = House.Files("content/fonts", "*.ttf"), own = House.Files(Localized, "*.ttf"), fonts = [.. shared, .. own];
        yield return new("fonts", [.. fonts, Maker], output =>
        {
            foreach (string font in shared)
                File.Copy(font, output.Resource("Fonts/" + Path.GetFileName(font)), overwrite: true);
            foreach (string font in own)
                File.Copy(font, output.Resource(House.Short(font, "content")), overwrite: true);
        });
        yield return new("letters", [.. fonts, Tables.TextFile, Maker], _ => CheckLetters(fonts));
        yield return new("atlas", AtlasInputs(), output => new SpriteNames(output).Write()) { Last = true };
    }

    public static IEnumerable<string> Files() => [.. House.Files(Folder, "*.jpg"), .. House.Files(Folder, "*.png")];

    /// <summary>The pictures that single languages have.</summary>
    public static string[] OwnFiles() => House.Files(Localized + "/Texture", "*.png");

    /// <summary>"parts/card".</summary>
    public static string NameOf(string file) => Path.ChangeExtension(House.Short(file, Folder), null);

    public static string ResourceOf(string file) => House.Short(file).StartsWith(Folder)
        ? "Pictures/" + NameOf(file)
        : Path.ChangeExtension(House.Short(file, "content"), null);

    // Asked for when the job's turn has come: by then the others have written their icons.
    public static IEnumerable<string> AtlasInputs()
    {
        string[] folders = [Folder, Localized, "workshop/pictures", Path.Combine(House.Package, "resources/Icon")];
        foreach (string file in folders.SelectMany(folder => House.Files(folder)).Concat([ViewPack.StyleSheet, Tables.TextFile]))
            yield return file;
    }

    static void CheckLetters(string[] files)
    {
        var fonts = files.Select(file => (Name: Path.GetFileName(file), Font: new Font(file))).ToList();
        var seen = new HashSet<int>();
        var missing = (
            from row in new Csv(Tables.TextFile).Rows
            from letter in string.Concat(Tables.Languages.Select(language => row[language.Column])).EnumerateRunes()
            where letter.Value > ' ' && seen.Add(letter.Value)
            from font in fonts
            where !font.Font.Has(letter.Value)
            select row.Error($"{font.Name} has no {letter}")).ToList();
        if (missing.Count > 0)
            throw new AggregateException(missing);
    }
}
