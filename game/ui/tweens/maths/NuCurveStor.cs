/// <summary>
/// The curves that tweens ask for by name. Each runs from 0 to 1 in the time from 0 to 1.
/// The component itself runs and stops routines for code that has no component of its own.
/// </summary>
public sealed class NuCurveStor : Component
{
    public static NuCurveStor Instance;

    static readonly Dictionary<string, Curve> allCurves = new()
    {
        ["line"] = GetDefaultCurve(),
        ["rsin"] = Curve.Parse("0 0 0, 0.5 0.2929 1.1107, 1 1 1.5708"),
        ["out"] = Curve.Parse("0 0 2, 1 1 0"),
        ["soft"] = Curve.EaseInOut(0, 0, 1, 1),
    };

    protected override void OnCreated() => Instance = this;

    public static Curve GetCurve(string curveName)
    {
        if (allCurves.TryGetValue(curveName, out var curve))
            return curve;
        Journal.Write($"CurveName: '{curveName}' Can't Find, Load Default Curve(line)", Severity.Warning);
        return allCurves["line"];
    }

    public static Curve GetCurve(string curveName, float offset, bool inCludeStart = false, bool inCludeEnd = false) =>
        GetTranslationCurve(GetCurve(curveName), offset, inCludeStart, inCludeEnd);

    public static Curve GetDefaultCurve() => Curve.Linear(0, 0, 1, 1);

    /// <summary>A copy whose inner keys are raised, and the outer ones where that is asked for.</summary>
    public static Curve GetTranslationCurve(Curve curve, float offset, bool inCludeStart, bool inCludeEnd)
    {
        Curve.Key[] keys = [.. curve.Keys];
        for (int i = inCludeStart ? 0 : 1; i < keys.Length - (inCludeEnd ? 0 : 1); i++)
            keys[i] = keys[i] with { Value = keys[i].Value + offset };
        return new(keys);
    }

    public static Curve GetReverseCurve(string curveName) => GetReverseCurve(GetCurve(curveName));

    /// <summary>Mirrored in time.</summary>
    public static Curve GetReverseCurve(Curve targetCurve) =>
        new([.. targetCurve.Keys.Reverse().Select(key => new Curve.Key(1 - key.Time, key.Value, -key.Out, -key.In))]);
}
