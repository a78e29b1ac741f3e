using static ProductCollection;

// What the first analytics services called the packs. Their figures are the services', not the shop's.
public sealed partial class FaHuoXiTong
{
    /// <summary>Three at a time: online, by SMS, and both together. The last pair has no total.</summary>
    static readonly string[] strs_ =
    [
        "土豪大礼包(网络)", "土豪大礼包(短信)", "土豪大礼包(总)",
        "6元钻石包(网络)", "6元钻石包(短信)", "6元钻石包(总)",
        "30元钻石包(网络)", "30元钻石包(短信)", "30元钻石包(总)",
        "29元钻石包(网络)", "29元钻石包(短信)",
    ];

    static readonly (string Pack, string Event)[] arrivals =
    [
        ("土豪大礼包(网络)", "土豪大礼包_网络购买到账_网络"), ("土豪大礼包(短信)", "土豪大礼包_网络购买到账_短信"), ("土豪大礼包(总)", "土豪大礼包_总购买到帐次数"),
        ("6元钻石包(网络)", "钻石_购买6元到账_网络"), ("6元钻石包(短信)", "钻石_购买6元到账_短信"), ("6元钻石包(总)", "钻石_购买6元到账总次数"),
        ("30元钻石包(网络)", "钻石_购买30元到账_网络"), ("30元钻石包(短信)", "钻石_购买30元到账_短信"), ("30元钻石包(总)", "钻石_购买30元到账总次数"),
        ("15元钻石包(短信)", "钻石_购买15元到账_短信"), ("60元钻石包(网络)", "钻石_购买60元到账_网络"), ("128元钻石包(网络)", "钻石_购买128元到账_网络"),
        ("328元钻石包(网络)", "钻石_购买328元到账_网络"), ("558元钻石包(网络)", "钻石_购买558元到账_网络"),
        ("钻石礼包(网络)", "钻石_钻石礼包_网络"), ("钻石礼包(短信)", "钻石_钻石礼包到账_短信"),
        ("失败礼包(网络)", "钻石_失败礼包_网络"), ("失败礼包(短信)", "钻石_失败礼包到账_短信"),
    ];

    /// <summary>From one service's name for the arrival of a pack to the other's.</summary>
    public readonly Dictionary<string, string> dic_DataeyeVSUmeng = [];

    static (string Id, string Name)[] ProductNames =>
    [
        (Product_Tuhao, "超级大礼包(网络)|6|60"), (Product_Tuhao_Danji, "超级大礼包(短信)|6|60"),
        (Product_NewHandGift, "新手礼包(网络)|6|60"), (Product_NewHandGift_Danji, "新手礼包(短信)|6|60"),
        (Product_Jewel_2, "6元钻石包(网络)|6|60"), (Product_Jewel_Danji_0, "6元钻石包(短信)|6|60"),
        (Product_Jewel_Danji_1, "15元钻石包(短信)|15|155"),
        (Product_Jewel_0, "30元钻石包(网络)|30|315"), (Product_Jewel_Danji_2, "30元钻石包(短信)|30|315"),
        (Product_Jewel_3, "60元钻石包(网络)|60|780"), (Product_Jewel_1, "128元钻石包(网络)|128|1800"),
        (Product_Jewel_4, "328元钻石包(网络)|328|4900"), (Product_Jewel_5, "558元钻石包(网络)|558|10000"),
        (Product_Jewel_6, "钻石礼包(网络)|29|700"),
    ];

    /// <summary>"name|yuan|jewels".</summary>
    public static string GetProductName(string productId) => ProductNames.FirstOrDefault(product => product.Id == productId).Name ?? "钻石礼包(短信)|29|700";

    /// <summary>The pack's name, and behind an "&amp;" that of its total where it has one.</summary>
    public static string CalTotalNum(string name) =>
        strs_.Chunk(3).FirstOrDefault(group => group.Take(2).Contains(name)) is [_, _, var total] ? $"{name}&{total}" : name;

    public void TransformDToU()
    {
        if (dic_DataeyeVSUmeng.Count == 0)
            foreach (var (pack, second) in arrivals)
                dic_DataeyeVSUmeng[$"购买-{pack}-到帐"] = second;
    }
}
