/// <summary>The tuning that all fish share.</summary>
public static class FishDefData
{
    /// <summary>Metres of line: nearer than this a fish is near the boat, comes up, and is landed.</summary>
    public const float NearZone = 10.5f, SurfacingDistance = 10, LandingDistance = 4.5f;

    public const float fMinHP = 0.01f, fMaxHP = 4879909, fMaxPower = 10;
    /// <summary>The first run, of the weakest fish and of the strongest.</summary>
    public const float fRunAwayMinDist = 20, fRunAwayMaxDist = 1000, fRunAwayMinSpeed = 10, fRunAwayMaxSpeed = 200;
    /// <summary>Seconds that a sideways pull takes effect, whether it was made or missed.</summary>
    public const float fGroggyTime = 1.5f;
    /// <summary>Up to this length a fish counts as little.</summary>
    public const float fLittleFishLen = 0.6f;

    // By FIGHTING_LOOPSTATE: reeling in near the boat, reeling in far out, the fish's share of the tension, its escape.
    public static readonly float[] fRealZoneReelingDistConst = [0.75f, 0.5f, 0.5f, 0.765f, 0.765f, 0.765f, 0.25f, 0.25f, 0.75f, 0.75f];
    public static readonly float[] fReelingDistConst = [0.15f, 0.03f, 0.025f, 2, 2, 1.5f, 0.005f, 0.005f, 0.5f, 0.25f];
    public static readonly float[] fReelTensConst = [1, 2, 2, 0.5f, 0.5f, 0.12f, 1, 1, 1, 3];
    public static readonly float[] fReleDistConst = [1.5f, 5.5f, 10, 1, 1, 0.5f, 20, 20, 0.5f, 3];

    // The landing: Long for a special fish, Short for any other; Min for a small one, Max for a large one.
    public const float fLiftingLongTime = 1.3f, fLiftingShortTime = 1.15f, fLiftTimeSpeed = 1;
    public const float fLiftHeightLongMin = 4.25f, fLiftHeightLongMax = 4.74f, fLiftHeightShortMin = 4.15f, fLiftHeightShortMax = 4.74f;
    public const float fLiftSpeedLongMin = 4.3f, fLiftSpeedLongMax = 2.1f, fLiftSpeedShortMin = 5, fLiftSpeedShortMax = 2.1f;
    public const float fAniSpeedLongMin = 0.5f, fAniSpeedLongMax = 1, fAniSpeedShortMin = 0.5f, fAniSpeedShortMax = 1.3f;
    public const float fCamRotLongMinZ = 27.5f, fCamRotLongMaxZ = 25, fCamRotShortMinZ = 27.5f, fCamRotShortMaxZ = 25;
    public const float fCamRotSpeedLongMinZ = 3, fCamRotSpeedLongMaxZ = 2.1f, fCamRotSpeedShortMinZ = 3, fCamRotSpeedShortMaxZ = 2.1f;
    public const float fLiftCamSpeedLongMin = 1.7f, fLiftCamSpeedLongMax = 1.7f, fLiftCamSpeedShortMin = 2.1f, fLiftCamSpeedShortMax = 1.9f;

    /// <summary>Where a fish of this size stands between the Min and the Max of the landing.</summary>
    public static float LiftShare(float size) => Maths.Share(0.5f, 1.5f, size);
}
