/// <summary>The fish book: page 0 lists the places, pages 1 to 10 show their fish. One set of cells serves all of these.</summary>
public partial class UI_FishBook : IView_Tiny
{
    const int _iMinPage = 0, _iMaxPage = MapInfo.MapNum;
    const float _fTimeLockScreen = 0.75f, SpotReturnsAfter = 0.2f;
    /// <summary>A step of a drag turns the page when it is longer than this.</summary>
    const float m_fIntervalFilp = 20;

    public Label m_lblTopPlace, m_lblPercentTitle, m_lblPercent, m_lblHint, m_lblCurPage;
    public Sprite m_sprPercent;
    public Node m_goGift;
    public Anima_BookIcon m_bookIcon;
    /// <summary>The catalogue and the page of a place, which fade as a whole.</summary>
    public Widget m_gridMain, m_subPage;
    public ViewItem_BookMain[] _listMainHandBook = [];
    public ViewItem_BookSub[] _listSubBook = [];
    public OnclickEnhance m_btnLeftArrow, m_btnRightArrow, m_btnBackCateLog;
    public ClipPlayer m_animPage;
    /// <summary>Set by the opener: at the end of Show, and during Exit.</summary>
    public ActionDefault? m_actDefultIn, m_actDefultOut;

    double dragLockEnds;

    /// <summary>Every opening makes a new book.</summary>
    public static UI_FishBook Instance => (UI_FishBook)UI_ViewPool.Instance.GiveTinyUI("ViewTiny_HandBook");

    public int CurPage { get; private set; }

    /// <summary>Caught fish whose reward has not been taken.</summary>
    public static int PopBookNew() =>
        UserInfo.UserData.m_listRecord.Count(record => !record.m_bRewardDone && record.m_strFishID.StartsWith("Fish", StringComparison.Ordinal));

    protected override void OnCreated()
    {
        base.OnCreated();
        bDestroyOnClose = true;
        m_btnLeftArrow.onClick = _ => TurnByButton(CurPage - 1);
        m_btnRightArrow.onClick = _ => TurnByButton(CurPage + 1);
        m_btnBackCateLog.onClick = _ => TurnByButton(_iMinPage);
        foreach (var (index, cell) in _listMainHandBook.Index())
            cell.m_btnEnter.onClick = _ => OpenPlace(index + 1);
        foreach (var cell in _listSubBook)
        {
            cell.m_delRequestFishInfo = OnRequestFishInfo;
            cell.Claimed = DimSettledCells;
        }
        foreach (var box in m_subPage.Node.AllBelow<HitBox>(inactiveToo: true))
            box.Dragged += _PageOnDrag;
    }

    protected override void OnDestroyed() => EventManager.Notify("bookclose");

    /// <summary>Opens the book at the catalogue, below the top bar with its back button.</summary>
    public void Show()
    {
        In();
        ShowHead();
        FillCatalogue();
        ViewInner_CommonTop.Instance.LendTo(mPanel.Depth);
        StartRoutine(FadeIn());
        m_actDefultIn?.Invoke();
        VoiceCtrl_UI.Instance.PlayUISound(UI_SOUND.GoBook);
    }

    public void Exit()
    {
        VoiceCtrl_UI.Instance.PlayUISound(UI_SOUND.PublicOut);
        m_actDefultOut?.Invoke();
        ViewInner_InGameAction.OpenFuncAfter(SpotReturnsAfter);
        Out();
    }

    public override void OnTinyEscape() => ViewInner_CommonTop.TryExit();

    /// <summary>Shows page 1 to 10.</summary>
    /// <param name="bDir">True: the book moves backwards.</param>
    public void OnViewToSub(int iMainIndex, bool bDir, bool bComeFromCatalog)
    {
        CurPage = iMainIndex;
        if (bComeFromCatalog)
            m_bookIcon.InitBookIcon(CurPage);
        else
            m_bookIcon.PlayPlaceIconAnima(bDir);
        ShowHead();
        Restart(TurnToPlace(bDir));
    }

