using System.Security.Cryptography;
using System.Text;
using System.Text.Json.Serialization;

/// <summary>
/// A receipt of the iOS store, kept in the ledger from before it is first sent until its goods are given or it is refused.
/// A server accepts each once, so when its yes gets lost, "seen before" is all that the next attempt hears.
/// </summary>
public class Receipt
{
    public string data = "", storeProductId = "";
    /// <summary>In fen; the store itself names none. 0 in the receipts of older saves.</summary>
    public int price;
    /// <summary>The jewels that the shop has shown; 0 for a gift and in the receipts of older saves.</summary>
    public int addCash;
    /// <summary>The store holds its transaction open and brings it up again by itself.</summary>
    public bool inTransaction;

    /// <summary>No answer has settled it.</summary>
    [JsonIgnore]
    public bool IsKept => Kept.Exists(other => other.data == data);

    static List<Receipt> Kept => Ledger.Open.receipts;

    /// <summary>What it is listed as among the delivered orders.</summary>
    string Mark => Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(data)));

    /// <summary>Of rows that share a store id the last counts. A gift that was bought by its own id stays what it is.</summary>
    public static string ProductOf(string storeProductId) =>
        GameData._dicBillingPointData_Ios.LastOrDefault(row => row.Value._productId_ios == storeProductId).Key
        ?? (GameData._dicBillingPointData_Ios.ContainsKey(storeProductId) ? storeProductId : "");

    /// <summary>Before it is sent.</summary>
    /// <returns>It has been sent before, and no answer has settled it.</returns>
    public bool Keep()
    {
        string product = ProductOf(storeProductId);
        var earlier = Kept.Find(other => other.data == data);
        price = earlier is { price: > 0 } ? earlier.price : (int)MathF.Round(PriceOf(product) * ProductCollection.FenInAYuan);
        addCash = earlier?.addCash ?? (AppleProducts.CheckProductId(product) ? JewelOffers.Of(ProductCollection.RowOf(product)).Jewels : 0);
        if (earlier != null)
            return true;
        Ledger.Open.promises[Mark] = Promise.Of(product);
        Kept.Add(this);
        Ledger.Save();
        return false;
    }

    /// <summary>The server has accepted it, now or at an attempt whose answer was lost. Of two attempts side by side, the "seen before" may have come first.</summary>
    /// <returns>Its goods are on the disk.</returns>
    public bool SendTheGoods() => Ledger.AsOne(() =>
    {
        var order = new HttpOrderInfo { orderId = Mark, price = price, productId = ProductOf(storeProductId), addCash = addCash };
        if (Ledger.IsDelivered(Mark) || FaHuoXiTong.Instance.DeliverMarked(order, isBuDan: false))
            Drop();
    }) && Ledger.IsDelivered(Mark);

    /// <summary>In yuan: what was asked in this run, or else the list price.</summary>
    static float PriceOf(string productId)
    {
        if (TPayMsg.TryRmb(productId) is > 0 and var asked)
            return asked;
        if (AppleProducts.CheckProductId(productId))
            return ProductCollection.RowOf(productId).m_iRMB;
        Pack[] packs = [Packs.NewHand, Packs.Experience, Packs.ViruZizo, Packs.Festival, Packs.Tyrant, Packs.Failed1];
        return packs.FirstOrDefault(pack => pack.Ios!.Product() == productId)?.Price ?? 0;
    }

    /// <inheritdoc cref="Ledger.Save"/>
    public bool Drop()
    {
        Kept.RemoveAll(other => other.data == data);
        Ledger.Open.promises.Remove(Mark);
        return Ledger.Save();
    }
}
