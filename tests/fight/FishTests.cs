/// <summary>The fish in the real game: every fight comes to its end, whatever model, setting or moment it meets.</summary>
public sealed class FishTests : IDisposable
{
    const string Carp = "Fish_01_01_01";

    /// <summary>
    /// The test runner makes a new instance for each test, so every test boots its own session and
    /// Dispose ends it.
    /// </summary>
    readonly Session game = Session.Boot("angler", place: MapInfo.Place1_1);

    static FishCtrl Fish => Session.Fish;
    static bool FailureShows => InGameUICtrl.GetCtrl_Fail.Node.Active;

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Steps the game until the state is reached, and names the awaited state if the time runs out.
    /// Until returns the seconds that passed, which several tests measure.
    /// </summary>
    void UntilFish(FISH_STATE state, float seconds = 10) => game.Until(() => Fish.m_eFishState == state, seconds, $"the fish is {state}");

    /// <summary>Puts a bare node, without clips or mouth, in the place of the fish's model.</summary>
    void HookBareModel()
    {
        game.Aim();
        game.Tap(Session.ReelButton);
        game.Until(() => Fish != null);
        // The model can only be replaced once the cast has created the fish, and it has to happen
        // before the fight, which the next line waits for.
        Fish.Init(new Node("Bare"));
        game.Until(() => Session.Match == STATE_INGAME.Braking);
        game.Tame();
    }

    /// <summary>
    /// Needs a fight that is already under way. It forces a leap by setting the odds to 100 and
    /// returns at the start of PreJumping, so that callers can time the whole jump from there.
    /// </summary>
    void Jump()
    {
        (TargetFishInfo.m_fVirDist, TargetFishInfo.m_fJumpOdds) = (30, 100);
        UntilFish(FISH_STATE.PreJumping);
        // With the odds back at 0 no second leap can disturb what the test measures. The tension
        // is then raised to 80 per cent, as the line loses some while the fish is in the air.
        TargetFishInfo.m_fJumpOdds = 0;
        EquipInfo.m_fCurTensCalc = EquipInfo.m_fTensCount * 0.8f;
    }

    [Fact]
    public void The_first_run_begins_where_the_cast_ended()
    {
        game.Hook(Carp, grade: 4);
        game.Step();

        var row = GameData.GetFish(Carp)!;
        float hp = row.m_fGrade1 * row.m_fGrade1 * row.m_fHalfWidthRatio * row.m_fHalfHeightRatio * 10450000;
        Assert.Equal(hp, TargetFishInfo.m_fHP, 0.01f);
        // The run grows in proportion to the hit points, on top of the cast and a fixed 20. Half
        // of 4879909 hit points would add 20 + 490 = 510.
        Assert.Equal(EquipInfo.m_fCurCastedDist + 20 + 980 * hp / 4879909, TargetFishInfo.m_fCurRunAwayDist, 0.01f);
        Assert.True(TargetFishInfo.m_bBig);
    }

    [Fact]
    public void A_jump_takes_the_times_that_the_tables_count_on()
    {
        game.Hook(Carp);
        game.Tame();
        Jump();

        // Each wait starts where the last one ended, so the three times are the parts of one jump,
        // 0.35 + 1 + 0.35 = 1.7 s. The line is slack only during the middle one.
        Assert.Equal(0.35f, game.Until(() => Fish.m_eFishState == FISH_STATE.Jumping), 0.05f);
        Assert.True(EquipInfo.m_bLoseTens);
        Assert.Equal(1, game.Until(() => Fish.m_eFishState == FISH_STATE.PostJumping), 0.05f);
        Assert.False(EquipInfo.m_bLoseTens);
        Assert.Equal(0.35f, game.Until(() => !TargetFishInfo.m_bJump), 0.05f);
    }

    [Theory]
    [InlineData(true, FIGHTING_LOOPSTATE.TempGroggyCycle)]
    [InlineData(false, FIGHTING_LOOPSTATE.JerkingFail1Cycle, FIGHTING_LOOPSTATE.JerkingFail2Cycle, FIGHTING_LOOPSTATE.Fighting2StepCycle)]
    public void A_close_jump_opens_the_moment_for_a_sideways_pull(bool pulled, params FIGHTING_LOOPSTATE[] after)
    {
        game.Hook(Carp);
        game.Tame();
        // Both the fish and its tuning have to allow the jump, so both flags are set, and both are
        // cleared below once the pull is being asked for.
        TargetFishInfo.m_bAllowFishJump = FishCtrl.s_facCurr._bJumpCtrl = true;
        // Putting the distance back to 30 and the stun to 0 at every check keeps the fish from
        // being landed or stunned before it jumps.
        game.Fight(until: () =>
        {
            (TargetFishInfo.m_fVirDist, FightingInfo.m_fCurStunDMG) = (30, 0);
            return InGameInfo.m_bInDragTime;
        });
        // A loss speed of 0 keeps the tension from draining while nobody reels, and no further
        // jump may start. The copy changes these three values and keeps the rest of the tuning.
        FishCtrl.s_facCurr = FishCtrl.s_facCurr with { _iRandomStepCtrl = 1, _fTenLoseSpeed = 0, _bJumpCtrl = false };
        TargetFishInfo.m_bAllowFishJump = false;
        Assert.Equal(FIGHTING_LOOPSTATE.DirectionalJumpCycle, TargetFishInfo.m_eCycleState);

        // Sets the outcome of the pull directly, without a gesture, so both rows take the same
        // path up to here.
        InGameInfo.m_bUseDargOk = pulled;
        game.Until(() => TargetFishInfo.m_eCycleState != FIGHTING_LOOPSTATE.DirectionalJumpCycle, seconds: 2);
        Assert.Contains(TargetFishInfo.m_eCycleState, after);

        game.Wait(1.6f);
        // The comparison goes by the order of the enum's values, so the three step cycles have to
        // stay next to each other there.
        Assert.InRange(TargetFishInfo.m_eCycleState, FIGHTING_LOOPSTATE.Fighting1StepCycle, FIGHTING_LOOPSTATE.Fighting3StepCycle);
        Assert.False(InGameInfo.m_bInDragTime);
    }

