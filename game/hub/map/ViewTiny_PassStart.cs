/// <summary>The panel of a place on the map: its boss fish, the fish met there with their rewards, and the way there.</summary>
public class ViewTiny_PassStart : IView_Tiny
{
    /// <summary>
    /// UsualFishSize stands in for a boss whose m_fChallengeFishSize is 0. BookDelay is in seconds.
    /// </summary>
    const float UsualFishSize = 180, BookDelay = 0.3f;

    public static ViewTiny_PassStart Instance;

    public Label m_uPassLable, m_lblFishName, m_lblDailyProgress, m_lblHint;
    /// <summary>The map binds the go button.</summary>
    public OnclickEnhance m_btnGoScene, m_btnClose, m_goBookHand;
    public CollectionChest[] m_arrGoBookReward = [];
    public Sprite m_sprDailyProgress;
    public FishOnShow m_tFishPar;
    public ViewInner_DailyReward _dailyReward;

    /// <summary>
    /// Built anew by FirstShow. Progress, preview and claim all read it, so FirstShow has to run
    /// before a chest is touched.
    /// </summary>
    PlaceCollection collection = null!;
    int placeIndex;

    protected override void OnCreated()
    {
        base.OnCreated();
        Instance = this;
        bDestroyOnClose = true;
        m_btnClose.onClick = _ => Close();
        m_goBookHand.onClick = _ => StartRoutine(OpenBook());
        // The index of a chest in the array is its tier, so the array must keep the order of
        // collection._ListCurrPeckData.
        foreach (var (tier, chest) in m_arrGoBookReward.Index())
        {
            chest.box.Pressed += down => Preview(tier, down);
            chest.box.Clicked += () => Claim(tier);
        }
    }

    /// <summary>
    /// Sets the place and its collection first, because ShowProgress reads the collection and
    /// ShowWay reads placeIndex.
    /// </summary>
    public void FirstShow(int iPlaceID)
    {
        placeIndex = iPlaceID;
        collection = new PlaceCollection(iPlaceID);
        var place = MapInfo.PlaceAt(iPlaceID);
        m_uPassLable.Text = LocalizationFish.GetMapName(place);
        ShowBoss(GameData.GetFish(place.m_strBossFishID));
        ShowProgress();
        ShowWay();
        ViewEffectCtrl.Show_TinyA1(this);
    }

    /// <summary>The button of a locked place leads only to its ticket, and is not the warm one.</summary>
    public void ShowWay()
    {
        // Asked afresh at each call, so calling ShowWay again after the place has been opened
        // turns the button from unlocking to departing.
        bool open = TUI_WorldSphere.IsOpen(MapInfo.PlaceAt(placeIndex));
        m_btnGoScene.SetFace(open ? "parts/btn-l-primary" : "parts/btn-l-secondary");
        m_btnGoScene.Node.Get<Sprite>("icon").SpriteName = open ? "icons/depart" : "icons/lock";
        m_btnGoScene.SetText(open ? "_GameEntry_GoIt" : "_Map_Unlock");
    }

    public override void In()
    {
        base.In();
        VoiceCtrl_UI.Instance.PlayUISound(UI_SOUND.PublicIn);
    }

    /// <summary>
    /// Goes back one layer at a time: a reward that awaits its answer is dismissed first, and only
    /// the next escape closes the panel.
    /// </summary>
    public override void OnTinyEscape()
    {
        if (_dailyReward.AwaitsAnswer)
            _dailyReward.Out();
        else
            Close();
    }

    /// <summary>
    /// Both the close button and escape end here, so the map gets its data back and the two
    /// tutorial flags are cleared on either way out.
    /// </summary>
    public void Close()
    {
        ViewTiny_Map.Instance.ReverseMapData();
        TUI_WorldSphere.sm_bTutorial = TUI_WorldSphere.sm_bTutorialGuide = false;
        Out();
    }

    void ShowBoss(FishData boss)
    {
        // A boss not caught yet keeps its name hidden, and the fish display gets the same answer.
        bool caught = !User.IsNewFish(boss.m_strID);
        m_lblFishName.Text = caught ? LocalizationFish.Get(boss.m_strID) : "???";
        m_tFishPar.Show(boss.m_strID, boss.m_fChallengeFishSize == 0 ? UsualFishSize : boss.m_fChallengeFishSize, caught);
    }

    void ShowProgress()
    {
        m_lblDailyProgress.Text = $"{collection.iAlreadyComplete} / {HandBookInfo.FISH_COUNT_PER_MAP}";
        // The cast comes before the division, which would otherwise drop the fraction: 3 fish of
        // 12 fill 0.25 of the bar, not 0.
        m_sprDailyProgress.FillAmount = (float)collection.iAlreadyComplete / HandBookInfo.FISH_COUNT_PER_MAP;
        // Needs a chest for each tier. Rewards count as claimed from the lowest tier up: with
        // Claimed at 2, tiers 0 and 1 show as taken.
        for (int tier = 0; tier < PlaceCollection.Tiers; tier++)
            m_arrGoBookReward[tier].Show(collection._ListCurrPeckData[tier].taskProgress, collection.CanClaim(tier), claimed: tier < collection.Claimed);
        // A waiting reward goes before the count of missing fish: with Claimed 1 and Earned 2 the
        // hint says to claim, even if Missing is above 0.
        m_lblHint.Text = collection.Claimed < collection.Earned ? LocalizationFish.Get("_Place_Claim")
            : collection.Missing > 0 ? LocalizationFish.Get("_Place_Next", collection.Missing)
            : LocalizationFish.Get("_Place_All");
    }

    /// <summary>
    /// Runs on press and on release alike. The data of the tier is loaded before PressCheck, since
    /// all chests share one reward view.
    /// </summary>
    void Preview(int tier, bool pressed)
    {
        _dailyReward.InitData(collection._ListCurrPeckData[tier]);
        _dailyReward.PressCheck(pressed);
    }

    void Claim(int tier)
    {
        // A refused claim ends here without sound or reward view. After a granted one,
        // ShowProgress redraws the chests and the hint from the changed collection.
        if (!collection.Claim(tier))
            return;
        VoiceCtrl_UI.Instance.PlayUISound(UI_SOUND.BookGetItem);
        _dailyReward.InitData(collection._ListCurrPeckData[tier]);
        _dailyReward.In();
        ShowProgress();
    }

    /// <summary>
    /// Locks the top bar for the wait, then shows the book at sub-view placeIndex + 1, so place 0
    /// leads to 1.
    /// </summary>
    Steps OpenBook()
    {
        ViewInner_CommonTop.SetCurrToLock();
        yield return Seconds(BookDelay);
        var book = UI_FishBook.Instance;
        // Set before the book is shown, so that leaving it hands the top bar back to the map.
        book.m_actDefultOut = () =>
        {
            ViewTiny_Map.Instance.LendTopBar();
            ViewInner_CommonTop.SetCurrUI(CurrUIView.Map);
        };
        book.Show();
        book.OnViewToSub(placeIndex + 1, bDir: false, bComeFromCatalog: true);
        // The book holds a lock of its own until it stands.
        ViewMask.Lock(false);
    }
}
