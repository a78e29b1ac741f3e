/// <summary>The reel button and the gauges in a real fight.</summary>
public class FightHudTests
{
    static ViewInGame_MainCtrl Reel => InGameUICtrl.GetCtrl_Main;
    static SubCtrl_Tension Gauge => InGameUICtrl.GetCtrl_Tension;
    static ViewInner_InGameFighting Panel => InGameUICtrl.InGameFighting;

    /// <summary>With a fish that no test tires out, and a line that it never reaches the end of.</summary>
    static Session InAFight(string? player = "angler")
    {
        var game = Session.Boot(player);
        game.Hook();
        TargetFishInfo.m_fCurHP = TargetFishInfo.m_fHP = 5000;
        EquipInfo.m_fLineTotalLen = 5000;
        return game;
    }

    /// <summary>
    /// Fills the power gauge far beyond need, then plays on until the gauge waits for the strike.
    /// Callers that want exact tackle values set them afterwards, just before striking.
    /// </summary>
    static void Arm(Session game)
    {
        Gauge.DizzyDamage(1000);
        game.Fight(until: () => Gauge.GetDizzyState() == POWER_STATE.WaitForUnlock);
    }

    [Fact]
    public void The_reel_turns_in_the_frame_of_the_press_and_stops_in_that_of_the_release()
    {
        using var game = InAFight();
        game.Press(Session.ReelButton);
        // One frame turns the reel by 18 degrees. The press accounts for the first frame and the
        // 19 steps below for the rest: 20 * 18 = 360.
        Assert.Equal(18, Reel.GetReelRotAngle(), 3);
        Assert.True(Reel.m_goReelPressHalo.ActiveInTree && Reel.m_tmReelButton.Scale.X > 1);
        game.Step(19);
        Assert.Equal(360, Reel.GetReelTotRotAngle(), 2);

        game.Release();
        Assert.Equal((0, 0), (Reel.GetReelRotAngle(), Reel.GetReelTotRotAngle()));
    }

    /// <summary>
    /// The points in the rows already include the shares of tackle and drinks set below. GrabOK
    /// earns nothing even with those shares in place.
    /// </summary>
    [Theory]
    [InlineData(FIGHTING_MSG.OverTensionGage, 25)]
    [InlineData(FIGHTING_MSG.Reel9Combo, 30)]
    [InlineData(FIGHTING_MSG.LongRun2, 65)]
    [InlineData(FIGHTING_MSG.JustMissedOne, 15)]
    [InlineData(FIGHTING_MSG.GrabOK, 0)]
    public void A_message_pays_its_points_and_those_of_tackle_and_drinks_times_the_factor_of_the_fish(FIGHTING_MSG message, float points)
    {
        using var game = InAFight();
        (EquipInfo.GetCurEquip.m_fNormalSkillRatio, EquipInfo.GetCurEquip.m_fBreadAddRatio) = (0.05f, 10);
        FishCtrl.s_facCurr._fRageAddSpeed = 0.5f;
        Panel.Msg_Combo(message);
        // The fish's factor of 0.5 halves the points, so OverTensionGage pays 12.5. The gauge
        // counts in hundredths and reaches 0.125 within the 30 steps.
        Assert.Equal(points / 2, FightingInfo.m_fCurStunDMG, 3);

        game.Step(30);
        Assert.Equal(points / 200, Gauge.PowerValue, 4);
    }

