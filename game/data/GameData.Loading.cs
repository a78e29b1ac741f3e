/*
 * Fills the shared tables of GameData from JSON text. LoadData empties them, hands the rows of
 * each table to its reader in the order of the tables array, then sorts the lines, builds the
 * quest chains and links rows to each other. The readers rely on that order: items look up their
 * box and book entries their page among rows already read. Billing points and gift codes come from
 * texts of their own and are merged in, untouched by LoadData. The state is static, so a load that
 * throws leaves the tables partly filled and unlinked.
 */
using System.Collections;

public static partial class GameData
{
    const string ChristmasArea = "0191";
    /// <summary>
    /// Values of m_nLv in the rows of ItemEtcData. AddCoupon sorts by 7 and 8; KindOfCoupon
    /// recognises 8 and 9 and takes the rest for chest coupons.
    /// </summary>
    const int ChestCouponLevel = 7, UpgradeCouponLevel = 8, RefitCouponLevel = 9;

    /// <summary>Every table with what happens to each of its rows, in the order of reading: later ones refer to earlier ones.</summary>
    static readonly (string Name, Action<Json.Value> Read)[] tables =
    [
        ("FishData", row => AddFish(new FishData(row))),
        ("ItemBaitData", row => AddProp(row, PropCommon.m_dicPropLure, PropCommon.m_listPropLure)),
        ("ItemEtcData", row => AddCoupon(AddProp(row, PropCommon.m_dicPropOther, PropCommon.m_listPropOther))),
        ("ItemRodData", row => AddProp(row, PropCommon.m_dicPropRod, PropCommon.m_listPropRod, "ItemRodData m_strId error: ")),
        ("ItemReelData", row => AddProp(row, PropCommon.m_dicPropReel, PropCommon.m_listPropReel, "ItemReelData  error ")),
        ("ItemLineData", row => AddProp(row, PropCommon.m_dicPropLine, PropCommon.m_listPropLine)),
        ("MapData", row => Add(new MapData(row), place => place.m_strID, m_dicPlace, m_listPlace)),
        ("ChallengeSceneData", row => AddChallenge(new ChallengeSceneData(row))),
        ("MapFishData", row => AddPlaceFish(new MapFishData(row))),
        ("ChampionshipFishData", row => m_listChampionshapeFish.Add(new(row))),
        ("LevelData", row => ListLevel.Add(new(row))),
        ("Championship", row => ListChampionshapes.Add(new(row))),
        ("ChampionshipBuy", row => ListChampionshapesBuyData.Add(new(row))),
        ("ChipProperties", row => AddChip(new ChipData(row))),
        ("QuestData", row => AddQuest(new QuestData(row))),
        ("AchvData", row => Add(new AchvData(row), goal => goal.m_strCjId, m_dicAchvData, m_listAchivData, "---GameData--strCjId---error")),
        ("CreateFishRareData", row => ListCreateFishRare.Add(new(row))),
        ("AquariumData", row => Add(new Data_Aquarium(row), tank => tank.m_strAquaID, dicAquarium, ListAquarium)),
        ("AquaFishData", row => Add(new Data_AquaFish(row), fish => fish.m_strFishID, dicAquaFish, ListAquaFish)),
        ("GachaData", row => Add(new GachaData(row), box => box.m_strID, dicBoxData)),
        ("GachaItemData", row => AddToBox(new GachaItemData(row))),
        ("ItemCouponData", row => AddToBox(new ItemCouponData(row))),
        ("HandBookMainData", row => ListHandBook.Add(new(row))),
        ("HandBookSubData", row => AddToBook(new HandBookSubData(row))),
        ("RodOptionData", row => PropCommon.m_listRodOption.Add(new(row))),
        ("UpgradeData", row => Add(new UpgradeData(row), stage => stage.m_nStage, PropCommon.m_dicUPG)),
        ("InvenExtendData", row => Set(new InvenExtendData(row), step => step.m_iBeforeBagSize, dicInvenExtend)),
        ("DailyQuestResetData", row => ListDailyQuestRest.Add(new(row))),
        ("SignData", row => ListSign.Add(new(row))),
        ("PayData", AddPack),
        ("GiftData", row => Add(new GiftData(row), gift => gift.GiftLevel, dicGift)),
        ("GameEntryItemData", row => Add(new GameEntryItemData(row), entry => entry.m_iSession + entry.m_idx, dicGameEntry)),
        ("LimitTheShop", row => m_dicLimitShop.Add(new(row))),
        ("QuestDataPeck", row => questPecka.Add(new(row))),
        ("PresentData", row => Add(new PresentData(row), rod => rod.m_RewardId, dicPresent)),
        ("PropawardData", row => ListPropAward.Add(new(row))),
        ("NpcDmgRank", row => m_dicNpcDmgRank.Add(new(row))),
        ("NpcDmgPARM", row => m_dicNpcDmgPARM.Add(new(row))),
    ];

