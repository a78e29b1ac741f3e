// What the two lists hold, and the opening and closing of a row.
public partial class ViewTiny_Bag
{
    const int ShortestKindList = 5;
    const int NotSold = -999;
    const float ListLock = 0.1f, ScrollSeconds = 1, ShopScrollSeconds = 0.5f;
    /// <summary>Rows of the shop that stay in sight above the best one for the player's level.</summary>
    const int RowsAboveBest = 2;

    public BagList m_BagItemList, m_ShopItemList;
    /// <summary>The detail area, which moves into a list below the open row.</summary>
    public Node content;
    public ViewInner_BagItemInfo m_BagItemDetailInfo;
    /// <summary>The rows that fill the window.</summary>
    public int m_iShowItemNum;

    /// <summary>The item whose row opens when the next list is built, by its UID or by its id.</summary>
    long m_nDetailTarget;
    string m_strDetailTarget = "";
    Routine? refreshing, rowMoves;

    /// <summary>The open row.</summary>
    public ViewItem_Store goItemCache { get; private set; }
    public BagList CurrentList => InBag ? m_BagItemList : m_ShopItemList;
    /// <summary>Tabs, filters and rows take no taps meanwhile.</summary>
    public bool RowsAreMoving => rowMoves is { Done: false };

    /// <summary>What the shop lists under a filter, in the order of the tables.</summary>
    public static List<StoreBaseItem> GetItemDataFromShop(BagViewItemType itemType)
    {
        IEnumerable<PropData> rows = itemType switch
        {
            BagViewItemType.Rod => PropCommon.m_listPropRod,
            BagViewItemType.Reel => PropCommon.m_listPropReel,
            BagViewItemType.Lure => PropCommon.m_listPropLure,
            BagViewItemType.Line => PropCommon.m_listPropLine,
            BagViewItemType.Etc => PropCommon.m_listPropOther,
            _ => [],
        };
        int band = GameData.GetBoxData_King(Player.m_nLevel).m_iMinLevel;
        var king = ChestKind.Of(ChestType.King);
        var inChests = GameData.GetBoxDataList_King().Where(box => box.m_iMinLevel >= band)
            .SelectMany(box => box.m_listItem.Where(entry => box.m_iMinLevel > band || king.StillGives(entry.m_strItemID)))
            .Select(entry => entry.m_strItemID).ToHashSet();
        var items = rows.Select(row => StoreBaseItem.CreateStoreItemData(row.m_strID))
            .Where(item => item.m_nShopXuhao != NotSold && (!item.m_bLinkBox || (inChests.Contains(item.m_strPropID) && item.m_nLv >= band)))
            .ToList();
        foreach (var item in items)
        {
            item.m_viewType = BagViewType.Shop;
            if (item.m_bLinkBox)
                item.SetBoxLv();
        }
        return items;
    }

    /// <summary>What the bag lists under a filter: the player's items, then its slots.</summary>
    public List<StoreBaseItem> GetItemDataFromBag(BagViewItemType itemType)
    {
        var entries = Player.m_listProp.Select(StoreBaseItem.Owned)
            .Where(item => item.m_shopPlace == BagSlotType.Item && (itemType == BagViewItemType.All || item.m_viewItemType == itemType))
            .ToList();
        if (itemType is not (BagViewItemType.All or BagViewItemType.Etc))
            SinkLesserItems(entries);
        if (itemType != BagViewItemType.All && entries.Count < ShortestKindList)
            ExtendEmptyItem(entries, ShortestKindList);
        else
            AddEmptyItemList(entries);
        return entries;
    }

    public void BagDetailSetByFind(long nItemUid, string strItemId)
    {
        if (nItemUid is Slot_Nil or Slot_BuyExtension)
            BagDetailFindFail();
        else
            (m_nDetailTarget, m_strDetailTarget) = (nItemUid, strItemId);
        if (nItemUid == Slot_BuyExtension)
            OnBuySlot();
    }

    public void ShopDetailSetByFind(string strItemId) => m_strDetailTarget = strItemId;

    /// <summary>No row is asked for any more.</summary>
    public void BagDetailFindFail() => (m_nDetailTarget, m_strDetailTarget) = (0, "");

    /// <summary>Opens the row of an item in the bag, or the shop when the player has no such item.</summary>
    public void OnClickByItemUID(long nItemUID)
    {
        VIEWTYPE = User.GetProp(nItemUID) != null ? BagViewType.Bag : BagViewType.Shop;
        if (InBag)
            BagDetailSetByFind(nItemUID, "");
        RefreshViewChange();
    }

    /// <summary>Goods or slots may have come while the screen was open. The shop lists none, and keeps its open row.</summary>
    public static void ShowArrivals()
    {
        if (!UISceneManager.IsBagOrStore)
            return;
        if (InBag)
            Instance.RefreshCurrent();
        else
            Instance.ShowSpace();
    }

    /// <summary>Scrolls the bag's list to a row.</summary>
    public void MoveItemGo(int idx) => m_BagItemList.ScrollTo(idx, ScrollSeconds);

    /// <summary>A lower level or a lower grade is enough to sink, so this is no order that a library sort could make.</summary>
    static void SinkLesserItems(List<StoreBaseItem> items)
    {
        for (int unsorted = items.Count - 1; unsorted > 0; unsorted--)
            for (int i = 0; i < unsorted; i++)
                if (items[i].m_nLv < items[i + 1].m_nLv || items[i].m_nGrade < items[i + 1].m_nGrade)
                    (items[i], items[i + 1]) = (items[i + 1], items[i]);
    }

