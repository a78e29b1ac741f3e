using System.Globalization;

// The older road: an order goes to the store's own client, not through the store layer. From its answer on, all is as on the usual road.
public sealed partial class HttpPaymentCtrl
{
    const int VivoOrderMade = 200;

    /// <summary>What the payment server has said of the last vivo order.</summary>
    public string m_strVivoOrderId = "", m_strSignature = "", m_strVivoSignature = "";
    /// <summary>In yuan.</summary>
    public float m_fAmount;

    public static string VivoNotifyURL => Address.Join(Edition.Current.addresses.payment, "/androidPayment/vivo/notify.htm");
    static string urlVivo => Address.Join(Edition.Current.addresses.payment, "/androidPayment/vivo/order/get.htm");

    /// <summary>Where the store has no client that can pay, the order is made and nothing is charged.</summary>
    public void PayOri(TPayMsg tPayMsg, string giftShowPlace) =>
        PayBy(order => OlderStore.Of(SDK.Instace.EPayTypeOnline).Pay?.Invoke(order, _SDkCallBack), tPayMsg, giftShowPlace);

    public void DanjiPay3(TPayMsg tPayMsg) => DanjiPay(tPayMsg);

    /// <summary>An id from the pool, or an empty text. A pool that runs low is filled up.</summary>
    public string _TryUnuseOrder()
    {
        if (!UserInfo.LoadEnd)
            return "";
        string id = Ledger.TakeId();
        if (id != "")
            Ledger.Save();
        if (_NeedOrder() >= TopUpFrom)
            _GetOrderList(IdsAtOnce, NoLimit);
        return id;
    }

    /// <summary>Has the payment server make and sign a vivo order for one of this run's, and then pays that.</summary>
    public Routine _GetVivoOrderId(TPayMsg tPayMsg, string orderId, string notfiyUrl) => StartRoutine(Req_RunItVivo(new()
    {
        notifyUrl = notfiyUrl,
        orderAmount = tPayMsg.m_iBuyRMB,
        orderDesc = tPayMsg.m_strProductDesc,
        orderTitle = tPayMsg.m_strProductDesc,
        storeOrder = orderId,
    }));

    public void GoPayVivo(string vivoOrderId, float price, string vivoSignature, string orderId)
    {
        if (!_dicCachePayAttr.TryGetValue(orderId, out var order))
        {
            ViewTiny_Common.InstantiateSimple("_PayError_DataLose");
            return;
        }
        (order.strVivoOrderId, order.strVivoSignature, order.fPrice) = (vivoOrderId, vivoSignature, price);
        ActGoPay?.Invoke(order);
    }

    Steps Req_RunItVivo(HttpOrderReqVivo request) => AskOnce<HttpOrderResVivo>(
        answer => Web.Post(urlVivo, Web.Json(WriteReqCommon("", request)), answer), "_Order_GetFaild1", reply => TakeVivoOrder(reply, request.storeOrder));

    void TakeVivoOrder(HttpOrderResVivo reply, string orderId)
    {
        if (reply.respCode != VivoOrderMade)
        {
            ViewTiny_Common.InstantiateSimple("_Order_GetFaild1");
            return;
        }
        m_strVivoOrderId = reply.vivoOrder;
        if (!float.TryParse(reply.orderAmount, NumberStyles.Float, CultureInfo.InvariantCulture, out float amount) || !float.IsFinite(amount) || amount < 0)
        {
            Journal.Write("数据解析异常：orderAmount", Severity.Warning);
            return;
        }
        (m_fAmount, m_strSignature, m_strVivoSignature) = (amount, reply.signature, reply.vivoSignature);
        GoPayVivo(m_strVivoOrderId, m_fAmount, m_strVivoSignature, orderId);
    }

    /// <summary>One request, never repeated, for a bare record. One that fails or cannot be read is only logged.</summary>
    /// <param name="whenEmpty">The message for a reply that holds nothing.</param>
    static Steps AskOnce<T>(Action<Action<bool, string>> send, string whenEmpty, Action<T> use) where T : ReqRes
    {
        (bool Ok, string Text)? reply = null;
        send((ok, text) => reply = (ok, text));
        yield return Until(() => reply != null);
        var (arrived, body) = reply!.Value;
        if (!arrived)
            Journal.Write($"No {typeof(T).Name} has come: {body}", Severity.Warning);
        else if (body.Trim() is "" or "null")
            ViewTiny_Common.InstantiateSimple(whenEmpty);
        else if (RecordJson.Read<T>(body) is { } record)
            use(record);
    }
}
