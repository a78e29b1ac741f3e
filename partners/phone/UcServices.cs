/*
 * Serves the signing store's three calls: a token gives the account, an order and amount give a
 * signature, and an order gives its paid state. Fill has to put the signing word into the edition
 * before Params is read. Stores compares the game's signature with SignatureOf and refuses the
 * payment if they differ.
 */
using System.Security.Cryptography;
using System.Text;

namespace Partner;

/// <summary>The servers of the store that signs its orders: whose token it is, the signature, and whether an order was paid.</summary>
public sealed class UcServices : Party
{
    public const string Account = "uc-account-7";
    const string Key = "uc", Set = "Android/Channels/Android_Uc";

    Dictionary<string, string> Params => Partners.Edition.@params[Set];

    protected internal override Edition Fill(Edition edition) => Partners.WithParams(edition, Set,
        ("sidurl", Partners.AddressOf(Key) + "/account"), ("signurl", Partners.AddressOf(Key) + "/sign"), ("orderUrl", Partners.AddressOf(Key) + "/state"),
        ("attach", "lake&boat"), ("sign", Partners.FreshWord()));

    /// <summary>What the phone compares with the signature that the game brings.</summary>
    public string SignatureOf(string order, string yuan) =>
        Convert.ToHexStringLower(MD5.HashData(Encoding.UTF8.GetBytes($"{Account}|{order}|{yuan}|{Params["sign"]}")));

    protected internal override void Open()
    {
        Partners.OnWeb(Key, "account", call => call.Refuses || call.Query["sid"] != Stores.Token ? "{}" : $$"""{"accountId":"{{Account}}"}""");
        Partners.OnWeb(Key, "sign", call =>
        {
            var asked = call.Query;
            // The attach text holds an "&" that must arrive as %26; bare, it would split off a
            // further key, "boat", and fail here.
            Require(asked.Keys.SequenceEqual(["callbackInfo", "amount", "signType", "cpOrderId", "accountId"]));
            Require(asked["callbackInfo"] == Params["attach"] && asked["signType"] == "MD5" && asked["accountId"] == Account);
            // The amount is signed as the text that came. Stores formats the price with two
            // decimals, so a signature asked for "6" would not match its "6.00".
            return call.Refuses ? new WebReply([], 403) : SignatureOf(asked["cpOrderId"], asked["amount"]);
        });
        Partners.OnWeb(Key, "state", call =>
        {
            string order = SignedCall.Content(call, Params["sign"], "orderid")["orderid"];
            return $$"""{"resultCode":{{(!call.Refuses && Partners.Party<OrderBook>().IsPaid(order) ? 1 : 0)}}}""";
        });
    }
}
