/*
 * Plays the points account, its raffle, the credit exchange and the credit given at sign-in
 * against simulated partner servers. Start boots the game and waits for the account; Draw goes on
 * from there, scripting the server's answer and opening the cards of the best box. Faults are
 * queued with Next or set with Always before the request that should meet them. Results are
 * compared on three sides: the game's static state in FishBillManager and Player, the server's own
 * Service.Account, and what the screen or the last toast says.
 */
using Partner;

public class RaffleTests : AtTheServers
{
    /// <summary>
    /// Positions in the best box, counted from zero. Its cards read 5 元, x100, x60, x80,000 and
    /// x40,000, so row 1 is 100 jewels and row 4 is 40,000 gold.
    /// </summary>
    const int CreditRow = 0, JewelRow = 1, GoldRow = 4;

    PointsService Service => partners.Party<PointsService>();
    /// <summary>
    /// Indexing from the end throws when no toast has been shown yet, so read it after an action
    /// that must show one.
    /// </summary>
    string LastToast => (string)partners.HeardOf("ShowMsg")[^1].Args[0]!;

    [Fact]
    public void The_account_follows_the_login_the_points_and_the_network()
    {
        Start();
        Assert.Equal((FishBillManager.Collecting, 4), (FishBillManager.billState, BillData.allBillDatas.Count));
        List<bool> heard = [];
        // Plain assignment puts this list in the place of whatever listened before.
        FishBillManager.billStateChange = heard.Add;
        // Three rounds of 100 gold and one point. The last is marked isFromCdk, and the listener
        // must hear true for that one alone.
        for (int i = 0; i < PointsService.PointsForADraw; i++)
            FishBillManager.RequestUpdateGold(100, 1, isFromCdk: i == 2);
        game.Step(2);
        Assert.Equal([false, false, true], heard);
        Assert.Equal((FishBillManager.Ready, 300), (FishBillManager.billState, FishBillManager.gold));
        Device.HasNetwork = () => false;
        // No step lies between the loss of the network and this check, so the state has to follow
        // at once.
        Assert.Equal(FishBillManager.Off, FishBillManager.billState);

        game.Restart();
        game.Until(() => FishBillManager.billState == FishBillManager.Ready);
        // The login body is a form whose first field is content=; the prefix is cut off and the
        // rest decoded from Base64 to find the account name.
        Assert.Contains(PointsService.AccountName, Publisher.FromBase64(partners.HeardOf("points/login")[^1].Text.Split('&')[0]["content=".Length..]));
    }

    [Fact]
    public void What_was_surely_not_sent_goes_up_with_the_next_report()
    {
        Start();
        var carry = Web.Carrier;
        // A connection error means that the request did not reach the server, so its amounts can
        // be sent again without being counted twice.
        Web.Carrier = _ => Task.FromException<byte[]>(new HttpRequestException(HttpRequestError.ConnectionError));
        for (int i = 0; i < 2; i++)
            FishBillManager.RequestUpdateGold(100, 1, isFromCdk: false);
        game.Step(2);
        Assert.Equal(0, Service.Account.Gold);
        Web.Carrier = carry;
        // Both unsent reports must outlive the restart and go up together: 2 × 100 gold and 2
        // points.
        game.Restart(quit: false);
        game.Until(() => FishBillManager.billState != FishBillManager.Off);
        Assert.Equal((200, 2), (Service.Account.Gold, Service.Account.Points));
    }

    /// <summary>
    /// The two cases set switch and store against each other: with the switch off a named store
    /// brings no call to the points service, with it on an EMPTY store still signs in.
    /// </summary>
    [Theory]
    [InlineData(false, NuSdkManager.SDK_CHANNEL_ANDROID.HUAWEI)]
    [InlineData(true, NuSdkManager.SDK_CHANNEL_ANDROID.EMPTY)]
    public void Only_the_switch_lets_it_sign_in_also_without_a_store(bool raffle, NuSdkManager.SDK_CHANNEL_ANDROID store)
    {
        Use("online", edition => edition with { raffle = raffle, store = store });
        Boot();
        game.Wait(3);
        Assert.Equal((raffle, raffle), (partners.Heard.Any(call => call.Target == "points"), FishBillManager.billState != FishBillManager.Off));
    }

