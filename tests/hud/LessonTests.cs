/*
 * Plays the two fishing lessons from start to finish and checks their order, their rewards, and
 * what happens on leaving, restarting or repeating them. A test boots a session, usually with a
 * newcomer, and hands it to a Pupil, who plays in a given way until a condition holds; the test
 * then acts or asserts from there. Lesson.Step tells where the lessons stand, while
 * TUI_WorldSphere.sm_bTutorial and PreStart.FirstGuide are static flags that decide which guide is
 * active. TakeRewardAndWelcome must come before AssertGraduated wherever the closing popups are
 * still open. The last tests cover the hub's guides and the state machine on its own.
 */
using static VeMu_TutorialEvent;

public class LessonTests(Xunit.Abstractions.ITestOutputHelper log)
{
    /// <summary>
    /// Gold for the first fish and for the second. Leaving in the second lesson therefore earns
    /// 800, finishing both earns 2000.
    /// </summary>
    const int BothFish = 800 + 1200;

    [Theory]
    [InlineData(Pupil.Way.AsTold, 120)]
    [InlineData(Pupil.Way.OnlyKeys, 120)]
    [InlineData(Pupil.Way.OnlyHolds, 180)]
    [InlineData(Pupil.Way.OnlyTaps, 180)]
    [InlineData(Pupil.Way.TapsSlowly, 180)]
    [InlineData(Pupil.Way.TapsLightly, 240)]
    [InlineData(Pupil.Way.StrikesEscape, 120)]
    [InlineData(Pupil.Way.WaitsAMinute, 1200)]
    public void Every_way_of_playing_ends_at_the_first_lake_with_the_reward_paid_once(Pupil.Way way, float longest)
    {
        using var game = Session.Boot(SamplePlayer.Newcomer);
        Assert.Equal((0, 0), (Player.m_nGold, Player.m_nJewel));
        float seconds = new Pupil(game, way).Until(() => Pupil.IsAtReward);
        log.WriteLine($"{way}: {seconds:0} s");
        Assert.InRange(seconds, 20, longest);
        // The pupil who uses only keys confirms with Enter and the others with Escape, so both
        // ways of closing the popups are covered.
        TakeRewardAndWelcome(game, way == Pupil.Way.OnlyKeys ? Key.Enter : Key.Escape);
        AssertGraduated(BothFish);
        Assert.Equal(75, Player.m_nEnergy);
    }

    [Fact]
    public void Who_does_as_told_passes_every_state_in_its_order()
    {
        using var game = Session.Boot(SamplePlayer.Newcomer);
        List<int> passed = [];
        new Pupil(game, Pupil.Way.AsTold).Until(() =>
        {
            // Records a step only when it differs from the last one. LastOrDefault gives 0 on the
            // empty list, so a step of 0 at the very start is not recorded and the list begins
            // with 2.
            if (passed.LastOrDefault() != (int)Lesson.Step)
                passed.Add((int)Lesson.Step);
            Assert.NotEqual(STATE_INGAME.LineBreaking, Session.Match);
            // The pattern binds the banner even when it is null, so that having no banner passes
            // and a banner without words fails.
            Assert.True(Stage.First<SloganBanner>() is var banner && (banner == null || banner._BigSloganLabel.Text != ""), "no banner without words");
            return Pupil.IsAtReward;
        });
        // The 0 between 10 and 19 is the gap between the two lessons, and the last 0 is their end.
        Assert.Equal([2, 3, 4, 5, 6, 10, 0, 19, 21, 22, 24, 27, 30, 33, 39, 0], passed);
        // Hidden objects are searched too, since a banner or mask that was merely switched off
        // would otherwise pass as removed.
        Assert.True(Stage.First<SloganBanner>(inactiveToo: true) == null && Stage.First<VeMu_GameMaskSprite>(inactiveToo: true) == null);
    }

