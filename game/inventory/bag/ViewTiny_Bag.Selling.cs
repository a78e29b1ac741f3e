// Selling one thing or many, and the purchase of more slots.
public partial class ViewTiny_Bag
{
    /// <summary>
    /// The share of the upgrade gold that a sale gives back.
    /// </summary>
    public const float UpgradeRefund = 0.8f;
    const float CoverSeconds = 0.1f;

    public OnclickEnhance m_btnKeyToSell, m_btnSure, m_btnCancel;
    /// <summary>What stands below the list: in the bag, while choosing what to sell, and in the shop.</summary>
    public Node m_goFootBag, m_goFootChoosing, m_goFootShop;
    /// <summary>Slides over the filters while the player chooses, between these two heights.</summary>
    public Node m_spTopB;
    public float _fTopBlackY, m_fTopAwayY;

    /// <summary>
    /// While this is set, OnBuySlot does nothing, so a second tap opens no second question.
    /// </summary>
    ViewTiny_BuyBag _viewBuyBag;

    /// <summary>The player is ticking rows to sell.</summary>
    public bool isKeyToSell { get; private set; }

    /// <summary>
    /// An item with no selling price, or one that is equipped, can't be sold.
    /// </summary>
    public static bool CanSell(StoreBaseItem item) => item.m_nPriceGoldSell > 0 && !IsEquipped(item);

    /// <summary>Its price, and most of the gold that its upgrades cost.</summary>
    public static int SaleValue(StoreBaseItem item)
    {
        int CostOf(int upgrades) => PropCommon.UpgToCurrNeedMoney(PropCommon.TryData(item.m_strPropID), upgrades);
        // Upgrades that the player was given are subtracted, so they refund nothing. An item no
        // longer owned counts as having none.
        int given = User.GetProp(item.m_nPropUID)?.GivenUpgrades ?? 0;
        // If the upgrades cost 1000 gold up to now and the given ones account for 300 of it, 700
        // were spent and 560 come back on top of the price. The floor of 0 keeps the refund from
        // lowering the price, and a fraction is rounded up: 7 spent gives 5.6, so 6.
        int spent = RefundsUpgrades(item) ? Math.Max(CostOf(item.m_nUpg) - CostOf(given), 0) : 0;
        return item.m_nPriceGoldSell + (int)MathF.Ceiling(UpgradeRefund * spent);
    }

    /// <summary>
    /// Items listed in PlaceCollection.Upgrades still fetch their plain price, but none of their
    /// upgrade cost.
    /// </summary>
    public static bool RefundsUpgrades(StoreBaseItem item) => item.m_nPriceGoldSell > 0 && !PlaceCollection.Upgrades.ContainsKey(item.m_strPropID);

    public void OnBuySlot()
    {
        if (_viewBuyBag != null)
            return;
        // No next row means that the bag has reached its largest size, so a notice takes the place
        // of the question.
        if (BagExtension.Next is not { } row)
        {
            CommonUIReminder.ShowCommonMark("_BagSlotMax");
            return;
        }
        _viewBuyBag = SingleView<ViewTiny_BuyBag>.New;
        _viewBuyBag.Init(row);
        _viewBuyBag.ActJudge = (question, yes) =>
        {
            // The row captured here is the one the question was set up with, so the player buys
            // what was shown. On yes the question stays open until Buy calls back.
            if (yes)
                BagExtension.Buy(row, () => ShowLargerBag(question));
            else
                question.Close();
        };
        _viewBuyBag.Show();
    }

    void ShowLargerBag(ViewTiny_BuyBag question)
    {
        question.Close();
        // The list is built anew because its empty slots and the entry for buying more depend on
        // the size of the bag.
        RefreshCurrent();
        ViewTiny_Common.InstantiateSimple("_Shop_BuyBagSuccess");
    }

