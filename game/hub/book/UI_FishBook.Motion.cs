// Opening, turning pages, and presenting the fish whose reward waits.
public partial class UI_FishBook
{
    const string PAGE_ANIMA_LEFT = "BookPage", PAGE_ANIMA_RIGHT = "BookPageR";
    const float _fTimeSvFade = 0.8f, _fTimeFadeOut = 0.2f, m_fAlphaInTime = 0.22f;
    /// <summary>From the input until the new page begins to show.</summary>
    const float LeafSeconds = 0.32f;
    const float RewardCheckAfter = 1;
    // Each of the three reveals has a first wait, then one before every cell.
    const float FishWait = 0.3f, StarWait = 0.25f, RevealStep = 0.25f, GoodWait = 0.6f, GoodStep = 0.2f;

    Routine? turning;

    Steps _ShowSVPanelAnima()
    {
        ViewInner_CommonTop.SetCurrToLock();
        mPanel.Alpha = 0;
        mPanel.FadeTo(1, m_fAlphaInTime);
        m_gridMain.Alpha = 0;
        m_gridMain.FadeTo(1, _fTimeSvFade);
        yield return Seconds(_fTimeSvFade);
        ViewInner_CommonTop.SetCurrUI(CurrUIView.FishBook);
    }

    /// <summary>A new turn ends the one before, with its presentation.</summary>
    void _DoPageAnima(Steps turn)
    {
        StopRoutine(turning);
        StopRoutine(nameof(Reveal));
        turning = StartRoutine(turn);
    }

    Steps _ShowGridAnima()
    {
        yield return StartRoutine(_PlayFadeOutAnima(backwards: true));
        _PlayPageFadeInAnima(m_gridMain);
    }

    Steps _ShowPageAnima(bool backwards)
    {
        yield return StartRoutine(_PlayFadeOutAnima(backwards));
        FillPage();
        _PlayPageFadeInAnima(m_subPage);
        // Only the step from the catalogue to the first page has no other page to clear away.
        if (backwards || _iCurPage > 1)
            ViewMask.LockSecond(_fTimeLockScreen);
        var waiting = Array.FindAll(_listSubBook, cell => cell.Waits);
        if (waiting.Length > 0)
            turning = StartRoutine(_CheckDoReward(waiting));
    }

    Steps _CheckDoReward(ViewItem_BookSub[] waiting)
    {
        using (ViewMask.Hold())
        {
            yield return Seconds(RewardCheckAfter - LeafSeconds);
            DimSettledCells();
            StartRoutine(_PlayRewardFishAnima(waiting));
            StartRoutine(_PlayRewardFishStarAnima(waiting));
            yield return StartRoutine(_PlayRewardGoodAnima(waiting));
        }
    }

    /// <summary>What is shown fades while the leaf turns over it.</summary>
    Steps _PlayFadeOutAnima(bool backwards)
    {
        ViewMask.LockSecond(_fTimeLockScreen);
        Widget[] pages = [m_gridMain, m_subPage];
        foreach (var page in pages)
        {
            Tween.KillAll(page);
            page.FadeTo(0, _fTimeFadeOut);
        }
        m_animPage.Play(backwards ? PAGE_ANIMA_RIGHT : PAGE_ANIMA_LEFT);
        yield return Seconds(LeafSeconds);
        foreach (var page in pages)
            page.Node.Active = false;
    }

    static void _PlayPageFadeInAnima(Widget page)
    {
        page.Node.Active = true;
        page.FadeTo(1, m_fAlphaInTime);
    }

    static Steps _PlayRewardFishAnima(ViewItem_BookSub[] cells) => Reveal(cells, FishWait, RevealStep, cell => cell.PlayFishAnima());
    static Steps _PlayRewardFishStarAnima(ViewItem_BookSub[] cells) => Reveal(cells, StarWait, RevealStep, cell => cell.PlayStarAnima());
    static Steps _PlayRewardGoodAnima(ViewItem_BookSub[] cells) => Reveal(cells, GoodWait, GoodStep, cell => cell.PlayRewardAnima());

    static Steps Reveal(ViewItem_BookSub[] cells, float firstWait, float step, Action<ViewItem_BookSub> show)
    {
        yield return Seconds(firstWait);
        foreach (var cell in cells)
        {
            yield return Seconds(step);
            show(cell);
        }
    }

    /// <summary>While a reward waits on the page, the other cells step back.</summary>
    void DimSettledCells()
    {
        bool anyWaits = Array.Exists(_listSubBook, cell => cell.Waits);
        foreach (var cell in _listSubBook)
            cell.Dim(anyWaits && !cell.Waits);
    }
}
