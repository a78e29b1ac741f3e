/// <summary>What every phone can do: copy, show a toast, shake. The phone chooses the words, and never answers.</summary>
public sealed class AndroidCommonPlugin : IAndroidPluginLifeCircle
{
    const string pkgName = "com.qv.fishing.gamehost.invoke.MethodInvokerCommonPlugin.";

    public AndroidPluginSdk AndriodPluginSdk { get; private set; }

    public void initialize(AndroidPluginSdk pluginSdk) => AndriodPluginSdk = pluginSdk;

    public void copy(string content) => Send("copy", content);
    public void showCopiedToast() => Send("showCopiedToast");
    public void showToast() => Send("showToast");
    public void alert(string text) => Send("alert", text);
    public void vibrate(long time) => Send("vibrate", time);
    public void vibrateCancel() => Send("vibrateCancel");
    public void vibratePattern(long[] pattern, int repeat) => Send("vibratePattern", pattern, repeat);
    public void getPhoneModel() => Send("getPhoneModel");

    /// <summary>For a reply whose message is JSON itself. One without a message has an empty object.</summary>
    public static (int State, JSONObject Message) decodeProtocol(string text)
    {
        var reply = OutsideJson.Read(text);
        return (AndroidPluginSdk.StateOf(reply), new JSONObject(reply.Text("message") is { Length: > 0 } message ? message : "{}"));
    }

    void Send(string method, params object[] args) => AndriodPluginSdk.invokeAsync(pkgName + method, AndroidPluginSdk.Arguments(args));
}
