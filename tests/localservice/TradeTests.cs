/// <summary>
/// Checks that StandardTrade and its neighbours move price and goods together: purchases, chest
/// draws, book and quest rewards, drops, evolution and reward lines. xUnit builds the class anew
/// for each case, so each starts with 1000 gold, 100 jewels and the same worn rod. Judge calls
/// answer later, so a test sends its request, lets Stage.Step run and only then reads the answer
/// and the player. Request, Answer and Goods do this for the plain trades.
/// </summary>
public class TradeTests : LoadedPlayer
{
    readonly GeneralProp rod;

    public TradeTests()
    {
        Load();
        (Player.m_nGold, Player.m_nJewel) = (1000, 100);
        // The 10 is what is left of the rod's durability of 40, so a repair has something to
        // restore. Its attribute differs from the one in Request, so a refit shows.
        rod = Give("Rod_0002_01", 10, "D_O0/");
    }

    static StandardTrade Authority => StandardTrade.Instance;

    /// <summary>
    /// Only one currency is charged: a price of 5000 gold and 100 jewels takes the jewels, and the
    /// missing gold does not matter. Code -3 means too little gold and -2 too few jewels here, the
    /// other way round from the chest draws in One_draw. A negative price or an unknown kind gives
    /// 0 and takes nothing.
    /// </summary>
    [Theory]
    [InlineData("buyItem", 1000, 0, 100, 0, 100, "bought")]
    [InlineData("buyItem", 1001, 0, -3, 1000, 100, "")]
    [InlineData("buyItem", 5000, 100, 100, 1000, 0, "bought")]
    [InlineData("buyItem", 0, 101, -2, 1000, 100, "")]
    [InlineData("buyItem", -5, 0, 0, 1000, 100, "")]
    [InlineData("repairItem", 120, 0, 100, 880, 100, "repaired")]
    [InlineData("upgradeItem", 300, 0, 100, 700, 100, "upgraded refitted")]
    [InlineData("baptizeItem", 0, 5, 100, 1000, 95, "refitted")]
    [InlineData("extensionBag", 900, 0, 100, 100, 100, "extended")]
    [InlineData("buyPlace", 0, 20, 100, 1000, 80, "opened")]
    [InlineData("refreshDaily", 0, 30, 100, 1000, 70, "")]
    [InlineData("NotbaptizeItem", 100, 0, 100, 900, 100, "")]
    [InlineData("nonsense", 10, 0, 0, 1000, 100, "")]
    public void Price_and_goods_move_together(string kind, int gold, int jewels, int code, int goldLeft, int jewelsLeft, string goods)
    {
        Assert.Equal(code, Answer(Request(kind, gold, jewels)).TradeCode());
        Assert.Equal((goldLeft, jewelsLeft, goods), (Player.m_nGold, Player.m_nJewel, Goods()));
    }

    [Theory]
    [InlineData("repairItem")]
    [InlineData("upgradeItem")]
    [InlineData("baptizeItem")]
    [InlineData("extensionBag")]
    public void What_cannot_be_delivered_is_not_charged(string kind)
    {
        // The request still names the deleted rod, and the bag is already at its largest size, so
        // none of the four kinds has anything to work on.
        User.DeleteItem(rod.Key);
        Player.m_nBagSlot = UserInfo.SlotSizeMax;
        string before = Belongings();
        Assert.Equal(0, Answer(Request(kind, 10, 0)).TradeCode());
        Assert.Equal(before, Belongings());
    }

    [Fact]
    public void A_failed_upgrade_is_paid_and_keeps_the_level()
    {
        // Bad luck is still a completed trade: the code is 100 and the 300 gold are gone, and only
        // m_bItemUpgradeFail tells the screen that the level stayed at 0.
        var answer = Answer(Request("upgradeItem", 300, 0), lucky: false);
        Assert.Equal((100, true, 0, 700), (answer.TradeCode(), answer.m_bItemUpgradeFail, rod.m_nUpgrade, Player.m_nGold));
    }

