/// <summary>The lucky wheel and the recharge bonus.</summary>
public sealed class BonusTests : IDisposable
{
    readonly Session game = Session.Boot("rich");

    public void Dispose() => game.Dispose();

    [Fact]
    public void Ten_thousand_draws_follow_the_weights()
    {
        var drawn = Enumerable.Range(0, 10_000).CountBy(_ => LuckDrawData.GetRewardIndex()).ToDictionary();
        // Expected counts out of 10,000, which they add up to. The tolerance is four square roots
        // of the count: 3500 may miss by about 236, 50 by about 28. A prize that is never drawn
        // fails at the dictionary lookup.
        int[] due = [3500, 3400, 1000, 1000, 500, 500, 50, 50];
        Assert.All(due.Index(), prize => Assert.InRange(drawn[prize.Index] - prize.Item, -4 * Math.Sqrt(prize.Item), 4 * Math.Sqrt(prize.Item)));
    }

    [Fact]
    public void The_wheel_follows_a_catch_and_gives_the_prize_under_the_beak()
    {
        const int Spins = 5;
        // Makes room in the bag, because a full one sends the player away from the wheel instead
        // of spinning it.
        Player.m_nBagSlot = 99;
        // With -1 the wheel comes after every catch, as long as a spin is left.
        HttpActivityVok._instance.FishingSuccessTime = -1;
        Preferences.Set("NumberOfLuckyDraw", Spins);
        game.Hook("Fish_01_01_01");
        game.DrawIn();
        game.CloseUpTo<ViewTiny_LuckyDraw>();
        for (int spin = 0; spin < Spins; spin++)
        {
            var wheel = game.Popup<ViewTiny_LuckyDraw>();
            game.Tap(wheel.m_prizes[spin]);
            game.Popup<ViewTiny_ItemShow>();
            game.Escape();
            game.Wait(0.5f);
            // Counted afresh for each spin, so that the one count that has grown names the prize
            // won.
            var before = LuckDrawData.Prizes.Select(prize => JewelPackTests.Owned(prize.Id)).ToList();
            game.Tap(wheel.m_beganToDrawBtn);
            // Escape is pressed while the wheel turns; the prize has to come all the same.
            game.Escape();
            game.Tap(game.Popup<ViewTiny_CDKShow>().m_sure);
            game.Wait(0.5f);
            int won = Assert.Single(Enumerable.Range(0, before.Count), i => JewelPackTests.Owned(LuckDrawData.Prizes[i].Id) > before[i]);
            // The highest picture on the stopped wheel is the one under the beak, and it has to be
            // the prize that was really given.
            Assert.Same(wheel.m_prizes[won], wheel.m_prizes.MaxBy(prize => prize.Node.WorldPosition.Y));
        }
        game.Tap(game.Popup<ViewTiny_LuckyDraw>().m_beganToDrawBtn);
        Assert.Equal(LocalizationFish.Get("抽奖次数不足！"), game.Notice());
        // Once the five spins are used, EarnDraw does not make the wheel due again, even with
        // every catch set to bring it.
        LuckDrawData.EarnDraw();
        Assert.False(LuckDrawData.IsDueAfterCatch());
    }

    /// <summary>
    /// The prize is drawn by the button or by SendARafflePrize directly, and the game then ends
    /// with or without a proper quit.
    /// </summary>
    [Theory]
    [InlineData(true, true), InlineData(true, false), InlineData(false, false)]
    public void No_end_of_the_game_loses_a_prize_or_gives_it_twice(bool turns, bool quits)
    {
        Preferences.Set("NumberOfLuckyDraw", 3);
        var wheel = SingleView<ViewTiny_LuckyDraw>.Instance;
        wheel.Show();
        game.Wait(1);
        int Owned() => LuckDrawData.Prizes.Sum(prize => JewelPackTests.Owned(prize.Id));
        int before = Owned();
        if (turns)
            game.Tap(wheel.m_beganToDrawBtn);
        else
            wheel.SendARafflePrize();
        game.Wait(1);

        game.Restart(quits);
        // The first restart shows the prize that was still owed.
        Assert.Equal(1, game.Popup<ViewTiny_CDKShow>().m_count);
        int after = Owned();
        game.Restart(quit: false);
        game.Wait(1);
        // The second restart must change nothing: the same belongings, two of the three draws left
        // and no prize sheet on top.
        Assert.Equal((true, after, 2, null), (after > before, Owned(), LuckDrawData.NumberOfLuckyDraw, OpenPopups.Top as ViewTiny_CDKShow));
    }

