/// <summary>The fish of a made-up rival of a level: length and its increase, increase of weight, hit points.</summary>
public sealed class NpcDmgPARM(Json.Value row)
{
    public readonly int m_iLevel = row["t1"].i;
    public readonly float m_fFishLengthD = row["t2"].f;
    public readonly float m_fFishLengthAdd = row["t3"].f;
    public readonly float m_fWightAdd = row["t4"].f;
    public readonly float m_fHpD = row["t5"].f;
}
