/*
 * Checks what the content server's replies do to the game's state: lists, prices, bonuses,
 * switches and pack sizes. A test sets the fake partners' replies or faults, starts the game with
 * Boot or Begin, and reads the game's static data. Whatever the start itself asks for must
 * therefore be prepared before it. Answer sends a further activity reply to a game that already
 * runs, so a test can compare the state before and after it.
 */
using System.Text.Json.Nodes;
using Partner;

public class ContentTests : AtTheServers
{
    /// <summary>
    /// Queues the text as the next PA0001 reply, has the game ask again, and steps twice so that
    /// the reply is read before the caller looks. The queueing comes first, or the request would
    /// meet the usual answer.
    /// </summary>
    void Answer(string json)
    {
        partners.Next("PA0001", Fault.Says(json));
        HttpActivity.TryActivity();
        game.Step(2);
    }

    [Fact]
    public void An_eventful_day_fills_every_list_and_switch()
    {
        // Has to precede Boot, because the start already asks for the activities.
        partners.Eventful = true;
        Boot();
        Assert.Equal([["all"], ["10009", "10035"]], Commondata_Activitys.Itemlist.Select(activity => activity.channelids));
        Assert.True(AutumnActivityData.AO("ChristmasActivities") && !AutumnActivityData.AO("GChestOne"));
        Assert.Equal((4, 30), (GiftPriceData.GP(GiftPriceData.GreenHandGift, false), GiftPriceData.GP(GiftPriceData.GreenHandGift, true)));
        Assert.Equal((1, 2, 2), (User.m_ListPayAc.Count, User.m_ListCouponDropData.Count, NetConfig.Instance.DicGiftStoreInfo.Count));
        Assert.Equal((380, 2), (ActivityInfo.Instance.m_dataGift31.m_iNowPrice, ActivityInfo.Instance.m_dataGift31.m_listOfGiftData!.Count));
        Assert.True(User is { bLinkNet: true, bHaveGiftInfo: true, bCanShowSessionGift: true, m_bDailyQuestDouble: true, m_bDailySignDouble: true });
        Assert.True(UserInfo.IsFullGiftActivity && UserInfo.FullGift.listGiftReward.Count == 4);
        Assert.True(User is { ADShow.m_iShowVideoFailV2: 1, m_strCSTelephone: "000-0000-0000" } && UserInfo.IsRecevieBoard);
        Assert.True(HttpActivityVok._instance is { festivalActivity: 1, issharegg_2: 1, FishingSuccessTime: 3, IsFishingFailedRetryAtVideoAd: true });
        // The _Ori table keeps the amounts without a bonus, so the test needs no fixed number of
        // jewels.
        Assert.Equal(2 * GameData.DicPayOnline_Ori[2].m_iJewel, GameData.DicPayOnline[2].m_iJewel);

        User.ECouponType = CouponType.Coupon_Chest;
        User._ToDoCoupon("Coupon_box_0001");
        // The last entry is the coupon just added. Its end is stored as text, and the two seconds
        // absorb what passes between the two readings of the clock and what the text rounds off.
        Assert.Equal(Clock.Now.AddDays(7), VemuUtil.StringToDate(User.DirtyData()[^1].m_strOverDueTime), TimeSpan.FromSeconds(2));
    }

    [Fact]
    public void Bonuses_start_anew_only_when_the_server_has_new_ones()
    {
        // The recharge bonus must survive a server whose clock has not answered.
        partners.Always("gettime", Fault.Says("?"));
        Boot();
        // One object serves the four calls below and keeps its changes. Version 2 from the third
        // call is still there in the fourth, where only the end time is new.
        var reply = GameContent.Eventful("activities");
        (float Paid, bool FirstPurchase) After(Action change)
        {
            User.RechargeAmount = 0;
            User.RechargeAmount = 30;
            // Uses the first-purchase mark up, so a true in the result can only come from the
            // reply. The check on return passes justCheck and leaves the mark as it is.
            UserInfo._LoadDoublePay((AllJewelSign)5, justCheck: false, canCollect: false);
            change();
            Answer(reply.ToJsonString());
            return (User.RechargeAmount, UserInfo._LoadDoublePay((AllJewelSign)5, justCheck: true, canCollect: false));
        }

        // This reply is new to the game, so both the recharge sum and the first purchase begin
        // again.
        Assert.Equal((0, true), After(() => { }));
        // The same reply a second time resets nothing: the 30 stays and the mark remains used.
        Assert.Equal((30, false), After(() => { }));
        // A new version of the pay activity gives back the first purchase but leaves the recharge
        // sum alone.
        Assert.Equal((30, true), After(() => reply["payactivitys"]![0]!["version"] = 2));
        // A changed end of the full gift clears the recharge sum but leaves the first purchase
        // used.
        Assert.Equal((0, false), After(() => reply["activityCommon"]!["fullGift"]!["endTime"] = "2020-01-01"));
        // Four replies with the same coupons leave two entries, so a repeated reply must not
        // lengthen the list.
        Assert.Equal(2, ActivityInfo.Instance.m_listCouponVailed.Count);
    }

