/*
 * Runs the store layer, NuSdkManager, against each store and against the two guards of minors, and
 * compares the exact calls that reach the phone. Start picks the store, the plug-ins and the debug
 * settings through the edition; then a test acts, lets time pass with Wait and reads what was
 * called and what the game's callbacks put into told. In told an order is followed by its state: 0
 * for paid, 1 for failed and 2 for cancelled. Faults are scripted before the action that should
 * meet them.
 */
using static NuSdkManager;
using static NuSdkManager.SDK_CHANNEL_ANDROID;

/// <summary>Every store, and the guards of minors before it.</summary>
public class StoreTests : OnAPhone
{
    const string Usual = "pay(650, 'o1', 'about', 'name')";

    static readonly SDK_PLUGIN[] Guards = [SDK_PLUGIN.AntiAddicionKit, SDK_PLUGIN.ZIBAntiAddiction];

    /// <summary>
    /// An empty text means that the store gets no such call. HUAWEI takes the price as the text
    /// 6.50 instead of 650 fen and the order last; QIHOO wants the goods in addition.
    /// </summary>
    [Theory]
    [InlineData(EMPTY, "Default", "", "", "", "")]
    [InlineData(GOOGLEPLAY, "GooglePlay", "", "", "", "")]
    [InlineData(OPPO, "Oppo", "doLogin()", Usual, "doExit()", "getPlayerAge()")]
    [InlineData(VIVO, "Vivo", "doLogin()", Usual, "doExit()", "getPlayerAge()")]
    [InlineData(HUAWEI, "Huawei", "doLogin() SetNeedLimitTime(1)", "sdkPay('6.50', 'name', 'about', 'o1')", "", "getPlayerAge()")]
    [InlineData(MI, "Mi", "login()", Usual, "doExit()", "getPlayerAge()")]
    [InlineData(TAPTAP, "Taptap", "login()", Usual, "", "")]
    [InlineData(HYKB, "Hykb", "", Usual, "", "")]
    [InlineData(TENCENT, "Tencent", "", Usual, "", "")]
    [InlineData(M4399, "M4399", "", Usual, "doExit()", "getPlayerAge()")]
    [InlineData(QIHOO, "Qihoo", "doLogin()", "pay(650, 'o1', 'about', 'name', 'goods')", "doExit()", "getPlayerAge()")]
    public void Each_store_is_called_in_its_own_words(SDK_CHANNEL_ANDROID store, string handler, string login, string pay, string exit, string age)
    {
        Start(edition => edition with { store = store });
        // Reading the calls also empties the list, so the handler's creation is checked here and
        // does not turn up in later comparisons.
        Assert.Equal($"GetHandler('Android_{handler}')", Calls());
        Assert.Equal(login, CallsOf(Sdk.Login));
        Assert.Equal(pay, CallsOf(() => Pay()));
        Assert.Equal(age, CallsOf(Sdk.An_DoGetVerifiedInfo));
        // Exit is true just where the store has a farewell of its own. Its result is needed as
        // well, so the calls are read separately afterwards.
        Assert.Equal(exit != "", Sdk.Exit());
        Assert.Equal(exit, Calls());
        // The answers to login, payment and exit come later than the calls, so told and
        // WantsToQuit can be judged only after this wait.
        Wait(1.1f);
        Assert.Equal((login != "", pay != "", exit != ""), (told.Contains("login True token+1"), told.Contains("o1 0"), Device.WantsToQuit));
    }

    /// <summary>
    /// A store that answers twice is heard once. Silence and an answer for another order leave the
    /// order open even after five seconds.
    /// </summary>
    [Theory]
    [InlineData("refuse", "o1 1")]
    [InlineData("cancel", "o1 2")]
    [InlineData("twice", "o1 0")]
    [InlineData("silent", "")]
    [InlineData("cut", "o1 1")]
    [InlineData("says another", "")]
    public void An_order_is_answered_once_at_most(string fault, string expected)
    {
        Start(edition => edition with { store = OPPO });
        partners.Obey($"pay {fault}");
        Pay();
        Wait(5);
        Assert.Equal(expected, string.Join(',', told));
    }

    /// <summary>
    /// The smallest price depends on the store: OPPO is asked for 1 and MI for 100, while both
    /// guards are told 6.5 and 650.
    /// </summary>
    [Theory]
    [InlineData(OPPO, "pay(1, 'o1', 'about', 'name')")]
    [InlineData(MI, "pay(100, 'o1', 'about', 'name')")]
    public void A_trial_costs_one_fen_but_the_guards_see_the_real_price(SDK_CHANNEL_ANDROID store, string pay)
    {
        Start(edition => edition with { store = store, debug = true, payCent = true, plugins = Guards });
        Calls();
        Pay();
        Wait(1.5f);
        // The order of the calls is the point: both guards are asked before the store is, and both
        // hear of the payment after it.
        Assert.Equal($"getIsCanPay(6.5f) checkPayLimit(650) {pay} getRechargeResult(6.5f) paySuccess(650)", Calls());
    }

