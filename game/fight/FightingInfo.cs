/// <summary>The counters and flags of one hooked fish.</summary>
public static class FightingInfo
{
    /// <summary>Above this charge the power gauge is full.</summary>
    public const float m_fStunMaxDMG = 99.999f;

    /// <summary>Seconds after the bite at which the long-run messages are due, and which of them were shown.</summary>
    public static readonly float[] m_arrHookPassTime = [40, 90, 180, 300];
    public static readonly bool[] m_arrHookPassTimeNum = new bool[4];

    /// <summary>Unbroken turns of the reel at which the combo messages are due, and which of them were shown.</summary>
    public static readonly float[] m_fReelCombo = [5, 9, 12, 14, 15];
    public static readonly bool[] m_bReelCombo = new bool[5];
    /// <summary>Degrees reeled since the reel last stood still.</summary>
    public static float m_fCurAngle;

    /// <summary>The tension has entered the power zone gently; the match praises it and clears the flag.</summary>
    public static bool m_bAvoidBreakLine;
    /// <summary>This stay in the power zone has had its praise.</summary>
    public static bool m_bShowAnimaPZ;
    /// <summary>The zone's mark is still to light up.</summary>
    public static bool m_bAnimaOverTens;
    /// <summary>What the last step of reeling added to the tension, before the fish's own factor.</summary>
    public static float m_fTensionFrameAdd;

    /// <summary>The charge of the power gauge, and the value that it shows on its way there.</summary>
    public static float m_fCurStunDMG, m_fPreStunDMG;

    /// <summary>The fish has no strength left, and the player was told.</summary>
    public static bool m_bDizzy;

    public static void Reset()
    {
        m_fTensionFrameAdd = m_fCurAngle = m_fPreStunDMG = m_fCurStunDMG = 0;
        m_bShowAnimaPZ = m_bAvoidBreakLine = m_bDizzy = false;
        m_bAnimaOverTens = true;
        Array.Clear(m_arrHookPassTimeNum);
        Array.Clear(m_bReelCombo);
    }
}
