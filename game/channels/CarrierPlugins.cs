using static AndroidPluginSdk;

// The carriers that bill by SMS, one a row, with their pay codes by billing index. The phone answers a payment with a state, of which 0 means paid.

/// <summary>
/// Asks the phone to bill by one of its codes. For an index outside the table nothing is sent: the mistake is logged, this payer
/// never hears an answer, and one who waits for an earlier payment still gets his. An empty code is sent like any other.
/// </summary>
public abstract class CarrierPlugin(string word, AndroidPayment.Reply[] replies, string[] codes) : AndroidPayment(word, replies)
{
    public bool HasCode(int index) => index >= 0 && index < codes.Length;

    /// <summary>False where there is no code, and where it is empty: the carrier would refuse the order.</summary>
    public bool Sells(int index) => codes.ElementAtOrDefault(index) is { Length: > 0 };

    public void pay(int index, Answer? done) => pay(index, "", done);
    public virtual void pay(int index, string desc, Answer? done) => Send("pay", HasCode(index) ? done : null, () => Order(codes[index], desc));

    /// <summary>Takes the phone's answer to a payment that the game asked for before it was closed.</summary>
    public void AwaitPay(Answer done) => Await("pay", done);

    protected virtual object[] Order(string code, string desc) => [code];

    protected void Exit(Action<TelecomExitStates, string> done) =>
        Send("exit", (state, message) => done(state == 1 ? TelecomExitStates.Confirm : TelecomExitStates.Cancel, message));
}

public sealed class AndroidPaymentMmBillingPlugin() : CarrierPlugin("MmBilling", ["pay"],
[
    "30000897550319", "30000897550320", "30000897550328", "30000897550332", "", "30000897550333", "", "30000897550336", "",
    "30000897550334", "30000897550335",
])
{
    // A payer without a callback also ends the wait of the one before him; with the other carriers that one goes on waiting.
    public override void pay(int index, string desc, Answer? done) => base.pay(index, desc, done ?? delegate { });

    // With a success the phone sends a record, of which the payer is told only the trade's id; nothing, if the record has none.
    protected override void OnReply(string method, int state, string message) =>
        base.OnReply(method, state, state == 0 ? RecordJson.Read<MmbillingPayResponse>(message)?.tradeId ?? "" : message);
}

public sealed class AndroidPaymentCmBillingPlugin() : CarrierPlugin("CMBilling", ["pay", "exit", "sdk_Type", "Type"],
    ["015", "016", "027", "031", "024", "029", "030", "035", "034", "032", "033"])
{
    /// <summary>Asks the phone for the switches of all carriers. It answers "key:value" with commas between.</summary>
    public void _Type(Answer done) => Send("Type", done);

    public void _GetPayType(Answer done) => TryInvoke(Await("sdk_Type", done));

    public void exit(Action<CmExitStates, string> done) => Send("exit", (state, message) => done((CmExitStates)state, message));
}

public sealed class AndroidPaymentUnionPlugin() : CarrierPlugin("UnionPayment", ["pay", "monthGiftBag"],
    ["018", "019", "027", "031", "024", "029", "030"])
{
    public void MonthGiftBag(Answer? done) => Send("monthGiftBag", done);
}

public sealed class AndroidPaymentTelecomPlugin() : CarrierPlugin("TelecomPayment", ["exit", "pay"],
    ["TOOL15", "TOOL16", "TOOL24", "TOOL26", "TOOL21", "TOOL27", "TOOL28", "TOOL31", "", "TOOL29", "TOOL30"])
{
    public void moreGame() => Send("moreGame");
    public void exit(Action<TelecomExitStates, string> done) => Exit(done);

    protected override void OnReply(string method, int state, string message) =>
        base.OnReply(method, method != "pay" || state is <= 0 and >= -3 ? state : -1, message);
}

public sealed class AndroidPaymentHaoMengPlugin() : CarrierPlugin("HaoMengPayment", ["exit", "pay"], ["TOOL15", "TOOL16", "TOOL17", "TOOL10"])
{
    public void exit(Action<TelecomExitStates, string> done) => Exit(done);

    protected override object[] Order(string code, string desc) => [code, desc];
}

public enum CmExitStates { Cancel = -1, Confirm }

public enum TelecomExitStates { Confirm = 1, Cancel }

public sealed record MmbillingPayResponse(int leftDay, string? orderId, int orderType, string? payCode, string? tradeId);
