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
        if (IsKept)
            return true;
        Kept.Add(this);
        Ledger.Save();
        return false;
    }

    /// <summary>The server has accepted it, now or at an attempt whose answer was lost. Of two attempts side by side, the "seen before" may have come first.</summary>
    /// <returns>Its goods are on the disk.</returns>
    public bool Deliver() => Ledger.AsOne(() =>
    {
        if (!Ledger.IsDelivered(Mark))
        {
            HttpPaymentCtrl.bFahuoSuccess = false;
            PreStart.GoCoroutine(FaHuoXiTong.Instance.GivePayResult_Ios(ProductOf(storeProductId)));
            if (!HttpPaymentCtrl.bFahuoSuccess)
                return;
            Ledger.MarkDelivered(Mark);
        }
        Drop();
    }) && Ledger.IsDelivered(Mark);

    /// <inheritdoc cref="Ledger.Save"/>
    public bool Drop()
    {
        Kept.RemoveAll(other => other.data == data);
        return Ledger.Save();
    }
}
