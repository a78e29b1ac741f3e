/// <summary>The packed texts in all languages. It never changes, so snapshots of the game leave it alone.</summary>
public sealed class TextTable : Asset
{
    public static readonly TextTable None = new("{}");

    readonly Dictionary<string, (string m_strZhHans, string m_strEnglish, string m_strIndonesia)> ListFontString = [];

    public TextTable(string json)
    {
        foreach (var row in new JSONObject(json)["StringData"].list)
            ListFontString[row["t1"].str] = (row["t2"].str, row["t3"].str, row["t5"].str);
    }

    /// <summary>The same text in every language.</summary>
    public TextTable(IEnumerable<KeyValuePair<string, string>> texts)
    {
        foreach (var (key, text) in texts)
            ListFontString[key] = (text, text, text);
    }

    public string? Find(string? key, Language language) => key == null || !ListFontString.TryGetValue(key, out var row) ? null : language switch
    {
        Language.Lan_English => row.m_strEnglish,
        Language.Lan_Indonesia => row.m_strIndonesia,
        Language.Lan_Chinese or Language.Lan_ChineseTrandition => row.m_strZhHans,
        _ => null,
    };
}
