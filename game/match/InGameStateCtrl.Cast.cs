// From standing ready to the fish on the hook.
public sealed partial class InGameStateCtrl
{
    const float ReadyLock = 0.2f;
    /// <summary>In a challenge the wait is over as it begins.</summary>
    const float ChallengeHeadStart = 100;

    /// <summary>
    /// Seconds since the wait began, not since the current step: EnterWaiting sets it and no step
    /// resets it, so the times in WaitingProcData count from the start of the wait.
    /// </summary>
    float m_fWaitingTime;
    int m_iWaitingStep;

    void EnterReady()
    {
        ViewMask.LockSecond(ReadyLock);
        _InGamCoreCtrl.TryHideFish();
        _InGamCoreCtrl.PlayEnvirSound();
        UserInfo.Save();
        Announce(UI_STATE_INGAME.Idle);

        EquipInfo.m_fCurTensRate = 0;
        _InGamCoreCtrl.m_ElementCtrl_Rod.SetRodState(ROD_STATE.Ready);
        _InGamCoreCtrl.m_ElementCtrl_Lure.SetLureState(LURE_STATE.Ready);
        _InGamCoreCtrl.m_ElementCtrl_Line.SetLineState(LINE_STATE.Ready);
        _InGamCoreCtrl.m_CamMain.SetMainCamState(MAIN_CAM_STATE.Ready);
        InGameUICtrl.GetCtrl_CastPower.State_Success = CASTING_SUCCESS_STATE.Normal;
        _InGamCoreCtrl.ActiveEquipment(true);
        Gauges.HpBarState(FISHINFO_STATE.Out);
        if (_InGamCoreCtrl.m_ElementCtrl_Fish != null)
            _InGamCoreCtrl.m_ElementCtrl_Fish.SetFishState(FISH_STATE.Ready);

        FightingProcData.fDamage = 0;
        m_mainCtrl.Ready();
        ResetFight();
        ShowSpot();
        TargetFishInfo.m_lastLineBreakWhy = LineBreak.None;
        ProtectEnd();
    }

    /// <summary>
    /// Shared by EnterReady and EnterRetry, so that a new cast and a second try both start without
    /// leftovers of the last fight.
    /// </summary>
    static void ResetFight()
    {
        FightingInfo.Reset();
        InGameUICtrl.GetCtrl_TensionCaution.JudgeState(Tension_CautionState.Safety);
        Gauges.JudgeState_ActiveTopBar(false);
        m_tensionCtrl.SetDizzyState(POWER_STATE.Idle);
    }

    static void ShowSpot()
    {
        if (TUI_WorldSphere.sm_bTutorial)
        {
            Spot.AllInfo_GO_Show(false);
            Spot.ActiveOnReady(false);
            return;
        }
        Spot.AllInfo_GO_Show(true);
        JudgePresent();
        Spot.ActiveOnReady(true);
        User.DestroyItemDurationZero();
        ViewInner_InGameAction.Refresh(true);
        // The flag is cleared after the view opens, so one completion is shown once, not at every
        // return to Ready.
        if (!HandBookInfo.Instance.m_bNewCompletePokedex)
            return;
        HandBookComplete();
        HandBookInfo.Instance.ResetComplete();
    }

    static void HandBookComplete() => SingleView<ViewTiny_FishBookCompleted>.Instance.specialIn();

    static void JudgePresent() => User.AppendFirstEnter(MapInfo.CurPlace.m_strID);

    void UpdateReady()
    {
        // Tutorial, challenge and Christmas visits get no popups from here and go straight to the
        // check of the rod.
        bool popupsMayShow = View_Loading.QuestTryShow && !m_mainCtrl.m_bOnPopInfo
            && !(TUI_WorldSphere.sm_bTutorial || TUI_WorldSphere.sm_bChallenge || TUI_WorldSphere.sm_bChristmasActivities);
        // While the queue answers true, the rod's state is not looked at, so no cast begins in
        // this update.
        if (popupsMayShow && ViewQueue.BiliBili())
            return;
        if (popupsMayShow)
            ViewTiny_ChampionshapeDetail.ShowOnce();
        // The rod starts the cast; this state just follows once it sees Casting there.
        if (_InGamCoreCtrl.m_ElementCtrl_Rod.m_eRodState == ROD_STATE.Casting)
            Enter(STATE_INGAME.Casting);
    }

