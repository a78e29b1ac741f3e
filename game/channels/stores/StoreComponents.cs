/*
 * Sends the stores' login, payment and quit requests to the phone's activity and brings the
 * answers back to whoever asked. Each class holds one static ActivityClient made from its own
 * type: the static methods pass it the callback, the phone's method name and the arguments in that
 * store's order. The phone later calls a private instance method by name, which hands the reply
 * text to the same client. Some logins also leave an id in a static field, and the last two stores
 * remember the order id themselves.
 */
using static ActivityClient;
using static AndroidPluginSdk;
using static FishTools;
using static OrderForms;

// The older stores that live in the phone's activity. A build has one of them on its boot node, where the phone calls the replies by name.

public sealed partial class OppoSDK : Component
{
    /// <summary>
    /// Static, so that the static requests and the replies to the component meet in one client: the
    /// callback given to doPay is there when Oppo_PayCallback runs.
    /// </summary>
    static readonly ActivityClient shop = new(typeof(OppoSDK));

    /// <summary>
    /// The arguments go to the phone by position, so their order and types belong to the store's
    /// method and cannot be rearranged to match the other stores.
    /// </summary>
    public static void doPay(PayAttr o, Answer? done) =>
        shop.Pay(done, "doPay", o.strOrderId, o.FenText, gameID, o.Goods, o.productDescription, Notify("/oppo/oppo.jsp"));
    public static void onExit(Answer? done) => shop.Quit(done, "onExit");

    /// <summary>
    /// Called by name from the phone, which is why it is private and seems to have no caller; its
    /// name must stay as the phone knows it.
    /// </summary>
    void Oppo_PayCallback(string msg) => shop.Paid(msg);
    void Oppo_QuitCallback(string msg) => shop.Left(msg);
}

public sealed partial class VivoSDK : Component
{
    /// <summary>
    /// The names listed as unguarded are the phone's methods, not those of this class: "exit" is
    /// what Quit sends. Whoever renames the one must rename the other.
    /// </summary>
    static readonly ActivityClient shop = new(typeof(VivoSDK)) { Unguarded = ["exit"] };
    public static string OpenId = "";

    public static void Login(Answer? done) => shop.Login(done, "login");
    public static void Pay(PayAttr o, Answer? done) =>
        shop.Pay(done, "pay", o.strOrderId, o.productDescription, o.Goods, o.FenText, Notify("/vivo/ybcl.jsp"), gameID);
    public static void Quit(Answer? done) => shop.Quit(done, "exit");

    /// <summary>
    /// The lambda gives the client a place to put the id from the reply, so OpenId changes through
    /// the login's answer and not when Login is called.
    /// </summary>
    void Vivo_LoginCallback(string msg) => shop.LoggedIn(msg, id => OpenId = id);
    void Vivo_PayCallback(string msg) => shop.Paid(msg);
    void Vivo_QuitCallback(string msg) => shop.Left(msg);
}

public sealed class UCSDK : Component
{
    static readonly ActivityClient shop = new(typeof(UCSDK));
    /// <summary>
    /// Kept here and not in the client, because the caller gives a plain Action that takes no
    /// result, where the client's Quit expects an Answer.
    /// </summary>
    static Action? exitCallback;

    public static void doPay(PayAttr o, Answer? done) => shop.Pay(done, "doPay", o.Goods, o.FenText, Notify("/uc/ybcl.jsp"), gameID, o.strOrderId);
    public static void exit(Action? done)
    {
        // Stored before the call, so that a quick reply finds it. A null replaces the former
        // callback too, and the reply then does nothing.
        exitCallback = done;
        shop.Call("exit");
    }

    void UC_PayCallback(string msg) => shop.Paid(msg);
    /// <summary>
    /// The reply's text is ignored: its arrival alone counts. The callback is not cleared, so a
    /// second reply would run it again.
    /// </summary>
    void UC_ExitCallback(string _) => exitCallback?.Invoke();
}

public sealed class MiSDK : Component
{
    static readonly ActivityClient shop = new(typeof(MiSDK));
    public static string Seession = "";

    public static void Login(Answer? done) => shop.Login(done, "miLogin");
    /// <summary>
    /// No price is sent, just the store's billing code. A product without billing data, or without
    /// a code for this store, sends an empty text in its place.
    /// </summary>
    public static void Pay(PayAttr o, Answer? done) => shop.Pay(done, "miUniPay", o.strOrderId, o.Billing?._mi ?? "", gameID);

