/*
 * Checks, in a game with a store, which pack is offered at the start, after a lost fish or from an
 * icon, and what happens once it is closed or delivered. A test sets marks in the static fields of
 * Player, User and the activity data, sets off the moment in question, and reads the pack on top
 * through OnOffer. Others call a pack's End method directly to act out a delivery, or fill
 * NetConfig with packs for the gift store. Callbacks such as actOut are counted, to show that the
 * chain of popups goes on.
 */
using static GiftStatisPlace;

/// <summary>Which pack comes when, where there is a store.</summary>
public sealed class OfferTests : IDisposable
{
    readonly Session game = Session.Boot("rich", new Edition { name = "test", beta = true });

    /// <summary>
    /// Runs after the field above has booted the game. Tests that need another level set it again
    /// themselves.
    /// </summary>
    public OfferTests()
    {
        game.SetLevel(10);
        Player.m_nBagSlot = 99;
    }

    static ViewInner_InGameAction Spot => ViewInner_InGameAction.Instance;

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Waits first, so that popups which come with a delay are up. None means only that no pack
    /// lies on top; another popup may still be open there.
    /// </summary>
    ProductKind OnOffer()
    {
        game.Wait(1);
        return OpenPopups.Top is PackPopup ? ((PackPopup)OpenPopups.Top).Pack.Kind : ProductKind.None;
    }

    /// <summary>
    /// The cursor counts the digits used up. "23" at level 20 passes over the 2 and shows the
    /// beginner's pack for the 3, so it ends at 2. "213" stops at the 1 although nothing is shown,
    /// so the 3 is not reached. An unknown sign such as x ends the search as well.
    /// </summary>
    [Theory]
    [InlineData("1", 10, true, ProductKind.Experience, 1)]
    [InlineData("1", 10, false, ProductKind.ViruZizo, 1)]
    [InlineData("23", 20, false, ProductKind.NewHand, 2)]
    [InlineData("213", 20, false, ProductKind.None, 2)]
    [InlineData("45", 30, false, ProductKind.ViruZizoTwo, 2)]
    [InlineData("52", 31, false, ProductKind.Failure31, 2)]
    [InlineData("63", 10, false, ProductKind.None, 1)]
    [InlineData("x3", 10, false, ProductKind.None, 1)]
    public void The_rotation_after_the_start_shows_its_first_offer_that_is_due(string digits, int level, bool taster, ProductKind shown, int cursor)
    {
        (User.m_strGiftShowIndex, User.bCanShowSessionGift, Player.m_bGiftBuy_GameFail_16) = (digits, taster, true);
        game.SetLevel(level);
        int warnings = 0;
        User.ActCouponDue = () => warnings++;
        TUI_WorldSphere.Instance.SpecliGiftShow(true);
        // The tuple is evaluated from left to right, so the wait in OnOffer is over before the
        // cursor is read.
        Assert.Equal((shown, cursor), (OnOffer(), User.m_iGiftShowIndex));
        // The coupon warning comes at once only where no pack is shown.
        Assert.Equal(shown == ProductKind.None ? 1 : 0, warnings);
    }

    [Fact]
    public void Nudge_lucky_pack_coupon_warning_and_festival_pack_follow_each_other_once()
    {
        int warnings = 0;
        (User.m_strGiftShowIndex, User.ActCouponDue) = ("11", () => warnings++);
        (HttpActivityVok._instance.isactivity2, HttpActivityVok._instance.festivalActivity) = (1, 1);
        TUI_WorldSphere.Instance.SpecliGiftShow(true);
        game.Tap(game.Popup<ViewTiny_SendDiamond>().btnClose);
        // No warning yet: it has to wait until the lucky pack is closed.
        Assert.Equal((ProductKind.ViruZizo, 0), (OnOffer(), warnings));
        game.Escape();
        // Closing the lucky pack first raises the warning and then opens the festival pack, so one
        // Escape moves both values.
        Assert.Equal((ProductKind.Festival, 1), (OnOffer(), warnings));
        game.ClosePopups();

        // The second digit brings the lucky pack again, but this time neither the nudge before it
        // nor the festival pack behind it.
        TUI_WorldSphere.Instance.SpecliGiftShow(true);
        Assert.Equal(ProductKind.ViruZizo, OnOffer());
        game.Escape();
        Assert.Equal(ProductKind.None, OnOffer());
    }

