namespace Platform;

/// <summary>Widgets and panels.</summary>
public interface IFading
{
    float Alpha { get; set; }
}

public static class Fading
{
    public static Tween FadeTo<T>(this T target, float alpha, float seconds) where T : Component, IFading =>
        Tween.Run(new Motion<IFading, float>(target, target, static one => one.Alpha, static (one, value) => one.Alpha = value, float.Lerp, alpha, seconds));

    public static Tween TintTo(this Widget widget, Colour colour, float seconds) =>
        Tween.Run(new Motion<Widget, Colour>(widget, widget, static one => one.Colour, static (one, value) => one.Colour = value, Colour.Lerp, colour, seconds));
}