    public static IEnumerable<string> TableNames => tables.Select(table => table.Name);

    /// <summary>Replaces all design tables. A table that the text lacks is empty.</summary>
    /// <exception cref="DesignError">A row repeats a key or cannot be read.</exception>
    public static void LoadData(string text)
    {
        // Parsed before Clear, so if the text makes the parser throw, the tables of the previous
        // load are still whole.
        var root = new JSONObject(text);
        Clear();
        foreach (var (name, read) in tables)
        {
            var rows = root.GetList(name);
            for (int i = 0; i < rows.Count; i++)
            {
                // Whatever a reader throws gets the table and row attached. A second quest row
                // that repeats the id Q1 becomes "QuestData, row 1: Q1 stands there twice".
                try { read(rows[i]); }
                catch (Exception error) { throw new DesignError(name, i, error); }
            }
        }
        // Sorts the list and leaves the dictionary alone. List.Sort is not stable, so lines that
        // compare as equal may change places.
        PropCommon.m_listPropLine.Sort(PropCommon.SortLinePriority);
        // Must follow the reading of all quests, since a quest may name a later row as its next.
        // It comes before Link, which respells some m_strMap values: the chains are keyed by the
        // spelling in the table.
        BuildQuestChains();
        Link();
    }

    public static void AllBillingPointData(string text)
    {
        // Merges: a repeated _productId replaces the older row, and products that this text lacks
        // stay from earlier calls.
        foreach (var row in new JSONObject(text).list)
            Set(new BillingPointData(new(row)), point => point._productId, _dicBillingPointData);
    }

    public static void BillingPointData_Ios(string text)
    {
        foreach (var row in new JSONObject(text).list)
            Set(new BillingPointData_Ios(new(row)), point => point._productId, _dicBillingPointData_Ios);
        Journal.Write("BillingPointData_Ios");
    }

    public static void LoadCDKData(string text)
    {
        // Both columns are read as text, so the number of an item is a string key. A repeated
        // number takes the later id.
        foreach (var row in new JSONObject(text).list)
            CDK_DIC[row["itemidint"].str] = row["itemidstr"].str;
    }

    /// <summary>
    /// Empties the collections in place, so references held elsewhere see the new rows. A table
    /// added to the reading list belongs here too: otherwise a second load would double its list or
    /// stop at its first repeated key.
    /// </summary>
    static void Clear()
    {
        IList[] lists =
        [
            ListFish, ListChristmas, m_listPlace, m_listPlaceFish, m_listChampionshapeFish, ListCreateFishRare, ListLevel, ListHandBook,
            ListChampionshapes, ListChampionshapesBuyData, ListChips, ChipData.limitlevels, ListQuest, ListMainQuest, questPecka, m_listAchivData,
            ListAquarium, ListAquaFish, ListDiscountCouponData, ListSign, m_dicLimitShop, ListPropAward, ListDailyQuestRest, m_dicNpcDmgRank, m_dicNpcDmgPARM,
            PropCommon.m_listPropRod, PropCommon.m_listPropReel, PropCommon.m_listPropLure, PropCommon.m_listPropLine, PropCommon.m_listPropOther,
            PropCommon.m_listPropCouponBox, PropCommon.m_listPropCouponUpgrade, PropCommon.m_listRodOption,
        ];
        IDictionary[] dictionaries =
        [
            m_dicFish, m_dicPlace, dicFishMaxLen, dicHandBook, _dicSubGradeBook, m_DicRewardShowID, m_DicRewardShowNum, m_DicRewardName, dicGameEntry,
            dicQuest, dicQuestPrev, m_dicDailyData, dicMapQuestList, m_dicAchvData, dicAquarium, dicAquaFish, dicBoxData, dicInvenExtend,
            dicGift, dicPresent, DicPayOnline, DicPayOnline_Ori, DicPayDanji, _dicPayIos, PropCommon.m_dicUPG,
            PropCommon.m_dicPropRod, PropCommon.m_dicPropReel, PropCommon.m_dicPropLure, PropCommon.m_dicPropLine, PropCommon.m_dicPropOther,
        ];
        // On an array, IList.Clear zeroes the elements and keeps the length. AddChip reads
        // ChipData.limitlevels by index without adding to it first, so it needs the slots to exist
        // after this.
        Array.ForEach(lists, list => list.Clear());
        Array.ForEach(dictionaries, dictionary => dictionary.Clear());
        // Position 0 stands for "no coupon" where the player chooses one.
        PropCommon.m_listPropCouponBox.Add(null!);
    }

