/// <summary>The game server's addresses, as the edition has them for this build. An empty one is never asked.</summary>
public static class URL
{
    public static bool IsTestUrl => Edition.Current.testUrls;
    public static string HttpATYValue => Edition.Current.activityVersion;
    public static string HttpBODValue => Edition.Current.boardVersion;

    /// <summary>
    /// These three are handed together to ForThisBuild, as are the three for the board below; the
    /// notice addresses make the test choice themselves.
    /// </summary>
    public static string Activity_Android => All.activity;
    public static string Activity_iOS => All.activityIos;
    public static string Activity_AndroidT => All.activityTest;
    public static string Board => All.board;
    public static string Board_iOS => All.boardIos;
    public static string Board_Test => All.boardTest;
    public static string GetNoticeRecvUrl => IsTestUrl ? All.noticeRecvTest : All.noticeRecv;
    public static string GetNoticeSendUrl => IsTestUrl ? All.noticeSendTest : All.noticeSend;

    public static string AppleCDK_Switch => All.appleSwitch;
    public static string AppleTrade_HuXin => All.appleTradeHuXin;
    public static string AppleTrade_YangBo => All.appleTradeYangBo;

    /// <summary>
    /// Read anew on each access, so the addresses follow whatever edition is current.
    /// </summary>
    static Edition.Addresses All => Edition.Current.addresses;

    /// <summary>
    /// The test build goes before the platform: on iOS it too gets the test address. Every platform
    /// other than iOS gets the Android one.
    /// </summary>
    public static string ForThisBuild(string android, string ios, string test) =>
        IsTestUrl ? test : BuildManager.OnPlatform() == PlayPlatform.IOS ? ios : android;
}
