using System.Globalization;
using System.Text.RegularExpressions;

namespace Platform;

/// <summary>The names that $name and {formulas} may use: constants of the style sheet, parameters of a piece, counters of a repeat.</summary>
sealed partial class ViewScope(ViewScope? outer)
{
    readonly Dictionary<string, ViewValue> values = new(StringComparer.OrdinalIgnoreCase);

    /// <summary>A size also gives w and h, a place x and y.</summary>
    public void Set(string name, ViewValue value)
    {
        values[name] = value;
        if (name is not ("size" or "at") || ViewValues.Words(value.Text) is not [var first, ..] numbers)
            return;
        values[name == "at" ? "x" : "w"] = value with { Text = first };
        values[name == "at" ? "y" : "h"] = value with { Text = numbers.ElementAtOrDefault(1) ?? first };
    }

    /// <summary>Puts values in the place of names and formulas. A parameter passed on as it is keeps its place, for errors.</summary>
    public ViewValue Fill(ViewValue value)
    {
        if (value.Text.AsSpan().IndexOfAny('$', '{') < 0)
            return value;
        try
        {
            var whole = Name().Match(value.Text);
            if (whole.Length == value.Text.Length)
                return Find(whole.Groups[1].Value);
            string named = Name().Replace(value.Text, match => Find(match.Groups[1].Value).Text);
            return value with { Text = Braces().Replace(named, Evaluate) };
        }
        catch (FormatException error) { throw value.Error(error.Message); }
    }

    string Evaluate(Match match)
    {
        double value = new Formula(match.Groups[1].Value, name => NumberOf(Find(name).Text)).Value();
        // Adding 0 turns -0 into 0.
        return (Math.Round(value, 4) + 0).ToString(match.Groups[2].Value, CultureInfo.InvariantCulture);
    }

    static double NumberOf(string text) => bool.TryParse(text, out bool truth) ? Convert.ToDouble(truth) : double.Parse(text, CultureInfo.InvariantCulture);

    ViewValue Find(string name) =>
        values.TryGetValue(name, out var value) ? value : outer?.Find(name) ?? throw new FormatException($"nothing here is called {name}");

    [GeneratedRegex(@"\$([A-Za-z][A-Za-z0-9]*)")]
    private static partial Regex Name();

    // {0} stays: it is a gap in a text.
    [GeneratedRegex(@"\{(?!\d\})([^{}:]+)(?::(0+))?\}")]
    private static partial Regex Braces();
}
