// Purchases: from the shop's list, and one more of a stack in the bag.
public partial class ViewTiny_Bag
{
    /// <summary>The running quest asks for this purchase, and pays for it.</summary>
    public static bool IsQuestGift(StoreBaseItem item) =>
        Player.m_strBuyId != "" && Player.m_strBuyId == item.m_strPropID && !TUI_WorldSphere.sm_bChristmasActivities;

    public void SendBuyItem(StoreBaseItem data, bool is_gold)
    {
        Play(UI_SOUND.ShopInBuy);
        bool isTackle = ItemLines.IsTackle(data);
        // Tackle never joins a stack. For other goods the last owned entry with the same id takes
        // the purchase, and UID 0 in the request means that there is none.
        var stack = isTackle ? null : Player.m_listProp.FindLast(owned => owned.m_strPropID == data.m_strPropID);
        var req = Purchase(data, is_gold, stack?.m_nPropUID ?? 0);
        // Purchase fills only one of the two prices, so the sum is the price in the chosen
        // currency. This value serves the check for a full bag alone; the request keeps its own
        // prices.
        int price = IsQuestGift(data) ? 0 : req.m_iGoldPrice + req.m_iJewelPrice;
        // Goods that join a stack need no new slot, so the check is skipped for them. When it
        // stops the purchase, nothing is sent or paid.
        if (stack == null && ViewTiny_BagFull.Stops(BagOnClick, price, is_gold ? PriceTag.Gold : PriceTag.Jewels))
        {
            ViewTiny_BagFull.Instance.ActHide = ShowSpace;
            return;
        }
        // The options are rolled before paying because they travel with the request; the reveal
        // then shows those in the response.
        if (isTackle)
            req.m_strItemAttr = PropCommon.GetRandomRodOption(data.m_nGrade, 0);
        BagTrade.Pay(req, res =>
        {
            ViewMask.LockSecond(ActionLock);
            UpdateUI_Item();
            // Three endings: tackle reveals its options, the first stack of a kind other than Etc
            // is offered for equipping, and a refilled stack or an Etc item just gets a success
            // note.
            if (isTackle)
                RevealOptions(data, res);
            else if (stack == null && data.m_viewItemType != BagViewItemType.Etc)
                OfferToEquip(data, res.m_nItemUID);
            else
                ViewTiny_Common.InstantiateSimple("_BuySuccess", () => RenwuSystemManager.Instance.Refresh_ItemBuy(""));
        });
    }

    static ReqData_TradeIn Purchase(StoreBaseItem data, bool is_gold, long stackUid) => new()
    {
        m_strTradeType = "buyItem",
        m_strItemID = data.m_strPropID,
        m_nItemUID = stackUid,
        m_iItemCount = data.m_nBuyAmount,
        m_iGoldPrice = is_gold ? data.m_nGoldPrice : 0,
        m_iJewelPrice = is_gold ? 0 : data.m_nJewelPrice,
    };

    void RevealOptions(StoreBaseItem data, ResData_TradeIn res) =>
        ViewTiny_ShopBuyRodOption.Present(res.m_strItemID, res.m_strItemAttr, ViewTiny_ShopBuyRodOption.ViewType.Shop, yes =>
        {
            // The new item's UID comes from the response, since data is only the shop's entry.
            if (yes)
                EquipAndShow(data, res.m_nItemUID, "BuyAndEquipRodReel");
        });

    void OfferToEquip(StoreBaseItem data, long uid)
    {
        var dialog = ViewTiny_ShopBuy.About(data, "_Shop_Equip");
        dialog.ContentsText("_Shop_EquipItem", data.m_nBuyAmount);
        dialog.ButtonNormal = "_Shop_Equip";
        dialog.QuestMark = QuestMarkCtrl.AskCareOf_EquipEquip(data.m_strPropID);
        dialog.ActJudge = button =>
        {
            dialog.CloseAct();
            // The badges go whichever button was pressed. Equipping brings them back, because the
            // rebuilt list runs TryMark again.
            _ClearMarkCache();
            if (button == ViewTiny_ShopBuy.ButtonType.Normal)
                EquipAndShow(data, uid, "BuyAndEquipLureLine");
        };
        dialog.Show();
    }

    void EquipAndShow(StoreBaseItem data, long uid, string occasion)
    {
        // The result is not looked at: the bag opens on the new item even when the player's level
        // is too low to equip it.
        Equip(uid, occasion);
        (VIEWTYPE, ITEMTYPE) = (BagViewType.Bag, data.m_viewItemType);
        // Must come before the refresh, which consumes the target while building the list. The
        // empty id leaves the UID alone to decide the row.
        BagDetailSetByFind(uid, "");
        RefreshViewChange();
    }

    void BuyMore(StoreBaseItem data)
    {
        Play(UI_SOUND.ShopInBuy);
        var dialog = ViewTiny_ShopBuy.About(data, "_BuyContinue");
        dialog.ItemCount = VemuUtil.Times(data.m_nBuyAmount);
        dialog.ContentsText("*B1_BuyItemQuesting", data.m_strQuanCheng, StoreInfo.GradeColorStr(data.m_nGrade));
        // A price of 0 means that the item is not sold for that currency, so its label is left
        // alone.
        if (data.m_nGoldPrice != 0)
            dialog.GoldPrice = data.m_nGoldPrice;
        if (data.m_nJewelPrice != 0)
            dialog.CashPrice = data.m_nJewelPrice;
        // The arms are tried in order: 500 gold and 0 jewels gives OnlyGold, 0 gold and 20 jewels
        // gives OnlyCash, and two prices give Between.
        dialog.BtnGroupType(data switch
        {
            { m_nJewelPrice: 0 } => ViewTiny_ShopBuy.BtnTypeWithGroup.OnlyGold,
            { m_nGoldPrice: 0 } => ViewTiny_ShopBuy.BtnTypeWithGroup.OnlyCash,
            _ => ViewTiny_ShopBuy.BtnTypeWithGroup.Between,
        });
        dialog.ActJudge = button =>
        {
            // Only Close shuts the dialog here. After a purchase it stays up until the payment's
            // callback closes it, and any button other than UseGold pays in jewels.
            if (button == ViewTiny_ShopBuy.ButtonType.Close)
                dialog.CloseAct();
            else
                SendBuyItemMore(data, button == ViewTiny_ShopBuy.ButtonType.UseGold, dialog);
        };
        dialog.Show();
    }

    /// <summary>
    /// Here data is a row of the bag, so its own UID names the stack to add to, and no check for a
    /// full bag is made.
    /// </summary>
    void SendBuyItemMore(StoreBaseItem data, bool is_gold, ViewTiny_ShopBuy viewBuy) => BagTrade.Pay(Purchase(data, is_gold, data.m_nPropUID), _ =>
    {
        UpdateUI_Item();
        viewBuy.CloseAct();
        RenwuSystemManager.Instance.Refresh_ItemBuy("");
    });
}
