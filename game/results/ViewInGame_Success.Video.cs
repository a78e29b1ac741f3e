using VideoTarget = FishAdHelper.VideoTarget;

// A video doubles the sale.
public partial class ViewInGame_Success
{
    const int LevelForVideos = 5;

    /// <summary>The screen closes with the offer, however that ends: it never waits for an ad network.</summary>
    void OfferDoubleSale()
    {
        int left = Player.m_nLevel < LevelForVideos ? 0 : FishAdHelper.instance.HasVideo(VideoTarget.SellFish);
        if (left < 1)
        {
            ResetTheWorld();
            return;
        }
        int gold = _iFishGold;
        FishAdHelper.instance.ShowVideoTips("奖励", "观看视频可获得双倍出售奖励", left, () => PayAgain(gold), cancel: null, VideoTarget.SellFish);
        ViewTiny_AdSellFish.Instance.m_actDefultHide = ResetTheWorld;
    }

    static void PayAgain(int gold)
    {
        MsgManager.Instance.AddGold(SaleReason, gold);
        UserInfo.SaveNow("Video");
        SingleView<ViewTiny_ChargeShow>.Instance.Show(ViewTiny_ChargeShow.Gold, gold);
    }
}
