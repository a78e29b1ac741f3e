namespace Partner;

/// <summary>The phone's store layer apart from stores and ads: its handlers, toasts and log, and the guards of minors.</summary>
public sealed class StoreLayer : Party
{
    /// <summary>The node that takes the layer's messages.</summary>
    public const string Manager = "NuSdkManager";
    /// <summary>The node that takes the messages of whatever came before the layer: the activity's, and some of iOS.</summary>
    public const string BootNode = "PreStart";
    const string Application = "com.nu.sdk.NuMainApplication", Guard = "Android_ZIBAntiAddiction", Kit = "Android_AntiAddictionKit";

    /// <summary>The dearest order that the guards allow, in fen.</summary>
    public int SpendingLimit { get; set; } = int.MaxValue;

    protected internal override void Open()
    {
        Partners.OnPhoneQuery(Application, "GetHandler", call => call.Arg<string>(0));
        Partners.OnPhoneQuery(Application, "GetIMEI", _ => Device.InstallId);
        Partners.OnPhone(Application, "DebugLog DebugLogWarnning DebugLogError");
        Partners.OnPhone(Application, "ShowMsg", call => Device.Say(call.Arg<string>(0)));

        Partners.OnPhone(Guard, "onGetUserAge AntiAddictionStart getRechargeResult setGameTime");
        Partners.OnPhone(Guard, "getIsCanPay", call => Judge(call, call.Arg<float>(0) * 100));
        Partners.OnPhone(Kit, "doLogin", nameOf: _ => "kitLogin");
        Partners.OnPhone(Kit, "openRealName paySuccess updateUserType");
        Partners.OnPhone(Kit, "checkPayLimit", call => Judge(call, call.Arg<int>(0)));

        Partners.OnPhone("Android_ZibCross", "showGame hideGame");
        Partners.OnPhone("Android_Wechat", "login", call => call.Tell(Manager, call.Outcome("An_LoginSuccess", "An_LoginFailed", "An_LoginFailed"), "wechat-code"));
    }

    // Nobody is asked, so unless a fault delays it the answer comes at once.
    void Judge(PhoneCall call, float fen)
    {
        bool allowed = call.Outcome(fen <= SpendingLimit, false, false);
        if (call.Fault.Kind is Fault.Kinds.Well or Fault.Kinds.Refuse or Fault.Kinds.Cancel)
            call.Fault = Fault.Late(0);
        call.Tell(Manager, "An_GetCanPay", allowed ? "1" : "0");
    }
}
