using static NuSdkManager;

// Videos for a reward, within the day's allowance, and the banner.
public sealed partial class FishAdHelper
{
    /// <summary>With the name of a target behind it: the videos that are left today.</summary>
    public const string saveStr = "fish_ad_help_";
    /// <summary>Seconds after which the music comes back although the network has said nothing.</summary>
    const float LongestVideo = 45;

    public enum VideoTarget { Sign, Charge, Reverse, SellFish, Extend, AuqaSellFish, Upgrade }

    Routine? quiet;

    bool CanPlayVideos => isShowAd && NuSdkManager.isShowAd && Sdk.hasAd && Sdk.isShowVideoAd && Phone.IsThere;

    /// <summary>How many videos may still be shown for it today. At 0 none is offered.</summary>
    public int HasVideo(VideoTarget target) => !CanPlayVideos ? 0 : target switch
    {
        VideoTarget.Charge or VideoTarget.Reverse or VideoTarget.SellFish or VideoTarget.AuqaSellFish => Preferences.GetInt(saveStr + target),
        VideoTarget.Sign or VideoTarget.Extend or VideoTarget.Upgrade => 1,
        _ => 0,
    };

    /// <summary>A network may never answer, so leave the screen usable meanwhile.</summary>
    /// <param name="onComplate">Once, and only when the video was watched to its end.</param>
    /// <param name="onCancel">It was closed early, or there was none.</param>
    public void ShowVideo(ActionDefault? onComplate, VideoTarget target, ActionDefault? onCancel = null)
    {
        if (HasVideo(target) < 1)
        {
            onCancel?.Invoke();
            return;
        }
        bool watched = false;
        StopRoutine(quiet);
        quiet = StartRoutine(KeepMusicDown());
        if (!PhoneGuard.Try(nameof(ShowVideo), () => Sdk.VideoShow(Done, Cancelled, "")))
            Cancelled(VIDEO_STATE_CODE_NETERROR);

        void Done(string tag)
        {
            watched = true;
            StopRoutine(quiet);
            SpendVideo(target);
            onComplate?.Invoke();
        }

        void Cancelled(string code)
        {
            // Some networks also report that a watched video was closed.
            if (watched)
                return;
            StopRoutine(quiet);
            onCancel?.Invoke();
            if (code != VIDEO_STATE_CODE_CLOSE)
                Sdk.ShowMessage(code == VIDEO_STATE_CODE_FREQUENCY ? "广告还没准备好，请稍后再试" : "连接失败", MESSAGE_LONG);
        }
    }

    /// <summary>Asks first. Neither the Back key nor a video that is then cancelled tells the caller anything.</summary>
    /// <param name="remain">Below 0 no count is shown.</param>
    public void ShowVideoTips(string title, string content, int remain, ActionDefault? onComplate, ActionDefault? cancel, VideoTarget target)
    {
        var offer = ViewTiny_AdSellFish.InstantiateIt();
        offer.TitleText(title);
        offer.ContentText(content);
        offer.RemainTimes(remain);
        offer.ActJudge = _ =>
        {
            offer.Hide();
            ShowVideo(onComplate, target);
        };
        offer.ActHide = _ => cancel?.Invoke();
        offer.Show();
    }

    public void ShowBanner()
    {
        if (isShowAd)
            PhoneGuard.Try(nameof(ShowBanner), () => Sdk.BannerShow(SDK_BANNER_POS.BOTTOM));
    }

    public void HideBanner()
    {
        if (isShowAd)
            PhoneGuard.Try(nameof(HideBanner), Sdk.BannerHide);
    }

    static Steps KeepMusicDown()
    {
        VoiceCtrl_Etc.Instance.SetVoicePause(true);
        try { yield return RealSeconds(LongestVideo); }
        finally { VoiceCtrl_Etc.Instance.SetVoicePause(false); }
    }

    // On the disk at once: else pulling the plug would win the video back.
    static void SpendVideo(VideoTarget target)
    {
        Preferences.Set(saveStr + target, Math.Max(Preferences.GetInt(saveStr + target) - 1, 0));
        Preferences.Save();
    }
}
