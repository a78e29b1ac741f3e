/*
 * Compares the tables of payment with the product lists and pack recipes in the code. CheckOrder
 * comes first, because the later comparison picks packs by their index and would compare the wrong
 * ones in a disordered table. After that come the billing points of both stores, the gift codes,
 * and each line of each pack. The billing and gift code tables are read here from the folder, as
 * they are not taken from the design.
 */
namespace Workshop;

/// <summary>Whoever pays gets what he was shown: the tables of jewel packs, gifts and billing points, as the catalogue reads them.</summary>
sealed class TillRules(Design design, string folder)
{
    /// <summary>
    /// Names of CSV files without their ending; the job for the store tables packs the same three.
    /// </summary>
    public const string Points = "BillingPoint", IosPoints = "BillingPoint_ios", GiftCodes = "CDK";

    /// <summary>By the kind of a row: the end of its ids, and the price of each index. Pay codes and first-purchase marks count on both.</summary>
    static readonly (string Suffix, int[] Yuan)[] rows = [("ol", [29, 128, 6, 60, 328, 558]), ("sms", [6, 15, 29]), ("ios", [30, 128, 6, 60, 328, 648])];

    public void Check()
    {
        // Its faults are already noted, so returning early loses nothing but the tests that depend
        // on the order.
        if (!CheckOrder())
            return;
        var (online, carrier) = (GameData.GetPayDataOnline(), GameData.GetPayDataDanji());
        // Indexes follow the prices in rows: online 2 and carrier 0 both cost 6 yuan, online 0 and
        // carrier 2 both cost 29. The carrier pack of 15 has no online partner.
        design.Need(online[2].m_iJewel == carrier[0].m_iJewel && online[0].m_iJewel == carrier[2].m_iJewel,
            "PayData", "a carrier pack gives the jewels of the online pack of its price, for each may stand for the other");
        CheckPoints(Points, [.. ProductCollection.OnlineIds, .. ProductCollection.CarrierIds], "mi", "baidu", "samsung");
        CheckPoints(IosPoints, AppleProducts.Ids, "productId_ios");
        CheckGiftCodes();
        // Tries every kind at each band, with the recipes of both platforms; lines with the same
        // item and count are tested once.
        foreach (var kind in Enum.GetValues<ProductKind>())
            foreach (var line in GoodsRules.Bands.SelectMany(level => Recipes.Of(kind, level).Concat(Recipes.OnIos(kind, level))).DistinctBy(line => (line.m_strItemId, line.m_iCount)))
                design.Need(Arrives(line), "GiftData", $"the pack {kind} would show '{line.m_strItemId}' × {line.m_iCount} and not give it");
    }

    // A currency that is given as an item is lost.
    static bool Arrives(RewardItem line) => PropCommon.TryData(line.m_strItemId) != null
        && S_Reward.Line(line.m_strItemId, 0).m_eRewardType == line.m_eRewardType
        && (line.m_iCount == 0 ? UserInfo.IsRodOrReel(line.m_strItemId) : line.m_iCount > 0 && !UserInfo.IsRodOrReel(line.m_strItemId));

    bool CheckOrder()
    {
        bool all = true;
        // The position in rows is the kind in column t0: 0 for ol, 1 for sms, 2 for ios.
        foreach (var (kind, (suffix, yuan)) in rows.Index())
        {
            var found = design["PayData"].Where(row => row.Number("t0") == kind).Select(row => (row.Number("t1"), row["t2"], row.Number("t3")));
            // The whole sequence must match, so for kind 1 the first row is index 0, jewel_6_sms,
            // at 6 yuan. A missing, extra or swapped row fails.
            bool holds = found.SequenceEqual(yuan.Select((price, index) => ((float)index, $"jewel_{price}_{suffix}", (float)price)));
            design.Need(holds, "PayData", $"the rows of kind {kind} are jewel_PRICE_{suffix} for {string.Join(", ", yuan)} yuan, in this order");
            // Gathers the result instead of returning, so that a fault in one kind does not hide
            // those of the next.
            all &= holds;
        }
        return all;
    }

    void CheckGiftCodes()
    {
        var table = new Csv(Path.Combine(folder, GiftCodes + ".csv"));
        design.NeedUnique(table.Rows, "itemidint");
        table.Rows.ForEach(row => design.Need(PropCommon.TryData(row["itemidstr"]) != null, row, $"a gift code cannot give '{row["itemidstr"]}'"));
    }

    void CheckPoints(string name, List<string> products, params string[] codes)
    {
        var table = new Csv(Path.Combine(folder, name + ".csv"));
        // Both sides are sorted, so the rows may stand in any order, but a missing, unknown or
        // doubled product fails.
        design.Need(table.Rows.Select(row => row["productId"]).Order().SequenceEqual(products.Order()), table, "needs one row for each product of the catalogue");
        foreach (string column in codes)
        {
            // A code shared by two products could not tell which of them was bought.
            design.NeedUnique(table.Rows, column);
            table.Rows.ForEach(row => design.Need(row[column] != "", row, $"there is no code for {column}"));
        }
    }
}
