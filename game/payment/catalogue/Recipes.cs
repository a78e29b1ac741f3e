using static ProductKind;

/// <summary>Which fields of which gift row make up each pack. Showing and delivering both read them here.</summary>
public static class Recipes
{
    public const string GoldId = "Ie_gold_01", JewelId = "Ie_jewel_01";
    const string LuckyDrink = "Drink_0002_01", AppleDrink = "Drink_0005_01";
    const int JewelGiftCount = 700, LastOfFirstBand = LevelBand.Middle - 1, LastOfSecondBand = LevelBand.Top - 1;

    delegate RewardItem Part(GiftData row);

    /// <summary>For a player of that level.</summary>
    public static List<RewardItem> Of(ProductKind kind, int level) => kind switch
    {
        JewelGift => [Jewels(JewelGiftCount)],
        Super => From(60, Rod, Line, Lure, row => Item(row.SweetTwoId, row.ItemKeyCount)),
        NewHand => Beginner(18, LuckyDrink),
        Experience => From(3, Rod, Reel, row => Currency(RewardType.gold, row.ItemGoldId, row.ItemGoldCount), Sweet1, Lure, Key),
        // Nobody is offered the second above its band, but a gift code or a late payment may still ask for it there.
        ViruZizo or ViruZizoTwo => level <= LastOfFirstBand
            ? Evolving(33)
            : From(34, Rod, Reel, Line, Sweet1, Sweet2, Lure, Key, row => Item(row.ItemGoldId, row.ItemGoldCount)),
        Festival => Evolving(35),
        Repair => From(22, Line, Lure, Key, Sweet1, Sweet2),
        Cheap => From(15, Reel, Line, Lure, Gold, Key),
        Union => From(2, Reel, row => Item(LuckyDrink, row.ItemLureCount), row => Jewels(row.ItemLineCount), Gold, Key),
        Failure1 or Failure16 or Failure31 => level <= LastOfFirstBand
            ? From(29, Rod, Line, Lure, Key, Sweet1, Sweet2)
            : From(level <= LastOfSecondBand ? 16 : 31, Rod, Reel, Line, Lure),
        _ => [],
    };

    /// <summary>In the iOS store only the beginner's pack differs.</summary>
    public static List<RewardItem> OnIos(ProductKind kind, int level) =>
        kind == NewHand ? Beginner(SinglePay.Instance.OnlinePayType == PayType_Online.qihoo ? 18 : 60, AppleDrink) : Of(kind, level);

    /// <summary>The super pack of the first iOS releases.</summary>
    public static List<RewardItem> EarlySuper() => From(60, Rod, Line, Lure, row => Item(LuckyDrink, row.ItemKeyCount));

    /// <summary>These packs turn the special rod and reel into their own, where the player has them.</summary>
    public static bool Evolves(ProductKind kind, int level) => kind == Festival || kind is ViruZizo or ViruZizoTwo && level <= LastOfFirstBand;

    public static RewardItem Jewels(int count) => Currency(RewardType.jewel, JewelId, count);

    static List<RewardItem> Beginner(int row, string drink) => From(row, Reel, Line, Lure, gift => Item(drink, gift.ItemKeyCount), Sweet1, Sweet2);
    static List<RewardItem> Evolving(int row) => From(row, Rod, Reel, Line, Lure, Key, Sweet1, Sweet2, Gold);
    static List<RewardItem> From(int number, params Part[] parts) => GameData.GetGiftData(number) is { } row ? [.. parts.Select(part => part(row))] : [];

    static RewardItem Rod(GiftData row) => Item(row.ItemRodId, 0);
    static RewardItem Reel(GiftData row) => Item(row.ItemReelId, 0);
    static RewardItem Line(GiftData row) => Item(row.ItemLineId, row.ItemLineCount);
    static RewardItem Lure(GiftData row) => Item(row.ItemLureId, row.ItemLureCount);
    static RewardItem Key(GiftData row) => Item(row.ItemKeyId, row.ItemKeyCount);
    static RewardItem Sweet1(GiftData row) => Item(row.SweetOneId, row.SweetOneCount);
    static RewardItem Sweet2(GiftData row) => Item(row.SweetTwoId, row.SweetTwoCount);
    static RewardItem Gold(GiftData row) => Currency(RewardType.gold, GoldId, row.ItemGoldCount);

    static RewardItem Item(string id, int count) => Currency(RewardType.EtcItem, id, count);
    static RewardItem Currency(RewardType type, string id, int count) => new() { m_eRewardType = type, m_strItemId = id, m_iCount = count };
}
