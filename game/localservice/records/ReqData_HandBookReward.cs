/// <summary>The claim of a reward of the fish book.</summary>
public class ReqData_HandBookReward : StandardDataBase
{
    public string m_strSubBookFishID = "", m_strHandBookID = "";
    /// <summary>What the list of claims notes for a first and for a repeated claim.</summary>
    public int m_iRewardGrade, m_iRewardIdx;
}
