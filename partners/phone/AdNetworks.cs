/*
 * Answers the ad calls of the newer networks' handlers and of the older stores' activity. Only
 * videos send a result; banners and the other kinds are accepted without a reply. Fill puts the ad
 * ids into the edition, and Open registers the methods from the two tables, giving every video the
 * same heard name so that one fault setting can address them whatever the network calls its
 * method.
 */
namespace Partner;

/// <summary>The phone's ads. A video is watched to its end; "refuse" has none ready, "cancel" closes it early.</summary>
public sealed class AdNetworks : Party
{
    /// <summary>What every network's video is heard as.</summary>
    public const string Video = "video";

    static readonly (string Handler, string Video, string Others)[] networks =
    [
        ("Android_BuAd", "ShowVideoAds", "ShowBannerAd removeBannerAd showInterstitialAds"),
        ("Android_AdMob", "loadRewardedVideoAd", "mobileAdsInit rewardedVideoAdInit bannerAdInit interstitialAdInit hideBannerAd"),
        ("Android_ZIBAd", "ShowVideoAds", "ShowBannerAd removeBannerAd showInterstitialAds loadNativeAd hideNativeAd"),
        ("Android_VivoAd", "playVideo", "loadNewVideo displayBottomAd closeBottomAd showInsertAd showInsertVideoAd"),
        ("Android_OppoAd", "requestVideoAd", "displayBottomAd closeBottomAd showInsertAd"),
        ("Android_MiAd", "playVideo", "loadNewVideo loadBannerAd hideBannerAd requestInsertAd showInsertVideo"),
        (Phone.Ios, "adVideo", "adInit adInterstitialInit adInterstitialShow adBannerInit adBannerShow adBannerHide"),
    ];

    /// <summary>The older stores play theirs in the activity, and answer to the boot node.</summary>
    static readonly (string Method, string Reply)[] olderVideos =
        [("adVideoShow", "ShowAdVideoCallback"), ("ShowRewardVideo", "Oppo_ShowRewardVideoCallback"), ("showRwdVdAdLoader", "ShowRwdAdLoaderCallback")];

    protected internal override Edition Fill(Edition edition)
    {
        (string, string)[] ids = [("id", "app-1"), ("video", "video-1"), ("banner", "banner-1"), ("inter", "inter-1")];
        // The inner call's edition goes into the outer one, so that the result carries both sets,
        // each with the same four ids.
        return Partners.WithParams(Partners.WithParams(edition, "Android/Ads/Android_AdMob", ids), "IosBuAd", ids);
    }

    protected internal override void Open()
    {
        foreach (var (handler, video, others) in networks)
        {
            Partners.OnPhone(handler, others);
            // "1" is a video watched to its end, "3" one that was not ready and "4" one closed
            // early.
            Partners.OnPhone(handler, video, call => call.Tell(StoreLayer.Manager, "An_AdsCallBack", call.Outcome("1", "3", "4")), _ => Video);
        }
        // Here a refusal and a cancel give the same text, so the game cannot tell them apart. Each
        // method has its own reply name.
        foreach (var (method, reply) in olderVideos)
            Partners.OnPhone(Phone.Activity, method, call => call.Tell(StoreLayer.BootNode, reply, call.Outcome("success", "faild", "faild")), _ => Video);
        // These share the activity with other parties' methods, so a name added here must not be
        // one that already has a handler.
        Partners.OnPhone(Phone.Activity, "InitAd ShowADWin ShowADInterval ShowADBanner RemoveADBanner SetAdvertisingOnOrOff ShowSplashActivity " +
            "ShowInterstitialActivity ShowInterstialActivity showInterstitialAdLoader ShowBannerActivity ShowBannerAdActivity RemoveBannerAd");
    }
}
