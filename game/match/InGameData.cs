/// <summary>The tuning of a match.</summary>
public static class InGameData
{
    // How eagerly the camera follows the fish: sideways, up and down while it is calm, up and down while it jumps.
    public const float fChaseHSpeed = 0.1f;
    public const float fChaseSoftVSpeed = 0.5f;
    public const float fChaseRoughVSpeed = 3.5f;

    /// <summary>Where a jump begins, for a fish of size 1.</summary>
    public const float fFishJumpDepth = -1;
    /// <summary>Where fish and lure are while they are under water.</summary>
    public const float fUnderWaterDepth = -0.3f;

    /// <summary>Seconds that a line bears too much tension.</summary>
    public const float fLineBreakTime = 0.13f;
    /// <summary>The share of the tension gauge at which its power zone begins.</summary>
    public const float fPowerZoneRatio = 0.9f;
    /// <summary>Below this share a line is slack, and lost.</summary>
    public const float SlackRatio = 0.03f;
    /// <summary>While it is set the reel ignores presses.</summary>
    public static bool bInputLock { get; set; }
}
