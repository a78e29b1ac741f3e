/// <summary>The till: it makes an order of a wish, hands it to the store, and has it delivered exactly once.</summary>
public sealed partial class HttpPaymentCtrl : SingletonComponent<HttpPaymentCtrl>
{
    const float StepLock = 3;
    const int MostRefused = 100;
    /// <summary>Steps of the statistics of offers.</summary>
    const int GiftDelivered = 31, GiftGivenUp = 32;
    /// <summary>Sources of money, as the analytics service numbers them.</summary>
    const int OtherSource = 1, OneChannelSource = 2;

    /// <summary>Whether the last delivery has given its goods.</summary>
    public static bool bFahuoSuccess;

    /// <summary>Takes an order to the store. Each purchase sets its own.</summary>
    public ActionGeneric<PayAttr>? ActGoPay;
    public string m_strGiftShowPlace = "";

    /// <summary>The online orders of this run.</summary>
    readonly Dictionary<string, PayAttr> _dicCachePayAttr = [];

    /// <summary>Without one, nothing that costs money is offered.</summary>
    public static bool HasStore => Phone.IsThere || BetaMode.IsBeta || Edition.Current.debug;

    /// <summary>By which the payment server knows this installation; 0 until it has said.</summary>
    public static int PayId => Ledger.Orders.payId;

    /// <summary>Whether the statistics follow this product from its offer to its delivery.</summary>
    public static bool bGiftId(string productId) => productId != "" && ((string[])
    [
        ProductCollection.Product_Gift_SpecialRepairs, ProductCollection.Product_Gift_Experience, ProductCollection.Product_Gift_ViruZizo,
        ProductCollection.Product_Gift_ViruZizoTwo, ProductCollection.Product_Jewel_Shibai1, ProductCollection.Product_NewHandGift,
        ProductCollection.Product_Tuhao,
    ]).Contains(productId);

    /// <summary>Starts a purchase through the store. It ends in a delivery or in nothing.</summary>
    /// <param name="giftShowPlace">Where the offer was seen, for the statistics.</param>
    public void Pay(TPayMsg tPayMsg, string giftShowPlace) => PayBy(order => FishAdHelper.instance.Pay(order, _SDkCallBack), tPayMsg, giftShowPlace);

    public void ReadyToPay(TPayMsg tPayMsg)
    {
        var order = ProductCollection.ParsePayAttr(tPayMsg);
        order.ePayType = SingleAndroidPluginSdk.Instance.EPayTypeOnline;
        order.strOrderId = GetOrderId();
        if (DebugSwitch.PayLog)
            Journal.Write($"新的支付机启动:{order.ePayType} productId:{order.strProductId} price:{order.price}");
        if (bGiftId(order.strProductId))
            Preferences.Set(order.strOrderId, m_strGiftShowPlace);
        Place(order);
    }

    public void GoPay(PayAttr? order)
    {
        if (order == null)
            ViewTiny_Common.InstantiateSimple("_PayError_DataLose");
        else
        {
            Journal.Write("Payment to sdk Start->" + order.strOrderId);
            if (BuildManager.IsEditor())
                _SDkCallBack(PayInfo.Paid, order.strOrderId);
            else
            {
                ActGoPay?.Invoke(order);
                StartRoutine(PreStart.WaitNet(LookUpOpenOrders, StorePatience));
            }
        }
    }

    /// <summary>The store's answer. Its no is not final: the payment server may know better, or have known it first.</summary>
    public void _SDkCallBack(int state, string orderId)
    {
        LockAtEase();
        if (state == PayInfo.Paid)
            _SuccessPay_SDKLocal(orderId);
        else if (!Ledger.IsDelivered(orderId))
        {
            TellIfRefused(state);
            _FindPayResult(orderId);
            DelFailOrderInfoById(orderId);
        }
    }

    /// <summary>Delivers an order, unless that has been done before.</summary>
    /// <param name="isLocal">The store on this device has said that it is paid, not a server.</param>
    /// <param name="isBuDan">It comes late, and without a dialog.</param>
    public void Success(HttpOrderInfo order, bool isLocal, bool isBuDan)
    {
        if (!DeliverOnce(order, isBuDan))
            return;
        var carrier = _dicCachePayAttr.GetValueOrDefault(order.orderId)?.ePayTypeSanWang ?? PayType_SanWang.nil;
        _UpdateOrderState(order.orderId, order.price, order.productId, isLocal ? HttpPayReq03.OnChannelsWord : HttpPayReq03.OnServersWord, (int)carrier);
        EndGiftStatis(order.orderId, order.productId, GiftDelivered);
        int source = BetaMode.SDKMode == eSDKMode.C_One ? OneChannelSource : OtherSource;
        UmengSDK.Instance.CashBuyJewel(order.price, source, order.addCash);
        Journal.Write($"Delivered: price {order.price}, source {source}, jewels {order.addCash}");
    }

