/// <summary>The time left of an offer, as words.</summary>
public static class CountBackWardsTimer
{
    const int MinutesPerHour = 60;
    const int MinutesPerDay = 24 * MinutesPerHour;

    /// <param name="nLeftMin">The minutes part of what is left; -1 when the time is over, and then the label keeps its text.</param>
    public static void CountBackWards(int Minutes, Label timeLabel, string beginData, out int nLeftMin)
    {
        var passed = VemuUtil.ServerDateTime - VemuUtil.StringToDate(beginData);
        int left = Minutes - (int)passed.TotalMinutes - 1;
        nLeftMin = left < 0 ? -1 : left % MinutesPerHour;
        if (left < 0)
            return;
        string text = LocalizationFish.Get("*GiftRemainTime", left / MinutesPerDay, left % MinutesPerDay / MinutesPerHour, nLeftMin, 60 - passed.Seconds);
        foreach (int unit in (ReadOnlySpan<int>)[MinutesPerDay, MinutesPerHour, 1])
            if (left < unit)
                text = GetArrayEndString(text);
        timeLabel.Text = text;
    }

    /// <summary>Without its first word.</summary>
    public static string GetArrayEndString(string strContent) => strContent[(strContent.IndexOf(' ') + 1)..];
}
