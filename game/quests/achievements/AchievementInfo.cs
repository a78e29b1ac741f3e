/*
 * Measures how far each achievement has come and keeps the claimed ones and those already shown as
 * complete. Progress is not stored per achievement: CollectAchvCount finds the row and runs its
 * kind's function from measures, which reads the play statistics or the player's gold. IsReached
 * compares that with the goal, and Waits adds that the reward is unclaimed. ClssifyAchvData sorts
 * the table's rows by kind for the reports and has to run once the table is loaded. The two lists
 * are saved, and Claim pays out and records the claim.
 */
using static QuestAndAchievementCommon;

/// <summary>The achievements. This file knows how far each has come and which are claimed; the counters are the play statistics'.</summary>
public partial class AchievementInfo : StandardDataBase
{
    // The parameters by which a combo row names the small combo or the big one.
    const int SmallCombo = 9, BigCombo = 15, BigComboToo = 3;

    /// <summary>How each kind measures a row. The tables' loader lowers the case of kinds.</summary>
    static readonly Dictionary<string, Func<AchvData, int>> measures = new(StringComparer.OrdinalIgnoreCase)
    {
        [QuestType_Gold] = row => Play.m_nAchvGold100w >= row.m_nGoalNum ? row.m_nGoalNum : Player.m_nGold,
        [QuestType_RareUp] = row => WantsRare(row) ? Play.m_nAchvHookLv4FishX5k : Play.m_nAchvHookFishX1w,
        [QuestType_Item] = row => Count(HasStars(Number(row.m_strGoalPara))),
        [QuestType_Combo] = row => Number(row.m_strGoalPara) switch
        {
            SmallCombo => Play.m_nAchv9ComboX110,
            BigCombo or BigComboToo => Play.m_nAchv15ComboX1k,
            _ => 0,
        },
        [QuestType_Stun] = _ => Play.m_nAchvStunSkillX1k,
        [QuestType_Dragging] = _ => Play.m_nAchvDragX1k,
        [QuestType_Aquarium] = row => WantsAnyFish(row) ? Play.m_nAchvPutAquaX1k : Count(HasKeptBoss(row.m_strGoalPara)),
        [QuestType_PlayGold] = _ => Play.m_nBuyGoldCnt,
        [AchvType_TimeGetNuSkill] = _ => Play.m_nSkillCnt,
        [AchvType_BuyAquarium] = _ => Play.m_nBuyAquaCnt,
        [AchvType_RemoveFish] = _ => Play.m_nRemoveFishCnt,
        [AchvType_SellEquipGetGold] = _ => Play.m_nSellEquipGetGoldCnt,
        [AchvType_BreakFishViolent] = _ => Play.m_nBreakFishViolentCnt,
        [AchvType_PayMoney] = _ => Play.m_nPayMoneySucCnt,
        [AchvType_LoginSecondDay] = _ => Count(Play.m_bSecondDayLoginSuc),
        [AchvType_RotateEarthACircle] = _ => Count(Play.m_bRotateEarthACirleSuc),
        [AchvType_UpGradeDamage] = _ => Play.m_nDamageUpCnt,
        [AchvType_KingBoxTen] = _ => Play.m_nKingBoxTenSuc,
        [AchvType_SliverBoxTen] = _ => Play.m_nSliverBoxTenSuc,
    };

    /// <summary>
    /// Empty until ClssifyAchvData fills it; the reports find their rows here.
    /// </summary>
    static readonly Dictionary<string, AchvData[]> rowsOfKind = new(StringComparer.OrdinalIgnoreCase);

    /// <summary>The claimed ones.</summary>
    public readonly List<FishingAchvment> m_ListData = [];
    /// <summary>1 for those whose completion the screen has shown.</summary>
    public readonly List<FishingAchvmentLast> m_ListDataLast = [];

    /// <summary>
    /// Looked up at each use, so it follows whatever play data the user holds at the moment.
    /// </summary>
    static FishingPlayData Play => UserInfo.PlayData;

    public void Read(JSONObject json) => DataSetFromJson(json);

    public void Write(JSONObject json) => DataToJson(json);

    /// <summary>
    /// Adds without clearing, so it belongs on an empty list, as in TakeFirstShowing.
    /// </summary>
    public void SetDefaltData() => m_ListDataLast.AddRange(GetAchivDataList().Select(row => new FishingAchvmentLast { m_strAchvId = row.m_strCjId }));

