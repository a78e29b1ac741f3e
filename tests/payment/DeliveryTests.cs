/// <summary>With the debug store, which pays every order at once and needs no partners.</summary>
public class DeliveryTests : IDisposable
{
    /// <summary>
    /// xUnit creates a new instance for each test case, so each has its own session, and changes to
    /// player or ledger do not reach the next. English is fixed because some tests compare literal
    /// texts.
    /// </summary>
    readonly Session game = Session.Boot("rich", new Edition { name = "till", debug = true }, place: MapInfo.Place1_1, language: "en");

    static FaHuoXiTong Service => FaHuoXiTong.Instance;

    public void Dispose()
    {
        game.Dispose();
        GC.SuppressFinalize(this);
    }

    /// <summary>
    /// Levels 15 and 16 lie on either side of a band limit, and 31 belongs to a further band, so
    /// packs whose contents follow the level are checked in three versions.
    /// </summary>
    [Theory]
    [InlineData(15)]
    [InlineData(16)]
    [InlineData(31)]
    public void Every_product_gives_exactly_what_it_shows(int level)
    {
        Player.m_nLevel = level;
        foreach (string id in ProductCollection.OnlineIds.Concat(ProductCollection.CarrierIds))
        {
            // Taken anew for each product, because the deliveries pile up in the same session.
            var expected = Holdings();
            // A jewel pack shows a number rather than a list, so it is turned into a single reward
            // line and can be added up like the contents of the other packs.
            var shown = ProductCollection.CheckProductId(id) ? [Recipes.Jewels(JewelOffers.Of(ProductCollection.RowOf(id)).Jewels)] : ProductCollection.Contents(id);
            // A line with count 0, as tackle may have, still stands for one piece, hence the lower
            // limit of 1. Adding to the existing value also covers an id that occurs twice in a
            // pack.
            foreach (var line in shown)
                expected[line.m_strItemId] = expected.GetValueOrDefault(line.m_strItemId) + Math.Max(line.m_iCount, 1);

            // Delivered under the prefixed id while the expectation comes from the plain one, so
            // both must lead to the same goods.
            Service.DanjiFahuo(ProductCollection.BetaPrefix + id, isBuDan: true);

            // Without this a product that shows nothing and gives nothing would pass the
            // comparison below.
            Assert.NotEmpty(shown);
            Assert.Equal(expected.OrderBy(one => one.Key), Holdings().OrderBy(one => one.Key));
        }
        // Restarting without a proper quit shows that the deliveries themselves saved the purchase
        // flags.
        game.Restart(quit: false);
        Assert.All([Player.m_GiftBuy_FristGift, Player.m_GiftBuy_ExperienceGift, Player.m_bViruZizoGift, Player.m_bViruZizoTwoGift, Player.m_bDuanWuGift,
            Player.m_bGiftCheap, Player.m_bGiftUnionMonth, Player.m_bGiftBuy_GameFail_1, Player.m_bGiftBuy_GameFail_16, Player.m_bGiftBuy_GameFail_31], Assert.True);
    }

    [Theory]
    [InlineData("Rod_0016_01")]
    [InlineData("Sr_0016_01")]
    public void The_festival_pack_turns_special_tackle_into_its_own_and_gives_no_second(string id)
    {
        // Gives the player the special rod or reel first. The reference taken next stays on that
        // very item, so its change of id can be seen later.
        S_Reward.Judge(S_Reward.Line(id, 0));
        var special = User.FindItem(id)!;
        var pack = Packs.Festival.Data;
        // The counterpart of the special piece in the pack: the rod for the special rod, otherwise
        // the reel.
        string own = id == Packs.SpecialRod ? pack.ItemRodId : pack.ItemReelId;
        int before = Holdings().GetValueOrDefault(own);

        Service.DanjiFahuo(ProductCollection.Product_Gift_DuanWu, isBuDan: true);

        // The rise by one is the converted item itself. If the pack also handed out its own piece,
        // the count would be before + 2.
        Assert.Equal((own, before + 1), (special.m_strPropID, Holdings()[own]));
    }

