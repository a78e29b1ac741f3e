using VideoTarget = FishAdHelper.VideoTarget;

// Another try for a video: within the store layer's allowance, or in place of jewels where the publisher wants that.
public partial class ViewInGame_FailV2
{
    const float CrossFadesIn = 1, VideoWordsWidth = 236;

    public OnclickEnhance btnVideo;
    public Sprite m_JewelSprite;

    /// <summary>Counts the lost fish, so that a video which ends late cannot bring back a later one.</summary>
    int losses;

    static bool RetriesAtVideoAd => HttpActivityVok._instance.IsFishingFailedRetryAtVideoAd && !TUI_WorldSphere.sm_bChallenge && AdvertisingSDK.CanShowVideo;

    /// <summary>After the usual buttons have been set.</summary>
    void OfferVideos()
    {
        losses++;
        btnVideo.onClick = _ => FishAdHelper.instance.ShowVideo(FreeRetryOfThisFish(), VideoTarget.Reverse);
        SetFailRetryState();
        SetShowVideo(FishAdHelper.instance.HasVideo(VideoTarget.Reverse) > 0);
        AddVideoAd();
    }

    void SetShowVideo(bool hasVideo)
    {
        btnVideo.Node.Active = hasVideo;
        m_btnQuit.Node.Active = !hasVideo;
        if (!hasVideo)
            return;
        m_btnAgain.Node.Active = m_btnAgainFree.Node.Active = false;
        var cross = btnClose.Node.Get<Sprite>();
        cross.Alpha = 0;
        cross.FadeTo(1, CrossFadesIn);
    }

    void SetFailRetryState()
    {
        m_JewelSprite.SpriteName = RetriesAtVideoAd ? "ksp" : "icons/jewel";
        m_lblRetryCost.TakeNaturalSize();
        if (RetriesAtVideoAd)
            (m_lblRetryCost.Text, m_lblRetryCost.Width) = (LocalizationFish.Get("观看视频后可重新尝试"), VideoWordsWidth);
    }

    void RetryAtVideoAd()
    {
        var retry = FreeRetryOfThisFish();
        AdvertisingSDK.ShowAd_CanGetReward("FishingFailedRetry", _ => retry(), times: 0, interval: 0);
    }

    ActionDefault FreeRetryOfThisFish() => ForThisFish(() => PreStart.GoCoroutine(_Reverse(_FreeReverse)));

    /// <summary>The pop-up keeps its buttons while a video plays, so the player may have let the fish go by its end.</summary>
    ActionDefault ForThisFish(Action retry)
    {
        int loss = losses;
        return () => PreStart.GoCoroutine(RetryWhenInFront());

        bool StillLost() => this != null && loss == losses && !_bOnReverse;

        // The fight must not begin below the workbench, nor below a bag that is on its way.
        Steps RetryWhenInFront()
        {
            while (StillLost() && (OpenPopups.Top != this || ViewMask.IsLock))
                yield return NextFrame;
            if (StillLost())
                retry();
        }
    }

    static void _FreeReverse()
    {
        StandardTrade.Instance.Consumble();
        InGameStateCtrl.SETCurrent = STATE_INGAME.Retry;
    }
}
