/// <summary>The catalogue of all that costs money: what a channel is told of a product, and what the player gets for it.</summary>
public static partial class ProductCollection
{
    /// <summary>Before the id, title and description of a beta build's orders.</summary>
    public const string BetaPrefix = "test_";
    public const int FenInAYuan = 100;

    public static PayAttr ParsePayAttr(TPayMsg request)
    {
        string prefix = BetaMode.IsBeta ? BetaPrefix : "";
        var order = new PayAttr
        {
            amount = 1,
            productTitle = prefix + "购买",
            strProductId = prefix + request.m_strProductId,
            productDescription = prefix + request.m_strProductDesc,
            index = request.m_nPayType,
            strGiftPayCode = GetPayCode(request),
            price = BetaMode.IsBeta ? 1 : (int)MathF.Round(request.m_iBuyRMB * FenInAYuan),
            m_nAddCash = request.m_nAddCash,
        };
        if (DebugSwitch.PayLog)
            order.LogIt();
        return order;
    }

    /// <summary>The id of a beta order as the catalogue knows it.</summary>
    public static string WithoutPrefix(string productId) => productId.StartsWith("test") ? productId[(productId.IndexOf('_') + 1)..] : productId;

    /// <summary>Empty where the channel finds the code by the billing index.</summary>
    public static string GetPayCode(TPayMsg request)
    {
        if (!StoreGiftInfo.IsPayCodeChannel())
            return "";
        if (!string.IsNullOrEmpty(request.m_strGiftPayCode))
            return request.m_strGiftPayCode;
        string id = request.m_strProductId;
        string[] codedGifts = [Product_Jewel_Shibai1, Product_Gift_Experience, Product_Gift_ViruZizo, Product_Gift_SpecialRepairs, Product_NewHandGift];
        var codes = JewelIds.Contains(id) ? User.m_ListPayAc.Where(entry => entry.name == id).Select(entry => entry.payCode)
            : codedGifts.Contains(id) ? User.m_ListGiftPrice.Where(entry => entry.productId == id).Select(entry => entry.payCode)
            : [];
        return codes.LastOrDefault(code => !string.IsNullOrEmpty(code), "");
    }

    /// <summary>Whether there is anything to give. Asked before money is taken, and again before an order counts as delivered.</summary>
    public static bool CanDeliver(string productId, Promise promise) =>
        KindOf(productId) is var kind && (kind == ProductKind.Jewels || Contents(kind, promise).Count > 0);

    /// <inheritdoc cref="CanDeliver(string, Promise)"/>
    public static bool CanDeliver(string productId) => CanDeliver(productId, Promise.Of(productId));

    /// <summary>What a gift pack holds for this player, to show it. It changes nothing.</summary>
    public static List<RewardItem> Contents(string productId) => Contents(KindOf(productId));

    /// <inheritdoc cref="Contents(string)"/>
    public static List<RewardItem> Contents(ProductKind kind) => Contents(kind, new Promise { level = Player.m_nLevel });

    static List<RewardItem> Contents(ProductKind kind, Promise promise) =>
        kind == ProductKind.Server ? promise.goods
        : BetaMode.SDKMode == eSDKMode.C_IOS ? Recipes.OnIos(kind, promise.level)
        : Recipes.Of(kind, promise.level);

    /// <summary>The goods of a product, once for each delivery: this also evolves tackle, uses up marks and counts the purchase.</summary>
    /// <param name="exchanges">What the pop-up of a jewel pack shows.</param>
    public static void ParsePaymentInfo(string productId, Promise promise, out List<exchangeitem> exchanges, out List<RewardItem> rewards)
    {
        var kind = KindOf(productId);
        (exchanges, rewards) = kind == ProductKind.Jewels ? JewelLines(GetAddCount(RowOf(productId))) : ([], GiftLines(productId, promise));
        if (kind == ProductKind.Jewels && productId == Product_Jewel_3)
            UserInfo._LoadDoublePay(AllJewelSign.DoubleSign_60, false, true);
    }

    public static (List<exchangeitem>, List<RewardItem>) JewelLines(int count) => ([new() { id = Recipes.JewelId, total = count }], [Recipes.Jewels(count)]);

    /// <inheritdoc cref="ParsePaymentInfo"/>
    public static List<RewardItem> GiftLines(string productId, Promise promise)
    {
        var kind = KindOf(productId);
        if (kind == ProductKind.Server)
            CountServerGift(productId);
        var lines = Contents(kind, promise);
        return Recipes.Evolves(kind, promise.level) ? Evolved(lines) : lines;
    }

    /// <summary>Without the rod and the reel into which the player's special ones have now been turned.</summary>
    public static List<RewardItem> Evolved(List<RewardItem> lines)
    {
        if (lines is not [var rod, var reel, ..])
            return lines;
        if (StandardTrade.EvolutionEquip(PropType.PT_Rod, "Rod_0016_01", rod.m_strItemId, updateDurable: true))
            lines.Remove(rod);
        if (StandardTrade.EvolutionEquip(PropType.PT_Reel, "Sr_0016_01", reel.m_strItemId, updateDurable: true))
            lines.Remove(reel);
        return lines;
    }

    /// <summary>Null when the server does not list it now.</summary>
    public static StoreGiftInfo? ServerGift(string productId) => NetConfig.Instance.ListGiftStoreInfo.Find(gift => gift.ProductId == productId);

    static void CountServerGift(string productId)
    {
        var gift = ServerGift(productId);
        if (gift is { IsBuyCountLimit: not 0 })
            gift.BuyCount++;
        GoUtil.Evt(productId + (gift is { IsRMB: 0 } ? ":Buy:Jewel" : ":Buy:Money"), "1");
    }

    /// <summary>The row of a jewel pack. Where no carrier bills, two of its packs stand for their online twins.</summary>
    public static PayData RowOf(string productId)
    {
        if (AppleProducts.CheckProductId(productId))
            return GameData.GetPayDataIos()[Array.IndexOf(AppleProducts.JewelIds, productId)];
        int carrier = Array.IndexOf(CarrierJewelIds, productId);
        if (carrier < 0)
            return GameData.GetPayDataOnline()[Array.IndexOf(JewelIds, productId)];
        bool billed = SinglePay.Instance.IsCanDanjiPay || BetaMode.SDKMode != eSDKMode.C_One;
        return billed || carrier == 1 ? GameData.GetPayDataDanji()[carrier] : GameData.GetPayDataOnline()[2 - carrier];
    }

    /// <summary>The jewels of a pack at this moment.</summary>
    public static int GetAddCount(PayData row) => ListPayActive.RunningFor(row)?.addCount ?? row.m_iJewel;

    /// <summary>The jewels of a pack, doubled the first time; that uses its mark up.</summary>
    public static int SetFristPaySign(PayData row, AllJewelSign sign)
    {
        bool open = UserInfo._LoadDoublePay(sign, true, true);
        UserInfo._LoadDoublePay(sign, false, true);
        return row.m_iJewel * (open ? 2 : 1);
    }
}
