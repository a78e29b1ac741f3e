/// <summary>The second lesson: a taut line and combos fill the power bar, and a swipe upwards spends it.</summary>
public sealed class VeMu_AngerDoubleHitSkillController : Lesson
{
    public const int Number = 5;

    /// <summary>Asks the fish for one jump; the fish clears it when it is back under water.</summary>
    public static bool sm_FishJump;

    public static bool IsOn => TUI_WorldSphere.sm_bTutorial && TUI_WorldSphere.sm_AngerTutorial;
    /// <summary>The sideways swipes wait until the upward one has been learnt.</summary>
    public static bool CanUse_Dir => Step == VeMu_TutorialEvent.VeMu_TutorialADHSEndEvent;

    /// <summary>Taps never make the line taut, nor a combo.</summary>
    public override bool WavesThrough => OnlyTaps;

    protected override void OnCreated()
    {
        sm_FishJump = false;
        TUI_WorldSphere.sm_AngerTutorial = true;
        if (UserInfo.VeMu_AngerTutLife == LessonLifeCycle.Nil)
            User.SaveTutorialKBK(Number, LessonLifeCycle.Begin);
        VeMu_MakeFSM(new VeMu_ADHSStartState(), new VeMu_ADHSHookingState(), new VeMu_ADHSNPCState(), new VeMu_ADHSTaskOneState(),
            new VeMu_ADHSTaskTwoState(), new VeMu_ADHSDoubleHitState(), new VeMu_ADHSSkillState(), new VeMu_ADHSEndState());
    }

    // It begins under the first lesson's catch, which is no landing of its own.
    protected override void OnFrame()
    {
        if (Step != VeMu_TutorialEvent.VeMu_TutorialADHSStartEvent || InGameStateCtrl.GETCurrent == STATE_INGAME.Ready)
            base.OnFrame();
    }
}
