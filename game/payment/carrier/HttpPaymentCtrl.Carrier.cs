// Purchases on the phone bill: through the store with an id from the pool, and by SMS when the pool is empty.
public sealed partial class HttpPaymentCtrl
{
    const int IdRepeats = 3;
    /// <summary>Seconds. The carrier's answer names no purchase, so for so long no second one begins.</summary>
    const float SmsPatience = 60;

    bool hasSentSms;
    double smsDue;

    static List<LocaDanjiList> Unreported => Ledger.CarrierOrders.m_ListDanji;

    /// <summary>In place of the order id that a purchase by SMS lacks.</summary>
    static string NewestSms => $"sms{Ledger.Open.sms.Count}";

    public void DanjiPay(TPayMsg tPayMsg)
    {
        if (Refuses(tPayMsg))
            return;
        if (BuildManager.IsEditor())
        {
            FaHuoXiTong.Instance.DanjiFahuo(tPayMsg.m_strProductId, false, OrderOf(tPayMsg));
            return;
        }
        ViewMask.LockSecond(StepLock);
        ActGoPay = order => FishAdHelper.instance.Pay(order, _SDkCallBack);
        ReadyToDanjiPay(tPayMsg);
    }

    /// <summary>Before the carrier is asked, for its answer names no product. What earlier runs still waited for is given up.</summary>
    /// <returns>False when no money may be taken: the carrier has no code for it, another still waits, or the disk has refused. The player has been told.</returns>
    public bool BeginSms(TPayMsg tPayMsg)
    {
        string? obstacle = SDK.Instace.Carrier?.HasCode(tPayMsg.m_nPayType) == false ? "_PayError_Request"
            : Ledger.Open.sms.Count > 0 && Clock.RealTime < smsDue ? "_PayError_SmsWaits"
            : null;
        if (obstacle != null)
        {
            ViewTiny_Common.InstantiateSimple(obstacle);
            return false;
        }
        if (!hasSentSms)
            Ledger.Open.sms.Clear();
        hasSentSms = true;
        smsDue = Clock.RealTime + SmsPatience;
        Ledger.Open.sms.Add(tPayMsg);
        Ledger.Open.promises[NewestSms] = Promise.Of(tPayMsg.m_strProductId);
        if (Ledger.Save())
        {
            StartRoutine(PreStart.WaitNet(() => TellIfSilent(tPayMsg), SmsPatience));
            return true;
        }
        Ledger.Open.promises.Remove(NewestSms);
        Ledger.Open.sms.Remove(tPayMsg);
        GoPay(null);
        return false;
    }

    /// <summary>An answer settles the newest purchase that waits, and an answer too many nothing.</summary>
    public void EndSms(int state)
    {
        if (Ledger.Open.sms is not [.., var bought])
            return;
        Ledger.AsOne(() =>
        {
            var order = OrderOf(bought);
            order.orderId = NewestSms;
            Ledger.Open.sms.Remove(bought);
            if (state == PayInfo.Paid)
            {
                FaHuoXiTong.Instance.DanjiFahuo(bought.m_strProductId, false, order);
                AddLocalDanjiList("", bought, (int)SDK.Instace.EPayTypeSanWang);
            }
            Ledger.Open.promises.Remove(order.orderId);
        });
    }

    static void TellIfSilent(TPayMsg tPayMsg)
    {
        if (Ledger.Open.sms.Contains(tPayMsg))
            FaHuoXiTong.Instance.TellThatItWaits();
    }

    /// <summary>Without an id.</summary>
    static HttpOrderInfo OrderOf(TPayMsg tPayMsg) => HttpOrderInfo.Of(ProductCollection.ParsePayAttr(tPayMsg));

    public void AwaitEarlierSms()
    {
        smsDue = Clock.RealTime + SmsPatience;
        SDK.Instace.Carrier?.AwaitPay((state, _) => OnceLoaded(() => EndSms(state)));
    }

    public void AddLocalDanjiList(string orderId, TPayMsg tPayMsg, int smsId) => Unreported.Add(new()
    {
        tPayMsg = tPayMsg,
        orderId = orderId,
        bHaveOrder = orderId == "",
        price = (int)MathF.Ceiling(tPayMsg.m_iBuyRMB),
        productId = tPayMsg.m_strProductId,
        smsId = smsId,
        state = HttpPayReq03.OnChannelsWord,
    });

    public void DeleLocalDanjiList(int index) => Unreported.RemoveAt(index);

    public void SaveDanjiPayInfo() => Ledger.Save();

    void ReadyToDanjiPay(TPayMsg tPayMsg)
    {
        var order = ProductCollection.ParsePayAttr(tPayMsg);
        order.ePayTypeSanWang = SingleAndroidPluginSdk.Instance.EPayTypeSanWang;
        if (DebugSwitch.PayLog)
            Journal.Write($"新的支付机启动:{order.ePayTypeSanWang} productId:{order.strProductId}");
        order.strOrderId = _TryUnuseOrderDanji(tPayMsg);
        if (order.strOrderId != "")
            Place(order);
    }

    /// <summary>An id from the pool. When there is none the purchase goes by SMS, and the text is empty.</summary>
    static string _TryUnuseOrderDanji(TPayMsg tPayMsg)
    {
        string id = Ledger.TakeId();
        if (id == "")
            MsgManager.Instance.Buy_Danji(tPayMsg, null);
        return id;
    }

    /// <summary>Reports the purchases by SMS for which the pool has an id. The ids that it asks for serve the next start.</summary>
    void _FindDanjiPayResultOnGameStart()
    {
        int lacking = Unreported.Count - Ledger.Orders.listUnUse.Count;
        if (lacking > 0)
            _GetOrderList(lacking, IdRepeats);
        foreach (var sms in Unreported.ToArray())
        {
            string id = sms.bHaveOrder ? Ledger.TakeId() : sms.orderId;
            if (id == "")
                continue;
            Ledger.MarkDelivered(id);
            DeleLocalDanjiList(Unreported.IndexOf(sms));
            SaveDanjiPayInfo();
            _UpdateOrderState(id, sms.price * ProductCollection.FenInAYuan, sms.productId, HttpPayReq03.OnChannelsWord, sms.smsId);
        }
    }
}
