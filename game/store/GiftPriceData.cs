/// <summary>Prices and chances that the server's price list may override, each with its built-in value.</summary>
public static class GiftPriceData
{
    public const string DPC_Lv1 = "dpcLv1", DPC_Lv2 = "dpcLv2", DPC_Lv3 = "dpcLv3";
    public const string ACTDPC_Lv1 = "actdpcLv1", ACTDPC_Lv2 = "actdpcLv2", ACTDPC_Lv3 = "actdpcLv3", ACTGOLDADD = "actgold_add";
    public const string FailGiftCoupon_100 = "failgiftcoupon_100", FailGiftCoupon_200 = "failgiftcoupon_200";
    public const string SpecialRepairsTime = "SpecialRepairsTime", ViruZizoGift = "ViruZizoGift", ViruZizoGiftTwo = "ViruZizoGiftTwo";
    public const string GreenHandGift = "GreenHandGift", FailedGift = "FaildGift", ExpEGift = "ExpeGift";

    static readonly Dictionary<string, int> GiftRows = new()
    {
        [ViruZizoGift] = 33,
        [ViruZizoGiftTwo] = 34,
        [GreenHandGift] = 60,
        [FailedGift] = 29,
        [ExpEGift] = 3,
        [SpecialRepairsTime] = 22,
        ["duanWuGift"] = 35,
    };

    // Percent of landed fish that drop a chest coupon, by level band; then the same at Christmas.
    public static float DPCV1(string name) => Tuned(name, 3);
    public static float DPCV2(string name) => Tuned(name, 2);
    public static float DPCV3(string name) => Tuned(name, 1);
    public static int ACTDPCV1(string name) => TunedWhole(name, 3);
    public static int ACTDPCV2(string name) => TunedWhole(name, 2);
    public static int ACTDPCV3(string name) => TunedWhole(name, 1);

    /// <summary>Percent more gold for a fish at Christmas.</summary>
    public static int ACTGOLD_ADD(string name) => TunedWhole(name, 10);

    // Percent of failure gifts that come with the small and with the large coupon.
    public static int FGC100(string name) => TunedWhole(name, 30);
    public static int FGC200(string name) => TunedWhole(name, 5);

    /// <summary>How many special repairs a player may buy.</summary>
    public static int SPT(string name) => (int)MathF.Ceiling(Entry(name)?.price ?? 0);

    /// <summary>A pack's present or former price in yuan; 0 for one that no table knows.</summary>
    public static float GP(string? name, bool bOld)
    {
        if (BetaMode.SDKMode == eSDKMode.C_One && Entry(name) is { } entry)
            return bOld ? entry.oldPrice : entry.price;
        if (name == null || !GiftRows.TryGetValue(name, out int key) || GameData.GetGiftData(key) is not { } row)
            return 0;
        if (name == GreenHandGift && SinglePay.Instance.OnlinePayType == PayType_Online.qihoo)
            row = GameData.GetGiftData(Packs.NewHand.Row);
        return bOld ? row.Price : row.PriceRatio;
    }

    static UserInfo.ListGiftPrice? Entry(string? name) => User.m_ListGiftPrice.Find(entry => entry.name == name);

    static float Tuned(string name, float builtIn) => Math.Max(Entry(name)?.price ?? builtIn, 0);

    static int TunedWhole(string name, int builtIn) => (int)MathF.Ceiling(Tuned(name, builtIn));
}
