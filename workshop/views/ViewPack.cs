using System.Reflection;

namespace Workshop;

/// <summary>Views go into the package as they are written, once each has been built in every language.</summary>
public static class ViewPack
{
    public const string Folder = "content/views", StyleSheet = Folder + "/styles.xml";

    public static IEnumerable<Job> Jobs()
    {
        string[] files = House.Files(Folder, "*.xml");
        yield return new("views", [.. files, "workshop/views/ViewPack.cs"], output =>
        {
            foreach (string file in files)
                File.Copy(file, output.Resource(House.Short(file, Folder)), overwrite: true);
        });
        // A view can break without being touched: a field is renamed, a text or a picture goes.
        string[] code = [Assembly.Load("game").Location, typeof(Views).Assembly.Location];
        yield return new("check of views", PicturePack.AtlasInputs().Concat([.. files, .. code]), _ => Check()) { Last = true };
    }

    /// <summary>The resource paths of all views, without the style sheet and its pieces.</summary>
    public static IEnumerable<string> Paths() => House.Files(Folder, "*.xml")
        .Select(file => Path.ChangeExtension(House.Short(file, Folder), null))
        .Where(path => path != "styles" && !path.StartsWith("parts/"));

    static void Check()
    {
        var keys = new Csv(Tables.TextFile).Rows.Select(row => row["key"]).ToHashSet();
        var errors = Views.Languages.SelectMany(language => Faults(language, keys)).DistinctBy(error => error.Message).ToList();
        if (errors.Count > 0)
            throw new AggregateException(errors.Select(error => new ContentError(error.File, error.Line, error.Reason)));
    }

    static List<ViewError> Faults(string language, HashSet<string> keys)
    {
        var faults = new List<ViewError>();
        var reader = new ViewReader(House.At(Folder), language) { Translate = key => keys.Contains(key) ? key : null, Strict = true };
        foreach (string path in Paths())
        {
            try { reader.Read(House.At($"{Folder}/{path}.xml")); }
            catch (ViewError fault) { faults.Add(fault); }
        }
        return faults;
    }
}
