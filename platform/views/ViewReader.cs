namespace Platform;

/// <summary>Turns view files into templates. content/views/README.md describes the format.</summary>
/// <param name="folder">Holds styles.xml, parts/ and the views.</param>
[OutsideSnapshots]
public sealed class ViewReader(string folder, string language)
{
    [OutsideSnapshots] static ViewReader? last;

    readonly ViewExpander expander = new(folder, language);
    readonly HashSet<string> open = [];
    readonly (string, string) purpose = (folder, language);

    /// <summary>The words for a text key; none refuses the key.</summary>
    public Func<string, string?> Translate { get; init; } = key => Views.Translate(key);

    /// <summary>Also refuses names of pictures that the atlas does not know.</summary>
    public bool Strict { get; init; }

    /// <summary>A template of the package. Its style sheet lies in the nearest folder above that has one.</summary>
    internal static Node ReadTemplate(string file)
    {
        var folder = new FileInfo(file).Directory!;
        while (!File.Exists(Path.Combine(folder.FullName, ViewExpander.StyleSheet)))
            folder = folder.Parent ?? throw new ViewError(file, 1, "there is no style sheet above it");
        if (last is null || last.purpose != (folder.FullName, Views.Language))
            last = new ViewReader(folder.FullName, Views.Language);
        var template = last.Read(file);
        template.Parent = Stage.Shelf;
        return template;
    }

    /// <summary>The tree stands alone and is never active, so any thread may read one.</summary>
    public Node Read(string file)
    {
        if (!open.Add(file))
            throw new ViewError(file, 1, "it refers to itself");
        try { return new ViewBuilder(this, expander.Shorthands).Build(expander.Expand(file), Path.GetFileNameWithoutExtension(file)); }
        finally { open.Remove(file); }
    }

    /// <summary>A text style of the style sheet, for words inside pictures.</summary>
    public TextStyle Role(string style)
    {
        var label = new ViewBuilder(this, expander.Shorthands).Build(expander.Expand("label", style), style).Get<Label>();
        return new()
        {
            FontName = label.FontName,
            FontSize = label.FontSize,
            Colour = label.Colour,
            OutlineColour = label.OutlineColour,
            OutlineWidth = label.OutlineWidth,
            Drop = label.Drop,
            LineHeight = label.LineHeight,
        };
    }
}
