/// <summary>A kind of extra attribute of rods and reels: its value, what an upgrade adds, its draw weight and its place in lists.</summary>
public sealed class RodOptionData(Json.Value row)
{
    public readonly string m_strKey = row["t1"].str;
    public readonly float m_fBase = row["t2"].f;
    public readonly float m_fAdd = row["t3"].f;
    public readonly float m_fRatio = row["t4"].f;
    public readonly int m_nNo = row["t5"].i;
}
