/*
 * Checks rules of prices and rewards, many of which span several design tables. Check runs one
 * group of rules after another; each rule goes through the design's Need methods, so a broken one
 * is noted and the rest still run, and the caller has to ask Design for the faults afterwards.
 * Many rules compare raw rows with what PropCommon and GameData hold, so the tables must be loaded
 * into the game before Check is called. The shop dictionary, built from the rows alone, gives the
 * usual prices to the quest and pedlar checks.
 */
namespace Workshop;

/// <summary>What the design promises of prices and rewards: the game would run without it, but not as it is meant to.</summary>
sealed class GoodsPromises(Design design)
{
    const string Gold = "Ie_gold_01", Jewel = "Ie_jewel_01";
    const int NotSold = -999, AllWeights = 10_000, GoldForAJewel = 1200, BagStep = 5, PedlarRows = 12, LevelsToWait = 2, King = 1, Silver = 2, Copper = 3, Challenge = 7;

    static readonly int[] pedlarBands = [1, 16, 32];
    /// <summary>Their rows, and the level from which each is offered.</summary>
    static readonly Dictionary<int, int> packsForJewels = new() { [16] = LevelBand.Middle, [34] = LevelBand.Middle, [31] = LevelBand.Top };
    static readonly string[] achievementKinds =
        "gold rareup equip combo stun dragging aquarium playgold buyaqua removefish getgold secondlogin damageup kingboxten silverboxten".Split(' ');

    /// <summary>The columns of each table of items: id, price in gold, place in the shop, pieces in a pack.</summary>
    static readonly (string Table, string Id, string Price, string Order, string? Pack)[] shelves =
    [
        ("ItemRodData", "t3", "t10", "t6", null), ("ItemReelData", "t1", "t6", "t3", null), ("ItemBaitData", "t2", "t9", "t5", "t4"),
        ("ItemLineData", "t2", "t11", "t7", "t4"), ("ItemEtcData", "t2", "t9", "t5", "t4"),
    ];

    /// <summary>
    /// Keeps goods with a gold price above 0 and a place in the shop; the first row wins if an id
    /// comes twice. Rods and reels count as a pack of 1.
    /// </summary>
    readonly Dictionary<string, (double Price, double Pack)> shop = shelves
        .SelectMany(shelf => design[shelf.Table].Where(row => row.Number(shelf.Price) > 0 && row.Number(shelf.Order) != NotSold)
            .Select(row => (row[shelf.Id], ((double)row.Number(shelf.Price), shelf.Pack == null ? 1.0 : row.Number(shelf.Pack)))))
        .DistinctBy(one => one.Item1).ToDictionary();

    /// <summary>
    /// Wider than gold and jewels: energy and experience share the prefix, which is why CheckQuest
    /// asks for energy separately.
    /// </summary>
    static bool IsMoney(string id) => id.StartsWith("Ie_");
    static bool IsGear(string id) => PropCommon.TryData(id) is PropData_Rod or PropData_Reel;
    static int Stars(string id) => PropCommon.TryData(id)?.m_nStar ?? 0;

    /// <summary>
    /// A pack of 20 that sells for 19 pays less than one coin a piece and fails. Unknown ids and
    /// other kinds count as unsellable.
    /// </summary>
    static bool CanBeSold(string id) => PropCommon.TryData(id) switch
    {
        PropData_Rod rod => rod.m_nGoldSell > 0,
        PropData_Reel reel => reel.m_nGoldSell > 0,
        // Sold by the piece, in whole coins.
        PropData_Lure lure => lure.m_nGoldSell >= lure.m_nCnt,
        PropData_Line line => line.m_nGoldSell >= line.m_nCnt,
        _ => false,
    };

    public void Check()
    {
        CheckTackle();
        CheckRoomToCast();
        CheckChests();
        design["QuestData"].ForEach(CheckQuest);
        CheckTiers();
        CheckAchievements();
        CheckGifts();
        CheckPedlar();
        CheckChampionships();
    }

