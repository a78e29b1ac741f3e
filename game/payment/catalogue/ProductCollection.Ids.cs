/*
 * Keeps the Android product ids in static fields and translates between an id and its kind.
 * CarrierIds and OnlineIds build the lists from the pay tables and the gift names, and InitDanji
 * and InitOnline spread lists of that same order over the fields by position. KindOf and IdOf then
 * search those fields through Kinds, together with the Apple groups. Table rows, gift names and
 * assignments therefore have to change together, or a product is taken for another.
 */
using static ProductKind;

// The ids of the Android builds. They are empty until the player has loaded, and stay so in an iOS build.
public static partial class ProductCollection
{
    /// <summary>In the id of every pack of the server's gift store.</summary>
    public const string Product_Net_Config = "NetConfig";

    /// <summary>
    /// The number in a name is no row index throughout: Product_Jewel_Danji_3 is the jewel gift,
    /// not a fourth row of the table.
    /// </summary>
    public static string Product_Jewel_Danji_0 = "", Product_Jewel_Danji_1 = "", Product_Jewel_Danji_2 = "", Product_Tuhao_Danji = "",
        Product_Jewel_Danji_3 = "", Product_Jewel_Danji_Shibai = "", Product_Cheap_Danji_Gift = "", Product_Jewel_Union_Danji = "",
        Product_ExperienceGift_Danji = "", Product_ViruZizoGift_Danji = "", Product_SpecialRepairsGift_Danji = "", Product_NewHandGift_Danji = "";

    /// <summary>
    /// Product_Jewel_6 is likewise the jewel gift, which is why JewelIds ends at Product_Jewel_5.
    /// </summary>
    public static string Product_Jewel_0 = "", Product_Jewel_1 = "", Product_Jewel_2 = "", Product_Jewel_3 = "", Product_Jewel_4 = "",
        Product_Jewel_5 = "", Product_Tuhao = "", Product_Jewel_6 = "", Product_Jewel_Shibai1 = "", Product_Jewel_Shibai16 = "",
        Product_Jewel_Shibai31 = "", Product_Cheap_Gift = "", Product_Gift_Experience = "", Product_Gift_ViruZizo = "",
        Product_Gift_SpecialRepairs = "", Product_NewHandGift = "", Product_Gift_ViruZizoTwo = "", Product_Gift_DuanWu = "";

    /// <summary>
    /// The order is fixed by InitDanji. After three jewel rows "gift_super_sms_15" has place 3 and
    /// "gift_NewHandGift_sms" place 11; an entry put in between shifts the billing index of those
    /// behind it.
    /// </summary>
    static readonly string[] carrierGifts =
    [
        "gift_super_sms_15", "gift_jewel_sms", "gift_failed_1_sms", "gift_cheap_sms", "gift_unionmonth_sms", "gift_Experience_sms",
        "gift_Viruzizo_sms", "gift_SpecialRepairs_sms", "gift_NewHandGift_sms",
    ];

    /// <summary>
    /// The order is fixed by InitOnline. After six jewel rows "gift_super_ol_15" has place 6 and
    /// "gift_DuanWu_ol" place 17.
    /// </summary>
    static readonly string[] onlineGifts =
    [
        "gift_super_ol_15", "gift_jewel_ol", "gift_failed_1_ol", "gift_failed_16_ol", "gift_failed_31_ol", "gift_cheap_ol",
        "gift_Experience_ol", "gift_Viruzizo_ol", "gift_SpecialRepairs_ol", "gift_NewHandGift_ol", "gift_ViruzizoTwo_ol", "gift_DuanWu_ol",
    ];

    /// <summary>The jewel packs of the table, then the gifts: a product's place is its billing index.</summary>
    public static List<string> CarrierIds => [.. GameData.GetPayDataDanji().Values.Select(row => row.m_strId), .. carrierGifts];

    /// <inheritdoc cref="CarrierIds"/>
    public static List<string> OnlineIds => [.. GameData.GetPayDataOnline().Values.Select(row => row.m_strId), .. onlineGifts];

    /// <summary>By the index of their rows.</summary>
    public static string[] JewelIds => [Product_Jewel_0, Product_Jewel_1, Product_Jewel_2, Product_Jewel_3, Product_Jewel_4, Product_Jewel_5];

    /// <summary>
    /// RowOf uses the place here as a row number, and where no carrier bills in a C_One build it
    /// mirrors it: pack 0 takes online row 2, pack 2 takes online row 0, and pack 1 keeps its
    /// carrier row.
    /// </summary>
    static string[] CarrierJewelIds => [Product_Jewel_Danji_0, Product_Jewel_Danji_1, Product_Jewel_Danji_2];

