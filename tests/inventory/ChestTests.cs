/// <summary>The treasure pier in the running game, by pointer.</summary>
public sealed class ChestTests : IDisposable
{
    /// <summary>
    /// xUnit creates the class anew for each case, so each one gets its own game. The field is set
    /// before the constructor's body runs, which is why Player can be changed there.
    /// </summary>
    readonly Session game = Session.Boot("rich");

    /// <summary>
    /// Enough slots for all draws of a case; the tests about a full bag set a smaller number
    /// themselves.
    /// </summary>
    public ChestTests() => Player.m_nBagSlot = 100;

    /// <summary>
    /// The three kinds of key are added up. The "rich" game starts with 1260 jewels and 3 keys, the
    /// numbers that the tests below count from.
    /// </summary>
    static (int Gold, int Jewels, int Keys) Purse => (Player.m_nGold, Player.m_nJewel, Player.m_iBoxKey_King + Player.m_iBoxKey_Silver + Player.m_iBoxKey_Copper);
    /// <summary>
    /// Id, count and traits of each thing in one text, so that two states of the bag can be
    /// compared at once and a change in any of them shows.
    /// </summary>
    static string Bag => string.Join(' ', Player.m_listProp.Select(item => $"{item.m_strPropID}:{item.m_nCount}:{item.m_strAttr}"));

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Without keys a draw has to be paid for with gold or jewels, or is refused.
    /// </summary>
    static void TakeKeys() => Player.m_iBoxKey_King = Player.m_iBoxKey_Silver = Player.m_iBoxKey_Copper = 0;

    [Theory]
    [InlineData(ChestType.King, true, 0, 0)]
    [InlineData(ChestType.Silver, true, 0, 0)]
    [InlineData(ChestType.Copper, true, 0, 0)]
    [InlineData(ChestType.King, false, 0, 60)]
    [InlineData(ChestType.Silver, false, 4_500, 0)]
    public void One_draw_is_on_disk_with_its_price_when_it_is_shown(ChestType chest, bool byKey, int gold, int jewels)
    {
        if (!byKey)
            TakeKeys();
        var (before, bag) = (Purse, Bag);
        game.Tap(game.OpenChests(chest).m_btnBuy1.m_btn);
        var prize = game.Popup<PrizePopup>();

        // A key replaces the price entirely: with one, the purse loses a key and no money, and
        // without it just the money.
        Assert.Equal((before.Gold - gold, before.Jewels - jewels, before.Keys - (byKey ? 1 : 0)), Purse);
        Assert.Contains(Player.m_listProp, item => LocalizationFish.Get(item.m_strPropID) == prize.m_lblItemName.Text);
        Assert.NotEqual(bag, Bag);
        // A draw by key does not use up an open, so 40 stay; a paid one leaves 39. The copper
        // chest has no opens to count and gives 0.
        Assert.Equal(chest == ChestType.Copper ? 0 : byKey ? 40 : 39, ViewTiny_Chest.ChestOpenNum(chest));
        var after = (Purse, Bag);
        // Restarts without quitting, so price and prize must have been saved together by the time
        // the prize was shown.
        game.Restart(quit: false);
        Assert.Equal(after, (Purse, Bag));
    }

    [Fact]
    public void Once_more_takes_the_shown_price_and_no_other_way_out_draws()
    {
        TakeKeys();
        var pier = game.OpenChests();
        game.Tap(pier.m_btnBuy1.m_btn);
        var prize = game.Popup<PrizePopup>();
        Assert.Equal("60", prize.m_Price.Text);
        // The second draw costs the same 60, and keeping its prize costs nothing: 1260 - 2 * 60 =
        // 1140.
        game.Tap(prize.m_btnAgain);
        game.Tap(game.Popup<PrizePopup>().m_btnKeep);
        game.Wait(1);
        Assert.Equal(1140, Player.m_nJewel);

        game.Tap(pier.m_btnBuy1.m_btn);
        game.Popup<PrizePopup>();
        // Escape closes the prize like the button that keeps it. Just the draw before it is paid,
        // so 1080 are left.
        game.Escape();
        game.Popup<ViewTiny_Chest>();
        Assert.Equal(1080, Player.m_nJewel);

        game.Tap(ViewInner_CommonTop.Instance.m_btnBack);
        game.Until(() => OpenPopups.Top == null && Session.IsPlayable);
        Assert.Equal(ChestType.Silver, game.OpenChests(ChestType.Silver).m_CurrChestType);
    }

