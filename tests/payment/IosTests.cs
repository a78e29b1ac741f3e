/*
 * Checks with xUnit how purchases through the Apple store are tracked, verified, delivered and
 * kept, and also the rating request, the input mask and the language of the phone. A test opens
 * the game on the Receipt road, whose check goes to verify.jsp, or on the Transaction road, whose
 * check goes to appleTrade. It then queues faults for the partners, buys, lets game time run and
 * compares deliveries, calls heard and popups. A fault has to be queued before the step that makes
 * the call. Kill stands between a purchase and what must hold after the next start.
 */
using System.Text.Json;

public class IosTests : AtTheTill
{
    /// <summary>
    /// Reads the tracking calls out of the texts sent to "evt": the JSON starts at the first brace,
    /// and its Value is cut at the first space or colon, so "encoding:abc" counts as "encoding".
    /// The query runs anew at each use and shows what has been heard up to then.
    /// </summary>
    IEnumerable<string> Steps => partners.HeardOf("evt").Select(call => call.Text).Where(text => text.Contains("iosPay"))
        .Select(text => JsonSerializer.Deserialize<JsonElement>(text[text.IndexOf('{')..]).GetProperty("Value").GetString()!.Split(' ', ':')[0]);

    [Theory]
    [InlineData(IosProjectName.YangBoChuiLun, "appleTradeYangBo")]
    [InlineData(IosProjectName.HuXinYuePian, "appleTradeHuXin")]
    public void A_purchase_is_tracked_step_by_step_raises_the_pay_version_and_is_checked_by_its_build_s_server(IosProjectName build, string server)
    {
        Open(Road.Transaction);
        // The build has to be chosen before Buy, because the server that the check goes to depends
        // on it.
        IosProjPlugin.GetProjName = build;

        Buy();
        game.Wait(2);

        // The whole list is compared, so a missing, doubled or misplaced step fails. The goods are
        // given before the transaction is finished; the other way round, a kill in between would
        // leave the store with nothing to bring up again.
        Assert.Equal(["begin", "completeTranscation", "encoding", "giveSuc", "finishTranscation"], Steps);
        Assert.Equal(server, Assert.Single(partners.HeardOf("appleTrade")).Target);
        Assert.Equal(1, UserInfo.SetData.m_iPayVersion);
        Assert.NotNull(User.FindItem("Drink_0005_01"));
    }

    /// <summary>
    /// A refusal and code 5 both end the transaction, code 5 without a message. Code 3 and an
    /// answer that takes 5.1 seconds leave it open and tell the player.
    /// </summary>
    [Theory]
    [InlineData("refuse", false, "_PayError_FishHeadach")]
    [InlineData("""says {"code":5}""", false, null)]
    [InlineData("""says {"code":3}""", true, "_PayError_FishHeadach")]
    [InlineData("late 5.1", true, "_PayError_NotUninstall")]
    public void A_receipt_that_is_not_accepted_gives_nothing_and_only_a_clear_no_ends_its_transaction(string fault, bool staysOpen, string? message)
    {
        Open(Road.Transaction);
        partners.Next("appleTrade", Fault.Read(fault)!);

        Buy();
        // Seven seconds outlast the answer that comes after 5.1, so that case is judged after its
        // late answer has arrived too.
        game.Wait(7);

        Assert.Equal((0, staysOpen), (Deliveries, Ios.Purchases[0].IsOpen));
        // If no ViewTiny_Common is on top the text compared is null, which is what the code 5 case
        // expects.
        Assert.Equal(message == null ? null : LocalizationFish.Get(message), OpenPopups.Top is ViewTiny_Common box ? box.m_lblContent.Text : null);
    }

    [Theory]
    [InlineData("error")]
    [InlineData("repeat")]
    public void A_receipt_that_is_refused_at_its_first_check_is_not_sent_again(string answer)
    {
        Open(Road.Receipt);
        partners.Next("verify.jsp", Fault.Says(answer));

        Buy();
        game.Wait(2);
        // The next start is the moment when a kept receipt would be sent again, so the single call
        // is counted after it.
        Kill();

        Assert.Equal((0, 1), (Deliveries, partners.HeardOf("verify.jsp").Length));
    }

