/// <summary>
/// The design tables, read once at the start and shared by everybody. Lists and dictionaries keep the order of their files.
/// A look-up of an id that is not there answers null, 0 or the empty text.
/// </summary>
public static partial class GameData
{
    public const string CopperKey = "Key_0101_10", SilverKey = "Key_0101_11", KingKey = "Key_0101_12";
    const int KingBox = 1, SilverBox = 2, CopperBox = 3, ChallengeBox = 7, AutumnBox = 8, CouponBox = 9;

    public static readonly Dictionary<string, FishData> m_dicFish = [];
    public static readonly List<FishData> ListFish = [], ListChristmas = [];
    public static readonly Dictionary<string, MapData> m_dicPlace = [];
    public static readonly List<MapData> m_listPlace = [];
    public static readonly List<MapFishData> m_listPlaceFish = [];
    public static readonly List<ChampionshipFishData> m_listChampionshapeFish = [];
    public static readonly Dictionary<string, float> dicFishMaxLen = [];
    public static readonly List<CreateFishRareData> ListCreateFishRare = [];
    public static readonly List<LevelData> ListLevel = [];
    public static readonly List<HandBookMainData> ListHandBook = [];
    public static readonly Dictionary<string, HandBookSubData> dicHandBook = [];
    /// <summary>Gifts for a page of the fish book. No table has any yet.</summary>
    public static readonly Dictionary<string, BookSubGradeData> _dicSubGradeBook = [];

    // By challenge place: the items shown, their counts, and the boxes that are drawn from.
    public static readonly Dictionary<string, List<string>> m_DicRewardShowID = [];
    /// <summary>Shown nowhere: the check of the tables counts them.</summary>
    public static readonly Dictionary<string, List<int>> m_DicRewardShowNum = [];
    public static readonly Dictionary<string, string[]> m_DicRewardName = [];
    public static readonly List<ChampionshapesDate> ListChampionshapes = [];
    public static readonly List<ChampionshapesBuyData> ListChampionshapesBuyData = [];
    public static readonly List<ChipData> ListChips = [];
    public static readonly Dictionary<int, GameEntryItemData> dicGameEntry = [];

    public static readonly Dictionary<string, QuestData> dicQuest = [];
    /// <summary>The quest that leads to an id.</summary>
    public static readonly Dictionary<string, QuestData> dicQuestPrev = [];
    public static readonly List<QuestData> ListQuest = [], ListMainQuest = [];
    /// <summary>By place: its daily quests, and its chain of main quests.</summary>
    public static readonly Dictionary<string, List<QuestData>> m_dicDailyData = [], dicMapQuestList = [];
    public static readonly List<QuestDataPeck> questPecka = [];
    public static readonly Dictionary<string, AchvData> m_dicAchvData = [];
    public static readonly List<AchvData> m_listAchivData = [];

    public static readonly Dictionary<string, Data_Aquarium> dicAquarium = [];
    public static readonly List<Data_Aquarium> ListAquarium = [];
    public static readonly Dictionary<string, Data_AquaFish> dicAquaFish = [];
    public static readonly List<Data_AquaFish> ListAquaFish = [];

    public static readonly Dictionary<string, GachaData> dicBoxData = [];
    /// <summary>The coupons of no box: first the one for upgrades, then the one for refits.</summary>
    public static readonly List<ItemCouponData> ListDiscountCouponData = [];
    public static readonly Dictionary<int, InvenExtendData> dicInvenExtend = [];
    public static readonly List<SignData> ListSign = [];
    public static readonly Dictionary<int, GiftData> dicGift = [];
    public static readonly List<LimitTheShop> m_dicLimitShop = [];
    public static readonly Dictionary<string, PresentData> dicPresent = [];
    public static readonly List<PropAwardData> ListPropAward = [];
    public static readonly List<DailyQuestResetData> ListDailyQuestRest = [];
    /// <summary>A row's position is its level.</summary>
    public static readonly List<NpcDmgRank> m_dicNpcDmgRank = [];
    public static readonly List<NpcDmgPARM> m_dicNpcDmgPARM = [];

