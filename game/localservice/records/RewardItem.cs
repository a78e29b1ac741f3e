/// <summary>One line of a reward.</summary>
public class RewardItem
{
    public RewardType m_eRewardType;
    public string m_strItemId = "";
    public int m_iCount, m_iUpgrade;
    public string m_strEvtDesc = "";
    public bool isDoubleFirst;
}