    [Fact]
    public void Bad_replies_change_neither_balances_nor_boxes()
    {
        Start();
        game.FillPointsAccount(700);
        // Each result breaks one rule: negative gold, an amount that is not a number, an award of
        // 1e30, an awardtype of 7, and box rows with index 9 or a negative award. The valid fields
        // beside them must not be applied either, so a reply counts whole or not at all.
        object[] results =
        [
            new { gold = "-1", jfpoint = "1", amount = "0" },
            new { gold = "1", jfpoint = "1", amount = "NaN" },
            new { gold = 0, jfpoint = 0, lottery = new { awardtype = "2", awardval = "1e30" } },
            new { gold = 0, jfpoint = 0, lottery = new { awardtype = "7", awardval = "5" } },
            new[] { new { boxindex = "9", awardtype = "2", awardval = "5", cost = "1" }, new { boxindex = "1", awardtype = "2", awardval = "-5", cost = "1" } },
        ];
        Fault[] faults = [Fault.Refuse, Fault.Status(500), Fault.Says(""), Fault.Says("e30="), Fault.Says("<html>"), .. results.Select(result => Fault.Says(SignedCall.Bare(new { code = 101, result })))];
        foreach (var fault in faults)
        {
            // Stays in force for the four requests below, so each kind of request meets each
            // fault.
            partners.Always("points/", fault);
            FishBillManager.Request("");
            FishBillManager.RequestUpdateGold(5, 1, isFromCdk: false);
            FishBillManager.RequestConfig();
            FishBillManager.RequestOpenBox(1, (_, _) => Assert.Fail("An award"));
            game.Step(2);
            // The filled account stands at 700 gold, 3 points and no credit, with 20 rows over the
            // four boxes. Even the 5 gold and 1 point just reported must not show up without a
            // good reply.
            Assert.Equal((700, 3, 0, 20), (FishBillManager.gold, FishBillManager.jfpoint, FishBillManager.bill, BillData.allBillDatas.Values.Sum(rows => rows.Count)));
        }
    }

    [Fact]
    public void The_list_says_what_is_missing_and_asks_before_a_lesser_box()
    {
        Start();
        // One obstacle per case, except the last: there gold, points and network are all missing
        // and the toast names the network, so that check has to win over the others.
        foreach (var (gold, points, online, toast) in new[] { (200, 3, true, "抽奖金币不足"), (9000, 2, true, "奖金鱼不足"), (0, 0, false, "网络连接失败") })
        {
            game.FillPointsAccount(gold, points);
            var refusing = game.OpenBill<ViewTiny_BillList>();
            // Switched off after the list is open, since offline the list would not open at all.
            Device.HasNetwork = () => online;
            game.TapAndSettle(refusing.billRaffleBtn);
            Assert.Equal(LocalizationFish.Get(toast), LastToast);
            Assert.False(refusing.lampManager.isShow || refusing.billBoxes.Any(row => row.lightShow.Active));
            game.TapAndSettle(refusing.btnClose);
            game.Wait(1);
        }
        Device.HasNetwork = () => true;
        // 2001 gold lights the box at index 2. The question must then name the gap to the next
        // box: 2001 + 7,999 = 10,000.
        game.FillPointsAccount(2001);
        var list = game.OpenBill<ViewTiny_BillList>();
        Assert.Equal(("txt_cj2", true, true), (list.btnText.SpriteName, list.lampManager.isShow, list.billBoxes[2].lightShow.Active));
        int[] lamps = [.. list.lampManager.lamps.Select(lamp => lamp.index)];
        // Neighbouring lamps are one state apart and wrap round: if the first is at state s, the
        // lamp at place p is at (s + p) % States.
        Assert.Equal(lamps.Select((_, place) => (lamps[0] + place) % BillLamp.States), lamps);
        // The help sheet has two ways out, its button and Escape. While it is open it covers the
        // list, so a tap on the draw button must throw.
        foreach (var close in (Action[])[() => game.TapAndSettle(list.btnHelpClose), game.Escape])
        {
            game.TapAndSettle(list.btnHelp);
            Assert.Throws<InvalidOperationException>(() => game.Tap(list.billRaffleBtn));
            close();
            game.Wait(0.5f);
        }
        game.Tap(list.billRaffleBtn);
        var question = game.Popup<ViewTiny_Common>();
        Assert.Matches(@"\]7,999\[.*\]史诗抽奖\[", question.m_lblContent.Text);
        game.TapAndSettle(question.m_btnAquaB);
        game.Escape();
        game.Wait(1);
        Assert.True(ViewInner_InGameAction.Instance.IsUndisturbed);
        // Backing out of the question must leave nothing sent, as a request would already spend
        // the account.
        Assert.Empty(partners.HeardOf("openbox"));
    }

