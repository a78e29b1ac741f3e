/*
 * Takes the game's reports on catches, gold, items, tanks and skills, and raises the matching
 * counter or flag in the play statistics. It then looks through the rows of that kind for a goal
 * just met and passes it to Toast, which notes the achievement and shows the banner. Rows come
 * from rowsOfKind, so ClssifyAchvData must have run first; before that the simple counters still
 * move, but nothing is toasted. Reports on fights, catches and fish put into a tank are ignored
 * during the tutorial.
 */
using static QuestAndAchievementCommon;

// What the game reports. A report moves a counter and toasts the goal that it meets exactly; it neither pays nor saves.
public partial class AchievementInfo
{
    const int FewestStars = 3, MostStars = 5, BossPlaces = 9;
    /// <summary>The first three combo rows watch the small combo, the next three the big one.</summary>
    const int RowsOfACombo = 3;

    static bool InLesson => TUI_WorldSphere.sm_bTutorial;

    public static bool bCurFishRareFour() => TargetFishInfo.CurFishData.m_iRareRate >= AchvType_RareUpStar;

    public static void RefreshAchvKingBoxTen() => Reach(AchvType_KingBoxTen, ++Play.m_nKingBoxTenSuc);
    public static void RefreshAchvSliverBoxTen() => Reach(AchvType_SliverBoxTen, ++Play.m_nSliverBoxTenSuc);
    public static void RefreshAchvPayMoney() => Reach(AchvType_PayMoney, ++Play.m_nPayMoneySucCnt);
    public static void RefreshAchvRemoveFish() => Reach(AchvType_RemoveFish, ++Play.m_nRemoveFishCnt);
    public static void RefreshAchvBreakFishViolent() => Reach(AchvType_BreakFishViolent, ++Play.m_nBreakFishViolentCnt);
    public static void RefreshAchvPlayGold(int num) => Reach(QuestType_PlayGold, Play.m_nBuyGoldCnt += num);
    public static void RefreshAchvSellEquipGetGold(int goldNum) => Reach(AchvType_SellEquipGetGold, Play.m_nSellEquipGetGoldCnt += goldNum);
    public static void RefreshAchvSecondDayLogin() => Raise(AchvType_LoginSecondDay, ref Play.m_bSecondDayLoginSuc);
    public static void RefreshAchvEarthACirle() => Raise(AchvType_RotateEarthACircle, ref Play.m_bRotateEarthACirleSuc);
    public static void RefreshAchvStun() => CountInFight(Rows(QuestType_Stun), ref Play.m_nAchvStunSkillX1k);
    public static void RefreshAchvDragging() => CountInFight(Rows(QuestType_Dragging), ref Play.m_nAchvDragX1k);

    public static void RefreshAchvCombo(AchvCombo hit)
    {
        var rows = Rows(QuestType_Combo).AsSpan();
        // Combo3Hit is 0 and takes rows 0 to 2, Combo6Hit is 1 and takes rows 3 to 5, so the
        // table's row order matters. With too few rows the slice is empty, but the counter still
        // moves.
        int first = (int)hit * RowsOfACombo;
        CountInFight(rows.Length >= first + RowsOfACombo ? rows.Slice(first, RowsOfACombo) : [],
            ref hit == AchvCombo.Combo3Hit ? ref Play.m_nAchv9ComboX110 : ref Play.m_nAchv15ComboX1k);
    }

    /// <summary>The start of the game counts the tanks too, without a word.</summary>
    public static void RefreshAchvBuyAqua()
    {
        var tanks = UserInfo.AquaData;
        // Counted afresh from the tanks owned, so calling it again does not inflate the number.
        Play.m_nBuyAquaCnt = tanks.m_ListData.Count(tank => tanks.IsUserInclude(tank.m_strAquaID));
        if (UISceneManager.IsInAqua)
            Reach(AchvType_BuyAquarium, Play.m_nBuyAquaCnt);
    }

    public static void RefreshAchvRareUp()
    {
        if (InLesson)
            return;
        bool rare = bCurFishRareFour();
        // Both counters must move before the loop, because CollectAchvCount reads them.
        Play.m_nAchvHookFishX1w++;
        Play.m_nAchvHookLv4FishX5k += Count(rare);
        foreach (var row in Rows(QuestType_RareUp))
            if (WantsRare(row) == rare && CollectAchvCount(row.m_strCjId) == row.m_nGoalNum)
                Toast(row);
    }

    public static void RefreshAchvItem(string itemId)
    {
        int stars = PropCommon.PropStarNum(itemId);
        // The range is tested before StarFlag, which would take any other number for five stars. A
        // flag already set ends it here, so each star grade is toasted once; without a matching
        // row the flag stays unset.
        if (stars is < FewestStars or > MostStars || StarFlag(stars) || Array.Find(Rows(QuestType_Item), row => Number(row.m_strGoalPara) == stars) is not { } met)
            return;
        StarFlag(stars) = true;
        Toast(met);
    }