    [Fact]
    public void In_a_challenge_no_offer_lies_under_the_panel_of_its_fish()
    {
        // Switches the button on before it updates the offers, so that both counts start from the
        // same state, and then counts the icons below the grid.
        int Icons()
        {
            Spot.kzButton.Node.Active = true;
            Spot.UpdateGiftState();
            return Spot.m_gridOffers.Node.AllBelow<OnclickEnhance>().Count;
        }
        HttpActivityVok._instance.festivalActivity = 1;
        // Has to be counted before the challenge begins; the festival is on for both counts.
        int usual = Icons();
        game.StartChallenge(0);
        game.ReturnToSpot();
        Assert.Equal((5, 4), (usual, Icons()));
    }

    [Fact]
    public void A_pack_that_gives_way_to_the_taster_still_lets_its_opener_go_on()
    {
        int wentOn = 0;
        User.bCanShowSessionGift = true;
        // The opener's next step is attached to the pack that gives way. It must not run while the
        // taster is open, and must run once when the taster closes.
        PackOffers.ShowNewHand(CallBoradAutoShow, fromBoard: true).actOut = () => wentOn++;
        Assert.Equal((ProductKind.Experience, 0), (OnOffer(), wentOn));
        game.Escape();
        Assert.Equal((ProductKind.None, 1), (OnOffer(), wentOn));
    }

    /// <summary>
    /// Each loss uses the next digit and starts over at the end: "23" brings Failure1 and then the
    /// beginner's pack, "4" the thrifty pack twice. For a new player the first loss brings nothing
    /// and the second the beginner's pack, whatever the digit. An empty text offers nothing and
    /// must not fail.
    /// </summary>
    [Theory]
    [InlineData("23", 10, false, ProductKind.Failure1, ProductKind.NewHand)]
    [InlineData("4", 10, false, ProductKind.Cheap, ProductKind.Cheap)]
    [InlineData("1", 10, true, ProductKind.None, ProductKind.NewHand)]
    [InlineData("2", 16, false, ProductKind.Festival, ProductKind.Festival)]
    [InlineData("2", 16, false, ProductKind.None, ProductKind.None, true)]
    [InlineData("15", 10, false, ProductKind.None, ProductKind.None)]
    [InlineData("1", 10, false, ProductKind.ViruZizo, ProductKind.None, true)]
    [InlineData("1", 10, false, ProductKind.None, ProductKind.None)]
    [InlineData("", 10, false, ProductKind.None, ProductKind.None)]
    public void Two_rare_fish_are_lost(string digits, int level, bool isNew, ProductKind first, ProductKind second, bool special = false)
    {
        // The lucky pack may come, and the festival pack is bought.
        (Player.m_CanOpenTenglGift, Player.m_bDuanWuGift) = (special, special);
        (User.m_strFailGiftShowIndex, Player.m_GiftCanPop_NewPlayerGift, Player.m_GiftBuy_ExperienceGift) = (digits, isNew, true);
        TUI_WorldSphere.m_isCheapShow = true;
        game.SetLevel(level);
        foreach (var kind in (ProductKind[])[first, second])
        {
            game.LoseARareFish();
            Assert.Equal(kind, OnOffer());
            // Clears what lies over the panel of the loss before giving up, so that the second
            // loss starts from the same state as the first.
            game.CloseUpTo<ViewInGame_FailV2>();
            game.GiveUp();
        }
    }

    [Fact]
    public void A_beginners_pack_that_was_bought_is_not_offered_again_after_lost_fish()
    {
        (User.m_strFailGiftShowIndex, Player.m_GiftCanPop_NewPlayerGift) = ("3", true);
        // Both roads to this pack are open here, the digit 3 and the mark of a new player, so only
        // the purchase can keep it away.
        PackOffers.ShowNewHand(InGamePress);
        game.Tap(game.Popup<ViewTiny_NewHandGift>().m_btnBuy);
        // The delivery takes time; the fish may be lost only after the mark is set.
        game.Until(() => Player.m_GiftBuy_FristGift);
        game.ClosePopups();
        // Two losses, because the new player's road leads to the pack only at the second.
        for (int lost = 0; lost < 2; lost++)
        {
            game.LoseARareFish();
            Assert.Equal(ProductKind.None, OnOffer());
            game.GiveUp();
        }
    }

