/// <summary>How a species swims in a tank, and how it stands on its card there.</summary>
public sealed class Data_AquaFish(Json.Value row)
{
    /// <summary>
    /// Each field is tied to its column by the key alone, so fields may change places here but keys
    /// must match the table.
    /// </summary>
    public readonly string m_strFishID = row["t2"].str;
    public readonly float m_fMinRight = row["t6"].f;
    public readonly float m_fMaxRight = row["t7"].f;
    public readonly float m_fMinLeft = row["t8"].f;
    public readonly float m_fMaxLeft = row["t9"].f;
    public readonly float m_fFishScale = row["t14"].f;
    /// <summary>
    /// One cell holds the whole vector as text, unlike the card's position, which takes a column
    /// for each axis.
    /// </summary>
    public readonly Vector3 m_v3FishCenterPos = GameData.MakeVector3(row["t15"].str);
    public readonly float m_fRange = row["t16"].f;
    public readonly float m_fMinSpeedDurTime = row["t17"].f;
    public readonly float m_fMaxSpeedDurTime = row["t18"].f;
    /// <summary>
    /// From here to t28 the values place the fish on its card, apart from m_fFishScale and
    /// m_v3FishCenterPos.
    /// </summary>
    public readonly float m_fScaleFishInfo = row["t22"].f;
    public readonly float m_fPosXFishInfo = row["t23"].f;
    public readonly float m_fPosYFishInfo = row["t24"].f;
    public readonly float m_fPosZFishInfo = row["t25"].f;
    public readonly float m_fRotXFishInfo = row["t26"].f;
    public readonly float m_fRotYFishInfo = row["t27"].f;
    public readonly float m_fRotZFishInfo = row["t28"].f;
    public readonly float m_fFishBaseLength = row["t29"].f;
}