    void SellIt(StoreBaseItem data)
    {
        // The value is worked out once, so the dialog, the request and the achievement all use the
        // same sum.
        var req = new ReqData_TradeOut
        {
            m_nItemUID = data.m_nPropUID,
            m_iSellGoldPrice = SaleValue(data),
            m_nSellCount = ItemLines.IsTackle(data) ? 1 : data.m_nHaveAmount,
        };
        var dialog = ViewTiny_ShopBuy.About(data, data.m_strQuanCheng);
        // A stack goes whole.
        dialog.ItemCount = ItemLines.IsTackle(data) ? "" : VemuUtil.Times(req.m_nSellCount);
        dialog.ContentsText("_Sell_AreYouSure");
        dialog.SetGoldPrice = LocalizationFish.Get("_Sell");
        dialog.m_goSellObj.Active = true;
        dialog.m_lblSellPrice.Text = $"{req.m_iSellGoldPrice:n0}";
        dialog.ActJudge = button =>
        {
            dialog.CloseAct();
            // UseGold is the button relabelled as the sale above; any other button only closes the
            // dialog.
            if (button == ViewTiny_ShopBuy.ButtonType.UseGold)
                StandardTrade.Instance.Judge_SellItem(req, _ => ShowSold(req.m_iSellGoldPrice));
        };
        dialog.Show();
    }

    /// <summary>
    /// Shared by single and bulk sales. It must run after the items are gone, since the list is
    /// rebuilt from what the player still owns.
    /// </summary>
    void ShowSold(int gold)
    {
        Play(UI_SOUND.ShopInSell);
        RefreshCurrent();
        AchievementInfo.RefreshAchvSellEquipGetGold(gold);
    }

    /// <summary>
    /// RefreshItems calls this with false, so every rebuild of a list ends the choosing and puts
    /// the right foot below it.
    /// </summary>
    void SetThreeBtnState(bool state)
    {
        isKeyToSell = state;
        m_goFootBag.Active = InBag && !state;
        m_goFootChoosing.Active = state;
        m_goFootShop.Active = !InBag;
        SetSpTopAndRight(state);
        foreach (var cell in m_BagItemList.Cells)
            cell._SetChooseBtnState(state);
    }

    void SetSpTopAndRight(bool isDown)
    {
        // A slide still under way is stopped first, or two would pull the cover to different
        // heights.
        Tween.KillAll(m_spTopB);
        m_spTopB.MoveYTo(isDown ? _fTopBlackY : m_fTopAwayY, CoverSeconds);
    }

    void _KeyToSellClick()
    {
        // This has to come before the choosing starts: CloseDetail rebuilds the list, and that
        // would switch the choosing off again.
        if (goItemCache != null || RowsAreMoving)
            CloseDetail();
        // With nothing sellable under the current filter, the mode is not entered and the empty
        // notice comes up.
        if (m_BagItemList.Cells.Any(cell => CanSell(cell.m_data)))
            SetThreeBtnState(true);
        else
            SingleView<ViewTiny_CommonNull>.Instance.In();
    }

    void _SureClick()
    {
        // The ticks are read into a list of their own before the next call changes the rows'
        // choose state; a query left unevaluated would read them too late.
        var chosen = m_BagItemList.Cells.Where(cell => cell.isChoose).Select(cell => cell.m_data).ToList();
        SetThreeBtnState(false);
        if (chosen.Count > 0)
            KeyToSell(chosen);
        else
            SingleView<ViewTiny_CommonNull>.Instance.In();
    }

    void KeyToSell(List<StoreBaseItem> data)
    {
        // Fixed before the dialog opens, so the sum the player agrees to is the sum credited.
        int total = data.Sum(SaleValue);
        var dialog = ViewTiny_ShopKeyToSell.Instantiate();
        (dialog.TitleName, dialog.ContentsText, dialog.Count, dialog.GoldPrice) = ("_OneKey_Sell", "_Sell_AreYouSure", data.Count, total);
        dialog.ActJudge = button =>
        {
            dialog.CloseAct();
            if (button == ViewTiny_ShopKeyToSell.ButtonType.UseGold)
                SellAll(data, total);
            // Runs after a refusal as well as after a sale.
            UserInfo.Save();
        };
        dialog.Show();
    }

    void SellAll(List<StoreBaseItem> items, int total)
    {
        // The credit and all the deletions fall within one OneTrade scope, which ends before the
        // gold is reported and the list rebuilt.
        using (UserInfo.OneTrade())
        {
            MsgManager.Instance.AddGold("出售道具", total);
            foreach (var item in items)
                User.DeleteItem(item.m_nPropUID);
        }
        GoUtil.Money(total, 0, "KeyToSellGet");
        ShowSold(total);
    }
}
