/// <summary>Blends. Numbers and vectors go on beyond their ends; rotations and colours stop there.</summary>
public static class NuTweenControl
{
    public static float Lerp(float a, float b, float time) => float.Lerp(a, b, time);
    public static Vector2 Lerp(Vector2 a, Vector2 b, float time) => Vector2.Lerp(a, b, time);
    public static Vector3 Lerp(Vector3 a, Vector3 b, float time) => Vector3.Lerp(a, b, time);
    public static Vector4 Lerp(Vector4 a, Vector4 b, float time) => Vector4.Lerp(a, b, time);
    public static Quaternion Lerp(Quaternion a, Quaternion b, float time) => Quaternion.Lerp(a, b, Math.Clamp(time, 0, 1));
    public static Colour Lerp(Colour a, Colour b, float time) => Colour.Lerp(a, b, time);
    public static float InverseLerp(float a, float b, float value) => (value - a) / (b - a);
    public static float ReverseLerp(float a, float b, float target) => InverseLerp(a, b, target);
}