    [Fact]
    public void A_gentle_swipe_upwards_strikes_once_and_stuns_for_two_seconds()
    {
        using var game = InAFight();
        Arm(game);
        var tackle = EquipInfo.GetCurEquip;
        (tackle.m_nRodBaseDMGNoUPG, tackle.m_fRodStunDMG, tackle.m_nReelBaseDMGNoUPG, tackle.m_fReelStunDMG) = (100, 2, 200, 4);
        float before = TargetFishInfo.m_fCurHP;
        // A jump closes the sideways prompt; the other still takes a swipe that begins on its arrow.
        InGameCoreCtrl.Instance.m_ElementCtrl_Rod.ResetJerkingVariable();
        // The swipe starts 250 above the reel button, on the arrow, and rises by 50 over ten
        // steps, which is the gentle part of the test.
        game.Press(Session.ReelButton + new Vector2(0, 250));
        game.Move(new(0, 50), steps: 10);
        game.Release();
        // The narrow range also proves that the swipe struck once: two strikes would take at least
        // 700.
        Assert.InRange(before - TargetFishInfo.m_fCurHP, 350, 360);
        Assert.True(Gauge.IsStunActive && FightingUtil.IsFishHelpless);
        // The button has been released, yet the reel turns during the stun at 0.4 of its usual
        // speed: 18 * 0.4 = 7.2 degrees a frame.
        Assert.Equal(18 * 0.4f, Reel.GetReelRotAngle(), 3);

        // Until returns the seconds it waited, so this measures what is left of the stun after the
        // swipe.
        Assert.InRange(game.Until(() => !InGameInfo.m_bUseStunOk), 1.85f, 2.05f);
        Assert.True(Gauge.IsBarLit);
        Assert.Equal(0, Gauge.PowerValue);
    }

