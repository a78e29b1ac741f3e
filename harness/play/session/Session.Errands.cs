// Whole errands by pointer: each begins and ends at the fishing spot.
public sealed partial class Session
{
    /// <summary>For gold. It is not put on.</summary>
    public void Buy(string itemId)
    {
        OpenBag(StoreBaseItem.CreateStoreItemData(itemId).m_viewItemType, BagViewType.Shop);
        Tap(OpenRow(itemId).m_btnBuyGold);
        Until(() => OpenPopups.Top is not ViewTiny_Bag);
        ReturnToSpot();
    }

    public void Equip(GeneralProp item)
    {
        Tap(FindInBag(item)._btnEquip);
        ReturnToSpot();
    }

    public void Sell(GeneralProp item) => Confirm(OpenRow(FindInBag(item)).m_btnSell);

    public void Repair(GeneralProp item) => Confirm(OpenRow(FindInBag(item)).m_viewInnerInfo.m_btnRodRepair);

    /// <summary>Blows for gold, one after the other while the condition holds and no quest is about to pop up.</summary>
    public void Upgrade(GeneralProp item, Func<bool> again)
    {
        Tap(OpenRow(FindInBag(item)).m_btnUpgrade);
        do
            TapAndSettle(Popup<ViewTiny_Upgrade>().m_btnNormal.m_btn);
        while (RenwuSystemManager.Instance.GetQuestList_MainComplete().Count == 0 && again());
        ReturnToSpot();
    }

    public void EnlargeBag()
    {
        OpenBag(BagViewItemType.All);
        Tap(ScrollToRow(row => row.m_shopPlace == BagSlotType.Extend));
        Tap(Popup<ViewTiny_BuyBag>().m_btnJudge);
        ReturnToSpot();
    }

    public void BuyEnergy()
    {
        TapAndSettle(OpenShop<EnergyValue, ViewTiny_BuyCharge>().sure);
        ReturnToSpot();
    }

    /// <summary>Today's gift, if it waits. The bag must have room.</summary>
    public void SignIn()
    {
        if (!SignBook.Waits)
            return;
        Wait(SettleTime);
        Tap(InGameUICtrl.InGameAction.m_btnSign);
        TapAndSettle(Popup<ViewTiny_signIn>().m_btnSign);
        ReturnToSpot();
    }

    /// <summary>One draw, for a key if there is one.</summary>
    public void OpenChest(ChestType type)
    {
        Tap(OpenChests(type).m_btnBuy1.m_btn);
        Popup<PrizePopup>();
        ReturnToSpot();
    }

    /// <summary>Takes all rewards for first catches that wait on a place's page of the fish book.</summary>
    public void ClaimNewFish(int place)
    {
        var book = OpenBook();
        TapAndSettle(book._listMainHandBook[place].m_btnEnter);
        foreach (var cell in Array.FindAll(book._listSubBook, cell => cell.Waits))
            TapAndSettle(cell.m_box);
        ReturnToSpot();
    }

    /// <summary>Takes the next reward for the number of fish met at a place.</summary>
    public void ClaimCollection(int place)
    {
        OpenMap();
        var panel = OpenPlace(place);
        TapAndSettle(panel.m_arrGoBookReward[new PlaceCollection(place).Claimed].box);
        TapAndSettle(panel._dailyReward.m_CloseUI1);
        ReturnToSpot();
    }

    ViewItem_Store FindInBag(GeneralProp item)
    {
        OpenBag(StoreBaseItem.Owned(item).m_viewItemType);
        return ScrollToRow(row => row.m_nPropUID == item.m_nPropUID);
    }

    /// <summary>Taps a button that asks back, and agrees.</summary>
    void Confirm(Component button)
    {
        Tap(button);
        Tap(Popup<ViewTiny_ShopBuy>().m_btnBuyGold);
        ReturnToSpot();
    }
}
