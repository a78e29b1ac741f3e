/*
 * Follows a purchase from the wish through login, order, the store's payment and the hand-off of
 * goods, with the answers of stores and servers disturbed on the way. Most tests open a store,
 * prepare a fault with partners.Next or partners.Obey, and start the purchase or a login
 * coroutine. They then compare three views of the result: the server's order book, the delivered
 * orders in Ledger, and the calls that the phone or servers heard. The last tests turn to the
 * order id pool and to FaHuoXiTong, which leads a paid order to its end.
 */
using System.Text;
using Partner;

/// <summary>Buying by the older road, with its logins and its servers.</summary>
public sealed class OlderRoadTests : InAnOlderStore
{
    /// <summary>By then a start has asked the payment server for paid orders.</summary>
    const float StartSeconds = 9;

    static int Delivered => Ledger.Orders.listEnd.Count;

    /// <summary>
    /// Starts one purchase and waits long enough for a prompt answer. Stores that need a login use
    /// up the first Buy for it and charge at the second.
    /// </summary>
    void Buy()
    {
        Till.PayOri(Wish, "");
        game.Wait(AnswerSeconds);
    }

    [Theory]
    [InlineData("oppo", "doPay \"2"), InlineData("uc", "/uc/"), InlineData("wdj", "/uc/"), InlineData("baidu", "gamePay"), InlineData("vivo", "/vivo/")]
    [InlineData("huawei", "Pay 650f"), InlineData("sougou", "_2764919"), InlineData("jinli", "/jinli/"), InlineData("samsung", "/samsung/")]
    [InlineData("sisanjiujiu", ",2764919"), InlineData("m4399", ",2764919"), InlineData("anzhi", "Anzhi.doSdkPay"), InlineData("lenovo", "LenovoPayment.pay")]
    [InlineData("kupai", "kupaiPayment.pay"), InlineData("youku", "UcPayment.sdk_Pay"), InlineData("iqiyi", "IqiyiPayment.pay")]
    [InlineData("ninegame", "NineGamePayment.pay"), InlineData("vemu", "VemuPayment.pay")]
    [InlineData("mi", "miUniPay", true), InlineData("qihoo", "/qihoo/", true), InlineData("mz", "/meizu/", true), InlineData("htc", "/htc/", true)]
    [InlineData("qq_yingyongbao", "buyGoods", true), InlineData("mzw", "_2764919", true), InlineData("pyw", "PywPayment.pay", true), InlineData("ltbl", "LtblPayment.pay", true)]
    public void A_store_charges_through_its_own_client_and_the_goods_come_once(string store, string call, bool logsIn = false)
    {
        Open(store);
        int jewels = Player.m_nJewel;
        if (logsIn)
        {
            Buy();
            // The first Buy has ended in the login alone: no order on the server and no goods.
            Assert.Equal((0, 0), (Book.Orders.Count, Delivered));
        }
        // The store's answer arrives twice, yet the order is reported once and delivered once.
        partners.Next("activity/", Fault.Twice);
        Assert.Contains(call, CallsOf(Buy));
        Assert.Equal((1, 1), (Book.Orders.Values.Single().Reported, Delivered));
        Assert.True(Player.m_nJewel > jewels);

        // A cancelled purchase adds neither a PP0004 nor a delivery, so both totals stay at 1.
        partners.Next("activity/", Fault.Cancel);
        Buy();
        Assert.Equal((1, 1), (Heard("PP0004"), Delivered));
    }

