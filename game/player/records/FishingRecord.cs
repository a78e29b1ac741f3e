/// <summary>The best catch of one species, and its flags in the fish book.</summary>
public class FishingRecord : StandardDataBase
{
    public string m_strFishID = "";
    public float m_fFishLength, m_fFishWeight;
    public string m_strDate = "";
    public bool m_bRead, m_headRead, m_bRewardDone;

    public string Key => m_strFishID;

    protected override void Map(SavedKeys keys)
    {
        keys.MapFishId("t1", ref m_strFishID);
        keys.Map("t2", ref m_fFishLength);
        keys.Map("t3", ref m_fFishWeight);
        keys.Map("t4", ref m_strDate);
        keys.Map("t5", ref m_bRead);
        keys.Map("t6", ref m_headRead);
        keys.Map("t7", ref m_bRewardDone);
    }
}
