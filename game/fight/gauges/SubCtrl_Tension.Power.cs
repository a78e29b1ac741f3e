// The power bar: fight messages fill it, a swipe upwards fires it, and while it drains the fish is stunned.
public sealed partial class SubCtrl_Tension
{
    const float FullBar = 100;
    /// <summary>Points a second.</summary>
    const float FillRate = 75, SinkRate = 25, DrainRate = 50;
    /// <summary>
    /// Increase divides the whole points by this and drops the remainder, so 70 points reach step 2
    /// and 99 reach step 3.
    /// </summary>
    const int PointsPerLight = 33;
    const float BlinkSeconds = 0.15f, FiresByItselfAfter = 3;

    /// <summary>A blinking bar only darkens: one that vanished would read as empty half of the time.</summary>
    static readonly Colour Unlit = Colour.Hex(0xF5A878);

    /// <summary>
    /// OnFrame looks up the current state here and runs one step a frame. Invalid has no entry, as
    /// OnFrame returns before the lookup; any other state without one would throw.
    /// </summary>
    static readonly Dictionary<POWER_STATE, Action<SubCtrl_Tension>> powerFrames = new()
    {
        [POWER_STATE.Idle] = gauge => gauge.Idle(),
        [POWER_STATE.Increase] = gauge => gauge.Increase(),
        [POWER_STATE.Decrease] = gauge => gauge.Decrease(),
        [POWER_STATE.Full] = gauge => gauge.Full(),
        [POWER_STATE.WaitForUnlock] = gauge => gauge.WaitForUnlock(),
        [POWER_STATE.WaitForFire] = gauge => gauge.WaitForFire(),
        [POWER_STATE.FireOn] = gauge => gauge.FireOn(),
        [POWER_STATE.Enable] = gauge => gauge.Enable(),
        [POWER_STATE.End] = gauge => gauge.End(),
    };

    public SubCtrl_BendValue2 m_barStunDamage;
    public Sub_PowerAddFrame m_powerAddEffect;
    public Sub_PowerPointerLight m_subPowerAddLight2;
    public Node m_goEffectPowerOn, m_goWordFull;

    POWER_STATE m_ePowerState;
    float m_fAccumTime, m_fDelayTime;

    public bool IsStunActive => m_ePowerState == POWER_STATE.Enable;

    public float PowerValue
    {
        get => m_barStunDamage.ValueTo;
        set => m_barStunDamage.ValueTo = value;
    }

    /// <summary>
    /// The colour itself is the memory: anything but pure white counts as unlit, and Blink flips
    /// what it reads here.
    /// </summary>
    public bool IsBarLit
    {
        get => m_barStunDamage.Target.Colour == Colour.White;
        private set => m_barStunDamage.Target.Colour = value ? Colour.White : Unlit;
    }

    /// <summary>
    /// Stored is the goal and Shown is how far the count has got. Both are refs, so an assignment
    /// writes straight into FightingInfo, where SubCtrl_HpDamage also saves and restores the goal.
    /// </summary>
    static ref float Stored => ref FightingInfo.m_fCurStunDMG;
    static ref float Shown => ref FightingInfo.m_fPreStunDMG;
    static ViewInGame_MainCtrl Reel => InGameUICtrl.GetCtrl_Main;
    static bool IsLineLost => InGameStateCtrl.GETCurrent == STATE_INGAME.LineBreaking;

    public POWER_STATE GetDizzyState() => m_ePowerState;
    public void SetDizzyState(POWER_STATE s) => m_ePowerState = s;

    /// <summary>What arrives while the skill is armed or at work is lost.</summary>
    public void DizzyDamage(float damage)
    {
        if (m_ePowerState is POWER_STATE.Idle or POWER_STATE.Increase or POWER_STATE.Decrease or POWER_STATE.End)
            Stored += FishCtrl.s_facCurr._fRageAddSpeed * damage;
        Stored = Math.Max(Stored, 0);
    }

    /// <summary>
    /// Clears display and state only. The points themselves stay in FightingInfo, and the next Idle
    /// compares them again.
    /// </summary>
    void ResetPower()
    {
        m_powerAddEffect.ResetIt();
        m_subPowerAddLight2.Reset();
        m_goEffectPowerOn.Active = false;
        PowerValue = 0;
        IsBarLit = true;
        m_ePowerState = POWER_STATE.Idle;
    }

    void Idle()
    {
        if (Stored > Shown)
        {
            m_powerAddEffect.PlayOnce();
            m_ePowerState = POWER_STATE.Increase;
        }
        else if (Stored < Shown)
        {
            // The bar drops to the goal at once, while Decrease lets Shown follow behind. From 60
            // to 35 points the fill jumps to 0.35 and the state lasts about another second.
            PowerValue = Stored / FullBar;
            m_ePowerState = POWER_STATE.Decrease;
        }
    }

    void Increase()
    {
        Shown += FillRate * Clock.Delta;
        m_subPowerAddLight2.Reach((int)Shown / PointsPerLight);
        if (Shown > FightingInfo.m_fStunMaxDMG)
        {
            // Points above the maximum are cut off. While a drag keeps the state at Increase,
            // Shown passes the maximum again each frame and lands here until Full is allowed.
            Stored = Shown = FightingInfo.m_fStunMaxDMG + 0.001f;
            // One prompt at a time.
            if (!InGameInfo.m_bInDragTime || TargetFishInfo.m_eCycleState == FIGHTING_LOOPSTATE.DizzyCycle)
                m_ePowerState = POWER_STATE.Full;
        }
        else if (Shown > Stored)
        {
            // The last step may overshoot, so Shown is set to the goal exactly; otherwise Idle
            // would see a difference and start to sink.
            Shown = Stored;
            m_ePowerState = POWER_STATE.Idle;
        }
        PowerValue = Shown / FullBar;
    }

