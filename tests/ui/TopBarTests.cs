/// <summary>
/// Runs the booted game against its top bar and the counters, badges and dialogs around it. The
/// constructor slides the bar in with the player's head part and waits a second, so each test
/// starts from a bar at rest. Tests then write to static state such as Player, Clock or User, let
/// game time pass, and read labels, positions and flags. The session field stands before the bar
/// field because initialisers run in that order and the bar's instance is fetched from the booted
/// game.
/// </summary>
public sealed class TopBarTests : IDisposable
{
    readonly Session game = Session.Boot(language: "en");
    readonly ViewInner_CommonTop bar = ViewInner_CommonTop.Instance;

    public TopBarTests()
    {
        bar.TryIn(10, TopInMode.With_Head);
        game.Wait(1);
    }

    public void Dispose() => game.Dispose();

    [Fact]
    public void Counters_follow_the_player_and_leave_no_shadows_behind()
    {
        var gold = RoleValueCtrl.Instance.currGold;
        // Fifty separate changes, not one of 50, so that whatever label a single change brings up
        // gets the chance to pile up. Starting from 10,000 they make 10,050.
        for (int i = 0; i < 50; i++)
            Player.m_nGold++;
        Player.m_nEnergy = 90;
        game.Wait(1);
        Assert.Equal(VemuUtil.GetMoneyI32(10_050), gold.m_lblContent.Text);
        Assert.Equal("90/75", bar.currEnergy.m_lblContent.Text);
        // However many labels the changes created, one may still be visible; the rest must have
        // faded to zero.
        Assert.Single(gold.Node.AllBelow<Label>(), label => label.Alpha > 0);
    }

