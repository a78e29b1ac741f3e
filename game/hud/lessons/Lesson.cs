/// <summary>
/// A lesson at the water: a chain of states that point, explain and steer the fight.
/// Its fight cannot be paused or lost, so it must end by itself, however it is played.
/// </summary>
public abstract class Lesson : Component
{
    /// <summary>A fish is put back once it is so many metres past a limit.</summary>
    public const float Leeway = 0.5f;
    const float Farthest = 90.6f, LongestRun = 80, LeastHitPoints = 100;
    /// <summary>More than who does as he is told needs for a fish.</summary>
    const int MostPresses = 30;

    readonly VeMu_TutorialFSMSystem VeMu_tutorialFSMSystem = new();
    LessonState last = null!;
    bool wasSteering, wasHeld;
    int presses;
    float lastDistance;

    /// <summary>Null between the lessons and outside them.</summary>
    public static Lesson Running { get; private set; }
    /// <summary>The state that the running lesson is in; the null event when none runs.</summary>
    public static VeMu_TutorialEvent Step => Running != null ? Running.VeMu_tutorialFSMSystem.VeMu_CurrentTutorialEvent : default;

    /// <summary>The banner with its words is on the screen.</summary>
    public static bool Speaks => Running != null && Running.Pointers.Speaks;

    public LessonPointers Pointers { get; } = new();
    /// <summary>The tasks that are left count as done.</summary>
    public virtual bool WavesThrough => false;

    protected bool OnlyTaps => presses > MostPresses;

    /// <summary>Does nothing while one runs.</summary>
    public static void Begin<T>() where T : Lesson, new()
    {
        if (Running == null)
            Running = UiRoot.Current.Camera.Node.Add<T>();
    }

    public void VeMu_Tutorial_TutorialRule_Controller(VeMu_TutorialRule rule) => VeMu_tutorialFSMSystem.PerformTutorialRule(rule);

    /// <summary>Takes everything away that the lesson has put on the screen, and the lesson with it.</summary>
    public void VeMu_TutorialFinish()
    {
        Pointers.Clear();
        Running = null!;
        Enabled = false;
        Destroy();
    }

    protected void VeMu_MakeFSM(params LessonState[] chain)
    {
        foreach (var (index, state) in chain.Index())
        {
            state.Link(this, chain.ElementAtOrDefault(index + 1)?.VeMu_TutorialEvent ?? default);
            VeMu_tutorialFSMSystem.AddState(state);
        }
        last = chain[^1];
    }

    protected override void OnFrame()
    {
        // In any state: who never does as he is told lands his fish all the same.
        if (InGameStateCtrl.GETCurrent == STATE_INGAME.Landing)
        {
            VeMu_TutorialFinish();
            return;
        }
        if (InGameStateCtrl.GETCurrent == STATE_INGAME.Fighting)
            KeepLineWon();
        VeMu_tutorialFSMSystem.Step();
        if (InGameStateCtrl.GETCurrent is STATE_INGAME.Braking or STATE_INGAME.Fighting)
            KeepFightWinnable();
        lastDistance = TargetFishInfo.m_fVirDist;
    }

    /// <summary>Short taps win less line than the fish takes between them. Near the boat, and from one who only taps, it takes none.</summary>
    void KeepLineWon()
    {
        bool held = InGameUICtrl.GetCtrl_Main.m_bReelOnPress;
        presses += held && !wasHeld ? 1 : 0;
        wasHeld = held;
        if (lastDistance < FishDefData.NearZone || OnlyTaps)
            TargetFishInfo.m_fVirDist = Math.Min(TargetFishInfo.m_fVirDist, lastDistance);
    }

    /// <summary>A fish tires only once, and one that has got its strength back after that cannot be landed: that moment is kept for the end.</summary>
    void KeepFightWinnable()
    {
        bool steers = Step != last.VeMu_TutorialEvent;
        if (steers || wasSteering)
            FightingInfo.m_bDizzy = steers;
        if (steers)
            TargetFishInfo.m_fCurHP = Math.Max(TargetFishInfo.m_fCurHP, LeastHitPoints);
        wasSteering = steers;
        TargetFishInfo.m_fVirDist = Math.Min(TargetFishInfo.m_fVirDist, Farthest);
        // The first run ends at a distance, which must lie within every limit.
        TargetFishInfo.m_fCurRunAwayDist = Math.Min(TargetFishInfo.m_fCurRunAwayDist, LongestRun);
    }
}