    [Theory]
    [InlineData("buyItem", 0, 100)]
    [InlineData("upgradeItem", 1, 100)]
    [InlineData("upgradeItem", 0, -3)]
    [InlineData("repairItem", 1, -3)]
    public void The_guides_free_trades_are_used_up_and_never_leave_a_debt(string kind, int freeUpgrades, int code)
    {
        // The guide's ids make the first purchase of this rod free, and an upgrade as well while
        // the count lasts. A repair has no such gift, so its row expects -3 at once.
        Player.m_strBuyId = Player.m_strUpGradeId = rod.m_strPropID;
        Player.m_iUpGradeCount = freeUpgrades;
        Assert.Equal(code, Answer(Request(kind, 5000, 0)).TradeCode());
        Assert.Equal(1000, Player.m_nGold);
        // The same request is sent again: the gift is spent by now, and 5000 gold are more than
        // the 1000 in the purse.
        Assert.Equal(-3, Answer(Request(kind, 5000, 0)).TradeCode());
    }

    [Fact]
    public void A_failing_screen_does_not_stop_a_trade()
    {
        // The handler throws while the gold is being taken. The bait must arrive all the same,
        // with the exception noted once in Errors.
        Player.OnGoldChange += _ => throw new InvalidOperationException("a broken counter");
        Authority.Judge_TreasureChest(new() { m_strItemID = "Bait_0003_01", m_iItemCount = 4, m_iGoldPrice = 600 }, null);
        Stage.Step(2);
        Assert.Equal((400, 4), (Player.m_nGold, User.FindItem("Bait_0003_01")?.m_nCount));
        Assert.Single(Errors);
    }

    /// <summary>
    /// Dividing the successes among 20000 tries by 200 gives percent. Past failures raise the
    /// chance only within limits: at level 16 the third one makes success certain, while at level
    /// 30 even twenty leave it at 4.
    /// </summary>
    [Theory]
    [InlineData(3, 0, 100)]
    [InlineData(10, 0, 54.5)]
    [InlineData(16, 2, 39.4)]
    [InlineData(16, 3, 100)]
    [InlineData(30, 20, 4)]
    public void Upgrade_luck(int level, int failures, double percent) => Assert.Equal(
        percent, Enumerable.Range(0, 20000).Count(_ => StandardTrade.CalcUpgradeSuccess(true, level, failures, false)) / 200.0, tolerance: 1);

    // The player has one key, 1000 gold and 100 jewels. Each row: his level and the counter of opens; the price in keys, gold and jewels;
    // then the answer, and what is left of gold, jewels and the counter.
    [Theory]
    [InlineData(1, 121, 1, 0, 50, 100, 1000, 100, 121)] // a key pays, whatever else is asked
    [InlineData(1, 121, 2, 0, 0, -4, 1000, 100, 121)] // too few keys
    [InlineData(1, 121, 0, 1000, 0, 100, 0, 100, 120)]
    [InlineData(1, 121, 0, 1001, 0, -2, 1000, 100, 121)] // too little gold
    [InlineData(1, 121, 0, 0, 101, -3, 1000, 100, 121)] // too few jewels
    [InlineData(15, 81, 0, 0, 50, -7, 1000, 100, 81)] // this band of levels has used up its opens
    [InlineData(16, 82, 0, 0, 50, -7, 1000, 100, 82)] // the counter stands in the band below
    [InlineData(16, 81, 0, 0, 50, 100, 1000, 50, 80)]
    [InlineData(31, 1, 0, 10, 0, -7, 1000, 100, 1)]
    [InlineData(1, 121, 0, 0, 0, 0, 1000, 100, 121)] // nothing is asked
    public void One_draw(int level, int opens, int keys, int gold, int jewels, int code, int goldLeft, int jewelsLeft, int opensLeft)
    {
        (Player.m_nLevel, Player.m_iBoxKey_Copper, Player.m_iKingChestNum, Player.m_iSilverChestNum) = (level, 1, opens, opens);
        // The counter runs down through bands that belong to levels. Level 15 may not open at 81,
        // where its band ends, while level 16 may open at 81 but not at 82. A paid open lowers the
        // counter by one; an open by key leaves it alone.
        List<int> codes = [];
        // Goods recognises a bought rod by this id and a count of 40, so both must stay as they
        // are.
        var draw = new FishingReqGacha { m_strItemID = "Rod_0002_01", m_iItemCount = 40, m_iCopperKeyPrice = keys, m_iGoldPrice = gold, m_iCashPrice = jewels };
        Authority.Judge_TreasureChest(draw, answer => codes.Add(answer.TradeCode()));
        Stage.Step(3);
        Assert.Equal([code], codes);
        // Both counters start at the same value, so the smaller one shows whether either has gone
        // down.
        Assert.Equal((goldLeft, jewelsLeft, opensLeft), (Player.m_nGold, Player.m_nJewel, Math.Min(Player.m_iKingChestNum, Player.m_iSilverChestNum)));
        Assert.Equal(code == 100 ? "bought" : "", Goods());
    }

