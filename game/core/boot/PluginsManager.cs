/// <summary>Tells the game which build it is.</summary>
public static class PluginsManager
{
    public static void Load()
    {
        var sdk = NuSdkManager.Instance;
        BuildManager.InitConfig(sdk.GetChannelStr(), sdk.GetChannelStr(), sdk.sdkVersionName, sdk.sdkVersionCode);
        CheckVersion.ParseVersion(sdk.sdkVersionName);
        Journal.Write($"version:{sdk.sdkVersionName} versionCode:{sdk.sdkVersionCode}");
        if (Log.GO)
            Journal.Write($"versionInfo:{BuildManager.GetChannel()} {BuildManager.GetChannelId()} {CheckVersion.ApkVersion}");
    }
}
