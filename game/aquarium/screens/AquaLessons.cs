/// <summary>The two small guides that begin when the tanks are full: enlarge the first tank, then buy the second.</summary>
public static class AquaLessons
{
    public const int Enlarge = 1, Buy = 2;

    public static bool IsOn => UserInfo.VeMu_AquaTutOn || UserInfo.VeMu_AquaTutBuyOn;

    /// <summary>The first that is not finished.</summary>
    public static void BeginNext()
    {
        if (!UserInfo.VeMu_AquaTutOwarida || !UserInfo.VeMu_AquaTutBuyOwarida)
            User.SaveTutorialAqua(UserInfo.VeMu_AquaTutOwarida ? Buy : Enlarge, LessonLifeCycle.Begin);
    }

    /// <summary>Each lesson follows the tank of its own number.</summary>
    public static bool Follow(string tankId) => Runs(TankId.Number(tankId));

    public static void Reach(string tankId, LessonLifeCycle step) => Reach(TankId.Number(tankId), step);

    /// <summary>Those that run.</summary>
    public static void SetAll(LessonLifeCycle step)
    {
        Reach(Enlarge, step);
        Reach(Buy, step);
    }

    public static void Finish(int lesson)
    {
        RemoveHand();
        User.SaveTutorialAqua(lesson, LessonLifeCycle.Owarida);
        User.VeMu_RefreshAquaTutorialLife();
    }

    /// <summary>They begin anew at the next visit.</summary>
    public static void Interrupt()
    {
        RemoveHand();
        SetAll(LessonLifeCycle.Begin);
    }

    public static void PointAt(Node target, Vector3 offset, float angle = 0) =>
        VeMu_LeadTutorial.Instance.VeMu_InitBlueHand(angle, offset, target, target.GetAbove<Panel>().Depth + 2);

    public static void RemoveHand()
    {
        if (IsOn)
            VeMu_LeadTutorial.Instance.VeMu_OriginalSimple();
    }

    static bool Runs(int lesson) => lesson == Enlarge ? UserInfo.VeMu_AquaTutOn : lesson == Buy && UserInfo.VeMu_AquaTutBuyOn;

    static void Reach(int lesson, LessonLifeCycle step)
    {
        if (Runs(lesson))
            User.SaveTutorialAqua(lesson, step);
    }
}
