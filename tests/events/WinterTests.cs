/// <summary>The winter night of the last place, and the Christmas feast.</summary>
public sealed class WinterTests
{
    static ThemeModel Theme => ChristmasThemeCtrl.Instance.m_CTModel;
    static EnergyValue Counter => (EnergyValue)ViewInner_CommonTop.Instance.currEnergy;
    static ReelFace Face => InGameUICtrl.GetCtrl_Main.m_faces[^1];

    /// <summary>
    /// Boots an ordinary place and moves from there to the feast. The level is set before the feast
    /// starts because it decides the place, and the music is switched on so that its later silence
    /// can be put down to the feast.
    /// </summary>
    static Session AtTheFeast(int level = 18)
    {
        var game = Session.Boot("rich");
        Session.EndQuests();
        game.SetLevel(level);
        Session.OpenChristmas();
        game.ReturnToSpot();
        VoiceCtrl_UI.Instance.PlayBgMusic(true);
        game.StartChristmas();
        return game;
    }

    [Fact]
    public void The_last_lake_wears_the_night_with_its_own_boat_and_a_tower_that_comes_and_goes()
    {
        using var game = Session.Boot("rich", place: MapInfo.Journey[^1]);
        Assert.All([Theme.BG_1, Theme.BG_2, Theme.Moon, Theme.Clouds, Theme.Snow, Theme.Tower], plane => Assert.True(plane.Show));
        Assert.False(Theme.SantaClaus.Show || Theme.Sleigh != null || Face.Node.Active || SceneEnvCtrlV2.Instance.m_card.Node.Active);
        Assert.Equal(Vector3.Zero, InGameCoreCtrl.Instance.m_objBoat.Position);

        var first = Theme;
        InGameCoreCtrl.Instance.m_SceneObject.Node.Get<ThemeManagerCtrl>().Initialize();
        // Initializing a second time must keep the model already built, not lay a second scene
        // over it.
        Assert.Same(first, Theme);

        float Drift() => Theme.Clouds.Material.GetOffset(Uniform.MainTexture).X;
        float drift = Drift();
        game.Wait(13);
        // The clouds' texture slides by 0.2 in 13 seconds, towards smaller offsets.
        Assert.Equal(drift - 0.2f, Drift(), 0.01f);

        // Measuring starts when the tower has just faded out, so that the next wait covers a known
        // stretch: 120 seconds until it is fully visible again. The seconds passed to Until are
        // upper limits.
        game.Until(() => Theme.Tower.Material.Colour.A == 0, seconds: 110);
        Assert.Equal(1, SceneEnvCtrlV2.Instance.Mood.Lamps);
        Assert.Equal(120, game.Until(() => Theme.Tower.Material.Colour.A == 1, seconds: 130), 0.3f);
    }