    [Fact]
    public void A_pack_bought_over_a_lost_fish_leaves_the_retry_with_the_new_rod()
    {
        game.SetLevel(15);
        game.LoseARareFish();
        var loss = game.Popup<ViewInGame_FailV2>();
        // Taken before the purchase, to compare with the text that the panel shows afterwards.
        string damage = loss.m_lblDamage.Text;
        // With the beginner's pack marked as bought, the button leads to the lucky pack.
        Player.m_GiftBuy_FristGift = true;
        game.Tap(loss.btn_gift);
        game.Tap(game.Popup<ViewTiny_ViruZizoGift>().m_btnBuy);
        game.Tap(game.Popup<ViewTiny_Common>().m_btnAquaA);
        Assert.NotEqual(damage, game.Popup<ViewInGame_FailV2>().m_lblDamage.Text);
        game.GiveUp();
    }

    [Fact]
    public void A_pack_is_advised_only_while_one_is_left()
    {
        game.SetLevel(10);
        game.LoseARareFish();
        game.CloseUpTo<ViewInGame_FailV2>();
        var loss = InGameUICtrl.GetCtrl_Fail;
        game.Tap(loss.btn_gift);
        Assert.Equal(ProductKind.Super, OnOffer());
        game.CloseUpTo<ViewInGame_FailV2>();

        game.SetLevel(20);
        // Makes the open panel judge its button anew; at level 20 no pack is left to advise.
        loss.JudgeRefreshEquipInfo();
        Assert.False(loss.btn_gift.Node.Active);
    }

    [Fact]
    public void The_taster_runs_out_after_three_days()
    {
        User.bCanShowSessionGift = true;
        Spot.UpdateGiftState();
        // Puts the start 72 hours back, less three seconds, so about three seconds of the three
        // days remain. The icon must still be there after 1.5 and be gone after 62 more.
        Player.m_strExperiencePoppingDate = VemuUtil.DateToStr(VemuUtil.ServerDateTime.AddHours(-72).AddSeconds(3));
        game.Wait(1.5f);
        Assert.True(Spot.m_btnExpericeneGift.Node.Active);
        game.Wait(62);
        // When the time is up the taster is marked as bought, though nobody paid, and the icon of
        // the next pack takes its place.
        Assert.Equal((false, true, true), (Spot.m_btnExpericeneGift.Node.Active, Spot.m_btnSuperGift.Node.Active, Player.m_GiftBuy_ExperienceGift));
    }

    [Fact]
    public void A_worn_out_lucky_rod_leads_to_the_lucky_pack_and_then_to_its_repair()
    {
        User.bCanShowSessionGift = true;
        // Sets the number of repairs allowed to one, so that a single purchase uses them up.
        User.m_ListGiftPrice.Add(new() { name = GiftPriceData.SpecialRepairsTime, price = 1 });
        // No count is given, so the rod starts with a durability of 0 and counts as worn out.
        GeneralProp rod = new() { m_strPropID = Packs.SpecialRod, m_strAttr = "D_O0/" };
        User.AddItem_Enhance(rod);
        // The UID is read only after the rod has been added, since the initializer does not give
        // it one.
        User.EquipItem(rod.m_nPropUID);
        game.Tap(Session.ReelButton);
        game.Tap(game.Popup<ViewTiny_Common>().m_btnA);
        // Refusing the lucky pack is what opens the repair, so this close is a step of the path
        // and not a clean-up.
        game.Tap(game.Popup<ViewTiny_ViruZizoGift>().m_btnClose);
        game.Tap(game.Popup<ViewTiny_SpecialRepairs>().m_btnBuy);
        game.ReturnToSpot();
        // One repair gives 3000 durability, raises the upgrade from 0 to 10 and writes the 10 into
        // the attribute text as well. None is left after it.
        Assert.Equal((3000, 10, "D_O10/", false), (rod.m_nCount, rod.m_nUpgrade, rod.m_strAttr, ViewTiny_SpecialRepairs.AnyLeft));

        // A late delivery: nothing is open, the limit is reached, and the rod has risen since.
        rod.m_nUpgrade = 12;
        // Delivers although the limit is reached: the durability grows to 6000, the upgrade stays
        // at 12 instead of falling back to 10, and the counter stays at 1.
        ViewTiny_SpecialRepairs.End();
        Assert.Equal((6000, 12, 1), (rod.m_nCount, rod.m_nUpgrade, Player.m_iSpecialRepairsTime));

        // Gold comes back for the two upgrades of the smith, not for the ten of the repair.
        game.Restart();
        // The rod is looked up by its ID, not through the reference from before the restart.
        Assert.Equal(1200 + 1885, ViewTiny_Bag.SaleValue(StoreBaseItem.Owned(User.FindItem(Packs.SpecialRod)!)));
    }

