/// <summary>The comeback pack: for money to beginners, for jewels from the middle levels on.</summary>
public class ViewTiny_FailedChest : PackPopup
{
    public static bool bFromCallBoard;
    /// <summary>It was bought since the failure pop-up last offered it.</summary>
    public static bool m_bGiftBuy;

    public RodOnShow m_Reality;

    public static ViewTiny_FailedChest Instance => SingleView<ViewTiny_FailedChest>.Instance;

    public override bool IsBought => m_bGiftBuy;
    public ActionDefault? ActOut { get => actOut; set => actOut = value; }

    /// <summary>The server's version of a pack for jewels, if it has sent one with goods.</summary>
    FailGiftData? Served => Pack.ForJewels && User.bHaveGiftInfo
        && (Pack == Packs.Failed16 ? ActivityInfo.Instance.m_dataGift16 : ActivityInfo.Instance.m_dataGift31) is { m_listOfGiftData.Count: > 0 } served ? served : null;

    protected override IEnumerable<StoreBaseItem> Contents =>
        Served?.m_listOfGiftData?.Select(line => PackGoods.ItemOf(line.m_strItemIdx ?? "", line.m_iItemCnt)).Where(item => item.m_nBuyAmount > 0) ?? base.Contents;

    protected override (float Old, float Now) Prices =>
        !Pack.ForJewels ? base.Prices
        : Served is { m_iNowPrice: > 0 } served ? (served.m_iOldPrice, served.m_iNowPrice)
        : (Pack.Data.Price, Pack.Data.PriceRatio);

    protected override string? ShownProduct => !IsCounted || IsIos ? null
        : LevelBand.Pick(ProductCollection.Product_Jewel_Shibai1, ProductCollection.Product_Jewel_Shibai16, ProductCollection.Product_Jewel_Shibai31);

    public static void End(out bool IsFromCallBoard)
    {
        m_bGiftBuy = true;
        IsFromCallBoard = bFromCallBoard;
        CloseIfOpen<ViewTiny_FailedChest>();
        User.firstInGame = false;
    }

    public void Open(GiftStatisPlace type, bool bAutomatic)
    {
        if (GivesWay(bAutomatic))
            return;
        bFromCallBoard = bAutomatic;
        Open(Packs.Failed, type);
        m_Reality.Show(m_listItemData);
    }

    protected override void Fill()
    {
        base.Fill();
        // The gold comes with the trade, not with the goods.
        if (Pack.ForJewels)
            m_goods.Show([.. m_listItemData, PackGoods.ItemOf(Recipes.GoldId, Pack.Data.ItemGoldCount)]);
    }

    protected override void Buy()
    {
        // Nothing, once this pack has closed.
        FaHuoXiTong.Instance.act_gobag = () => actOut?.Invoke();
        if (Pack.ForJewels)
            BuyForJewels(new(Pack == Packs.Failed16 ? "gift_failed_16_olV2" : ShownProduct ?? "", Bought: 31, Short: 32), bFromCallBoard, MarkBought);
        else
            base.Buy();
    }

    void MarkBought()
    {
        m_bGiftBuy = true;
        if (Pack == Packs.Failed16)
            Player.m_bGiftBuy_GameFail_16 = true;
        else
            Player.m_bGiftBuy_GameFail_31 = true;
    }
}
