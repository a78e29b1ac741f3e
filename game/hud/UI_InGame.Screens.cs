// Leaving the spot for another screen, and coming back.
public sealed partial class UI_InGame
{
    const float LeaveSeconds = 0.35f, ReturnSeconds = 0.3f;

    public Steps GoBox() => Leave("ViewTiny_Chest", GoChestInGame);

    /// <summary>At once, from wherever the player is.</summary>
    public void GoChestInGame()
    {
        ViewTiny_Chest.Instance.ActOut = _OnShopOut;
        ViewTiny_Chest.Instance.In();
    }

    public Steps _GoShop(bool isShop) => LeaveForBag(() =>
    {
        ViewTiny_Bag.VIEWTYPE = isShop ? BagViewType.Shop : BagViewType.Bag;
        ViewTiny_Bag.ITEMTYPE = BagViewItemType.Rod;
        ViewTiny_Bag.Instance.Show();
    });

    public Steps _GoShopWithMyBag(long nItemUID, BagViewItemType itemType) => LeaveForBag(() => ViewTiny_Bag.Instance.ShowGotoInMy(nItemUID, itemType));

    public Steps _GoShopWithBuyDetail(string strItemID, int onType, long uid) =>
        LeaveForBag(() => ViewTiny_Bag.Instance.ShowGotoInShop(strItemID, (BagViewItemType)onType, uid));

    /// <summary>It opens over the bars while they leave.</summary>
    public Steps GoHandBook() => Leave("ViewTiny_HandBook", seconds: 0, open: () =>
    {
        var book = UI_FishBook.Instance;
        book.m_actDefultIn = () => SetTopBarPanel(book.mPanel.Depth, bShow: true, bGap: true);
        book.m_actDefultOut = TopOutAndShowMain;
        book.Show();
    });

    public Steps GoAch() => GoGoals<ViewTiny_Achievement>();

    public Steps GoMap() => Leave("ViewTiny_Map", () =>
    {
        var map = SingleView<ViewTiny_Map>.Instance;
        map.ActOut = _OnMapOut;
        map.In();
    });

    /// <summary>A screen has closed: whatever it covered comes back.</summary>
    public void _OnShopOut()
    {
        if (InGameStateCtrl.GETCurrent == STATE_INGAME.LineBreaking)
        {
            m_fail.JudgeRefreshEquipInfo();
            m_fail.TryEnableFish(true);
        }
        else if (InGameStateCtrl.GETCurrent == STATE_INGAME.Landing)
            m_actionCtrl.ActiveOnSuccess();
        else if (InGameStateCtrl.GETCurrent == STATE_INGAME.Ready)
            UI_Root.Run(ReturnToSpot());
        RenwuSystemManager.Instance.TryMark();
    }

    public void _OnMapOut() => _OnShopOut();

    /// <summary>The top bar with its back button, just above a screen of that depth.</summary>
    /// <param name="bGap">True: it only slides in or out. False: it goes and comes back.</param>
    public void SetTopBarPanel(int depth, bool bShow, bool bGap)
    {
        var top = ViewInner_CommonTop.Instance;
        top.LendTo(depth);
        top.SwitchTopBar(bShow, bAtOnce: bGap, bGap: false);
    }

    void TopOutAndShowMain()
    {
        ViewInner_CommonTop.SetCurrUI(CurrUIView.Main);
        _OnShopOut();
    }

    Steps GoGoals<T>() where T : GoalScreen => Leave(typeof(T).Name, () =>
    {
        var screen = SingleView<T>.Instance;
        // The scrolling list lies between the screen and the bar.
        SetTopBarPanel(screen.mPanel.Depth + 1, bShow: true, bGap: true);
        screen.m_actDefultOut = TopOutAndShowMain;
        screen.Show();
    });

    Steps LeaveForBag(ActionDefault open) => Leave("ViewTiny_Bag", () =>
    {
        ViewTiny_Bag.Instance.ActOut = _OnShopOut;
        open();
    });

    /// <summary>Nothing moves when the screen is up already.</summary>
    Steps Leave(string screen, ActionDefault open, float seconds = LeaveSeconds)
    {
        if (UI_ViewPool.IsLifeOn(screen, needRunning: true))
            yield break;
        HideKZGameList();
        ReelActive(false);
        m_actionCtrl.ActiveOnReady(false);
        using (ViewMask.Hold())
        {
            yield return Seconds(seconds);
        }
        // Not before: its window would stand there empty.
        if (m_fail.Node.Active)
            m_fail.UpdateFishObj(false);
        open();
    }

    Steps ReturnToSpot()
    {
        using (ViewMask.Hold())
        {
            _ReCheckEquipInfo();
            m_actionCtrl.ActiveOnReady(true);
            m_actionCtrl.UpdateEquipItem();
            yield return Seconds(ReturnSeconds);
            ReelActive(true);
        }
    }
}