    [Fact]
    public void Lucky_tackle_turns_into_a_packs_own_with_the_upgrades_shown_and_the_next_pack_shows_new_tackle()
    {
        User.AddItem_Enhance(new GeneralProp { m_strPropID = Packs.SpecialRod, m_nUpgrade = 10 });
        User.AddItem_Enhance(new GeneralProp { m_strPropID = Packs.SpecialReel, m_nUpgrade = 2 });
        // The rounds build on each other: the first pack takes over the upgrades 10 and 2 of the
        // owned tackle, and the second must show 0 and 0 although that tackle is still in the bag.
        foreach (var (show, rod, reel) in ((Func<GiftStatisPlace, PackPopup>, int, int)[])[(place => PackOffers.ShowLucky(place), 10, 2), (PackOffers.ShowFestival, 0, 0)])
        {
            var pack = show(InGamePress);
            game.Popup<ViewTiny_ViruZizoGift>();
            // Copied before the purchase, so that the check below compares with what the player
            // saw. The rod must come before the reel.
            var shown = pack.m_listItemData.Where(ItemLines.IsTackle).Select(item => (item.m_strPropID, item.m_nUpg)).ToList();
            Assert.Equal([rod, reel], shown.Select(item => item.m_nUpg));
            game.Tap(pack.m_btnBuy);
            game.ReturnToSpot();
            // Except leaves the pairs of ID and upgrade that were shown but are not owned. Further
            // items in the bag do not matter.
            Assert.Empty(shown.Except(Player.m_listProp.Select(item => (item.m_strPropID, item.m_nUpgrade))));
        }
    }

    [Fact]
    public void A_repair_bought_in_the_bag_is_celebrated_there_and_not_sold_beyond_its_limit()
    {
        User.m_ListGiftPrice.Add(new() { name = GiftPriceData.SpecialRepairsTime, price = 1 });
        GeneralProp reel = new() { m_strPropID = Packs.SpecialReel };
        User.AddItem_Enhance(reel);
        game.OpenBag(BagViewItemType.Reel);
        var detail = game.OpenRow(Packs.SpecialReel).m_viewInnerInfo;
        game.Tap(detail.m_btnSpecialRepairs);
        var pack = game.Popup<ViewTiny_SpecialRepairs>();
        // The pack takes the reel whose details are open, and no rod beside it.
        Assert.Equal(Packs.SpecialReel, Assert.Single(pack.m_listItemData, ItemLines.IsTackle).m_strPropID);
        game.Tap(pack.m_btnBuy);
        game.Step(2);
        // Both buttons must be off right after the delivery, while the pack is still open, or the
        // limit of one could be passed. The reel keeps its upgrade of 0, whereas the rod's repair
        // above gives 10.
        Assert.Equal((3000, 0, false, false), (reel.m_nCount, reel.m_nUpgrade, pack.m_btnBuy.isEnabled, detail.m_btnSpecialRepairs.isEnabled));
        game.Tap(game.Popup<ViewTiny_Common>().m_btnAquaA);
        // Until returns how long it waited, so the pack must close by itself after 4, give or take
        // 2.
        Assert.Equal(4, game.Until(() => pack == null), 2f);
        game.Popup<ViewTiny_Bag>();
    }

