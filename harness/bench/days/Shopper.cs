using System.Runtime.CompilerServices;

/// <summary>What a sensible player does with the purse between two casts.</summary>
public sealed class Shopper(Session game)
{
    /// <summary>New tackle must lead this much further than upgrading the old.</summary>
    const float WorthChanging = 1.05f;
    const int LastSureUpgrade = 3;
    /// <summary>What line and lure may cost, as shares of what a cast earns.</summary>
    const float LineShare = 0.12f, LureShare = 0.16f;
    /// <summary>A piece of litter may bring two new things.</summary>
    const int SlotsKeptFree = 3;

    static readonly PropType[] pair = [PropType.PT_Rod, PropType.PT_Reel];

    float goldPerCast = 90;

    public int RepairsMissed { get; private set; }
    public int ChestsOpened { get; private set; }
    public int GoldForRepairs { get; private set; }

    /// <summary>Rod and reel are at their last upgrade, and the purse already holds more than the set of the next level costs.</summary>
    public static bool HasNoUseForGold => pair.All(kind => NextUpgrade(Used(kind)) == null) && Player.m_nGold > pair.Sum(NextLevelsPrice);

    /// <summary>Nothing is worn out or used up, and the bag has room.</summary>
    public static bool CanCast
    {
        get
        {
            User.CheckCastingEquip(out bool rod, out bool line, out bool lure, out bool reel);
            return !(rod || line || lure || reel) && BagExtension.FreeSlots > 0;
        }
    }

    /// <summary>The gold beyond one repair of rod and reel.</summary>
    public static int Spare => Math.Max(Player.m_nGold - pair.Sum(kind => FullRepair(Used(kind))), 0);

    public void CountCast(int gold) => goldPerCast = float.Lerp(goldPerCast, gold, 0.1f);

    /// <param name="saving">For a quest: he buys no tackle, and no upgrade.</param>
    public void GetReady(bool saving)
    {
        MakeRoom();
        foreach (var kind in pair)
        {
            Mend(kind);
            if (!saving)
                Replace(kind);
        }
        if (!saving)
            Upgrade();
        Supply(PropType.PT_Line, PropCommon.m_listPropLine, LineShare, line => (line.m_nCnt, line.m_fLineTension * 1e4f + line.m_fLen / 100));
        Supply(PropType.PT_Lure, PropCommon.m_listPropLure, LureShare, lure => (lure.m_nCnt, lure.m_fFishRareAdd + lure.m_fFishWeightAdd));
        Drink();
    }

    /// <summary>For a quest, when level and purse allow it.</summary>
    public GeneralProp? TryBuy(PropData row) => row.m_nLv <= Player.m_nLevel && row.m_nGoldBuy <= Spare && BagExtension.FreeSlots > 1 ? Buy(row) : null;

    /// <summary>For a quest: one blow on the cheaper of rod and reel.</summary>
    public void UpgradeOnce()
    {
        if (CheapestUpgrade(Spare) is { } item)
            game.Upgrade(item, again: () => false);
    }

    /// <summary>With a key, or else for its price. False when he can do neither.</summary>
    public bool TryOpen(ChestType type, bool mayPay)
    {
        var chest = ChestKind.Of(type);
        var box = chest.BoxAt(Player.m_nLevel);
        bool affordable = type == ChestType.King ? box.m_iJewelPrice <= Player.m_nJewel - Month.JewelsKept : type == ChestType.Silver && box.m_iGoldPrice <= Spare;
        if (chest.Keys == 0 && !(mayPay && affordable && ViewTiny_Chest.ChestOpenNum(type) > 0))
            return false;
        MakeRoom();
        game.OpenChest(type);
        ChestsOpened++;
        return true;
    }

    public void Equip(GeneralProp item)
    {
        bool InUse() => Used(Row(item).m_ePropType) == item;
        if (!InUse())
            Expect(() => game.Equip(item), InUse);
    }

