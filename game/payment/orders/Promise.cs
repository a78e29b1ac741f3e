/// <summary>
/// What the buyer of a pack is to have, however late his payment is confirmed: by then he may have risen a level,
/// or the server have ended the sale.
/// </summary>
public sealed class Promise
{
    public int level;
    /// <summary>The lines of a pack of the server's gift store, which stand nowhere else.</summary>
    public List<RewardItem> goods = [];
    /// <summary>The price in fen and the jewels that were shown. Only the iOS store needs them here: elsewhere the order knows both.</summary>
    public int price, jewels;

    /// <summary>For who pays now.</summary>
    public static Promise Of(string productId, float yuan = 0, int jewels = 0) => new()
    {
        level = Player.m_nLevel,
        price = (int)MathF.Round(yuan * ProductCollection.FenInAYuan),
        jewels = jewels,
        goods = ProductCollection.ServerGift(ProductCollection.WithoutPrefix(productId))?.ListPropReward ?? [],
    };
}