    // A strike at a dizzy fish would leave the reel turning by itself until the landing.
    [Fact]
    public void A_fish_that_tires_in_the_air_asks_for_no_pull()
    {
        game.Hook(Carp);
        game.Tame();
        TargetFishInfo.m_bAllowFishJump = FishCtrl.s_facCurr._bJumpCtrl = true;
        game.Fight(until: () =>
        {
            (TargetFishInfo.m_fVirDist, FightingInfo.m_fCurStunDMG) = (30, 0);
            return Fish.m_eFishState == FISH_STATE.PreJumping;
        });
        // The strength runs out after the leap has been decided but before the fish is in the air.
        TargetFishInfo.m_fCurHP = 0;
        // The check runs at every step up to the splash, so even a brief request for a pull fails.
        // Half tension is restored each time to keep the line from snapping or going slack.
        game.Until(() =>
        {
            EquipInfo.m_fCurTensCalc = EquipInfo.m_fTensCount / 2;
            Assert.False(InGameInfo.m_bInDragTime);
            return Fish.m_eFishState == FISH_STATE.PostJumping;
        });
    }

    [Fact]
    public void A_model_without_clips_or_mouth_jumps_and_is_landed()
    {
        HookBareModel();
        Jump();
        // There is no clip to wait for, so the jump must end by itself, in less than the 1.7 s
        // that an animated one takes.
        UntilFish(FISH_STATE.Fighting, seconds: 1);
        game.Wait(0.2f);
        Assert.False(EquipInfo.m_bLoseTens);

        // A distance of 2 is near enough for the landing to begin, which then has to reach its end
        // without a mouth to hang the fish by.
        TargetFishInfo.m_fVirDist = 2;
        UntilFish(FISH_STATE.PostHanging);
    }

    [Fact]
    public void A_model_without_clips_gets_away()
    {
        HookBareModel();
        InGameStateCtrl.SETCurrent = STATE_INGAME.LineBreaking;
        game.Until(() => FailureShows, seconds: 2);
    }

    [Fact]
    public void A_fish_is_landed_with_the_tilt_setting_on_and_no_tuning_row()
    {
        UserInfo.SetData.m_bAccel = true;
        game.Aim();
        game.Tap(Session.ReelButton);
        game.Until(() => Session.Match == STATE_INGAME.Waiting);
        // Has to be cleared before the bite, when the fish takes up its tuning. With no row to use
        // it falls back on the plain one, as the next check shows.
        LocalMsg.s_facNormalCtrl = default;
        game.Bite(Carp);
        Assert.Equal(FishAllCtrl.Plain, FishCtrl.s_facCurr);

        game.DrawIn();
        UntilFish(FISH_STATE.PostHanging);
        // The landing changes the speed of the clock, so it must be back at 1 once the fish hangs.
        Assert.Equal(1, Clock.Scale);
    }

    [Fact]
    public void No_boat_is_seen_from_the_first_frame_in_which_the_fish_hangs()
    {
        game.Hook(Carp);
        game.DrawIn();
        UntilFish(FISH_STATE.PostHanging);
        // The wait ends on the very step in which the state changes, and no further step is
        // allowed before the background is blurred.
        Assert.True(InGameCoreCtrl.Instance.m_SceneObject.Blurred);
    }

    [Fact]
    public void The_fish_is_hung_up_even_when_the_flash_never_ends()
    {
        game.Hook(Carp);
        game.DrawIn();
        UntilFish(FISH_STATE.Lifting);
        // Enters the flash by hand, without whatever would normally end it, so only a time limit
        // of the fish's own can lead on.
        Fish.SetFishState(FISH_STATE.WhiteOut);
        // The lift may have slowed the clock; at normal speed the 2.2 s are not stretched.
        Clock.Scale = 1;
        UntilFish(FISH_STATE.PostHanging, seconds: 2.2f);
    }

