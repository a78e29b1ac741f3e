/// <summary>The map of the ten places. A tap selects a place for as long as its panel is open; only going there keeps the choice.</summary>
public partial class ViewTiny_Map : ModeScreen
{
    public const int PlacesOnPage = 5;
    const int Depth = 10;
    /// <summary>The height of the arrow to the first page. There is no room for it between the strip of other games and the sixth place.</summary>
    const float ArrowAtFoot = -514, ArrowAboveSixth = -236;
    static readonly Vector3 HandPlace = new(0, 70, 0);

    public static ViewTiny_Map Instance;
    /// <summary>Pop-ups that can wait hold back while it is set.</summary>
    public static bool isShow;
    /// <summary>The place that the hand points at when the map opens; below 1 none.</summary>
    public static int guideIndex;

    public Pager bg;
    public MapItem[] maps = [];
    public OnclickOriginal m_btnNextPage, m_btnPreviousPage;
    public OnclickEnhance tutorBtn;
    public Node blueHand;
    /// <summary>The buttons at the lower edge, which make room for the strip of other games.</summary>
    public Node m_foot;
    /// <summary>Runs when the map is left by its back step, and brings the top bar back.</summary>
    public ActionDefault? ActOut;

    bool isChangeMap;
    /// <summary>The selection before the last tap.</summary>
    SavedPlaceInfo savedInfo;

    protected override CurrUIView Current => CurrUIView.Map;

    static int SelectedPlace => User.m_iMapIdx - 1;

    protected override void OnCreated()
    {
        base.OnCreated();
        Instance = this;
        m_btnNextPage.onClick = _ => bg.TurnTo(1);
        m_btnPreviousPage.onClick = _ => bg.TurnTo(0);
        tutorBtn.onClick = _ => ReplayLessons();
        foreach (var (index, item) in maps.Index())
            item.button.onClick = _ => PassStartInit(index, PreStart.FirstGuide);
        MakeGates();
    }

    public override void In()
    {
        base.In();
        isShow = true;
        mPanel.Depth = Depth;
        AdjustChildPanelDepth();
        InitPlaceInfo();
        foreach (var (index, item) in maps.Index())
            item.here.Active = index == SelectedPlace;
        ShowHand();
        ShowGates();
        MakeRoomForStrip(UI_InGame.GameListIsUp);
        bg.TurnTo((blueHand.Active ? guideIndex : SelectedPlace) / PlacesOnPage, atOnce: true);
        ViewInner_CommonTop.SetCurrToLock();
        InitTopInfo();
    }

    public override void Out()
    {
        isShow = false;
        base.Out();
        ViewInner_CommonTop.SetCurrUI(CurrUIView.Main);
    }

    public override void Exit()
    {
        UI_InGame.HideKZGameList();
        ViewInner_CommonTop.Instance.SwitchTopBar_AtOnce(bIn: false, bMain: false);
        PreStart.GoCoroutine(_OnBack(() => ActOut?.Invoke()));
    }

    public void InitPlaceInfo()
    {
        for (int i = 0; i < maps.Length; i++)
        {
            bool open = TUI_WorldSphere.IsOpen(MapInfo.PlaceAt(i));
            maps[i].Init(i, open ? new PlaceCollection(i).Stars : -1);
        }
        FrameSelection();
    }

    /// <summary>Selects a place and opens its panel. A lesson goes there at once.</summary>
    public void PassStartInit(int iPlaceId, bool isTutorial)
    {
        isChangeMap = false;
        savedInfo = SavedPlaceInfo.Now;
        TUI_WorldSphere.Select(iPlaceId);
        FrameSelection();
        if (isTutorial)
        {
            Go();
            ReverseMapData();
            return;
        }
        var panel = SingleView<ViewTiny_PassStart>.Instance;
        panel.m_btnGoScene.onClick = _ =>
        {
            // With the ticket still on offer, the check would answer yes without going anywhere.
            if (OpenPopups.Top == panel)
                Go();
        };
        panel.FirstShow(iPlaceId);
    }

    /// <summary>Takes the last selection back, unless the player has gone there.</summary>
    public void ReverseMapData()
    {
        if (isChangeMap)
            return;
        savedInfo.Restore();
        FrameSelection();
    }

    /// <summary>The way to a water has begun, from here or from a screen that lies over the map.</summary>
    public void CloseForJourney()
    {
        isChangeMap = true;
        UI_InGame.HideKZGameList();
        PreStart.GoCoroutine(CloseBehindLoading());
    }

    void ReplayLessons()
    {
        TUI_WorldSphere.sm_bTutorial = true;
        PassStartInit(TUI_WorldSphere.LessonPlace, isTutorial: true);
    }

    void Go()
    {
        if (TUI_WorldSphere.Instance.EnterFishing(AllPlaceSubData.nSelLPlaceIdx))
            CloseForJourney();
    }

    Steps CloseBehindLoading()
    {
        // Closing releases a lock, which must not be that of the change of scene.
        ViewInner_CommonTop.SetCurrToLock();
        yield return PreStart.GoCoroutine(OutBehindLoading());
        // Closing the panel would call the lessons off, and none is open on the way to them.
        if (ViewTiny_PassStart.Instance != null && !TUI_WorldSphere.sm_bTutorial)
            ViewTiny_PassStart.Instance.Close();
    }

    void MakeRoomForStrip(bool isUp)
    {
        m_foot.Position = new(0, isUp ? ViewTiny_KZGameList.StripHeight : 0, 0);
        m_btnPreviousPage.Node.Position = m_btnPreviousPage.Node.Position with { Y = isUp ? ArrowAboveSixth : ArrowAtFoot };
    }

    void FrameSelection()
    {
        for (int i = 0; i < maps.Length; i++)
            maps[i].isSelect = i == SelectedPlace;
    }

    void ShowHand()
    {
        blueHand.Active = guideIndex >= 1;
        if (blueHand.Active)
            blueHand.Position = maps[guideIndex].Node.Position + HandPlace;
    }

    /// <summary>The top bar with its back button, just above the places.</summary>
    public void LendTopBar() => ViewInner_CommonTop.Instance.LendTo(bg.Panel.Depth);
}
