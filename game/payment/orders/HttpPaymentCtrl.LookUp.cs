// A store may take the money and never say so. Then the payment server is asked, as long as the order is open.
public sealed partial class HttpPaymentCtrl
{
    const int QueryRepeats = 5;
    /// <summary>Seconds in which the store may answer by itself.</summary>
    const float StorePatience = 30;

    /// <summary>The questions under way, by order.</summary>
    readonly Dictionary<string, Routine> lookUps = [];
    /// <summary>The orders of which the player knows that they are looked for.</summary>
    readonly HashSet<string> toldOf = [];

    /// <summary>Most phones pay in a window of the store's.</summary>
    protected override void OnFocus(bool gained)
    {
        if (gained)
            LookUpOpenOrders();
    }

    protected override void OnPause(bool paused) => OnFocus(!paused);

    /// <summary>Those of this run: for all earlier ones each start asks.</summary>
    void LookUpOpenOrders()
    {
        foreach (var order in QueryOrderCtrl.OpenOrders.Where(order => _dicCachePayAttr.ContainsKey(order.orderId)).ToList())
            _FindPayResult(order.orderId);
    }

    void _FindPayResult(string orderId)
    {
        StopRoutine(lookUps.GetValueOrDefault(orderId));
        lookUps[orderId] = StartRoutine(LookUp(orderId));
    }

    Steps LookUp(string orderId)
    {
        HttpPayRes04? last = null;
        var questions = Req_RunIt<HttpPayRes04>("PP0004", new HttpPayReq04 { orderId = orderId, payId = PayId }, reply =>
        {
            last = reply;
            if (reply?.state == HttpPayRes04.Paid)
                _SuccessPay_Server(reply.orderId);
            return reply is null or { state: HttpPayRes04.Unsettled };
        }, QueryRepeats);
        // Meanwhile the store may have spoken after all.
        while (!Ledger.IsDelivered(orderId) && questions.MoveNext())
            yield return questions.Current;
        if (HasServer && !Ledger.IsDelivered(orderId) && last is null or { state: HttpPayRes04.Unsettled })
            GiveUp(orderId, isServerAway: last == null);
    }

    /// <summary>Until the player comes back or the next start. While a server says that nothing was paid, nobody need worry.</summary>
    void GiveUp(string orderId, bool isServerAway)
    {
        if (!QueryOrderCtrl.OpenOrders.Any(order => order.orderId == orderId))
            EndGiftStatis(orderId, Cached(orderId)?.productId ?? "", GiftGivenUp);
        if (isServerAway && toldOf.Add(orderId))
            FaHuoXiTong.Instance.WhenAtEase(() => ViewTiny_Common.InstantiateSimple("_Reason_BuyNoAccount"));
    }
}
