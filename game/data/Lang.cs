/// <summary>The language that the game speaks. All languages share fonts and pictures; only texts differ.</summary>
public static class Lang
{
    /// <summary>The preference that overrides the system's language: "zh", "en" or "id".</summary>
    public const string PreferenceKey = "Language";

    /// <summary>Texts follow once <see cref="LocalizationFish.ChangeLocalization"/> has run.</summary>
    public static Language eLan { get; set; } = Language.Lan_Chinese;

    /// <summary>"zh", "en" or "id".</summary>
    public static string Code => CodeOf(eLan);

    public static string CodeOf(Language language) => language switch
    {
        Language.Lan_English => "en",
        Language.Lan_Indonesia => "id",
        _ => "zh",
    };

    /// <summary>The language of a tag such as "en", "zh-Hans" or "id_ID.UTF-8"; null for one that the game does not speak.</summary>
    public static Language? FromTag(string? tag) => tag?.Split('-', '_', '.')[0].ToLowerInvariant() switch
    {
        "zh" => Language.Lan_Chinese,
        "en" => Language.Lan_English,
        "id" or "in" => Language.Lan_Indonesia,
        _ => null,
    };

    /// <summary>Takes the first of the tags that the game speaks, else English.</summary>
    public static void Choose(params string?[] tags) => eLan = tags.Select(FromTag).FirstOrDefault(language => language != null) ?? Language.Lan_English;

    /// <summary>For the few words that are needed where the texts may not have loaded.</summary>
    public static string Say(string chinese, string english, string indonesian) =>
        eLan switch { Language.Lan_English => english, Language.Lan_Indonesia => indonesian, _ => chinese };

    /// <summary>The resource folder of "NickName" and "ProhibiteWord".</summary>
    public static string GetNickNamePath() => $"NickName/{Code}/";
}
