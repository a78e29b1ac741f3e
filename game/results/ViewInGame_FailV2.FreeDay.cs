// On UC one lost fish a day comes back for a video, which plays only on a local network.
public partial class ViewInGame_FailV2
{
    const float FishBelowButton = 0.75f;

    public OnclickEnhance m_btnVideoAd;
    /// <summary>Stands at the fish's lower edge, so that shrinking it makes room above.</summary>
    public Node m_tmFishRoom;

    void AddVideoAd()
    {
        m_btnVideoAd.Node.Active = User.ADShow.m_iShowVideoFailV2 == 1 && SDK.Instace.IsUc;
        m_tmFishRoom.Scale = new(m_btnVideoAd.Node.Active ? FishBelowButton : 1);
        if (!m_btnVideoAd.Node.Active)
            return;
        m_btnVideoAd.isEnabled = true;
        m_btnVideoAd.onClick = null;
        if (UserInfo.CheckWifiNetwork())
            GoUtil.TryServerDay(day => m_btnVideoAd.onClick = day == User.DayFreeFishing ? _ => _NoReward() : _ => _VideoAdClick());
        else
            m_btnVideoAd.onClick = _ => _NoNetwork();
    }

    // Of a video that is not watched to its end nobody hears, so the button stays off for this fish.
    void _VideoAdClick()
    {
        m_btnVideoAd.isEnabled = false;
        SDK.Android.AndroidPaymentUcPlugin?.ShowVideoAd(ForThisFish(VideoAdCallback).Invoke);
    }

    void VideoAdCallback()
    {
        if (TUI_WorldSphere.InContest && !VemuUtil.bCanGoFish)
            _WillExit();
        else if (ViewTiny_CastingFail.IsDue())
        {
            // The day's try is not spent on tackle that cannot take it.
            m_btnVideoAd.isEnabled = true;
            SingleView<ViewTiny_CastingFail>.Instance.ShowIt();
        }
        else
        {
            PreStart.GoCoroutine(_Reverse(_FreeReverse));
            GoUtil.TryServerDay(User.SaveDateFreeFishing);
            GoUtil.Evt("UCVideoAdFishing", "1");
        }
    }

    static void _NoReward() => ViewTiny_Common.InstantiateSimple("请明日再来！");
    static void _NoNetwork() => ViewTiny_Common.InstantiateSimple("网络连接不畅！");
}