    [Fact]
    public void What_makes_no_sense_in_a_reply_is_passed_over()
    {
        Boot();
        // Read before the reply, because the rule is that a price of -1 or 1e30 leaves the present
        // one standing.
        float price = GiftPriceData.GP(GiftPriceData.GreenHandGift, false);
        // The two gifts fail for different reasons: GiftData16 has a price below zero, while
        // GiftData31 has a good price but a null, a missing index, a count of -1 and the index Gun
        // among its goods.
        Answer("""
            {"activitys":[null,{"showLevel":null,"channelLimit":{"channelIds":null}}],"payactivitys":[],"autumnactivitys":[null,{"name":null}],
             "giftprice":[{"name":"GreenHandGift","price":-1},{"name":"GreenHandGift","price":1e30}],
             "activityCommon":{"couponValid":[{"CouponID":"Coupon_box_0001","ValidTime":2000000000}],
              "couponsdrop":[{"type":"upgrade","discount":"-3","propbility":5},{"type":"refit","discount":"x"},{"type":"other","discount":"5"}],
              "GiftData16":{"m_iNowPrice":-5,"m_listOfGiftData":[{"m_strItemIdx":"Rod_0010_01","m_iItemCnt":1}]},
              "GiftData31":{"m_iNowPrice":5,"m_listOfGiftData":[null,{"m_strItemIdx":"Gun","m_iItemCnt":1},{"m_iItemCnt":1},{"m_strItemIdx":"Bait_0011_01","m_iItemCnt":-1}]},
              "fullGift":{"startTime":null},"listGiftStoreInfo":[null,{"ProductId":null},{"ProductId":""}]}}
            """);
        // bLinkNet is true because the reply as a whole counts as received, although the gifts and
        // the coupon drops in it are refused.
        Assert.True(User is { bLinkNet: true, bHaveGiftInfo: false, m_ListCouponDropData: [] });
        Assert.Equal(price, GiftPriceData.GP(GiftPriceData.GreenHandGift, false));
        Assert.Empty(ActivityInfo.Instance.m_listCouponVailed);
        Assert.Single(NetConfig.Instance.DicGiftStoreInfo);
    }

    [Theory]
    [InlineData("online", false, "activity board noticeRecv")]
    [InlineData("online", true, "activityTest boardTest noticeRecvTest")]
    [InlineData("ios", false, "boardIos noticeRecv")]
    [InlineData("carrier", false, "noticeRecv")]
    public void Each_build_asks_at_its_own_addresses(string name, bool test, string expected)
    {
        Use(name, edition => edition with { testUrls = test, activityVersion = "a7", boardVersion = "b9" });
        Boot();
        // The targets are sorted by name, so the expected text must be in that order too and says
        // nothing about which call went out first.
        Assert.Equal(expected, string.Join(' ', partners.Heard.Where(call => call.Name is "PA0001" or "PAM0001" or "PN0001").Select(call => call.Target).Order()));
    }

    [Theory]
    [InlineData("well", true)]
    [InlineData("late 6", false)]
    [InlineData("refuse", false)]
    [InlineData("says [null]", false)]
    public void On_iOS_a_timely_switch_allows_gift_codes_and_the_rating(string fault, bool allowed)
    {
        Use("ios");
        partners.Obey($"appleSwitch {fault}");
        Boot();
        game.Wait(5);
        Assert.Equal(allowed, UserInfo.SetData.m_bShowCdkAndPingLun);

        ResAppleZib? heard = null;
        int calls = partners.Heard.Count(call => call.Door == Door.Phone);
        AppleReqZib._instance.ReqShow(ReqZibType.Evaluate, switches => heard = switches);
        game.Step();
        // The count was taken before the request, so one more means that ReqShow asked the phone
        // exactly once. The answer is the same whether or not the switch came in time.
        Assert.Equal(((ResAppleZib?)new(1, 3), calls + 1), (heard, partners.Heard.Count(call => call.Door == Door.Phone)));
    }

    /// <summary>
    /// Despite its name, isclose must be 1 for the ratio to count. The text "3" then triples the
    /// pack; with isclose 0, or a ratio of -3, 2000000000 or {}, the factor stays 1.
    /// </summary>
    [Theory]
    [InlineData(1, "\"3\"", 3)]
    [InlineData(0, "3", 1)]
    [InlineData(1, "-3", 1)]
    [InlineData(1, "2000000000", 1)]
    [InlineData(1, "{}", 1)]
    public void A_ratio_multiplies_its_pack_only_when_it_is_open_and_sound(int open, string ratio, int expected)
    {
        // The 5 under ad1x is there to be ignored: it must not find its way into pack 0, which
        // follows d1.
        var values = partners.Party<ServerParameters>().Values;
        (values["isclose"], values["d1"], values["ad1x"]) = (open, JsonNode.Parse(ratio)!, 5);
        Begin();
        game.Until(() => UserInfo.LoadEnd);
        game.Step(2);
        Assert.Equal(expected * GameData.DicPayOnline_Ori[0].m_iJewel, GameData.DicPayOnline[0].m_iJewel);
    }
}
