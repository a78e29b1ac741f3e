// Who is playing: the login and the verified age.
public sealed partial class NuSdkManager
{
    /// <summary>Seconds after the start at which an age that has not come counts as unknown.</summary>
    const float AgePatience = 2;
    const int OldestAge = 200;

    enum AgeState { None, Unknown, Known }

    /// <summary>The publisher's switch for the limits on minors.</summary>
    public static bool useAntiAddiction = true;
    /// <summary>Gets whether the login has worked, and the store's name for the player.</summary>
    public static Action<bool, string>? loginResult;

    bool isWechatLogin;
    AgeState isGetPlayerAge;

    public Action<string>? onWechatLogin { get; set; }

    bool IsAgeFixed => isDebug && fixedUserAge > 0;

    public void Login()
    {
        isWechatLogin = false;
        channel.Login();
        Inform<AntiAddictionKit_Android>(kit => kit.Login(useAntiAddiction, isDebug, fixedUserAge));
    }

    public void WechatLogin() => Inform<Wechat_Android>(wechat =>
    {
        isWechatLogin = true;
        wechat.Login();
    });

    public void An_LoginSuccess(string text)
    {
        if (isWechatLogin)
        {
            isWechatLogin = false;
            Inform<Wechat_Android>(wechat => wechat.LoginSuccess());
            onWechatLogin?.Invoke(text);
            return;
        }
        channel.LoginResult(true, text);
        // That store answers by itself, when it has looked the account up.
        if (channel is not Uc_Android)
            loginResult?.Invoke(true, text);
        Inform<AntiAddictionKit_Android>(kit => kit.OpenRealName());
        EndPayment();
    }

    public void An_LoginFailed(string text)
    {
        if (isWechatLogin)
        {
            isWechatLogin = false;
            return;
        }
        channel.LoginResult(false, text);
        loginResult?.Invoke(false, "");
    }

    public void An_DoGetVerifiedInfo()
    {
        if (IsAgeFixed)
            An_GetPlayerAge($"{fixedUserAge}");
        else
            channel.DoGetVerifiedInfo();
    }

    public void An_GetPlayerAge(string text)
    {
        bool known = int.TryParse(text, out int told) && told <= OldestAge;
        isGetPlayerAge = known ? AgeState.Known : AgeState.Unknown;
        int age = IsAgeFixed ? fixedUserAge : known ? told : 0;
        Inform<ZIBAntiAddiction_Android>(guard => guard.OnGetUserAge(age));
        if (IsAgeFixed)
            Inform<AntiAddictionKit_Android>(kit => kit.SetPlayerType(age));
        EndPayment();
    }

    void SetDefaultAge()
    {
        if (isGetPlayerAge == AgeState.None)
            An_GetPlayerAge("3000");
    }
}
