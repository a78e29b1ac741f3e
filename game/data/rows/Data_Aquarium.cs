/// <summary>One size of a tank.</summary>
public sealed class Data_Aquarium(Json.Value row)
{
    public readonly string m_strAquaID = row["t1"].str;
    public readonly int m_iMaxCount = row["t2"].i;
    public readonly int m_iGoldCount = row["t3"].i;
    public readonly int m_iCashCount = row["t4"].i;
    /// <summary>Shared by all sizes of one tank.</summary>
    public readonly string m_strAquaBaseID = row["t5"].str;
    /// <summary>Multiplies the minutes that pass for its fish.</summary>
    public readonly float m_fGrowthBonus = row["t7"].f;
}
