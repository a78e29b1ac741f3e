/// <summary>The gift of one sign-in day, for players from a level on.</summary>
public sealed class SignData(Json.Value row)
{
    public readonly string m_RewardId = row["t1"].str;
    public readonly int m_RewardCount = row["t2"].i;
    public readonly int m_Level = row["t4"].i;

    /// <summary>From "Day_03"; 0 when it cannot be read.</summary>
    public readonly int m_iDay = U.i2s(VemuUtil.SafeSubstring(row["t3"].str, "Day_".Length, int.MaxValue));
}
