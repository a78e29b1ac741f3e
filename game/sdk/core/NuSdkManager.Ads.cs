// Videos, banners, interstitial and native ads: each kind goes to its preferred network, else to the first.
public sealed partial class NuSdkManager
{
    public const string VIDEO_STATE_CODE_SUCCESS = "1", VIDEO_STATE_CODE_NETERROR = "2", VIDEO_STATE_CODE_FREQUENCY = "3",
        VIDEO_STATE_CODE_CLOSE = "4", VIDEO_STATE_CODE_PLAY = "5", VIDEO_STATE_CODE_READY = "6";

    /// <summary>The publisher's switch for all ads.</summary>
    public static bool isShowAd;

    /// <summary>The network whose banner is up.</summary>
    SdkBase_Ad? showingBanner;

    /// <summary>
    /// The key alone switches a kind on; its value only names the preferred network.
    /// </summary>
    public bool isShowVideoAd => Edition.Current.ads.ContainsKey("video");
    public bool isShowBannerAd => Edition.Current.ads.ContainsKey("banner");
    public bool isShowInsertAd => Edition.Current.ads.ContainsKey("insert");
    public bool isShowNativeAd => Edition.Current.ads.ContainsKey("native");

    /// <summary>
    /// Read from the edition when the manager is made, before any network is registered. So only
    /// the kind is kept, and its place in the list is looked up at each use.
    /// </summary>
    public SDK_PLUGIN videoPrefer { get; set; } = Preferred("video");
    public SDK_PLUGIN bannerPrefer { get; set; } = Preferred("banner");
    public SDK_PLUGIN insertPrefer { get; set; } = Preferred("insert");
    public SDK_PLUGIN nativePrefer { get; set; } = Preferred("native");

    public bool isShowingBanner => showingBanner != null;
    public bool isVideoReady { get; private set; }
    public bool hasAd => allAds.Count > 0;
    public SdkBase_Ad? ad => allAds.FirstOrDefault();
    public SDK_PLUGIN videoAd => allAdsPlugins.ElementAtOrDefault(IndexOf(videoPrefer));

    /// <summary>
    /// Null when ads or banners are off or no network is registered; the banner methods then do
    /// nothing.
    /// </summary>
    SdkBase_Ad? BannerNetwork => isShowAd && isShowBannerAd ? Serving(bannerPrefer) : null;

    /// <summary>False when no video was asked for: then neither callback comes.</summary>
    public bool VideoShow(Action<string>? onComplate, Action<string>? onCancel, string tag)
    {
        if (!isShowAd || !isShowVideoAd)
            return false;
        // Without a network the video counts as watched: onComplate gets the tag at once and the
        // answer is still true.
        if (Serving(videoPrefer) is { } network)
            network.VideoShow(onComplate, onCancel, tag);
        else
            onComplate?.Invoke(tag);
        return true;
    }

    /// <summary>
    /// The network is looked up anew by videoPrefer, so that must still lead to the one which was
    /// asked for the video. Success hands over the tag, the three failures hand over their code,
    /// and "5" and "6" only change isVideoReady.
    /// </summary>
    public void An_AdsCallBack(string code)
    {
        if (Serving(videoPrefer) is not { } network)
            return;
        if (code == VIDEO_STATE_CODE_SUCCESS)
            CallOnce(ref network.onVideoComplate, network.tag);
        else if (code is VIDEO_STATE_CODE_NETERROR or VIDEO_STATE_CODE_FREQUENCY or VIDEO_STATE_CODE_CLOSE)
            CallOnce(ref network.onVideoCancel, code);
        else if (code is VIDEO_STATE_CODE_PLAY or VIDEO_STATE_CODE_READY)
            isVideoReady = code == VIDEO_STATE_CODE_READY;
    }

    public void BannerShow(SDK_BANNER_POS pos)
    {
        // While a banner is up a second call does nothing, not even for another position.
        if (!isShowingBanner && BannerNetwork is { } network)
            (showingBanner = network).BannerShow(pos);
    }

    public void BannerHide()
    {
        if (BannerNetwork is not { } network)
            return;
        // bannerPrefer may have changed since the banner was shown. The network that showed it is
        // then told to hide it, and the preferred one is told in either case.
        var shown = showingBanner;
        showingBanner = null;
        if (shown != network)
            shown?.BannerHide();
        network.BannerHide();
    }

    public void An_BannerDismissed()
    {
        if (BannerNetwork is not { } network)
            return;
        showingBanner = null;
        network.BannerDismissed();
    }

    public void ShowInsertAD()
    {
        if (!isShowAd || !isShowInsertAd || Serving(insertPrefer) is not { } network)
            return;
        // The banner is taken down after the interstitial has been asked for. If that call throws,
        // the banner stays.
        network.ShowInsertAD();
        if (isShowingBanner)
            BannerHide();
    }

    /// <summary>
    /// Comparing with true makes a missing network answer false.
    /// </summary>
    public bool NativeADShow() => isShowAd && isShowNativeAd && Serving(nativePrefer)?.NativeShow() == true;

    public void NativeAdHide()
    {
        // isShowAd is not asked here, so a native ad can still be hidden after the publisher has
        // switched ads off.
        if (isShowNativeAd)
            Serving(nativePrefer)?.NativeHide();
    }

    /// <summary>The phone has brought the game to the front again.</summary>
    public void OnApplicationBack() => PhoneGuard.Try(nameof(ShowInsertAD), ShowInsertAD);

    /// <summary>
    /// An unknown kind gives -1, which becomes 0, the first network. With BUAD and VivoAd
    /// registered, VivoAd gives 1 and ADMOB gives 0.
    /// </summary>
    int IndexOf(SDK_PLUGIN preferred) => Math.Max(allAdsPlugins.IndexOf(preferred), 0);
    /// <summary>
    /// Register adds to both lists together, so one index fits both. An empty list gives null.
    /// </summary>
    SdkBase_Ad? Serving(SDK_PLUGIN preferred) => allAds.ElementAtOrDefault(IndexOf(preferred));

    /// <summary>
    /// A missing or unreadable name gives 0, which no network is registered under, so the first one
    /// serves.
    /// </summary>
    static SDK_PLUGIN Preferred(string kind) => Enum.TryParse(Edition.Current.ads.GetValueOrDefault(kind), out SDK_PLUGIN plugin) ? plugin : 0;

    // Emptied first, for the callback may ask for the next video.
    static void CallOnce(ref Action<string>? slot, string text)
    {
        // A code that comes twice finds the slot empty and calls nothing.
        var callback = slot;
        slot = null;
        callback?.Invoke(text);
    }
}
