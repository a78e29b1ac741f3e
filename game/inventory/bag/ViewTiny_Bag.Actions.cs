// What the buttons of a row and of its detail area ask for; and of that: equip, upgrade, repair, refit, the way to the chests.
public partial class ViewTiny_Bag
{
    const string DetailEventKey = "OnBagDetailEvent";
    const float ActionLock = 0.2f, SecondsToChests = 0.15f;

    ViewTiny_Upgrade m_viewUpgrade;

    /// <summary>Publishes a wish for the bag to carry out.</summary>
    public static void Ask(BagDetailEvent evt, StoreBaseItem data) => EventManager.Notify(DetailEventKey, evt, data);

    // The filters from Rod to Etc are numbered like the kinds of slot.
    public static bool IsEquipped(StoreBaseItem item) => User.IsEquipOn((PropType)item.m_viewItemType, item.m_nPropUID);

    /// <summary>Redraws the rows and the detail area from what the player has now. Nothing moves.</summary>
    public void UpdateUI_Item()
    {
        foreach (var cell in CurrentList.Cells)
        {
            if (User.GetProp(cell.m_data.m_nPropUID) is { } owned)
                cell.m_data.RefreshMyBagItem(owned);
            cell.UpdateOnce();
            if (isKeyToSell)
                cell._SetChooseBtnState(true);
        }
        if (goItemCache != null)
            m_BagItemDetailInfo.UpdateUI();
        ShowSpace();
    }

    void OnBagDetailEvent(object[] args)
    {
        if (args is [BagDetailEvent evt, StoreBaseItem data] && Node.Active)
            _OnDetailEvent(evt, data);
    }

    void _OnDetailEvent(BagDetailEvent evt, StoreBaseItem data)
    {
        ViewMask.LockSecond(ActionLock);
        Action<StoreBaseItem>? action = evt switch
        {
            BagDetailEvent.Close => _ => CloseDetail(),
            BagDetailEvent.EquipIt => EquipIt,
            BagDetailEvent.UpgradeIt => UpgradeIt,
            BagDetailEvent.RepairIt => RepairIt,
            BagDetailEvent.Baptize => BaptizeIt,
            BagDetailEvent.BuyCash => item => SendBuyItem(item, is_gold: false),
            BagDetailEvent.BuyGold => item => SendBuyItem(item, is_gold: true),
            BagDetailEvent.BuyMore => BuyMore,
            BagDetailEvent.SellIt => SellIt,
            BagDetailEvent.GoChest => _ => PreStart.GoCoroutine(_OnGoChest()),
            _ => null,
        };
        action?.Invoke(data);
    }

    void CloseDetail()
    {
        Play(UI_SOUND.GoUI);
        RefreshCurrent();
    }

    void EquipIt(StoreBaseItem data)
    {
        Play(UI_SOUND.GoUI);
        if (Equip(data.m_nPropUID, "EquipChange"))
            UpdateUI_Item();
    }

    /// <summary>False when the player's level is too low.</summary>
    static bool Equip(long uid, string occasion)
    {
        if (User.EquipItem(uid) == null)
            return false;
        UserInfo.SaveNow(occasion);
        EquipInfo.ResetEquipAttrSet();
        return true;
    }

    void UpgradeIt(StoreBaseItem data)
    {
        if (TUI_WorldSphere.sm_bTutorial || !ItemLines.IsTackle(data))
            return;
        Play(UI_SOUND.GoUI);
        if (m_viewUpgrade == null)
            m_viewUpgrade = ViewTiny_Upgrade.Instance;
        // A quest that ends at the smith's rebuilds the rows, and leaves this item's data behind.
        if (User.GetProp(data.m_nPropUID) is { } owned)
            data.RefreshMyBagItem(owned);
        m_viewUpgrade.RefreshData(data.m_viewItemType == BagViewItemType.Rod, data);
        m_viewUpgrade.ActRefresh = () =>
        {
            EquipInfo.ResetEquipAttrSet();
            UpdateUI_Item();
            UpgradeIt(data);
        };
        // The blow that a video pays for may fall while the smith closes.
        m_viewUpgrade.SetOnceAct_DisMissAfter(UpdateUI_Item);
        m_viewUpgrade.Show();
    }

    void DropUpgradeView()
    {
        if (m_viewUpgrade != null)
            m_viewUpgrade.Suicide();
    }

    void RepairIt(StoreBaseItem data)
    {
        var dialog = ViewTiny_ShopBuy.ForRepair(data);
        dialog.ActJudge = button =>
        {
            dialog.CloseAct();
            if (button != ViewTiny_ShopBuy.ButtonType.UseGold)
                return;
            Play(UI_SOUND.ShopEquipChance);
            BagTrade.Repair(data, _ => UpdateUI_Item());
        };
        dialog.Show();
    }

    void BaptizeIt(StoreBaseItem data)
    {
        if (!ItemLines.IsTackle(data))
            return;
        Play(UI_SOUND.GoUI);
        var refit = ViewTiny_Baptize.Instance;
        refit.m_dataProp = data;
        refit.Show();
        refit.m_delEvent = yes =>
        {
            if (!yes)
                return;
            refit.m_actBaptize = UpdateUI_Item;
            refit.RefreshData(data.m_viewItemType == BagViewItemType.Rod, data);
        };
    }

    Steps _OnGoChest()
    {
        ViewMask.LockSecond(SecondsToChests);
        yield return Seconds(SecondsToChests);
        ActOut = null;
        Out();
        UI_InGame.Instance.GoChestInGame();
    }
}
