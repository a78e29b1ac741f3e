/// <summary>The reel button, the one control of a match. Held, it turns the reel: the angle of each frame drives the whole fight.</summary>
public sealed partial class ViewInGame_MainCtrl : VeMu_SingletonVT<ViewInGame_MainCtrl>
{
    /// <summary>Share of the full speed at which the reel turns by itself while a skill works.</summary>
    const float SkillTurnShare = 0.4f;
    /// <summary>Degrees of the handle for one of the reel: against a fish that pulls, and with one that does not.</summary>
    const float HeavyHandle = 0.7f, LightHandle = 3;
    /// <summary>Degrees that the handle spins back for each metre that the fish gains.</summary>
    const float m_fReelSpeed = 120;
    const float PayOutSoundGap = 1;
    /// <summary>The ratchet climbs with the tension, so that the ear knows it without a look at the gauge.</summary>
    const float SlackPitch = 0.8f, TightPitch = 1.3f;

    public Node m_tmReelButton, m_tmReelHandle, m_goReelPressHalo;
    /// <summary>Fades the cast button and the reel alike.</summary>
    public Widget m_widgetAll;
    public Sprite m_sprReelIcon;
    /// <summary>For Christmas: one on the cast button, one on the reel.</summary>
    public List<ReelFace> m_faces = [];
    public HitBox _reelCollider;
    /// <summary>Forward puts the button away.</summary>
    public NuTweenScale m_tweenScale;
    public ParticleEmitter m_TouchParticleSys, m_AuraParticleSys;

    /// <summary>The finger is down.</summary>
    public bool m_bReelOnPress;
    /// <summary>The reel counts as held.</summary>
    public bool m_bReelBtnDn;
    /// <summary>A refused cast is being explained; until that is over the button takes nothing.</summary>
    public bool m_bOnPopInfo;

    float m_fRotAngle, m_fTotRotAngle, m_fPrevDist;
    bool ratchetSounds;
    double lattime = double.NegativeInfinity;

    static InGameCoreCtrl Core => InGameCoreCtrl.Instance;
    static bool IsFighting => InGameStateCtrl.GETCurrent is STATE_INGAME.Braking or STATE_INGAME.Fighting;

    protected override void OnCreated()
    {
        _reelCollider.Pressed += pressed => Hold(ref touchHeld, pressed);
        _reelCollider.Dragged += OnFingerMoved;
        chipBtn.onClick = _ => OpenChip();
        m_btnReady.onClick = _ => ReadyBtnClick();
        // A cast begins as the finger lands; the click of its release is then dropped as a repeat.
        m_btnReady.onPress = (_, pressed) =>
        {
            if (pressed)
                m_btnReady.CallClick();
        };
    }

    protected override void OnFrame()
    {
        ReadKeysAndLateFinger();
        CloseHintWhenObeyed();
        UpdateAngle();
        if (m_bReelOnPress)
            CheckDrag();
        TurnHandle();
        SoundRatchet();
        frames.GetValueOrDefault(m_eReelState)?.Invoke(this);
    }

    /// <summary>Degrees that the reel turns in this frame.</summary>
    public float GetReelRotAngle() => m_fRotAngle;

    /// <summary>Degrees since it last stood still.</summary>
    public float GetReelTotRotAngle() => m_fTotRotAngle;

    public float GetMoveDist() => TargetFishInfo.m_fVirDist - m_fPrevDist;
    public void ResetTotalAngle() => m_fTotRotAngle = 0;
    public void ResetRotAngle() => m_fRotAngle = m_fTotRotAngle = 0;

    public void ResetIt()
    {
        m_fAccumInactiveTime = 0;
        ResetRotAngle();
        m_bReelBtnDn = m_bCheckBoostInput = false;
        m_TouchParticleSys.Stop();
        ActiveReelEffect(false);
        m_fPrevDist = TargetFishInfo.m_fVirDist;
    }

    /// <summary>The aura; switched on, it starts from its beginning.</summary>
    public void ActiveReelEffect(bool bActive)
    {
        m_AuraParticleSys.Node.Active = false;
        m_AuraParticleSys.Node.Active = bActive;
    }

    public void OnReelPress(Node? go, bool ispress)
    {
        Contest.StampStart();
        m_bReelOnPress = ispress;
        m_goReelPressHalo.Active = ispress && !TUI_WorldSphere.sm_bChristmasActivities;
        bool hasFace = TUI_WorldSphere.sm_bChristmasActivities && ChristmasThemeCtrl.Instance != null;
        if (hasFace && ispress)
            ChristmasThemeCtrl.Instance!.ReelOnPressState();
        else if (hasFace)
            ChristmasThemeCtrl.Instance!.ReelNotPressState();
        if (m_bOnPopInfo || (ispress && InGameData.bInputLock))
            return;
        if (ispress)
            JudgeReelPressOn();
        else
            JudgeReelPressOff();
    }

