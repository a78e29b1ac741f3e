/// <summary>The older analytics service. Events are no longer sent to it; it only keeps note of what has begun.</summary>
public sealed class DataEyeSDK : SingletonComponent<DataEyeSDK>
{
    const string Service = "dataeye", Fishing = "钓鱼", Result = "结果";

    /// <summary>What is known about the current fishing event.</summary>
    public readonly Dictionary<string, string> m_DicFishParam = [];
    /// <summary>When each timed event began, in seconds since the start.</summary>
    public readonly Dictionary<string, float> m_DicTime = [];

    /// <summary>0 while nobody fishes.</summary>
    public float FishingStartTime { get; private set; }
    /// <summary>
    /// Set by LevelBegin and cleared by both LevelComplete and LevelFail, so null means that no
    /// level is running.
    /// </summary>
    public string? StartLevel { get; private set; }

    public void Init(string version)
    {
        Analytics.Report(Service, "version", version);
        Analytics.Report(Service, "debug", true);
        Analytics.Report(Service, "start", GetDataeyeAppId(3), "");
        // Age, gender, kind of account and game server.
        Analytics.Report(Service, "account", 1, "unknown", "registered", "1");
    }

    /// <summary>
    /// An edition outside 0 to 7 reads entry 5, so 9 gives the same key as 5. A list too short for
    /// the chosen entry yields an empty string instead of throwing.
    /// </summary>
    public static string GetDataeyeAppId(int edition) => Edition.Current.keys.dataEyeIds.ElementAtOrDefault(edition is >= 0 and <= 7 ? edition : 5) ?? "";

    public void GainVirtualMoney(string reason, string coinType, long amount, long balance) => Analytics.Report(Service, "gain", reason, coinType, amount, balance);
    public void LostVirtualMoney(string reason, string coinType, long amount, long balance) => Analytics.Report(Service, "lost", reason, coinType, amount, balance);

    /// <summary>
    /// Only writes to the journal; the reports to the service go through GainVirtualMoney and
    /// LostVirtualMoney.
    /// </summary>
    public void OnVirtualMoneyChanged(string reason, string coinType, long amount, long balance) =>
        Journal.Write($"{coinType} changed because:{reason}, changenum:{amount}, remain:{balance}");

    /// <param name="index">0 begins the event, any other ends it.</param>
    public void AddDataEyeEventEasily(int index, string name)
    {
        // Each name gets a time stamp, but only the fishing event also fills or closes
        // m_DicFishParam, since OnEventBegin and OnEventEnd ignore other ids. An end made this way
        // carries an empty reason.
        if (index == 0)
        {
            OnEventBegin(name);
            OnEventBegin_Time(name);
        }
        else
        {
            OnEventEnd(name, "");
            OnEventEnd_Time(name);
        }
    }

    public void OnEventBegin(string id)
    {
        if (id != Fishing)
            return;
        FishingStartTime = (float)Clock.RealTime;
        // Clearing also removes the result of the previous event, and OnEventEnd relies on that to
        // notice an end without a new beginning.
        m_DicFishParam.Clear();
        m_DicFishParam["鱼"] = LocalizationFish.Get(UserInfo.m_lastFishRes?.m_strFishID);
        m_DicFishParam["鱼线"] = NameOf(EquipInfo.GetCurProp(PropType.PT_Line));
        m_DicFishParam["鱼饵"] = NameOf(EquipInfo.GetCurProp(PropType.PT_Lure));
        m_DicFishParam["卷线轮"] = NameOf(EquipInfo.GetCurProp(PropType.PT_Reel));
        // Slots count from 0 but their labels from 1, so the first drink is stored under 汽水1. A
        // slot without a drink keeps its label with an empty name.
        foreach (var (slot, drink) in EquipInfo.GetCurDrugProps.Index())
            m_DicFishParam[$"汽水{slot + 1}"] = NameOf(drink);
    }

    public void OnEventEnd(string id, string reason)
    {
        if (id != Fishing)
            return;
        FishingStartTime = 0;
        // A result that is still here means that no begin has cleared the dictionary since the
        // last end. The mismatch is only logged, and the new reason then replaces the old one.
        if (m_DicFishParam.ContainsKey(Result))
            Journal.Write("事件统计错误：Begin和End不匹配", Severity.Warning);
        m_DicFishParam[Result] = reason;
    }

    /// <summary>
    /// Beginning an id again overwrites its time, so the latest begin counts. Ending an id that was
    /// never begun does nothing, because Remove tolerates a missing key.
    /// </summary>
    public void OnEventBegin_Time(string id) => m_DicTime[id] = (float)Clock.RealTime;
    public void OnEventEnd_Time(string id) => m_DicTime.Remove(id);

    public void LevelBegin(string levelId) => StartLevel = levelId;
    public void LevelComplete() => StartLevel = null;
    public void LevelFail() => StartLevel = null;

    /// <summary>
    /// The first match wins, so the order of the tests matters. Keys are held out of the sweets'
    /// test and get their own name at the end; an id that matches nothing gives an empty string.
    /// </summary>
    public static string GetItemType(string id) =>
        PropCommon.GetPropRod(id) != null ? "鱼竿"
        : PropCommon.HavePropLure(id) ? "鱼饵"
        : PropCommon.HavePropLine(id) ? "鱼线"
        : PropCommon.GetPropOther(id) != null && !GameData.IsKey(id) ? "糖果"
        : PropCommon.GetPropReel(id) != null ? "卷线轮"
        : GameData.IsKey(id) ? "钥匙" : "";

    /// <summary>
    /// The three keys have fixed names and are answered first; a store item is created only for
    /// other ids.
    /// </summary>
    public static string GetItemName(string id) => KeyName(id) ?? StoreBaseItem.CreateStoreItemData(id).m_strQuanCheng;
    /// <summary>
    /// The price comes first in the text although it is the second argument: energy 50 at price 20
    /// gives 20钻石兑50体力.
    /// </summary>
    public static string GetEnergyEventName(int energy, int price) => $"{price}钻石兑{energy}体力";

    /// <summary>The player's bracket of levels, 1 to 3.</summary>
    public static int JudgeLevel() => Player.m_nLevel switch { < 16 => 1, <= 31 => 2, _ => 3 };

    /// <summary>
    /// An empty slot becomes an empty string, so the fishing parameters never hold null for missing
    /// gear.
    /// </summary>
    static string NameOf(PropData? item) => item == null ? "" : GetItemName(item.m_strID);

    static string? KeyName(string id) => id switch
    {
        GameData.KingKey => "金钥匙",
        GameData.SilverKey => "银钥匙",
        GameData.CopperKey => "铜钥匙",
        _ => null,
    };
}