    [Fact]
    public void Money_counts_for_the_recharge_sum_and_the_days_reward_but_a_code_does_not()
    {
        UserInfo.IsFullGiftActivity = true;
        // A server-defined pack that may be bought once and holds 7 of reward type 1, which
        // arrives as gold.
        NetConfig.Instance.ListGiftStoreInfo = [new() { ProductId = "NetConfig_1", IsBuyCountLimit = 1, ListPropRewardConfig = [new() { m_iRewardType = 1, m_iCount = 7 }] }];
        int gold = Player.m_nGold;

        // As if redeemed by a code: the gold comes and the purchase is counted against its limit,
        // but recharge sum and first-pay state stay at zero.
        PreStart.GoCoroutine(Service.GivePayResult("NetConfig_1", paid: false));
        Assert.Equal((gold + 7, 1, 0f, 0), (Player.m_nGold, Preferences.GetInt("NetConfig_1"), User.RechargeAmount, Player.m_eFirstPayState));
        JewelOffers.Buy(JewelOffers.Of(JewelOffers.Rows[0]));
        JewelOffers.Buy(JewelOffers.Of(JewelOffers.Rows[2]));

        // The 35 is 6 and 29 yuan from the two jewel packs. The code adds nothing to it and leaves
        // no finished order either.
        Assert.Equal((35f, 1, 2), (User.RechargeAmount, Player.m_eFirstPayState, Ledger.Orders.listEnd.Count));
    }

    [Theory]
    [InlineData(false), InlineData(true)]
    public void No_order_is_made_for_what_could_not_be_delivered(bool byCarrier)
    {
        // No pack with this id is configured, so both roads have to refuse before an order is
        // written.
        var wish = new TPayMsg { m_strProductId = "NetConfig_gone", m_iBuyRMB = 6 };
        if (byCarrier)
            HttpPaymentCtrl.Instance.DanjiPay(wish);
        else
            HttpPaymentCtrl.Instance.Pay(wish, "");

        Assert.Equal(LocalizationFish.Get("_PayError_Request"), game.Notice());
        Assert.Empty(Ledger.Orders.listEnd);
    }

    [Fact]
    public void No_money_is_taken_for_jewels_that_the_purse_cannot_hold()
    {
        // Leaves room for 59 jewels, one less than the 60 of the smallest pack.
        Player.m_nJewel = int.MaxValue - 59;

        game.Tap(game.OpenShop<JewelValue, ViewTiny_BuyJewel>().m_packs[0].bgBtn);

        Assert.Equal(LocalizationFish.Get("_PurseFull"), game.Notice());
        Assert.Empty(Ledger.Orders.listEnd);
    }

    [Fact]
    public void The_dialog_equips_the_new_tackle_also_twice_or_opens_the_bag()
    {
        // The starters are worse than the goods, so the change of equipment can be seen.
        TakeStarters();
        var goods = ProductCollection.Contents(ProductKind.NewHand);
        // The second round delivers the same goods while the first ones are already in use, and
        // the newly bought reel must still end up equipped.
        for (int purchase = 0; purchase < 2; purchase++)
        {
            Service.DanjiFahuo(ProductCollection.Product_NewHandGift, isBuDan: false);
            game.Tap(game.Popup<ViewTiny_Common>().m_btnAquaA);
            game.Wait(1);
            Assert.Equal(FaHuoXiTong.GetBuyItemUidSp(goods[0].m_strItemId), Player.m_EquipOnEquip.m_nReelUID);
            Assert.Equal(User.FindItem(goods[0].m_strItemId)!.m_nPropUID, FaHuoXiTong.GetBuyItemUid(goods, PropType.PT_Reel));
            // Compares the beginning only, since the name of the object in the scene may go on
            // after the model name.
            Assert.StartsWith(((PropData_Reel)EquipInfo.GetCurProp(PropType.PT_Reel)!).m_strReelModel, InGameCoreCtrl.Instance.m_goReel.Name);
            Assert.Contains(FaHuoXiTong.GetBuyItemUidSp("Drink_0002_01"), Player.m_EquipOnEquip.DrinkUIDs);
        }

        foreach (string id in (string[])[ProductCollection.Product_Cheap_Gift, ProductCollection.Product_Jewel_Union_Danji])
        {
            // Needed in each round, because the previous purchase has left its better tackle
            // equipped.
            TakeStarters();
            Service.DanjiFahuo(id, isBuDan: false);
            game.Tap(game.Popup<ViewTiny_Common>().m_btnAquaA);
            game.Wait(1);
            Assert.Equal(FaHuoXiTong.GetBuyItemUidSp(ProductCollection.Contents(id)[0].m_strItemId), Player.m_EquipOnEquip.m_nReelUID);
        }

        int left = 0;
        // Set once but followed by two trips to the bag. The expected count of 1 means the
        // callback is dropped after its first use.
        Service.act_gobag = () => left++;
        foreach (string id in (string[])[ProductCollection.Product_Cheap_Gift, ProductCollection.Product_Tuhao])
        {
            Service.DanjiFahuo(id, isBuDan: false);
            game.Tap(game.Popup<ViewTiny_Common>().m_btnAquaB);
            game.Popup<ViewTiny_Bag>();
            game.ReturnToSpot();
        }
        Assert.Equal(1, left);
    }

