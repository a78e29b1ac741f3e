/// <summary>Money is never lost, and goods never come twice.</summary>
public class MoneyTests : AtTheTill
{
    /// <summary>
    /// The roads that the shared tests run on. Signed and Beta are not among them; a test that
    /// wants one names it in its own InlineData.
    /// </summary>
    public static TheoryData<Road> Roads => [Road.Online, Road.Pool, Road.Sms, Road.Receipt, Road.Transaction];

    /// <summary>
    /// Pairs each road with a call that belongs to it, so a purchase that took another road would
    /// fail even if the goods came.
    /// </summary>
    [Theory]
    [InlineData(Road.Online, "Android_Huawei/pay")]
    [InlineData(Road.Signed, "Android_Uc/pay")]
    [InlineData(Road.Pool, "Android_Oppo/pay")]
    [InlineData(Road.Sms, "activity/pay")]
    [InlineData(Road.Receipt, "verify.jsp")]
    [InlineData(Road.Transaction, "appleTrade")]
    [InlineData(Road.Beta, ReportCall)]
    public void Each_edition_buys_by_its_own_road_and_shows_the_goods(Road road, string call)
    {
        Open(road);

        Buy();
        // Either popup ends the wait, since the roads do not all show the goods in the same one.
        game.Until(() => OpenPopups.Top is ViewTiny_CDKShow or ViewTiny_Common);

        Assert.Equal(1, Deliveries);
        Assert.Single(partners.HeardOf(call));
    }

    [Theory]
    [MemberData(nameof(Roads))]
    [InlineData(Road.Signed)]
    public void Whatever_the_phone_answers_the_player_has_what_he_paid_for(Road road)
    {
        Open(road);
        Assert.All((string[])["refuse", "cancel", "twice", "afterrestart", "silent"], fault =>
        {
            // The faults share one opened game, so charges and deliveries have to begin at zero
            // again for each.
            StartOver();
            partners.Next(PayCall, Fault.Read(fault)!);

            Buy();
            game.Wait(5);
            // The store of the signed orders is asked by the game itself.
            Assert.Equal(fault == "twice" || road == Road.Signed ? Charges : 0, Deliveries);
            // For "afterrestart" nothing has been delivered up to here, and the one pack comes
            // with the next start. For "twice" it is there already and must not come again.
            Kill();

            // An SMS or a receipt of which the phone never speaks is known to nobody else.
            if (fault == "silent" && road is (Road.Sms or Road.Receipt))
                Assert.Equal((1, 0), (Charges, Deliveries));
            else
                AssertSettled(fault is "refuse" or "cancel" ? 0 : 1);
        });
    }

    [Theory]
    [InlineData(Road.Online)]
    [InlineData(Road.Receipt)]
    [InlineData(Road.Transaction)]
    public void A_server_that_fails_only_delays_the_goods(Road road)
    {
        // Covers the servers of the three roads in one list; those that the opened road does not
        // use are simply not called.
        string[] servers = ["payment/", "iosVerify/", "appleTrade"], faults = ["status 500", "cut", "late 20", "says <html>", "says {}"];
        Open(road);
        Assert.All(faults, fault =>
        {
            game.ClosePopups();
            Array.ForEach(servers, server => partners.Always(server, Fault.Read(fault)!));
            // Without this the store itself would confirm the order and the goods would come in
            // spite of the failing server.
            if (road == Road.Online)
                partners.Next(PayCall, Fault.Silent);

            Buy();
            game.Wait(3);
            Kill();

            Assert.Equal(0, Deliveries);
        });
        Array.ForEach(servers, server => partners.Always(server, Fault.Well));
        Kill();

        // The game is not started over between the faults, so the five paid purchases pile up and
        // must all come once the servers answer again.
        AssertSettled(faults.Length);
    }

