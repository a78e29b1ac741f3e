// Left alone, everything but the fish slides away; any touch brings it back.
public sealed partial class ViewInner_Aquarium
{
    public enum WatchMode { WM1_FullScreen, WM2_NotFull }

    const float _fTimeAutoFullTotal = 6, BarSeconds = TimeAnimaCtrl.m_fTimePartsIn_Aqua, WakingSeconds = 0.35f;
    const float _fPosYBottomOut = -230, _fBarActionEntriesOut_y = 105;

    public Node m_tmBottom;
    public OnclickEnhance m_btnFullScreen;
    /// <summary>Points at the way to sell, for a player who has come to make room.</summary>
    public Widget m_texArrow;

    /// <summary>The tank's list is open.</summary>
    public bool m_bFishInfoUIShowing;

    float _fTimeAutoFullCur;
    /// <summary>
    /// While true, OnFrame neither counts nor looks for touches, and EndWatching starts no second
    /// Wake.
    /// </summary>
    bool _bKeepSilent;

    public WatchMode _eWatchMode { get; private set; } = WatchMode.WM2_NotFull;

    static Node _tmTop => ViewInner_CommonTop.Instance.Node;

    /// <summary>
    /// A single frame in which one of these fails puts the count back to 0, so the six seconds must
    /// be unbroken.
    /// </summary>
    bool IsIdle => !m_bFishInfoUIShowing && !m_bAquaBtnShowing && !m_scrollView.Moving && !ViewMask.IsLock && OpenPopups.Top == null;

    public void PlayOutAquaAnima()
    {
        _bKeepSilent = true;
        SlideBars(shown: false);
        m_btnFullScreen.Sprite.FadeTo(0, BarSeconds);
        TankPanel.FullScreenOut();
    }

    protected override void OnFrame()
    {
        if (_bKeepSilent)
            return;
        if (_eWatchMode == WatchMode.WM1_FullScreen)
        {
            if (Touches.Began)
                EndWatching();
            return;
        }
        _fTimeAutoFullCur = IsIdle ? _fTimeAutoFullCur + Clock.Delta : 0;
        if (_fTimeAutoFullCur >= _fTimeAutoFullTotal)
            Watch();
    }

    /// <summary>As a touch does. False when the bars are there.</summary>
    public bool EndWatching()
    {
        if (_eWatchMode != WatchMode.WM1_FullScreen)
            return false;
        if (!_bKeepSilent)
            StartRoutine(Wake());
        return true;
    }

    void BindWatching() => m_btnFullScreen.onClick = _ =>
    {
        VoiceCtrl_UI.Instance.PlayUISound(UI_SOUND.PublicIn);
        Watch();
    };

    void _InitFullScreen()
    {
        // Put out of sight first, so that SlideBars has a way to move it: from 105 down to 0.
        _tmTop.Position = new(0, _fBarActionEntriesOut_y, 0);
        TankPanel.InitFullScreen();
        SlideBars(shown: true);
        m_btnFullScreen.Sprite.FadeTo(1, BarSeconds);
    }

    void Watch()
    {
        (_eWatchMode, _fTimeAutoFullCur) = (WatchMode.WM1_FullScreen, 0);
        ScaningOtherItemsBtn();
        SlideBars(shown: false);
        TankPanel.FullScreenOut();
        m_btnFullScreen.Node.Active = false;
    }

    Steps Wake()
    {
        _bKeepSilent = true;
        SlideBars(shown: true);
        TankPanel.CloseButtonClick();
        // The mode changes only after this pause, so the idle count starts again from 0 once the
        // bars have had time to return.
        yield return Seconds(WakingSeconds);
        _eWatchMode = WatchMode.WM2_NotFull;
        m_btnFullScreen.Node.Active = true;
        _bKeepSilent = false;
    }

    /// <summary>
    /// Zero is the place in view for both bars; hidden, the top one goes up by 105 and the bottom
    /// one down by 230. The last button doesn't slide but switches at once, and shows only while
    /// its list is offered.
    /// </summary>
    void SlideBars(bool shown)
    {
        Slide(_tmTop, shown ? 0 : _fBarActionEntriesOut_y);
        Slide(m_tmBottom, shown ? 0 : _fPosYBottomOut);
        m_texArrow.FadeTo(shown ? 1 : 0, BarSeconds);
        kzButton.Node.Active = shown && ViewTiny_KZGameList.IsOffered;
    }

    static void Slide(Node bar, float y)
    {
        // A slide still under way would pull the bar towards its old goal, as when a touch comes
        // just after Watch. The new one starts from wherever the bar is.
        Tween.KillAll(bar);
        bar.MoveYTo(y, BarSeconds).With(Ease.InCubic);
    }
}
