// Weights, lengths and dates as each language's players know them.
public static partial class LocalizationFish
{
    const float PoundsPerKilogram = 2.204f, FeetPerMetre = 3.28084f;

    public static string KilogramUnit => IsChinese ? "公斤" : "kg";

    static float ShownWeight(float kilograms) => ELan == Language.Lan_English ? kilograms * PoundsPerKilogram : kilograms;

    public static string GetMapName(MapData place) => Get(place.m_strID + "_Name");

    /// <param name="weight">Kilograms.</param>
    public static string GetFishWeight(float weight, bool postFix = true)
    {
        float shown = ShownWeight(weight);
        return postFix ? Get("{0:0.00} 千克", shown) : shown.ToString("0.00");
    }

    /// <summary>What a fish has to weigh, without the unit. Rounded up: whoever sees this number on the scales has done it.</summary>
    public static string GetWeightGoal(float kilograms) => $"{MathF.Ceiling(ShownWeight(kilograms)):n0}";

    /// <summary>Metres in the unit that the player reads: for labels that show a number every frame.</summary>
    public static float ShownDistance(float metres) => IsChinese ? metres : metres * FeetPerMetre;
    public static string DistanceUnit => IsChinese ? "米" : "ft";

    public static string GetLengthOfLineDistance(float fDist, bool unit = true) => $"{ShownDistance(fDist):###,##0.0}{(unit ? " " + DistanceUnit : "")}";
    public static string GetLengthOfLineDistanceInt(float fDist) => $"{ShownDistance(fDist):###,##0} {DistanceUnit}";
    /// <param name="length">Metres.</param>
    public static string GetLengthOfFish(float length, bool unit = true) => $"{length * 100:0.00}{(unit ? " cm" : "")}";

    /// <summary>10 小时, 9 小时 50 分钟, 50 分钟.</summary>
    public static string GetMinutes(int minutes)
    {
        string hours = minutes < 60 ? "" : Get("_Hours", minutes / 60), rest = minutes % 60 + Get("分钟");
        return hours == "" ? rest : minutes % 60 == 0 ? hours : $"{hours} {rest}";
    }

    public static string GetLoadingWord(bool bComplete) => bComplete
        ? Lang.Say("加载完成", "Load Complete", "Pemuatan berhasil")
        : Lang.Say("游戏加载中", "Loading", "Memuat permainan");

    public static string GetVersionWord() => Lang.Say("版本", "Version", "Versi sekarang");

    public static string GetRealCurrency(double currency) => $"{currency:n0}";
    public static string GetDateNow() => VemuUtil.SafeDate8Seprate();

    /// <summary>"2026/01/31" from a day key or a date; empty when it is neither.</summary>
    public static string GetShortDate(string? date)
    {
        if (VemuUtil.TryParseDate(date, out var parsed))
            return VemuUtil.SafeDate8Seprate(parsed);
        return date is { Length: 8 } ? $"{date[..4]}/{date[4..6]}/{date[6..]}" : "";
    }
}
