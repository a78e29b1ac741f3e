using System.Globalization;

/// <summary>The lines that describe an item, the same in the bag and in the item pop-up.</summary>
public static class ItemLines
{
    public static bool IsTackle(StoreBaseItem item) => item.m_viewItemType is BagViewItemType.Rod or BagViewItemType.Reel;

    /// <summary>Durability, or the count: what the player has of an owned item, else what one purchase gives.</summary>
    public static string Amount(StoreBaseItem item, bool owned) => (IsTackle(item), item.m_bXiaoHaoPin) switch
    {
        (true, false) => LocalizationFish.Get("_Shop_Duration_RodUnlimit"),
        (false, false) => LocalizationFish.Get("_Shop_Duration_CountUnlimit"),
        (true, true) => LocalizationFish.Get(item.m_bFix ? "_Shop_Duration_Rod" : "_Shop_Duration_RodNoRepair", item.m_nNaiJiu, item.m_nMaxNaiJiu),
        (false, true) => LocalizationFish.Get("_Shop_Duration_Count", owned ? item.m_nHaveAmount : item.m_nBuyAmount),
    };

    /// <summary>What it does: two lines for a lure, one for the other kinds.</summary>
    public static string[] Effects(StoreBaseItem item, bool showTotal = true) => item.m_viewItemType switch
    {
        BagViewItemType.Rod => [PropCommon.AttrText_RodReel(PropType.PT_Rod, item, item.m_nUpg, showTotal)],
        BagViewItemType.Reel => [PropCommon.AttrText_RodReel(PropType.PT_Reel, item, item.m_nUpg, showTotal)],
        BagViewItemType.Lure => [PropCommon.BaitAttrText(item.m_strPropID, BaitAttr.WeightAdd), PropCommon.BaitAttrText(item.m_strPropID, BaitAttr.RareAdd)],
        BagViewItemType.Line => [PropCommon.LineAttrText(item.m_strPropID, LineAttr.LA_Len)],
        BagViewItemType.Etc => [PropCommon.PropDrugAttr(item.m_strPropID)],
        _ => [],
    };

    public static string Description(StoreBaseItem item)
    {
        string key = item.m_strPropID + "_DESC";
        if (LocalizationFish.IsExists(key))
            return LocalizationFish.Get(key);
        return GameData.IsKey(item.m_strPropID) ? LocalizationFish.Get("_Key_WishYou") : "";
    }

    /// <summary>Chinese names the tenths that remain to be paid, the other languages the percent that is taken off.</summary>
    public static string Discount(string key, string tenths) =>
        LocalizationFish.Get(key, !LocalizationFish.IsChinese && decimal.TryParse(tenths, CultureInfo.InvariantCulture, out decimal paid) ? $"{100 - 10 * paid:0.#}" : tenths);

    /// <summary>Empty for what the player can use already. The level in a coupon's row only marks its kind.</summary>
    public static string NeedsLevel(StoreBaseItem item) => item.m_nLv > Player.m_nLevel && !GameData.IsCoupon(item.m_strPropID)
        ? StoreInfo.strDiffMinus + LocalizationFish.Get("*B1_BuyLevel", item.m_nLv) : "";

    /// <summary>An attribute of a rod or reel, as a line of a list.</summary>
    public static string Option(RodOptionValue option, StoreBaseItem item) => "· " + PropCommon.DisPlayPropAttr(WenbenType.WT_All, option, item);

    /// <summary>Stands for an attribute that is drawn only when the item is the player's.</summary>
    public static string HiddenOption(int index) => LocalizationFish.Get("_Bag_MysticalAttr") + (index + 1);
}
