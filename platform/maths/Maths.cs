namespace Platform;

public static class Maths
{
    /// <summary>Degrees times this are radians.</summary>
    public const float Radians = MathF.PI / 180;
    /// <summary>Radians times this are degrees.</summary>
    public const float Degrees = 180 / MathF.PI;

    public static float Clamp01(float value) => Math.Clamp(value, 0, 1);

    /// <summary>The share is held between 0 and 1.</summary>
    public static float Lerp(float from, float to, float share) => float.Lerp(from, to, Clamp01(share));

    /// <inheritdoc cref="Lerp(float, float, float)"/>
    public static Vector3 Lerp(Vector3 from, Vector3 to, float share) => Vector3.Lerp(from, to, Clamp01(share));

    /// <summary>Where a value stands between two others, 0 to 1.</summary>
    public static float Share(float from, float to, float value) => from == to ? 0 : Clamp01((value - from) / (to - from));

    public static float Approach(float value, float goal, float step) => Math.Abs(goal - value) <= step ? goal : value + MathF.CopySign(step, goal - value);

    /// <summary>From 0 up to, but without, the length; also for negative values.</summary>
    public static float Repeat(float value, float length)
    {
        float rest = value - MathF.Floor(value / length) * length;
        return rest < length && rest > 0 ? rest : 0;
    }

    /// <summary>Length 1; zero stays zero.</summary>
    public static Vector3 Direction(Vector3 vector) => vector.LengthSquared() > 1e-10f ? Vector3.Normalize(vector) : Vector3.Zero;
}
