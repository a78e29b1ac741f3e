using static ProductKind;

/// <summary>The product ids of the iOS build. In every other they stay empty.</summary>
public static class AppleProducts
{
    public static string Product_Jewel_0 = "", Product_Jewel_1 = "", Product_Jewel_2 = "", Product_Jewel_3 = "", Product_Jewel_4 = "",
        Product_Jewel_5 = "", Product_Jewel_Shibai1 = "", Product_Jewel_Shibai16 = "", Product_Jewel_Shibai31 = "",
        Product_Gift_ViruZizo = "", Product_ChaoJi = "", Product_Gift_DuanWu = "", Product_Gift_Experience = "";
    /// <summary>The beginner's pack; the super pack is Product_ChaoJi.</summary>
    public static string Product_Tuhao = "";

    static readonly string[] gifts =
    [
        "gift_failed_1_ios", "gift_failed_16_ios", "gift_failed_31_ios", "gift_Viruzizo_ios", "gift_super_ios", "gift_DuanWu_ios",
        "gift_Experience_ios", "gift_NewHandGift_ios",
    ];

    /// <summary>The jewel packs of the table, then the gifts.</summary>
    public static List<string> Ids => [.. GameData.GetPayDataIos().Values.Select(row => row.m_strId), .. gifts];

    /// <summary>By the index of their rows.</summary>
    public static string[] JewelIds => [Product_Jewel_0, Product_Jewel_1, Product_Jewel_2, Product_Jewel_3, Product_Jewel_4, Product_Jewel_5];

    public static (ProductKind Kind, string[] Ids)[] Kinds =>
    [
        (NewHand, [Product_Tuhao]), (Super, [Product_ChaoJi]), (Experience, [Product_Gift_Experience]), (ViruZizo, [Product_Gift_ViruZizo]),
        (Festival, [Product_Gift_DuanWu]), (Failure1, [Product_Jewel_Shibai1]), (Failure16, [Product_Jewel_Shibai16]),
        (Failure31, [Product_Jewel_Shibai31]), (Jewels, JewelIds),
    ];

    public static void InitAppleProducts(List<string> ids)
    {
        (Product_Jewel_0, Product_Jewel_1, Product_Jewel_2) = (ids[0], ids[1], ids[2]);
        (Product_Jewel_3, Product_Jewel_4, Product_Jewel_5) = (ids[3], ids[4], ids[5]);
        (Product_Jewel_Shibai1, Product_Jewel_Shibai16, Product_Jewel_Shibai31) = (ids[6], ids[7], ids[8]);
        (Product_Gift_ViruZizo, Product_ChaoJi, Product_Gift_DuanWu) = (ids[9], ids[10], ids[11]);
        (Product_Gift_Experience, Product_Tuhao) = (ids[12], ids[13]);
    }

    /// <summary>Whether it is a plain jewel pack.</summary>
    public static bool CheckProductId(string productId) => productId != "" && JewelIds.Contains(productId);
}
