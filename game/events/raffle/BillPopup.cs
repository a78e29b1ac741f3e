/// <summary>The frame that the pop-ups of the raffle share.</summary>
public abstract class BillPopup : IView_Tiny
{
    const float ExitDelay = 0.15f, TopBarDelay = 0.2f;

    /// <summary>From the call that closes it until it comes again.</summary>
    protected bool closing;

    /// <summary>Above the other pop-ups, and below the message box.</summary>
    protected virtual int Depth => 90;
    protected virtual float ExitLock => 0.2f;

    public virtual void Open() => ViewEffectCtrl.Show_TinyA1(this);

    public override void In()
    {
        base.In();
        VoiceCtrl_UI.Instance.PlayUISound(UI_SOUND.PublicIn);
        mPanel.Depth = Depth;
        closing = false;
    }

    public void Exit()
    {
        if (!closing)
            PreStart.GoCoroutine(_OnBack());
    }

    public override void OnTinyEscape() => Exit();

    /// <summary>Borrows the top bar, as a full screen does.</summary>
    public void InitTopInfo() => StartRoutine(ResetToBarDelayed());

    protected static void ShowTopBar() => ViewInner_CommonTop.Instance.SwitchTopBar(true, true, false);

    Steps _OnBack()
    {
        closing = true;
        VoiceCtrl_UI.Instance.PlayUISound(UI_SOUND.PublicOut);
        ViewMask.LockSecond(ExitLock);
        yield return Seconds(ExitDelay);
        if (this != null)
            Out();
    }

    Steps ResetToBarDelayed()
    {
        yield return Seconds(TopBarDelay);
        ViewInner_CommonTop.Instance.LendTo(mPanel.Depth);
        ShowTopBar();
    }
}
