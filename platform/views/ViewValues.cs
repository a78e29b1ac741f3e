/*
 * Parses attribute text with the invariant culture, so that numbers read the same whatever the
 * machine's settings. Plain picks the conversion by the field's type and hands colours, vectors
 * and key lists to their own parsers; a type without a rule is looked up by name among static
 * fields. CurveOf also serves clip tracks directly.
 */
using System.Globalization;
using System.Reflection;

namespace Platform;

/// <summary>Turns the text of an attribute into what a field wants. Says what is wrong by a FormatException.</summary>
static class ViewValues
{
    public static object Plain(Type type, string text)
    {
        if (type == typeof(string))
            return text;
        if (type.IsEnum)
            return Enum.TryParse(type, text, ignoreCase: true, out object? choice) ? choice
                : throw new FormatException($"{text} is none of {string.Join(", ", Enum.GetNames(type))}");
        // A formula can only yield a number, and Convert.ChangeType refuses the texts 0 and 1 for
        // a bool.
        if (type == typeof(bool) && text is ("0" or "1"))
            return text == "1";
        if (type.IsPrimitive)
            return Convert.ChangeType(text, type, CultureInfo.InvariantCulture);
        if (type == typeof(Colour))
            return ColourOf(text);
        if (type == typeof(Curve))
            return text.Contains(':') ? CurveOf(text) : Curve.Parse(text);
        if (type == typeof(Vector2) || type == typeof(Vector3) || type == typeof(Vector4))
            return VectorOf(type, text);
        // The names for an Easing are fields of Ease; other types are searched for their own
        // public static fields, whatever the case of the letters.
        var named = type == typeof(Easing) ? typeof(Ease) : type;
        return named.GetField(text, BindingFlags.Static | BindingFlags.Public | BindingFlags.IgnoreCase)?.GetValue(null)
            ?? throw new FormatException($"cannot make a {type.Name} of \"{text}\"");
    }

    public static string[] Words(string text) => text.Split([' ', '\n'], StringSplitOptions.RemoveEmptyEntries);

    /// <summary>One number stands for all; else the missing ones are 0.</summary>
    static object VectorOf(Type type, string text)
    {
        float[] given = [.. Words(text).Select(word => float.Parse(word, CultureInfo.InvariantCulture))];
        int count = type == typeof(Vector2) ? 2 : type == typeof(Vector3) ? 3 : 4;
        if (given.Length == 0 || given.Length > count)
            throw new FormatException($"\"{text}\" is no {type.Name}");
        // For a Vector3, "2" gives (2, 2, 2) and "1 2" gives (1, 2, 0). The numbers are boxed
        // because Activator takes the constructor's arguments as objects.
        var all = Enumerable.Range(0, count).Select(i => (object)(given.Length == 1 ? given[0] : given.ElementAtOrDefault(i)));
        return Activator.CreateInstance(type, [.. all])!;
    }

    static Colour ColourOf(string text)
    {
        string digits = text.TrimStart('#');
        if (digits.Length is not (6 or 8) || !digits.All(char.IsAsciiHexDigit))
            throw new FormatException($"\"{text}\" is no colour RRGGBB or RRGGBBAA");
        return Colour.Parse(digits);
    }

    /// <summary>"0:1 0.5:1.2 1:1" joins its keys time:value by straight lines; after the word "smooth" it eases in and out of each.</summary>
    public static Curve CurveOf(string text)
    {
        string[] words = Words(text);
        bool smooth = words is ["smooth", ..];
        Vector2[] points = [.. words.Skip(smooth ? 1 : 0).Select(word => word.Split(':') is [var time, var value]
            ? new Vector2(float.Parse(time, CultureInfo.InvariantCulture), float.Parse(value, CultureInfo.InvariantCulture))
            : throw new FormatException($"\"{word}\" is no key time:value"))];
        if (points.Length == 0)
            throw new FormatException("a curve needs a key");
        return new Curve([.. points.Select((point, i) => new Curve.Key(point.X, point.Y, Slope(i - 1), Slope(i)))]);

        // Gives the slope of the stretch from key number from to the next. In "0:1 0.5:1.2 1:1"
        // the middle key gets 0.4 before it and -0.4 after it. The outer ends get 0, and so do two
        // keys at the same time, where the division would be by zero.
        float Slope(int from) => smooth || from < 0 || from + 1 == points.Length || points[from + 1].X == points[from].X
            ? 0
            : (points[from + 1].Y - points[from].Y) / (points[from + 1].X - points[from].X);
    }
}
