/// <summary>Saved progress of one quest.</summary>
public class FishingQuestParam : StandardDataBase
{
    public string m_strQuestID = "";
    /// <summary>Empty, a count, or "c" once the reward is claimed.</summary>
    public string m_strParam = "";
    public bool m_bIsComplete;

    protected override void Map(SavedKeys keys)
    {
        keys.Map("t1", ref m_strQuestID);
        keys.Map("t2", ref m_strParam);
        keys.Map("t4", ref m_bIsComplete);
    }
}