    static void EnterCasting()
    {
        UserInfo.SaveNot();
        Spot.ReadOutCast();
    }

    void EnterWaiting()
    {
        m_iWaitingStep = 0;
        // With 100 seconds on the clock, steps timed at up to 100 are due at once, but the bite is
        // still rolled, one step an update.
        m_fWaitingTime = TUI_WorldSphere.sm_bChallenge ? ChallengeHeadStart : 0;
        if (TUI_WorldSphere.sm_bChallenge)
            RenwuSystemManager.Instance.UpdateQuest_FishingChallenge(1);
        ProtectWarning();
        MsgManager.Instance.RequestFish(reply =>
        {
            // A failed reply leaves m_lastFishRes as it was, and UpdateWaiting holds a Normal
            // match in this state for as long as that is null.
            if (reply.IsCodeFail)
                return;
            UserInfo.m_lastFishRes = reply;
            InGameInfo.SetGameMode(reply.m_nPlayMode);
        });
        // Stands outside the callback, so it runs whatever the reply says.
        StandardTrade.Instance.Consumble();
    }

    void UpdateWaiting()
    {
        m_fWaitingTime += Clock.Delta;
        // The && binds first: a Normal match waits for both reply and clock, another mode for the
        // clock alone.
        if (InGameInfo.IsNormalMode() && UserInfo.m_lastFishRes is null || m_fWaitingTime < WaitingProcData.fWaitingTime[m_iWaitingStep])
            return;
        // A failed roll moves on to the next entry of both tables, which is tried from the next
        // update on. The tables must therefore end with a chance that cannot fail.
        if (IsHookingFailed())
            m_iWaitingStep++;
        else
            Enter(STATE_INGAME.Loading);
    }

    /// <summary>
    /// A chance of 30 bites on rolls below 30 and fails from 30 up; a chance of 0 never bites.
    /// </summary>
    bool IsHookingFailed() => Chance.Range(0, 100) >= WaitingProcData.nBiteChance[m_iWaitingStep];

    static void ExitWaiting()
    {
        // A mode other than Normal can get here without a reply; the target then keeps its data.
        if (UserInfo.m_lastFishRes is not { } reply)
            return;
        TargetFishInfo.SetFishData(reply.m_strFishID);
        TargetFishInfo.m_fFishLen = reply.m_fFishLength;
        TargetFishInfo.m_fFishWeight = reply.m_fFishWeight;
        // A reply that leaves the hit point length at 0 falls back on the real length: 0 and 42.5
        // give 42.5, while 60 and 42.5 give 60.
        TargetFishInfo.m_fFishLenRelateHP = reply.m_fFishLengthForHP > 0 ? reply.m_fFishLengthForHP : reply.m_fFishLength;
        TargetFishInfo.m_nFishExp = reply.m_iRewardExp;
        TargetFishInfo.m_nFishGold = reply.m_iRewardGold;
        TargetFishInfo.m_nFishScore = reply.m_iRewardScore;
        TargetFishInfo.m_nFishGrade = reply.m_iFishGrade;
        if (MapInfo.CurPlace.RowOf(reply.m_strFishID) is { } here)
            TargetFishInfo.SetMapFishData(here);
        TargetFishInfo.m_fMaxDist = 0;
        Spot.ReadOutFish();
    }

    /// <summary>
    /// TryFish reads the target's ShownId, so ExitWaiting must have filled the target first.
    /// </summary>
    static void EnterLoading() => _InGamCoreCtrl.TryFish();

