/*
 * Fades components through a tween given accessors for their alpha.
 */
namespace Platform;

/// <summary>Widgets and panels.</summary>
public interface IFading
{
    float Alpha { get; set; }
}

public static class Fading
{
    /// <summary>
    /// The static lambdas capture nothing, so the target is passed separately.
    /// </summary>
    public static Tween FadeTo<T>(this T target, float alpha, float seconds) where T : Component, IFading =>
        Tween.Run(new Motion<IFading, float>(target, target, static one => one.Alpha, static (one, value) => one.Alpha = value, float.Lerp, alpha, seconds));
}
