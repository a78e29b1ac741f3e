/// <summary>Easing and hit tests for the movements of a match.</summary>
public static class MathUtil
{
    /// <summary>Degrees times this are turns.</summary>
    public const float m_fInv360 = 1f / 360;

    /// <summary>Closes a share of the gap, at most all of it. The rate is the share a second.</summary>
    public static float FloatNearTo(float fCurrent, float fTarget, float seconds, float rate) =>
        fCurrent + (fTarget - fCurrent) * MathF.Min(seconds * rate, 1);

    /// <summary>The same for a point or for angles; an x above 180 counts as a negative angle.</summary>
    public static Vector3 VectorNearTo(Vector3 current, Vector3 target, float seconds, float rate)
    {
        if (current.X > 180)
            current.X -= 360;
        return current + (target - current) * MathF.Min(seconds * rate, 1);
    }

    public static bool IsFloatValueEqual(float a, float b, float fEpsilon = 0.0001f) => !(a < b - fEpsilon || a > b + fEpsilon);

    public static bool IsVector3ValueEqual(Vector3 vVec1, Vector3 vVec2, float fEpsilon = 0.0001f) =>
        Vector3.LessThanOrEqualAll(Vector3.Abs(vVec1 - vVec2), new Vector3(fEpsilon));

    /// <summary>Bounds that are the wrong way round throw nothing: the lower one is asked first.</summary>
    public static float Clamp(float fValue, float fMin, float fMax) => fValue < fMin ? fMin : MathF.Min(fValue, fMax);

    /// <summary>One to eight steps of fRange up or down, and never the same value.</summary>
    public static float RandomRange(float fVal, float fRange) => fVal + Chance.Range(1, 9) * (Chance.Range(1, 3) == 1 ? -fRange : fRange);

    public static float ChangeFloatValue(float fVal) => RandomRange(fVal, 0.0001f);

    public static bool IntersectLineWaterPlane(out Vector3 vOut, Vector3 vOrg, Vector3 vDir) => IntersectLinePlane(out vOut, vOrg, vDir, new(Vector3.UnitY, 0));

    public static bool IntersectLinePlane(out Vector3 vOut, Vector3 vOrg, Vector3 vDir, Plane plane)
    {
        float along = Vector3.Dot(plane.Normal, vDir);
        vOut = along == 0 ? Vector3.Zero : vOrg - vDir * (Plane.DotCoordinate(plane, vOrg) / along);
        return along != 0;
    }

    /// <param name="vDir">One unit long.</param>
    public static bool IsCollideLineSphere(Vector3 vOrg, Vector3 vDir, Vector3 vCenter, float fRad)
    {
        var toCentre = vCenter - vOrg;
        float outside = toCentre.LengthSquared() - fRad * fRad, along = Vector3.Dot(toCentre, vDir);
        return outside <= 0 || (along >= 0 && outside <= along * along);
    }
}
