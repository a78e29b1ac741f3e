/// <summary>Whole casts in the real game, played through the pointer.</summary>
public class CastTests
{
    static ViewInner_InGameAction Spot => ViewInner_InGameAction.Instance;
    static ViewInGame_Success Catch => UI_InGame.Instance.m_success;
    static ViewInGame_FailV2 Loss => UI_InGame.Instance.m_fail;
    /// <summary>
    /// Both halves count: an open pause view over a running clock, or a stopped clock without the
    /// view, is not a pause.
    /// </summary>
    static bool IsPaused => SingleView<ViewTiny_GamePause>.IsLifeOn(needRunning: false) && Clock.Scale == 0;

    static Session AtFirstPlace() => Session.Boot("rich", place: MapInfo.Place1_1);

    [Fact]
    public void A_cast_goes_through_every_state_to_a_sold_fish_and_back_to_the_spot()
    {
        using var game = AtFirstPlace();
        var (gold, casts, catches) = (Player.m_nGold, UserInfo.PlayData.m_nCastingCnt, UserInfo.PlayData.m_nCatchCnt);
        var camera = InGameCoreCtrl.Instance.m_CamMain;
        // Starts with the state at hand, which supplies the leading Ready and keeps states[^1]
        // below from reading an empty list.
        List<STATE_INGAME> states = [Session.Match];
        HashSet<MAIN_CAM_STATE> looks = [];
        // Samples the match at each Begun event and appends a state only when it differs from the
        // last one, so the list holds transitions in order, however long each state lasts. The
        // camera states go into a set, as only their occurrence matters.
        Stage.Begun += () =>
        {
            looks.Add(camera.m_eMainCamState);
            if (Session.Match != states[^1])
                states.Add(Session.Match);
        };

        game.Hook("Fish_01_01_01");
        game.Fight();
        game.TakeCatch();

        Assert.Equal(
            [STATE_INGAME.Ready, STATE_INGAME.Casting, STATE_INGAME.Waiting, STATE_INGAME.Loading, STATE_INGAME.Hooking,
             STATE_INGAME.Braking, STATE_INGAME.Fighting, STATE_INGAME.Landing, STATE_INGAME.Ready], states);
        Assert.Superset(new HashSet<MAIN_CAM_STATE> { MAIN_CAM_STATE.CastLookDown, MAIN_CAM_STATE.Waiting, MAIN_CAM_STATE.FishChase,
            MAIN_CAM_STATE.Landing }, looks);
        Assert.Equal(SceneEnvConfig.vMainCamInitRot.X, camera.Node.Angles.X, 0.01f);
        Assert.Equal((casts + 1, catches + 1), (UserInfo.PlayData.m_nCastingCnt, UserInfo.PlayData.m_nCatchCnt));
        // Read while the landed fish is still the current one. The gold is compared only after the
        // restart, so the sale has to outlast it.
        int price = TargetFishInfo.m_nFishGold;
        game.Restart(quit: false);
        Assert.Equal(gold + price, Player.m_nGold);
    }

    [Theory]
    [InlineData("rich", MapInfo.Place1_3)]
    [InlineData("angler", null)]
    [InlineData("master", null)]
    [InlineData(null, null)]
    public void Cast_follows_cast_whatever_comes_of_them(string? player, string? place)
    {
        using var game = Session.Boot(player, place: place);
        Player.m_nBagSlot = UserInfo.SlotSizeMax;
        int landed = 0;
        for (int cast = 0; cast < 8; cast++)
        {
            game.Hook(aimSeconds: 0.15f * (cast + 1));
            game.Fight();
            // Fight may end in a landing or a loss. Each has its own way back, and both have to
            // leave the game ready for the next Hook.
            if (Session.Match == STATE_INGAME.Landing)
            {
                landed++;
                game.TakeCatch();
            }
            else
                game.GiveUp();
        }

        Assert.True(landed > 0);
        Assert.Equal(1, Clock.Scale);
        Assert.Empty(game.Warnings);
    }

