/// <summary>What a match lets others do to its parts: hold them, move them, dress them.</summary>
public class MatchControlTests : IDisposable
{
    readonly Session game = Session.Boot("angler");

    /// <summary>
    /// These properties look up the current object at each use, so none of them keeps a part of an
    /// earlier session.
    /// </summary>
    static InGameCoreCtrl Core => InGameCoreCtrl.Instance;
    static ViewInGame_MainCtrl Reel => InGameUICtrl.GetCtrl_Main;
    static ViewInner_InGameFighting Gauges => ViewInner_InGameFighting.Instance;
    static RodCtrl Rod => Core.m_ElementCtrl_Rod;
    static LineCtrl Line => Core.m_ElementCtrl_Line;

    public void Dispose() => game.Dispose();

    void HookAFish() => game.Hook("Fish_01_01_06");

    [Fact]
    public void Rod_line_and_badge_go_on_where_they_were_held()
    {
        HookAFish();
        // Copies the values, not the objects, so the tuple still holds the old state after
        // everything has been paused and changed.
        var before = (Rod.m_eRodState, Line.m_eLineState, TargetFishInfo.m_fCurHP, TargetFishInfo.m_fVirDist);
        Rod.Suspend();
        Line.Pause();
        Gauges.hpBar.Pause();
        Assert.Equal((ROD_STATE.Nil, LINE_STATE.InvalidState), (Rod.m_eRodState, Line.m_eLineState));
        // Overwrites both numbers while the parts are held. Going on must bring back the values
        // from the moment of the pause, and not carry on from 1.
        TargetFishInfo.m_fCurHP = TargetFishInfo.m_fVirDist = 1;
        Rod.Continue();
        Line.Resume();
        Gauges.hpBar.Continue();
        Assert.Equal(before, (Rod.m_eRodState, Line.m_eLineState, TargetFishInfo.m_fCurHP, TargetFishInfo.m_fVirDist));

        foreach (var state in (FISHINFO_STATE[])[FISHINFO_STATE.Out, FISHINFO_STATE.In])
        {
            Gauges.hpBar.JudgeState_Info1(state);
            Assert.Equal(state == FISHINFO_STATE.In, Gauges.hpBar.m_goBody.Active);
        }
        Rod.SetRodState(ROD_STATE.Landing);
        game.Step();
        // Landing lasts a single step here, after which the rod is waiting again.
        Assert.Equal(ROD_STATE.Waiting, Rod.m_eRodState);
    }

    [Fact]
    public void Helping_hands_stop_short_of_ending_the_fight()
    {
        HookAFish();
        // Calls the helpers as often as 20 s of play would, without stepping the game, so nothing
        // but these two changes the numbers.
        for (int step = 0; step < 20 * Clock.StepsPerSecond; step++)
        {
            FightingUtil.UpdateHp();
            FightingUtil.SetTutReelVirDist(50);
        }
        // The help ends at 14 per cent of the hit points, 140 of 1000, and at a distance of 10.4,
        // so the player has to finish the fight.
        Assert.Equal((TargetFishInfo.m_fHP * 0.14f, 10.4f), (TargetFishInfo.m_fCurHP, TargetFishInfo.m_fVirDist));
        TargetFishInfo.m_fVirDist = 9999;
        FightingUtil.UpdateTutLimitDist();
        // A fish far beyond the end of the line is brought back to within 5 units of it, and never
        // past it.
        Assert.InRange(EquipInfo.m_fLineTotalLen - TargetFishInfo.m_fVirDist, 0, 5);
    }

    [Fact]
    public void A_hard_entry_lights_the_power_zone_but_earns_no_praise()
    {
        HookAFish();
        EquipInfo.m_fCurTensCalc = EquipInfo.m_fTensCount * 0.99f;
        // Pretends that the tension rose by the whole limit in one frame, which is too abrupt for
        // praise although the zone is entered and flashes.
        FightingInfo.m_fTensionFrameAdd = EquipInfo.m_fTensCount;
        FightingUtil.UpdatePull(0);
        Assert.Equal((true, false), (Gauges.tensionEffect.m_animFlash.Playing, FightingInfo.m_bAvoidBreakLine));
    }

