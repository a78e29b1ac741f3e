/// <summary>A pop-up that holds up one item. Over the chest screen it also says where the item came from and what one more draw takes.</summary>
public abstract class PrizePopup : IView_Tiny
{
    public ItemTile m_tile;
    public Label m_lblItemName, m_lblChestDesc;
    public OnclickEnhance m_btnClose;
    public PaperFit m_paper;
    /// <summary>The dark box of the name and the lines, and its upper edge, from which they hang.</summary>
    public Widget m_box;
    public Node m_tmBoxTop;
    /// <summary>The height of the box without any line.</summary>
    public float m_fBoxRim;

    /// <summary>What stands in for the main button when that draws again: the same with its keys or price, and a way out.</summary>
    public Node m_tMainBG;
    public OnclickEnhance m_btnMain, m_btnAgain, m_btnKeep;
    public Sprite m_ICON;
    public Label m_Price;
    /// <summary>What stands in for it when it buys.</summary>
    public OnclickEnhance m_btnBuy;
    public Sprite m_sprBuyCurrency;
    public Label m_lblBuyPrice;
    /// <summary>Top and bottom of the chest description: the king's, then the silver chest's.</summary>
    public Colour[] m_gradients = [];

    protected override bool ComesInFront => true;

    protected override void OnCreated()
    {
        base.OnCreated();
        bDestroyOnClose = true;
        m_btnClose.onClick = m_btnKeep.onClick = _ => OnTinyEscape();
        m_btnAgain.onClick = m_btnBuy.onClick = _ => m_btnMain.CallClick();
    }

    /// <param name="currency">Its sprite.</param>
    public void OfferFor(string currency, int price)
    {
        m_btnBuy.Node.Active = true;
        m_btnMain.Node.Active = false;
        m_sprBuyCurrency.SpriteName = currency;
        PriceLabel.Write(m_lblBuyPrice, price, currency);
    }

    protected void ShowItem(StoreBaseItem item, string name, float linesHeight)
    {
        m_tile.Show(item);
        m_lblItemName.Text = name;
        m_lblItemName.Colour = StoreInfo.GradeColor(item.m_nGrade);
        m_box.Height = m_fBoxRim + linesHeight;
        m_tmBoxTop.Position = new(0, m_box.Height / 2, 0);
        m_paper.Arrange();
    }

    protected void ShowChestDesc(ChestType chest)
    {
        if (chest is not (ChestType.King or ChestType.Silver))
            return;
        m_lblChestDesc.Text = LocalizationFish.Get(chest == ChestType.King ? "_Chest_TypeLuxury_OneDesc" : "_Chest_TypeSliver_OneDesc");
        m_lblChestDesc.GradientTop = m_gradients[2 * (int)chest];
        m_lblChestDesc.GradientBottom = m_gradients[2 * (int)chest + 1];
    }

    protected void OfferNextDraw(ViewTiny_Chest screen)
    {
        var chest = ChestKind.Of(screen.m_CurrChestType);
        m_tMainBG.Active = true;
        m_btnMain.Node.Active = false;
        m_ICON.SpriteName = chest.PaysWithKey ? chest.KeyId : chest.Currency;
        if (chest.PaysWithKey)
            m_Price.Text = VemuUtil.Times(chest.Keys);
        else
            PriceLabel.Write(m_Price, screen.iPrice1, chest.Currency);
        if (screen.OffersNext)
            return;
        m_btnAgain.Node.Active = false;
        m_btnKeep.Node.Position = Vector3.Zero;
    }
}
