/// <summary>The packs that the server has on sale, one below the other.</summary>
public class ViewTiny_GiftStore : StorePopup
{
    const int Depth = 40;

    public OnclickEnhance m_btnClose;
    public ScrollView m_scrollView;
    public Node m_grid, m_template, m_goEmpty;

    /// <summary>What can be bought now. While there is nothing, the spot has no way in. The iOS store knows none of the server's packs.</summary>
    public static IEnumerable<StoreGiftInfo> OnSale =>
        NetConfig.Instance.DicGiftStoreInfo.Values.Where(pack => pack.IsOnSale && (pack.IsRMB == 0 || HttpPaymentCtrl.HasStore && !JewelOffers.IsIos));

    public void Show()
    {
        Appear(Depth);
        AdjustChildPanelDepth();
        foreach (var panel in m_grid.AllBelow<ViewTiny_StoreGift>(inactiveToo: true))
            panel.Node.DestroyNow();
        if (NetConfig.Instance.DicGiftStoreInfo.Count == 0)
            ViewTiny_Common.InstantiateSimple("_GameEntry_NetLinkErro", Close);
        float top = 0;
        foreach (var pack in OnSale)
        {
            var panel = m_template.Copy(m_grid).Get<ViewTiny_StoreGift>();
            panel.Node.Position = new(0, -top, 0);
            panel.InitUI(pack);
            top += panel.Pitch;
        }
        m_goEmpty.Active = top == 0;
        m_scrollView.ResetPosition();
    }

    public void Close()
    {
        if (Leave())
            PackOffers.RefreshSpot();
    }

    public override void OnTinyEscape() => Close();

    protected override void OnCreated()
    {
        base.OnCreated();
        m_btnClose.onClick = _ => Close();
    }
}
