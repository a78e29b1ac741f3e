using Workshop;

public class LanguageTests : FreshStage
{
    [Theory]
    [InlineData(Language.Lan_English, LangMode.MultiLang, "Localization/Texture/English/title/logo", "Localization/NickName/English/")]
    [InlineData(Language.Lan_ChineseTrandition, LangMode.MultiLang, "Pictures/title/logo", "Localization/NickName/ChineseTrandition/")]
    [InlineData(Language.Lan_English, LangMode.SingleLang, "Pictures/title/logo", "NickName/")]
    public void A_language_has_its_own_pictures_and_names_and_shares_the_rest(Language language, LangMode mode, string logo, string names)
    {
        Edition.Current = new() { langMode = mode };
        Lang.eLan = Language.Lan_Indonesia;
        PreStart._LocalizeMutilLang(() => { });
        Lang.eLan = language;
        bool done = false;
        PreStart._LocalizeMutilLang(() => done = true);

        Assert.Equal((true, logo, "Pictures/title/title"), (done, PictureOf("title/logo"), PictureOf("title/title")));
        Assert.Equal((names, "NickName/"), (Lang.GetNickNamePath(), Lang.GetNickNamePath_T()));
        Assert.NotEmpty(NickNameData.Instance.RandomName());
        if (mode == LangMode.MultiLang)
            Assert.Same(Resources.Load<Texture>(logo), Lang.ResTex("title/logo"));
    }

    static string? PictureOf(string sprite) => Atlas.Main.Find(sprite)!.Layers[0].Texture;

    [Fact]
    public void A_languages_own_font_stands_in_for_the_shared_one()
    {
        Lang.eLan = Language.Lan_English;
        string own = $"{Folder}/package/resources/{Lang._GetFontPath()}";
        Directory.CreateDirectory(own);
        File.Copy(House.Package + "/resources/Fonts/ui-black.ttf", own + "ui-bold.ttf");
        // Without any shared fonts, nothing else can draw this letter.
        Package.Open(Folder + "/package");
        try
        {
            Lang.LocalizeMultiLang(() => { });
            Assert.True(Font.Named("bold").Has('鱼'));
        }
        finally { Package.Open(House.Package); }
    }

    [Fact]
    public void A_label_is_fitted_to_longer_words()
    {
        var label = new Node("button").Add(new Label { Text = "Sell", FontSize = 20, Size = new(300, 80) });
        LocalizeFont.SetBtnLbl(label);
        Assert.Equal((label.TextSize, 1f, true), (label.Size, label.LetterSpacing, label.OutlineWidth > 0));

        LocalizeFont.SetLblPos(label, new(3, 4, 0), bNaturalSize: true);
        LocalizeFont.SetSignLbl(label);
        Assert.Equal((22f, 0f, new Vector3(0, 48, 0)), (label.FontSize, label.OutlineWidth, label.Node.Position));

        LocalizeFont.SetFont(label, LocalizeFontType.Font_Agency);
        LocalizeFont.SetFont(label, (LocalizeFontType)5);
        LocalizeFont.SetFont(null, LocalizeFontType.Font_Msyh);
        Assert.Equal("black", label.FontName);

        label.Overflow = Overflow.Shrink;
        LocalizeFont.SetLblSizeW(label, 40, bPerfect: true);
        Assert.Equal(40, label.Width);
        LocalizeFont.SetLblSize(label, 30);
        Assert.Equal((30, label.TextSize), (label.FontSize, label.Size));
    }

    [Theory]
    [InlineData(Language.Lan_Chinese, 500)]
    [InlineData(Language.Lan_Indonesia, 360)]
    public void A_sprite_gets_narrower_where_letters_do(Language language, int width)
    {
        Lang.eLan = language;
        LocalizePic._FitWidth();
        var logo = new Node("logo").Add(new Sprite { SpriteName = "title/logo" });
        LocalizePic.SetSprSize(logo, bFitRadio: true, 77);
        Assert.Equal(new Vector2(width, 155), logo.Size);
        LocalizePic.SetSprAspect(logo);
        Assert.Equal(155f * width / 500, logo.Height, 2);
        LocalizePic.SetSprSize(logo, bFitRadio: false, 77);
        Assert.Equal(77, logo.Width);
        LocalizePic.MakePiexlPerfect(logo);
        Assert.Equal(new(500, 155), logo.Size);
    }
}
