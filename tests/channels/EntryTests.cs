/*
 * Checks the payment components and plugins against embedded text tables, by calling their methods
 * through reflection and comparing what each sends and answers. Each table test opens a store with
 * fixed player values, switches to the channel of each block and passes the class's methods to
 * Drive, which has Try run them under four pairs of edition and fault. Mismatches gather in a list
 * that is asserted empty at the end, so one run reports them all. The edition, the order book, the
 * partners' replies and the chosen pay type are shared state, so a store must be open and each
 * call prepared before it is made. The remaining tests pin single rules by hand.
 */
using System.Reflection;
using System.Text.RegularExpressions;
using Partner;

/// <summary>Every entry of every older store against the two tables beside this file, and the rules that all of them share.</summary>
public sealed class EntryTests : InAnOlderStore
{
    /// <summary>
    /// Filled by Compare instead of asserting at once, so that one mismatch does not hide the rest.
    /// </summary>
    readonly List<string> differences = [];

    /// <summary>
    /// Static classes count as abstract in reflection and drop out here as well, so the components
    /// found are ordinary classes with static methods.
    /// </summary>
    static IEnumerable<Type> Classes => typeof(AndroidPayment).Assembly.GetTypes().Where(type => !type.IsAbstract);

    [Fact]
    public void Every_component_calls_and_answers_as_its_table_says()
    {
        OpenForTables();
        (HttpActivityVok._instance.isoppogg, HttpActivityVok._instance.isvivogg) = (1, 0);
        var blocks = Blocks("components.txt");
        foreach (var (head, lines) in blocks)
        {
            Become(head[0]);
            var type = Classes.Single(one => one.Name == head[1]);
            Drive(type.GetMethods(BindingFlags.Public | BindingFlags.Static | BindingFlags.DeclaredOnly), null, lines, word: "");
        }
        Assert.True(differences is [], string.Join('\n', differences));
        // A class with a private static field named shop counts as a component, so a new one
        // without a block in the table fails here.
        Assert.Equal(Classes.Count(type => type.GetField("shop", BindingFlags.NonPublic | BindingFlags.Static) != null), blocks.Count);
    }

    [Fact]
    public void Every_plugin_registers_calls_and_answers_as_its_table_says()
    {
        OpenForTables();
        var blocks = Blocks("plugins.txt");
        foreach (var (head, lines) in blocks)
        {
            var type = Classes.Single(one => one.Name == head[1]);
            AndroidPayment plugin = null!;
            // The head line holds the channel, the class, the word its calls share and then the
            // calls made on registering: "Pay init login" after the first two expects "Pay.init;
            // Pay.login". The plugin is created inside the recorded action, because registering is
            // itself what is compared.
            Compare(head[1], string.Join("; ", head[3..].Select(reply => $"{head[2]}.{reply}")), CallsOf(() => plugin = PluginOf(head[0], type)));
            // Only methods declared below AndroidPayment are driven; those of the base class and
            // of object have no lines in the table.
            Drive([.. type.GetMethods().Where(method => !method.IsStatic && method.DeclaringType!.IsSubclassOf(typeof(AndroidPayment)))], plugin, lines, head[2] + ".");
        }
        Assert.True(differences is [], string.Join('\n', differences));
        Assert.Equal(Classes.Count(type => type.IsSubclassOf(typeof(AndroidPayment)) && !type.IsSubclassOf(typeof(CarrierPlugin))), blocks.Count);
    }

