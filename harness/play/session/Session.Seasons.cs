// The Christmas feast and the list of activities, by pointer.
public sealed partial class Session
{
    /// <summary>As if the server's list had said so.</summary>
    public static void OpenChristmas() => User.m_ListAutumnAc.Add(new() { name = AutumnActivityData.ChristmasActivities, button = true });

    /// <summary>From an ordinary spot; <see cref="GoHome"/> leads back.</summary>
    public void StartChristmas()
    {
        OpenMap();
        Depart(ViewTiny_Map.Instance.GateButton("_Gate_Christmas"));
        ReturnToSpot();
    }

    /// <summary>An activity that began yesterday and has a week to run.</summary>
    public static ActivityItemData RunningActivity(int leadsTo)
    {
        static int Seconds(int days) => (int)new DateTimeOffset(VemuUtil.ServerDateTime.Date.AddDays(days).AddHours(10)).ToUnixTimeSeconds();
        return new() { returnenum = leadsTo, starttime = Seconds(-1), overtime = Seconds(7), status = (int)ActivityUIenum.Sign_underway, picturename = "icons/gift" };
    }

    public ActivityItem[] OpenActivities(params ActivityItemData[] list)
    {
        Commondata_Activitys.Itemlist.Clear();
        Commondata_Activitys.Itemlist.AddRange(list);
        ViewTiny_Activity.Instance.Show();
        Wait(1);
        return [.. ViewTiny_Activity.Instance.m_grid.Node.AllBelow<ActivityItem>()];
    }
}