    /// <summary>
    /// A guard that never answers is given up only after a long time, hence the 121 seconds; the
    /// other failures are settled within half a second.
    /// </summary>
    [Theory]
    [InlineData("getIsCanPay refuse")]
    [InlineData("getIsCanPay silent", 121)]
    [InlineData("checkPayLimit refuse")]
    [InlineData("checkPayLimit cut")]
    public void An_order_that_a_guard_stops_has_failed_without_the_store_and_the_next_one_is_paid(string fault, float seconds = 0.5f)
    {
        Start(edition => edition with { plugins = Guards });
        partners.Obey(fault);
        Pay();
        Wait(seconds);
        // The fault is used up by the first order, so this one shows that the failed one has not
        // blocked the way.
        Pay("o2");
        Wait(1.4f);
        Assert.Equal(["o1 1", "o2 0"], told);
    }

    [Fact]
    public void A_player_of_known_age_waits_ten_seconds_for_his_next_order_unless_the_store_answers()
    {
        Start(edition => edition);
        // The wait between orders is tested with a known age, so the age has to be told before the
        // first order.
        Sdk.An_GetPlayerAge("30");
        // The first order goes out at 0 s and is never answered. "early" at 9 s is refused, "late"
        // at 10.1 s is past the ten seconds, and "next" at 11.2 s is accepted at once because
        // "late" has been answered.
        partners.Next("pay", Fault.Silent);
        Pay("silent");
        Wait(9);
        Pay("early");
        Wait(1.1f);
        Pay("late");
        Wait(1.1f);
        Pay("next");
        Wait(1.1f);
        Assert.Equal(["early 1", "late 0", "next 0"], told);
    }

    /// <summary>
    /// 200 is the highest age shown to be accepted; 201 and text count as 0, the same as no age.
    /// The fixed age of 17 wins over the 40 that the phone tells. The version is shortened: 1.23.4
    /// becomes 1.23 and 10.2.3 becomes 10.
    /// </summary>
    [Theory]
    [InlineData(null, "1.2.3", -1, "onGetUserAge(0) AntiAddictionStart('huawei', '1.2')")]
    [InlineData("200", "1.23.4", -1, "onGetUserAge(200) AntiAddictionStart('huawei', '1.23')")]
    [InlineData("201", "10.2.3", -1, "onGetUserAge(0) AntiAddictionStart('huawei', '10')")]
    [InlineData("old", "2", -1, "onGetUserAge(0) AntiAddictionStart('huawei', '2')")]
    [InlineData("40", "1.0", 17, "onGetUserAge(17) AntiAddictionStart('huawei', '1.0') updateUserType(3)")]
    public void The_guards_learn_the_age(string? age, string version, int fixedAge, string expected)
    {
        Start(edition => edition with { plugins = Guards, version = version, debug = true, fixedUserAge = fixedAge });
        Calls();
        // Without an age nobody tells the layer anything, yet after the three seconds below the
        // guards have been started with 0.
        if (age != null)
            Phone.Tell(nameof(NuSdkManager), "An_GetPlayerAge", age);
        Wait(3);
        Assert.Equal(expected, Calls());
    }

    [Fact]
    public void A_login_by_wechat_is_none_of_the_stores_business()
    {
        Start(edition => edition with { store = OPPO, debug = true, fixedUserAge = 18, plugins = [SDK_PLUGIN.Wechat, SDK_PLUGIN.AntiAddicionKit] });
        Sdk.onWechatLogin = told.Add;
        // The three answers are handed out in this order, so the logins below may not change
        // places. The first yields the code, the second is refused without a word to the game, and
        // the third is the store's own refusal.
        partners.Next("login", Fault.Well, Fault.Refuse, Fault.Refuse);
        foreach (var login in (Action[])[Sdk.WechatLogin, Sdk.WechatLogin, Sdk.Login])
        {
            login();
            Wait(1.1f);
        }
        Assert.Equal(["wechat-code", "login False"], told);
        // After the store's refusal a doLogin with the install id still follows.
        Assert.EndsWith($"doLogin() doLogin('{Device.InstallId}', 1, 4)", Calls());
    }

    [Fact]
    public void On_ios_the_store_layer_sells_nothing_and_knows_nobody()
    {
        Start(edition => edition with { platform = PlayPlatform.IOS, store = OPPO });
        Sdk.Login();
        Pay();
        Sdk.An_DoGetVerifiedInfo();
        // The order has already failed inside Pay. Three late answers for it must add nothing,
        // which Assert.Single checks.
        Array.ForEach([Sdk.An_PaySuccess, Sdk.An_PayFailed, (Action<string>)Sdk.An_PayCanceled], answer => answer("o1"));
        Assert.Equal(("", "o1 1", false, ""), (Calls(), Assert.Single(told), Sdk.Exit(), Sdk.GetIMEI()));
    }

