/// <summary>The curves that tweens ask for by name. Each runs from 0 to 1 in the time from 0 to 1.</summary>
public static class NuCurveStor
{
    static readonly Dictionary<string, Curve> allCurves = new()
    {
        ["line"] = Curve.Linear(0, 0, 1, 1),
        ["rsin"] = Curve.Parse("0 0 0, 0.5 0.2929 1.1107, 1 1 1.5708"),
        ["out"] = Curve.Parse("0 0 2, 1 1 0"),
        ["soft"] = Curve.EaseInOut(0, 0, 1, 1),
    };

    public static Curve GetCurve(string curveName)
    {
        if (allCurves.TryGetValue(curveName, out var curve))
            return curve;
        Journal.Write($"CurveName: '{curveName}' Can't Find, Load Default Curve(line)", Severity.Warning);
        return allCurves["line"];
    }
}