    /// <summary>Jewel packs by index. Promotions change the online rows; the second table keeps them as designed.</summary>
    public static readonly Dictionary<int, PayData> DicPayOnline = [], DicPayOnline_Ori = [], DicPayDanji = [], _dicPayIos = [];
    public static readonly Dictionary<string, BillingPointData> _dicBillingPointData = [];
    public static readonly Dictionary<string, BillingPointData_Ios> _dicBillingPointData_Ios = [];
    /// <summary>Item ids by the number that a gift code gives them.</summary>
    public static readonly Dictionary<string, string> CDK_DIC = [];
    /// <summary>What a promotion multiplies each jewel pack by.</summary>
    public static readonly Dictionary<string, string> Active_DIC = Enumerable.Range(1, 6).ToDictionary(tier => $"d{tier}", _ => "1");
    public static readonly List<string> LIST_KEY_ID = [CopperKey, SilverKey, KingKey];
    /// <summary>How often the lucky and the timed pack have opened in this run.</summary>
    public static int OpenViruZizoGiftTime;

    static T Row<T>(Dictionary<string, T> table, string? id) => id == null ? default! : table.GetValueOrDefault(id)!;

    public static FishData GetFish(string? id) => Row(m_dicFish, id);
    public static bool IsFish(string? id) => GetFish(id) != null;
    public static float GetFishMaxLength(string? fish_id) => Row(dicFishMaxLen, fish_id);
    public static MapData GetPlace(string? placeId) => Row(m_dicPlace, placeId);
    public static bool IsPlace(string? id) => GetPlace(id) != null;
    public static int GetCount() => m_dicPlace.Count;
    public static string GetGPlaceBossID(string? placeId) => GetPlace(placeId)?.m_strBossFishID ?? "";
    public static HandBookSubData GetHandBook(string? id) => Row(dicHandBook, id);
    public static BookSubGradeData GetSubGradeBook(string? id) => Row(_dicSubGradeBook, id);
    public static int GetDicHandBookCount() => dicHandBook.Count;
    public static Data_Aquarium GetAquarium(string? id) => Row(dicAquarium, id);
    public static Data_AquaFish GetAquaFish(string? id) => Row(dicAquaFish, id);

    public static QuestData GetQuest(string? id) => Row(dicQuest, id);
    public static bool IsQuest(string? id) => GetQuest(id) != null;
    public static QuestData GetQuestPrev(string? id) => Row(dicQuestPrev, id);
    public static List<QuestData> GetQuestList() => ListQuest;
    public static List<QuestData> GetMainQuestList() => ListMainQuest;
    public static List<QuestData> GetQuestList_Daily(string? strPlaceId) => Row(m_dicDailyData, strPlaceId);
    public static AchvData GetAchivData(string? id) => Row(m_dicAchvData, id);

    /// <summary>Luck beyond the table counts as its last step.</summary>
    public static CreateFishRareData GetCreateFishRare(int nCurRatio) => ListCreateFishRare.ElementAtOrDefault(Math.Min(nCurRatio, ListCreateFishRare.Count - 1))!;

    public static int GetMinExp(int level) => Level(ListLevel, level)?.m_iNeedExpToThisLv ?? 0;
    public static int GetMaxExp(int level) => Level(ListLevel, level)?.m_iNeedExpToNextLv ?? 0;
    public static float GetLevelBonusDamage(int level) => ListLevel.ElementAtOrDefault(level - 1)?.m_fLvDamage ?? 0;
    public static float GetLevelBonusLength(int level) => ListLevel.ElementAtOrDefault(level - 1)?.m_fLvLineLength ?? 0;

    static LevelData? Level(List<LevelData> curve, int level)
    {
        foreach (var row in curve)
            if (row.m_iLevel == level)
                return row;
        return null;
    }

    /// <summary>How much of a level is done, up to 1.</summary>
    public static float GetExpPercent(int level, long currExp) => ShareDone(GetMinExp(level), GetMaxExp(level), currExp);

    static float ShareDone(double min, double max, long exp) => max < 1 ? 1 : (float)Math.Min(1, (exp - min) / (max - min));

    public static int GetLevelByExp(long exp)
    {
        int level = 1;
        foreach (var row in ListLevel)
            if (exp >= row.m_iNeedExpToThisLv)
                level = Math.Max(level, row.m_iLevel);
        return level;
    }

    /// <summary>The size grade, 1 to 6; 0 for an unknown fish.</summary>
    public static int GetFishGrade(string? fishId, float fFishLength)
    {
        if (GetFish(fishId) is not { } fish)
            return 0;
        ReadOnlySpan<float> limits = [fish.m_fGrade1, fish.m_fGrade2, fish.m_fGrade3, fish.m_fGrade4, fish.m_fGrade5];
        int passed = 0;
        while (passed < limits.Length && fFishLength > limits[passed])
            passed++;
        return passed + 1;
    }