    /// <summary>
    /// Levels 5 and 6 lie on either side of the step from place 0 to place 1; 42 and 50 reach
    /// places 7 and 8.
    /// </summary>
    [Theory]
    [InlineData(5, 0)]
    [InlineData(6, 1)]
    [InlineData(42, 7)]
    [InlineData(50, 8)]
    public void The_feast_has_the_fish_of_the_level_and_the_way_home_puts_everything_back(int level, int place)
    {
        using var game = AtTheFeast(level);
        Assert.Equal((place, false, false), (ScenePlaceData.PlaceIndex, TUI_WorldSphere.sm_bNewYearActivities, VoiceCtrl_UI.Instance.IsTunePlaying));
        Assert.True(Theme.Sleigh != null && Face.Node.Active && InGameUICtrl.InGameAction.ChristmasTexture_1.Active);
        Assert.Equal($"{Player.m_nChristmasEnergy}/7", Counter.m_lblContent.Text);
        // The feast shows its own caps out of 7 and hides the plus; both must change back on the
        // way home.
        Assert.False(Counter.m_tmContent.Find("plus").Active);

        game.Escape();
        // Wait for the loading to begin first, since the feast itself is still playable right
        // after Escape and UntilPlayable could return too soon.
        game.Until(() => View_Loading.Run);
        game.UntilPlayable();
        Assert.False(TUI_WorldSphere.InOtherMode || Face.Node.Active || InGameUICtrl.InGameAction.ChristmasTexture_1.Active);
        Assert.Equal($"{Player.m_nEnergy}/{UserInfo.DefaultEnergy}", Counter.m_lblContent.Text);
        Assert.True(Counter.m_tmContent.Find("plus").Active && ChristmasThemeCtrl.Instance == null);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_cast_takes_a_cap_and_brings_gold_also_when_the_window_is_closed_on_it(bool closesWindow)
    {
        using var game = AtTheFeast();
        // The tuple takes its names from the members, so the last element is called Count.
        var before = (Player.m_nChristmasEnergy, Player.m_nEnergy, Player.m_nGold, Player.m_listRecord.Count);
        game.Hook();
        game.Press(Session.ReelButton);
        Assert.True(Face.m_sprNoseRed.Node.Active && Face.m_sprEyesLeft.Texture == Theme.LightEyesleftTexuture);
        game.Release();
        Assert.False(Face.m_sprNoseRed.Node.Active);
        game.DrawIn();
        game.AwaitCatch();
        Assert.Equal(LocalizationFish.Get(LocalMsg.Instance.GetChristmasFishID()), Endings.Catch.m_lblFishName.Text);
        Assert.Equal((false, true), (Endings.Catch.m_lblExp.Node.ActiveInTree, Endings.Catch.m_lblGold.Node.ActiveInTree));
        // Read while the catch is open, before the restart below can replace it.
        int gold = UserInfo.m_lastFishRes!.m_iRewardGold;
        if (!closesWindow)
            game.TakeCatch();
        // With closesWindow the game quits while the catch is still on show, and the gold must be
        // paid all the same.
        game.Restart(quit: closesWindow);
        // One cap is used, the ordinary energy is untouched, and the feast's fish does not enter
        // the records.
        Assert.Equal((before.m_nChristmasEnergy - 1, before.m_nEnergy, before.m_nGold + gold, before.Count),
            (Player.m_nChristmasEnergy, Player.m_nEnergy, Player.m_nGold, Player.m_listRecord.Count));
    }

    [Fact]
    public void The_feast_outlasts_the_tanks_a_loss_and_the_last_cap_and_the_last_lake_is_itself_again()
    {
        // Starts at the last lake, whose own night scene has to give way to the feast and return
        // afterwards.
        using var game = Session.Boot("master", place: MapInfo.Journey[^1]);
        Session.EndQuests();
        Session.OpenChristmas();
        game.ReturnToSpot();
        VoiceCtrl_UI.Instance.PlayBgMusic(true);
        game.StartChristmas();
        game.VisitAquarium();
        game.LeaveAquarium();
        Assert.True(Theme.Sleigh != null && Face.Node.Active);

        // The last cap: this cast uses it, so after the loss the reel button must leave the game
        // at Ready with 0/7.
        Player.m_nChristmasEnergy = 1;
        game.Hook();
        // Sets the state directly to force a loss without playing the fight.
        InGameStateCtrl.SETCurrent = STATE_INGAME.LineBreaking;
        // The fish model can be missing when the window already runs, so the wait includes it; the
        // next line reads its name.
        game.Until(() => InGameUICtrl.GetCtrl_Fail.Running && !ViewMask.IsLock && InGameUICtrl.GetCtrl_Fail.m_tmParentFish.Model != null);
        Assert.Contains(TargetFishInfo.ShownId, InGameUICtrl.GetCtrl_Fail.m_tmParentFish.Model.Name);
        game.ClosePopups();
        game.ReturnToSpot();
        game.Tap(Session.ReelButton);
        game.Wait(1);
        Assert.Equal((STATE_INGAME.Ready, "0/7", false), (Session.Match, Counter.m_lblContent.Text, ViewInner_InGameAction.IsCasting));

        game.GoHome();
        // The lake's night is back with its tower, and nothing of the feast remains.
        Assert.True(TUI_WorldSphere.sm_bNewYearActivities && Theme.Tower.Show);
        Assert.False(Theme.Sleigh != null || Face.Node.Active);
    }

    [Fact]
    public void A_change_of_language_ends_the_feast()
    {
        using var game = AtTheFeast();
        LanguageChange.To("en");
        // As with the way home, the loading must have begun before waiting for it to end.
        game.Until(() => View_Loading.Run);
        game.UntilPlayable();
        Assert.False(TUI_WorldSphere.InOtherMode || ChristmasThemeCtrl.Instance != null);
        Assert.Equal($"{Player.m_nEnergy}/{UserInfo.DefaultEnergy}", Counter.m_lblContent.Text);
    }

    [Fact]
    public void The_figure_flies_there_and_back_and_a_flight_outlives_the_scene_without_harm()
    {
        using var game = AtTheFeast();
        var figure = Theme.SantaClaus.Node!;
        game.Until(() => Theme.santaClausState == ThemeState.State_2, seconds: 20);
        HashSet<Texture?> frames = [];
        // The non-short-circuit | true makes the left side hold even when the texture is already
        // in the set, so each check samples a frame and then tests the fade. The flight lasts 33
        // seconds and shows six pictures.
        Assert.Equal(33, game.Until(() => (frames.Add(Theme.SantaClaus.Material.Texture) | true) && Theme.SantaClaus.Material.Colour.A == 0, seconds: 40), 0.2f);
        Assert.True(figure.Position.X > 5 && frames.Count == 6);

        // 120 - 33 + 3 + 15 = 105 seconds from the fade until the figure, now on its way back,
        // crosses the middle. It is visible again and mirrored, hence the scale of -1.
        Assert.Equal(120 - 33 + 3 + 15, game.Until(() => figure.Position.X < 0, seconds: 120), 0.3f);
        Assert.Equal((1, -1), (Theme.SantaClaus.Material.Colour.A, figure.Scale.X));
        game.GoHome();
        // Leaves time for anything still running from the flight to touch the scene that is gone.
        game.Wait(20);
    }

    [Fact]
    public void Without_the_switch_the_map_has_no_way_to_the_feast()
    {
        using var game = Session.Boot("rich");
        Assert.False(game.OpenMap().GateButton("_Gate_Christmas").Node.Active);
    }

    /// <summary>
    /// A maker of neither known kind. Its factories throw, so the test fails if the builders call
    /// them instead of reporting the unknown type.
    /// </summary>
    sealed class Stranger : ThemeCreator_Factory, TrinketCreator_Factory
    {
        ThemeProduct_Factory ThemeCreator_Factory.Factory() => throw new InvalidOperationException();
        TrinketProduct_Factory TrinketCreator_Factory.Factory() => throw new InvalidOperationException();
    }

    [Fact]
    public void What_has_no_kind_or_no_picture_is_not_built()
    {
        using var game = Session.Boot("rich");
        game.ExpectsErrors = true;
        var (parent, model) = (new Node("parent"), new ThemeModel());
        // Three of the five makers log an error, in this order: the stranger and the two gifts.
        // The shadow and the moon log nothing, but without a picture they must not leave a
        // renderer either.
        foreach (var maker in new TrinketCreator_Factory[] { new Stranger(), new NormalGift_Creator(), new SpecialGift_Creator(), new Shadow_Creator(), model.moon })
            TrinketFactoryTools.main(maker, parent, model);
        var themes = parent.Add<ThemeManagerCtrl>();
        // The creator must be replaced before Initialize, which reads it and logs the fourth
        // error.
        themes.m_themeManagerModel.themeCreator = new Stranger();
        themes.Initialize();
        Assert.Equal(["没有要创建的小饰品的类型", "普通圣诞礼包的创建", "特殊圣诞大礼包的创建", "错误的主题类型"], game.Errors);
        Assert.Empty(parent.AllBelow<MeshRenderer>());
    }
}
