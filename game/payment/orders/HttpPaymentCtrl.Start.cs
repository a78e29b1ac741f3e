// At every start: ids for the carrier's orders, and the goods that were paid for and never came.
public sealed partial class HttpPaymentCtrl
{
    const int FullPool = 6, TopUpFrom = 4, IdsAtOnce = 3;
    const float StartDelay = 1, SpinnerSeconds = 1, QueryDelay = 3;

    static int _NeedOrder() => Math.Max(FullPool - Ledger.Orders.listUnUse.Count, 0);

    protected override void OnFirstFrame()
    {
        if (HasServer)
            StartRoutine(StartUp());
    }

    /// <summary>The phone may tell of an earlier run's purchase as soon as somebody listens, which is before ledger and catalogue are read.</summary>
    public void OnceLoaded(Action settle) => StartRoutine(AfterLoad(settle));

    static Steps AfterLoad(Action settle)
    {
        if (!UserInfo.LoadEnd)
            yield return Until(() => UserInfo.LoadEnd);
        settle();
    }

    Steps StartUp()
    {
        yield return Seconds(StartDelay);
        yield return Until(() => UserInfo.LoadEnd);
        _FindDanjiPayResultOnGameStart();
        if (_NeedOrder() >= TopUpFrom)
        {
            var topUp = _GetOrderList(IdsAtOnce, NoLimit);
            // Paid orders wait for it only because they are asked for by the pay id.
            if (PayId == 0)
                yield return topUp;
            // A server that was away may answer in the middle of a fight.
            if (!FishAdHelper.isInGame)
                ViewMask.LockCircleTime(SpinnerSeconds);
        }
        yield return Seconds(QueryDelay);
        yield return Until(() => FishAdHelper.isInGame);
        _FindPayResultOnGameStart();
    }

    Routine _GetOrderList(int count, int repeats)
    {
        var request = new HttpPayReq01 { count = count, imei = Device.InstallId, payId = PayId, realImei = Device.InstallId, userId = UserInfo.SetData.IPlayerID };
        return StartRoutine(Req_RunIt<HttpPayRes01>("PP0001", request, UntilAnswered<HttpPayRes01>(KeepIds), repeats));
    }

    static void KeepIds(HttpPayRes01 reply)
    {
        var orders = Ledger.Orders;
        // An id that is used twice would have its second order refused as delivered.
        foreach (string id in reply.orderIds)
            if (HttpOrderInfo.IsSoundId(id) && !orders.listUnUse.Contains(id) && !Ledger.IsDelivered(id))
                orders.listUnUse.Add(id);
        if (reply.payId > 0)
            orders.payId = reply.payId;
        Ledger.Save();
    }

    void _FindPayResultOnGameStart() => StartRoutine(Req_RunIt<HttpPayRes05>("PP0005", new HttpPayReq05 { payId = PayId },
        UntilAnswered<HttpPayRes05>(reply => _SuccessPay_BuDan(reply.orderInfos)), NoLimit));

    void _SuccessPay_BuDan(List<HttpOrderInfo> listed)
    {
        foreach (var entry in listed.Where(entry => HttpOrderInfo.IsSoundId(entry.orderId)))
        {
            // Not every store passes the product on to the server; the game's own line has it, and the jewels that were promised.
            var order = QueryOrderCtrl.Recorded(entry.orderId) ?? entry;
            // Its report was lost: without another the server would list it for ever.
            if (Ledger.IsSettled(order.orderId))
                _UpdateOrderState(order.orderId, order.price, order.productId, HttpPayReq03.OnServersWord);
            Success(order, isLocal: false, isBuDan: false);
        }
    }
}