    /// <summary>
    /// StepsThatMatter opens the game and makes a trial purchase to find the steps. The purchase is
    /// then repeated for each of them with a kill after exactly that many steps.
    /// </summary>
    [Theory]
    [MemberData(nameof(Roads))]
    public void The_game_may_be_killed_at_every_step_from_the_tap_to_the_report(Road road) => Assert.All(StepsThatMatter(road), steps =>
    {
        StartOver();
        // A real phone keeps what it could not tell.
        bool told = steps > Clock.StepsPerSecond;
        // On the Sms and Receipt roads a kill within the first second hits before the phone could
        // tell its answer, so the answer is set to come after the restart. The other roads can ask
        // a store or server again and need no such help.
        partners.Next(PayCall, told || road is not (Road.Sms or Road.Receipt) ? Fault.Well : Fault.AfterRestart);
        Buy();
        game.Step(steps);
        Kill();
        // Killed before the money was taken, the player may have nothing; killed after it, he must
        // have exactly one pack.
        if (Charges == 0)
            Assert.Equal(0, Deliveries);
        else
            AssertSettled(1);
    });

    [Theory]
    [InlineData(Road.Sms)]
    [InlineData(Road.Receipt)]
    [InlineData(Road.Transaction)]
    public void An_answer_that_has_waited_for_the_restart_may_come_before_the_player_has_loaded(Road road)
    {
        Open(road);
        // Brings the waiting answer about a second after the start, while the player is still
        // being loaded. It has to be set before Kill, which leads to that start.
        partners.AfterStartSeconds = 1.04f;
        partners.Next(PayCall, Fault.AfterRestart);

        Buy();
        Kill();

        AssertSettled(1);
    }

    [Fact]
    public void Paid_orders_are_asked_for_also_while_the_server_issues_no_ids()
    {
        Open(Road.Pool);
        partners.Next(PayCall, Fault.Silent);
        // The call for new order ids keeps failing, also after the restart, and must not hold up
        // the question for orders already paid.
        partners.Always(PoolCall, Fault.Status(500));

        Buy();
        // Waits for the charge, since a kill before it would leave no paid order to ask for.
        game.Until(() => Charges == 1);
        Kill();

        AssertSettled(1);
    }

    [Fact]
    public void A_kill_between_the_save_and_all_that_follows_it_loses_no_mark_and_no_report()
    {
        Open(Road.Online);
        // The first report fails, so at the kill the report is still owed as well as the mark.
        partners.Next(ReportCall, Fault.Status(500));
        Buy();
        // Taken after the order has been written down and before the goods come. Putting these
        // texts back later leaves the save with the goods beside older files, just as if the game
        // had died right after the save.
        var before = ((string[])["preferences.json", "diandan.txt"]).ToDictionary(name => Path.Combine(game.Folder, name), name => File.ReadAllText(Path.Combine(game.Folder, name)));
        game.Until(() => Deliveries == 1);

        foreach (var (file, text) in before)
            File.WriteAllText(file, text);
        Kill();

        AssertSettled(1);
    }

    [Theory]
    [InlineData(Road.Online)]
    [InlineData(Road.Transaction)]
    public void Goods_that_the_disk_refuses_are_not_reported_however_often_they_are_confirmed_and_come_at_the_next_start(Road road)
    {
        Open(road);
        Buy();
        // On the Online road this holds at once. On the Transaction road the receipt must be on
        // disk before the disk is blocked, or the check would not start at all.
        game.Until(() => road == Road.Online || Ledger.Open.receipts.Count == 1);
        var obstacle = BlockTheDisk();
        // The goods are counted in memory here, although the save that belongs to them cannot
        // succeed.
        game.Until(() => Deliveries == 1);

        // The keys are copied into an array first, so a change to the orders during the callbacks
        // cannot break the loop.
        Array.ForEach([.. Book.Orders.Keys], id => Till._SDkCallBack(PayInfo.Paid, id));
        SingleIOSPlugin.ApplePay_Query(new());
        game.Wait(StartSeconds);
        // A report or a finished transaction would tell the other side to forget the order while
        // the goods are not yet on disk, and a kill would then lose them.
        Assert.Empty(partners.HeardOf(ReportCall).Concat(partners.HeardOf("FinishIosTranscation")));

        // The disk must be free before Kill, so that the next start can save what it delivers.
        obstacle.Delete();
        Kill();

        AssertSettled(1);
    }

