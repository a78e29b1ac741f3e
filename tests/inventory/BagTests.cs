/// <summary>The bag and its shop in the real game, by pointer.</summary>
public class BagTests
{
    /// <summary>
    /// Looked up anew on each use, because a restart in the middle of a test replaces the view.
    /// </summary>
    static ViewTiny_Bag Bag => ViewTiny_Bag.Instance;

    static GeneralProp? Owned(string id) => User.FindItem(id);
    /// <summary>
    /// A row with an item reads as its prop id, any other as its m_shopPlace, so one list can be
    /// compared with "Rod_0001_01", "Nil" and "Extend" together.
    /// </summary>
    static string[] Rows => [.. Bag.CurrentList.Cells.Select(cell => cell.IsItem ? cell.m_data.m_strPropID : $"{cell.m_data.m_shopPlace}")];

    [Fact]
    public void A_bought_rod_is_equipped_from_its_reveal_and_survives_a_pulled_plug()
    {
        using var game = Session.Boot();
        // Level 3 is the least at which this rod can be bought.
        Player.m_nLevel = 3;
        game.OpenBag(BagViewItemType.Rod, BagViewType.Shop);
        float damage = EquipInfo.CurrSelfDamage;

        game.Tap(game.OpenRow("Rod_0003_01").m_btnBuyGold);
        game.Tap(game.Popup<ViewTiny_ShopBuyRodOption>().m_btnYes);
        game.Until(() => Bag.goItemCache != null && ViewTiny_Bag.VIEWTYPE == BagViewType.Bag);

        Assert.Equal(("Rod_0003_01", true), (Bag.goItemCache.m_data.m_strPropID, Bag.goItemCache.IsEquipped));
        Assert.True(EquipInfo.CurrSelfDamage > damage);
        // Restarts without an orderly quit, so the values below come from what the purchase itself
        // had saved.
        game.Restart(quit: false);
        var rod = User.GetProp(Player.m_EquipOnEquip.m_nRodUID)!;
        // For a rod m_nCount is the wear that is left, not a number of pieces: 40 for this new
        // one, which cost 1200 of the 10,000 gold at the start.
        Assert.Equal(("Rod_0003_01", 40, 10_000 - 1200), (rod.m_strPropID, rod.m_nCount, Player.m_nGold));
        Assert.Single(PropCommon.AnalysisExtraAttr(rod.m_strAttr));
    }

    [Fact]
    public void A_new_lure_is_offered_for_use_and_more_of_it_goes_onto_its_stack_even_in_a_full_bag()
    {
        using var game = Session.Boot();
        game.OpenBag(BagViewItemType.Lure, BagViewType.Shop);

        game.Tap(game.OpenRow("Bait_0002_01").m_btnBuyGold);
        game.Tap(game.Popup<ViewTiny_ShopBuy>().m_btnNormal);
        game.Until(() => Bag.goItemCache != null && !Bag.RowsAreMoving && ViewTiny_Bag.VIEWTYPE == BagViewType.Bag);
        // The slot holds the uid of the owned stack, not the prop id, so this shows that the very
        // stack just bought is in use.
        Assert.Equal(Owned("Bait_0002_01")!.m_nPropUID, Player.m_EquipOnEquip.m_nBaitUID);

        // Makes the bag exactly full. The purchases that follow must still pass, since they need
        // no new slot.
        Player.m_nBagSlot = Player.m_listProp.Count;
        game.Tap(Bag.m_BagItemDetailInfo.m_btnBuyMore);
        // Closing the dialog buys nothing. The label "x60" further down proves it: 30 from the
        // first purchase and 30 from the next one that is confirmed.
        game.TapAndSettle(game.Popup<ViewTiny_ShopBuy>().m_btnClose);
        game.Tap(Bag.m_BagItemDetailInfo.m_btnBuyMore);
        game.Tap(game.Popup<ViewTiny_ShopBuy>().m_btnBuyGold);
        game.Popup<ViewTiny_Bag>();
        Assert.Equal("x60", Bag.goItemCache.m_duration.Text);

        game.Tap(Bag.m_btnStore);
        game.Tap(game.OpenRow("Bait_0002_01").m_btnBuyGold);
        Assert.Equal(LocalizationFish.Get("_BuySuccess"), game.Notice());
        // Three purchases of 30 at 130 gold make 90 lures and 390 gold. The stack takes one slot
        // beside the four things owned at the start.
        Assert.Equal((90, 5, 10_000 - 3 * 130), (Owned("Bait_0002_01")!.m_nCount, Player.m_listProp.Count, Player.m_nGold));
    }

