/// <summary>Turns server time into points of one energy pool and keeps the remainder.</summary>
public class EnergyRefill(int secondsPerPoint)
{
    public enum Result { Full = 1, Counted, TooSoon }

    /// <summary>
    /// A clock that is set back pauses the refill until it has caught up, but no longer than this:
    /// who corrects a date that was a year ahead must not wait a year.
    /// </summary>
    static readonly TimeSpan LongestPause = TimeSpan.FromHours(1);

    DateTime countedUpTo;

    public int Seconds { get; private set; }

    /// <summary>The saved form: the time from which the next point is counted.</summary>
    public string Since
    {
        get => countedUpTo.AddSeconds(-Seconds).ToString("yyyy/MM/dd HH:mm:ss");
        set => (countedUpTo, Seconds) = (VemuUtil.StringToDate(value), 0);
    }

    public Result Count(int missing, out int points)
    {
        var now = VemuUtil.ServerDateTime;
        points = 0;
        if (missing <= 0)
        {
            (countedUpTo, Seconds) = (now, 0);
            return Result.Full;
        }
        if (countedUpTo - now > LongestPause)
            countedUpTo = now + LongestPause;
        long elapsed = (long)(now - countedUpTo).TotalSeconds;
        if (elapsed < 1)
            return Result.TooSoon;
        countedUpTo = countedUpTo.AddSeconds(elapsed);
        var (whole, rest) = Math.DivRem(elapsed + Seconds, secondsPerPoint);
        points = (int)Math.Min(whole, missing);
        Seconds = (int)rest;
        return Result.Counted;
    }
}
