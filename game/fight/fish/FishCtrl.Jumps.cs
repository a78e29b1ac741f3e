// Jumps: by the clock, and when the fish crosses the band before the angler. Its clip carries the mouth out of the water and back.
public sealed partial class FishCtrl
{
    const float JumpRollSeconds = 0.5f;
    const float BandLeft = -1.179421f, BandRight = 0.655578f;
    const float NearestZoomJump = 11;
    /// <summary>No part of a jump lasts longer, whatever its clip does.</summary>
    const float LongestLeap = 3;
    /// <summary>A leap that would leave the picture is shown to begin further back.</summary>
    const float RunUp = 0.55f;

    Routine? jumpTimer;
    /// <summary>Where the root of the model would stand during the leap, before staging.</summary>
    Vector3 takeOff;
    float driftAtTakeOff;

    public ZOOM_IN_ZONE m_eZoomInZone { get; private set; }

    static float WaterLine => InGameData.fUnderWaterDepth * TargetFishInfo.m_fAfterJumpScale;
    static bool LessonAsksForJump => (VeMu_TutorialOneController.IsOn && VeMu_TutorialOneController.sm_FishJump)
        || (VeMu_AngerDoubleHitSkillController.IsOn && VeMu_AngerDoubleHitSkillController.sm_FishJump);
    bool IsLeapOver => !IsLeaping || stateTime > LongestLeap;

    public void StopFishJump()
    {
        KillJump();
        TargetFishInfo.m_bJump = false;
    }

    void KillJump() => StopRoutine(jumpTimer);

    void WillJump()
    {
        KillJump();
        if (IsFish && !TUI_WorldSphere.sm_bTutorial)
            jumpTimer = StartRoutine(TimeToJump());
    }

    Steps TimeToJump()
    {
        while (true)
        {
            yield return Seconds(JumpRollSeconds);
            bool free = m_eFishState == FISH_STATE.Fighting && !TargetFishInfo.m_bJump && !FightingUtil.IsFishHelpless;
            if (free && TargetFishInfo.m_fJumpOdds > Chance.Range(0, 100))
            {
                DrawCameraPace();
                Jump();
            }
        }
    }

    void CheckZoomInZone()
    {
        bool inside = m_vFishPos.X is >= BandLeft and <= BandRight;
        m_eZoomInZone = !inside ? ZOOM_IN_ZONE.Outside : m_eZoomInZone == ZOOM_IN_ZONE.Outside ? ZOOM_IN_ZONE.EnterInto : ZOOM_IN_ZONE.Inside;
        if (m_eZoomInZone != ZOOM_IN_ZONE.EnterInto || !IsZoomInJump())
            return;
        Jump();
        TargetFishInfo.m_nJumpOdds = s_facCurr._bJumpCtrl || LessonAsksForJump ? 0 : Row.m_iZoomInJumpChance;
        VeMu_TutorialOneController.sm_FishJump = false;
        ZoomIn();
    }

    static void ZoomIn()
    {
        // Close up, the camera must rise with the fish, or the gauges would cover it.
        _InGamCoreCtrl.m_CamMain.SetPursueVSpeed(InGameData.fChaseRoughVSpeed);
        _InGamCoreCtrl.m_CamMain.PlayCamToOut();
    }

    static bool IsZoomInJump()
    {
        bool able = TargetFishInfo.m_bAllowFishJump && TargetFishInfo.m_fVirDist >= NearestZoomJump && !FightingUtil.IsFishHelpless;
        if (!able || FightingInfo.m_fCurStunDMG > FightingInfo.m_fStunMaxDMG || InGameInfo.m_bUseStunOk)
            return false;
        static bool Roll() => Chance.Range(0, 100) < TargetFishInfo.m_nJumpOdds;
        if (LessonAsksForJump || s_facCurr._bJumpCtrl || (TUI_WorldSphere.sm_bChallenge && Roll()) || Roll())
            return true;
        TargetFishInfo.m_nJumpOdds += Row.m_iZoomInJumpChanceUp;
        return false;
    }

