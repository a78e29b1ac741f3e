/// <summary>Something that a chest may hold.</summary>
public sealed class GachaItemData(Json.Value row)
{
    public readonly string m_strKingBoxID = row["t1"].str;
    public readonly string m_strItemID = row["t2"].str;
    public readonly int m_iMinCount = row["t3"].i;
    public readonly int m_iMaxCount = row["t4"].i;
    public readonly float m_fRatio = row["t5"].f;
    /// <summary>Added to the player's chest points when drawn.</summary>
    public readonly float m_fPoint = row["t6"].f;
}
