// Where a wish of the player leads: to a screen, or for worn-out tackle to its repair.
public sealed partial class UI_InGame
{
    const float ActionLock = 0.8f, ReelPromptDelay = 1;

    /// <param name="strAddArg">For the first drink slot: the UID of the drink to show.</param>
    public void JudgeInGameAction(InGameActionEntry entry, string strAddArg = "", string uid = "")
    {
        // Input is locked before the entry is judged, so an entry that leads nowhere costs the
        // same 0.8 seconds.
        ViewMask.LockSecond(ActionLock);
        // Each arm only prepares the steps; UI_Root.Run below sets them going. The arm for
        // OpenBySoda1 with an argument must stand before the range of drinks, which would catch it
        // too, and an argument that is no number becomes UID 0. In the range the distance from
        // OpenBySoda1 is the slot: OpenBySoda3 reads DrinkUIDs[2], so the three entries must stay
        // consecutive and in slot order.
        var way = entry switch
        {
            InGameActionEntry.EntryBox => GoBox(),
            InGameActionEntry.EntryAqua => GoAqua(),
            InGameActionEntry.EntryShop => _GoShop(true),
            InGameActionEntry.EntryBag => _GoShop(false),
            InGameActionEntry.EnterMap => GoMap(),
            InGameActionEntry.EntryAch => GoAch(),
            InGameActionEntry.EntryQuest => GoGoals<ViewTiny_DailyQuest>(),
            InGameActionEntry.EntryHandBook => GoHandBook(),
            InGameActionEntry.KZGameList => GoKZGameList(),
            InGameActionEntry.OpenByRod => RepairOrShow(PropType.PT_Rod, Slots.m_nRodUID, BagViewItemType.Rod),
            InGameActionEntry.FailChestOpenRod => RepairOrShow(PropType.PT_Rod, ViewTiny_Bag.NoItem, BagViewItemType.Rod),
            InGameActionEntry.OpenReel => RepairOrShow(PropType.PT_Reel, Slots.m_nReelUID, BagViewItemType.Reel),
            InGameActionEntry.OpenByLure =>
                BagOrShop(User.IsExistsProp(Slots.m_nBaitUID) || User.HaveMoreUserLure(), EquipInfo.m_strLastLureID, BagViewItemType.Lure),
            InGameActionEntry.OpenByLine =>
                BagOrShop(User.IsExistsProp(Slots.m_nLineUID) || User.HaveMoreUserLine(), EquipInfo.m_strLastLineID, BagViewItemType.Line),
            InGameActionEntry.OpenBySoda1 when !string.IsNullOrEmpty(strAddArg) =>
                _GoShopWithMyBag(long.TryParse(strAddArg, out long drink) ? drink : 0, BagViewItemType.Etc),
            >= InGameActionEntry.OpenBySoda1 and <= InGameActionEntry.OpenBySoda3 => ShowDrink(Slots.DrinkUIDs[entry - InGameActionEntry.OpenBySoda1]),
            _ => null,
        };
        if (way != null)
            UI_Root.Run(way);
    }

    /// <summary>The equipped rod or reel; null when the bag does not hold it.</summary>
    public StoreBaseItem? GetIItem(PropType type) =>
        type is PropType.PT_Rod or PropType.PT_Reel && User.GetProp(Slots.UidOf(type)) is { } item ? StoreBaseItem.Owned(item) : null;