    [Fact]
    public void Ten_draws_count_as_one_open_and_bring_ten_bonuses()
    {
        // The first draw asks 999 jewels and the others 90 each. Only 90 are paid in the end, so
        // the price is neither that of the first draw nor the sum of them all.
        FishingReqGacha[] draws = [.. Enumerable.Range(0, 10)
            .Select(i => new FishingReqGacha { m_strItemID = "Bait_0003_01", m_iItemCount = 2, m_iCashPrice = i == 0 ? 999 : 90 })];
        List<GeneralProp> shown = [];
        Authority.Judge_TreasureChest10(draws, (_, granted) => shown = granted);
        Stage.Step(2);
        Assert.Equal((10, 120), (Player.m_nJewel, Player.m_iKingChestNum));
        Assert.Equal((20, 10), (User.FindItem("Bait_0003_01")!.m_nCount, User.FindItem("Line_0011_01")!.m_nCount));
        // The bag merges the bait into one stack of 20, but the screen is handed ten separate lots
        // of 2, without the bonus lines.
        Assert.Equal(Enumerable.Repeat(2, 10), shown.Select(item => item.m_nCount));
    }

    [Theory]
    [InlineData("Fish_01_01_02", 100, 1360, 0)]
    [InlineData("Fish_unknown", 301, 1000, 1)]
    public void A_book_reward_is_on_disk_when_it_is_answered(string fish, int code, int gold, int waiting)
    {
        // The catch puts the fish into the book as new, which is what PopBookNew counts. A paid
        // claim takes the mark away; the refused one leaves it waiting.
        Authority.Judge_FishingResult(new() { m_strFishID = fish, m_fFishLength = 0.3f, m_fFishWeight = 1 }, null);
        int answered = 0;
        Authority.Judge_HandBookComplete(new() { m_strSubBookFishID = fish }, answer => answered = answer.TradeCode(), BookRewardType.RT1_SubFish);
        Stage.Step(2);
        // Loading again replaces the player in memory, so the values compared below are those that
        // were saved.
        Load();
        Assert.Equal((code, gold, waiting), (answered, Player.m_nGold, UI_FishBook.PopBookNew()));
    }

    [Fact]
    public void A_second_claim_of_a_book_entry_pays_again_and_is_noted_once()
    {
        ReqData_HandBookReward claim = new() { m_strSubBookFishID = "Fish_01_01_02", m_iRewardGrade = 3, m_iRewardIdx = 4 };
        foreach (string note in (string[])["3", "4"])
        {
            Authority.Judge_HandBookComplete(claim, null, BookRewardType.RT1_SubFish);
            Stage.Step(2);
            Assert.Equal(note, Assert.Single(Player.m_listHandBook).m_strValue);
        }
        // Each claim pays 360, so two of them make 1000 + 2 * 360. The book still holds a single
        // entry, whose note the second claim overwrites.
        Assert.Equal(1720, Player.m_nGold);
    }

