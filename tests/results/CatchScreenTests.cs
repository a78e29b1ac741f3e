/*
 * Lands a catch in a running game, ends the catch screen by button, key or restart, and compares
 * the player's holdings before and after. A test opens a Session, notes its balances from the
 * shared Player and UserInfo state, calls Land, then acts on Catch. The notes must come before
 * Land, because landing itself already costs energy. Pays and CarriesCoupon rewrite the catch's
 * result, so that the expected sums are known. ExpectNextCast closes many of the tests by waiting
 * until the game is ready to cast again, while others restart to see what was saved.
 */
using static Endings;

public class CatchScreenTests
{
    const string Fish = "Fish_01_01_06", Boot = "painEgg_01_01";

    /// <summary>
    /// Adds up the fish of all tanks on each read, so a test need not know which tank took the
    /// fish, and a value noted earlier stays a snapshot.
    /// </summary>
    static int KeptFish => UserInfo.AquaData.m_ListData.Sum(tank => tank.m_listAquaFish.Count);

    static Session Start() => Session.Boot("rich", place: MapInfo.Place1_1);

    /// <summary>
    /// Fixed rewards make the later sums exact. The weight of 999 also serves as a mark by which a
    /// kept fish is found again in its tank.
    /// </summary>
    static void Pays(ResData_TryFish fish) => (fish.m_iRewardExp, fish.m_iRewardGold, fish.m_fFishWeight) = (7, 420, 999);

    static void CarriesCoupon(ResData_TryFish fish)
    {
        // A draw may leave the item empty, so it is repeated until one comes out. A fish that
        // already carries something is left as it is.
        while (fish.m_strDropItemID == "")
            StandardTrade.Instance.RandomDropItem(GameData.GetFish(Fish), out fish.m_strDropItemID, out fish.m_iDropItemCount);
    }

    static void ExpectNextCast(Session game)
    {
        // All three conditions are needed: the state may be Ready while the screen still shows or
        // the mask still swallows taps. The blur is checked only after that.
        game.Until(() => Session.Match == STATE_INGAME.Ready && !Catch.Node.Active && !ViewMask.IsLock, seconds: 2);
        Assert.False(InGameCoreCtrl.Instance.m_SceneObject.Blurred);
    }

    [Fact]
    public void A_sale_pays_once_and_survives_a_pulled_plug()
    {
        using var game = Start();
        var (gold, exp, energy, kept) = (Player.m_nGold, Player.m_iExp, Player.m_nEnergy, KeptFish);
        game.Land(Fish, Pays);
        // Landing has already taken 5 energy, before any button is pressed.
        Assert.Equal(energy - 5, Player.m_nEnergy);

        game.Tap(Catch.m_btnSell);
        // Calls the other button's handler directly in the same moment as the sale. If both took
        // effect, the tanks would hold one fish more than before.
        Catch.m_btnPutInAqua.CallClick();
        // With quit set to false the session ends without a proper goodbye, so only what was
        // already saved at the tap can come back.
        game.Restart(quit: false);

        Assert.Equal((gold + 420, exp + 7, kept), (Player.m_nGold, Player.m_iExp, KeptFish));
        Assert.Equal(999, User.GetFishMaxWeight(Fish));
    }

    [Fact]
    public void Closing_the_window_sells_the_fish_or_takes_the_key_once()
    {
        using var game = Start();
        var (gold, keys) = (Player.m_nGold, Keys());
        game.Land(Fish, Pays);
        game.Restart();
        game.ClosePopups();
        game.Land("Key_01_01_02");
        game.Restart();
        // A second restart would add another key if the first had not marked the catch as settled;
        // the sum allows just one.
        game.Restart();
        Assert.Equal((gold + 420, keys + 1), (Player.m_nGold, Keys()));

        // Counts the three box keys together, so the test does not depend on which of them this
        // catch adds to.
        static int Keys() => Player.m_iBoxKey_Copper + Player.m_iBoxKey_Silver + Player.m_iBoxKey_King;
    }

