using VideoTarget = FishAdHelper.VideoTarget;

// Energy for a video. While there is one, it takes the place of the purchase.
public partial class ViewTiny_BuyCharge
{
    const int OfferedEnergy = 20, OffersADay = 4, SecondsBetweenOffers = 60;

    public OnclickEnhance videoBtn, getBtn;
    public Label adChargeCount;
    /// <summary>It gives way to getBtn.</summary>
    public Node m_goTip;

    public static bool HasVideo => FishAdHelper.instance.HasVideo(VideoTarget.Charge) >= 1;

    /// <param name="complate">When the energy has been added.</param>
    /// <param name="cancel">When the video was not watched, or there was none.</param>
    public static void VideoAndCharge(ActionDefault? complate, ActionDefault? cancel)
    {
        int energy = FishAdHelper.adChargeCount;
        FishAdHelper.instance.ShowVideo(() => MsgManager.Instance.BuyEnergy(energy, 0, () =>
        {
            UserInfo.SaveNow("Video");
            SingleView<ViewTiny_ChargeShow>.Instance.Show(energy);
            complate?.Invoke();
        }), VideoTarget.Charge, cancel);
    }

    public override void In()
    {
        base.In();
        FishAdHelper.instance.ShowBanner();
    }

    public override void Out()
    {
        base.Out();
        FishAdHelper.instance.HideBanner();
    }

    void VideoClick() => VideoAndCharge(ArrangeButtons, cancel: null);

    static void GetBtnClick() =>
        AdvertisingSDK.ShowIosAd_CanGetReward_2("BuyChargeClick", [new() { id = "Ie_vit_01", total = OfferedEnergy }], OffersADay, SecondsBetweenOffers);

    void ArrangeButtons()
    {
        // The shop may have been closed while the video played.
        if (this == null)
            return;
        getBtn.Node.Active = SingleAndroidPluginSdk.Instance.EPayTypeOnline == PayType_Online.oppo && AdvertisingSDK.CanShowVideo;
        getBtn.SetText(LocalizationFish.Get("_Video_Energy", OfferedEnergy), fromLocalization: false);
        m_goTip.Active = !getBtn.Node.Active;
        videoBtn.Node.Active = HasVideo;
        sure.Node.Active = !HasVideo;
        adChargeCount.Text = $"+{FishAdHelper.adChargeCount}";
        amountLabel.Text = HasVideo ? adChargeCount.Text : $"+{eneryLabelCount}";
    }
}
