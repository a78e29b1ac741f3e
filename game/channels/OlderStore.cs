/*
 * Maps each store to delegates that create its plug-in, add its component to a node and start a
 * payment. Building the record runs none of them; that is left to whoever holds it, who must
 * expect null for any part a store lacks. A payment step is either a method called directly, one
 * wrapped in Held, which first looks up the plug-in, or one wrapped in After, which starts a login
 * check as a coroutine. OlderAccount borrows Held for its own payment entries.
 */
using static AndroidPluginSdk;
using static HttpPaymentCtrl;
using static PayType_Online;

/// <summary>What a build for one of the older stores has: its plug-in, its component, and the step that takes an order there.</summary>
public sealed record OlderStore(Func<AndroidPayment>? Plugin = null, Func<Node, Component>? Component = null, Action<PayAttr, Answer>? Pay = null)
{
    static AndroidPluginSdk Bridge => SDK.Android;

    /// <summary>
    /// A store not listed gets a record with every part null, not a null record as from
    /// OlderAccount.Of. Some stores share a plug-in class, anzhi with match and huawei with sougou,
    /// so a change to such a class reaches both. A listed store may still have no Pay, as with
    /// match or kugou.
    /// </summary>
    public static OlderStore Of(PayType_Online store) => store switch
    {
        mi => new(New<AndroidPaymentMiPlugin>, Add<MiSDK>, After(SpecialMICheckLogin)),
        oppo => new(New<AndroidPaymentOppoPlugin>, Add<OppoSDK>, OppoSDK.doPay),
        qihoo => new(New<AndroidPaymentQiHooPlugin>, Add<QihooSDK>, After(SpecialQiHooCheckLogin)),
        uc or wdj => new(New<AndroidPaymentUcPlugin>, Add<UCSDK>, UCSDK.doPay),
        baidu => new(New<AndroidPaymentBaiduPlugin>, Add<BaiduSDK>, BaiduSDK.doSdkPay),
        anzhi => new(New<AndroidPaymentAnzhi>, Pay: Held<AndroidPaymentAnzhi>(plugin => plugin.doSdkPay)),
        match => new(New<AndroidPaymentAnzhi>),
        vivo => new(New<AndroidPaymentVivo>, Add<VivoSDK>, VivoSDK.Pay),
        lenovo => new(New<AndroidPaymentLenovo>, Pay: Held<AndroidPaymentLenovo>(plugin => plugin.Pay)),
        mz => new(New<AndroidPaymenyMeizu>, Add<MzSDK>, After(SpecialMeizuCheckLogin)),
        meizu => new(New<AndroidPaymentMeiZuSingle>),
        kupai => new(New<AndroidPaymentKupaiPlugin>, Pay: Held<AndroidPaymentKupaiPlugin>(plugin => plugin.doPay)),
        huawei => new(New<AndroidPaymentHuawei>, Add<HuaweiSDK>, HuaweiSDK.doSdkPay),
        sougou => new(New<AndroidPaymentHuawei>, Add<SogouSDK>, SogouSDK.doSdkPay),
        jinli => new(New<AndroidPaymentJinli>, Add<JinliSDK>, JinliSDK.doPay),
        sisanjiujiu or m4399 => new(null, Add<M4399SDK>, M4399SDK.doPay),
        youku => new(New<AndroidPaymentYoukuPlugin>, Pay: Held<AndroidPaymentYoukuPlugin>(plugin => plugin.Pay_)),
        qq_yingyongbao => new(New<AndroidPaymentYingYongBaoPlugin>, Add<QQ_YYBSDK>, After(SpecialQQ_YYB_CheckLogin)),
        iqiyi => new(New<AndroidPaymentIqiyiPlugin>, Pay: Held<AndroidPaymentIqiyiPlugin>(plugin => plugin._Pay)),
        samsung => new(New<AndroidPaymentSamsung>, Add<SamsungSDK>, SamsungSDK.doPay),
        htc => new(New<AndroidPaymentHtcPlugin>, Add<HTCSDK>, After(SpecialHtcCheckLogin)),
        yiqisan => new(New<AndroidPaymentYiqisanPlugin>),
        kugou => new(New<AndroidPaymentKuGouPlugin>),
        mzw => new(New<AndroidPaymentMzwPlugin>, Add<MzwSDK>, After(SpecialMzwCheckLogin)),
        pyw => new(New<AndroidPaymentPywPlugin>, Pay: Held<AndroidPaymentPywPlugin>(_ => After(SpecialPywCheckLogin))),
        ninegame => new(New<AndroidPaymentNineGamePlugin>, Pay: Held<AndroidPaymentNineGamePlugin>(plugin => plugin.pay)),
        vemu => new(New<AndroidPaymentVemu>, Pay: Held<AndroidPaymentVemu>(plugin => plugin.Pay)),
        ltbl => new(New<AndroidPaymentLtblPlugin>, Pay: Held<AndroidPaymentLtblPlugin>(_ => After(SpecialLtblCheckLogin))),
        douyin => new(Pay: (order, done) => FishAdHelper.instance.Pay(order, done.Invoke)),
        _ => new(),
    };

    /// <summary>A step that needs the plug-in, and does nothing in a build without it.</summary>
    public static Action<PayAttr, Answer> Held<T>(Func<T, Action<PayAttr, Answer>> step) where T : AndroidPayment => (order, done) =>
    {
        // The plug-in is looked up at each payment, not when the record is built, so the record
        // may be made before the plug-in exists. Without one, done is never called. The step
        // receives the plug-in and returns the method that pays; pyw and ltbl ignore the argument
        // and use the lookup only as a condition.
        if (Bridge.Plugin<T>() is { } plugin)
            step(plugin)(order, done);
    };

    /// <summary>
    /// Passed by name in the table above, so a plug-in is constructed only when the delegate is
    /// called, and anew at each call.
    /// </summary>
    static AndroidPayment New<T>() where T : AndroidPayment, new() => new T();
    static Component Add<T>(Node boot) where T : Component, new() => boot.Add<T>();

    /// <summary>A login check pays, and answers the till, by itself.</summary>
    static Action<PayAttr, Answer> After(Func<PayAttr, Steps> check) => (order, _) => PreStart.GoCoroutine(check(order));
}