    [Theory]
    [InlineData(ChestType.King, 540, 432)]
    [InlineData(ChestType.Silver, 40_500, 40_500)]
    public void Ten_draws_and_ten_more_count_as_two_opens_and_leave_the_keys(ChestType chest, int first, int second)
    {
        string currency = ChestKind.Of(chest).Currency;
        int before = PriceLabel.Held(currency);
        game.Tap(game.OpenChests(chest).m_btnBuy10.m_btn);
        var list = game.WatchTenDraws();
        Assert.Equal(before - first, PriceLabel.Held(currency));
        Assert.All(list.m_cells, cell => Assert.True(cell.Node.Active && cell.m_sprIcon.HasPicture));

        // Picks a cell with a number, whose detail popup must then give the same amount.
        var stack = list.m_cells.First(cell => cell.m_lblText.Text != "");
        game.Tap(stack);
        Assert.Equal(stack.m_lblText.Text, "x" + game.Popup<ViewTiny_ItemShow>().m_data.m_nHaveAmount);
        game.Escape();
        game.Tap(list.m_btnKingTen.m_btn);
        game.Tap(game.WatchTenDraws().m_btnJudge);
        game.Popup<ViewTiny_Chest>();
        // Ten draws count as one open, so two rounds leave 38 of 40. The three keys are untouched,
        // since keys pay for single draws only.
        Assert.Equal((before - first - second, 3, 38), (PriceLabel.Held(currency), Purse.Keys, ViewTiny_Chest.ChestOpenNum(chest)));
    }

    [Theory]
    [InlineData(ChestType.Copper, 2)]
    [InlineData(ChestType.Silver, 2)]
    [InlineData(ChestType.King, 2)]
    [InlineData(ChestType.King, 0)]
    public void The_last_key_and_the_last_open_offer_no_further_draw(ChestType chest, int keys)
    {
        Player.m_iBoxKey_Copper = Player.m_iBoxKey_Silver = Player.m_iBoxKey_King = keys;
        // At this level none is left at 41, so 43 means two more opens. Without keys the two paid
        // draws use them up; in the other cases it is the two keys that run out.
        Player.m_iKingChestNum = 43;
        game.Tap(game.OpenChests(chest).m_btnBuy1.m_btn);
        var first = game.Popup<PrizePopup>();
        game.Tap(first.m_btnAgain);
        // Waits until the old prize is gone, as the next line could otherwise find that one
        // instead of the new.
        game.Until(() => first == null);
        Assert.False(game.Popup<PrizePopup>().m_btnAgain.Node.Active);
    }

    [Fact]
    public void Paid_jewels_that_arrive_while_the_chest_opens_do_not_hide_the_prize()
    {
        game.Tap(game.OpenChests().m_btnBuy1.m_btn);
        // Shown while the chest is still opening, so it is on top first. The prize must then come
        // up over it, and closing the prize uncovers it again.
        SingleView<ViewTiny_CDKShow>.New.Show([new() { id = Recipes.JewelId, total = 60 }]);
        game.Until(() => OpenPopups.Top is ViewTiny_CDKShow);
        game.Popup<PrizePopup>();
        game.Escape();
        game.Popup<ViewTiny_CDKShow>();
    }

    [Fact]
    public void A_rod_from_the_chest_offers_the_next_draw()
    {
        // Leaves just rods and reels in the box, so that each draw is shown by the reveal for
        // tackle and not by the common prize popup.
        GameData.GetBoxData_King(Player.m_nLevel).m_listItem.RemoveAll(entry => !UserInfo.IsRodOrReel(entry.m_strItemID));
        Player.m_iBoxKey_King = 2;
        game.Tap(game.OpenChests().m_btnBuy1.m_btn);
        var first = game.Popup<ViewTiny_ShopBuyRodOption>();
        game.Tap(first.m_btnAgain);
        game.Until(() => first == null);
        game.Tap(game.Popup<ViewTiny_ShopBuyRodOption>().m_btnKeep);
        game.Popup<ViewTiny_Chest>();
        // Both draws are paid with the two royal keys. One silver and one copper key remain, and
        // the jewels are untouched.
        Assert.Equal((2, 1260), (Purse.Keys, Player.m_nJewel));
    }

