/// <summary>All packs. Their goods stand in the catalogue, so that each shows what the delivery gives.</summary>
public static class Packs
{
    /// <summary>The lucky pair, which only the special repair mends.</summary>
    public const string SpecialRod = "Rod_0016_01", SpecialReel = "Sr_0016_01";

    /// <summary>
    /// With all three routes set, iOS takes Ios, and elsewhere GoesByCarrier decides between
    /// Carrier and Online.
    /// </summary>
    public static readonly Pack NewHand = new(ProductKind.NewHand, 18, "新手礼包", "_Pack_Starter")
    {
        PriceName = GiftPriceData.GreenHandGift,
        Online = new(13, () => ProductCollection.Product_NewHandGift),
        Carrier = new(10, () => ProductCollection.Product_NewHandGift_Danji),
        Ios = new(6, () => AppleProducts.Product_Tuhao),
    };

    /// <summary>
    /// Its price name is also that of SpecialRepairs, so a change in the server's list moves both.
    /// A full bag does not stop it.
    /// </summary>
    public static readonly Pack Experience = new(ProductKind.Experience, 3, "_Gift_Exprence", "_Pack_Starter")
    {
        PriceName = GiftPriceData.ExpEGift,
        ShowsOldPrice = false,
        NeedsRoom = false,
        Online = new(10, () => ProductCollection.Product_Gift_Experience),
        Carrier = new(7, () => ProductCollection.Product_ExperienceGift_Danji),
        Ios = new(8, () => AppleProducts.Product_Gift_Experience),
    };

    /// <summary>
    /// Without an Ios route IsOffered refuses it on iOS. It costs the fixed 15, and the old price,
    /// from its table row, shows only if it is higher.
    /// </summary>
    public static readonly Pack Cheap = new(ProductKind.Cheap, 15, "超值礼包", "_Pack_Cheap")
    {
        FixedPrice = 15,
        NeedsRoom = false,
        PrefersCarrier = true,
        Online = new(9, () => ProductCollection.Product_Cheap_Gift),
        Carrier = new(6, () => ProductCollection.Product_Cheap_Danji_Gift),
    };

    /// <summary>
    /// Carrier is the only route, so PackPopup.Route falls through to it whatever GoesByCarrier
    /// says.
    /// </summary>
    public static readonly Pack Union = new(ProductKind.Union, 2, "VIP尊享", "_Pack_Union")
    {
        FixedPrice = 10,
        NeedsRoom = false,
        CountsAttempts = false,
        Carrier = new(100, () => ProductCollection.Product_Jewel_Union_Danji),
    };

    public static readonly Pack SpecialRepairs = new(ProductKind.Repair, 22, "特殊修理", "_Pack_Repair")
    {
        PriceName = GiftPriceData.ExpEGift,
        ShowsOldPrice = false,
        NeedsRoom = false,
        Online = new(12, () => ProductCollection.Product_Gift_SpecialRepairs),
        Carrier = new(9, () => ProductCollection.Product_SpecialRepairsGift_Danji),
    };

    /// <summary>
    /// The lucky pack of the lowest band, for money. On iOS it is the one pack whose attempts
    /// BuyForMoney reports.
    /// </summary>
    public static readonly Pack ViruZizo = new(ProductKind.ViruZizo, 33, "_Gift_ViruZizo", "_Pack_Lucky")
    {
        PriceName = GiftPriceData.ViruZizoGift,
        ByIosTable = true,
        Online = new(11, () => ProductCollection.Product_Gift_ViruZizo),
        Carrier = new(8, () => ProductCollection.Product_ViruZizoGift_Danji),
        Ios = new(9, () => AppleProducts.Product_Gift_ViruZizo),
    };

    /// <summary>
    /// A pack for jewels has no routes, so PackPopup.Route is null for it and MakeOrder would
    /// throw; its way is BuyForJewels. IsOffered lets it through without asking for a store.
    /// </summary>
    public static readonly Pack ViruZizoTwo = new(ProductKind.ViruZizoTwo, 34, "_Gift_ViruZizoTwo", "_Pack_Captain")
    {
        PriceName = GiftPriceData.ViruZizoGiftTwo,
        ForJewels = true,
    };

    /// <summary>
    /// Having no carrier route, it never counts as lacking a carrier code, and outside iOS it is
    /// ordered online. Its online index equals that of ViruZizo; the product id tells the two
    /// orders apart.
    /// </summary>
    public static readonly Pack Festival = new(ProductKind.Festival, 35, "夏日礼包", "_Pack_Summer")
    {
        PriceName = "duanWuGift",
        CountsAttempts = false,
        ByIosTable = true,
        Online = new(11, () => ProductCollection.Product_Gift_DuanWu),
        Ios = new(11, () => AppleProducts.Product_Gift_DuanWu),
    };

    /// <summary>
    /// NeedsRoom keeps its default of true, so a full bag stops this one, unlike the other packs
    /// with a fixed price.
    /// </summary>
    public static readonly Pack Tyrant = new(ProductKind.Super, 60, "_Gift_SuperBig", "_Pack_Grand")
    {
        FixedPrice = 18,
        ShowsOldPrice = false,
        ByIosTable = true,
        Online = new(6, () => ProductCollection.Product_Tuhao),
        Carrier = new(3, () => ProductCollection.Product_Tuhao_Danji),
        Ios = new(6, () => AppleProducts.Product_ChaoJi),
    };

    /// <summary>
    /// The only one of the three after-failure packs that is paid with money. The pair of prices
    /// counts on iOS alone, 298 as the old and 30 as the new; other builds ask the server's list.
    /// </summary>
    public static readonly Pack Failed1 = new(ProductKind.Failure1, 29, "_FailChest_ProductTitle1", "_Pack_Comeback")
    {
        PriceName = GiftPriceData.FailedGift,
        AppStorePrices = (298, 30),
        PrefersCarrier = true,
        Online = new(8, () => ProductCollection.Product_Jewel_Shibai1),
        Carrier = new(5, () => ProductCollection.Product_Jewel_Danji_Shibai),
        Ios = new(7, () => AppleProducts.Product_Jewel_Shibai1),
    };

    /// <summary>
    /// It names neither a list price nor a fixed one, so Price is 0 here, while OldPrice comes from
    /// the table row. A pop-up can show and charge other figures by overriding Prices.
    /// </summary>
    public static readonly Pack Failed16 = new(ProductKind.Failure16, 16, "_FailChest_ProductTitle2", "_Pack_Comeback")
    {
        ForJewels = true,
        PrefersCarrier = true,
    };

    /// <summary>
    /// Takes over ForJewels and PrefersCarrier, so a change to Failed16 reaches it too. It has to
    /// stand below Failed16: static fields are set in the order of the text, and above it the copy
    /// would be made from null.
    /// </summary>
    public static readonly Pack Failed31 = Failed16 with { Kind = ProductKind.Failure31, Row = 31, Title = "_FailChest_ProductTitle3" };

    /// <summary>The after-failure pack of the player's level.</summary>
    public static Pack Failed => LevelBand.Pick(Failed1, Failed16, Failed31);

    /// <summary>The lucky pack of the player's level; there is none for the highest.</summary>
    public static Pack? Lucky => LevelBand.Pick<Pack?>(ViruZizo, ViruZizoTwo, null);
}
