/// <summary>The energy shop. Its price rises with each purchase of the day.</summary>
public class ViewTiny_BuyCharge : IView_Tiny
{
    const int eneryLabelCount = 50;
    const int Depth = 50;
    /// <summary>Room for the lists and the top bar of a screen that it opens over.</summary>
    const int DepthOverLists = 10;

    /// <summary>Jewels; the last price holds for all later purchases.</summary>
    static readonly int[] arrChargePrice = [10, 30, 50, 80, 100, 120, 150, 300];

    public static ViewTiny_BuyCharge Instance;

    public OnclickEnhance close, sure;
    public Label numLabel, jewelLabel, amountLabel;
    public bool isShow;

    /// <summary>Of the day on which the shop was opened, so that the price on the button holds past midnight.</summary>
    string key = "";

    int buyCount => Preferences.GetInt(key);
    int Price => arrChargePrice[Math.Clamp(buyCount, 0, arrChargePrice.Length - 1)];

    public void Show()
    {
        if (isShow)
            return;
        isShow = true;
        mPanel.Depth = Math.Max(Depth, OpenPopups.Top == null ? 0 : OpenPopups.Top.mPanel.Depth + DepthOverLists);
        ViewEffectCtrl.Show_TinyA1(this);
    }

    public void CloseClick()
    {
        if (!isShow)
            return;
        isShow = false;
        VoiceCtrl_UI.Instance.PlayUISound(UI_SOUND.PublicOut);
        ViewEffectCtrl.Close_TinyA1(this);
    }

    public override void In()
    {
        base.In();
        VoiceCtrl_UI.Instance.PlayUISound(UI_SOUND.GoBuyEnergy);
    }

    public override void OnTinyEscape() => CloseClick();

    protected override void OnCreated()
    {
        base.OnCreated();
        Instance = this;
        bDestroyOnClose = true;
        key = VemuUtil.SafeDate8(VemuUtil.ServerDateTime) + "charge1";
        close.onClick = _ => CloseClick();
        sure.onClick = _ => SureClick();
        amountLabel.Text = $"+{eneryLabelCount}";
        ShowPrice();
    }

    void SureClick() => MsgManager.Instance.BuyEnergy(eneryLabelCount, Price, () =>
    {
        Preferences.Set(key, buyCount + 1);
        ShowPrice();
        // SOON: ViewTiny_ChargeShow.Show("", false)
    });

    void ShowPrice()
    {
        numLabel.Text = LocalizationFish.Get("_Energy_BoughtToday", buyCount);
        jewelLabel.SetNumber(Price);
    }
}
