using static VeMu_TutorialEvent;

/// <summary>A newcomer's first minutes, and the guides.</summary>
public static class LessonScenes
{
    [PictureScene("lessons")]
    static void Lessons(Studio studio)
    {
        using var game = Session.Boot(SamplePlayer.Newcomer, language: studio.Language);
        var pupil = new Pupil(game, Pupil.Way.AsTold);
        List<(string, Texture)> frames = [];
        Frame("hello", () => true);
        Frame("aim", () => Lesson.Step == VeMu_TutorialStartEvent, 0.9f);
        Frame("pull", () => Lesson.Step == VeMu_TutorialTaskOneEvent && EquipInfo.m_fCurTensRate > 0.55f && Session.Match == STATE_INGAME.Fighting, 0.1f);
        Frame("let go", () => Lesson.Step == VeMu_TutorialTaskTwoEvent, 1);
        Frame("land it", () => Lesson.Step == VeMu_TutorialEndEvent, 0.7f);
        Frame("catch", () => Session.Match == STATE_INGAME.Landing, 7);
        Sheet("first");
        Frame("cast", () => Lesson.Step == VeMu_TutorialADHSHookingEvent);
        Frame("tighten", () => Lesson.Step == VeMu_TutorialADHSTaskOneEvent, 0.7f);
        Frame("combos", () => Lesson.Step == VeMu_TutorialADHSDoubleHitEvent && FightingInfo.m_bReelCombo[0], 0.3f);
        Frame("heave", () => Lesson.Step == VeMu_TutorialADHSSkillEvent, 0.7f);
        Frame("bring it in", () => Lesson.Step == VeMu_TutorialADHSEndEvent, 0.4f);
        Frame("reward", () => Pupil.IsAtReward);
        Sheet("second");

        void Frame(string name, Func<bool> moment, float later = 1)
        {
            pupil.Until(moment);
            game.Wait(later);
            frames.Add((name, studio.Capture(name)));
        }

        void Sheet(string name)
        {
            studio.Sheet(name, frames, columns: 6, scale: 0.5f);
            frames.Clear();
        }
    }

    /// <summary>From the map they can be left again, before each of the two casts.</summary>
    [PictureScene("lessons-again", EveryLanguage = false)]
    static void Again(Studio studio)
    {
        using var game = Session.Boot("rich", language: studio.Language);
        game.RepeatLessons();
        game.Wait(1);
        studio.Shoot("first");
        new Pupil(game, Pupil.Way.AsTold).Until(() => Lesson.Step == VeMu_TutorialADHSHookingEvent);
        game.Wait(1);
        studio.Shoot("second");
        game.Tap(InGameUICtrl.InGameAction.m_btnReturn);
        game.Popup<ViewTiny_Common>();
        studio.Shoot("question");
    }

    [PictureScene("lessons-notch", EveryLanguage = false)]
    static void Notch(Studio studio)
    {
        using var game = Session.Begin(SamplePlayer.Newcomer, new Edition { name = "tall" }, language: studio.Language);
        Screen.Shape = 9 / 19.5f;
        Window.Step();
        game.UntilPlayable().Wait(1);
        game.Tap(Vector2.Zero);
        game.Wait(0.7f);
        studio.Shoot();
    }

    [PictureScene("guides")]
    static void Guides(Studio studio)
    {
        using var game = Session.Boot(language: studio.Language);
        game.ClosePopups();
        var (hint, rod) = (SingleView<ViewTiny_GuideInGame>.Instance, InGameUICtrl.InGameAction.m_equipArr[0].Node);
        hint.SetGo(rod, rod);
        hint.Show();
        game.Wait(1);
        studio.Shoot("tackle");
        hint.Close();
        var guide = SingleView<ViewTiny_Guide>.Instance;
        guide.ShowIt();
        game.Wait(1);
        List<(string, Texture)> pages = [];
        foreach (var shown in guide.m_arrGoPage)
        {
            foreach (var page in guide.m_arrGoPage)
                page.Alpha = page == shown ? 1 : 0;
            pages.Add(($"{pages.Count + 1}", studio.Capture()));
        }
        studio.Sheet("pages", pages, columns: pages.Count, scale: 0.75f);
    }
}
