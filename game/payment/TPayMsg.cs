/// <summary>An order for real money.</summary>
public class TPayMsg
{
    public string m_strProductId = "", m_strProductDesc = "";
    /// <summary>The place of the product in the catalogue.</summary>
    public int m_nPayType;
    /// <summary>The price in yuan.</summary>
    public float m_iBuyRMB;
    public int m_nAddCash;

    public static TPayMsg For(PayData pack) => new()
    {
        m_strProductId = pack.m_strId,
        m_nPayType = pack.m_iIdx,
        m_iBuyRMB = pack.m_iRMB,
        m_strProductDesc = LocalizationFish.Get(pack.m_strId),
        m_nAddCash = pack.m_iJewel,
    };
}
