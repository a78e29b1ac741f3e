/// <summary>Takes the language of an iPhone, unless the player has chosen one.</summary>
public sealed class AppleLanguage : Component
{
    protected override void OnCreated() => SingleIOSPlugin.GetIosNativeLanguage(nameof(IosLanguageCallback));

    public void IosLanguageCallback(string str)
    {
        Journal.Write("当前ios的语言是： " + str);
        if (!Preferences.Has(Lang.PreferenceKey))
            Lang.eLan = Lang.FromTag(str) ?? Language.Lan_Chinese;
    }
}