    [Fact]
    public void The_power_bar_sinks_with_its_charge_and_a_skill_on_hold_goes_off_by_itself()
    {
        HookAFish();
        Session.Fish.IsPauseForBeginner = true;
        FishCtrl.s_facCurr._fRageAddSpeed = 1;
        var gauge = Gauges.tension;
        // The bar fills at 75 a second and sinks at 25: 60 takes 0.8 s, and the loss of 30 takes
        // 1.2 s and leaves 30.
        foreach (var (charge, seconds, shown) in new[] { (60, 60 / 75f, 60), (-30, 30 / 25f, 30) })
        {
            gauge.DizzyDamage(charge);
            // The gauge needs to leave Idle first; otherwise the wait for Idle would be over at
            // once.
            game.Step(2);
            Assert.InRange(game.Until(() => gauge.GetDizzyState() == POWER_STATE.Idle), seconds - 0.05f, seconds + 0.05f);
            Assert.Equal((shown, shown / 100f), (FightingInfo.m_fPreStunDMG, gauge.PowerValue));
        }
        gauge.SetDizzyState(POWER_STATE.WaitForFire);
        // Nobody fires the skill, so after 3 s on hold it has to start on its own.
        Assert.InRange(game.Until(() => gauge.IsStunActive), 3, 3.1f);
    }

    [Fact]
    public void Prompts_and_clips_can_be_stopped()
    {
        HookAFish();
        var effects = InGameUICtrl.GetCtrl_SomeEffect;
        UI_AnyCommand.Instance.PlayAnimation(effects.m_popupX_FishStrike);
        effects.Action_SkillPowerOpen();
        effects.Action_SkillDragOpen(isLeft: true);
        // The newer prompts have pushed the strike prompt aside, and only the drag prompt for the
        // chosen side is checked as showing.
        Assert.Equal((false, true), (effects.m_popupX_FishStrike.Active, effects.m_popup2X_SkillDragLeft.Active));
        effects.Action_SkillLose();
        effects.Action_SkillDragOK();
        UI_AnyCommand.StopAnimation(effects.m_popup_SkillDrag_Use);
        Assert.DoesNotContain([effects.m_popup_SkillPower_Can, effects.m_popup2X_SkillDragLeft, effects.m_popup_SkillDrag_Use], prompt => prompt.Active);

        // Announces the error that the missing clip is about to log. The prompt must then be
        // hidden and its callback left uncalled, since nothing was played.
        game.ExpectsErrors = true;
        bool calledBack = false;
        UI_AnyCommand.Instance.PlayAnimation(effects.m_popup_SkillDrag_Use, "a clip that it lacks", () => calledBack = true);
        game.Wait(1);
        Assert.Equal((false, false, 1), (calledBack, effects.m_popup_SkillDrag_Use.Active, game.Errors.Count));

        game.Fight(until: () => Session.Fish.IsAnimated);
        Assert.True(Session.Fish.IsAnimated);
        Session.Fish.StopAnimation();
        Assert.False(Session.Fish.IsAnimated);
    }

    [Fact]
    public void A_blow_comes_as_a_volley_of_equal_numbers()
    {
        HookAFish();
        Session.Fish.IsPauseForBeginner = true;
        Gauges.hpBar.m_damageFloat.DamageMulti(2331, 3);
        game.Wait(1.8f);
        // 2331 split in three is 777 each. By now the numbers have run their course, so their
        // labels are found in the list of free ones.
        Assert.Equal(3, Gauges.hpBar.m_damageFloat.listFree.Count(label => label.Text.Contains("777")));
    }

    [Fact]
    public void The_line_takes_another_colour_and_gives_it_back()
    {
        var (own, red) = (Line.colour, new Colour(1, 0, 0));
        Line.ChangeLineColor(true, red);
        // Index 0 has the new colour itself and index 5 a yellow, so the twinkling has to follow
        // the line's colour.
        Assert.Equal((red, new Colour(1, 1, 0)), (TwinkleObject.GetLineColor(0), TwinkleObject.GetLineColor(5)));
        Line.ChangeLineColor(false, red);
        Line.RenderGuideLine(false);
        // Turning the change off brings back the line's own colour and disregards the one passed
        // in.
        Assert.Equal((own, false), (Line.colour, Line.m_bRenderGuideLine));
    }

