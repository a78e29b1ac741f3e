// The lift out of the water in slow motion, up to the white flash. Then the fish is a trophy on the line.
public sealed partial class FishCtrl
{
    const float LongestLift = 5, LongestWhiteOut = 2;
    const float CatchScreenDelay = 0.01f;
    /// <summary>The sizes for which the two ends of the lift's tuning hold.</summary>
    const float SmallestLift = 0.5f, LargestLift = 1.5f;
    /// <summary>At the top it is this far from the angler and, for each unit of its size, this long.</summary>
    const float LiftDepth = 2.6f, LiftedLength = 1.2f;
    /// <summary>Its middle ends so far below the height of the lift.</summary>
    const float LiftSag = 0.15f;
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
        float large = Maths.Share(SmallestLift, LargestLift, TargetFishInfo.m_fAfterJumpScale);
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
        var eye = Core.m_CamMain.Node;
        var turn = eye.WorldRotation * Turn.Of(LiftPitch, LiftYaw + LiftSpin * stateTime, 0);
        var middle = new Vector3(eye.Forward.X / eye.Forward.Z * LiftDepth, liftHeight - LiftSag, LiftDepth);
        float share = Clock.Delta * m_fLiftSpeed;
        shownMouth = Maths.Lerp(shownMouth, middle + Vector3.Transform(Vector3.UnitZ, turn) * (size * LiftedLength / 2), share);
        m_tmFish.Scale = Maths.Lerp(m_tmFish.Scale, new Vector3(size * LiftedLength), share);
        m_tmFish.Rotation = Turn.Slerp(m_tmFish.Rotation, turn, share);
        Line.SetFishLandingPoint(shownMouth + LineAbove);
    }

    void EndLift()
    {
        SetAniSpeed(1);
        Clock.Scale = m_fTimeScale = 1;
        m_eFishState = FISH_STATE.WhiteOut;
        InGameUICtrl.GetCtrl_SomeEffect.Action_E_TwinkleWhiteScreen();
        Core.m_SoundObject.PlayNormalEffect(INGAME_EFFECT_SOUND.ResultMark);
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
        Core.m_CamMain.SetMainCamState(MAIN_CAM_STATE.Ready);
        Core.m_CamMain.InitMainCamera();
        Effects.StopAll();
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
