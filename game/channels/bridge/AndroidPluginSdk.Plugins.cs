using static PayType_SanWang;

// Which plug-ins and components a build has, by its two ways to pay and its mode.
public sealed partial class AndroidPluginSdk
{
    readonly Dictionary<Type, AndroidPayment> plugins = [];
    Type? component;

    public AndroidPaymentCmBillingPlugin? AndroidPaymentCmBillingPlugin => Plugin<AndroidPaymentCmBillingPlugin>();
    public AndroidPaymentHuawei? AndroidPaymentHuawei => Plugin<AndroidPaymentHuawei>();
    public AndroidPaymentLtblPlugin? AndroidPaymentLtblPlugin => Plugin<AndroidPaymentLtblPlugin>();
    public AndroidPaymentPywPlugin? AndroidPaymentPywPlugin => Plugin<AndroidPaymentPywPlugin>();
    public AndroidPaymentUcPlugin? AndroidPaymentUcPlugin => Plugin<AndroidPaymentUcPlugin>();
    public AndroidPaymentYiqisanPlugin? AndroidPaymentYiqisanPlugin => Plugin<AndroidPaymentYiqisanPlugin>();
    public AndroidPaymentTelecomPlugin? AndroidPaymentTelecomPlugin => Plugin<AndroidPaymentTelecomPlugin>();
    public AndroidPaymenyMeizu? PaymentMeizu => Plugin<AndroidPaymenyMeizu>();
    public AndroidPaymentVivo? PaymentVivo => Plugin<AndroidPaymentVivo>();

    /// <summary>Once, when the ways to pay are known.</summary>
    public void initialize()
    {
        var types = SingleAndroidPluginSdk.Instance;
        OpenStore(types.EPayTypeOnline);
        if (types.EPayTypeSanWang == nil && BetaMode.SDKMode is eSDKMode.A_Only4 or eSDKMode.A_MergeOnly4)
            Journal.Write("阁下并没有安装sim卡. 不要逗我了,哦呵呵呵.");
        foreach (var carrier in CarriersOf(types.EPayTypeOnline, types.EPayTypeSanWang, BetaMode.SDKMode))
            OpenCarrier(carrier);
    }

    /// <summary>Null in a build that does not have it.</summary>
    public T? Plugin<T>() where T : AndroidPayment => (T?)plugins.GetValueOrDefault(typeof(T));

    /// <summary>Whether the activity is there for the component of that store.</summary>
    public bool Serves(Type store) => HasActivity && component == store;

    /// <summary>The carriers whose plug-ins are made, in order. One that comes twice is made and registered twice.</summary>
    public static PayType_SanWang[] CarriersOf(PayType_Online online, PayType_SanWang own, eSDKMode mode)
    {
        bool storeBillsCarriers = online is PayType_Online.uc or PayType_Online.baidu or PayType_Online.mz or PayType_Online.htc;
        PayType_SanWang[] first = storeBillsCarriers || own == nil ? [] : [own];
        return (mode, own) switch
        {
            (eSDKMode.A_Only4 or eSDKMode.A_MergeOnly4, mm) => [cm, cm, mm],
            (eSDKMode.A_Only4 or eSDKMode.A_MergeOnly4, union or telcom) => [cm, own],
            (eSDKMode.A_Only4 or eSDKMode.A_MergeOnly4, _) => [cm],
            (eSDKMode.A_MergeOnly3, _) => [.. first, mm, cm, union, telcom],
            (eSDKMode.A_MergeOne, mm or cm) => [.. first, own],
            _ => first,
        };
    }

    void OpenStore(PayType_Online online)
    {
        var store = OlderStore.Of(online);
        if (store.Plugin != null)
            Hold(store.Plugin());
        component = store.Component?.Invoke(Node).GetType();
    }

    void OpenCarrier(PayType_SanWang carrier)
    {
        switch (carrier)
        {
            case mm: Create<AndroidPaymentMmBillingPlugin>(); break;
            case cm: Create<AndroidPaymentCmBillingPlugin>(); break;
            case union: Create<AndroidPaymentUnionPlugin>(); break;
            case telcom: Create<AndroidPaymentTelecomPlugin>(); break;
            case hm: Create<AndroidPaymentHaoMengPlugin>(); break;
        }
    }

    void Create<T>() where T : AndroidPayment, new() => Hold(new T());

    void Hold(AndroidPayment plugin) => (plugins[plugin.GetType()] = plugin).initialize(this);
}
