// The two ends of a fight.
public sealed partial class InGameStateCtrl
{
    bool fightRuns;

    public bool IsFish() => TargetFishInfo.m_strFishRewardID == "" && TargetFishInfo.CurFishData.IsFish;

    void EnterLanding()
    {
        if (fightRuns)
            UserInfo.PlayData.m_nCatchCnt++;
        ProtectEnd();
        Announce(UI_STATE_INGAME.Success);
        TargetFishInfo.m_fHookTotalTime = (float)Clock.Time - TargetFishInfo.m_fHookBeginTime;
        TargetFishInfo.m_fCurHP = 0;
        Core.m_ElementCtrl_Line.EnableEffect(false);
        Core.m_ElementCtrl_Rod.SetRodState(ROD_STATE.Landing);
        Core.m_ElementCtrl_Fish.SetFishState(FISH_STATE.Landing);
        Core.m_CamMain.SetMainCamState(MAIN_CAM_STATE.Landing);
        Core.ActiveEquipment(false);
        Tension.SetDizzyState(POWER_STATE.Invalid);
        EndFight();

        InGameCoreCtrl.SafeStopAllEffectSound();
        bool lastOfChallenge = TUI_WorldSphere.sm_bChallenge
            && UserInfo.Instance.m_listChallengeState[ViewTiny_ChallengeShow.m_sIPlace] == FiveFishState.FishFive;
        if (lastOfChallenge)
            Core.PlayEffectSound(INGAME_EFFECT_SOUND.LandingResultBig);
        Core.PlayEffectSound(TargetFishInfo.m_bSpecial ? INGAME_EFFECT_SOUND.LandingResultBig : INGAME_EFFECT_SOUND.LandingResult);
    }

    void ExitLanding()
    {
        if (!TUI_WorldSphere.sm_bTutorial && !TUI_WorldSphere.sm_bChallenge && IsFish())
            HandBookInfo.Instance.UpdateHandBook(TargetFishInfo.CurFishData.m_strID, TargetFishInfo.m_fFishLen);
    }

    void EnterLineBreaking()
    {
        VibratorCtrl.Instance.Vibe(ViberatorArgs.gc_breakLine);
        EquipInfo.m_fCurTensRate = 0;
        Core.m_ElementCtrl_Rod.SetRodState(ROD_STATE.LineBreaking);
        Core.m_ElementCtrl_Fish.SetFishState(FISH_STATE.LineBreaking);
        Core.m_ElementCtrl_Line.SetLineState(LINE_STATE.LineBreaking);
        EndFight();
        Reel.ResetIt();
        Gauges.HpBarState(FISHINFO_STATE.Out);
        Core.m_TwinkleObject.DisableTwinkleEffectAll();

        Core.StopEffectSound(INGAME_EFFECT_SOUND.Reeling);
        Core.StopEffectSound(INGAME_EFFECT_SOUND.ReelReleasing);
        Core.PlayEffectSound(INGAME_EFFECT_SOUND.LineSnapped);
        Core.PlayEffectSound(INGAME_EFFECT_SOUND.FightingFailBG);
        Announce(UI_STATE_INGAME.Fail);
    }

    /// <summary>Buttons, gauges and music go, and the place is heard again.</summary>
    void EndFight()
    {
        fightRuns = false;
        // A fight can end in the very step of a pause, and what follows it cannot go on while time stands still.
        if (SingleView<ViewTiny_GamePause>.IsLifeOn(needRunning: false))
            SingleView<ViewTiny_GamePause>.Instance.Close(bContinue: false);
        Spot.HidePlayButtons();
        Reel.TweenReelActive(false);
        Gauges.JudgeState_ActiveTopBar(false);
        InGameUICtrl.GetCtrl_TensionCaution.JudgeState(Tension_CautionState.Out);
        Core.m_SoundObject.StopFightingSound();
        Core.PlayEnvirSound();
    }
}