    /// <summary>
    /// With a good answer the picked card shows the drawn row. Without any answer 80,000 gold takes
    /// its place, although the server drew jewels. An answer eight seconds late still counts, and
    /// then the 100 jewels are given. Cases without taps must end with a picked card all the same.
    /// </summary>
    [Theory]
    [InlineData(JewelRow, "well", true, 0, 100, "x100")]
    [InlineData(GoldRow, "well", false, 40000, 0, "x40,000")]
    [InlineData(JewelRow, "silent", true, 80000, 0, "x80,000")]
    [InlineData(JewelRow, "late 8", false, 0, 100, "x100")]
    public void The_picked_card_shows_what_is_given(int row, string fault, bool taps, int gold, int jewels, string shown)
    {
        var raffle = Draw(row, Fault.Read(fault)!);
        var before = Wealth.Now;
        Assert.Equal(["5 元", "x100", "x60", "x80,000", "x40,000"], raffle.cards.Select(card => card.lblCount.Text));
        // Too early: neither this tap nor Escape may end the draw, so the time display still has
        // to appear, 4.3 to 5.1 seconds later.
        game.Tap(raffle.cards[0].onclick);
        game.Escape();
        Assert.Equal(4.7, game.Until(() => raffle.time.Node.Active), 0.4);
        if (taps)
        {
            // Two taps in a row on different cards; Single below fails unless exactly one card
            // ends up selected.
            game.Tap(raffle.cards[3].onclick);
            game.Tap(raffle.cards[1].onclick);
        }
        game.Until(() => raffle.cards.All(card => card.contents.Active));
        Assert.Equal(shown, raffle.cards.Single(card => card.selectLight.Active).lblCount.Text);
        // The five awards have different texts. After the late answer two cards share one, which
        // leaves four.
        Assert.Equal(fault == "late 8" ? 4 : 5, raffle.cards.DistinctBy(card => card.lblCount.Text).Count());
        game.Wait(5);
        // The draw is paid from the points account, so the player's own gold and jewels change by
        // the award alone, and once.
        Assert.Equal((before.Gold + gold, before.Jewels + jewels), (Player.m_nGold, Player.m_nJewel));
        Assert.True(ViewInner_InGameAction.Instance.IsUndisturbed);
        game.OpenGiftCodes();
    }

    [Fact]
    public void Gold_stands_in_for_one_lost_answer_and_not_for_the_next_which_may_still_come_late()
    {
        Draw(JewelRow, Fault.Silent);
        var before = Wealth.Now;
        game.Until(() => Player.m_nGold > before.Gold, seconds: 30);
        game.ReturnToSpot();
        // The account is spent although its answer was lost.
        Assert.Equal((0, 0), (FishBillManager.gold, FishBillManager.jfpoint));
        game.FillPointsAccount(50001);
        partners.Next("openbox", Fault.Late(9));
        game.StartRaffle(game.OpenBill<ViewTiny_BillList>());

        // The second lost answer brings a toast in place of gold. This wait relies on no toast
        // having been shown earlier in the test.
        game.Until(() => partners.HeardOf("ShowMsg").Length > 0);
        Assert.Equal(LocalizationFish.Get("网络连接失败"), LastToast);
        game.Until(() => ViewInner_InGameAction.Instance.IsUndisturbed, seconds: 2);
        // Time for the answer, held back nine seconds, to arrive after the cards have closed. The
        // total is then 80,000 gold from the first draw and 100 jewels from the second.
        game.Wait(6);

        Assert.Equal((before.Gold + 80000, before.Jewels + 100), (Player.m_nGold, Player.m_nJewel));
    }

