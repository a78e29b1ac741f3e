/*
 * Drives the bridge, AndroidPluginSdk and its androidCommonPlugin, against the pretend phone that
 * OnAPhone sets up. Open starts the store layer for a platform, puts the bridge on a node, runs
 * PreInit and throws away the calls made so far, so a test sees just the calls it causes itself.
 * Answers are scripted on partners before the call that they belong to, and those of asynchronous
 * calls are read after Wait has moved the time on. Calls and callback texts are compared whole, so
 * a surplus one fails the test as well.
 */
using Partner;
using static eSDKMode;
using static PayType_SanWang;

/// <summary>The bridge to the older plug-ins.</summary>
public class BridgeTests : OnAPhone
{
    /// <summary>
    /// Method serves for registering, for invoking and as the "method" field of a reply, which must
    /// match for the callback to run. Common ends in a dot because the name of the call is appended
    /// to it.
    /// </summary>
    const string Method = "com.qv.fishing.android.allv3.invoke.MethodInvokerCMBilling.Type", Common = "com.qv.fishing.gamehost.invoke.MethodInvokerCommonPlugin.";

    /// <summary>
    /// The node's name matters: "boot" returns in registerAsync as the receiver of the replies.
    /// </summary>
    AndroidPluginSdk Open(PlayPlatform platform = PlayPlatform.Android)
    {
        Start(edition => edition with { platform = platform });
        var bridge = new Node("boot").Add<AndroidPluginSdk>();
        bridge.PreInit();
        Calls();
        return bridge;
    }

    /// <summary>
    /// Order and repeats are part of the result: with union as the own carrier, oppo under
    /// A_MergeOnly3 names union first and again fourth.
    /// </summary>
    [Theory]
    [InlineData(PayType_Online.uc, cm, A_MergeAll, "")]
    [InlineData(PayType_Online.nil, telcom, C_One, "telcom")]
    [InlineData(PayType_Online.nil, hm, C_One, "hm")]
    [InlineData(PayType_Online.oppo, nil, C_One, "")]
    [InlineData(PayType_Online.oppo, union, A_MergeOnly3, "union mm cm union telcom")]
    [InlineData(PayType_Online.oppo, cm, A_MergeOne, "cm cm")]
    [InlineData(PayType_Online.baidu, mm, A_MergeOne, "mm")]
    [InlineData(PayType_Online.htc, union, A_MergeOne, "")]
    [InlineData(PayType_Online.oppo, nil, A_Only4, "cm")]
    [InlineData(PayType_Online.oppo, mm, A_Only4, "cm cm mm")]
    [InlineData(PayType_Online.mz, telcom, A_MergeOnly4, "cm telcom")]
    [InlineData(PayType_Online.nil, hm, A_MergeOnly4, "cm")]
    public void The_carriers_go_by_store_sim_and_mode(PayType_Online store, PayType_SanWang own, eSDKMode mode, string expected) =>
        Assert.Equal(expected, string.Join(' ', AndroidPluginSdk.CarriersOf(store, own, mode)));

    /// <summary>
    /// A missing state reads as 0, but one that is no whole number, such as "paid" or 0.5, becomes
    /// 1. A reply for another method or a broken one reaches no callback, so nothing is told.
    /// </summary>
    [Theory]
    [InlineData("""{"method":"M","state":3,"message":"no"}""", "3 no")]
    [InlineData("""{"method":"M","state":"-1"}""", "-1 ")]
    [InlineData("""{"method":"M"}""", "0 ")]
    [InlineData("""{"method":"M","state":"paid"}""", "1 ")]
    [InlineData("""{"method":"M","state":0.5}""", "1 ")]
    [InlineData("""{"method":"other","state":0}""", "")]
    [InlineData("""{"method":"M","sta""", "")]
    public void A_reply_reaches_the_latest_callback_and_one_that_cannot_be_read_is_no_success(string reply, string expected)
    {
        var bridge = Open();
        // This callback must be replaced by the next one; if both were kept, "earlier" would stand
        // in the result.
        bridge.asyncHook(Method, (_, _) => told.Add("earlier"));
        Assert.Equal($"registerAsync('{Method}', 'boot', 'onResponse')", CallsOf(() => bridge.asyncHook(Method, (state, message) => told.Add($"{state} {message}"))));
        // The rows write M for short. Only the quoted "M" is exchanged for the full name, which
        // leaves "message" and "other" as they are.
        partners.Next("Type", Fault.Says(reply.Replace("\"M\"", $"\"{Method}\"")));
        Assert.Equal($"invokeAsync('{Method}', '[]')", CallsOf(() => bridge.invokeAsync(Method, null)));
        Wait(1.1f);
        Assert.Equal(expected, string.Concat(told));
    }

