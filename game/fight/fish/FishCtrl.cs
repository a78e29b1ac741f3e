/// <summary>The hooked fish, from the bite to the catch or the escape. One serves all fish of a visit; each new model initialises it again.</summary>
public sealed partial class FishCtrl : ElementCtrl
{
    /// <summary>Hit points for each unit of length × half width × length × half height.</summary>
    const float HpByVolume = 10450000;
    const float SizeByScale = 1.6f, SmallestSize = 0.45f, LargestSize = 0.85f, SizeByGrade = 0.1f;
    const int SetUpFrames = 3;
    const float SetUpSeconds = 0.1f;

    /// <summary>How the fish on the hook fights.</summary>
    public static FishAllCtrl s_facCurr;

    /// <summary>
    /// Indexed by the numeric values of FISH_STATE and FIGHTING_LOOPSTATE; OnCreated fills them.
    /// </summary>
    Action?[] m_delUpdateFishFunc = [], m_delUpdateCycleFunc = [];
    /// <summary>Where the fight has it: x aside, y above the water. <see cref="Staging"/> tells where that is shown.</summary>
    Vector3 m_vFishPos;
    /// <summary>The size of the model before staging.</summary>
    float size = 1;
    /// <summary>Seconds in this state.</summary>
    float stateTime;
    /// <summary>
    /// The state that OnFrame last saw; a difference from it restarts stateTime.
    /// </summary>
    FISH_STATE _ePreState;

    bool m_bPauseState;
    FISH_STATE m_eOldFishState;
    float m_eOldFishHp;

    public FISH_STATE m_eFishState { get; private set; } = FISH_STATE.InvalidState;
    /// <summary>The beginner's hint holds the fight.</summary>
    public bool IsPauseForBeginner { get; set; }

    /// <summary>
    /// Looked up at each use, so it follows whichever fish TargetFishInfo holds now.
    /// </summary>
    static FishData Row => TargetFishInfo.CurFishData;
    static bool IsFish => Row.IsFish;
    static LineCtrl Line => _InGamCoreCtrl.m_ElementCtrl_Line;
    static RodCtrl Rod => _InGamCoreCtrl.m_ElementCtrl_Rod;
    static ParticleEffManager Effects => _InGamCoreCtrl.m_ParticleCtrl;

    /// <param name="args">The root of the fish's model.</param>
    public override void Init(params object[] args)
    {
        // Routines begun for the model before must end first, or its set-up could run on beside
        // the new one. InvalidState then keeps OnFrame idle until a state is set.
        StopRoutines();
        TakeModel((Node)args[0]);
        InFishCtrlStruct();
        TargetFishInfo.m_eCycleState = FIGHTING_LOOPSTATE.Nil;
        m_eFishState = FISH_STATE.InvalidState;
        StartRoutine(_init());
    }

    public void SetFishState(FISH_STATE state) => m_eFishState = state;

    public void Pause()
    {
        // A second pause would store Idle as the state to go back to, and the real one would be
        // lost.
        if (m_bPauseState)
            return;
        KillJump();
        SetAniSpeed(0);
        (m_eOldFishState, m_eOldFishHp) = (m_eFishState, TargetFishInfo.m_fCurHP);
        // Idle halts the work of the state, but OnFrame still calls the cycle function; the hit
        // points saved above are put back on resuming.
        m_eFishState = FISH_STATE.Idle;
        m_bPauseState = true;
    }

    /// <summary>It makes no more jumps by the clock until it has been near the boat.</summary>
    public void ResumeWithOutJump()
    {
        if (!m_bPauseState)
            return;
        m_bPauseState = false;
        SetAniSpeed(1);
        TargetFishInfo.m_fCurHP = m_eOldFishHp;
        // A state set during the pause is newer than the saved one and is kept.
        if (m_eFishState == FISH_STATE.Idle)
            m_eFishState = m_eOldFishState;
    }