    void CheckTackle()
    {
        foreach (var (table, id, uses, fromChests) in new[] { ("ItemRodData", "t3", "t16", "t20"), ("ItemReelData", "t1", "t14", "t18") })
        {
            foreach (var row in design[table])
            {
                design.Need(PropCommon.m_arrDefaultProp.Contains(row[id]) || row.Number(uses) > 0, row, "only starters never wear out");
                design.Need(row[fromChests] != "1" || design["GachaData"].Exists(box => box.Number("t2") == King && Inside(box).Exists(item => item["t2"] == row[id])),
                    row, "it comes only from the royal chest, and is in none");
            }
        }
        foreach (var row in design["InvenExtendData"])
            design.Need(row.Number("t3") == row.Number("t2") + BagStep && !(row.Number("t4") > 0 && row.Number("t5") > 0), row, $"the bag grows by {BagStep}, for one price");
    }

    /// <summary>A full bag refuses the cast, so what cannot be sold must never fill the bag that a player without money can have.</summary>
    void CheckRoomToCast()
    {
        // Follows the enlargements that cost nothing, for example from 20 slots to 25 to 30, until
        // one has a price or does not make the bag larger; the latter test also keeps the loop
        // from running forever.
        int slots = UserInfo.SlotSizeMin;
        while (GameData.GetBuySlot(slots) is { m_iGoldPrice: 0, m_iCashPrice: 0 } free && free.m_iAfterBagSize > slots)
            slots = free.m_iAfterBagSize;
        // Counts kinds, not pieces, and leaves out money, keys and coupons. The limit below is
        // strict: with 30 slots, 29 such kinds still leave one slot for something that can be
        // sold.
        int unsold = GoodsRules.Items(design).Select(item => item.Id)
            .Count(id => !IsMoney(id) && !GameData.IsKey(id) && !GameData.IsCoupon(id) && !CanBeSold(id));
        design.Need(unsold < slots, "InvenExtendData", $"{unsold} kinds of things cannot be sold, and would fill the {slots} slots that cost nothing");
    }

    List<Csv.Row> Inside(Csv.Row box) => design["GachaItemData"].FindAll(row => row["t1"] == box["t1"]);

    void CheckChests()
    {
        foreach (int kind in (int[])[King, Silver, Copper])
        {
            var boxes = design["GachaData"].FindAll(row => row.Number("t2") == kind);
            // Order matters too: the rows of a kind must follow the bands, one row for each.
            design.Need(boxes.Select(row => (int)row.Number("t3")).SequenceEqual(GoodsRules.Bands), "GachaData", $"kind {kind} needs rows for the levels 1, 16 and 31");
            boxes.ForEach(box => CheckChest(box, kind));
        }
        foreach (var row in design["ChallengeSceneData"])
            design.Need(row["Reward"].Split('|').All(id => GameData.dicBoxData.GetValueOrDefault(id)?.m_iType is null or Challenge),
                row, $"it draws from boxes of kind {Challenge}");
        foreach (var row in design["PropawardData"])
            design.Need(Math.Min(row.Number("t50"), Math.Min(row.Number("t80"), row.Number("t110"))) < 99, row, "its draw never settles");
    }

    void CheckChest(Csv.Row box, int kind)
    {
        var inside = Inside(box);
        design.NeedUnique(inside, "t2");
        // t4 is the price of a royal chest and t6 that of a silver one; copper needs none.
        design.Need(box.Number("t8") == 1 && (kind == Copper || box.Number(kind == King ? "t4" : "t6") > 0), box, "it asks for one key, or for its price");
        // Less than 1 away is enough, so small rounding in the sum does no harm: 9,999.5 passes,
        // 9,999 does not.
        design.Need(Math.Abs(inside.Sum(row => row.Number("t5")) - AllWeights) < 1, box, $"its weights add up to {AllWeights}");
        design.Need(!inside.Exists(row => IsMoney(row["t2"])), box, "a chest holds no money");
        // The limit falls with the kind: below five stars for King, four for Silver, three for
        // Copper. Things that are not tackle always count.
        design.Need(inside.Exists(row => !IsGear(row["t2"]) || Stars(row["t2"]) < 6 - kind), box, "a single draw would find nothing");
        design.Need(kind != King || inside.Exists(row => IsGear(row["t2"]) && Stars(row["t2"]) == 4 && row.Number("t4") == 1), box, "it needs four-star tackle");
    }