    [Fact]
    public void Too_poor_a_player_keeps_everything_and_is_shown_the_gold_shop_before_a_larger_bag()
    {
        using var game = Session.Boot();
        (Player.m_nGold, Player.m_nBagSlot) = (129, Player.m_listProp.Count);
        game.OpenBag(BagViewItemType.Lure, BagViewType.Shop);

        game.Tap(game.OpenRow("Bait_0002_01").m_btnBuyGold);
        game.Wait(0.5f);

        Assert.Contains(LocalizationFish.Get("_Gold_NotEnough"), Session.Toast);
        game.Popup<ViewTiny_BuyGod>();
        Assert.Equal((129, null), (Player.m_nGold, Owned("Bait_0002_01")));
    }

    [Fact]
    public void Below_its_level_a_thing_can_be_neither_bought_nor_used()
    {
        using var game = Session.Boot();
        // Put into the bag directly, as the shop would not sell it at this level; that leaves the
        // rule for using it to be checked.
        User.AddItem_Enhance(new GeneralProp { m_strPropID = "Rod_0005_01", m_nCount = 45 });
        game.OpenBag();

        var row = game.ScrollToRow("Rod_0005_01");
        game.Tap(row._btnEquip);
        // The button in the row carries the reason itself, with the level that is needed, and the
        // tap on it must change nothing.
        Assert.Equal((LocalizationFish.Get("_LvNotEnough", row.m_data.m_nLv), false), (row._btnEquip.Text.Text, row.IsEquipped));

        game.Until(() => !Bag.RowsAreMoving);
        game.Tap(Bag.m_btnStore);
        var detail = game.OpenRow("Rod_0003_01");
        Assert.False(detail.m_btnBuyGold.Node.Active || detail.m_btnBuyCash.Node.Active);
        Assert.EndsWith(LocalizationFish.Get("*B1_BuyLevel", 3), detail.m_viewInnerInfo.m_lblLevel.Text);

        game.Tap(Bag.m_btnMenus[(int)BagViewItemType.Lure]);
        // The rod above opens its detail area without price buttons, but this lure's row must not
        // open at all, which leaves goItemCache null.
        game.OpenRow("Bait_0006_01");
        Assert.True(Bag.goItemCache == null);
    }

    [Fact]
    public void A_full_bag_stops_a_purchase_and_offers_both_ways_on()
    {
        using var game = Session.Boot();
        // Rods do not stack, so each one takes a slot and the loop ends with the bag full.
        while (BagExtension.FreeSlots > 0)
            User.AddItem_Enhance(new GeneralProp { m_strPropID = "Rod_0002_01", m_nCount = 40 });
        game.OpenBag(BagViewItemType.Lure, BagViewType.Shop);

        game.Tap(game.OpenRow("Bait_0002_01").m_btnBuyGold);
        // The second button leads to the player's own things, where room can be made; nothing is
        // bought and the gold stays whole.
        game.Tap(game.Popup<ViewTiny_BagFull>().m_btnYes2);
        game.Popup<ViewTiny_Bag>();
        Assert.Equal((BagViewType.Bag, 10_000), (ViewTiny_Bag.VIEWTYPE, Player.m_nGold));

        game.Tap(Bag.m_btnStore);
        game.Tap(game.OpenRow("Bait_0002_01").m_btnBuyGold);
        // The first button gives five more slots. After the common popup the bag reads 15 of 20,
        // and the gold is untouched because the lure has not been bought yet.
        game.Tap(game.Popup<ViewTiny_BagFull>().m_btnYes1);
        game.Tap(game.Popup<ViewTiny_Common>().m_btnA);
        game.Popup<ViewTiny_Bag>();
        Assert.Equal(("15/20", 10_000), (Bag.m_lblSpace.Text, Player.m_nGold));

        // The lure's detail area is still open after the detour, so the purchase can be finished
        // from there without opening the row again.
        game.Tap(Bag.m_BagItemDetailInfo.m_btnBuyGold);
        Assert.NotNull(Owned("Bait_0002_01"));
    }

