/*
 * Registers the billing calls of several carriers with the Invokers party and answers them by
 * state number. Every pay call goes through Charge, which adds the code to the bill only when the
 * state is 0. The exit and gift bag calls just pass on an outcome and leave the bill alone.
 */
using System.Text.Json;

namespace Partner;

/// <summary>The carriers' side of the phone: a pay code goes on the bill.</summary>
public sealed class Carriers : Party
{
    public sealed class Bill
    {
        public List<string> Codes = [];
    }

    /// <summary>All that were charged, in order.</summary>
    public List<string> Charged => Partners.Memory<Bill>().Codes;

    protected internal override void Open()
    {
        var phone = Partners.Party<Invokers>();
        foreach (string carrier in "MmBilling CMBilling UnionPayment TelecomPayment HaoMengPayment".Split(' '))
            phone.On(carrier + ".pay", (call, args) => phone.Reply(call, Charge(call, args, carrier), """{"tradeId":"T1"}"""));
        phone.On("CMBilling.exit", (call, _) => phone.Reply(call, call.Outcome(0, -1, -1)));
        phone.On("CMBilling.sdk_Type", (call, _) => phone.Reply(call, 0, "1"));
        phone.On("UnionPayment.monthGiftBag", (call, _) => phone.Reply(call, call.Outcome(0, 1, 2)));
        phone.On("TelecomPayment.moreGame", (_, _) => null);
        foreach (string carrier in (string[])["TelecomPayment", "HaoMengPayment"])
            phone.On(carrier + ".exit", (call, _) => phone.Reply(call, call.Outcome(1, 2, 2)));
    }

    int Charge(PhoneCall call, JsonElement[] args, string carrier)
    {
        // HaoMengPayment passes a second argument, which is counted but not read.
        Require(args.Length == (carrier == "HaoMengPayment" ? 2 : 1));
        string code = args[0].GetString()!;
        // An empty code gives 1 without asking for an outcome, so it is never charged.
        int state = code == "" ? 1 : call.Outcome(0, 1, -2);
        if (state == 0)
            Charged.Add(code);
        return state;
    }
}
