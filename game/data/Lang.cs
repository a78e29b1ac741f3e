/// <summary>The language that the game speaks, and where it keeps what it does not share with the others.</summary>
public static class Lang
{
    /// <summary>The preference that overrides the system's language: "zh", "en" or "id".</summary>
    public const string PreferenceKey = "Language";

    const string Root = "Localization/", NickNames = "NickName/";

    public static LangMode eMode => Edition.Current.langMode;

    /// <summary>Texts follow once <see cref="LocalizationFish.ChangeLocalization"/> has run, pictures and fonts after <see cref="LocalizeMultiLang"/>.</summary>
    public static Language eLan
    {
        get;
        set
        {
            field = value;
            SetPath();
        }
    } = Language.Lan_Chinese;

    /// <summary>The game's name, as the title picture has it.</summary>
    public static string Title => Say("漾波垂纶", "Ripple & Reel", "Riak & Joran");

    /// <summary>The folder of the language's own resources, with a slash at its end.</summary>
    public static string GetLangFolderStr { get; private set; } = FolderOf(Language.Lan_Chinese)!;

    /// <summary>"zh", "en" or "id".</summary>
    public static string Code => CodeOf(eLan);

    public static string CodeOf(Language language) => language switch
    {
        Language.Lan_English => "en",
        Language.Lan_Indonesia => "id",
        _ => "zh",
    };

    /// <summary>Null for what is no language.</summary>
    public static string? FolderOf(Language language) => language switch
    {
        Language.Lan_Chinese => "ChineseHans/",
        Language.Lan_ChineseTrandition => "ChineseTrandition/",
        Language.Lan_English => "English/",
        Language.Lan_Indonesia => "Indonesia/",
        _ => null,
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

    /// <summary>What is no language keeps the folder of the one before.</summary>
    public static void SetPath()
    {
        if (FolderOf(eLan) is { } folder)
            GetLangFolderStr = folder;
        else
            Journal.Write("你让我去哪里找多语言资源。。", Severity.Error);
    }

    public static string _GetFontPath() => $"{Root}Font/{GetLangFolderStr}";

    /// <summary>The resource folder of "NickName" and "ProhibiteWord".</summary>
    public static string GetNickNamePath() => NickNamePath(eMode);
    /// <summary>The names that a build for a single language has.</summary>
    public static string GetNickNamePath_T() => NickNamePath(LangMode.SingleLang);

    /// <param name="strName">Like a sprite's: "title/logo".</param>
    public static Texture ResTex(string strName)
    {
        string own = $"{Root}Texture/{GetLangFolderStr}{strName}";
        return Resources.Load<Texture>(Resources.Has(own) ? own : "Pictures/" + strName);
    }

    /// <summary>From now on sprites and letters are the language's own. What it does not have is shared.</summary>
    public static void LocalizeMultiLang(ActionDefault actEnd)
    {
        string own = $"{Root}Atlas/{GetLangFolderStr}ui";
        var shared = Resources.Load<Atlas>(Atlas.MainPath);
        Atlas.Main = Resources.Has(own) ? shared.With(Resources.Load<Atlas>(own)) : shared;
        Font.OwnFolder = _GetFontPath();
        actEnd();
    }

    static string NickNamePath(LangMode mode) => mode == LangMode.MultiLang ? $"{Root}{NickNames}{GetLangFolderStr}" : NickNames;
}