    protected override void OnCreated()
    {
        // The place in the list is the value of the state: 5 calls UpdateFighting, for instance. A
        // null state has no work per frame. A state added to the enum needs its entry at the same
        // place here.
        m_delUpdateFishFunc =
        [
            UpdateReady, null, UpdateBiteLure, UpdateRunAway, null, UpdateFighting, UpdatePreJumping, UpdateJumping, UpdatePostJumping,
            UpdatePreLanding, UpdateStruggling, UpdateLanding, UpdateLifting, UpdateWhiteOut, UpdateHanging, UpdatePostHanging,
            UpdateLineBreaking, UpdateTeasing, UpdateTeasingRecursive, UpdateTeasingPreJump, UpdateTeasingJump, UpdateTeasingPostJump,
            null, null, UpdateFlee, UpdatePostFlee, null,
        ];
        // Ordered by FIGHTING_LOOPSTATE, as are the ten-entry tables in FishDefData; the first
        // three cycles share one function. Nil has no entry, so OnFrame must test for it before
        // indexing.
        m_delUpdateCycleFunc =
        [
            UpdateFighting1StepCycle, UpdateFighting1StepCycle, UpdateFighting1StepCycle, null, null, UpdateStunCycle,
            UpdateJerkingFail1Cycle, UpdateJerkingFail2Cycle, null, UpdateDirectionalJumpCycle,
        ];
    }

    protected override void OnFrame()
    {
        // A change made during one frame is noticed in the next, so the function of a new state
        // first runs with stateTime 0. Setting the same state again does not restart the time.
        stateTime = m_eFishState == _ePreState ? stateTime + Clock.Delta : 0;
        _ePreState = m_eFishState;
        if (m_eFishState == FISH_STATE.InvalidState || m_tmFish == null)
            return;
        m_delUpdateFishFunc[(int)m_eFishState]?.Invoke();
        // Read after the state function, so a cycle changed there already counts in this frame.
        if (TargetFishInfo.m_eCycleState != FIGHTING_LOOPSTATE.Nil)
            m_delUpdateCycleFunc[(int)TargetFishInfo.m_eCycleState]?.Invoke();
    }

    Steps _init()
    {
        for (int frame = 0; frame < SetUpFrames; frame++)
            yield return NextFrame;
        // Strength must be in place before the game moves on to Hooking, because UpdateBiteLure
        // builds the limit of the run from m_fRunAwayDist.
        SetFightingFishInfo();
        yield return Seconds(SetUpSeconds);
        yield return NextFrame;
        if (ViewInner_InGameAction.FishingFastMode)
            StartRoutine(SkipFight());
        else
            InGameStateCtrl.SETCurrent = STATE_INGAME.Hooking;
    }

    static Steps SkipFight()
    {
        // The bite normally records this time; here no bite is played.
        TargetFishInfo.m_fHookBeginTime = (float)Clock.Time;
        _InGamCoreCtrl.m_ElementCtrl_Lure.SetLureState(LURE_STATE.StopAnimate);
        _InGamCoreCtrl.m_CamMain.SetMainCamState(MAIN_CAM_STATE.FishChase);
        yield return NextFrame;
        InGameStateCtrl.SETCurrent = STATE_INGAME.Landing;
    }

    static void InFishCtrlStruct()
    {
        s_facCurr = TUI_WorldSphere.sm_bChallenge ? LocalMsg.s_facChallengeCtrl : LocalMsg.s_facNormalCtrl;
        // A block that was never filled would give a fight without tension, and without an end.
        if (s_facCurr._fTenAddSpeed == 0)
            s_facCurr = FishAllCtrl.Plain;
    }

