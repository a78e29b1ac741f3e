using System.Globalization;
using System.IO.Enumeration;
using System.Text.RegularExpressions;

namespace Workshop;

/// <summary>Writes the atlas: every picture under its own name, then the names of sprites.csv. content/pictures/README.md explains them.</summary>
sealed partial class SpriteNames(Output output)
{
    const string TextPrefix = "text:", ParticlePrefix = "particles/";
    const float PatternAlpha = 0.08f;

    /// <summary>How far above the middle the words stand on a picture with a lip.</summary>
    static readonly (string Picture, float Lift)[] lifts = [("art/medal-*", 7), ("parts/btn-s-*", 4), ("parts/btn-*", 7)];

    /// <summary>What other makers draw: the start of its sprite names, and its resource folder.</summary>
    static readonly (string Prefix, string Folder, Fit Fit)[] drawn =
        [("item/", "Icon/Item", Fit.Contain), ("fish/", "Icon/Fish", Fit.Contain), ("specimen/", "Icon/Specimen", Fit.Contain), ("place/", "Icon/Place", Fit.Cover)];

    readonly Dictionary<string, AtlasEntry> entries = [];
    readonly HashSet<string> keys = [.. new Csv(Tables.TextFile).Rows.Select(row => row["key"])];
    readonly ViewReader styles = new(House.At(ViewPack.Folder), Views.Languages[0]);

    public void Write()
    {
        AddPictures();
        AddDrawn();
        var errors = new List<ContentError>();
        // Names with braces describe whole families, which have come in above.
        foreach (var row in new Csv(PicturePack.Folder + "/sprites.csv").Rows.Where(row => !row["name"].Contains('{')))
        {
            try { Add(row); }
            catch (ViewError error) { errors.Add(row.Error(error.Reason)); }
            catch (FormatException error) { errors.Add(row.Error(error.Message)); }
        }
        if (errors.Count > 0)
            throw new AggregateException(errors);
        Atlas.Write(output.Resource(Atlas.MainPath + ".atlas"), entries);
        foreach (var language in PicturePack.OwnFiles().Select(PicturePack.ResourceOf).GroupBy(resource => resource.Split('/')[2]))
            Atlas.Write(output.Resource($"Localization/Atlas/{language.Key}/ui.atlas"), EntriesWith(language));
    }

    /// <summary>All names that show one of these pictures in place of the shared one.</summary>
    /// <param name="own">Localization/Texture/English/title/logo and the like.</param>
    Dictionary<string, AtlasEntry> EntriesWith(IEnumerable<string> own)
    {
        var pictures = own.ToDictionary(resource => Known(string.Join('/', resource.Split('/').Skip(3))).Layers[0].Texture!);
        return entries.Where(one => one.Value.Layers is [{ Texture: { } texture }, ..] && pictures.ContainsKey(texture))
            .ToDictionary(one => one.Key, one => With(pictures[one.Value.Layers[0].Texture!], one.Value));
    }

    static AtlasEntry With(string resource, AtlasEntry entry)
    {
        var ground = entry.Layers[0];
        return entry with
        {
            Size = entry.Size * SizeOf(resource) / SizeOf(ground.Texture!),
            Layers = [ground with { Texture = resource }, .. entry.Layers.Skip(1)],
        };
    }

    void AddPictures()
    {
        var slices = new Csv(PicturePack.Folder + "/slices.csv").Rows;
        foreach (string file in PicturePack.Files())
        {
            string name = PicturePack.NameOf(file);
            var slice = slices.Find(row => Matches("parts/" + row["part"], name));
            float[] sides = slice is null ? new float[4] : [.. slice.Cells.Skip(1).Select(side => float.Parse(side, CultureInfo.InvariantCulture))];
            var fit = Matches("parts/*", name) ? Fit.Stretch : file.EndsWith(".jpg") ? Fit.Cover : Fit.Contain;
            entries[name] = Entry(PicturePack.ResourceOf(file), name == "art/scales" ? Fit.Stretch : fit, new(sides[0], sides[1], sides[2], sides[3]));
        }
    }

