// The extra attributes of an owned rod or reel are one text, "D_O3/B_O3/": each a key, a mark and an upgrade level.
public static partial class PropCommon
{
    public const string strSep = "/";
    const int KeyLength = 2;
    // Gift packs take this off every weight, which leaves only the common attributes.
    const float GiftWeightCut = 300;

    public static readonly List<RodOptionData> m_listRodOption = [];

    public static RodOptionData? GetRodOption(string key)
    {
        foreach (var option in m_listRodOption)
            if (option.m_strKey == key)
                return option;
        return null;
    }

    public static List<RodOptionData> _ResetOptionList() => [.. m_listRodOption];
    static string GetCombineOptStr(string entry) => entry + strSep;
    public static string[] GetSafeOptionArr(string? text) => (text ?? "").Split(strSep, StringSplitOptions.RemoveEmptyEntries);
    static string KeyOf(string entry) => VemuUtil.SafeSubstring(entry, 0, KeyLength);

    /// <summary>Entries with an unknown key or a negative level are dropped, and so is what follows the last separator.</summary>
    public static List<RodOptionValue> AnalysisExtraAttr(string? text, bool bSort = false)
    {
        List<RodOptionValue> attributes = [];
        foreach (string entry in (text ?? "").Split(strSep)[..^1])
        {
            int level = U.i2s(VemuUtil.SafeSubstring(entry, KeyLength + 1, entry.Length));
            if (level >= 0 && GetRodOption(KeyOf(entry)) is { } option)
                attributes.Add(new() { _key = option.m_strKey, _No = option.m_nNo, _UPGNum = level, m_strBaptize = VemuUtil.SafeSubstring(entry, KeyLength, 1) });
        }
        return attributes;
    }

    public static string UpgradeExtraAttr(string? text, int level, bool bSort = false) =>
        string.Concat(AnalysisExtraAttr(text).Select(attribute => $"{attribute._key}{attribute.m_strBaptize}{level}{strSep}"));

    /// <summary>Draws one attribute for each star; no key comes twice.</summary>
    /// <param name="old">The entries before a refit: no position gets its old key again.</param>
    public static string GetRandomRodOption(int grade, int level, List<RodOptionData>? pool = null, IReadOnlyList<string>? old = null, bool specialManage = false)
    {
        pool ??= _ResetOptionList();
        string text = "";
        for (int position = 0; position < grade; position++)
            if (DrawOption(pool, KeyOf(old?.ElementAtOrDefault(position) ?? ""), specialManage) is { } option)
                text += $"{option.m_strKey}O{level}{strSep}";
        return text;
    }

    /// <summary>Takes the drawn row out of the pool, and the barred one too if the draw passes it.</summary>
    static RodOptionData? DrawOption(List<RodOptionData> pool, string barredKey, bool specialManage)
    {
        float Weight(RodOptionData option) => specialManage ? Math.Max(option.m_fRatio - GiftWeightCut, 1) : option.m_fRatio;

        float rest = Chance.Range(0f, pool.Where(option => option.m_strKey != barredKey).Sum(Weight));
        foreach (var option in pool.ToArray())
        {
            if (option.m_strKey == barredKey)
                pool.Remove(option);
            else if ((rest -= Weight(option)) <= 0)
            {
                pool.Remove(option);
                return option;
            }
        }
        return null;
    }

    /// <summary>A refit: locked positions keep their entry, every other gets a key that it did not have.</summary>
    public static string GetPropBaptizeOption(int grade, string? text, bool[] locks, int level)
    {
        string[] old = GetSafeOptionArr(text);
        bool IsKept(int position) => position < old.Length && locks.ElementAtOrDefault(position);

        var pool = _RejectLockOption(old.Where((_, position) => IsKept(position)));
        string[] drawn = GetSafeOptionArr(GetRandomRodOption(grade, level, pool, old));
        return string.Concat(drawn.Select((entry, position) => GetCombineOptStr(IsKept(position) ? old[position] : entry)));
    }

    /// <summary>The attributes that no locked entry has.</summary>
    static List<RodOptionData> _RejectLockOption(IEnumerable<string> locked) =>
        m_listRodOption.FindAll(option => !locked.Any(entry => KeyOf(entry) == option.m_strKey));
}