    [Theory]
    [InlineData(15)]
    [InlineData(25)]
    [InlineData(40)]
    public void Using_the_goods_makes_nobody_weaker_and_is_offered_only_where_it_changes_something(int level)
    {
        game.SetLevel(level);
        // Empty drink slots leave room for the drinks of the packs, so that using the goods can
        // change something.
        Player.m_EquipOnEquip.PutDrinks([0, 0, 0]);
        bool isEverOffered = false;
        // Kinds with no line or a single one are left out; the dialog is tried with real packs.
        foreach (var goods in Enum.GetValues<ProductKind>().Select(ProductCollection.Contents).Where(goods => goods.Count > 1))
        {
            S_Reward.Judge(goods);
            // Refreshes the computed attributes, so that the power read next belongs to the
            // equipment now in hand.
            EquipInfo.ResetEquipAttrSet();
            var (power, inHand) = (EquipInfo.CurrSelfDamage, new SaveData_EquipOnEquip());
            // A copy is needed because the button changes the player's own equipment object, and
            // comparing that with itself would prove nothing.
            inHand.EquipSelf(Player.m_EquipOnEquip);
            Service.SetCommonText(goods, bFromCallBoard: false);
            var box = game.Popup<ViewTiny_Common>();
            if (box.m_btnAquaA.Node.Active)
            {
                isEverOffered = true;
                game.Tap(box.m_btnAquaA);
                Assert.False(inHand.HoldsSameAs(Player.m_EquipOnEquip));
                // Drinks chosen earlier must remain. The 0 of an empty slot is added to the right
                // side so that filling it does not count as a loss.
                Assert.Empty(inHand.DrinkUIDs.Except([0, .. Player.m_EquipOnEquip.DrinkUIDs]));
                Assert.True(EquipInfo.CurrSelfDamage >= power && EquipInfo.m_strLastLureID != LocalMsg.KeyLure);
                // The same goods once more: now that they are in use, the dialog may no longer
                // offer to use them.
                Service.SetCommonText(goods, bFromCallBoard: false);
                box = game.Popup<ViewTiny_Common>();
            }
            // With nothing to use, the bag button is the one left and has to answer the enter key
            // as well.
            Assert.Equal((false, box.m_btnAquaB), (box.m_btnAquaA.Node.Active, box.EnterButton));
            game.Tap(box.m_btnAquaB);
            game.Popup<ViewTiny_Bag>();
            game.ReturnToSpot();
        }
        // Guards the loop above, whose checks inside the if would be skipped silently if the
        // button never appeared.
        Assert.True(isEverOffered);
    }

    [Fact]
    public void Using_the_goods_replaces_a_worn_out_rod_also_by_a_weaker_one()
    {
        // Count 0 marks the rod as worn out. Power is then no reason to keep it, and the weaker
        // rod of the pack must take its place.
        User.SetItemCount(Player.m_EquipOnEquip.m_nRodUID, 0);
        Service.DanjiFahuo(ProductCollection.Product_Jewel_Shibai1, isBuDan: false);
        game.Tap(game.Popup<ViewTiny_Common>().m_btnAquaA);
        Assert.Equal(ProductCollection.Contents(ProductKind.Failure1)[0].m_strItemId, EquipInfo.m_strLastRodID);
    }

