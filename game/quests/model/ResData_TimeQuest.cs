/// <summary>A timed catch quest. The game gives none; those that a save holds are carried on.</summary>
public class ResData_TimeQuest : StandardDataBase
{
    /// <summary>
    /// SaveData_TimeQuest files a quest under m_strPlaceId, so a second one for the same place
    /// replaces the first.
    /// </summary>
    public string m_strPlaceId = "", m_strDate = "", m_strFinishDate = "", m_strCatchID = "", m_strRewardID = "";
    public bool m_bNew, m_bRewardComplete;
    public int m_iCatchNum, m_iCatchCondition, m_iRewardCount, m_nReturnCode;

    public override int TradeCode() => m_nReturnCode;

    /// <summary>
    /// The keys are the names used in the save: a changed or reused key would no longer find its
    /// value in existing saves. They do not follow the order of the fields.
    /// </summary>
    protected override void Map(SavedKeys keys)
    {
        keys.Map("t1", ref m_strPlaceId);
        keys.Map("t2", ref m_strDate);
        keys.Map("t3", ref m_strFinishDate);
        keys.Map("t4", ref m_bNew);
        keys.Map("t5", ref m_bRewardComplete);
        keys.Map("t6", ref m_strCatchID);
        keys.Map("t7", ref m_iCatchNum);
        keys.Map("t8", ref m_iCatchCondition);
        keys.Map("t9", ref m_strRewardID);
        keys.Map("t10", ref m_iRewardCount);
        keys.Map("t11", ref m_nReturnCode);
    }
}
