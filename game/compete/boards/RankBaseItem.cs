/// <summary>One line of a leaderboard.</summary>
public sealed class RankBaseItem : RivalRow
{
    const float Heaviest = 1e7f;

    /// <summary>The small cards beside a catch have no date.</summary>
    public Label m_lblWeight, m_lblDate;
    /// <summary>Tells that places are left out above it.</summary>
    public Node m_goWorldLine;

    public static string WeightText(float kilograms) => $"{Math.Clamp(kilograms, 0, Heaviest):f4} {LocalizationFish.KilogramUnit}";

    public void Set(Go.Rank entry)
    {
        ShowPlayer(entry.PlayerInfo.Name, entry.PlayerInfo.Avatar);
        m_lblWeight.Text = WeightText(entry.Weight);
        if (m_lblDate == null)
            return;
        m_lblDate.Text = Tidy(entry.Date, characters: 10);
        SetRankIdx(entry.RankIdx);
        MarkOwn(entry.PlayerInfo.UID == GoUtil.UID);
    }
}
