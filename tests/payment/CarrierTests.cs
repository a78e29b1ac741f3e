/*
 * Buys through carrier billing against simulated partners and checks which route is chosen, what
 * the partner hears, what is credited and what stays on record. Begin starts the partners and a
 * session with a given mode, store name, channel and SIM, and Boot also waits until the game is
 * playable; tests that name a Road use the inherited Open instead. Partner answers are queued
 * before the purchase they belong to, and game.Wait then gives them time to arrive. The asserts
 * compare jewels, ledger, order book and the calls heard by the partners.
 */
using Partner;
using static eSDKMode;

public class CarrierTests : AtTheTill
{
    [Theory]
    [InlineData(C_One, "QIHOO", "", "123", "nil qihoo")]
    [InlineData(C_One, "mi", "", "123", "nil mi")]
    [InlineData(C_One, "mm", "oppo", "123", "mm nil")]
    [InlineData(C_One, "match", "oppo", "123", "nil nil")]
    [InlineData(C_One, "all", "oppo", "123", "nil nil")]
    [InlineData(A_MergeOne, "union", "dj.wdj", "456", "union wdj")]
    [InlineData(A_MergeOne, "mm", "yq", "123", "nil pyw")]
    [InlineData(A_MergeOne, "oppo", "oppo", "123", "nil nil")]
    [InlineData(A_MergeAll, "cm", "nearme.gamecenter", "789", "telcom oppo")]
    [InlineData(A_MergeOnly4, "cm", "unknown", "000", "nil nil")]
    [InlineData(C_IOS, "ios", "appstore", "123", "nil ios")]
    public void The_mode_the_names_and_the_card_choose_the_routes(eSDKMode mode, string sdkType, string channel, string sim, string routes)
    {
        // Stops as soon as the till exists, earlier than Boot would, so the routes have to be
        // settled by then.
        Begin(mode, sdkType, channel, sim).Until(() => Till != null);

        var (sms, online) = (SDK.Instace.EPayTypeSanWang, SinglePay.Instance.OnlinePayType);
        Assert.Equal(routes, $"{sms} {online}");
        // One-cent mode is expected whenever the SMS route is not telcom, so also when it is nil.
        // The row "telcom oppo" thus expects false and false, the row "nil mi" true and true.
        Assert.Equal((sms != PayType_SanWang.telcom, online == PayType_Online.mi, false), (SinglePay.Instance.IsOneCent, SinglePay.Instance.isMi, SinglePay.Instance.IsEditor));
    }

    [Theory]
    [InlineData("mm", 0, "MmBilling.pay|[\"30000897550319\"]", 0, 1)]
    [InlineData("mm", 4, "MmBilling.pay|[\"\"]", 1, 1)]
    [InlineData("cm", 10, "CMBilling.pay|[\"033\"]", 0, 1)]
    [InlineData("union", 6, "UnionPayment.pay|[\"030\"]", 0, 1)]
    [InlineData("telcom", 7, "TelecomPayment.pay|[\"TOOL31\"]", 0, -1)]
    [InlineData("hm", 2, "HaoMengPayment.pay|[\"TOOL17\",\"\"]", 0, 1)]
    public void Each_carrier_is_sent_its_own_code_and_its_answer_is_passed_on(string carrier, int index, string sent, int agreed, int refused)
    {
        Boot(C_One, carrier);
        List<int> states = [];
        // One answer for each of the two Pay calls below, in that order, so states holds the reply
        // to the accepted call first and to the refused one second.
        partners.Next("activity/pay", Fault.Well, Fault.Refuse);

        SinglePay.Instance.Pay(index, states.Add);
        SinglePay.Instance.Pay(index, states.Add);
        game.Wait(1.5f);

        // The rows leave out the prefix that the invoker classes share, and hold class, method and
        // JSON arguments. In the mm row with index 4 the code sent is empty, and both answers then
        // arrive as 1.
        Assert.Equal("com.qv.fishing.android.allv3.invoke.MethodInvoker" + sent, partners.HeardOf("activity/pay")[0].Text);
        Assert.Equal([agreed, refused], states);
    }

