/// <summary>The sale of one whole bag entry.</summary>
public class ReqData_TradeOut : StandardDataBase
{
    public long m_nItemUID;
    public int m_iSellGoldPrice, m_nSellCount;
}