    [Fact]
    public void An_accepted_receipt_for_an_unknown_product_is_kept()
    {
        Open(Road.Receipt);
        partners.Always("verify.jsp", Fault.Says("success"));

        // Hands the receipt straight to the check, because the product id has to be one that the
        // game does not know.
        HttpPayVerify_Ios.OrderValidation_Ios("receipt", "of.nothing");
        game.Step(2);

        // The server has accepted the receipt, but there are no goods to give for it. It must not
        // be marked as ended, and it stays among the open receipts with its product id.
        Assert.Equal((0, "of.nothing"), (Ledger.Orders.listEnd.Count, Assert.Single(Ledger.Open.receipts).storeProductId));
    }

    /// <summary>
    /// The phone reports one purchase twice, and Next spoils the first check alone with "repeat" or
    /// code 5. The second check is accepted, so the result must be one delivery: the first answer
    /// may not block it, nor the pair count double.
    /// </summary>
    [Theory]
    [InlineData(Road.Receipt, "verify.jsp")]
    [InlineData(Road.Transaction, "appleTrade")]
    public void Of_two_checks_of_one_receipt_the_second_may_be_the_one_that_is_accepted(Road road, string check)
    {
        Open(road);
        partners.Next(PayCall, Fault.Twice);
        partners.Next(check, Fault.Says(road == Road.Receipt ? "repeat" : """{"code":5}"""));

        Buy();
        game.Wait(3);

        AssertSettled(1);
    }

    [Fact]
    public void The_trial_entries_deliver_without_a_store_and_the_menu_locks_the_input_for_its_ad()
    {
        Open(Road.Transaction);
        IosUIPlugin.Instance._MountIosMenu();
        IosMenu.Instance.SetAdBtnActive(true);
        game.Tap(IosMenu.Instance.m_btnIosAd);
        Assert.True(IosMenu.ViewOnLock);

        // Every name must be heard exactly once in the whole test, so a bridge method that passes
        // nothing on fails as much as one that calls twice.
        string[] natives = ["ApplePay_Jewel", "InitIosCallBack", "CheckIosNetState", "InitIosSave", "InitIosSaveCallBack", "Vibrate"];
        SingleIOSPlugin.ApplePay_Jewel(2);
        SingleIOSPlugin.InitIosCallBack("evt", "IosPayCallBack");
        SingleIOSPlugin.CheckIosNetState("evt", "IosNetState");
        SingleIOSPlugin.InitIosSave("evt", "Saved");
        SingleIOSPlugin.InitIosSaveCallBack();
        SingleIOSPlugin.Vibrate();
        Assert.All(natives, native => Assert.Single(partners.HeardOf(native)));

        AppleTrade.Instance.TestIosVerifyReq();
        ApplePayTrack.Instance.TestIosPayTrack();
        ApplePayTrack.IosPayTrack("begin", "");
        AppleTrade.Instance.PayResult_Test(IosPayType.ChaoJi_6);
        game.Wait(1);

        Assert.Equal((0, 1), (Charges, Deliveries));
        foreach (var type in (IosPayType[])[IosPayType.Jewel_60, IosPayType.Tuhao_30, IosPayType.TiYanGift, IosPayType.ViruZizoGift])
        {
            // Taken anew for each type, so the goods of one cannot hide that the next gives
            // nothing.
            var before = Wealth.Now;
            AppleTrade.Instance.PayResult_Test(type);
            Assert.NotEqual(before, Wealth.Now);
        }
        // Read after the loop, so the list covers the trial deliveries made in it as well.
        Assert.Equal(["encoding", "begin", "givefailed", "finishTranscation"], Steps);
    }

    [Fact]
    public void The_editor_has_no_store_and_gives_the_pack_at_once()
    {
        Open(Road.Transaction);
        // The with expression swaps the platform and keeps the other settings of the edition. It
        // has to come before Buy, which would otherwise go to the store.
        Edition.Current = Edition.Current with { platform = PlayPlatform.Editor };
        Buy();
        game.Wait(1);
        Assert.Equal((0, 1), (Charges, Deliveries));
    }

    /// <summary>
    /// As the receipt carries no price, the amount must come from what the game itself knows, even
    /// if the answer arrives after a restart.
    /// </summary>
    [Theory]
    [InlineData(Road.Receipt, "well", 60), InlineData(Road.Receipt, "afterrestart", 60)]
    [InlineData(Road.Transaction, "well", 18), InlineData(Road.Transaction, "afterrestart", 18)]
    public void A_receipt_names_no_price_and_the_payment_is_still_counted_in_full(Road road, string answer, int yuan)
    {
        Open(road);
        UserInfo.IsFullGiftActivity = true;
        partners.Next(PayCall, Fault.Read(answer)!);

        Buy();
        game.Wait(5);
        // With "well" the sum can be read in the running game; with "afterrestart" the answer is
        // not there until Kill has brought the next start.
        if (answer == "well")
            Assert.Equal(yuan, UserInfo.Instance.RechargeAmount);
        else
            Kill();

        // The three closing braces end the placeholder and print one brace, so for 60 the text
        // sought is "RMB":60} and 18 cannot match 180.
        Assert.Contains($"\"RMB\":{yuan}}}", Assert.Single(partners.HeardOf("dataCollect/pay")).Text);
    }

