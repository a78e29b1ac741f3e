/// <summary>
/// Carries a reward answer whose fields are saved under the keys m1 to m11. One Map serves both
/// directions: the base calls it with reading keys in DataSetFromJson and with writing keys in
/// DataToJson. A fresh object has code 0 and so counts as failed.
/// </summary>
public class ResData_HandBookReward : StandardDataBase
{
    public const int ReturnCode_Fail_Data = 301;

    public int m_nReturnCode;
    public string m_strRewardItemID = "";
    public int m_nRewardItemCount, m_nAddGold, m_nAddCash;
    /// <summary>The stack that grew; 0 for anything else.</summary>
    public long m_nItemUID;
    public string m_strItemID = "", m_strItemAttr = "";
    public int m_nItemCount, m_nItemUpgrade;
    public bool m_bNewMail;

    public override int TradeCode() => m_nReturnCode;

    /// <summary>
    /// Moving a key to another field would misread records already written.
    /// </summary>
    protected override void Map(SavedKeys keys)
    {
        keys.Map("m1", ref m_nReturnCode);
        keys.Map("m2", ref m_nItemUID);
        keys.Map("m3", ref m_strItemID);
        keys.Map("m4", ref m_nItemCount);
        keys.Map("m5", ref m_strItemAttr);
        keys.Map("m6", ref m_nItemUpgrade);
        keys.Map("m7", ref m_nAddGold);
        keys.Map("m8", ref m_nAddCash);
        keys.Map("m9", ref m_bNewMail);
        keys.Map("m10", ref m_strRewardItemID);
        keys.Map("m11", ref m_nRewardItemCount);
    }
}
