/// <summary>A fishing place.</summary>
public sealed class MapData(Json.Value row)
{
    public readonly string m_strID = row["t2"].str;
    /// <summary>Price of opening it before its level.</summary>
    public readonly int m_iReqJewel = row["t3"].i;
    public readonly int m_iRequireLv = row["t5"].i;
    public readonly string m_strBossFishID = row["t9"].str;
    /// <summary>The place that must be open first.</summary>
    public readonly string m_strPreOpenPlaceID = row["t10"].str;
    /// <summary>"Lake", "Ocean" or "River".</summary>
    public readonly string m_strWaterType = row["WaterType"].str;

    public List<MapFishData> m_fishes = [];

    /// <summary>How a fish fights here; null when it does not live here.</summary>
    public MapFishData? RowOf(string fishId) => m_fishes.Find(fish => fish.m_strFishID == fishId);
}