    void Mi_LoginCallback(string msg) => shop.LoggedIn(msg, id => Seession = id);
    void Mi_PayCallback(string msg) => shop.Paid(msg);
}

public sealed class MzSDK : Component
{
    static readonly ActivityClient shop = new(typeof(MzSDK));
    public static string Mz_Uid = "";

    public static void Login(Answer? done) => shop.Login(done, "OnLogin");
    public static void doPay(PayAttr o, Answer? done) =>
        shop.Pay(done, "doPay", o.Goods, o.strProductId, o.FenText, Notify("/meizu/ybclOne.jsp"), gameID, o.strOrderId);
    // Here, to give no callback ends the one before.
    public static void exit(Answer? done) => shop.Quit(done ?? delegate { }, "exit");

    void Mz_LoginCallback(string msg) => shop.LoggedIn(msg, id => Mz_Uid = id);
    void Mz_PayCallback(string msg) => shop.Paid(msg);
    void Mz_ExitCallback(string msg) => shop.Left(msg);
}

public sealed class MzwSDK : Component
{
    static readonly ActivityClient shop = new(typeof(MzwSDK));
    /// <summary>Written by whoever has asked for the login.</summary>
    public static string MzwToken = "";

    public static void Login(Answer? done) => shop.Login(done, "login");
    public static void Pay(PayAttr o, Answer? done) =>
        shop.Pay(done, "pay", o.strOrderId, o.productDescription, o.Goods, o.strProductId, o.YuanText, o.OrderAndGame);

    /// <summary>
    /// Unlike the other logins it passes no lambda for the id, so MzwToken is left as it was.
    /// </summary>
    void Mzw_LoginCallback(string msg) => shop.LoggedIn(msg);
    void Mzw_PayCallback(string msg) => shop.Paid(msg);
}

public sealed class M4399SDK : Component
{
    static readonly ActivityClient shop = new(typeof(M4399SDK));

    /// <summary>
    /// The last argument joins order and game with a comma: order A12 of game 7 gives "A12,7".
    /// </summary>
    public static void doPay(PayAttr o, Answer? done) => shop.Pay(done, "pay", o.YuanText, o.productDescription, o.strOrderId, $"{o.strOrderId},{gameID}");
    public static void onQuit(Answer? done) => shop.Quit(done, "quit");

    void M4399_PayCallback(string msg) => shop.Paid(msg);
    void M4399_QuitCallback(string msg) => shop.Left(msg);
}

public sealed class JinliSDK : Component
{
    static readonly ActivityClient shop = new(typeof(JinliSDK));

    /// <summary>
    /// The goods' name is sent twice, since the phone's method takes it in two neighbouring places;
    /// dropping one would shift the notify address.
    /// </summary>
    public static void doPay(PayAttr o, Answer? done) => shop.Pay(done, "doPay", o.strOrderId, o.YuanText, gameID, o.Goods, o.Goods, Notify("/jinli/jinli.jsp"));
    public static void onExit(Answer? done) => shop.Quit(done, "quitGame");

    void JinliPayCallBack(string msg) => shop.Paid(msg);
    void Jinli_QuitCallback(string msg) => shop.Left(msg);
}

public sealed class BaiduSDK : Component
{
    static readonly ActivityClient shop = new(typeof(BaiduSDK)) { Unguarded = ["gameExit"] };

    /// <summary>
    /// The order id fills both of the last two places, and the billing code falls back to an empty
    /// text as in MiSDK.
    /// </summary>
    public static void doSdkPay(PayAttr o, Answer? done) => shop.Pay(done, "gamePay", o.Billing?._baidu ?? "", o.YuanText, o.Goods, o.strOrderId, o.strOrderId);
    public static void doSdkQuit(Answer? done) => shop.Quit(done, "gameExit");

    void Baidu_PayCallback(string msg) => shop.Paid(msg);
    void Baidu_QuitCallback(string msg) => shop.Left(msg);
}

public sealed class SamsungSDK : Component
{
    static readonly ActivityClient shop = new(typeof(SamsungSDK));

    public static void doPay(PayAttr o, Answer? done) =>
        shop.Pay(done, "doPay", o.Billing?._samsung ?? "", o.FenText, o.Goods, o.strOrderId, o.strOrderId, gameID, Notify("/samsung/ybclOne.jsp"));
    public static void onExit(Answer? done) => shop.Quit(done, "quitGame");

