/*
 * Walks the challenge places through their states, from the first fish over Complete, when the
 * prize waits, to Reset, when it has been collected. Tests write the starting states with Set,
 * drive the screens through one session, and read the states back from User. Many restart the game
 * in the middle, since prizes, catches and resets must neither get lost nor count twice. Index 0
 * is the first place, so States[1] is the one that opens after it.
 */
using static FiveFishState;

public sealed class ChallengeTests : IDisposable
{
    readonly Session game = Session.Boot("rich");

    static List<FiveFishState> States => User.m_listChallengeState;

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(NullFish, false, FishOne)]
    [InlineData(FishFour, false, FishFour)]
    [InlineData(Complete, false, Complete)]
    [InlineData(Reset, false, FishOne)]
    [InlineData(Reset, true, Reset)]
    public void Collecting_opens_the_next_place_up_to_the_first_that_was_reset(FiveFishState next, bool wasReset, FiveFishState after)
    {
        Set(Complete, next);
        // Marks the second place as one that was already played and reset. Without the mark, Reset
        // turns into FishOne when the first prize is collected; with it, the place stays as it is.
        if (wasReset)
            User.ResetSaveChanllenge(1, ResetPassState.CanInto);
        game.OpenChallenges();
        game.CollectPrize(game.OpenStage(0));
        // The collected place goes to Reset, and the third place stays closed whatever the second
        // one held.
        Assert.Equal([Reset, after, NullFish], States[..3]);
    }

    [Theory]
    [InlineData(false, false)]
    [InlineData(false, true)]
    [InlineData(true, false)]
    public void A_prize_is_paid_once_however_the_game_ends(bool answered, bool quit)
    {
        Set(Complete);
        var (gold, jewels) = (Player.m_nGold, Player.m_nJewel);
        game.OpenChallenges();
        game.TapAndSettle(game.OpenStage(0).m_btnPlaces);
        var popup = game.Popup<ViewTiny_ChallengeReward>();
        // The expected end is worked out from the popup: its first item is gold, its second
        // jewels.
        var paid = (gold + popup.proplist[0].m_nCount, jewels + popup.proplist[1].m_nCount, Reset);
        if (answered)
            game.Tap(popup.m_btnSure);
        // Before the restart the gold has not arrived in either case, and the jewels have come
        // only if the popup was answered.
        Assert.Equal((gold, answered), (Player.m_nGold, Player.m_nJewel > jewels));

        game.Restart(quit);
        Assert.Equal(paid, (Player.m_nGold, Player.m_nJewel, States[0]));
        // A second start must not pay again, so the same totals are compared once more.
        game.Restart();
        Assert.Equal(paid, (Player.m_nGold, Player.m_nJewel, States[0]));
    }

    [Theory]
    [InlineData(true, FishThree)]
    [InlineData(false, FishTwo)]
    public void A_fish_on_the_catch_screen_is_paid_and_counted_together(bool quit, FiveFishState after)
    {
        Set(FishTwo);
        game.StartChallenge(0);
        // The price is read before the fish is hooked. An orderly quit pays it and moves on to
        // FishThree; without one, neither happens, so gold and progress cannot drift apart.
        int gold = Player.m_nGold + (quit ? ChallengeStage.Selected.Target.m_fishData.m_iGoldPerGrowthC : 0);
        game.HookTarget();
        game.DrawIn();
        game.AwaitCatch();
        game.Restart(quit);
        Assert.Equal((gold, after, false), (Player.m_nGold, States[0], TUI_WorldSphere.InOtherMode));
    }

    [Fact]
    public void The_target_steps_aside_for_bag_and_aquarium_and_follows_a_kept_fish()
    {
        game.StartChallenge(0);
        game.OpenBag(BagViewItemType.All);
        Assert.True(ViewTiny_TiggerStartFishShow.Instance == null);
        game.ReturnToSpot();
        game.HookTarget();
        game.DrawIn();
        game.AwaitCatch();
        game.Tap(Endings.Catch.m_btnPutInAqua);
        game.ReturnToSpot();
        game.VisitAquarium();
        Assert.True(ViewTiny_TiggerStartFishShow.Instance == null);
        game.LeaveAquarium();
        game.Wait(1);
        Assert.Equal(LocalizationFish.Get("Fish_71_01_02"), ViewTiny_TiggerStartFishShow.Instance!.m_lblFishName.Text);
    }

    [Fact]
    public void The_boot_and_the_key_that_quests_send_wait_for_an_ordinary_water_and_come_one_by_one()
    {
        // Both lessons are begun before Set, whose SaveNow then writes them together with the
        // state.
        User.SaveTutorialKBK(1, LessonLifeCycle.Begin);
        User.SaveTutorialKBK(2, LessonLifeCycle.Begin);
        Set(FishOne);
        int keys = Player.m_iBoxKey_Copper;
        game.StartChallenge(0);
        game.CatchAFish();
        game.TakeCatch();
        // The catch in the challenge was its own fish, so the state moves on while the key has not
        // come yet.
        Assert.Equal((FishTwo, keys), (States[0], Player.m_iBoxKey_Copper));

        game.GoHome();
        // It takes what is no fish on the way.
        game.CatchAFish();
        Assert.Equal(keys + 1, Player.m_iBoxKey_Copper);
    }

    [Fact]
    public void The_fifth_prize_leaves_a_hand_that_shows_the_way_to_the_second_page()
    {
        Set(Reset, Reset, Reset, Reset, Complete);
        game.OpenChallenges();
        var panel = game.OpenStage(4);
        ReadAbout(panel.m_listChallengeRewardShow[^1]);
        game.TapAndSettle(panel.m_btnPlaces);
        var popup = game.Popup<ViewTiny_ChallengeReward>();
        game.Wait(1);
        // The wait before this lets the popup finish its entrance, so that its items can be
        // tapped.
        ReadAbout(popup.m_goRewardItemArr[^1]);
        game.Escape();

        var hint = ViewTiny_Challenge.Instance.m_PageTurnHand;
        // Two rounds show that the hand starts over: it must appear high up, then draw its line
        // and end on the left, and do the same again.
        for (int round = 0; round < 2; round++)
        {
            game.Until(() => hint.Hand.Alpha == 1 && hint.Hand.Node.Position.Y > 10, seconds: 2);
            game.Until(() => hint.Line.FillAmount >= 1 && hint.Hand.Node.Position.X < 0, seconds: 3);
        }
        // Place 5 lies on the second page; opening it means that the hint has done its work.
        game.OpenStage(5);
        Assert.False(hint.Node.Active);

        void ReadAbout(ChallengeRewardShow slot)
        {
            var owner = OpenPopups.Top;
            game.TapAndSettle(slot.m_btn);
            game.Popup<ViewTiny_ItemShow>();
            game.Escape();
            // Closing the item's description must lead back to the popup it was opened from, or
            // the next tap would miss.
            game.Until(() => OpenPopups.Top == owner);
        }
    }

    [Fact]
    public void The_fifth_fish_leads_by_itself_to_the_prize_of_its_place()
    {
        Set(FishFive);
        game.StartChallenge(0);
        game.HookTarget();
        game.DrawIn();
        game.AwaitCatch();
        game.Tap(Endings.Catch.m_btnSell);
        // Nothing is tapped between the sale and this panel; it has to open by itself.
        var panel = game.Popup<ViewTiny_ChallengeShow>();
        game.Until(() => panel.m_goFireWork.Active, seconds: 1);
        game.CollectPrize(panel);
        Assert.Equal([Reset, FishOne], States[..2]);
    }

    [Fact]
    public void One_reset_a_day_serves_all_places()
    {
        Set(Reset, Reset);
        game.OpenChallenges();
        var panel = game.OpenStage(0);
        game.TapAndSettle(panel.m_btnPlaces);
        game.Popup<ViewTiny_ChallengeReset>();
        game.Escape();
        // Leaving the question unanswered must not use up the day's reset.
        game.Until(() => OpenPopups.Top == panel);
        Assert.Equal([Reset, Reset], States[..2]);
        game.ResetChallenge(panel);
        // The used reset has to survive a restart without an orderly quit. The second place's
        // button then opens no reset popup, so its own panel stays on top.
        game.Restart(quit: false);
        game.OpenChallenges();
        game.TapAndSettle(game.OpenStage(1).m_btnPlaces);
        Assert.IsType<ViewTiny_ChallengeShow>(OpenPopups.Top);
        Assert.Equal([FishOne, Reset], States[..2]);

        // After a day away the shared reset is available again, this time for the second place.
        game.Restart(away: TimeSpan.FromDays(1));
        game.OpenChallenges();
        game.ResetChallenge(game.OpenStage(1));
        Assert.Equal([FishOne, FishOne], States[..2]);
    }

    [Fact]
    public void All_ten_places_passed_need_no_pointing_hand_any_more()
    {
        Set([.. Enumerable.Repeat(Reset, 9), Complete]);
        // The second round checks the same after a restart, when the states come from the save.
        for (int start = 0; start < 2; start++)
        {
            game.OpenChallenges();
            Assert.False(ViewTiny_Challenge.Instance.m_tranHand.Active);
            game.Restart();
        }
    }

    [Fact]
    public void A_reset_while_the_clock_was_a_year_ahead_costs_one_day()
    {
        Set(Reset);
        User.SaveAllResetTime(0, AllResetTime.NotTime);
        // Were the stored date simply waited for, no reset would be possible for a year. The first
        // start still grants none, but one day later it is back.
        Player.m_strChallengeResetDate = VemuUtil.SafeDate8Seprate(Clock.Now.AddYears(1));
        UserInfo.SaveNow();
        game.Restart();
        Assert.Equal(AllResetTime.NotTime, UserInfo.ResetTimeAll);
        game.Restart(away: TimeSpan.FromDays(1));
        Assert.Equal(AllResetTime.OneTime, UserInfo.ResetTimeAll);
    }

    [Fact]
    public void A_place_above_the_level_says_so_and_looking_at_it_selects_nothing()
    {
        User.StateSaveChanllenge(9, FishOne);
        // Taken before the map is opened, to show that looking at a locked place changes no saved
        // choice.
        var before = SavedPlaceInfo.Now;
        game.OpenChallenges();
        Assert.False(ViewTiny_Challenge.Instance.m_tranHand.Active);
        var panel = game.OpenStage(9);
        Assert.Null(panel.EnterButton);
        game.Tap(panel.m_btnPlaces);
        // The tap brings a reminder, and the panel stays on top instead of giving way to a match.
        Assert.True(CommonUIReminder.m_Obj != null && OpenPopups.Top == panel);
        game.ReturnToSpot();
        Assert.Equal(before, SavedPlaceInfo.Now);
    }

    [Fact]
    public void A_look_at_the_map_keeps_the_challenge_and_a_new_language_ends_it()
    {
        var home = SavedPlaceInfo.Now;
        game.StartChallenge(0);
        var challenge = SavedPlaceInfo.Now;
        InGameUICtrl.InGameAction.OnMapClick();
        game.Popup<ViewTiny_Map>();
        game.OpenPlace(1);
        game.ReturnToSpot();
        Assert.Equal(challenge, SavedPlaceInfo.Now);

        LanguageChange.To("en");
        // The loading has to be seen first, because IsPlayable may still hold from before the
        // change.
        game.Until(() => View_Loading.Run);
        game.Until(() => Session.IsPlayable);
        Assert.Equal(home, SavedPlaceInfo.Now);
        Assert.True(InGameUICtrl.InGameAction.m_btnMap.Node.Active && ViewTiny_TiggerStartFishShow.Instance == null);
    }

    [Fact]
    public void A_notice_opens_its_mode_only_for_the_level_that_it_needs()
    {
        UserInfo.IsOpenChallenge = false;
        // At this level the notice does nothing, and a second of waiting shows that it does not
        // open late either.
        ViewTiny_ChampionshapsOpen.Instance.Init();
        game.Wait(1);
        Assert.True(OpenPopups.Top == null && !Player.championshapeIsOpen);
        ViewTiny_ChallengeOpen.Instance.Init();
        game.TapAndSettle(game.Popup<ViewTiny_ChallengeOpen>().m_btnGo);
        Assert.True(OpenPopups.Top == null && UserInfo.IsOpenChallenge);

        // Lowers the required level to the player's own, so the same notice now opens its mode.
        Edition.Current = Edition.Current with { championshipLevel = Player.m_nLevel };
        bool gone = false;
        var notice = ViewTiny_ChampionshapsOpen.Instance;
        notice.ActHide = () => gone = true;
        notice.Init();
        game.Popup<ViewTiny_ChampionshapsOpen>();
        game.Escape();
        // Closing the notice runs ActHide and brings up a second popup, which must be closed as
        // well.
        game.Popup<ViewTiny_ChipOpen>();
        Assert.True(gone && Player.championshapeIsOpen && Player.championshapeFirstOpen);
        game.Escape();
        game.Until(() => OpenPopups.Top == null);
    }

    [Fact]
    public void An_angler_plays_a_place_to_its_prize()
    {
        Set(FishFive);
        var casts = game.PlayChallenge(0, Angler.Expert, () => Player.m_nEnergy >= 5);
        Assert.Equal(("Fish_71_01_05", Reset, false), (casts[^1].Fish, States[0], TUI_WorldSphere.InOtherMode));
    }

    /// <summary>
    /// Gives the first places their states in order and saves at once, so that a restart finds
    /// them. Places beyond the given ones keep what they had.
    /// </summary>
    static void Set(params FiveFishState[] states)
    {
        foreach (var (index, state) in states.Index())
            User.StateSaveChanllenge(index, state);
        UserInfo.SaveNow();
    }
}
