/// <summary>One entry of the server's list of activities.</summary>
public sealed class ActivityItemData
{
    public string title = "", content = "", picturename = "";
    public int order, status;
    /// <summary>Seconds since 1970.</summary>
    public int starttime, overtime;
    /// <summary>The levels for which it is listed, and those that may take part.</summary>
    public int ShowLevel_Min, ShowLevel_Max = 100, Participatelevel_Min, Participatelevel_Max = 100;
    /// <summary>"all" in the first place means every one.</summary>
    public string[] channelids = [], apkVersions = [];
    /// <summary>The screen that it leads to, and the page if that is the web.</summary>
    public int returnenum;
    public string WebUrl = "";
}
