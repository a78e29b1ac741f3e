/*
 * Reads a formula from left to right and reckons its value while reading. Value starts Chain at
 * the loosest rank; each Chain asks the next tighter one for its operands, down to Single, and a
 * bracket leads through Call back to Chain(0). They share the cursor at, which only moves forward,
 * so one Formula can give its value once.
 */
using System.Globalization;

namespace Platform;

/// <summary>The arithmetic between braces in a view: + - * / %, comparisons that give 1 or 0, brackets, names and a few functions.</summary>
sealed class Formula(string text, Func<string, double> valueOf)
{
    /// <summary>
    /// From loosest to tightest; the index is the rank.
    /// </summary>
    static readonly string[] ranks = ["<>=", "+-", "*/%"];
    readonly string text = text.Replace(" ", "");
    int at;

    public double Value()
    {
        double value = Chain(0);
        return at == text.Length ? value : throw Unreadable();
    }

    double Chain(int rank)
    {
        if (rank == ranks.Length)
            return Single();
        double value = Chain(rank + 1);
        // Equal ranks group from the left: 8-2-1 gives 6, then 5. The sign is taken before the
        // right operand is read.
        while (at < text.Length && ranks[rank].Contains(text[at]))
            value = Apply(text[at++], value, Chain(rank + 1));
        return value;
    }

    static double Apply(char sign, double a, double b) => sign switch
    {
        '+' => a + b,
        '-' => a - b,
        '*' => a * b,
        '/' => a / b,
        '%' => a % b,
        '<' => a < b ? 1 : 0,
        '>' => a > b ? 1 : 0,
        _ => a == b ? 1 : 0,
    };

    double Single()
    {
        if (Skip('-'))
            return -Single();
        int start = at;
        while (at < text.Length && (char.IsAsciiLetterOrDigit(text[at]) || text[at] == '.'))
            at++;
        string word = text[start..at];
        // With an empty word this is a plain bracket, which Call gives back unchanged.
        if (Skip('('))
            return Call(word);
        if (word.Length == 0)
            throw Unreadable();
        return char.IsAsciiLetter(word[0]) ? valueOf(word) : double.Parse(word, CultureInfo.InvariantCulture);
    }

    double Call(string function)
    {
        double a = Chain(0);
        // With one argument, min and max give it back.
        double b = Skip(',') ? Chain(0) : a;
        if (!Skip(')'))
            throw Unreadable();
        return function switch
        {
            "" => a,
            "floor" => Math.Floor(a),
            "min" => Math.Min(a, b),
            "max" => Math.Max(a, b),
            "sin" => double.SinPi(a / 180),
            "cos" => double.CosPi(a / 180),
            _ => throw new FormatException($"there is no function {function}"),
        };
    }

    bool Skip(char sign)
    {
        bool found = at < text.Length && text[at] == sign;
        if (found)
            at++;
        return found;
    }

    FormatException Unreadable() => new($"cannot read the formula {{{text}}}");
}
