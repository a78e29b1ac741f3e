/// <summary>The rod through a cast and a fight. Its states choose a pose and a load; the model follows them like a spring.</summary>
public sealed partial class RodCtrl : ElementCtrl
{
    /// <summary>The share of the way to the wound-up pose that one step makes.</summary>
    const float m_fReadyToCastSpeed = 0.3f;
    const float ThrowSeconds = 1 / 15f, StraightenSeconds = 1 / 15f;
    /// <summary>How long the rod quivers after the throw, and after the fish has left the water.</summary>
    const float CastQuiverSeconds = 0.6f, JumpQuiverSeconds = 0.56f;
    /// <summary>
    /// Spent twice in a row after a jump: once in PostVibrating, then again in ContinuePulling or
    /// ReleasePulling, so Pulling returns about half a second after the quiver.
    /// </summary>
    const float RecoverSeconds = 0.25f;
    /// <summary>Seconds of quivering after which the fish darts sideways.</summary>
    const float DartSeconds = 0.3f;
    /// <summary>The share of its tension that the line keeps while the fish is in the air.</summary>
    const float SlackShare = 0.7f;
    const float SwingOutSeconds = 0.24f, SwingBackSeconds = 0.38f;

    public ROD_STATE m_eRodState = ROD_STATE.Nil;
    public Node[] m_tmGuide = [];

    Action?[] m_delUpdateRodFunc = [];
    ROD_STATE m_eOldRodState, _ePauseState = ROD_STATE.Nil;
    /// <summary>Seconds in this state.</summary>
    float m_fAddTime;
    /// <summary>This jump may still open the moment for a sideways pull.</summary>
    bool m_bJerkEventReady;

    static ViewInGame_MainCtrl ReelButton => InGameUICtrl.GetCtrl_Main;
    static bool IsReeling => _InGamCoreCtrl.GetReelRotAngle() > 0;

    public override void Init(params object[] args)
    {
        FindJoints();
        // The place in the table is the value of the state: Hooking is 6 and runs UpdateFishBait.
        // Method names don't always match, for Landing runs UpdateWindUp and WindUp runs
        // UpdatePrepareThrow. Waiting has null, so pose and load stay as they were while the model
        // still follows them.
        m_delUpdateRodFunc =
        [
            UpdatePrepare, UpdateFree, UpdatePrepareThrow, UpdateThrowRod, UpdateStartThrow, null, UpdateFishBait, UpdatePulling, UpdateWindUp,
            UpdateLineBreaking, UpdateStraighten, UpdateShaking, UpdatePostVibrating, UpdateBackToPulling, UpdateBackToPulling,
            UpdateJerking, UpdateStartJerking, UpdateRetry,
        ];
        // This comes last, because OnFrame looks into the table as soon as the state is no longer
        // Nil.
        SetRodState(ROD_STATE.Ready);
    }

    public void SetRodState(ROD_STATE s)
    {
        // Setting the present state again must not restart its clock, or a caller that repeats
        // itself would keep a timed state from ending.
        if (s == m_eRodState)
            return;
        m_eRodState = s;
        m_fAddTime = 0;
    }

    /// <summary>
    /// The guides are found in Init; before that the array is empty and both getters throw.
    /// </summary>
    public Node GetGuideToEnd() => m_tmGuide[^1];
    public Node GetReelGuide() => m_tmGuide[0];

    public void Pause() => StopIn(ref m_eOldRodState);
    public void Resume() => GoOnWith(m_eOldRodState);

    /// <summary>The same with a memory of its own.</summary>
    public void Suspend() => StopIn(ref _ePauseState);
    public void Continue() => GoOnWith(_ePauseState);

    public void Reset()
    {
        ResetJerkingVariable();
        RodRest();
    }

    /// <summary>Closes the moment for a sideways pull.</summary>
    public void ResetJerkingVariable()
    {
        // Closing one window also arms the next: OpenDragWindow clears this flag. The flags are
        // set before the test for the button, so they are reset even when there is none.
        m_bJerkEventReady = true;
        InGameInfo.m_bInDragTime = InGameInfo.m_bUseDargOk = false;
        if (ReelButton == null)
            return;
        ReelButton.ResetReelPosition();
        ReelButton.Show(MAIN_PANEL_CTRL.LeftDir, false);
        ReelButton.Show(MAIN_PANEL_CTRL.RightDir, false);
    }

