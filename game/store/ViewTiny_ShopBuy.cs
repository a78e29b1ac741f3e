/// <summary>The question before an item is bought, sold, repaired or equipped. Every use makes a new one: set what it shows, then Show.</summary>
public class ViewTiny_ShopBuy : TradeQuestion
{
    public enum ButtonType { UseCash, UseGold, Normal, Close }

    public enum BtnTypeWithGroup { OnlyGold, OnlyCash, Between }

    const float PressLock = 0.3f;

    /// <summary>The newest dialog.</summary>
    public static ViewTiny_ShopBuy Instance;

    public Label m_textTitle, m_textContents, m_lblCount, m_lblCashPrice, m_lblGoldPrice, m_lblSellPrice;
    /// <summary>The repair form: name, two remarks, durability.</summary>
    public Label[] m_lblRepair = [];
    public ItemTile m_tile;
    public OnclickEnhance m_btnBuyCash, m_btnBuyGold, m_btnNormal, m_btnSellFalse;
    public Node m_goSellObj, m_goRenwuMark;

    public ActionGeneric<ButtonType>? ActJudge;
    /// <summary>When it starts to close, also by the Back key.</summary>
    public ActionGeneric<ViewTiny_ShopBuy>? ActHide;

    public string TitleName { set => m_textTitle.Text = LocalizationFish.Get(value); }
    public string Icon { set => m_tile.SetIcon(value); }
    public int Grade { set => m_tile.SetStarAndGradeBg(value); }
    public string ItemCount { set => m_lblCount.Text = value; }
    public bool QuestMark { set => m_goRenwuMark.Active |= value; }
    public int CashPrice { set => PriceLabel.Write(Offered(m_btnBuyCash), value, PriceTag.Jewels); }
    public int GoldPrice { set => PriceLabel.Write(Offered(m_btnBuyGold), value, PriceTag.Gold); }
    public string ButtonNormal { set => Offered(m_btnNormal).Text = LocalizationFish.Get(value); }

    /// <summary>A word in place of the gold price. That is a sale, which cannot be undone: the button turns coral.</summary>
    public string SetGoldPrice
    {
        set
        {
            Offered(m_btnBuyGold).Text = value;
            m_btnBuyGold.Node.Find("icon").Active = false;
            m_btnBuyGold.SetFace("parts/btn-l-danger");
        }
    }

    public static ViewTiny_ShopBuy Instantiate() => SingleView<ViewTiny_ShopBuy>.New;

    /// <summary>A dialog that shows this item under a title.</summary>
    public static ViewTiny_ShopBuy About(StoreBaseItem item, string title)
    {
        var dialog = Instantiate();
        dialog.TitleName = title;
        dialog.Icon = item.m_strTuBiao;
        dialog.Grade = item.m_nGrade;
        return dialog;
    }

    /// <summary>The filled repair form for an owned rod or reel.</summary>
    public static ViewTiny_ShopBuy ForRepair(StoreBaseItem item)
    {
        var dialog = About(item, "_Shop_Repair");
        dialog.VeMu_RepairContentsText(StoreInfo.GradeColorStr(item.m_nGrade) + item.m_strQuanCheng, item.m_nNaiJiu > 0 ? "_NaiJiuForCast" : "_NaiJiuNotEnough",
            "_NaiJiuWeiXiu", $" {StoreInfo.strDiffMinus}{item.m_nNaiJiu} [00FFFF]→ {item.m_nMaxNaiJiu}");
        dialog.GoldPrice = item.m_nAllPriceGoldFix;
        return dialog;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Instance = this;
        m_btnBuyCash.onClick = _ => Report(ButtonType.UseCash);
        m_btnBuyGold.onClick = _ => Report(ButtonType.UseGold);
        m_btnNormal.onClick = _ => Report(ButtonType.Normal);
        m_btnClose.onClick = m_btnSellFalse.onClick = _ => Report(ButtonType.Close);
    }

    public void ContentsText(string key, params object[] args) => m_textContents.Text = LocalizationFish.Get(key, args);

    public void VeMu_OriginalText() => Array.ForEach(m_lblRepair, label => label.Text = "");

    public void VeMu_RepairContentsText(string equip, string prompt1, string prompt2, string durability)
    {
        m_goSellObj.Active = false;
        foreach (var (label, text) in m_lblRepair.Zip([equip, prompt1, prompt2, durability]))
            label.Text = LocalizationFish.Get(text);
    }

    /// <summary>With two prices the jewel button takes the place of the cancel button.</summary>
    public void BtnGroupType(BtnTypeWithGroup group)
    {
        if (group != BtnTypeWithGroup.Between)
            return;
        m_btnBuyCash.Node.Position = m_btnSellFalse.Node.Position;
        m_btnBuyCash.Sprite.SpriteName = m_btnSellFalse.Sprite.SpriteName;
        m_btnBuyCash.m_strPress = m_btnSellFalse.m_strPress;
        m_btnSellFalse.Node.Active = false;
    }

    public override void Show()
    {
        Arrange();
        base.Show();
    }

    protected override void OnClosing()
    {
        ActHide?.Invoke(this);
        base.OnClosing();
    }

    static Label Offered(OnclickEnhance button)
    {
        button.Node.Active = true;
        return button.Text;
    }

    /// <summary>A lone button stands in the middle, and so does the question when no sum stands below it.</summary>
    void Arrange()
    {
        OnclickEnhance[] buttons = [m_btnSellFalse, m_btnBuyCash, m_btnBuyGold, m_btnNormal];
        if (Array.FindAll(buttons, button => button.Node.Active) is [var lone])
            lone.Node.Position = Vector3.Zero;
        if (!m_goSellObj.Active)
            m_textContents.Node.Position = m_textContents.Node.Position with { Y = 0 };
    }

    void Report(ButtonType button)
    {
        if (!isShow)
            return;
        if (button != ButtonType.Close)
            ViewMask.LockSecond(PressLock);
        ActJudge?.Invoke(button);
    }
}
