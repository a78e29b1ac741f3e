/// <summary>Tells the game which build it is, and starts what talks to the stores.</summary>
public static class PluginsManager
{
    /// <summary>Before all else, for everybody asks it for the channel.</summary>
    public static void Start()
    {
        var node = new Node(nameof(NuSdkManager)) { KeptAlive = true };
        var sdk = node.Add<NuSdkManager>();
        string OrStore(string name) => name == "" ? sdk.GetChannelStr() : name;
        BuildManager.InitConfig(OrStore(Edition.Current.sdkType), OrStore(Edition.Current.channel), sdk.sdkVersionName, sdk.sdkVersionCode);
        CheckVersion.ParseVersion(sdk.sdkVersionName);
        Journal.Write($"version:{sdk.sdkVersionName} versionCode:{sdk.sdkVersionCode}");
        if (Log.GO)
            Journal.Write($"versionInfo:{BuildManager.GetChannel()} {BuildManager.GetChannelId()} {CheckVersion.ApkVersion}");
        node.Add<FishAdHelper>();
        node.Add<NuUmengManager>();
    }

    /// <summary>The first act of the load chain.</summary>
    public static void Load()
    {
        SingleAndroidPluginSdk.Instance.initialize();
        SinglePay.Instance.Init(BuildManager.GetSDKType(), BuildManager.GetChannel());
        PreStart.Instance.Node.Add<DataEyeSDK>();
        PreStart.Instance.Node.Add<UmengSDK>().InitWithAppKeyAndChannelId_2(BuildManager.GetSDKType());
    }
}
