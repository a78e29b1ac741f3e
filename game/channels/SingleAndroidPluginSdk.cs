/// <summary>The door to the older stores and the carriers: it keeps the build's two ways to pay, and the bridge to their plug-ins.</summary>
public sealed partial class SingleAndroidPluginSdk : SingletonClass<SingleAndroidPluginSdk>
{
    public PayType_Online EPayTypeOnline { get; set; }
    public PayType_SanWang EPayTypeSanWang { get; set; }
    public AndroidPluginSdk AndriodPluginSdk { get; set; }

    public bool IsUc => EPayTypeOnline == PayType_Online.uc;
    public bool IsEditor => false;

    public void initialize()
    {
        AndriodPluginSdk = PreStart.Instance.Node.Add<AndroidPluginSdk>();
        AndriodPluginSdk.PreInit();
    }

    public void InitPayType(PayType_SanWang eTypeSanWang, PayType_Online eTypeOnline)
    {
        (EPayTypeSanWang, EPayTypeOnline) = (eTypeSanWang, eTypeOnline);
        Journal.Write($"sdk配置文件读取完毕. online={eTypeOnline}  sanwang={eTypeSanWang}");
        AndriodPluginSdk.initialize();
    }

    public void copy(string content)
    {
        if (Phone.IsThere)
            AndriodPluginSdk.androidCommonPlugin.copy(content);
        else
            Device.Copy(content);
    }

    public void showCopiedToast() => AndriodPluginSdk.androidCommonPlugin.showCopiedToast();

    public void GodKill() => Device.Quit();

    /// <summary>Asks whether the player wants to leave, unless the store does that itself.</summary>
    public void Exit()
    {
        if (NuSdkManager.Instance.Exit())
            return;
        var box = ViewTiny_Common.InstantiateIt();
        box.ContentText("_GameExit");
        box.m_goFarewell.Active = true;
        box.m_btnClose.Node.Active = false;
        box.ShowAquaButtons("_Btn_Cancel", "_Btn_Exit");
        box.ActAquaJudge = _ => box.Hide();
        box.ActJudge1 = (_, _) =>
        {
            box.Hide();
            GodKill();
        };
        box.Show();
    }
}