    /// <param name="bShowReel">Afterwards, look at the reel too.</param>
    public void SetRepIt(StoreBaseItem data, bool bShowReel)
    {
        var dialog = ViewTiny_ShopBuy.ForRepair(data);
        // The equipment display is refreshed whenever the dialog hides, repaired or not, and only
        // then may the reel have its turn.
        dialog.ActHide = _ =>
        {
            m_actionCtrl.UpdateEquipItem();
            if (bShowReel)
                UI_Root.Run(_ShowReel());
        };
        dialog.ActJudge = button =>
        {
            // With gold the dialog stays up until Repaired closes it from the trade's callback;
            // the other buttons close it at once.
            if (button == ViewTiny_ShopBuy.ButtonType.UseGold)
                BagTrade.Repair(data, _ => Repaired());
            else
                dialog.CloseAct();
        };
        dialog.Show();

        void Repaired()
        {
            dialog.CloseAct();
            var service = UmengSDK.Instance;
            // The amount reported is the maximum less what was left: 50 and 20 give 30.
            service.UseVirtualMoney(service.JudgeEquipment(data.m_strPropID, EquipOpraType.repair, isGold: true), data.m_nMaxNaiJiu - data.m_nHaveAmount, data.m_nAllPriceGoldFix);
        }
    }

    /// <summary>
    /// The yield break makes this an iterator, so the aquarium is entered when the steps run and
    /// not while JudgeInGameAction is choosing.
    /// </summary>
    static Steps GoAqua()
    {
        Data_AquaCur.Enter(SCENEType.UI_InGame);
        yield break;
    }

    /// <summary>
    /// An item whose m_nPriceGoldSell is 0 does not count as worn out, even with m_nNaiJiu at 0.
    /// Null gives false.
    /// </summary>
    static bool IsWornOut(StoreBaseItem item) => item is { m_nNaiJiu: 0, m_nPriceGoldSell: not 0 };

    Steps RepairOrShow(PropType type, long chosen, BagViewItemType filter)
    {
        // Tackle that is missing, still usable or not repairable skips the dialog and is looked up
        // in the bag below.
        if (GetIItem(type) is { } item && IsWornOut(item) && item.m_bFix)
        {
            // The limit is inclusive: a repair for 300 with 300 in reach still opens the dialog.
            // The yield break then keeps the bag from opening as well.
            if (item.m_nAllPriceGoldFix <= ViewTiny_BuyGod.GoldInReach)
            {
                SetRepIt(item, bShowReel: type == PropType.PT_Rod);
                yield break;
            }
            // Whoever cannot pay for it, not even with jewels, is shown the starter, which never wears out.
            if (chosen == item.m_nPropUID)
                chosen = UserInfo.StarterUID(type);
        }
        if (type == PropType.PT_Rod)
            VoiceCtrl_UI.Instance.PlayUISound(UI_SOUND.ShopEquipChance);
        yield return UI_Root.Run(_GoShopWithMyBag(chosen, filter));
    }

    /// <summary>
    /// Whoever owns something of the kind chooses in the bag with nothing preselected; otherwise
    /// the shop opens at the one used last.
    /// </summary>
    Steps BagOrShop(bool ownsAny, string lastUsed, BagViewItemType filter) =>
        ownsAny ? _GoShopWithMyBag(ViewTiny_Bag.NoItem, filter) : _GoShopWithBuyDetail(lastUsed, (int)filter, ViewTiny_Bag.NoItem);

    /// <summary>
    /// UID 0 marks an empty drink slot and leads to the shop. The -1 goes through as the item type,
    /// in place of a real filter.
    /// </summary>
    Steps ShowDrink(long uid) => uid != 0 ? _GoShopWithMyBag(uid, BagViewItemType.Etc) : _GoShopWithBuyDetail(PropCommon.NoDrink, -1, ViewTiny_Bag.NoItem);

    Steps _ShowReel()
    {
        yield return Seconds(ReelPromptDelay);
        // The reel is looked up after the delay, since the player may have changed it or opened
        // something else by then. OpenReel leads to RepairOrShow with bShowReel false, so the
        // prompt does not call itself again.
        if (GetIItem(PropType.PT_Reel) is { } reel && IsWornOut(reel) && (m_actionCtrl.IsUndisturbed || OpenPopups.Top == m_fail))
            JudgeInGameAction(InGameActionEntry.OpenReel);
    }
}
