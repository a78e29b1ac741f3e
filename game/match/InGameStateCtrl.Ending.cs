// The two ends of a fight.
public sealed partial class InGameStateCtrl
{
    /// <summary>
    /// EnterBreaking sets it and EndFight clears it. The catch count and ReportFight both depend on
    /// it, so entering an end state a second time neither counts nor reports the same fight again.
    /// </summary>
    bool fightRuns;

    /// <summary>
    /// A catch that carries a reward item does not count as a fish. Without a server reply the
    /// reward ID reads as "", and the fish data alone decides.
    /// </summary>
    public bool IsFish() => TargetFishInfo.m_strFishRewardID == "" && TargetFishInfo.CurFishData.IsFish;

    void EnterLanding()
    {
        // The count goes up before the report is sent, so the CatchCnt in it already includes this
        // catch: the third catch reports 3.
        if (fightRuns)
            UserInfo.PlayData.m_nCatchCnt++;
        // Has to run before EndFight, which clears fightRuns; after that ReportFight would return
        // without sending anything.
        ReportFight(won: true);
        ProtectEnd();
        Announce(UI_STATE_INGAME.Success);
        TargetFishInfo.m_fHookTotalTime = (float)Clock.Time - TargetFishInfo.m_fHookBeginTime;
        TargetFishInfo.m_fCurHP = 0;
        Spot.ReadOutLanding();
        _InGamCoreCtrl.m_ElementCtrl_Line.EnableEffect(false);
        _InGamCoreCtrl.m_ElementCtrl_Rod.SetRodState(ROD_STATE.Landing);
        _InGamCoreCtrl.m_ElementCtrl_Fish.SetFishState(FISH_STATE.Landing);
        _InGamCoreCtrl.m_CamMain.SetMainCamState(MAIN_CAM_STATE.Landing);
        _InGamCoreCtrl.ActiveEquipment(false);
        m_tensionCtrl.SetDizzyState(POWER_STATE.Invalid);
        EndFight();

        // The sweep comes before the landing sounds, since it would cut them off if it ran after
        // them.
        InGameCoreCtrl.SafeStopAllEffectSound();
        if (TUI_WorldSphere.sm_bChallenge && ChallengeStage.Selected.State == FiveFishState.FishFive)
            _InGamCoreCtrl.PlayEffectSound(INGAME_EFFECT_SOUND.LandingResultBig);
        _InGamCoreCtrl.PlayEffectSound(TargetFishInfo.m_bSpecial ? INGAME_EFFECT_SOUND.LandingResultBig : INGAME_EFFECT_SOUND.LandingResult);
    }

    void ExitLanding()
    {
        // Runs when the state is left, whatever state comes next. Catches of the tutorial and of a
        // challenge stay out of the handbook, and so do reward items.
        if (!TUI_WorldSphere.sm_bTutorial && !TUI_WorldSphere.sm_bChallenge && IsFish())
            HandBookInfo.Instance.UpdateHandBook(TargetFishInfo.CurFishData.m_strID, TargetFishInfo.m_fFishLen);
    }

    /// <summary>
    /// PostLanding has no entry action, so it lasts only until the next Update, which moves the
    /// match on to Ready.
    /// </summary>
    void UpdatePostLanding() => Enter(STATE_INGAME.Ready);

    void EnterLineBreaking()
    {
        // Lose writes the reason before it enters this state, so the report can read it here. As
        // with a landing, it must be sent before EndFight.
        ReportFight(won: false);
        VibratorCtrl.Instance.Vibe(ViberatorArgs.gc_breakLine);
        EquipInfo.m_fCurTensRate = 0;
        _InGamCoreCtrl.m_ElementCtrl_Rod.SetRodState(ROD_STATE.LineBreaking);
        _InGamCoreCtrl.m_ElementCtrl_Fish.SetFishState(FISH_STATE.LineBreaking);
        _InGamCoreCtrl.m_ElementCtrl_Line.SetLineState(LINE_STATE.LineBreaking);
        EndFight();
        m_mainCtrl.ResetIt();
        Gauges.HpBarState(FISHINFO_STATE.Out);
        _InGamCoreCtrl.m_TwinkleObject.DisableTwinkleEffectAll();

        _InGamCoreCtrl.StopEffectSound(INGAME_EFFECT_SOUND.ReelReleasing);
        _InGamCoreCtrl.PlayEffectSound(INGAME_EFFECT_SOUND.LineSnapped);
        _InGamCoreCtrl.PlayEffectSound(INGAME_EFFECT_SOUND.FightingFailBG);
        Announce(UI_STATE_INGAME.Fail);
    }

    /// <summary>Buttons, gauges and music go, and the place is heard again.</summary>
    void EndFight()
    {
        // Recover comes through here too, without ReportFight, so a fight that is given up as
        // stuck ends without a report.
        fightRuns = false;
        // A fight can end in the very step of a pause, and what follows it cannot go on while time stands still.
        if (SingleView<ViewTiny_GamePause>.IsLifeOn(needRunning: false))
            SingleView<ViewTiny_GamePause>.Instance.Close(bContinue: false);
        UI_InGame.HideKZGameListOneTween();
        Spot.HidePlayButtons();
        m_mainCtrl.TweenReelActive(false);
        Gauges.JudgeState_ActiveTopBar(false);
        Gauges.JudgeState_TensionCaution(Tension_CautionState.Out);
        _InGamCoreCtrl.m_SoundObject.StopFightingSound();
        _InGamCoreCtrl.PlayEnvirSound();
    }
}
