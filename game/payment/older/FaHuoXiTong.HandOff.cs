// The oldest way to a store: an order that a server has numbered is looked up by its product, handed on, and followed until it has ended.
public sealed partial class FaHuoXiTong
{
    /// <summary>By product id; a vivo order by its amount.</summary>
    public readonly Dictionary<string, PayAttr?> _dicCachePayAttr = [];
    /// <summary>By order id, the payments that are under way.</summary>
    public readonly Dictionary<string, PayingState> _dicOhehe = [];
    public ActionGeneric<PayAttr>? ActGoPay;

    bool IsPaying => _dicOhehe.Values.Any(_CheckPayingState);

    public static bool _CheckPayingState(PayingState state) => state is PayingState.Ready or PayingState.SDKPaySuccess or PayingState.Reward;

    /// <summary>Empty for an id that is none of Lenovo's.</summary>
    public static string LenovoProductId(int transId) => ((string[])
    [
        ProductCollection.Product_Jewel_2, ProductCollection.Product_Jewel_0, ProductCollection.Product_Jewel_3, ProductCollection.Product_Jewel_1,
        ProductCollection.Product_Jewel_4, ProductCollection.Product_Jewel_5, ProductCollection.Product_Tuhao, ProductCollection.Product_NewHandGift,
    ]).ElementAtOrDefault(transId - 2) ?? "";

    public void GoPay(PaymentOrder order) => HandOff(order.productId, order.orderId);

    public void GoPayLenovo(string transId, PaymentOrder order) => HandOff(order.productId, order.orderId, cached =>
    {
        cached.strTransId = transId;
        if (DebugSwitch.PayLog)
            cached.LogIt();
    });

    public void GoPayVivo(VivoOrder order) => HandOff(OrderForms.Price(FormattableString.Invariant($"{order.amount}"), beta: OrderForms.Cent), order.localOrderId,
        cached => (cached.strVivoOrderId, cached.strVivoSignature, cached.fPrice) = (order.order, order.signature, order.amount));

    public void PayingStateRefresh(string orderId, PayingState state)
    {
        if (_CheckPayingState(state))
            _dicOhehe[orderId] = state;
        else
            _dicOhehe.Remove(orderId);
        RatioTo(IsPaying);
    }

    public void ElseTryToMax() => RatioTo(true);

    public void ElseTryToMin()
    {
        Note(IsPaying ? "ElseTryToMin -> try fail" : "ElseTryToMin -> try suc");
        if (!IsPaying)
            RatioTo(false);
    }

    static void RatioTo(bool isToMax) => Note(isToMax ? "Net Ratio Try Max.." : "Net Ratio Try Min..");

    static void Note(string line)
    {
        if (DebugSwitch.PayLog)
            Journal.Write(line);
    }

    void HandOff(string? key, string? orderId, Action<PayAttr>? complete = null)
    {
        if (_dicCachePayAttr.GetValueOrDefault(key ?? "") is not { } cached)
        {
            ViewTiny_Common.InstantiateSimple("很抱歉,请求付费的数据弄丢了...");
            return;
        }
        cached.strOrderId = orderId ?? "";
        complete?.Invoke(cached);
        PayingStateRefresh(cached.strOrderId, PayingState.Ready);
        if (!BuildManager.IsEditor())
            ActGoPay?.Invoke(cached);
    }
}
