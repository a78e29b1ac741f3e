/// <summary>The jewel shop: packs for real money. It only starts a purchase; the payment service delivers.</summary>
public class ViewTiny_BuyJewel : StorePopup
{
    const int Depth = 50;

    public static ViewTiny_BuyJewel Instance;

    public OnclickEnhance btnClose;
    /// <summary>From the cheapest to the dearest.</summary>
    public JewelPack[] m_packs = [];
    public Node[] m_txFaGuang = [];
    public Label m_lblCSPhone;

    /// <summary>The first-purchase pack has opened the shop, and wants m_actClose when it closes.</summary>
    public bool bShowDailyGift;
    public ActionDefault? m_actClose, m_actFromBoardClose;

    /// <summary>What the channel shows to the buyer of a pack. A promotion may bring its own words.</summary>
    public static string GetProductDescription(string productId) =>
        User.m_ListPayAc.FindLast(entry => BetaMode.SDKMode == eSDKMode.C_One && entry.name == productId && !string.IsNullOrEmpty(entry.productDescription))
            ?.productDescription ?? LocalizationFish.Get(productId);

    protected override void OnCreated()
    {
        base.OnCreated();
        Instance = this;
        bDestroyOnClose = true;
        btnClose.onClick = _ => CloseButtonClick();
        var packs = JewelOffers.OnSale;
        foreach (var (index, cell) in m_packs.Index())
        {
            cell.Node.Active = index < packs.Count;
            if (index < packs.Count)
                cell.Init(packs[index]);
        }
        string phone = FishAdHelper.instance.needHideTelNumber || Lang.eLan != Language.Lan_Chinese ? "" : User.m_strCSTelephone;
        m_lblCSPhone.Text = phone == "" ? "" : $"{LocalizationFish.Get("_ServiceTel")}  {phone}";
    }

    public void Show()
    {
        Appear(Depth, UI_SOUND.GoBuyJewel);
        if (!GameEntryTime.IsGetNowTime)
            GoUtil.TryServerTime(now => GameEntryTime.Instance.m_strNowTime = now);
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
}
