/*
 * Expands a view by recursion into a new tree. Instance gathers a definition's parameters, has
 * Filled copy it with values put in, and lays the user's attributes and children over the result.
 * Filled passes children through AddChild to Resolved, which comes back to Instance for a tag,
 * piece or view. The constructor learns the style sheet first, since expansions draw on its
 * constants, styles and tags.
 */
namespace Platform;

/// <summary>
/// The first half of reading a view: works styles, pieces, parameters, repeats and languages out of it,
/// until only nodes, components and their values are left.
/// </summary>
sealed class ViewExpander
{
    public const string StyleSheet = "styles.xml";
    const string Style = "style";
    const int DeepestNesting = 40;
    static readonly string[] plainTags = ["node", "clip", "track", "slot"];

    readonly string folder, language;
    /// <summary>
    /// Definitions are kept as parsed, with formulas unfilled, and one may serve many uses, so they
    /// must not change once stored; Filled makes the copies to work on.
    /// </summary>
    readonly Dictionary<string, ViewElement> files = [], styles = [], tags = [];
    readonly ViewScope constants = new(null);
    int nesting;

    public ViewExpander(string folder, string language)
    {
        this.folder = folder;
        this.language = language;
        foreach (var entry in ViewElement.Load(Path.Combine(folder, StyleSheet)).Children)
            Learn(entry);
    }

    /// <summary>Short names of fields: font for FontSize, and part for SpriteName with "parts/" before the value.</summary>
    public Dictionary<string, ViewValue> Shorthands { get; } = [];

    void Learn(ViewElement entry)
    {
        switch (entry.Tag.Text)
        {
            case "constants":
                foreach (var (name, value) in entry.Attributes)
                    constants.Set(name, value);
                break;
            case "shorthands":
                foreach (var (name, value) in entry.Attributes)
                    Shorthands[name] = value;
                break;
            // A name that is missing or already taken makes the guard false, and the entry falls
            // to the error below, so no style or tag replaces an earlier one.
            case "style" when entry.Take("name", out var name) && styles.TryAdd(name.Text, entry):
            case "tag" when entry.Take("is", out name) && tags.TryAdd(name.Text, entry):
                break;
            default:
                throw entry.Tag.Error("a style sheet holds constants, shorthands, and styles and tags with names of their own");
        }
    }

    public ViewElement Expand(string tag, string style)
    {
        var place = new ViewValue(tag, Path.Combine(folder, StyleSheet), 1);
        return Resolved(Filled(new ViewElement(place) { Attributes = { [Style] = place with { Text = style } } }, constants));
    }

    public ViewElement Expand(string file)
    {
        // An error thrown during an earlier expansion skips the decrement in Instance, so the
        // count starts again here.
        nesting = 0;
        var definition = ViewElement.Load(file);
        return Instance(definition, new ViewElement(definition.Tag));
    }

    /// <summary>A piece or view, as the element that uses it wants it.</summary>
    ViewElement Instance(ViewElement definition, ViewElement use)
    {
        if (++nesting > DeepestNesting)
            throw use.Tag.Error($"<{use.Tag.Text}> contains itself");
        // This takes the parameters out of the attributes of use, and what is left is set on the
        // root. That happens after Resolved, so the user's values also win when the root is itself
        // a piece.
        var scope = Parameters(definition, use);
        var root = Filled(definition, scope);
        if (root.Tag.Text is "view" or "tag")
            root.Tag = use.Tag with { Text = "node" };
        root = Resolved(root);
        foreach (var (name, value) in use.Attributes)
            Override(root, name, value);
        Insert(root, use.Children);
        nesting--;
        return root;
    }

    ViewScope Parameters(ViewElement definition, ViewElement use)
    {
        var scope = new ViewScope(constants);
        // Presets are filled from the scope being built, so one may use a parameter declared
        // before it: with w="100" h="$w", a use that gives w="200" gets 200 for both. Given values
        // were already filled in the user's scope.
        foreach (var (name, preset) in definition.Children.Where(child => child.Tag.Text == "param").SelectMany(child => child.Attributes))
            scope.Set(name, use.Take(name, out var given) ? given : scope.Fill(preset));
        return scope;
    }

    /// <summary>"close.field" is meant for the piece's node "close"; all else is for its root.</summary>
    static void Override(ViewElement element, string name, ViewValue value)
    {
        // With no node called "text" below, text.FontSize is set whole on this element. For a.b.c
        // the search for b starts inside a.
        if (name.Split('.', 2) is [var child, var rest] && element.Below(one => one["name"] == child) is { } inner)
            Override(inner, rest, value);
        else
            element.Set(name, value);
    }

    static void Insert(ViewElement root, List<ViewElement> children)
    {
        var holder = root.Children.Any(IsSlot) ? root : root.Below(one => one.Children.Any(IsSlot)) ?? root;
        // The index of the first slot stays right after the removal, as nothing before it goes:
        // [a, slot, b] given n and m becomes [a, n, m, b]. Without a slot they go to the end.
        int slot = holder.Children.FindIndex(IsSlot);
        holder.Children.RemoveAll(IsSlot);
        // Components and clips are the root's, wherever the nodes go.
        var isNode = children.ToLookup(child => child.Tag.Text is "node" or "slot");
        holder.Children.InsertRange(slot < 0 ? holder.Children.Count : slot, isNode[true]);
        root.Children.AddRange(isNode[false]);
    }

    static bool IsSlot(ViewElement element) => element.Tag.Text == "slot";