    /// <summary>Sells what is of no use, and enlarges the bag when that is not enough.</summary>
    public void MakeRoom()
    {
        while (BagExtension.FreeSlots < SlotsKeptFree)
        {
            if (Player.m_listProp.Find(IsJunk) is { } junk)
                Expect(() => game.Sell(junk), () => !Player.m_listProp.Contains(junk));
            else if (BagExtension.Next is { } larger && larger.m_iGoldPrice <= Player.m_nGold && larger.m_iCashPrice <= Player.m_nJewel)
                Expect(game.EnlargeBag, () => BagExtension.Next != larger);
            else
                return;
        }
    }

    static GeneralProp Used(PropType kind) => User.GetProp(Player.m_EquipOnEquip.UidOf(kind))!;
    static GeneralProp Starter(PropType kind) => User.GetProp(UserInfo.StarterUID(kind))!;
    static PropData Row(GeneralProp item) => PropCommon.TryData(item.m_strPropID);
    static int FullRepair(GeneralProp item) => StoreBaseItem.Owned(item).m_nPriceGoldFix * StoreBaseItem.Owned(item).m_nMaxNaiJiu;
    static int? NextUpgrade(GeneralProp item) => UpgradePrice(Row(item), item.m_nUpgrade + 1);
    static GeneralProp? CheapestUpgrade(int gold) => pair.Select(Used).Where(item => NextUpgrade(item) <= gold).MinBy(NextUpgrade);
    static int? UpgradePrice(PropData row, int stage) =>
        stage <= PropCommon._GetMaxUpgradeNum(row) ? PropCommon.CalcUpgMoney(row, stage, UpgradeType.Normal) : null;

    static IEnumerable<PropData> OnSale(PropType kind) =>
        ViewTiny_Bag.GetItemDataFromShop((BagViewItemType)kind)
            .Where(item => !item.m_bLinkBox && item.m_nGoldPrice > 0).Select(item => PropCommon.TryData(item.m_strPropID));

    static float NextLevelsPrice(PropType kind) =>
        OnSale(kind).Where(row => row.m_nLv > Player.m_nLevel).Select(row => (float)row.m_nGoldBuy).DefaultIfEmpty(float.PositiveInfinity).Min();

    static bool IsJunk(GeneralProp item) =>
        ViewTiny_Bag.CanSell(StoreBaseItem.Owned(item))
        && (!UserInfo.IsRodOrReel(item.m_strPropID) || Row(item).m_fDMG <= Row(Used(Row(item).m_ePropType)).m_fDMG);

    /// <summary>The damage that this much gold brings an item to, with usual luck.</summary>
    static int Reach(PropData row, int upgrade, float gold)
    {
        while (UpgradePrice(row, upgrade + 1) is { } price)
        {
            gold -= upgrade < LastSureUpgrade ? price : price * 100 / StandardTrade.UpgradeRate(upgrade + 1);
            if (gold < 0)
                break;
            upgrade++;
        }
        return PropCommon.CalcPropUpgDMG(row, upgrade);
    }

    /// <summary>A screen that takes the taps and does nothing must not go unnoticed.</summary>
    public static void Expect(Action errand, Func<bool> done, [CallerArgumentExpression(nameof(errand))] string what = "")
    {
        errand();
        if (!done())
            throw new InvalidOperationException($"Nothing came of {what}.");
    }

    void Mend(PropType kind)
    {
        var item = Used(kind);
        if (item.m_nCount > 0 || item == Starter(kind))
            return;
        if (FullRepair(item) > Player.m_nGold)
        {
            RepairsMissed++;
            Swap(item, Starter(kind));
            return;
        }
        GoldForRepairs += FullRepair(item);
        Expect(() => game.Repair(item), () => item.m_nCount > 0);
    }

