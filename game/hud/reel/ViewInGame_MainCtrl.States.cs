// How the button looks and moves: it pulses, greys out, shakes at a bite and swings with a skill.
public sealed partial class ViewInGame_MainCtrl
{
    const float UsualScale = 1, PressedScale = 1.2f, ScaleRate = 1.5f;
    /// <summary>A swing goes out so far, and turns into a shake when it has come back so far beyond the middle.</summary>
    const float SwingReach = 100, SwingTurn = 30;
    /// <summary>
    /// The way out takes its steps by frame, not by time: 25 on each, so the button stands at 100
    /// after four frames and SwingOut reports the end on the fifth.
    /// </summary>
    const float SwingStep = SwingReach / 4, SwingBackRate = 40;
    /// <summary>
    /// A shake loses ShakeDecrement of its amplitude after each ShakeStepSeconds: 50, 40, 30, 20,
    /// 10, 0. The next loss takes it below zero and ends it, after about 0.9 seconds.
    /// </summary>
    const float ShakeBegin = 50, ShakeDecrement = 10, ShakeStepSeconds = 0.15f;
    const float IdleGrey = 0.5f, IdleAlpha = 0.35f, GreyingRate = 5;
    const float FlightSpin = 1500, WaitingSpin = -15;

    /// <summary>What a frame does in each state; in the others the button rests.</summary>
    static readonly Dictionary<REEL_STATE, Action<ViewInGame_MainCtrl>> frames = new()
    {
        [REEL_STATE.Ready] = reel => reel.ShowReadyButton(),
        [REEL_STATE.Pointer_Show] = reel => reel.Pointer_Show(),
        [REEL_STATE.Pointer_Hit] = reel => reel.Pointer_Hit(),
        [REEL_STATE.Cast_Ok] = _ => Cast_Ok(),
        [REEL_STATE.Casting] = reel => reel.Casting(),
        [REEL_STATE.HitWater] = reel => reel.HitWater(),
        [REEL_STATE.Hooking] = reel => reel.Hooking(),
        [REEL_STATE.Active] = reel => reel.Active(),
        [REEL_STATE.PressActive] = reel => reel.PressActive(),
        [REEL_STATE.ActiveScaleUp] = reel => reel.ActiveScaleUp(),
        [REEL_STATE.ActiveScaleDown] = reel => reel.ActiveScaleDown(),
        [REEL_STATE.Inactive] = reel => reel.Inactive(),
        [REEL_STATE.DraggingGo] = reel => reel.DraggingGo(),
        [REEL_STATE.DraggingBack] = reel => reel.DraggingBack(),
        [REEL_STATE.DraggingShaking] = reel => reel.Shake(Vector3.UnitX),
        [REEL_STATE.PowerGo] = reel => reel.PowerGo(),
        [REEL_STATE.PowerBack] = reel => reel.PowerBack(),
        [REEL_STATE.PowerShaking] = reel => reel.Shake(Vector3.UnitY),
        [REEL_STATE.PowerEnd] = reel => reel.PowerEnd(),
        [REEL_STATE.Retry] = reel => reel.Retry(),
    };

    /// <summary>What lies on the icon and turns grey with it.</summary>
    public Widget[] m_arrTinted = [];
    /// <summary>What the faded icon lies on.</summary>
    public Node m_goFrost;
    /// <summary>
    /// ReadyToCast has no entry in frames, so the button rests until a state is set.
    /// </summary>
    public REEL_STATE m_eReelState = REEL_STATE.ReadyToCast;

    /// <summary>
    /// HitWater and Inactive count in the same m_fAccumInactiveTime, which ResetIt clears;
    /// m_fAccumTime times the steps of a shake.
    /// </summary>
    float m_fAccumInactiveTime, m_fAccumTime;
    /// <summary>
    /// Arg1 is the amplitude of the shake, Arg2 its phase. The states and the refusal in the lesson
    /// share them, so a new shake replaces the running one.
    /// </summary>
    float _fShakeArg1_Begin, _fShakeArg1_Decrement, _fShakeArg2_Begin, _fShakeArg2_Increment;
    bool _bReelScaleUp;
    /// <summary>
    /// True from the start, so a first TweenReelActive(true) plays nothing.
    /// </summary>
    bool m_bTweenReelActive = true;

