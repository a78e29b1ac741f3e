/// <summary>One of the pedlar's goods. A tap shows it closely, and there it can be bought.</summary>
public class LimitShopItem : Component
{
    const string Reason = "LimitBuyItem";
    /// <summary>How long a pop-up or a screen takes to go.</summary>
    const float ScreenLeaves = 0.4f;

    public ItemTile m_tile;
    public Sprite m_buyIcon;
    public Label m_lblItemCnt, m_lblItemPrice, m_lblItemName;
    /// <summary>Shown while the player cannot use it.</summary>
    public Node m_goLocked;
    public Label m_lblLevel;
    /// <summary>The whole cell, and the button with the price: both lead to the preview.</summary>
    public ClickDad m_btnMore, m_btnPrice;

    StoreBaseItem sData = null!;

    public LimitTheShop ItemData { get; private set; } = null!;

    string Id => ItemData.m_strItemIdx;

    public void Init(LimitTheShop data)
    {
        ItemData = data;
        sData = StoreBaseItem.CreateStoreItemData(Id);
        m_tile.Show(sData);
        m_buyIcon.SpriteName = data.GetIsCash ? PriceTag.Jewels : PriceTag.Gold;
        m_lblItemCnt.Text = UserInfo.IsRodOrReel(Id) ? "" : VemuUtil.Times(data.m_iItemCnt);
        PriceLabel.Write(m_lblItemPrice, data.m_iItemPrice, m_buyIcon.SpriteName);
        m_lblItemName.Text = sData.m_strQuanCheng;
        m_lblItemName.Colour = StoreInfo.GradeColor(sData.m_nGrade);
        m_goLocked.Active = sData.m_nLv > Player.m_nLevel;
        m_lblLevel.Text = LocalizationFish.Get("_LvShow", sData.m_nLv);
        m_btnMore.onClick = m_btnPrice.onClick = _ => Preview();
    }

    void Preview()
    {
        if (UserInfo.IsRodOrReel(Id))
        {
            ViewTiny_ShopBuyRodOption.Present(Id, SampleOptions(), ViewTiny_ShopBuyRodOption.ViewType.LimitShopBuy, yes =>
            {
                if (yes)
                    _BuyClick();
            }).OfferFor(m_buyIcon.SpriteName, ItemData.m_iItemPrice);
            return;
        }
        var view = SingleView<ViewTiny_ItemShow>.New;
        view.Init(Id, ItemData.m_iItemCnt, 0, "", ItemShow.Shop);
        view.OfferFor(m_buyIcon.SpriteName, ItemData.m_iItemPrice);
        view.m_btnSure.onClick_Act += _ => _BuyClick();
        view.Open();
    }

    /// <summary>The row's own options, filled up to one a star, none twice. The item that is bought draws its own.</summary>
    string SampleOptions()
    {
        string given = ItemData.m_strAttrBute1;
        bool[] kept = Array.ConvertAll(PropCommon.GetSafeOptionArr(given), _ => true);
        return PropCommon.GetPropBaptizeOption(sData.m_nGrade, given, kept, ItemData.m_iUpGradeLev);
    }

    void _BuyClick()
    {
        if (User.NeedsSlot(Id) && ViewTiny_BagFull.Stops(() => UI_Root.Run(GoToBag()), ItemData.m_iItemPrice, m_buyIcon.SpriteName))
            return;
        if (!ItemData.GetIsCash && Player.m_nGold < ItemData.m_iItemPrice)
            UIBuyManager.Instance.ShowChargeUI(BuyType.Gold);
        else
            MsgManager.Instance.SpendMoney(Reason, ItemData.GetIsCash, ItemData.m_iItemPrice, Deliver);
    }

    void Deliver()
    {
        bool isTackle = UserInfo.IsRodOrReel(Id);
        var item = new GeneralProp
        {
            m_strPropID = Id,
            m_strAttr = isTackle ? PropCommon.GetRandomRodOption(sData.m_nGrade, 0) : "",
            m_nCount = isTackle ? sData.m_nMaxNaiJiu : ItemData.m_iItemCnt,
        };
        User.AddItem_Enhance(item);
        UserInfo.SaveNow(Reason);
        EquipInfo.ResetEquipAttrSet();
        ShowInScreensBelow();
        if (isTackle)
            ViewTiny_ShopBuyRodOption.Present(Id, item.m_strAttr, ViewTiny_ShopBuyRodOption.ViewType.LimitShopSure, null);
        else
            ConfirmPieces();
    }

    void ConfirmPieces()
    {
        var dialog = ViewTiny_ShopBuy.About(sData, Id);
        dialog.ItemCount = m_lblItemCnt.Text;
        dialog.ContentsText("_BuySuccess");
        dialog.ButtonNormal = "_Btn_Sure";
        dialog.QuestMark = QuestMarkCtrl.AskCareOf_EquipEquip(Id);
        dialog.m_btnSellFalse.Node.Active = false;
        dialog.ActJudge = _ => dialog.CloseAct();
        dialog.Show();
    }

    static void ShowInScreensBelow()
    {
        ViewTiny_Bag.ShowArrivals();
        ViewInner_InGameAction.Instance.UpdateEquipItem();
    }

    /// <summary>The pedlar may stand on other shops and screens. All of them go first, as by the Back key.</summary>
    static Steps GoToBag()
    {
        while (true)
        {
            yield return Until(() => !ViewMask.IsLock);
            if (OpenPopups.Top == null || OpenPopups.Top is ViewTiny_Bag or ViewInGame_FailV2)
                break;
            OpenPopups.Escape();
            ViewMask.LockSecond(ScreenLeaves);
        }
        PackOffers.OpenBag(BagViewItemType.Rod);
    }
}
