// Trades in which the player pays: purchase, repair, upgrade, refit, a larger bag, a place.
public partial class StandardTrade
{
    const string BuyItem = "buyItem", RepairItem = "repairItem", UpgradeItem = "upgradeItem", BaptizeItem = "baptizeItem";
    const string ExtensionBag = "extensionBag", BuyPlace = "buyPlace";
    const int LastSureUpgrade = 3, HighestUpgrade = 30;
    const float UpgradeRateAtZero = 80, UpgradeRateLossPerLevel = 2.5f;

    /// <summary>Each kind of trade hands over its goods and answers its code for the statistics.</summary>
    static readonly Dictionary<string, Func<ReqData_TradeIn, ResData_TradeIn, string>> Deliveries = new()
    {
        [BuyItem] = DeliverItem,
        [RepairItem] = DeliverRepair,
        [UpgradeItem] = DeliverUpgrade,
        [BaptizeItem] = DeliverRefit,
        [ExtensionBag] = DeliverBagSlots,
        [BuyPlace] = DeliverPlace,
        ["refreshDaily"] = (_, _) => "",
        ["NotbaptizeItem"] = (_, _) => "",
    };

    /// <summary>The trade is done when this returns; the answer comes a frame later.</summary>
    /// <param name="upgradeSuccess">The luck of an upgrade, from <see cref="CalcUpgradeSuccess"/>. A failed one is paid too.</param>
    public void Judge_BuyItem(ReqData_TradeIn req, bool upgradeSuccess, ActionGeneric<ResData_TradeIn>? ActBuy, DataEyeSDKType dee = 0) =>
        StartRoutine(_BuyItem(req, upgradeSuccess, ActBuy, dee));

    /// <summary>Upgrades paid in gold get harder with each level; enough failures in a row make the next one sure.</summary>
    public static bool CalcUpgradeSuccess(bool isGold, int upgradeNum, int UpgFailNum, bool forceSuccess)
    {
        if (upgradeNum <= LastSureUpgrade || forceSuccess || !isGold)
            return true;
        float rate = UpgradeRate(upgradeNum);
        return UpgFailNum > MathF.Round(100 / rate) || Chance.Range(1, 100) < rate;
    }

    /// <summary>The chance, in percent, of reaching a level for gold.</summary>
    public static float UpgradeRate(int level) => level <= LastSureUpgrade ? 100 : UpgradeRateAtZero - UpgradeRateLossPerLevel * level;

    /// <summary>Turns the last owned rod or reel of an id into another one, and saves. It keeps its upgrades and attributes.</summary>
    public static bool EvolutionEquip(PropType itemType, string OldItemID, string EvolutionItemID, bool updateDurable)
    {
        var item = Player.m_listProp.FindLast(owned => owned.m_strPropID == OldItemID);
        if (item == null || !PropCommon.IsExistProp(itemType, OldItemID))
            return false;
        if (!UserInfo.IsRodOrReel(OldItemID))
        {
            Journal.Write("该道具不支持进化", Severity.Error);
            return false;
        }
        item.m_strPropID = EvolutionItemID;
        if (updateDurable)
            item.m_nCount = StoreBaseItem.CreateStoreItemData(EvolutionItemID).m_nMaxNaiJiu;
        if (User.IsEquipOn(itemType, item.m_nPropUID))
        {
            Player.m_EquipOnEquip.Put(itemType, item.m_nPropUID, EvolutionItemID);
            EquipInfo.ResetEquipAttrSet();
        }
        UserInfo.SaveNow();
        return true;
    }

    static Steps _BuyItem(ReqData_TradeIn req, bool upgradeSuccess, ActionGeneric<ResData_TradeIn>? done, DataEyeSDKType dee)
    {
        LockIt();
        var res = new ResData_TradeIn { m_strTradeType = req.m_strTradeType, m_iReturnCode = JudgeBuy(req, dee) };
        if (!res.IsCodeFail)
        {
            res.m_bItemUpgradeFail = req.m_strTradeType == UpgradeItem && !upgradeSuccess;
            ParseData_BuyItem(res, req);
            if (dee == DataEyeSDKType.PopUnlockLevel && req.m_iJewelPrice != 0)
                UmengSDK.Instance.UseVirtualMoney("Unlocklevel_jewel", 1, req.m_iJewelPrice);
        }
        yield return NextFrame;
        done?.Invoke(res);
    }

    static int JudgeBuy(ReqData_TradeIn req, DataEyeSDKType dee)
    {
        if (!CanDeliver(req))
            return 0;
        // The guide's free purchase, and its free upgrade in gold, need no balance.
        if (IsGuided(req) && (req.m_strTradeType == BuyItem || dee == DataEyeSDKType.NormalUpgrade))
            return TradeAnswer.Success;
        if (req.m_iJewelPrice != 0)
            return Player.m_nJewel >= req.m_iJewelPrice ? TradeAnswer.Success : (int)TradeResultState.Code_TradeEnoughJewel;
        return Player.m_nGold >= req.m_iGoldPrice ? TradeAnswer.Success : (int)TradeResultState.Code_TradeEnoughGold;
    }

