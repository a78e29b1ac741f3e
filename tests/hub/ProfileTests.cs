/// <summary>
/// Covers the player's profile: the rules for names, the price of a change, portrait, sound
/// switches and language. A name typed into ViewTiny_ModifyInfo is checked by its Objection method,
/// which returns the key of a message or null for a good name; the price is checked for names that
/// pass. An accepted name goes to UserInfo.SetData and from there to the labels. OpenSettings must
/// run before Enter, because the popup for names is reached through the settings.
/// </summary>
public class ProfileTests
{
    /// <summary>
    /// Length is measured in widths: a Latin letter counts 1 and a Chinese character 2. Two
    /// characters make 4 and are enough, six make 12 and still fit, and one more Latin letter makes
    /// 13. The last name is 10 wide, so it fails for its word and not for its length.
    /// </summary>
    [Theory]
    [InlineData("", "_Friend_Message_34")]
    [InlineData("abc", "_Friend_Message_17")]
    [InlineData("abcd", null)]
    [InlineData("小鹿", null)]
    [InlineData("湖边的小鹿呀", null)]
    [InlineData("湖边的小鹿呀a", "_Friend_Message_18")]
    [InlineData("小鹿管理员", "_Friend_Message_16")]
    public void A_name_has_four_to_twelve_letters_and_no_forbidden_word(string name, string? objection)
    {
        using var game = Session.Boot();
        Assert.Equal(objection, ViewTiny_ModifyInfo.Objection(name));
    }

    /// <summary>
    /// In "xabcd" the search finds "abc" and goes no further to "abcd", then finds the "b" inside
    /// it as well. Capitals do not match small letters, and the empty entry in the list never
    /// counts as found.
    /// </summary>
    [Theory]
    [InlineData("ab", "b")]
    [InlineData("xabcd", "abc b")]
    [InlineData("ABC", "")]
    public void Forbidden_words_are_found_wherever_they_begin(string text, string found) =>
        Assert.Equal(found, string.Join(' ', ProhibitedWord.createTree(["abcd", "abc", "b", ""]).searchWord(text)));

    [Fact]
    public void The_first_new_name_is_free_a_forbidden_one_is_refused_and_later_ones_need_their_jewels()
    {
        using var game = Session.Boot("rich");
        var settings = OpenSettings(game);
        // The later price is 50, so 49 allows the free first change and fails the second by
        // exactly one jewel.
        Player.m_nJewel = 49;

        game.TapAndSettle(settings.m_btnModifyName);
        Enter(game, "官方小鹿");
        Assert.Equal(LocalizationFish.Get("_Friend_Message_16"), Assert.IsType<ViewTiny_Common>(OpenPopups.Top).m_lblContent.Text);
        // Enter closes the message only. The popup for names stays below it and has to take the
        // typing back.
        game.Strike(Key.Enter);
        game.Wait(1);
        Assert.True(TextField.Typing, "the next name can be typed at once");
        Enter(game, "Łukasz");
        Assert.Equal(("Łukasz", "Łukasz", 49), (settings.m_lblName.Text, ViewInner_CommonTop.Instance.m_lblName.Text, Player.m_nJewel));

        game.TapAndSettle(settings.m_btnModifyName);
        Enter(game, "Mimi");
        Assert.Equal(("Łukasz", 49), (UserInfo.SetData.m_strName, Player.m_nJewel));
        Assert.Equal(LocalizationFish.Get("_Jewel_NotEnough", 1), Session.Toast);

        Player.m_nJewel = 50;
        // The refused attempt left the popup open, so the same name can be entered again without
        // going through the settings.
        Enter(game, "Mimi");
        game.Restart(quit: false);
        Assert.Equal(("Mimi", 0), (UserInfo.SetData.m_strName, Player.m_nJewel));
    }

    [Fact]
    public void The_dice_proposes_a_name_that_can_be_taken()
    {
        using var game = Session.Boot("rich");
        var settings = OpenSettings(game);
        string before = settings.m_lblName.Text;
        game.TapAndSettle(settings.m_btnModifyName);
        var popup = SingleView<ViewTiny_ModifyInfo>.Instance;

        game.Tap(popup.m_btnDice);
        // The proposal is read before it is confirmed, because it is compared with the settings
        // label after the popup has closed.
        string proposed = popup.m_strInput.Text;
        game.TapAndSettle(popup.m_btnOK);

        Assert.NotEqual(before, proposed);
        Assert.Equal(proposed, settings.m_lblName.Text);
    }

