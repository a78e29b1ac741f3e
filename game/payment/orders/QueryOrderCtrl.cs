/// <summary>Keeps the orders that are with the store, and delivers those that it confirms only at a later start.</summary>
public sealed class QueryOrderCtrl : Component
{
    const int PaidResult = 1;

    static QueryOrderCtrl m_instance;

    bool m_isHint;

    /// <summary>Those that a store has, and has not answered.</summary>
    public static IEnumerable<HttpOrderInfo> OpenOrders => (PersistentManager.GetContents() ?? []).Select(HttpOrderInfo.FromLine).OfType<HttpOrderInfo>();

    /// <summary>Null until the start notice has gone.</summary>
    public static QueryOrderCtrl GetInstance() => m_instance;

    /// <returns>False when the disk has refused.</returns>
    public static bool AddOrderData(PayAttr order)
    {
        Ledger.Open.promises[order.strOrderId] = Promise.Of(order.strProductId);
        if (Ledger.Save() && PersistentManager.SaveContent(HttpOrderInfo.Of(order).ToLine()))
            return true;
        Ledger.Open.promises.Remove(order.strOrderId);
        return false;
    }

    public static void DelOrderData(HttpOrderInfo order) => PersistentManager.DelContent(order.ToLine());

    /// <summary>An order that is open, or has failed.</summary>
    public static HttpOrderInfo? Recorded(string orderId) => OpenOrders.Concat(Ledger.Open.refused).FirstOrDefault(order => order.orderId == orderId);

    /// <summary>Two open orders that nobody has made, for trying the make-up.</summary>
    public static void SaveOrderData()
    {
        PersistentManager.SaveContent($"201001010000000001|600|{ProductCollection.Product_Jewel_2}|0");
        PersistentManager.SaveContent($"201001010000000002|2900|{ProductCollection.Product_Jewel_0}|0");
    }

    /// <summary>The name by which the order query knows a channel.</summary>
    public static string SetQueryOrderChannel(string channel) => channel switch
    {
        "sisanjiujiu" => "p4399",
        "mz" => "meizu",
        "mi" => "xiaomi",
        _ => channel,
    };

    protected override void OnCreated() => m_instance = m_instance == null ? this : m_instance;

    protected override void OnFirstFrame() => StartRoutine(AfterLogin());

    /// <summary>The store says late that an order is paid: it had not answered, or had called it failed.</summary>
    public void CompensationOrder(string orderId)
    {
        if (Recorded(orderId) is not { } order)
            return;
        HttpPaymentCtrl.Instance.Success(order, isLocal: false, isBuDan: true);
        if (m_isHint || !Ledger.IsDelivered(orderId))
            return;
        m_isHint = true;
        FaHuoXiTong.Instance.WhenAtEase(() => ViewTiny_Common.InstantiateSimple("支付成功！"));
    }

    /// <summary>Asks the publisher whether an order is paid, and makes it up if so.</summary>
    public void QueryOrder(string orderId)
    {
        string path = "/hwpn_single/orderquery/" + Uri.EscapeDataString(SetQueryOrderChannel(BuildManager.GetChannel()));
        string content = Publisher.Content(("gameName", FishTools.gameID), ("orderId", orderId));
        Web.Get(Publisher.Signed(Edition.Current.addresses.orderQuery, path, Edition.Current.keys.serviceSalt, content), (ok, text) =>
        {
            if (ok)
                QueryOrderCallback(text, orderId);
            else
                Journal.Write("获取数据失败error = " + text);
        });
    }

    void QueryOrderCallback(string reply, string orderId)
    {
        if (reply != "" && RecordJson.Read<QueryReply>(reply)?.resultCode == PaidResult)
            CompensationOrder(orderId);
    }

    Steps AfterLogin()
    {
        yield return Until(() => FishAdHelper.isLogin);
        // The game has ended between the save of their goods and the removal of their lines.
        OpenOrders.Where(order => Ledger.IsSettled(order.orderId)).ToList().ForEach(DelOrderData);
        yield return NextFrame;
        FishAdHelper.instance.BeginBudan();
    }

    sealed record QueryReply(int resultCode);
}
