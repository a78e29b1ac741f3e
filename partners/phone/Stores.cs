namespace Partner;

/// <summary>The stores' handlers: they log the player in, tell his age, take his money and let him go.</summary>
public sealed class Stores : Party
{
    /// <summary>What every store's login and payment are heard as.</summary>
    public const string Login = "login", Pay = "pay";
    /// <summary>What a login hands the game.</summary>
    public const string Token = "token+1";

    /// <summary>Each with its methods, "" for one that it lacks, and the kinds of the arguments of a payment: whole, fraction, text or the order's id.</summary>
    static readonly (string Name, string Login, string Pay, string Args, bool AsksToLeave, bool KnowsAge)[] stores =
    [
        ("Oppo", "doLogin", "pay", "wott", true, true),
        ("Vivo", "doLogin", "pay", "wott", true, true),
        ("Huawei", "doLogin", "sdkPay", "ttto", false, true),
        ("Mi", "login", "pay", "wott", true, true),
        ("Taptap", "login", "pay", "wott", false, false),
        ("Hykb", "", "pay", "wott", false, false),
        ("Tencent", "", "pay", "wott", false, false),
        ("M4399", "", "pay", "wott", true, true),
        ("Qihoo", "doLogin", "pay", "wottt", true, true),
        ("Uc", "doLogin", "pay", "fotttt", true, true),
    ];

    public int Age { get; set; } = 30;

    protected internal override void Open()
    {
        Partners.OnPhone("Android_Huawei", "SetNeedLimitTime", call => Require(call.Arg<int>(0) is 0 or 1));
        foreach (var store in stores)
        {
            string handler = "Android_" + store.Name;
            Partners.OnPhone(handler, store.Pay, call => TakePayment(call, store.Args), _ => Pay);
            if (store.Login != "")
                Partners.OnPhone(handler, store.Login, LogIn, _ => Login);
            if (store.AsksToLeave)
                Partners.OnPhone(handler, "doExit", AskToLeave);
            if (store.KnowsAge)
                Partners.OnPhone(handler, "getPlayerAge", call => call.Tell(StoreLayer.Manager, "An_GetPlayerAge", $"{Age}"));
        }
    }

    static void LogIn(PhoneCall call) => call.Tell(StoreLayer.Manager, call.Outcome("An_LoginSuccess", "An_LoginFailed", "An_LoginFailed"), Token);

    static void AskToLeave(PhoneCall call)
    {
        if (call.Outcome(true, false, false))
            call.Tell(StoreLayer.Manager, "An_ExitGame", "");
    }

    /// <summary>Every store is told the price first: in fen, or in yuan as a fraction or a text.</summary>
    static int FenOf(PhoneCall call) => call.Args[0] as int? ?? (int)Math.Round(Convert.ToDouble(call.Args[0]) * 100);

    bool IsSigned(PhoneCall call, string order) =>
        call.Arg<string>(4) == UcServices.Account && call.Arg<string>(5) == Partners.Party<UcServices>().SignatureOf(order, FormattableString.Invariant($"{call.Arg<float>(0):0.00}"));

    void TakePayment(PhoneCall call, string kinds)
    {
        Require(string.Concat(call.Args.Select(arg => arg switch { int => 'w', float => 'f', string => 't', _ => '?' })) == kinds.Replace('o', 't'));
        string order = call.Arg<string>(kinds.IndexOf('o'));
        Require(order != "");
        // The game only hands on what a server has told it, so a wrong signature is no breach of its own.
        if (call.Target == "Android_Uc" && !IsSigned(call, order))
            call.Fault = Fault.Refuse;
        if (call.Outcome(true, false, false))
            Partners.Party<OrderBook>().Charge(order, FenOf(call), productId: call.Target == "Android_Qihoo" ? call.Arg<string>(4) : "");
        // To the next start of the game an order is one that was confirmed late.
        string paid = call.Fault == Fault.AfterRestart ? "An_PayAdditinal" : "An_PaySuccess";
        call.Tell(StoreLayer.Manager, call.Outcome(paid, "An_PayFailed", "An_PayCanceled"), order);
    }
}