    [Fact]
    public void The_last_row_buys_more_slots_and_a_shortage_leaves_the_question_open()
    {
        using var game = Session.Boot();
        (Player.m_nBagSlot, Player.m_nGold) = (20, 8999);
        game.OpenBag();
        Assert.Equal(["Rod_0001_01", "Nil", "Nil", "Nil", "Extend"], Rows);

        game.Tap(Bag.CurrentList.Cells.Last());
        var question = game.Popup<ViewTiny_BuyBag>();
        game.Tap(question.m_btnJudge);
        game.Popup<ViewTiny_BuyGod>();
        game.Escape();
        // The gold shop lay over the question. Leaving it must bring back the same popup, not a
        // new one, and the slots must not have grown.
        Assert.Equal((20, question), (Player.m_nBagSlot, game.Popup<ViewTiny_BuyBag>()));

        // Exactly the price has to be enough: 9000 goes down to 0 and 20 slots become 25.
        Player.m_nGold = 9000;
        game.Tap(question.m_btnJudge);
        game.Popup<ViewTiny_Common>();
        Assert.Equal((25, 0, "4/25"), (Player.m_nBagSlot, Player.m_nGold, Bag.m_lblSpace.Text));
    }

    [Fact]
    public void A_broken_rod_is_repaired_and_then_equipped_from_its_row()
    {
        using var game = Session.Boot("rich");
        int gold = Player.m_nGold;
        game.OpenBag();
        var repair = game.OpenRow("Rod_0005_01").m_viewInnerInfo.m_btnRodRepair;

        game.Tap(repair);
        game.Tap(game.Popup<ViewTiny_ShopBuy>().m_btnBuyGold);
        game.Popup<ViewTiny_Bag>();
        // The rod had no wear left, so all 45 points are paid for at 15 gold each, 675 in all.
        Assert.Equal((45, gold - 45 * 15), (Owned("Rod_0005_01")!.m_nCount, Player.m_nGold));
        Assert.Equal(("45/45", false), (Bag.goItemCache.m_duration.Text, repair.isEnabled));

        game.Tap(Bag.goItemCache._btnEquip);
        Assert.Equal("Rod_0005_01", EquipInfo.m_strLastRodID);
        // Just one row may carry the label for equipped things, and it must be the open one; the
        // rod that was in hand before has to lose it.
        Assert.Same(Bag.goItemCache, Assert.Single(Bag.CurrentList.Cells, cell => cell._btnEquip.Text.Text == LocalizationFish.Get("_Shop_Equiped")));
        // What is in use cannot be sold, so its sell button is hidden.
        Assert.False(Bag.m_BagItemDetailInfo.m_btnSell.Node.Active);
    }

    [Fact]
    public void A_sale_returns_most_of_the_upgrades_and_takes_the_row_away()
    {
        using var game = Session.Boot("rich");
        int gold = Player.m_nGold;
        // Computed before the sale, from the rod's table entry and its two upgrades.
        int upgrades = PropCommon.UpgToCurrNeedMoney(PropCommon.GetPropRod("Rod_0006_01"), 2);
        game.OpenBag();

        game.Tap(game.OpenRow("Rod_0006_01").m_btnSell);
        game.Tap(game.Popup<ViewTiny_ShopBuy>().m_btnBuyGold);
        game.Popup<ViewTiny_Bag>();

        // The sale pays 1600 for the rod and four fifths of the upgrades, rounded up by the + 4:
        // upgrades worth 101 give 408 / 5 = 81, and those worth 100 give 404 / 5 = 80.
        Assert.Equal(gold + 1600 + (4 * upgrades + 4) / 5, Player.m_nGold);
        Assert.Null(Owned("Rod_0006_01"));
        Assert.DoesNotContain("Rod_0006_01", Rows);
    }

