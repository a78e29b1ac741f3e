// The way to the Christmas feast, and its end.
public partial class TUI_WorldSphere
{
    const float ChristmasExitDelay = 0.3f;

    /// <summary>From each of these levels on the feast has the fish of the next place.</summary>
    static readonly int[] ChristmasLevels = [6, 11, 16, 21, 26, 31, 37, 43];

    public static bool IsLeavingChristmas { get; private set; }

    /// <summary>From the map.</summary>
    public void ChristmasGoFishing()
    {
        UI_MainMenu.Instance.PrepareMode();
        Select(ChristmasLevels.Count(level => Player.m_nLevel >= level));
        SetChristmas(true);
        UI_MainMenu.Instance.SetOut();
        GoNextScene();
        ViewTiny_Map.Instance.CloseForJourney();
    }

    /// <summary>At the start of a journey. The feast ends when the loading screen covers the counters.</summary>
    public static void LeaveChristmas()
    {
        if (sm_bChristmasActivities)
            PreStart.GoCoroutine(ChristmasExit());
    }

    static Steps ChristmasExit()
    {
        IsLeavingChristmas = true;
        yield return Seconds(ChristmasExitDelay);
        IsLeavingChristmas = false;
        SetChristmas(false);
    }

    static void SetChristmas(bool on)
    {
        sm_bChristmasActivities = on;
        ViewInner_CommonTop.Instance.currEnergy.ChangeValue();
        UI_MainMenu.Instance.TryMark();
    }
}