    [Fact]
    public void Closing_the_window_while_the_fish_is_lifted_lands_it_and_sells_it()
    {
        using var game = Start();
        Session.BeginQuest("Q01006");
        game.Hook(Fish);
        // No fixed reward is set here, so the amount is read from the hooked fish before the
        // restart can pay it.
        var (gold, paid) = (Player.m_nGold, UserInfo.m_lastFishRes!.m_iRewardGold);
        game.DrawIn();
        // Follows DrawIn with no wait, so the restart falls before the screen offers a choice. The
        // quest must still count the fish, hence the progress of 1.
        game.Restart();
        Assert.Equal((gold + paid, 1), (Player.m_nGold, RenwuSystemManager.Instance.TryGetQuestRunning_AtMapId(MapInfo.Place1_1)!.Progress));
    }

    [Fact]
    public void Closing_the_window_collects_what_the_catch_carries_once()
    {
        using var game = Start();
        int coupons = Player.m_listCouponData.Count;
        game.Land(Fish, CarriesCoupon);
        game.Restart();
        game.ClosePopups();
        // Takes off the 5 that the next landing costs. With 100 energy now, 95 would remain after
        // landing, so anything above 95 must come from the litter's prize.
        int energy = Player.m_nEnergy - 5;
        game.Land(Boot);
        game.Restart();
        Assert.Equal((coupons + 1, true), (Player.m_listCouponData.Count, Player.m_nEnergy > energy));
    }

    [Fact]
    public void A_kept_fish_pays_experience_and_one_without_room_is_sold()
    {
        using var game = Start();
        var (gold, exp, kept) = (Player.m_nGold, Player.m_iExp, KeptFish);
        game.Land(Fish, Pays);
        game.Tap(Catch.m_btnPutInAqua);
        ExpectNextCast(game);
        game.Restart(quit: false);
        Assert.Equal((gold, exp + 7, kept + 1), (Player.m_nGold, Player.m_iExp, KeptFish));

        game.Land(Fish, Pays);
        // Puts fish into tanks until GetPutAquaID returns an empty ID, which means that no room is
        // left.
        while (MsgManager.Instance.GetPutAquaID() is not "" and var tank)
            MsgManager.Instance.RequesetPutAqua(tank, FishingAquaFish.Landed(GameData.GetFish(Fish), 1, 1, 1));
        game.Tap(Catch.m_btnPutInAqua);
        game.Tap(game.Popup<ViewTiny_Common>().m_btnA);
        // Makes room again after the question was answered. The fish must be sold all the same:
        // the first one was kept and paid no gold, so the total is gold + 420.
        UserInfo.AquaData.m_ListData[0].m_listAquaFish.Clear();
        ExpectNextCast(game);
        Assert.Equal(gold + 420, Player.m_nGold);
    }

    [Theory]
    [InlineData(Fish)]
    [InlineData("Fish_01_01_14")]
    public void A_kept_fish_will_pay_what_the_catch_has_promised(string id)
    {
        using var game = Start();
        game.Land(id, Pays);
        // Reads the promise off the screen: the icon tells jewels from gold, and the label holds
        // the amount as formatted text. That is why the worth is formatted with N0 before the
        // comparison.
        var promised = (Catch.m_sprGrowthMoney.SpriteName == "icons/jewel", Catch.m_lblMaxGrowth.Text);
        game.Tap(Catch.m_btnPutInAqua);
        ExpectNextCast(game);

        game.Restart(away: TimeSpan.FromDays(3));
        // Single also fails if no tank, or more than one, holds the marked fish.
        var tank = UserInfo.AquaData.m_ListData.Single(tank => tank.m_listAquaFish.Any(IsKept));
        UserInfo.AquaData.GetFishMoney(tank.m_strAquaID, tank.m_listAquaFish.FindIndex(IsKept), out bool inJewels, out int worth, out _);
        Assert.Equal(promised, (inJewels, $"{worth:N0}"));

        static bool IsKept(FishingAquaFish fish) => fish.m_fFishWeight == 999;
    }

    [Fact]
    public void A_fish_released_in_a_contest_pays_and_survives_a_pulled_plug()
    {
        using var game = Start();
        var (gold, exp) = (Player.m_nGold, Player.m_iExp);
        // Makes it a contest before the catch screen is used. Release then pays what a sale would,
        // 420 gold and 7 experience.
        game.Land(Fish, Pays, () => TUI_WorldSphere.m_GameEntryType = GameEntryType.Primary);
        game.Tap(Catch.m_btnRelease);
        game.Restart(quit: false);
        Assert.Equal((gold + 420, exp + 7), (Player.m_nGold, Player.m_iExp));
    }

