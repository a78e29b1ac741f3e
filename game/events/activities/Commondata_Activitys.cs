/// <summary>The server's list of activities, and which of them a player is shown.</summary>
public static class Commondata_Activitys
{
    public static readonly List<ActivityItemData> Itemlist = [], CanDisplayItemList = [];
    public static string CurChannelId = "", CurVersion = "";
    /// <summary>The list is being dragged, so a press is none.</summary>
    public static bool isdrag;

    public static void SetDragable(bool dragged) => isdrag = dragged;

    public static void CreatNewListData()
    {
        CanDisplayItemList.Clear();
        CanDisplayItemList.AddRange(Itemlist.Where(data => DealShowLevelResult(data) && TimeShowLevelResult(data)
            && !(data.returnenum == ActivityItem.FirstGift && Player.m_GiftBuy_FristGift)));
    }

    public static bool DealShowLevelResult(ActivityItemData data) => data.ShowLevel_Min <= Player.m_nLevel && Player.m_nLevel <= data.ShowLevel_Max;

    /// <summary>Start and end count in whole minutes, the present in whole seconds.</summary>
    public static bool TimeShowLevelResult(ActivityItemData data)
    {
        var now = Cut(VemuUtil.ServerDateTime, TimeSpan.TicksPerSecond);
        return LocalMinute(data.starttime) < now && now < LocalMinute(data.overtime);
    }

    public static bool DealApkVersionResult(ActivityItemData data) => Admits(data.apkVersions, CurVersion);
    public static bool DealChannelIdResult(ActivityItemData data) => Admits(data.channelids, CurChannelId);

    /// <summary>Equals keep the order of the reply.</summary>
    public static void SortServData()
    {
        var sorted = Itemlist.OrderBy(data => data.order).ToList();
        Itemlist.Clear();
        Itemlist.AddRange(sorted);
    }

    /// <summary>"1.5.2" gives "1005".</summary>
    public static string VersionMatch(string ClientVersion) => string.Join("00", ClientVersion.Split('.').Take(2));

    /// <param name="seconds">Since 1970.</param>
    public static DateTime LocalMinute(int seconds) => Cut(VemuUtil.ConvertIntToDateTime(seconds), TimeSpan.TicksPerMinute);

    static DateTime Cut(DateTime time, long unit) => time.AddTicks(-(time.Ticks % unit));
    static bool Admits(string[] allowed, string own) => allowed is ["all", ..] || allowed.Contains(own);
}
