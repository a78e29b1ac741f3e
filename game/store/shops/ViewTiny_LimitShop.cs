/// <summary>The pedlar: a few goods for the player's level, drawn anew at every visit, or for two jewels.</summary>
public class ViewTiny_LimitShop : StorePopup
{
    public const string Group = "reset";
    const int Depth = 30;
    const int RowsLeftOut = 8, RefreshPrice = 2;

    public LimitShopItem m_objItem;
    public Grid m_uigGrid;
    public ScrollView m_uScrollView;
    public OnclickEnhance m_btnClose, m_btbnRefrsh;
    public Label m_lblRefrshNeedPrice;

    /// <summary>The cells on show.</summary>
    public List<LimitShopItem> m_listNomalItem { get; } = [];

    /// <summary>How the table names the player's band of levels.</summary>
    static int Band => LevelBand.Pick(1, 16, 32);

    /// <summary>Opens it with new goods; while it is open, its goods stay.</summary>
    public static void Open()
    {
        var shop = SingleView<ViewTiny_LimitShop>.Instance;
        if (shop.isShow)
            return;
        shop.Init(Group);
        shop.Show();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        bDestroyOnClose = true;
        m_btnClose.onClick = _ => Close();
        m_btbnRefrsh.onClick = _ => MsgManager.Instance.SpendMoney("", bCash: true, RefreshPrice, Restock);
    }

    public void Init(string group)
    {
        var rows = GameData.GetLimitShopData(group, Band);
        for (int i = 0; i < RowsLeftOut && rows.Count > 0; i++)
            rows.RemoveAt(Chance.Range(0, rows.Count));
        foreach (var cell in m_listNomalItem)
            cell.Node.DestroyNow();
        m_listNomalItem.Clear();
        foreach (var row in rows)
        {
            var cell = m_objItem.Node.Copy(m_uigGrid.Node).Get<LimitShopItem>();
            cell.Node.Active = true;
            cell.Init(row);
            m_listNomalItem.Add(cell);
        }
        m_uigGrid.Arrange();
        m_uScrollView.ResetPosition();
    }

    public void Show()
    {
        PriceLabel.Write(m_lblRefrshNeedPrice, RefreshPrice, PriceTag.Jewels);
        Appear(Depth);
        AdjustChildPanelDepth();
    }

    public void Close() => Leave();

    public override void OnTinyEscape() => Close();

    void Restock()
    {
        Init(Group);
        TapSeries.Forget();
    }
}