    static void DrawCameraPace() =>
        _InGamCoreCtrl.m_CamMain.SetPursueVSpeed(Chance.Range(0, 2) == 1 ? InGameData.fChaseSoftVSpeed : InGameData.fChaseRoughVSpeed);

    void Jump()
    {
        TakeOff(FISH_STATE.PreJumping);
        Line.SetLineState(LINE_STATE.Curve);
        Rod.SetRodState(ROD_STATE.Straighten);
    }

    void TakeOff(FISH_STATE next)
    {
        TargetFishInfo.m_bJump = true;
        m_vFishPos.Y = InGameData.fFishJumpDepth * TargetFishInfo.m_fAfterJumpScale;
        takeOff = m_vFishPos;
        var shown = Staging.Shown(takeOff, shownMetres);
        var ahead = _InGamCoreCtrl.m_CamMain.Node.Forward;
        float offCentre = shown.X + drift - (ahead.X / ahead.Z * shown.Z + Staging.Middle / 2);
        driftAtTakeOff = drift - Heading * Math.Clamp(offCentre * Heading + RunUp, 0, 2 * RunUp);
        m_tmFish.Angles = new(0, 90 * Heading, 0);
        PlayAnimation(FISH_ANI_TYPE.Jump);
        SetAniSpeed(1);
        m_eFishState = next;
    }

    Vector3 MouthInLeap() => takeOff + (m_tmLureDummy.WorldPosition - m_tmFish.WorldPosition) * (size / m_tmFish.Scale.X);

    /// <summary>Follows the mouth upwards; true, with a splash, when it is out.</summary>
    bool BreaksSurface()
    {
        m_vFishPos = MouthInLeap();
        if (m_vFishPos.Y <= WaterLine)
            return IsLeapOver;
        _InGamCoreCtrl.PlayEffectSound(INGAME_EFFECT_SOUND.FishJump);
        Effects.TryShowEffect(ParticleEffType.Jump, shownMouth with { Y = 0 });
        return true;
    }

    /// <summary>Follows the mouth through the air; true, with a splash, when it is back.</summary>
    bool Dives()
    {
        m_vFishPos = MouthInLeap();
        if (m_vFishPos.Y >= WaterLine && !IsLeapOver)
            return false;
        _InGamCoreCtrl.m_CamMain.SetbCamWobble(true);
        _InGamCoreCtrl.PlayEffectSound(INGAME_EFFECT_SOUND.FishDive);
        Effects.TryShowEffect(ParticleEffType.FallInWater, shownMouth with { Y = 0 });
        return true;
    }

    /// <summary>True when the clip has run out under water.</summary>
    bool EndsLeap()
    {
        CorrectFishHeight();
        if (!IsLeapOver)
            return false;
        TargetFishInfo.m_bJump = false;
        // The clip has carried the shown fish on from where it dived.
        drift = shownMouth.X - Staging.Shown(m_vFishPos, shownMetres).X;
        PlayAnimation(FISH_ANI_TYPE.Swim);
        return true;
    }

    void UpdatePreJumping()
    {
        if (BreaksSurface())
            m_eFishState = FISH_STATE.Jumping;
    }

    void UpdateJumping()
    {
        if (!Dives())
            return;
        EquipInfo.m_bLoseTens = false;
        Line.SetLineState(LINE_STATE.Straight);
        if (!InGameInfo.m_bUseDargOk)
            Rod.ResetJerkingVariable();
        m_eFishState = FISH_STATE.PostJumping;
    }

    void UpdatePostJumping()
    {
        if (!EndsLeap())
            return;
        EquipInfo.m_bLoseTens = VeMu_AngerDoubleHitSkillController.sm_FishJump = false;
        ResetMovementVariableAfterJump();
        m_eFishState = FISH_STATE.Fighting;
    }
}
