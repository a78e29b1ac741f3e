// The fight: reeling, the three ways to lose the line, and the messages that cheer the player on.
public sealed partial class InGameStateCtrl
{
    /// <summary>Where the camera of the line stands among the others: in a fight it draws over the gauges.</summary>
    public const int LineBehindWidgets = 1, LineBeforeWidgets = 12;
    const float ExhaustedHp = 0.001f, LeastDivisorHp = 0.01f;
    const float FullTurn = 360, WeightPerTurn = 0.5f;
    /// <summary>A beginner's line is guarded for so many casts.</summary>
    public const int ProtectedCasts = 3;
    const int ProtectedBelowLevel = 3;
    const float HintLock = 0.2f;

    /// <summary>The title of the failure pop-up, by <see cref="LineBreak"/>.</summary>
    static readonly string[] failureTitles = ["diaoyu_jieguo01", "diaoyu_jieguo03", "diaoyu_jieguo02"];

    /// <summary>The end of the gauge that the beginner's hint points at.</summary>
    public LeftOrRight leftOrRigth;

    static bool IsHeld => _InGamCoreCtrl.m_ElementCtrl_Fish.IsPauseForBeginner;
    static bool IsOverTense => EquipInfo.m_fOverTensTime > InGameData.fLineBreakTime;

    /// <summary>On the first casts at the first place a line that would be lost brings a hint instead.</summary>
    static bool IsProtected => TUI_WorldSphere.sm_bTutorial
        || (MapInfo.CurPlace.m_strID.Equals(MapInfo.Place1_1, StringComparison.OrdinalIgnoreCase) && !IsHeld
            && UserInfo.PlayData.m_nCastingCnt <= ProtectedCasts && Player.m_nLevel < ProtectedBelowLevel);

    void EnterBreaking()
    {
        fightRuns = true;
        _fFightingBenginTime = Clock.RealTime;
        FightingUtil.SetTargetFishFighting();
        if (!TUI_WorldSphere.sm_bChristmasActivities)
        {
            _InGamCoreCtrl.StopEnvirSound();
            _InGamCoreCtrl.m_SoundObject.PlayFightingSound();
        }
        EquipInfo.ResetEquipAttrSet();
        EquipUtil.SetEquipInfo();
        if (ChipData.isChipUse)
        {
            ChipData.isChipUse = false;
            Player.chipLastUseTime = ChampionshapesDate.GetNowDateString();
        }
    }

    void UpdateBreaking()
    {
        if (!IsHeld)
            BrakeRunAway(m_mainCtrl.GetReelRotAngle());
        if (IsOverTense)
            Strain(LineBreak.PullHigh, LeftOrRight.Right, isNoted: !TUI_WorldSphere.sm_bChallenge);
        else
            CheckOverTensionMessage();
    }

    static void BrakeRunAway(float angle)
    {
        if (angle > 0)
        {
            // The same reeling takes the hit points to 0 and below, where the run would grow instead of shrink.
            float share = EquipInfo.m_fPower * Clock.Delta / Math.Max(TargetFishInfo.m_fCurHP, LeastDivisorHp);
            TargetFishInfo.m_fCurRunAwayDist = Math.Max(TargetFishInfo.m_fCurRunAwayDist - TargetFishInfo.m_fRunAwayDist * share, 0);
            FightingUtil.ChangeFishHp(angle);
        }
        FightingUtil.UpdatePull(angle);
        m_tensionCtrl.TensionValueTo(EquipInfo.m_fCurTensRate);
    }

    static void EnterFighting()
    {
        PlaceLine();
        Announce(UI_STATE_INGAME.Fighting);
        TargetFishInfo.m_bFightTime = false;
    }

    /// <summary>In a fight the line is drawn over the gauges, but not through the words of a lesson.</summary>
    public static void PlaceLine() =>
        CameraSub.SetDepth(GETCurrent == STATE_INGAME.Fighting && !Lesson.Speaks ? LineBeforeWidgets : LineBehindWidgets);

    static void ExitFighting() => CameraSub.SetDepth(LineBehindWidgets);

    void UpdateFighting()
    {
        if (IsHeld)
            return;
        if (BetaMode.IsBeta)
            OnceMax_VirDistCtrl();
        ProcessReeling();
        if (CheckFightingFail())
            return;
        SendFightingMessage();
    }

    static void OnceMax_VirDistCtrl()
    {
        TargetFishInfo.m_fVirDist_OnceMax = Math.Max(TargetFishInfo.m_fVirDist_OnceMax, TargetFishInfo.m_fVirDist);
        TargetFishInfo.m_fCurrTime_Fighting += Clock.Delta;
        TargetFishInfo.m_fCurrNum_Fighting++;
        Spot.ReadOutFight();
    }

    static void SendFightingMessage()
    {
        CheckOverTensionMessage();
        CheckLongRunMessage();
        CheckRotationMessage();
        CheckGroggyMessage();
    }