    [Fact]
    public void Late_goods_show_in_the_open_bag_and_their_dialog_waits_until_the_map_has_closed()
    {
        TakeStarters();
        string reel = ProductCollection.Contents(ProductKind.NewHand)[0].m_strItemId;
        var bag = game.OpenBag(BagViewItemType.Reel);
        Service.DanjiFahuo(ProductCollection.Product_NewHandGift, isBuDan: false);
        var box = game.Popup<ViewTiny_Common>();
        // Finding the row at all shows that the open bag has taken in the new reel without being
        // reopened.
        Assert.False(RowOfNewReel().IsEquipped);
        game.TapAndSettle(box.m_btnAquaA);
        Assert.Equal(LocalizationFish.Get("_Shop_Equiped"), RowOfNewReel()._btnEquip.Text.Text);
        // From the store side, the bag button has to switch the open view to the bag, which is why
        // the view type is awaited here instead of a new popup.
        game.Tap(bag.m_btnStore);
        Service.DanjiFahuo(ProductCollection.Product_NewHandGift, isBuDan: false);
        game.Tap(game.Popup<ViewTiny_Common>().m_btnAquaB);
        game.Until(() => ViewTiny_Bag.VIEWTYPE == BagViewType.Bag);
        game.ReturnToSpot();

        UI_InGame.Instance.JudgeInGameAction(InGameActionEntry.EnterMap);
        Service.DanjiFahuo(ProductCollection.Product_NewHandGift, isBuDan: false);
        // The map must still be on top after the delivery. The dialog appears once Escape has
        // closed it.
        game.Popup<ViewTiny_Map>();
        game.Wait(1);
        game.Escape();
        game.Popup<ViewTiny_Common>();
        Assert.False(ViewTiny_Map.isShow);

        // Searches the current cells at each call, so that a row object from before a rebuild of
        // the list is not used. It also fails if the reel is listed twice.
        ViewItem_Store RowOfNewReel() => Assert.Single(bag.CurrentList.Cells, row => row.m_data.m_nPropUID == FaHuoXiTong.GetBuyItemUidSp(reel));
    }

    [Fact]
    public void The_dialog_names_rod_and_reel_that_have_to_wait()
    {
        // Level 1 is below the 5 that rod and reel require, so the tap equips neither and names
        // both in one toast.
        game.SetLevel(1);
        Service.SetCommonText(ProductCollection.Contents(ProductKind.Experience), bFromCallBoard: false);
        game.Tap(game.Popup<ViewTiny_Common>().m_btnAquaA);
        Assert.Equal("Kingfisher and Kingfisher Reel will wait for level 5", Session.Toast);
    }

    [Fact]
    public void The_dialog_leads_back_to_what_it_has_interrupted()
    {
        game.Lose("Fish_01_01_06");
        var loss = OpenPopups.Top;
        var goods = ProductCollection.Contents(ProductKind.NewHand);
        // Whichever way the dialog is left, by closing, using or opening the bag, the lost-fish
        // popup must be on top again.
        foreach (var answer in (Func<ViewTiny_Common, Component>[])[box => box.m_btnClose, box => box.m_btnAquaA, box => box.m_btnAquaB])
        {
            User.m_bGiftOut = true;
            Answer(answer, fromBoard: false);
            Assert.Equal(loss, OpenPopups.Top);
        }
        game.Escape();
        game.ReturnToSpot();
        // One entry is enough for the board to open again after the dialog.
        CallBorad_QueueAndData.CanUseBoardDatas = [new() { CurrentUIEnum = CallBoardCSProtocal.TextBtn_One }];
        foreach (var answer in (Func<ViewTiny_Common, Component>[])[box => box.m_btnClose, box => box.m_btnAquaB])
        {
            // Back to the first entry in each round, since showing the board moves through its
            // queue.
            CallBorad_QueueAndData.CurrentBoardQueueIndex = 0;
            Answer(answer, fromBoard: true);
            game.TapAndSettle(game.Popup<Viewtiny_CallBoard>().m_btnClose);
        }

        void Answer(Func<ViewTiny_Common, Component> button, bool fromBoard)
        {
            Service.SetCommonText(goods, fromBoard);
            game.TapAndSettle(button(game.Popup<ViewTiny_Common>()));
            // The bag button leads one view further, so the way back to what was interrupted
            // passes through the bag's own back button.
            if (OpenPopups.Top is ViewTiny_Bag)
                game.TapAndSettle(ViewInner_CommonTop.Instance.m_btnBack);
            game.Wait(1);
        }
    }

