// What a catch means for a beginner: the next lesson, their end, or the end of the guarded casts.
public partial class ViewInGame_Success
{
    public Node m_goLessonHand;

    static void PassLesson()
    {
        bool first = TUI_WorldSphere.sm_BaseTutorial;
        TUI_WorldSphere.sm_BaseTutorial = TUI_WorldSphere.sm_AngerTutorial = false;
        User.SaveTutorialKBK(first ? VeMu_TutorialOneController.Number : VeMu_AngerDoubleHitSkillController.Number, LessonLifeCycle.Owarida);
        if (first)
            Lesson.Begin<VeMu_AngerDoubleHitSkillController>();
        UserInfo.SaveNow("Lesson");
    }

    /// <summary>Only when the screen has gone: its way out must not run on into the next place.</summary>
    static void FollowBeginner()
    {
        if (TUI_WorldSphere.sm_bTutorial)
        {
            if (Lesson.Running == null)
                InGameUICtrl.InGameAction.TutExit();
        }
        else if (UserInfo.PlayData.m_nCastingCnt == InGameStateCtrl.ProtectedCasts)
        {
            // Whatever else has become due waits for its turn.
            View_Loading.QuestTryShow = false;
            var friend = SingleView<ViewTiny_TutComplete>.Instance;
            friend.m_TutComplete = () => View_Loading.QuestTryShow = true;
            friend.ShowProtect3End();
        }
    }
}
