/// <summary>A claimed achievement.</summary>
public class FishingAchvment : StandardDataBase
{
    public string m_strAchvId = "";
    public string m_strAchvFinishDate = "";
    public int m_iAchvJiFen;

    /// <summary>
    /// Saves know the values by these keys alone: a field may be renamed freely, a changed key
    /// loses its value.
    /// </summary>
    protected override void Map(SavedKeys keys)
    {
        keys.Map("t1", ref m_strAchvId);
        keys.Map("t2", ref m_strAchvFinishDate);
        keys.Map("t3", ref m_iAchvJiFen);
    }
}