    /// <summary>
    /// The first matching entry wins: with both prices set just the small coupon is given, with the
    /// small one at 0 the large one, and with both at 0 none.
    /// </summary>
    [Theory]
    [InlineData(100, 100, "Coupon_box_0001")]
    [InlineData(0, 100, "Coupon_box_0002")]
    [InlineData(0, 0, "")]
    public void In_autumn_the_failure_pack_holds_at_most_one_coupon_which_flies_before_the_dialog(int small, int large, string coupon)
    {
        User.m_ListAutumnAc = [new() { name = "AutumnDrop", button = true }];
        User.m_ListGiftPrice = [new() { name = GiftPriceData.FailGiftCoupon_100, price = small }, new() { name = GiftPriceData.FailGiftCoupon_200, price = large }];
        Player.m_listCouponData.Clear();

        Service.DanjiFahuo(ProductCollection.Product_Jewel_Shibai1, isBuDan: true);

        // Joining all ids also checks the number: two coupons would give a longer text than either
        // id.
        Assert.Equal(coupon, string.Concat(Player.m_listCouponData.Select(one => one.m_strCouponID)));
        // Until returns the time it took. A coupon keeps the dialog back for about 2.5 seconds,
        // and without one it comes at once.
        Assert.Equal(coupon == "" ? 0 : 2.5f, game.Until(() => OpenPopups.Top is ViewTiny_Common), 0.2f);
    }

    [Fact]
    public void The_notice_that_goods_are_on_their_way_comes_after_five_seconds_and_goes_when_they_arrive()
    {
        Service.SDKPayOK_WaitServiceOK();
        Assert.Equal(5, game.Until(() => OpenPopups.Top is ViewTiny_Common), 0.2f);

        // Stands for a mask held by someone else during the delivery. Taking down the notice must
        // release its own lock and leave this one in place.
        using (ViewMask.Hold())
        {
            Service.DanjiFahuo(ProductCollection.Product_Jewel_2, isBuDan: true);
            Assert.True(ViewMask.IsLock);
        }

        game.Until(() => OpenPopups.Top == null);
    }

    [Fact]
    public void Prizes_are_given_by_their_kind_and_nonsense_is_passed_over()
    {
        var expected = Holdings();
        (string Id, int Count)[] good = [("Ie_gold_01", 5), ("Ie_jewel_01", 6), ("Key_0101_11", 2), ("Drink_0005_01", 3), ("Rod_0010_01", 40)];
        // For the rod the 40 is no quantity: one rod is expected, and the last assert finds the 40
        // limited to upgrade 29. The other totals are added as amounts.
        foreach (var (id, count) in good)
            expected[id] = expected.GetValueOrDefault(id) + (count == 40 ? 1 : count);

        // The unknown id comes first and the negative amount last, so a line that is passed over
        // must neither stop the good ones nor take gold away.
        Service.GetRewardItem([.. good.Prepend(("Nothing", 1)).Append(("Ie_gold_01", -9)).Select(line => new exchangeitem { id = line.Item1, total = line.Item2 })]);

        Assert.Equal(expected.OrderBy(one => one.Key), Holdings().OrderBy(one => one.Key));
        Assert.Equal(29, User.GetProp(FaHuoXiTong.GetBuyItemUidSp("Rod_0010_01"))!.m_nUpgrade);
    }

    /// <summary>
    /// A shortage of 331 is one more than the 330 pack holds and moves on to 690. No pack covers
    /// 9000, so the largest, 7000, is sold.
    /// </summary>
    [Theory]
    [InlineData(20, 330)]
    [InlineData(331, 690)]
    [InlineData(700, 1500)]
    [InlineData(9000, 7000)]
    public void A_shortage_sells_the_smallest_pack_that_covers_it(int missing, int jewels)
    {
        int before = Player.m_nJewel;

        ViewTiny_Common.FastType_NotEnoughCash(missing);
        game.Tap(game.Popup<ViewTiny_NotEnoughJewel>().m_btnReward);
        // The purchase first shows what was received, and the wait below ends when that popup has
        // been confirmed and nothing is left open.
        game.Tap(game.Popup<ViewTiny_CDKShow>().m_sure);
        game.Until(() => OpenPopups.Top == null);

        Assert.Equal(before + jewels, Player.m_nJewel);
    }

