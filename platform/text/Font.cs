using SkiaSharp;

namespace Platform;

/// <summary>The widths and shapes of one typeface's letters. Needs no window.</summary>
public sealed class Font(string file) : Asset
{
    public const string Usual = "bold";
    /// <summary>From a line's top to where its letters stand, for size 1.</summary>
    internal const float BaseLine = 0.88f;
    const float Em = 1000;

    static readonly Dictionary<string, Font> named = [];

    readonly Dictionary<int, float> advances = [];
    readonly Dictionary<int, SKPath?> shapes = [];

    // Opened at the first letter: a run that never measures a text does not pay for it.
    SKFont Face => field ??= new(SKTypeface.FromFile(file) ?? SKTypeface.Default, Em)
    {
        Hinting = SKFontHinting.None,
        Subpixel = true,
        LinearMetrics = true,
    };

    /// <summary>A folder of resources, with a slash at its end, whose fonts stand in for the usual ones of the same name.</summary>
    public static string OwnFolder
    {
        get;
        set
        {
            field = value;
            named.Clear();
        }
    } = "";

    /// <summary>"black" is the resource Fonts/ui-black. Where it is missing, the system's own stands in.</summary>
    public static Font Named(string name)
    {
        if (!named.TryGetValue(name, out var font))
        {
            string own = $"{OwnFolder}ui-{name}";
            named[name] = font = Resources.Load<Font>(Resources.Has(own) ? own : "Fonts/ui-" + name) ?? new Font("");
        }
        return font;
    }

    public bool Has(int code) => Face.GetGlyph(code) != 0;

    /// <summary>Width of a letter for size 1. It does not depend on the window, so neither do line breaks.</summary>
    public float Advance(int code)
    {
        if (!advances.TryGetValue(code, out float width))
            advances[code] = width = code < ' ' ? 0 : MathF.Round(Face.GetGlyphWidths([Face.GetGlyph(code)])[0]) / Em;
        return width;
    }

    /// <summary>A letter's curves for size 1, around its origin on the base line; none for a space. They stay the font's.</summary>
    internal SKPath? Shape(int code)
    {
        if (shapes.TryGetValue(code, out var path))
            return path;
        path = code < ' ' ? null : Face.GetGlyphPath(Face.GetGlyph(code));
        path?.Transform(SKMatrix.CreateScale(1 / Em, 1 / Em));
        return shapes[code] = path;
    }
}