    void SetFightingFishInfo()
    {
        float scale = Row.m_fModelScale * (1 + SizeByGrade * (TargetFishInfo.m_nFishGrade - 1));
        // With a model scale of 0.5, grade 1 gives 0.5 × 1.6 = 0.8, while grade 3 gives 0.6 × 1.6
        // = 0.96, cut to 0.85.
        size = Math.Clamp(scale * SizeByScale, SmallestSize, LargestSize);
        TargetFishInfo.m_fAfterJumpScale = size * Row.m_fModelScale;
        SetStrength(HitPoints());
        InGameUICtrl.InGameAction.ReadOutHitPoints();
        TargetFishInfo.m_fEnergy = Row.m_fStamina;

        TargetFishInfo.m_bAllowFishJump = IsFish;
        TargetFishInfo.m_bJump = false;
        TargetFishInfo.m_fJumpOdds = Row.m_fJumpPercent;
        TargetFishInfo.m_nJumpOdds = Row.m_iZoomInJumpChance;
        TargetFishInfo.m_fHookTotalTime = 0;

        TargetFishInfo.m_bBig = TargetFishInfo.m_nFishGrade > 2;
        TargetFishInfo.m_bSpecial = Row.m_iRareRate > 3;
        TargetFishInfo.m_bBoss = Row.m_strID.Equals(MapInfo.CurPlace.m_strBossFishID, StringComparison.OrdinalIgnoreCase);
        TargetFishInfo.m_bNew = User.IsNewFish(Row.m_strID);
        // Draws the first swimming speed and band, which the end of the run relies on.
        ResetMovementVariable();
    }

    /// <summary>
    /// The first source that applies wins: the debug override outside the tutorial, then the
    /// server's reply in a lesson, then the volume. Only the volume is clamped; it reaches the
    /// upper limit at about 0.467.
    /// </summary>
    static float HitPoints()
    {
        bool guided = TUI_WorldSphere.sm_bTutorial || TUI_WorldSphere.sm_bTutorialGuide;
        if (NuSdkManager.Instance.isDebug && !guided && FishDemoCtrl.Instance.overrideFishHP > 0)
            return FishDemoCtrl.Instance.overrideFishHP;
        bool lesson = TUI_WorldSphere.sm_bTutorial || UserInfo.VeMu_BronzeKeyLife == LessonLifeCycle.Ready;
        if (lesson && UserInfo.m_lastFishRes is { } reply)
            return reply.m_fFishLengthForHP;
        float volume = TargetFishInfo.m_fFishLenRelateHP * Row.m_fHalfWidthRatio * TargetFishInfo.m_fFishLen * Row.m_fHalfHeightRatio;
        return Math.Clamp(volume * HpByVolume, FishDefData.fMinHP, FishDefData.fMaxHP);
    }

    static void SetStrength(float hp)
    {
        // Practically 0 for the weakest fish and 1 for the strongest. A share of 0.5 gives a run
        // of 510 at a speed of 105.
        float share = (hp - FishDefData.fMinHP) / FishDefData.fMaxHP;
        TargetFishInfo.m_fHP = TargetFishInfo.m_fCurHP = hp;
        // A quarter sine rises fast and then levels off: half of the greatest hit points already
        // give about 7.07 of the 10.
        TargetFishInfo.m_fPower = FishDefData.fMaxPower * MathF.Sin(hp / FishDefData.fMaxHP * MathF.PI / 2);
        TargetFishInfo.m_fRunAwayDist = Maths.Lerp(FishDefData.fRunAwayMinDist, FishDefData.fRunAwayMaxDist, share);
        // The mirror image of the run: the two add up to 1020, so the weakest fish has 1000 here
        // and the strongest about 20.
        TargetFishInfo.m_fLeftRunAwayDist = FishDefData.fRunAwayMaxDist - (TargetFishInfo.m_fRunAwayDist - FishDefData.fRunAwayMinDist);
        TargetFishInfo.m_fRunAwaySpeed = Maths.Lerp(FishDefData.fRunAwayMinSpeed, FishDefData.fRunAwayMaxSpeed, share);
    }
}
