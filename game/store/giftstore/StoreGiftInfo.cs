/// <summary>A pack of the gift store, as the server sends it.</summary>
public class StoreGiftInfo
{
    public string ProductId { get; set; } = "";
    public string PayCode { get; set; } = "";
    public string Title { get; set; } = "";
    /// <summary>The sprite on its corner.</summary>
    public string Tag { get; set; } = "";
    /// <summary>1 green, 2 blue, 3 purple.</summary>
    public int Color { get; set; }
    public int OriginalPrice { get; set; }
    public int CurrentPrice { get; set; }
    /// <summary>0: its prices are jewels, not yuan.</summary>
    public int IsRMB { get; set; }
    public int IsBuyCountLimit { get; set; }
    public int BuyTotalCount { get; set; }
    public string StartTime { get; set; } = "";
    public string EndTime { get; set; } = "";
    public List<RewardItemConfig>? ListPropRewardConfig { get; set; }

    /// <summary>Kept under the product id; the server has no say in it.</summary>
    [System.Text.Json.Serialization.JsonIgnore]
    public int BuyCount
    {
        get => Preferences.GetInt(ProductId);
        set
        {
            Preferences.Set(ProductId, value);
            Preferences.Save();
        }
    }

    public List<RewardItem> ListPropReward => ParseReward(ListPropRewardConfig);

    /// <summary>The delivery knows these packs by their id, so any other would be paid for and give nothing.</summary>
    public bool IsOnSale => ProductId?.Contains(ProductCollection.Product_Net_Config) == true && CurrentPrice >= 0
        && IsInTime(StartTime, EndTime) && (IsBuyCountLimit == 0 || BuyCount < BuyTotalCount);

    static DateTime Now => VemuUtil.StringToDate(GameEntryTime.Instance.GetTimeNow());

    public static bool IsInTime(string startTime, string endTime) => VemuUtil.StringToDate(startTime) < Now && Now < VemuUtil.StringToDate(endTime);

    /// <summary>The time left, in words; empty when it is over.</summary>
    public static string TimeLimitMinutes(string endTime)
    {
        if (!GameEntryTime.IsGetNowTime)
            GoUtil.TryServerTime(now => GameEntryTime.Instance.m_strNowTime = now);
        var left = VemuUtil.StringToDate(endTime) - Now;
        return left > TimeSpan.Zero ? LocalizationFish.Get("_Day_Hour_Minutes", left.Days, left.Hours, left.Minutes) : "";
    }

    /// <summary>Without lines that would take something away.</summary>
    public static List<RewardItem> ParseReward(List<RewardItemConfig>? listRewardConfig) =>
    [
        .. (listRewardConfig ?? []).Where(line => line is { m_iCount: >= 0, m_iUpgrade: >= 0 }).Select(line => new RewardItem
        {
            m_eRewardType = (RewardType)line.m_iRewardType,
            m_iCount = line.m_iCount,
            m_iUpgrade = line.m_iUpgrade,
            m_strEvtDesc = line.m_strEvtDesc ?? "",
            m_strItemId = line.m_strItemId ?? "",
            isDoubleFirst = line.isDoubleFirst != 0,
        }),
    ];

    public static StoreBaseItem? ParseStoreItem(string propId) => StoreBaseItem.CreateStoreItemData(propId) is { m_strPropID: not "" } item ? item : null;

    /// <summary>These channels take their pay codes from the server.</summary>
    public static bool IsPayCodeChannel() => SingleAndroidPluginSdk.Instance.EPayTypeOnline
        is PayType_Online.mi or PayType_Online.baidu or PayType_Online.lenovo or PayType_Online.kupai or PayType_Online.samsung or PayType_Online.vemu;
}