    [Fact]
    public void A_carrier_that_says_paid_without_its_record_is_believed()
    {
        Boot(C_One, "mm");
        int jewels = Player.m_nJewel;
        // Written out by hand so that it carries no more than method, state and message. State 0
        // alone has to bring the 60 jewels.
        partners.Next("activity/pay", Fault.Says("""{"method":"com.qv.fishing.android.allv3.invoke.MethodInvokerMmBilling.pay","state":0,"message":"ok"}"""));

        MsgManager.Instance.Buy_Danji(Request(0, 6), null);
        game.Wait(1.5f);

        Assert.Equal(jewels + 60, Player.m_nJewel);
    }

    [Theory]
    [InlineData("union", "first 0 ", 1, 0)]
    [InlineData("oppo", "first 1 second 1 ", 0, 2)]
    public void Outside_its_table_a_carrier_is_not_asked_and_without_one_the_answer_is_no(string sdkType, string answers, int charges, int toasts)
    {
        Boot(C_One, sdkType);
        game.ExpectsErrors = true;
        string heard = "";

        // With union, index 0 is charged and answers 0, while index 7 brings neither a charge nor
        // a callback, which leaves "first 0 ". With oppo both calls answer 1, each with a toast
        // and without a charge.
        SinglePay.Instance.Pay(0, state => heard += $"first {state} ");
        SinglePay.Instance.Pay(7, state => heard += $"second {state} ");
        game.Wait(1.5f);

        Assert.Equal((answers, charges, toasts), (heard, partners.HeardOf("activity/pay").Length, partners.HeardOf("showToast").Length));
    }

    [Fact]
    public void The_carriers_other_calls_are_answered_in_their_own_terms()
    {
        Boot(A_MergeOnly3, "cm", "oppo");
        List<object> answers = [];
        // Handed out in the order of the exit calls: Cancel to the first plugin, Well to the
        // telecom one, Cancel to the last, whose answer is also expected as a TelecomExitStates
        // value.
        partners.Next("activity/exit", Fault.Cancel, Fault.Well, Fault.Cancel);

        SDK.Android.Plugin<AndroidPaymentCmBillingPlugin>()!.exit((state, _) => answers.Add(state));
        SDK.Android.Plugin<AndroidPaymentTelecomPlugin>()!.exit((state, _) => answers.Add(state));
        var haoMeng = new AndroidPaymentHaoMengPlugin();
        haoMeng.initialize(SDK.Android);
        haoMeng.exit((state, _) => answers.Add(state));
        SDK.Android.Plugin<AndroidPaymentTelecomPlugin>()!.moreGame();
        SDK.Android.Plugin<AndroidPaymentUnionPlugin>()!.MonthGiftBag((state, _) => answers.Add(state));
        // Added at once, whereas the plugins' callbacks run during the wait below. That is why mm
        // leads the expected list although this line comes last.
        answers.Add(SDK.Instace.GetSanWangType_FromAll());
        // Changes the type from mm to cm, which the second reading inside the assert shows.
        PreStart.GetPayTypeWithMMorCM();
        game.Wait(1.5f);

        Assert.Equal([PayType_SanWang.mm, CmExitStates.Cancel, TelecomExitStates.Confirm, TelecomExitStates.Cancel, 0, PayType_SanWang.cm], [.. answers, SDK.Instace.GetSanWangType_FromAll()]);
    }

    [Fact]
    public void Two_orders_under_way_each_bring_their_own_goods_and_take_an_id_from_the_pool()
    {
        Open(Road.Pool);
        int jewels = Player.m_nJewel;
        // The first answer is due at second 14, after the second order is placed at 11 and before
        // the waits end at 16, so both orders are open together.
        partners.Next(PayCall, Fault.Late(14));

        Till.DanjiPay(Request(0, 6));
        game.Wait(11);
        Till.DanjiPay3(Request(1, 15));
        game.Wait(5);

        Assert.Equal((jewels + 60 + 160, 1), (Player.m_nJewel, Ledger.Orders.listUnUse.Count));
        Assert.Equal([("jewel_6_sms", 600, 1, 2), ("jewel_15_sms", 1500, 1, 2)], Book.Orders.Values.Select(order => (order.ProductId, order.Fen, order.Reported, order.Carrier)));
    }