    [Theory]
    [InlineData(true), InlineData(false)]
    public void No_end_of_the_game_over_the_cards_loses_the_award(bool quits)
    {
        Draw(JewelRow, Fault.Well);
        int jewels = Player.m_nJewel;
        // The answer is in but no card has been picked when the game ends.
        game.Wait(1);
        game.Restart(quits);
        // The second restart shows that the award is neither lost nor paid again: 100 jewels in
        // all.
        game.Restart(quit: false);
        Assert.Equal(jewels + 100, Player.m_nJewel);
    }

    /// <summary>
    /// Amounts up to 20,000 are written out. Above that Chinese counts in 万 (10,000) and 亿
    /// (100,000,000), so 3,000,000 is 300万, while English uses millions.
    /// </summary>
    [Theory]
    [InlineData("zh", "x9,999 x20,000 x300万 x2.5亿"), InlineData("en", "x9,999 x20,000 x3M x250M")]
    public void Large_awards_are_written_short(string language, string expected)
    {
        // A local that hides the inherited game, so this test runs without the servers.
        using var game = Session.Boot("angler", language: language);
        Assert.Equal(expected, string.Join(' ', new[] { 9999, 20_000, 3e6f, 2.5e8f }.Select(amount => BillAwards.Amount(BillData.Gold, amount))));
    }

    [Theory]
    [InlineData(FitOption.Aspect_Universal, 0, 1, 1), InlineData(FitOption.Aspect_High, 85, 0.8f, 0.8f)]
    [InlineData(FitOption.Aspect_Higher, 80, 0.8f, 0.8f), InlineData(FitOption.Aspect_Full, 0, 1, 1.15f)]
    public void The_cards_can_borrow_the_top_bar_and_suit_any_screen(FitOption screen, float lift, float width, float height)
    {
        var raffle = Draw(JewelRow, Fault.Well);
        float y = raffle.bg.Position.Y;
        // Sets the static property by reflection to imitate a screen shape. It takes effect on the
        // cards when _FitScreen runs again.
        typeof(FitMode).GetProperty(nameof(FitMode.eFitOption))!.SetValue(null, screen);
        raffle._FitScreen();
        raffle.InitTopInfo();
        game.Wait(1);
        Assert.Equal((y + lift, new(width, height, 1)), (raffle.bg.Position.Y, raffle.bg.Scale));
        // The greater depth is drawn in front, so the borrowed top bar is not covered by the
        // cards.
        Assert.True(ViewInner_CommonTop.Instance.mPanel.Depth > raffle.mPanel.Depth);
    }

    [Fact]
    public void Phone_credit_is_collected_and_never_paid_out()
    {
        var raffle = Draw(CreditRow, Fault.Well);
        game.PickCard(raffle.cards[0]);
        var got = game.Popup<ViewTiny_BillGet>();
        Assert.Equal(("5 元话费卡", "已累计 5 元"), (got.billNums.Text, got.billTips.Text));
        game.TapAndSettle(got.btnGet);
        // 5.5 is short of 50 by 44.5, which the tip spells out. At 50 the tip is empty and the
        // button answers with the network toast. The server's credit stays the same in both cases.
        foreach (var (credit, tip, toast) in new[] { (5.5m, "累计 50 元可兑换，还差 44.5 元", "话费不足"), (50m, "", "网络连接失败") })
        {
            game.FillPointsAccount(0, credit: credit);
            var exchange = game.OpenBill<ViewTiny_BilExchange>();
            game.TapAndSettle(exchange.btnExchange);
            Assert.Equal((tip, LocalizationFish.Get(toast), credit), (exchange.billTips.Text, LastToast, Service.Account.Credit));
            game.TapAndSettle(exchange.btnClose);
            game.Wait(1);
        }
    }

