/// <summary>The gift of one day, as the sign-in shows it.</summary>
public sealed record DailySignData(string icon, int count)
{
    /// <summary>Of several rows the last counts; without one the day is empty.</summary>
    public static DailySignData Of(int day, int level)
    {
        int band = LevelBand.FirstOf(level);
        var row = GameData.ListSign.FindLast(row => row.m_Level == band && row.m_iDay == day);
        return new(row?.m_RewardId ?? "", row?.m_RewardCount ?? 0);
    }
}