    static void ProcessReeling()
    {
        float angle = m_mainCtrl.GetReelRotAngle();
        FightingUtil.UpdatePull(angle);
        FightingUtil.UpdateFishDist(angle, Math.Max(MathF.Floor(m_mainCtrl.GetReelTotRotAngle() / FullTurn) * WeightPerTurn, 1));
        if (angle > 0)
            FightingUtil.ChangeFishHp(angle);
        m_tensionCtrl.TensionValueTo(EquipInfo.m_fCurTensRate);
    }

    /// <summary>True when the fight has stopped. The power skill forgives all but a slack line.</summary>
    public bool CheckFightingFail()
    {
        bool powered = m_tensionCtrl.GetDizzyState() == POWER_STATE.Enable;
        if (EquipInfo.m_fCurTensRate < InGameData.SlackRatio)
            Strain(LineBreak.PullLow, LeftOrRight.Left);
        else if (IsOverTense && powered)
            EquipInfo.m_fOverTensTime = 0;
        else if (IsOverTense)
            Strain(LineBreak.PullHigh, LeftOrRight.Right);
        else if (TargetFishInfo.m_fVirDist > EquipInfo.m_fLineTotalLen && !powered && !TUI_WorldSphere.sm_bTutorial)
            Lose(LineBreak.BeyondLineLen);
        return GETCurrent != STATE_INGAME.Fighting;
    }

    void Strain(LineBreak why, LeftOrRight side, bool isNoted = true)
    {
        if (!IsProtected)
        {
            Lose(why, isNoted);
            return;
        }
        leftOrRigth = side;
        Enter(STATE_INGAME.LineBreakingNoti);
    }

    /// <param name="isNoted">False: the statistics do not learn the reason.</param>
    void Lose(LineBreak why, bool isNoted = true)
    {
        if (isNoted)
            TargetFishInfo.m_lastLineBreakWhy = why;
        Enter(STATE_INGAME.LineBreaking);
        InGameUICtrl.GetCtrl_Fail.SetTitleSp(failureTitles[(int)why]);
    }

    void EnterLineBreakingNoti()
    {
        ProtectPlayer3.Instance.Show(leftOrRigth);
        ViewMask.LockSecond(HintLock);
    }

    static void ProtectWarning()
    {
        if (TUI_WorldSphere.sm_bTutorial || ++UserInfo.PlayData.m_nCastingCnt > ProtectedCasts)
            return;
        int left = ProtectedCasts - UserInfo.PlayData.m_nCastingCnt;
        Spot.m_lblProtect3Text.Text = LocalizationFish.Get("_Tut_Protect") + "\n" + LocalizationFish.Get(left > 0 ? "_Tut_Left" : "_Tut_Last", left);
        Spot.m_goProtect3Mark.Active = true;
    }

    static void ProtectEnd() => Spot.m_goProtect3Mark.Active = false;

    static void CheckOverTensionMessage()
    {
        if (!FightingInfo.m_bAvoidBreakLine)
            return;
        FightingInfo.m_bAvoidBreakLine = false;
        Gauges.Msg_Combo(FIGHTING_MSG.OverTensionGage);
    }

    static void CheckLongRunMessage()
    {
        float seconds = TUI_WorldSphere.sm_bTutorial ? 0 : (float)Clock.Time - TargetFishInfo.m_fHookBeginTime;
        if (MarkNextDue(seconds, FightingInfo.m_arrHookPassTime, FightingInfo.m_arrHookPassTimeNum) is { } step)
            Gauges.Msg_Combo(FIGHTING_MSG.LongRun + step);
    }

    static void CheckRotationMessage()
    {
        if (FightingUtil.IsFishHelpless)
            return;
        float angle = m_mainCtrl.GetReelRotAngle();
        if (angle <= 0)
        {
            FightingInfo.m_fCurAngle = 0;
            Array.Clear(FightingInfo.m_bReelCombo);
            return;
        }
        FightingInfo.m_fCurAngle += angle;
        if (MarkNextDue(FightingInfo.m_fCurAngle / FullTurn, FightingInfo.m_fReelCombo, FightingInfo.m_bReelCombo) is not { } step)
            return;
        Gauges.Msg_Combo(FIGHTING_MSG.Reel5Combo + step);
        RenwuSystemManager.UseComboSuccess_Arr[step]++;
    }

    /// <summary>The first threshold that is reached and was not told yet; it now counts as told.</summary>
    static int? MarkNextDue(float value, float[] thresholds, bool[] told)
    {
        for (int step = 0; step < thresholds.Length; step++)
            if (value >= thresholds[step] && !told[step])
            {
                told[step] = true;
                return step;
            }
        return null;
    }

    static void CheckGroggyMessage()
    {
        if (TargetFishInfo.m_fCurHP > ExhaustedHp || FightingInfo.m_bDizzy)
            return;
        FightingInfo.m_bDizzy = true;
        _InGamCoreCtrl.m_ElementCtrl_Fish.StopFishJump();
        _InGamCoreCtrl.m_ElementCtrl_Fish.SetFightingCycleState(FIGHTING_LOOPSTATE.DizzyCycle);
        Gauges.Msg_Combo(FIGHTING_MSG.Groggy);
    }
}
