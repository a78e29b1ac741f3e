/*
 * Routes each request for an ad to the SDK of the current channel: oppo and vivo have their own
 * branches, and other channels share a third. Most requests end in Dispatch, which does nothing
 * when its condition is false or the channel has no action; reward videos go through VideoPlayer
 * instead, chosen afresh at each call. The popup limits show nothing themselves. Two of them, like
 * the daily splash, keep counters in Preferences, so asking changes later answers.
 */
using static PayType_Online;

/// <summary>Which of the older stores' ads may be shown, and by whom. The publisher has two sets of switches for them.</summary>
public sealed partial class AdvertisingSDK : Component
{
    const int BannerIndex = 1, mPopupAdLimitIndex = 3;

    static PayType_Online Channel => SingleAndroidPluginSdk.Instance.EPayTypeOnline;
    static HttpActivityVok Remote => HttpActivityVok._instance;

    static bool Gate => Phone.IsThere && !BuildManager.IsEditor() && BetaMode.SDKMode == eSDKMode.C_One;
    /// <summary>
    /// Only the value 1 means on. Channels other than oppo and vivo share one switch. Gate is not
    /// part of this, unlike in SecondSwitch.
    /// </summary>
    static bool FirstSwitch => Channel switch { oppo => Remote.isoppogg, vivo => Remote.isvivogg, _ => Remote.issharegg } == 1;
    static bool SecondSwitch => Gate && Channel switch { oppo => Remote.isoppogg_2, vivo => Remote.isvivogg_2, _ => Remote.issharegg_2 } == 1;

    /// <summary>Who plays a video for a reward; null where nobody does.</summary>
    static Action<Action<int>>? VideoPlayer => !Gate || !FirstSwitch ? null : Channel switch
    {
        oppo => OppoSDK.ShowRewardVideo,
        qihoo => QihooSDK.showRwdVdAdLoader,
        huawei => KZSDK.ShowAdVideo,
        _ => null,
    };

    /// <summary>Without it, show no button that leads to one of the offers.</summary>
    public static bool CanShowVideo => VideoPlayer != null;

    protected override void OnFirstFrame() => SetAdvertisingOnOrOff();

    public static void SetAdvertisingOnOrOff() => Dispatch(Gate, OppoSDK.SetAdvertisingOnOrOff, VivoSDK.SetAdvertisingOnOrOff, null);
    public static void ShowSplashActivity() => Dispatch(Gate && FirstSwitch, OppoSDK.ShowSplashActivity, null, null);
    /// <summary>
    /// The choice for qihoo counts only in the third branch, since Dispatch takes oppo and vivo
    /// first.
    /// </summary>
    public static void ShowInterstitialActivity() => ShowInterstitial(FirstSwitch, Channel == qihoo ? QihooSDK.showInterstitialAdLoader : KZSDK.ShowADInterval);
    public static void ShowRwdVdAd() => ShowInterstitial(FirstSwitch, KZSDK.ShowADInterval);
    public static void ShowInterstitialActivity_SecondSwitch() => ShowInterstitial(SecondSwitch, KZSDK.ShowADInterval);
    public static void ShowBannerActivity_SecondSwitch() => Dispatch(SecondSwitch, OppoSDK.ShowBannerActivity, () => VivoSDK.ShowBannerAdActivity(BannerIndex), KZSDK.ShowADBanner);
    public static void RemoveBannerAd_2() => Dispatch(SecondSwitch, OppoSDK.RemoveBannerAd, VivoSDK.RemoveBannerAd, KZSDK.RemoveADBanner);

    /// <param name="rewardCallback">When the video was watched.</param>
    public static void ShowAndroidVideoAd_2(Action<int> rewardCallback) => VideoPlayer?.Invoke(rewardCallback);

    public static bool judgeIsShowADBtn() => Channel != oppo && FirstSwitch;
    public static bool judgeIsShowADBtn_2() => SecondSwitch;
    public static bool judgeIsShowLuckDrawBtn() => BetaMode.SDKMode == eSDKMode.C_IOS || (Channel == oppo && FirstSwitch);

    /// <summary>At the first start of a day.</summary>
    public static void ShowSplashActivity_Once()
    {
        // The date in the key gives each day its own counter. Gate comes first, so a start that it
        // blocks does not use up the day's splash.
        if (Gate && CountUp(VemuUtil.SafeDate8(Clock.Now) + "ShowSplashActivity") == 1)
            ShowSplashActivity();
    }

    // Limits for ads that pop up. The first two count the times that they are asked.
    public static bool IsCanShowAd_TimeLimit(string key, List<int> noPopupsTimeList) => !noPopupsTimeList.Contains(CountUp(key));
    /// <summary>
    /// True at every third asking: counts 1 and 2 give false, 3 gives true, then 6 and 9.
    /// </summary>
    public static bool IsCanShowAd_TimeLimit_2(string key) => CountUp(key) % mPopupAdLimitIndex == 0;
    public static bool IsCanShowAd_ChapterLimit(List<int> noPopupsChapterList) => !noPopupsChapterList.Contains(User.m_iMapIdx);
    public static bool IsCanShowAd_GuideLimit() => !PreStart.FirstGuide;
    /// <summary>
    /// The list is compared with the stored days plus one: at 0 stored days, a 1 in the list blocks
    /// the ad.
    /// </summary>
    public static bool IsCanShowAd_DaysLimit(List<int> noPopupsDaysList) => !noPopupsDaysList.Contains(Player.m_iSignKeeypDay + 1);

    static void ShowInterstitial(bool allowed, Action elsewhere) => Dispatch(allowed, OppoSDK.ShowInterstitialActivity, VivoSDK.ShowInterstialActivity, elsewhere);

    static void Dispatch(bool allowed, Action onOppo, Action? onVivo, Action? elsewhere)
    {
        // A null action means that this channel has nothing to show, and the call passes silently.
        if (allowed)
            (Channel switch { oppo => onOppo, vivo => onVivo, _ => elsewhere })?.Invoke();
    }

    /// <summary>
    /// Returns the count including this call, and saves it at once so that it outlasts a restart.
    /// </summary>
    static int CountUp(string key)
    {
        int count = Preferences.GetInt(key) + 1;
        Preferences.Set(key, count);
        Preferences.Save();
        return count;
    }
}