    [Fact]
    public void Selling_many_sells_just_the_ticked_rows_and_never_what_is_in_use()
    {
        using var game = Session.Boot("rich");
        var (gold, things) = (Player.m_nGold, Player.m_listProp.Count);
        // The lure's price stands for 30 pieces and is divided before it is multiplied, so each
        // piece is rounded down: a price of 100 would give 3 * 30 = 90. The stack sold here holds
        // 30.
        int worth = PropCommon.GetPropRod("Rod_0008_01").m_nGoldSell + PropCommon.GetPropLure("Bait_0006_01").m_nGoldSell / 30 * 30;
        game.OpenBag(BagViewItemType.All);

        game.Tap(Bag.m_btnKeyToSell);
        // The first Escape leaves only the selling mode and not the bag, so the mode can be
        // entered again.
        game.Escape();
        Assert.False(Bag.isKeyToSell);
        game.Wait(1);
        game.Tap(Bag.m_btnKeyToSell);
        // Rebuilding the rows during selling must not bring tick boxes to equipped things or to
        // rows without an owned item, whose uid is below 1.
        Bag.UpdateUI_Item();
        Assert.DoesNotContain(Bag.CurrentList.Cells, cell => cell.m_btnChoose.Active && (cell.IsEquipped || cell.m_data.m_nPropUID < 1));
        // Rod_0010_01 is tapped twice, so its tick is set and taken away again. Two things are
        // left to sell, which is why the count below drops by 2.
        foreach (string id in (string[])["Rod_0008_01", "Rod_0010_01", "Rod_0010_01", "Bait_0006_01"])
            game.Tap(game.ScrollToRow(id).m_btnChoose);
        game.Tap(Bag.m_btnSure);
        game.Tap(game.Popup<ViewTiny_ShopKeyToSell>().m_btnBuyGold);
        game.Popup<ViewTiny_Bag>();
        // The sale is checked after a restart, so it must have reached the saved data and not just
        // the view.
        game.Restart();

        Assert.Equal((gold + worth, things - 2), (Player.m_nGold, Player.m_listProp.Count));
        Assert.Equal((null, null), (Owned("Rod_0008_01"), Owned("Bait_0006_01")));
    }

    [Fact]
    public void With_nothing_to_sell_the_bag_says_so_and_back_leads_to_the_water_again_and_again()
    {
        using var game = Session.Boot();
        // The second visit shows that the first one left nothing behind that keeps the bag from
        // opening, and closes the notice by key instead of pointer.
        for (int visit = 0; visit < 2; visit++)
        {
            game.OpenBag(BagViewItemType.All);
            // The four things owned at the start come first and are skipped; what is left are the
            // rows without items.
            Assert.Equal(["Nil", "Nil", "NilMerge", "Extend"], Rows[4..]);
            game.Tap(Bag.m_btnKeyToSell);
            var notice = game.Popup<ViewTiny_CommonNull>();
            if (visit == 0)
                game.Tap(notice.m_btnAll);
            else
                game.Strike(Key.Enter);
            Assert.False(notice.Running || Bag.isKeyToSell);

            game.Tap(ViewInner_CommonTop.Instance.m_btnBack);
            // Back must lead to the water within two seconds, with the action widgets at rest and
            // not just on their way.
            game.Until(() => !Bag.Node.Active && Session.IsPlayable && ViewInner_InGameAction.Instance.IsAtRest, 2);
        }
    }