    /// <summary>
    /// Turns the X axis towards the fish, so that the swing code can count its reach as positive on
    /// either side.
    /// </summary>
    static float FishSide => TargetFishInfo.m_bMoveRight ? 1 : -1;

    /// <summary>A press or a prompt does not interrupt a swing.</summary>
    public void SetState(REEL_STATE eState)
    {
        // Only the prompt and the press are checked. The frame methods write m_eReelState
        // themselves and so pass this by.
        bool accepted = eState switch
        {
            REEL_STATE.Active => IsReelUIActiveOk(),
            REEL_STATE.PressActive => IsReelUIPressActiveOk(),
            _ => true,
        };
        if (accepted)
            m_eReelState = eState;
    }

    /// <summary>
    /// Rests on the order in REEL_STATE: whatever is declared from DraggingGo to PowerShaking
    /// counts as a swing. A new swing state belongs between them, any other outside.
    /// </summary>
    bool IsReelUIActiveOk() => m_eReelState is < REEL_STATE.DraggingGo or > REEL_STATE.PowerShaking;

    /// <summary>
    /// A press may also cut a sideways shake short, the one at a bite included. PressActive then
    /// centres the button, so no offset of the shake remains.
    /// </summary>
    bool IsReelUIPressActiveOk() => m_eReelState != REEL_STATE.Active && (IsReelUIActiveOk() || m_eReelState == REEL_STATE.DraggingShaking);

    /// <summary>Prepares the next cast.</summary>
    public void Ready()
    {
        TweenReelActive(true);
        ResetIt();
        InGameInfo.m_bUseStunOk = false;
        TargetFishInfo.m_fVirDist = TargetFishInfo.m_fMaxVirDist = 0;
        RenwuSystemManager.ClearOf_QuestSkillCount();
        m_eReelState = REEL_STATE.Ready;
        ShowAiming(false);
        InGameUICtrl.GetCtrl_CastPower.Node.Active = false;
    }

    public void TweenReelActive(bool isActive)
    {
        // Only a change gets through; a repeated false would otherwise run OnFightEscape again.
        if (m_bTweenReelActive == isActive)
            return;
        m_bTweenReelActive = isActive;
        if (isActive)
        {
            m_tweenScale.PlayReverse();
            // The guard drops a repeated click, and the first press of the next cast must not be
            // taken for one.
            m_btnReady.ClearRepeatGuard();
            FishAdHelper.instance.SetGotoMain(false);
        }
        else
        {
            m_tweenScale.PlayForward();
            OnFightEscape();
            EquipInfo.RefreshUserDamage();
        }
        SetChipState();
    }

    public void ResetReelPosition() => m_tmReelButton.Position = Vector3.Zero;

    /// <summary>The phase of a shake and its step, in degrees.</summary>
    public void ShakingValue_Arg2(float beginX, float increment) => (_fShakeArg2_Begin, _fShakeArg2_Increment) = (beginX, increment);

    void ShowReadyButton()
    {
        // Ready lasts one frame. ReadyToCast does nothing by itself, so what is set here stays.
        Settle(REEL_STATE.ReadyToCast);
        SetScale(UsualScale);
        AlphaUp();
        m_btnReady.Node.Active = true;
        m_btnReady.ClearRepeatGuard();
        m_tmReelButton.Active = false;
        SetChipState();
    }

    /// <summary>
    /// One pulse: the flag falls when the button reaches 1.2, and from then on it shrinks to 1. The
    /// state stays until another is set.
    /// </summary>
    void Pointer_Hit()
    {
        if (_bReelScaleUp)
            _bReelScaleUp = !ScaleTowards(PressedScale);
        else
            ScaleTowards(UsualScale);
    }

