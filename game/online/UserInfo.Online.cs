// What the servers have said in this run. None of it is saved.
public partial class UserInfo
{
    /// <summary>A contest's "now"; empty outside one.</summary>
    public string m_strGameTime = "";
    /// <summary>When the player's time in a contest ends, and when its session closes for all.</summary>
    public string m_strGameEndTime = "", m_strGameOverTime = "";
    /// <summary>The rows of a contest's ranking that came last.</summary>
    public List<DataGameEntryRes> info = [];

    public bool m_bDailyQuestDouble;
    DateTime doubleSignDay;
    /// <summary>The common part of an activity reply has arrived, and with it the failure gifts.</summary>
    public bool bLinkNet, bHaveGiftInfo;
    public bool isfirstshowcallboard = true;

    /// <summary>The marquee's lines, and those of them that are the player's own and go first.</summary>
    public readonly List<string> m_strScrollNoticeList = [], m_strScrollNoticeList_Local = [];
    public bool m_bGetNoticeList;

    /// <summary>Today's sign-in gives double. Midnight ends that.</summary>
    public bool m_bDailySignDouble
    {
        get => doubleSignDay == VemuUtil.ServerDateTime.Date;
        set => doubleSignDay = value ? VemuUtil.ServerDateTime.Date : default;
    }

    public static bool IsRecevieBoard { get; set; }
    /// <summary>The recharge bonus, and whether it runs.</summary>
    public static FullGift FullGift { get; set; } = new();
    public static bool IsFullGiftActivity { get; set; }
}