    [Fact]
    public void A_page_of_the_book_pays_by_its_own_row_and_marks_no_fish()
    {
        BookSubGradeData row = new(new(new JSONObject("""{"t1":"Grade_01","t2":"Ie_jewel_01","t3":5}""")));
        GameData._dicSubGradeBook.Add(row.m_strSubBookGradeID, row);
        List<int> answers = [];
        // The second id is a valid fish entry that pays under RT1_SubFish. Asked for as
        // RT1_SubGrade it has no row, and the answer is 301.
        foreach (string page in (string[])["Grade_01", "Fish_01_01_02"])
            Authority.Judge_HandBookComplete(new() { m_strSubBookFishID = page }, answer => answers.Add(answer.TradeCode()), BookRewardType.RT1_SubGrade);
        Stage.Step(2);
        Assert.Equal([100, 301], answers);
        Assert.Equal((105, 1000, "Grade_01"), (Player.m_nJewel, Player.m_nGold, Assert.Single(Player.m_listHandBook).m_strID));
    }

    [Theory]
    [InlineData(0, 100)]
    [InlineData(100, 100)]
    [InlineData(101, -2)]
    public void A_quest_pays_only_when_its_screen_says_so_and_a_skip_costs_jewels(int price, int code)
    {
        var quest = GameData.ListMainQuest[0];
        ResData_SomeEvtRward answer = new();
        Authority.Judge_RenwuComplete(new() { m_strEventID = quest.m_strID, m_iCashPrice = price }, given => answer = given);
        Stage.Step(2);
        // Nothing has moved yet, not even the price of the skip: reward and price are both booked
        // when the screen invokes ActEvtComplete.
        Assert.Equal((code, 1000, 100), (answer.TradeCode(), Player.m_nGold, Player.m_nJewel));
        // A refused answer need not carry an action, hence the null check; the purse then has to
        // stay at 1000 and 100.
        answer.ActEvtComplete?.Invoke();
        Assert.Equal(code == 100 ? (1000 + quest.m_iRewardGold, 100 + quest.m_iRewardJewel - price) : (1000, 100), (Player.m_nGold, Player.m_nJewel));
        Assert.All(Player.m_listProp, item => Assert.NotNull(PropCommon.TryData(item.m_strPropID)));
    }

    [Theory]
    [InlineData(10, 0, 4, 0)]
    [InlineData(40, 0, 2, 0)]
    [InlineData(10, 5, 4, 5)]
    public void So_many_fish_in_a_hundred_carry_a_coupon(int level, float refitChance, double chests, double refits)
    {
        Player.m_nLevel = level;
        User.m_ListCouponDropData = [new() { strCouponType = "refit", fPropbility = refitChance }];
        // The list is filled at once because each roll is random: a lazy sequence would roll anew
        // for each of the two counts below. ECouponType is read right after the drop it belongs
        // to, before the next roll can change it.
        var kinds = Enumerable.Range(0, 20000).Select(_ =>
        {
            Authority.RandomDropItem(GameData.GetFish("Fish_01_01_01"), out string id, out int count);
            return count > 0 && GameData.IsCoupon(id) ? User.ECouponType : CouponType.Null;
        }).ToList();
        Assert.Equal(chests, kinds.Count(kind => kind == CouponType.Coupon_Chest) / 200.0, tolerance: 0.5);
        Assert.Equal(refits, kinds.Count(kind => kind == CouponType.Coupon_Refit) / 200.0, tolerance: 0.5);
    }

