/// <summary>Sells one fish.</summary>
public sealed class ViewTiny_SaleFish : FishQuestion
{
    public Label descLabel, priceLabel;
    public Sprite priceSprite, m_sprFish;
    public OnclickEnhance btnSale;

    FishSale Sale => new(slot => slot == m_nID);

    public override void Init(int nID)
    {
        base.Init(nID);
        var (fish, sale) = (Data_AquaCur.Fishes[nID], Sale);
        descLabel.Text = LocalizationFish.Get("_Aqua_SellFishDESC", View_InAquaItem.NameOf(fish));
        m_sprFish.SpriteName = GameData.GetFish(fish.m_strFishID) is { } row ? "specimen/" + row.m_strModel : "icons/fish";
        priceSprite.SpriteName = TankPrice.Currency(sale.Jewels > 0);
        priceLabel.SetNumber(sale.Gold + sale.Jewels);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        btnSale.onClick = _ => SaleButtonClick();
    }

    void SaleButtonClick()
    {
        if (isShow)
            FishSale.OfferDouble(DoSellFish);
    }

    void DoSellFish(int times)
    {
        if (this != null && Leave())
            Sale.Settle(times);
    }
}
