using System.Text.Json;

namespace Partner;

/// <summary>
/// The phone's older half: invoker classes that are called by name and reply where they were told to, and the queries about the device.
/// A call is heard by its method alone, such as "pay"; its text begins with the full name.
/// </summary>
public sealed class Invokers : Party
{
    const string Channels = "com.qv.fishing.android.allv3.invoke.MethodInvoker", Common = "com.qv.fishing.gamehost.invoke.MethodInvokerCommonPlugin.";

    readonly Dictionary<string, Func<PhoneCall, JsonElement[], string?>> methods = [];
    readonly Dictionary<string, (string Node, string Method)> registered = [];

    /// <summary>"123" China Mobile, "456" Unicom, "789" Telecom; anything else is no card.</summary>
    public string Sim { get; set; } = "123";

    /// <summary>The carriers' switches, which a test may change before the boot.</summary>
    public Dictionary<string, int> Switches { get; } = (
        from kind in (string[])["chaozhi", "failure", "lingqu", "sdk", "tuhao", "zuanbuzu"]
        from carrier in (string[])["jidi", "union", "telcom"]
        select $"{kind}_{carrier}").ToDictionary(key => key, key => key == "sdk_jidi" ? 1 : 0);

    /// <summary>Takes a method of a store's or a carrier's invoker.</summary>
    /// <param name="method">Without the common beginning: "CMBilling.pay".</param>
    /// <param name="act">Gets the arguments; its text is the result for a caller who waits.</param>
    public void On(string method, Func<PhoneCall, JsonElement[], string?> act) => methods[Channels + method] = act;

    /// <summary>The answer to that call, if the game has registered for one.</summary>
    public string? Reply(PhoneCall call, int state, string message = "")
    {
        string method = call.Arg<string>(0);
        if (registered.TryGetValue(method, out var to))
            call.Tell(to.Node, to.Method, JsonSerializer.Serialize(new { method, state, message }));
        return message;
    }

    protected internal override void Open()
    {
        Partners.OnPhone(Phone.Activity, "registerAsync", call => registered[call.Arg<string>(0)] = (call.Arg<string>(1), call.Arg<string>(2)));
        Partners.OnPhoneQuery(Phone.Activity, "invoke invokeAsync", Invoke, call => call.Arg<string>(0).Split('.')[^1]);

        Partners.OnPhoneQuery(Phone.Activity, "GetPhoneModel", _ => Sim);
        Partners.OnPhoneQuery(Phone.Activity, "GetIMEI", _ => Device.InstallId);
        Partners.OnPhoneQuery(Phone.Activity, "GetTelecomChannelId TestStr OnlineChannelId getMethodSignatureOfMethodInvokerPlugin", call => call.Method);
        Partners.OnPhoneQuery(Phone.Activity, "IsWifiConnect", _ => 1);
        Partners.OnPhoneQuery(Phone.Activity, "IsIncludeOnline", _ => true);
        Partners.OnPhoneQuery(Phone.Activity, "TotalSpace AvailableSpace BusySpace", call => (call.Arg<bool>(0) ? 2 : 1) * (call.Method == "TotalSpace" ? 64 : 32));

        foreach (string method in "alert copy getPhoneModel showCopiedToast showToast vibrate vibrateCancel vibratePattern".Split(' '))
            methods[Common + method] = (_, _) => null;
        On("CMBilling.Type", (call, _) => Reply(call, 0, string.Join(',', Switches.Select(one => $"{one.Key}:{one.Value}"))));
    }

    protected internal override void OnGameStart() => registered.Clear();

    string? Invoke(PhoneCall call)
    {
        var act = methods.GetValueOrDefault(call.Arg<string>(0)) ?? throw new InvalidDataException($"nobody knows {call.Arg<string>(0)}");
        return act(call, JsonSerializer.Deserialize<JsonElement[]>(call.Arg<string>(1))!);
    }
}
