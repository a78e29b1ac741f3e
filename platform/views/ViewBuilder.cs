/*
 * Turns a parsed view into a live node tree in two passes. MakeNode and MakeComponent first create
 * the nodes and components, while Configure only queues what each attribute will do. Build then
 * runs the queue in order: Place and Set write values that Value makes from text, and Bind puts a
 * part into a field of a component around it. The queue is never emptied, so a builder is meant
 * for one Build. Errors on the way get the place of their attribute through At.
 */
using System.Collections.Concurrent;
using System.Globalization;
using System.Reflection;

namespace Platform;

/// <summary>The second half of reading a view: makes its nodes and components, then sets and binds their fields.</summary>
sealed class ViewBuilder(ViewReader reader, IReadOnlyDictionary<string, ViewValue> shorthands)
{
    [OutsideSnapshots] static readonly ConcurrentDictionary<string, Type> classes = [];

    // Values wait until the whole tree stands, for they may point anywhere in it.
    readonly List<Action> settings = [];

    public Node Build(ViewElement view, string name)
    {
        var root = MakeNode(view, Node.Top(active: false));
        root.Name = name;
        settings.ForEach(set => set());
        // Only now, because the settings above may still need these components as owners of fields
        // and handlers.
        if (Views.Preview)
            root.Visit(DropUnlessPlatforms);
        return root;
    }

    static void DropUnlessPlatforms(Component component)
    {
        if (!component.IsPlatforms)
            component.Node.Remove(component);
    }

    /// <summary>
    /// Queues the node's own attributes before it goes down to the children, so a parent's settings
    /// run before theirs. The classes come before the node among the owners: where both have a
    /// field of that name, the component gets the value.
    /// </summary>
    Node MakeNode(ViewElement element, Node parent)
    {
        var node = new Node(element.Take("name", out var name) ? name.Text : element.Tag.Text, parent);
        List<Component> named = element.Take("class", out var list)
            ? [.. ViewValues.Words(list.Text).Distinct().Select(one => Add(node, list with { Text = one }))]
            : [];
        Configure(element, node, [.. named, node], null);
        foreach (var child in element.Children)
        {
            // The tag decides: "clip" waits in the queue like a value, a capital letter means a
            // component on this node, anything else a child node.
            if (child.Tag.Text == "clip")
                settings.Add(() => At(child.Tag, () => ViewClips.Add(node, child)));
            else if (char.IsUpper(child.Tag.Text[0]))
                MakeComponent(child, node, named);
            else
                MakeNode(child, node);
        }
        return node;
    }

    /// <summary>
    /// A component that the class attribute already made is configured here, not added a second
    /// time; without one, each such element adds its own.
    /// </summary>
    void MakeComponent(ViewElement element, Node node, List<Component> named)
    {
        if (element.Children.Count > 0)
            throw element.Tag.Error($"<{element.Tag.Text}> is a component and has no children: write <node class=\"{element.Tag.Text}\">");
        var component = named.Find(one => one.GetType().Name == element.Tag.Text);
        if (component == null)
            component = Add(node, element.Tag);
        Configure(element, node, [component], component);
    }

    static Component Add(Node node, ViewValue name)
    {
        // An unknown name causes a new scan before it counts as an error, so classes from
        // assemblies loaded since the last scan are found.
        if (!classes.ContainsKey(name.Text))
            LearnClasses();
        return classes.TryGetValue(name.Text, out var type)
            ? node.Add((Component)Activator.CreateInstance(type)!)
            : throw name.Error($"there is no component {name.Text}");
    }

    /// <summary>
    /// The first type to claim a name keeps it. The sort is stable and the platform's assembly
    /// stands in front, so its classes win among equals, but a user's top-level class wins over a
    /// nested one of the platform.
    /// </summary>
    static void LearnClasses()
    {
        var platform = typeof(Component).Assembly;
        var users = AppDomain.CurrentDomain.GetAssemblies()
            .Where(assembly => assembly.GetReferencedAssemblies().Any(used => used.Name == platform.GetName().Name));
        // Of two classes with one name, a nested one gives way.
        foreach (var type in users.Prepend(platform).SelectMany(assembly => assembly.GetTypes()).OrderBy(type => type.IsNested))
            if (type.IsSubclassOf(typeof(Component)) && !type.IsAbstract && !type.IsGenericType)
                classes.TryAdd(type.Name, type);
    }

