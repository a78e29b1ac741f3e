/// <summary>A rod that calls the boss of a place.</summary>
public sealed class PresentData(Json.Value row)
{
    public readonly string m_MapId = row["t1"].str;
    public readonly string m_RewardId = row["t2"].str;
    /// <summary>The bias towards the boss at first, and what each cast adds. A bias of 1 is a chance of 9.5 %.</summary>
    public readonly float m_BossRatioOriginal = row["t3"].f;
    public readonly float m_BossRatioAddition = row["t4"].f;
}
