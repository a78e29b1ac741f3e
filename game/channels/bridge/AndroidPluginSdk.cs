/// <summary>
/// The bridge to the older plug-ins of the phone: calls go out by the full name of a method, and all replies come back to onResponse.
/// Without a phone it calls nothing, and every query answers nothing.
/// </summary>
public sealed partial class AndroidPluginSdk : Component
{
    /// <summary>For a state that cannot be read: any but 0 is a failure.</summary>
    const int Unreadable = 1;

    /// <summary>What a reply carries. For a payment the state 0 is success.</summary>
    public delegate void Answer(int state, string message);

    readonly Dictionary<string, Answer> methodDictionary = [];

    public AndroidCommonPlugin androidCommonPlugin { get; } = new();

    static bool HasActivity => Phone.IsThere && BuildManager.OnPlatform() == PlayPlatform.Android;

    public void PreInit() => androidCommonPlugin.initialize(this);

    /// <summary>Waits for the plug-in's text. Its error reaches the caller.</summary>
    public string? invoke(string method, string? args) => Ask<string>("invoke", method, args ?? "[]");

    public void invokeAsync(string method, string? args)
    {
        if (!HasActivity)
            return;
        Journal.Write($"AndroidPluginSDK..invokeAsync({method})");
        PhoneGuard.Try("invokeAsync", () => Phone.Call(Phone.Activity, "invokeAsync", method, args ?? "[]"));
    }

    /// <summary>Takes the place of an earlier callback for that method.</summary>
    public void registerAsync(string method, string objectName, Answer callback)
    {
        if (!HasActivity)
            return;
        methodDictionary[method] = callback;
        PhoneGuard.Try("registerAsync", () => Phone.Call(Phone.Activity, "registerAsync", method, objectName, nameof(onResponse)));
    }

    public void asyncHook(string method, Answer callback) => registerAsync(method, Node.Name, callback);

    public void onResponse(string text)
    {
        var reply = OutsideJson.Read(text);
        string method = reply.Text("method") ?? "";
        if (methodDictionary.GetValueOrDefault(method) is { } callback)
        {
            Journal.Write($"{method}(state={StateOf(reply)})");
            Journal.Guard(() => callback(StateOf(reply), reply.Text("message") ?? ""));
        }
        else
            Journal.Write("回调失败,未发现已注册的方法.↑", Severity.Warning);
    }

    /// <summary>The arguments of a call as the plug-ins want them: a compact JSON array of texts, whole numbers, and lists and objects of those.</summary>
    public static string Arguments(params object[] values) => AsJson(values).ToString();

    /// <summary>A number, or a text that holds one. A reply that names none has the state 0.</summary>
    public static int StateOf(OutsideJson reply) =>
        !reply.Has("state") ? 0 : reply.Whole("state") ?? (int.TryParse(reply.Text("state"), out int state) ? state : Unreadable);

    /// <summary>The carrier of the SIM card: "123" China Mobile, "456" Unicom, "789" Telecom.</summary>
    public string? GetPhoneModel() => Ask<string>("GetPhoneModel");

    public string GetIMEI()
    {
        string? id = null;
        PhoneGuard.Try(nameof(GetIMEI), () => id = Ask<string>("GetIMEI"));
        return id ?? "";
    }

    public int GetNetConnectState() => Ask<int>("IsWifiConnect");
    public string? GetTelecomChannelId() => Ask<string>("GetTelecomChannelId");
    public string? GetTestStr() => Ask<string>("TestStr");
    public bool IsIncludeOnline() => Ask<bool>("IsIncludeOnline");
    public string? OnlineChannelId() => Ask<string>("OnlineChannelId");
    public int GetTotalSpace(bool external) => Ask<int>("TotalSpace", external);
    public int GetFreeSpace(bool external) => Ask<int>("AvailableSpace", external);
    public int GetBusySpace(bool external) => Ask<int>("BusySpace", external);

    public string? getMethodSignatureOfMethodInvokerPlugin() =>
        BuildManager.IsEditor() ? "getSignature Faild" : Ask<string>("getMethodSignatureOfMethodInvokerPlugin");

    static T? Ask<T>(string method, params object[] args) => HasActivity ? Phone.Call<T>(Phone.Activity, method, args) : default;

    static JSONObject AsJson(object value)
    {
        if (value is string text)
            return JSONObject.MakeString(text);
        if (value is ValueTuple<string, object>[] members)
        {
            var record = JSONObject.obj;
            foreach (var (key, member) in members)
                record.AddField(key, AsJson(member));
            return record;
        }
        if (value is not Array values)
            return JSONObject.MakeValue(Convert.ToInt64(value));
        var list = JSONObject.arr;
        foreach (object one in values)
            list.Add(AsJson(one));
        return list;
    }
}