    /// <summary>
    /// The component is null for a node's element. Only then are names such as "at" or "scale"
    /// tried on the node first; on a component's element they mean its own fields.
    /// </summary>
    void Configure(ViewElement element, Node node, object[] owners, Component? component)
    {
        foreach (var (name, value) in element.Attributes)
            settings.Add(() => At(value, () =>
            {
                if (name == "field")
                    Array.ForEach(ViewValues.Words(value.Text), path => Bind(path, node, component));
                else if (component != null || !Place(node, name, value.Text))
                    Set(owners, name, value.Text, node);
            }));
    }

    /// <summary>
    /// A ViewError passes unchanged, for it already has a place, perhaps a more exact one.
    /// </summary>
    static void At(ViewValue place, Action work)
    {
        try { work(); }
        catch (Exception error) when (error is not ViewError) { throw place.Error(error.Message); }
    }

    /// <summary>
    /// False means that the name is none of these, and the caller looks for a field instead.
    /// </summary>
    static bool Place(Node node, string name, string text)
    {
        switch (name)
        {
            case "at":
                node.Position = (Vector3)ViewValues.Plain(typeof(Vector3), text);
                return true;
            case "angle":
                node.Angles = new Vector3(0, 0, float.Parse(text, CultureInfo.InvariantCulture));
                return true;
            case "scale":
                // Two numbers leave the depth at 1: "2 3" becomes "2 3 1".
                node.Scale = (Vector3)ViewValues.Plain(typeof(Vector3), ViewValues.Words(text).Length == 2 ? text + " 1" : text);
                return true;
            case "layer":
                node.Layer = Layers.Of(text);
                return true;
            case "active":
                node.Active = (bool)ViewValues.Plain(typeof(bool), text);
                return true;
            default:
                return false;
        }
    }

    void Set(object[] owners, string path, string text, Node node)
    {
        // A shorthand's meaning is a field, and after = a text to put in front of the value: with
        // "Field=ab", the value "c" writes "abc" to Field. It counts only if one of the owners has
        // that field.
        if (shorthands.TryGetValue(path, out var meaning) && meaning.Text.Split('=') is [var real, .. var before]
            && owners.Any(one => MemberPath.Head(one, real) is not null))
            (path, text) = (real, string.Concat(before) + text);
        object owner = owners.FirstOrDefault(one => MemberPath.Head(one, path) is not null)
            ?? throw new FormatException($"{path} is no public field of {string.Join(" or ", owners.Select(one => one.GetType().Name))}");
        MemberPath.Write(owner, path, (member, type) => Value(member.Name, type, text, node), append: false);
        // Noted only after the write succeeded, and only for properties of components that are not
        // the platform's; fields are left out.
        if (owner is Component { IsPlatforms: false } component && MemberPath.Head(owner, path)!.Info is PropertyInfo property)
            component.Given = [.. component.Given, property];
    }

    /// <summary>
    /// The order of the cases matters: lists are split first and each item comes back here with the
    /// same member name, and references and handlers must be caught before Plain takes the rest.
    /// </summary>
    object? Value(string member, Type type, string text, Node node)
    {
        type = Nullable.GetUnderlyingType(type) ?? type;
        if (Member.ItemTypeOf(type) is { } item)
        {
            // A comma anywhere makes commas the only separators, so items may contain spaces: "1
            // 2, 3 4" is two items, "1 2 3" is three.
            string[] items = text.Contains(',') ? text.Split(',', StringSplitOptions.TrimEntries) : ViewValues.Words(text);
            return MemberPath.ListOf(type, [.. items.Select(one => Value(member, item, one, node))]);
        }
        if (type.IsAssignableTo(typeof(Asset)) || (type.IsAssignableTo(typeof(LiveObject)) && text.StartsWith('@')))
            return Resource(type, text.TrimStart('@'));
        if (type.IsAssignableTo(typeof(LiveObject)) || type.IsInterface)
            return Part(type, Follow(node, text));
        // Several methods are joined into one delegate, called in the order written. Easing is a
        // delegate too, but its text is left to Plain.
        if (type.IsAssignableTo(typeof(Delegate)) && type != typeof(Easing))
            return Delegate.Combine([.. ViewValues.Words(text).Select(method => Handler(type, method, node))]);
        if (type == typeof(string) && member == nameof(Label.Text))
            return Words(text);
        if (member == nameof(Sprite.SpriteName) && text != "" && reader.Strict && !Atlas.Main.Has(text))
            throw new FormatException($"there is no picture {text}");
        return ViewValues.Plain(type, text);
    }

