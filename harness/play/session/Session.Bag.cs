// The way through the bag screen, by pointer.
public sealed partial class Session
{
    /// <summary>From the fishing spot into the bag, and there to a tab and a filter.</summary>
    public ViewTiny_Bag OpenBag(BagViewItemType filter = BagViewItemType.Rod, BagViewType tab = BagViewType.Bag)
    {
        Until(() => ViewInner_InGameAction.Instance.IsAtRest && ViewInner_InGameAction.Instance.m_tmBarBottom.Position == Vector3.Zero);
        Tap(ViewInner_InGameAction.Instance.m_btnShop);
        Until(() => ViewInner_CommonTop.Instance.m_eCurrUI == CurrUIView.Bag);
        var bag = ViewTiny_Bag.Instance;
        if (ViewTiny_Bag.VIEWTYPE != tab)
            Tap(tab == BagViewType.Bag ? bag.m_btnBag : bag.m_btnStore);
        if (ViewTiny_Bag.ITEMTYPE != filter)
            Tap(bag.m_btnMenus[(int)filter]);
        Until(() => !ViewMask.IsLock);
        return bag;
    }

    /// <summary>Drags the bag's list until the first row with this item is in sight.</summary>
    public ViewItem_Store ScrollToRow(string itemId) => ScrollToRow(row => row.m_strPropID == itemId);

    public ViewItem_Store ScrollToRow(Func<StoreBaseItem, bool> wanted)
    {
        const float reach = 300;
        var list = ViewTiny_Bag.Instance.CurrentList;
        var row = list.Cells.First(cell => wanted(cell.m_data));
        var middle = MiddleOf(list.Node);
        Until(() => !ViewMask.IsLock && !ViewTiny_Bag.Instance.RowsAreMoving);
        Wait(1);
        while (middle.Y - MiddleOf(row.Node).Y is var way && MathF.Abs(way) > reach + 5)
        {
            Press(middle);
            Move(new(0, Math.Clamp(way, -reach, reach)));
            // A finger that rests before it lets go leaves no momentum.
            Wait(0.5f);
            Release();
            Until(() => !list.m_scrollView.Moving);
        }
        return row;
    }

    /// <summary>Opens the detail area of an item's row.</summary>
    public ViewInner_BagItemInfo OpenRow(string itemId) => OpenRow(ScrollToRow(itemId));

    public ViewInner_BagItemInfo OpenRow(ViewItem_Store row)
    {
        Tap(row);
        Until(() => !ViewTiny_Bag.Instance.RowsAreMoving);
        return ViewTiny_Bag.Instance.m_BagItemDetailInfo;
    }
}
