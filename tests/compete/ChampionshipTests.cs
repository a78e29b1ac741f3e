/// <summary>
/// Plays the championship mode and the chip through a booted game and checks what remains in static
/// state such as Player and ChipData. The test runner builds a new instance per case, so the
/// constructor opens the championship, sets the evening and refreshes the chip before each one, and
/// Dispose ends the session. Tests write Player and Clock directly, act by taps, and often call
/// Restart with quit false before asserting, so that only what was already saved can pass.
/// </summary>
public sealed class ChampionshipTests : IDisposable
{
    readonly Session game = Session.Boot("rich");

    public ChampionshipTests()
    {
        Player.championshapeIsOpen = true;
        Session.WaitForEvening();
        InGameUICtrl.GetCtrl_Main.SetChipState();
    }

    public void Dispose() => game.Dispose();

    /// <summary>
    /// The extra depends on what was scored before, not on the single weight: for id 2, 0.8 pays
    /// nothing, yet the lighter 0.7 after it pays 40. For id 1 the first 10 pays 80 and the second
    /// pays 0.
    /// </summary>
    [Theory]
    [InlineData(1, new[] { 3.1f, 0.9f, 10, 10 }, new[] { 60, 0, 80, 0 })]
    [InlineData(2, new[] { 0.8f, 0.7f, 100 }, new[] { 0, 40, 560 })]
    public void Each_threshold_pays_once(int id, float[] kilograms, int[] extra)
    {
        var row = GameData.ListChampionshapes.Single(one => one.id == id);
        // Score changes the running state, so it must run once per weight and in order. The array
        // fixes the results; a lazy query would score again at the second read below.
        var paid = Array.ConvertAll(kilograms, weight => ChampionshapesSaveDate.Score(row, weight));
        Assert.Equal(extra, paid.Select(points => points.Extra));
        game.Restart(quit: false);
        Assert.Equal(paid.Sum(points => points.Base + points.Extra), Player.championshapesIntegral);
    }

    /// <summary>
    /// 0.125 and 0.135 both lie halfway between two hundredths and go to the even digit, 0.12 and
    /// 0.14. Zero is shown without decimals.
    /// </summary>
    [Theory]
    [InlineData(125, "0.12 公斤")]
    [InlineData(135, "0.14 公斤")]
    [InlineData(0, "0 公斤")]
    public void Scores_are_rounded_to_the_even(float grams, string shown) => Assert.Equal(shown, ChampionshapesSaveDate.GetWeightStr(grams));

