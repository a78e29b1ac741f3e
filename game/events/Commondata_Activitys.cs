/// <summary>The server's list of activities.</summary>
public static partial class Commondata_Activitys
{
    public static readonly List<ActivityItemData> Itemlist = [];
}
