/// <summary>One tank. A fish's slot is its position in the list.</summary>
public class FishingAquarium : StandardDataBase
{
    /// <summary>Tank number and size step: Aq_0001_01.</summary>
    public string m_strAquaID = "";
    public readonly List<FishingAquaFish> m_listAquaFish = [];
    public int m_nAquaGradeUp;

    public override void CompatibleHistoryJson(JSONObject json) => Map(SavedKeys.ReadingOld(json));

    protected override void Map(SavedKeys keys)
    {
        keys.Map("t1", ref m_strAquaID);
        keys.Map("t2", m_listAquaFish);
        keys.Map("t4", ref m_nAquaGradeUp);
    }
}
