/// <summary>The gift store's packs, as the server has last named them.</summary>
public sealed class NetConfig : SingletonClass<NetConfig>
{
    public List<StoreGiftInfo> ListGiftStoreInfo { get; set; } = [];

    public Dictionary<string, StoreGiftInfo> DicGiftStoreInfo => ParseDicGift(ListGiftStoreInfo);

    /// <summary>Of two packs with one id, the first counts.</summary>
    public static Dictionary<string, StoreGiftInfo> ParseDicGift(List<StoreGiftInfo>? listGift) =>
        (listGift ?? []).DistinctBy(pack => pack.ProductId).ToDictionary(pack => pack.ProductId);
}