    [Theory]
    [InlineData(Road.Sms), InlineData(Road.Receipt)]
    public void Goods_that_nobody_would_confirm_again_are_saved_as_soon_as_the_disk_can(Road road)
    {
        Open(road);
        Buy();
        var obstacle = BlockTheDisk();
        game.Until(() => Deliveries == 1);
        obstacle.Delete();
        // No new confirmation arrives in this time, so the game has to try the save again by
        // itself within 31 seconds.
        game.Wait(31);

        Kill();

        AssertSettled(1);
    }

    [Theory]
    [InlineData(Road.Online, "diandan.txt")]
    [InlineData(Road.Online, "diandan.txt.tmp")]
    [InlineData(Road.Pool), InlineData(Road.Sms), InlineData(Road.Receipt), InlineData(Road.Transaction)]
    public void No_money_is_taken_for_an_order_that_cannot_be_written_down(Road road, string? blocked = null)
    {
        // With a name, just that file is blocked: a folder of the same name makes writing it
        // impossible. Without one, the whole disk refuses.
        Open(road);
        game.ExpectsErrors = true;
        if (blocked == null)
            BlockTheDisk();
        else
            Directory.CreateDirectory(Path.Combine(game.Folder, blocked));

        Buy();

        Assert.Equal(LocalizationFish.Get("_PayError_DataLose"), game.Notice());
        // It is not enough that nothing was charged; the store may not even have been called.
        Assert.Empty(partners.HeardOf(PayCall));
        Assert.Equal(0, Charges);
    }

    [Fact]
    public void A_damaged_order_file_is_set_aside_and_still_stops_a_second_delivery()
    {
        Open(Road.Online);
        // With the report failed, the order is still open at its server, which offers it again
        // after the kill. Just the mark in the save can then stop a second delivery.
        partners.Next(ReportCall, Fault.Status(500));
        Buy();
        game.Until(() => Deliveries == 1);

        // Cut off in the middle of a value, as a write that was broken off would leave it.
        File.WriteAllText(UserInfo.SaveRootPath() + Ledger.OrderFile, """{"listEnd":[{"end":tr""");
        Kill();

        AssertSettled(1);
        Assert.True(File.Exists(UserInfo.SaveRootPath() + Ledger.OrderFile + ".damaged"));
    }

    [Fact]
    public void A_refusal_that_the_server_later_calls_paid_is_delivered_on_its_word()
    {
        Open(Road.Online);
        partners.Next(PayCall, Fault.Refuse);
        Buy();
        game.Until(() => CommonUIReminder.m_Obj != null);
        Assert.Equal(LocalizationFish.Get("_PayError_Refused"), Session.Toast);
        // The payment is entered after the second question, so the third is the first that can
        // hear of it.
        game.Until(() => partners.HeardOf(StateCall).Length == 2);

        // The amount is in hundredths, so 6000 stands for 60 yuan.
        Book.Charge(OrderId, 6000);
        game.Wait(10);

        AssertSettled(1);
        Assert.Equal(2, Book.Orders[OrderId].Reported);
        var asked = partners.HeardOf(StateCall);
        // Pairs each question with the next and turns the distance from steps into seconds. Two
        // gaps of 3.1 also mean exactly three questions: none follows once the order is called
        // paid.
        Assert.Equal([3.1, 3.1], asked.Zip(asked[1..], (one, next) => Math.Round((double)(next.Step - one.Step) / Clock.StepsPerSecond, 1)));
    }

    [Fact]
    public void A_silent_server_is_asked_six_times_and_what_it_settles_afterwards_comes_at_the_next_start()
    {
        Open(Road.Online);
        partners.Next(PayCall, Fault.Refuse);
        partners.Always(StateCall, Fault.Silent);
        Buy();

        // Until returns the seconds that went by, so this bounds the moment at which the player is
        // told.
        Assert.InRange(game.Until(() => OpenPopups.Top is ViewTiny_Common), 19.5f, 20);
        Assert.Equal(6, partners.HeardOf(StateCall).Length);
        Book.Charge(OrderId, 6000);
        Kill();

        AssertSettled(1);
        // Two calls for the list match the two starts, and one call for ids shows that the restart
        // fetched no new ones.
        Assert.Equal((1, 2), (partners.HeardOf(PoolCall).Length, partners.HeardOf(ListCall).Length));
    }

