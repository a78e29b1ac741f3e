using System.Text;

/// <summary>The texts in use, and how their tokens are filled in.</summary>
public static class LocalizationInEditorMode
{
    static TextTable _dicFont = TextTable.None;
    static Language _language;

    /// <summary>No texts have loaded yet.</summary>
    public static bool IsEmpty => _dicFont == TextTable.None;

    /// <summary>Texts from elsewhere, in place of the loaded ones until the language changes.</summary>
    public static void SetDictionary(Dictionary<string, string> dic, Language language) => SetDictionary(new TextTable(dic), language);
    internal static void SetDictionary(TextTable dic, Language language) => (_dicFont, _language) = (dic, language);

    /// <summary>As it stands in the table; null for what is no key.</summary>
    internal static string? Find(string? key) => _dicFont.Find(key, _language);

    /// <inheritdoc cref="LocalizationFish.Get"/>
    public static string Get(string? key, object?[]? args)
    {
        string text = Find(key) ?? key ?? "";
        if (!IsEmpty)
            return text.Contains('{') ? Format(text, args ?? []) : text;
        Journal.Write("LocalizationFish get empty. key:" + key, Severity.Warning);
        return text;
    }

    /// <summary>In one pass: what comes in by a token is not searched for further ones.</summary>
    public static string Format(ReadOnlySpan<char> format, object?[] args)
    {
        var result = new StringBuilder();
        while (format.IndexOf('{') is >= 0 and int open && format[open..].IndexOf('}') is > 0 and int last)
        {
            result.Append(format[..open]).Append(Fill(format.Slice(open, last + 1).ToString(), args));
            format = format[(open + last + 1)..];
        }
        int unclosed = format.IndexOf('{');
        if (unclosed >= 0)
            Journal.Write($"LocalizationInEditorMode.Format: fail, not found '}}', format={result}{format}", Severity.Error);
        return result.Append(unclosed < 0 ? format : format[..unclosed]).ToString();
    }

    static string Fill(string token, object?[] args)
    {
        if (!char.IsAsciiDigit(token[1]))
            return Find(token[1..^1]) ?? token[1..^1];
        bool bare = !token.Contains(':');
        try { return string.Format(token, bare ? Array.ConvertAll(args, Plain) : args); }
        catch (FormatException) { return token; }
    }

    /// <summary>Large numbers are grouped, and a float does not show the noise of its last bits.</summary>
    static object? Plain(object? arg) => arg switch
    {
        int or long or ulong => $"{arg:n0}",
        float number => $"{number:G7}",
        _ => arg,
    };
}
