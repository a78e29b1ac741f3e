/// <summary>
/// The one way into the store layer: a store, ad networks and special plug-ins, as the edition names them.
/// The phone answers by messages to this node; they are the methods that begin with An_.
/// </summary>
public sealed partial class NuSdkManager : SingletonComponent<NuSdkManager>
{
    public const int MESSAGE_SHORT = 0, MESSAGE_LONG = 1;

    public enum SDK_CHANNEL { IOS, ANDROID }
    public enum SDK_CHANNEL_ANDROID { EMPTY = 1, GOOGLEPLAY, OPPO, VIVO, HUAWEI, MI, TAPTAP, HYKB, TENCENT, M4399, UC, QIHOO }
    public enum SDK_BANNER_POS { UNDEFINE = -1, BOTTOM, TOP }

    [Flags]
    public enum SDK_PLUGIN
    {
        UMENG = 1, BUAD = 2, ADMOB = 4, ZIBCROSS = 8, ZIBAntiAddiction = 16, ZIBPermission = 32,
        ZIBAd = 64, AntiAddicionKit = 128, VivoAd = 256, OppoAd = 512, Wechat = 1024, MiAd = 2048,
    }

    /// <summary>0 not told, 1 the screen has a notch, 2 it has none.</summary>
    public static int isSdkLiuhai;

    readonly List<SdkBase_Ad> allAds = [], specialPlugins = [];
    readonly List<SDK_PLUGIN> allAdsPlugins = [];
    SdkBase_Channel channel = null!;

    public string sdkVersionName => Edition.Current.version;
    public string sdkVersionCode => Edition.Current.versionCode;
    public SDK_CHANNEL sdkChannel => Edition.Current.platform == PlayPlatform.IOS ? SDK_CHANNEL.IOS : SDK_CHANNEL.ANDROID;
    public SDK_CHANNEL_ANDROID sdkChannelAndroid => Edition.Current.store;
    public SDK_PLUGIN sdkPlugin => Edition.Current.plugins.Aggregate(default(SDK_PLUGIN), (all, one) => all | one);
    public bool isDebug => Edition.Current.debug;
    public bool payCent => Edition.Current.payCent;
    public int fixedUserAge => Edition.Current.fixedUserAge;

    static Sdk_Channel_Android? Android => Instance == null ? null : Instance.channel as Sdk_Channel_Android;

    protected override void OnCreated()
    {
        base.OnCreated();
        channel = sdkChannel == SDK_CHANNEL.IOS ? new IosPay() : GetSdkChannel(sdkChannelAndroid);
        if (sdkChannel == SDK_CHANNEL.ANDROID)
            TravePlugins(sdkPlugin, Register);
        else if (HasPlugin(SDK_PLUGIN.BUAD))
            Register(new BUAdSdk_Ios(), SDK_PLUGIN.BUAD, isSpecial: false);
        PhoneGuard.Try(channel.paramName, channel.OnInit);
        StartRoutine(PreStart.WaitNet(SetDefaultAge, AgePatience));
    }

    public static SdkBase_Channel GetSdkChannel(SDK_CHANNEL_ANDROID store) => store switch
    {
        SDK_CHANNEL_ANDROID.GOOGLEPLAY => new GooglePlay_Android(),
        SDK_CHANNEL_ANDROID.OPPO => new Oppo_Android(),
        SDK_CHANNEL_ANDROID.VIVO => new Vivo_Android(),
        SDK_CHANNEL_ANDROID.HUAWEI => new Huawei_Android(),
        SDK_CHANNEL_ANDROID.MI => new Mi_Android(),
        SDK_CHANNEL_ANDROID.TAPTAP => new Taptap_Android(),
        SDK_CHANNEL_ANDROID.HYKB => new Hykb_Android(),
        SDK_CHANNEL_ANDROID.TENCENT => new Tencent_Android(),
        SDK_CHANNEL_ANDROID.M4399 => new M4399_Android(),
        SDK_CHANNEL_ANDROID.UC => new Uc_Android(),
        SDK_CHANNEL_ANDROID.QIHOO => new Qihoo_Android(),
        _ => new Default_Android(),
    };

