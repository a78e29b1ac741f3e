namespace Platform;

/// <summary>Rotations in degrees: about z first, then x, then y.</summary>
public static class Turn
{
    public static Quaternion Of(float x, float y, float z) =>
        Quaternion.CreateFromYawPitchRoll(y * Maths.Radians, x * Maths.Radians, z * Maths.Radians);

    public static Quaternion Of(Vector3 angles) => Of(angles.X, angles.Y, angles.Z);

    public static Quaternion About(Vector3 axis, float degrees) => Quaternion.CreateFromAxisAngle(Vector3.Normalize(axis), degrees * Maths.Radians);

    /// <summary>Brings the z axis onto a direction, without roll.</summary>
    public static Quaternion Towards(Vector3 direction) => Quaternion.CreateFromYawPitchRoll(
        MathF.Atan2(direction.X, direction.Z), MathF.Atan2(-direction.Y, float.Hypot(direction.X, direction.Z)), 0);

    /// <summary>Each from 0 to 360.</summary>
    public static Vector3 AnglesOf(Quaternion rotation)
    {
        var m = Matrix4x4.CreateFromQuaternion(Quaternion.Normalize(rotation));
        float level = float.Hypot(m.M31, m.M33);
        float pitch = MathF.Atan2(-m.M32, level);
        // Straight up or down, yaw and roll are the same turn; yaw takes it.
        var radians = level < 0.0005f
            ? new Vector3(pitch, MathF.Atan2(-m.M13, m.M11), 0)
            : new Vector3(pitch, MathF.Atan2(m.M31, m.M33), MathF.Atan2(m.M12, m.M22));
        return Wrap(radians * Maths.Degrees);
    }

    public static Vector3 Wrap(Vector3 angles) => new(Maths.Repeat(angles.X, 360), Maths.Repeat(angles.Y, 360), Maths.Repeat(angles.Z, 360));

    /// <summary>The shortest way from one angle to another, -180 to 180.</summary>
    public static float Difference(float from, float to) => 180 - Maths.Repeat(180 - (to - from), 360);

    public static float Between(Vector3 a, Vector3 b) => MathF.Atan2(Vector3.Cross(a, b).Length(), Vector3.Dot(a, b)) * Maths.Degrees;

    public static float Between(Quaternion a, Quaternion b) => 2 * MathF.Acos(Math.Min(Math.Abs(Quaternion.Dot(a, b)), 1)) * Maths.Degrees;

    /// <summary>The share is held between 0 and 1.</summary>
    public static Quaternion Slerp(Quaternion from, Quaternion to, float share) => Quaternion.Slerp(from, to, Maths.Clamp01(share));
}