    [Fact]
    public void Without_the_payment_server_the_store_or_the_order_query_makes_an_order_up_with_the_jewels_that_were_shown()
    {
        Open(Road.Online, () => partners.Always("payment/", Fault.Status(503)));
        // Doubles what the pack shows, so that a delivery made from the usual contents would count
        // 1 and not 2.
        GameData.GetPayDataOnline()[3].m_iJewel *= 2;
        // The first purchase is answered after the restart, the second not at all.
        partners.Next(PayCall, Fault.AfterRestart, Fault.Silent);
        Buy();
        game.Until(() => Charges == 1);
        game.Restart(quit: false);
        Assert.Equal(LocalizationFish.Get("支付成功！"), game.Notice());
        Assert.Equal(2, Deliveries);

        game.ClosePopups();
        Buy();
        game.Until(() => Charges == 2);
        Kill();
        // An id that was never ordered must give nothing, and the same order asked for twice must
        // give its goods once.
        QueryOrderCtrl.GetInstance().QueryOrder("never-made");
        QueryOrderCtrl.GetInstance().QueryOrder(OrderId);
        QueryOrderCtrl.GetInstance().QueryOrder(OrderId);
        game.Step(2);

        // Two for the doubled first pack and one for the second, bought after the restart.
        Assert.Equal((3, null), (Deliveries, OpenPopups.Top as ViewTiny_CDKShow));
    }

    [Theory]
    [InlineData("refuse", "An_PayAdditinal", false), InlineData("cancel", "An_PaySuccess", false)]
    [InlineData("refuse", "An_PaySuccess", true), InlineData("silent", "An_PaySuccess", true)]
    public void What_a_store_first_calls_failed_and_later_paid_comes_once_though_no_server_knows_of_it(string first, string later, bool killed)
    {
        Open(Road.Online, () => partners.Always("payment/", Fault.Status(503)));
        partners.Next(PayCall, Fault.Read(first)!);
        Buy();
        game.Wait(3);
        if (killed)
            Kill();

        // The store reports the late success twice, and the second report must find the order
        // already delivered.
        for (int i = 0; i < 2; i++)
        {
            Phone.Tell("NuSdkManager", later, OrderId);
            game.Wait(1);
        }

        Assert.Equal(1, Deliveries);
    }

    [Theory]
    [InlineData(Road.Online, "silent", 30), InlineData(Road.Online, "late 38", 30), InlineData(Road.Online, "silent", 5), InlineData(Road.Online, "late 8", 5)]
    [InlineData(Road.Signed, "silent", 0), InlineData(Road.Pool, "late 38", 30), InlineData(Road.Pool, "silent", 5), InlineData(Road.Transaction, "late 38", 30)]
    public void A_store_that_takes_the_money_and_says_nothing_is_asked_after_30_seconds_and_whenever_the_player_is_back(Road road, string answer, int seconds)
    {
        Open(road);
        partners.Next(PayCall, Fault.Read(answer)!);
        Buy();
        // The short cases put the game in the background for five seconds, and coming back must
        // trigger the question without the wait of 30.
        if (seconds == 5)
        {
            Stage.Pause(true);
            game.Wait(5);
            Stage.Pause(false);
        }

        // Until counts from its own call, so the five seconds of the pause are added. A case of 30
        // must deliver between 30 and 31.5 seconds after the purchase.
        Assert.InRange(game.Until(() => Deliveries == 1, 40) + (seconds == 5 ? 5 : 0), seconds, seconds + 1.5f);
        // Runs past the late answers: 30 + 15 lies beyond 38, and 5 + 15 beyond 8. The goods must
        // not come a second time with them.
        game.Wait(15);

        AssertSettled(1);
    }

