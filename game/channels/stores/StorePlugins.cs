/*
 * Turns logins, payments, exits and ads into calls on the stores' invoker classes. A constructor
 * gives the base class the store's word and the names of the replies it expects; KeepsState marks
 * some of them. A request registers its callback under such a name, through Await, Keep, Order or
 * Send, and then the method is invoked with its arguments, either by position or as named Members.
 * The arguments are lambdas, so prices, codes and player data are read when the base class builds
 * the call. Names in the constructor and in the methods must agree, or a callback and its reply
 * miss each other.
 */
using static AndroidPluginSdk;
using static OrderForms;

// The older stores that are reached through an invoker class, one a row: its word, its replies, and its entries with their arguments in order.
// A table of pay codes goes by the product's billing index. The state 0 means done.

/// <summary>For a store with four numbered places for ads.</summary>
public abstract class NumberedAdsPlugin(string word, params AndroidPayment.Reply[] replies) : AndroidPayment(word, replies)
{
    /// <summary>
    /// The ads are sent without a callback, and the stores built on this class list no reply for
    /// them.
    /// </summary>
    public void ShowadOne() => Send("ShowadOne");
    public void ShowadTwo() => Send("ShowadTwo");
    public void ShowadThree() => Send("ShowadThree");
    public void ShowadFour() => Send("ShowadFour");
}

public sealed class AndroidPaymentAnzhi() : NumberedAdsPlugin("Anzhi", "doSdkLogin", KeepsState("doSdkPay"), "doSdkQuit")
{
    public void doSdkLogin(Answer? done) => TryInvoke(Await("doSdkLogin", done));
    /// <summary>
    /// Await registers the callback and gives back the method's name, which is why it can stand
    /// where other stores pass the plain name to Order.
    /// </summary>
    public void doSdkPay(PayAttr o, Answer? done) =>
        Order(Await("doSdkPay", done), o, done, () => [o.strOrderId, o.productTitle, o.WholeYuan, o.productDescription, o.strProductId]);
    public void doSdkQuit() => Send("doSdkQuit");
}

public sealed class AndroidPaymentBaiduPlugin() : AndroidPayment("BaiDuPayment", KeepsState("pay"), "exit")
{
    /// <summary>
    /// The position is the meaning: inserting or removing a code in the middle would sell every
    /// later product under its neighbour's code. New products go at the end.
    /// </summary>
    static readonly string[] WhatFuck =
        ["24060", "24056", "21667", "24055", "24057", "24058", "19706", "16873", "22107", "18474", "22108", "22109", "22110", "22111"];

    public void Pay(PayAttr o, Answer? done) =>
        Order("pay", o, done, () => [o.CodeIn(WhatFuck), Price(o.YuanText, beta: "1"), o.productDescription, o.strOrderId, o.strProductId]);
    public void BdExit(Answer? done) => Send(Await("exit", done));
}

public sealed class AndroidPaymentHtcPlugin() : AndroidPayment("HtcPayment", "login", KeepsState("pay"), "exit")
{
    public void login(Answer? done) => TryInvoke(Await("login", done));
    /// <summary>
    /// The billing index is sent as text by itself, so this store needs no table of codes.
    /// </summary>
    public void pay(PayAttr o, Answer? done) =>
        Order("pay", o, done, () => [Price(o.FenText, beta: "1"), o.strOrderId, o.productDescription, $"{o.index}", o.productTitle, o.strProductId]);
    /// <summary>
    /// No callback is taken here, although "exit" is among the replies named in the constructor.
    /// </summary>
    public void doSdkQuit() => Send("exit");
}

public sealed class AndroidPaymentHuawei() : AndroidPayment("HuaweiPayment", "login", KeepsState("pay"))
{
    const string serviceCatalog = "X6";

    public static bool m_bIsLogin;

    public void Login(Answer? done) => Invoke(Await("login", done));
    /// <summary>
    /// The amount is in yuan with two decimals. Dividing by 100m keeps the fraction, and the
    /// invariant format keeps the point whatever the phone's language: a price of 4280 gives
    /// "42.80", and 5 gives "0.05".
    /// </summary>
    public void Pay(PayAttr o, Answer? done) => Order("pay", o, done, () => Members(
        ("amount", Price(FormattableString.Invariant($"{o.price / 100m:F2}"), beta: Cent)), ("requestId", o.strOrderId), ("productName", o.productDescription), ("productDesc", o.Subject),
        ("serviceCatalog", serviceCatalog), ("userName", Edition.Current.companyName), ("productId", o.strProductId)));
    public void Exit() => Invoke("exit");
}

public sealed class AndroidPaymentIqiyiPlugin() : AndroidPayment("IqiyiPayment", "pay")
{
    /// <summary>
    /// The price is a number here and not a text, so the beta price beside it is a number as well.
    /// </summary>
    public void _Pay(PayAttr o, Answer? done) => Order("pay", o, done, () => [Price(o.WholeYuan, beta: 1), o.strOrderId, o.strProductId]);
}

