/// <summary>Turns server time into points of one energy pool and keeps the remainder.</summary>
public class EnergyRefill(int secondsPerPoint)
{
    public enum Result { Full = 1, Counted, TooSoon }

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
        // Who corrects a clock that was a year ahead must not wait a year.
        if (m_dateLast - now > PastDate.Leeway)
            m_dateLast = now + PastDate.Leeway;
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