    [Fact]
    public void A_lure_that_takes_the_place_of_another_ends_it()
    {
        var first = Core.m_ElementCtrl_Lure;
        first.SetLurePosition(new(1, 2, 3));
        first.SetUnderWaterPosition();
        // Sinking the lure sets only its height, to -0.3, and keeps its place on the water.
        Assert.True(MathUtil.IsVector3ValueEqual(new(1, -0.3f, 3), first.GetPosition()));
        GameElementCtrl.Instance.SetOnce(new Node("spare").Add<LureCtrl>());
        // The old lure is gone only after a step. The variable still holds a reference then, but a
        // destroyed component compares equal to null.
        game.Step();
        Assert.True(first == null);
    }

    [Theory]
    [InlineData(0, -0.588f, -0.809f, 56, 0)]
    [InlineData(0, -1, 0.2f, 41.8f, 0)]
    [InlineData(-1, 0, -1, 74.8f, 6.6f)]
    public void The_rod_at_rest_follows_the_tilt_within_limits(float x, float y, float z, float pitch, float roll)
    {
        Device.Tilt = new(x, y, z);
        game.Wait(3);
        // Compares whole rotations by the angle between them, so it does not matter how a turn is
        // split into pitch, yaw and roll. The three seconds let the rod settle.
        Assert.InRange(Turn.Between(Rod.Node.Rotation, Turn.Of(pitch, 0, roll)), 0, 1.5f);
    }

    [Fact]
    public void A_locked_reel_takes_no_press_and_an_idle_one_greys_out()
    {
        game.ClosePopups();
        // With the lock on, the tap must not start a cast, so the reel is still ready a second
        // later.
        InGameData.bInputLock = true;
        game.Tap(Session.ReelButton);
        game.Wait(1);
        Assert.Equal(REEL_STATE.ReadyToCast, Reel.m_eReelState);

        Reel.SetState(REEL_STATE.Inactive);
        game.Wait(1.4f);
        // The icon keeps its full strength for at least 1.4 s and is dimmed to 0.35 by the time
        // the state falls back to Nil.
        Assert.Equal(1, Reel.m_sprReelIcon.Alpha);
        game.Until(() => Reel.m_eReelState == REEL_STATE.Nil);
        Assert.Equal(0.35f, Reel.m_sprReelIcon.Alpha);

        var sound = UI_Root.Run(ViewInGame_MainCtrl.WaitForNextSound(0.5f));
        Assert.InRange(game.Until(() => sound.Done), 0.45f, 0.6f);
    }

    [Fact]
    public void A_reel_that_is_taken_away_lets_go_and_works_again_when_it_is_back()
    {
        HookAFish();
        // Leaves the button pressed on purpose: hiding it must also release it, as no release can
        // come from a button that is gone.
        Reel.OnReelPress(null, true);
        Reel.HideReelButtonInTutorial();
        Assert.False(Reel.m_bReelOnPress || Reel.m_tmReelButton.ActiveInTree);
        Reel.ActiveReelButtonInTutorial();
        // Longer than any fish's first run, so that the fight is not left to chance.
        EquipInfo.m_fLineTotalLen = FishDefData.fRunAwayMaxDist;
        game.Fight();
        Assert.Equal(STATE_INGAME.Landing, Session.Match);
    }

    [Fact]
    public void The_spot_folds_its_tray_and_names_its_tackle()
    {
        var spot = ViewInner_InGameAction.Instance;
        // Hiding twice shows that a second call leaves the tray folded instead of moving it again.
        // Only the open tray rests at X = 0.
        foreach (var (slide, shown) in new (Action, bool)[] { (spot.HideBarEquip, false), (spot.HideBarEquip, false), (spot.ShowBarEquip, true) })
        {
            slide();
            game.Wait(1);
            Assert.Equal(shown, spot.m_tmBarEquip.Position.X == 0);
        }
        // The same click opens and closes, so two of them in a row lead back to the closed state.
        spot._ShowFunctionClick();
        Assert.Equal(ViewInner_InGameAction.FunctionType.Open, spot.eFunctionType);
        spot._ShowFunctionClick();
        Assert.Equal(ViewInner_InGameAction.FunctionType.Close, spot.eFunctionType);
        Assert.Equal([PropType.PT_Rod, PropType.PT_Line], ViewInner_InGameAction._GetEquipId().Select(PropCommon.TryType));
    }
}
