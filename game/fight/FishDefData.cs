// SOON
public static class FishDefData
{
    // The camera at a landing: Long for a special fish, Short for any other; Min for a small one, Max for a large one.
    public const float fCamRotLongMinZ = 27.5f, fCamRotLongMaxZ = 25, fCamRotShortMinZ = 27.5f, fCamRotShortMaxZ = 25;
    public const float fCamRotSpeedLongMinZ = 3, fCamRotSpeedLongMaxZ = 2.1f, fCamRotSpeedShortMinZ = 3, fCamRotSpeedShortMaxZ = 2.1f;
    public const float fLiftCamSpeedLongMin = 1.7f, fLiftCamSpeedLongMax = 1.7f, fLiftCamSpeedShortMin = 2.1f, fLiftCamSpeedShortMax = 1.9f;
}