    /// <param name="skipMessage">With it a repeated key only costs its row; without, it stops the load.</param>
    static T Add<TKey, T>(T row, Func<T, TKey> key, Dictionary<TKey, T> table, List<T>? list = null, string? skipMessage = null) where TKey : notnull
    {
        // The dictionary decides first, so a repeated row reaches neither collection and the
        // earlier one stays. The row is returned even when it was skipped.
        if (table.TryAdd(key(row), row))
            list?.Add(row);
        else if (skipMessage != null)
            Journal.Write(skipMessage + key(row), Severity.Error);
        else
            throw new FormatException($"{key(row)} stands there twice");
        return row;
    }

    /// <summary>
    /// For tables where a repeated key is allowed: the later row wins.
    /// </summary>
    static void Set<TKey, T>(T row, Func<T, TKey> key, Dictionary<TKey, T> table) where TKey : notnull => table[key(row)] = row;

    static T AddProp<T>(Json.Value row, Dictionary<string, T> table, List<T> list, string? skipMessage = null) where T : PropData, new()
    {
        var item = new T();
        // Has to come before Add, which takes the key from the m_strID that is read here.
        item.ReadProp(row);
        return Add(item, prop => prop.m_strID, table, list, skipMessage);
    }

    static void AddFish(FishData fish)
    {
        Add(fish, row => row.m_strID, m_dicFish, ListFish);
        // Takes four characters from position 4: "Map_0191" gives "0191". Such a fish is in
        // ListFish as well.
        if (VemuUtil.SafeSubstring(fish.m_strHabitat, "Map_".Length, ChristmasArea.Length) == ChristmasArea)
            ListChristmas.Add(fish);
    }

    static void AddCoupon(PropData_Other item)
    {
        // Refit coupons, level 9, enter neither list. Chest coupons need a gold price of exactly
        // 1, and they start at position 1, behind the empty choice that Clear puts in.
        if (item.m_nLv == UpgradeCouponLevel)
            PropCommon.m_listPropCouponUpgrade.Add(item);
        else if (item.m_nLv == ChestCouponLevel && item.m_nGoldBuy == 1)
            PropCommon.m_listPropCouponBox.Add(item);
    }

    static void AddChallenge(ChallengeSceneData challenge)
    {
        // "A@3|B" gives the ids A and B but the single count 3, so positions in the two lists
        // agree only while each entry before them has a count. A repeated m_strMap throws in the
        // Add below.
        var shown = challenge.m_strShowReward.Split('|').Select(entry => entry.Split('@')).ToList();
        m_DicRewardShowID.Add(challenge.m_strMap, shown.ConvertAll(entry => entry[0]));
        m_DicRewardShowNum.Add(challenge.m_strMap, [.. shown.Where(entry => entry.Length > 1).Select(entry => int.Parse(entry[1]))]);
        m_DicRewardName.Add(challenge.m_strMap, challenge.m_strReward.Split('|'));
    }

    static void AddPlaceFish(MapFishData fish)
    {
        m_listPlaceFish.Add(fish);
        // The last row of a fish decides what GetFishMaxLength answers, whichever place it belongs
        // to.
        dicFishMaxLen[fish.m_strFishID] = fish.m_fFishMaxSize;
    }

    static void AddChip(ChipData chip)
    {
        ListChips.Add(chip);
        // Keeps the highest level seen for each chip id: rows of level 1, 3 and 2 leave 3.
        ChipData.limitlevels[chip.id] = Math.Max(ChipData.limitlevels[chip.id], chip.level);
    }

    static void AddQuest(QuestData quest)
    {
        Add(quest, row => row.m_strID, dicQuest, ListQuest);
        if (quest.m_iType == QuestData.DailyType)
        {
            // Creates the list at a place's first daily quest and does nothing at later ones.
            m_dicDailyData.TryAdd(quest.m_strMap, []);
            m_dicDailyData[quest.m_strMap].Add(quest);
            return;
        }
        ListMainQuest.Add(quest);
        // A quest that names itself as next leads nowhere and is not its own predecessor. Two main
        // quests with the same next id stop the load, and the message shows that shared id.
        if (quest.m_strNextQuestID != quest.m_strID)
            Add(quest, row => row.m_strNextQuestID, dicQuestPrev);
    }

