/// <summary>The fish book: page 0 lists the places, pages 1 to 10 show their fish. One set of cells serves all of these.</summary>
public partial class UI_FishBook : IView_Tiny
{
    /// <summary>
    /// Page 0 is the catalogue and page n shows the place with index n - 1, so page 3 reads
    /// ListHandBook[2].
    /// </summary>
    const int _iMinPage = 0, _iMaxPage = MapInfo.MapNum;
    /// <summary>
    /// The lock outlasts a turn: the new page begins to show after 0.32 s and takes 0.22 s to fade
    /// in, 0.54 s in all against 0.75.
    /// </summary>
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
    /// <summary>Alone in the middle of the catalogue; beside the other buttons of a place.</summary>
    public Node[] m_arrRightArrowPlaces = [];
    public ClipPlayer m_animPage;
    /// <summary>Set by the opener: at the end of Show, and during Exit.</summary>
    public ActionDefault? m_actDefultIn, m_actDefultOut;

    /// <summary>
    /// In Clock.RealTime seconds. Drags before this moment are ignored; it starts at 0, so no lock
    /// holds until ForBiddenDrag sets one.
    /// </summary>
    double dragLockEnds;

    /// <summary>Every opening makes a new book.</summary>
    public static UI_FishBook Instance => (UI_FishBook)UI_ViewPool.Instance.GiveTinyUI("ViewTiny_HandBook");

    /// <summary>
    /// Changes at the start of a turn, so during the animation it already names the page to come.
    /// FillPage relies on that when it runs after the leaf.
    /// </summary>
    public int _iCurPage { get; private set; }

    /// <summary>Caught fish whose reward has not been taken.</summary>
    public static int PopBookNew() =>
        Player.m_listRecord.Count(record => !record.m_bRewardDone && record.m_strFishID.StartsWith("Fish", StringComparison.Ordinal));

    protected override void OnCreated()
    {
        base.OnCreated();
        bDestroyOnClose = true;
        m_btnLeftArrow.onClick = _ => _OnArrowLeft();
        m_btnRightArrow.onClick = _ => _OnArrowRight();
        m_btnBackCateLog.onClick = _ => _OnBack_Inner();
        foreach (var (index, cell) in _listMainHandBook.Index())
            cell.m_btnEnter.onClick = _ => _OnClickEnterBtn(index + 1);
        foreach (var cell in _listSubBook)
        {
            cell.m_delRequestFishInfo = OnRequestFishInfo;
            cell.Claimed = DimSettledCells;
        }
        // Inactive boxes count too: cells are switched on and off per page, and one that is off
        // now must still pass on drags when a later page uses it.
        foreach (var box in m_subPage.Node.AllBelow<HitBox>(inactiveToo: true))
            box.Dragged += _PageOnDrag;
    }

    protected override void OnDestroyed() => EventManager.Notify("bookclose");

    /// <summary>Opens the book at the catalogue, below the top bar with its back button.</summary>
    public void Show()
    {
        In();
        ShowHead();
        _Init();
        ViewInner_CommonTop.Instance.LendTo(mPanel.Depth);
        StartRoutine(_ShowSVPanelAnima());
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
        _iCurPage = iMainIndex;
        // From the catalogue the pile is laid out at once for any page. Between places it keeps
        // its own page number and moves by one, so the new page then has to be a neighbour of the
        // old.
        if (bComeFromCatalog)
            m_bookIcon.InitBookIcon(_iCurPage);
        else
            m_bookIcon.PlayPlaceIconAnima(bDir);
        ShowHead();
        // The cells are refilled inside this routine, once the old page has faded out; filling
        // them here would change the fish while they can still be seen.
        _DoPageAnima(_ShowPageAnima(bDir));
    }

    void _OnArrowLeft() => TurnByButton(_iCurPage - 1);
    void _OnArrowRight() => TurnByButton(_iCurPage + 1);
    void _OnBack_Inner() => TurnByButton(_iMinPage);

    void TurnByButton(int page)
    {
        VoiceCtrl_UI.Instance.PlayUISound(UI_SOUND.BookPageUp);
        _ShowPage(page);
    }

    void _ShowPage(int page)
    {
        // Drops a step past either end: a drag to the left on page 10 asks for page 11, and
        // nothing happens.
        if (page is < _iMinPage or > _iMaxPage)
            return;
        if (page == _iMinPage)
            _ShowCatalogPage();
        else
            OnViewToSub(page, bDir: page < _iCurPage, bComeFromCatalog: _iCurPage == _iMinPage);
    }

    void _OnClickEnterBtn(int page)
    {
        VoiceCtrl_UI.Instance.PlayUISound(UI_SOUND.BookClick);
        ForBiddenDrag();
        _ShowPage(page);
    }

