/*
 * Compares the loaded tables of items, chests, prizes and quests with the ids, counts and row
 * orders that the game takes for granted. Check runs the groups in turn, and they report through
 * the shared design, so one run gathers the faults of several groups. Many tests ask PropCommon
 * and GameData instead of the raw rows, which is why the tables must be loaded before Check is
 * called. Items and Bands also serve the rules for texts and packs.
 */
namespace Workshop;

/// <summary>What the game relies on in the tables of tackle, chests, quests and offers.</summary>
sealed class GoodsRules(Design design)
{
    /// <summary>
    /// DailyQuests is a minimum for a place, while Tiers is the exact number of rows in
    /// QuestDataPeck.
    /// </summary>
    const int DailyQuests = 8, Tiers = 60;
    /// <summary>The levels from which chests, gifts and packs hold better things.</summary>
    public static readonly int[] Bands = [1, 16, 31];

    /// <summary>
    /// These ids are asked for by name, so removing a row from an item table is refused here even
    /// when no other table mentions it.
    /// </summary>
    static readonly string[] namedItems =
    [
        .. PropCommon.m_arrDefaultProp, .. PropCommon.m_arrDrinkId, .. GameData.LIST_KEY_ID, "Coupon_box_0001", "Coupon_box_0002",
        "Rod_0006_01", "Rod_0010_01", "Rod_0016_01", "Rod_0017_01", "Rod_0018_01", "Rod_0023_01", "Sr_0006_01", "Sr_0010_01", "Sr_0016_01",
        "Sr_0017_01", "Sr_0018_01", "Line_0011_01", "Bait_0011_01", "Bait_0012_01", "Bait_0013_01", "Bait_0014_01", "Bait_0100_01",
    ];
    /// <summary>
    /// CheckGrowth looks up each of these in RodOptionData; a key that is added here needs a row
    /// there.
    /// </summary>
    static readonly string[] attributeKeys = ["D_", "M1", "M2", "M3", "MS", "MR", "Ds", "Dl", "DJ", "Du", "U_", "R_", "B_", "G_", "X_"];
    /// <summary>
    /// Row numbers of GiftData that have to exist; the other rows may come and go.
    /// </summary>
    static readonly int[] namedGifts = [1, 2, 3, 15, 16, 18, 22, 29, 31, 33, 34, 35, 60];
    /// <summary>
    /// Pairs each item table with the column that holds its id, as that column differs: t3 for
    /// rods, t1 for reels, t2 for the rest.
    /// </summary>
    static readonly (string Table, string Id)[] itemTables =
        [("ItemRodData", "t3"), ("ItemReelData", "t1"), ("ItemBaitData", "t2"), ("ItemLineData", "t2"), ("ItemEtcData", "t2")];

    /// <summary>The columns that name an item, where they are not empty.</summary>
    static readonly (string Table, string Columns)[] itemColumns =
    [
        ("GachaItemData", "t2"), ("ItemCouponData", "t2"), ("PropawardData", "t3 t6 t9 t12"), ("PresentData", "t2"), ("HandBookSubData", "t2"),
        ("QuestData", "t7 t9"), ("QuestDataPeck", "t4 t6"), ("AchvData", "c6"), ("SignData", "t1"), ("LimitTheShop", "t3"),
        ("GiftData", "t2 t3 t4 t6 t8 t10 t22 t24"),
    ];

    /// <summary>By category of a quest, the conditions that something in the game reports.</summary>
    static readonly Dictionary<string, string> questConditions = new()
    {
        ["equip"] = "buyit equipit upgradeit",
        ["gold"] = "getin",
        ["aquarium"] = "buyit putin extensionit",
        ["box"] = "boxjewel boxgold boxkey",
        ["fishing"] = "capture challenge",
        ["fishsize"] = "capture",
        ["rangein"] = "capture",
        ["rangeout"] = "capture",
        ["rareup"] = "capture",
        ["raredown"] = "capture",
        ["timeup"] = "capture",
        ["timedown"] = "capture",
        ["dragging"] = "success",
        ["skills"] = "success",
        ["combo"] = "success",
        ["stun"] = "success inversesuccess",
        ["playgold"] = "success",
        ["consume"] = "success",
    };

    /// <summary>
    /// Walks the five tables in the order of itemTables and keeps the row beside the id, so that a
    /// fault can point to its place.
    /// </summary>
    public static IEnumerable<(Csv.Row Row, string Id)> Items(Design design) =>
        itemTables.SelectMany(items => design[items.Table].Select(row => (row, row[items.Id])));

    /// <summary>
    /// An id is known when the loaded items have it, so before loading this would say nothing about
    /// the tables.
    /// </summary>
    static bool IsItem(string id) => PropCommon.TryData(id) != null;

