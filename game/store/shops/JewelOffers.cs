/// <summary>The jewel packs as the shops sell them: which row a tap buys, what it gives, and by which route it is paid.</summary>
public static class JewelOffers
{
    public static bool IsIos => BetaMode.SDKMode == eSDKMode.C_IOS;

    /// <summary>By index.</summary>
    public static Dictionary<int, PayData> Rows => IsIos ? GameData.GetPayDataIos() : GameData.GetPayDataOnline();

    /// <summary>What the shop shows, from the cheapest up: each pack as what a tap on it buys.</summary>
    public static List<JewelOffer> OnSale => [.. Rows.Values.Select(SoldFor).Distinct().Select(Of).OrderBy(offer => offer.Price)];

    /// <summary>A pack as it is sold now.</summary>
    public static JewelOffer Of(PayData pack) => IsIos
        ? new(pack, pack.m_iRMB, pack.m_iJewel + (AppleTrade.OpenBonus(pack) ?? 0))
        : new(pack, PromotionOf(pack)?.price ?? pack.m_iRMB, ProductCollection.GetAddCount(pack));

    /// <summary>The iOS store keeps its own prices, and there a promotion is a bonus on the first purchase.</summary>
    public static ListPayActive? PromotionOf(PayData pack) => IsIos ? null : ListPayActive.RunningFor(pack);

    public static void Buy(JewelOffer offer)
    {
        var pack = offer.Pack;
        if (pack.m_iIdx < 0)
        {
            Journal.Write("解析计费idx错误.", Severity.Error);
            ViewTiny_Common.InstantiateSimple("_PayError_Request");
        }
        // What the purse cannot hold would be paid for and lost.
        else if (offer.Jewels > int.MaxValue - LocalMsg.Jewel)
            ViewTiny_Common.InstantiateSimple("_PurseFull");
        else if (!IsIos)
            HttpPaymentCtrl.Instance.Pay(RequestFor(offer), "");
        else if (BuildManager.OnPlatform() == PlayPlatform.IOS)
            IOSSDK.Buy(RequestFor(offer));
    }

    /// <summary>Builds with a carrier sell the carrier's packs in place of some or all of the online ones.</summary>
    static PayData SoldFor(PayData row)
    {
        var routes = SinglePay.Instance;
        int? carrierRow = !routes.IsCanDanjiPay || routes.IsUc ? null : BetaMode.SDKMode switch
        {
            eSDKMode.A_MergeOnly3 or eSDKMode.A_Only4 => row.m_iIdx is 1 or 2 ? row.m_iIdx : 0,
            eSDKMode.A_MergeOne or eSDKMode.A_MergeAll or eSDKMode.A_MergeOnly4 when !User.SwitchSmsAndOnline() =>
                row.m_iIdx is 0 or 2 ? 2 - row.m_iIdx : null,
            _ => null,
        };
        return carrierRow is { } index ? GameData.GetPayDataDanji()[index] : row;
    }

    static TPayMsg RequestFor(JewelOffer offer) => new()
    {
        m_strProductId = offer.Pack.m_strId,
        m_nPayType = offer.Pack.m_iIdx,
        m_iBuyRMB = offer.Price,
        m_strProductDesc = ViewTiny_BuyJewel.GetProductDescription(offer.Pack.m_strId),
        m_nAddCash = offer.Jewels,
    };
}
