// Who is sent into the lessons at the start.
public sealed partial class PreStart
{
    static readonly int[] firstLessons = [VeMu_TutorialOneController.Number, VeMu_AngerDoubleHitSkillController.Number, ViewTiny_TutComplete.Number];

    static void _LoadLesson()
    {
        bool isNew = !User.IsAlreadyEnter(MapInfo.Place1_1) && Player.m_nLevel <= 1;
        // A save that was begun without lessons (by "./run --place", or in a beta) has had their reward from its first day.
        if (UserInfo.VeMu_BaseTutLife == LessonLifeCycle.Nil && (!isNew || Player.m_nGold >= ViewTiny_TutComplete.Gold))
        {
            Array.ForEach(firstLessons, lesson => User.SaveTutorialKBK(lesson, LessonLifeCycle.Owarida));
            isNew = false;
        }
        _DoOpenLesson(isNew && !BetaMode.IsBeta && !DebugSwitch.bGameEntryTest && FishDemoCtrl.Instance.startPlace == null);
        if (TUI_WorldSphere.sm_bTutorial)
            foreach (var kind in (PropType[])[PropType.PT_Rod, PropType.PT_Line, PropType.PT_Lure, PropType.PT_Reel])
                User.EquipItem(UserInfo.StarterUID(kind));
        GoUtil.AfterInitEquip = true;
    }

    static void _DoOpenLesson(bool bOpen)
    {
        FirstGuide = bOpen;
        TUI_WorldSphere.sm_bTutorial = bOpen && !(UserInfo.VeMu_BaseTutOwarida && UserInfo.VeMu_AngerTutOwarida) && !TUI_WorldSphere.isTutExit;
    }
}