    /// <summary>
    /// Built anew at each reading, since a stored array would keep the empty ids from before the
    /// Init methods ran. Within a group the online id stands before the carrier's, so IdOf prefers
    /// it when both are filled. While fields are empty the Super group contains "", which is why
    /// KindOf turns an empty id away before it searches. An id in no group yields the default
    /// tuple, whose kind is None.
    /// </summary>
    static (ProductKind Kind, string[] Ids)[] Kinds =>
    [
        (Super, [Product_Tuhao, Product_Tuhao_Danji]),
        (NewHand, [Product_NewHandGift, Product_NewHandGift_Danji]),
        (Experience, [Product_Gift_Experience, Product_ExperienceGift_Danji]),
        (ViruZizo, [Product_Gift_ViruZizo, Product_ViruZizoGift_Danji]),
        (ViruZizoTwo, [Product_Gift_ViruZizoTwo]),
        (Festival, [Product_Gift_DuanWu]),
        (Repair, [Product_Gift_SpecialRepairs, Product_SpecialRepairsGift_Danji]),
        (Cheap, [Product_Cheap_Gift, Product_Cheap_Danji_Gift]),
        (JewelGift, [Product_Jewel_6, Product_Jewel_Danji_3]),
        (Union, [Product_Jewel_Union_Danji]),
        (Failure1, [Product_Jewel_Shibai1, Product_Jewel_Danji_Shibai]),
        (Failure16, [Product_Jewel_Shibai16]),
        (Failure31, [Product_Jewel_Shibai31]),
        (Jewels, [.. JewelIds, .. CarrierJewelIds]),
    ];

    /// <summary>
    /// Needs at least twelve ids: three jewel packs, then the nine of carrierGifts, so ids[4] is
    /// "gift_jewel_sms". A shorter list throws and leaves the fields of the earlier statements
    /// already set; surplus ids are ignored, so a fourth jewel row would silently shift every gift
    /// by one.
    /// </summary>
    public static void InitDanji(List<string> ids)
    {
        (Product_Jewel_Danji_0, Product_Jewel_Danji_1, Product_Jewel_Danji_2, Product_Tuhao_Danji) = (ids[0], ids[1], ids[2], ids[3]);
        (Product_Jewel_Danji_3, Product_Jewel_Danji_Shibai, Product_Cheap_Danji_Gift) = (ids[4], ids[5], ids[6]);
        (Product_Jewel_Union_Danji, Product_ExperienceGift_Danji, Product_ViruZizoGift_Danji) = (ids[7], ids[8], ids[9]);
        (Product_SpecialRepairsGift_Danji, Product_NewHandGift_Danji) = (ids[10], ids[11]);
    }

    /// <summary>
    /// Needs at least eighteen ids: six jewel packs, then the twelve of onlineGifts, so ids[11] is
    /// "gift_cheap_ol". Length and order matter as in InitDanji.
    /// </summary>
    public static void InitOnline(List<string> ids)
    {
        (Product_Jewel_0, Product_Jewel_1, Product_Jewel_2) = (ids[0], ids[1], ids[2]);
        (Product_Jewel_3, Product_Jewel_4, Product_Jewel_5) = (ids[3], ids[4], ids[5]);
        (Product_Tuhao, Product_Jewel_6) = (ids[6], ids[7]);
        (Product_Jewel_Shibai1, Product_Jewel_Shibai16, Product_Jewel_Shibai31) = (ids[8], ids[9], ids[10]);
        (Product_Cheap_Gift, Product_Gift_Experience, Product_Gift_ViruZizo) = (ids[11], ids[12], ids[13]);
        (Product_Gift_SpecialRepairs, Product_NewHandGift, Product_Gift_ViruZizoTwo, Product_Gift_DuanWu) = (ids[14], ids[15], ids[16], ids[17]);
    }

    /// <summary>Of an id of any build.</summary>
    public static ProductKind KindOf(string? productId) =>
        string.IsNullOrEmpty(productId) ? None
        : productId.Contains(Product_Net_Config) ? Server
        : Kinds.Concat(AppleProducts.Kinds).FirstOrDefault(group => group.Ids.Contains(productId)).Kind;

    /// <summary>The first id that this build has for a product; empty for none.</summary>
    public static string IdOf(ProductKind kind) =>
        Kinds.Concat(AppleProducts.Kinds).Where(group => group.Kind == kind).SelectMany(group => group.Ids).FirstOrDefault(id => id != "", "");

    /// <summary>Whether it is a plain jewel pack.</summary>
    public static bool CheckProductId(string productId) => productId != "" && JewelIds.Concat(CarrierJewelIds).Contains(productId);
}