    [Fact]
    public void Rows_make_room_for_the_detail_area_and_a_drag_over_a_button_presses_nothing()
    {
        using var game = Session.Boot("rich");
        game.OpenBag();
        var cells = Bag.CurrentList.Cells.Take(7).ToArray();
        // Rounded heights in units of the interface, so that tiny differences from the layout do
        // not count. A negative shift means that a row has moved down.
        float[] Heights() => [.. cells.Select(cell => MathF.Round(UiRoot.ToUi(cell.Node.WorldPosition).Y))];
        float[] before = Heights();
        float[] Shifts() => [.. Heights().Zip(before, (now, then) => now - then)];

        game.OpenRow(cells[0].m_data.m_strPropID);
        // The detail area opens under the first row, which stays, and pushes the others down by
        // 400.
        Assert.Equal([0, -400, -400, -400, -400, -400, -400], Shifts());
        // Opening a row is what takes away its mark as new, both in the saved data and on the
        // cell.
        Assert.False(User.IsNewProp(cells[0].m_data.m_nPropUID) || cells[0].m_new.Active);
        game.OpenRow(cells[1].m_data.m_strPropID);
        // Opening the second row closes the first, so the second returns to its old height and
        // just the rows below it stay pushed down.
        Assert.Equal([0, 0, -400, -400, -400, -400, -400], Shifts());
        // A tap on the open row closes it again.
        game.OpenRow(cells[1].m_data.m_strPropID);
        game.OpenRow(cells[6].m_data.m_strPropID);
        // The detail area of this low row would not fit below it, so the list scrolls up by about
        // its height. A little play is allowed, because the scroll does not stop on an exact
        // number.
        Assert.InRange(Shifts()[6], 390, 410);
        game.OpenRow(cells[6].m_data.m_strPropID);
        // Closing the row has to undo the scroll as well.
        Assert.Equal(before, Heights());

        game.Press(cells[2]._btnEquip);
        // Moving 60 units between press and release makes it a drag, so the button is not clicked
        // and the rod in hand stays.
        game.Move(new(0, 60));
        game.Release();
        Assert.Equal("Rod_0011_01", EquipInfo.m_strLastRodID);
    }

    [Fact]
    public void A_rod_that_only_chests_hold_leads_to_the_chests_and_back_leads_to_the_water()
    {
        using var game = Session.Boot("rich");
        Player.m_nLevel = 30;
        game.OpenBag(BagViewItemType.Rod, BagViewType.Shop);
        // m_bLinkBox marks items that the shop shows but does not sell, as they come out of
        // chests.
        var fromChests = Bag.CurrentList.Cells.Select(cell => cell.m_data).Where(item => item.m_bLinkBox).ToList();
        Assert.All(fromChests, item => Assert.True(item.m_nLv >= 16));
        // The shop has no page for everything at once: asked for All it returns an empty list.
        Assert.Empty(ViewTiny_Bag.GetItemDataFromShop(BagViewItemType.All));

        // Takes a rod within the player's level, so that the missing price buttons are due to the
        // chest and not to the level.
        var detail = game.OpenRow(fromChests.First(item => item.m_nLv <= Player.m_nLevel).m_strPropID);
        Assert.False(detail.m_btnBuyGold.Node.Active || detail.m_btnBuyCash.Node.Active);
        game.Tap(detail.m_btnGoChest);
        game.Popup<ViewTiny_Chest>();
        game.Escape();

        // Back from the chests goes straight to the water and does not pass through the bag again.
        game.Until(() => OpenPopups.Top == null && Session.IsPlayable && ViewInner_InGameAction.Instance.IsAtRest, 3);
    }

    [Fact]
    public void Upgrade_and_refit_show_in_the_row_and_in_the_loadout()
    {
        using var game = Session.Boot("rich");
        game.OpenBag();
        // This is the owned prop itself, whose m_strAttr changes when the rod is refitted; that is
        // why it can be compared at the end.
        var rod = Owned("Rod_0011_01")!;
        var detail = game.OpenRow(rod.m_strPropID);
        float damage = EquipInfo.CurrSelfDamage;

        game.Tap(detail.m_btnUpgrade);
        game.Tap(game.Popup<ViewTiny_Upgrade>().m_btnHigh.m_btn);
        // Lets the smith's show run out before Escape, so that the result is in the row when the
        // bag is back.
        game.Wait(5);
        game.Escape();
        game.Popup<ViewTiny_Bag>();
        Assert.StartsWith("+4 ", Bag.goItemCache.m_name.Text);
        // The upgraded rod is the one in hand, so the higher damage must show at once, without
        // equipping it again.
        Assert.True(EquipInfo.CurrSelfDamage > damage);

        string firstTrait = detail.m_lblRodOptionArr[0].Text;
        game.Tap(detail.m_btnPropBap);
        game.Tap(game.Popup<ViewTiny_Baptize>().m_btnBiptize.m_btn);
        game.Wait(8);
        game.Escape();
        game.Popup<ViewTiny_Bag>();
        Assert.NotEqual(firstTrait, detail.m_lblRodOptionArr[0].Text);
        // The detail area reads the traits from its own item data, which must agree with the prop
        // after the refit.
        Assert.Equal(rod.m_strAttr, detail.m_data.m_strPropAttr);
    }

