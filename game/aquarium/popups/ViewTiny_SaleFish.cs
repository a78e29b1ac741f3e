/// <summary>Sells one fish.</summary>
public sealed class ViewTiny_SaleFish : FishQuestion
{
    public Label descLabel, priceLabel, m_lblCoin;
    public Sprite priceSprite, m_sprFish;
    /// <summary>The gold that comes beside jewels: that of the coin above the fish.</summary>
    public Node m_goCoin;
    public OnclickEnhance btnSale;

    FishSale sale = null!;

    /// <summary>
    /// The slot must hold a fish, for the list is indexed without a check. Init must also run
    /// before a sale, as it creates the FishSale.
    /// </summary>
    public override void Init(int nID)
    {
        base.Init(nID);
        var fish = Data_AquaCur.Fishes[nID];
        sale = new(slot => slot == nID);
        descLabel.Text = LocalizationFish.Get("_Aqua_SellFishDESC", View_InAquaItem.NameOf(fish));
        m_sprFish.SpriteName = GameData.GetFish(fish.m_strFishID) is { } row ? "specimen/" + row.m_strModel : "icons/fish";
        // A fish is worth either jewels or gold, but its coin is gold in both cases. With 5 jewels
        // and a coin, the main price shows 5 and the coin label the gold; for a gold fish the coin
        // is already in the main price.
        bool inJewels = sale.Jewels > 0;
        priceSprite.SpriteName = TankPrice.Currency(inJewels);
        priceLabel.SetNumber(inJewels ? sale.Jewels : sale.Gold);
        m_goCoin.Active = inJewels && sale.Gold > 0;
        m_lblCoin.SetNumber(sale.Gold);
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
        // The sale settles only if this call closes the pop-up.
        if (this != null && Leave())
            sale.Settle(times);
    }
}