    [Fact]
    public void Only_nonsense_in_the_gold_resets_the_gold()
    {
        // A negative jewel count must leave the gold at 10,000; only negative gold itself turns
        // into 50,000.
        Player.m_nJewel = -1;
        Assert.Equal(10_000, Player.m_nGold);
        Player.m_nGold = -1;
        Assert.Equal(50_000, Player.m_nGold);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Quick_gains_pay_each_level_once_also_after_the_bar_was_hidden(bool shown)
    {
        var (jewels, energy) = (Player.m_nJewel, Player.m_nEnergy);
        // In the hidden case both gains arrive while the bar is off, and what they earn must still
        // be there once it is shown.
        bar.SetTopBarActive(shown);
        bar.ResetTopBar(bMain: false);
        Player.m_iExp = GameData.GetMinExp(2);
        game.Step(2);
        // The middle of level 4, rounded up. It comes two steps after the first gain, and it is
        // why the fill is expected near one half below.
        Player.m_iExp = (GameData.GetMinExp(4) + GameData.GetMaxExp(4) + 1) / 2;
        bar.SetTopBarActive(true);
        game.Wait(1.5f);
        // The 6 jewels and 45 energy divide evenly into three level-ups of 2 and 15; paying one
        // level twice would overshoot both.
        Assert.Equal((4, jewels + 6, energy + 45), (Player.m_nLevel, Player.m_nJewel, Player.m_nEnergy));
        Assert.Equal($"{Player.m_nEnergy}/81", bar.currEnergy.m_lblContent.Text);
        // The bar grows before the player's eyes.
        bar.ResetTopBar(bMain: true);
        game.Wait(0.5f);
        Assert.InRange(bar.m_exp.LevelPercentFillAmount, 0.45f, 0.55f);
    }

    [Fact]
    public void Energy_comes_back_with_time()
    {
        Player.m_nEnergy = 10;
        game.Wait(2);
        Clock.Now += TimeSpan.FromDays(1);
        // A whole day has passed, yet the energy must stop at the limit of 75. The 70 seconds only
        // bound the wait.
        game.Until(() => Player.m_nEnergy == 75, seconds: 70);
        Assert.Equal("75/75", bar.currEnergy.m_lblContent.Text);
    }

    [Fact]
    public void Back_at_home_asks_before_it_quits()
    {
        ViewInner_CommonTop.TryExit();
        game.Wait(0.6f);
        game.Escape();
        game.Wait(0.5f);
        // Escape has to close the question without quitting, so that the second attempt below can
        // open a new one and confirm it.
        Assert.True(ViewTiny_Common.Instance == null && !Device.WantsToQuit);
        ViewInner_CommonTop.TryExit();
        game.Wait(0.6f);
        game.Tap(ViewTiny_Common.Instance!.m_btnAquaB);
        Assert.True(Device.WantsToQuit);
    }

    [Fact]
    public void A_second_slide_waits_for_the_first()
    {
        bar.SwitchTopBar_AtOnce(bIn: false, bMain: false);
        // Called in the same frame as the slide out. At 0.3 seconds the bar must still be up with
        // its old head part; only by 0.8 seconds is it down with the back part.
        bar.SwitchTopBar_AtOnce(bIn: true, bMain: true);
        game.Wait(0.3f);
        Assert.True(bar.m_tmTopBar.Position.Y > 120 && bar.m_tmWithHead.Active);
        game.Wait(0.5f);
        Assert.True(bar.m_tmTopBar.Position.Y == 0 && bar.m_tmWithBack.Active);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_bar_leaves_and_comes_back_with_its_other_part(bool withPlayer)
    {
        // Puts the opposite part on the bar first, so that the switch really has something to
        // exchange.
        bar.ResetTopBar(!withPlayer);
        bar.SwitchTopBar(withPlayer, bAtOnce: false, bGap: true);
        game.Wait(0.6f);
        // At this moment the bar is out of view and already carries the new part, so the exchange
        // is not seen.
        Assert.Equal((bar.m_tmTopBarOut.Position.Y, withPlayer), (bar.m_tmTopBar.Position.Y, bar.m_tmWithHead.Active));
        game.Wait(0.8f);
        Assert.Equal(bar.m_tmTopBarIn.Position.Y, bar.m_tmTopBar.Position.Y);
    }

    [Fact]
    public void On_the_way_into_a_screen_there_is_no_way_back()
    {
        ViewInner_CommonTop.SetCurrToLock();
        Assert.False(bar._Exit() || ViewInner_CommonTop.IsInGame());
        ViewInner_CommonTop.SetCurrUI(CurrUIView.InGame);
        Assert.True(ViewInner_CommonTop.IsInGame() && !ViewMask.IsLock);
    }

    [Fact]
    public void A_voucher_of_either_craft_stands_on_the_button_once()
    {
        var button = new Node("button", UI_Root.IViewTiny);
        Node Ask() => MarkMgr.Instance.Ask_CouponMark(button, Vector3.Zero);
        User._NewCouponData("Coupon_box_0001", VemuUtil.DateToStr(Clock.Now.AddDays(1)), CouponType.Coupon_Chest, "");
        Assert.True(Ask() == null);
        User._NewCouponData("Coupon_refit_0001", VemuUtil.DateToStr(Clock.Now.AddDays(1)), CouponType.Coupon_Refit, "7");
        // Operands run left to right: the first call makes the mark, the second finds it there and
        // answers null.
        Assert.True(Ask() != null && Ask() == null);
        Assert.Equal(1, button.Count);
    }

    [Fact]
    public void Key_badges_follow_the_keys()
    {
        MarkAttr_New entry = Sign(NumMarkType.TreasureChest), silver = Sign(NumMarkType.Chest_Sliver), king = Sign(NumMarkType.Chest_King);
        Player.m_iBoxKey_Silver = 2;
        // The second change must update the badge made by the first: the text becomes x3 and the
        // parent still has one child.
        Player.m_iBoxKey_Silver = 3;
        Assert.Equal((true, true, false), (entry.m_bAlive, silver.m_bAlive, king.m_bAlive));
        Assert.Equal(("x3", 1), (silver.m_goMark.GetBelow<Label>().Text, silver.m_goParent.Count));
        // The badge's parent goes while keys remain, so the next two changes must cope with a node
        // that no longer exists.
        silver.m_goParent.DestroyNow();
        Player.m_iBoxKey_Silver = 1;
        Player.m_iBoxKey_Silver = 0;
        Assert.False(entry.m_bAlive || silver.m_bAlive);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_coin_flies_into_its_counter_and_credits_nothing(bool isJewel)
    {
        var coin = Resources.Make("GoldJewel/Gold", UI_Root.IViewTiny);
        coin.Get<GoldPosition>().Init(isJewel);
        RoleValue value = isJewel ? RoleValueCtrl.Instance.currJewel : RoleValueCtrl.Instance.currGold;
        var counter = value.m_tmContent;
        // The variable is never assigned again, so this comes true through the node's own equality
        // once the coin is destroyed.
        game.Until(() => coin == null, seconds: 2);
        game.Wait(0.1f);
        // The counter swells as the coin lands and is back at scale 1 0.3 seconds later, with the
        // gold still at 10,000.
        Assert.True(counter.Scale.X > 1.1f);
        game.Wait(0.3f);
        Assert.Equal((1, 10_000), (counter.Scale.X, Player.m_nGold));
    }

    /// <summary>
    /// Every mark gets a parent of its own, so a child count there concerns that mark alone.
    /// </summary>
    static MarkAttr_New Sign(NumMarkType type)
    {
        var mark = new MarkAttr_New { m_eType = type, m_goParent = new Node("button", UI_Root.IViewTiny) };
        MarkMgr.Instance.SignMarkNew(mark);
        return mark;
    }
}
