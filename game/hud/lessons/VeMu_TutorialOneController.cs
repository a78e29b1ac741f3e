/// <summary>The first lesson: cast with all lamps lit, pull the float to the right, let it drift back, and land the fish.</summary>
public sealed class VeMu_TutorialOneController : Lesson
{
    public const int Number = 4;

    public static bool VeMu_didTaskOne, VeMu_didTaskTwo;
    /// <summary>Asks the fish for one jump.</summary>
    public static bool sm_FishJump;

    public static bool IsOn => TUI_WorldSphere.sm_bTutorial && TUI_WorldSphere.sm_BaseTutorial;
    /// <summary>Until the float has been at the right, it stays where it was pulled to.</summary>
    public static bool HoldsTension => IsOn && !VeMu_didTaskOne;
    /// <summary>On the float's way back the reel stands still, held or not.</summary>
    public static bool HoldsReel => IsOn && VeMu_didTaskOne && !VeMu_didTaskTwo;

    protected override void OnCreated()
    {
        VeMu_didTaskOne = VeMu_didTaskTwo = sm_FishJump = false;
        TUI_WorldSphere.sm_BaseTutorial = true;
        if (UserInfo.VeMu_BaseTutLife == LessonLifeCycle.Nil)
            User.SaveTutorialKBK(Number, LessonLifeCycle.Begin);
        VeMu_MakeFSM(new VeMu_IdleState(), new VeMu_ReadyState(), new VeMu_StartState(), new VeMu_ClickReelState(),
            new VeMu_TaskOneState(), new VeMu_TaskTwoState(), new VeMu_EndState());
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        VeMu_HideInFight();
    }

    /// <summary>Combos are the second lesson's.</summary>
    static void VeMu_HideInFight()
    {
        if (InGameStateCtrl.GETCurrent == STATE_INGAME.Fighting)
            Array.Fill(FightingInfo.m_bReelCombo, true);
    }
}
