/// <summary>Where there is a store, a shortage of jewels is answered with the smallest pack that covers it, or else the largest.</summary>
public class ViewTiny_NotEnoughJewel : StorePopup
{
    const int Depth = 100;
    /// <summary>At least the jewels of the first row are offered, or so many where that is missing.</summary>
    const int LeastWithoutFirst = 350;

    public static ViewTiny_NotEnoughJewel Instance;

    public OnclickEnhance m_btnClose, m_btnReward;
    public Label m_lblPrice, m_lblCount, m_lblMissing;
    /// <summary>Of a promotion: its mark, what it compares with, and the time that it has left.</summary>
    public Sprite m_FisrtDoubleSp;
    public Label m_lblOld, m_lblTimer;
    public ActionDefault? m_actCloseDef;

    Routine? countdown;

    public static JewelOffer PackFor(int count)
    {
        var rows = JewelOffers.Rows;
        int target = Math.Max(rows.TryGetValue(0, out var first) ? JewelOffers.Of(first).Jewels : LeastWithoutFirst, count);
        var offers = rows.Values.Select(JewelOffers.Of).OrderBy(offer => offer.Jewels).ToList();
        return offers.Find(offer => offer.Jewels >= target) ?? offers[^1];
    }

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
        var offer = PackFor(count);
        Appear(Depth);
        ShowPromotion(JewelOffers.PromotionOf(offer.Pack));
        m_lblMissing.Text = LocalizationFish.Get("_Jewel_Missing", count);
        m_lblCount.Text = $"{offer.Jewels:n0}";
        m_lblPrice.Text = offer.PriceText;
        // Some carriers want the word; the price stays beside it.
        if (User.ChangeButtonState())
            m_lblPrice.Text = $"{LocalizationFish.Get("Daily_Get")} {m_lblPrice.Text}";
        m_btnReward.onClick = _ => JewelOffers.Buy(offer);
    }

    public void Close()
    {
        if (Leave())
            m_actCloseDef?.Invoke();
    }

    public override void OnTinyEscape() => Close();

    void ShowPromotion(ListPayActive? promotion)
    {
        m_FisrtDoubleSp.Node.Active = promotion != null;
        StopRoutine(countdown);
        if (promotion == null)
            return;
        if (Atlas.Main.Has(promotion.icon))
            m_FisrtDoubleSp.SpriteName = promotion.icon;
        m_lblOld.Text = LocalizationFish.Get(promotion.ActivityType == 1 ? "_PayATY_BasePrice" : "_AnotherGive", promotion.baseCount);
        countdown = StartRoutine(CountDown(VemuUtil.StringToDate(promotion.end_time)));
    }

    Steps CountDown(DateTime end)
    {
        while ((m_lblTimer.Text = VemuUtil.TimeLockPayATY(end, VemuUtil.StringToDate(GameEntryTime.Instance.GetTimeNow()))) != "")
            yield return RealSeconds(1);
        Close();
    }
}