    void CheckQuest(Csv.Row row)
    {
        bool daily = row.Number("t2") == QuestData.DailyType;
        int Count(params bool[] rewards) => rewards.Count(given => given);
        // A daily quest only needs a price of 1 or more; another must ask more than the jewels in
        // t6, so 5 jewels at a price of 5 fail.
        design.Need(row.Number("t17") >= 1 && (daily || row.Number("t17") > row.Number("t6")), row, "skipping it must cost more jewels than it pays");
        design.Need(row["t13"] != "combo" || row["t15"] is "5" or "9" or "12" or "14" or "15", row, "a combo is 5, 9, 12, 14 or 15");
        foreach (var (item, count) in new[] { ("t7", "t8"), ("t9", "t10") })
            design.Need(row[item] == "" || ((!IsMoney(row[item]) || GameData.IsEnergy(row[item])) && row.Number(count) >= 1), row, "a present is energy, or one or more of an item");
        // Experience and gold take two of the four places in an ordinary quest, so two are left
        // for jewels and the two presents.
        design.Need(Count(row.Number("t6") > 0, row["t7"] != "", row["t9"] != "") <= 2, row, "it shows four rewards at most");
        design.Need(row.Number("t4") > 0 && (daily ? Count(row.Number("t5") > 0, row.Number("t6") > 0, row["t7"] != "") == 1 : row.Number("t5") > 0),
            row, "a quest pays experience and gold, a daily one experience and one thing more");
        design.Need(!daily || row["t13"] is not ("aquarium" or "box"), row, "a daily quest of this kind has no fitting button or text");
        // A hundredth less than the shop's price is allowed: goods at 1,000 need a reward of 990.
        // Goods the shop lacks count as costing 0, so the rule does not hold them back.
        design.Need(row["t14"] != "buyit" || row.Number("t5") >= 0.99 * shop.GetValueOrDefault(row["t15"]).Price, row, "the errand costs more than it pays");
    }

    void CheckTiers()
    {
        foreach (var (index, row) in design["QuestDataPeck"].Index())
        {
            // The limits follow from the place in the file: the first 30 rows repeat 3, 5, 8, and
            // later ones repeat three ranges. Row 31, counted from 0, must lie in 10 to 13. A row
            // put in between shifts the limits of those after it.
            var (least, most) = index < 30 ? new[] { (3, 3), (5, 5), (8, 8) }[index % 3] : new[] { (1, 9), (10, 13), (14, 14) }[index % 3];
            design.Need(row.Number("t14") >= least && row.Number("t14") <= most, row, $"its threshold is {least} to {most}");
            design.Need(index < 30 ? (row["t4"], row["t6"]) == (Jewel, Gold) : !new[] { row["t4"], row["t6"] }.Any(id => id == "Ie_vit_01" || id.StartsWith("Key")),
                row, "this reward would be paid as something else, or not at all");
        }
    }

    void CheckAchievements()
    {
        // Only the first six are held to this, in file order; fewer than six are a fault.
        design.Need(design["AchvData"].Where(row => row["c2"] == "combo").Take(6).Select(row => row["c4"]).SequenceEqual(["9", "9", "9", "15", "15", "15"]),
            "AchvData", "the first six combo rows are three of 9 and three of 15");
        foreach (var row in design["AchvData"])
        {
            design.Need(achievementKinds.Contains(row["c2"]) && row.Number("c5") >= 1 && row.Number("c8") is 1 or 2 or 3, row, "it needs a known kind, a goal and a cup of 1 to 3");
            design.Need(row["c6"] is Gold or Jewel || !(IsMoney(row["c6"]) || IsGear(row["c6"]) || row["c6"].StartsWith("Key")), row, "its reward cannot be given");
            design.Need(row["c2"] != "aquarium" || row["c4"] == "all" || GameData.IsFish(row["c4"]), row, $"there is no fish {row["c4"]}");
        }
    }