public sealed class AndroidPaymentJinli() : AndroidPayment("JinliPayment", KeepsState("sdk_Pay"), "doQuit")
{
    /// <summary>
    /// The caller chooses payType, which is passed on unchanged. The user id is read when the
    /// arguments are built, not when the button's handler was set up.
    /// </summary>
    public void Pay_(PayAttr o, int payType, Answer? done) => Order("sdk_Pay", o, done, () => Members(
        ("orderId", o.strOrderId), ("productDescription", o.productDescription), ("price", Price(o.YuanText, beta: Cent)),
        ("uid", EventManagerNet.Instance.userId), ("payType", payType), ("productId", o.strProductId)));
    public void Quit(Answer? done) => Send(Await("doQuit", done));
}

public sealed class AndroidPaymentKuGouPlugin() : AndroidPayment("KuGouPayment", "exit")
{
    public void Exit(Answer? done) => Send(Await("exit", done));
}

public sealed class AndroidPaymentKupaiPlugin() : AndroidPayment("kupaiPayment", KeepsState("pay"))
{
    /// <summary>
    /// The names with amounts in them are identifiers that the store matches, and must not be
    /// edited when a price changes.
    /// </summary>
    static readonly string[] WhatFuck =
    [
        "fish_29yuan", "fish_128yuan", "fish_6yuan", "fish_60yuan", "fish_328yuan", "fish_558yuan", "fish_chaoji",
        "fish_zuanshi", "fish_tuhaoli", "fish_chaozhi", "fish_tiyan", "fish_viruzizo", "fish_teshu", "fish_xinshou",
    ];

    /// <summary>
    /// No price goes along: the code from the table has to tell the store what is sold.
    /// </summary>
    public void doPay(PayAttr o, Answer? done) => Order("pay", o, done, () => [o.CodeIn(WhatFuck), o.strOrderId, o.strProductId]);
    public void doExit() => Invoke("exit");
}

public sealed class AndroidPaymentLenovo() : AndroidPayment("LenovoPayment", "pay", "exit")
{
    static readonly string[] WhatFuck = ["9", "21", "2", "20", "22", "23", "15", "11", "13", "14", "19", "18", "16", "17"];

    public void Pay(PayAttr o, Answer? done) =>
        Order("pay", o, done, () => [o.strOrderId, o.strProductId, o.CodeIn(WhatFuck), Price(o.WholeYuanText, beta: Cent), PlayerId]);
    public void Exit(Answer? done) => Send(Await("exit", done));
    public void PopWindow() => TryInvoke("popWindow");
}

public sealed class AndroidPaymentLtblPlugin() : AndroidPayment("LtblPayment", "login", KeepsState("pay"), "exit")
{
    public static string LtblToken = "";

    /// <summary>
    /// Keep registers the callback under "login" and returns that name for the invocation, as its
    /// use in AndroidPaymentMiPlugin also shows.
    /// </summary>
    public void Login(Answer? done) => TryInvoke(Keep("login", done));
    public void Pay(PayAttr o, Answer? done) =>
        Order("pay", o, done, () => [o.strOrderId, o.strProductId, o.productDescription, Price(o.YuanText, beta: Cent), Zone, PlayerName]);
    public void Exit(Answer? done) => TryInvoke(Keep("exit", done));
    /// <summary>
    /// Zone and player name are read inside the lambda, so each call submits the values of that
    /// moment.
    /// </summary>
    public void SubmitZoneInfo() => TryInvoke("submitZoneInfo", () => [Zone, PlayerName]);
}

public sealed class AndroidPaymentMeiZuSingle() : AndroidPayment("MeiZu", KeepsState("doSdkPay"))
{
    public void doSdkPay(PayAttr o, Answer? done) => Order("doSdkPay", o, done, () => Members(
        ("orderId", o.strOrderId), ("price", Price(o.WholeYuanText, beta: "1")), ("productId", o.strProductId), ("productDesc", o.productDescription)));
}

public sealed class AndroidPaymentMiPlugin() : NumberedAdsPlugin("MiPayment", "login", KeepsState("miPay"), KeepsState("wxPay"))
{
    static readonly string[] WhatFuck =
    [
        "fish_29yuan", "fish_168yuan", "fish_6yuan", "fish_68yuan", "fish_398yuan", "fish_598yuan", "fish_chaoji",
        "fish_zuanshidalibao", "fish_tuhao", "fish_chaozhi", "fish_tiyan", "fish_teng", "fish_teshu", "fish_xinshou",
    ];

