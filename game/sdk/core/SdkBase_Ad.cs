/// <summary>An ad network, or a special plug-in.</summary>
public abstract class SdkBase_Ad : SdkBase
{
    public NuSdkManager.SDK_BANNER_POS currentPos = NuSdkManager.SDK_BANNER_POS.UNDEFINE;
    /// <summary>Of the last video. The first gets the tag, the second the code of the failure.</summary>
    public Action<string>? onVideoComplate, onVideoCancel;
    public string tag = "";

    public abstract bool VideoShow(Action<string>? onComplate, Action<string>? onCancel, string tag);
    public abstract void BannerShow(NuSdkManager.SDK_BANNER_POS pos);
    public abstract void BannerHide();
    public abstract void ShowInsertAD();
    public virtual void VideoCashe() { }
    public virtual void BannerDismissed() { }
    public virtual bool NativeShow() => false;
    public virtual void NativeHide() { }

    protected void AwaitVideo(Action<string>? onComplate, Action<string>? onCancel, string tag) =>
        (onVideoComplate, onVideoCancel, this.tag) = (onComplate, onCancel, tag);
}