    [Theory]
    [InlineData("oppo", "0"), InlineData("huawei", "paid"), InlineData("kupai", "{")]
    public void Money_that_a_store_has_taken_brings_its_goods_once_though_the_answer_is_lost(string store, string garbled)
    {
        Open(store);
        // The rounds share one game, so the totals grow from round to round, and each round takes
        // its own starting numbers.
        foreach (var fault in (Fault[])[Fault.Silent, Fault.AfterRestart, Fault.Says(garbled)])
        {
            var (jewels, delivered) = (Player.m_nJewel, Delivered);
            game.ClosePopups();
            partners.Next("activity/pay", fault);
            Buy();
            // Without a readable answer the player gets nothing yet; the goods have to come from
            // the next start.
            Assert.Equal(jewels, Player.m_nJewel);

            // The order must survive a restart without an orderly quit. The wait covers the
            // start's question to the payment server about paid orders.
            game.Restart(quit: false);
            game.Wait(StartSeconds);
            // Each round leaves one more order that is paid and at Reported 2. After the first
            // round both counts are 1, after the second both are 2, so no earlier order is
            // delivered again.
            Assert.Equal((delivered + 1, delivered + 1), (Book.Orders.Values.Count(order => order is { IsPaid: true, Reported: 2 }), Delivered));
            Assert.True(Player.m_nJewel > jewels);
            // Nothing is left in the store of pending orders, or the next start could take the
            // order up again.
            Assert.Null(PersistentManager.GetContents());
        }
    }

    [Theory]
    [InlineData(""), InlineData("meizu"), InlineData("yiqisan"), InlineData("kugou"), InlineData("sina")]
    public void A_store_without_a_pay_step_makes_the_order_and_charges_nothing(string store)
    {
        Open(store);
        // No call reaches the activity, so the spinner stays and the order remains among the saved
        // ones with its product id.
        Assert.Equal("", CallsOf(Buy));
        Assert.True(ViewMask.IsLock);
        Assert.Contains("jewel_6_ol", Assert.Single(PersistentManager.GetContents()!));
    }

    [Fact]
    public void One_store_goes_through_the_store_layer_and_the_editor_delivers_at_once()
    {
        // The store field decides here: the payment goes to the Oppo layer although sdkType names
        // another store.
        Open("douyin", edition => edition with { store = NuSdkManager.SDK_CHANNEL_ANDROID.OPPO });
        Buy();
        Assert.Equal((1, 1), (Heard("Android_Oppo/pay"), Delivered));

        // With the platform switched to the editor, PayOri delivers before it returns. The test
        // therefore does not wait, and the store's count stays at 1.
        Edition.Current = Edition.Current with { platform = PlayPlatform.Editor };
        Till.PayOri(Wish, "");
        Assert.Equal((1, 2), (Heard("Android_Oppo/pay"), Delivered));
    }

    [Theory]
    [InlineData("mi", "well", 1), InlineData("mi", "silent", 5), InlineData("htc", "well", 0), InlineData("vivo", "well", 0), InlineData("huawei", "refuse", 1), InlineData("huawei", "cut", 0)]
    [InlineData("pyw", """says {"method":"com.qv.fishing.android.allv3.invoke.MethodInvokerPywPayment.login","state":-2}""", 5)]
    public void The_spinner_waits_for_the_login_or_its_time(string store, string fault, int seconds)
    {
        Open(store);
        // The fault has to be in place before the coroutine starts, since the login may be sent in
        // its first step.
        partners.Obey($"activity/login {fault}");
        double start = Clock.RealTime;
        PreStart.GoCoroutine(store switch
        {
            "mi" => HttpPaymentCtrl.SpecialMICheckLogin(Order),
            "htc" => HttpPaymentCtrl.SpecialHtcCheckLogin(Order),
            "vivo" => HttpPaymentCtrl.SpecialVivoCheckLogin(Order),
            "huawei" => HttpPaymentCtrl.HuaweiCheckLogin(Order),
            _ => HttpPaymentCtrl.SpecialPywCheckLogin(Order),
        });
        game.Until(() => !ViewMask.IsLock);
        // A prompt answer, even a refusal, opens the mask after about 1 second. Silence, or a
        // state that the login does not recognise as an end, holds it for 5. The tolerance of 0.15
        // allows for the length of the frames.
        Assert.Equal(seconds, Clock.RealTime - start, 0.15);
        // The login check alone places no order with the server.
        Assert.Empty(Book.Orders);
    }

