/// <summary>Where there is a store, a shortage of jewels is answered with the smallest pack that covers it, or else the largest.</summary>
public class ViewTiny_NotEnoughJewel : StorePopup
{
    const int Depth = 100;

    public static ViewTiny_NotEnoughJewel Instance;

    public OnclickEnhance m_btnClose, m_btnReward;
    public Label m_lblPrice, m_lblCount, m_lblMissing;
    public ActionDefault? m_actCloseDef;

    protected override void OnCreated()
    {
        base.OnCreated();
        Instance = this;
        bDestroyOnClose = true;
        m_btnClose.onClick = _ => Close();
    }

    /// <param name="count">How many jewels are missing.</param>
    public void Show(int count)
    {
        var packs = GameData.GetPayDataOnline().Values.OrderBy(pack => pack.m_iIdx).ToList();
        int target = Math.Max(packs[0].m_iJewel, count);
        var offer = packs.Find(pack => pack.m_iJewel >= target) ?? packs[^1];
        m_lblMissing.Text = LocalizationFish.Get("_Jewel_Missing", count);
        m_lblCount.Text = $"{offer.m_iJewel:n0}";
        m_lblPrice.Text = ViewTiny_BuyJewel.PriceText(offer);
        m_btnReward.onClick = _ => _RewardClick(offer);
        Appear(Depth);
    }

    public void Close()
    {
        if (!Leave())
            return;
        WorkbenchPopup.RefreshOpen();
        m_actCloseDef?.Invoke();
    }

    public override void OnTinyEscape() => Close();

    static void _RewardClick(PayData pack) => HttpPaymentCtrl.Instance.Pay(TPayMsg.For(pack), "");
}
