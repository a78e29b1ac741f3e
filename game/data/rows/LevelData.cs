/// <summary>A player level.</summary>
public sealed class LevelData(Json.Value row)
{
    public readonly int m_iLevel = row["t1"].i;
    /// <summary>Total experience at the end of the level, and at its start.</summary>
    public readonly int m_iNeedExpToNextLv = row["t2"].i;
    public readonly int m_iNeedExpToThisLv = row["t3"].i;
    public readonly float m_fLvDamage = row["t4"].f;
    public readonly float m_fLvLineLength = row["t5"].f;
}
