/// <summary>What a store's plug-in would answer. The desktop build belongs to no store: it has only its version.</summary>
public sealed class NuSdkManager : SingletonClass<NuSdkManager>
{
    public enum SDK_CHANNEL_ANDROID { EMPTY = 1, GOOGLEPLAY, OPPO, VIVO, HUAWEI, MI, TAPTAP, HYKB, TENCENT, M4399, UC, QIHOO }

    [Flags]
    public enum SDK_PLUGIN
    {
        UMENG = 1, BUAD = 2, ADMOB = 4, ZIBCROSS = 8, ZIBAntiAddiction = 16, ZIBPermission = 32,
        ZIBAd = 64, AntiAddicionKit = 128, VivoAd = 256, OppoAd = 512, Wechat = 1024, MiAd = 2048,
    }

    public string sdkVersionName => Edition.Current.version;
    public string sdkVersionCode => Edition.Current.versionCode;
    public bool isDebug => Edition.Current.debug;

    public string GetChannelStr() => Edition.Current.store.ToString().ToLowerInvariant();
}
