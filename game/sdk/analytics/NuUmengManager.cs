/*
 * Passes events, purchases and pauses of the app on to UmengSDK, provided the analytics plug-in is
 * present. The first frame reads that flag and then starts the service with the edition's key and
 * a channel name. Later calls go through one private Report, which drops them while the flag is
 * false, and so also before the first frame.
 */
using static NuSdkManager;

/// <summary>The store layer's own way to the analytics service. Without that plug-in it says nothing.</summary>
public sealed class NuUmengManager : SingletonComponent<NuUmengManager>
{
    public static bool isUseble;

    /// <summary>
    /// An index outside the list gives an empty string, and the first frame then skips the start.
    /// </summary>
    public string umengId => Edition.Current.keys.umengIds.ElementAtOrDefault(Edition.Current.umengIndex) ?? "";

    /// <summary>
    /// The arms are tried in order, so iOS wins whatever the Android channel says.
    /// </summary>
    static string Channel => (NuSdkManager.Instance.sdkChannel, NuSdkManager.Instance.sdkChannelAndroid) switch
    {
        (SDK_CHANNEL.IOS, _) => "ios",
        (_, SDK_CHANNEL_ANDROID.MI) => "xiaomi",
        (_, SDK_CHANNEL_ANDROID.EMPTY) => "default",
        _ => NuSdkManager.Instance.GetChannelStr(),
    };

    protected override void OnFirstFrame()
    {
        // Must be set before the start below, which checks it.
        isUseble = NuSdkManager.Instance.HasPlugin(SDK_PLUGIN.UMENG);
        if (umengId != "")
            InitWithAppKeyAndChannelId(umengId, Channel);
    }

    protected override void OnPause(bool paused) => Report(paused ? "pause" : "resume");
    protected override void OnQuit() => Report("end");

    public void InitWithAppKeyAndChannelId(string appKey, string channel)
    {
        if (isUseble)
            UmengSDK.Start(appKey, channel);
        Report("log", NuSdkManager.Instance.isDebug);
    }

    public void SendUmengEvent(string id) => Report("event", id);
    public void UmengEvent_LB(string id, string label) => Report("event", id, label);
    public void UmengEvent_Dic(string id, Dictionary<string, string> values) => Report("event", id, values);
    public void UseProp(string item, int amount, double price) => Report("use", item, amount, price);
    public void UseVirtualMoney(string item, int amount, double price) => Report("buy", item, amount, price);

    static void Report(string operation, params object[] values)
    {
        if (isUseble)
            UmengSDK.Report(operation, values);
    }
}