    /// <summary>Takes what leads furthest for the purse: the old one, one from the bag, or one from the shop.</summary>
    void Replace(PropType kind)
    {
        var old = Used(kind);
        int budget = Spare + (old == Starter(kind) ? 0 : ViewTiny_Bag.SaleValue(StoreBaseItem.Owned(old)));
        var owned = Player.m_listProp.Where(item => item != old && item != Starter(kind) && Row(item).m_ePropType == kind)
            .Select(item => (Row: Row(item), Item: (GeneralProp?)item, Reach: Reach(Row(item), item.m_nUpgrade, budget)));
        var offered = OnSale(kind).Where(row => row != Row(old) && row.m_nGoldBuy <= Math.Min(budget, Player.m_nGold) && BagExtension.FreeSlots > 0)
            .Select(row => (Row: row, Item: (GeneralProp?)null, Reach: Reach(row, 0, budget - row.m_nGoldBuy)));
        var best = owned.Concat(offered).Where(choice => choice.Row.m_nLv <= Player.m_nLevel).DefaultIfEmpty().MaxBy(choice => choice.Reach);
        if (best.Reach > Reach(Row(old), old.m_nUpgrade, Spare) * WorthChanging)
            Swap(old, best.Item ?? Buy(best.Row));
    }

    /// <summary>The cheaper one first, while half the purse covers it.</summary>
    void Upgrade()
    {
        static GeneralProp? Next() => CheapestUpgrade(Spare / 2);
        while (Next() is { } item)
        {
            var before = (item.m_nUpgrade, item.m_upgradeNum);
            bool Struck() => (item.m_nUpgrade, item.m_upgradeNum) != before;
            Expect(() => game.Upgrade(item, again: () => Struck() && Next() == item), Struck);
        }
    }

    void Supply<TRow>(PropType kind, List<TRow> rows, float share, Func<TRow, (int Pack, float Worth)> rate) where TRow : PropData
    {
        if (Used(kind) is { m_nCount: > 0 } used && used != Starter(kind))
            return;
        var best = rows.Where(row => row.m_nGoldBuy > 0 && row.m_nLv <= Player.m_nLevel && BagExtension.FreeSlots > 1)
            .Where(row => row.m_nGoldBuy <= Player.m_nGold / 2 && (float)row.m_nGoldBuy / rate(row).Pack <= goldPerCast * share)
            .MaxBy(row => rate(row).Worth);
        // A present is used up first, unless the shop's has more stars.
        var present = rows.Where(row => row.m_nLv <= Player.m_nLevel && (best == null || row.m_nStar >= best.m_nStar))
            .Select(row => User.FindItem(row.m_strID)).LastOrDefault(item => item is { m_nCount: > 0 } && item != Starter(kind));
        Equip(present ?? (best == null ? Starter(kind) : Buy(best)));
    }

    /// <summary>He drinks what he is given.</summary>
    void Drink()
    {
        static long[] Held() => Player.m_EquipOnEquip.DrinkUIDs;
        static bool Waits(GeneralProp item) =>
            UserInfo.SlotKindOf(item.m_strPropID) == PropType.PT_Drug && item.m_nCount > 0 && Row(item).m_nLv <= Player.m_nLevel && !Held().Contains(item.m_nPropUID);
        while (Held().Contains(0) && Player.m_listProp.Find(Waits) is { } drink)
            Expect(() => game.Equip(drink), () => Held().Contains(drink.m_nPropUID));
    }

    GeneralProp Buy(PropData row)
    {
        // The purse tells nothing: a quest may pay for the purchase, and reward it.
        int Owned() => Player.m_listProp.Where(item => item.m_strPropID == row.m_strID).Sum(item => item.m_nCount);
        int before = Owned();
        Expect(() => game.Buy(row.m_strID), () => Owned() > before);
        return Player.m_listProp.FindLast(item => item.m_strPropID == row.m_strID)!;
    }

    void Swap(GeneralProp old, GeneralProp successor)
    {
        Equip(successor);
        if (ViewTiny_Bag.CanSell(StoreBaseItem.Owned(old)))
            Expect(() => game.Sell(old), () => !Player.m_listProp.Contains(old));
    }
}