    [Fact]
    public void The_phone_tells_of_its_notch_and_of_the_players_leave()
    {
        Start(edition => edition with { plugins = Guards });
        // The phone's "0" becomes 2 and not 0, so a clear no can be told from a value that was
        // never set.
        foreach (var (text, notch) in ((string, int)[])[("1", 1), ("0", 2)])
        {
            Phone.Tell(nameof(NuSdkManager), "An_GetIsLiuhai", text);
            Wait(0.1f);
            Assert.Equal(notch, isSdkLiuhai);
        }
        Calls();
        Phone.Tell(nameof(NuSdkManager), "An_ExitGame", "");
        Wait(0.1f);
        // The guard has to hear setGameTime before the game quits.
        Assert.Equal(("setGameTime()", true), (Calls(), Device.WantsToQuit));
    }

    [Theory]
    [InlineData(false, "ShowMsg(hi|1)")]
    [InlineData(true, "DebugLog([game] a) DebugLogWarnning([game] b) DebugLogError([game] c) ShowMsg(hi|1)")]
    public void Only_a_debug_build_writes_into_the_phones_log(bool debug, string expected)
    {
        Start(edition => edition with { debug = debug });
        // Heard is read instead of Calls because the recorder in OnAPhone leaves out the DebugLog
        // calls, which are the subject here. Counting first skips what Start has caused.
        int before = partners.Heard.Count;
        Debugger.Log("a");
        Debugger.LogWarnning("b");
        Debugger.LogError("c");
        Debugger.Message("hi");
        Assert.Equal(expected, string.Join(' ', partners.Heard.Skip(before).Select(call => $"{call.Name}({call.Text})")));
        Assert.NotEqual("", Sdk.GetIMEI());
    }

    [Fact]
    public void Without_a_store_a_debug_build_pays_at_once()
    {
        Start(edition => edition with { store = EMPTY, debug = true });
        Pay();
        // There is no Wait, so the callback has to run inside Pay.
        Assert.Equal(["o1 0"], told);
    }

    /// <summary>
    /// The store's word is not final: a silent pay is confirmed by one question about the state,
    /// and a refused one is asked about four times before it fails. If the signing fails, neither
    /// pay nor the state is reached.
    /// </summary>
    [Theory]
    [InlineData("pay well", 1, "o1 0")]
    [InlineData("pay silent", 1, "o1 0")]
    [InlineData("pay refuse", 4, "o1 1")]
    [InlineData("state says {}", 1, "o1 0")]
    [InlineData("state says {\"\\ud800 is half a letter\":1}", 1, "o1 0")]
    [InlineData("state twice", 1, "o1 0")]
    [InlineData("sign status 500", 0, "o1 1")]
    public void The_signing_store_is_asked_whether_the_order_was_paid(string fault, int polls, string expected)
    {
        Start(edition => edition with { store = UC });
        Sdk.Login();
        Wait(1.2f);
        Assert.Equal(["login True uc-account-7"], told);
        partners.Obey(fault);
        Pay();
        Wait(3);
        Assert.Equal((polls, expected), (partners.HeardOf("state").Length, string.Join(',', told.Skip(1))));
        // The ampersand inside callbackInfo is written as %26, or it would be read as the start of
        // another field. The price of 650 fen appears as 6.50.
        Assert.Equal("callbackInfo=lake%26boat&amount=6.50&signType=MD5&cpOrderId=o1&accountId=uc-account-7", partners.HeardOf("sign").Single().Text);
        // The text breaks off at the opening quote of the last argument, which is left unchecked.
        Assert.Equal(polls > 0, Calls().Contains("pay(6.5f, 'o1', 'about', 'name', 'uc-account-7', '"));
    }

    [Fact]
    public void Without_its_key_the_signing_store_is_not_asked()
    {
        Start(edition => edition with { store = UC });
        const string Set = "Android/Channels/Android_Uc";
        // This must follow Start, which sets Edition.Current anew. The inner new copies the set
        // before the key is blanked, so the dictionary of the former edition keeps its value.
        Edition.Current = Edition.Current with { @params = new() { [Set] = new(Edition.Current.@params[Set]) { ["sign"] = "" } } };
        Sdk.Login();
        Wait(1.2f);
        Pay();
        Wait(3);
        Assert.Equal((0, "o1 0"), (partners.HeardOf("state").Length, told[^1]));
    }

    /// <summary>
    /// An account that arrives as the number 7 instead of a text counts as none.
    /// </summary>
    [Theory]
    [InlineData("account refuse")]
    [InlineData("account cut")]
    [InlineData("account says {\"accountId\":7}")]
    public void The_signing_store_sells_nothing_without_an_account(string fault)
    {
        Start(edition => edition with { store = UC });
        partners.Obey(fault);
        Sdk.Login();
        Wait(1.2f);
        // Pay fails at once with a message and no call to the store. The wording is left open, but
        // the anchors allow no second call.
        Assert.Matches(@"^ShowMsg\('.+', 1\)$", CallsOf(() => Pay()));
        Assert.Equal(["o1 1"], told);
    }
}