    [Theory]
    [InlineData("status 503"), InlineData("says {}"), InlineData("silent")]
    public void An_order_of_which_neither_store_nor_server_will_speak_is_not_passed_over_in_silence(string server)
    {
        Open(Road.Online);
        partners.Next(PayCall, Fault.Silent);
        // The first question gets no answer, and the ones after it get the fault of the case.
        partners.Next(StateCall, Fault.Silent);
        partners.Always(StateCall, Fault.Read(server)!);
        Buy();
        game.Wait(3);
        game.ClosePopups();

        Assert.InRange(game.Until(() => OpenPopups.Top is ViewTiny_Common, 60), 40, 47);
        Assert.Equal(LocalizationFish.Get("_Reason_BuyNoAccount"), game.Notice());
        partners.Always(StateCall, Fault.Well);
        game.ClosePopups();
        Stage.Focus(true);
        game.Wait(2);
        // A failure reported after the goods have come must neither take them back nor open the
        // order again.
        Till._SDkCallBack(PayInfo.Failed, OrderId);

        AssertSettled(1);
        Assert.Empty(Ledger.Open.refused);
    }

    [Fact]
    public void Goods_that_come_while_the_server_is_asked_are_not_looked_for_any_more()
    {
        Open(Road.Online, () => partners.Always("payment/", Fault.Status(503)));
        partners.Next(PayCall, Fault.Read("late 8")!);
        Buy();
        game.Wait(5);
        // Coming back into focus starts the questions to the server, which answers 503, while the
        // store's own answer is still three seconds away.
        Stage.Focus(true);
        game.Until(() => Deliveries == 1);
        game.Wait(2);
        // Clears the popup of the goods, so that whatever is seen 20 seconds later would come from
        // questions that had gone on.
        game.ClosePopups();
        game.Wait(20);

        Assert.Null(OpenPopups.Top);
    }

    [Theory]
    [InlineData(Road.Sms), InlineData(Road.Receipt)]
    public void Where_only_the_phone_knows_of_a_payment_its_silence_is_told_of(Road road)
    {
        Open(road);
        partners.Next(PayCall, Fault.Silent);
        Buy();

        // Here no server can be asked, so the wait is longer than on the other roads and ends in a
        // notice about a minute after the tap.
        Assert.InRange(game.Until(() => OpenPopups.Top is ViewTiny_Common, 70), 55, 61);
        Assert.Equal(LocalizationFish.Get("_PayError_NotUninstall"), game.Notice());
    }

    [Fact]
    public void An_order_that_a_guard_of_minors_refuses_is_told_of_and_leaves_nothing_open()
    {
        Open(Road.Online);
        partners.Next("getIsCanPay", Fault.Refuse);
        Buy();

        game.Until(() => CommonUIReminder.m_Obj != null);

        Assert.Equal(LocalizationFish.Get("_PayError_Refused"), Session.Toast);
        // Refused before the store was reached, the order must leave neither goods nor an open
        // entry.
        AssertSettled(0);
    }

    [Theory]
    [InlineData("well", 31)]
    [InlineData("cancel", 32)]
    public void The_statistics_hear_how_the_order_of_a_gift_has_ended(string fault, int step)
    {
        Open(Road.Online);
        partners.Next(PayCall, Fault.Read(fault)!);

        Till.Pay(new() { m_strProductId = ProductCollection.Product_Tuhao, m_iBuyRMB = 18 }, "MainPress");
        game.Wait(25);

        Assert.Contains($"\"Place\":\"MainPress\",\"Process\":{step},", Assert.Single(partners.HeardOf("giftUp")).Text);
        // The order id serves as a key in the preferences while the order runs, and must be gone
        // once its end is reported.
        Assert.False(Preferences.Has(OrderId));
    }

    [Fact]
    public void What_the_server_lists_without_sense_gives_nothing_and_is_not_marked()
    {
        // The entries fail in different ways: null, an id with a bar in it, no product, and a pack
        // that the game does not know. None may stop the start or be marked as ended.
        const string list = """{"content":{"orderInfos":[null,{"orderId":"a|b","productId":"jewel_60_ol"},{"orderId":"1","productId":null},{"orderId":"2","productId":"NetConfig_9"}]}}""";
        Open(Road.Online, () => partners.Next(ListCall, Fault.Says(list)));
        game.Wait(StartSeconds);

        // Proves that the list was really fetched; otherwise the empty result below would say
        // nothing.
        Assert.Single(partners.HeardOf(ListCall));
        Assert.Empty(Ledger.Orders.listEnd);
    }