    [Fact]
    public void The_question_before_jewels_are_spent_stands_alone_and_is_answered_once()
    {
        List<string> answers = [];
        foreach (bool yes in (bool[])[false, true])
        {
            MsgManager.Instance.ConfirmConsumeCash(5, () => answers.Add("no"), () => answers.Add("yes"));
            // Asked while the first question is still open, so it must neither replace that one
            // nor be queued behind it: "second" never shows up in the answers.
            MsgManager.Instance.ConfirmConsumeCash(9, null, () => answers.Add("second"));
            var box = game.Popup<ViewTiny_Common>();
            game.Tap(yes ? box.m_btnA : box.m_btnClose);
            game.Until(() => OpenPopups.Top == null);
        }

        Assert.Equal(["no", "yes"], answers);
    }

    [Fact]
    public void A_mark_doubles_the_first_purchase_only_and_a_note_on_an_order_makes_no_key()
    {
        var (row, notes) = (JewelOffers.Rows[2], PrefsManager.Instance);
        int Bought() => ProductCollection.SetFristPaySign(row, AllJewelSign.DoubleSign_6_NET);
        // The tuple is evaluated from left to right: the first call uses up the mark and gives
        // double, the second gives the plain amount.
        Assert.Equal((2 * row.m_iJewel, row.m_iJewel), (Bought(), Bought()));

        Preferences.Set("old", "a");
        // Writes to one key that exists and one that does not. The first is overwritten, the
        // second stays absent and reads as an empty text.
        Array.ForEach(["old", "new"], key => notes.SaveDiaoDanData(key, "b"));
        Assert.Equal(("b", ""), (notes.GetDiaoDanData("old"), notes.GetDiaoDanData("new")));
        notes.DelDianDanData("old");
        Assert.False(Preferences.Has("old"));
    }

    [Fact]
    public void A_promotion_ends_its_offer_but_a_shop_that_shows_it_sells_it()
    {
        UserInfo.IsFullGiftActivity = true;
        // Ends in six seconds, long enough to open shop and offer under the promotion and short
        // enough to see it run out.
        User.m_ListPayAc = [new() { name = "jewel_29_ol", price = 25, addCount = 430, baseCount = 100, end_time = VemuUtil.DateToStr(Clock.Now.AddSeconds(6)) }];
        var pack = game.OpenShop<JewelValue, ViewTiny_BuyJewel>().m_packs[1];
        Assert.Equal(("¥25", "430"), (pack.bgBtn.Text.Text, pack.AddCount.Text));

        ViewTiny_Common.FastType_NotEnoughCash(1);
        var offer = game.Popup<ViewTiny_NotEnoughJewel>();
        Assert.Equal(("¥25", "430", "Plus 100 free"), (offer.m_lblPrice.Text, offer.m_lblCount.Text, offer.m_lblOld.Text));
        // The offer closes by itself when the promotion ends, while the shop opened earlier still
        // shows its old cell.
        game.Until(() => offer == null);
        int jewels = Player.m_nJewel;
        game.Tap(pack.bgBtn);

        // What the cell showed is what counts: 25 yuan and 430 jewels, although the promotion is
        // over at the time of the tap.
        Assert.Equal((25, jewels + 430), (User.RechargeAmount, Player.m_nJewel));
    }

    [Fact]
    public void The_nudge_leads_to_the_packs_and_goes_on_when_their_shop_closes()
    {
        int wentOn = 0;
        var nudge = SingleView<ViewTiny_SendDiamond>.Instance;
        nudge.Open();
        nudge.callback = () => wentOn++;

        game.Tap(game.Popup<ViewTiny_SendDiamond>().btnBuy);
        game.Tap(game.Popup<ViewTiny_BuyJewel>().m_packs[1].bgBtn);
        // Tapping a pack is not yet the end of the visit. The nudge goes on after the reward is
        // confirmed and the shop has closed.
        Assert.Equal(0, wentOn);
        game.Tap(game.Popup<ViewTiny_CDKShow>().m_sure);

        Assert.Equal(1, wentOn);
    }

