/// <summary>Asks before the one reset of the day is spent on the selected place.</summary>
public class ViewTiny_ChallengeReset : IView_Tiny
{
    public OnclickEnhance m_btnSure, m_btnClose;

    bool closing;

    /// <summary>A new one for every question: one that is still fading away would take no more answers.</summary>
    public static ViewTiny_ChallengeReset Instance => SingleView<ViewTiny_ChallengeReset>.New;

    protected override bool ComesInFront => true;

    protected override void OnCreated()
    {
        base.OnCreated();
        bDestroyOnClose = true;
        m_btnSure.onClick = _ => OnSure();
        m_btnClose.onClick = _ => Close();
    }

    public void Open()
    {
        PopUp();
    }

    public override void OnTinyEscape() => Close();

    static void ShowNewRound()
    {
        var panel = ViewTiny_ChallengeShow.Instance;
        if (panel != null)
            panel.StartRoutine(panel.ChallengeShowAnim());
    }

    void OnSure()
    {
        if (closing)
            return;
        ChallengeStage.Selected._ResetPass();
        Close(ShowNewRound);
    }

    void Close(ActionDefault? action = null)
    {
        if (closing)
            return;
        closing = true;
        VoiceCtrl_UI.Instance.PlayUISound(UI_SOUND.PublicOut);
        ViewEffectCtrl.Close_TinyA1(this, action);
    }
}
