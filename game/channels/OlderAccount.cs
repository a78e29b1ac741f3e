using static AndroidPluginSdk;
using static OlderStore;
using static PayType_Online;

/// <summary>The player's account with an older store that sells only to those who are logged in. No mark of a login outlives the run.</summary>
/// <param name="Login">Calls the store's login.</param>
/// <param name="IsMarked">Whether a login has left its mark.</param>
/// <param name="Pay">The entry for a player who is logged in.</param>
public sealed record OlderAccount(Action<Answer> Login, Func<bool>? IsMarked = null, Action<PayAttr, Answer>? Pay = null)
{
    const float UsualWait = 5, TwoFrames = 2f / Clock.StepsPerSecond;
    const int PywLoggedOut = -2;

    /// <summary>Keeps what a login has answered, where the store's client does not.</summary>
    public Answer? Keep { get; init; }
    /// <summary>A state of the login that the asker never hears of.</summary>
    public int? Untold { get; init; }
    /// <summary>Seconds for which the spinner waits for a login.</summary>
    public float Wait { get; init; } = UsualWait;
    /// <summary>The state of a payment that means "log in again", and how the mark is wiped.</summary>
    public (int State, Action Forget)? Expired { get; init; }

    static AndroidPluginSdk Bridge => SDK.Android;

    /// <summary>Null for a store without accounts.</summary>
    public static OlderAccount? Of(PayType_Online store) => store switch
    {
        mi => new(MiSDK.Login, () => MiSDK.Seession != "", MiSDK.Pay),
        qihoo => new(QihooSDK.doSdkLogin, () => QihooSDK.AccessToken != "", QihooSDK.doSdkPay) { Expired = (4010201, () => QihooSDK.AccessToken = "") },
        vivo => new(VivoSDK.Login, () => VivoSDK.OpenId != "", VivoSDK.Pay) { Wait = TwoFrames },
        mz => new(MzSDK.Login, () => MzSDK.Mz_Uid != "", MzSDK.doPay),
        qq_yingyongbao => new(QQ_YYBSDK.Login, () => QQ_YYBSDK.OpenId != "", QQ_YYBSDK.Pay) { Wait = TwoFrames },
        htc => new(HTCSDK.Login, () => HTCSDK.Session != "", HTCSDK.doPay) { Wait = TwoFrames },
        mzw => new(MzwSDK.Login, () => MzwSDK.MzwToken != "", MzwSDK.Pay) { Keep = (_, token) => MzwSDK.MzwToken = token },
        huawei => new(done => Bridge.AndroidPaymentHuawei?.Login(done), () => AndroidPaymentHuawei.m_bIsLogin, Held<AndroidPaymentHuawei>(plugin => plugin.Pay))
        {
            Keep = (state, _) => AndroidPaymentHuawei.m_bIsLogin = state == 0,
            Expired = (30008, () => AndroidPaymentHuawei.m_bIsLogin = false),
        },
        yiqisan => new(done => Bridge.AndroidPaymentYiqisanPlugin?.login(done)) { Keep = OnSuccess(token => AndroidPaymentYiqisanPlugin.HtcToken = token) },
        pyw => new(done => Bridge.AndroidPaymentPywPlugin?.login(done), () => AndroidPaymentPywPlugin.PywToken != "", Held<AndroidPaymentPywPlugin>(plugin => plugin.pay))
        {
            Keep = (state, token) => AndroidPaymentPywPlugin.PywToken = state switch { 0 => token, PywLoggedOut => "", _ => AndroidPaymentPywPlugin.PywToken },
            Untold = PywLoggedOut,
        },
        ltbl => new(done => Bridge.AndroidPaymentLtblPlugin?.Login(done), () => AndroidPaymentLtblPlugin.LtblToken != "", Held<AndroidPaymentLtblPlugin>(plugin => plugin.Pay))
        {
            Keep = OnSuccess(token =>
            {
                AndroidPaymentLtblPlugin.LtblToken = token;
                Bridge.AndroidPaymentLtblPlugin?.SubmitZoneInfo();
            }),
        },
        _ => null,
    };

    static Answer OnSuccess(Action<string> keep) => (state, token) =>
    {
        if (state == 0)
            keep(token);
    };
}