    void TurnByButton(int page)
    {
        VoiceCtrl_UI.Instance.PlayUISound(UI_SOUND.BookPageUp);
        TurnTo(page);
    }

    void TurnTo(int page)
    {
        if (page is < _iMinPage or > _iMaxPage)
            return;
        if (page == _iMinPage)
            _ShowCatalogPage();
        else
            OnViewToSub(page, bDir: page < CurPage, bComeFromCatalog: CurPage == _iMinPage);
    }

    void OpenPlace(int page)
    {
        VoiceCtrl_UI.Instance.PlayUISound(UI_SOUND.BookClick);
        ForBiddenDrag();
        TurnTo(page);
    }

    void ForBiddenDrag() => dragLockEnds = Clock.RealTime + _fTimeLockScreen;

    void _PageOnDrag(Vector2 step)
    {
        if (Clock.RealTime < dragLockEnds || MathF.Abs(step.X) <= m_fIntervalFilp)
            return;
        ForBiddenDrag();
        TurnTo(CurPage - Math.Sign(step.X));
    }

    void _ShowCatalogPage()
    {
        CurPage = _iMinPage;
        m_bookIcon.ResetPos();
        ShowHead();
        FillCatalogue();
        Restart(TurnToCatalogue());
    }

    /// <summary>Title, count, hint, page number and buttons of the current page.</summary>
    void ShowHead()
    {
        bool atPlace = CurPage > _iMinPage;
        m_btnLeftArrow.Node.Active = m_btnBackCateLog.Node.Active = m_lblCurPage.Node.Active = atPlace;
        m_btnRightArrow.Node.Active = CurPage < _iMaxPage;
        m_lblCurPage.Text = $"{CurPage} / {_iMaxPage}";
        if (atPlace)
            ShowPlaceHead(CurPage - 1);
        else
            ShowCatalogueHead();
    }

    void ShowCatalogueHead()
    {
        m_lblTopPlace.Text = LocalizationFish.Get("_FishBool_Title");
        ShowCount("_BookCompletePercent_Total", HandBookInfo.Instance.GetPlacesTotalCompleteNum(), GameData.GetDicHandBookCount());
        m_lblHint.Text = LocalizationFish.Get("_Book_Pick");
        m_goGift.Active = false;
    }

    void ShowPlaceHead(int place)
    {
        var collection = new PlaceCollection(place);
        m_lblTopPlace.Text = LocalizationFish.GetMapName(MapInfo.PlaceAt(place));
        ShowCount("_BookCompletePercent_Single", collection.Count, GameData.ListHandBook[place].m_iFishCount);
        bool giftWaits = collection.Claimed < collection.Stars;
        m_lblHint.Text = LocalizationFish.Get(giftWaits ? "_Book_GiftWaits" : collection.Missing > 0 ? "_Book_Next" : "_Place_All", collection.Missing);
        m_goGift.Active = giftWaits || collection.Missing > 0;
    }

    void ShowCount(string title, int met, int all)
    {
        m_lblPercentTitle.Text = LocalizationFish.Get(title);
        m_lblPercent.Text = $"{met} / {all}";
        m_sprPercent.FillAmount = (float)met / all;
    }

    void FillCatalogue()
    {
        for (int i = 0; i < _listMainHandBook.Length; i++)
            _listMainHandBook[i].Init(i, GameData.ListHandBook[i]);
    }

    void FillPage()
    {
        var fish = GameData.ListHandBook[CurPage - 1].m_subDataList;
        for (int i = 0; i < _listSubBook.Length; i++)
        {
            _listSubBook[i].Node.Active = i < fish.Count;
            if (i < fish.Count)
                _listSubBook[i].Init(fish[i]);
        }
    }

    static void OnRequestFishInfo(string strFishId, bool bGotFish)
    {
        if (!SingleView<ViewTiny_HandBookFishInfo>.IsLifeOn(needRunning: false))
            SingleView<ViewTiny_HandBookFishInfo>.Instance.Show(strFishId, bGotFish);
    }
}
