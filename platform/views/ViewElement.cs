using System.Xml;
using System.Xml.Linq;

namespace Platform;

/// <summary>An attribute's text, and the place where somebody wrote it.</summary>
readonly record struct ViewValue(string Text, string File, int Line)
{
    public ViewError Error(string reason) => new(File, Line, reason);
}

/// <summary>An element of a view file. Names of attributes ignore case, so that fontSize finds FontSize.</summary>
sealed class ViewElement(ViewValue tag)
{
    public ViewValue Tag { get; set; } = tag;
    public OrderedDictionary<string, ViewValue> Attributes { get; } = new(StringComparer.OrdinalIgnoreCase);
    public List<ViewElement> Children { get; } = [];

    public string? this[string name] => Attributes.TryGetValue(name, out var value) ? value.Text : null;

    public static ViewElement Load(string file)
    {
        try { return From(XElement.Load(file, LoadOptions.SetLineInfo), file); }
        catch (XmlException error) { throw new ViewError(file, error.LineNumber, error.Message); }
    }

    static ViewElement From(XElement xml, string file)
    {
        var element = new ViewElement(new(xml.Name.LocalName, file, ((IXmlLineInfo)xml).LineNumber));
        foreach (var attribute in xml.Attributes())
            element.Attributes[attribute.Name.LocalName] = new(attribute.Value, file, ((IXmlLineInfo)attribute).LineNumber);
        element.Children.AddRange(xml.Elements().Select(child => From(child, file)));
        return element;
    }

    public bool Take(string name, out ViewValue value) => Attributes.Remove(name, out value);

    public ViewValue Need(string name) =>
        Attributes.TryGetValue(name, out var value) ? value : throw Tag.Error($"<{Tag.Text}> needs {name}=");

    /// <summary>A later value replaces an earlier one; classes and fields add up.</summary>
    public void Set(string name, ViewValue value)
    {
        if (Take(name, out var earlier) && name is "class" or "field")
            value = value with { Text = $"{earlier.Text} {value.Text}" };
        Attributes[name] = value;
    }

    /// <summary>The nearest element below this one that fits.</summary>
    public ViewElement? Below(Func<ViewElement, bool> fits) =>
        Children.FirstOrDefault(fits) ?? Children.Select(child => child.Below(fits)).FirstOrDefault(found => found is not null);
}