    [Fact]
    public void The_time_limited_twin_has_marks_of_its_own_and_above_its_levels_both_let_the_opener_go_on()
    {
        int wentOn = 0;
        // At 20 the pack opens and is bought; at 31 it does not open, yet its opener must still be
        // called.
        foreach (var (level, shown) in ((int, ProductKind)[])[(20, ProductKind.ViruZizoTwo), (31, ProductKind.None)])
        {
            game.SetLevel(level);
            var pack = SingleView<ViewTiny_TimeGift>.Instance;
            pack.Show(InGamePress, isFromCallBorad: false, style: 0);
            pack.actOut = () => wentOn++;
            Assert.Equal(shown, OnOffer());
            if (shown != ProductKind.None)
                game.Tap(pack.m_btnBuy);
            game.ReturnToSpot();
        }
        // The two calls are one for each level. The purchase sets the twin's own success mark and
        // leaves that of the lucky pack untouched.
        Assert.Equal((2, true, true, false), (wentOn, Player.m_bViruZizoTwoGift, ViewTiny_TimeGift.bBuySuccess, ViewTiny_ViruZizoGift.bBuySuccess));
    }

    [Fact]
    public void A_delivery_tells_the_openers_next_step_that_its_pack_was_bought()
    {
        foreach (var (show, end) in ((Func<PackPopup>, Action)[])[
            (() => PackOffers.ShowNewHand(FailPress), () => ViewTiny_NewHandGift.End(out _)),
            (() => PackOffers.ShowExperience(FailPress), () => ViewTiny_ExperienceGift.End(out _)),
            (() => PackOffers.ShowCheap(FailPress), ViewTiny_CheapGift.End),
            (() => PackOffers.ShowTyrant(FailPress), () => ViewTiny_TyrantGift.End()),
            (() => PackOffers.ShowLucky(FailPress), () => ViewTiny_ViruZizoGift.End(out _)),
            (() => PackOffers.ShowFailed(FailPress), () => ViewTiny_FailedChest.End(out _))])
        {
            bool? bought = null;
            var pack = show();
            // Fails if the mark of an earlier purchase is still set when the pack opens.
            Assert.False(pack.IsBought);
            // Reads the mark at the moment of the callback, so End has to set it before it runs
            // the next step.
            pack.actOut = () => bought = pack.IsBought;
            end();
            // A null fails here too, so this also proves that the callback has run.
            Assert.True(bought);
            game.ReturnToSpot();
        }
    }

    [Fact]
    public void Goods_that_arrive_in_the_aquarium_lead_to_the_bag_and_back()
    {
        game.VisitAquarium();
        foreach (string pack in (string[])[ProductCollection.Product_NewHandGift, ProductCollection.Product_Cheap_Gift])
        {
            // Delivers directly, with no pack open, as when the goods arrive only after the player
            // has moved on.
            FaHuoXiTong.Instance.DanjiFahuo(pack, isBuDan: false);
            game.Tap(game.Popup<ViewTiny_Common>().m_btnAquaB);
            game.Popup<ViewTiny_Bag>();
            game.Escape();
            game.Until(() => OpenPopups.Top == null);
            // The way through the bag must end in the aquarium, not at the fishing spot.
            Assert.True(UISceneManager.IsInAqua);
        }
        game.LeaveAquarium();
    }