    [Fact]
    public void A_day_of_credit_stays_open_without_a_network_and_a_box_without_rows_opens_nothing()
    {
        Start();
        game.Tap(ViewInner_InGameAction.Instance.m_btnSign);
        var signIn = game.Popup<ViewTiny_signIn>();
        // Cut off with the sheet already open, so it is the signing itself that fails and leaves
        // the day at 0.
        Device.HasNetwork = () => false;
        game.TapAndSettle(signIn.m_btnSign);
        Assert.Equal((LocalizationFish.Get("网络连接失败"), 0), (LastToast, Player.m_iSignKeeypDay));

        // The four boxes have no rows for this index, so In must return without sending a draw.
        ViewTiny_BillRaffle.index = 5;
        SingleView<ViewTiny_BillRaffle>.Instance.In();
        Assert.Empty(partners.HeardOf("openbox"));
    }

    [Fact]
    public void The_first_two_sign_ins_give_credit_and_a_failed_one_leaves_the_day_open()
    {
        Start();
        Player.m_iSignKeeypDay = 4;
        var before = Wealth.Now;
        // Used up one per request: two failures, then the normal answer. The returned days are
        // therefore 0, 0 and 1, although the count stood at 4 before.
        partners.Next("qd", Fault.Status(500), Fault.Cut);
        foreach (int kept in (int[])[0, 0, 1])
            Assert.Equal(kept, SignIn());
        Assert.Equal((LocalizationFish.Get("已领取"), 0.5m), (LastToast, Service.Account.Credit));
        NextDay();
        // The first day gave 0.5 and the second adds 5. Gold is unchanged, so credit replaces the
        // usual gift.
        Assert.Equal((2, 5.5f, before.Gold), (SignIn(), FishBillManager.bill, Player.m_nGold));
        (Player.m_iSignKeeypDay, int gifts) = (0, partners.HeardOf("qd").Length);
        Preferences.Set("billRequestState", 7);
        partners.Party<ServerParameters>().Values["isTapAd"] = 0;
        NextDay();
        // With the server's parameter at 0 the day is marked without another qd call; gifts holds
        // the number of calls made before.
        Assert.Equal((1, gifts), (SignIn(), partners.HeardOf("qd").Length));

        void NextDay()
        {
            // Saved first so that values set directly on Player are still there after the restart.
            UserInfo.SaveNow("Test");
            game.Restart(away: TimeSpan.FromDays(1));
            AwaitAccount();
        }

        int SignIn()
        {
            game.Wait(1);
            game.Tap(ViewInner_InGameAction.Instance.m_btnSign);
            game.TapAndSettle(game.Popup<ViewTiny_signIn>().m_btnSign);
            game.ReturnToSpot();
            return Player.m_iSignKeeypDay;
        }
    }

    [Fact]
    public void Credit_that_comes_after_the_sheet_has_closed_marks_its_day_once()
    {
        Start();
        // The answer takes ten seconds, during which the sheet is signed and closed twice. The
        // second round must not send another request.
        partners.Next("qd", Fault.Late(10));
        for (int sheet = 0; sheet < 2; sheet++)
        {
            game.Tap(ViewInner_InGameAction.Instance.m_btnSign);
            game.TapAndSettle(game.Popup<ViewTiny_signIn>().m_btnSign);
            game.ReturnToSpot();
        }
        game.Until(() => Player.m_iSignKeeypDay > 0);
        // Extra time in which a second marking of the day would show.
        game.Wait(3);
        Assert.Equal((1, 1, 0.5m), (Player.m_iSignKeeypDay, partners.HeardOf("qd").Length, Service.Account.Credit));
    }

    void Start()
    {
        Boot();
        AwaitAccount();
    }

    void AwaitAccount()
    {
        // Balances written before the account has arrived could be overwritten by it, so tests
        // wait here first.
        game.Until(() => FishBillManager.isGetUserBillInfo);
        game.ClosePopups();
    }

    /// <summary>From the best box.</summary>
    ViewTiny_BillRaffle Draw(int row, Fault fault)
    {
        Start();
        // Draws picks the row the server answers with, and the fault applies to the next openbox.
        // Both must be set before the raffle starts, as must the 50,001 gold that reaches the best
        // box.
        Service.Draws = row;
        partners.Next("openbox", fault);
        game.FillPointsAccount(50001);
        return game.StartRaffle(game.OpenBill<ViewTiny_BillList>());
    }
}
