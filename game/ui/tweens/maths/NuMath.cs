/// <summary>Easing by formula, where a curve would be too much.</summary>
public static class NuMath
{
    public const float PI = MathF.PI, PI_half = PI / 2;

    public enum CurveType { Line, Sin, Rsin, S }

    /// <summary>Those after the quartic ones have no formula.</summary>
    public enum TweenType
    {
        Linear,
        EaseIn_Quad, Easeout_Quad, EaseInOut_Quad,
        EaseIn_Cubic, Easeout_Cubic, EaseInOut_Cubic,
        EaseIn_Quart, Easeout_Quart, EaseInOut_Quart,
        EaseIn_Quint, Easeout_Quint, EaseInOut_Quint,
        EaseIn_Sine, Easeout_Sine, EaseInOut_Sine,
        EaseIn_Expo, Easeout_Expo, EaseInOut_Expo,
        EaseIn_Circ, Easeout_Circ, EaseInOut_Circ,
        EaseIn_Elastic, Easeout_Elastic, EaseInOut_Elastic,
        EaseIn_Back, Easeout_Back, EaseInOut_Back,
        EaseIn_Bounce, Easeout_Bounce, EaseInOut_Bounce,
    }

    public static float GetCurveValue(float time, CurveType curve) => curve switch
    {
        CurveType.Sin => MathF.Sin(PI_half * time),
        CurveType.Rsin => 1 - MathF.Cos(PI_half * time),
        CurveType.S => (1 - MathF.Cos(PI * time)) / 2,
        _ => time,
    };

    /// <summary>The value at time t of a change by c that starts at b and lasts d; 1 for a kind without a formula.</summary>
    public static float GetTweenValue(float t, float b, float c, float d, TweenType type)
    {
        if (type is < TweenType.Linear or > TweenType.EaseInOut_Quart)
            return 1;
        // The kinds come in threes, each three a power higher.
        int power = ((int)type + 2) / 3 + 1;
        float u = t / d;
        return b + c * ((int)type % 3) switch
        {
            1 => In(u),
            2 => 1 - In(1 - u),
            _ => u < 0.5f ? In(2 * u) / 2 : 1 - In(2 - 2 * u) / 2,
        };

        float In(float share) => MathF.Pow(share, power);
    }
}
