/// <summary>The jewel shop: packs for real money. It only starts a purchase; the payment service delivers.</summary>
public class ViewTiny_BuyJewel : StorePopup
{
    const int Depth = 50;

    public static ViewTiny_BuyJewel Instance;

    public OnclickEnhance btnClose;
    /// <summary>From the cheapest to the dearest.</summary>
    public JewelPack[] m_packs = [];
    public Node[] m_txFaGuang = [];

    /// <summary>The first-purchase pack has opened the shop, and wants m_actClose when it closes.</summary>
    public bool bShowDailyGift;
    public ActionDefault? m_actClose, m_actFromBoardClose;
    public bool isopenfromcallboard_;

    public static string PriceText(PayData pack) => $"¥ {pack.m_iRMB:G7}";

    protected override void OnCreated()
    {
        base.OnCreated();
        Instance = this;
        bDestroyOnClose = true;
        btnClose.onClick = _ => CloseButtonClick();
        foreach (var (cell, pack) in m_packs.Zip(GameData.GetPayDataOnline().Values.OrderBy(pack => pack.m_iRMB)))
            cell.Init(pack, _On_OnlineBuy);
    }

    public void Show(bool isopenfromcallboard)
    {
        isopenfromcallboard_ = isopenfromcallboard;
        Appear(Depth, UI_SOUND.GoBuyJewel);
    }

    /// <param name="act">Runs when the shop has gone.</param>
    public void _Close(ActionDefault? act)
    {
        if (!Leave(act))
            return;
        if (bShowDailyGift)
            m_actClose?.Invoke();
        m_actFromBoardClose?.Invoke();
    }

    public void CtrlEffObj(bool bActive) => Array.ForEach(m_txFaGuang, glow => glow.Active = bActive);

    public void CloseButtonClick() => _Close(null);

    public override void OnTinyEscape() => CloseButtonClick();

    static void _On_OnlineBuy(PayData pack) => HttpPaymentCtrl.Instance.Pay(TPayMsg.For(pack), "");
}
