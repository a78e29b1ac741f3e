/// <summary>One line of a reward, as the server sends it.</summary>
public class RewardItemConfig
{
    public int m_iRewardType, m_iCount, m_iUpgrade, isDoubleFirst;
    public string m_strEvtDesc = "", m_strItemId = "";
}