    [Fact]
    public void Every_blow_at_the_smith_counts_after_a_quest_has_rebuilt_the_rows()
    {
        using var game = Session.Boot("rich");
        game.OpenBag();
        var rod = Owned("Rod_0011_01")!;
        int level = rod.m_nUpgrade;
        game.Tap(game.OpenRow(rod.m_strPropID).m_btnUpgrade);
        var smith = game.Popup<ViewTiny_Upgrade>();

        // Rebuilds the rows under the open smith. The blows must then still reach the owned rod,
        // although the list has been filled anew.
        Bag.RefreshViewChange();
        for (int blow = 0; blow < 2; blow++)
        {
            game.Tap(smith.m_btnHigh.m_btn);
            game.Wait(5);
        }

        Assert.Equal(level + 2, rod.m_nUpgrade);
        // As a video does that ends while the smith closes.
        smith.OnTinyEscape();
        // Clicks in code because no pointer could reach the button once the smith closes. The blow
        // must still count, in the prop and in the row that shows it.
        smith.m_btnHigh.m_btn.CallClick();
        game.Popup<ViewTiny_Bag>();
        // Two blows by pointer and one during the closing make three. Assert.Single also makes
        // sure that the rod has exactly one row.
        Assert.Equal((level + 3, level + 3), (rod.m_nUpgrade, Assert.Single(Bag.CurrentList.Cells, row => row.m_data.m_nPropUID == rod.m_nPropUID).m_data.m_nUpg));
    }

    [Fact]
    public void The_advice_after_a_lost_fish_opens_a_line_and_back_returns_to_the_loss()
    {
        using var game = Session.Boot("rich", place: MapInfo.Place1_1);
        game.Lose("Fish_01_01_11");

        game.Tap(Endings.Loss.btn_line);
        game.Until(() => UISceneManager.IsBagOrStore && Bag.goItemCache != null, 3);
        // The advice names no item but a kind, so the row that opens is checked by its type.
        Assert.Equal(BagViewItemType.Line, Bag.goItemCache.m_data.m_viewItemType);
        game.Escape();
        game.Wait(1);

        // Back ends at the screen of the lost fish and not at the water, because the bag was
        // opened from there.
        Assert.True(!Bag.Node.Active && Endings.Loss.m_tmParentFish.Node.ActiveInTree);
        game.Tap(Endings.Loss.m_btnQuit);
        game.Until(() => ViewInner_InGameAction.Instance.IsAtRest, 5);
    }

    [Theory]
    [InlineData("Line_0005_01", BagViewType.Shop, BagViewItemType.Line)]
    [InlineData("Drink_1001_01", BagViewType.Bag, BagViewItemType.All)]
    public void Opened_on_an_item_it_shows_that_row_and_its_whole_detail_area(string id, BagViewType tab, BagViewItemType filter)
    {
        using var game = Session.Boot("rich");
        // The shop is asked with the filter Rod although the item is a line, and has to change to
        // Line by itself. The bag keeps the filter All that it was given.
        if (tab == BagViewType.Shop)
            Bag.ShowGotoInShop(id, BagViewItemType.Rod, 0);
        else
            Bag.ShowGotoInMy(Owned(id)!.m_nPropUID, filter);
        game.Wait(2);

        Assert.Equal((id, tab, filter), (Bag.goItemCache.m_data.m_strPropID, ViewTiny_Bag.VIEWTYPE, ViewTiny_Bag.ITEMTYPE));
        // A row that stands lower would leave part of its detail area outside the window.
        Assert.InRange(UiRoot.ToUi(Bag.goItemCache.Node.WorldPosition).Y, 39, 246);
        Assert.False(ViewMask.IsLock);
    }

