/// <summary>The door to the older stores and the carriers: it keeps the build's two ways to pay, and the bridge to their plug-ins.</summary>
public sealed partial class SingleAndroidPluginSdk : SingletonClass<SingleAndroidPluginSdk>
{
    public PayType_Online EPayTypeOnline { get; set; }
    public PayType_SanWang EPayTypeSanWang { get; set; }
    public AndroidPluginSdk AndriodPluginSdk { get; set; } = null!;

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

    /// <summary>Asks whether the player wants to leave, unless the store does that itself.</summary>
    public static void Exit()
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
            Device.Quit();
        };
        box.Show();
    }
}
