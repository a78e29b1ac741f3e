/// <summary>
/// What all Android ad networks and special plug-ins share. A plug-in names its handler's methods; one that it does not name is never called.
/// </summary>
/// <param name="reload">Seconds after which a new video is asked for, again and again.</param>
/// <param name="toasts">What a debug build says at a banner and at a video.</param>
public abstract class Sdk_Ad_Andorid(string name, string? banner = null, string? hideBanner = null, string? video = null, string? cache = null,
    string? insert = null, string? native = null, string? hideNative = null, float reload = 0, (string? Banner, string? Video) toasts = default) : SdkBase_Ad
{
    string jo = "";

    public override string paramName => $"Android/Ads/Android_{name}";
    public override string objLoadPath => $"Joins/Ads/Android_{name}";

    public override void OnInit()
    {
        jo = GetHandler();
        if (reload > 0)
            StartRoutine(KeepVideoLoaded());
    }

    public override void BannerShow(NuSdkManager.SDK_BANNER_POS pos)
    {
        CallIfNamed(banner);
        DebugToast(toasts.Banner);
    }

    public override bool VideoShow(Action<string>? onComplate, Action<string>? onCancel, string tag)
    {
        DebugToast(toasts.Video);
        AwaitVideo(onComplate, onCancel, tag);
        return CallIfNamed(video);
    }

    public override void BannerHide() => CallIfNamed(hideBanner);
    public override void VideoCashe() => CallIfNamed(cache);
    public override void ShowInsertAD() => CallIfNamed(insert);
    public override bool NativeShow() => CallIfNamed(native);
    public override void NativeHide() => CallIfNamed(hideNative);

    /// <summary>An error of the handler reaches the caller. False when the phone has handed out none.</summary>
    public bool CallJavaMethod(string func, params object[] args)
    {
        if (jo == "")
            return false;
        Phone.Call(jo, func, args);
        return true;
    }

    bool CallIfNamed(string? method) => method != null && CallJavaMethod(method);

    Steps KeepVideoLoaded()
    {
        while (true)
        {
            PhoneGuard.Try("loadNewVideo", () => CallJavaMethod("loadNewVideo"));
            yield return Seconds(reload);
        }
    }

    static void DebugToast(string? text)
    {
        if (text != null && NuSdkManager.Instance.isDebug)
            Debugger.Message(text);
    }
}
