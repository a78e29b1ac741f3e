/// <summary>A full screen of goals over the fishing spot: the daily quests, or the achievements.</summary>
public abstract class GoalScreen : IView_Tiny
{
    const float SpotReturnsAfter = 0.2f;

    /// <summary>Brings back what it has covered.</summary>
    public ActionDefault? m_actDefultOut;

    /// <summary>Its line in the top bar's table of ways back.</summary>
    protected abstract CurrUIView Mark { get; }

    public void Show()
    {
        In();
        UI_Root.Run(Enter());
    }

    public virtual void Exit() => Close();

    public override void OnTinyEscape() => ViewInner_CommonTop.TryExit();

    /// <summary>Input stays locked until this has ended.</summary>
    protected abstract Steps Fill();

    protected void Close()
    {
        VoiceCtrl_UI.Instance.PlayUISound(UI_SOUND.PublicOut);
        Out();
        m_actDefultOut?.Invoke();
        ViewInner_InGameAction.OpenFuncAfter(SpotReturnsAfter);
    }

    Steps Enter()
    {
        ViewInner_CommonTop.SetCurrToLock();
        Tween.KillAll(mPanel);
        mPanel.Alpha = 0;
        var fade = mPanel.FadeTo(1, TimeAnimaCtrl.m_fTimeAchvIn);
        yield return StartRoutine(Fill());
        yield return fade;
        ViewInner_CommonTop.SetCurrUI(Mark);
    }
}