    /// <summary>
    /// The type is known only at run time, hence the reflection. Finding Load by name alone needs
    /// it to have just one public overload.
    /// </summary>
    static object Resource(Type type, string path) =>
        typeof(Resources).GetMethod(nameof(Resources.Load))!.MakeGenericMethod(type).Invoke(null, [path])
        ?? throw new FormatException($"the package has no {type.Name} {path}");

    string Words(string text)
    {
        text = text.Replace("\\n", "\n");
        if (text is ['~', .. var sample])
            return Views.Preview ? reader.Translate(sample) ?? sample : "";
        if (text is ['\'', .. var literal, '\''])
            return literal;
        // A text without letters, such as "12:30", needs no translation and stays as it is.
        return !text.Any(char.IsLetter) ? text
            : reader.Translate(text)
                ?? throw new FormatException($"{text} is no key of the text table (write '{text}' for a word that stays, ~{text} for a sample)");
    }

    /// <summary>The nearest node with that path: below the given one, else below its parent, and so on upwards.</summary>
    static Node Follow(Node from, string path)
    {
        // A leading dot only chooses where to start; the rest of the path goes through the same
        // upward search from there.
        if (path.Split('/', 2) is [var first and ("." or ".."), .. var rest])
        {
            var start = first == "." ? from : from.Parent!;
            return rest.Length == 0 ? start : Follow(start, rest[0]);
        }
        foreach (var above in Upwards(from))
            if (Below(above, path) is var found && found != null)
                return found;
        throw new FormatException($"there is no node {path}");
    }

    /// <summary>
    /// Tries the path from this node first, then goes depth first through the children, so a deep
    /// match under an early child comes before one under a later child. Gives null if there is
    /// none, despite the return type.
    /// </summary>
    static Node Below(Node node, string path)
    {
        var found = node.Find(path);
        for (int i = 0; found == null && i < node.Count; i++)
            found = Below(node[i], path);
        return found!;
    }

    static IEnumerable<Node> Upwards(Node? node)
    {
        for (; node != null; node = node.Parent)
            yield return node;
    }

    /// <summary>The node itself, or the first component of that type on it or below it.</summary>
    static object Part(Type type, Node node) =>
        Parts(node).FirstOrDefault(type.IsInstanceOfType) ?? throw new FormatException($"a {type.Name} is wanted, and {node.Name} has none");

    /// <summary>
    /// The node comes first, then its components, then each child's parts in order; Part relies on
    /// this for what counts as first.
    /// </summary>
    static IEnumerable<object> Parts(Node node) =>
        node.Components.Prepend<object>(node).Concat(Enumerable.Range(0, node.Count).SelectMany(i => Parts(node[i])));

    /// <summary>
    /// Takes the nearest component, from the node itself upwards, with a method of that name that
    /// fits the delegate. Overloads that do not fit give null and are passed over. Private methods
    /// count, but not those inherited from a base class.
    /// </summary>
    static Delegate Handler(Type type, string method, Node node)
    {
        const BindingFlags any = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;
        var fitting =
            from owner in Upwards(node).SelectMany(above => above.Components)
            from candidate in owner.GetType().GetMethods(any)
            where candidate.Name == method
            select Delegate.CreateDelegate(type, owner, candidate, throwOnBindFailure: false);
        string parameters = string.Join(", ", type.GetMethod("Invoke")!.GetParameters().Select(one => one.ParameterType.Name));
        return fitting.FirstOrDefault(handler => handler is not null)
            ?? throw new FormatException($"no component above has a method {method}({parameters})");
    }

    static void Bind(string path, Node node, Component? component)
    {
        // A node is meant for those around it; only when none of them wants it, for its own components.
        var around = component != null ? Upwards(node) : Upwards(node.Parent).Append(node);
        // The sort is stable: a component that is not the platform's wins even from further up,
        // and among equals the nearest wins. The component being bound is left out, so it cannot
        // be put into itself.
        object owner = around.SelectMany(above => above.Components)
            .OrderBy(one => one.IsPlatforms)
            .FirstOrDefault<object>(one => !ReferenceEquals(one, component) && MemberPath.Head(one, path) is not null)
            ?? throw new FormatException($"no component above has a public field {path}");
        // The field's type decides what is stored: the component itself if it fits, else the node
        // or the first fitting part below it. A list without an index grows by one with each
        // binding, or fills its first empty place.
        MemberPath.Write(owner, path, (_, type) => type.IsInstanceOfType(component) ? component : Part(type, node), append: true);
    }
}
