/// <summary>The energy shop. Its price rises with each purchase of the day.</summary>
public partial class ViewTiny_BuyCharge : StorePopup
{
    const int eneryLabelCount = 50;
    const int Depth = 50;

    /// <summary>Jewels; the last price holds for all later purchases.</summary>
    static readonly int[] arrChargePrice = [10, 30, 50, 80, 100, 120, 150, 300];

    public static ViewTiny_BuyCharge Instance;

    public OnclickEnhance close, sure;
    public Label numLabel, jewelLabel, amountLabel, m_lblCosts, m_lblRefill;

    /// <summary>The preference that counts today's purchases.</summary>
    static string key => VemuUtil.SafeDate8(VemuUtil.ServerDateTime) + "charge1";

    static int buyCount => Preferences.GetInt(key);
    static int jewelLabelCount => arrChargePrice[Math.Clamp(buyCount, 0, arrChargePrice.Length - 1)];

    public void Show() => Appear(Depth, UI_SOUND.GoBuyEnergy);

    public void CloseClick() => Leave();

    public override void OnTinyEscape() => CloseClick();

    protected override void OnCreated()
    {
        base.OnCreated();
        Instance = this;
        bDestroyOnClose = true;
        close.onClick = _ => CloseClick();
        sure.onClick = _ => SureClick();
        videoBtn.onClick = _ => VideoClick();
        getBtn.onClick = _ => GetBtnClick();
        ArrangeButtons();
        ShowPrice();
        // Nobody should buy what he could claim.
        if (RenwuSystemManager.Instance.EnergyThatWaits is > 0 and var waiting)
            m_lblCosts.Text = LocalizationFish.Get("_Energy_Waits", waiting);
    }

    protected override void OnEnabled() => StartRoutine(CountToNextPoint());

    /// <summary>The server's time is heard only once a minute, so the shop counts the seconds itself and asks when a point is due.</summary>
    Steps CountToNextPoint()
    {
        const float Patience = 10;
        while (true)
        {
            bool heard = false;
            double askAgain = Clock.RealTime + Patience;
            GoUtil.TryServerTime(_ => heard = true);
            ShowRefill(UserInfo.SecondsPerEnergy - UserInfo.EnergySceond);
            yield return Until(() => heard || Clock.RealTime > askAgain);
            if (!heard)
                continue;
            User.RefreshEnergy();
            for (int left = UserInfo.SecondsPerEnergy - UserInfo.EnergySceond; left > 0; left--)
            {
                ShowRefill(left);
                // Midnight brings the first price back.
                ShowPrice();
                yield return RealSeconds(1);
            }
        }
    }

    void ShowRefill(int secondsLeft) => m_lblRefill.Text = Player.m_nEnergy < UserInfo.DefaultEnergy
        ? LocalizationFish.Get("_Energy_Next", secondsLeft / 60, secondsLeft % 60)
        : LocalizationFish.Get("_Energy_Every", UserInfo.SecondsPerEnergy / 60);

    void SureClick() => MsgManager.Instance.BuyEnergy(eneryLabelCount, jewelLabelCount, () =>
    {
        Preferences.Set(key, buyCount + 1);
        ShowPrice();
        TapSeries.Forget();
        SingleView<ViewTiny_ChargeShow>.Instance.Show(eneryLabelCount);
    });

    void ShowPrice()
    {
        numLabel.Text = LocalizationFish.Get("_Energy_BoughtToday", buyCount);
        PriceLabel.Write(jewelLabel, jewelLabelCount, PriceTag.Jewels);
    }
}
