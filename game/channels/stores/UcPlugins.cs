using static AndroidPluginSdk;
using static OrderForms;

// Three stores share one invoker class. Only UC itself shows videos and interstitials.

public abstract class UcFamilyPlugin() : AndroidPayment("UcPayment", "sdk_Pay", "sdk_Exit", "showVideoAd")
{
    const int Cancelled = -1;

    public void Pay_(PayAttr o, Answer? done) => Order("sdk_Pay", o, done, () => Members(
        ("orderId", o.strOrderId), ("title", o.productTitle), ("productId", o.strProductId), ("desc", o.productDescription),
        ("price", Price(o.YuanText, beta: Cent)), ("amount", o.amount), ("payCode", "0")));
    public void Exit_(Action? done) => Send("sdk_Exit", (_, _) => done?.Invoke());
    public void ShowBannerAd() => Send("showBannerAd");

    /// <summary>The SIM card's carrier. These stores read China Mobile's flag the other way round.</summary>
    public static int GetPhoneType() => (int)(SDK.Instace.GetSanWangType_FromAll() switch
    {
        PayType_SanWang.cm => PayType_SanWang.mm,
        PayType_SanWang.mm => PayType_SanWang.cm,
        var other => other,
    });

    protected override void OnReply(string method, int state, string message)
    {
        base.OnReply(method, state, message);
        if (method == "sdk_Pay" && state == Cancelled && User.ADShow.m_iShowInterstitialPay == 1)
            AfterCancel();
    }

    protected virtual void AfterCancel() => GoUtil.Evt("UCIntertitialAdCannelPay", "1");
}

public sealed class AndroidPaymentUcPlugin : UcFamilyPlugin
{
    public void ShowIntertitialAd() => Send("showInterstitialAd");

    /// <param name="watched">Runs at every report of a finished video, until another takes its place.</param>
    public void ShowVideoAd(Action? watched) => Send("showVideoAd", watched == null ? null : (state, _) =>
    {
        if (state == 0)
            watched();
    });

    protected override void AfterCancel()
    {
        ShowIntertitialAd();
        base.AfterCancel();
    }
}

public sealed class AndroidPaymentYoukuPlugin : UcFamilyPlugin;

public sealed class AndroidPaymentWdj : UcFamilyPlugin;
