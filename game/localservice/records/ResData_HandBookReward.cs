public class ResData_HandBookReward : StandardDataBase
{
    public const int ReturnCode_Fail_Data = 301;

    public int m_nReturnCode;
    public string m_strRewardItemID = "";
    public int m_nRewardItemCount, m_nAddGold, m_nAddCash;
    /// <summary>The stack that grew; 0 for anything else.</summary>
    public long m_nItemUID;

    public override int TradeCode() => m_nReturnCode;
}
