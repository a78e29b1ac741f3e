/// <summary>A player's places on the boards, as an older back end told them.</summary>
public sealed class ResData_FishRank : StandardDataBase
{
    public readonly List<ResData_FishRankItem> m_listItems = [];
    public string m_strName = "";
    public int m_iHeadID, m_iUid;

    protected override void Map(SavedKeys keys)
    {
        // The keys tie each field to its stored value. Rename a field freely, but under a changed
        // key the old data is no longer found.
        keys.Map("m1", m_listItems);
        keys.Map("m2", ref m_strName);
        keys.Map("m3", ref m_iHeadID);
        keys.Map("m4", ref m_iUid);
    }
}

public sealed class ResData_FishRankItem : StandardDataBase
{
    public string m_strFishID = "";
    public int m_iFriendRank, m_iWorldRank;

    protected override void Map(SavedKeys keys)
    {
        // These keys repeat those of ResData_FishRank with other meanings, since each class maps
        // its own set.
        keys.Map("m1", ref m_strFishID);
        keys.Map("m2", ref m_iFriendRank);
        keys.Map("m3", ref m_iWorldRank);
    }
}
