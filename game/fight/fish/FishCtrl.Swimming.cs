// From the bite to the boat: the first run, swimming from side to side, and the struggle at the surface.
public sealed partial class FishCtrl
{
    /// <summary>It swims no further to either side.</summary>
    const float Bank = 3.9f;
    /// <summary>After a jump further out than this it heads for the middle; else it turns round by chance.</summary>
    const float OffCentre = 2.5f;
    /// <summary>
    /// Drawn after a jump near the middle: about one jump in four ends with the fish facing the
    /// other way.
    /// </summary>
    const int TurnsRoundPercent = 25;
    const float RunAwayDelay = 0.03f;
    /// <summary>
    /// Units a second. RiseSpeed also moves the mouth, up and down alike, during the struggle.
    /// </summary>
    const float RiseSpeed = 0.5f, SinkSpeed = 0.25f;

    /// <summary>Near the boat its mouth is between these heights, and is drawn towards this side.</summary>
    const float LowestMouth = -0.05f, HighestMouth = 0.3f, BesideTheBow = 0.6f, CentringRate = 1.5f;
    /// <summary>Head up and to the right, so that the rod does not cover it, it throws itself about; worn out, it rolls over and slows down.</summary>
    const float StrugglePitch = -28, StruggleYaw = 110, Thrash = 24, ThrashRate = 2.2f, WornRoll = 40, WornSpeed = 0.45f, TurnRate = 5;

    /// <summary>It heads for a place; else it swims to and fro about that place.</summary>
    bool m_bTargetMove;
    /// <summary>
    /// DrawPattern fills these together, target and band within the banks. m_fAccumTime is the time
    /// spent swimming to and fro; it stands still while the fish heads for its target.
    /// </summary>
    float m_fTargetPos, m_fTargetSpeed, m_fMoveMin, m_fMoveMax, m_fMoveSpeed, m_fMoveTime, m_fAccumTime;

    /// <summary>
    /// The side as a sign, so that one formula serves both directions.
    /// </summary>
    static float Heading => TargetFishInfo.m_bMoveRight ? 1 : -1;

    /// <summary>
    /// It ends in Idle, so the table in OnCreated runs it for a single frame each time the state is
    /// set.
    /// </summary>
    void UpdateReady()
    {
        // This comes first because a RunAway still waiting out its delay would find the Idle set
        // below and start the run.
        StopRoutines();
        EndLanding();
        m_animationFish.Stop();
        m_vFishPos = SceneEnvConfig.vFishDefaultPos;
        m_fCycleTime = 0;
        // A jump that the loss cut short must not hold the fish of a retry still.
        TargetFishInfo.m_bJump = false;
        TargetFishInfo.m_eCycleState = FIGHTING_LOOPSTATE.RunAwayCycle;
        Effects.StopAll();
        _InGamCoreCtrl.StopEffectSound(INGAME_EFFECT_SOUND.FishSplash);
        m_eFishState = FISH_STATE.Idle;
    }

    /// <summary>
    /// Runs for one frame: it records where the fight begins, then leaves the fish Idle until the
    /// RunAway routine takes over.
    /// </summary>
    void UpdateBiteLure()
    {
        TargetFishInfo.m_fHookBeginTime = (float)Clock.Time;
        TargetFishInfo.m_fVirDist_OnceMax = TargetFishInfo.m_fCurrTime_Fighting = TargetFishInfo.m_fCurrNum_Fighting = 0;
        TargetFishInfo.m_fVirDist = shownMetres = _InGamCoreCtrl.m_ElementCtrl_Lure.GetVirtualDist();
        // The limit is a distance from the angler, so the run is added to where the lure lies:
        // with the lure at 30 and a run of 20, the run ends beyond 50.
        TargetFishInfo.m_fCurRunAwayDist = TargetFishInfo.m_fRunAwayDist + TargetFishInfo.m_fVirDist;
        m_vFishPos = SpecialData.vWatingLurePos;
        drift = 0;
        StartRoutine(RunAway());
        m_eFishState = FISH_STATE.Idle;
    }

    Steps RunAway()
    {
        yield return Seconds(RunAwayDelay);
        // If another state was set during the delay, that state wins and the run is dropped.
        if (m_eFishState != FISH_STATE.Idle)
            yield break;
        m_eFishState = FISH_STATE.RunAway;
        SetFightingCycleState(HasRandomSteps ? FIGHTING_LOOPSTATE.RunAwayCycle : OwnStepCycle);
    }