    public void login(Answer? done) => TryInvoke(Await("login", done));
    public void MiPay(PayAttr o, Answer? done) => Pay("miPay", o, done);
    public void WxPay(PayAttr o, Answer? done) => Pay("wxPay", o, done);

    // Both ways to pay answer to one callback.
    void Pay(string method, PayAttr o, Answer? done)
    {
        // This way to pay does not go through Order, so the order is remembered by hand, before
        // anything is invoked.
        RememberOrder(o);
        // Both names get the new callback, whichever method is invoked. Registering just the one
        // in use would leave an earlier purchase's callback under the other.
        Keep("miPay", done);
        Keep("wxPay", done);
        // The method name decides between the two ways to pay; the arguments are the same for
        // both.
        TryInvoke(method, () => [o.strOrderId, o.CodeIn(WhatFuck), o.strProductId]);
    }
}

public sealed class AndroidPaymentMzwPlugin() : AndroidPayment("MzwPayment", "login", "pay")
{
    public static string MzwToken = "";

    public void Login(Answer? done) => TryInvoke(Keep("login", done));
    public void Pay(PayAttr o, Answer? done) =>
        Order("pay", o, done, () => [o.strOrderId, o.strProductId, Price(o.YuanText, beta: "1"), o.productDescription, o.productDescription]);
    public void Exit() => TryInvoke("exit");
    /// <summary>
    /// The argument list is passed by name because the callback before it is left out: the outcome
    /// is not reported to the caller.
    /// </summary>
    public void ExchangeGiftBag(string giftBagCode) => Send("exchangeGiftBag", args: () => [giftBagCode]);
}

public sealed class AndroidPaymentNineGamePlugin() : AndroidPayment("NineGamePayment", KeepsState("pay"))
{
    /// <summary>
    /// Ten entries, for the billing indices 0 to 9.
    /// </summary>
    static readonly string[] getPayCode =
    [
        "052f4480e34291000862011796929c68", "f0053be2729f8515e6e157f8aa8431f9", "43b9cec616fb333b7c5ca6d56f778283", "173595bc3d56559ac7e397e917f48a8c",
        "e8220f4a9a5163b5a34c4cf340341d21", "38f7e6dfb90d3de3c84b7972b7f96886", "6167f5631d3306ee3fc338eff4d51a16", "", "fdd8a07d2e9706f9b079c313a30a7a2d", "",
    ];

    /// <summary>
    /// The table is indexed directly and not through CodeIn, so an index outside 0 to 9 throws when
    /// the lambda runs.
    /// </summary>
    public void pay(PayAttr o, Answer? done) => Order("pay", o, done, () => [GameName, getPayCode[o.index], o.strOrderId, o.strProductId]);
    public void exit() => Send("exit");
}

public sealed class AndroidPaymentOppoPlugin() : AndroidPayment("OppoPayment", KeepsState("pay"), "exit")
{
    const int GLOBAL_CODE_OK = 1001, GLOBAL_CODE_USER_CANCEL = 1008, GLOBAL_CODE_NOT_JSON = 1009;

    /// <summary>
    /// The price goes as the unconverted number, and the beta price has the same type.
    /// </summary>
    public void pay(PayAttr o, Answer? done) =>
        Order("pay", o, done, () => [o.strOrderId, Price(o.price, beta: 1), o.productDescription, o.productDescription, o.strProductId]);
    public void doExit(Answer? done) => Invoke(Await("exit", done));

    /// <summary>The player may go on after every error of the store but a broken reply. Of a login that he has cancelled nobody hears.</summary>
    public static void OnLoginResult(int code, Action<bool> mayGoOn)
    {
        // The range takes in both ends: 1001 and 1005 give true, 1009 gives false, and 1008 runs
        // nothing. Codes outside it, such as 1000 or 1010, run nothing either, so a caller must
        // not wait for mayGoOn.
        if (code is >= GLOBAL_CODE_OK and <= GLOBAL_CODE_NOT_JSON and not GLOBAL_CODE_USER_CANCEL)
            mayGoOn(code != GLOBAL_CODE_NOT_JSON);
    }
}

public sealed class AndroidPaymentPywPlugin() : AndroidPayment("PywPayment", "login", "pay", "exit")
{
    public static string PywToken = "";

    public void login(Answer? done) => TryInvoke(Keep("login", done));
    public void pay(PayAttr o, Answer? done) => Order("pay", o, done, () => [Price(o.WholeYuanText, beta: "1"), o.strOrderId, o.strProductId, o.productDescription]);
    public void exit(Answer? done) => TryInvoke(Keep("exit", done));
}

