/*
 * Checks which calls reach the phone's ad plug-ins when the game asks for banners, videos and
 * other ads. Start builds Sdk from an edition that names the plug-ins, the test then shows ads or
 * lets time pass with Wait, and Calls or CallsOf gives the calls as one string in their order.
 * Answers to videos arrive in the shared list told. Reading the calls uses them up, so each check
 * sees only what came after the one before.
 */
using static NuSdkManager;
using static NuSdkManager.SDK_PLUGIN;

public class AdNetworkTests : OnAPhone
{
    /// <summary>
    /// Both outcomes are written to told, so a test sees which callback ran and how often.
    /// </summary>
    void ShowVideo() => Sdk.VideoShow(tag => told.Add($"watched {tag}"), code => told.Add($"failed {code}"), "t");
    Steps Tell(string text)
    {
        // Never ends by itself; it writes every 0.9 seconds until the routine is stopped from
        // outside.
        for (; ; )
        {
            yield return Seconds(0.9f);
            told.Add(text);
        }
    }

    static void ShowBanner() => Sdk.BannerShow(SDK_BANNER_POS.BOTTOM);

    /// <summary>
    /// The expected strings follow this order, so a change here must be carried over to them.
    /// </summary>
    void ShowEverything()
    {
        ShowBanner();
        Sdk.BannerHide();
        ShowVideo();
        Sdk.ShowInsertAD();
        Sdk.NativeADShow();
        Sdk.NativeAdHide();
    }

    [Theory]
    [InlineData(BUAD, "GetHandler('Android_BuAd')", "ShowBannerAd() removeBannerAd() ShowVideoAds() showInterstitialAds()", 0)]
    [InlineData(ADMOB, "GetHandler('Android_AdMob') mobileAdsInit('') rewardedVideoAdInit('video-1')",
        "bannerAdInit('banner-1') hideBannerAd() loadRewardedVideoAd() interstitialAdInit('inter-1')", 0)]
    [InlineData(ZIBAd, "GetHandler('Android_ZIBAd')", "ShowBannerAd() removeBannerAd() ShowVideoAds() showInterstitialAds() loadNativeAd() hideNativeAd()", 0)]
    [InlineData(VivoAd, "GetHandler('Android_VivoAd') loadNewVideo()", "displayBottomAd() closeBottomAd() playVideo() showInsertAd() showInsertVideoAd()", 1)]
    [InlineData(OppoAd, "GetHandler('Android_OppoAd')", "displayBottomAd() closeBottomAd() requestVideoAd() showInsertAd()", 0)]
    [InlineData(MiAd, "GetHandler('Android_MiAd') loadNewVideo()", "loadBannerAd() hideBannerAd() playVideo() requestInsertAd() showInsertVideo()", 2)]
    public void Each_network_is_called_in_its_own_words(SDK_PLUGIN network, string start, string ads, int reloadsAMinute)
    {
        Start(edition => edition with { plugins = [network] });
        Assert.Equal(start + " GetHandler('Android_Huawei')", Calls());
        Assert.Equal(ads, CallsOf(ShowEverything));
        // Only two of the networks make a call when asked to load a video ahead; for the others
        // the string stays empty.
        Assert.Equal((network, network switch { BUAD => "ShowVideoAds()", OppoAd => "requestVideoAd()", _ => "" }), (Sdk.videoAd, CallsOf(Sdk.ad!.VideoCashe)));
        // Runs just past one minute, so that the repeated loading shows: once for VivoAd, twice
        // for MiAd, not at all for the rest.
        Wait(61);
        Assert.Equal(["watched t"], told);
        Assert.Equal(string.Join(' ', Enumerable.Repeat("loadNewVideo()", reloadsAMinute)), Calls());
        // With ads switched off, only the hiding of a native ad still goes out, and only ZIBAd has
        // a call for that.
        isShowAd = false;
        Assert.Equal(network == ZIBAd ? "hideNativeAd()" : "", CallsOf(ShowEverything));
    }

    [Fact]
    public void On_ios_the_one_network_calls_native_functions()
    {
        // Two plug-ins are named, yet the calls are the same native ones with no handler fetched,
        // and neither the early loading nor the dismissed banner adds any.
        Start(edition => edition with { platform = PlayPlatform.IOS, plugins = [BUAD, MiAd] });
        ShowEverything();
        Sdk.ad!.VideoCashe();
        Sdk.An_BannerDismissed();
        Wait(1.1f);
        Assert.Equal(("app-1", ""), (SdkBase.GetParam(Sdk.ad.paramName, "id"), Sdk.ad.objLoadPath));
        Assert.Equal("adInit('app-1') adInterstitialInit('inter-1') adBannerInit('banner-1', False, True) adBannerShow() adBannerHide() adVideo('video-1') adInterstitialShow()", Calls());
        Assert.Equal(["watched t"], told);
    }

