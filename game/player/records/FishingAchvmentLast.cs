/// <summary>The progress of an achievement that the player last saw.</summary>
public class FishingAchvmentLast : StandardDataBase
{
    public string m_strAchvId = "";
    public float m_fPercentLast;

    protected override void Map(SavedKeys keys)
    {
        keys.Map("t1", ref m_strAchvId);
        keys.Map("t2", ref m_fPercentLast);
    }
}