    [Fact]
    public void No_sms_is_sent_that_cannot_be_written_down_and_one_that_is_never_sent_takes_no_answer()
    {
        Open(Road.Sms);
        int jewels = Player.m_nJewel;
        // The first purchase meets a disk that cannot be written and must not reach the carrier.
        // The obstacle has to go before the next purchase, which is to be recorded normally.
        var obstacle = BlockTheDisk();
        Till.DanjiPay(Request(1, 15));
        obstacle.Delete();
        partners.Next(PayCall, Fault.Twice);

        Till.DanjiPay(Request(0, 6));
        // Pay type 100 leads to no charge, and the repeated answer of the purchase before it must
        // not be taken for this one. Hence one charge and 60 jewels in all.
        Till.DanjiPay(new() { m_strProductId = ProductCollection.Product_Jewel_Danji_3, m_nPayType = 100 });
        game.Wait(2);

        Assert.Equal((1, jewels + 60), (Charges, Player.m_nJewel));
    }

    [Theory]
    [InlineData("late 5", false, 6, 330)]
    [InlineData("silent", false, 60, 0)]
    [InlineData("afterrestart", true, 9, 330)]
    public void While_one_sms_waits_for_its_answer_no_second_is_sent(string answer, bool killed, int seconds, int jewels)
    {
        Open(Road.Sms);
        int before = Player.m_nJewel;
        partners.Next(PayCall, Fault.Read(answer)!);

        Till.DanjiPay(Request(2, 29));
        if (killed)
            game.Restart(quit: false);
        // Refused with a notice while the first SMS is open, also when the game was killed in
        // between, so the open SMS has to survive on disk.
        Till.DanjiPay(Request(0, 6));
        Assert.Equal((LocalizationFish.Get("_PayError_SmsWaits"), 1), (game.Notice(), Charges));
        // Long enough for the lock to end in each row: the answer of row one comes after 5
        // seconds, while the silent carrier is given up within 60 and brings no jewels. The next
        // purchase then makes charge number two.
        game.Wait(seconds);
        Till.DanjiPay(Request(0, 6));
        game.Wait(2);

        Assert.Equal((2, jewels + 60), (Charges, Player.m_nJewel - before));
    }

    [Fact]
    public void A_pack_by_sms_holds_what_it_showed_also_when_its_buyer_has_risen_a_band_before_the_answer()
    {
        Open(Road.Sms);
        Player.m_nLevel = 15;
        // Read at level 15, because the contents of this pack depend on the player's level and
        // would name another rod after the rise.
        string rod = ProductCollection.Contents(ProductKind.Failure1)[0].m_strItemId;
        Assert.Null(User.FindItem(rod));
        partners.Next(PayCall, Fault.AfterRestart);
        Till.DanjiPay(new() { m_strProductId = ProductCollection.Product_Jewel_Danji_Shibai, m_nPayType = 5, m_iBuyRMB = 12 });
        Player.m_nLevel = 16;
        // Puts level 16 on disk before the kill, so the late answer meets a player of the higher
        // band and the pack must come from the stored promise.
        UserInfo.SaveNow();

        Kill();

        Assert.NotNull(User.FindItem(rod));
        Assert.Empty(Ledger.Open.promises);
    }

    [Fact]
    public void In_the_editor_every_road_delivers_at_once_and_no_store_is_asked()
    {
        Open(Road.Sms, change: edition => edition with { platform = PlayPlatform.Editor });
        int jewels = Player.m_nJewel;

        Till.Pay(Request(0, 6), "");
        Till.DanjiPay(Request(0, 6));
        MsgManager.Instance.Buy_Danji(Request(0, 6), null);

        Assert.Equal((jewels + 180, 0), (Player.m_nJewel, partners.HeardOf("pay").Count(call => call.Door == Door.Phone)));
    }

