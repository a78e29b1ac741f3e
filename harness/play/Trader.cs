using Workshop;

/// <summary>
/// The rich sample player makes every kind of trade, always the same ones, and saves as often as anybody can.
/// The save tests run this as a process of its own and kill it.
/// </summary>
public static class Trader
{
    public const string Command = "trade";
    public const int TradeCount = 60;

    static readonly Action<int>[] trades = [Buy, Repair, Upgrade, Refit, Sell, DrawOne, DrawTen, ClaimFish, ClaimQuest, KeepFish, SellKeptFish];

    static StandardTrade Authority => StandardTrade.Instance;
    static GeneralProp Rod => UserInfo.Instance.GetProp(UserInfo.UserData.m_EquipOnEquip.m_nRodUID)!;

    /// <summary>Prints the number of saved trades after each, then waits for its end.</summary>
    public static int Run(string folder)
    {
        Package.Open(House.Package);
        UserFolder.Open(folder);
        OtherBundle.TryGameData(text => GameData.LoadData(text!));
        Stage.Step();
        Trade(Console.WriteLine);
        Console.ReadLine();
        return 0;
    }

    public static void Trade(Action<int> saved)
    {
        new Node("Trader").Add<StandardTrade>();
        UserInfo.LoadSettingData();
        UserInfo.Instance.LoadX();
        Chance.Seed(1);
        // The worst that a screen can do: save in the middle of a trade, as soon as a balance moves.
        UserInfo.UserData.OnGoldChange += _ => UserInfo.SaveNow();
        UserInfo.UserData.OnJewelChange += _ => UserInfo.SaveNow();
        saved(0);
        for (int number = 1; number <= TradeCount; number++)
        {
            trades[(number - 1) % trades.Length](number);
            Stage.Step(3);
            UserInfo.SaveNow();
            saved(number);
        }
    }

    static void Pay(ReqData_TradeIn request) => Authority.Judge_BuyItem(request, upgradeSuccess: true, null);

    static void Buy(int number) => Pay(new() { m_strTradeType = "buyItem", m_strItemID = "Rod_0002_01", m_iItemCount = 40, m_iGoldPrice = 500 });

    static void Repair(int number) => Pay(new() { m_strTradeType = "repairItem", m_nItemUID = Rod.Key, m_iItemCount = Rod.m_nCount + 1, m_iGoldPrice = 214 });

    static void Upgrade(int number) =>
        Pay(new() { m_strTradeType = "upgradeItem", m_nItemUID = Rod.Key, m_iItemUpgrade = Rod.m_nUpgrade + 1, m_strItemAttr = Rod.m_strAttr, m_iGoldPrice = 9000 });

    static void Refit(int number) => Pay(new() { m_strTradeType = "baptizeItem", m_nItemUID = Rod.Key, m_strItemAttr = $"D_O{number}/", m_iJewelPrice = 12 });

    static void Sell(int number) =>
        Authority.Judge_SellItem(new() { m_nItemUID = UserInfo.Instance.FindItem("Rod_0002_01")!.Key, m_iSellGoldPrice = 120 }, null);

    static void DrawOne(int number) => Authority.Judge_TreasureChest(new() { m_strItemID = "Sr_0006_01", m_iItemCount = 50, m_iCashPrice = 20 }, null);

    static void DrawTen(int number)
    {
        var draw = new FishingReqGacha { m_strItemID = "Bait_0005_01", m_iItemCount = 3, m_iGoldPrice = 30000 };
        Authority.VeMu_SilverChestTen([.. Enumerable.Repeat(draw, StandardTrade.TenDraws)], null);
    }

    static void ClaimFish(int number) =>
        Authority.Judge_HandBookComplete(new() { m_strSubBookFishID = UserInfo.UserData.m_listRecord[number].Key }, null, BookRewardType.RT1_SubFish);

    static void ClaimQuest(int number) => Authority.Judge_RenwuComplete(new() { m_strEventID = "Q01002" }, answer => answer.ActEvtComplete!());

    static void KeepFish(int number) =>
        MsgManager.Instance.RequesetPutAqua(MsgManager.Instance.GetPutAquaID(), FishingAquaFish.Landed(GameData.ListFish[number], 1, 1, 100));

    // The fish lies in one file and its price in another.
    static void SellKeptFish(int number) => MsgManager.Instance.SaleAllFish(UserInfo.AquaData.m_strMainAquaID, [0], 700, 2);
}