    [Fact]
    public void Of_the_servers_packs_only_those_for_jewels_are_on_sale()
    {
        Open(Road.Receipt);
        // Both packs have the same numbers and goods, which leaves the forMoney flag to decide
        // what is on sale.
        StoreGiftInfo[] packs = [Session.ServerPack("NetConfig_1", "a", 1, 6, forMoney: true, "Bait_0009_01"), Session.ServerPack("NetConfig_2", "b", 1, 6, forMoney: false, "Bait_0009_01")];
        NetConfig.Instance.ListGiftStoreInfo = [.. packs];
        Assert.Equal([packs[1]], ViewTiny_GiftStore.OnSale);
    }

    [Fact]
    public void Messages_without_sense_start_no_check()
    {
        Open(Road.Receipt);

        // An empty text, wrong capitals, an array, and an object whose returnData is a number: all
        // go to the three receivers, and none may lock the mask or leave a receipt.
        foreach (string text in (string[])["", "TRUE", "[1]", """{"state":4,"returnData":7,"productId":"x"}"""])
        {
            Phone.Tell("evt", "IosPayCallBack", text);
            Phone.Tell("PreStart", "paySuccess", text);
            Phone.Tell("PreStart", "SetMaskState", text);
        }
        game.Step(3);

        Assert.False(ViewMask.IsLock);
        Assert.Empty(Ledger.Open.receipts);
        // Shows that the mask does obey the exact lower-case words, so staying unlocked above was
        // no deafness. "true" goes first to give "false" a lock to release.
        foreach (bool spins in (bool[])[true, false])
        {
            Phone.Tell("PreStart", "SetMaskState", spins ? "true" : "false");
            game.Step();
            Assert.Equal(spins, ViewMask.IsLock);
        }
    }

    [Fact]
    public void The_bonus_for_a_first_purchase_is_shown_and_given_once()
    {
        Open(Road.Receipt);
        User.m_ListPayAc = [new() { name = "jewel_60_ios", addCount = 690 }];

        foreach (int packs in (int[])[2, 3])
        {
            // Counts in packs of 690 jewels. In the first round nothing is delivered and 1380 are
            // shown, so 0 + 2 = 2; in the second the bonus is gone, so 2 + 1 = 3. The sum before
            // the purchase must equal the deliveries after it.
            float shown = Deliveries + JewelOffers.OnSale[2].Jewels / 690f;
            Buy();
            game.Tap(game.Popup<ViewTiny_CDKShow>().m_sure);
            game.Wait(1);
            Assert.Equal((packs, packs), (shown, Deliveries));
        }
    }

    [Theory]
    [InlineData("verify.jsp", "silent"), InlineData("ios/pay", "afterrestart")]
    public void A_bonus_that_was_shown_comes_after_a_restart_too_and_is_then_used_up(string call, string fault)
    {
        Open(Road.Receipt);
        User.m_ListPayAc = [new() { name = "jewel_60_ios", addCount = 690 }];
        partners.Next(call, Fault.Read(fault)!);
        Buy();
        game.Wait(2);

        Kill();

        Assert.Empty(User.m_ListPayAc);
        // Offers the same bonus once more. Were it not remembered as used, the pack would now show
        // 1380 jewels and not 690.
        User.m_ListPayAc = [new() { name = "jewel_60_ios", addCount = 690 }];
        Assert.Equal((2, 690), (Deliveries, JewelOffers.OnSale[2].Jewels));
    }

    [Theory]
    [InlineData(Road.Receipt), InlineData(Road.Transaction)]
    public void A_pack_holds_what_it_showed_also_when_its_buyer_has_risen_a_band_before_the_receipt_comes(Road road)
    {
        Open(road);
        Player.m_nLevel = 15;
        partners.Next(PayCall, Fault.AfterRestart);
        var pack = road == Road.Receipt ? PackOffers.ShowLucky(GiftStatisPlace.InGamePress) : PackOffers.ShowFailed(GiftStatisPlace.InGamePress);
        // Leaves out what the player owns already, since owning it afterwards would prove nothing.
        string[] shown = [.. pack.m_listItemData.Select(item => item.m_strPropID).Where(id => JewelPackTests.Owned(id) == 0)];
        game.Tap(game.Popup<PackPopup>().m_btnBuy);
        Player.m_nLevel = 16;
        // Writes the higher level to disk, so that the start after Kill really meets a player of
        // the next band.
        UserInfo.SaveNow();

        Kill();

        // Assert.All passes on an empty list, so this keeps the next line from proving nothing.
        Assert.NotEmpty(shown);
        Assert.All(shown, id => Assert.NotEqual(0, JewelPackTests.Owned(id)));
    }

