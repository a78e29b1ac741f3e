// The ads of the older stores: jewels for a video, and an interstitial for a pause.
public sealed partial class ViewInner_InGameAction
{
    const int JewelsForAd = 10, AdsADay = 5, SecondsBetweenAds = 180;

    public OnclickEnhance mADBtn;

    /// <summary>For who pauses by the button; one who has looked away would not see it.</summary>
    public static void ShowIntertitialAd()
    {
        if (User.ADShow.m_iShowInterstitialPause != 1)
            return;
        if (SDK.Instace.IsUc)
        {
            SDK.Android.AndroidPaymentUcPlugin?.ShowIntertitialAd();
            GoUtil.Evt("UCIntertitialAdPause", "1");
        }
        else if (SDK.Instace.EPayTypeOnline == PayType_Online.mz)
        {
            SDK.Android.PaymentMeizu?.ShowIntertitialAd();
            GoUtil.Evt("MZIntertitialAdPause", "1");
        }
    }

    void BindAdButton()
    {
        mADBtn.Node.Active = AdvertisingSDK.judgeIsShowADBtn() && AdvertisingSDK.CanShowVideo;
        mADBtn.SetText(LocalizationFish.Get("_Video_Jewels", JewelsForAd), fromLocalization: false);
        mADBtn.onClick = _ =>
            AdvertisingSDK.ShowIosAd_CanGetReward_2("InterAdClickTime", [new() { id = "Ie_jewel_01", total = JewelsForAd }], AdsADay, SecondsBetweenAds);
    }
}
