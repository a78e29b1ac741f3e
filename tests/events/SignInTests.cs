/// <summary>
/// Signs in day after day and checks that each day is paid once, through gaps, restarts, double
/// taps, clock changes, a full bag and missing server time. The tests move time with Restart or
/// Clock.Now, open the sheet through Open or wait for it to pop up, and compare
/// Player.m_iSignKeeypDay, SignBook.Waits and the goods counted by Owned before and after. The
/// count of days runs from 0 to 6 and returns to 0 after the seventh gift. The last test covers the
/// reward list, whose actions must also run exactly once.
/// </summary>
public class SignInTests
{
    [Fact]
    public void A_newcomer_meets_reward_welcome_and_sign_in_one_at_a_time_and_then_his_quest()
    {
        using var game = Session.Boot(SamplePlayer.Newcomer);
        new Pupil(game, Pupil.Way.OnlyHolds).Until(() => Pupil.IsAtReward);
        foreach (var kind in (Type[])[typeof(ViewTiny_TutComplete), typeof(ViewTiny_TutComplete), typeof(ViewTiny_signIn), typeof(ViewTiny_signIn)])
        {
            game.Wait(2);
            // Single fails on two open pop-ups as well as on none, which is what proves that they
            // come one at a time.
            Assert.IsType(kind, Assert.Single(UI_Root.IViewTiny.AllBelow<IView_Tiny>(), popup => popup.Running && popup.TakesEscape));
            Assert.False(View_Loading.QuestTryShow);
            game.Escape();
        }
        game.Until(() => View_Loading.QuestTryShow, seconds: 1);
        // Escape alone closed the sheets, yet the first day is signed: 10,000 + 2000 + 2300 =
        // 14,300 gold.
        Assert.Equal((10_000 + 2000 + 2300, 1), (Player.m_nGold, Player.m_iSignKeeypDay));
    }

    [Fact]
    public void A_week_is_paid_once_a_day_whatever_the_gaps_double_taps_and_kills()
    {
        using var game = Session.Boot();
        game.MeetsSignIn = true;
        // Days away before each signing. Gaps of 10 and 31 must not break the week, and the eighth
        // entry runs past its end: day 6 gives (6 + 1) % 7 = 0, then day 7 earns gift 1 again.
        int[] gaps = [0, 1, 1, 10, 1, 31, 1, 1];
        foreach (var (day, gap) in gaps.Index())
        {
            game.Restart(quit: false, TimeSpan.FromDays(gap));
            var signIn = game.Popup<ViewTiny_signIn>();
            var (id, count) = DailySignData.Of(day % 7 + 1, level: 1);
            int before = Owned(id);
            game.Tap(signIn.m_btnSign);
            // Button and card of the day are both tapped and the game is killed at once; the gift
            // must still arrive exactly once. Cards count from 0, while DailySignData.Of counts
            // days from 1.
            game.Tap(signIn.m_arrSignItem[day % 7]);
            game.Restart(quit: false);
            game.Wait(1);
            Assert.False(OpenPopups.Top is ViewTiny_signIn);
            Assert.Equal((before + count, (day + 1) % 7), (Owned(id), Player.m_iSignKeeypDay));
        }
    }

    [Fact]
    public void Midnight_brings_the_next_gift_and_ends_a_double_day_and_a_clock_set_back_begins_the_week_anew()
    {
        using var game = Session.Boot();
        User.m_bDailySignDouble = true;
        for (int day = 1; day <= 2; day++)
        {
            // Once the clock has moved on, the running game may take up to a minute to notice the
            // new day.
            game.Until(() => SignBook.Waits, seconds: 61);
            game.TapAndSettle(Open(game).m_btnSign);
            Assert.Equal((day, false), (Player.m_iSignKeeypDay, SignBook.Waits));
            Assert.False(Open(game).m_btnSign.isEnabled);
            // The double outlasts the signing on its own day and is gone after the next day's.
            Assert.Equal(day == 1, User.m_bDailySignDouble);
            Clock.Now += TimeSpan.FromDays(1);
        }
        game.Restart(away: TimeSpan.FromDays(-5));
        // After a step back of five days the button is locked and the count falls to 0; the
        // following start opens the week again.
        Assert.False(Open(game).m_btnSign.isEnabled);
        Assert.Equal(0, Player.m_iSignKeeypDay);
        game.Restart();
        Assert.True(Open(game).m_btnSign.isEnabled);
    }

    [Fact]
    public void A_full_bag_keeps_the_day_open_and_leads_to_the_bag()
    {
        using var game = Session.Boot();
        (Player.m_iSignKeeypDay, Player.m_nBagSlot) = (1, Player.m_listProp.Count);
        // The bag has exactly as many slots as items, so the second day's bait finds no room and
        // the day must stay unsigned.
        game.Tap(Open(game).m_btnSign);
        game.Tap(game.Popup<ViewTiny_BagFull>().m_btnYes2);
        game.Popup<ViewTiny_Bag>();
        Assert.Equal((1, true), (Player.m_iSignKeeypDay, SignBook.Waits));

        Player.m_nBagSlot++;
        User.m_bDailySignDouble = true;
        game.Tap(Open(game).m_btnSign);
        // One slot more is enough, and the double is counted in the 10.
        Assert.Equal(10, Owned("Bait_0100_01"));
    }