    [Fact]
    public void A_cast_beyond_the_last_is_bought_and_a_new_day_begins_afresh()
    {
        game.StartChampionship();
        game.ReturnToSpot();
        int jewels = Player.m_nJewel, times = Player.championshapeUsedTimes = ChampionshapesSaveDate.currentData!.times;
        // A further cast costs 5, so 4 jewels must fail with a toast that names the missing 1.
        Player.m_nJewel = 4;
        game.Tap(Session.ReelButton);
        game.TapAndSettle(game.Popup<ViewTiny_ChampionshapeBuyChance>().btnSure);
        Assert.Equal(LocalizationFish.Get("_Jewel_NotEnough", 1), Session.Toast);
        Player.m_nJewel = jewels;
        game.Escape();
        game.Wait(0.5f);
        game.Tap(Session.ReelButton);
        game.TapAndSettle(game.Popup<ViewTiny_ChampionshapeBuyChance>().btnSure);
        game.Restart(quit: false);
        Assert.Equal((jewels - 5, times - 1, 1), (Player.m_nJewel, Player.championshapeUsedTimes, Player.championshapesBuyTimes));

        game.Restart(away: TimeSpan.FromDays(1));
        game.StartChampionship();
        Assert.Equal((0, 0), (Player.championshapeUsedTimes, Player.championshapesBuyTimes));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Leaving_takes_mode_and_chip_away(bool afterHours)
    {
        var home = SavedPlaceInfo.Now;
        game.StartChampionship();
        game.ReturnToSpot();
        // This visit to the details ends with an Escape that only closes the pop-up. The later
        // Escape, with none open, leaves the mode.
        game.Tap(ViewX_QQQuest.Instance.m_btnChampionshape);
        game.Popup<ViewTiny_ChampionshapeDetail>();
        game.Escape();
        game.Wait(0.5f);
        game.TapAndSettle(OpenChip().btn_sure);
        Assert.True(ChipData.isChipUse);
        if (afterHours)
        {
            Clock.Now = Clock.Now.Date.AddHours(22);
            game.Tap(Session.ReelButton);
            game.Wait(3);
            Assert.True(Session.IsPlayable && TUI_WorldSphere.sm_bChampionshapes);
        }
        game.Escape();
        // Loading has to be seen first, because the game is still playable right after Escape and
        // the next wait would end at once.
        game.Until(() => View_Loading.Run);
        game.Until(() => Session.IsPlayable);
        Assert.Equal((home, false, ""), (SavedPlaceInfo.Now, ChipData.isChipUse, Player.chipLastUseTime));
    }

    /// <summary>
    /// The rest ends at exactly 600 minutes. Negative values put the last use in the future, as
    /// after a clock set back.
    /// </summary>
    [Theory]
    [InlineData(599, 0, ViewTiny_ChipUse.State.Resting)]
    [InlineData(600, 0, ViewTiny_ChipUse.State.Ready)]
    [InlineData(-30, 3, ViewTiny_ChipUse.State.RestingForGood)]
    [InlineData(-500_000, 0, ViewTiny_ChipUse.State.Resting)]
    public void The_chip_rests_for_its_minutes(int minutesAgo, int clears, ViewTiny_ChipUse.State state)
    {
        Player.chipLastUseTime = ChampionshapesDate.GetDateString(Clock.Now.AddMinutes(-minutesAgo));
        Player.chipRefreshTimes = clears;
        Assert.Equal(state, OpenChip().currentState);
        // Even a last use 500,000 minutes ahead must leave nothing to wait for after one full rest
        // and an hour.
        Clock.Now += TimeSpan.FromMinutes(Player.chipBaseCd + 60);
        Assert.Equal(0, ViewTiny_ChipUse.MinutesLeft);
    }

    [Fact]
    public void Only_fish_bite()
    {
        game.StartChampionship();
        var bites = Enumerable.Range(0, 300).Select(_ => GameData.GetFish(LocalMsg.Instance.RandomFishStrID(new(0, 0, 0, 0, 0), out int _, out float _))!);
        Assert.All(bites, fish => Assert.Equal(FishData.LandsAsFish, fish.m_iLandingType));
    }

    [Fact]
    public void A_second_tap_puts_the_chip_away_again()
    {
        game.TapAndSettle(OpenChip().btn_sure);
        var reel = InGameUICtrl.GetCtrl_Main;
        // The first round finds the chip in use and taps again; the second finds it put away.
        foreach (bool inUse in new[] { true, false })
        {
            Assert.Equal((inUse, inUse, !inUse), (ChipData.isChipUse, reel.chipUse.ActiveInTree, reel.chipCancel.ActiveInTree));
            if (inUse)
                game.Tap(reel.chipBtn);
        }
        game.Wait(2.6f);
        Assert.False(reel.m_tweenChipDetail.Node.Active);
    }

    [Fact]
    public void A_cleared_rest_is_saved_with_its_price()
    {
        Player.chipLastUseTime = ChampionshapesDate.GetNowDateString();
        // The clears are at their limit but date from yesterday, so the count starts afresh and
        // ends at 1.
        Player.chipRefreshTime = ChampionshapesDate.GetDateString(Clock.Now.AddDays(-1));
        Player.chipRefreshTimes = ChipData.refreshTimes;
        Player.m_nJewel = ChipData.advanceActiveCost - 1;
        game.TapAndSettle(OpenChip().btn_sure);
        Assert.Equal(LocalizationFish.Get("_Jewel_NotEnough", 1), Session.Toast);
        game.Escape();
        game.Until(() => OpenPopups.Top == null);
        Player.m_nJewel++;
        game.TapAndSettle(OpenChip().btn_sure);
        game.Restart(quit: false);
        Assert.Equal((0, 0, 1), (Player.m_nJewel, ViewTiny_ChipUse.MinutesLeft, Player.chipRefreshTimes));
    }

    [Fact]
    public void Strengthening_shortens_the_rest_up_to_the_limit_and_no_points_lead_to_the_list()
    {
        game.OpenMap();
        var screen = game.OpenGate<ViewTiny_Chip>("_Gate_Chip");
        game.Tap(screen.str_normal.m_btn);
        game.TapAndSettle(game.Popup<ViewTiny_Common>().m_btnA);
        game.Popup<ViewTiny_Championshapes>();
        game.TapAndSettle(ViewInner_CommonTop.Instance.m_btnBack);
        game.OpenGate<ViewTiny_Chip>("_Gate_Chip");
        int jewels = Player.m_nJewel;
        // Twelve calls end at level 11, so the limit must refuse at least one.
        for (int i = 0; i < 12; i++)
            screen.StrenthByJewel();
        screen.StrenthByInte();
        Assert.Equal(LocalizationFish.Get("已达上限"), Session.Toast);
        screen.RefershShow(3);
        Assert.Equal(LocalizationFish.Get("_Level_Open", 40), Session.Toast);
        game.Restart(quit: false);
        Assert.Equal((11, jewels - 160, 100, 500), (Player.chipStrLevel1, Player.m_nJewel, Player.chipBaseHit, Player.chipBaseCd));
    }

    /// <summary>
    /// Needs the chip to be out of use, since a tap on the same button otherwise puts it away and
    /// no pop-up comes.
    /// </summary>
    ViewTiny_ChipUse OpenChip()
    {
        game.Tap(InGameUICtrl.GetCtrl_Main.chipBtn);
        return game.Popup<ViewTiny_ChipUse>();
    }
}