    [Fact]
    public void The_common_plugin_sends_its_arguments_as_json()
    {
        var common = Open().androidCommonPlugin;
        // The first call fails on the phone's side; it must still be written down and must not
        // keep the next two from going out.
        partners.Next("showToast", Fault.Cut);
        common.showToast();
        common.copy("a\"b");
        // 5,000,000,000 is beyond the range of an int, so a pattern narrowed to 32 bits on its way
        // would show in the text.
        common.vibratePattern([0, 5_000_000_000], -1);
        Assert.Equal($"""invokeAsync('{Common}showToast', '[]') invokeAsync('{Common}copy', '["a\"b"]') invokeAsync('{Common}vibratePattern', '[[0,5000000000],-1]')""", Calls());
    }

    [Fact]
    public void Every_query_and_common_call_goes_out_under_the_phones_name_for_it()
    {
        var bridge = Open();
        object?[] answers =
        [
            bridge.GetNetConnectState(), bridge.GetTelecomChannelId(), bridge.GetTestStr(), bridge.IsIncludeOnline(), bridge.OnlineChannelId(),
            bridge.GetTotalSpace(true), bridge.GetFreeSpace(false), bridge.GetBusySpace(true), bridge.getMethodSignatureOfMethodInvokerPlugin(),
        ];
        Assert.Equal("1 GetTelecomChannelId TestStr True OnlineChannelId 128 32 64 getMethodSignatureOfMethodInvokerPlugin", string.Join(' ', answers));
        partners.Next("GetIMEI", Fault.Cut);
        // The cut answer gives an empty text and the next call gives the install id, so a failure
        // is not remembered.
        Assert.Equal(("", Device.InstallId), (bridge.GetIMEI(), bridge.GetIMEI()));

        Calls();
        var common = bridge.androidCommonPlugin;
        common.alert("hi");
        common.vibrate(40);
        common.vibrateCancel();
        common.getPhoneModel();
        // Taking out the shared beginning also removes the opening quote of each name, which is
        // why the expected text has only the closing ones.
        Assert.Equal("""alert', '["hi"]') vibrate', '[40]') vibrateCancel', '[]') getPhoneModel', '[]')""", Calls().Replace($"invokeAsync('{Common}", ""));
        // Both fields arrive as text: "2" is read as the number 2, and the message is itself JSON
        // whose quotes lose their backslashes.
        var (state, message) = AndroidCommonPlugin.decodeProtocol("""{"state":"2","message":"{\"id\":7}"}""");
        Assert.Equal((2, """{"id":7}"""), (state, message.ToString()));
        Assert.Equal(0, AndroidCommonPlugin.decodeProtocol("{}").State);
    }

    [Fact]
    public void The_editor_calls_nobody()
    {
        var bridge = Open(PlayPlatform.Editor);
        bridge.asyncHook(Method, (_, _) => told.Add("reply"));
        bridge.invokeAsync(Method, null);
        // The tuple is evaluated from left to right, so Calls comes last and would also show a
        // call made by the three queries before it.
        Assert.Equal((null, null, "", ""), (bridge.invoke(Method, null), bridge.GetPhoneModel(), bridge.GetIMEI(), Calls()));
    }
}
