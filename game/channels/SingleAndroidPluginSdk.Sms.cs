// Paying by SMS.
public sealed partial class SingleAndroidPluginSdk
{
    const float NoCarrierLock = 0.2f;
    const int NotPaid = 1;

    /// <summary>Of the build's own carrier; null where the bridge has not made it.</summary>
    public CarrierPlugin? Carrier => EPayTypeSanWang switch
    {
        PayType_SanWang.mm => AndriodPluginSdk.Plugin<AndroidPaymentMmBillingPlugin>(),
        PayType_SanWang.cm => AndriodPluginSdk.Plugin<AndroidPaymentCmBillingPlugin>(),
        PayType_SanWang.union => AndriodPluginSdk.Plugin<AndroidPaymentUnionPlugin>(),
        PayType_SanWang.telcom => AndriodPluginSdk.Plugin<AndroidPaymentTelecomPlugin>(),
        PayType_SanWang.hm => AndriodPluginSdk.Plugin<AndroidPaymentHaoMengPlugin>(),
        _ => null,
    };

    /// <param name="CallBack">Gets 0 for paid.</param>
    public void Pay(int payIdx, Action<int> CallBack)
    {
        if (Carrier is { } carrier)
        {
            carrier.pay(payIdx, (state, _) => CallBack(state));
            return;
        }
        ViewMask.LockSecond(NoCarrierLock);
        AndriodPluginSdk.androidCommonPlugin.showToast();
        CallBack(NotPaid);
    }

    public string GetGiftName_MM_10() => EPayTypeSanWang is PayType_SanWang.nil or PayType_SanWang.mm ? "尊享大礼包" : "10元大礼包";

    public PayType_SanWang GetSanWangType_FromAll() => AndriodPluginSdk.GetPhoneModel() switch
    {
        "123" => Player.b_MobileTypeMMorCM ? PayType_SanWang.cm : PayType_SanWang.mm,
        "456" => PayType_SanWang.union,
        "789" => PayType_SanWang.telcom,
        _ => PayType_SanWang.nil,
    };
}
