/// <summary>The bag and the equipment shop: one screen with two tabs. This file opens and closes it, and switches tabs and filters.</summary>
public partial class ViewTiny_Bag : IView_Tiny
{
    /// <summary>In the place of an item's UID: open the screen on no item, or on the purchase of more slots.</summary>
    public const int Slot_Nil = 9007, Slot_BuyExtension = 9009;
    /// <summary>The UID with which the screen opens no row.</summary>
    public const long NoItem = -99999;
    const float OpenLock = 0.3f, FadeSeconds = 0.4f, SecondsToOut = 0.3f;

    static BagViewType viewType = BagViewType.Bag;

    public OnclickEnhance m_btnBag, m_btnStore, m_btnMoreSpace;
    /// <summary>The filters, from All to Etc.</summary>
    public OnclickEnhance[] m_btnMenus = [];
    /// <summary>The two faces of each tab.</summary>
    public Node m_goTitleBag, m_goTitleBagOff, m_goTitleShop, m_goTitleShopOff;
    public Label m_lblSpace;

    /// <summary>Run in this order whenever the screen closes. They stay set.</summary>
    public ActionDefault? ActOut, SpecialAct_Out, m_actGiftOut;
    /// <summary>Runs once, when the bag's list has been built.</summary>
    public ActionDefault? m_actInEnter;

    /// <summary>The rod filter is silent the first time after an opening, for that is mostly the opening itself.</summary>
    bool Isplayonfisrtin;

    public static ViewTiny_Bag Instance => SingleView<ViewTiny_Bag>.Instance;

    /// <summary>The tab and the filter. They outlast a closing, and are where the next Show opens.</summary>
    public static BagViewType VIEWTYPE
    {
        get => viewType;
        set => StoreBaseItem.CurrentViewType = viewType = value;
    }

    public static BagViewItemType ITEMTYPE { get; set; } = BagViewItemType.All;

    static bool InBag => VIEWTYPE == BagViewType.Bag;

    protected override void OnCreated()
    {
        base.OnCreated();
        InitEvent();
        Node.Active = false;
    }

    void InitEvent()
    {
        U.L(DetailEventKey, OnBagDetailEvent);
        m_btnBag.onClick = _ => BagOnClick();
        m_btnStore.onClick = _ => ShopOnClick();
        m_btnMoreSpace.onClick = _ => OnBuySlot();
        foreach (var (index, button) in m_btnMenus.Index())
            button.onClick = _ => OnFilter((BagViewItemType)index);
        m_btnKeyToSell.onClick = _ => _KeyToSellClick();
        m_btnSure.onClick = _ => _SureClick();
        m_btnCancel.onClick = _ => SetThreeBtnState(false);
        m_BagItemDetailInfo.ActAskMark = _AskDetail;
    }

    protected override void OnDestroyed() => U.D(DetailEventKey);

    public void Show() => _Show("", NoItem);

    public void ShowGotoInMy(long nItemUID, BagViewItemType viewType)
    {
        (VIEWTYPE, ITEMTYPE) = (BagViewType.Bag, viewType);
        _Show("", nItemUID);
    }

    public void ShowGotoInShop(long nItemUID, BagViewItemType viewType)
    {
        (VIEWTYPE, ITEMTYPE) = (BagViewType.Shop, viewType);
        _Show("", nItemUID);
    }

    /// <summary>Opens the shop on the row of an item; onType is the filter when the id tells none.</summary>
    public void ShowGotoInShop(string strItemID, BagViewItemType onType, long uid)
    {
        (VIEWTYPE, ITEMTYPE) = (BagViewType.Shop, FilterOf(strItemID) ?? onType);
        _Show(strItemID, uid);
    }

    public override void In()
    {
        base.In();
        Play(UI_SOUND.GoShop);
        m_BagItemList.m_scrollView.Panel.Depth = m_ShopItemList.m_scrollView.Panel.Depth = mPanel.Depth + 1;
        var top = ViewInner_CommonTop.Instance;
        top.LendTo(mPanel.Depth);
        top.SwitchTopBar_AtOnce(bIn: true, bMain: false);
        Tween.KillAll(mPanel);
        mPanel.Alpha = 0;
        StartRoutine(_ShowPanelAnima(true));
    }

