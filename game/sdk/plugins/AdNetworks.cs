/*
 * Ties each ad network to the bridge that NuSdkManager's callers use. An Android network is mostly
 * a row of handler method names passed to the Sdk_Ad_Andorid constructor, and a kind of ad it
 * lacks is simply not named there. MiAd_Android and AdMob_Android also override calls, the first
 * to hold a banner back, the second to pass ids. BUAdSdk_Ios names no handler methods: it sends
 * its calls straight to Phone.Ios, each only after CheckSetID has accepted the id it needs.
 */
using static NuSdkManager;

// The ad networks, one a row: which methods their handlers have.

public sealed class BUAdSdk_Android() : Sdk_Ad_Andorid("BuAd", banner: "ShowBannerAd", hideBanner: "removeBannerAd",
    video: "ShowVideoAds", cache: "ShowVideoAds", insert: "showInterstitialAds");

public sealed class ZIBAd_Android() : Sdk_Ad_Andorid("ZIBAd", banner: "ShowBannerAd", hideBanner: "removeBannerAd",
    video: "ShowVideoAds", insert: "showInterstitialAds", native: "loadNativeAd", hideNative: "hideNativeAd",
    toasts: ("展示 自有广告 banner", "播放自有广告视频"));

public sealed class VivoAd_Android() : Sdk_Ad_Andorid("VivoAd", banner: "displayBottomAd", hideBanner: "closeBottomAd",
    video: "playVideo", insert: "showInsertAd", native: "showInsertVideoAd", reload: 60,
    toasts: ("展示 vivo banner", "播放vivo视频"));

/// <summary>
/// Caching and showing a video name the same handler method; native ads are not named, so that
/// parameter keeps its default.
/// </summary>
public sealed class OppoAd_Android() : Sdk_Ad_Andorid("OppoAd", banner: "displayBottomAd", hideBanner: "closeBottomAd",
    video: "requestVideoAd", cache: "requestVideoAd", insert: "showInsertAd");

/// <summary>A banner that the player has closed stays away for a while.</summary>
public sealed class MiAd_Android() : Sdk_Ad_Andorid("MiAd", banner: "loadBannerAd", hideBanner: "hideBannerAd",
    video: "playVideo", insert: "requestInsertAd", native: "showInsertVideo", reload: 30,
    toasts: ("展示 小米 banner", "播放小米视频"))
{
    const float AwaySeconds = 30;

    bool isDismmised;

    public override void BannerShow(SDK_BANNER_POS pos)
    {
        if (!isDismmised)
            base.BannerShow(pos);
    }

    public override void BannerDismissed()
    {
        isDismmised = true;
        // Only the flag is cleared when the wait ends. The banner comes back with the next
        // BannerShow, not by itself.
        StartRoutine(PreStart.WaitNet(() => isDismmised = false, AwaySeconds));
    }
}

/// <summary>Each kind of ad has an id, and is left out without it.</summary>
public sealed class AdMob_Android() : Sdk_Ad_Andorid("AdMob", hideBanner: "hideBannerAd", video: "loadRewardedVideoAd")
{
    string bannerId = "", interId = "", videoId = "";

    public override void OnInit()
    {
        base.OnInit();
        CallJavaMethod("mobileAdsInit", "");
        // Comes after mobileAdsInit, so that the ad library is started before a rewarded video is
        // prepared.
        CallWithId("rewardedVideoAdInit", "video", ref videoId);
    }

    public override void BannerShow(SDK_BANNER_POS pos) => CallWithId("bannerAdInit", "banner", ref bannerId);
    public override void ShowInsertAD() => CallWithId("interstitialAdInit", "inter", ref interId);

    /// <summary>
    /// Without an id the &amp;&amp; stops before the base call, so the result is false and neither
    /// callback is handed on.
    /// </summary>
    public override bool VideoShow(Action<string>? onComplate, Action<string>? onCancel, string tag) =>
        CheckSetID("video", ref videoId) && PhoneGuard.Try(nameof(VideoShow), () => base.VideoShow(onComplate, onCancel, tag));

    /// <summary>
    /// The id goes by ref so that CheckSetID can fill the caller's field; when it returns false,
    /// the handler is not called.
    /// </summary>
    void CallWithId(string method, string key, ref string id)
    {
        if (CheckSetID(key, ref id))
            CallJavaMethod(method, id);
    }
}

public abstract class Sdk_Ad_Ios : SdkBase_Ad;

/// <summary>The one network on iOS. It calls native functions instead of a handler.</summary>
public sealed class BUAdSdk_Ios : Sdk_Ad_Ios
{
    string buId = "", bannerId = "", videoId = "", interId = "";

    public override string paramName => "IosBuAd";

    public override void OnInit()
    {
        if (CheckSetID("id", ref buId))
            Phone.Call(Phone.Ios, "adInit", buId);
        if (CheckSetID("inter", ref interId))
            Phone.Call(Phone.Ios, "adInterstitialInit", interId);
    }

    public override void BannerShow(SDK_BANNER_POS pos)
    {
        const bool nativeExpress = true;
        if (!CheckSetID("banner", ref bannerId))
            return;
        // The native banner is set up again only for a new place: a second show at TOP in a row
        // skips this and just calls adBannerShow. A missing id returns earlier and leaves
        // currentPos as it was.
        if (pos != currentPos)
            Phone.Call(Phone.Ios, "adBannerInit", bannerId, pos == SDK_BANNER_POS.TOP, nativeExpress);
        currentPos = pos;
        Phone.Call(Phone.Ios, "adBannerShow");
    }

    public override void BannerHide()
    {
        if (CheckSetID("id", ref buId))
            Phone.Call(Phone.Ios, "adBannerHide");
    }

    public override void ShowInsertAD()
    {
        if (CheckSetID("inter", ref interId))
            Phone.Call(Phone.Ios, "adInterstitialShow");
    }

    public override bool VideoShow(Action<string>? onComplate, Action<string>? onCancel, string tag)
    {
        if (!CheckSetID("video", ref videoId))
            return false;
        // The callbacks are handed over before the native call, so that they are in place however
        // soon it answers.
        AwaitVideo(onComplate, onCancel, tag);
        Phone.Call(Phone.Ios, "adVideo", videoId);
        // True means that the video was asked for, not that it was watched; the outcome is left to
        // the callbacks.
        return true;
    }
}
