using System.Globalization;

/// <summary>A championship: open at the same hours every day.</summary>
public sealed class ChampionshapesDate(Json.Value row)
{
    const string Stamp = "yyyyMMddHHmm";

    public readonly int id = row["t1"].i;
    public readonly string cName = row["t2"].str;
    public readonly int endLevel = row["t6"].i;
    public readonly int times = row["t11"].i;
    public readonly string mapId = row["t12"].str;
    public readonly int level = row["t13"].i;

    public readonly Time startTime = Time.FromDigits(row["t3"].i);
    public readonly Time endTime = Time.FromDigits(row["t4"].i);
    public readonly int startLevel = Math.Max(row["t5"].i, 1);
    public readonly ChampionshapesType cType = (ChampionshapesType)row["t7"].i;
    /// <summary>Grams to reach, rising, and the points for each.</summary>
    public readonly int[] weightLevel = Numbers(row["t8"]);
    public readonly int[] awards = Numbers(row["t10"])[..Numbers(row["t8"]).Length];
    readonly int[] baseAwards = BaseAwards(row);

    /// <summary>Beyond every player, unless an edition opens the championships.</summary>
    public static int championshapeOpenLevel => Edition.Current.championshipLevel;

    /// <summary>The points for any catch, from the first up to below the second.</summary>
    public int baseAward1 => baseAwards[0];
    public int baseAward2 => baseAwards[1];

    public enum ChampionshapesType { SingleWeight = 1, TotalWeight }

    public readonly record struct Time(int hour, int minuts)
    {
        /// <summary>1930 is half past seven in the evening.</summary>
        public static Time FromDigits(int digits) => new(digits / 100, digits % 100);

        public int OfDay => hour * 60 + minuts;

        public override string ToString() => $"{hour}:{minuts:00}";
    }

    public static string GetDateString(DateTime date) => date.ToString(Stamp, CultureInfo.InvariantCulture);

    public static string GetNowDateString() => GetDateString(Clock.Now);

    /// <summary>Reads the stamp with which a text begins. Without one it is now.</summary>
    public static DateTime GetDateTime(string? text) =>
        text?.Length >= Stamp.Length && DateTime.TryParseExact(text[..Stamp.Length], Stamp, CultureInfo.InvariantCulture, DateTimeStyles.None, out var date)
            ? date
            : Clock.Now;

    /// <summary>Both minutes belong to the window.</summary>
    public static bool IsRightTime(Time start, Time end) => new Time(Clock.Now.Hour, Clock.Now.Minute).OfDay is var now && now >= start.OfDay && now <= end.OfDay;

    public static List<ChampionshapesDate> GetUsebleChampions() =>
        GameData.ListChampionshapes.FindAll(row => Player.m_nLevel >= row.startLevel && Player.m_nLevel <= row.endLevel);

    /// <summary>The key of today's round.</summary>
    public string GetStartTimeStr() => $"{GetDateString(Clock.Now.Date.AddMinutes(startTime.OfDay))}{id:00}";

    /// <summary>A row without both is reported, and its catches bring nothing.</summary>
    static int[] BaseAwards(Json.Value row)
    {
        int[] bounds = Numbers(row["t14"]);
        if (bounds.Length >= 2)
            return bounds;
        Journal.Write($"{row["t1"].i} => {row["t2"].str} .. {row["t14"].str}", Severity.Error);
        return [0, 0];
    }

    static int[] Numbers(JSONObject list) => [.. list.str.Split(',', StringSplitOptions.RemoveEmptyEntries).Select(int.Parse)];
}
