// The modes of play. The whole game reads them; none is saved.
public partial class TUI_WorldSphere
{
    /// <summary>The first-run tutorial is under way.</summary>
    public static bool sm_bTutorial;
    /// <summary>Its first lesson, the first catch, is running.</summary>
    public static bool sm_BaseTutorial;
    /// <summary>Its second lesson, the power skill, is running.</summary>
    public static bool sm_AngerTutorial;
    /// <summary>A guide holds the player on the screen that is shown.</summary>
    public static bool sm_bTutorialGuide;
    /// <summary>The player has left the tutorial; it does not start again in this run.</summary>
    public static bool isTutExit;
    public static bool sm_bChallenge;
    public static bool sm_bChampionshapes;
    public static bool sm_bChristmasActivities;
    /// <summary>A place of the fourth area is being played.</summary>
    public static bool sm_bNewYearActivities;

    /// <summary>Tier of the timed contest being played.</summary>
    public static GameEntryType m_GameEntryType = GameEntryType.None;
    public static GameEntrySessionType m_GameEntrySessionType = GameEntrySessionType.None;
    /// <summary>The player's region in the contest.</summary>
    public static MyPlaceType m_TypeMyPlace = MyPlaceType.Length;

    public static bool InContest => m_GameEntryType != GameEntryType.None;

    /// <summary>A challenge, a championship, a contest or the Christmas feast: each has a water of its own, and a way home.</summary>
    public static bool InOtherMode => sm_bChallenge || sm_bChampionshapes || InContest || sm_bChristmasActivities;

    public static void EndModes()
    {
        sm_bChallenge = false;
        ChampionshapesSaveDate.ExitFromGame();
        m_GameEntryType = GameEntryType.None;
        m_GameEntrySessionType = GameEntrySessionType.None;
        Contest.ClearClock();
    }

    /// <summary>The key under which the contest's results and rewards are asked for; empty outside a contest.</summary>
    public static string GameEntryName() => !InContest || m_GameEntrySessionType == GameEntrySessionType.None
        ? ""
        : $"{m_TypeMyPlace}_{(int)m_GameEntryType}_{(int)m_GameEntrySessionType}";
}
