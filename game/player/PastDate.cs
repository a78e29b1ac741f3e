/// <summary>Saved dates of what has happened. One that was written while the clock was far ahead must not hold the player up until it comes.</summary>
public static class PastDate
{
    public static readonly TimeSpan Leeway = TimeSpan.FromHours(1);

    /// <summary>It cannot be true, and counts as now.</summary>
    public static bool LiesAhead(DateTime date, DateTime now) => date - now > Leeway;

    /// <summary>The date itself, or the time now in the place of one that lies ahead. Keep the answer: the count begins with it.</summary>
    public static string Mended(string saved)
    {
        // Where a server tells the time, nothing is known before it has.
        if (GoUtil.HasServerClock && !VemuUtil.isGetServerTime || !LiesAhead(VemuUtil.StringToDate(saved), VemuUtil.ServerDateTime))
            return saved;
        UserInfo.Save();
        return VemuUtil.GetDate8Now();
    }
}
