using System.Globalization;

// The server's time. Without a server the device's clock answers in its place.
public sealed partial class GoUtil
{
    const float RepeatSeconds = 3;
    // A server without a clock says 0, and days are added to the time: neither the first years of the calendar are a time nor the last.
    const long MillisecondsOf2010 = 1_262_304_000_000, MillisecondsOf3000 = 32_503_680_000_000;

    /// <summary>What the watchdog's last probe has heard.</summary>
    static readonly RunningTime _strCacheServerTime = new();
    static double _fLastRequestTime = double.NegativeInfinity;

    public static bool HasServerClock => HasAddress(GoProtocol.gettime);

    /// <summary>Stores the time for the whole game and then calls back. A request that fails never does.</summary>
    public static void TryServerTime(ActionGeneric<string>? actSetValue)
    {
        if (!HasServerClock)
            Errands.NextStep(() => Take(VemuUtil.DateToStr(Clock.Now)));
        else if (Clock.RealTime - _fLastRequestTime < RepeatSeconds && _strCacheServerTime.Text != "")
        {
            Note("忽略一次短时间的服务端时间请求");
            actSetValue?.Invoke(_strCacheServerTime.Now);
        }
        else
        {
            _fLastRequestTime = Clock.RealTime;
            AskTime(Take);
        }

        void Take(string now)
        {
            User.m_strNowTime = now;
            VemuUtil.UpdateServerTime(now);
            GameEntryTime.Instance.CatchUp(now);
            actSetValue?.Invoke(now);
        }
    }

    /// <summary>The same for the day of the month.</summary>
    public static void TryServerDay(Action<int> use) => TryServerTime(now => use(VemuUtil.StringToDate(now).Day));

    static void AskTime(Action<string> take) => UnCheckSend(new()
    {
        code = "gettime",
        p = GoProtocol.gettime,
        actEndJudge = (ok, reply) =>
        {
            if (ok)
                take((string)reply!);
        },
    });

    /// <summary>Milliseconds since 1970 as a date in the device's time zone.</summary>
    static string? ReadServerTime(string reply)
    {
        if (double.TryParse(reply, NumberStyles.Float, CultureInfo.InvariantCulture, out double passed) && passed is >= MillisecondsOf2010 and < MillisecondsOf3000)
            return VemuUtil.DateToStr(DateTime.UnixEpoch.AddMilliseconds(passed).ToLocalTime());
        Journal.Write("The server's time cannot be read.", Severity.Warning);
        return null;
    }
}