    /// <summary>Reeling in a fish that has stopped pulling looks as easy as it is.</summary>
    public void InputFightingLoop(bool bPress)
    {
        if (!FightingUtil.IsFishHelpless)
            return;
        if (TargetFishInfo.m_eCycleState != FIGHTING_LOOPSTATE.DizzyCycle)
            ActiveReelEffect(bPress);
        ViewInner_InGameFighting.Instance.LineStyle(bPress ? LINE_STYLE.Up : LINE_STYLE.End);
    }

    void JudgeReelPressOn()
    {
        SpotPanel.CloseFunc();
        m_bReelBtnDn = true;
        if (InGameStateCtrl.GETCurrent == STATE_INGAME.Ready)
        {
            JudgeCastPress();
        }
        else if (IsFighting)
        {
            m_fRotAngle = 0;
            m_TouchParticleSys.Play();
            InputFightingLoop(true);
            SetState(REEL_STATE.PressActive);
        }
    }

    void JudgeReelPressOff()
    {
        if (IsFighting || InGameStateCtrl.GETCurrent == STATE_INGAME.LineBreakingNoti)
        {
            ResetRotAngle();
            InputFightingLoop(false);
        }
        m_bReelBtnDn = false;
    }

    /// <summary>The ratchet sounds as long as the held reel turns: not in a pause, nor while a lesson keeps it still.</summary>
    void SoundRatchet()
    {
        bool turns = m_bReelBtnDn && IsFighting && Clock.Scale != 0 && !VeMu_TutorialOneController.HoldsReel;
        if (turns == ratchetSounds)
            return;
        ratchetSounds = turns;
        if (turns)
        {
            Core.PlayEffectSound(INGAME_EFFECT_SOUND.Reeling);
            Core.StopEffectSound(INGAME_EFFECT_SOUND.ReelReleasing);
        }
        else
        {
            Core.StopEffectSound(INGAME_EFFECT_SOUND.Reeling);
        }
    }

    /// <summary>What counts is how the finger stands once the hint's lock has ended: a quick player has obeyed before that.</summary>
    void CloseHintWhenObeyed()
    {
        if (InGameStateCtrl.GETCurrent != STATE_INGAME.LineBreakingNoti || ViewMask.IsLock || Clock.Scale == 0)
            return;
        var hint = ProtectPlayer3.Instance;
        if (hint.m_leftOrRight != (m_bReelOnPress ? LeftOrRight.Left : LeftOrRight.Right))
            return;
        hint.Exit();
    }

    void UpdateAngle()
    {
        if (!IsFighting || Core.m_ElementCtrl_Fish == null || Core.m_ElementCtrl_Fish.IsPauseForBeginner)
            return;
        if ((!m_bReelBtnDn && !InGameInfo.m_bUseStunOk && !InGameInfo.m_bUseDargOk) || VeMu_TutorialOneController.HoldsReel)
        {
            ResetRotAngle();
            return;
        }
        m_fRotAngle = Clock.Delta * 360 * EquipInfo.m_fReelSpeed * (m_bReelBtnDn ? 1 : SkillTurnShare);
        m_fTotRotAngle += m_fRotAngle;
    }

    void TurnHandle()
    {
        if (!IsFighting)
            return;
        Core.m_SoundObject.SetEffectPitch(INGAME_EFFECT_SOUND.Reeling, Maths.Lerp(SlackPitch, TightPitch, EquipInfo.m_fCurTensRate));
        float gained = GetMoveDist();
        if (m_fRotAngle > 0)
            SpinHandle(-m_fRotAngle * (FightingUtil.IsFishHelpless ? LightHandle : HeavyHandle));
        if (!m_bReelOnPress && gained > 0 && !InGameInfo.m_bInDragTime)
            PayOut(gained);
        m_fPrevDist = TargetFishInfo.m_fVirDist;
    }

    void PayOut(float metres)
    {
        SpinHandle(metres * m_fReelSpeed);
        if (Clock.Time - lattime <= PayOutSoundGap)
            return;
        lattime = Clock.Time;
        Core.PlayEffectSound(INGAME_EFFECT_SOUND.ReelReleasing);
    }

    void SpinHandle(float degrees) => m_tmReelHandle.Angles = new(0, 0, (m_tmReelHandle.PlainAngles.Z + degrees) % 360);
}