    public static void RefreshAchvGold(int nHoldGold)
    {
        // m_nAchvGold100w keeps the highest goal already toasted. With goals of 1000, 5000 and
        // 10000, a mark of 0 and 6000 gold, only 5000 is toasted and becomes the mark, so spending
        // and regaining the gold stays quiet.
        if (Rows(QuestType_Gold).Where(row => row.m_nGoalNum <= nHoldGold && row.m_nGoalNum > Play.m_nAchvGold100w).MaxBy(row => row.m_nGoalNum) is not { } highest)
            return;
        Play.m_nAchvGold100w = highest.m_nGoalNum;
        Toast(highest);
    }

    public static void RefreshAchvDamageUp(int upNum)
    {
        AchvData? passed = null;
        foreach (var row in Rows(AchvType_UpGradeDamage))
        {
            if (row.m_nGoalNum <= Play.m_nDamageUpCnt)
                continue;
            // Keeps the highest value reported, not a sum, and is left alone once no goal lies
            // above it.
            Play.m_nDamageUpCnt = Math.Max(Play.m_nDamageUpCnt, upNum);
            if (Play.m_nDamageUpCnt > row.m_nGoalNum)
                passed = row;
        }
        Toast(passed);
    }

    public static void RefreshAchvAquaFish()
    {
        if (InLesson)
            return;
        int kept = ++Play.m_nAchvPutAquaX1k, place = MapInfo.IndexOf(MapInfo.CurPlace.m_strID);
        AchvData? met = null;
        foreach (var row in Rows(QuestType_Aquarium))
        {
            // Either the number of fish kept meets a goal, or this is the boss fish a row names
            // and the current place's flag is still unset. An unknown place fails the range test,
            // which must come before BossFlag. If several rows match, the last one is toasted.
            if (WantsAnyFish(row) && row.m_nGoalNum == kept)
                met = row;
            else if (row.m_strGoalPara == TargetFishInfo.CurFishData.m_strID && place is >= 0 and < BossPlaces && !BossFlag(place))
                (BossFlag(place), met) = (true, row);
        }
        Toast(met);
    }

    public static void PopAchvComponent(string key)
    {
        var toast = UI_PopupAchievement.GetInstance();
        if (toast == null)
            return;
        // The text must be set before the banner is shown.
        toast.Init(LocalizationFish.Get(key));
        toast.Show();
    }

    static AchvData[] Rows(string kind) => rowsOfKind.GetValueOrDefault(kind, []);

    /// <summary>
    /// The match is exact, so passing a goal in one jump, as from 95 to 105 over 100, shows no
    /// banner; IsReached still counts it as reached.
    /// </summary>
    static void Reach(string kind, int count) => Toast(Array.FindLast(Rows(kind), row => row.m_nGoalNum == count));

    /// <summary>
    /// No goal is compared: the report itself is the completion.
    /// </summary>
    static void Raise(string kind, ref bool flag)
    {
        flag = true;
        Toast(Rows(kind).LastOrDefault());
    }

    /// <summary>
    /// The counter comes by reference, so the increase lands in the play statistics themselves.
    /// </summary>
    static void CountInFight(ReadOnlySpan<AchvData> rows, ref int counter)
    {
        if (InLesson)
            return;
        counter++;
        foreach (var row in rows)
            if (row.m_nGoalNum == counter)
                Toast(row);
    }

    /// <summary>
    /// Null is accepted so that searches can pass on their result as it is.
    /// </summary>
    static void Toast(AchvData? row)
    {
        if (row == null)
            return;
        User.NoteAchievement(row.m_strCjId);
        PopAchvComponent(row.m_strCjId + "_02");
    }

    /// <summary>
    /// Returns the field itself, so callers can both test and set it. Everything but 3 and 4 lands
    /// on the five-star flag, hence the range tests before each call.
    /// </summary>
    static ref bool StarFlag(int stars) => ref stars == 3 ? ref Play.m_bAchvEquip3StarFish : ref stars == 4 ? ref Play.m_bAchvEquip4StarFish : ref Play.m_bAchvEquip5StarFish;

    /// <summary>
    /// The case numbers are place indexes and must keep to the order of places in MapInfo, or a
    /// boss would be credited to another place. Any index outside 0 to 7 reaches the last flag.
    /// </summary>
    static ref bool BossFlag(int place)
    {
        switch (place)
        {
            case 0: return ref Play.m_bPutBoss_YINGGUANG;
            case 1: return ref Play.m_bPutBoss_TAIYANG;
            case 2: return ref Play.m_bPutBoss_MANYUE;
            case 3: return ref Play.m_bPutBoss_BEIJIAER;
            case 4: return ref Play.m_bPutBoss_ANJIALA;
            case 5: return ref Play.m_bPutBoss_KUSUGUER;
            case 6: return ref Play.m_bPutBoss_TianYaHaiJiao;
            case 7: return ref Play.m_bPutBoss_YaLongWan;
            default: return ref Play.m_bPutBoss_WuQiZhouDao;
        }
    }
}