    [Fact]
    public void Holding_on_snaps_the_line_and_a_retry_hooks_the_same_fish_rested()
    {
        using var game = AtFirstPlace();
        game.Hook("Fish_01_01_01");
        var fish = TargetFishInfo.CurFishData;
        // With 5000 of strength the fish outlasts the line. Maximum and current value are set
        // together, so that the check after the retry, current equal to maximum, shows that
        // strength lost in the fight has come back.
        TargetFishInfo.m_fHP = TargetFishInfo.m_fCurHP = 5000;
        game.Fight(low: 2, high: 2);
        Assert.Equal((STATE_INGAME.LineBreaking, LineBreak.PullHigh), (Session.Match, TargetFishInfo.m_lastLineBreakWhy));

        game.Until(() => Loss.Node.Active);
        game.Wait(20);
        game.Tap(Loss.m_btnAgain);
        game.Until(() => Session.Match == STATE_INGAME.Retry, seconds: 2);
        Assert.Equal((TargetFishInfo.m_fHP, LineBreak.None), (TargetFishInfo.m_fCurHP, TargetFishInfo.m_lastLineBreakWhy));
        game.Until(() => Session.Match == STATE_INGAME.Braking, seconds: 8);
        Assert.Same(fish, TargetFishInfo.CurFishData);

        game.Fight(low: -1);
        Assert.Contains(TargetFishInfo.m_lastLineBreakWhy, new[] { LineBreak.PullLow, LineBreak.BeyondLineLen });
        game.GiveUp();
    }

    /// <summary>
    /// The rows sit on the edges of the rules. A tension rate of 0.029 is slack and 0.03 is not;
    /// 0.13 s of strain holds and 0.14 s snaps. Power does not help a slack line, as the first row
    /// shows, but in the fourth it excuses both 0.14 s of strain and a fish 1 beyond the line's
    /// length, which costs the line in the fifth.
    /// </summary>
    [Theory]
    [InlineData(0.029f, 0, 0, true, LineBreak.PullLow)]
    [InlineData(0.03f, 0.13f, 0, false, LineBreak.None)]
    [InlineData(1, 0.14f, 0, false, LineBreak.PullHigh)]
    [InlineData(1, 0.14f, 1, true, LineBreak.None)]
    [InlineData(0.5f, 0, 1, false, LineBreak.BeyondLineLen)]
    public void The_line_is_lost_when_slack_strained_or_too_short(float tension, float strainedFor, float beyondLine, bool powered, LineBreak why)
    {
        using var game = AtFirstPlace();
        game.Hook();
        game.Fight(until: () => Session.Match == STATE_INGAME.Fighting);
        (EquipInfo.m_fCurTensRate, EquipInfo.m_fOverTensTime) = (tension, strainedFor);
        // These values are set after the last step and judged by a direct call, so no frame can
        // overwrite them in between.
        TargetFishInfo.m_fVirDist = EquipInfo.m_fLineTotalLen + beyondLine;
        InGameUICtrl.GetCtrl_Tension.SetDizzyState(powered ? POWER_STATE.Enable : POWER_STATE.Idle);

        Assert.Equal(why != LineBreak.None, InGameStateCtrl.Instance.CheckFightingFail());
        Assert.Equal(why, TargetFishInfo.m_lastLineBreakWhy);
    }

    [Theory]
    [InlineData(false, LineBreak.PullHigh)]
    [InlineData(true, LineBreak.None)]
    public void A_line_that_snaps_in_the_first_run_tells_the_statistics_why_but_not_in_a_challenge(bool challenge, LineBreak why)
    {
        using var game = AtFirstPlace();
        game.Hook();
        game.Until(() => Session.Match == STATE_INGAME.Braking);
        TUI_WorldSphere.sm_bChallenge = challenge;
        game.Until(() =>
        {
            // The condition itself does the work: at each evaluation it puts the tension back to
            // twice m_fTensCount, so that nothing the game does in a step can ease the line before
            // it snaps.
            EquipInfo.m_fCurTensCalc = EquipInfo.m_fTensCount * 2;
            return Session.Match != STATE_INGAME.Braking;
        });
        Assert.Equal((STATE_INGAME.LineBreaking, why), (Session.Match, TargetFishInfo.m_lastLineBreakWhy));
    }