    [Fact]
    public void Goods_that_come_in_a_fight_take_no_press_from_the_player_and_are_told_of_afterwards()
    {
        Open(Road.Online);
        partners.Next(PayCall, Fault.Silent);
        Buy();
        game.Wait(3);
        game.ClosePopups();
        game.Hook();

        Till._SDkCallBack(PayInfo.Paid, OrderId);
        // The goods are given at once, even during the fight. What waits is the popup, as it would
        // take the player's presses.
        Assert.Equal((1, false), (Deliveries, ViewMask.IsLock));
        game.Step(30);
        Assert.Null(OpenPopups.Top);
        game.Fight();

        game.Until(() => OpenPopups.Top is ViewTiny_CDKShow);
    }

    [Theory]
    [InlineData("silent"), InlineData("refuse")]
    public void A_pack_holds_what_it_showed_also_when_its_sale_or_the_buyers_level_has_ended_before_the_answer(string answer)
    {
        const string Bait = "Bait_0009_01";
        Open(Road.Online);
        Player.m_nLevel = 15;
        NetConfig.Instance.ListGiftStoreInfo = [Session.ServerPack("NetConfig_short", "a", 1, 6, forMoney: true, Bait)];
        var lucky = ProductCollection.Contents(ProductKind.ViruZizo);
        // The contents are read at level 15, before the purchase. Just the bait is compared, as it
        // can be shown to be missing beforehand.
        string[] goods = [Bait, .. lucky.Select(line => line.m_strItemId).Where(id => id.StartsWith("Bait"))];
        Assert.All(goods, id => Assert.Null(UserInfo.Instance.FindItem(id)));
        foreach (string product in (string[])["NetConfig_short", ProductCollection.Product_Gift_ViruZizo])
        {
            partners.Next(PayCall, Fault.Read(answer)!);
            Till.Pay(new() { m_strProductId = product, m_iBuyRMB = 6 }, "");
            game.Wait(4);
            // A refused order becomes a paid one here, after the store has said no; the amount of
            // 600 is the 6 yuan of the pack in hundredths.
            if (answer == "refuse")
                Book.Charge(OrderId, 600);
        }
        // At level 31 the contents worked out afresh could differ, so the goods must come from
        // what was promised at the sale. The promises have to be gone after the delivery.
        Player.m_nLevel = 31;
        UserInfo.SaveNow();
        Kill();

        Assert.All(goods, id => Assert.NotNull(UserInfo.Instance.FindItem(id)));
        Assert.Empty(Ledger.Open.promises);
    }

    /// <summary>
    /// The id of the latest purchase, taken from the call to the store. It needs a Buy that reached
    /// the store, and after a further Buy it names the new order. It still works after Kill, as the
    /// calls heard are kept.
    /// </summary>
    string OrderId => (string)partners.HeardOf(PayCall)[^1].Args[3]!;

    /// <summary>After the tap: none, and each step in which the game writes a file or makes a call. In the others there is nothing to interrupt.</summary>
    List<int> StepsThatMatter(Road road)
    {
        Open(road);
        Buy();
        // Puts the number of calls, the text of the saved copy and the count of stored contents
        // into one string, so a change in any of them marks the step.
        string Trace() => $"{partners.Heard.Count} {File.ReadAllText(UserInfo.SaveRootPath() + FileSet.Copy)} {PersistentManager.GetContents()?.Count}";
        List<int> steps = [0];
        // Ends with the step that delivers, which is itself still compared, so the purchase must
        // be one that succeeds unaided. If the trace changes in steps 2 and 5 and the goods come
        // in step 5, the result is 0, 2, 5.
        for (int step = 1; Deliveries == 0; step++)
        {
            string before = Trace();
            game.Step();
            if (Trace() != before)
                steps.Add(step);
        }
        game.Wait(StartSeconds);
        return steps;
    }
}
