/// <summary>All packs. Those for money only show their goods: the catalogue of the payments gives them.</summary>
public static class Packs
{
    public const int MiddleBand = 16, TopBand = 31;
    /// <summary>The lucky pair, which only the special repair mends.</summary>
    public const string SpecialRod = "Rod_0016_01", SpecialReel = "Sr_0016_01";

    public static readonly Pack NewHand = new(18, "新手礼包", "_Pack_Starter", row => [Reel(row), Line(row), Lure(row), SweetTwo(row), SweetOne(row), Key(row)])
    {
        PriceName = GiftPriceData.GreenHandGift,
        Online = new(13, () => ProductCollection.Product_NewHandGift),
        Carrier = new(10, () => ProductCollection.Product_NewHandGift_Danji),
        Ios = new(6, () => AppleProducts.Product_Tuhao),
    };

    public static readonly Pack Experience = new(3, "_Gift_Exprence", "_Pack_Starter",
        row => [Rod(row), Reel(row), Gold(row), Lure(row), new("Drink_0005_01", row.ItemKeyCount), SweetOne(row)])
    {
        PriceName = GiftPriceData.ExpEGift,
        ShowsOldPrice = false,
        NeedsRoom = false,
        Online = new(10, () => ProductCollection.Product_Gift_Experience),
        Carrier = new(7, () => ProductCollection.Product_ExperienceGift_Danji),
        Ios = new(8, () => AppleProducts.Product_Gift_Experience),
    };

    public static readonly Pack Cheap = new(15, "超值礼包", "_Pack_Cheap", row => [Reel(row), Gold(row), Line(row), Lure(row), Key(row)])
    {
        FixedPrice = 15,
        NeedsRoom = false,
        PrefersCarrier = true,
        Online = new(9, () => ProductCollection.Product_Cheap_Gift),
        Carrier = new(6, () => ProductCollection.Product_Cheap_Danji_Gift),
    };

    public static readonly Pack Union = new(2, "VIP尊享", "_Pack_Union", row => [Reel(row), Lure(row), Line(row), Gold(row), Key(row)])
    {
        FixedPrice = 10,
        NeedsRoom = false,
        CountsAttempts = false,
        Carrier = new(100, () => ProductCollection.Product_Jewel_Union_Danji),
    };

    public static readonly Pack SpecialRepairs = new(22, "特殊修理", "_Pack_Repair",
        row => [Rod(row), Reel(row), Line(row), Lure(row), SweetOne(row), SweetTwo(row), Key(row)])
    {
        PriceName = GiftPriceData.ExpEGift,
        ShowsOldPrice = false,
        NeedsRoom = false,
        Online = new(12, () => ProductCollection.Product_Gift_SpecialRepairs),
        Carrier = new(9, () => ProductCollection.Product_SpecialRepairsGift_Danji),
    };

    public static readonly Pack ViruZizo = new(33, "_Gift_ViruZizo", "_Pack_Lucky", FullSet)
    {
        PriceName = GiftPriceData.ViruZizoGift,
        ByIosTable = true,
        Online = new(11, () => ProductCollection.Product_Gift_ViruZizo),
        Carrier = new(8, () => ProductCollection.Product_ViruZizoGift_Danji),
        Ios = new(9, () => AppleProducts.Product_Gift_ViruZizo),
    };

    /// <summary>Its row holds lures in the columns of key and gold.</summary>
    public static readonly Pack ViruZizoTwo = new(34, "_Gift_ViruZizoTwo", "_Pack_Captain",
        row => [Rod(row), Reel(row), Key(row), Gold(row), Lure(row), SweetOne(row), SweetTwo(row), Line(row)])
    {
        PriceName = GiftPriceData.ViruZizoGiftTwo,
        ForJewels = true,
    };

    public static readonly Pack Festival = new(35, "夏日礼包", "_Pack_Summer", FullSet)
    {
        PriceName = "duanWuGift",
        CountsAttempts = false,
        Online = new(11, () => ProductCollection.Product_Gift_DuanWu),
    };

    public static readonly Pack Tyrant = new(60, "_Gift_SuperBig", "_Pack_Grand", row => [Rod(row), new(row.SweetTwoId, row.ItemKeyCount), Lure(row), Line(row)])
    {
        FixedPrice = 18,
        ShowsOldPrice = false,
        ByIosTable = true,
        Online = new(6, () => ProductCollection.Product_Tuhao),
        Carrier = new(3, () => ProductCollection.Product_Tuhao_Danji),
        Ios = new(6, () => AppleProducts.Product_ChaoJi),
    };

    public static readonly Pack Failed1 = new(29, "_FailChest_ProductTitle1", "_Pack_Comeback",
        row => [Rod(row), Line(row), Lure(row), SweetOne(row), SweetTwo(row), Key(row)])
    {
        PriceName = GiftPriceData.FailedGift,
        PrefersCarrier = true,
        Online = new(8, () => ProductCollection.Product_Jewel_Shibai1),
        Carrier = new(5, () => ProductCollection.Product_Jewel_Danji_Shibai),
        Ios = new(7, () => AppleProducts.Product_Jewel_Shibai1),
    };

    public static readonly Pack Failed16 = new(16, "_FailChest_ProductTitle2", "_Pack_Comeback", row => [Rod(row), Reel(row), Lure(row), Line(row)])
    {
        ForJewels = true,
        PrefersCarrier = true,
    };

    public static readonly Pack Failed31 = Failed16 with { Row = 31, Title = "_FailChest_ProductTitle3" };

    /// <summary>The after-failure pack of the player's level.</summary>
    public static Pack Failed => ByLevel(Failed1, Failed16, Failed31);

    /// <summary>The lucky pack of the player's level; there is none for the highest.</summary>
    public static Pack? Lucky => ByLevel<Pack?>(ViruZizo, ViruZizoTwo, null);

    public static T ByLevel<T>(T beginner, T middle, T top) => UserInfo.UserData.m_nLevel switch { < MiddleBand => beginner, < TopBand => middle, _ => top };

    static Pack.Goods[] FullSet(GiftData row) => [Rod(row), Reel(row), Gold(row), Line(row), Lure(row), SweetOne(row), SweetTwo(row), Key(row)];

    static Pack.Goods Rod(GiftData row) => new(row.ItemRodId);
    static Pack.Goods Reel(GiftData row) => new(row.ItemReelId);
    static Pack.Goods Key(GiftData row) => new(row.ItemKeyId, row.ItemKeyCount);
    static Pack.Goods Gold(GiftData row) => new(row.ItemGoldId, row.ItemGoldCount);
    static Pack.Goods Line(GiftData row) => new(row.ItemLineId, row.ItemLineCount);
    static Pack.Goods Lure(GiftData row) => new(row.ItemLureId, row.ItemLureCount);
    static Pack.Goods SweetOne(GiftData row) => new(row.SweetOneId, row.SweetOneCount);
    static Pack.Goods SweetTwo(GiftData row) => new(row.SweetTwoId, row.SweetTwoCount);
}
