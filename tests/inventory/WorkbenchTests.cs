/*
 * Plays the upgrade and refit pop-ups in a booted game and compares purse, level, options and
 * coupons with figures from the game's own price and option helpers. Open goes from the bag
 * through the rod's row to the wanted pop-up; Pay taps a price button and waits for the outcome.
 * The rod is looked up in the player's data at each use, so the same expressions work before and
 * after a restart. Expected balances must be worked out before paying, because the next price
 * depends on the rod's current level.
 */
using System.Globalization;

/// <summary>The smith and the refit in the running game, by pointer.</summary>
public sealed class WorkbenchTests : IDisposable
{
    /// <summary>The sample's: three stars, level 3, in hand.</summary>
    const string RodId = "Rod_0011_01";

    readonly Session game = Session.Boot("rich");

    /// <summary>
    /// A fresh lookup each time, so after a restart it gives the reloaded rod and not an object
    /// kept from before.
    /// </summary>
    static GeneralProp Rod => User.FindItem(RodId)!;
    static PropData_Rod Row => PropCommon.GetPropRod(RodId);
    static string[] Options => PropCommon.GetSafeOptionArr(Rod.m_strAttr);

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Prices the level above the current one: a rod at +3 is priced for +4. Once a blow has
    /// worked, the same call prices the following level.
    /// </summary>
    static int NextPrice(UpgradeType type) => PropCommon.CalcUpgMoney(Row, Rod.m_nUpgrade + 1, type);

    /// <summary>
    /// Valid for a day, so it cannot run out during a test. The discount "5" halves a price,
    /// rounded up: 301 becomes 151.
    /// </summary>
    static void GiveCoupon(CouponType type) =>
        User._NewCouponData(type == CouponType.Coupon_Refit ? "Coupon_refit_0001" : "Coupon_upgrade_0001",
            VemuUtil.DateToStr(Clock.Now.AddDays(1)), type, "5");

    /// <summary>
    /// Looks for a label whose whole text equals the localized message with the amount filled in; a
    /// partial match is not enough.
    /// </summary>
    static void AssertTold(string key, int missing = 0) =>
        Assert.Contains(LocalizationFish.Get(key, missing), UI_Root.IViewTiny.AllBelow<Label>().Select(label => label.Text));

    /// <summary>
    /// The type argument also picks the button: the upgrade pop-up has its own, and any other type
    /// goes through the refit button.
    /// </summary>
    T Open<T>() where T : WorkbenchPopup
    {
        game.OpenBag();
        var detail = game.OpenRow(RodId);
        game.Tap(typeof(T) == typeof(ViewTiny_Upgrade) ? detail.m_btnUpgrade : detail.m_btnPropBap);
        return game.Popup<T>();
    }

    /// <summary>
    /// The wait lets the outcome arrive before the caller reads it. Tests that look at a moment in
    /// between tap the button themselves.
    /// </summary>
    void Pay(PriceTag tag)
    {
        game.Tap(tag.m_btn);
        game.Wait(1.1f);
    }

    /// <summary>A rod from a pack comes upgraded, with fresh traits: the first blow brings them up to its level.</summary>
    [Fact]
    public void Each_blow_adds_what_the_smith_has_shown()
    {
        Player.m_nJewel = 5000;
        Rod.m_strAttr = "M3O0/DuO0/R_O0/";
        var smith = Open<ViewTiny_Upgrade>();
        // Only active lines count, and both columns are read in the same line order so that they
        // can be zipped. The plus and percent signs are trimmed because decimal.Parse would reject
        // the percent sign.
        decimal[] Amounts(Func<UpgradeLine, Label> column) =>
            [.. smith.m_lines.Where(line => line.Node.Active).Select(line => decimal.Parse(column(line).Text.Trim('+', '%'), NumberStyles.Number))];
        while (!smith.m_goMax.Active)
        {
            // Has to be read before paying, since the blow rewrites these labels. A value of 12
            // with a gain of 3 must read 15 afterwards.
            decimal[] promised = [.. Amounts(line => line.lblValue).Zip(Amounts(line => line.lblGain), (now, gain) => now + gain)];
            Pay(smith.m_btnHigh);
            Assert.Equal(promised, Amounts(line => line.lblValue));
        }
    }