    [Fact]
    public void Stamps_tell_the_first_catch_from_a_heavier_and_an_equal_one()
    {
        using var game = Start();
        // Without earlier records the first catch of weight 1 counts as new. Then 2 beats 1 and is
        // a record, while the second 2 only equals it and gets no stamp.
        Player.m_listRecord.Clear();
        (float Weight, bool Boss, FishStampType[] Stamps)[] catches =
        [
            (1, true, [FishStampType.FishReward_Boss, FishStampType.FishReward_New]),
            (2, false, [FishStampType.FishReward_NewRecord]),
            (2, false, []),
        ];
        foreach (var (weight, boss, stamps) in catches)
        {
            // With no experience to gain, the three catches cannot push the player to another
            // level in between.
            game.Land(Fish, fish => (fish.m_fFishWeight, fish.m_fFishLength, fish.m_iRewardExp) = (weight, weight, 0),
                () => (TargetFishInfo.m_bBoss, TargetFishInfo.m_bBig, TargetFishInfo.m_bSpecial) = (boss, false, false));
            // Only visible stamps count, and they are read from top to bottom, so the expected
            // arrays also fix their order on the screen.
            var shown = Catch.m_tmListMark.Where(stamp => stamp.Alpha > 0).OrderByDescending(stamp => stamp.Node.Position.Y);
            // A stamp's place in the list plus 1 is its enum value, so index 0 stands for value 1.
            Assert.Equal(stamps, shown.Select(stamp => (FishStampType)(Catch.m_tmListMark.IndexOf(stamp) + 1)));
            game.Tap(Catch.m_btnSell);
            ExpectNextCast(game);
        }
    }

    [Fact]
    public void A_key_is_taken_even_in_a_contest_and_pays_nothing()
    {
        using var game = Start();
        var (keys, gold, exp) = (Player.m_iBoxKey_Copper, Player.m_nGold, Player.m_iExp);
        // Pays is passed on purpose: if a key were paid like a fish, 420 gold and 7 experience
        // would show in the sums.
        game.Land("Key_01_01_01", Pays, () => TUI_WorldSphere.m_GameEntryType = GameEntryType.Primary);
        game.Tap(Catch.m_btnTake);
        ExpectNextCast(game);
        Assert.Equal((keys + 1, gold, exp), (Player.m_iBoxKey_Copper, Player.m_nGold, Player.m_iExp));
        Assert.True(User.IsAlreadyEnter("First_GotKey"));
    }

    [Fact]
    public void A_key_that_bites_at_the_feast_is_kept_by_the_only_button()
    {
        using var game = Start();
        int keys = Player.m_iBoxKey_Copper;
        game.Land("Key_01_01_01", onHook: () => TUI_WorldSphere.sm_bChristmasActivities = true);
        game.Tap(Catch.m_btnNextForTut);
        game.Restart(quit: false);
        Assert.Equal(keys + 1, Player.m_iBoxKey_Copper);
    }

    [Fact]
    public void Litter_cannot_be_left_before_its_prize_is_given_once()
    {
        using var game = Start();
        game.Land(Boot);
        // The button itself cannot be tapped yet. A tap on the same spot reaches what lies there
        // instead and starts the mask's drawing.
        Assert.Throws<InvalidOperationException>(() => game.Tap(Catch.m_btnTake));
        game.Tap(Session.MiddleOf(Catch.m_btnTake.Node));
        Assert.True(Catch._gameMask.VeMu_Draw_Begin && Catch._goGameMask.Node.ActiveInTree);
        int energy = Player.m_nEnergy;

        game.Tap(Catch.m_hitDrop);
        game.Wait(1);
        // Touches the prize a second time. Were it given twice, the energy gained would exceed the
        // number shown in the popup.
        EventManager.Notify("TouchFish");
        Assert.Equal($"x{Player.m_nEnergy - energy}", ViewTiny_FishingProp.Instance.m_lNum[2].Text);

        game.Escape();
        game.Wait(0.5f);
        game.Tap(Catch.m_btnTake);
        ExpectNextCast(game);
    }

