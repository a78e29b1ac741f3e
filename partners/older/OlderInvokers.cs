/*
 * Answers the login, payment, exit and ad calls of the older invoker stores out of one table. Open
 * registers each store's methods with Invokers, which finds the handler by its full name and
 * passes the parsed JSON arguments. A payment goes through TakePayment: an order that comes as one
 * object is checked and flattened, OlderOrder reads it by the store's letters and settles it, and
 * the state goes back through Invokers.Reply.
 */
using System.Security.Cryptography;
using System.Text;
using System.Text.Json;

namespace Partner;

/// <summary>The older stores that are invoker classes. A refusal is the state 1, a cancel -1; a payment's reply names its order.</summary>
public sealed class OlderInvokers : Party
{
    const string Ads = "ShowadOne ShowadTwo ShowadThree ShowadFour";
    const string Meizu = "MZPayment";

    /// <param name="Args">Of a payment, in the letters of <see cref="OlderOrder"/>.</param>
    /// <param name="Keys">Where they come as one object: its members, in order.</param>
    /// <param name="Others">Methods that do not reply.</param>
    sealed record Store(string Word, string Pay, string Args, string Keys = "", string Login = "", string Exit = "", string Others = "");

    /// <summary>
    /// Where a store has Keys, they run parallel to Args: UcPayment's fifth letter, y, belongs to
    /// its fifth key, price. Change both together, since their lengths must agree. A form without a
    /// price letter, such as kupaiPayment's "tot", settles at 0 fen.
    /// </summary>
    static readonly Store[] stores =
    [
        new("UcPayment", "sdk_Pay", "otttywt", "orderId title productId desc price amount payCode", Exit: "sdk_Exit", Others: "showBannerAd showInterstitialAd"),
        new("Anzhi", "doSdkPay", "otYtt", Login: "doSdkLogin", Exit: "doSdkQuit", Others: Ads),
        new("BaiDuPayment", "pay", "tytot", Exit: "exit"),
        new("HtcPayment", "pay", "fotttt", Login: "login", Exit: "exit"),
        new("HuaweiPayment", "pay", "yottttt", "amount requestId productName productDesc serviceCatalog userName productId", "login", "exit"),
        new("IqiyiPayment", "pay", "Yot"),
        new("JinliPayment", "sdk_Pay", "otywwt", "orderId productDescription price uid payType productId", Exit: "doQuit"),
        new("KuGouPayment", "", "", Exit: "exit"),
        new("kupaiPayment", "pay", "tot", Exit: "exit"),
        new("LenovoPayment", "pay", "ottyt", Exit: "exit", Others: "popWindow"),
        new("LtblPayment", "pay", "ottytt", Login: "login", Exit: "exit", Others: "submitZoneInfo"),
        new(Meizu, "pay", "wwowwtttttytttt", "app_id buy_amount cp_order_id create_time pay_type product_body product_id product_per_price " +
            "product_unit product_subject total_price uid user_info sign sign_type", "login", "exit", "showBannerAd showInterstitialAd"),
        new("MeiZu", "doSdkPay", "oytt", "orderId price productId productDesc"),
        new("MiPayment", "miPay wxPay", "ott", Login: "login", Others: Ads),
        new("MzwPayment", "pay", "otytt", Login: "login", Exit: "exit", Others: "exchangeGiftBag"),
        new("NineGamePayment", "pay", "ttot", Exit: "exit"),
        new("OppoPayment", "pay", "oFttt", Exit: "exit"),
        new("PywPayment", "pay", "yott", Login: "login", Exit: "exit"),
        new("QiHoo", "doSdkPay", "tottf", "userId orderId productDesc productId price", "doSdkLogin", "doSdkQuit", "uploadInfo"),
        new("SamsungPayment", "pay", "totty"),
        new("sisanjiujiuPayment", "pay", "yt", Exit: "exit"),
        new("VemuPayment", "pay", "totty"),
        new("VivoPayment", "Pay", "ttttyo", Others: "GameStart GameEnd " + Ads),
        new("YingYongBao", "doSdkPay", "odtt", "orderId price productId productDesc"),
        new("yiqisanPayment", "pay", "fottttt", Login: "login", Exit: "exit"),
    ];

    Invokers Layer => Partners.Party<Invokers>();

    protected internal override void Open()
    {
        foreach (var store in stores)
        {
            On(store.Pay, (call, args) => TakePayment(call, args, store));
            On(store.Login, (call, _) => Layer.Reply(call, call.Outcome(0, 1, -1), call.Outcome(Stores.Token, "", "")));
            // For QiHoo success is 2, and a refusal and a cancel are both 0, which elsewhere means
            // success.
            On(store.Exit, (call, _) => Layer.Reply(call, store.Word == "QiHoo" ? call.Outcome(2, 0, 0) : call.Outcome(0, 1, -1), "bye"));
            On(store.Others, (_, _) => null);

            // An empty entry splits into no methods, so nothing is registered for it, while "miPay
            // wxPay" gives two methods the same handler.
            void On(string methods, Func<PhoneCall, JsonElement[], string?> act)
            {
                foreach (string method in methods.Split(' ', StringSplitOptions.RemoveEmptyEntries))
                    Layer.On($"{store.Word}.{method}", act);
            }
        }
        // Kept out of Others because those send no reply, and a video has to report its outcome.
        Layer.On("UcPayment.showVideoAd", (call, _) => Layer.Reply(call, call.Outcome(0, 1, -1)));
    }

    /// <summary>
    /// A whole number becomes a long, which the letters w, F and Y accept. GetInt64 throws on a
    /// fraction, and a JSON null stays null, which fits no letter.
    /// </summary>
    static object? Plain(JsonElement value) => value.ValueKind == JsonValueKind.Number ? value.GetInt64() : value.GetString();

    /// <summary>
    /// With "Yot", the arguments [6, "a1", "x"] charge order a1 with 600 fen. The id is also the
    /// result for a waiting caller, whatever the state.
    /// </summary>
    string? TakePayment(PhoneCall call, JsonElement[] args, Store store)
    {
        if (store.Keys != "")
        {
            JsonProperty[] members = [.. args.Single().EnumerateObject()];
            // From here on the values count by position, so the names must match in order too.
            Require(string.Join(' ', members.Select(member => member.Name)) == store.Keys);
            if (store.Word == Meizu)
                CheckSignature(args[0]);
            args = [.. members.Select(member => member.Value)];
        }
        var order = OlderOrder.Read(Partners, [.. args.Select(Plain)], store.Args);
        return Layer.Reply(call, order.Settle(Partners, call), order.Id);
    }

    void CheckSignature(JsonElement order)
    {
        // Alphabetical, so product_subject comes before product_unit, unlike in Keys; sign and
        // sign_type are not part of the signed text.
        const string signed = "app_id buy_amount cp_order_id create_time pay_type product_body product_id product_per_price product_subject product_unit total_price uid user_info";
        string text = string.Join('&', signed.Split(' ').Select(key => $"{key}={order.GetProperty(key)}")) + ":" + Partners.Edition.keys.meizuSecret;
        Require(order.GetProperty("sign").GetString() == Convert.ToHexStringLower(MD5.HashData(Encoding.UTF8.GetBytes(text))));
        // The time is in seconds since 1970, UTC. A clock 1.9 seconds off in either direction
        // passes, 2 seconds does not.
        Require(Math.Abs((DateTime.UnixEpoch.AddSeconds(order.GetProperty("create_time").GetInt64()) - Now.ToUniversalTime()).TotalSeconds) < 2);
    }
}
