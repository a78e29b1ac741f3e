using static AndroidPluginSdk;

// The carriers that bill by SMS, one a row, with their pay codes by billing index. The state 0 means paid.

/// <summary>An index outside the table is logged, never answered, and leaves the order before it its answer; an empty code is sent as it is.</summary>
public abstract class CarrierPlugin(string word, AndroidPayment.Reply[] replies, string[] codes) : AndroidPayment(word, replies)
{
    public bool HasCode(int index) => index >= 0 && index < codes.Length;

    /// <summary>A product whose entry is empty has no code with this carrier, which would refuse it.</summary>
    public bool Sells(int index) => codes.ElementAtOrDefault(index) != "";

    public void pay(int index, Answer? done) => pay(index, "", done);
    public virtual void pay(int index, string desc, Answer? done) => Send("pay", HasCode(index) ? done : null, () => Order(codes[index], desc));

    /// <summary>For the answer to a payment of an earlier run.</summary>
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
    // Here, to give no callback ends the one before.
    public override void pay(int index, string desc, Answer? done) => base.pay(index, desc, done ?? delegate { });

    // A success carries a record, of which the payer gets the trade's id. It is a success without one too.
    protected override void OnReply(string method, int state, string message) =>
        base.OnReply(method, state, state == 0 ? RecordJson.Read<MmbillingPayResponse>(message)?.tradeId ?? "" : message);
}

public sealed class AndroidPaymentCmBillingPlugin() : CarrierPlugin("CMBilling", ["pay", "exit", "sdk_Type", "Type"],
    ["015", "016", "027", "031", "024", "029", "030", "035", "034", "032", "033"])
{
    /// <summary>Asks for the switches of all carriers, which come as "key:value" with commas between.</summary>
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