    /// <summary>
    /// An item whose box is unknown is dropped without a message.
    /// </summary>
    static void AddToBox(GachaItemData item) => Row(dicBoxData, item.m_strKingBoxID)?.m_listItem.Add(item);
    /// <summary>
    /// A coupon that matches no box goes to the discount list. GetCoupon_CanDrop picks from that
    /// list by position, so the order of these rows in the table matters.
    /// </summary>
    static void AddToBox(ItemCouponData coupon) => (Row(dicBoxData, coupon.m_strCouponType)?.m_listCouponInBox ?? ListDiscountCouponData).Add(coupon);

    // "Fish_02_03_07" belongs on the page "HandBook02_03".
    static void AddToBook(HandBookSubData entry)
    {
        Add(entry, row => row.m_strSubBookFishID, dicHandBook);
        // An entry without a matching page stays reachable through dicHandBook alone. Ids too
        // short for these ranges throw and stop the load.
        foreach (var page in ListHandBook)
            if (page.m_strHandBookID[8..13] == entry.m_strSubBookFishID[5..10])
                page.m_subDataList.Add(entry);
    }

    static void AddPack(Json.Value row)
    {
        // This first PayData serves to read the type. Type 10 counts as online only if IsSDKCharge
        // is already true during the load; otherwise, like unknown types, the row is dropped.
        Dictionary<int, PayData>[] targets = new PayData(row).m_iType switch
        {
            0 => [DicPayOnline, DicPayOnline_Ori],
            10 when SinglePay.Instance.IsSDKCharge => [DicPayOnline, DicPayOnline_Ori],
            1 => [DicPayDanji],
            2 => [_dicPayIos],
            _ => [],
        };
        // Each table gets its own PayData, so a promotion that changes the online row leaves the
        // one in DicPayOnline_Ori as designed.
        foreach (var table in targets)
            Set(new PayData(row), pack => pack.m_iIdx, table);
    }

    /// <summary>A place's chain starts at its first main quest and ends where it would leave the place or meet itself.</summary>
    static void BuildQuestChains()
    {
        // DistinctBy keeps the first quest of each place, so the row order in QuestData decides
        // where a chain starts.
        foreach (var first in ListMainQuest.DistinctBy(quest => quest.m_strMap))
        {
            var chain = dicMapQuestList[first.m_strMap] = [];
            // With A leading to B, B to C and C to itself, the chain is A, B, C. An unknown next
            // id gives null, which fails the comparison of places and ends it too.
            for (var quest = first; quest?.m_strMap == first.m_strMap && !chain.Contains(quest); quest = GetQuest(quest.m_strNextQuestID))
                chain.Add(quest);
        }
    }

    static void Link()
    {
        // The lists made here hold the same row objects as the big tables, so the m_fishData set
        // in the next loop shows up in them as well. It is null where the fish is unknown.
        foreach (var place in m_listPlace)
            place.m_fishes = MakeMapFishArray(place.m_strID);
        foreach (var row in m_listPlaceFish.Concat(m_listChampionshapeFish))
            row.m_fishData = GetFish(row.m_strFishID);
        foreach (var quest in ListQuest)
            SettingQuestData(quest);
        foreach (var goal in m_listAchivData)
            goal.m_strKind = goal.m_strKind.ToLowerInvariant();
    }

    /// <summary>The fish of a place; a contest place has its own table.</summary>
    public static List<MapFishData> MakeMapFishArray(string mapid)
    {
        // Contest rows count only when the place has no ordinary ones. The answer is a new list,
        // empty for an unknown place.
        var fishes = m_listPlaceFish.FindAll(row => row.m_strMapID == mapid);
        return fishes.Count > 0 ? fishes : [.. m_listChampionshapeFish.Where(row => row.m_strMapID == mapid)];
    }

    static void SettingQuestData(QuestData quest)
    {
        // Lower case by invariant rules, so the result does not depend on the phone's language.
        quest.m_strCategory = quest.m_strCategory.ToLowerInvariant();
        quest.m_strPerformCondition = quest.m_strPerformCondition.ToLowerInvariant();
        if (quest.m_strMap.Equals("all", StringComparison.OrdinalIgnoreCase))
            quest.m_strMap = "all";
    }
}
