/*
 * Plays the App Store, some native iOS calls and the receipt servers. Both ways of buying go
 * through Sell, which appends to Purchases; Verify and Trade look receipts up in that list through
 * Check. A purchase made in a transaction stays open and is reported again by ApplePay_Query until
 * FinishIosTranscation closes it. The game hands over the names of its listeners, so
 * InitIosEvaluta must come before Evaluate, and GetIosNativePayTrack before any step that is to be
 * tracked.
 */
using System.Text.Json;

namespace Partner;

/// <summary>The iOS side of the phone, and the two servers that check its receipts. Both kinds of purchase are heard as "pay".</summary>
public sealed class IosStore : Party
{
    const string Services = "evt";

    (string Node, string Method)? rating;
    /// <summary>
    /// The method on the Services node that hears the steps of a purchase. While it is null, Track
    /// says nothing.
    /// </summary>
    string? tracker;

    public sealed class Purchase
    {
        public string ProductId = "", Receipt = "";
        /// <summary>The store reports it again until the game finishes it.</summary>
        public bool IsOpen;
        /// <summary>
        /// One mark for both servers: a receipt accepted by one counts as seen by the other.
        /// </summary>
        public bool WasChecked;
    }

    public sealed class Account
    {
        public List<Purchase> Purchases = [];
    }

    /// <summary>All that were paid for. A purchase's place is the key of its transaction.</summary>
    public List<Purchase> Purchases => Partners.Memory<Account>().Purchases;
    /// <summary>What the player answers when asked for a rating: 0 now, 1 later, 2 never.</summary>
    public int Rating { get; set; }
    /// <summary>None leaves the game with the language that it was started in.</summary>
    public string? Language { get; set; }

    protected internal override void Open()
    {
        Partners.OnPhone(Phone.Ios, "iOSPay", SellByReceipt, _ => Stores.Pay);
        Partners.OnPhone(Phone.Ios, "ApplePay_Gift", SellInTransaction, _ => Stores.Pay);
        // FindAll makes a list of its own, so the loop does not depend on Purchases staying
        // unchanged while it reports.
        Partners.OnPhone(Phone.Ios, "ApplePay_Query", call => Purchases.FindAll(one => one.IsOpen).ForEach(one => Report(call, one)));
        Partners.OnPhone(Phone.Ios, "FinishIosTranscation", Finish);
        Partners.OnPhone(Phone.Ios, "GetIosNativePayTrack", call => tracker = call.Arg<string>(0));
        Partners.OnPhone(Phone.Ios, "GetIosNativeLanguage", TellLanguage);
        Partners.OnPhone(Phone.Ios, "InitIosEvaluta", call => rating = (call.Arg<string>(0), call.Arg<string>(1)));
        Partners.OnPhone(Phone.Ios, "Evaluate", AskForRating);
        // These calls are registered without a handler of their own.
        Partners.OnPhone(Phone.Ios, "ApplePay_Jewel InitIosCallBack CheckIosNetState InitIosSave InitIosSaveCallBack Vibrate");

        Partners.OnWeb("iosVerify", "verify.jsp", Verify);
        // Calls to either service get the same name, whatever their path, so that one handler
        // serves both.
        Partners.NameCalls("appleTradeYangBo appleTradeHuXin", _ => "appleTrade");
        Partners.OnWeb("appleTradeYangBo appleTradeHuXin", "appleTrade", Trade);
    }

    /// <summary>
    /// Forgets the listeners that an earlier run handed over; the new run must name its own.
    /// Purchases are kept, so an open one can still be reported.
    /// </summary>
    protected internal override void OnGameStart()
    {
        (rating, tracker) = (null, null);
        if (Partners.Edition.platform == PlayPlatform.IOS)
            Partners.TellGame(Services, "IosNetState", """{"netState":1}""", Fault.Late(2));
    }

