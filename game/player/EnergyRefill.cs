/// <summary>Turns server time into points of one energy pool and keeps the remainder.</summary>
public class EnergyRefill(int secondsPerPoint)
{
    public enum Result { Full = 1, Counted, TooSoon }

    /// <summary>
    /// A clock that is set back pauses the refill until it has caught up, but no longer than this:
    /// who corrects a date that was a year ahead must not wait a year.
    /// </summary>
    static readonly TimeSpan LongestPause = TimeSpan.FromHours(1);

    DateTime m_dateLast;

    public int Seconds { get; private set; }

    /// <summary>The saved form: the time from which the next point is counted.</summary>
    public string Since
    {
        get => m_dateLast.AddSeconds(-Seconds).ToString("yyyy/MM/dd HH:mm:ss");
        set => (m_dateLast, Seconds) = (VemuUtil.StringToDate(value), 0);
    }

    public Result Count(int missing, out int points)
    {
        var now = VemuUtil.ServerDateTime;
        points = 0;
        if (missing <= 0)
        {
            (m_dateLast, Seconds) = (now, 0);
            return Result.Full;
        }
        if (m_dateLast - now > LongestPause)
            m_dateLast = now + LongestPause;
        long elapsed = (long)(now - m_dateLast).TotalSeconds;
        if (elapsed < 1)
            return Result.TooSoon;
        m_dateLast = m_dateLast.AddSeconds(elapsed);
        var (whole, rest) = Math.DivRem(elapsed + Seconds, secondsPerPoint);
        points = (int)Math.Min(whole, missing);
        Seconds = (int)rest;
        return Result.Counted;
    }
}
