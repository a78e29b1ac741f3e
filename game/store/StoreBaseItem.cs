/// <summary>An item as every screen shows it: a copy of its row and, for an owned one, of its bag entry. Also the bag's cells that hold no item.</summary>
public class StoreBaseItem
{
    const int SortKeyPerKind = 1000, SlotSortKey = 6000;
    const int SlotOrder = 9999, Slot_Nil = 9007, Slot_NilMerge = 9008, LastOrder = 999999;

    /// <summary>The tab that the bag screen shows; it keeps this up to date.</summary>
    public static BagViewType CurrentViewType = BagViewType.Bag;

    public string m_strPropID = "";
    /// <summary>The name as shown, with "+3 " before an upgraded one.</summary>
    public string m_strQuanCheng = "";
    /// <summary>The icon.</summary>
    public string m_strTuBiao = "";
    public string m_strModelPath = "", m_strPropAttr = "", m_strDiscount = "";
    public int m_nGrade = StoreInfo.GradeNormal;
    /// <summary>The player level that it needs, from which the shop sells it, and from which a chest holds it.</summary>
    public int m_nLv, m_nOpenChestLv, m_nBoxLv = -99;
    /// <summary>It comes from the chests, not from the shop.</summary>
    public bool m_bLinkBox;

    public int m_nGoldPrice, m_nJewelPrice, m_nPriceGoldSell;
    /// <summary>What one purchase gives and what the player has: pieces, or durability.</summary>
    public int m_nBuyAmount, m_nHaveAmount;
    /// <summary>It wears out or is used up.</summary>
    public bool m_bXiaoHaoPin;
    /// <summary>Durability.</summary>
    public int m_nNaiJiu, m_nMaxNaiJiu;
    public bool m_bFix, m_bBaptize;
    /// <summary>The repair of one point and of all that is missing, and a refit.</summary>
    public int m_nPriceGoldFix, m_nAllPriceGoldFix, m_iBapPrice;

    public long m_nPropUID;
    public int m_nUpg;
    public bool m_bNewProp;

    /// <summary>The order in the shop (-999: not sold), in the bag, and of its kind.</summary>
    public int m_nShopXuhao, m_nShowXuhao, m_sortKey;
    public BagSlotType m_shopPlace;
    public BagViewItemType m_viewItemType;
    public BagViewType m_viewType;

    public StoreBaseItem(BagSlotType slot, int remainSlot = 0)
    {
        m_shopPlace = slot;
        m_viewItemType = BagViewItemType.Etc;
        m_viewType = CurrentViewType;
        m_nOpenChestLv = 1;
        m_sortKey = SlotSortKey;
        (m_nShopXuhao, m_nShowXuhao, m_strQuanCheng) = slot switch
        {
            BagSlotType.Nil => (Slot_Nil, Slot_Nil, LocalizationFish.Get("*EmptySlot")),
            BagSlotType.NilMerge => (Slot_NilMerge, Slot_NilMerge, LocalizationFish.Get("_RemainSlot", remainSlot)),
            BagSlotType.Extend or BagSlotType.Max => (LastOrder, LastOrder, ""),
            _ => (0, SlotOrder, ""),
        };
    }

    public StoreBaseItem(PropType pt, PropData? pd)
    {
        switch (pt, pd)
        {
            case (PropType.PT_Rod, PropData_Rod rod):
                Describe(rod, BagViewItemType.Rod, rod.m_strModel, rod.m_nJewelBuy, rod.m_nMaxNaiJiu);
                Maintain(rod);
                break;
            case (PropType.PT_Reel, PropData_Reel reel):
                Describe(reel, BagViewItemType.Reel, reel.m_strReelModel, reel.m_nJewelBuy, reel.m_nMaxNaiJiu);
                Maintain(reel);
                break;
            case (PropType.PT_Lure, PropData_Lure lure):
                Describe(lure, BagViewItemType.Lure, lure.m_strModel, lure.m_nJewelBuy, lure.m_nCnt);
                break;
            case (PropType.PT_Line, PropData_Line line):
                Describe(line, BagViewItemType.Line, line.m_strModel, line.m_nCashBuy, line.m_nCnt);
                break;
            case (PropType.PT_Other, PropData_Other other):
                Describe(other, BagViewItemType.Etc, other.m_strModel, other.m_nJewelBuy, other.m_nCnt);
                break;
        }
    }