    /// <summary>
    /// GrabOK earns no points of its own and leaves the waiting bonus of 30 alone. Reel5Combo takes
    /// its place, and the 30 are lost.
    /// </summary>
    [Theory]
    [InlineData(FIGHTING_MSG.GrabOK, 30)]
    [InlineData(FIGHTING_MSG.Reel5Combo, 0)]
    public void The_bonus_for_a_long_fight_waits_for_the_end_of_a_stun_unless_another_message_comes(FIGHTING_MSG next, float paid)
    {
        using var game = InAFight();
        game.Fight(until: () => Session.Match == STATE_INGAME.Fighting);
        Arm(game);
        (EquipInfo.GetCurEquip.m_fNormalSkillRatio, EquipInfo.GetCurEquip.m_fBreadAddRatio, FishCtrl.s_facCurr._fRageAddSpeed) = (0, 0, 1);
        game.Strike(Key.Up);
        game.Step(3);
        Panel.Msg_Combo(FIGHTING_MSG.LongRun);
        Panel.Msg_Combo(next);

        game.Until(() => !InGameInfo.m_bUseStunOk, seconds: 3);
        // The held bonus is paid after the stun has ended, so one more step is needed before it
        // can be read.
        game.Step();
        Assert.Equal(paid, FightingInfo.m_fCurStunDMG);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Only_the_arrow_of_the_prompted_side_strikes_with_or_without_space(bool spaceHeld)
    {
        using var game = InAFight();
        // No fish darts while the power skill is armed.
        FishCtrl.s_facCurr._fRageAddSpeed = 0;
        game.Fight(until: () => InGameInfo.m_bInDragTime);
        if (spaceHeld)
            Keys.Press(Key.Space);
        // The arrow against the fish's movement comes first and must do nothing. If it counted,
        // the tally of 1 below would be wrong too.
        game.Strike(TargetFishInfo.m_bMoveRight ? Key.Left : Key.Right);
        Assert.False(InGameInfo.m_bUseDargOk);

        game.Strike(TargetFishInfo.m_bMoveRight ? Key.Right : Key.Left);
        Assert.True(InGameInfo.m_bUseDargOk);
        // Striking must leave the reel as it was: still held if Space is down, still free if it is
        // not.
        Assert.Equal((1, spaceHeld), (RenwuSystemManager.UseDragging_Count, Reel.m_bReelBtnDn));
    }

    /// <summary>
    /// The result does not simply follow the start: from 13 the fish ends at 9, but from 12 it ends
    /// at 10. The last row, with a very long run, stops at 4.5 and not at zero or beyond.
    /// </summary>
    [Theory]
    [InlineData(20, 15, 11)]
    [InlineData(20, 12, 10)]
    [InlineData(20, 13, 9)]
    [InlineData(1000, 150, 4.5f)]
    public void The_drag_strike_pulls_the_fish_nearer_but_never_past_the_boat(float run, float from, float to)
    {
        using var game = InAFight();
        (TargetFishInfo.m_fRunAwayDist, TargetFishInfo.m_fVirDist, EquipInfo.m_fPower) = (run, from, 3);
        var tackle = EquipInfo.GetCurEquip;
        (tackle.m_nRodBaseDMGNoUPG, tackle.m_fRodDragDMG, tackle.m_nReelBaseDMGNoUPG, tackle.m_fReelDragDMG) = (100, 2, 200, 4);
        // One call does both things: it moves the fish nearer and takes its health. The loss is
        // 380 in all four rows, whatever the distance.
        Reel.DecreaseFishHealth();

        Assert.Equal(to, TargetFishInfo.m_fVirDist, 3);
        Assert.Equal(5000 - 380, TargetFishInfo.m_fCurHP, 2);
    }

    [Fact]
    public void A_tight_line_is_seen_and_heard_before_it_snaps()
    {
        using var game = InAFight();
        int creaks = 0;
        void Listen(SoundClip clip) => creaks += clip.Name.Contains("warning") ? 1 : 0;
        // The event is static and outlives the session, so the listener is taken off again once
        // the tension has been reached.
        SoundSource.Started += Listen;
        game.Press(Session.ReelButton);
        game.Until(() => EquipInfo.m_fCurTensRate > 0.95f);
        SoundSource.Started -= Listen;
        Assert.True(creaks > 0 && Panel.tensionCaution.m_sprScreen.Alpha > 0.3f && Panel.tensionCaution.m_sprScreen.Node.ActiveInTree);

        // The button is still held from above, which is what drives the tension from the warning
        // on to the break.
        game.Until(() => Session.Match == STATE_INGAME.LineBreaking);
        Assert.InRange(game.Until(() => !Panel.Running), 0.88f, 0.95f);
    }

    /// <summary>
    /// With 0 frames the hint is obeyed as soon as it appears, while it is still locked; with 60
    /// the player reacts later. Both must close it within 0.3 seconds.
    /// </summary>
    [Theory]
    [InlineData(0)]
    [InlineData(60)]
    public void The_hints_close_when_they_are_obeyed_also_if_that_was_during_their_lock(int framesToReact)
    {
        using var game = InAFight(player: null);
        game.Until(() => ProtectPlayer3.IsShown);
        game.Step(framesToReact);
        // The first hint, on the left, is answered by pressing the reel, the second, on the right,
        // by letting go. The order matters, as the release needs the earlier press.
        Assert.Equal(LeftOrRight.Left, ProtectPlayer3.Instance.m_leftOrRight);
        game.Press(Session.ReelButton);
        game.Until(() => Session.Match == STATE_INGAME.Fighting, seconds: 0.3f);
        Assert.InRange(EquipInfo.m_fCurTensCalc / EquipInfo.m_fTensCount, 0.28f, 0.33f);

        game.Until(() => ProtectPlayer3.IsShown);
        game.Step(framesToReact);
        Assert.Equal(LeftOrRight.Right, ProtectPlayer3.Instance.m_leftOrRight);
        game.Release();
        game.Until(() => Session.Match == STATE_INGAME.Fighting, seconds: 0.3f);
        game.Wait(0.3f);
        Assert.Equal(STATE_INGAME.Fighting, Session.Match);
    }

    [Fact]
    public void Who_gives_up_while_the_hint_shows_is_not_held_by_it()
    {
        using var game = InAFight(player: null);
        game.Until(() => ProtectPlayer3.IsShown);
        game.Escape();
        game.Tap(game.Popup<ViewTiny_GamePause>().m_btnStop);
        // The hint must be gone as soon as giving up is chosen, before the question is confirmed.
        Assert.False(ProtectPlayer3.IsShown);
        game.Tap(game.Popup<ViewTiny_Common>().m_btnAquaB);
        game.Until(() => InGameUICtrl.GetCtrl_Fail.Running);
    }

    [Fact]
    public void The_pause_holds_the_fight_until_the_player_goes_on_or_gives_up_and_a_retry_counts_down()
    {
        using var game = InAFight();
        game.Escape();
        game.Step();
        // The distance is read after the pause has taken hold. Two seconds with Space struck must
        // then change neither it nor the reel.
        float distance = TargetFishInfo.m_fVirDist;
        game.Strike(Key.Space);
        game.Wait(2);
        Assert.Equal((distance, false), (TargetFishInfo.m_fVirDist, Reel.m_bReelOnPress));
        game.Tap(Stage.First<ViewTiny_GamePause>().m_btnContinue);
        game.Wait(0.3f);
        Assert.True(Clock.Scale == 1 && OpenPopups.Top == null);

        game.Escape();
        game.Tap(Stage.First<ViewTiny_GamePause>().m_btnStop);
        game.Tap(ViewTiny_Common.Instance.m_btnAquaA);
        // Refusing to give up leads back to the pause and not into the fight, so the clock must
        // still stand at 0 after more than a second. Wait goes on regardless of that scale.
        game.Wait(1.1f);
        Assert.True(Clock.Scale == 0 && OpenPopups.Top is ViewTiny_GamePause);
        game.Tap(Stage.First<ViewTiny_GamePause>().m_btnStop);
        game.Tap(ViewTiny_Common.Instance.m_btnAquaB);
        Assert.Equal((STATE_INGAME.LineBreaking, 1), (Session.Match, Clock.Scale));

        game.Until(() => InGameUICtrl.GetCtrl_Fail.Node.Active);
        game.Wait(2);
        game.Tap(InGameUICtrl.GetCtrl_Fail.m_btnAgain);
        game.Until(() => Session.Match == STATE_INGAME.Retry);
        // The countdown runs from Retry to Braking, and the reel must answer again right after it.
        Assert.InRange(game.Until(() => Session.Match == STATE_INGAME.Braking), 4, 4.2f);
        game.Press(Session.ReelButton);
        Assert.True(Reel.GetReelRotAngle() > 0);
    }

    [Fact]
    public void Pumping_the_reel_leaves_no_garbage()
    {
        using var game = InAFight();
        game.Fight(until: () => Session.Match == STATE_INGAME.Fighting);
        int dirtyFrames = 0;
        for (int frame = 0; frame < 600; frame++)
        {
            // Space is held for 20 frames and free for 10, so both edges of the press come up 20
            // times in the 600 frames.
            if (frame % 30 == 0)
                Keys.Press(Key.Space);
            else if (frame % 30 == 20)
                Keys.Release(Key.Space);
            (EquipInfo.m_fCurTensCalc, TargetFishInfo.m_fVirDist) = (EquipInfo.m_fTensCount / 2, 40 + frame * 0.1f);
            // Allocation is read just around the step, so the key calls and the resetting of
            // tension and distance stay out of the count. Those two are set anew each frame to
            // hold the line at half its limit while the distance still climbs from 40 to 99.9.
            long before = GC.GetAllocatedBytesForCurrentThread();
            Stage.StepUnseen();
            dirtyFrames += GC.GetAllocatedBytesForCurrentThread() > before ? 1 : 0;
        }
        // Had the fight ended midway, the frames counted would have belonged to another state and
        // proved nothing.
        Assert.Equal(STATE_INGAME.Fighting, Session.Match);
        // A label that shows its first words makes room for them.
        Assert.InRange(dirtyFrames, 0, 10);
    }
}
