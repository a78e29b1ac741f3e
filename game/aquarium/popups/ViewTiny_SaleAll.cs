/// <summary>Sells every fish of the tank on screen, or every grown one.</summary>
public sealed class ViewTiny_SaleAll : StorePopup
{
    public Label descLabel, priceGoldLabel, priceCashLabel;
    /// <summary>The gold, the jewels, and the words above them.</summary>
    public Node obj1, obj2, m_lblPriceTitile;
    /// <summary>Stands in their place when there is nothing to sell.</summary>
    public Node m_goNothing;
    public OnclickEnhance btnSale, btnClose;

    FishSale sale = null!;

    /// <param name="type">Only the grown ones.</param>
    public void Init(bool type)
    {
        sale = new(slot => !type || UserInfo.AquaData.IsMaxFish(Data_AquaCur.m_strCurAquaID, slot));
        bool any = sale.Slots.Count > 0;
        descLabel.Text = LocalizationFish.Get((any, type) switch
        {
            (true, true) => "_Aquar_SellAllMaxFish",
            (true, false) => "_Aqua_SellFish",
            _ => Data_AquaCur.Fishes.Count > 0 ? "_HaveNoAdultFish" : "_Aqua_NoSell",
        });
        obj1.Active = obj2.Active = m_lblPriceTitile.Active = any;
        m_goNothing.Active = !any;
        priceGoldLabel.SetNumber(sale.Gold);
        priceCashLabel.SetNumber(sale.Jewels);
        btnSale.SetText(any ? "_Sell" : "_Btn_Sure");
        btnSale.SetFace(any ? "parts/btn-l-danger" : "parts/btn-l-primary");
    }

    public void Open() => Appear(BaseDepth);

    public override void OnTinyEscape()
    {
        if (Leave())
            ViewInner_InAqua.Instance.OpenButtonClick();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        btnClose.onClick = _ => OnTinyEscape();
        btnSale.onClick = _ => SaleButtonClick();
    }

    /// <summary>Nothing is sold that the pop-up has not shown a price for, and no video is spent on it.</summary>
    void SaleButtonClick()
    {
        if (m_goNothing.Active)
            OnTinyEscape();
        else if (isShow)
            FishSale.OfferDouble(DoSaleButtonClick);
    }

    void DoSaleButtonClick(int times)
    {
        if (this != null && Leave())
            sale.Settle(times);
    }
}
