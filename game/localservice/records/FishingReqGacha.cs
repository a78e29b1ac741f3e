/// <summary>One chest draw: what was drawn, and its price in one of five currencies.</summary>
public class FishingReqGacha : StandardDataBase
{
    public string m_strItemID = "", m_strItemAttr = "";
    public int m_iItemCount;
    public int m_iCashPrice, m_iGoldPrice;
    /// <summary>In copper, silver and king keys.</summary>
    public int m_iCopperKeyPrice, m_iGoldKeyPrice, m_iJewelKeyPrice;
}