    [Fact]
    public void A_full_bag_leads_from_the_wheel_to_the_bag_and_back_to_the_catch()
    {
        HttpActivityVok._instance.FishingSuccessTime = -1;
        // Earned before the catch, because without a spin the wheel would not come up.
        LuckDrawData.EarnDraw();
        game.Hook("Fish_01_01_01");
        game.DrawIn();
        game.CloseUpTo<ViewTiny_LuckyDraw>();
        // Sets the bag's size to what it already holds, so it is full. The draw that is turned
        // away must not use up the spin, hence the 1 at the end.
        Player.m_nBagSlot = Player.m_listProp.Count;
        game.Tap(game.Popup<ViewTiny_LuckyDraw>().m_beganToDrawBtn);
        game.Tap(game.Popup<ViewTiny_BagFull>().m_btnYes2);
        game.Popup<ViewTiny_Bag>();
        game.Escape();
        game.TakeCatch();
        game.ReturnToSpot();
        Assert.Equal(1, LuckDrawData.NumberOfLuckyDraw);
    }

    [Fact]
    public void The_countdown_closes_the_wheel_after_five_minutes()
    {
        var wheel = SingleView<ViewTiny_LuckyDraw>.Instance;
        wheel.Show();
        wheel.StartRoutine(wheel.ShowCountDown());
        // After 241.5 of the 300 seconds about 58 remain, so the label shows a minute or less.
        // Another 70 seconds are ample for the wheel to close.
        game.Wait(241.5f);
        Assert.Matches("0[01]:\\d\\d$", wheel.m_Countdown_Label.Text);
        game.Until(() => !wheel.isShow, 70);
    }

    /// <summary>
    /// One character for each catch, x where the wheel comes. 2 means every second catch, -1 every
    /// catch, while 0 and -2 mean none. Without a spin it stays away even at -1.
    /// </summary>
    [Theory]
    [InlineData(-2, 1, "....")]
    [InlineData(0, 1, "....")]
    [InlineData(2, 1, ".x.x")]
    [InlineData(-1, 1, "xxxx")]
    [InlineData(-1, 0, "....")]
    public void It_comes_as_often_as_the_publisher_says_if_it_can_be_spun(int every, int spins, string catches)
    {
        HttpActivityVok._instance.FishingSuccessTime = every;
        Preferences.Set("NumberOfLuckyDraw", spins);
        Assert.Equal(catches, string.Concat(catches.Select(_ => LuckDrawData.IsDueAfterCatch() ? 'x' : '.')));
    }

    [Fact]
    public void The_recharge_bonus_adds_up_over_a_restart_and_gives_each_step_once()
    {
        User.RechargeAmount = 12;
        game.Restart();
        // Added to the 12 from before the restart: 30 in all, which reaches the steps 6 and 30 but
        // not 68 and 128.
        User.RechargeAmount = 18;
        int jewels = Player.m_nJewel;
        var sheet = game.ShowRechargeBonus(6, 30, 68, 128);
        // The first button belongs to a step not yet reached and only shows its contents. The
        // second takes the gift of the step at 30.
        foreach (var button in (OnclickEnhance[])[sheet.m_btnGift[2], sheet.m_btnGiftLight[1]])
        {
            game.Tap(button);
            Assert.EndsWith("+5", game.Popup<ViewTiny_CDKShow>().Node.AllBelow<ViewItem_CDKItem>()[^1].m_content.Text);
            game.ClosePopups();
        }
        Assert.Equal(5, Player.m_listProp[^1].m_nUpgrade);
        // Calls the handler directly, so a second claim is made even if the button can no longer
        // be tapped. Ten jewels in all show that it gave nothing more.
        sheet.m_btnGiftLight[1].onClick!(null!);
        game.Restart(quit: false);
        // 2 is taken, 1 is reached but not taken, 0 is not reached.
        Assert.Equal([1, 2, 0, 0], User.GiftBtnState);
        Assert.Equal(jewels + 10, Player.m_nJewel);
    }
}