    [Fact]
    public void Any_gift_of_the_table_marks_the_day_and_a_rod_always_needs_a_slot()
    {
        using var game = Session.Boot();
        game.ExpectsErrors = true;
        const string Rod = "Rod_0010_01";
        // All four calls must raise the day, even with an empty id, though three errors are
        // logged. The rod ignores the count of 3 and is stored with 20 and an attribute.
        foreach (string id in (string[])[Rod, "Ie_exp_01", "Sr_0010_01", ""])
            SignBook.Sign(Clock.Now, id, 3);
        Assert.Equal((4, true), (Player.m_iSignKeeypDay, User.NeedsSlot(Rod)));
        Assert.True(Player.m_listProp[^1] is { m_strPropID: Rod, m_nCount: 20, m_strAttr: not "" });
        Assert.Equal(3, game.Errors.Count);
    }

    [Fact]
    public void Without_the_servers_time_nothing_is_signed()
    {
        using var partners = Partners.Start("online");
        // Set before Boot, so that no request of this session gets a usable time.
        partners.Always("gettime", Fault.Says(""));
        using var game = Session.Boot("angler", partners);
        game.ExpectsErrors = true;
        var (days, answers) = (Player.m_iSignKeeypDay, new List<bool>());
        ViewTiny_signIn.GetIsCanSign(answers.Add);
        var signIn = Open(game);
        CommonUIReminder.DestroyGameObj();
        game.Tap(signIn.m_btnSign);
        Assert.Equal(LocalizationFish.Get("_Net_ConnetFailed"), Session.Toast);
        Assert.Equal(days, Player.m_iSignKeeypDay);
        // Holds whether the callback was given false or was not called; what matters is that it
        // did not hear true.
        Assert.DoesNotContain(true, answers);
    }

    [Fact]
    public void As_a_queued_pop_up_it_opens_after_a_moment_and_frees_the_input()
    {
        using var game = Session.Boot();
        game.ClosePopups();
        PreStart.GoCoroutine(SingleView<ViewTiny_signIn>.Instance.Act_QueueIn());
        game.Wait(0.2f);
        // Input is locked while the queue waits and no sheet is up yet. The tap that follows works
        // only if the lock is released.
        Assert.True(ViewMask.IsLock && OpenPopups.Top == null);
        game.TapAndSettle(game.Popup<ViewTiny_signIn>().m_btnSign);
        Assert.Equal(1, Player.m_iSignKeeypDay);
    }

    /// <summary>
    /// A gift row holds from its level up to the next one, so 15 still uses the row of 1, and 30
    /// that of 16.
    /// </summary>
    [Theory]
    [InlineData(15, 1)]
    [InlineData(16, 16)]
    [InlineData(30, 16)]
    [InlineData(31, 31)]
    public void The_gifts_grow_with_the_level(int level, int band)
    {
        using var game = Session.Boot();
        Assert.Equal(GameData.ListSign.First(row => row.m_Level == band).m_RewardCount, DailySignData.Of(1, level).count);
    }

    [Fact]
    public void The_list_of_rewards_runs_each_action_once_at_its_close_its_replacement_or_the_end_of_the_game()
    {
        using var game = Session.Boot();
        game.ClosePopups();
        int gold = Player.m_nGold;
        Show(1);
        game.Escape();
        // Escape must leave the list open and its action pending.
        Assert.Equal(gold, Player.m_nGold);
        // Replacing the first list runs its action, which adds 1.
        var list = Show(10);
        var line = list.m_grid.Node.GetBelow<ViewItem_CDKItem>();
        var (icon, words) = (line.m_icon.Node.Position.X, line.m_content.Node.Position.X);
        line.SetPos(5);
        Assert.Equal((icon + 5, words + 5), (line.m_icon.Node.Position.X, line.m_content.Node.Position.X));
        game.Tap(list.m_sure);
        // A second click on the closed list, called directly because it can no longer be tapped;
        // it must not add 10 again.
        list.m_sure.onClick!(null!);
        game.Wait(1);
        Assert.True(OpenPopups.Top == null);
        Show(100);
        game.Restart();
        // 1 by replacement, 10 by the button and 100 by the end of the game. The different powers
        // of ten would reveal an action that was skipped or repeated.
        Assert.Equal(gold + 111, Player.m_nGold);

        ViewTiny_CDKShow Show(int count)
        {
            ViewTiny_CDKShow.Instance.Show([new() { id = "Ie_gold_01", total = count }], () => Player.m_nGold += count);
            return game.Popup<ViewTiny_CDKShow>();
        }
    }

    static ViewTiny_signIn Open(Session game)
    {
        game.ReturnToSpot();
        game.TapAndSettle(InGameUICtrl.InGameAction.m_btnSign);
        return game.Popup<ViewTiny_signIn>();
    }

    /// <summary>
    /// Gold, jewels, energy and keys are kept as counters outside the bag; other ids are looked up
    /// there, and an absent item counts as 0.
    /// </summary>
    static int Owned(string id) => GameData.IsGold(id) ? Player.m_nGold
        : GameData.IsCash(id) ? Player.m_nJewel
        : GameData.IsEnergy(id) ? Player.m_nEnergy
        : GameData.IsKey(id) ? MarkMgr.Instance.GetCount(NumMarkType.TreasureChest)
        : User.FindItem(id)?.m_nCount ?? 0;
}
