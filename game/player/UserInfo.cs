/// <summary>Everything the player owns and has done, and what the rest of the game hangs on that for one run.</summary>
public partial class UserInfo
{
    public const int SlotSizeMin = 15, SlotSizeMax = 50;

    public static readonly UserInfo Instance = new();

    /// <summary>There from the loading of the settings on.</summary>
    public static SettingData SetData = null!;
    /// <summary>The answer to the last cast.</summary>
    public static ResData_TryFish? m_lastFishRes;

    /// <summary>The last server time received; empty before the first.</summary>
    public string m_strNowTime = "";
    public string m_strGameStartTime = "";
    public string m_strCSTelephone = "";
    /// <summary>The place that the place screens have chosen.</summary>
    public int m_iMapIdx;
    public int m_iMarkNewShowCount;
    /// <summary>The level that the save had when the start made up for levels. Null for none, and once the player knows.</summary>
    public int? m_iMadeUpFrom;

    UserInfo() { }

    // The four records are there from the start of the load on, and only a load replaces them.
    public static SaveData_UserInfo UserData { get; private set; } = null!;
    public static FishingPlayData PlayData { get; private set; } = null!;
    public static UserAquaData AquaData { get; private set; } = null!;
    public static AchievementInfo AchvData { get; private set; } = null!;

    public static List<FishingQuestParam> ListQuestParam => UserData.m_listQuestParam;

    public void SetLevel(int level) => UserData.m_nLevel = level;
}