    [Fact]
    public void At_every_level_the_shop_shows_the_longest_line_that_one_can_buy()
    {
        using var game = Session.Boot();
        game.OpenBag(BagViewItemType.Rod, BagViewType.Shop);
        foreach (var row in GameData.ListLevel)
        {
            // The level is raised while the bag is open, and the tap on the filter makes the list
            // choose its position anew.
            game.SetLevel(row.m_iLevel);
            game.Tap(Bag.m_btnMenus[(int)BagViewItemType.Line]);
            game.Wait(1.1f);
            var longest = Bag.CurrentList.Cells.Where(cell => cell.m_data.m_nLv <= row.m_iLevel).MaxBy(cell => PropCommon.GetPropLine(cell.m_data.m_strPropID).m_fLen)!;
            var window = Bag.CurrentList.m_scrollView.Panel;
            // Both heights are taken in the same units, and the centre of the clip area is added
            // to the window's own position. In a window 800 high, a row 390 off the middle still
            // passes and one 410 off does not.
            float offCentre = UiRoot.ToUi(longest.Node.WorldPosition).Y - UiRoot.ToUi(window.Node.WorldPosition).Y - window.ClipArea.Centre.Y;
            Assert.True(MathF.Abs(offCentre) < window.ClipArea.Size.Y / 2, $"level {row.m_iLevel}: {longest.m_data.m_strPropID} is {offCentre} off the middle");
        }
    }

    /// <summary>The second asks for an upgrade of the rod, which the player has sold.</summary>
    [Theory]
    [InlineData("Q01004")]
    [InlineData("Q01007")]
    public void Badges_lead_from_tab_to_filter_to_row_to_the_button_that_a_quest_asks_for(string quest)
    {
        using var game = Session.Boot("rich");
        // The quest begins before the bag opens, so that its badges are there from the first look.
        Session.BeginQuest(quest);
        game.ReturnToSpot();
        game.OpenBag(BagViewItemType.Lure);
        // The badge sits on the other tab first. After each tap it moves one step nearer, and it
        // must be the only one that shows.
        Assert.Equal([Bag.m_btnStore], Marked());

        game.Tap(Bag.m_btnStore);
        Assert.Equal([Bag.m_btnMenus[(int)BagViewItemType.Rod]], Marked());

        game.TapAndSettle(Bag.m_btnMenus[(int)BagViewItemType.Rod]);
        Assert.Equal([game.ScrollToRow("Rod_0002_01").m_starBg], Marked());

        Assert.Equal([game.OpenRow("Rod_0002_01").m_btnBuyGold], Marked());

        // Gathers the places where a badge can sit, in a fixed order, and keeps those whose mark
        // is visible. Each call looks afresh, so the result belongs to the moment of the
        // comparison.
        IEnumerable<Component> Marked() => ((Component[])[Bag.m_btnBag, Bag.m_btnStore, .. Bag.m_btnMenus, .. Bag.CurrentList.Cells.Select(cell => cell.m_starBg),
            Bag.m_BagItemDetailInfo.m_btnBuyGold]).Where(place => place.Node.Find(VemuUtil.QuestMark) is var mark && mark != null && mark.ActiveInTree);
    }