    /// <summary>Back leads from the choice of what to sell to the bag, and from there out.</summary>
    public void Back()
    {
        if (isKeyToSell)
            SetThreeBtnState(false);
        else
            Exit();
    }

    public void Exit() => PreStart.GoCoroutine(_WaitClose());

    public override void Out()
    {
        base.Out();
        ActOut?.Invoke();
        SpecialAct_Out?.Invoke();
        m_actGiftOut?.Invoke();
        DropUpgradeView();
        ViewInner_CommonTop.SetCurrUI(CurrUIView.InGame);
    }

    public override void OnTinyEscape() => ViewInner_CommonTop.TryExit();

    public void BagOnClick() => OnTab(BagViewType.Bag);

    public void ShopOnClick() => OnTab(BagViewType.Shop);

    /// <summary>Draws the quests' badges of both tabs anew, and ends in the bag.</summary>
    public void RefreshRenwuShow()
    {
        ShopOnClick();
        BagOnClick();
    }

    /// <summary>Shows the tab and the filter that are set.</summary>
    public void RefreshViewChange()
    {
        VisualChange();
        RefreshCurrent();
    }

    void VisualChange()
    {
        m_goTitleBag.Active = m_goTitleShopOff.Active = InBag;
        m_goTitleShop.Active = m_goTitleBagOff.Active = !InBag;
    }

    /// <summary>Builds the list anew.</summary>
    public void RefreshCurrent()
    {
        // The shop has no list of all kinds.
        if (ITEMTYPE is < BagViewItemType.Rod or > BagViewItemType.Etc)
            ITEMTYPE = InBag ? BagViewItemType.All : BagViewItemType.Rod;
        if (ITEMTYPE != BagViewItemType.Rod || Isplayonfisrtin)
            Play(UI_SOUND.ShopEquipChance);
        Isplayonfisrtin |= ITEMTYPE == BagViewItemType.Rod;
        TogIconChange((int)ITEMTYPE);
        RefreshItems();
    }

    void TogIconChange(int idx)
    {
        foreach (var (index, button) in m_btnMenus.Index())
            button.Sprite.SpriteName = index == idx ? "parts/filter-on" : "parts/filter-off";
    }

    static BagViewItemType? FilterOf(string itemId) => StoreBaseItem.CreateStoreItemData(itemId) switch
    {
        { m_shopPlace: BagSlotType.Item } item => item.m_viewItemType,
        _ => itemId == PropCommon.NoDrink ? BagViewItemType.Etc : null,
    };

    static void Play(UI_SOUND sound) => VoiceCtrl_UI.Instance.PlayUISound(sound);

    void _Show(string strDetailItem, long nDetailItemUID)
    {
        ViewMask.LockSecond(OpenLock);
        Isplayonfisrtin = false;
        BagDetailSetByFind(nDetailItemUID, strDetailItem);
        Node.Active = true;
        RefreshViewChange();
        In();
    }

    void OnTab(BagViewType tab)
    {
        if (RowsAreMoving)
            return;
        VIEWTYPE = tab;
        Play(UI_SOUND.GoUI);
        RefreshViewChange();
    }

    void OnFilter(BagViewItemType filter)
    {
        if (RowsAreMoving)
            return;
        ITEMTYPE = filter;
        RefreshCurrent();
    }

    Steps _ShowPanelAnima(bool bIn)
    {
        using (ViewMask.Hold())
        {
            yield return NextFrame;
            yield return mPanel.FadeTo(bIn ? 1 : 0, FadeSeconds);
        }
        if (bIn)
            ViewInner_CommonTop.SetCurrUI(CurrUIView.Bag);
    }

    Steps _WaitClose()
    {
        Play(UI_SOUND.PublicOut);
        var top = ViewInner_CommonTop.Instance;
        if (UISceneManager.IsInGame)
            top.SwitchTopBar_AtOnce(bIn: false, bMain: false);
        PreStart.GoCoroutine(_ShowPanelAnima(false));
        yield return Seconds(SecondsToOut);
        top.ResetTopBar(true);
        ViewInner_InGameAction.OpenFuncAfter(FadeSeconds - SecondsToOut);
        if (InGameStateCtrl.GETCurrent == STATE_INGAME.LineBreaking)
            UI_InGame.Instance.m_fail.UpdateFishObj(true);
        Out();
    }
}
