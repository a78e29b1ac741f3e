/// <summary>How many collection rewards of one place have been taken.</summary>
public class BookCollectReward : StandardDataBase
{
    public string m_strMapID = "";
    public int m_iCollectionNum;

    protected override void Map(SavedKeys keys)
    {
        keys.Map("t1", ref m_strMapID);
        keys.Map("t2", ref m_iCollectionNum);
    }
}