    public static List<AchvData> GetAchivDataList()
    {
        // An empty table is logged but still returned, so callers can walk it without a check.
        if (GameData.m_listAchivData.Count == 0)
            Journal.Write("archvInfo ----- GetAchivDataList null", Severity.Error);
        return GameData.m_listAchivData;
    }

    /// <summary>With the next save.</summary>
    public static void SaveAchvProgress() => UserInfo.Save();

    public static void ClssifyAchvData()
    {
        // Only kinds with a measure get an entry. Arrays are replaced rather than extended, so
        // running it again does not double the rows.
        foreach (string kind in measures.Keys)
            rowsOfKind[kind] = [.. GetAchivDataList().Where(row => Alike(row.m_strKind, kind))];
    }

    /// <summary>
    /// An unknown id, or a kind without a measure, counts as 0.
    /// </summary>
    public static int CollectAchvCount(string id) => GameData.GetAchivData(id) is { } row && measures.TryGetValue(row.m_strKind, out var measure) ? measure(row) : 0;

    public static bool IsReached(AchvData row) => CollectAchvCount(row.m_strCjId) >= row.m_nGoalNum;

    /// <summary>
    /// Asks the user's own achievement data, not the instance at hand, so Claim has to be called on
    /// that same object for its guard to hold.
    /// </summary>
    public static bool IsClaimed(AchvData row) => UserInfo.AchvData.m_ListData.Exists(claim => claim.m_strAchvId == row.m_strCjId);

    public static bool Waits(AchvData row) => IsReached(row) && !IsClaimed(row);

    public static int GetNeedGotRewardNum() => GetAchivDataList().Count(Waits);

    /// <summary>True once for an achievement: when the screen first shows it complete.</summary>
    public bool TakeFirstShowing(AchvData row)
    {
        if (m_ListDataLast.Count == 0)
            SetDefaltData();
        // Both a missing record and one already at 1 give false. Completion is not tested here, so
        // asking before the row is reached would use up its one showing.
        if (m_ListDataLast.Find(shown => shown.m_strAchvId == row.m_strCjId) is not { m_fPercentLast: not 1 } record)
            return false;
        record.m_fPercentLast = 1;
        SaveAchvProgress();
        return true;
    }

    /// <summary>Pays and saves.</summary>
    public void Claim(AchvData row)
    {
        // Keeps the reward from being paid twice. Whether the goal is reached is not tested here;
        // Waits tells that beforehand.
        if (IsClaimed(row))
            return;
        // Held to the end of the method, so the request, the claim and the save all fall within
        // one trade.
        using var trade = UserInfo.OneTrade();
        MsgManager.Instance.RequestAchieve(new() { m_strEventID = row.m_strCjId }, null);
        m_ListData.Add(new() { m_strAchvId = row.m_strCjId, m_strAchvFinishDate = LocalizationFish.GetDateNow(), m_iAchvJiFen = row.m_nIntegral });
        UserInfo.SaveNow("AchieveGet");
        // Comes after the claim is in the list, so that the achievement no longer counts as
        // waiting.
        MarkMgr.Instance.RefreshMarkNew();
    }

    /// <summary>
    /// These names are the keys in the save; renaming one would lose touch with lists stored
    /// earlier.
    /// </summary>
    protected override void Map(SavedKeys keys)
    {
        keys.Map("Data", m_ListData);
        keys.Map("LastData", m_ListDataLast);
    }

    /// <summary>
    /// Lets a yes-or-no achievement be compared with a goal of 1 like any counter.
    /// </summary>
    static int Count(bool done) => done ? 1 : 0;

    static bool WantsRare(AchvData row) => Number(row.m_strGoalPara) == AchvType_RareUpStar;

    static bool WantsAnyFish(AchvData row) => row.m_strGoalPara == RenwuSystemManager.ExTarget_All;

    /// <summary>
    /// The range comes first, because StarFlag answers for five stars on any other number.
    /// </summary>
    static bool HasStars(int stars) => stars is >= FewestStars and <= MostStars && StarFlag(stars);

    /// <summary>
    /// Finds the place among the first nine whose boss is this fish and reads the flag at that
    /// index. A fish that is no such boss gives false.
    /// </summary>
    static bool HasKeptBoss(string fishId) => MapInfo.Journey.Take(BossPlaces).Index().Any(place => GameData.GetGPlaceBossID(place.Item) == fishId && BossFlag(place.Index));
}