    /// <summary>Makes each of these plug-ins. The order matters: the first ad network serves where none is preferred.</summary>
    /// <param name="action">Also gets the kind, and whether it is special and shows no ads.</param>
    public static void TravePlugins(SDK_PLUGIN plugins, Action<SdkBase_Ad, SDK_PLUGIN, bool> action)
    {
        Visit<BUAdSdk_Android>(SDK_PLUGIN.BUAD);
        Visit<AdMob_Android>(SDK_PLUGIN.ADMOB);
        Visit<ZibCross_Android>(SDK_PLUGIN.ZIBCROSS, isSpecial: true);
        Visit<ZIBAntiAddiction_Android>(SDK_PLUGIN.ZIBAntiAddiction, isSpecial: true);
        Visit<AntiAddictionKit_Android>(SDK_PLUGIN.AntiAddicionKit, isSpecial: true);
        Visit<ZIBPermission_Android>(SDK_PLUGIN.ZIBPermission, isSpecial: true);
        Visit<ZIBAd_Android>(SDK_PLUGIN.ZIBAd);
        Visit<VivoAd_Android>(SDK_PLUGIN.VivoAd);
        Visit<OppoAd_Android>(SDK_PLUGIN.OppoAd);
        Visit<Wechat_Android>(SDK_PLUGIN.Wechat, isSpecial: true);
        Visit<MiAd_Android>(SDK_PLUGIN.MiAd);

        void Visit<T>(SDK_PLUGIN kind, bool isSpecial = false) where T : SdkBase_Ad, new()
        {
            if (HasPlugin(plugins, kind))
                action(new T(), kind, isSpecial);
        }
    }

    public static bool HasPlugin(SDK_PLUGIN source, SDK_PLUGIN item) => (source & item) == item;
    public bool HasPlugin(SDK_PLUGIN item) => HasPlugin(sdkPlugin, item);

    public T? GetSpecialPlugin<T>() where T : SdkBase_Ad
    {
        var plugin = specialPlugins.OfType<T>().FirstOrDefault();
        if (plugin == null)
            Journal.Write("Cant Find Plugin: " + typeof(T).Name);
        return plugin;
    }

    public string GetChannelStr() => sdkChannelAndroid.ToString().ToLowerInvariant();
    public string GetIMEI() => Android?.GetIMEI() ?? "";

    /// <summary>The phone's toast; a desktop has the game's own.</summary>
    /// <param name="text">A key of the text table, or the words themselves.</param>
    public void ShowMessage(string text, int state)
    {
        if (Phone.IsThere)
            PhoneGuard.Try("ShowMsg", () => Android?.ShowToast(LocalizationFish.Get(text), state));
        else
            CommonUIReminder.ShowCommonMark(text);
    }

    public static void DebugLog(string text) => Android?.DebugLog(text);
    public static void DebugLogWarnning(string text) => Android?.DebugLogWarnning(text);
    public static void DebugLogError(string text) => Android?.DebugLogError(text);

    /// <summary>True when the store itself asks whether the player wants to leave.</summary>
    public bool Exit() => channel.Exit();

    public void An_ExitGame()
    {
        Inform<ZIBAntiAddiction_Android>(guard => guard.SetGameTime());
        Device.Quit();
    }

    public void An_GetIsLiuhai(string text) => isSdkLiuhai = text == "1" ? 1 : 2;

    void Register(SdkBase_Ad plugin, SDK_PLUGIN kind, bool isSpecial)
    {
        PhoneGuard.Try(plugin.paramName, plugin.OnInit);
        (isSpecial ? specialPlugins : allAds).Add(plugin);
        if (!isSpecial)
            allAdsPlugins.Add(kind);
    }

    /// <summary>Tells a special plug-in, if it is there. Its failure does not keep the others from being told.</summary>
    void Inform<T>(Action<T> tell) where T : SdkBase_Ad
    {
        if (GetSpecialPlugin<T>() is { } plugin)
            PhoneGuard.Try(typeof(T).Name, () => tell(plugin));
    }
}