    [Theory]
    [InlineData(ChestType.King, "_Jewel_NotEnough", 432)]
    [InlineData(ChestType.Silver, "_Gold_NotEnough", 0)]
    public void Ten_more_without_means_leaves_the_results_standing(ChestType chest, string told, int missing)
    {
        game.Tap(game.OpenChests(chest).m_btnBuy10.m_btn);
        var list = game.WatchTenDraws();
        // Emptied after the first ten have been paid, so that it is the second round that fails.
        Player.m_nGold = Player.m_nJewel = 0;
        game.Tap(list.m_btnKingTen.m_btn);
        game.Wait(0.5f);
        // The message names what is missing, here the whole reduced price of 432 as nothing is
        // left. It is looked for among all labels, since it does not belong to the list.
        Assert.Contains(LocalizationFish.Get(told, missing), UI_Root.IViewTiny.AllBelow<Label>().Select(label => label.Text));
        Assert.True(list.Running);
        // Money that arrives while the results stand must reach the price label, which turns white
        // again. 432 jewels are exactly enough.
        MsgManager.Instance.AddGold("", 90_000);
        MsgManager.Instance.AddJewel("", 432);
        Assert.Equal(Colour.White, list.m_btnKingTen.m_lblPrice.Colour);
    }

    [Fact]
    public void The_best_voucher_lowers_one_ten_draw_and_only_it_is_used_up()
    {
        // The better voucher is there twice, so it can be seen that one use takes a single piece
        // and not the whole kind.
        foreach (string id in (string[])["Coupon_box_0001", "Coupon_box_0002", "Coupon_box_0002"])
            User._NewCouponData(id, VemuUtil.DateToStr(Clock.Now.AddDays(1)), CouponType.Coupon_Chest, "10");
        var pier = game.OpenChests();
        Assert.Equal("390", pier.m_btnBuy10.m_lblPrice.Text);
        game.Tap(pier.m_btnBuy10.m_btn);
        game.WatchTenDraws();
        Assert.Equal(1260 - 390, Player.m_nJewel);
        // One of each is left: the weaker voucher was not touched and one of the two better ones
        // is used up.
        Assert.Equal(["Coupon_box_0001", "Coupon_box_0002"],
            Player.m_listCouponData.Where(held => held.m_iCouponNum > 0).Select(held => held.m_strCouponID).Order());
    }

    [Fact]
    public void A_voucher_that_runs_out_at_the_pier_is_not_paid_for_unseen()
    {
        // Valid for eight seconds, so it still counts when the pier opens and has run out after
        // the wait.
        User._NewCouponData("Coupon_box_0002", VemuUtil.DateToStr(Clock.Now.AddSeconds(8)), CouponType.Coupon_Chest, "10");
        var ten = game.OpenChests().m_btnBuy10;
        Assert.Equal("390", ten.m_lblPrice.Text);
        game.Wait(8);
        // The label still promised 390. This tap must correct it to 540 and draw nothing; only the
        // next one, made with the new price in view, pays.
        game.TapAndSettle(ten.m_btn);
        Assert.Equal(("540", 1260), (ten.m_lblPrice.Text, Player.m_nJewel));
        game.Tap(ten.m_btn);
        game.WatchTenDraws();
        Assert.Equal(720, Player.m_nJewel);
    }