    void UpdateRunAway()
    {
        TargetFishInfo.m_fVirDist += Clock.Delta * TargetFishInfo.m_fRunAwaySpeed;
        if (TargetFishInfo.m_fVirDist <= TargetFishInfo.m_fCurRunAwayDist)
            return;
        // The limit takes the distance really reached, including what the last frame ran over:
        // 50.4 in place of 50, say.
        TargetFishInfo.m_fCurRunAwayDist = TargetFishInfo.m_fVirDist;
        m_eFishState = FISH_STATE.Fighting;
        WillJump();
        InGameStateCtrl.SETCurrent = STATE_INGAME.Fighting;
        // Only place and side are drawn here; speed, band and staying time remain from the last
        // DrawPattern, which set-up has called through ResetMovementVariable.
        m_fTargetPos = Chance.Range(-Bank, Bank);
        TargetFishInfo.m_bMoveRight = m_fTargetPos > 0;
        TargetFishInfo.m_bFightTime = false;
        if (!InGameInfo.m_bUseStunOk)
            SetFightingCycleState(FIGHTING_LOOPSTATE.Fighting2StepCycle);
    }

    /// <summary>
    /// Distance is tested before movement, so a fish pulled near the boat leaves this state even in
    /// mid-jump. While m_bJump is set, the swimming leaves m_vFishPos alone.
    /// </summary>
    void UpdateFighting()
    {
        if (TargetFishInfo.m_fVirDist < FishDefData.NearZone)
        {
            StopFishJump();
            m_eFishState = FISH_STATE.PreLanding;
        }
        else if (!TargetFishInfo.m_bJump)
            UpdateMovement();
    }

    void UpdateMovement()
    {
        if (m_bTargetMove)
            MoveTarget();
        else
            MoveBackAndForth();
        CorrectFishHeight();
    }

    void MoveTarget()
    {
        m_vFishPos.X += Heading * m_fTargetSpeed * Clock.Delta;
        // Multiplying by Heading makes "past the target" positive on both sides: heading left for
        // -2 and now at -2.1 gives -0.1 × -1 = 0.1, so it is put on -2. A target behind the fish
        // would count as reached at once, hence side and target must be set together.
        if ((m_vFishPos.X - m_fTargetPos) * Heading > 0)
        {
            m_vFishPos.X = m_fTargetPos;
            m_bTargetMove = false;
        }
        else
            CheckZoomInZone();
    }

    void MoveBackAndForth()
    {
        m_fAccumTime += Clock.Delta;
        // A fish outside the banks is first brought back, even when its time is up; only then does
        // it get a new pattern or swim its band.
        if (MathF.Abs(m_vFishPos.X) > Bank)
            m_vFishPos.X -= MathF.CopySign(m_fMoveSpeed * Clock.Delta, m_vFishPos.X);
        else if (m_fAccumTime > m_fMoveTime)
            ResetMovementVariable();
        else
            SwimBetween(m_fMoveMin, m_fMoveMax, m_fMoveSpeed);
    }

    void SwimBetween(float left, float right, float speed)
    {
        m_vFishPos.X += Heading * speed * Clock.Delta;
        // It turns only at the end it is swimming towards. A fish that starts outside the band but
        // faces it therefore keeps its course instead of flickering: at 2, going left in a band
        // from -1 to 1, it swims on until it is below -1.
        TargetFishInfo.m_bMoveRight = TargetFishInfo.m_bMoveRight ? m_vFishPos.X <= right : m_vFishPos.X < left;
    }

    /// <summary>
    /// Starts a whole new round: the stay clock at zero, a fresh target to head for, and the zone
    /// back to Outside before CheckZoomInZone looks again.
    /// </summary>
    void ResetMovementVariable()
    {
        m_eZoomInZone = ZOOM_IN_ZONE.Outside;
        m_fAccumTime = 0;
        m_bTargetMove = true;
        DrawPattern(right: Chance.Range(0, 2) == 0);
    }

    /// <summary>
    /// Neither m_bTargetMove nor m_fAccumTime is touched, so the phase that the jump broke into
    /// goes on with new numbers. The comparison with the percentage is made first; != then flips
    /// the side when the roll falls below it and keeps it otherwise.
    /// </summary>
    void ResetMovementVariableAfterJump() => DrawPattern(MathF.Abs(m_vFishPos.X) > OffCentre
        ? m_vFishPos.X < 0
        : TargetFishInfo.m_bMoveRight != Chance.Range(0, 100) < TurnsRoundPercent);

    void DrawPattern(bool right)
    {
        // The side must be set before the target is worked out, because Heading reads it.
        TargetFishInfo.m_bMoveRight = right;
        // At 3, going right with an offset of 2, the target is 5, cut to 3.9; a band of 1 then
        // runs from 2.9 to 3.9, as its outer end is cut too.
        m_fTargetPos = Math.Clamp(m_vFishPos.X + Heading * Chance.Range(Row.m_fCenterOffsetMin, Row.m_fCenterOffsetMax), -Bank, Bank);
        m_fTargetSpeed = Chance.Range(Row.m_fCenterSpeedMin, Row.m_fCenterSpeedMax);
        float band = Chance.Range(Row.m_fMoveOffsetMin, Row.m_fMoveOffsetMax);
        m_fMoveMin = MathF.Max(m_fTargetPos - band, -Bank);
        m_fMoveMax = MathF.Min(m_fTargetPos + band, Bank);
        m_fMoveSpeed = Chance.Range(Row.m_fMoveSpeedMin, Row.m_fMoveSpeedMax);
        m_fMoveTime = Chance.Range(Row.m_fMoveStayTimeMin, Row.m_fMoveStayTimeMax);
    }