    [Theory]
    [InlineData("qihoo", "4010201|o1")]
    [InlineData("huawei", """{"method":"com.qv.fishing.android.allv3.invoke.MethodInvokerHuaweiPayment.pay","state":30008}""")]
    public void A_login_that_has_expired_is_renewed_and_the_order_not_sent_again(string store, string expired)
    {
        Open(store);
        // Applies to the first payment alone; later calls are answered normally.
        partners.Next("activity/pay", Fault.Says(expired));
        for (int i = 0; i < 2; i++)
        {
            PreStart.GoCoroutine(store == "qihoo" ? HttpPaymentCtrl.SpecialQiHooCheckLogin(Order) : HttpPaymentCtrl.HuaweiCheckLogin(Order));
            game.Wait(AnswerSeconds);
        }
        // Over both rounds there are two logins and one payment. The expired answer leads to a new
        // login, not to a second payment, and nothing is reported as paid.
        Assert.Equal((2, 1, 0), (Heard("activity/login"), Heard("activity/pay"), Heard("PP0004")));
    }

    [Fact]
    public void Two_stores_keep_a_token_only_of_a_success_and_one_then_names_its_zone()
    {
        Open("ltbl");
        // The refusal comes first, so the token found at the end can stem from the success alone.
        // The zone is also submitted once, not for the refused login.
        foreach (var fault in (Fault[])[Fault.Refuse, Fault.Well])
        {
            partners.Next("activity/login", fault);
            Assert.Equal($"{fault == Fault.Well}", AnswerTo(() => HttpPaymentCtrl.TryLogin(ok => told.Add($"{ok}"))));
        }
        Assert.Equal((Stores.Token, 1), (AndroidPaymentLtblPlugin.LtblToken, Heard("submitZoneInfo")));

        // InitPayType changes the store inside the running game, so no new Open is needed.
        SDK.Instace.InitPayType(PayType_SanWang.nil, PayType_Online.yiqisan);
        AnswerTo(() => HttpPaymentCtrl.TryLogin(_ => { }));
        Assert.Equal(Stores.Token, AndroidPaymentYiqisanPlugin.HtcToken);
        SDK.Instace.InitPayType(PayType_SanWang.nil, PayType_Online.oppo);
        // For oppo the callback is not called at all, which differs from a login that failed and
        // would read "False".
        Assert.Equal("", AnswerTo(() => HttpPaymentCtrl.TryLogin(ok => told.Add($"{ok}"))));
    }

    [Fact]
    public void Qihoos_profile_goes_to_the_phone_before_the_login_is_answered_and_its_loss_loses_no_login()
    {
        Open("qihoo");
        // The callback notes how many profiles the phone had received when it ran, so "0 after 1"
        // means that the profile went first and the login was answered with state 0.
        QihooSDK.doSdkLogin((state, _) => told.Add($"{state} after {Heard("responseQihooUserInfo")}"));
        // The login was started before this call, which clears told. That the text still appears
        // shows that the answer comes later, not inside doSdkLogin.
        Assert.Equal("0 after 1", AnswerTo(() => { }));
        Assert.Equal(OlderServices.Profile, partners.HeardOf("responseQihooUserInfo").Single().Text);

        // The profile request fails, but the login still succeeds and the count of profiles stays
        // at 1. The null callback does not silence it: the one from the first login is kept and
        // called.
        partners.Next("me.json", Fault.Status(500));
        Assert.Equal("0 after 1", AnswerTo(() => QihooSDK.doSdkLogin(null)));
        partners.Next("activity/login", Fault.Refuse);
        Assert.Equal("1 after 1", AnswerTo(() => QihooSDK.doSdkLogin(null)));
        // Two profile requests for three logins: the refused one asks for none and leaves the
        // earlier token in place.
        Assert.Equal((2, Stores.Token), (Heard("me.json"), QihooSDK.AccessToken));

        var edition = Edition.Current;
        // The edition is changed while the game runs; the login is still answered, without another
        // profile for the phone.
        Edition.Current = edition with { addresses = edition.addresses with { qihooUser = "" } };
        Assert.Equal("0 after 1", AnswerTo(() => QihooSDK.doSdkLogin(null)));

        partners.Next("me.json", Fault.Says(""));
        HttpsWebRequestUtil.CreatePostHttpResponse(partners.AddressOf("qihooUser") + "/me.json", new() { ["a"] = "1", ["b"] = "2&c" }, Encoding.UTF8, (_, _) => { });
        // Fields are joined with "&" and values are escaped, so the "&" in "2&c" becomes %26 and
        // cannot be read as a separator.
        Assert.Equal("a=1&b=2%26c", partners.HeardOf("me.json")[^1].Text);
    }