    /// <summary>
    /// The counter holds the casts made before this one: with 2 this is the third cast, still
    /// protected, and with 3 it is the fourth, which can be lost.
    /// </summary>
    [Theory]
    [InlineData(2, STATE_INGAME.LineBreakingNoti)]
    [InlineData(3, STATE_INGAME.LineBreaking)]
    public void The_first_three_casts_bring_a_hint_in_place_of_a_loss(int castsBefore, STATE_INGAME expected)
    {
        using var game = Session.Boot();
        UserInfo.PlayData.m_nCastingCnt = castsBefore;
        game.Hook();
        Assert.Equal(expected == STATE_INGAME.LineBreakingNoti, Spot.m_goProtect3Mark.Active);

        // Goes by the order of the enum: both line-breaking states have to rank after Fighting for
        // this wait to end with them. Nobody plays the reel meanwhile.
        game.Until(() => Session.Match > STATE_INGAME.Fighting);
        Assert.Equal(expected, Session.Match);
    }

    [Fact]
    public void Escape_takes_back_an_aimed_cast_pauses_a_fight_and_asks_only_at_the_spot()
    {
        using var game = AtFirstPlace();
        game.Aim();
        game.Escape();
        Assert.True(Spot.IsAtRest && OpenPopups.Top == null);

        game.Hook();
        game.Escape();
        Assert.True(IsPaused);
        // Wait goes on counting while Clock.Scale is 0, so the pause is held for a good while
        // before the second Escape ends it.
        game.Wait(20);
        game.Escape();
        game.Until(() => OpenPopups.Top == null && Clock.Scale == 1, seconds: 2);

        game.Fight();
        game.Until(() => Catch.Node.Active);
        game.Wait(3);
        game.Escape();
        Assert.True(OpenPopups.Top == null);

        game.TakeCatch();
        game.Escape();
        game.Wait(1);
        Assert.True(ViewTiny_Common.Instance.m_goFarewell.Active);
    }

    [Fact]
    public void Losing_the_window_pauses_a_fight_and_nothing_else()
    {
        using var game = AtFirstPlace();
        Stage.Focus(false);
        game.Wait(1);
        Assert.False(IsPaused);

        Stage.Focus(true);
        game.Hook();
        Stage.Focus(false);
        Stage.Pause(true);
        // One step lets the pause take hold before the values are noted; after that they have to
        // stay exactly equal for 30 s.
        game.Step();
        var fight = (Session.Match, EquipInfo.m_fCurTensRate, TargetFishInfo.m_fVirDist);
        game.Wait(30);
        Assert.True(IsPaused);
        Assert.Equal(fight, (Session.Match, EquipInfo.m_fCurTensRate, TargetFishInfo.m_fVirDist));
    }

    [Fact]
    public void Who_looks_away_before_the_bite_finds_the_fight_paused()
    {
        using var game = AtFirstPlace();
        game.ThrowAfter(1);
        // The focus goes before there is a fight to pause, so its loss has to be remembered until
        // the bite. No second Focus(false) is sent.
        Stage.Focus(false);
        game.Wait(60);
        Assert.True(IsPaused);

        game.Tap(Stage.First<ViewTiny_GamePause>().m_btnStop);
        // The tap itself has ended the absence; the test sends no Focus(true).
        Assert.False(Stage.IsUnattended);
        game.Tap(ViewTiny_Common.Instance.m_btnAquaB);
        game.Until(() => Loss.Node.Active);
        game.Wait(2);
        game.Tap(Loss.m_btnAgain);
        game.Until(() => Session.Match == STATE_INGAME.Retry);
        Stage.Focus(false);
        game.Wait(60);
        Assert.True(IsPaused);
    }

    [Fact]
    public void A_match_that_stands_still_is_reported_and_can_be_played_again()
    {
        using var game = AtFirstPlace();
        game.ExpectsErrors = true;
        game.Aim();
        // Casting waits for the camera, so a camera that is switched off holds the match in that
        // state until the game gives up.
        InGameCoreCtrl.Instance.m_CamMain.Enabled = false;
        game.Tap(Session.ReelButton);
        game.Until(() => Session.Match == STATE_INGAME.Casting);

        // Until returns the seconds it took, which puts the limit for a cast that stands still at
        // 15 s.
        Assert.InRange(game.Until(() => Session.Match == STATE_INGAME.Ready), 15, 15.1f);
        Assert.Contains("Casting", Assert.Single(game.Errors));
        InGameCoreCtrl.Instance.m_CamMain.Enabled = true;
        game.Hook();
        Assert.Single(game.Errors);
    }

