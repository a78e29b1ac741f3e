/// <summary>A rod that calls the boss of a place.</summary>
public sealed class PresentData(Json.Value row)
{
    public readonly string m_MapId = row["t1"].str;
    public readonly string m_RewardId = row["t2"].str;
    /// <summary>Chance of the boss at first, and what each cast adds.</summary>
    public readonly float m_BossRatioOriginal = row["t3"].f;
    public readonly float m_BossRatioAddition = row["t4"].f;
}
