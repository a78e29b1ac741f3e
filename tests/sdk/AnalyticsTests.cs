public class AnalyticsTests
{
    [Fact]
    public void Purchases_are_reported_in_yuan_and_by_the_number_of_their_store()
    {
        using var partners = WithVideos.Partners(NuSdkManager.SDK_CHANNEL_ANDROID.MI);
        using var game = Session.Boot("rich", partners);
        // The price of 600 is reported as 6, so it is given in hundredths of a yuan. Of the two
        // payments, which differ only in the flag, just one reaches this service.
        MsgManager.Instance.Evt_PaySuccess("", "", 600, isSanWangPay: false, 60);
        MsgManager.Instance.Evt_PaySuccess("", "", 600, isSanWangPay: true, 60);
        // Ends the game so that the closing report is sent before the list is compared.
        Stage.Quit();
        var keys = partners.Edition.keys;
        Assert.Equal(
            [$"start {keys.umengIds[0]}|xiaomi", "testDevice ", "log False", $"start {keys.umengAndroid}|mi", "testDevice ", "pay 6|24|60", "end "],
            partners.Heard.Where(call => call.Target == "umeng").Select(call => $"{call.Name} {call.Text}"));
    }

    [Fact]
    public void A_repair_at_the_spot_and_a_ticket_are_reported_with_their_prices()
    {
        using var partners = WithVideos.Partners();
        using var game = Session.Boot("rich", partners).Settle();
        var rod = User.GetProp(Player.m_EquipOnEquip.m_nRodUID)!;
        int gold = Player.m_nGold;
        // A worn-out rod makes the tap on its slot offer a repair. As it starts from 0, its count
        // afterwards is also the amount reported.
        rod.m_nCount = 0;
        game.Tap(ViewInner_InGameAction.Instance.m_equipArr[0].m_btn);
        game.TapAndSettle(game.Popup<ViewTiny_ShopBuy>().m_btnBuyGold);
        var place = MapInfo.PlaceAt(8);
        BagTrade.Pay(new() { m_strTradeType = "buyPlace", m_strItemID = place.m_strID, m_iJewelPrice = place.m_iReqJewel }, _ => { }, DataEyeSDKType.PopUnlockLevel);
        game.Wait(1);
        // The repair's price is taken from the gold that has really gone, so the report must agree
        // with the balance. The ticket counts as one piece at the place's jewel price.
        Assert.Equal([$"{rod.m_strPropID}_service|{rod.m_nCount}|{gold - Player.m_nGold}", $"Unlocklevel_jewel|1|{place.m_iReqJewel}"],
            partners.HeardOf("umeng/buy").Select(call => call.Text));
    }

    [Fact]
    public void Both_ways_to_the_service_pass_on_every_kind_of_report()
    {
        using var partners = WithVideos.Partners();
        using var game = Session.Boot("rich", partners);
        Dictionary<string, string> values = new() { ["k"] = "v" };
        var (one, other) = (UmengSDK.Instance, NuUmengManager.Instance);
        foreach (var report in (Action[])
        [
            () => one.SendUmengEvent("a"), () => one.UmengEvent_LB("a", "b"), () => one.UmengEvent_Dic("a", values), () => one.UseProp("i", 2, 3.5), () => one.UseVirtualMoney("i", 2, 3.5),
            () => other.SendUmengEvent("a"), () => other.UmengEvent_LB("a", "b"), () => other.UmengEvent_Dic("a", values), () => other.UseProp("i", 2, 3.5), () => other.UseVirtualMoney("i", 2, 3.5),
        ])
            report();
        string[] expected = ["event a", "event a|b", $"event a|{values}", "use i|2|3.5", "buy i|2|3.5"];
        // The last ten are the five reports of each object, in the order of the calls. Both
        // objects must produce the same texts.
        Assert.Equal([.. expected, .. expected], partners.Heard.TakeLast(10).Select(call => $"{call.Name} {call.Text}"));
    }

    [Fact]
    public void The_older_starts_choose_their_keys_by_number()
    {
        using var partners = WithVideos.Partners(NuSdkManager.SDK_CHANNEL_ANDROID.QIHOO);
        using var game = Session.Boot("rich", partners);
        UmengSDK.Instance.InitWithAppKeyAndChannelId();
        DataEyeSDK.Instance.Init("1.0");
        var keys = partners.Edition.keys;
        // The boot has sent start reports of its own, so only the last two belong to the calls
        // above.
        Assert.Equal([$"{keys.umengOlder[0]}|Qihoo", $"{keys.dataEyeIds[3]}|"], partners.HeardOf("start").TakeLast(2).Select(call => call.Text));
        Assert.Equal((keys.umengOlder[0], keys.dataEyeIds[5]), (UmengSDK.GetUmengAppId(5), DataEyeSDK.GetDataeyeAppId(8)));
        // Each store number has its own channel number, for example 20000 gives 27 and 10024 gives
        // 45.
        Assert.Equal([27, 30, 55, 57, 96, 97, 45], ((int[])[20000, 20001, 20002, 20003, 30000, 30001, 10024]).Select(UmengSDK.GetUmengChnnelId));
        Assert.Equal(("珊瑚海", null), (UmengSDK.JudgeAquaMap("珊瑚海"), UmengSDK.JudgeAquaMap("湖")));
        // The query goes through the deeds and, within each, gold before jewels. So the names come
        // in pairs, and null stands where a deed has no name for jewels.
        Assert.Equal(["r_sell", null, "r_iy_gold", "r_iy_jewel", "r_service", null, "r_buy_gold", "r_buy_jewel"],
            from deed in Enum.GetValues<EquipOpraType>() from gold in (bool[])[true, false] select UmengSDK.Instance.JudgeEquipment("r", deed, gold));
    }

    [Fact]
    public void A_fishing_event_that_ends_twice_keeps_the_second_reason()
    {
        using var game = Session.Boot("rich");
        var service = DataEyeSDK.Instance;
        // Code 0 begins the event, which fills in the tackle and starts one clock; code 1 ends it.
        service.AddDataEyeEventEasily(0, "钓鱼");
        Assert.Equal((LocalizationFish.Get("Line_0007_01"), 1), (service.m_DicFishParam["鱼线"], service.m_DicTime.Count));
        Assert.Equal(["鱼", "鱼线", "鱼饵", "卷线轮", "汽水1", "汽水2"], service.m_DicFishParam.Keys);
        service.AddDataEyeEventEasily(1, "钓鱼");
        // The event is already over, so a warning is logged, but the new reason still replaces the
        // first. The clock stays cleared.
        service.OnEventEnd("钓鱼", "second");
        Assert.Equal(("second", 0f, 0), (service.m_DicFishParam["结果"], service.FishingStartTime, service.m_DicTime.Count));
        Assert.Single(game.Warnings, warning => warning.StartsWith("事件统计错误"));
    }

    [Fact]
    public void The_older_service_is_told_of_coins_that_come_and_go()
    {
        using var partners = WithVideos.Partners();
        using var game = Session.Boot("rich", partners);
        // The last number is the balance after the change: 105 after the gain, and 105 - 7 = 98
        // after the loss.
        DataEyeSDK.Instance.GainVirtualMoney("sale", "gold", 5, 105);
        DataEyeSDK.Instance.LostVirtualMoney("shop", "gold", 7, 98);
        Assert.Equal(["gain sale|gold|5|105", "lost shop|gold|7|98"], partners.Heard.TakeLast(2).Select(call => $"{call.Name} {call.Text}"));
    }

    [Fact]
    public void Things_levels_and_trades_have_names_of_their_own_there()
    {
        using var game = Session.Boot("rich");
        // An ID of no known kind gives an empty name, not null.
        Assert.Equal(["鱼竿", "卷线轮", "糖果", "钥匙", ""], ((string[])["Rod_0011_01", "Sr_0011_01", "Drink_0001_01", GameData.KingKey, "?"]).Select(DataEyeSDK.GetItemType));
        Assert.Equal(["金钥匙", "银钥匙", "铜钥匙"], ((string[])[GameData.KingKey, GameData.SilverKey, GameData.CopperKey]).Select(DataEyeSDK.GetItemName));
        Assert.Equal("30钻石兑50体力", DataEyeSDK.GetEnergyEventName(energy: 50, price: 30));
        // The levels tested are the edges of the bands: 15 is still in the first, 16 and 31 are in
        // the second, 32 is in the third. The tuple sets the level before it asks for the band.
        Assert.Equal([1, 2, 2, 3], ((int[])[15, 16, 31, 32]).Select(level => (Player.m_nLevel = level, DataEyeSDK.JudgeLevel()).Item2));

        var service = DataEyeSDK.Instance;
        // Success and failure must both clear the level, so it is begun anew for each.
        foreach (var end in (Action[])[service.LevelComplete, service.LevelFail])
        {
            service.LevelBegin("1-1");
            Assert.Equal("1-1", service.StartLevel);
            end();
            Assert.Null(service.StartLevel);
        }
    }
}
