/// <summary>The offer of one <see cref="Pack"/>: its goods, its price, and the way from the button to the purchase. Each opening makes a new one.</summary>
public abstract partial class PackPopup : StorePopup
{
    const int Depth = 40;
    // What the statistics are told.
    const int Shown = 10, Attempted = 20;

    public OnclickEnhance m_btnBuy, m_btnClose;
    public Label m_lblTitle, m_lblNote, m_OriginalPrice, m_NowPrice;
    public Node m_goOriginalPrice, m_JewelSp;
    public PackGoods m_goods;

    public GiftStatisPlace PlaceType;
    /// <summary>The opener's next step: runs once, when the pack closes, bought or not.</summary>
    public ActionDefault? actOut;
    public List<StoreBaseItem> m_listItemData { get; } = [];

    public Pack Pack { get; private set; } = null!;

    /// <summary>What it charges, also if the server names another price while it is open.</summary>
    float shownPrice;

    /// <summary>In this run. The opener's next step reads it: after a purchase the delivery goes on in its place.</summary>
    public virtual bool IsBought => false;

    protected static bool IsIos => JewelOffers.IsIos;

    /// <summary>By which the statistics know that it was shown; null leaves it out. An iOS build has no such ids.</summary>
    protected virtual string? ShownProduct => IsCounted && !IsIos ? Pack.Online?.Product() : null;
    protected virtual (float Old, float Now) Prices => (Pack.OldPrice, Pack.Price);
    protected virtual IEnumerable<StoreBaseItem> Contents => ProductCollection.Contents(Pack.Kind).Select(line => PackGoods.ItemOf(line.m_strItemId, line.m_iCount, UpgradeOf(line.m_strItemId)));
    /// <summary>With which a rod or reel arrives.</summary>
    protected virtual int UpgradeOf(string itemId) => 0;
    /// <summary>Some carriers want its button to say "claim".</summary>
    protected virtual bool MaySayClaim => false;

    protected override void OnCreated()
    {
        base.OnCreated();
        bDestroyOnClose = true;
        m_btnBuy.onClick = _ => _BuyClick();
        m_btnClose.onClick = _ => Close();
    }

    public void Close()
    {
        if (Leave())
            OnClosing();
    }

    public override void OnTinyEscape() => Close();

    public void _BuyClick()
    {
        if (!isShow || Pack.NeedsRoom && ViewTiny_BagFull.Stops(MakeRoom, Pack.ForJewels ? (int)shownPrice : 0, PriceTag.Jewels))
            return;
        Buy();
    }

    /// <summary>For the end step of a delivery, which may come at any time, also at a later start.</summary>
    protected static void CloseIfOpen<T>() where T : PackPopup
    {
        if (SingleView<T>.IsLifeOn(needRunning: false))
            SingleView<T>.Instance.Close();
    }

    protected void Open(Pack pack, GiftStatisPlace place)
    {
        (Pack, PlaceType) = (pack, place);
        bCanDanji = CanGoByCarrier(pack);
        Fill();
        Appear(Depth);
        if (ShownProduct is { } product)
            Report(product, Shown);
    }

    /// <summary>Who has never paid meets the experience pack in place of one that opens by itself. The opener goes on after that.</summary>
    protected bool GivesWay(bool automatic)
    {
        if (!User.NonePayUser(automatic))
            return false;
        var instead = SingleView<ViewTiny_ExperienceGift>.Instance;
        instead.Show(GiftStatisPlace.CallBoradAutoShow, isFromCallBoard: true);
        instead.actOut = () =>
        {
            if (!ViewTiny_ExperienceGift.bBuySuccess)
                actOut?.Invoke();
        };
        Suicide();
        return true;
    }

    protected virtual void Fill()
    {
        m_lblTitle.Text = LocalizationFish.Get(Pack.Title);
        // The captain's names the level at which he goes.
        m_lblNote.Text = LocalizationFish.Get(Pack.Note, LevelBand.Top);
        m_listItemData.Clear();
        m_listItemData.AddRange(Contents.Where(item => item.m_strPropID != ""));
        m_goods.Show(m_listItemData);

        var (old, now) = Prices;
        shownPrice = now;
        m_OriginalPrice.Text = LocalizationFish.Get(Pack.ForJewels ? "_Original_Jewel" : "_Original_Price", $"{old:#,0.##}");
        if (Pack.ForJewels)
            PriceLabel.Write(m_NowPrice, (int)now, PriceTag.Jewels, price => LocalizationFish.Get("_Now_Jewel", price));
        else
            m_NowPrice.Text = LocalizationFish.Get("_Now_Price", $"{now:#,0.##}");
        m_goOriginalPrice.Active = Pack.ShowsOldPrice && old > now;
        m_JewelSp.Active = Pack.ForJewels;
        if (MaySayClaim && User.ChangeButtonState())
            SayClaim();
    }

    protected void SayClaim() => m_btnBuy.SetText("Daily_Get");

    protected virtual void Buy() => BuyForMoney();

    /// <summary>The next step may open the same pop-up again, with a next step of its own.</summary>
    protected virtual void OnClosing()
    {
        var next = actOut;
        actOut = null;
        next?.Invoke();
    }

    void MakeRoom()
    {
        Close();
        PackOffers.OpenBag(BagViewItemType.Rod);
    }

    void Report(string product, int process) => GoUtil.GiftStatis(product, PlaceType.ToString(), process);
}