    [Fact]
    public void Blows_for_gold_fail_and_then_work_and_each_is_paid()
    {
        // Large enough for a run of failed blows, as the number of rounds depends on chance.
        Player.m_nGold = 50_000_000;
        float damage = EquipInfo.CurrSelfDamage;
        var smith = Open<ViewTiny_Upgrade>();
        AssertTold("_Upgrade_SucRate", 70);
        bool failed = false;
        // Goes on until a blow has failed and the latest one has worked, so both outcomes pass
        // through the checks below.
        while (!failed || !smith.m_bUpgradeSuccess)
        {
            // Taken before the blow, because both the level and the next price move when it works.
            var (gold, level, price, failures) = (Player.m_nGold, Rod.m_nUpgrade, NextPrice(UpgradeType.Normal), Rod.m_upgradeNum);
            Assert.Equal($"{price:n0}", smith.m_btnNormal.m_lblPrice.Text);
            Pay(smith.m_btnNormal);
            bool worked = smith.m_widgetResult.SpriteName == "img_cg";
            failed |= !worked;
            // Gold is taken either way. A failure keeps the level and raises the failure count,
            // say from 2 to 3; a success adds a level and sets the count to 0.
            Assert.Equal((gold - price, worked ? level + 1 : level, worked ? 0 : failures + 1), (Player.m_nGold, Rod.m_nUpgrade, Rod.m_upgradeNum));
            Assert.Equal($"+{Rod.m_nUpgrade}", smith.m_lblLevelNow.Text);
            Assert.All(PropCommon.AnalysisExtraAttr(Rod.m_strAttr), option => Assert.Equal(Rod.m_nUpgrade, option._UPGNum));
        }
        Assert.True(EquipInfo.CurrSelfDamage > damage);
        game.Escape();
        game.Popup<ViewTiny_Bag>();

        var after = (Player.m_nGold, Rod.m_nUpgrade, Rod.m_strAttr);
        // The values in memory are replaced by the restart, so equality afterwards shows that they
        // were stored.
        game.Restart();
        Assert.Equal(after, (Player.m_nGold, Rod.m_nUpgrade, Rod.m_strAttr));
    }

    [Fact]
    public void Jewels_reach_the_top_level_and_the_smith_salutes()
    {
        Rod.m_nUpgrade = Row.m_nRodMaxUpgNum - 1;
        // A count other than zero shows that a jewel blow leaves it alone, whereas a gold blow
        // that works clears it.
        Rod.m_upgradeNum = 2;
        int left = Player.m_nJewel - NextPrice(UpgradeType.High);
        var smith = Open<ViewTiny_Upgrade>();
        Pay(smith.m_btnHigh);
        // Reaching the top level brings up a further pop-up, which must be answered before the
        // smith can be closed.
        game.Tap(game.Popup<ViewTiny_Common>().m_btnA);
        Assert.Equal((Row.m_nRodMaxUpgNum, left, 2), (Rod.m_nUpgrade, Player.m_nJewel, Rod.m_upgradeNum));
        Assert.False(smith.m_btnHigh.Node.ActiveInTree || smith.m_btnNormal.Node.ActiveInTree);
        game.Tap(game.Popup<ViewTiny_Upgrade>().m_btnClose);
        game.Popup<ViewTiny_Bag>();
    }

    [Fact]
    public void Before_the_server_has_told_the_time_a_coupon_says_what_it_waits_for()
    {
        GiveCoupon(CouponType.Coupon_Upgrade);
        Edition.Current = new() { addresses = new() { dataCollect = "http://127.0.0.1:9" } };
        GameEntryTime.Instance.m_strNowTime = "";
        var smith = Open<ViewTiny_Upgrade>();
        AssertTold("_Coupon_Net");
        // The full price, not half: while the time is unknown the coupon does not count, and it is
        // still held after the payment.
        int gold = Player.m_nGold - NextPrice(UpgradeType.Normal);
        Pay(smith.m_btnNormal);
        Assert.Equal((gold, 1), (Player.m_nGold, Player.m_listCouponData.Count));
    }

    [Theory]
    [InlineData(UpgradeType.Normal, "_Gold_NotEnough")]
    [InlineData(UpgradeType.High, "_Jewel_NotEnough")]
    public void An_empty_purse_is_told_and_keeps_its_coupon(UpgradeType type, string told)
    {
        GiveCoupon(CouponType.Coupon_Upgrade);
        Player.m_nGold = Player.m_nJewel = 0;
        var smith = Open<ViewTiny_Upgrade>();
        var tag = type == UpgradeType.Normal ? smith.m_btnNormal : smith.m_btnHigh;
        game.Tap(tag.m_btn);
        game.Wait(0.6f);
        // With an empty purse the missing amount is the whole price, already halved by the coupon
        // and rounded up.
        AssertTold(told, (NextPrice(type) + 1) / 2);
        // The level is unchanged, the coupon is kept, and the input lock is released again after
        // the refusal.
        Assert.Equal((3, 1, false), (Rod.m_nUpgrade, Player.m_listCouponData.Count, ViewMask.IsLock));
    }

