/// <summary>The shop window of a pack: rods and reels large on the stand, all else in a row below. A tap shows an item close up.</summary>
public class PackGoods : Component
{
    const float RowWidth = 540, LargestCell = 1.1f;

    public Grid m_grid, m_gridItem;
    /// <summary>The templates of the large and the small cell.</summary>
    public Node m_large, m_small;

    /// <summary>The sample options of a rod or reel are drawn with the weights of gifts.</summary>
    public bool specialManage;

    /// <param name="count">A rod or reel has none: it comes with its full durability.</param>
    /// <param name="upgrade">Of a rod or reel, as the player will have it.</param>
    public static StoreBaseItem ItemOf(string id, int count = 0, int upgrade = 0)
    {
        var item = StoreBaseItem.CreateStoreItemData(id);
        item.m_nUpg = upgrade;
        if (!ItemLines.IsTackle(item))
            item.m_nBuyAmount = count;
        return item;
    }

    /// <summary>Opens the item pop-up over a pack. The options of a rod or reel are a sample, drawn anew each time.</summary>
    public static void Preview(StoreBaseItem item, bool specialManage = false)
    {
        bool isTackle = ItemLines.IsTackle(item);
        string options = isTackle ? PropCommon.GetRandomRodOption(item.m_nGrade, 0, specialManage: specialManage) : "";
        var popup = ViewTiny_ItemShow.Instance;
        popup.Init(item.m_strPropID, item.m_nBuyAmount, item.m_nUpg, options, item.m_nUpg > 0 ? ItemShow.UpgGift : ItemShow.Gift);
        popup.Open();
    }

    public void Show(IEnumerable<StoreBaseItem> items)
    {
        foreach (var cell in Node.AllBelow<OfferCell>())
            cell.Node.DestroyNow();
        foreach (var item in items)
            AddCell(item).Node.Get<OnclickOriginal>().onClick = _ => Preview(item, specialManage);
        m_grid.Arrange();
        m_gridItem.Arrange();
        m_gridItem.Node.Scale = new(MathF.Min(LargestCell, RowWidth / (m_gridItem.CellSize.X * Math.Max(m_gridItem.Node.Count, 1))));
    }

    OfferCell AddCell(StoreBaseItem item)
    {
        string name = StoreInfo.GradeColorStr(item.m_nGrade) + item.m_strQuanCheng;
        if (ItemLines.IsTackle(item))
        {
            var large = m_large.Copy(m_grid.Node).Get<ViewTiny_FailChestItem>();
            large.Init(name, item, bShowDamageSp: true, showCount: false, specialShow: item.m_nUpg > 0, bAutoGet: true);
            // Nobody should buy it and only then learn that it has to wait.
            large.descLabel.Node.Parent!.Active = item.m_nLv > Player.m_nLevel;
            large.descLabel.Text = LocalizationFish.Get("*B1_BuyLevel", item.m_nLv);
            return large;
        }
        var small = m_small.Copy(m_gridItem.Node).Get<ViewTiny_GiftItem>();
        small.Init(name, item, bDurableStyleOne: true, bDurableStyleTwo: false, tenglong: false);
        return small;
    }
}