    [Fact]
    public void A_price_in_jewels_is_paid_in_jewels()
    {
        using var game = Session.Boot("rich");
        var (gold, jewels, count) = (Player.m_nGold, Player.m_nJewel, Owned("Bait_0006_01")!.m_nCount);
        game.OpenBag(BagViewItemType.Lure);
        var detail = game.OpenRow("Bait_0006_01");
        var item = detail.m_data;
        // Gives the lure a price in jewels beside the one in gold, by changing the item data that
        // the open detail area uses.
        item.m_nJewelPrice = 3;

        // For either, then for jewels only.
        foreach (int goldPrice in (int[])[item.m_nGoldPrice, 0])
        {
            item.m_nGoldPrice = goldPrice;
            game.Tap(detail.m_btnBuyMore);
            var dialog = game.Popup<ViewTiny_ShopBuy>();
            // With a gold price of 0 the gold button has to go, and the jewel button is the one
            // way left.
            Assert.Equal(goldPrice > 0, dialog.m_btnBuyGold.Node.ActiveInTree);
            game.TapAndSettle(dialog.m_btnBuyCash);
        }
        // The third purchase is asked for without the dialog and must be paid in the same way.
        ViewTiny_Bag.Ask(BagDetailEvent.BuyCash, item);
        game.Wait(1);

        // Three purchases at 3 jewels each make 9. The gold must not move, even in the round that
        // had a gold price.
        Assert.Equal((gold, jewels - 9, count + 3 * item.m_nBuyAmount), (Player.m_nGold, Player.m_nJewel, Owned("Bait_0006_01")!.m_nCount));
    }

    [Theory]
    [InlineData(BagDetailEvent.EquipIt, "Rod_0015_01")]
    [InlineData(BagDetailEvent.UpgradeIt, "Bait_0006_01")]
    [InlineData(BagDetailEvent.Baptize, "Bait_0006_01")]
    [InlineData(BagDetailEvent.ResetRodOption, "Rod_0010_01")]
    public void What_does_not_fit_an_item_is_not_done(BagDetailEvent wish, string id)
    {
        using var game = Session.Boot("rich");
        User.AddItem_Enhance(new GeneralProp { m_strPropID = "Rod_0015_01", m_nCount = 50 });
        Player.m_nLevel = 9;
        long inHand = Player.m_EquipOnEquip.m_nRodUID;
        string traits = Owned(id)!.m_strAttr;
        game.OpenBag();

        // Sent straight to the view without a button, so it is the handling of the wish that has
        // to refuse.
        ViewTiny_Bag.Ask(wish, StoreBaseItem.Owned(Owned(id)!));
        game.Wait(1);

        // The bag still on top means that no dialog opened for the wish, and the rod in hand and
        // the traits are as before.
        Assert.Equal((Bag, inHand, traits), (OpenPopups.Top, Player.m_EquipOnEquip.m_nRodUID, Owned(id)!.m_strAttr));
    }

    [Fact]
    public void A_thing_that_is_gone_is_not_repaired()
    {
        using var game = Session.Boot("rich");
        int gold = Player.m_nGold;
        game.OpenBag();
        game.Tap(game.OpenRow("Rod_0005_01").m_viewInnerInfo.m_btnRodRepair);
        var dialog = game.Popup<ViewTiny_ShopBuy>();
        // The rod disappears while its repair dialog is open, so the confirmation finds nothing to
        // repair and must take no gold.
        User.DeleteItem(Owned("Rod_0005_01")!.m_nPropUID);

        game.Tap(dialog.m_btnBuyGold);

        Assert.Equal(LocalizationFish.Get("_BuyFail"), game.Notice());
        Assert.Equal(gold, Player.m_nGold);
    }

    [Fact]
    public void Opened_for_more_slots_it_asks_once_and_a_closed_row_stays_closed()
    {
        using var game = Session.Boot("rich");
        Bag.ShowGotoInMy(ViewTiny_Bag.Slot_BuyExtension, BagViewItemType.All);
        game.Wait(1);
        // Asks for the slots a second time while the question is already open. One Escape then has
        // to lead back to the bag, which shows that no second question lay beneath.
        Bag.OnBuySlot();
        game.Popup<ViewTiny_BuyBag>();
        game.Escape();
        game.Popup<ViewTiny_Bag>();

        // Slot_Nil names no item, so the shop opens on the filter alone.
        Bag.ShowGotoInShop(ViewTiny_Bag.Slot_Nil, BagViewItemType.Line);
        game.Wait(1);
        game.OpenRow("Line_0005_01");
        ViewTiny_Bag.Ask(BagDetailEvent.Close, Bag.goItemCache.m_data);
        Assert.Equal((BagViewType.Shop, BagViewItemType.Line, true), (ViewTiny_Bag.VIEWTYPE, ViewTiny_Bag.ITEMTYPE, Bag.goItemCache == null));
    }
}