    /// <summary>
    /// One claim uses up one of those that wait, so TwoWait becomes Waits and not Taken. Each claim
    /// gives two lures, whether the player goes on to the bag or just closes the box.
    /// </summary>
    [Theory]
    [InlineData(ViewTiny_FirstPayGift.Waits, ViewTiny_FirstPayGift.Taken, true)]
    [InlineData(ViewTiny_FirstPayGift.HeldOver, ViewTiny_FirstPayGift.Taken, false)]
    [InlineData(ViewTiny_FirstPayGift.TwoWait, ViewTiny_FirstPayGift.Waits, true)]
    public void The_daily_thanks_are_given_once_for_each_that_waits(int before, int after, bool toBag)
    {
        (Player.m_eFirstPayState, User.m_bGiftOut) = (before, true);
        int lures = JewelPackTests.Owned("Bait_0012_01");
        game.Tap(Spot.m_btnDailyGift);
        game.Tap(game.Popup<ViewTiny_FirstPayGift>().m_btnSure);
        var box = game.Popup<ViewTiny_Common>();
        game.Tap(toBag ? box.m_btnA : box.m_btnClose);
        if (toBag)
            game.Popup<ViewTiny_Bag>();
        game.ReturnToSpot();
        Assert.Equal((after, lures + 2, false), (Player.m_eFirstPayState, JewelPackTests.Owned("Bait_0012_01"), User.m_bGiftOut));
    }

    [Fact]
    public void Unearned_thanks_lead_to_the_jewel_shop_and_back()
    {
        game.Tap(Spot.m_btnDailyGift);
        game.Tap(game.Popup<ViewTiny_FirstPayGift>().m_btnSure);
        game.Tap(game.Popup<ViewTiny_BuyJewel>().btnClose);
        // The button must work again after the detour, so that a player who has bought jewels can
        // claim.
        Assert.True(game.Popup<ViewTiny_FirstPayGift>().m_btnSure.isEnabled);
    }

    [Fact]
    public void The_gift_store_lists_what_can_be_delivered_and_a_limited_pack_sells_out()
    {
        // Each pack holds one known and one unknown ID; the unknown one must neither hide the pack
        // nor stop the delivery of the other.
        StoreGiftInfo Pack(string id, int price = 60) => Session.ServerPack(id, id, colour: 2, price, forMoney: false, "Bait_0009_01", "unheard of");
        var (limited, early) = (Pack("NetConfig_1"), Pack("NetConfig_2"));
        (limited.IsBuyCountLimit, limited.BuyTotalCount, early.StartTime) = (1, 1, early.EndTime);
        // Only the first may be listed. The others repeat its ID, have not begun because their
        // start is their end, have a negative price, or carry an ID of another form.
        NetConfig.Instance.ListGiftStoreInfo = [limited, Pack("NetConfig_1", 1), early, Pack("NetConfig_3", -60), Pack("Day_Index")];

        int jewels = Player.m_nJewel;
        Spot.UpdateGiftState();
        game.Tap(Spot.m_btnGiftStore);
        // Single is the check of that list as well as the way to the button.
        game.Tap(Assert.Single(game.Popup<ViewTiny_GiftStore>().Node.AllBelow<ViewTiny_StoreGift>()).m_btnBuy);
        game.ClosePopups();
        Assert.Equal((jewels - 60, 5), (Player.m_nJewel, JewelPackTests.Owned("Bait_0009_01")));
        // The limit of one is reached, so the icon goes out with the last pack. Opening the store
        // without the icon then shows an empty list.
        Assert.False(Spot.m_btnGiftStore.Node.Active);
        SingleView<ViewTiny_GiftStore>.Instance.Show();
        Assert.Empty(game.Popup<ViewTiny_GiftStore>().Node.AllBelow<ViewTiny_StoreGift>());
    }

    [Fact]
    public void The_gift_store_sells_for_money_too_and_says_when_the_server_has_sent_nothing_sound()
    {
        var store = SingleView<ViewTiny_GiftStore>.Instance;
        NetConfig.Instance.ListGiftStoreInfo = [Session.ServerPack("NetConfig_1", "a", 1, 6, forMoney: true, "Bait_0009_01")];
        store.Show();
        game.Tap(game.Popup<ViewTiny_GiftStore>().Node.AllBelow<ViewTiny_StoreGift>()[0].m_btnBuy);
        game.ReturnToSpot();
        Assert.Equal((5, false), (JewelPackTests.Owned("Bait_0009_01"), store.isShow));

        // The first list holds a pack that cannot be shown, the second holds none. Both must give
        // the same notice and the sign for an empty store.
        foreach (var packs in (List<StoreGiftInfo>[])[[Session.ServerPack("NetConfig_2", "", 1, 6, forMoney: false)], []])
        {
            NetConfig.Instance.ListGiftStoreInfo = packs;
            store.Show();
            var notice = game.Popup<ViewTiny_Common>();
            Assert.Equal((LocalizationFish.Get("_GameEntry_NetLinkErro"), true), (notice.m_lblContent.Text, store.m_goEmpty.Active));
            game.Tap(notice.m_btnA);
            // With the unsound pack the store stays open behind the notice and has to be left by
            // hand; with an empty list it closes by itself.
            if (packs.Count > 0)
            {
                game.Popup<ViewTiny_GiftStore>();
                game.Escape();
            }
            // The next round shows the same instance again, so this one must have ended first.
            game.Until(() => !store.Running);
        }
    }

