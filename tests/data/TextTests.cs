public class TextTests : FreshStage
{
    const string Table = """
        {"StringData":[{"t1":"_Lv","t2":"old"},{"t1":"_Lv","t2":"等级{0}","t3":"Lv.{0}"},{"t1":"_Name","t3":"Bob {0}"},{"t1":"_Hi","t3":"Hi {_Name}!"}]}
        """;

    [Theory]
    [InlineData("zh", "_Lv", "等级13.5528")]
    [InlineData("en", "_Lv", "Lv.13.5528")]
    [InlineData("en", "_Hi", "Hi Bob {0}!")]
    [InlineData("en", "no key {0:0.00}x{1}", "no key 13.55x3")]
    [InlineData("en", "from outside {5} {x} {0:0", "from outside {5} x ")]
    public void Tokens_are_filled_once_and_never_raise(string language, string key, string text)
    {
        Lang.Choose(language);
        LocalizationFish.LoadFont(Table);
        Assert.Equal(text, LocalizationFish.Get(key, 13.552799f, 3));
    }

    [Fact]
    public void Without_texts_every_key_stands_for_itself()
    {
        Assert.Equal("Lv{0}", LocalizationFish.Get("Lv{0}", 7));
        Lang.eLan = (Language)5;
        LocalizationFish.LoadFont(Table);
        Assert.Equal(("_Lv", "Lv7"), (LocalizationFish.Get("_Lv", 7), LocalizationFish.Get("Lv{0}", 7)));
    }

    [Fact]
    public void Texts_from_elsewhere_stand_until_the_language_changes()
    {
        Lang.Choose("en");
        LocalizationFish.LoadFont(Table);
        LocalizationInEditorMode.SetDictionary(new() { ["_Lv"] = "Rank {0}" }, Language.Lan_English);
        Assert.Equal(("Rank 7", "_Hi"), (LocalizationFish.Get("_Lv", 7), LocalizationFish.Get("_Hi")));
        Lang.Choose("zh");
        LocalizationFish.ChangeLocalization();
        Assert.Equal("等级7", LocalizationFish.Get("_Lv", 7));
    }

    [Theory]
    [InlineData("zh", "1.50 公斤", "1,234.6 米")]
    [InlineData("en", "3.31 lb", "4,050.4 ft")]
    [InlineData("id", "1,50 kg", "4.050,4 ft")]
    public void Units(string language, string weight, string distance)
    {
        Content.Load(language);
        Assert.Equal((weight, distance), (LocalizationFish.GetFishWeight(1.5f), LocalizationFish.GetLengthOfLineDistance(1234.56f)));
    }

    [Theory]
    [InlineData("en", "id"), InlineData("id", "en")]
    public void A_stored_fraction_reads_the_same_in_another_language(string before, string after)
    {
        Content.Load(before);
        Preferences.Set("weight", 19.46f);
        Content.Load(after);
        Assert.Equal(19.46f, Preferences.GetFloat("weight"));
    }

    [Theory]
    [InlineData("20260304", "2026/03/04")]
    [InlineData("2026/3/4", "2026/03/04")]
    [InlineData("soon", "")]
    public void Short_dates(string date, string shown) => Assert.Equal(shown, LocalizationFish.GetShortDate(date));

    [Theory]
    [InlineData("en-GB", Language.Lan_English)]
    [InlineData("zh-Hans-CN", Language.Lan_Chinese)]
    [InlineData("zh-Hant-TW", Language.Lan_ChineseTrandition)]
    [InlineData("zh", Language.Lan_ChineseTrandition)]
    [InlineData("fr-FR", Language.Lan_Chinese)]
    public void An_iPhones_language_is_taken_unless_the_player_has_chosen(string tag, Language taken)
    {
        var phone = new Node("phone").Add<AppleLanguage>();
        Lang.eLan = Language.Lan_Indonesia;
        phone.IosLanguageCallback(tag);
        Assert.Equal((taken, tag == "fr-FR" ? 1 : 0), (Lang.eLan, Errors.Count));

        Preferences.Set(Lang.PreferenceKey, "id");
        Lang.eLan = Language.Lan_Indonesia;
        phone.IosLanguageCallback(tag);
        Assert.Equal(Language.Lan_Indonesia, Lang.eLan);
    }

    [Theory]
    [InlineData("id", "en", "zh", "id")]
    [InlineData(null, "en", "zh", "en")]
    [InlineData(null, "", "zh_TW.UTF-8", "zh")]
    [InlineData("xx", "", "fr", "en")]
    public void The_first_wish_that_the_game_speaks_wins(string? asked, string preferred, string system, string chosen)
    {
        Lang.Choose(asked, preferred, system);
        Assert.Equal(chosen, Lang.Code);
    }
}
