using System.Globalization;

// The server's clock, dates as texts, and countdowns.
public static partial class VemuUtil
{
    const string FullDate = "yyyy-MM-dd HH:mm:ss";
    const long LatestUnixTime = 250_000_000_000;

    static DateTime _serverDateTime;

    public static bool isGetServerTime;
    /// <summary>False once the countdown of <see cref="TimeLockInChose"/> has run out.</summary>
    public static bool bCanGoFish = true;

    /// <summary>What every missing or unreadable date becomes.</summary>
    public static DateTime DefaultDate => new(2010, 1, 1);
    public static string DefaultDateStr => "2010-01-01";

    public static void UpdateServerTime(string text)
    {
        isGetServerTime = true;
        _serverDateTime = StringToDate(text);
    }

    /// <summary>Stands still between two replies; <see cref="GameEntryTime"/> is the clock that runs.</summary>
    public static DateTime ServerDateTime => isGetServerTime ? _serverDateTime : Clock.Now;
    public static string strServerDateTime => SafeDate8Seprate(_serverDateTime);
    /// <summary>The full date and time, not a day key.</summary>
    public static string GetDate8Now() => SafeDateFull(ServerDateTime);
    public static string GetLeftTimeDateStr(long seconds) => SafeDateFull(ServerDateTime.AddSeconds(-seconds));

    public static string SafeDateFull(DateTime date) => Written(date, FullDate);
    public static string SafeDateStr(DateTime date) => SafeDateFull(date);
    public static string DateToStr(DateTime date) => SafeDateFull(date);
    /// <summary>The key of a day.</summary>
    public static string SafeDate8(DateTime date) => Written(date, "yyyyMMdd");
    public static string SafeDate8Seprate(DateTime date) => Written(date, "yyyy/MM/dd");
    public static string SafeDate8Seprate() => SafeDate8Seprate(Clock.Now);
    public static string SafeTimeFull(DateTime date) => Written(date, "MM-dd-HH:mm");
    public static string ConvertDateTimeToGame(DateTime date) => Written(date, "MM月dd日");
    public static string RareActiveEndTime(DateTime day) => SafeDateFull(day.Date.AddHours(21));
    public static string GoldActiveEndTime(DateTime day) => SafeDateFull(day.Date.AddHours(14));
    public static int GetH(DateTime date) => date.Hour;
    static string Written(DateTime date, string format) => date.ToString(format, CultureInfo.InvariantCulture);

    /// <summary>Unix seconds as local time. Servers send them, so what no calendar holds becomes the default date.</summary>
    public static DateTime ConvertIntToDateTime(long seconds) =>
        seconds is >= 0 and <= LatestUnixTime ? DateTime.UnixEpoch.AddSeconds(seconds).ToLocalTime() : DefaultDate;
    public static DateTime ConvertUtcTime(long milliseconds) => ConvertIntToDateTime(milliseconds / 1000);
    /// <summary>Unix milliseconds, in whole seconds.</summary>
    public static long CovertToUtcTime(DateTime date) => (long)(date.ToUniversalTime() - DateTime.UnixEpoch).TotalSeconds * 1000;
    public static string ConvertDateTimeToSpecil(long seconds) => Written(ConvertIntToDateTime(seconds), "MM月dd日 HH:mm");
    public static string ConvertIntToDateTimeAsString(long seconds) => Written(ConvertIntToDateTime(seconds), "yyyy-MM-dd  HH:mm");

    static readonly string[] dateForms = ["yyyy-M-d H:m:s.FFFFFFF", "yyyy/M/d H:m:s.FFFFFFF", "yyyy-M-d", "yyyy/M/d"];

    public static bool TryParseDate(string? text, out DateTime date) =>
        DateTime.TryParseExact(text, dateForms, CultureInfo.InvariantCulture, DateTimeStyles.AllowWhiteSpaces, out date);

    public static DateTime StringToDate(string? text) => TryParseDate(text, out var date) ? date : DefaultDate;
    public static DateTime SafeDateParse(string? text) => StringToDate(text);

    public static bool IsDateFormatError(string? text)
    {
        if (TryParseDate(text, out _))
            return false;
        Journal.Write("IsDateFormat error Format ", Severity.Error);
        return true;
    }

    public static DateTime RevertTodayTime(DateTime date) => date.Date;
    /// <param name="time">Hours and minutes: "21:00".</param>
    public static DateTime GameTimeToDate(DateTime day, string time) => StringToDate($"{SafeDate8Seprate(day)} {time}:00");
    /// <summary>Both fall on the same day.</summary>
    public static bool bModifyTime(DateTime a, DateTime b) => a.Date == b.Date;
    public static bool bCompareToTime(DateTime a, DateTime b) => a >= b;

    static TimeSpan TimeLeft(string? date) => StringToDate(date) - StringToDate(GameEntryTime.Instance.GetTimeNow());

    public static bool IsTimeOverDue(string? date) => TimeLeft(date) <= TimeSpan.Zero;
    /// <summary>At most a day is left, or none.</summary>
    public static bool IsTimeComingDue(string? date) => TimeLeft(date).TotalHours <= 24;

    public static string ConvertCouponTimer(string? date)
    {
        var left = TimeLeft(date);
        if (left <= TimeSpan.Zero)
            return "";
        return left.TotalDays > 1 ? LocalizationFish.Get("_Day_Hour_Minutes", left.Days, left.Hours, left.Minutes) : ClockFace(left);
    }

    /// <summary>Hours, minutes and seconds until the end, whole days left out; empty once it has passed.</summary>
    public static string TimeLockPayATY(DateTime end, DateTime now) => HasPassed(end - now) ? "" : ClockFace(end - now);

    public static string TimeLock(DateTime end, DateTime now, bool inMatch)
    {
        var left = HasPassed(end - now) ? TimeSpan.Zero : end - now;
        return inMatch ? ClockFace(left) : $"{ContestMinutes(left):00}:{left.Seconds:00}";
    }

    /// <summary>The four digits of the contest panel: minutes, then seconds.</summary>
    public static List<string> TimeLockInChose(DateTime end, DateTime now)
    {
        var left = HasPassed(end - now) ? TimeSpan.Zero : end - now;
        int minutes = ContestMinutes(left);
        bCanGoFish = minutes > 0 || left.Seconds > 0;
        return [$"{minutes / 10}", $"{minutes % 10}", $"{left.Seconds / 10}", $"{left.Seconds % 10}"];
    }

    static bool HasPassed(TimeSpan left) => left.TotalSeconds <= -1;
    static string ClockFace(TimeSpan span) => $"{span.Hours:00}:{span.Minutes:00}:{span.Seconds:00}";
    // A contest lasts two hours at most.
    static int ContestMinutes(TimeSpan left) => left.Minutes + (left.Hours > 0 ? 60 : 0);
}