    void CheckGifts()
    {
        foreach (var row in design["SignData"])
            design.Need(PropCommon.TryData(row["t1"]) is not PropData_Reel && row["t1"] != "Ie_exp_01" && !row["t1"].StartsWith("Coupon") && row.Number("t2") >= 1,
                row, "a day gives one or more, and no reel, coupon or experience");
        // Gives 0 for a missing item, so a pack without a rod or reel adds nothing for it.
        double Resale(string table, string id, string price, string item) => design[table].Find(row => row[id] == item)?.Number(price) ?? 0;
        foreach (var row in design["GiftData"])
        {
            design.Need(row.Number("t16") > 0 && row.Number("t16") < row.Number("t15"), row, "its price is above 0 and below the old one");
            double back = Resale("ItemRodData", "t3", "t11", row["t2"]) + Resale("ItemReelData", "t1", "t7", row["t3"]) + row.Number("t7");
            // Only packs sold for jewels are weighed: at 10 jewels, tackle and gold together must
            // bring less than 12,000.
            design.Need(!packsForJewels.ContainsKey((int)row.Number("ProductID")) || back < row.Number("t16") * GoldForAJewel, row, "it can be sold on for more than it costs");
            int needed = Math.Max(PropCommon.TryData(row["t2"])?.m_nLv ?? 0, PropCommon.TryData(row["t3"])?.m_nLv ?? 0);
            // A pack offered from level 16 may hold tackle up to level 18; the higher of rod and
            // reel decides.
            design.Need(!packsForJewels.TryGetValue((int)row.Number("ProductID"), out int offered) || needed <= offered + LevelsToWait, row, "its buyer waits too long to use its tackle");
        }
    }

    void CheckPedlar()
    {
        foreach (int band in pedlarBands)
        {
            // Both tests below look at one band, so an item may come again in another.
            var rows = design["LimitTheShop"].FindAll(row => row.Number("t2") == band);
            design.Need(rows.Count >= PedlarRows, "LimitTheShop", $"level {band} needs {PedlarRows} rows or more");
            design.NeedUnique(rows, "t3");
        }
        foreach (var row in design["LimitTheShop"])
        {
            string id = row["t3"];
            design.Need(row["t1"] == "reset" && !IsMoney(id) && row.Number("t10") >= 1 && row.Number("t12") >= 1, row, "it cannot be sold");
            design.Need(IsGear(id) ? row["t5"] != "" : row["t5"] == "" && row.Number("t4") is >= 1 and <= 5, row, "tackle has attributes, all else a frame colour of 1 to 5");
            // Compares by the piece: a shop pack of 10 for 300 allows 150 for 5. Rows marked 1 in
            // t11 and goods the shop lacks are exempt.
            design.Need(row["t11"] == "1" || !shop.TryGetValue(id, out var usual) || row.Number("t12") <= usual.Price / usual.Pack * row.Number("t10"), row, "it is dearer than in the shop");
        }
    }

    void CheckChampionships()
    {
        // True if a ends before b begins, in t3 to t4 or in t5 to t6. Touching ends count as
        // overlap. It looks one way, so the caller asks twice with the rows swapped.
        static bool Apart(Csv.Row a, Csv.Row b) => a.Number("t4") < b.Number("t3") || a.Number("t6") < b.Number("t5");
        foreach (var row in design["Championship"])
        {
            design.Need(row.Number("t3") < row.Number("t4"), row, "no championship runs over midnight");
            design.Need(design["Championship"].TrueForAll(other => other == row || Apart(row, other) || Apart(other, row)), row, "a player would find two open at once");
        }
        // Pairs by position, so the game's list must keep the order of the rows.
        foreach (var (row, championship) in design["Championship"].Zip(GameData.ListChampionshapes))
            design.Need(championship.weightLevel.Length <= 32 && championship.times <= 10, row, "a save marks at most 32 thresholds, and the list has lamps for 10 casts");
        design["ChipProperties"].ForEach(row => design.Need(row.Number("t5") <= 0, row, "a stronger chip rests no longer"));
        design["ChipProperties"].ForEach(row => design.Need(row.Number("t2") is >= 0 and <= 3, row, "chips are numbered 0 to 3"));
        // The sum has to be unique, not just the pair: 10 and 2 clash with 11 and 1.
        design.Need(design["GameEntryItemData"].DistinctBy(row => row.Number("t0") + row.Number("t1")).Count() == design["GameEntryItemData"].Count,
            "GameEntryItemData", "period and entry add up to the same number twice");
    }
}
