/// <summary>Holds the gauges of a fight; the match, the fish and the reel button reach them through it.</summary>
public sealed class ViewInner_InGameFighting : IViewInner
{
    /// <summary>The tension gauge's burst needs this long.</summary>
    const float BurstSeconds = 0.91f;

    public SubCtrl_Combo combo;
    public SubCtrl_HpDamage hpBar;
    public SubCtrl_LineLength lineBar;
    public SubCtrl_Tension tension;
    public SubCtrl_TensionCaution tensionCaution;
    public SubCtrl_TensionEffect tensionEffect;
    /// <summary>Where the hint for beginners stands.</summary>
    public Node m_tmProtectContainer;
    /// <summary>A lesson hides what it does not teach.</summary>
    public Node m_goPowerBar;
    public Node m_ChristmasTexture;
    public Widget m_widgetLineBar;

    public static ViewInner_InGameFighting Instance => SingleView<ViewInner_InGameFighting>.Instance;

    public void JudgeState_ActiveTopBar(bool active)
    {
        // Cancels an OutAfterBurst still waiting, which would otherwise hide the gauges up to 0.91
        // seconds into a new fight.
        StopRoutines();
        m_ChristmasTexture.Active = TUI_WorldSphere.sm_bChristmasActivities;
        if (active)
        {
            In();
            lineBar.In();
            tension.Ready();
            return;
        }
        lineBar.Out();
        hpBar.Out();
        InGameUICtrl.GetCtrl_Main.Show(MAIN_PANEL_CTRL.StunDir, false);
        // Both are needed: the reason of the last break is kept apart from the state, so alone it
        // could belong to an earlier fight.
        bool snapped = InGameStateCtrl.GETCurrent == STATE_INGAME.LineBreaking && TargetFishInfo.m_lastLineBreakWhy == LineBreak.PullHigh;
        // A view that is already hidden has no burst to show and goes out at once.
        if (snapped && Node.ActiveInTree)
            StartRoutine(OutAfterBurst());
        else
            Out();
    }

    public void HpBarState(FISHINFO_STATE s)
    {
        // Only In and Down switch the bar's sprite, on and off in turn; other states leave it as
        // it was but still reach the bar below.
        if (s is FISHINFO_STATE.In or FISHINFO_STATE.Down)
            hpBar.m_sprHpHpHp.Enabled = s == FISHINFO_STATE.In;
        hpBar.SetFishingInfoState(s);
    }

    public void Msg_Combo(FIGHTING_MSG msg) => combo.ShowMsg(msg);
    public void LineStyle(LINE_STYLE s) => lineBar.LineStyleTo(s);
    public void JudgeBegin_TensionEffect() => tensionEffect.BeginPowerZone();
    public void JudgeState_TensionCaution(Tension_CautionState s) => tensionCaution.JudgeState(s);

    Steps OutAfterBurst()
    {
        // The gauge leaves first and the view stays up around it, since hiding the whole view at
        // once would take the burst away with it.
        tension.Out();
        yield return Seconds(BurstSeconds);
        Out();
    }
}