    [Fact]
    public void A_component_keeps_its_first_login_callback_and_takes_no_garbled_reply_for_a_yes()
    {
        Open("htc");
        HTCSDK.Login(Hear);
        // The second login brings another callback, yet "second" must not appear in the answer.
        Assert.Equal("0 token+1; 0 token+1", AnswerTo(() => HTCSDK.Login((_, _) => told.Add("second"))));
        Assert.Equal("", AnswerTo(() => HTCSDK.doPay(Order, null)));

        bool first = true;
        // A reply needs a number and an order ID with a bar between them: "7|o3_1_2" is read as 7
        // and o3, cut at the underscore. A lone 0 must not pass for success and gives -1, as do an
        // empty reply and one whose first part is no number.
        foreach (var (reply, heard) in ((string, string)[])[("0|o2|more", "0 o2"), ("7|o3_1_2", "7 o3"), ("0", "-1"), ("", "-1"), ("paid|o1", "-1")])
        {
            Book.Orders.Clear();
            partners.Next("activity/pay", Fault.Says(reply));
            // Without a callback of its own, an order is answered to the one before.
            Assert.Equal(heard, AnswerTo(() => HTCSDK.doPay(Order, first ? Hear : null)));
            first = false;
        }
        // With another store open, the component sends nothing at all.
        Assert.Equal("", CallsOf(() => OppoSDK.doPay(Order, Hear)));
    }

    [Fact]
    public void A_pay_code_is_the_orders_own_or_its_tables_and_beyond_the_table_nothing_is_sent()
    {
        Open("baidu");
        partners.Always("activity/pay", Fault.Refuse);
        // One plugin is taken from the open store; the other is built directly, since "nil" skips
        // the switch of channel.
        var (baidu, nine) = (SDK.Android.Plugin<AndroidPaymentBaiduPlugin>()!, (AndroidPaymentNineGamePlugin)PluginOf("nil", typeof(AndroidPaymentNineGamePlugin)));
        var order = Order;
        (order.index, order.strGiftPayCode, order.strProductId) = (14, "own", "other");
        // The order's own code goes first and wins over the product ID, though the index 14 lies
        // beyond the table.
        Assert.StartsWith("""async BaiDuPayment.pay ["own",""", CallsOf(() => baidu.Pay(order, Hear)));
        Assert.StartsWith("gamePay \"\" ", CallsOf(() => BaiduSDK.doSdkPay(order, null)));
        Assert.Equal("", CallsOf(() => nine.pay(order, Hear)));
        // With its own code gone, the order has only the table to go by, and index 14 is not in
        // it.
        order.strGiftPayCode = "";
        // The reply to the first order goes to the latest callback, though that one's order was never sent.
        Assert.Equal("latest", AnswerTo(() => Assert.Equal("", CallsOf(() => baidu.Pay(order, (_, _) => told.Add("latest"))))));
        // An order that was not sent is still remembered until ClearOrder.
        Assert.Same(order, baidu.m_attrCache);
        baidu.ClearOrder();
        Assert.Null(baidu.m_attrCache);
    }

    [Fact]
    public void Meizu_is_sent_no_order_without_a_secret()
    {
        Open("mz");
        // Copied using with, so the other keys stay as Open left them; it must come after Open and
        // before the order.
        Edition.Current = Edition.Current with { keys = Edition.Current.keys with { meizuSecret = "" } };
        Assert.Equal("", CallsOf(() => SDK.Android.PaymentMeizu!.Pay_(Order, Hear)));
    }