    public void Check()
    {
        CheckItems();
        CheckGrowth();
        // A column list is split at its spaces, so "t7 t9" tests two cells of each row. An empty
        // cell, 0 and Empty all mean that no item is named.
        foreach (var (table, columns) in itemColumns)
            foreach (var row in design[table])
                foreach (string id in columns.Split(' ').Select(column => row[column]))
                    design.Need(id is "" or "0" or "Empty" || IsItem(id), row, $"there is no item {id}");
        CheckChests();
        CheckPrizes();
        CheckQuests();
        foreach (int number in namedGifts)
            design.Need(GameData.dicGift.ContainsKey(number), "GiftData", $"the game asks for row {number}");
    }

    void CheckItems()
    {
        // Runs over the list, not the tables, since a missing item has no row to complain about.
        foreach (string id in namedItems)
            design.Need(IsItem(id), "ItemEtcData", $"the game asks for {id}, and no table of items has it");
        // Add returns false for an id that was met before, so the second row is the one reported,
        // also when both stand in the same table.
        HashSet<string> seen = [];
        foreach (var (row, id) in Items(design))
        {
            var item = PropCommon.TryData(id);
            design.Need(seen.Add(id), row, $"{id} stands in another table too");
            design.Need(item.m_nStar is >= 1 and <= 5, row, "stars are 1 to 5");
            // An item may not allow more upgrades than UpgradeData has stages for; CheckGrowth
            // makes sure that those stages have no gap.
            design.Need(PropCommon._GetMaxUpgradeNum(item) <= PropCommon.GetMaxUpgCnt(), row, "UpgradeData has no stage for its last upgrades");
            design.Need(item is not (PropData_Rod or PropData_Reel) || item is { m_fDMG: > 0, m_nGoldUPG: > 0 }, row, "it has no damage or no upgrade price");
            design.Need(item is not PropData_Line line || line is { m_nCnt: >= 1, m_fLineTension: > 0, m_fLen: > 0, m_nLineColor: >= 1 and <= 5 },
                row, "a line needs a pack, tension, length and a colour of 1 to 5");
            design.Need(item is not PropData_Lure { m_nCnt: < 1 }, row, "a pack holds one or more");
            // Comparing the two answers catches both mistakes: a chest coupon with the wrong level
            // or price, and another item that happens to carry the mark.
            design.Need(PropCommon.m_listPropCouponBox.Contains(item) == id.StartsWith("Coupon_box"),
                row, "level 7 with a gold price of 1 marks chest coupons, and only them");
            design.Need(PropCommon.m_listPropCouponUpgrade.Contains(item) == id.StartsWith("Coupon_upgrade"), row, "level 8 marks upgrade coupons, and only them");
        }
    }

    void CheckGrowth()
    {
        // The highest stage equals the number of stages only if none is left out: stages 1, 2 and
        // 4 would give 4 against 3.
        design.Need(PropCommon.GetMaxUpgCnt() == PropCommon.m_dicUPG.Count, "UpgradeData", "the stages have a gap");
        // A missing option yields null, and null > 0 is false, so absence and a weight of zero are
        // refused alike.
        foreach (string key in attributeKeys)
            design.Need(PropCommon.GetRodOption(key)?.m_fRatio > 0, "RodOptionData", $"a refit needs {key} with a weight above 0");
        // Follows the bag from its smallest size: each row must start where the one before ended
        // and must grow. After a step from 30 to 40, the next row has to begin at 40.
        int size = UserInfo.SlotSizeMin;
        foreach (var row in design["InvenExtendData"])
        {
            design.Need(row.Number("t2") == size && row.Number("t3") > size, row, $"the step from {size} places belongs here");
            size = (int)row.Number("t3");
        }
        design.Need(size == UserInfo.SlotSizeMax, "InvenExtendData", $"the bag grows to {UserInfo.SlotSizeMax} places");
    }

    void CheckChests()
    {
        // A lookup that finds no box gives null, and a single null among the four is enough for
        // the fault.
        GachaData?[] first = [GameData.GetBoxData_King(1), GameData.GetBoxData_Silver(1), GameData.GetBoxData_Copper(1), GameData.GetCoupon_box(1)];
        design.Need(!first.Contains(null), "GachaData", "kinds 1, 2, 3 and 9 each need a row for level 1");
        // Zip pairs by position, so a row is judged by its own box only while the loaded boxes
        // keep the order of the table.
        foreach (var (row, box) in design["GachaData"].Zip(GameData.dicBoxData.Values))
        {
            design.Need(box.m_listItem.Count + box.m_listCouponInBox.Count > 0, row, "the box is empty");
            // Only kinds 1 and 2 need an entry with negative points; the next rule asks a key
            // price of kinds up to 3.
            design.Need(box.m_iType > 2 || box.m_listItem.Exists(item => item.m_fPoint < 0), row, "it holds nothing for the lucky draw");
            design.Need(box.m_iType > 3 || box.m_iKeyPrice > 0, row, "it asks for no key");
        }
        foreach (var row in design["GachaItemData"])
        {
            design.Need(GameData.dicBoxData.ContainsKey(row["t1"]), row, $"there is no box {row["t1"]}");
            // The counts form a range: 2 to 5 passes, 5 to 2 does not, and neither does one that
            // starts at 0.
            design.Need(row.Number("t3") >= 1 && row.Number("t4") >= row.Number("t3") && row.Number("t5") > 0, row, "needs counts from 1 up and a weight");
        }
        // The pattern matches a list of exactly two, so a third row without a box fails as surely
        // as a wrong order.
        bool ordered = GameData.ListDiscountCouponData is [var upgrade, var refit] && upgrade.m_strItemID.StartsWith("Coupon_upgrade")
            && refit.m_strItemID.StartsWith("Coupon_refit");
        design.Need(ordered, "ItemCouponData", "the rows without a box are the upgrade coupon, then the refit coupon");
    }