    void Decrease()
    {
        Shown -= SinkRate * Clock.Delta;
        if (Shown < Stored)
        {
            Shown = Stored;
            PowerValue = Shown / FullBar;
            m_ePowerState = POWER_STATE.Idle;
        }
        IsBarLit = true;
    }

    void Full()
    {
        // The state stays Full, so the prompt is tried again each frame until the jump is over.
        if (TargetFishInfo.m_eCycleState == FIGHTING_LOOPSTATE.DirectionalJumpCycle)
            return;
        if (IsLineLost)
        {
            m_ePowerState = POWER_STATE.Idle;
            return;
        }
        m_fAccumTime = 0;
        PowerValue = 1;
        IsBarLit = true;
        m_goWordFull.Active = true;
        Reel.Show(MAIN_PANEL_CTRL.StunDir, true);
        Reel.SetState(REEL_STATE.Active);
        m_ePowerState = POWER_STATE.WaitForUnlock;
    }

    void WaitForUnlock()
    {
        if (IsLineLost)
        {
            m_ePowerState = POWER_STATE.Idle;
            return;
        }
        // EndDrag marks the stun as used, then Strike lands the hit and moves on to FireOn, which
        // runs in the next frame.
        if (IsStunUnlock())
        {
            EndDrag();
            Strike();
        }
        ShowReady();
    }

    void WaitForFire()
    {
        // Time alone leads to FireOn here, without EndDrag or Strike. The timer is cleared on
        // firing, so that the next wait starts from zero.
        if (IsLineLost)
            m_ePowerState = POWER_STATE.Idle;
        else if ((m_fDelayTime += Clock.Delta) > FiresByItselfAfter)
            (m_ePowerState, m_fDelayTime) = (POWER_STATE.FireOn, 0);
        else
            ShowReady();
    }

    void ShowReady()
    {
        m_goEffectPowerOn.Active = true;
        Blink();
        IsBarLit |= TUI_WorldSphere.sm_bTutorial;
    }

    static bool IsStunUnlock() => InGameStateCtrl.GETCurrent != STATE_INGAME.LineBreakingNoti && Reel.ReelJerkUp;

    static void EndDrag()
    {
        if (!TUI_WorldSphere.sm_bTutorial)
            RenwuSystemManager.UseStun_Count++;
        // Stays set until End. Meanwhile SubCtrl_Combo holds back the bonus for a long run and
        // pays no other points but those for OverTensionGage.
        InGameInfo.m_bUseStunOk = true;
        Reel.SetState(REEL_STATE.PowerGo);
        AchievementInfo.RefreshAchvStun();
        VibratorCtrl.Instance.Vibe(500);
    }

    void Strike()
    {
        m_goWordFull.Active = false;
        Reel.Show(MAIN_PANEL_CTRL.StunDir, false);
        UI_InGame_SomeEffectCtrl.Instance.Action_SkillPowerOK();
        float hit = EquipInfo.GetCurEquip.StunStrike;
        FightingUtil.ReduceFishHp(hit);
        ViewInner_InGameFighting.Instance.hpBar.ShowStrike(hit);
        Reel.ResetTotalAngle();
        _InGamCoreCtrl.PlayEffectSound(INGAME_EFFECT_SOUND.Excellent01 + Chance.Range(0, 3));
        _InGamCoreCtrl.PlayEffectSound(INGAME_EFFECT_SOUND.Slash);
        m_ePowerState = POWER_STATE.FireOn;
    }

    /// <summary>
    /// Lasts one frame: it makes the distance number swell, puts the fish into its stun cycle and
    /// hands over to Enable, which drains the bar.
    /// </summary>
    void FireOn()
    {
        m_fAccumTime = 0;
        IsBarLit = !TUI_WorldSphere.sm_bTutorial;
        ViewInner_InGameFighting.Instance.LineStyle(LINE_STYLE.Up);
        _InGamCoreCtrl.m_ElementCtrl_Fish.SetFightingCycleState(FIGHTING_LOOPSTATE.StunCycle);
        m_ePowerState = POWER_STATE.Enable;
        VibratorCtrl.Instance.Vibe(800);
    }

    void Enable()
    {
        if (InGameData.bInputLock)
            return;
        // Only Stored drains. At 50 points a second, 100 points give a stun of about two seconds.
        Stored -= DrainRate * Clock.Delta;
        if (Stored < 0)
        {
            // Both go to zero together, or Idle would see a difference after End and start to
            // count.
            Stored = Shown = 0;
            _InGamCoreCtrl.m_ElementCtrl_Fish.SetRandomFightingCycle();
            m_ePowerState = POWER_STATE.End;
        }
        PowerValue = Stored / FullBar;
        Blink();
    }

    void End()
    {
        PowerValue = 0;
        // The last blink may have left it dark.
        IsBarLit = true;
        m_goEffectPowerOn.Active = false;
        InGameInfo.m_bUseStunOk = false;
        ViewInner_InGameFighting.Instance.LineStyle(LINE_STYLE.End);
        Reel.SetState(REEL_STATE.PowerEnd);
        Reel.ActiveReelEffect(false);
        m_ePowerState = POWER_STATE.Idle;
    }

    /// <summary>
    /// Flips the light once more than 0.15 s have gathered. WaitForUnlock, WaitForFire and Enable
    /// share the timer, so Full and FireOn zero it before they hand over.
    /// </summary>
    void Blink()
    {
        m_fAccumTime += Clock.Delta;
        if (m_fAccumTime <= BlinkSeconds)
            return;
        m_fAccumTime = 0;
        IsBarLit = !IsBarLit;
    }
}
