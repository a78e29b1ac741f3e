/// <summary>
/// Answers a purchase within the process: with no Map of its own, it saves no fields.
/// </summary>
public class ResData_TradeIn : TradeAnswer
{
    public string m_strTradeType = "", m_strItemID = "", m_strItemAttr = "";
    public long m_nItemUID;
    /// <summary>The price.</summary>
    public int m_iGold, m_iJewel;
    public int m_iItemCount, m_iItemUpgrade, m_iSlotSize;
    public bool m_bItemUpgradeFail;
}