    void Casting()
    {
        ScaleTowards(UsualScale);
        AlphaDown();
        SpinHandle(FlightSpin * Clock.Delta);
    }

    void HitWater()
    {
        SpinHandle(WaitingSpin * Clock.Delta);
        m_fAccumInactiveTime += Clock.Delta;
        if (m_fAccumInactiveTime > 1)
            AlphaDown();
    }

    void Hooking()
    {
        BeginShake(amplitude: 35, decrement: 7, phase: 120, increment: 80);
        m_lblWord.Text = LocalizationFish.Get("_Fight_Reel");
        AlphaUp();
        // Borrows the shake of the drag skill, which begins with the next frame.
        m_eReelState = REEL_STATE.DraggingShaking;
    }

    void Active()
    {
        SetScale(UsualScale);
        AlphaUp();
        Settle(REEL_STATE.Nil);
    }

    /// <summary>
    /// Lasts one frame and starts a single pulse, up to 1.2 and back to 1, however long the finger
    /// stays.
    /// </summary>
    void PressActive()
    {
        ScaleTowards(PressedScale);
        AlphaUp();
        Settle(REEL_STATE.ActiveScaleUp);
    }

    void ActiveScaleUp()
    {
        if (ScaleTowards(PressedScale))
            m_eReelState = REEL_STATE.ActiveScaleDown;
    }

    void ActiveScaleDown()
    {
        if (ScaleTowards(UsualScale))
            m_eReelState = REEL_STATE.Nil;
    }

    void Inactive()
    {
        const float GreyAfter = 1.5f;
        m_fAccumInactiveTime += Clock.Delta;
        if (m_fAccumInactiveTime <= GreyAfter)
            return;
        SetScale(MathUtil.FloatNearTo(m_tmReelButton.Scale.X, UsualScale, Clock.Delta, GreyingRate));
        AlphaDown();
        // Both must have arrived. The exact test of the alpha can succeed because AlphaDown ends
        // on IdleAlpha itself.
        if (MathUtil.IsFloatValueEqual(m_tmReelButton.Scale.X, UsualScale, 0.001f) && m_sprReelIcon.Alpha == IdleAlpha)
            (m_fAccumInactiveTime, m_eReelState) = (0, REEL_STATE.Nil);
    }

    void DraggingGo()
    {
        if (!SwingOut(Vector3.UnitX * FishSide))
            return;
        Core.m_CamMain.PlayCamToOut();
        WobbleCamera();
        m_eReelState = REEL_STATE.DraggingBack;
    }

    void DraggingBack()
    {
        if (!SwingBack(Vector3.UnitX * FishSide))
            return;
        // The phase carries the movement on. To the right, the first sine is that of 270 + 45 =
        // 315 degrees, about -35 at amplitude 50, close to where SwingBack ended beyond -30. To
        // the left, 90 + 45 gives +35.
        BeginShake(ShakeBegin, ShakeDecrement, phase: TargetFishInfo.m_bMoveRight ? 270 : 90, increment: 45);
        m_eReelState = REEL_STATE.DraggingShaking;
    }

    void PowerGo()
    {
        WobbleCamera();
        if (SwingOut(Vector3.UnitY))
            m_eReelState = REEL_STATE.PowerBack;
    }

    void PowerBack()
    {
        if (!SwingBack(Vector3.UnitY))
            return;
        BeginShake(ShakeBegin, ShakeDecrement, phase: 270, increment: 45);
        Settle(REEL_STATE.PowerShaking);
    }

    void PowerEnd()
    {
        // A reel that is still held keeps its angles and turns on.
        if (!m_bReelBtnDn)
            ResetRotAngle();
        Settle(REEL_STATE.Nil);
    }

    void Retry()
    {
        Ready();
        // Replaces the Ready state that Ready() has just set, before its frame could bring back
        // the cast button.
        Settle(REEL_STATE.HitWater);
    }

