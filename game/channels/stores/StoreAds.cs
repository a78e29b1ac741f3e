// The ads of the older stores, which the ad policy chooses between. Their replies come to the boot node.

public sealed partial class OppoSDK
{
    /// <summary>
    /// The client is the static one declared in the other part of this class, so ads and payments
    /// of the store go through the same object.
    /// </summary>
    public static void ShowSplashActivity() => shop.Call("ShowSplashActivity");
    public static void ShowInterstitialActivity() => shop.Call("ShowInterstitialActivity");
    public static void ShowBannerActivity() => shop.Call("ShowBannerActivity");
    public static void RemoveBannerAd() => shop.Call("RemoveBannerAd");
    /// <summary>
    /// The flag is read at the moment of this call, so a value that changes later reaches the phone
    /// only with another call.
    /// </summary>
    public static void SetAdvertisingOnOrOff() => shop.Call("SetAdvertisingOnOrOff", HttpActivityVok._instance.isoppogg);
    public static void ShowRewardVideo(Action<int>? action) => shop.ShowVideo("ShowRewardVideo", action);
    /// <summary>
    /// The phone finds this method by its name, and a rename would cut the reply off from the
    /// action given to ShowRewardVideo.
    /// </summary>
    void Oppo_ShowRewardVideoCallback(string msg) => shop.VideoEnded(msg);
}

public sealed partial class VivoSDK
{
    public static void ShowInterstialActivity() => shop.Call("ShowInterstialActivity");
    public static void ShowBannerAdActivity(int index) => shop.Call("ShowBannerAdActivity", index);
    public static void RemoveBannerAd() => shop.Call("RemoveBannerAd");
    public static void SetAdvertisingOnOrOff() => shop.Call("SetAdvertisingOnOrOff", HttpActivityVok._instance.isvivogg);
}

public sealed partial class QihooSDK
{
    public static void showInterstitialAdLoader() => shop.Call("showInterstitialAdLoader");
    public static void showRwdVdAdLoader(Action<int>? action) => shop.ShowVideo("showRwdVdAdLoader", action);
    void ShowRwdAdLoaderCallback(string msg) => shop.VideoEnded(msg);
}