    /// <summary>The time of day. Where an order has that already, the next moment that is free.</summary>
    public string GetOrderId()
    {
        bool isShort = SingleAndroidPluginSdk.Instance.EPayTypeOnline == PayType_Online.baidu;
        for (var time = Clock.Now; ; time = time.AddMilliseconds(isShort ? 100 : 0.1))
        {
            string id = time.ToString(isShort ? "MMddHHmmssf" : "yyyyMMddHHmmssffff");
            if (!_dicCachePayAttr.ContainsKey(id) && !Ledger.IsDelivered(id) && QueryOrderCtrl.Recorded(id) == null)
                return id;
        }
    }

    void PayBy(ActionGeneric<PayAttr> step, TPayMsg tPayMsg, string giftShowPlace)
    {
        if (Refuses(tPayMsg))
            return;
        m_strGiftShowPlace = giftShowPlace;
        ViewMask.LockSecond(StepLock);
        ActGoPay = step;
        ReadyToPay(tPayMsg);
    }

    /// <summary>Tells the player, when there is no store or the game could not deliver what he asks for.</summary>
    static bool Refuses(TPayMsg tPayMsg)
    {
        bool possible = HasStore && HttpOrderInfo.IsSoundId(tPayMsg.m_strProductId) && ProductCollection.CanDeliver(tPayMsg.m_strProductId);
        if (!possible)
            ViewTiny_Common.InstantiateSimple("_PayError_Request");
        return !possible;
    }

    /// <summary>An answer may come in the middle of a fight, where the player needs his hands.</summary>
    static void LockAtEase()
    {
        if (FaHuoXiTong.IsAtEase)
            ViewMask.LockSecond(StepLock);
    }

    /// <summary>Who has cancelled knows it.</summary>
    static void TellIfRefused(int state)
    {
        if (state == PayInfo.Failed)
            CommonUIReminder.ShowCommonMark("_PayError_Refused");
    }

    /// <summary>The order stays open until its goods are on the disk, so whatever fails before that is made up at another start.</summary>
    /// <returns>They have just got there.</returns>
    static bool DeliverOnce(HttpOrderInfo order, bool isBuDan)
    {
        if (Ledger.IsDelivered(order.orderId))
        {
            if (Ledger.IsSettled(order.orderId))
                QueryOrderCtrl.DelOrderData(order);
            return false;
        }
        bool isDone = FaHuoXiTong.Instance.DeliverMarked(order, isBuDan) && !UserInfo.LastSaveFailed;
        if (isDone)
            QueryOrderCtrl.DelOrderData(order);
        return isDone;
    }

    /// <summary>No money is taken for an order that could not be written down.</summary>
    void Place(PayAttr order)
    {
        _dicCachePayAttr[order.strOrderId] = order;
        GoPay(QueryOrderCtrl.AddOrderData(order) ? order : null);
    }

    static void EndGiftStatis(string orderId, string productId, int step)
    {
        // The id may come from a server: only the key of a gift that was ordered here is touched.
        if (!bGiftId(productId) || !orderId.All(char.IsAsciiDigit))
            return;
        if (Preferences.GetText(orderId) is not "" and var place)
            GoUtil.GiftStatis(productId, place, step);
        Preferences.Delete(orderId);
    }

    HttpOrderInfo? Cached(string orderId) => _dicCachePayAttr.TryGetValue(orderId, out var order) ? HttpOrderInfo.Of(order) : null;

    void _SuccessPay_SDKLocal(string orderId)
    {
        if (Cached(orderId) is { } order)
            Success(order, isLocal: true, isBuDan: false);
    }

    void _SuccessPay_Server(string orderId)
    {
        if (Cached(orderId) is { } order)
            Success(order, isLocal: false, isBuDan: false);
    }

    /// <summary>The store may change its mind at a later start, and the payment server list the order as paid, so it is not forgotten.</summary>
    void DelFailOrderInfoById(string orderId)
    {
        Journal.Write("DelFailOrderInfoById");
        if (Cached(orderId) is not { } failed)
            return;
        var refused = Ledger.Open.refused;
        refused.Add(failed);
        if (refused.Count > MostRefused)
        {
            Ledger.Open.promises.Remove(refused[0].orderId);
            refused.RemoveAt(0);
        }
        if (Ledger.Save())
            QueryOrderCtrl.DelOrderData(failed);
    }
}