    static void EnterHooking()
    {
        Announce(UI_STATE_INGAME.Hooking);
        GoNoticeHttp.Instance.m_ScrollNotice.TweenOut();
        Spot.m_btnPause.Node.Active = !TUI_WorldSphere.sm_bTutorial && !TUI_WorldSphere.InContest;
        // The element exists by now: TakeFish makes it when the first model arrives.
        _InGamCoreCtrl.m_ElementCtrl_Fish.SetFishState(FISH_STATE.Hooking);
        _InGamCoreCtrl.m_ElementCtrl_Line.EnableEffect(true);
        _InGamCoreCtrl.m_ElementCtrl_Line.SetLineState(LINE_STATE.CurveToStraight);
        _InGamCoreCtrl.m_ElementCtrl_Rod.SetRodState(ROD_STATE.Hooking);
        _InGamCoreCtrl.m_ElementCtrl_Lure.SetLureState(LURE_STATE.StopAnimate);
        _InGamCoreCtrl.m_CamMain.SetMainCamState(MAIN_CAM_STATE.FishChase);
        _InGamCoreCtrl.m_ParticleCtrl.StopEffect(ParticleEffType.Circlewise);
        Gauges.HpBarState(FISHINFO_STATE.In);
        m_tensionCtrl.TensionValueTo(0);
        m_mainCtrl.SetState(REEL_STATE.Hooking);
        // Both flags together keep the bar from being shown; the tutorial alone still shows it.
        if (!(TUI_WorldSphere.sm_bTutorial && TUI_WorldSphere.sm_AngerTutorial))
            Gauges.JudgeState_ActiveTopBar(true);
        VibratorCtrl.Instance.Vibe(ViberatorArgs.FromFishLength(TargetFishInfo.m_fFishLen));
        // Before the bite there is nothing to pause, so who looked away then finds the fight paused.
        if (Stage.IsUnattended)
            Spot.TryPause();
    }

    /// <summary>
    /// Hooking lasts until its first update; the work is done on entry.
    /// </summary>
    void UpdateHooking() => Enter(STATE_INGAME.Braking);

    /// <summary>
    /// Gives another try at the same fish: unlike EnterReady it leaves the target in place, and it
    /// marks the cast power as Retry instead of Normal.
    /// </summary>
    static void EnterRetry()
    {
        DataEyeSDK.Instance.LevelBegin(LocalizationFish.Get(MapInfo.CurPlace.m_strID + "_Desc"));
        _InGamCoreCtrl.m_ElementCtrl_Rod.SetRodState(ROD_STATE.Retry);
        _InGamCoreCtrl.m_ElementCtrl_Lure.SetLureState(LURE_STATE.Retry);
        _InGamCoreCtrl.m_ElementCtrl_Line.SetLineState(LINE_STATE.Retry);
        _InGamCoreCtrl.m_CamMain.SetMainCamState(MAIN_CAM_STATE.Retry);
        _InGamCoreCtrl.m_ElementCtrl_Fish.SetFishState(FISH_STATE.Ready);
        _InGamCoreCtrl.m_ParticleCtrl.TryShowEffect(ParticleEffType.Circlewise, Vector3.Zero);
        m_mainCtrl.SetState(REEL_STATE.Retry);
        m_mainCtrl.ReadyBtnClick();
        InGameUICtrl.GetCtrl_CastPower.State_Success = CASTING_SUCCESS_STATE.Retry;
        ResetFight();
        TargetFishInfo.m_lastLineBreakWhy = LineBreak.None;
        InGameUICtrl.GetCtrl_CountDown.StartCounting();
        Announce(UI_STATE_INGAME.Retry);
        // The fight starts over at full hit points, undoing the damage of the lost one.
        if (TargetFishInfo.CurFishData.IsFish)
            TargetFishInfo.m_fCurHP = TargetFishInfo.m_fHP;
    }
}