    /// <summary>"putin" is the cell that offers more slots; an id that no table holds is an empty slot.</summary>
    public static StoreBaseItem CreateStoreItemData(string strShopId)
    {
        var kind = PropCommon.m_arrPropType_shop.LastOrDefault(kind => PropCommon.IsExistProp(kind, strShopId));
        return kind == PropType.PT_Default
            ? new StoreBaseItem(strShopId == "putin" ? BagSlotType.Extend : BagSlotType.Nil)
            : new StoreBaseItem(kind, PropCommon.GetPropItem(kind, strShopId));
    }

    /// <summary>The model of a bag entry.</summary>
    public static StoreBaseItem Owned(GeneralProp propItem)
    {
        var item = CreateStoreItemData(propItem.m_strPropID);
        item.RefreshMyBagItem(propItem);
        return item;
    }

    public void RefreshMyBagItem(GeneralProp propItem)
    {
        bool isTackle = ItemLines.IsTackle(this);
        m_viewType = BagViewType.Bag;
        m_nPropUID = propItem.m_nPropUID;
        m_bNewProp = User.IsNewProp(m_nPropUID);
        if (isTackle)
        {
            m_strPropAttr = propItem.m_strAttr;
            m_nUpg = propItem.m_nUpgrade;
            m_strQuanCheng = PropCommon.DisplayPropName(m_strPropID, propItem.m_nUpgrade);
        }
        if (m_bXiaoHaoPin)
            m_nHaveAmount = propItem.m_nCount;
        if (m_bXiaoHaoPin && isTackle)
        {
            m_nNaiJiu = propItem.m_nCount;
            m_nAllPriceGoldFix = m_nPriceGoldFix * (m_nMaxNaiJiu - m_nNaiJiu);
        }
        // The starter items cannot be sold, and come first.
        bool isStarter = m_nPropUID < 1;
        m_nPriceGoldSell = isStarter ? 0 : SellPrice();
        var kind = m_viewItemType is >= BagViewItemType.Rod and <= BagViewItemType.Line ? m_viewItemType : BagViewItemType.Etc;
        m_sortKey = isStarter ? 0 : SortKeyPerKind * (int)kind;
    }

    /// <summary>A chest item is locked until its own level, whichever chest holds it.</summary>
    public void SetBoxLv() => m_nBoxLv = m_nLv;

    int SellPrice() => PropCommon.TryData(m_strPropID) switch
    {
        PropData_Tackle tackle => tackle.m_nGoldSell,
        PropData_Lure { m_nCnt: not 0 } lure => lure.m_nGoldSell / lure.m_nCnt * m_nHaveAmount,
        PropData_Line { m_nCnt: not 0 } line => line.m_nGoldSell / line.m_nCnt * m_nHaveAmount,
        _ => 0,
    };

    void Describe(PropData row, BagViewItemType kind, string model, int jewelPrice, int amount)
    {
        m_strPropID = row.m_strID;
        m_strQuanCheng = LocalizationFish.Get(row.m_strID);
        m_nGrade = row.m_nStar;
        m_bXiaoHaoPin = PropCommon.IsXiaoHaoPin(row.m_strID);
        m_viewType = CurrentViewType;
        (m_viewItemType, m_strModelPath, m_strTuBiao) = (kind, model, row.m_strIcon);
        (m_nLv, m_nOpenChestLv) = (row.m_nLv, row.m_nOpenChestLv);
        (m_nGoldPrice, m_nJewelPrice, m_nBuyAmount) = (row.m_nGoldBuy, jewelPrice, amount);
        (m_nShopXuhao, m_nShowXuhao) = (row.m_nShopOrder, row.m_nShowOrder);
    }

    void Maintain(PropData_Tackle row)
    {
        m_nNaiJiu = m_nMaxNaiJiu = row.m_nMaxNaiJiu;
        m_bFix = row.m_bRepairable && row.m_nGoldRepair > 0;
        (m_nPriceGoldFix, m_bBaptize, m_iBapPrice, m_bLinkBox) = (row.m_nGoldRepair, row.m_bBaptize, row.m_iBapPrice, row.m_bLinkChest);
    }
}
