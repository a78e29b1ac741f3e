// The nine lessons. Writing a state changes it for this run; the two Save calls also store it among the marks.
public partial class UserInfo
{
    /// <summary>The first three lessons are stored in all their stages, the others only as begun or finished.</summary>
    const int AquaLessons = 3;

    /// <summary>
    /// A key's position is the lesson's index into lessons, and the properties below use those
    /// positions as fixed numbers, so reordering the keys would mix up the lessons. The text is
    /// also the key of the stored mark, so a renamed key no longer finds its saved progress.
    /// SaveTutorialKBK(2, ...) gives 3 + 2 - 1 = 4, which is "boots".
    /// </summary>
    static readonly string[] LessonKeys = ["aquatut", "aquatutbuy", "bronzechest", "bronzekey", "boots", "kiosk", "basetut", "angertut", "tutcomplete"];
    // A stored value is the state's position here.
    static readonly LessonLifeCycle[] AllStages = [LessonLifeCycle.Begin, LessonLifeCycle.Ready, LessonLifeCycle.Ready2, LessonLifeCycle.Owarida];
    /// <summary>
    /// The same stored text means different states in the two tables: "1" is Owarida here but Ready
    /// in AllStages. A lesson must therefore be loaded with the table it was saved with.
    /// </summary>
    static readonly LessonLifeCycle[] BeginAndEnd = [LessonLifeCycle.Begin, LessonLifeCycle.Owarida];
    /// <summary>
    /// Holds the enum's default value until a load fills it. It must stay below LessonKeys, since
    /// static fields are initialised in the order they are written.
    /// </summary>
    static readonly LessonLifeCycle[] lessons = new LessonLifeCycle[LessonKeys.Length];

    public static LessonLifeCycle VeMu_AquaTutLife { get => lessons[0]; set => lessons[0] = value; }
    public static bool VeMu_AquaTutOn => IsRunning(VeMu_AquaTutLife);
    public static bool VeMu_AquaTutOwarida => VeMu_AquaTutLife == LessonLifeCycle.Owarida;

    public static LessonLifeCycle VeMu_AquaTutBuyLife { get => lessons[1]; set => lessons[1] = value; }
    public static bool VeMu_AquaTutBuyOn => IsRunning(VeMu_AquaTutBuyLife);
    public static bool VeMu_AquaTutBuyOwarida => VeMu_AquaTutBuyLife == LessonLifeCycle.Owarida;

    public static LessonLifeCycle VeMu_BronzeChestLife { get => lessons[2]; set => lessons[2] = value; }
    public static bool VeMu_BronzeChestOn => IsRunning(VeMu_BronzeChestLife);
    public static bool VeMu_BronzeChestOwarida => VeMu_BronzeChestLife == LessonLifeCycle.Owarida;

    public static LessonLifeCycle VeMu_BronzeKeyLife { get => lessons[3]; set => lessons[3] = value; }
    public static bool VeMu_BronzeKeyOn => IsRunning(VeMu_BronzeKeyLife);
    public static bool VeMu_BronzeKeyOwarida => VeMu_BronzeKeyLife == LessonLifeCycle.Owarida;

    public static LessonLifeCycle VeMu_BootsLife { get => lessons[4]; set => lessons[4] = value; }
    public static bool VeMu_BootsOn => IsRunning(VeMu_BootsLife);
    public static bool VeMu_BootsOwarida => VeMu_BootsLife == LessonLifeCycle.Owarida;

    public static LessonLifeCycle VeMu_KioskLife { get => lessons[5]; set => lessons[5] = value; }
    public static bool VeMu_KioskOn => IsRunning(VeMu_KioskLife);
    public static bool VeMu_KioskOwarida => VeMu_KioskLife == LessonLifeCycle.Owarida;

    public static LessonLifeCycle VeMu_BaseTutLife { get => lessons[6]; set => lessons[6] = value; }
    public static bool VeMu_BaseTutOn => IsRunning(VeMu_BaseTutLife);
    public static bool VeMu_BaseTutOwarida => VeMu_BaseTutLife == LessonLifeCycle.Owarida;

    public static LessonLifeCycle VeMu_AngerTutLife { get => lessons[7]; set => lessons[7] = value; }
    public static bool VeMu_AngerTutOn => IsRunning(VeMu_AngerTutLife);
    public static bool VeMu_AngerTutOwarida => VeMu_AngerTutLife == LessonLifeCycle.Owarida;

    public static LessonLifeCycle VeMu_TutCompleteLife { get => lessons[8]; set => lessons[8] = value; }
    public static bool VeMu_TutCompleteOn => IsRunning(VeMu_TutCompleteLife);
    public static bool VeMu_TutCompleteOwarida => VeMu_TutCompleteLife == LessonLifeCycle.Owarida;

    /// <summary>
    /// A cached result: writing either lesson's state leaves it as it was until
    /// VeMu_RefreshAquaTutorialLife runs.
    /// </summary>
    public static bool VeMu_AquaTutorialOwarida { get; private set; }

    public void LoadTutorialKBK() => LoadLessons(AquaLessons, lessons.Length, BeginAndEnd);

    public void LoadTutorialAqua()
    {
        LoadLessons(0, AquaLessons, AllStages);
        // Has to follow the load, because it is computed from lessons 0 and 1.
        VeMu_RefreshAquaTutorialLife();
    }

    /// <param name="number">1 aquarium, 2 buying a tank, 3 copper chest.</param>
    public void SaveTutorialAqua(int number, LessonLifeCycle state) => SaveLesson(number - 1, state, AllStages);

    /// <param name="number">1 copper key, 2 boots, 3 kiosk, 4 first fish, 5 power skill, 6 all done.</param>
    public void SaveTutorialKBK(int number, LessonLifeCycle state) => SaveLesson(AquaLessons + number - 1, state, BeginAndEnd);

    public void VeMu_RefreshAquaTutorialLife() => VeMu_AquaTutorialOwarida = VeMu_AquaTutOwarida && VeMu_AquaTutBuyOwarida;

    /// <summary>
    /// The end is exclusive, so the two loads cover 0 to 2 and 3 to 8 without overlap. A missing
    /// mark, a text that is not a number or a position outside the table yields the enum's default
    /// value.
    /// </summary>
    void LoadLessons(int first, int end, LessonLifeCycle[] stored)
    {
        for (int lesson = first; lesson < end; lesson++)
            lessons[lesson] = StateAt(stored, GetFirstEnter(LessonKeys[lesson]));
    }

    void SaveLesson(int lesson, LessonLifeCycle state, LessonLifeCycle[] stored)
    {
        lessons[lesson] = state;
        // A state outside the table gives null and stays in memory only. Ready saved for the
        // kiosk, for example, leaves an earlier stored "0" in place, so the next load brings back
        // Begin.
        if (ValueOf(stored, state) is { } value)
            AppendFirstEnter(LessonKeys[lesson], value);
    }

    /// <summary>
    /// A state not named here, Owarida included, does not count as running.
    /// </summary>
    static bool IsRunning(LessonLifeCycle state) => state is LessonLifeCycle.Begin or LessonLifeCycle.Ready or LessonLifeCycle.Ready2;
}
