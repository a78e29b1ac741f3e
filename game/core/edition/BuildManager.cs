/// <summary>Which build this is: its store channel and its version. The boot stores them once.</summary>
public static class BuildManager
{
    /// <summary>
    /// What GetChannelId gives for a name that the table lacks, and also before InitConfig has run,
    /// when the channel is still empty.
    /// </summary>
    public const int NoChannelId = 100;

    // Servers know a channel by these numbers.
    static readonly (string Name, int Id)[] channels =
    [
        ("anzhi", 10000), ("aorayyh", 10001), ("baidu", 10002), ("baidu-91", 10002), ("baidu-duoku", 10003),
        ("baidu-tieba", 10004), ("baidu-zhushou", 10005), ("dangle", 10007), ("htc", 10008), ("huawei", 10009),
        ("iqiyi", 10010), ("jinli", 10011), ("kupai", 10012), ("lemon", 10013), ("lenovo", 10014),
        ("lenovo-shangdian", 10014), ("lenovo-zhongxin", 10015), ("meitu", 10016), ("mz", 10017), ("mi", 10018),
        ("mzw", 10020), ("dj.mzw", 10020), ("oppo", 10021), ("nearme.gamecenter", 10021), ("pp", 10022),
        ("pptv", 10023), ("Qihoo", 10024), ("qq_child2", 10025), ("qq_jinshan", 10026), ("qq_liulanqi", 10027),
        ("qq_shichang", 10028), ("qq_shipin", 10029), ("qq_yingyongbao", 10030), ("qq_zhongxin", 10031), ("sisanjiujiu", 10032),
        ("sougou", 10033), ("uc", 10035), ("vivo", 10037), ("dj.wdj", 10038), ("wdj", 10038),
        ("youku", 10039), ("youyishichang", 10040), ("zhangmeng", 10041), ("al", 10042), ("xlj", 10043),
        ("sina", 10044), ("zy", 10045), ("qikqik", 10046), ("meizu", 10047), ("tt", 10048),
        ("samsung", 10049), ("nubia", 10050), ("kugou", 10051), ("hm", 10052), ("yiqisan", 10053),
        ("cx", 10054), ("yq", 10055), ("ccplay", 10056), ("gp", 10057), ("ttff", 10058),
        ("luokuang", 10059), ("ninegame", 10060), ("mmy", 10061), ("hisense", 10062), ("ybcl", 10063),
        ("vemu", 10064), ("ltbl", 10065), ("qq_guanjia", 10066), ("zte", 10067), ("cm", 20000),
        ("mm", 20001), ("union", 20003), ("telcom", 20002), ("ios", 30000), ("appstore", 30001),
        ("match", 1039),
    ];

    /// <summary>
    /// Empty until InitConfig runs, so whatever reads the getters, such as CheckVersion with the
    /// SDK type, has to come after it.
    /// </summary>
    static string _strSDKType = "", _strChannel = "", _strVersion = "", _strVersionCode = "";

    /// <summary>
    /// All four are strings, so the compiler does not notice two that are swapped. The order is SDK
    /// type, channel, version, version code.
    /// </summary>
    public static void InitConfig(string strSDKType, string strChannel, string strVersion, string apkVersionCode) =>
        (_strSDKType, _strChannel, _strVersion, _strVersionCode) = (strSDKType, strChannel, strVersion, apkVersionCode);

    /// <summary>
    /// CheckVersion compares this with "cm" in the mode A_MergeOne, where it makes the build code
    /// 101 instead of 100.
    /// </summary>
    public static string GetSDKType() => _strSDKType;
    public static string GetChannel() => _strChannel;
    public static string GetVersion() => _strVersion;
    public static string GetVersionCode() => _strVersionCode;
    /// <summary>
    /// The match is exact, including case: "Qihoo" gives 10024, but "qihoo" gives 100. Several
    /// names may share a number, as "baidu" and "baidu-91" both give 10002, so a number does not
    /// lead back to one name. If a name stood twice, the first row would win.
    /// </summary>
    public static int GetChannelId() => channels.FirstOrDefault(channel => channel.Name == _strChannel, (Name: "", Id: NoChannelId)).Id;
    /// <summary>
    /// Follows the platform that the edition names, not the machine the game runs on. It opens the
    /// testers' panels and changes the form of the addresses in PathTools.
    /// </summary>
    public static bool IsEditor() => OnPlatform() == PlayPlatform.Editor;
    /// <summary>Unless the edition says otherwise, offers and payment behave as they do on Android.</summary>
    public static PlayPlatform OnPlatform() => Edition.Current.platform;
}
