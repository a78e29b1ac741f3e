namespace Partner;

/// <summary>
/// The older stores that live in the phone's activity. They share the names of their methods, so the edition says which one this phone has.
/// Their calls are heard as "login", "pay" and "exit".
/// </summary>
public sealed class OlderActivity : Party
{
    /// <param name="Channels">As an edition names them.</param>
    /// <param name="Pay">This and the next two: the method, and the game's method for the reply.</param>
    /// <param name="Args">Of a payment, in the letters of <see cref="OlderOrder"/>.</param>
    sealed record Store(string Channels, string Pay, string Args, string Login = "", string Exit = "");

    static readonly Store[] stores =
    [
        new("oppo", "doPay Oppo_PayCallback", "ofgttn", Exit: "onExit Oppo_QuitCallback"),
        new("vivo", "pay Vivo_PayCallback", "ottfng", "login Vivo_LoginCallback", "exit Vivo_QuitCallback"),
        new("qihoo", "doSdkPay Qihoo_PayCallback", "fttnttgowttttttwwtt", "doSdkLogin Qihoo_LoginCallback", "doSdkQuit Qihoo_QuitCallback"),
        new("uc wdj", "doPay UC_PayCallback", "tfngo", Exit: "exit UC_ExitCallback"),
        new("mi", "miUniPay Mi_PayCallback", "otg", "miLogin Mi_LoginCallback"),
        new("mz", "doPay Mz_PayCallback", "ttfngo", "OnLogin Mz_LoginCallback", "exit Mz_ExitCallback"),
        new("mzw", "pay Mzw_PayCallback", "otttyt", "login Mzw_LoginCallback"),
        new("sisanjiujiu m4399", "pay M4399_PayCallback", "ytot", Exit: "quit M4399_QuitCallback"),
        new("jinli", "doPay JinliPayCallBack", "oygttn", Exit: "quitGame Jinli_QuitCallback"),
        new("baidu", "gamePay Baidu_PayCallback", "tytot", Exit: "gameExit Baidu_QuitCallback"),
        new("samsung", "doPay SamsungPayCallBack", "tftotgn", Exit: "quitGame Samsung_QuitCallback"),
        new("qq_yingyongbao", "buyGoods QQ_YYB_PayCallback", "otttFgg", "login QQ_YYB_LoginCallback", "logout QQ_YYB_QuitCallback"),
        new("htc", "pay HTC_PayCallback", "fonttt", "login HTC_LoginCallback", "logout HTC_QuitCallback"),
        new("sougou", "Pay Sogou_PayCallback", "xttto", Exit: "Quit Sogou_QuitCallback"),
        new("huawei", "Pay Huawei_PayCallback", "xttgo"),
    ];

    /// <summary>Set by a test that changes the store while the game runs.</summary>
    public string? Channel { get; set; }

    Store Built
    {
        get
        {
            var edition = Partners.Edition;
            string[] named = Channel != null ? [Channel] : [edition.sdkType, edition.channel, $"{edition.store}".ToLowerInvariant()];
            return named.SelectMany(name => stores.Where(store => store.Channels.Split(' ').Contains(name))).FirstOrDefault()
                ?? throw new InvalidDataException("this phone has none of the older stores");
        }
    }

    protected internal override void Open()
    {
        On(store => store.Login, Stores.Login, call => call.Outcome($"0|{Stores.Token}", "1|", "-1|"));
        On(store => store.Pay, Stores.Pay, TakePayment);
        On(store => store.Exit, "exit", call => (Built.Channels == "qihoo" ? call.Outcome(2, 0, 0) : call.Outcome(0, 1, -1)) + "|bye");
        Partners.OnPhone(Phone.Activity, "CheckPayForGame test responseQihooUserInfo", call => Require(call.Args is [string]));
    }

    void On(Func<Store, string> entry, string heardAs, Func<PhoneCall, string> answer) =>
        Partners.OnPhone(Phone.Activity, string.Join(' ', stores.Select(store => entry(store).Split(' ')[0]).Except([""])), call =>
        {
            string[] own = entry(Built).Split(' ');
            Require(call.Method == own[0]);
            call.Tell(StoreLayer.BootNode, own[1], answer(call));
        }, _ => heardAs);

    string TakePayment(PhoneCall call)
    {
        var order = OlderOrder.Read(Partners, call.Args, Built.Args);
        int state = order.Settle(Partners, call);
        // Those that are told the price as a fraction name no order in their reply.
        return Built.Args[0] == 'x' ? $"{state}" : $"{state}|{order.Id}";
    }
}
