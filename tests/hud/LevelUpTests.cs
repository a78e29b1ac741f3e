/// <summary>
/// Checks what a gain in levels shows and pays, with a whole game booted for each case. Experience
/// comes from a landed fish that is sold, or straight from MsgManager.AddExp; the tests then let
/// time run until the level or the popup is there and compare labels with the player's numbers.
/// Player, OpenPopups and the popup instances are static, so they are read only after Session.Boot,
/// and starting values are taken before the step that changes them.
/// </summary>
public class LevelUpTests
{
    [Fact]
    public void Two_levels_from_one_catch_share_a_popup_that_shows_the_energy_really_given()
    {
        using var game = Session.Boot("rich", place: MapInfo.Place1_1);
        int level = Player.m_nLevel;
        // The reward is exactly what is missing to level + 2, so one sale crosses two thresholds
        // and ends on the second.
        game.Land("Fish_01_01_06", fish => fish.m_iRewardExp = GameData.GetMinExp(level + 2) - Player.m_iExp);
        // Read before the sale, so that the difference below is just what the sale brought.
        int energy = Player.m_nEnergy;
        game.Tap(Endings.Catch.m_btnSell);
        game.Until(() => SingleView<ViewTiny_LevelUp>.IsLifeOn(needRunning: true));

        var popup = ViewTiny_LevelUp.Instance;
        Assert.Equal(STATE_INGAME.Ready, Session.Match);
        Assert.Equal(($"{level} 级", $"{level + 2} 级", $"+{Player.m_nEnergy - energy}"),
            (popup.m_oldLevelNum.Text, popup.m_textLevelNum.Text, popup.m_lblAddEnergy.Text));

        game.Tap(popup.m_btnYes);
        game.Wait(1);
        Assert.True(ViewTiny_LevelUp.Instance == null);
        Assert.False(ViewQueue.BiliBili());
    }

    [Fact]
    public void While_a_level_passes_Back_opens_no_box_over_its_popup()
    {
        // Escape falls at 0, 3, 6 and so on up to 21 steps after the experience, each time in a
        // fresh game, because a box could slip in at one moment and not at another.
        for (int moment = 0; moment < 24; moment += 3)
        {
            using var game = Session.Boot("rich");
            MsgManager.Instance.AddExp(GameData.GetMinExp(Player.m_nLevel + 1) - Player.m_iExp);
            game.Step(moment);
            game.Strike(Key.Escape);
            game.Wait(0.8f);
            Assert.IsType<ViewTiny_LevelUp>(OpenPopups.Top);
        }
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void A_kill_while_the_bar_still_runs_loses_no_gift_and_pays_none_twice(int levelsShown)
    {
        using var game = Session.Boot("rich", place: MapInfo.Place1_1);
        int level = Player.m_nLevel;
        game.Land("Fish_01_01_06", fish => fish.m_iRewardExp = GameData.GetMinExp(level + 2) - Player.m_iExp);
        // Worked out before the sale, while level is still the old one: two levels bring 4 jewels,
        // and the energy gift of each level that is left behind.
        var due = (level + 2, Player.m_nJewel + 4, Player.m_nEnergy + LevelGift.Energy(level) + LevelGift.Energy(level + 1));
        game.Tap(Endings.Catch.m_btnSell);
        game.Until(() => Player.m_nLevel >= level + levelsShown);
        // The wait also ends on a higher level, so this makes sure that the restart really falls
        // between the levels that the case means.
        Assert.Equal(level + levelsShown, Player.m_nLevel);

        // Two restarts without quitting come first: the totals must hold and the news must come up
        // again, as nobody has confirmed it. After an orderly quit it stays away.
        foreach (bool quit in (bool[])[false, false, true])
        {
            game.Restart(quit);
            game.Wait(2);
            Assert.Equal(due, (Player.m_nLevel, Player.m_nJewel, Player.m_nEnergy));
            string? told = OpenPopups.Top is ViewTiny_LevelUp news ? news.m_oldLevelNum.Text + news.m_textLevelNum.Text : null;
            Assert.Equal(quit ? null : $"{level + levelsShown} 级{level + 2} 级", told);
        }
    }

    [Fact]
    public void A_level_up_over_several_places_announces_the_farthest_and_opens_the_days_quests_of_all()
    {
        // Stops where from + 2 is still a valid place index, as the last one is MapNum - 2 - 1 + 2
        // = MapNum - 1.
        for (int from = 0; from < MapInfo.MapNum - 2; from++)
        {
            using var game = Session.Boot();
            var (here, farthest) = (MapInfo.PlaceAt(from), MapInfo.PlaceAt(from + 2));
            game.SetLevel(here.m_iRequireLv);
            User.MarkOpenPlaces();
            Assert.Equal(from, User.MaxStageIdx());

            MsgManager.Instance.AddExp(GameData.GetMinExp(farthest.m_iRequireLv) - Player.m_iExp);
            game.Until(() => Player.m_nLevel == farthest.m_iRequireLv);
            game.Tap(game.Popup<ViewTiny_LevelUp>().m_btnYes);

            Assert.Equal(LocalizationFish.Get(farthest.m_strID + "_OpenName"), game.Popup<ViewTiny_StageUp>().m_lblStageName.Text);
            // For the last start, from + 2 is MapNum - 1, yet the stage index ends at MapNum - 2.
            Assert.Equal(Math.Min(from + 2, MapInfo.MapNum - 2), User.MaxStageIdx());
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_level_that_opens_a_place_announces_it_once_but_not_in_the_contests_test_edition(bool contestTest)
    {
        using var game = Session.Boot();
        Edition.Current = new() { contestTest = contestTest };
        int opensAt = GameData.GetPlace(MapInfo.Place1_2).m_iRequireLv;
        MsgManager.Instance.AddExp(GameData.GetMinExp(opensAt));
        game.Until(() => Player.m_nLevel == opensAt && SingleView<ViewTiny_LevelUp>.IsLifeOn(needRunning: true));
        game.Escape();
        game.Wait(1);
        Assert.Equal(!contestTest, OpenPopups.Top is ViewTiny_StageUp);
        // Holds in both editions: the place that waits to be announced is cleared even where no
        // popup tells of it.
        Assert.Null(MapInfo.NextOpenPlace);
    }
}
