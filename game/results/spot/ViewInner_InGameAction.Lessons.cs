// The spot as a classroom: the first lesson begins with it, and the way out leads to the player's own place.
public sealed partial class ViewInner_InGameAction
{
    /// <summary>Never shown: the paged guide flies to its place.</summary>
    public OnclickEnhance m_btnReGuide;

    /// <summary>The player has come from the map to see the lessons again. Only then an arrow shows the way out.</summary>
    public static bool IsReplay => TUI_WorldSphere.sm_bTutorial && !PreStart.FirstGuide;

    public void TutExit()
    {
        HidePlayButtons();
        TUI_WorldSphere.isTutExit = true;
        TUI_WorldSphere.sm_bTutorial = TUI_WorldSphere.sm_BaseTutorial = TUI_WorldSphere.sm_AngerTutorial = TUI_WorldSphere.sm_bTutorialGuide = false;
        if (Lesson.Running != null)
            Lesson.Running.VeMu_TutorialFinish();
        Out();
        TUI_WorldSphere.Instance.PassStartInit(Player.mapIndex, false);
    }

    /// <summary>The way back from the spot itself: out of the lessons, or out of another mode of play.</summary>
    public void Exit()
    {
        if (TUI_WorldSphere.sm_bTutorial)
            SetCommonInfo();
        else
            LeaveMode();
    }

    /// <summary>Asks whether to leave the lessons. Who leaves gets their reward all the same.</summary>
    void SetCommonInfo()
    {
        if (!IsAtRest || IsCasting || OpenPopups.Top != null)
            return;
        var box = ViewTiny_Common.InstantiateIt();
        box.TitleText("_Tips");
        box.ContentText("_Tut_Exit");
        box.ShowAquaButtons("_Btn_Cancel", "_Btn_Exit");
        box.m_btnAquaB.Takes = true;
        box.m_btnClose.Node.Active = false;
        box.ActAquaJudge = _ => box.Hide();
        box.ActJudge1 = (_, _) =>
        {
            FinishLessons();
            box.Hide();
            TutExit();
        };
        box.Show();
    }

    static void BeginLessons()
    {
        if (TUI_WorldSphere.sm_bTutorial)
            Lesson.Begin<VeMu_TutorialOneController>();
    }

    static void FinishLessons()
    {
        User.SaveTutorialKBK(VeMu_TutorialOneController.Number, LessonLifeCycle.Owarida);
        User.SaveTutorialKBK(VeMu_AngerDoubleHitSkillController.Number, LessonLifeCycle.Owarida);
        UserInfo.SaveNow("Lesson");
    }
}