    [Fact]
    public void The_preferred_network_serves_if_it_is_there_and_a_kind_that_is_absent_is_off()
    {
        // OppoAd is there and gets the video. MiAd is not, so the banner falls to BUAD. The other
        // kinds are not in the table and stay silent.
        Start(edition => edition with { plugins = [OppoAd, BUAD], ads = new() { ["video"] = "OppoAd", ["banner"] = "MiAd" } });
        Assert.Equal("ShowBannerAd() removeBannerAd() requestVideoAd()", CallsOf(ShowEverything));
    }

    [Fact]
    public void Without_a_network_a_video_counts_as_watched()
    {
        Start(edition => edition);
        Assert.Equal("", CallsOf(ShowEverything));
        // The player gets the reward although there is nothing to show.
        Assert.Equal(["watched t"], told);
    }

    [Fact]
    public void A_debug_build_says_what_it_shows()
    {
        Start(edition => edition with { debug = true, plugins = [MiAd] });
        // The message follows the banner call but precedes the video call.
        Assert.Equal("loadBannerAd() ShowMsg('展示 小米 banner', 1)", CallsOf(ShowBanner));
        Assert.Equal("ShowMsg('播放小米视频', 1) playVideo()", CallsOf(ShowVideo));
    }

    [Fact]
    public void Without_its_ids_a_network_shows_nothing()
    {
        Start(edition => edition with { plugins = [ADMOB], @params = [] });
        Assert.Equal("hideBannerAd()", CallsOf(ShowEverything));
    }

    [Fact]
    public void Each_answer_to_a_video_is_passed_on_once()
    {
        Start(edition => edition with { plugins = [BUAD] });
        ShowVideo();
        // Seven codes lead to two entries: 3 is passed on as a failure and the first 1 as watched.
        // The unknown codes, the 4 and the repeated 1 add nothing.
        foreach (string code in (string[])["6", "", "nonsense", "3", "4", "1", "1"])
            Sdk.An_AdsCallBack(code);
        Assert.Equal(["failed 3", "watched t"], told);
    }

    [Fact]
    public void A_banner_is_shown_once_and_one_that_was_closed_stays_away_for_half_a_minute()
    {
        Start(edition => edition with { plugins = [MiAd] });
        // The second request finds the banner already shown and makes no call.
        Assert.Equal(["loadBannerAd()", ""], [CallsOf(ShowBanner), CallsOf(ShowBanner)]);
        Phone.Tell(nameof(NuSdkManager), "An_BannerDismissed", null);
        // At 29 seconds the closed banner still stays away; 2 more make 31, past the half minute,
        // and it is loaded again.
        Wait(29);
        Assert.Equal("", CallsOf(ShowBanner));
        Sdk.BannerHide();
        Wait(2);
        Assert.Equal("loadBannerAd()", CallsOf(ShowBanner));
        Assert.Equal("requestInsertAd() hideBannerAd()", CallsOf(Sdk.OnApplicationBack));
    }

    [Fact]
    public void What_a_plug_in_has_begun_it_can_end()
    {
        Start(edition => edition);
        SdkBase.StartRoutine(Tell("by name"));
        var second = SdkBase.StartRoutine(Tell("by hand"));
        SdkBase.StartRoutine(PreStart.WaitNet(() => told.Add("later"), 1));
        Wait(1.1f);
        Assert.Equal(["by name", "by hand", "later"], told);

        SdkBase.StopRoutine(second);
        SdkBase.StartRoutine(PreStart.WaitNet(() => told.Add("later"), 1));
        // Must stop the waiting routine. It would have written at about 2.1 seconds, after the
        // entry at 1.8, and so would be the last one at 2.2.
        SdkBase.CancelInvoke();
        Wait(1.1f);
        Assert.Equal("by name", told[^1]);
        SdkBase.StopRoutine(nameof(Tell));
        Wait(2);
        // Three entries from the first stretch and one from the second; none may follow once the
        // routine is stopped by its name.
        Assert.Equal(4, told.Count);
    }

    [Fact]
    public void The_list_of_other_games_is_shown_and_hidden_once()
    {
        Start(edition => edition with { plugins = [ZIBCROSS, ZIBPermission] });
        var list = Sdk.GetSpecialPlugin<ZibCross_Android>()!;
        list.ShowList(10, 20);
        // The repeated calls to show and to hide must not reach the phone, so one of each is
        // expected.
        list.ShowList(10, 20);
        list.HideList();
        list.HideList();
        Assert.Equal("GetHandler('Android_ZibCross') GetHandler('Android_ZIBPermission') GetHandler('Android_Huawei') showGame(10, 20) hideGame()", Calls());
        Assert.False(Sdk.hasAd);
    }
}