    [Theory]
    [InlineData(0, "Ie_jewel_01")]
    [InlineData(100, null)]
    public void A_prize_has_three_gifts_however_its_row_is_weighted(int thirdStays, string? leftOut)
    {
        Chance.Seed(1);
        // Four gifts compete for three places. The fourth is expected last in each prize although
        // its weight is 0, and the range 2 to 5 yields 2, 3 or 4, as the upper end is excluded.
        var row = new PropAwardData(new Json.Value($$"""
            {"t1":"x","t3":"Ie_gold_01","t4":2,"t5":5,"t50":100,"t6":"Key_0101_10","t7":2,"t8":5,"t80":100,
             "t9":"Ie_jewel_01","t10":2,"t11":5,"t110":{{thirdStays}},"t12":"Ie_vit_01","t13":2,"t14":5,"t140":0}
            """));
        var prizes = Enumerable.Range(0, 40).Select(_ => LitterPrize.random(row)).ToList();

        Assert.All(prizes, prize => Assert.Equal((3, "Ie_vit_01"), (prize.Count, prize[^1].Id)));
        Assert.DoesNotContain(prizes.SelectMany(prize => prize), gift => gift.Id == leftOut || gift.Count is < 2 or > 4);
    }

    [Fact]
    public void A_gift_that_no_prize_may_hold_is_reported_and_the_next_is_given()
    {
        using var game = Start();
        game.ExpectsErrors = true;
        int gold = Player.m_nGold;
        // The fish is refused with one error, yet the call still succeeds and goes on to the 30
        // gold.
        Assert.True(LitterPrize.RewardItem([new(Fish, 1), new("Ie_gold_01", 30)]));
        Assert.Equal((gold + 30, "奖励物品不在允许范围,GG."), (Player.m_nGold, game.Errors.Single()));
    }

    [Fact]
    public void An_overfull_bag_loses_only_new_stacks_and_can_be_visited_from_the_catch()
    {
        using var game = Start();
        game.Land(Boot);
        Player.m_listProp.RemoveAll(item => item.m_strPropID is "Bait_0002_01" or "Drink_0002_01");
        int entries = Player.m_listProp.Count, energy = Player.m_nEnergy;
        // One slot fewer than there are entries makes the bag overfull. The bait and drink were
        // removed first, so that a gift of either would need a new stack.
        Player.m_nBagSlot = entries - 1;

        game.Tap(Catch.m_hitDrop);
        Assert.Equal((entries, true), (Player.m_listProp.Count, Player.m_nEnergy > energy));
        game.Wait(1);
        game.Tap(ViewTiny_FishingProp.Instance.m_SureBtn);
        game.Wait(1);
        game.Tap(ViewTiny_Common.Instance.m_btnA);
        game.Wait(2);
        Assert.IsType<ViewTiny_Bag>(OpenPopups.Top);

        game.Escape();
        game.Wait(2);
        game.Tap(Catch.m_btnTake);
        ExpectNextCast(game);
    }

    [Fact]
    public void A_coupon_that_a_fish_carries_is_collected_before_the_sale()
    {
        using var game = Start();
        int coupons = Player.m_listCouponData.Count;
        game.Land(Fish, CarriesCoupon);
        // While the coupon is uncollected, Enter opens its popup and does not sell the fish; the
        // sale comes only after that popup is closed.
        game.Strike(Key.Enter);
        game.Wait(1);
        game.Tap(ViewTiny_ItemShow.Instance.m_btnSure);
        game.Wait(1);
        game.Tap(Catch.m_btnSell);
        game.Restart(quit: false);
        Assert.Equal(coupons + 1, Player.m_listCouponData.Count);
    }

    [Fact]
    public void The_third_catch_ends_the_guard_with_a_message_that_closes()
    {
        using var game = Session.Boot();
        // Two casts are already counted, so this catch is the third.
        UserInfo.PlayData.m_nCastingCnt = 2;
        game.Land(Fish, fish => fish.m_iRewardExp = 0);
        game.Tap(Catch.m_btnSell);
        game.Until(() => SingleView<ViewTiny_TutComplete>.IsLifeOn(needRunning: true));
        game.Tap(SingleView<ViewTiny_TutComplete>.Instance.m_btnSure);
        ExpectNextCast(game);
        Assert.True(OpenPopups.Top == null);
    }
}