    [Fact]
    public void The_order_to_heave_stands_as_long_as_one_reads_it()
    {
        using var game = Session.Boot(SamplePlayer.Newcomer);
        new Pupil(game, Pupil.Way.AsTold).Until(() => Lesson.Step == VeMu_TutorialADHSSkillEvent);
        // Twenty seconds without input must neither lose the fish nor move the lesson on. The
        // heave below is what ends the step.
        game.Wait(20);
        Assert.Equal((STATE_INGAME.Fighting, VeMu_TutorialADHSSkillEvent), (Session.Match, Lesson.Step));
        game.Strike(Key.Up);
        game.Until(() => Lesson.Step != VeMu_TutorialADHSSkillEvent, seconds: 5);
    }

    [Fact]
    public void A_fish_that_jumps_late_in_the_second_lesson_still_jumps()
    {
        using var game = Session.Boot(SamplePlayer.Newcomer);
        new Pupil(game, Pupil.Way.AsTold).Until(() => Lesson.Step == VeMu_TutorialADHSNPCEvent);
        TargetFishInfo.m_bAllowFishJump = false;
        // Six turns of 5.2 seconds, about 31 in all, pass while the fish may not jump. The lesson
        // must still react when jumping is allowed again afterwards.
        for (int turn = 0; turn < 6; turn++)
        {
            game.Press(Session.ReelButton);
            game.Wait(5);
            game.Release();
            game.Wait(0.2f);
        }
        TargetFishInfo.m_bAllowFishJump = true;
        game.Until(() => Lesson.Step != VeMu_TutorialADHSNPCEvent, seconds: 20);
    }

    [Fact]
    public void The_line_comes_before_the_gauges_only_when_the_words_of_the_lesson_have_gone()
    {
        using var game = Session.Boot(SamplePlayer.Newcomer);
        HashSet<(bool Words, bool InFront)> seen = [];
        new Pupil(game, Pupil.Way.AsTold).Until(() =>
        {
            // Looks only at moments of the fight when a banner exists. Its words count as on
            // screen while their x is below 600, and the line as in front when the camera has the
            // order LineBeforeWidgets.
            if (Session.Match == STATE_INGAME.Fighting && Stage.First<SloganBanner>() is var banner && banner != null)
                seen.Add((banner._BigSloganWidget.Node.Position.X < 600, Stage.First<CameraSub>().Node.Get<Camera>().Order == InGameStateCtrl.LineBeforeWidgets));
            return Pupil.IsAtReward;
        });
        // Without this check the next one could pass simply because the line never came to the
        // front.
        Assert.Contains((false, true), seen);
        Assert.DoesNotContain((true, true), seen);
    }

    [Fact]
    public void A_weak_cast_is_refused_and_a_touch_beside_the_reel_only_draws_the_spotlight()
    {
        using var game = Session.Boot(SamplePlayer.Newcomer);
        // Taps the place where the avatar button lies and not the button itself, so that the
        // lesson's mask gets the touch.
        game.Tap(Session.MiddleOf(ViewInner_CommonTop.Instance.m_btnAvatar.Node));
        var spotlight = Stage.First<VeMu_GameMaskSprite>().m_spotlight;
        // The step of the tap was the first of its 62.
        Assert.Equal(62, MathF.Round(game.Until(() => !spotlight.VeMu_Draw_Begin) * Clock.StepsPerSecond));
        Assert.True(OpenPopups.Top == null);

        var meter = InGameUICtrl.GetCtrl_CastPower;
        game.Aim();
        game.Until(() => meter._iIdx == 4);
        game.Tap(Session.ReelButton);
        game.Wait(0.8f);
        // The refused cast leaves the lamps at 4 and the match at Ready. The meter then runs on,
        // and 5 is the least that is accepted.
        Assert.Equal((4, STATE_INGAME.Ready), (meter._iIdx, Session.Match));
        game.Until(() => meter._iIdx == 5);
        game.Tap(Session.ReelButton);
        game.Until(() => Session.Match == STATE_INGAME.Casting);
    }