    void ForBiddenDrag() => dragLockEnds = Clock.RealTime + _fTimeLockScreen;

    void _PageOnDrag(Vector2 step)
    {
        // The step is the movement of one drag event, not of the whole swipe, and exactly 20 is
        // still too short. One swipe can report many steps, so without the lock it could turn
        // several pages.
        if (Clock.RealTime < dragLockEnds || MathF.Abs(step.X) <= m_fIntervalFilp)
            return;
        ForBiddenDrag();
        // From page 3 a step of -35 has sign -1 and gives 3 + 1 = 4; +35 gives 2. From page 1 a
        // drag to the right leads to the catalogue.
        PageTo(step.X);
    }

    /// <summary>A move to the left turns forwards.</summary>
    void PageTo(float disMoved) => _ShowPage(_iCurPage - Math.Sign(disMoved));

    void _ShowCatalogPage()
    {
        _iCurPage = _iMinPage;
        m_bookIcon.ResetPos();
        ShowHead();
        // Filled again at each return, because rewards claimed on the pages change which ribbons
        // show.
        _Init();
        _DoPageAnima(_ShowGridAnima());
    }

    /// <summary>Title, count, hint, page number and buttons of the current page.</summary>
    void ShowHead()
    {
        bool atPlace = _iCurPage > _iMinPage;
        _ShowArrowActive();
        m_btnBackCateLog.Node.Active = m_lblCurPage.Node.Active = atPlace;
        m_lblCurPage.Text = $"{_iCurPage} / {_iMaxPage}";
        if (atPlace)
            ShowPlaceHead(_iCurPage - 1);
        else
            ShowCatalogueHead();
    }

    void _ShowArrowActive()
    {
        m_btnLeftArrow.Node.Active = _iCurPage > _iMinPage;
        m_btnRightArrow.Node.Active = _iCurPage < _iMaxPage;
        m_btnRightArrow.Node.Position = m_arrRightArrowPlaces[_iCurPage > _iMinPage ? 1 : 0].Position;
    }

    void ShowCatalogueHead()
    {
        m_lblTopPlace.Text = LocalizationFish.Get("_FishBool_Title");
        int met = HandBookInfo.Instance.GetPlacesTotalCompleteNum(), all = GameData.GetDicHandBookCount();
        ShowCount("_BookCompletePercent_Total", met, all);
        m_lblHint.Text = LocalizationFish.Get(met < all ? "_Book_Pick" : "_Book_Full");
        m_goGift.Active = false;
    }

    void ShowPlaceHead(int place)
    {
        var collection = new PlaceCollection(place);
        m_lblTopPlace.Text = LocalizationFish.GetMapName(MapInfo.PlaceAt(place));
        ShowCount("_BookCompletePercent_Single", collection.iAlreadyComplete, GameData.ListHandBook[place].m_iFishCount);
        bool giftWaits = collection.Claimed < collection.Earned;
        // A waiting gift comes before missing fish: with 2 earned, 1 claimed and 3 missing the
        // hint is _Book_GiftWaits.
        m_lblHint.Text = LocalizationFish.Get(giftWaits ? "_Book_GiftWaits" : collection.Missing > 0 ? "_Book_Next" : "_Place_All", collection.Missing);
        m_goGift.Active = giftWaits || collection.Missing > 0;
    }

    void ShowCount(string title, int met, int all)
    {
        m_lblPercentTitle.Text = LocalizationFish.Get(title);
        m_lblPercent.Text = $"{met} / {all}";
        // Without the cast 3 of 12 would give 0 in whole numbers instead of 0.25. The total has to
        // be above zero.
        m_sprPercent.FillAmount = (float)met / all;
    }

    /// <summary>Fills the catalogue.</summary>
    void _Init()
    {
        // The cells set the count, so ListHandBook must have at least as many entries.
        for (int i = 0; i < _listMainHandBook.Length; i++)
            _listMainHandBook[i].Init(i, GameData.ListHandBook[i]);
    }

    void FillPage()
    {
        var fish = GameData.ListHandBook[_iCurPage - 1].m_subDataList;
        for (int i = 0; i < _listSubBook.Length; i++)
        {
            // Cells beyond the place's number of fish are switched off, and those that a smaller
            // place had switched off come back. Fish beyond the number of cells are not shown.
            _listSubBook[i].Node.Active = i < fish.Count;
            if (i < fish.Count)
                _listSubBook[i].Init(fish[i]);
        }
    }

    static void OnRequestFishInfo(string strFishId, bool bGotFish)
    {
        // A tap while the close-up is already up is ignored, so the fish shown there is not
        // replaced.
        if (!SingleView<ViewTiny_HandBookFishInfo>.IsLifeOn(needRunning: false))
            SingleView<ViewTiny_HandBookFishInfo>.Instance.Show(strFishId, bGotFish);
    }
}
