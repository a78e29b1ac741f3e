/// <summary>The two small guides that begin when the tanks are full: to enlarge the first tank, and to buy the second.</summary>
public static class AquaLessons
{
    public const int Enlarge = 1, Buy = 2;

    public static bool IsOn => UserInfo.VeMu_AquaTutOn || UserInfo.VeMu_AquaTutBuyOn;

    /// <summary>The one that teaches this purchase, if there is one to learn.</summary>
    public static void Begin(RoomOffer room)
    {
        int lesson = LessonOf(room);
        if (lesson == Enlarge && !UserInfo.VeMu_AquaTutOwarida || lesson == Buy && !UserInfo.VeMu_AquaTutBuyOwarida)
            User.SaveTutorialAqua(lesson, LessonLifeCycle.Begin);
    }

    /// <summary>One whose purchase is no longer the best, or too dear by now, waits until the tanks are full again.</summary>
    public static void Resume()
    {
        int due = LessonOf(RoomOffer.Best);
        foreach (int lesson in (int[])[Enlarge, Buy])
            Reach(lesson, lesson == due ? LessonLifeCycle.Begin : LessonLifeCycle.Nil);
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

    /// <summary>0: none.</summary>
    static int LessonOf(RoomOffer? room) => (room?.IsNewTank, TankId.Number(room?.Tank ?? "")) switch
    {
        (false, Enlarge) => Enlarge,
        (true, Buy) => Buy,
        _ => 0,
    };

    static bool Runs(int lesson) => lesson == Enlarge ? UserInfo.VeMu_AquaTutOn : lesson == Buy && UserInfo.VeMu_AquaTutBuyOn;

    static void Reach(int lesson, LessonLifeCycle step)
    {
        if (Runs(lesson))
            User.SaveTutorialAqua(lesson, step);
    }
}