    protected override void OnFrame()
    {
        if (m_eRodState == ROD_STATE.Nil)
            return;
        // Time first, then the state, then the model, so the model follows the pose chosen in this
        // same frame. A state set by an update runs its own update from the next frame.
        m_fAddTime += Clock.Delta;
        m_delUpdateRodFunc[(int)m_eRodState]?.Invoke();
        RodRotAndPos();
    }

    void StopIn(ref ROD_STATE kept)
    {
        // A second stop finds Nil and leaves the kept state alone. The field is written directly,
        // so m_fAddTime survives and the state later goes on from where it stood.
        if (m_eRodState != ROD_STATE.Nil)
            (kept, m_eRodState) = (m_eRodState, ROD_STATE.Nil);
    }

    /// <summary>A state that was set meanwhile holds.</summary>
    void GoOnWith(ROD_STATE kept)
    {
        if (m_eRodState == ROD_STATE.Nil)
            m_eRodState = kept;
    }

    /// <summary>
    /// Half a frame of tolerance ends a state on the nearest frame. At 60 frames a second a throw
    /// of 1/15 s passes at 0.058 s, so it ends on the fourth frame even if the sum falls a hair
    /// short.
    /// </summary>
    bool Lasted(float seconds) => m_fAddTime > seconds - Clock.RealDelta / 2;

    void RestThen(ROD_STATE next)
    {
        Reset();
        SetRodState(next);
    }

    /// <summary>
    /// These states last a single frame. A landed fish leads to Waiting, a retry straight to a new
    /// wind-up, and a broken line to Ready, which does the reset.
    /// </summary>
    void UpdatePrepare() => RestThen(ROD_STATE.Idle);
    void UpdateWindUp() => RestThen(ROD_STATE.Waiting);
    void UpdateRetry() => RestThen(ROD_STATE.WindUp);
    void UpdateLineBreaking() => SetRodState(ROD_STATE.Ready);

    void UpdateFree()
    {
        bool aims = ReelButton != null && ReelButton.m_eReelState is REEL_STATE.Pointer_Show or REEL_STATE.Pointer_Hit or REEL_STATE.Cast_Ok;
        // The tilt already contains the angles of rest, so only the difference is added: on a
        // desktop the sum is exactly the aiming pose.
        HoldAtEase(FollowTilt() + (aims ? SpecialData.vRodAimRot - SpecialData.vRodInitRot : Vector3.Zero));
    }

    void UpdatePrepareThrow()
    {
        var woundUp = Turn.Of(SpecialData.vRodCastStartRot);
        // Each frame leaves 0.7 of the gap, which so never closes fully; 1 counts as there. A gap
        // of 60 takes twelve frames.
        if (Turn.Between(pose, woundUp) > 1)
        {
            pose = Turn.Slerp(pose, woundUp, m_fReadyToCastSpeed);
            return;
        }
        _InGamCoreCtrl.PlayEffectSound(INGAME_EFFECT_SOUND.RodCasting);
        VibratorCtrl.Instance.Vibe(ViberatorArgs.gc_throwingTime);
        ReelButton.SetState(REEL_STATE.Casting);
        SetRodState(ROD_STATE.Casting);
    }

    void UpdateThrowRod()
    {
        pose = Turn.Slerp(Turn.Of(SpecialData.vRodCastStartRot), Turn.Of(SpecialData.vRodCastEndRot), m_fAddTime / ThrowSeconds);
        load = WhipBack;
        if (!Lasted(ThrowSeconds))
            return;
        load = 0;
        reach = CastReach;
        SetRodState(ROD_STATE.PostCasting);
        // The lure goes last, because its Casting state takes the rod's tip as the start of the
        // flight.
        _InGamCoreCtrl.m_ElementCtrl_Lure.SetLureState(LURE_STATE.Casting);
    }

    void UpdateStartThrow()
    {
        EquipInfo.m_bLoseTens = false;
        if (Lasted(CastQuiverSeconds))
            SetRodState(ROD_STATE.Waiting);
    }

    void UpdateFishBait()
    {
        // A push on the spring's speed, not on the load: it is given once and damping lets it die
        // away.
        bendSpeed += BiteKick;
        SetRodState(ROD_STATE.Pulling);
    }