    [Fact]
    public void Purchases_by_sms_are_reported_at_later_starts_as_far_as_the_pool_has_ids()
    {
        Open(Road.Sms);
        Till.DanjiPay(Request(0, 0.1f));
        game.Wait(2);
        Till.DanjiPay(Request(1, 15));
        game.Wait(2);
        // One id for two purchases: the first restart can report just one of them and asks the
        // pool for one more, which the second restart uses.
        Ledger.Orders.listUnUse.Add("77");
        partners.Always(PoolCall, Fault.Well);
        // The price is kept in whole yuan, 0.1 being raised to 1, which is why this purchase is
        // reported below as 100 fen.
        Assert.Contains("""
            {"bHaveOrder":true,"orderId":"","price":1,"productId":"jewel_6_sms","smsId":2,"state":1,"tPayMsg":{"m_iBuyRMB":0.1,"m_nAddCash":0,
            """, File.ReadAllText(UserInfo.SaveRootPath() + Ledger.CarrierFile));

        game.Restart();
        Assert.Equal(["77"], Book.Orders.Keys);
        Assert.Contains("\"count\":1,", partners.HeardOf(PoolCall)[1].Text);
        game.Restart();

        // Sorted, since it does not matter here which of the two purchases took the id 77.
        Assert.Equal([100, 1500], Book.Orders.Values.Select(order => order.Fen).Order());
        Assert.Empty(Ledger.CarrierOrders.m_ListDanji);
    }

    /// <summary>
    /// The SIM decides between SMS and online packs only in some modes and channels: oppo with SIM
    /// 456 gets online packs in A_MergeOnly4 but SMS packs in A_Only4.
    /// </summary>
    [Theory]
    [InlineData(A_MergeOnly4, "oppo", "123", "6_sms 29_sms 60_ol 128_ol 328_ol 558_ol")]
    [InlineData(A_MergeOnly4, "oppo", "456", "6_ol 29_ol 60_ol 128_ol 328_ol 558_ol")]
    [InlineData(A_Only4, "oppo", "456", "6_sms 15_sms 29_sms")]
    [InlineData(A_Only4, "uc", "456", "6_ol 29_ol 60_ol 128_ol 328_ol 558_ol")]
    [InlineData(C_IOS, "appstore", "123", "6_ios 30_ios 60_ios 128_ios 328_ios 648_ios")]
    public void The_shop_shows_by_rising_price_the_very_packs_that_its_taps_buy(eSDKMode mode, string channel, string sim, string packs)
    {
        Boot(mode, "", channel, sim);

        var shop = game.OpenShop<JewelValue, ViewTiny_BuyJewel>();

        Assert.Equal(packs, string.Join(' ', JewelOffers.OnSale.Select(offer => offer.Pack.m_strId["jewel_".Length..])));
        // Compares active cells by position with the offers, so a cell showing another pack's
        // jewels fails even if the set of packs is right.
        Assert.Equal(JewelOffers.OnSale.Select(offer => $"{offer.Jewels:n0}"), shop.m_packs.Where(cell => cell.Node.Active).Select(cell => cell.AddCount.Text));
    }

    /// <summary>
    /// The index picks both the product row and the pay type, which keeps the two in step. The
    /// price is free, so a test can ask for 0.1 yuan.
    /// </summary>
    static TPayMsg Request(int index, float yuan) => new() { m_strProductId = GameData.GetPayDataDanji()[index].m_strId, m_nPayType = index, m_iBuyRMB = yuan };

    void Boot(eSDKMode mode, string sdkType, string channel = "", string sim = "123") => Begin(mode, sdkType, channel, sim).UntilPlayable();

    Session Begin(eSDKMode mode, string sdkType, string channel, string sim)
    {
        partners = Partners.Start("carrier", edition => edition with { mode = mode, sdkType = sdkType, channel = channel });
        // Has to be set before the session begins, since the routes are chosen from the card
        // during the start.
        partners.Party<Invokers>().Sim = sim;
        return game = Session.Begin("angler", partners);
    }
}