    [Fact]
    public void A_server_confirms_only_a_login_that_it_knows()
    {
        Open("mz");
        Assert.Equal("u1&s1", HttpPaymentCtrl.ConvertReqData(new() { uid = "u1", sessionId = "s1" }));
        (string Fault, string Meizu, string Mzw)[] cases =
        [
            ("refuse", "False", "False"), ("says {}", "False", "False"), ("""says {"check":"yes","code":2}""", "False", "False"),
            ("says <html>", "", ""), ("status 500", "", ""), ("says null", "", ""), ("""says {"check":" TRUE ","code":"1"}""", "True", "True"), ("well", "True", "True"),
        ];
        foreach (var (fault, meizu, mzw) in cases)
        {
            Check("validSession.htm", meizu, () => Till.LoginCheckMZ("u1", Stores.Token, ok => told.Add($"{ok}")));
            Check("getuser.php", mzw, () => Till.LoginCheckMzw(Stores.Token, "key", ok => told.Add($"{ok}")));
            // Ids and tokens are kept after a confirmed login alone. The failing rows stand first,
            // so they cannot meet values left by an earlier success.
            Assert.Equal(meizu == "True" ? ("u1", Stores.Token) : ("", ""), (AndroidPaymenyMeizu.MeiZuUid, AndroidPaymentMzwPlugin.MzwToken));

            void Check(string call, string expected, Action ask)
            {
                partners.Obey($"{call} {fault}");
                // The fault is on both sides so that a failed comparison names its case.
                Assert.Equal((fault, expected), (fault, AnswerTo(ask)));
                // A null answer is the one case here that shows a notice; it is closed so that the
                // check for open popups holds.
                if (fault == "says null")
                    AssertToldAndClose("_Varify_LoginFailed");
                Assert.Null(OpenPopups.Top);
            }
        }
    }

    [Fact]
    public void A_vivo_order_is_paid_only_when_the_server_has_made_it()
    {
        Open("vivo");
        PayAttr order = null!;
        // Catches the order instead of paying it, which gives the test its id. ReadyToPay must run
        // while this is set, and afterwards ActGoPay is pointed at the real vivo payment.
        Till.ActGoPay = made => order = made;
        Till.ReadyToPay(Wish);
        Till.ActGoPay = signed => SDK.Android.PaymentVivo!.Pay(signed, Till._SDkCallBack);
        string id = order.strOrderId;
        (string Fault, string Order, string Message)[] failures =
        [
            ("refuse", id, "_Order_GetFaild1"), ("says null", id, "_Order_GetFaild1"), ("well", "unknown", "_PayError_DataLose"),
            ("cut", id, ""), ("""says {"respCode":200,"orderAmount":"NaN"}""", id, ""), ("""says {"respCode":200,"orderAmount":"6,50"}""", id, ""),
        ];
        foreach (var (fault, about, message) in failures)
        {
            partners.Obey($"get.htm {fault}");
            Assert.Equal("", CallsOf(() => Ask(about)));
            if (message != "")
                AssertToldAndClose(message);
            Assert.Null(OpenPopups.Top);
        }
        // The server's signature and order number come first, and the local id goes last so that
        // the result can be matched to its order.
        Assert.Equal($"""async VivoPayment.Pay ["vivo-{id}","access-{id}","购买","Gems","6.5","{id}"]""", CallsOf(() => Ask(id)));
        Assert.Equal(1, Delivered);

        // The wait inside AnswerTo also falls within CallsOf, so a payment that starts after the
        // server's answer is still noted.
        void Ask(string about) => AnswerTo(() => Till._GetVivoOrderId(Wish, about, HttpPaymentCtrl.VivoNotifyURL));
    }

