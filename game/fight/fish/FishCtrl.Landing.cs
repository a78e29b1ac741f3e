// The lift out of the water in slow motion, up to the white flash. Then the fish is a trophy on the line.
public sealed partial class FishCtrl
{
    const float LongestLift = 5, LongestWhiteOut = 2;
    const float CatchScreenDelay = 0.01f;
    /// <summary>At the top it is this far from the angler; for each unit of its size it spans so much, but no more than the picture holds.</summary>
    const float LiftDepth = 2.6f, LiftedSpan = 1.8f, WidestSpan = 1.3f;
    /// <summary>The camera looks no higher than level, so only this share of the lift above the eye is shown.</summary>
    const float ShownAboveEye = 0.1f;
    const float LiftPitch = -52, LiftYaw = 80, LiftSpin = 20;

    static readonly Vector3 LineAbove = new(0.6f, 3, -0.3f);

    float m_fTimeScale = 1, m_fLiftTime, m_fLiftSpeed, m_fLiftAniSpeed, m_fLiftCurrAniSpeed;
    double m_fBeginLiftingTime;
    float liftHeight;
    Trophy? trophy;

    /// <summary>The player has decided about the catch.</summary>
    public void HoistTrophy() => trophy?.Hoist();

    void UpdateLanding()
    {
        SetLandingFishScale();
        TargetFishInfo.m_fHookTotalTime = (float)Clock.Time - TargetFishInfo.m_fHookBeginTime;
        m_fTimeScale = m_fLiftCurrAniSpeed = 1;
        m_fBeginLiftingTime = Clock.RealTime;
        PlayAnimation(FISH_ANI_TYPE.Struggling, loop: true, fadeSeconds: 0.3f);
        Effects.TryShowEffect(ParticleEffType.Jump, m_tmFish.WorldPosition with { Y = 0 });
        Line.SetEndPoint(m_tmLureDummy);
        Line.SetFishLandingPoint(shownMouth + LineAbove);
        Line.SetLineState(LINE_STATE.Landing);
        Line.RenderLine(true);
        m_eFishState = FISH_STATE.Lifting;
    }

    void SetLandingFishScale()
    {
        float large = FishDefData.LiftShare(TargetFishInfo.m_fAfterJumpScale);
        if (TargetFishInfo.m_bSpecial)
        {
            liftHeight = float.Lerp(FishDefData.fLiftHeightLongMin, FishDefData.fLiftHeightLongMax, large);
            m_fLiftSpeed = float.Lerp(FishDefData.fLiftSpeedLongMin, FishDefData.fLiftSpeedLongMax, large);
            m_fLiftAniSpeed = float.Lerp(FishDefData.fAniSpeedLongMin, FishDefData.fAniSpeedLongMax, large);
            m_fLiftTime = FishDefData.fLiftingLongTime;
        }
        else
        {
            liftHeight = float.Lerp(FishDefData.fLiftHeightShortMin, FishDefData.fLiftHeightShortMax, large);
            m_fLiftSpeed = float.Lerp(FishDefData.fLiftSpeedShortMin, FishDefData.fLiftSpeedShortMax, large);
            m_fLiftAniSpeed = float.Lerp(FishDefData.fAniSpeedShortMin, FishDefData.fAniSpeedShortMax, large);
            m_fLiftTime = FishDefData.fLiftingShortTime;
        }
    }

    void UpdateLifting()
    {
        if (stateTime > m_fLiftTime || Clock.RealTime - m_fBeginLiftingTime > LongestLift)
        {
            EndLift();
            return;
        }
        Clock.Scale = m_fTimeScale = MathUtil.FloatNearTo(m_fTimeScale, 0, Clock.Delta, FishDefData.fLiftTimeSpeed);
        m_fLiftCurrAniSpeed = MathUtil.FloatNearTo(m_fLiftCurrAniSpeed, 0, Clock.Delta, m_fLiftAniSpeed);
        SetAniSpeed(m_fLiftCurrAniSpeed);

        // The camera rolls and strays aside as it lifts; the fish keeps its middle before it.
        var eye = _InGamCoreCtrl.m_CamMain.Node;
        var turn = eye.WorldRotation * Turn.Of(LiftPitch, LiftYaw + LiftSpin * stateTime, 0);
        float above = (liftHeight - eye.WorldPosition.Y) * ShownAboveEye;
        var goal = eye.WorldPosition + new Vector3(-(eye.Right.Y * above + eye.Right.Z * LiftDepth) / eye.Right.X, above, LiftDepth);
        var (middle, span) = Bulk();
        float share = Clock.Delta * m_fLiftSpeed;
        shownMouth = Maths.Lerp(shownMouth, goal + m_tmLureDummy.WorldPosition - middle, share);
        m_tmFish.Scale *= Maths.Lerp(1, MathF.Min(size * LiftedSpan, WidestSpan) / span, share);
        m_tmFish.Rotation = Turn.Slerp(m_tmFish.Rotation, turn, share);
        Line.SetFishLandingPoint(shownMouth + LineAbove);
    }

    /// <summary>The middle of the model and its span from corner to corner, with bill, claws and tail.</summary>
    (Vector3 Middle, float Span) Bulk()
    {
        if (_fishRender == null || _fishRender.Mesh is not { } mesh)
            return (m_tmFish.WorldPosition, m_tmFish.Scale.X);
        Vector3 low = _fishRender.Node.ToWorld(mesh.Low), high = _fishRender.Node.ToWorld(mesh.High);
        return ((low + high) / 2, Vector3.Distance(low, high));
    }

    void EndLift()
    {
        SetAniSpeed(1);
        Clock.Scale = m_fTimeScale = 1;
        m_eFishState = FISH_STATE.WhiteOut;
        InGameUICtrl.GetCtrl_SomeEffect.Action_E_TwinkleWhiteScreen();
        _InGamCoreCtrl.m_SoundObject.PlayNormalEffect(INGAME_EFFECT_SOUND.ResultMark);
    }

    /// <summary>The flash hangs the fish up; should it fail to, the catch screen still comes.</summary>
    void UpdateWhiteOut()
    {
        if (stateTime > LongestWhiteOut)
            m_eFishState = FISH_STATE.Hanging;
    }

    void UpdateHanging()
    {
        Clock.Scale = m_fTimeScale = 1;
        _InGamCoreCtrl.m_CamMain.SetMainCamState(MAIN_CAM_STATE.Ready);
        _InGamCoreCtrl.m_CamMain.InitMainCamera();
        Effects.StopAll();
        // Already now: the catch screen opens a frame later, and the boat would flash up.
        _InGamCoreCtrl.m_SceneObject.Blurred = true;
        trophy = new Trophy(m_tmFish, m_tmLureDummy, IsFish, TargetFishInfo.m_nFishGrade);
        Line.SetEndPoint(trophy.Bead);
        Line.RenderLine(true);
        AchievementInfo.RefreshAchvRareUp();
        StartRoutine(Show());
        m_eFishState = FISH_STATE.PostHanging;
        UpdatePostHanging();
    }

    static Steps Show()
    {
        yield return Seconds(CatchScreenDelay);
        InGameUICtrl.GetCtrl_Success.LoadResult();
    }

    void UpdatePostHanging()
    {
        trophy!.Step();
        shownMouth = trophy.Mouth;
        Line.SetFishLandingPoint(trophy.LineTop);
    }

    void EndLanding()
    {
        if (m_fTimeScale < 1)
            Clock.Scale = m_fTimeScale = 1;
        trophy?.TakeDown();
        trophy = null;
    }
}
