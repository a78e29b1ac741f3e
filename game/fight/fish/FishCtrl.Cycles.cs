/*
 * Moves a fighting fish from mood to mood by way of SetFightingCycleState, which writes
 * TargetFishInfo.m_eCycleState. The step cycle weighs m_fCycleTime against the fish's energy. A
 * directional jump ends in a groggy spell or, if the jerk fails, perhaps in a spell of pulling
 * away; routines lasting fGroggyTime then draw the next mood.
 */
using static FIGHTING_LOOPSTATE;

// The moods of a fighting fish. FightingUtil takes its factors from the one that is on.
public sealed partial class FishCtrl
{
    /// <summary>Seconds since it last calmed down.</summary>
    float m_fCycleTime;

    static bool HasRandomSteps => TUI_WorldSphere.sm_bChallenge && s_facCurr._iRandomStepCtrl == -1;

    static FIGHTING_LOOPSTATE OwnStepCycle => s_facCurr._iRandomStepCtrl switch
    {
        0 => Fighting1StepCycle,
        1 => Fighting2StepCycle,
        _ => Fighting3StepCycle,
    };

    /// <summary>A dizzy fish stays dizzy.</summary>
    public void SetFightingCycleState(FIGHTING_LOOPSTATE eState)
    {
        // The requested mood is dropped here, so no routine that ends late can wake a dizzy fish.
        if (TargetFishInfo.m_eCycleState == DizzyCycle)
            Rod.ResetJerkingVariable();
        else
            TargetFishInfo.m_eCycleState = eState;
    }

    /// <summary>
    /// The cast ties this draw of 0, 1 or 2 to the enum's numbering.
    /// </summary>
    public void SetRandomFightingCycle() => SetFightingCycleState(HasRandomSteps ? (FIGHTING_LOOPSTATE)Chance.Range(0, 3) : OwnStepCycle);

    // The weaker it is, the longer it stays calm before it fights again.
    void UpdateFighting1StepCycle()
    {
        m_fCycleTime += Clock.Delta;
        float energy = TargetFishInfo.m_fEnergy;
        if (s_facCurr._b1StepCtrl && m_fCycleTime > energy)
        {
            m_fCycleTime = 0;
            TargetFishInfo.m_bFightTime = false;
            SetFightingCycleState(Fighting1StepCycle);
        }
        else if (s_facCurr._b23StepCtrl && !TargetFishInfo.m_bFightTime && m_fCycleTime > energy - energy * (TargetFishInfo.m_fCurHP / TargetFishInfo.m_fHP))
        {
            // With energy 10 and a quarter of its HP left, this comes after 7.5 seconds; at full
            // HP, at once.
            SetFightingStepCycle();
            TargetFishInfo.m_bFightTime = true;
        }
    }

    void SetFightingStepCycle()
    {
        int roll = Chance.Range(0, 100) - Row.m_iFightingPattern1;
        // Patterns of 50 and 30 give 0-49 the first cycle, 50-79 the second and 80-99 the third.
        SetFightingCycleState(roll < 0 ? Fighting1StepCycle : roll < Row.m_iFightingPattern2 ? Fighting2StepCycle : Fighting3StepCycle);
    }

    void UpdateStunCycle() => SetFightingCycleState(TempGroggyCycle);

    static void UpdateJerkingFail1Cycle() => PullAway(Row.m_fJerkingFail_1_RunAwayDist);

    static void UpdateJerkingFail2Cycle() => PullAway(Row.m_fJerkingFail_2_RunAwayDist);

    /// <summary>
    /// Spread over fGroggyTime, so a whole spell adds the given metres whatever the frame rate.
    /// </summary>
    static void PullAway(float metres) => TargetFishInfo.m_fVirDist += Clock.Delta * metres / FishDefData.fGroggyTime;

    /// <summary>
    /// While drag time runs without a successful jerk, neither branch is taken and the mood stays.
    /// </summary>
    void UpdateDirectionalJumpCycle()
    {
        if (InGameInfo.m_bInDragTime && InGameInfo.m_bUseDargOk)
        {
            StartRoutine(FishJerkOkGroggyDurationTime());
            SetFightingCycleState(TempGroggyCycle);
        }
        else if (!InGameInfo.m_bInDragTime && !InGameInfo.m_bUseDargOk)
        {
            // Ratios of 30 and 20 mean: below 30 the first failure, below 50 the second, otherwise
            // an ordinary mood.
            float roll = Chance.Range(0f, 100f) - Row.m_fJerkingFail_1_Ratio;
            if (roll < Row.m_fJerkingFail_2_Ratio)
                SetFightingCycleState(roll < 0 ? JerkingFail1Cycle : JerkingFail2Cycle);
            else
                SetRandomFightingCycle();
            StartRoutine(FishJerkFailDurationTime());
        }
    }

    Steps FishJerkOkGroggyDurationTime()
    {
        yield return Seconds(FishDefData.fGroggyTime);
        Rod.ResetJerkingVariable();
        InGameUICtrl.InGameFighting.LineStyle(LINE_STYLE.End);
        InGameUICtrl.GetCtrl_Main.ActiveReelEffect(false);
        if (!InGameUICtrl.GetCtrl_Tension.IsStunActive)
            SetRandomFightingCycle();
    }

    Steps FishJerkFailDurationTime()
    {
        yield return Seconds(FishDefData.fGroggyTime);
        // The mood may have changed during the wait; only a failure mood is replaced.
        if (TargetFishInfo.m_eCycleState is JerkingFail1Cycle or JerkingFail2Cycle)
            SetRandomFightingCycle();
        InGameUICtrl.GetCtrl_Main.ActiveReelEffect(false);
    }
}