    public static int GetFishGrade(FishingRecord? record) => record == null ? 0 : GetFishGrade(record.Key, record.m_fFishLength);

    public static int GetGrowthGoldPerGrade(int iFishGrade, FishData? data) => data == null ? 0 : iFishGrade switch
    {
        1 => data.m_iGoldPerGrowthD,
        2 => data.m_iGoldPerGrowthC,
        3 => data.m_iGoldPerGrowthB,
        4 => data.m_iGoldPerGrowthA,
        5 => data.m_iGoldPerGrowthS,
        6 => data.m_iGoldPerGrowthSS,
        7 => data.m_iGoldPerGrowthSSS,
        _ => 0,
    };

    public static GachaData GetBoxData_King(int level) => BestBox(KingBox, level);
    public static GachaData GetBoxData_Silver(int level) => BestBox(SilverBox, level);
    public static GachaData GetBoxData_Copper(int level) => BestBox(CopperBox, level);
    public static GachaData GetCoupon_box(int level) => BestBox(CouponBox, level);
    public static List<GachaData> GetBoxDataList_King() => Boxes(KingBox);
    public static List<GachaData> GetAllChallengeGachaData() => Boxes(ChallengeBox);

    static List<GachaData> Boxes(int type) => [.. dicBoxData.Values.Where(box => box.m_iType == type)];
    // Of two boxes for the same level the later one wins.
    static GachaData BestBox(int type, int level) => Boxes(type).Where(box => box.m_iMinLevel <= level).OrderBy(box => box.m_iMinLevel).LastOrDefault()!;

    /// <summary>The enlargement that starts at this size.</summary>
    public static InvenExtendData GetBuySlot(int cur_slot_size) => dicInvenExtend.GetValueOrDefault(cur_slot_size)!;
    public static InvenExtendData GetLastBuySlot() => dicInvenExtend.Values.LastOrDefault()!;
    public static List<LimitTheShop> GetLimitShopData(string group, int level) => m_dicLimitShop.FindAll(row => row.m_strGroup == group && row.m_iLevel == level);
    public static PresentData GetPresent_ByItemId(string? rodId) => Row(dicPresent, rodId);
    public static Dictionary<int, PayData> GetPayDataOnline() => DicPayOnline;
    public static Dictionary<int, PayData> GetPayDataOnlineOri => DicPayOnline_Ori;
    public static Dictionary<int, PayData> GetPayDataDanji() => DicPayDanji;
    public static Dictionary<int, PayData> GetPayDataIos() => _dicPayIos;

    public static GiftData GetGiftData(int giftLv)
    {
        if (!dicGift.TryGetValue(giftLv, out var gift))
            Journal.Write("Gift Get Error " + dicGift.Count, Severity.Error);
        return gift!;
    }

    public static bool IsGold(string? strItemID) => strItemID == "Ie_gold_01";
    public static bool IsCash(string? strItemID) => strItemID is "Ie_jewel_01" or "Ie_jewel_02";
    public static bool IsEnergy(string? strItemID) => strItemID == "Ie_vit_01";
    public static bool IsExp(string? strItemID) => strItemID == "Ie_exp_01";
    /// <summary>The row of a coupon has its kind in the column of the level.</summary>
    public static CouponType KindOfCoupon(string couponId) => PropCommon.GetPropOther(couponId)?.m_nLv switch
    {
        UpgradeCouponLevel => CouponType.Coupon_Upgrade,
        RefitCouponLevel => CouponType.Coupon_Refit,
        _ => CouponType.Coupon_Chest,
    };

    public static bool IsCoupon(string? strItemID) => strItemID.AsSpan().StartsWith("Coupon");
    public static bool IsKey(string? strItemID) => strItemID.AsSpan().StartsWith("Key");

    // These three only look at the end of the id: ask IsKey first.
    public static bool IsKey_Copper(string? strItemID) => strItemID is [.., '1', '0'] or [.., '0', '1'];
    public static bool IsKey_Silver(string? strItemID) => strItemID is [.., '1', '1'] or [.., '0', '2'];
    public static bool IsKey_King(string? strItemID) => strItemID is [.., '1', '2'] or [.., '0', '3'];
}