    [Fact]
    public void Only_a_fish_carries_something()
    {
        User.m_ListCouponDropData = [new() { strCouponType = "upgrade", fPropbility = 100 }];
        foreach (var (id, drops) in ((string, int)[])[("Key_01_01_01", 0), ("Fish_01_01_01", 1)])
        {
            Authority.RandomDropItem(GameData.GetFish(id), out _, out int count);
            // A fish may drop several pieces, so the count is cut to 1 and only tells whether
            // something came. Even at a chance of 100 the key must drop nothing.
            Assert.Equal(drops, Math.Min(count, 1));
        }
    }

    [Fact]
    public void Of_two_like_rods_the_later_evolves_and_stays_in_hand()
    {
        Player.m_nLevel = 10;
        var later = Give(rod.m_strPropID, 3, "B_O0/");
        User.EquipItem(later.Key);
        // The rod is named by an id that fits both, so the choice is up to EvolutionEquip. The
        // attribute B_O0/ shows that the held one was changed, and updateDurable lifts its
        // durability from 3 to the maximum of the new rod.
        Assert.True(StandardTrade.EvolutionEquip(PropType.PT_Rod, rod.m_strPropID, "Rod_0005_01", updateDurable: true));
        Assert.Equal(("Rod_0002_01", "Rod_0005_01", "B_O0/"), (rod.m_strPropID, EquipInfo.m_strLastRodID, later.m_strAttr));
        Assert.Equal(PropCommon.GetPropRod("Rod_0005_01").m_nMaxNaiJiu, later.m_nCount);
    }

    [Fact]
    public void Only_rods_and_reels_evolve()
    {
        var drink = Give("Drink_0001_01");
        Assert.False(StandardTrade.EvolutionEquip(PropType.PT_Drug, drink.m_strPropID, "Drink_0002_01", updateDurable: false));
        Assert.Equal("Drink_0001_01", drink.m_strPropID);
        Assert.Single(Errors);
        Errors.Clear();
        // A kind that cannot evolve is reported as an error, but a rod the player does not own is
        // an ordinary refusal. Errors is cleared in between to tell the two apart.
        Assert.False(StandardTrade.EvolutionEquip(PropType.PT_Rod, "Rod_0009_01", "Rod_0005_01", updateDurable: false));
        Assert.Empty(Errors);
    }

    [Fact]
    public void An_answer_counts_only_by_its_own_code()
    {
        StandardDataBase request = Request("buyItem", 1, 0), refused = new FishingResGacha { m_iReturnCode = FishingResGacha.ReturnCode_Fail_DB };
        Assert.True(request.IsCodeFail && !request.IsCodeEqual(TradeAnswer.Success));
        // The number alone matches, but the same -1 taken from another enum does not: a code is
        // compared together with its type.
        Assert.True(refused.IsCodeEqual(-1) && !refused.IsCodeEqual((TradeResultState)(-1)));
        var json = JSONObject.obj;
        request.DataToJson(json);
        Assert.Equal("{}", json.ToString());
    }

    /// <summary>
    /// Two names share the number 25, so a number does not lead back to one name. An unlisted name
    /// and null both give 0.
    /// </summary>
    [Theory]
    [InlineData("mm", 5)]
    [InlineData("union", 6)]
    [InlineData("telcom", 7)]
    [InlineData("qihoo", 21)]
    [InlineData("oppo", 22)]
    [InlineData("uc", 23)]
    [InlineData("mi", 24)]
    [InlineData("anzhi", 25)]
    [InlineData("match", 25)]
    [InlineData("vivo", 0)]
    [InlineData(null, 0)]
    public void Ways_to_pay_have_their_numbers_in_the_statistics(string? way, int number) => Assert.Equal(number, MsgManager.getPayTypeOrder(way));