    void CheckPrizes()
    {
        foreach (var row in design["ChallengeSceneData"])
        {
            var shown = GameData.m_DicRewardShowID[row["map"]];
            // Ids and counts are held in two lists, and unequal lengths show that some prize lacks
            // its count.
            design.Need(shown.All(IsItem) && shown.Count == GameData.m_DicRewardShowNum[row["map"]].Count, row, "each prize is a known item, @ and a count");
            design.Need(GameData.m_DicRewardName[row["map"]].All(GameData.dicBoxData.ContainsKey), row, "it draws from a box that is not there");
            design.Need(shown.Count == 4 && GameData.m_DicRewardName[row["map"]].Length <= 3, row, "its panel shows four prizes, and its result at most three");
        }
        design.Need(GameData.GetAllChallengeGachaData().SelectMany(box => box.m_listItem).All(entry => IsItem(entry.m_strItemID)),
            "GachaItemData", "a challenge draws no blanks");
        // Repeats are dropped before counting, so three known items with one of them named twice
        // give 3 and fail.
        foreach (var row in design["PropawardData"])
            design.Need(new[] { row["t3"], row["t6"], row["t9"], row["t12"] }.Distinct().Count(IsItem) == 4, row, "needs four different items");
        foreach (var row in design["PresentData"])
            design.Need(GameData.IsPlace(row["t1"]), row, $"there is no place {row["t1"]}");
        // The sorted days must be exactly 1 to 7 for each band, which refuses a missing day as
        // well as a doubled one.
        foreach (int band in Bands)
            design.Need(GameData.ListSign.Where(day => day.m_Level == band).Select(day => day.m_iDay).Order().SequenceEqual(Enumerable.Range(1, 7)),
                "SignData", $"level {band} needs seven days");
    }

    void CheckQuests()
    {
        foreach (var (row, quest) in design["QuestData"].Zip(GameData.ListQuest))
        {
            string target = quest.m_strPerformTarget;
            // A category that is not in questConditions falls back to an empty text, which matches
            // no named condition.
            design.Need(questConditions.GetValueOrDefault(quest.m_strCategory, "").Split(' ').Contains(quest.m_strPerformCondition),
                row, "nothing in the game reports this category and condition");
            design.Need(U.i2s(quest.m_strPerformParam) > 0, row, "the goal is a whole number above 0");
            // Only targets that begin with Fish are looked up in the waters; others, such as a
            // size or a rarity, pass here.
            design.Need(!target.StartsWith("Fish") || WaterRules.LivesAt(target, quest.m_strMap), row, $"{target} does not live at {quest.m_strMap}");
            design.Need(quest.m_strCategory != "equip" || target == "all" || IsItem(target), row, $"there is no item {target}");
            // Of the aquarium conditions, putin may still say all.
            design.Need(target != "all" || (quest.m_strCategory, quest.m_strPerformCondition) is not ("aquarium", "buyit" or "extensionit"),
                row, "say none: it marks every tank that will do, and all marks nothing");
            // Daily quests stand outside the chain, so only the others must be found in the list
            // of their place.
            design.Need(quest.m_iType == QuestData.DailyType || GameData.dicMapQuestList[quest.m_strMap].Contains(quest),
                row, "the chain of its place does not lead to it");
        }
        foreach (string place in MapInfo.Journey)
        {
            design.Need(GameData.dicMapQuestList.ContainsKey(place), "QuestData", $"{place} has no quests");
            // Place4_1 is excused from daily quests but not from having quests. A place without a
            // daily list gives null and fails the comparison.
            design.Need(place == MapInfo.Place4_1 || GameData.GetQuestList_Daily(place)?.Count >= DailyQuests,
                "QuestData", $"{place} needs {DailyQuests} daily quests");
        }
        design.Need(GameData.questPecka.Count == Tiers, "QuestDataPeck", $"needs {Tiers} rows");
        // Dividing by 3 keeps three rows together, and the remainder starts the places again: with
        // ten places, index 29 belongs to place 9 and index 30 to place 0.
        foreach (var (index, row) in design["QuestDataPeck"].Index())
            design.Need(row["t2"] == MapInfo.Journey[index / 3 % MapInfo.MapNum], row, "rows are found by position: three for each place, twice over");
    }
}