public sealed class AndroidPaymentQiHooPlugin() : AndroidPayment("QiHoo", "doSdkQuit", "doSdkLogin", KeepsState("doSdkPay"))
{
    public void doSdkLogin(int showOptions, Answer? done) => Send(Await("doSdkLogin", done), args: () => [showOptions]);
    /// <summary>
    /// The price is in fen, so the beta price of "100" is one yuan, where other stores send "1" or
    /// a cent.
    /// </summary>
    public void doSdkPay(PayAttr o, Answer? done) => Order("doSdkPay", o, done, () => Members(
        ("userId", "AAA"), ("orderId", o.strOrderId), ("productDesc", o.productDescription), ("productId", o.strProductId), ("price", Price(o.FenText, beta: "100"))));
    /// <summary>
    /// The caller's callback takes a state of this store and a text; AsAnswer wraps it into the
    /// form that the base class can register.
    /// </summary>
    public void doSdkQuit(Action<QiHooExitStates, string>? done) => Send(Await("doSdkQuit", QihooSDK.AsAnswer(done)));
    /// <summary>
    /// Nine places by position: the caller gives the id and the level, player and zone are read
    /// when the call is built, and the rest are fixed texts.
    /// </summary>
    public void uploadInfo(string id, int now_Level) => Send("uploadInfo", args: () => [id, PlayerId, PlayerName, $"{now_Level}", "1", Zone, "0", "1", "无帮派"]);
}

/// <summary>Two stores differ only in their pay codes.</summary>
public abstract class PlayerFirstPlugin(string word, string[] GetPayCode) : AndroidPayment(word, "pay", "exit")
{
    /// <summary>
    /// The table comes from the constructor's parameter, which the class keeps for its lifetime, so
    /// a store of this kind needs nothing but its word and codes.
    /// </summary>
    public void Pay(PayAttr o, Answer? done) =>
        Order("pay", o, done, () => [PlayerId, o.strOrderId, o.strProductId, o.CodeIn(GetPayCode), Price(o.WholeYuanText, beta: Cent)]);
}

public sealed class AndroidPaymentSamsung() : PlayerFirstPlugin("SamsungPayment", ["4", "17", "6", "16", "18", "19", "2", "", "1", "3", "15", "14", "12", "13"]);

/// <summary>
/// This table has ten entries where Samsung's has fourteen, so the two cannot be exchanged or
/// merged.
/// </summary>
public sealed class AndroidPaymentVemu() : PlayerFirstPlugin("VemuPayment", ["2", "4", "1", "3", "5", "6", "9", "", "7", "8"]);

public sealed class AndroidPaymentsisanjiujiuPlugin() : AndroidPayment("sisanjiujiuPayment", "pay")
{
    /// <summary>
    /// It starts from a TPayMsg and uses Send, not Order: no order id is passed, just price and
    /// description. The invariant format keeps the digits independent of the phone's language.
    /// </summary>
    public void doPay(TPayMsg wish, Answer? done) => Send("pay", done, () => [Price(FormattableString.Invariant($"{wish.m_iBuyRMB}"), beta: "1"), wish.m_strProductDesc]);
    public void doExit() => Invoke("exit");
}

public sealed class AndroidPaymentVivo() : NumberedAdsPlugin("VivoPayment", KeepsState("Pay"))
{
    /// <summary>
    /// The store's own order id and signature lead, and the game's order id comes last. The price
    /// is formatted invariantly, so a fraction has a point and not a comma.
    /// </summary>
    public void Pay(PayAttr o, Answer? done) =>
        Order("Pay", o, done, () => [o.strVivoOrderId, o.strVivoSignature, o.productTitle, o.productDescription, FormattableString.Invariant($"{o.fPrice}"), o.strOrderId]);
    public void GameStart() => Send("GameStart");
    public void GameEnd() => Send("GameEnd");
}

/// <summary>
/// With the division by ten below, a price of 4280 is sent as "428".
/// </summary>
public sealed class AndroidPaymentYingYongBaoPlugin() : AndroidPayment("YingYongBao", KeepsState("doSdkPay"))
{
    // It counts in tenths of a yuan.
    public void doSdkPay(PayAttr o, Answer? done) => Order("doSdkPay", o, done, () => Members(
        ("orderId", o.strOrderId), ("price", Price($"{o.price / 10}", beta: "1")), ("productId", o.strProductId), ("productDesc", o.productDescription)));
}

/// <summary>
/// "Type" is registered as a reply although no method here sends a request of that name.
/// </summary>
public sealed class AndroidPaymentYiqisanPlugin() : AndroidPayment("yiqisanPayment", "login", KeepsState("pay"), "exit", "Type")
{
    public static string HtcToken = "";

    public void login(Answer? done) => TryInvoke(Await("login", done));
    /// <summary>
    /// The amount goes out as it is, without a beta price to replace it.
    /// </summary>
    public void pay(PayAttr o, Answer? done) =>
        Order("pay", o, done, () => [o.FenText, o.strOrderId, PlayerId, PlayerName, o.strProductId, o.productTitle, o.productDescription]);
    public void doSdkQuit() => Send("exit");
}