    void SamsungPayCallBack(string msg) => shop.Paid(msg);
    void Samsung_QuitCallback(string msg) => shop.Left(msg);
}

public sealed class QQ_YYBSDK : Component
{
    static readonly ActivityClient shop = new(typeof(QQ_YYBSDK));
    public static string OpenId = "";

    public static void Login(Answer? done) => shop.Login(done, "login");
    /// <summary>
    /// Here the price goes as the bare value and not as one of the prepared texts, while
    /// description and game each fill two places.
    /// </summary>
    public static void Pay(PayAttr o, Answer? done) =>
        shop.Pay(done, "buyGoods", o.strOrderId, o.strProductId, o.productDescription, o.productDescription, o.price, gameID, gameID);
    /// <summary>
    /// The phone's method is called "logout", yet its answer is handled as that of quitting.
    /// </summary>
    public static void Quit(Answer? done) => shop.Quit(done, "logout");

    void QQ_YYB_LoginCallback(string msg) => shop.LoggedIn(msg, id => OpenId = id);
    void QQ_YYB_PayCallback(string msg) => shop.Paid(msg);
    void QQ_YYB_QuitCallback(string msg) => shop.Left(msg);
}

public sealed class HTCSDK : Component
{
    static readonly ActivityClient shop = new(typeof(HTCSDK));
    public static string Session = "";

    public static void Login(Answer? done) => shop.Login(done, "login");
    public static void doPay(PayAttr o, Answer? done) =>
        shop.Pay(done, "pay", o.FenText, o.OrderAndGame, Notify("/htc/htc.jsp"), o.Goods, o.strProductId, o.productDescription);
    public static void onQuit(Answer? done) => shop.Quit(done, "logout");

    void HTC_LoginCallback(string msg) => shop.LoggedIn(msg, id => Session = id);
    /// <summary>
    /// The second argument turns the id in the reply into the order's own: "A12_7" becomes "A12",
    /// and a text without an underscore stays whole. Order ids must therefore contain no underscore
    /// themselves.
    /// </summary>
    void HTC_PayCallback(string msg) => shop.Paid(msg, id => id.Split('_')[0]);
    void HTC_QuitCallback(string msg) => shop.Left(msg);
}

// The last two name no order in their replies: each is taken to be about the latest.

public sealed class SogouSDK : Component
{
    static readonly ActivityClient shop = new(typeof(SogouSDK)) { Unguarded = ["Pay", "CheckPayForGame"] };
    /// <summary>
    /// The order that replies are matched with. A new payment overwrites it, so a late reply to an
    /// earlier one would count for the newer.
    /// </summary>
    static string strOrderId = "";

    /// <summary>
    /// The id is stored inside the argument list, which is evaluated before the client's Pay is
    /// entered, so it is in place before the phone can answer. The cast makes the price travel as a
    /// float.
    /// </summary>
    public static void doSdkPay(PayAttr o, Answer? done) =>
        shop.Pay(done, "Pay", (float)o.price, o.productTitle, o.productDescription, o.OrderAndGame, strOrderId = o.strOrderId);
    public static void CheckSdkPay(string requestId) => shop.Call("CheckPayForGame", requestId);
    public static void Quit(Answer? done) => shop.Quit(done, "Quit");

    void Sogou_PayCallback(string msg) => shop.Paid(About(strOrderId, msg));
    /// <summary>
    /// Even the answer to quitting is given the latest order's id, so that it has the same form as
    /// a payment's.
    /// </summary>
    void Sogou_QuitCallback(string msg) => shop.Left(About(strOrderId, msg));
}

public sealed class HuaweiSDK : Component
{
    static readonly ActivityClient shop = new(typeof(HuaweiSDK)) { Unguarded = ["Pay", "CheckPayForGame"] };
    static string strOrderId = "";

    /// <summary>
    /// As with Sogou, the id is stored while the arguments are evaluated; but this store gets the
    /// game alone where Sogou gets order and game together.
    /// </summary>
    public static void doSdkPay(PayAttr o, Answer? done) =>
        shop.Pay(done, "Pay", (float)o.price, o.productTitle, o.productDescription, gameID, strOrderId = o.strOrderId);
    public static void CheckSdkPay(string requestId) => shop.Call("CheckPayForGame", requestId);

    void Huawei_PayCallback(string msg) => shop.Paid(About(strOrderId, msg));
}