    [Fact]
    public void The_small_questions_have_their_answers()
    {
        Open("uc");
        // The flag decides between 1 and 2 for "123"; an unknown SIM gives 0.
        foreach (var (sim, flag, carrier) in ((string, bool, int)[])[("123", true, 1), ("123", false, 2), ("456", true, 3), ("789", true, 4), ("0", true, 0)])
        {
            (partners.Party<Invokers>().Sim, Player.b_MobileTypeMMorCM) = (sim, flag);
            Assert.Equal(carrier, UcFamilyPlugin.GetPhoneType());
        }
        foreach (int code in (int[])[1000, 1001, 1007, 1008, 1009, 1010])
            AndroidPaymentOppoPlugin.OnLoginResult(code, goesOn => told.Add($"{code} {goesOn}"));
        // 1001 and 1007 report that the login goes on and 1009 that it does not; 1000, 1008 and
        // 1010 do not call back.
        Assert.Equal(["1001 True", "1007 True", "1009 False"], told);
        PayType_SanWang[] carriers = [PayType_SanWang.telcom, PayType_SanWang.union, PayType_SanWang.mm, PayType_SanWang.cm];
        Assert.Equal(["TOOL10", "015", "30000897550326", "023"], carriers.Select(carrier => SpareCodes.OfUc(carrier, 6)));
        PayType_Online[] stores = [PayType_Online.mi, PayType_Online.lenovo, PayType_Online.samsung, PayType_Online.vemu, PayType_Online.uc];
        Assert.Equal(["ceshi", "12", "11", "10", null], stores.Select(store => SpareCodes.OfTest(store, 8)));
        // Index 9 is past the end of the table and gives null instead of throwing.
        Assert.Equal((null, (1, 80)), (SpareCodes.OfTest(PayType_Online.vemu, 9), SpareCodes.OfOppo(2)));
        // Values 0 and 1 share one name and 2, 3 and 5 the other, so the numbers are cast without
        // regard to which carrier they name.
        Assert.Equal(["尊享大礼包", "10元大礼包", "10元大礼包", "尊享大礼包", "10元大礼包"], new[] { 0, 2, 3, 1, 5 }.Select(carrier =>
        {
            SDK.Instace.EPayTypeSanWang = (PayType_SanWang)carrier;
            return SDK.Instace.GetGiftName_MM_10();
        }));
        Assert.False(SDK.Instace.IsEditor);
        SDK.Instace.showCopiedToast();
        SDK.Instace.copy("77");
        Assert.Equal((1, """["77"]"""), (Heard("showCopiedToast"), partners.HeardOf("copy").Single().Args[1]));
    }

    /// <summary>
    /// Blocks are parted by an empty line. Whatever stands before the first one is skipped, as are
    /// lines that begin with #, and the first line left in a block is its head, split at spaces. A
    /// block made only of such lines would fail for want of a head.
    /// </summary>
    static List<(string[] Head, string[] Lines)> Blocks(string name)
    {
        using var file = new StreamReader(typeof(EntryTests).Assembly.GetManifestResourceStream(name)!);
        return [.. file.ReadToEnd().Split("\n\n").Skip(1)
            .Select(block => block.Split('\n').Where(line => line is not ("" or ['#', ..])).ToArray())
            .Select(lines => (lines[0].Split(' '), lines[1..]))];
    }

    void OpenForTables()
    {
        // Fixed values, because the tables spell out the calls in full.
        Open("");
        (UserInfo.SetData.IPlayerID, UserInfo.SetData.m_strName, Player.m_nLevel, Player.m_nJewel) = (77, "Momo", 9, 120);
        // More than an int can hold, so a call that narrowed the ID would differ from its table.
        EventManagerNet.Instance.userId = 5_000_000_000;
    }

    void Become(string channel)
    {
        // The activity's channel and the SDK's pay type must name the same store; a channel
        // unknown to the enum throws in Parse.
        partners.Party<OlderActivity>().Channel = channel;
        SDK.Instace.InitPayType(PayType_SanWang.nil, Enum.Parse<PayType_Online>(channel));
    }

    AndroidPayment PluginOf(string channel, Type type)
    {
        if (channel != "nil")
        {
            Become(channel);
            // The type is known only at run time, so the generic method is closed over it by
            // reflection.
            return (AndroidPayment)typeof(AndroidPluginSdk).GetMethod(nameof(AndroidPluginSdk.Plugin))!.MakeGenericMethod(type).Invoke(SDK.Android, null)!;
        }
        var plugin = (AndroidPayment)Activator.CreateInstance(type)!;
        plugin.initialize(SDK.Android);
        return plugin;
    }

    void Compare(string what, string expected, string actual)
    {
        if (expected != actual)
            differences.Add($"{what}: expected {expected}, not {actual}");
    }

