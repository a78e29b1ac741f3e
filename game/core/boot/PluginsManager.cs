/// <summary>Tells the game which build it is.</summary>
public static class PluginsManager
{
    public static void Load()
    {
        var sdk = NuSdkManager.Instance;
        string OrStore(string name) => name == "" ? sdk.GetChannelStr() : name;
        BuildManager.InitConfig(OrStore(Edition.Current.sdkType), OrStore(Edition.Current.channel), sdk.sdkVersionName, sdk.sdkVersionCode);
        CheckVersion.ParseVersion(sdk.sdkVersionName);
        Journal.Write($"version:{sdk.sdkVersionName} versionCode:{sdk.sdkVersionCode}");
        if (Log.GO)
            Journal.Write($"versionInfo:{BuildManager.GetChannel()} {BuildManager.GetChannelId()} {CheckVersion.ApkVersion}");
    }
}
