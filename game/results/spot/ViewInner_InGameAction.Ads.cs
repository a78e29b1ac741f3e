// Jewels for a video, on the older stores that have one.
public sealed partial class ViewInner_InGameAction
{
    const int JewelsForAd = 10, AdsADay = 5, SecondsBetweenAds = 180;

    public OnclickEnhance mADBtn = null!;

    void BindAdButton()
    {
        mADBtn.Node.Active = AdvertisingSDK.judgeIsShowADBtn() && AdvertisingSDK.CanShowVideo;
        mADBtn.SetText(LocalizationFish.Get("_Video_Jewels", JewelsForAd), fromLocalization: false);
        mADBtn.onClick = _ =>
            AdvertisingSDK.ShowIosAd_CanGetReward_2("InterAdClickTime", [new() { id = "Ie_jewel_01", total = JewelsForAd }], AdsADay, SecondsBetweenAds);
    }
}