    [Theory]
    [InlineData(Road.Receipt, "verify.jsp", "status 500"), InlineData(Road.Receipt, "verify.jsp", "says {}"), InlineData(Road.Receipt, "verify.jsp", "cut")]
    [InlineData(Road.Transaction, "appleTrade", "status 500"), InlineData(Road.Transaction, "appleTrade", "cut")]
    public void A_check_that_fails_is_told_of_once_and_made_again_until_the_goods_come(Road road, string check, string fault)
    {
        Open(road);
        partners.Next(check, Fault.Read(fault)!, Fault.Read(fault)!);

        Buy();
        game.Wait(2);
        Assert.Equal(LocalizationFish.Get("_PayError_NotUninstall"), game.Notice());
        // Clears the first notice, so that a popup seen after the second failed check could only
        // be a new one.
        game.ClosePopups();
        game.Until(() => partners.HeardOf(check).Length == 2, 40);
        game.Wait(2);
        Assert.Null(OpenPopups.Top);
        game.Until(() => Deliveries == 1, 40);
        game.Wait(2);

        AssertSettled(1);
    }

    [Theory]
    [InlineData(Road.Receipt, "verify.jsp", false), InlineData(Road.Transaction, "appleTrade", false), InlineData(Road.Transaction, "appleTrade", true)]
    public void A_receipt_that_the_disk_refuses_waits_with_the_store_if_that_would_bring_it_up_again(Road road, string check, bool killed)
    {
        Open(road);
        Buy();
        var obstacle = BlockTheDisk();
        game.Wait(3);
        // On the Receipt road the check goes on and delivers although the disk refuses. On the
        // Transaction road neither check nor delivery happens, because the store keeps the
        // transaction and will bring it up again.
        Assert.Equal(road == Road.Receipt ? (1, 1) : (0, 0), (partners.HeardOf(check).Length, Deliveries));

        obstacle.Delete();
        if (killed)
            Kill();
        game.Until(() => Deliveries == 1, 40);
        game.Wait(2);

        if (road == Road.Transaction)
            AssertSettled(1);
    }

    [Theory]
    [InlineData("cancel"), InlineData("well")]
    public void An_answer_of_the_store_ends_its_spinner_and_leaves_the_locks_of_others_alone(string answer)
    {
        Open(Road.Transaction);
        partners.Next(PayCall, Fault.Read(answer)!);
        Buy();
        Phone.Tell("PreStart", "SetMaskState", "true");

        // The hold belongs to somebody else. It must outlast the answer of the store, and once it
        // is released no lock may remain, which shows that the spinner's own lock has ended.
        using (ViewMask.Hold())
        {
            game.Wait(2);
            Assert.True(ViewMask.IsHeld);
        }
        Assert.False(ViewMask.IsLock);
    }

    [Fact]
    public void A_receipt_that_comes_after_a_restart_counts_the_price_that_its_pack_showed()
    {
        Open(Road.Receipt);
        Assert.All([Packs.NewHand, Packs.Experience, Packs.ViruZizo, Packs.Festival, Packs.Tyrant, Packs.Failed1], pack =>
        {
            // Emptied for each pack, so that no entry left from before can supply the price.
            TPayMsg.WhatADic.Clear();
            var receipt = new Receipt { data = pack.Title, storeProductId = pack.Ios!.Product() };

            receipt.Keep();

            // The price is kept in hundredths: 30 for Failed1 becomes 3000. The first half of the
            // pair rules out that two zeros agree.
            Assert.Equal((true, MathF.Round(100 * pack.Price)), (receipt.price > 0, receipt.price));
        });
        Assert.Equal((298, 30), (Packs.Failed1.OldPrice, Packs.Failed1.Price));
    }

