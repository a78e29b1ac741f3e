/// <summary>A promotion of the server for one jewel pack.</summary>
public class ListPayActive
{
    /// <summary>The pack's product id.</summary>
    public string name = "";
    public string productDescription = "", payCode = "", icon = "", start_time = "", end_time = "";
    public float price;
    /// <summary>The jewels while it runs, and those that it is compared with.</summary>
    public int addCount, baseCount;
    /// <summary>1: baseCount is the usual amount; else it is the part that comes free.</summary>
    public int ActivityType;
    public int version;

    public bool IsRunning => addCount > 0 && VemuUtil.StringToDate(GameEntryTime.Instance.GetTimeNow()) is var now
        && VemuUtil.StringToDate(start_time) < now && now < VemuUtil.StringToDate(end_time);

    public static ListPayActive? RunningFor(PayData pack) => User.m_ListPayAc.Find(entry => entry.name == pack.m_strId && entry.IsRunning);
}
