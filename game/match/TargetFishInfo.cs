/// <summary>The fish being cast for, fought, landed or lost. Its values stay until the next fish overwrites them.</summary>
public static class TargetFishInfo
{
    const string DefaultFish = "Fish_01_01_01";

    // Name colours of the grades 1 to 6; the first is white, despite its name.
    public static readonly Colour m_cGray = new(C(255), C(255), C(255));
    public static readonly Colour m_cGreen = new(C(124), C(242), C(107));
    public static readonly Colour m_cBlue = new(C(159), C(226), C(255));
    public static readonly Colour m_cViolet = new(C(242), C(194), C(255));
    public static readonly Colour m_cOrange = new(C(255), C(200), C(120));
    public static readonly Colour m_cRed = new(C(255), C(158), C(148));

    static readonly string[] medals = ["D1", "C1", "B1", "A1", "S1", "SS1"];

    static FishData? m_fishData;
    static MapFishData? _currMapFishData;

    // From the fish reply.
    public static float m_fFishLen = 1;
    /// <summary>The length that its hit points follow from.</summary>
    public static float m_fFishLenRelateHP = 1;
    public static float m_fFishWeight;
    public static int m_nFishExp, m_nFishGold, m_nFishScore, m_nFishGrade;

    // Worked out when the fight is prepared.
    public static bool m_bBig, m_bBoss, m_bNew, m_bSpecial;
    public static float m_fHP, m_fPower, m_fEnergy;
    /// <summary>Size of the model; jump depths and the camera's bow grow with it.</summary>
    public static float m_fAfterJumpScale = 1;
    public static float m_fJumpOdds;
    /// <summary>Chance of a jump that the camera zooms in on.</summary>
    public static int m_nJumpOdds;
    public static float m_fRunAwayDist, m_fRunAwaySpeed, m_fLeftRunAwayDist;
    /// <summary>How far it flees at this place, as a factor.</summary>
    public static float m_fTaoPaoFishArg;

    // The fight.
    public static FIGHTING_LOOPSTATE m_eCycleState;
    public static bool m_bAllowFishJump = true, m_bFightTime = true, m_bJump = true, m_bMoveRight = true;
    public static float m_fCurHP, m_fCurRunAwayDist;
    /// <summary>How much line is out, as the player reads it.</summary>
    public static float m_fVirDist;
    public static LineBreak m_lastLineBreakWhy = LineBreak.None;

    // What the fight is remembered by.
    public static float m_fHookBeginTime, m_fHookTotalTime;
    public static float m_fMaxDist, m_fMaxVirDist;
    /// <summary>For testers: the farthest that the fish has been, and the seconds and steps of the fight.</summary>
    public static float m_fVirDist_OnceMax, m_fCurrTime_Fighting, m_fCurrNum_Fighting;

    public static FishData CurFishData => m_fishData ??= GameData.GetFish(DefaultFish)!;

    /// <summary>The fish's row at the current place; an empty one before the first bite.</summary>
    public static MapFishData CurrMapFishData
    {
        get => _currMapFishData ?? new MapFishData(new Json.Value("{}"));
        set => _currMapFishData = value;
    }

    public static string m_strFishRewardID => UserInfo.m_lastFishRes?.m_strRewardItemID ?? "";

    public static void SetFishData(string fishId) => m_fishData = GameData.GetFish(fishId);

    public static void SetMapFishData(MapFishData row)
    {
        CurrMapFishData = row;
        m_fTaoPaoFishArg = row.m_fFleeDistFactor;
    }

    public static Colour FishNameColor(int grade) => grade switch
    {
        1 => m_cGray,
        3 => m_cBlue,
        4 => m_cViolet,
        5 => m_cOrange,
        6 => m_cRed,
        _ => m_cGreen,
    };

    /// <summary>The small sprite of a size grade; none for 0.</summary>
    public static string GradeMedal(int grade) => medals.ElementAtOrDefault(grade - 1) ?? "";

    public static float C(int i) => i / 255f;

    /// <summary>At Christmas every fish is seen in a shape of the feast.</summary>
    public static string ShownId => TUI_WorldSphere.sm_bChristmasActivities ? LocalMsg.Instance.GetChristmasFishID() : CurFishData.m_strID;
}
