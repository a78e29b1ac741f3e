/// <summary>An ad network, or a special plug-in. As it stands it shows nothing.</summary>
public abstract class SdkBase_Ad : SdkBase
{
    public NuSdkManager.SDK_BANNER_POS currentPos = NuSdkManager.SDK_BANNER_POS.UNDEFINE;
    /// <summary>Of the last video. The first gets the tag, the second the code of the failure.</summary>
    public Action<string>? onVideoComplate, onVideoCancel;
    public string tag = "";

    public virtual void VideoCashe() { }
    public virtual bool VideoShow(Action<string>? onComplate, Action<string>? onCancel, string tag) => false;
    public virtual void BannerShow(NuSdkManager.SDK_BANNER_POS pos) { }
    public virtual void BannerHide() { }
    public virtual void BannerDismissed() { }
    public virtual void ShowInsertAD() { }
    public virtual bool NativeShow() => false;
    public virtual void NativeHide() { }

    protected void AwaitVideo(Action<string>? onComplate, Action<string>? onCancel, string tag) =>
        (onVideoComplate, onVideoCancel, this.tag) = (onComplate, onCancel, tag);
}