    [Fact]
    public void Input_is_locked_from_the_press_until_the_result_shows()
    {
        var smith = Open<ViewTiny_Upgrade>();
        // The handler is called directly so that the lock can be checked as soon as it returns.
        smith.m_btnHigh.m_btn.onClick!(smith.m_btnHigh.Node);
        Assert.True(ViewMask.IsLock);
        game.Until(() => !ViewMask.IsLock);
        Assert.Equal("+4", smith.m_lblLevelNow.Text);
    }

    [Fact]
    public void Too_little_gold_leads_to_the_gold_shop_and_back_to_a_price_that_can_be_paid()
    {
        // One gold short, the smallest lack that must still lead to the shop offer.
        Player.m_nGold = NextPrice(UpgradeType.Normal) - 1;
        var smith = Open<ViewTiny_Upgrade>();
        game.Tap(smith.m_btnNormal.m_btn);
        game.Tap(game.Popup<ViewTiny_BuyGod>().once);
        game.Wait(1);
        // Closes whatever lies above the smith, one layer at a time, without counting on a fixed
        // number of pop-ups.
        while (OpenPopups.Top != smith)
        {
            game.Escape();
            game.Wait(0.5f);
        }
        Assert.Equal(Colour.White, smith.m_btnNormal.m_lblPrice.Colour);
        int left = Player.m_nGold - NextPrice(UpgradeType.Normal);
        Pay(smith.m_btnNormal);
        Assert.Equal(left, Player.m_nGold);
    }

    /// <summary>
    /// A running activity goes before the coupon even though the coupon would be cheaper. For a
    /// price of 301 the activity asks 241 and both coupons stay; without it the coupon asks 151 and
    /// one of the two goes.
    /// </summary>
    [Theory]
    [InlineData(false, 0.5f, 1)]
    [InlineData(true, 0.8f, 2)]
    public void A_coupon_goes_only_when_it_set_the_price(bool activity, float share, int couponsLeft)
    {
        GiveCoupon(CouponType.Coupon_Upgrade);
        GiveCoupon(CouponType.Coupon_Upgrade);
        User.m_ListAutumnAc.Add(new() { name = "UpgradeGold", button = activity });
        int left = Player.m_nGold - (int)MathF.Ceiling(NextPrice(UpgradeType.Normal) * share);
        Pay(Open<ViewTiny_Upgrade>().m_btnNormal);
        Assert.Equal((left, couponsLeft), (Player.m_nGold, Player.m_listCouponData.Count));
    }

    [Fact]
    public void An_activity_that_ends_at_the_open_smith_ends_on_his_buttons_too()
    {
        UserInfo.Instance.m_ListAutumnAc.Add(new() { name = "UpgradeGold", button = true });
        var price = Open<ViewTiny_Upgrade>().m_btnNormal;
        int left = Player.m_nGold - NextPrice(UpgradeType.Normal);
        // The empty list arrives while the pop-up is open, so the shown price and the charged one
        // must both return to full without reopening it.
        NetReceiver.Instance.Receive_ActivityList("", new() { autumnactivitys = [] });
        Assert.Equal($"{NextPrice(UpgradeType.Normal):n0}", price.m_lblPrice.Text);
        Pay(price);
        Assert.Equal(left, Player.m_nGold);
    }

    [Theory]
    [InlineData(RodId, true)]
    [InlineData("Rod_0001_01", false)]
    [InlineData("Rod_0017_01", false)]
    public void The_smith_promises_gold_back_only_where_a_sale_gives_it(string id, bool promised)
    {
        // Awards the third rod, so that its row can be opened in the bag.
        S_Reward.Judge(S_Reward.Line("Rod_0017_01", 0));
        game.OpenBag();
        game.Tap(game.OpenRow(id).m_btnUpgrade);
        Assert.Equal(promised, game.Popup<ViewTiny_Upgrade>().m_lblRefund.Node.ActiveInTree);
    }

    [Fact]
    public void Whoever_opens_the_smith_hears_once_that_it_closes()
    {
        int heard = 0;
        // Set once, before the first visit. Two visits with one call counted show that the
        // callback is dropped after it has run.
        ViewTiny_Upgrade.Instance.m_actCloseDefu = () => heard++;
        game.OpenBag();
        var row = game.OpenRow("Rod_0001_01");
        for (int visit = 0; visit < 2; visit++)
        {
            game.Tap(row.m_btnUpgrade);
            game.Popup<ViewTiny_Upgrade>();
            game.Escape();
            game.Wait(1);
        }
        Assert.Equal(1, heard);
    }

