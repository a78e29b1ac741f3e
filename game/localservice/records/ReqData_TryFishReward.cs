/// <summary>The report of a landed fish.</summary>
public class ReqData_TryFishReward : StandardDataBase
{
    public string m_strFishID = "";
    /// <summary>
    /// ParseData_FishRecord copies length and weight into the saved record, but not the score or
    /// fighting time.
    /// </summary>
    public float m_fFishLength, m_fFishWeight, m_fFishScore, m_fFightingTime;
    public int m_iFishGrade, m_iAddExp, m_iAddGold;
    public bool m_bStampBigFish, m_bStampBoss, m_bStampNewFish, m_bStampNewRecord, m_bStampSpecial;
}