    [Fact]
    public void An_id_is_taken_from_the_pool_which_is_filled_when_fewer_than_three_are_left()
    {
        Open("oppo");
        // What counts is the number left after taking: 4 leave 3 and ask for nothing, 3 leave 2
        // and ask once. An empty pool yields an empty id and also asks.
        foreach (var (pool, taken, asks) in ((string[], string, int)[])[(["1", "2", "3", "4"], "1", 0), (["5", "6", "7"], "5", 1), ([], "", 1)])
        {
            Ledger.Orders.listUnUse = [.. pool];
            int before = Heard("PP0001");
            // The tuple is evaluated from left to right, so the id is taken before the requests
            // are counted.
            Assert.Equal((taken, asks), (Till._TryUnuseOrder(), Heard("PP0001") - before));
        }
    }

    [Fact]
    public void The_hand_off_finds_its_order_and_follows_it_to_its_end()
    {
        Open("");
        var delivery = FaHuoXiTong.Instance;
        delivery.ActGoPay = order => told.Add($"{order.strOrderId} {order.strTransId} {order.strVivoOrderId} {order.strVivoSignature} {order.fPrice}");
        (delivery._dicCachePayAttr["gems"], delivery._dicCachePayAttr["6.5"]) = (new(), new());
        delivery.GoPay(new() { productId = "gems", orderId = "a" });
        delivery.GoPayLenovo("t", new() { productId = "gems", orderId = "b" });
        delivery.GoPayVivo(new() { amount = 6.5f, localOrderId = "c", order = "v", signature = "s" });
        // No cached order has this product, so ActGoPay is not called and the player gets a notice
        // instead.
        delivery.GoPay(new() { productId = "other", orderId = "d" });
        Assert.Equal(["a    0", "b t   0", "c  v s 6.5"], told);
        AssertToldAndClose("很抱歉,请求付费的数据弄丢了...");

        delivery.PayingStateRefresh("a", PayingState.SDKPayFail);
        delivery.PayingStateRefresh("b", PayingState.Reward);
        // A failed payment drops "a", "b" has moved to Reward, and "c" still has the Ready that
        // the hand-off gave it.
        Assert.Equal(new() { ["b"] = PayingState.Reward, ["c"] = PayingState.Ready }, delivery._dicOhehe);

        Journal.Written += (_, text, _) => told.AddRange(text.StartsWith("Net Ratio") || text.StartsWith("ElseTry") ? [text.Split(' ')[^1]] : []);
        // The first ElseTryToMin runs while "b" and "c" are still on record, the last one after
        // Clear and Nil. The expected log therefore opens with "fail" and reaches "suc" near its
        // end.
        Assert.Equal("fail; Max..; Max..; Min..; suc; Min..", AnswerTo(() =>
        {
            delivery.ElseTryToMin();
            delivery.ElseTryToMax();
            delivery.PayingStateRefresh("b", PayingState.Clear);
            delivery.PayingStateRefresh("c", PayingState.Nil);
            delivery.ElseTryToMin();
        }));

        // Numbers without a product, such as 1 and 10, give an empty id instead of an exception.
        Assert.Equal(["", "jewel_6_ol", "gift_NewHandGift_ol", ""], ((int[])[1, 2, 9, 10]).Select(FaHuoXiTong.LenovoProductId));
        // An unknown id falls back to the entry of the gift pack.
        Assert.Equal(["30元钻石包(网络)|30|315", "钻石礼包(短信)|29|700"], ((string[])["jewel_29_ol", "other"]).Select(FaHuoXiTong.GetProductName));
        // The first name is joined by "&" with its total; a name that is itself the total, and the
        // third one, come back unchanged.
        Assert.Equal(["6元钻石包(短信)&6元钻石包(总)", "6元钻石包(总)", "29元钻石包(网络)"],
            ((string[])["6元钻石包(短信)", "6元钻石包(总)", "29元钻石包(网络)"]).Select(FaHuoXiTong.CalTotalNum));
        delivery.TransformDToU();
        Assert.Equal((18, "钻石_钻石礼包_网络"), (delivery.dic_DataeyeVSUmeng.Count, delivery.dic_DataeyeVSUmeng["购买-钻石礼包(网络)-到帐"]));
    }
}