    [Fact]
    public void The_starter_rod_climbs_its_levels_too()
    {
        const string starter = "Rod_0001_01";
        game.OpenBag();
        game.Tap(game.OpenRow(starter).m_btnUpgrade);
        var smith = game.Popup<ViewTiny_Upgrade>();
        Pay(smith.m_btnNormal);
        Pay(smith.m_btnNormal);
        // From +0, two gold blows must both work to reach +2; a single failure would break this
        // check.
        Assert.Equal(2, User.FindItem(starter)!.m_nUpgrade);
    }

    [Fact]
    public void A_refit_keeps_locked_lines_changes_the_others_and_charges_by_the_locks()
    {
        var refit = Open<ViewTiny_Baptize>();
        var lines = refit.m_arrItemRollOption;
        game.Tap(lines[1].m_btnLock);
        for (int round = 0; round < 5; round++)
        {
            var (old, jewels) = (Options, Player.m_nJewel);
            Pay(refit.m_btnBiptize);
            // One lock multiplies the price by 1.5 and the cast drops the fraction: a base of 25
            // costs 37.
            Assert.Equal(jewels - (int)(Row.m_iBapPrice * 1.5f), Player.m_nJewel);
            // Compares line by line: the locked middle one must stay, and the other two must
            // differ from their own old value in every round.
            Assert.Equal([false, true, false], old.Zip(Options, (was, now) => was == now));
            // Three distinct options ending in O3 means that none is drawn twice and that all
            // match the rod's +3.
            Assert.Equal(3, Options.Distinct().Count(option => option.EndsWith("O3")));
            Assert.Contains(LocalizationFish.Get("_Shop_OptionJustName_" + Options[2][..2]), lines[2].m_lblRealOption.Text);
        }

        game.Tap(lines[0].m_btnLock);
        game.Tap(lines[2].m_btnLock);
        // With all three lines locked there is nothing left to roll, so the button is disabled and
        // shows no price.
        Assert.Equal((false, "- -"), (refit.m_btnBiptize.m_btn.isEnabled, refit.m_btnBiptize.m_lblPrice.Text));
        game.Tap(lines[1].m_btnUnlock);
        // Two locks triple the base price: 25 becomes 75.
        Assert.Equal((true, $"{Row.m_iBapPrice * 3}"), (refit.m_btnBiptize.m_btn.isEnabled, refit.m_btnBiptize.m_lblPrice.Text));
    }

    [Theory]
    [InlineData(0, true)]
    [InlineData(1, false)]
    [InlineData(20, false)]
    public void New_options_price_and_coupon_reach_the_disk_together(int stepsUntilKilled, bool autosave)
    {
        GiveCoupon(CouponType.Coupon_Refit);
        var (old, left) = (Rod.m_strAttr, Player.m_nJewel - (Row.m_iBapPrice + 1) / 2);
        // Tapped without Pay's wait, so that the game can be ended a chosen number of steps after
        // the press.
        game.Tap(Open<ViewTiny_Baptize>().m_btnBiptize.m_btn);
        game.Step(stepsUntilKilled);
        if (autosave)
            UserInfo.SaveNow();
        string drawn = Rod.m_strAttr;
        // Ends the game without the normal quit, so the result cannot rest on a save made on
        // leaving.
        game.Restart(quit: false);
        // Even at zero steps the options already differ, so they are drawn at the press and not
        // when the roll ends.
        Assert.NotEqual(old, drawn);
        Assert.Equal((drawn, left, 0), (Rod.m_strAttr, Player.m_nJewel, Player.m_listCouponData.Count));
    }

    [Fact]
    public void A_refit_without_jewels_changes_nothing()
    {
        Player.m_nJewel = 1;
        string old = Rod.m_strAttr;
        game.Tap(Open<ViewTiny_Baptize>().m_btnBiptize.m_btn);
        game.Wait(0.6f);
        // One jewel is held, so the message must name the price less one.
        AssertTold("_Jewel_NotEnough", Row.m_iBapPrice - 1);
        Assert.Equal((old, 1), (Rod.m_strAttr, Player.m_nJewel));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_roll_that_is_interrupted_leaves_no_lock(bool tornDown)
    {
        var refit = Open<ViewTiny_Baptize>();
        game.Tap(refit.m_btnBiptize.m_btn);
        game.Wait(0.6f);
        game.Strike(Key.Escape);
        // Escape during the roll neither closes the pop-up nor lifts the lock; the two cases then
        // leave by tearing it down or by the session's own Escape.
        Assert.True(refit.Running && ViewMask.IsLock);
        if (tornDown)
            refit.Suicide();
        else
            game.Escape();
        game.Popup<ViewTiny_Bag>();
    }
}