    /// <summary>Null when the player does not pay.</summary>
    Purchase? Sell(PhoneCall call, bool staysOpen)
    {
        Track("begin");
        if (!call.Outcome(true, false, false))
        {
            Track("failed");
            return null;
        }
        // The count before adding is the new purchase's own place, and it makes each receipt
        // different even if the random numbers agree: the third begins with "MII+2/".
        Purchases.Add(new() { ProductId = call.Arg<string>(0), Receipt = $"MII+{Purchases.Count}/{Partners.Chance.Next()}==", IsOpen = staysOpen });
        Track("complete", call.Arg<string>(0));
        return Purchases[^1];
    }

    /// <summary>
    /// The purchase is closed from the start, so ApplePay_Query does not bring it up again;
    /// paySuccess is the one report of it.
    /// </summary>
    void SellByReceipt(PhoneCall call)
    {
        if (Sell(call, staysOpen: false) is { } paid)
            call.Tell(StoreLayer.BootNode, "paySuccess", JsonSerializer.Serialize(new { returnData = paid.Receipt, productId = paid.ProductId }));
        else
            call.Tell(StoreLayer.BootNode, "payFailed", "cancelled");
    }

    void SellInTransaction(PhoneCall call)
    {
        if (Sell(call, staysOpen: true) is { } paid)
            Report(call, paid);
        else
            call.Tell(Services, "IosPayCallBack", """{"state":2}""");
    }

    /// <summary>
    /// The place in Purchases goes out as type, and Finish takes such a number as its first
    /// argument. Entries must therefore not be removed or reordered, or a number already sent would
    /// point to another purchase.
    /// </summary>
    void Report(PhoneCall call, Purchase paid) => call.Tell(Services, "IosPayCallBack",
        JsonSerializer.Serialize(new { state = 1, type = Purchases.IndexOf(paid), data = paid.Receipt, productId = paid.ProductId, amount = 1 }));

    void Finish(PhoneCall call)
    {
        // A place outside the list, even a negative one, yields null and closes nothing, yet the
        // finish step is still tracked.
        if (Purchases.ElementAtOrDefault(call.Arg<int>(0)) is { } finished)
            finished.IsOpen = false;
        Track("finish");
    }

    void Track(string step, string id = "")
    {
        if (tracker != null)
            Phone.Tell(Services, tracker, JsonSerializer.Serialize(new { step, id }));
    }

    void TellLanguage(PhoneCall call)
    {
        if (Language != null)
            Phone.Tell(Services, call.Arg<string>(0), Language);
    }

    void AskForRating(PhoneCall call)
    {
        // The pattern does not match while rating is null, so Evaluate gets no answer before
        // InitIosEvaluta. With Rating 2 the listener hears {"evaluate":2}.
        if (rating is var (node, method))
            call.Tell(node, method, $$"""{"evaluate":{{Rating}}}""");
    }

    /// <summary>A receipt is good once.</summary>
    T Check<T>(WebCall call, string? receipt, T good, T seen, T bad)
    {
        // A refused call returns before the purchase is marked, so the same receipt can still be
        // accepted on a later try.
        if (call.Refuses || Purchases.Find(one => one.Receipt == receipt) is not { } purchase)
            return bad;
        var verdict = purchase.WasChecked ? seen : good;
        purchase.WasChecked = true;
        return verdict;
    }

    WebReply Verify(WebCall call)
    {
        // The form must hold exactly these two fields in this order, since the sequence of keys is
        // compared.
        Require(call is { Method: "POST", Path: "ios/verify.jsp" } && call.Form.Keys.SequenceEqual(["data", "appId"]) && call.Form["appId"] == SignedCall.GameId);
        return Check(call, call.Form["data"], "success", "repeat", "error");
    }

    WebReply Trade(WebCall call)
    {
        var request = Shape.OfPost(call, call.Body, "status:0 userId:0 payVersion:0 apkVersion:text amount:0 productId:text encode:text");
        // A receipt gives 0 the first time and 5 after that; an unknown or refused one gives 2.
        // Only 0 is sent as success.
        int code = Check(call, request.GetProperty("encode").GetString(), 0, 5, 2);
        return JsonSerializer.Serialize(new { success = code == 0, code, msg = "" });
    }
}
