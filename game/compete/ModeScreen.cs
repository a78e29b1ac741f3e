/// <summary>The map and the lists of the other modes: a full screen that fades in under the borrowed top bar, whose back button leaves it.</summary>
public abstract class ModeScreen : IView_Tiny
{
    const float FadeSeconds = 0.5f, TopBarDelay = 0.2f, ExitLock = 0.4f, ExitDelay = 0.15f;

    protected abstract CurrUIView Current { get; }

    public override void In()
    {
        base.In();
        VoiceCtrl_UI.Instance.PlayUISound(UI_SOUND.PublicIn);
        ViewInGame_Success.sm_bChallengeWait = false;
        AdjustChildPanelDepth();
        Tween.KillAll(mPanel);
        mPanel.Alpha = 0;
    }

    public void InitTopInfo() => PreStart.GoCoroutine(FadeIn());

    public override void OnTinyEscape() => ViewInner_CommonTop.TryExit();

    /// <summary>The back step.</summary>
    public abstract void Exit();

    /// <summary>A journey has begun from a screen that lies over the map.</summary>
    public void CloseWithMap()
    {
        ViewTiny_Map.Instance.CloseForJourney();
        PreStart.GoCoroutine(OutBehindLoading());
    }

    /// <summary>For a journey: not before the loading screen covers it, or the old place would flash up.</summary>
    public Steps OutBehindLoading()
    {
        yield return Until(() => View_Loading.Run);
        Out();
        ViewInner_CommonTop.Instance.ResetPanelDepth();
    }

    /// <summary>The back step of a screen whose mode ends with it. Whoever stands at that mode's water also goes home.</summary>
    protected void EndModeOverMap()
    {
        if (UI_MainMenu.Instance.GoHome())
            CloseWithMap();
        else
            PreStart.GoCoroutine(_OnBack(ViewTiny_Map.Instance.Uncover));
    }

    protected Steps _OnBack(ActionDefault uncover)
    {
        VoiceCtrl_UI.Instance.PlayUISound(UI_SOUND.PublicOut);
        ViewMask.LockSecond(ExitLock);
        mPanel.FadeTo(0, FadeSeconds);
        yield return Seconds(ExitDelay);
        Out();
        uncover();
    }

    Steps FadeIn()
    {
        var fade = mPanel.FadeTo(1, FadeSeconds);
        yield return Seconds(TopBarDelay);
        UI_InGame.Instance.SetTopBarPanel(mPanel.Depth + 1, bShow: true, bGap: true);
        yield return fade;
        ViewInner_CommonTop.SetCurrUI(Current);
    }
}