    void CorrectFishHeight()
    {
        float speed = m_vFishPos.Y < InGameData.fUnderWaterDepth ? RiseSpeed : SinkSpeed;
        m_vFishPos.Y = Maths.Approach(m_vFishPos.Y, InGameData.fUnderWaterDepth, speed * Clock.Delta);
    }

    /// <summary>True when it has got out of the near zone again, and the far fight goes on.</summary>
    bool CheckVirtualZone()
    {
        // The same limit as in UpdateFighting, with the equal case on this side, so each distance
        // belongs to one of the two fights. After true the caller must return, since the state has
        // changed.
        if (TargetFishInfo.m_fVirDist < FishDefData.NearZone)
            return false;
        WillJump();
        ResetMovementVariable();
        StopParticle();
        PlayAnimation(FISH_ANI_TYPE.Swim);
        m_eFishState = FISH_STATE.Fighting;
        return true;
    }

    /// <summary>
    /// Three stretches: from 10.5 the far fight resumes, from 10 up to that it swims from bank to
    /// bank, and below 10 the rest runs once and hands over to Struggling.
    /// </summary>
    void UpdatePreLanding()
    {
        if (CheckVirtualZone())
            return;
        if (TargetFishInfo.m_fVirDist >= FishDefData.SurfacingDistance)
        {
            SwimBetween(-Bank, Bank, 1);
            return;
        }
        if (FightingUtil.IsFishHelpless && TargetFishInfo.m_fCurHP <= 0)
            InGameUICtrl.InGameFighting.HpBarState(FISHINFO_STATE.Down);
        TargetFishInfo.m_bMoveRight = m_vFishPos.X < 0;
        // Set at once, not eased. UpdateStruggling starts with stateTime 0, where the sine is 0,
        // so the thrashing sets out from this very yaw.
        m_tmFish.Angles = new(StrugglePitch, StruggleYaw, 0);
        PlayAnimation(FISH_ANI_TYPE.Struggling, loop: true);
        Line.SetLineState(LINE_STATE.Straight);
        m_eFishState = FISH_STATE.Struggling;
    }

    void UpdateStruggling()
    {
        if (CheckVirtualZone())
            return;
        if (TargetFishInfo.m_fVirDist < FishDefData.LandingDistance)
        {
            BeginLanding();
            return;
        }
        UpdateStrugglingMovement();
        bool worn = FightingUtil.IsFishHelpless;
        // The yaw swings between 86 and 134 degrees, once in about 2.9 seconds.
        var angles = new Vector3(StrugglePitch, StruggleYaw + Thrash * MathF.Sin(stateTime * ThrashRate), worn ? WornRoll : 0);
        // Turning by a share each frame lets the roll of a worn fish come in gradually, and go
        // again if it recovers.
        m_tmFish.Rotation = Turn.Slerp(m_tmFish.Rotation, Turn.Of(angles), TurnRate * Clock.Delta);
        SetAniSpeed(worn ? WornSpeed : 1);
        UpdateParticle();
    }

    void UpdateStrugglingMovement()
    {
        m_vFishPos.X = MathUtil.FloatNearTo(m_vFishPos.X, BesideTheBow, Clock.Delta, CentringRate);
        // Reeling lifts the mouth out of the water, resting lets it sink just under. The whole way
        // of 0.35 takes 0.7 seconds, and UpdateParticle follows by showing foam only above 0.
        m_vFishPos.Y = Maths.Approach(m_vFishPos.Y, _InGamCoreCtrl.GetReelRotAngle() > 0 ? HighestMouth : LowestMouth, RiseSpeed * Clock.Delta);
    }

    /// <summary>
    /// It hands over through the game state and does not set m_eFishState itself.
    /// </summary>
    void BeginLanding()
    {
        StopParticle();
        InGameUICtrl.InGameFighting.HpBarState(FISHINFO_STATE.Out);
        InGameStateCtrl.SETCurrent = STATE_INGAME.Landing;
        SetFightingCycleState(FIGHTING_LOOPSTATE.Nil);
        InGameUICtrl.GetCtrl_Main.ActiveReelEffect(false);
    }

    /// <summary>White water round a fish that has its head out.</summary>
    void UpdateParticle()
    {
        if (m_vFishPos.Y <= 0)
        {
            StopParticle();
            return;
        }
        // Height 0 is the water line, so the foam stays on the surface below the raised mouth.
        var place = m_tmFish.WorldPosition with { Y = 0 };
        Effects.TryShowEffect(ParticleEffType.Rewind, place);
        Effects.MoveEffect(ParticleEffType.Rewind, place);
    }

    static void StopParticle() => Effects.StopEffect(ParticleEffType.Rewind);
}
