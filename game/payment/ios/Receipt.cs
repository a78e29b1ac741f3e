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

    /// <summary>The player has been told, in this run, that it takes longer.</summary>
    [JsonIgnore]
    public bool isTold;

    /// <summary>It was to be sent before, and no answer has settled it.</summary>
    [JsonIgnore]
    public bool IsKept => Kept.Exists(other => other.data == data);

    static List<Receipt> Kept => Ledger.Open.receipts;

    /// <summary>What it is listed as among the delivered orders.</summary>
    string Mark => Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(data)));

    /// <summary>Of rows that share a store id the last counts. A gift that was bought by its own id stays what it is.</summary>
    public static string ProductOf(string storeProductId) =>
        GameData._dicBillingPointData_Ios.LastOrDefault(row => row.Value._productId_ios == storeProductId).Key
        ?? (GameData._dicBillingPointData_Ios.ContainsKey(storeProductId) ? storeProductId : "");

    /// <summary>The one that is kept, or else a new one.</summary>
    public static Receipt Of(string data, string storeProductId, bool inTransaction) =>
        Kept.Find(other => other.data == data) ?? new() { data = data, storeProductId = storeProductId, inTransaction = inTransaction };

    /// <summary>Before it is sent.</summary>
    /// <inheritdoc cref="Ledger.Save"/>
    public bool Keep()
    {
        if (price == 0)
        {
            string product = ProductOf(storeProductId);
            var promise = Ledger.Open.promises.GetValueOrDefault(product) ?? ListPromise(product);
            Ledger.Open.promises.TryAdd(Mark, promise);
            (price, addCash) = (promise.price, promise.jewels);
        }
        if (!IsKept)
            Kept.Add(this);
        return Ledger.Save();
    }

    /// <summary>The server has accepted it, now or at an attempt whose answer was lost. Of two attempts side by side, the "seen before" may have come first.</summary>
    /// <returns>Its goods are on the disk.</returns>
    public bool SendTheGoods() => Ledger.AsOne(() =>
    {
        var order = new HttpOrderInfo { orderId = Mark, price = price, productId = ProductOf(storeProductId), addCash = addCash };
        if (Ledger.IsDelivered(Mark) || FaHuoXiTong.Instance.DeliverMarked(order, isBuDan: false))
            Drop();
    }) && Ledger.IsDelivered(Mark);

    /// <summary>For what was not bought by a tap in this game, or by one of an older release: what the shop shows now.</summary>
    static Promise ListPromise(string productId)
    {
        if (AppleProducts.CheckProductId(productId))
        {
            var offer = JewelOffers.Of(ProductCollection.RowOf(productId));
            return Promise.Of(productId, offer.Price, offer.Jewels);
        }
        Pack[] packs = [Packs.NewHand, Packs.Experience, Packs.ViruZizo, Packs.Festival, Packs.Tyrant, Packs.Failed1];
        return Promise.Of(productId, packs.FirstOrDefault(pack => pack.Ios!.Product() == productId)?.Price ?? 0);
    }

    /// <inheritdoc cref="Ledger.Save"/>
    public bool Drop()
    {
        Kept.RemoveAll(other => other.data == data);
        Ledger.Open.promises.Remove(Mark);
        return Ledger.Save();
    }
}
