/// <summary>Takes the language of an iPhone, unless the player has chosen one.</summary>
public sealed class AppleLanguage : Component
{
    protected override void OnCreated() => SingleIOSPlugin.GetIosNativeLanguage(nameof(IosLanguageCallback));

    public void IosLanguageCallback(string str)
    {
        Journal.Write("当前ios的语言是： " + str);
        if (Preferences.Has(Lang.PreferenceKey))
            return;
        var spoken = Lang.FromTag(str);
        if (spoken == null)
            Journal.Write("ios 新语言：" + str, Severity.Error);
        // Of the tags FromTag reads as Lan_Chinese, only those starting with exactly zh-Hans stay
        // so; zh-Hant-TW would become Lan_ChineseTrandition. A tag it can't place gives null,
        // which is logged as an error and ends as Lan_Chinese.
        bool isTraditional = spoken == Language.Lan_Chinese && !str.StartsWith("zh-Hans", StringComparison.Ordinal);
        Lang.eLan = isTraditional ? Language.Lan_ChineseTrandition : spoken ?? Language.Lan_Chinese;
    }
}
