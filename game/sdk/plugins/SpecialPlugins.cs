// The plug-ins that show no ads. The rules for minors live in the phone; the game only tells it the facts.

/// <summary>It is asked before each payment, and answers by An_GetCanPay.</summary>
public interface IPayGuard
{
    void AskWhetherToPay(PayInfo info);
}

/// <summary>The publisher's guard of minors. It counts in yuan.</summary>
public sealed class ZIBAntiAddiction_Android() : Sdk_Ad_Andorid("ZIBAntiAddiction"), IPayGuard
{
    public void OnGetUserAge(int age)
    {
        CallJavaMethod("onGetUserAge", age);
        AntiAddictionStart();
    }

    public void AntiAddictionStart() => CallJavaMethod("AntiAddictionStart", NuSdkManager.Instance.GetChannelStr(), Shortened(NuSdkManager.Instance.sdkVersionName));
    public void GetIsCanPay(PayInfo info) => CallJavaMethod("getIsCanPay", PayInfo.InYuan(info._price));
    public void OnPaySuccess(int price) => CallJavaMethod("getRechargeResult", PayInfo.InYuan(price));
    public void SetGameTime() => CallJavaMethod("setGameTime");

    void IPayGuard.AskWhetherToPay(PayInfo info) => GetIsCanPay(info);

    /// <summary>Up to the first point from the third character on: "1.2.3" is "1.2", "10.2.3" is "10".</summary>
    static string Shortened(string version) => version.IndexOf('.', Math.Min(2, version.Length)) is >= 0 and int point ? version[..point] : version;
}

/// <summary>The other guard of minors. It counts in fen, and in groups of age.</summary>
public sealed class AntiAddictionKit_Android() : Sdk_Ad_Andorid("AntiAddictionKit"), IPayGuard
{
    public static int GetAgeType(int age) => age switch { < 0 => 0, < 8 => 1, < 16 => 2, < 18 => 3, _ => 4 };

    public void Login(bool useAntiAddiction, bool isDebug, int fixedAge) =>
        CallJavaMethod("doLogin", Device.InstallId, useAntiAddiction ? 1 : 0, isDebug ? GetAgeType(fixedAge) : 0);

    public void OpenRealName() => CallJavaMethod("openRealName");
    public void CheckPayLimit(int amount) => CallJavaMethod("checkPayLimit", amount);
    public void PaySuccess(int amount) => CallJavaMethod("paySuccess", amount);
    public void SetPlayerType(int age) => CallJavaMethod("updateUserType", GetAgeType(age));

    void IPayGuard.AskWhetherToPay(PayInfo info) => CheckPayLimit(info._price);
}

/// <summary>The publisher's other games, as a list that the phone draws.</summary>
public sealed class ZibCross_Android() : Sdk_Ad_Andorid("ZibCross")
{
    bool isShow;

    public void ShowList(int x, int y)
    {
        if (!isShow)
            isShow = CallJavaMethod("showGame", x, y);
    }

    public void HideList()
    {
        if (isShow)
            isShow = !CallJavaMethod("hideGame");
    }
}

/// <summary>The phone asks for its permissions when the handler is opened.</summary>
public sealed class ZIBPermission_Android() : Sdk_Ad_Andorid("ZIBPermission");

public sealed class Wechat_Android() : Sdk_Ad_Andorid("Wechat")
{
    public void Login() => CallJavaMethod("login");
    /// <summary>The text of the login is a token, and stays out of the log.</summary>
    public void LoginSuccess() => NuSdkManager.DebugLog("login success");
}
