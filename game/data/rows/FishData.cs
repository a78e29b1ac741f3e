/// <summary>Something that can hang on the hook: a species, a key, a piece of litter.</summary>
public sealed class FishData(Json.Value row)
{
    /// <summary>The landing types.</summary>
    public const int LandsAsFish = 1, LandsAsKey = 2, LandsAsLitter = 3;

    public readonly string m_strID = row["t2"].str;
    /// <summary>Half width and half height as shares of the length: they give the hit points.</summary>
    public readonly float m_fHalfWidthRatio = row["t4"].f;
    public readonly float m_fHalfHeightRatio = row["t5"].f;
    /// <summary>Stars, 1 to 5.</summary>
    public readonly int m_iRareRate = row["t6"].i;
    public readonly List<int> m_arrCategory = GameData.MakeArrayInt(row["t7"].str);
    public readonly int m_fStamina = row["t8"].i;
    public readonly float m_fJumpPercent = row["t11"].f;
    public readonly string m_strModel = row["t14"].str;
    public readonly float m_fModelScale = row["t15"].f;
    public readonly float m_fCenterOffsetMin = row["t16"].f;
    public readonly float m_fCenterOffsetMax = row["t17"].f;
    public readonly float m_fCenterSpeedMin = row["t18"].f;
    public readonly float m_fCenterSpeedMax = row["t19"].f;
    public readonly float m_fMoveOffsetMin = row["t20"].f;
    public readonly float m_fMoveOffsetMax = row["t21"].f;
    public readonly float m_fMoveSpeedMin = row["t22"].f;
    public readonly float m_fMoveSpeedMax = row["t23"].f;
    public readonly float m_fMoveStayTimeMin = row["t24"].f;
    public readonly float m_fMoveStayTimeMax = row["t25"].f;
    public readonly int m_iZoomInJumpChance = row["t26"].i;
    public readonly int m_iZoomInJumpChanceUp = row["t27"].i;
    /// <summary>Chances in 100 of the first and the second fight cycle; the rest is the third.</summary>
    public readonly int m_iFightingPattern1 = row["t28"].i;
    public readonly int m_iFightingPattern2 = row["t29"].i;
    public readonly int m_iLandingType = row["t30"].i;
    /// <summary>What a missed swipe may start: chance in 100, tension, and metres the fish runs.</summary>
    public readonly float m_fJerkingFail_1_Ratio = row["t31"].f;
    public readonly float m_fJerkingFail_1_Tension = row["t32"].f;
    public readonly float m_fJerkingFail_1_RunAwayDist = row["t33"].f;
    public readonly float m_fJerkingFail_2_Ratio = row["t34"].f;
    public readonly float m_fJerkingFail_2_Tension = row["t35"].f;
    public readonly float m_fJerkingFail_2_RunAwayDist = row["t36"].f;
    /// <summary>In a tank: minutes a step, steps, gold a step by size grade, jewels when grown.</summary>
    public readonly int m_iGrowthMinute = row["t37"].i;
    public readonly int m_iGrowthMax = row["t38"].i;
    public readonly int m_iGoldPerGrowthD = row["t39"].i;
    public readonly int m_iGoldPerGrowthC = row["t40"].i;
    public readonly int m_iGoldPerGrowthB = row["t41"].i;
    public readonly int m_iGoldPerGrowthA = row["t42"].i;
    public readonly int m_iGoldPerGrowthS = row["t43"].i;
    public readonly int m_iGoldPerGrowthSS = row["t44"].i;
    public readonly int m_iGoldPerGrowthSSS = row["t45"].i;
    public readonly int m_iGrowthCompleteCash = row["t46"].i;
    /// <summary>The ids of the places where it lives; "0" for none.</summary>
    public readonly string m_strHabitat = row["t49"].str;
    /// <summary>The greatest length of each size grade.</summary>
    public readonly float m_fGrade1 = row["t50"].f;
    public readonly float m_fGrade2 = row["t51"].f;
    public readonly float m_fGrade3 = row["t52"].f;
    public readonly float m_fGrade4 = row["t53"].f;
    public readonly float m_fGrade5 = row["t54"].f;
    /// <summary>Weight = (length × this)³ × m_fWidthAddition.</summary>
    public readonly float m_fLengthAddition = row["t57"].f;
    public readonly float m_fWidthAddition = row["t58"].f;
    /// <summary>Size of the model on each screen that shows it.</summary>
    public readonly float m_fFailedFishSize = row["t59"].f;
    public readonly float m_fFishBookFishSize = row["t60"].f;
    public readonly float m_fLoadingFishSize = row["t61"].f;
    public readonly float m_fChallengeFishSize = row["t62"].f;

    public bool IsFish => m_iLandingType == LandsAsFish;
}
