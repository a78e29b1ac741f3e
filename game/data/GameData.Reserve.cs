using System.Globalization;

// Look-ups and formulas that are kept ready, though no rule of play asks for them.
public static partial class GameData
{
    const int MarlinCategory = 2;

    /// <summary>An older curve of levels, for players who come from it. Without a row a level counts as done.</summary>
    public static readonly List<LevelData> ListLevelBeforeKelp = [];
    /// <summary>The pedlar's goods by group and level in one key.</summary>
    public static readonly Dictionary<string, List<LimitTheShop>> m_dicRLimitShop = [];

    public static NpcDmgRank? GetNpcDmgData(int level) => m_dicNpcDmgRank.ElementAtOrDefault(level);
    public static NpcDmgPARM? GetNpcDmgPARM(int level) => m_dicNpcDmgPARM.ElementAtOrDefault(level);
    public static DailyQuestResetData? GetQuestDaily_ResetData(int level) => ListDailyQuestRest.Where(row => row.m_iLevel <= level).OrderBy(row => row.m_iLevel).LastOrDefault();
    public static PresentData? GetPresent_ByMapId(string mapId) => dicPresent.Values.FirstOrDefault(rod => rod.m_MapId == mapId);
    public static GachaData? GetActivity_ZhongQiu(int level) => BestBox(AutumnBox, level);
    public static Dictionary<string, GachaData> GetBoxData() => dicBoxData;
    public static List<LimitTheShop>? GetLimitRShopData(string group, int level) => Row(m_dicRLimitShop, $"{group}{level}");
    public static bool IsMarlinFish(FishData? fish) => fish != null && fish.m_arrCategory.Contains(MarlinCategory);

    public static GameEntryItemData? GetGameEntryData(int level)
    {
        if (!dicGameEntry.TryGetValue(level, out var entry))
            Journal.Write("GameEntryData Get Error " + dicGameEntry.Count, Severity.Error);
        return entry;
    }

    /// <summary>Those of the chest only go to the log.</summary>
    public static List<ItemCouponData> GetCoupon_CanDrop(CouponType eType)
    {
        if (eType == CouponType.Coupon_Chest)
            foreach (var coupon in GetCoupon_box(Player.m_nLevel)?.m_listCouponInBox ?? [])
                Journal.Write($"CouponType : {coupon.m_strCouponType}, ItemID {coupon.m_strItemID}");
        return eType switch
        {
            CouponType.Coupon_Upgrade => [ListDiscountCouponData[0]],
            CouponType.Coupon_Refit => [ListDiscountCouponData[1]],
            _ => [],
        };
    }

    /// <summary>What a fish in a tank is worth after so many whole steps of growth.</summary>
    public static int GetFishGold(int primeGold, int goldPerGrowth, int baseGrowthMinutes, int elapsedMinutes) =>
        primeGold + (baseGrowthMinutes == 0 ? 0 : elapsedMinutes / baseGrowthMinutes) * goldPerGrowth;

    /// <summary>The same, growing by the second.</summary>
    public static int GetFishGoldPerSec(int primeGold, int goldPerGrowth, int baseGrowthMinutes, float totalSeconds) =>
        primeGold + (baseGrowthMinutes == 0 ? 0 : (int)MathF.Floor(goldPerGrowth * totalSeconds / (baseGrowthMinutes * 60)));

    /// <summary>The experience at a share of a level.</summary>
    public static int GetExpBasePercent(int iLv, float fPercet) =>
        GetMaxExp(iLv) < 1 ? GetMinExp(iLv) + GetMaxExp(iLv) - 100 : GetMinExp(iLv) + (int)(fPercet * (GetMaxExp(iLv) - GetMinExp(iLv)));

    public static int GetMinExpBeforeKelp(int level) => Level(ListLevelBeforeKelp, level)?.m_iNeedExpToThisLv ?? 0;
    public static int GetMaxExpBeforeKelp(int level) => Level(ListLevelBeforeKelp, level)?.m_iNeedExpToNextLv ?? 0;
    public static float GetExpPercentBeforeKelp(int level, long curExp) => ShareDone(GetMinExpBeforeKelp(level), GetMaxExpBeforeKelp(level), curExp);

    /// <summary>Carries a player over from the older curve: he keeps his share of the level.</summary>
    public static int GetExpForKelp(int lv, long expBeforKelp) =>
        GetExpBasePercent(lv, Player.m_fExpPercent = GetExpPercentBeforeKelp(lv, expBeforKelp));

    /// <summary>Numbers between commas, colons and brackets, cut to whole ones. What is no number sticks to all that follows it.</summary>
    public static List<int> MakeArrayInt(string str)
    {
        List<int> numbers = [];
        string token = "";
        foreach (string piece in str.Split(',', ':', '[', ']'))
        {
            if (Number(token += piece) is not { } number)
                continue;
            numbers.Add((int)number);
            token = "";
        }
        return numbers;
    }

    /// <summary>Only a number that a comma follows is read: "1,2,3,".</summary>
    public static Vector3 MakeVector3(string str)
    {
        float[] numbers = [.. str.Split(',').SkipLast(1).Select(token => Number(token) ?? 0), 0, 0, 0];
        return new(numbers);
    }

    static float? Number(string token) => float.TryParse(token, NumberStyles.Float, CultureInfo.InvariantCulture, out float number) ? number : null;
}
