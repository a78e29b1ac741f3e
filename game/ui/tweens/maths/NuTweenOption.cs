/// <summary>What the tweens need to know about their surroundings.</summary>
public static class NuTweenOption
{
    public static bool isMobilePlayform() => Phone.IsThere;

    public static Curve CopyCurve(Curve source) => new([.. source.Keys]);
}
