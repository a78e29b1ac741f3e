// SOON
/// <summary>Small helpers for the smooth movements of a match.</summary>
public static class MathUtil
{
    /// <summary>Closes the share speedBase * speedRatio of the gap, at most all of it.</summary>
    public static float FloatNearTo(float fCurrent, float fTarget, float speedBase, float speedRatio) =>
        fCurrent + (fTarget - fCurrent) * MathF.Min(speedBase * speedRatio, 1);

    /// <summary>The same for a point or for angles; an x above 180 counts as a negative angle.</summary>
    public static Vector3 VectorNearTo(Vector3 current, Vector3 target, float speedBase, float speedRatio)
    {
        if (current.X > 180)
            current.X -= 360;
        return current + (target - current) * MathF.Min(speedBase * speedRatio, 1);
    }

    public static bool IsFloatValueEqual(float a, float b, float fEpsilon = 0.0001f) => !(a < b - fEpsilon || a > b + fEpsilon);

    public static bool IntersectLinePlane(out Vector3 vOut, Vector3 vOrg, Vector3 vDir, Plane plane)
    {
        float along = Vector3.Dot(plane.Normal, vDir);
        vOut = along == 0 ? Vector3.Zero : vOrg - vDir * (Plane.DotCoordinate(plane, vOrg) / along);
        return along != 0;
    }
}
