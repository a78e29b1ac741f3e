/// <summary>The packed tables and texts, for tests that need no running game.</summary>
static class Content
{
    public static void Load(string language = "zh")
    {
        Lang.Choose(language);
        OtherBundle.TryFontData(text => LocalizationFish.LoadFont(text!));
        OtherBundle.TryGameData(text => GameData.LoadData(text!));
        Stage.Step();
    }
}