    [Fact]
    public void A_fish_without_a_model_comes_in_the_shape_of_the_plainest()
    {
        using var game = AtFirstPlace();
        var row = new Json.Value("""{"t2":"Ghost","t6":1,"t14":"nowhere","t15":1,"t30":1,"t50":0.3,"t57":1,"t58":1}""");
        GameData.m_dicFish["Ghost"] = new FishData(row);
        game.Hook("Ghost");
        Assert.Equal("Ghost", TargetFishInfo.CurFishData.m_strID);
        Assert.True(InGameCoreCtrl.Instance.m_goFish.GetBelow<MeshRenderer>() != null);
        Assert.Contains("nowhere", Assert.Single(game.Warnings));
    }

    [Fact]
    public void Without_any_model_the_cast_ends_and_the_next_one_can_be_thrown()
    {
        using var game = AtFirstPlace();
        game.ExpectsErrors = true;
        var plain = GameData.GetFish("Fish_01_01_01")!;
        // The fish whose shape stands in for others loses its own model too, so that there is
        // nothing left to fall back on.
        GameData.m_dicFish[plain.m_strID] = new FishData(new Json.Value("""{"t2":"Fish_01_01_01","t6":1,"t14":"nowhere","t15":1,"t30":1,"t50":0.3,"t57":1,"t58":1}"""));
        game.ThrowAfter(1);
        game.Until(() => Session.Match == STATE_INGAME.Waiting);
        // By now the fish of this cast has been chosen, so the choice is overwritten before
        // Loading asks for the model.
        UserInfo.m_lastFishRes!.m_strFishID = plain.m_strID;
        game.Until(() => Session.Match == STATE_INGAME.Ready, seconds: 5);
        GameData.m_dicFish[plain.m_strID] = plain;
        game.Hook();
    }

    [Fact]
    public void A_fish_that_arrives_when_the_cast_is_over_leaves_nothing_behind()
    {
        using var game = AtFirstPlace();
        game.Aim();
        game.Tap(Session.ReelButton);
        game.Until(() => Session.Match == STATE_INGAME.Loading);
        // Ends the cast while the model is still being loaded; when it arrives later there must be
        // no fish left in the scene.
        InGameStateCtrl.SETCurrent = STATE_INGAME.Ready;
        game.Wait(1);
        Assert.Equal((STATE_INGAME.Ready, true), (Session.Match, InGameCoreCtrl.Instance.m_goFish == null));
        game.Hook();
    }

    [Fact]
    public void A_stun_shakes_on_after_a_pause_and_the_zoom_on_a_fish_can_be_ended()
    {
        using var game = AtFirstPlace();
        game.Hook("Fish_01_01_06");
        game.Tame();
        var camera = InGameCoreCtrl.Instance.m_CamMain;
        InGameInfo.m_bUseStunOk = true;
        // Called directly, without a pause before it: with the stun flag set, Resume alone has to
        // start the shake again, seen as a sideways offset.
        InGameCoreCtrl.Instance.Resume();
        game.Step(2);
        Assert.NotEqual(0, camera.Node.Position.X);

        camera.PlayCamToOut();
        game.Wait(1);
        Assert.InRange(camera.m_MainCamera.FieldOfView, 37, 42);
        camera.SetDelayAct(false);
        camera.SetZoomIn(false);
        game.Wait(1);
        Assert.InRange(camera.m_MainCamera.FieldOfView, 45, 50);
    }

    [Fact]
    public void A_landing_that_is_over_leads_back_to_the_spot()
    {
        using var game = AtFirstPlace();
        game.Aim();
        // PostLanding is entered straight from an aimed cast, with no fish behind it, and one step
        // has to be enough to leave it.
        InGameStateCtrl.SETCurrent = STATE_INGAME.PostLanding;
        game.Step();
        Assert.Equal(STATE_INGAME.Ready, Session.Match);
    }

    [Fact]
    public void Standing_at_the_spot_makes_no_garbage()
    {
        using var game = AtFirstPlace();
        // Lets the arrival and all first-time work finish, since only the steady state has to be
        // free of allocations.
        game.Wait(3);
        long before = GC.GetAllocatedBytesForCurrentThread();
        game.Step(600);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }
}
