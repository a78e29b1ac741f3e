/// <summary>Which place the game opens at, and the way from one place to another.</summary>
public class ArrivalTests
{
    static void ReachLevelOf(string place)
    {
        // A place may require no level at all, but the player's level starts at 1. Experience is
        // raised to the minimum of that level and never lowered, so the two agree.
        int level = Math.Max(GameData.GetPlace(place).m_iRequireLv, 1);
        (Player.m_nLevel, Player.m_iExp) = (level, Math.Max(GameData.GetMinExp(level), Player.m_iExp));
    }

    [Theory]
    [InlineData(0, null, 0)]
    [InlineData(4, null, 4)]
    [InlineData(4, MapInfo.Place3_2, 4)]
    [InlineData(4, MapInfo.Place2_3, 5)]
    [InlineData(9, null, 9)]
    public void The_game_opens_at_the_place_before_the_first_locked_one(int openByLevel, string? bought, int expected)
    {
        using var game = Session.Boot();
        ReachLevelOf(MapInfo.Journey[openByLevel]);
        // A place bought beyond a locked one does not count: with Place3_2 the game stays at 4,
        // while Place2_3, the next on the journey, moves it to 5.
        if (bought != null)
            User.AppendEvent(bought, "");
        // Level and purchase were set after the boot, so the game has to start again to choose its
        // place by them.
        game.Restart();

        Assert.Equal((MapInfo.Journey[expected], expected), (MapInfo.CurPlace.m_strID, Player.mapIndex));
        Assert.True(User.IsAlreadyEnter(MapInfo.CurPlace.m_strID));
        Assert.Equal(expected == 9, TUI_WorldSphere.sm_bNewYearActivities);
        Assert.Empty(game.Warnings);
    }

    [Fact]
    public void Every_place_loads_and_leaves_one_set_of_tackle_and_a_spot_at_rest()
    {
        using var game = Session.Boot();
        ReachLevelOf(MapInfo.Place4_1);
        for (int place = 0; place < MapInfo.MapNum; place++)
        {
            TUI_WorldSphere.Instance.PassStartInit(place, false);
            // The old place is still playable right after the call, so the test waits for loading
            // to begin first; otherwise the next wait could end before anything has changed.
            game.Until(() => View_Loading.Run);
            game.Until(() => Session.IsPlayable, seconds: 5);

            Assert.True(ViewInner_InGameAction.Instance.IsAtRest && ViewInner_InGameAction.Instance.Running);
            // Hidden objects are counted too, or a rod left over from the last place could go
            // unnoticed.
            Assert.Single(Stage.Root.AllBelow<RodCtrl>(inactiveToo: true));
            Assert.Equal(SceneEnvConfig.vMainCamInitPos, InGameCoreCtrl.Instance.m_CamMain.Node.Position);
        }
        Assert.Empty(game.Warnings);
    }

    [Fact]
    public void A_place_far_ahead_points_to_the_one_before_it_once()
    {
        using var game = Session.Boot();
        TUI_WorldSphere.Select(5);

        Assert.False(TUI_WorldSphere.Instance.EnterFishing(2));
        // The second refusal must not open another box, which Assert.Single checks after a second
        // has passed.
        Assert.False(TUI_WorldSphere.Instance.EnterFishing(2));
        game.Wait(1);
        var box = Assert.Single(Stage.Root.AllBelow<ViewTiny_Common>());
        Assert.Contains(LocalizationFish.Get(MapInfo.Place2_2 + "_Name"), box.m_lblContent.Text);
        Assert.False(View_Loading.Run);
    }

    [Fact]
    public void Coming_back_to_the_hub_leads_to_the_water_again()
    {
        using var game = Session.Boot();
        UISceneManager.Instance.ChangeScene(SCENEType.UI_Main);
        game.Until(() => View_Loading.Run);
        // Nothing is pressed after the change to the hub: the way back to the water has to run by
        // itself.
        game.Until(() => Session.IsPlayable);

        Assert.True(UI_InGame.Instance.Running && ViewInner_InGameAction.Instance.IsAtRest);
    }
}
