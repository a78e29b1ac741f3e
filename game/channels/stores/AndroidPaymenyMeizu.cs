using System.Security.Cryptography;
using System.Text;
using static AndroidPluginSdk;
using static OrderForms;

/// <summary>The older store whose orders the game signs itself.</summary>
public sealed class AndroidPaymenyMeizu() : AndroidPayment("MZPayment", "login", KeepsState("pay"))
{
    const int AppId = 3670147;

    /// <summary>Set when the payment server has confirmed the login.</summary>
    public static string MeiZuUid = "";

    public void Login_(Answer? done) => Invoke(Await("login", done));
    public void Pay_(PayAttr o, Answer? done) => Order("pay", o, done, () => Signed(o));
    public void Exit_() => Invoke("exit");
    public void ShowBannerAd() => Send("showBannerAd");
    public void ShowIntertitialAd() => Send("showInterstitialAd");

    // The payer hears only of a success.
    protected override void OnReply(string method, int state, string message)
    {
        if (method != "pay" || state == 0)
            base.OnReply(method, state, message);
    }

    static int ConvertDateTimeInt(DateTime local) => (int)new DateTimeOffset(local).ToUnixTimeSeconds();

    static string MD5Encrypt(string text) => Convert.ToHexStringLower(MD5.HashData(Encoding.UTF8.GetBytes(text)));

    static object[] Signed(PayAttr o)
    {
        string secret = Edition.Current.keys.meizuSecret, price = Price(o.YuanText, beta: Cent);
        if (secret == "")
            throw new InvalidOperationException("The edition has no secret for this store.");
        (string Key, object Value)[] order =
        [
            ("app_id", AppId), ("buy_amount", o.amount), ("cp_order_id", o.strOrderId), ("create_time", ConvertDateTimeInt(Clock.Now)), ("pay_type", 0),
            ("product_body", o.productDescription), ("product_id", o.strProductId), ("product_per_price", price), ("product_unit", Unit),
            ("product_subject", o.Subject), ("total_price", price), ("uid", MeiZuUid), ("user_info", "AAAA"),
        ];
        string sorted = string.Join('&', order.OrderBy(member => member.Key, StringComparer.Ordinal).Select(member => $"{member.Key}={member.Value}"));
        return Members([.. order, ("sign", MD5Encrypt($"{sorted}:{secret}")), ("sign_type", "md5")]);
    }
}