    [Fact]
    public void A_pack_that_has_left_the_open_gift_store_takes_no_jewels()
    {
        static StoreGiftInfo Pack(string id) => Session.ServerPack(id, id, colour: 1, price: 60, forMoney: false, "Bait_0009_01");
        var (withdrawn, over) = (Pack("NetConfig_1"), Pack("NetConfig_2"));
        NetConfig.Instance.ListGiftStoreInfo = [withdrawn, over];
        SingleView<ViewTiny_GiftStore>.Instance.Show();
        var store = game.Popup<ViewTiny_GiftStore>();
        int jewels = Player.m_nJewel;
        // Two ways to leave: the server's list no longer holds the first pack, and then the second
        // one's time runs out. The store is open throughout, so the tapped cell still shows a pack
        // that is gone.
        foreach (var leave in (Action[])[() => NetConfig.Instance.ListGiftStoreInfo = [over], () => over.EndTime = over.StartTime])
        {
            leave();
            game.Tap(store.Node.AllBelow<ViewTiny_StoreGift>()[0].m_btnBuy);
            // Gives the store time to drop the cell, so that the first cell of the next round
            // belongs to the other pack.
            game.Wait(0.5f);
        }
        Assert.Equal((jewels, true), (Player.m_nJewel, store.m_goEmpty.Active));
    }

    [Fact]
    public void A_pack_that_the_server_has_sent_without_goods_takes_no_jewels()
    {
        NetConfig.Instance.ListGiftStoreInfo = [Session.ServerPack("NetConfig_1", "a", 1, 60, forMoney: false)];
        SingleView<ViewTiny_GiftStore>.Instance.Show();
        int jewels = Player.m_nJewel;

        game.Tap(game.Popup<ViewTiny_GiftStore>().Node.AllBelow<ViewTiny_StoreGift>()[0].m_btnBuy);

        // The pack is listed and can be tapped, so it is the purchase that has to refuse it,
        // before any jewels are taken.
        Assert.Equal((LocalizationFish.Get("_PayError_Request"), jewels), (game.Notice(), Player.m_nJewel));
    }

    [Fact]
    public void A_carrier_hides_icons_and_may_have_the_button_say_claim()
    {
        // One sign for each icon, the lucky pack first and the taster second: "x." means that only
        // the lucky pack is on show.
        string Icons() => string.Concat(((OnclickEnhance[])[Spot.m_btnViruZizoGift, Spot.m_btnExpericeneGift]).Select(icon => icon.Node.Active ? 'x' : '.'));
        // All three switches stay on for the whole loop, so the differences between the rows come
        // from the carrier and the taster.
        User.m_bBtnToRewardUnion = User.m_bSwitchPriceCM = User.m_bShowFailedOrCheapTelecom = true;
        foreach (var (carrier, taster, icons) in ((PayType_SanWang, bool, string)[])[(PayType_SanWang.hm, false, "x."),
            (PayType_SanWang.cm, false, ".."), (PayType_SanWang.telcom, true, ".x"), (PayType_SanWang.union, true, "..")])
        {
            (SingleAndroidPluginSdk.Instance.EPayTypeSanWang, User.bCanShowSessionGift) = (carrier, taster);
            Spot.UpdateGiftState();
            Assert.Equal(icons, Icons());
            // Each switch takes effect for one carrier only, SwitchPrice for cm and
            // ShowFailedOrCheap for telcom, although both are on.
            Assert.Equal((carrier == PayType_SanWang.cm, carrier == PayType_SanWang.telcom), (User.SwitchPrice(), User.ShowFailedOrCheap()));
            bool claims = PackOffers.ShowNewHand(InGamePress).m_btnBuy.Text.Text == LocalizationFish.Get("Daily_Get");
            Assert.Equal(carrier == PayType_SanWang.union, claims);
            PreStart.Instance.VeMu_JewelMark(5);
            // The price label of the jewel popup must use the same word as the pack's button, that
            // is, for union alone.
            Assert.Equal(claims, ViewTiny_NotEnoughJewel.Instance.m_lblPrice.Text.StartsWith(LocalizationFish.Get("Daily_Get")));
            game.ClosePopups();
        }
        // Relies on the last row of the loop, which leaves union as the carrier.
        SingleView<ViewTiny_UnionGift>.Instance.Show();
        ViewTiny_UnionGift.ChangeButtonName();
        Assert.Equal(LocalizationFish.Get("Daily_Get"), game.Popup<ViewTiny_UnionGift>().m_btnBuy.Text.Text);
    }

