/// <summary>Where there is a store, a shortage of jewels is answered with the first pack that covers it, or else the largest.</summary>
public class ViewTiny_NotEnoughJewel : StorePopup
{
    const int Depth = 100;
    /// <summary>The least that is offered by the builds that have a carrier; the others offer at least their first pack.</summary>
    const int LeastWithCarrier = 350;

    public static ViewTiny_NotEnoughJewel Instance;

    /// <summary>One channel has steps of its own: up to so many jewels, the pack of that index.</summary>
    static readonly (int UpTo, int Index)[] ninegameSteps = [(10, 2), (70, 0), (800, 3), (2000, 1), (5500, 4), (int.MaxValue, 5)];

    public OnclickEnhance m_btnClose, m_btnReward;
    public Label m_lblPrice, m_lblCount, m_lblMissing;
    /// <summary>Of a promotion: its mark, what it compares with, and the time that it has left.</summary>
    public Node m_FisrtDoubleSp;
    public Label m_lblOld, m_lblTimer;
    public ActionDefault? m_actCloseDef;

    Routine? countdown;

    public static PayData PackFor(int count)
    {
        var rows = JewelOffers.Rows;
        int target = Math.Max(BetaMode.SDKMode is eSDKMode.C_One or eSDKMode.C_IOS ? rows[0].m_iJewel : LeastWithCarrier, count);
        return SinglePay.Instance.OnlinePayType == PayType_Online.ninegame
            ? rows[ninegameSteps.First(step => target <= step.UpTo).Index]
            : rows.Values.FirstOrDefault(pack => pack.m_iJewel >= target) ?? rows.Values.MaxBy(pack => pack.m_iJewel)!;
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
        ShowPromotion(offer);
        m_lblMissing.Text = LocalizationFish.Get("_Jewel_Missing", count);
        m_lblCount.Text = $"{JewelOffers.JewelsOf(offer):n0}";
        m_lblPrice.Text = ViewTiny_BuyJewel.PriceText(offer);
        // Some carriers want the word; the price stays beside it.
        if (UserInfo.Instance.ChangeButtonState())
            m_lblPrice.Text = $"{LocalizationFish.Get("Daily_Get")} {m_lblPrice.Text}";
        m_btnReward.onClick = _ => JewelOffers.Buy(offer);
    }

    public void Close()
    {
        if (!Leave())
            return;
        WorkbenchPopup.RefreshOpen();
        m_actCloseDef?.Invoke();
    }

    public override void OnTinyEscape() => Close();

    // The iOS store keeps its own prices, and there a promotion is a bonus on the first purchase.
    void ShowPromotion(PayData pack)
    {
        var promotion = JewelOffers.IsIos ? null : UserInfo.Instance.m_ListPayAc.Find(entry => entry.name == pack.m_strId && entry.IsRunning);
        m_FisrtDoubleSp.Active = promotion != null;
        StopRoutine(countdown);
        if (promotion == null)
            return;
        // The row keeps these for the rest of the run, so the shop sells the same.
        pack.m_iJewel = promotion.addCount;
        if (promotion.price > 0 && float.IsFinite(promotion.price))
            pack.m_iRMB = promotion.price;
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
