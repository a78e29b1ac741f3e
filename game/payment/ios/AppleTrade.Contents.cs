using static AllJewelSign;

// What the products hold in the iOS build.
public sealed partial class AppleTrade
{
    // The first-purchase marks, by the index of a row: online and iOS rows, carrier rows, and the two earlier ways to count iOS rows.
    static readonly AllJewelSign[] rowSigns = [DoubleSign_30_NET, DoubleSign_128, DoubleSign_6_NET, DoubleSign_60, DoubleSign_328, DoubleSign_558];
    static readonly AllJewelSign[] carrierSigns = [DoubleSign_6_Danji, DoubleSign_15_Danji, DoubleSign_30_Danji];
    static readonly AllJewelSign[] typeSigns = [DoubleSign_30_Ios, DoubleSign_128_Ios, DoubleSign_6_Ios, DoubleSign_60_Ios, DoubleSign_328_Ios, DoubleSign_648_Ios];
    static readonly AllJewelSign[] risingSigns = [DoubleSign_6_Ios, DoubleSign_30_Ios, DoubleSign_60_Ios, DoubleSign_128_Ios, DoubleSign_328_Ios, DoubleSign_648_Ios];

    static int Level => Player.m_nLevel;

    /// <inheritdoc cref="ProductCollection.ParsePaymentInfo"/>
    public static void ParsePaymentInfo_Ios(string productId, Promise promise, out List<exchangeitem> exchanges, out List<RewardItem> rewards)
    {
        if (ProductCollection.KindOf(productId) != ProductKind.Jewels)
        {
            (exchanges, rewards) = ([], ProductCollection.GiftLines(productId, promise));
            return;
        }
        var row = ProductCollection.RowOf(productId);
        (exchanges, rewards) = JewelLines(row, GameData.GetPayDataDanji().ContainsValue(row) ? carrierSigns : rowSigns);
    }

    /// <summary>The jewels of a pack with the server's bonus for its first purchase, which that uses up.</summary>
    public static int GetAddCount(PayData row, AllJewelSign sign)
    {
        if (OpenBonus(row) is not { } bonus)
            return row.m_iJewel;
        UserInfo._LoadDoublePay(sign, false, true);
        // The sign need not be the one that is kept under this pack's own id.
        EndBonus(row.m_strId);
        return row.m_iJewel + bonus;
    }

    public static void EndBonus(string productId) => Preferences.Set(productId, 2);

    /// <summary>Null where the server gives none, or it has been had.</summary>
    public static int? OpenBonus(PayData row) => Preferences.GetInt(row.m_strId) == 1
        && User.m_ListPayAc.Find(entry => entry.name == row.m_strId) is { } entry ? Math.Clamp(entry.addCount, 0, int.MaxValue - row.m_iJewel) : null;

    /// <summary>The contents of the first releases, by their numbering.</summary>
    public static void ParsePaymentInfo(IosPayType type, out List<exchangeitem> exchanges, out List<RewardItem> rewards) => (exchanges, rewards) = type switch
    {
        IosPayType.ChaoJi_6 => ([], Recipes.EarlySuper()),
        IosPayType.Tuhao_30 => ([], Recipes.Of(ProductKind.Failure1, Level)),
        IosPayType.TiYanGift => ([], Recipes.Of(ProductKind.Experience, Level)),
        IosPayType.ViruZizoGift => ([], ProductCollection.Evolved(Recipes.Of(ProductKind.ViruZizo, level: 1))),
        _ => JewelLines(GameData.GetPayDataIos()[(int)type], typeSigns),
    };

    /// <summary>The contents of the releases after those. All but the rod-and-reel pack end in a line of jewels, if only of none.</summary>
    public static void ParsePaymentInfo_2(string productId, out List<exchangeitem> exchanges, out List<RewardItem> rewards)
    {
        var kind = ProductCollection.KindOf(productId);
        if (kind == ProductKind.ViruZizo)
        {
            ParsePaymentInfo(IosPayType.ViruZizoGift, out exchanges, out rewards);
            return;
        }
        (exchanges, rewards) = AppleProducts.CheckProductId(productId) ? JewelLines(ProductCollection.RowOf(productId), risingSigns) : ProductCollection.JewelLines(0);
        rewards.InsertRange(0, Recipes.Of(kind switch
        {
            ProductKind.Super => ProductKind.Super,
            ProductKind.NewHand => ProductKind.Failure1,
            ProductKind.Failure1 => ProductKind.Experience,
            _ => ProductKind.None,
        }, Level));
    }

    /// <summary>The jewel id of a product of the first releases. Their beginner's pack passes too, without an id.</summary>
    public static bool CheckProductId(IosPayType type, out string productId)
    {
        productId = AppleProducts.JewelIds.ElementAtOrDefault((int)type) ?? "";
        return type <= IosPayType.ChaoJi_6;
    }

    static (List<exchangeitem>, List<RewardItem>) JewelLines(PayData row, AllJewelSign[] signs)
    {
        var sign = signs[row.m_iIdx];
        int count = GetAddCount(row, sign);
        // This pack closes its mark with or without a bonus.
        if (sign is DoubleSign_60 or DoubleSign_60_Ios)
            UserInfo._LoadDoublePay(sign, false, true);
        return ProductCollection.JewelLines(count);
    }
}
