using static AndroidPluginSdk;
using static OrderForms;

public enum QiHooExitStates { Cancel, BBS, Confirm }

/// <summary>The one older store that wants to know the player: his role with every order, and his profile after a login.</summary>
public sealed partial class QihooSDK : Component
{
    const string None = "无", Money = "钻石", JewelsAYuan = "10", Server = "0", VipLevel = "0";

    static readonly ActivityClient shop = new(typeof(QihooSDK)) { Unguarded = ["doSdkQuit", "test"] };
    public static string AccessToken = "";

    public static void doSdkLogin(Answer? done) => shop.Login(done, "doSdkLogin");

    public static void doSdkPay(PayAttr o, Answer? done) => shop.Pay(done, "doSdkPay",
        o.FenText, o.Goods, o.strProductId, Notify("/qihoo/qihoo.jsp"), "", PlayerId, FishTools.gameID, o.strOrderId, 1,
        Server, None, JewelsAYuan, Money, PlayerId, PlayerName, Player.m_nLevel, Player.m_nJewel, VipLevel, None);

    public static void doSdkQuit(Action<QiHooExitStates, string>? done) => shop.Quit(AsAnswer(done), "doSdkQuit");
    public static void Test() => shop.Call("test", "TEST_TEST_TEST");

    /// <summary>Notes a step in the player's life, in a released build of this store only. Nothing leaves the device.</summary>
    public static void GetUserInfo(string _roleType)
    {
        if (SinglePay.Instance.OnlinePayType == PayType_Online.qihoo && BuildManager.OnPlatform() == PlayPlatform.Android && !BetaMode.IsBeta)
            Journal.Write($"QihooSDK type={_roleType} zoneid={Server} zonename={None} roleid={PlayerId} rolename={PlayerName} professionid=0 " +
                $"profession={None} rolelevel={Player.m_nLevel} power=0 vip={VipLevel} balance={Money}:{Player.m_nJewel} partyid=0 partyname={None}");
    }

    internal static Answer? AsAnswer(Action<QiHooExitStates, string>? done) => done == null ? null : (state, text) => done((QiHooExitStates)state, text);

    /// <param name="then">Runs when the request has ended, however that was.</param>
    static void RequestHttpSDKData(Action then)
    {
        string query = $"?access_token={Uri.EscapeDataString(AccessToken)}&fields=id,name,avatar,sex,area";
        HttpsWebRequestUtil.LoadHttpsContent(Address.Join(Edition.Current.addresses.qihooUser, "/user/me.json" + query), profile =>
        {
            if (profile != null)
                ResponseQihooUserInfo(profile);
            then();
        });
    }

    static void ResponseQihooUserInfo(string QihooResponse) => shop.Call("responseQihooUserInfo", QihooResponse);

    void Qihoo_LoginCallback(string msg)
    {
        if (ActivityClient.Read(msg).Text is not "" and var token)
        {
            AccessToken = token;
            RequestHttpSDKData(then: () => shop.LoggedIn(msg));
        }
        else
            shop.LoggedIn(msg);
    }

    void Qihoo_PayCallback(string msg) => shop.Paid(msg);
    void Qihoo_QuitCallback(string msg) => shop.Left(msg);
}
