// The badges that lead from tab to filter to row to button, towards the item that a quest asks for.
public partial class ViewTiny_Bag
{
    /// <summary>
    /// Only these three goals are looked up. The first leads to the shop, the other two to the bag.
    /// </summary>
    static readonly RenwuGoalState[] itemGoals = [RenwuGoalState.buyit, RenwuGoalState.equipit, RenwuGoalState.upgradeit];

    /// <summary>
    /// Rebuilt by TryMark before each list is built. The goal kept here is the next step the player
    /// must take, which can differ from the quest's own goal.
    /// </summary>
    readonly List<(RenwuGoalState Goal, BagViewItemType Filter, string ItemId)> questTargets = [];
    /// <summary>
    /// The quest badges made by AddMark, held so that _ClearMarkCache can remove them together.
    /// Coupon badges are not kept here.
    /// </summary>
    readonly List<RenwuMarkDetail> _listMarkCacheItem = [];

    /// <summary>Asks the quests what they want, and marks the tab and the filters that lead there.</summary>
    public void TryMark()
    {
        // Both lists are emptied before the early return, so while sm_bChristmasActivities is set
        // the old badges vanish and IsWanted answers false for every row.
        _ClearMarkCache();
        questTargets.Clear();
        if (TUI_WorldSphere.sm_bChristmasActivities)
            return;
        // The targets must be gathered first: the tab and filter badges read them here, and the
        // rows and the detail area read them later through IsWanted.
        _RefreshDicGod();
        _RefreshMenuMark();
    }

    void _RefreshDicGod()
    {
        // A null answer from the quests counts as an empty list. Targets without an item id, or
        // whose id leads to no filter, are passed over.
        foreach (var goal in itemGoals)
            foreach (var quest in QuestMarkCtrl.AskCare_ExsitList(RenwuTypeState.equip, goal) ?? [])
                if (quest.Data?.m_strPerformTarget is { } itemId && FilterOf(itemId) is { } filter)
                    // What has been sold since must be bought again first.
                    questTargets.Add((User.FindItem(itemId) == null ? RenwuGoalState.buyit : goal, filter, itemId));
    }

    void _RefreshMenuMark()
    {
        foreach (var (goal, filter, _) in questTargets)
        {
            // One step is shown at a time. With the bag open, a lure to buy marks the shop's tab;
            // once the shop is open under Rod, it marks the Lure filter; under Lure, no button is
            // marked and the row itself carries the badge.
            bool leadsToBag = goal != RenwuGoalState.buyit;
            if (leadsToBag != InBag)
                SetMark(leadsToBag ? m_btnBag : m_btnStore, true);
            else if (filter != ITEMTYPE)
                SetMark(m_btnMenus[(int)filter], true);
        }
    }

    void _ClearMarkCache()
    {
        _listMarkCacheItem.ForEach(mark => mark.KillMark());
        _listMarkCacheItem.Clear();
    }

    /// <summary>
    /// Goal, filter and id must all match. The UID plays no part, so two owned copies of the wanted
    /// item are both marked.
    /// </summary>
    bool IsWanted(RenwuGoalState goal, StoreBaseItem item) => questTargets.Contains((goal, item.m_viewItemType, item.m_strPropID));

    /// <summary>An open row leaves its own badge to the buttons of the detail area.</summary>
    void _AskBagMark(ViewItem_Store cell)
    {
        AskItem_Upgrade(cell.m_data, cell.m_starBg, !cell.IsOpen);
        AskItem_Equip(cell.m_data, cell._btnEquip, cell._btnEquip.isEnabled);
    }

    void _AskStoreMark(ViewItem_Store cell) => AskItem_Buy(cell.m_data, cell.m_starBg, !cell.IsOpen);

    void AskItem_Buy(StoreBaseItem data, Component target, bool allowed = true) => SetMark(target, allowed && IsWanted(RenwuGoalState.buyit, data));

    void AskItem_Equip(StoreBaseItem data, Component target, bool allowed) => SetMark(target, allowed && IsWanted(RenwuGoalState.equipit, data));

    /// <summary>
    /// When not allowed, this still goes through SetMark, which takes away a badge left from an
    /// earlier draw.
    /// </summary>
    void AskItem_Upgrade(StoreBaseItem data, Component target, bool allowed) => SetMark(target, allowed && IsWanted(RenwuGoalState.upgradeit, data));

    void _AskDetail(ViewInner_BagItemInfo detailInfo)
    {
        AskItem_Buy(detailInfo.m_data, detailInfo.m_btnBuyCash);
        AskItem_Buy(detailInfo.m_data, detailInfo.m_btnBuyGold);
        AskItem_Upgrade(detailInfo.m_data, detailInfo.m_btnUpgrade, detailInfo.m_btnUpgrade.isEnabled);
        SetCouponMark(detailInfo.m_btnUpgrade, CouponType.Coupon_Upgrade);
        SetCouponMark(detailInfo.m_btnPropBap, CouponType.Coupon_Refit);
    }

    void SetMark(Component target, bool show)
    {
        // The old badge goes first whether or not a new one follows, so repeated redraws never
        // stack two on one target.
        RemoveChild(target.Node, VemuUtil.QuestMark);
        if (show)
            AddMark(new() { m_goTarget = target.Node, m_vMarkOffset = UpperCorner(target.Node, side: 1) });
    }

    void AddMark(RenwuMarkDetail mark) => _listMarkCacheItem.Add(VemuUtil.LoadMarkOfQuest(mark));

    static void SetCouponMark(OnclickEnhance button, CouponType type)
    {
        // Removed even when the button is disabled, so a button that can no longer be used loses
        // its coupon badge.
        RemoveChild(button.Node, MarkMgr.CouponMark);
        if (button.isEnabled)
            MarkMgr.Instance.Ask_CouponMark(type, button.Node, UpperCorner(button.Node, side: -1));
    }

    static Vector3 UpperCorner(Node node, int side)
    {
        // For a widget of 100 by 60, half the size is (50, 30) and the inset takes off (12, 6).
        // Side 1 gives (38, 24), the upper right for quests; side -1 gives (-38, 24), the upper
        // left for coupons, so both fit on one button.
        const float inset = 12;
        var corner = node.Get<Widget>().Size / 2 - new Vector2(inset, inset / 2);
        return new(side * corner.X, corner.Y, 0);
    }

    static void RemoveChild(Node parent, string name)
    {
        if (parent.Find(name) is var child && child != null)
            child.DestroyNow();
    }
}