    /// <summary>Asked before anything is charged, so that a trade cannot break off half way.</summary>
    static bool CanDeliver(ReqData_TradeIn req) => req.m_iGoldPrice >= 0 && req.m_iJewelPrice >= 0 && req.m_strTradeType switch
    {
        RepairItem or UpgradeItem or BaptizeItem => User.IsExistsProp(req.m_nItemUID),
        ExtensionBag => GameData.GetBuySlot(Player.m_nBagSlot) != null,
        var kind => Deliveries.ContainsKey(kind),
    };

    /// <summary>What the quest guide asks for is free.</summary>
    static bool IsGuided(ReqData_TradeIn req) => !TUI_WorldSphere.sm_bChristmasActivities && req.m_strTradeType switch
    {
        BuyItem => Player.m_strBuyId != "" && req.m_strItemID == Player.m_strBuyId,
        UpgradeItem => Player.m_iUpGradeCount > 0 && EntryOf(req).m_strPropID == Player.m_strUpGradeId,
        _ => false,
    };

    static void ParseData_BuyItem(ResData_TradeIn res, ReqData_TradeIn req)
    {
        res.m_strItemID = req.m_strItemID;
        res.m_nItemUID = req.m_nItemUID;
        res.m_strItemAttr = req.m_strItemAttr ?? "";
        res.m_iJewel = req.m_iJewelPrice;
        res.m_iGold = req.m_iJewelPrice == 0 ? req.m_iGoldPrice : 0;

        using var trade = UserInfo.OneTrade();
        bool free = IsGuided(req);
        string code = Deliveries[req.m_strTradeType](req, res);
        if (free && req.m_strTradeType == UpgradeItem)
            Player.m_iUpGradeCount--;
        // One is given. In a challenge or a championship no quest pops up to end the offer.
        else if (free)
            Player.m_strBuyId = "";
        Charge(free ? 0 : res.m_iGold, free ? 0 : res.m_iJewel, code);
    }

    static string DeliverItem(ReqData_TradeIn req, ResData_TradeIn res)
    {
        res.m_iItemCount = req.m_iItemCount;
        if (res.m_nItemUID < 1)
            res.m_nItemUID = User.RandomTestUID();
        if (User.GetProp(res.m_nItemUID) is { } stack)
            stack.m_nCount += res.m_iItemCount;
        else
            User.AddItem_Enhance(new() { m_nPropUID = res.m_nItemUID, m_strPropID = res.m_strItemID, m_nCount = res.m_iItemCount, m_strAttr = res.m_strItemAttr });
        RenwuSystemManager.Instance.LastBuyItemId = res.m_strItemID;
        return UserInfo.SlotKindOf(res.m_strItemID) switch
        {
            PropType.PT_Rod => "BuyRod",
            PropType.PT_Reel => "BuyReel",
            PropType.PT_Drug => "BuyDrug",
            PropType.PT_Line => "BuyLine",
            PropType.PT_Lure => "BuyLure",
            _ => "BuyOther",
        };
    }

    static string DeliverRepair(ReqData_TradeIn req, ResData_TradeIn res)
    {
        EntryOf(req).m_nCount = res.m_iItemCount = req.m_iItemCount;
        return "RepairItem";
    }

    static string DeliverUpgrade(ReqData_TradeIn req, ResData_TradeIn res)
    {
        var item = EntryOf(req);
        item.m_nUpgrade = res.m_iItemUpgrade = Math.Min(res.m_bItemUpgradeFail ? req.m_iItemUpgrade - 1 : req.m_iItemUpgrade, HighestUpgrade);
        item.m_strAttr = res.m_strItemAttr;
        return res.m_bItemUpgradeFail ? "" : WithCoupon("UpgradeItem", req);
    }

    static string DeliverRefit(ReqData_TradeIn req, ResData_TradeIn res)
    {
        EntryOf(req).m_strAttr = res.m_strItemAttr;
        return WithCoupon("Refit", req);
    }

    static string DeliverBagSlots(ReqData_TradeIn req, ResData_TradeIn res)
    {
        Player.m_nBagSlot = res.m_iSlotSize = GameData.GetBuySlot(Player.m_nBagSlot)!.m_iAfterBagSize;
        return "ExtensionBag";
    }

    static string DeliverPlace(ReqData_TradeIn req, ResData_TradeIn res)
    {
        User.AppendEvent(req.m_strItemID, VemuUtil.GetLeftTimeDateStr(0));
        return "BuyPlace";
    }

    static GeneralProp EntryOf(ReqData_TradeIn req) => User.GetProp(req.m_nItemUID)!;

    static string WithCoupon(string code, ReqData_TradeIn req) => req.m_bCouponDiscount ? FormattableString.Invariant($"{code}_Coupon_{req.m_fCouponDiscount * 10:0.##}") : code;
}