    [Fact]
    public void Switches_and_portrait_are_kept()
    {
        using var game = Session.Boot("rich");
        var settings = OpenSettings(game);
        // Both switches start switched on, so one tap turns each of them off.
        game.Tap(settings.m_btnMusic);
        game.Tap(settings.m_btnEffect);
        game.TapAndSettle(settings.m_btnChangeAvatar);
        game.Tap(UI_HeadChoice.Instance.goItem[5]);
        game.TapAndSettle(UI_HeadChoice.Instance.m_btnSure);
        Assert.Equal("027", settings.m_sprAvatar.SpriteName);

        game.Restart(quit: false);

        settings = OpenSettings(game);
        Assert.Equal((false, false, "027"), (settings.m_btnMusic.IsOn, settings.m_btnEffect.IsOn, settings.m_sprAvatar.SpriteName));
    }

    [Fact]
    public void Another_language_is_spoken_at_once_on_every_screen_and_at_the_same_place()
    {
        using var game = Session.Boot("rich", place: "Map_0001_02");
        UserInfo.SetData.m_strName = "Łukasz";
        // Kept screens are built in the old language first. Without this visit they would be
        // created after the change, and stale texts could not be noticed.
        VisitScreens(game);
        ProtectPlayer3.Instance.Node.Parent = UI_Root.IViewScene;

        game.Tap(OpenSettings(game).m_languages[1]);
        // The loading has to be seen first. The old game is still playable right after the tap, so
        // waiting for that alone would end at once.
        game.Until(() => View_Loading.Run);
        game.Until(() => Session.IsPlayable);

        Assert.Equal(("en", "Map_0001_02"), (Preferences.GetText(Lang.PreferenceKey), MapInfo.CurPlace.m_strID));
        VisitScreens(game);
        Cast.Play(game, Angler.Average);
        // The range covers the common Chinese characters. Inactive labels are searched too, so
        // that hidden screens can't keep old texts.
        Assert.DoesNotContain(Stage.Root.AllBelow<Label>(inactiveToo: true).Select(label => label.Text), text =>
            text.Any(letter => letter is >= '\u4e00' and <= '\u9fa5'));
        UserInfo.SetData.m_strName = "Otter";
        // No step lies between the assignment and this check, so the new name has to reach the top
        // bar at once.
        Assert.Equal("Otter", ViewInner_CommonTop.Instance.m_lblName.Text);
    }

    [Theory]
    [InlineData("zh")]
    [InlineData("en")]
    [InlineData("id")]
    public void The_dice_draws_good_names_of_two_and_of_three_parts(string language)
    {
        using var game = Session.Boot(language: language);
        var words = NickNameData.Instance;
        var twoParts = words.strFirstName.SelectMany(first => words.strLastName.Select(last => first + last)).ToHashSet();

        string[] names = [.. Enumerable.Range(0, 200).Select(_ => words.RandomName())];

        // If two and three parts are equally likely, about 100 of 200 names have two. The wide
        // margin of 30 keeps chance from failing the test.
        Assert.InRange(names.Count(twoParts.Contains), 70, 130);
        Assert.All(names, name => Assert.Null(ViewTiny_ModifyInfo.Objection(name)));
    }

    /// <summary>Those that are kept when they close.</summary>
    static void VisitScreens(Session game)
    {
        Action[] screens = [() => game.OpenBag(), () => game.OpenMap(), () => game.OpenChests(), () => game.OpenShop<GoldValue, ViewTiny_BuyGod>()];
        foreach (var open in screens)
        {
            game.Wait(1);
            // Quest popups that came up in the meantime are answered first, so that they don't
            // cover the screen to be opened.
            game.AnswerQuests();
            open();
            game.Wait(1);
            game.Escape();
            game.Wait(1);
        }
    }

    static ViewTiny_Setting OpenSettings(Session game)
    {
        game.Wait(1);
        game.TapAndSettle(ViewInner_CommonTop.Instance.m_btnAvatar);
        return SingleView<ViewTiny_Setting>.Instance;
    }

    static void Enter(Session game, string name)
    {
        var popup = SingleView<ViewTiny_ModifyInfo>.Instance;
        game.Tap(popup.m_strInput);
        // The field may still hold the current or a refused name, and typing would add to it.
        while (popup.m_strInput.Text != "")
            game.Strike(Key.Backspace);
        Keys.Type(name);
        game.Step();
        // The label must repeat the typed text after one step, which proves that the field had the
        // focus before OK is tapped.
        Assert.Equal(name, popup.m_lblFloat.Text);
        game.TapAndSettle(popup.m_btnOK);
    }
}
