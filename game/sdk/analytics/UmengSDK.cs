/// <summary>
/// Sends purchases, use of items and custom events to the analytics service, and works out the keys
/// and names they are reported under. Each report passes through the static Report, which adds the
/// service name, and both ways of initialising end in Start. NuUmengManager calls these two statics
/// directly, so a change to them affects its reports too.
/// </summary>
public enum EquipOpraType { sell, intensify, repair, buy }

/// <summary>Reports purchases to the analytics service.</summary>
public sealed class UmengSDK : SingletonComponent<UmengSDK>
{
    const string Service = "umeng";

    static readonly string[] aquaMaps = ["水草林", "珊瑚海", "迷仙境", "黑色沉船", "钻石林", "光照谷"];

    static Edition.Keys Keys => Edition.Current.keys;

    public void InitWithAppKeyAndChannelId_2(string strSDKType)
    {
        Journal.Write("UmengSDK --- InitWithAppKeyAndChanelId_2 --- strSDKType = " + strSDKType);
        // A mode other than these two starts with an empty key.
        Start(BetaMode.SDKMode switch { eSDKMode.C_One => Keys.umengAndroid, eSDKMode.C_IOS => Keys.umengIos, _ => "" }, BuildManager.GetChannel());
    }

    /// <summary>The start of older builds, whose key goes by their edition's number.</summary>
    public void InitWithAppKeyAndChannelId()
    {
        // The number is an index into the older keys: 0 outside iOS, 3 for the one named project,
        // 4 for other iOS projects.
        int edition = BetaMode.SDKMode != eSDKMode.C_IOS ? 0 : IosProjPlugin.GetProjName == IosProjectName.HuXinYuePian ? 3 : 4;
        Start(GetUmengAppId(edition), BuildManager.GetChannel() is "qihoo" ? "Qihoo" : BuildManager.GetChannel());
    }

    /// <param name="cash">In fen.</param>
    public void CashBuyJewel(double cash, int source, double diamond) => Report("pay", cash / 100, source, diamond);
    /// <summary>
    /// A null item is reported as an empty string.
    /// </summary>
    public void UseVirtualMoney(string? item, int amount, double price) => Report("buy", item ?? "", amount, price);
    public void UseProp(string item, int amount, double price) => Report("use", item, amount, price);
    public void SendUmengEvent(string id) => Report("event", id);
    public void UmengEvent_LB(string id, string label) => Report("event", id, label);
    public void UmengEvent_Dic(string id, Dictionary<string, string> values) => Report("event", id, values);

    /// <summary>What the service calls that deed; null for one that it does not count.</summary>
    public string? JudgeEquipment(string id, EquipOpraType type, bool isGold) => (type, isGold) switch
    {
        (EquipOpraType.sell, true) => id + "_sell",
        (EquipOpraType.repair, true) => id + "_service",
        (EquipOpraType.intensify, _) => id + (isGold ? "_iy_gold" : "_iy_jewel"),
        (EquipOpraType.buy, _) => id + (isGold ? "_buy_gold" : "_buy_jewel"),
        _ => null,
    };

    /// <summary>
    /// A number outside 0 to 4 falls back to entry 0, and a list too short for the entry gives an
    /// empty string.
    /// </summary>
    public static string GetUmengAppId(int edition) => Keys.umengOlder.ElementAtOrDefault(edition is >= 0 and <= 4 ? edition : 0) ?? "";

    /// <summary>
    /// The listed ids are exceptions to the rule in the last arm, which adds 21 to the last four
    /// digits: 20004 gives 4 + 21 = 25, while 20000 would give 21 but is mapped to 27.
    /// </summary>
    public static int GetUmengChnnelId(int channelId) => channelId switch
    {
        20000 => 27,
        20001 => 30,
        20002 => 55,
        20003 => 57,
        30000 => 96,
        30001 => 97,
        _ => channelId % 10000 + 21,
    };

    /// <summary>
    /// Returns the name itself when it is one of the six listed maps, compared exactly, and null
    /// otherwise.
    /// </summary>
    public static string? JudgeAquaMap(string name) => aquaMaps.Contains(name) ? name : null;

    internal static void Report(string operation, params object[] values) => Analytics.Report(Service, operation, values);

    internal static void Start(string appKey, string channel)
    {
        Report("start", appKey, channel);
        Report("testDevice");
    }
}
