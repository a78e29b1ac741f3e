/// <summary>A trade in which the player pays.</summary>
public class ReqData_TradeIn : StandardDataBase
{
    /// <summary>"buyItem", "repairItem", "upgradeItem", "baptizeItem", "extensionBag" or "buyPlace".</summary>
    public string m_strTradeType = "";
    /// <summary>The item, place or bag extension.</summary>
    public string m_strItemID = "";
    /// <summary>The bag entry; below 1 a purchase makes a new one.</summary>
    public long m_nItemUID;
    /// <summary>Pieces bought, or the durability after a repair.</summary>
    public int m_iItemCount;
    /// <summary>The upgrade level asked for.</summary>
    public int m_iItemUpgrade;
    public string m_strItemAttr = "";
    /// <summary>With a jewel price the gold price is ignored.</summary>
    public int m_iJewelPrice, m_iGoldPrice;
    public bool m_bCouponDiscount;
    public float m_fCouponDiscount;
}