    [Fact]
    public void The_earlier_releases_contents_are_still_known()
    {
        Open(Road.Receipt);

        int level = Player.m_nLevel;
        List<RewardItem> Early(IosPayType type)
        {
            AppleTrade.ParsePaymentInfo(type, out _, out var goods);
            return goods;
        }
        List<RewardItem> Later(string id)
        {
            AppleTrade.ParsePaymentInfo_2(id, out _, out var goods);
            return goods;
        }
        string Text(IEnumerable<RewardItem> goods) => string.Join(' ', goods.Select(line => $"{line.m_strItemId}*{line.m_iCount}"));
        Assert.Equal([Text(Recipes.Of(ProductKind.Failure1, level)), Text(Recipes.Of(ProductKind.Experience, level)), Text(Recipes.Of(ProductKind.ViruZizo, 1))],
            ((IosPayType[])[IosPayType.Tuhao_30, IosPayType.TiYanGift, IosPayType.ViruZizoGift]).Select(type => Text(Early(type))));
        // The last line of each list is left out of the comparison; for Product_Gift_DuanWu
        // nothing remains without it.
        Assert.Equal([Text(Recipes.Of(ProductKind.Super, level)), Text(Recipes.Of(ProductKind.Failure1, level)), ""],
            ((string[])[AppleProducts.Product_ChaoJi, AppleProducts.Product_Tuhao, AppleProducts.Product_Gift_DuanWu]).Select(id => Text(Later(id).SkipLast(1))));
        Assert.Equal(Text(Early(IosPayType.ViruZizoGift)), Text(Later(AppleProducts.Product_Gift_ViruZizo)));
        AppleTrade.ParsePaymentInfo(IosPayType.ChaoJi_6, out _, out var early);
        AppleTrade.ParsePaymentInfo(IosPayType.Jewel_60, out var jewels, out _);
        AppleTrade.ParsePaymentInfo_2(AppleProducts.Product_Jewel_Shibai1, out _, out var later);

        Assert.Equal((true, "jewel_60_ios"), (AppleTrade.CheckProductId(IosPayType.Jewel_60, out string id), id));
        Assert.Equal(("Drink_0002_01", 690, 2), (early[^1].m_strItemId, jewels[0].total, Preferences.GetInt("jewel_60_ios")));
        Assert.Equal([.. ProductCollection.Contents(ProductKind.Experience).Select(line => line.m_iCount), 0], later.Select(line => line.m_iCount));
    }

    [Theory]
    [InlineData(0, 1, 1)]
    [InlineData(1, 0, 2)]
    [InlineData(2, 2, 1)]
    public void A_rating_is_asked_for_from_the_fifth_catch_and_again_only_a_day_after_later(int answer, int state, int questions)
    {
        Open(Road.Receipt);
        Ios.Rating = answer;

        foreach (int day in (int[])[1, 2])
        {
            UserInfo.SetData.m_bShowCdkAndPingLun = true;
            for (int catches = 1; catches <= 6; catches++)
            {
                AppleEvaluate.CountCatch();
                game.Wait(1.1f);
                // On day 1, catches / 5 is 0 up to the fourth catch and 1 for the fifth and sixth.
                // On day 2 the total stays 1 until the fifth catch, then becomes 2 if the answer
                // was 1 and stays 1 otherwise.
                Assert.Equal(day == 1 ? catches / 5 : catches < 5 ? 1 : questions, partners.HeardOf("Evaluate").Length);
            }
            // Runs after the second day too, so the state compared at the end has survived a
            // restart.
            game.Restart(away: TimeSpan.FromDays(1));
        }

        Assert.Equal(state, Player.m_iEvaluateState);
    }

    [Fact]
    public void A_clock_that_stands_before_the_last_answer_is_asked_again_and_not_the_player()
    {
        Open(Road.Receipt);
        UserInfo.SetData.m_bShowCdkAndPingLun = true;
        Player.m_strLastGuideEvaluateDate = VemuUtil.DateToStr(Clock.Now.AddDays(2));
        // Lets the calls of the start pass before counting, so that the one more expected below
        // comes from ReqShow.
        game.Wait(4);
        int asked = partners.HeardOf("gettime").Length;

        AppleEvaluate.Instance.ReqShow();
        game.Step(3);

        Assert.Equal((asked + 1, 0), (partners.HeardOf("gettime").Length, partners.HeardOf("Evaluate").Length));
    }

    [Fact]
    public void The_phone_chooses_the_language()
    {
        // The language is handed to Open as a preparation, not set after it. "en-CN" must give
        // English: the language part decides, not the region.
        Open(Road.Receipt, () => Ios.Language = "en-CN");

        Assert.Equal("Got it", LocalizationFish.Get("_IGotIt"));
    }
}