    [Fact]
    public void Reward_lines_find_their_places()
    {
        // The gold line would overflow an int when added to the 1000 in the purse; the sum stops
        // at 1,000,000,000 instead. The empty line at the end must do no harm.
        S_Reward.Judge([S_Reward.Line("Sr_0006_01", 1), S_Reward.Line("Key_0101_12", 2), S_Reward.Line("Coupon_box_0001", 1),
            S_Reward.Line("Ie_gold_01", int.MaxValue), new()]);
        var reel = User.FindItem("Sr_0006_01")!;
        // One reel is asked for and arrives with 50 in m_nCount, so for tackle this field holds
        // durability, not the number of pieces.
        Assert.Equal((50, 3, true), (reel.m_nCount, reel.m_strAttr.Count('/'), User.IsNewProp(reel.Key)));
        Assert.Equal((2, 1_000_000_000, 6), (Player.m_iBoxKey_King, Player.m_nGold, Player.m_listProp.Count));
        Assert.Single(User.DirtyData());
        // DirtyData depends on the clock: what it offers now is gone a day later, so the clock may
        // move only after the first check.
        Clock.Now += TimeSpan.FromDays(1);
        Assert.Empty(User.DirtyData());
    }

    [Fact]
    public void The_bag_shows_what_repair_and_sale_come_to()
    {
        var worn = StoreBaseItem.Owned(rod);
        // The repair restores the 30 missing points for 120 gold, 4 for each point.
        Assert.Equal((10, 40, 120, 120, 1000), (worn.m_nNaiJiu, worn.m_nMaxNaiJiu, worn.m_nAllPriceGoldFix, worn.m_nPriceGoldSell, worn.m_sortKey));
        var lure = PropCommon.GetPropLure("Bait_0005_01");
        // The table price is divided by 30 before it is multiplied by the pieces. With whole
        // numbers the order counts: 100 / 30 * 7 is 21, not 23.
        Assert.Equal(lure.m_nGoldSell / 30 * 7, StoreBaseItem.Owned(Give(lure.m_strID, 7)).m_nPriceGoldSell);
        // An unknown id still yields an object, marked by the place Nil, rather than null.
        Assert.Equal(BagSlotType.Nil, StoreBaseItem.CreateStoreItemData("unknown").m_shopPlace);
    }

    /// <summary>
    /// A purchase carries the UID 0 because the item does not exist yet; the other kinds carry the
    /// key of the worn rod. Count, upgrade and attribute are the values that Goods looks for.
    /// </summary>
    ReqData_TradeIn Request(string kind, int gold, int jewels) => new()
    {
        m_strTradeType = kind,
        m_strItemID = kind == "buyPlace" ? "Map_0001_02" : rod.m_strPropID,
        m_nItemUID = kind == "buyItem" ? 0 : rod.Key,
        m_iItemCount = 40,
        m_iItemUpgrade = 1,
        m_strItemAttr = "B_O1/",
        m_iGoldPrice = gold,
        m_iJewelPrice = jewels,
    };

    /// <summary>Also checks that the answer comes once, and not within the call.</summary>
    static ResData_TradeIn Answer(ReqData_TradeIn request, bool lucky = true)
    {
        List<ResData_TradeIn> answers = [];
        Authority.Judge_BuyItem(request, lucky, answers.Add, request.m_strTradeType == "upgradeItem" ? DataEyeSDKType.NormalUpgrade : 0);
        Assert.Empty(answers);
        Stage.Step(3);
        return Assert.Single(answers);
    }

    string Goods()
    {
        (string Name, bool Got)[] goods =
        [
            ("bought", Player.m_listProp.Exists(item => item != rod && item is { m_strPropID: "Rod_0002_01", m_nCount: 40 })),
            ("repaired", rod.m_nCount == 40),
            ("upgraded", rod.m_nUpgrade == 1),
            ("refitted", rod.m_strAttr == "B_O1/"),
            ("extended", Player.m_nBagSlot == 20),
            ("opened", User.IsAllowStage("Map_0001_02")),
        ];
        return string.Join(' ', goods.Where(one => one.Got).Select(one => one.Name));
    }
}