    static void ExtendEmptyItem(List<StoreBaseItem> entries, int count)
    {
        AddSlots(entries, BagSlotType.Nil, count - 1 - entries.Count);
        AddSlots(entries, BagSlotType.Extend, 1);
    }

    void AddEmptyItemList(List<StoreBaseItem> entries)
    {
        int free = BagExtension.FreeSlots;
        bool canGrow = BagExtension.Next != null;
        AddSlots(entries, BagSlotType.Nil, Math.Min(m_iShowItemNum + (canGrow ? 0 : 1) - entries.Count, free));
        if (free > 0)
            AddSlots(entries, BagSlotType.NilMerge, 1);
        if (canGrow || free <= 0)
            AddSlots(entries, canGrow ? BagSlotType.Extend : BagSlotType.Max, 1);
    }

    static void AddSlots(List<StoreBaseItem> entries, BagSlotType slot, int count)
    {
        for (int i = 0; i < count; i++)
            entries.Add(new StoreBaseItem(slot, BagExtension.FreeSlots) { m_viewType = BagViewType.Bag });
    }

    void RefreshItems()
    {
        StopRoutine(refreshing);
        ClearAction();
        TryMark();
        ShowSpace();
        ScrollViewChange(InBag);
        if (InBag)
            m_BagItemList.RefreshItemList(GetItemDataFromBag(ITEMTYPE), _ActClickItem, _AskBagMark);
        else
            m_ShopItemList.RefreshItemList(GetItemDataFromShop(ITEMTYPE), _ActClickItem, _AskStoreMark);
        SetThreeBtnState(false);
        refreshing = StartRoutine(_FinishRefresh());
    }

    void ScrollViewChange(bool isBag)
    {
        m_BagItemList.Node.Active = isBag;
        m_ShopItemList.Node.Active = !isBag;
    }

    void ShowSpace() => BagExtension.ShowSpace(m_lblSpace);

    Steps _FinishRefresh()
    {
        var target = TakeDetailTarget();
        using (ViewMask.Hold())
        {
            yield return Seconds(ListLock);
        }
        if (InBag && m_actInEnter is { } entered)
        {
            m_actInEnter = null;
            entered();
        }
        if (target != null)
            target.OnClick();
    }

    /// <summary>Scrolls to the row that was asked for and answers it. Without one the shop shows the best row for the player's level.</summary>
    ViewItem_Store TakeDetailTarget()
    {
        var cells = CurrentList.Cells.ToList();
        int row = cells.FindIndex(cell => BagDetailFindIt(cell.m_data.m_nPropUID, cell.m_data.m_strPropID));
        BagDetailFindFail();
        if (row >= 0)
        {
            CurrentList.ScrollTo(row - 1);
            return cells[row];
        }
        if (!InBag && ITEMTYPE != BagViewItemType.Etc)
            _Position_Adapt_Lv(cells);
        return null!;
    }

    bool BagDetailFindIt(long nUid, string strItemId) => (nUid != 0 && nUid == m_nDetailTarget) || (strItemId != "" && strItemId == m_strDetailTarget);

    void _Position_Adapt_Lv(List<ViewItem_Store> cells)
    {
        var best = cells.Where(cell => cell.m_data.m_nLv <= Player.m_nLevel && !cell.m_data.m_bLinkBox && !cell.m_etcLocked)
            .MaxBy(cell => PropCommon.GetPropCompareValue((PropType)ITEMTYPE, cell.m_data.m_strPropID));
        m_ShopItemList.ScrollTo(cells.IndexOf(best!) - RowsAboveBest, ShopScrollSeconds);
    }

    void _ActClickItem(ViewItem_Store item)
    {
        if (!RowsAreMoving && _IsInfo(item))
            rowMoves = StartRoutine(_ToggleRow(item));
    }

    /// <summary>Takes a tap on a row: it is no longer new, or it buys slots. True when it has a detail area.</summary>
    bool _IsInfo(ViewItem_Store item)
    {
        if (item.m_data.m_bNewProp)
        {
            item.m_data.m_bNewProp = false;
            User.DeleteNewItem(item.m_data.m_nPropUID);
        }
        if (item.m_data.m_shopPlace == BagSlotType.Extend)
            OnBuySlot();
        return item.IsItem;
    }

    Steps _ToggleRow(ViewItem_Store item)
    {
        var list = CurrentList;
        var open = goItemCache;
        if (item != open)
            yield return list._AlignItemTop(item);
        if (open != null)
        {
            yield return list._MoveContentBack(open, content);
            SetOpenRow(null!);
            yield return item == open ? list._AlignItemBottomShrink() : list._AlignItemTop(item);
        }
        if (item != open)
        {
            _InfoIt(item);
            yield return list._Expand(item, content);
            yield return list._AlignItemBottomExpand(item);
        }
        list.m_scrollView.ReturnInside();
    }

    void _InfoIt(ViewItem_Store item)
    {
        SetOpenRow(item);
        m_BagItemDetailInfo.m_data = item.m_data;
        m_BagItemDetailInfo.m_viewType = VIEWTYPE;
        m_BagItemDetailInfo.In();
    }

    /// <summary>Drops the open row at once.</summary>
    void ClearAction()
    {
        StopRoutine(rowMoves);
        Tween.KillAll(content);
        SetOpenRow(null!);
    }

    void SetOpenRow(ViewItem_Store item)
    {
        var before = goItemCache;
        goItemCache = item;
        content.Active = item != null;
        foreach (var cell in (ViewItem_Store?[])[before, item])
        {
            if (cell == null)
                continue;
            cell.IsOpen = cell == item;
            cell.UpdateOnce();
        }
    }
}