    [Fact]
    public void The_spare_end_steps_set_their_marks_and_close_their_packs()
    {
        bool wentOn = false;
        PackOffers.ShowFailed(InGamePress);
        // Chains a second pack to the closing of the first, so wentOn turns true only if both ways
        // of closing call the next step.
        ViewTiny_FailedChest.Instance.ActOut = () => PackOffers.ShowTyrant(InGamePress).actOut = () => wentOn = true;
        game.Escape();
        ViewTiny_TyrantGift.Instance.CloseIt();
        Assert.True(wentOn);

        PackOffers.ShowTyrant(InGamePress);
        ViewTiny_TyrantGift.EndMi();
        // EndMi closes the pack and marks the grand pack alone; the mark of the beginner's pack
        // must stay off.
        Assert.Equal((ProductKind.None, true, false), (OnOffer(), Player.m_GiftBuy_TyrantGift, Player.m_GiftBuy_FristGift));
        PackOffers.ShowLucky(InGamePress);
        // Called while the lucky pack is open: it closes that pack and sets the player's mark for
        // it, but not the view's own success mark.
        ViewTiny_TimeGift.End(out _);
        Assert.Equal((ProductKind.None, true, false), (OnOffer(), Player.m_bViruZizoGift, ViewTiny_ViruZizoGift.bBuySuccess));
    }

    [Fact]
    public void The_counters_of_videos_and_of_the_monthly_pack_outlast_a_kill()
    {
        User.SaveDateFreeCopperChest(3);
        User.SaveDateFreeFishing(4);
        User.SaveVideoAdCount(5);
        User.SaveUnionGift(0, 6);
        // Without an orderly quit only what the Save calls have already written can come back.
        game.Restart(quit: false);
        // The counters are read only after these calls, since they bring the stored values back
        // into the static fields.
        User.LoadDateFreeCopperChest();
        User.LoadDateFreeFishing();
        User.LoadVideoAdCount();
        User.LoadUnionGift();
        Assert.Equal((3, 4, 5, 0, 6), (User.DayFreeCopperChest, User.DayFreeFishing, User.VideoAdCount, User.UnionMonthGiftState, User.UnionMonthGiftCount));
    }

    [Fact]
    public void Every_way_out_of_the_wallet_choice_answers_once()
    {
        List<int> answers = [];
        var choice = SingleView<ViewTiny_ChoicePay>.Instance;
        foreach (var leave in (Action[])[() => game.Tap(choice.m_btnAlipay), () => game.Tap(choice.m_btnWeixinPay), game.Escape, choice.CloseIt])
        {
            // Shows the same instance each time with the same list as its listener, so an answer
            // given twice would appear as an extra entry.
            choice.ShowIt(answers.Add);
            game.Popup<ViewTiny_ChoicePay>();
            leave();
            game.Wait(0.5f);
        }
        // Four ways out give three entries: 1 and 2 for the two wallets, and a single 0 for Escape
        // and CloseIt together.
        Assert.Equal([1, 2, 0], answers);
    }
}