    [Fact]
    public void The_file_of_open_orders_holds_each_line_once_and_goes_with_its_last()
    {
        QueryOrderCtrl.SaveOrderData();
        // Saving again must add nothing: the count of 3 below is two orders and the broken line.
        QueryOrderCtrl.SaveOrderData();
        PersistentManager.SaveContent("broken|line");
        var lines = PersistentManager.GetContents()!;
        // Looking up an order also has to get past the line that cannot be read. The price is in
        // fen, 2900 for 29 yuan.
        Assert.Equal((3, 2900), (lines.Count, QueryOrderCtrl.Recorded("201001010000000002")?.price));
        Assert.Equal(["p4399", "meizu", "xiaomi", "oppo"], ((string[])["sisanjiujiu", "mz", "mi", "oppo"]).Select(QueryOrderCtrl.SetQueryOrderChannel));

        // Deletes while walking through the list returned above, which works as long as DelContent
        // leaves that list itself alone, since List.ForEach throws when its list changes. After
        // the last line the result is null, not an empty list.
        lines.ForEach(PersistentManager.DelContent);

        Assert.Null(PersistentManager.GetContents());
    }

    [Fact]
    public void Channels_that_take_pay_codes_get_the_last_one_that_the_server_names()
    {
        // The same product three times: "b" replaces "a", while the last entry has no code and
        // must not wipe it out.
        User.m_ListPayAc = [new() { name = "jewel_6_ol", payCode = "a" }, new() { name = "jewel_6_ol", payCode = "b" }, new() { name = "jewel_6_ol" }];
        var request = new TPayMsg { m_iBuyRMB = 0.1f, m_strProductId = "jewel_6_ol" };
        // Before the switch to baidu the channel takes no pay codes, so the result is empty
        // despite the matching entries.
        Assert.Equal("", ProductCollection.GetPayCode(request));

        SDK.Instace.EPayTypeOnline = PayType_Online.baidu;

        var order = ProductCollection.ParsePayAttr(request);
        // 0.1 yuan becomes 10 fen.
        Assert.Equal(("b", 10, 11), (order.strGiftPayCode, order.price, HttpPaymentCtrl.Instance.GetOrderId().Length));
        User.m_ListGiftPrice = [new() { productId = ProductCollection.Product_NewHandGift, payCode = "c" }, new() { productId = ProductCollection.Product_Cheap_Gift, payCode = "d" }];
        // The new-hand pack gets its code from the gift list, the cheap gift gets none although it
        // is listed, and a request that brings its own code keeps it.
        Assert.Equal(["c", "", "own"], ((TPayMsg[])
        [
            new() { m_strProductId = ProductCollection.Product_NewHandGift }, new() { m_strProductId = ProductCollection.Product_Cheap_Gift }, new() { m_strProductId = "NetConfig_1", m_strGiftPayCode = "own" },
        ]).Select(ProductCollection.GetPayCode));
        // Major times 1000 plus minor, with further parts ignored: 2.15 gives 2015 and 12.3.1
        // gives 12003. Read as a decimal number, 2.5 would wrongly rank above 2.15.
        Assert.Equal([2005, 2015, 12003], ((string[])["2.5", "2.15", "12.3.1"]).Select(HttpPaymentCtrl.GetIntApkVer));
    }

    /// <summary>Whatever comes is better.</summary>
    static void TakeStarters() => Array.ForEach([PropType.PT_Rod, PropType.PT_Reel], kind => User.EquipItem(UserInfo.StarterUID(kind)));

    /// <summary>By id: how many rods and reels, and how much of all else.</summary>
    static Dictionary<string, int> Holdings() => new(Player.m_listProp.GroupBy(item => item.m_strPropID)
        .ToDictionary(items => items.Key, items => UserInfo.IsRodOrReel(items.Key) ? items.Count() : items.Sum(item => item.m_nCount)))
    {
        // Gold, jewels and keys are kept in fields of the player and not counted from the item
        // list. The indexer sets them after the copy, so a group with the same id would be
        // replaced rather than cause an exception.
        [Recipes.GoldId] = Player.m_nGold,
        [Recipes.JewelId] = Player.m_nJewel,
        [GameData.CopperKey] = Player.m_iBoxKey_Copper,
        [GameData.SilverKey] = Player.m_iBoxKey_Silver,
        [GameData.KingKey] = Player.m_iBoxKey_King,
    };
}
