/// <summary>A tier of a timed contest.</summary>
public sealed class GameEntryItemData(Json.Value row)
{
    public readonly int m_iSession = row["t0"].i;
    public readonly int m_idx = row["t1"].i;
    public readonly string m_strBg = row["t2"].str;
    public readonly string m_strName = row["t3"].str;
    public readonly int m_iMinLevel = row["t4"].i;
    public readonly int m_iMaxLevel = row["t5"].i;
    public readonly string m_strFirstIcon = row["t6"].str;
    public readonly int m_iFirstCount = row["t7"].i;
    public readonly string m_strSecondIcon = row["t8"].str;
    public readonly int m_iSecondCount = row["t9"].i;
    public readonly string m_strItemTitle = row["t10"].str;
    public readonly string m_strStartTime = row["t11"].str;
    public readonly string m_strEndTime = row["t12"].str;
    public readonly string m_strTypeSprite = row["t13"].str;
}