    /// <summary>A copy with its styles and values put in and all below it expanded.</summary>
    ViewElement Filled(ViewElement source, ViewScope scope)
    {
        // The copy keeps the source's tag with its file and line, so errors found later still
        // point to where it was written.
        var element = new ViewElement(source.Tag);
        AddAttributes(element, source, scope);
        foreach (var child in source.Children)
            AddChild(element, child, scope);
        return element;
    }

    /// <param name="prefix">"text." for the values of a text.style.</param>
    void AddAttributes(ViewElement element, ViewElement source, ViewScope scope, string prefix = "")
    {
        // Styles go in first so that the element's own attributes replace their values; a later
        // style in the list likewise replaces an earlier one. A style can name further styles, and
        // its values are filled from the constants alone.
        foreach (var (attribute, written) in source.Attributes.Where(attribute => IsStyle(attribute.Key)))
        {
            var names = scope.Fill(written);
            foreach (string name in ViewValues.Words(names.Text))
                AddAttributes(element, styles.GetValueOrDefault(name) ?? throw names.Error($"there is no style {name}"),
                    constants, prefix + attribute[..^Style.Length]);
        }
        // Plain names sort before those with language endings, so for en size.en overwrites size,
        // whichever was written first.
        foreach (var (name, value) in source.Attributes.OrderBy(attribute => InLanguage(attribute.Key) != attribute.Key))
        {
            if (name is "if" or "unless" || IsStyle(name) || InLanguage(name) is not { } bare)
                continue;
            var filled = scope.Fill(value);
            // A parameter that nobody gave sets nothing.
            if (filled.Text.Length > 0 || value.Text.Length == 0)
                element.Set(prefix + bare, filled);
        }
    }

    static bool IsStyle(string name) => name.Split('.')[^1] == Style;

    /// <summary>The name without its language endings; none when they name other languages only.</summary>
    string? InLanguage(string name)
    {
        string[] parts = name.Split('.');
        int bare = parts.Length;
        // Strips endings from the back but never the whole name: size.zh.en becomes size for en
        // and null for id, while a plain id stays id.
        while (bare > 1 && Views.Languages.Contains(parts[bare - 1]))
            bare--;
        return bare == parts.Length || parts.AsSpan(bare).Contains(language) ? string.Join('.', parts[..bare]) : null;
    }

    void AddChild(ViewElement parent, ViewElement source, ViewScope scope)
    {
        // A missing condition gives null, which equals neither true nor false, so the child stays.
        // For a repeat the conditions are judged once, before its own names exist.
        if (source.Tag.Text == "param" || Holds(source, "if", scope) == false || Holds(source, "unless", scope) == true)
            return;
        if (source.Tag.Text == "repeat")
            Repeat(parent, source, scope);
        else
            parent.Children.Add(Resolved(Filled(source, scope)));
    }

    /// <summary>
    /// Whether the value was computed is read from the written text, since a filled 0 looks the
    /// same either way.
    /// </summary>
    static bool? Holds(ViewElement element, string condition, ViewScope scope) =>
        element.Attributes.TryGetValue(condition, out var value) ? IsTrue(scope.Fill(value).Text, value.Text.StartsWith('{')) : null;

    // A text "0" is still a text; only a formula's 0 says no.
    static bool IsTrue(string text, bool computed) => text is not ("" or "false") && !(computed && text == "0");

    void Repeat(ViewElement parent, ViewElement repeat, ViewScope outer)
    {
        var list = outer.Fill(repeat.Need(repeat["each"] is null ? "count" : "each"));
        // A count leaves the items null, so the copies below get the index but no item names. A
        // count of 0 makes no copies, and a negative one is refused.
        string[] items = repeat["each"] is not null ? list.Text.Split(' ', StringSplitOptions.RemoveEmptyEntries)
            : int.TryParse(list.Text, out int count) && count >= 0 ? new string[count] : throw list.Error($"{list.Text} is no count");
        for (int i = 0; i < items.Length; i++)
        {
            var scope = new ViewScope(outer);
            scope.Set(repeat["index"] ?? "i", list with { Text = i.ToString() });
            string[] names = (repeat["as"] ?? "it").Split(':');
            // The last name takes the rest: as="a:b" with x:y:z gives a = x and b = y:z, while a
            // lone x leaves b empty.
            string[] values = items[i]?.Split(':', names.Length) ?? [];
            for (int k = 0; k < names.Length && values.Length > 0; k++)
                scope.Set(names[k], list with { Text = values.ElementAtOrDefault(k) ?? "" });
            foreach (var child in repeat.Children)
                AddChild(parent, child, scope);
        }
    }

    ViewElement Resolved(ViewElement element)
    {
        string tag = element.Tag.Text;
        if (char.IsUpper(tag[0]) || plainTags.Contains(tag))
            return element;
        if (tag != "use")
        {
            var definition = tags.GetValueOrDefault(tag) ?? Definition("parts/" + tag, element.Tag);
            if (definition["name"] is null)
                element.Attributes.TryAdd("name", element.Tag);
            return Instance(definition, element);
        }
        var path = element.Need("view");
        // Left in place, view would be set on the root with the other attributes.
        element.Take("view", out _);
        element.Attributes.TryAdd("name", path with { Text = Path.GetFileName(path.Text) });
        return Instance(Definition(path.Text, path), element);
    }

    ViewElement Definition(string path, ViewValue asker)
    {
        string file = Path.Combine(folder, path + ".xml");
        if (!files.TryGetValue(path, out var definition))
            files[path] = definition = File.Exists(file) ? ViewElement.Load(file) : throw asker.Error($"there is no tag, piece or view {asker.Text}");
        return definition;
    }
}