    void Drive(MethodInfo[] entries, AndroidPayment? plugin, string[] lines, string word)
    {
        foreach (string line in lines)
        {
            // A line reads: name, call, answer when all is well, answer when refused. The three
            // empty cells let a line leave out its last columns and still be indexed.
            string[] cells = [.. line.Split(" => "), "", "", ""];
            // Single demands that names be unique, so an overloaded method cannot be listed.
            var entry = entries.Single(method => method.Name == cells[0].TrimStart('!'));
            string what = $"{plugin?.GetType().Name ?? entry.DeclaringType!.Name}.{entry.Name}";
            // Both editions run without a fault; refusal is tried outside beta and the cut within
            // it, which makes four runs per line.
            foreach (var (beta, fault) in ((bool, Fault)[])[(false, Fault.Well), (true, Fault.Well), (false, Fault.Refuse), (true, Fault.Cut)])
            {
                var (call, answer, threw) = Try(entry, plugin, beta, fault);
                // In the expected call "<a|b>" stands for a outside beta and b within it. From the
                // actual call the plugin's shared word is removed, and the values of create_time
                // and sign, up to the next comma, become "?", as they must be written in the
                // table.
                Compare(what, Regex.Replace(cells[1], @"<(.*?)\|(.*?)>", beta ? "$2" : "$1"), Regex.Replace(word == "" ? call : call.Replace(" " + word, " "), "(\"(create_time|sign)\":)[^,]+", "$1?"));
                // After a cut no answer is expected, whatever the line says.
                Compare($"{what} {fault.Kind}", fault == Fault.Well ? cells[2] : fault == Fault.Refuse ? cells[3] : "", answer);
                // Only a line that begins with ! may throw, and then only when the connection is
                // cut.
                Compare($"{what} throws", $"{fault == Fault.Cut && line[0] == '!'}", $"{threw}");
            }
        }
        // Comparing the sorted names finds methods that have no line; inside the loop they would
        // go unnoticed.
        Compare("entries", string.Join(' ', entries.Select(method => method.Name).Order()), string.Join(' ', lines.Select(line => line.TrimStart('!').Split(' ')[0]).Order()));
    }

    (string Call, string Answer, bool Threw) Try(MethodInfo entry, AndroidPayment? plugin, bool beta, Fault fault)
    {
        Edition.Current = Edition.Current with { beta = beta };
        partners.Always("activity/", fault);
        // Orders and the paying state left by the run before would change what this call does, so
        // both are reset.
        Book.Orders.Clear();
        plugin?.m_eState = PayingState.Nil;
        (string call, bool threw) = ("", false);
        // Each parameter takes the first sample that fits its type; if none fits, First throws,
        // and a new parameter type needs a sample of its own.
        object[] args = [.. entry.GetParameters().Select(parameter => Samples.First(parameter.ParameterType.IsInstanceOfType))];
        // The exception is caught innermost, so the calls and answers made before it are still
        // collected.
        string answer = AnswerTo(() => call = CallsOf(() => threw = Record.Exception(() => entry.Invoke(plugin, args)) != null));
        partners.Always("activity/", Fault.Well);
        // A plugin left in a state other than Nil has it added to the answer, so the table can
        // demand it; Trim drops the space when there was no answer.
        return (call, plugin is null or { m_eState: PayingState.Nil } ? answer : $"{answer} {plugin.m_eState}".Trim(), threw);
    }

    /// <summary>
    /// Order matters, since the first fitting entry is used: a parameter of type object would get
    /// the order.
    /// </summary>
    object[] Samples =>
    [
        Order, Wish, 3, "x", (AndroidPluginSdk.Answer)Hear, () => told.Add("called"), (int reward) => told.Add($"{reward}"),
        (QiHooExitStates state, string text) => told.Add($"{state} {text}"),
    ];
}
