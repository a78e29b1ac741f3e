/// <summary>What a store's plug-in would answer. The desktop build belongs to no store: it has only its version.</summary>
public sealed class NuSdkManager : SingletonClass<NuSdkManager>
{
    public readonly string sdkVersionName = "1.0.0", sdkVersionCode = "1";
    public readonly bool isDebug = false;

    public string GetChannelStr() => "empty";
}