    void AddDrawn()
    {
        foreach (var (prefix, folder, fit) in drawn)
            foreach (string id in Resources.NamesIn(folder))
                entries.TryAdd(id, entries[prefix + id] = Entry($"{folder}/{id}", fit, default));
    }

    static AtlasEntry Entry(string resource, Fit fit, Borders borders) => new()
    {
        Size = SizeOf(resource),
        Fit = fit,
        Layers = [new() { Texture = resource, Borders = borders }],
    };

    static Vector2 SizeOf(string resource)
    {
        var texture = Resources.Load<Texture>(resource);
        return new Vector2(texture.Width, texture.Height) / Artwork.BakedScale;
    }

    static bool Matches(string pattern, string name) => FileSystemName.MatchesSimpleExpression(pattern, name, ignoreCase: false);

    void Add(Csv.Row row)
    {
        string[] layers = row["stands for"].Split(" + ");
        var entry = layers[0].StartsWith(TextPrefix) ? new AtlasEntry { Fit = Fit.Contain, Layers = [Words(layers[0], row, "")] } : Ground(layers[0]);
        foreach (string layer in layers.Skip(1))
            entry = entry with { Layers = [.. entry.Layers, layer.StartsWith(TextPrefix) ? Words(layer, row, layers[0]) : Pattern(layer)] };
        entries[row["name"]] = entry;
        if (row["kind"] == "texture" && row["name"].Contains('/') && entry.Layers is [var first, ..])
            TextureOf(first).Write(output.Resource(row["name"] + ".tex"));
    }

    AtlasEntry Ground(string text)
    {
        if (text == "nothing" || (text.StartsWith(ParticlePrefix) && Enum.TryParse<ParticleCell>(text[ParticlePrefix.Length..], ignoreCase: true, out _)))
            return new();
        var match = GroundForm().Match(text);
        var tint = match.Groups["tint"].Success ? Colour.Parse(match.Groups["tint"].Value) : Colour.White;
        string picture = match.Success ? match.Groups["picture"].Value : text;
        if (picture == "colour")
            return new() { Layers = [new() { Tint = tint }] };
        if (picture.Contains('*') && entries.Keys.Where(name => Matches(picture.Replace('*', '?'), name)).ToArray() is [_, ..] heights)
            return new() { Size = entries[picture.Replace('*', 'm')].Size, ByHeight = heights };
        var entry = Known(picture);
        return entry with
        {
            Size = match.Groups["width"].Success ? new(float.Parse(match.Groups["width"].Value, CultureInfo.InvariantCulture), float.Parse(match.Groups["height"].Value, CultureInfo.InvariantCulture)) : entry.Size,
            Layers = [.. entry.Layers.Select(layer => layer with { Tint = tint })],
        };
    }

    AtlasEntry Known(string picture) => entries.GetValueOrDefault(picture)
        ?? throw new FormatException($"there is no picture {picture}");

    SpriteLayer Pattern(string picture) => Known(picture).Layers[0] with { Tiled = true, Tint = Colour.White with { A = PatternAlpha } };

    SpriteLayer Words(string layer, Csv.Row row, string ground)
    {
        string key = layer[TextPrefix.Length..];
        if (!keys.Contains(key) && key.Any(letter => char.IsLetter(letter) && !char.IsAsciiLetterUpper(letter)))
            throw new FormatException($"{key} is no key of the text table");
        float lift = lifts.FirstOrDefault(one => Matches(one.Picture, ground)).Lift;
        return new() { Text = key, Style = styles.Role(row["role"]), At = new(0, lift) };
    }

    static Texture TextureOf(SpriteLayer layer) => layer.Texture is { } path
        ? Resources.Load<Texture>(path)
        : new Texture(1, 1, [(byte)MathF.Round(layer.Tint.R * 255), (byte)MathF.Round(layer.Tint.G * 255), (byte)MathF.Round(layer.Tint.B * 255), 255]);

    [GeneratedRegex(@"^(?<picture>\S+)( (?<width>\d+)x(?<height>\d+))?( (tint )?(?<tint>#\w{6}))?$")]
    private static partial Regex GroundForm();
}