    [Theory]
    [InlineData(Carp, 20, 2)]
    [InlineData(Carp, 0, 0)]
    [InlineData("Key_01_01_01", 20, 1)]
    public void A_lost_fish_teases_before_the_failure_shows(string id, int odds, int leaps)
    {
        game.Hook(id);
        game.Tame();
        TargetFishInfo.m_nJumpOdds = odds;
        InGameStateCtrl.SETCurrent = STATE_INGAME.LineBreaking;

        int seen = 0;
        bool wasOut = false;
        game.Until(() =>
        {
            // Counts the moments of surfacing, not the steps above water: heights of -1, 0.2, 0.4,
            // -0.1 and 0.3 make two leaps.
            bool isOut = Fish.GetPosition().Y > 0;
            seen += isOut && !wasOut ? 1 : 0;
            wasOut = isOut;
            return FailureShows;
        }, seconds: 5);
        Assert.Equal(leaps, seen);
    }

    [Fact]
    public void A_paused_fish_goes_on_with_its_jump_and_its_hit_points()
    {
        game.Hook(Carp);
        game.Tame();
        Jump();
        UntilFish(FISH_STATE.Jumping);
        float hp = TargetFishInfo.m_fCurHP;

        // The flag and the call belong together, and the flag is taken back before the fish
        // resumes. While it is set, the loss of 100 hit points must have no effect.
        Fish.IsPauseForBeginner = true;
        Fish.Pause();
        FightingUtil.ReduceFishHp(100);
        // The camera does this for as long as its zoom lasts.
        Fish.SetAniSpeed(1);
        // Longer than a whole jump, so a fish that secretly went on would have landed by now.
        game.Wait(4);
        Fish.IsPauseForBeginner = false;
        Fish.ResumeWithOutJump();

        Assert.Equal(hp, TargetFishInfo.m_fCurHP);
        // The full second in the air is still to come, which shows that the jump was held and
        // neither skipped nor restarted.
        Assert.Equal(1, game.Until(() => Fish.m_eFishState == FISH_STATE.PostJumping), 0.1f);
    }

    [Fact]
    public void Every_catch_hangs_between_the_top_bar_and_the_info_block()
    {
        // Several fish share a model, so one row for each model is enough.
        foreach (var row in GameData.m_dicFish.Values.DistinctBy(row => row.m_strModel))
        {
            Node? fish = null;
            CreateFish.Instance.LoadFish(row.m_strID, model => fish = model);
            game.Until(() => fish != null);
            var mouth = fish!.FindBelow("Dummy_mouth");
            var trophy = new Trophy(fish, mouth, lives: false, grade: 6);
            trophy.Step();
            // Shifts the whole fish by the gap between its mouth and the hook point, which puts
            // the mouth exactly there whatever the model's own origin.
            fish.WorldPosition += trophy.Mouth - mouth.WorldPosition;

            var skin = fish.GetBelow<MeshRenderer>();
            // Viewport values from 0 to 1 become units of a 640 by 1136 screen with its origin in
            // the centre: (0.75, 0.5) becomes (160, 0).
            var points = skin.Mesh!.Positions.Select(vertex => Camera.Main.WorldToViewport(skin.Node.ToWorld(vertex)))
                .Select(point => new Vector2((point.X - 0.5f) * 640, (point.Y - 0.5f) * 1136)).ToArray();
            Vector2 low = points.Aggregate(Vector2.Min), high = points.Aggregate(Vector2.Max), size = high - low;
            // The first limits keep the catch clear of the bar and the block; the minimum of 280
            // for its longer side keeps a small fish from passing by being hardly visible.
            Assert.True(low is { X: > -200, Y: > -66 } && high is { X: < 260, Y: < 512 } && MathF.Max(size.X, size.Y) > 280, $"{row.m_strID}: {low} to {high}");
            trophy.TakeDown();
            fish.Destroy();
        }
    }

    [Theory]
    [InlineData("Fish_01_01_01")]
    [InlineData("Fish_01_03_14")]
    [InlineData("Fish_03_03_14")]
    [InlineData("Key_01_01_02")]
    public void The_head_of_a_lifted_fish_is_in_the_picture_from_the_slow_motion_to_the_flash(string id)
    {
        // Hides the field of the same name: this test plays in a session booted for another
        // player, and the using ends it before Dispose ends the field's.
        using var game = Session.Boot("master");
        game.Hook(id, grade: 6);
        game.DrawIn();
        game.Wait(1);
        // Every step of the lift is checked, so the mouth may not leave the picture even for one
        // frame. Viewport values from 0 to 1 are what the camera shows.
        for (; Session.Fish.m_eFishState == FISH_STATE.Lifting; game.Step())
        {
            var mouth = Camera.Main.WorldToViewport(Session.Fish.GetLureDummyPosition());
            Assert.InRange(mouth.X, 0, 1);
            Assert.InRange(mouth.Y, 0, 1);
        }
    }
}