    /// <summary>
    /// Leaving in the first lesson earns nothing for fish, and leaving in the second earns the 800
    /// of the first. The gift of 10,000 gold and 10 jewels comes in both cases.
    /// </summary>
    [Theory]
    [InlineData(VeMu_TutorialReadyEvent, 0)]
    [InlineData(VeMu_TutorialADHSHookingEvent, 800)]
    public void Escape_at_rest_asks_and_who_leaves_is_rewarded(VeMu_TutorialEvent step, int earned)
    {
        using var game = Session.Boot(SamplePlayer.Newcomer);
        new Pupil(game, Pupil.Way.AsTold).Until(() => Lesson.Step == step);
        game.Escape();
        game.Tap(game.Popup<ViewTiny_Common>().m_btnAquaA);
        game.Wait(1);
        Assert.Equal(step, Lesson.Step);
        game.Escape();
        game.Tap(game.Popup<ViewTiny_Common>().m_btnAquaB);
        TakeRewardAndWelcome(game, Key.Escape);
        AssertGraduated(earned);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_game_that_is_ended_at_any_step_pays_the_reward_exactly_once(bool quit)
    {
        // The moments run from within the lessons to the reward on screen. After each one the game
        // is ended and played again by a new pupil.
        Func<bool>[] moments =
        [
            () => Lesson.Step == VeMu_TutorialTaskTwoEvent,
            () => Endings.Catch.Node.Active,
            () => Lesson.Step == VeMu_TutorialADHSStartEvent,
            () => Lesson.Step == VeMu_TutorialADHSSkillEvent,
            () => UserInfo.VeMu_AngerTutOwarida,
            () => Pupil.IsAtReward,
        ];
        using var game = Session.Boot(SamplePlayer.Newcomer);
        game.MeetsSignIn = false;
        foreach (var moment in moments)
        {
            new Pupil(game, Pupil.Way.AsTold).Until(moment);
            game.Restart(quit);
            // Jewels come only with the final gift, so 0 proves that it has not been paid yet,
            // even when the reward was already showing.
            Assert.Equal(0, Player.m_nJewel);
        }
        // The popup must come back after the last restart because it had not been confirmed. Once
        // confirmed, it must stay away after another restart.
        game.Tap(game.Popup<ViewTiny_TutComplete>().m_btnSure);
        game.Restart(quit);
        game.Wait(2);
        Assert.False(OpenPopups.Top is ViewTiny_TutComplete);
        // The first lesson was passed several times, and pays little for a repeat.
        AssertGraduated(BothFish + 2 * 50);
    }

    [Fact]
    public void A_save_from_before_the_lessons_can_replay_them_and_gets_no_second_gift()
    {
        using var game = Session.Boot("rich");
        game.ClosePopups();
        var (gold, jewels) = (Player.m_nGold, Player.m_nJewel);
        game.RepeatLessons();
        new Pupil(game, Pupil.Way.OnlyTaps).Until(() => !TUI_WorldSphere.sm_bTutorial);
        // Waits for loading to begin before asking whether the game is playable, as that could
        // still be true of the scene being left.
        game.Until(() => View_Loading.Run);
        game.Until(() => Session.IsPlayable);
        game.ReturnToSpot();
        // Each of the two repeated lessons pays 50, and the jewels stay as they were. The player's
        // saved place and the place actually loaded must agree again.
        Assert.Equal((gold + 2 * 50, jewels, Player.mapIndex), (Player.m_nGold, Player.m_nJewel, ScenePlaceData.PlaceIndex));
        game.OpenBag();
    }

    [Theory]
    [InlineData(VeMu_TutorialReadyEvent)]
    [InlineData(VeMu_TutorialADHSHookingEvent)]
    public void From_the_lessons_on_the_map_the_arrow_leads_back_to_the_player_s_own_water(VeMu_TutorialEvent step)
    {
        using var game = Session.Boot("rich");
        game.ClosePopups();
        var arrow = InGameUICtrl.InGameAction.m_btnReturn;
        game.RepeatLessons();
        new Pupil(game, Pupil.Way.AsTold).Until(() => Lesson.Step == step);
        game.TapAndSettle(arrow);
        game.Tap(game.Popup<ViewTiny_Common>().m_btnAquaA);
        game.Wait(1);
        Assert.Equal(step, Lesson.Step);
        // The first answer kept the lesson at its step; this time the question is confirmed, and
        // the player returns to his own water.
        game.Tap(arrow);
        game.Tap(game.Popup<ViewTiny_Common>().m_btnAquaB);
        game.Until(() => !TUI_WorldSphere.sm_bTutorial && View_Loading.Run);
        game.Until(() => Session.IsPlayable);
        game.ReturnToSpot();
        Assert.Equal((Player.mapIndex, false), (ScenePlaceData.PlaceIndex, arrow.Node.Active));
        game.Aim();
        game.Wait(0.5f);
        // The arrow, hidden at rest, serves during a cast as well: there it takes the cast back
        // without asking.
        game.Tap(arrow);
        Assert.True(InGameUICtrl.InGameAction.IsAtRest);
    }

    [Fact]
    public void A_hidden_gauge_is_found_and_not_made_again()
    {
        using var game = Session.Boot();
        // Each pair compares the object held by the controller with the one found through
        // Instance. A second object made because the first was hidden would fail here.
        Assert.Same(InGameUICtrl.GetCtrl_Tension, SubCtrl_Tension.Instance);
        Assert.Same(InGameUICtrl.GetCtrl_CastPower, SubCtrl_CastPower.Instance);
        Assert.Same(UI_InGame.Instance.actor, UI_Actor.Instance);
    }

    [Fact]
    public void The_guide_of_the_hub_points_at_the_reel_or_at_the_place_of_the_lessons()
    {
        using var game = Session.Boot();
        game.ClosePopups();
        var guide = VeMu_LeadTutorial.Instance;
        guide.VeMu_ClickDark();
        // With no guide under way, a click on the dark must not start the spotlight.
        Assert.False(guide.Spotlight.VeMu_Draw_Begin);

        PreStart.FirstGuide = true;
        guide.PreInit();
        // Called twice on purpose: the count of three below shows that a repeat does not pile up
        // further masks.
        guide.PreInit();
        game.Tap(new Vector2(0, 390));
        Assert.Equal(3, UiRoot.Current.Node.AllBelow<VeMu_MaskSprite>().Count);
        AssertClosesOn(InGameUICtrl.GetCtrl_Main);
        var whole = UiRoot.Current.Node.AllBelow<VeMu_FirstMaskSprite>(inactiveToo: true).Single();
        // Brings the whole-screen mask back by hand. Showing it must not start the spotlight, but
        // tapping it must.
        whole.Node.Parent!.Active = true;
        game.Step(10);
        Assert.False(guide.Spotlight.VeMu_Draw_Begin);
        game.Tap(whole);
        AssertClosesOn(InGameUICtrl.GetCtrl_Main);
        guide.VeMu_Original();
        PreStart.FirstGuide = false;
        var map = game.OpenMap();
        // This flag changes the target: the spotlight now closes on the place of the lessons on
        // the map instead of on the reel.
        TUI_WorldSphere.sm_bTutorial = true;
        guide.VeMu_ClickDark();
        AssertClosesOn(map.maps[TUI_WorldSphere.LessonPlace].button);

        void AssertClosesOn(Component button)
        {
            game.Step(58);
            // The spotlight lives in world space, so it is converted to interface units before
            // being compared. It may be up to 10 units off after 58 steps.
            Assert.InRange(Vector2.Distance(UiRoot.ToUi(guide.Spotlight.m_dark.WorldPosition), Session.MiddleOf(button.Node)), 0, 10);
        }
    }

    [Fact]
    public void The_small_guides_close_only_by_their_own_buttons()
    {
        using var game = Session.Boot();
        game.ClosePopups();
        PreStart.FirstGuide = true;
        SingleView<ViewTiny_Guide>.Instance.ShowIt();
        var pages = game.Popup<ViewTiny_Guide>();
        // While FirstGuide is set, Escape leaves the pages open. Once the last page has cleared
        // the flag, the same guide closes on Escape, as checked further down.
        game.Escape();
        game.TapAndSettle(pages.m_btnIsee);
        Assert.Equal("5/5", pages.m_lblProgress.Text);
        game.TapAndSettle(pages.m_btnIsee);
        Assert.False(PreStart.FirstGuide || pages.Alive);
        SingleView<ViewTiny_Guide>.Instance.ShowIt();
        game.Popup<ViewTiny_Guide>();
        game.Escape();
        game.Until(() => OpenPopups.Top == null, seconds: 1);

        PreStart.FirstGuide = true;
        UI_Root.Run(Arrival.Greet());
        game.TapAndSettle(game.Popup<ViewTiny_TutComplete>().m_btnSure);
        Assert.False(PreStart.FirstGuide);

        var (hint, rod) = (SingleView<ViewTiny_GuideInGame>.Instance, InGameUICtrl.InGameAction.m_equipArr[0].Node);
        hint.SetGo(rod, rod);
        hint.Show();
        game.Escape();
        // Escape before this must not have closed the hint, for it is Enter that follows it into
        // the bag.
        game.Strike(Key.Enter);
        game.Popup<ViewTiny_Bag>();
        Assert.True(Player.m_bFirstShowGuideInGame);
    }

    [Fact]
    public void The_machine_logs_misuse_and_stays_where_it_is()
    {
        using var game = Session.Boot();
        game.ExpectsErrors = true;
        var (machine, first) = (new VeMu_TutorialFSMSystem(), new Idle(VeMu_TutorialIdleEvent));
        first.AddTutorialRuleAndEvent(VeMu_TutorialRule.VeMu_TutorialEndRule, VeMu_TutorialEndEvent);
        machine.AddState(first);
        // A rule the state does not know is no misuse: it logs nothing and changes nothing.
        machine.PerformTutorialRule(VeMu_TutorialRule.VeMu_TutorialReadyRule);
        Assert.Empty(game.Errors);

        Action[] misuses =
        [
            () => machine.AddState(null), () => machine.AddState(new Idle(VeMu_TutorialIdleEvent)), () => machine.PerformTutorialRule(default),
            () => machine.DeleteState(default), () => machine.DeleteState(VeMu_TutorialEndEvent),
            () => first.AddTutorialRuleAndEvent(default, VeMu_TutorialEndEvent),
            () => first.AddTutorialRuleAndEvent(VeMu_TutorialRule.VeMu_TutorialMinRule, default), () => first.DeleteTutorialRule(default),
            () => first.AddTutorialRuleAndEvent(VeMu_TutorialRule.VeMu_TutorialEndRule, VeMu_TutorialMinEvent),
            () => first.DeleteTutorialRule(VeMu_TutorialRule.VeMu_TutorialMinRule),
        ];
        Array.ForEach(misuses, misuse => misuse());
        // Ten misuses, one error each. A null state, a doubled name, default values, the Min
        // entries and a state that was never added are all refused.
        Assert.Equal(misuses.Length, game.Errors.Count);
        // The rule is known, but its target was never added to the machine. The current event
        // moves to the end while the current state object stays the first, and no error is logged.
        machine.PerformTutorialRule(VeMu_TutorialRule.VeMu_TutorialEndRule);
        Assert.Equal((VeMu_TutorialEndEvent, first), (machine.VeMu_CurrentTutorialEvent, machine.VeMu_CurrentTutorialFSM));

        // A state that was taken out can come again.
        machine.DeleteState(VeMu_TutorialIdleEvent);
        machine.AddState(new Idle(VeMu_TutorialIdleEvent));
        Assert.Equal(misuses.Length, game.Errors.Count);
    }

    /// <summary>
    /// The same kind of popup comes twice, first with the reward and then without it as the
    /// welcome, and the key closes each. The step lets the next one appear.
    /// </summary>
    static void TakeRewardAndWelcome(Session game, Key key)
    {
        foreach (bool pays in (bool[])[true, false])
        {
            Assert.Equal(pays, game.Popup<ViewTiny_TutComplete>().m_goReward.Active);
            game.Strike(key);
            game.Step();
        }
    }

    /// <summary>
    /// Expects a player who started with nothing: 10,000 gold as the gift plus what the fish
    /// earned, so 12,000 after both lessons.
    /// </summary>
    static void AssertGraduated(int earned)
    {
        Assert.Equal((MapInfo.Place1_1, 10_000 + earned, 10), (MapInfo.CurPlace.m_strID, Player.m_nGold, Player.m_nJewel));
        Assert.False(PreStart.FirstGuide || TUI_WorldSphere.sm_bTutorial || Lesson.Running != null);
    }

    sealed class Idle(VeMu_TutorialEvent name) : LessonState(name);
}