    [Theory]
    [InlineData(ChestType.King, false, 81, "_Jewel_NotEnough", 55)]
    [InlineData(ChestType.King, true, 81, "_Jewel_NotEnough", 535)]
    [InlineData(ChestType.Silver, false, 81, "_Gold_NotEnough", 0)]
    [InlineData(ChestType.Silver, true, 81, "_Gold_NotEnough", 0)]
    [InlineData(ChestType.Copper, false, 81, "_Common_KeyNotEnough", 0)]
    [InlineData(ChestType.Copper, false, 81, "_Common_KeyNotEnough", 0, true)]
    [InlineData(ChestType.King, true, 81, "_Jewel_NotEnough", 535, true)]
    [InlineData(ChestType.King, false, 41, "宝箱购买次数耗尽!", 0)]
    [InlineData(ChestType.Silver, true, 41, "宝箱购买次数耗尽!", 0)]
    public void A_refusal_says_why_and_changes_nothing(ChestType chest, bool ten, int counter, string told, int missing, bool fullBag = false)
    {
        TakeKeys();
        // With 5 jewels left the message names the rest: 60 - 5 = 55 for one draw and 540 - 5 =
        // 535 for ten.
        Player.m_nGold = Player.m_nJewel = 5;
        // A full bag comes on top of the empty purse in two cases, and the lack of means must be
        // told first.
        Player.m_nBagSlot = fullBag ? Player.m_listProp.Count : 100;
        // At this level 81 leaves 40 opens, so the means decide, while 41 leaves none and the
        // opens are named before the money.
        Player.m_iKingChestNum = Player.m_iSilverChestNum = counter;
        // Marks the first ten silver draws as done, because those are sold even when no open is
        // left.
        UserInfo.PlayData.m_nSliverBoxTenSuc = 1;
        var before = (Purse, Bag);
        var pier = game.OpenChests(chest);
        var button = (ten ? pier.m_btnBuy10 : pier.m_btnBuy1).m_btn;
        game.Tap(button);
        game.Wait(0.7f);

        Assert.Contains(LocalizationFish.Get(told, missing), UI_Root.IViewTiny.AllBelow<Label>().Select(label => label.Text));
        Assert.Equal(before, (Purse, Bag));
        // After a refusal the button must work again and no input lock may stay behind.
        Assert.True(button.isEnabled);
        Assert.False(ViewMask.IsLock);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void A_full_bag_stops_the_draw_and_leads_to_the_bag_and_back_to_the_water(int freeSlots)
    {
        Player.m_nBagSlot = Player.m_listProp.Count + freeSlots;
        game.Tap(game.OpenChests().m_btnBuy10.m_btn);
        // With a single free slot the first ten still go through, and the prompt comes at the next
        // ten. With none it comes at once.
        if (freeSlots > 0)
            game.Tap(game.WatchTenDraws().m_btnKingTen.m_btn);
        var prompt = game.Popup<ViewTiny_BagFull>();
        Assert.Equal(1260 - 540 * freeSlots, Player.m_nJewel);

        game.Tap(prompt.m_btnYes2);
        game.Popup<ViewTiny_Bag>();
        // Waits until the top bar belongs to the bag, so that the Escape below is meant for the
        // bag and not for the pier.
        game.Until(() => ViewInner_CommonTop.Instance.m_eCurrUI == CurrUIView.Bag);
        game.Escape();
        game.Until(() => OpenPopups.Top == null && Session.IsPlayable);
        // Room in the bag again, so that nothing but a leftover of the detour could keep the
        // player from hooking a fish.
        Player.m_nBagSlot = 100;
        game.Wait(2);
        game.Hook();
    }

    [Fact]
    public void Escape_at_every_step_of_ten_draws_skips_no_cell_and_leaves_no_lock()
    {
        Player.m_fPointCount1 = 1000;
        var pier = game.OpenChests();
        game.Tap(pier.m_btnBuy10.m_btn);
        int cellsSeen = 0;
        // The condition does work on each check: it counts the visible cells and then strikes
        // Escape, until the pier itself has closed.
        game.Until(() =>
        {
            // Counted before the key is struck, as the strike may close the list. The last count
            // stays, so it is 10 only if the list did not close before all cells were there.
            if (OpenPopups.Top is ViewTiny_ItemList10 list)
                cellsSeen = list.m_cells.Count(cell => cell.Node.Active);
            game.Strike(Key.Escape);
            return !pier.Node.Active;
        });
        Assert.Equal(10, cellsSeen);
        game.Until(() => Session.IsPlayable, seconds: 2);
        Assert.True(game.OpenChests().m_btnBuy10.m_btn.isEnabled);
    }

    [Fact]
    public void Options_appear_one_by_one_and_a_reveal_that_is_torn_down_leaves_no_lock()
    {
        List<bool> answers = [];
        // Each reveal gets three options and reports its answer into the list, so a second or an
        // early answer would be seen.
        ViewTiny_ShopBuyRodOption Present() =>
            ViewTiny_ShopBuyRodOption.Present("Rod_0006_01", "D_O0/X_O0/G_O0/", ViewTiny_ShopBuyRodOption.ViewType.Shop, answers.Add);
        var reveal = Present();
        // Stops while the second option fades in: the first must be fully there and the third not
        // begun.
        game.Until(() => reveal.m_lblRodOptionArr[1].Alpha is > 0 and < 1);
        Assert.Equal((1, 0), (reveal.m_lblRodOptionArr[0].Alpha, reveal.m_lblRodOptionArr[2].Alpha));
        // A key during the fade must not count as an answer. The Escape after it closes the reveal
        // and answers false, once.
        game.Strike(Key.Escape);
        Assert.Empty(answers);
        game.Escape();
        Assert.Equal([false], answers);

        reveal = Present();
        game.Wait(0.5f);
        Assert.True(ViewMask.IsLock);
        // Torn down in the middle of the show, while input is locked; the lock has to go with the
        // view, within two steps.
        reveal.Suicide();
        game.Step(2);
        Assert.False(ViewMask.IsLock);
    }

    [Theory]
    [InlineData("Rod_0011_01", "")]
    [InlineData("Rod_0023_01", StoreInfo.strDiffPlus + "+")]
    [InlineData("Rod_0002_01", StoreInfo.strDiffMinus + "-")]
    public void The_reveal_compares_with_the_rod_in_hand(string id, string sign)
    {
        // Upgrades and traits are taken off the rod in hand, so that bare rods are compared. The
        // same model then gives no difference and an empty sign.
        var inHand = User.GetProp(Player.m_EquipOnEquip.m_nRodUID)!;
        (inHand.m_nUpgrade, inHand.m_strAttr) = (0, "");
        var reveal = ViewTiny_ShopBuyRodOption.Present(id, "", ViewTiny_ShopBuyRodOption.ViewType.Baptize, null);
        game.Step(2);
        // Cuts digits and commas off the end, so that only colour mark and sign are compared and
        // not the amount.
        Assert.Equal(sign, reveal.m_lblCompare.Text.TrimEnd([.. "0123456789,"]));
        Assert.Equal(LocalizationFish.Get("_Shop_Baptize"), reveal.m_btnYes.Text.Text);
    }

    [Fact]
    public void The_award_list_is_the_chosen_chests_and_its_previews_hide_options_and_draw_nothing()
    {
        var before = (Purse, Bag);
        var pier = game.OpenChests();
        game.Tap(pier.showAwardList);
        var list = game.Popup<ViewTiny_ChestAwardList>();
        // One row for each entry of the box for this level, so an entry that is missing or doubled
        // would show.
        Assert.Equal(GameData.GetBoxData_King(18).m_listItem.Count, list.grid.Node.AllBelow<ViewItem_Award>().Count);
        game.Tap(list.grid.Node[0]);
        var show = game.Popup<ViewTiny_ItemShow>();
        // A preview shows four lines in place of the options, which are not drawn until the chest
        // is opened.
        Assert.Equal(4, show.m_viewItemInfo.m_lblArr.Count(line => line.Text.Contains(LocalizationFish.Get("_Bag_MysticalAttr"))));
        game.Tap(show.m_btnSure);
        game.Tap(list.btnSure);
        game.Popup<ViewTiny_Chest>();

        // While the panel turns, it would describe the chest that is left.
        game.Tap(pier.m_goArrBoxBtn[(int)ChestType.Copper]);
        game.Wait(0.2f);
        // Taps the place and not the control, since the list must not open there while the panel
        // turns. The pier staying on top shows it.
        game.Tap(Session.MiddleOf(pier.showAwardList.Node));
        game.Wait(1);
        Assert.Equal(pier, OpenPopups.Top);
        game.Tap(pier.showAwardList);
        Assert.Equal(GameData.GetBoxData_Copper(18).m_listItem.Count, game.Popup<ViewTiny_ChestAwardList>().grid.Node.AllBelow<ViewItem_Award>().Count);
        Assert.Equal(before, (Purse, Bag));
    }

    [Fact]
    public void Buying_from_the_pedlar_above_the_pier_draws_no_chest()
    {
        game.OpenChests();
        var pedlar = game.OpenShop<JewelValue, ViewTiny_LimitShop>();
        // Takes goods that are neither rod nor reel, so that the plain item popup opens.
        game.Tap(pedlar.Node.AllBelow<LimitShopItem>().First(goods => !UserInfo.IsRodOrReel(goods.ItemData.m_strItemIdx)).m_btnMore);
        var show = game.Popup<ViewTiny_ItemShow>();
        Assert.False(show.m_tMainBG.Active);
        game.Tap(show.m_btnBuy);
        game.Wait(2);
        // All three keys are still there, so the purchase did not press a chest's button behind
        // the shop.
        Assert.Equal(3, Purse.Keys);
    }

    [Fact]
    public void The_hand_leads_to_the_copper_chest_until_it_has_been_opened()
    {
        Player.m_iBoxKey_Copper = 2;
        var pier = game.OpenChests();
        var guide = VeMu_LeadTutorial.Instance;
        // The pier opens on another chest, so the hand first points at the copper one. Once that
        // is chosen it moves to the button for one draw.
        Assert.Equal(pier.m_goArrBoxBtn[(int)ChestType.Copper].Node, guide.VeMu_BlueHand.Parent);
        game.Escape();
        game.Wait(1);
        Assert.True(guide.VeMu_BlueHand == null);

        game.OpenChests(ChestType.Copper);
        Assert.Equal(pier.m_btnBuy1.Node, guide.VeMu_BlueHand!.Parent);
        game.Tap(pier.m_btnBuy1.m_btn);
        game.Popup<PrizePopup>();
        // That the chest has been opened must survive a restart without quitting, or the hand
        // would come back.
        game.Restart(quit: false);
        game.OpenChests();
        Assert.True(VeMu_LeadTutorial.Instance.VeMu_BlueHand == null);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void A_quest_points_at_the_copper_chest_only_when_there_is_a_key(int keys)
    {
        (Player.m_strOpenChestId, Player.m_iBoxKey_Copper) = ("boxkey", keys);
        var copper = game.OpenChests().m_goArrBoxBtn[(int)ChestType.Copper];
        // Without a key the copper chest could not be opened, so the quest must not point there.
        Assert.Equal(keys > 0, copper.guide.Active);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_chest_that_a_quest_asks_for_is_pointed_out_until_one_is_opened(bool ten)
    {
        Player.m_strOpenChestId = "boxgold";
        var pier = game.OpenChests();
        (bool OnChest, bool OnButton) Hands() => (pier.m_goArrBoxBtn[(int)ChestType.Silver].guide.Active, pier._goMarkGuide.Active);
        // First the hand is on the chest to choose. When that is in front it is on the button, and
        // not on both at once.
        Assert.Equal((true, false), Hands());
        game.Tap(pier.m_goArrBoxBtn[(int)ChestType.Silver]);
        game.Wait(1);
        Assert.Equal((false, true), Hands());

        game.Tap((ten ? pier.m_btnBuy10 : pier.m_btnBuy1).m_btn);
        game.Wait(2);
        // One draw or ten both answer the quest: the hands go and the id that asked for the chest
        // is emptied.
        Assert.Equal(((false, false), ""), (Hands(), Player.m_strOpenChestId));
    }

    [Fact]
    public void Draws_keep_their_promises()
    {
        Player.m_nLevel = 31;
        var pier = game.OpenChests();
        var box = GameData.GetBoxData_King(31);
        // Gives the stars of a rod or reel and 0 for anything else, so that one number serves for
        // the checks below.
        static int TackleGrade(string id) => UserInfo.IsRodOrReel(id) ? PropCommon.GetPropStar(id) : 0;
        Assert.Contains(box.m_listItem, entry => TackleGrade(entry.m_strItemID) == 5);

        // The draws are random, so each promise is tried 300 times.
        for (int i = 0; i < 300; i++)
        {
            // With the count above the box's limit, the draw must give an entry whose m_fPoint is
            // negative, and that entry brings the count back under the limit.
            Player.m_fPointCount1 = box.m_fPcount + 1;
            Assert.True(pier.IFeelLucky(bOnlyOne: false).m_fPoint < 0);
            Assert.True(Player.m_fPointCount1 < box.m_fPcount);
            // Right after such a draw a single one must not give tackle of grade 5.
            Assert.InRange(TackleGrade(pier.GetNewReq().m_strItemID), 0, 4);

            // From a count of 0 the limit cannot help, so it is the ten draws themselves that must
            // hold a piece of grade 4 or better.
            Player.m_fPointCount1 = 0;
            var ten = pier.GetNewReq_Ten(540);
            Assert.Contains(ten, draw => TackleGrade(draw.m_strItemID) >= 4);
            // The number of options equals the grade, so a grade 4 rod has four and a bait none.
            Assert.All(ten, draw => Assert.Equal(TackleGrade(draw.m_strItemID), PropCommon.AnalysisExtraAttr(draw.m_strItemAttr).Count));
        }
    }

    [Fact]
    public void A_chest_without_a_fitting_entry_gives_what_it_has()
    {
        Player.m_nLevel = 31;
        var (pier, box) = (game.OpenChests(), GameData.GetBoxData_King(31));
        var best = box.m_listItem.FindAll(entry => entry.m_fPoint < 0);
        // Without the best entries a count above the limit asks for something that the box does
        // not hold; any other entry must come instead of nothing.
        box.m_listItem.RemoveAll(best.Contains);
        Player.m_fPointCount1 = box.m_fPcount + 1;
        Assert.Contains(pier.IFeelLucky(bOnlyOne: false), box.m_listItem);

        // The other way round: the box holds nothing but the best entries, so even a single draw
        // has to give one of them.
        box.m_listItem.Clear();
        box.m_listItem.AddRange(best);
        Assert.Contains(pier.IFeelLucky(bOnlyOne: true), best);
    }

    [Theory]
    [InlineData(ChestType.King, 15, 82, 1)]
    [InlineData(ChestType.King, 16, 100, 40)]
    [InlineData(ChestType.Silver, 31, 1, 0)]
    [InlineData(ChestType.Copper, 15, 82, 0)]
    public void Each_level_band_has_its_own_opens(ChestType chest, int level, int counter, int left)
    {
        (Player.m_nLevel, Player.m_iKingChestNum, Player.m_iSilverChestNum) = (level, counter, counter);
        // Each band has its own end of the counter: 81 up to level 15, 41 from 16 and 1 from 31.
        // So 82 - 81 leaves 1, and 100 - 41 = 59 is held to 40. Copper has no opens to count.
        Assert.Equal(left, ViewTiny_Chest.ChestOpenNum(chest));
    }

    /// <summary>None is left, and the trophy for ten at once has not been won.</summary>
    [Theory]
    [InlineData(ChestType.King, 15, 81, "_Chest_SoldOutUntil")]
    [InlineData(ChestType.Silver, 30, 41, "_Chest_SoldOutUntil")]
    [InlineData(ChestType.King, 60, 1, "_Chest_SoldOut")]
    public void The_first_ten_is_sold_once_also_when_none_is_left(ChestType chest, int level, int counter, string soldOut)
    {
        game.SetLevel(level);
        // Each value stands at the end of its level band, so no regular open is left and the ten
        // can be sold only as the first ten.
        Player.m_iKingChestNum = Player.m_iSilverChestNum = counter;
        var pier = game.OpenChests(chest);
        Assert.Equal(LocalizationFish.Get("_Chest_FirstTen"), pier.m_lblBoxRewardDesc.Text);
        game.Tap(pier.m_btnBuy10.m_btn);
        var list = game.WatchTenDraws();
        Assert.False(list.m_btnKingTen.Node.Active);
        game.Tap(list.m_btnJudge);
        game.Popup<ViewTiny_Chest>();
        Assert.True(AchievementInfo.IsReached(GameData.GetAchivData(chest == ChestType.King ? "Achv_048" : "Achv_047")));
        // The text names the level that brings new opens: 16 for a player at 15 and 31 for one at
        // 30. At 60 there is none, and the other text is used.
        Assert.Equal(LocalizationFish.Get(soldOut, LevelBand.Pick(16, 31, 0)), pier.m_lblBoxRewardDesc.Text);
        // Bought at the royal chest, the first ten are gone there. Bought at the silver one, those
        // of the royal chest are still for sale.
        Assert.Equal(chest != ChestType.King, StandardTrade.Sells(ChestType.King, 10));
        // The first ten are outside the count, so the counters stay where they were.
        Assert.Equal((counter, counter), (Player.m_iKingChestNum, Player.m_iSilverChestNum));
    }

    [Theory]
    [InlineData(2, true)]
    [InlineData(1, false)]
    public void The_best_tackle_is_promised_and_vouchers_call_only_while_ten_royal_chests_are_sold(int counter, bool sold)
    {
        game.SetLevel(60);
        (Player.m_iKingChestNum, UserInfo.PlayData.m_nKingBoxTenSuc) = (counter, 1);
        // With the first ten marked as done, the counter alone decides: at this level 2 leaves one
        // open and 1 leaves none.
        var promised = game.OpenChests(ChestType.King)._GetCurrData();
        game.ReturnToSpot();
        // Pier and shop must agree, so the shop does not point to a chest that can no longer give
        // the rod.
        Assert.All([promised, ViewTiny_Bag.GetItemDataFromShop(BagViewItemType.Rod)], items => Assert.Equal(sold, items.Exists(item => item.m_strPropID == "Rod_0023_01")));

        var fish = GameData.GetFish(MapInfo.CurPlace.m_strBossFishID);
        bool Drops()
        {
            StandardTrade.Instance.RandomDropItem(fish, out string id, out _);
            return id != "";
        }
        // A drop is a matter of luck, so 3000 tries are made: at least one must succeed while the
        // chest is sold, and none otherwise.
        Assert.Equal(sold, Enumerable.Range(0, 3000).Count(_ => Drops()) > 0);

        User._NewCouponData("Coupon_box_0001", VemuUtil.DateToStr(Clock.Now.AddHours(5)), CouponType.Coupon_Chest, "10");
        User.ActCouponDue!();
        game.Wait(1);
        Assert.Equal(sold, OpenPopups.Top is ViewTiny_Common);
    }

    /// <summary>
    /// At each level: what is marked as locked is locked, what is marked as coming only in tens never comes alone, all else does,
    /// and as many of it as is said.
    /// </summary>
    [Fact]
    public void What_the_pier_says_of_its_awards_holds_at_every_level()
    {
        var pier = game.OpenChests();
        string inTens = LocalizationFish.Get("_Chest_PlayTime", 10);
        // Silver comes first and the royal chest last, so each tap chooses another chest than the
        // one in front, also from one level to the next.
        for (int level = 1; level <= 60; level++)
            foreach (var type in (ChestType[])[ChestType.Silver, ChestType.Copper, ChestType.King])
            {
                Player.m_nLevel = level;
                game.Tap(pier.m_goArrBoxBtn[(int)type]);
                game.Wait(0.9f);
                var awards = pier._GetCurrData();
                // The highest level among the awards decides the heading: if the player is below
                // it, the heading names that level, and otherwise the first level of the band.
                int top = awards.Max(award => award.m_nLv);
                Assert.Equal(top > level ? LocalizationFish.Get("_Chest_Locked", top)
                    : LocalizationFish.Get("_Chest_Level", LevelBand.FirstOf(level)), pier.m_lblBoxType.Text);

                game.Tap(pier.showAwardList);
                var rows = game.Popup<ViewTiny_ChestAwardList>().grid.Node;
                string[] notes = [.. awards.Select((_, row) => rows[row].Get<Label>("ratioValue").Text)];
                game.Escape();
                game.Popup<ViewTiny_Chest>();
                // A thousand single draws, grouped by id with their amounts. An award that turns
                // up here comes alone; one that does not must carry the note on tens.
                var alone = Enumerable.Range(0, 1000).Select(_ => pier.GetNewReq()).ToLookup(draw => draw.m_strItemID, draw => draw.m_iItemCount);
                foreach (var (award, note) in awards.Zip(notes))
                {
                    Assert.Equal(award.m_nLv > level, note.EndsWith(LocalizationFish.Get("*B1_BuyLevel", award.m_nLv)));
                    Assert.Equal(alone.Contains(award.m_strPropID), !note.Contains(inTens));
                    // The amount is written as a range such as "3-5" or as one number. For a
                    // single number the first and last element are the same, so both bounds are
                    // equal.
                    int[] said = [.. pier.CountOf(award.m_strPropID).Split('-').Select(int.Parse)];
                    Assert.True(ItemLines.IsTackle(award) || alone[award.m_strPropID].All(count => count >= said[0] && count <= said[^1]));
                }
            }
    }

    [Fact]
    public void A_level_won_at_the_pier_brings_its_opens_at_once()
    {
        TakeKeys();
        game.SetLevel(30);
        var once = game.OpenChests().m_btnBuy1;
        // The level rises while the pier is open, and the button found before it must already use
        // the opens of the new band.
        game.SetLevel(31);
        game.Tap(once.m_btn);
        game.Popup<PrizePopup>();
        // The new band starts with 40 opens and the draw takes one. The keys were removed because
        // a draw by key would take none.
        Assert.Equal(39, ViewTiny_Chest.ChestOpenNum(ChestType.King));
    }

    [Theory]
    [InlineData("", 1, 0)]
    [InlineData("Bait_0003_01", 0, 0)]
    [InlineData("Bait_0003_01", 2, 0)]
    [InlineData("Rod_0005_01", 1, 1)]
    public void A_drop_goes_into_the_bag(string itemId, int count, int options)
    {
        // JudgeGetDropItem takes the drop from the result of the last fish, so setting that is
        // enough and nothing has to be caught.
        UserInfo.m_lastFishRes = new() { m_strDropItemID = itemId, m_iDropItemCount = count };
        // Adds up all stacks with this id, so it does not matter whether the drop joins a stack or
        // starts one.
        int Held() => Player.m_listProp.Where(item => item.m_strPropID == itemId).Sum(item => item.m_nCount);
        int before = Held();
        StandardTrade.Instance.JudgeGetDropItem();
        // Without an id or with a count of 0 nothing may be added and no popup may open.
        bool drops = itemId != "" && count > 0;
        Assert.Equal((before + (drops ? count : 0), drops), (Held(), OpenPopups.Top is ViewTiny_ItemShow));
        // Tackle must arrive with its options already drawn. It is the last thing in the list, and
        // its traits are written with a slash.
        Assert.True(options == 0 || Player.m_listProp[^1].m_strAttr.Contains('/'));
    }

    [Fact]
    public void The_drop_of_a_fish_is_shown_with_its_discount()
    {
        UserInfo.m_lastFishRes = new() { m_strDropItemID = "Coupon_upgrade_0001", m_iDropItemCount = 2 };
        User.ECouponType = CouponType.Coupon_Upgrade;
        User.CurCouponData = new() { strDiscountNum = "7" };
        StandardTrade.Instance.JudgeGetDropItem();
        var show = game.Popup<ViewTiny_ItemShow>();
        Assert.Contains(LocalizationFish.Get("_CouponDiscount_Num", "7"), show.m_viewItemInfo.m_lblArr.Select(line => line.Text));
        game.Tap(show.m_btnSure);
        game.Until(() => show == null && Session.IsPlayable);
        Assert.Equal(2, User.DirtyData().Count);
        // While the item was shown the camera's order may differ, so it is checked after the popup
        // is gone and play goes on.
        Assert.Equal(InGameStateCtrl.LineBehindWidgets, Stage.First<CameraSub>().Node.Get<Camera>().Order);
    }
}