    void Settle(REEL_STATE next)
    {
        ResetReelPosition();
        m_eReelState = next;
    }

    /// <summary>True at the far end.</summary>
    bool SwingOut(Vector3 way)
    {
        CheckBoostInput();
        // The product gives the distance along the way, so one method serves left, right and up.
        float reach = Vector3.Dot(m_tmReelButton.Position, way) + SwingStep;
        m_tmReelButton.Position = way * Math.Min(reach, SwingReach);
        ScaleTowards(UsualScale);
        if (reach <= SwingReach)
            return false;
        // Opened again, since CheckBoostInput closes it once used: a finger still down takes hold
        // on the way back or in the shake.
        m_bCheckBoostInput = true;
        SetScale(UsualScale);
        return true;
    }

    /// <summary>True once it is well past the middle.</summary>
    bool SwingBack(Vector3 way)
    {
        CheckBoostInput();
        // The goal lies far beyond SwingTurn, so the button is still moving when it passes -30.
        float reach = MathUtil.FloatNearTo(Vector3.Dot(m_tmReelButton.Position, way), -SwingReach, Clock.RealDelta, SwingBackRate);
        m_tmReelButton.Position = way * reach;
        return reach < -SwingTurn;
    }

    void BeginShake(float amplitude, float decrement, float phase, float increment)
    {
        (_fShakeArg1_Begin, _fShakeArg1_Decrement) = (amplitude, decrement);
        ShakingValue_Arg2(phase, increment);
        m_fAccumTime = 0;
    }

    void Shake(Vector3 axis)
    {
        CheckBoostInput();
        // The phase grows before it is used, and by frame: a bite begins at 120 + 80 = 200
        // degrees, an offset of about -12.
        _fShakeArg2_Begin += _fShakeArg2_Increment;
        m_fAccumTime += Clock.RealDelta;
        if (m_fAccumTime > ShakeStepSeconds)
        {
            m_fAccumTime = 0;
            _fShakeArg1_Begin -= _fShakeArg1_Decrement;
        }
        if (_fShakeArg1_Begin < 0)
        {
            // Also sets Nil when the lesson is the caller, should its shake outlast the amplitude.
            Settle(REEL_STATE.Nil);
            return;
        }
        m_tmReelButton.Position = axis * MathF.Sin(_fShakeArg2_Begin * Maths.Radians) * _fShakeArg1_Begin;
        ScaleTowards(UsualScale);
    }

    static void WobbleCamera()
    {
        Core.m_CamMain.ResetWobbleValue();
        Core.m_CamMain.SetbVibAmp(1);
        Core.m_CamMain.SetbCamWobble(true);
    }

    /// <summary>True when it has arrived.</summary>
    bool ScaleTowards(float goal)
    {
        SetScale(Maths.Approach(m_tmReelButton.Scale.X, goal, ScaleRate * Clock.Delta));
        return m_tmReelButton.Scale.X == goal;
    }

    void SetScale(float scale) => m_tmReelButton.Scale = new(scale, scale, 1);

    void AlphaUp() => Fade(1);

    void AlphaDown()
    {
        float alpha = MathUtil.FloatNearTo(m_sprReelIcon.Alpha, IdleAlpha, Clock.Delta, GreyingRate);
        // Snaps to the goal when within 0.001, for Inactive waits for exactly this value.
        Fade(alpha - IdleAlpha < 0.001f ? IdleAlpha : alpha);
    }

    void Fade(float alpha)
    {
        // Alpha 0.35 gives light 0.5, and alpha 1 gives full light.
        float light = float.Lerp(IdleGrey, 1, Maths.Share(IdleAlpha, 1, alpha));
        m_goFrost.Active = alpha < 1;
        m_sprReelIcon.Colour = new(light, light, light, alpha);
        // These take the grey but not the transparency.
        foreach (var widget in m_arrTinted)
            widget.Colour = new(light, light, light);
    }
}