    void UpdatePulling()
    {
        FishRodRotating();
        // Overwrites the load that FishRodRotating sets for a jump. Half tension gives 0.2 + 0.4 =
        // 0.6, or 0.7 while reeling; a slack line still bends the rod by 0.2.
        load = float.Lerp(LeastLoad, 1, EquipInfo.m_fCurTensRate) + (IsReeling ? ReelingLoad : 0);
    }

    void UpdateStraighten()
    {
        FishRodRotating();
        if (!Lasted(StraightenSeconds))
            return;
        // Only the end of a jump tightens the line again.
        if (TargetFishInfo.m_bJump && !TUI_WorldSphere.sm_bTutorial)
        {
            EquipInfo.m_bLoseTens = true;
            EquipInfo.m_fLoseTensVal = EquipInfo.m_fCurTensCalc * SlackShare;
        }
        // Arms the sideways pull before Vibrating, where UpdateShaking may open it.
        ResetJerkingVariable();
        SetRodState(ROD_STATE.Vibrating);
    }

    void UpdateShaking()
    {
        FishRodRotating();
        // Tried on every frame from 0.3 s until the quiver ends at 0.56 s, so a condition that
        // comes true late still opens the window.
        if (m_fAddTime > DartSeconds && MayDart())
            OpenDragWindow();
        if (Lasted(JumpQuiverSeconds))
            SetRodState(ROD_STATE.PostVibrating);
    }

    bool MayDart() =>
        m_bJerkEventReady
        && !InGameInfo.m_bUseDargOk
        && _InGamCoreCtrl.m_CamMain.m_eMainCamState == MAIN_CAM_STATE.ZoomInOut
        && _InGamCoreCtrl.m_ElementCtrl_Fish.m_eZoomInZone != ZOOM_IN_ZONE.Outside
        && !FightingUtil.IsFishHelpless
        && InGameUICtrl.GetCtrl_Tension.GetDizzyState() is < POWER_STATE.Full or > POWER_STATE.Enable;

    void OpenDragWindow()
    {
        // Without this MayDart could pass again on the next frame and restart the fish's sideways
        // jump.
        m_bJerkEventReady = false;
        ReelButton.SetState(REEL_STATE.Active);
        _InGamCoreCtrl.m_ElementCtrl_Fish.SetFightingCycleState(FIGHTING_LOOPSTATE.DirectionalJumpCycle);
        InGameInfo.m_bInDragTime = true;
        ReelButton.Show(TargetFishInfo.m_bMoveRight ? MAIN_PANEL_CTRL.RightDir : MAIN_PANEL_CTRL.LeftDir, true);
    }

    void UpdatePostVibrating()
    {
        FishRodRotating();
        if (m_fAddTime <= RecoverSeconds)
            return;
        if (IsReeling)
            _InGamCoreCtrl.m_ElementCtrl_Line.SetLineState(LINE_STATE.Straight);
        // Both run UpdateBackToPulling; in this class they differ only by name.
        SetRodState(IsReeling ? ROD_STATE.ContinuePulling : ROD_STATE.ReleasePulling);
    }

    void UpdateBackToPulling()
    {
        UpdatePulling();
        if (Lasted(RecoverSeconds))
            SetRodState(ROD_STATE.Pulling);
    }

    void UpdateJerking()
    {
        // The pose ignores where the fish lies, and the spring gives the swing its motion.
        pose = Turn.Of(TargetFishInfo.m_bMoveRight ? SwungRight : SwungLeft);
        load = 1;
        if (!Lasted(SwingOutSeconds))
            return;
        if (InGameInfo.m_bInDragTime && EquipInfo.m_bLoseTens)
            _InGamCoreCtrl.m_ElementCtrl_Line.SetLineState(LINE_STATE.Curve);
        SetRodState(ROD_STATE.PostJerking);
    }

    void UpdateStartJerking()
    {
        // Turns the rod back to the fish. Outside a jump the load stays at the 1 of the swing
        // until ReleasePulling takes it from the tension again.
        FishRodRotating();
        if (Lasted(SwingBackSeconds))
            SetRodState(ROD_STATE.ReleasePulling);
    }
}
