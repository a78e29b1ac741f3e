// After the line is lost: the fish mocks the angler with two leaps and swims off.
public sealed partial class FishCtrl
{
    const int TeasingJumps = 2;
    /// <summary>This far aside it has left the picture.</summary>
    const float Gone = 10;

    int m_iJumpCnt;

    static float m_fFleeSpeed => TargetFishInfo.m_fFishLen switch
    {
        < 0.5f => 1.7f,
        < 1 => 3,
        < 1.5f => 4,
        _ => 4.7f,
    };

    void UpdateLineBreaking()
    {
        // Let go just after the bite, it must not set off on its first run.
        StopRoutine(nameof(RunAway));
        KillJump();
        StopParticle();
        TargetFishInfo.m_fHookTotalTime = (float)Clock.Time - TargetFishInfo.m_fHookBeginTime;
        m_iJumpCnt = 0;
        m_eFishState = FISH_STATE.Teasing;
    }

    void UpdateTeasing()
    {
        if (!IsLeapOver)
            m_vFishPos = MouthInLeap();
        else if (IsLeaping || TargetFishInfo.m_nJumpOdds <= 0)
            _GoFailView(FISH_STATE.Idle);
        else if (TargetFishInfo.m_bJump)
        {
            // The leap in which it broke free counts as the first.
            _InGamCoreCtrl.m_CamMain.SetbCamWobble(true);
            m_eFishState = FISH_STATE.TeasingPostJump;
        }
        else
            SetZoomInTeasing();
    }

    void SetZoomInTeasing()
    {
        m_vFishPos.X = drift = 0;
        TakeOff(FISH_STATE.TeasingPreJump);
        ZoomIn();
        SetAniSpeed(1);
    }

    void UpdateTeasingPreJump()
    {
        if (BreaksSurface())
            m_eFishState = FISH_STATE.TeasingJump;
    }

    void UpdateTeasingJump()
    {
        if (!Dives())
            return;
        VibratorCtrl.Instance.Vibe(ViberatorArgs.gc_afterTeasing);
        m_eFishState = FISH_STATE.TeasingPostJump;
    }

    void UpdateTeasingPostJump()
    {
        if (!EndsLeap())
            return;
        if (IsFish && ++m_iJumpCnt < TeasingJumps)
            m_eFishState = FISH_STATE.TeasingRecursive;
        else
            _GoFailView(FISH_STATE.Flee);
    }

    // The camera is still close: only a leap back towards the middle stays in the picture.
    void UpdateTeasingRecursive()
    {
        TargetFishInfo.m_bMoveRight = shownMouth.X < 0;
        SetNormalTeasing();
    }

    void SetNormalTeasing()
    {
        DrawCameraPace();
        TakeOff(FISH_STATE.TeasingPreJump);
    }

    void UpdateFlee() => m_eFishState = FISH_STATE.PostFlee;

    void UpdatePostFlee()
    {
        m_vFishPos.X = Maths.Approach(m_vFishPos.X, Gone * Heading, m_fFleeSpeed * Clock.Delta);
        Effects.TryShowEffect(ParticleEffType.SmallMoveHor, shownMouth with { Y = 0 });
    }

    void _GoFailView(FISH_STATE next)
    {
        m_eFishState = next;
        InGameUICtrl.GetCtrl_Fail.Shit();
    }
}
