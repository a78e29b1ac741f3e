/// <summary>
/// Taps at one place, or strokes of Enter and Space, that follow each other without a second's rest. A button that takes something
/// answers only a series that has met nothing else: who hurries on must not pay for what has just come up under the finger.
/// </summary>
public static class TapSeries
{
    /// <summary>Real seconds, from the end of a tap.</summary>
    public const double Rest = 1;
    /// <summary>In UI units: further apart, two taps have nothing to do with each other.</summary>
    const float Reach = 60;

    static double last = double.NegativeInfinity;
    /// <summary>None for keys.</summary>
    static Vector2? place;
    /// <summary>All that the series has met; null when that is nothing, or more than one thing.</summary>
    static HitBox? only;

    public static bool IsAllOn(HitBox box) => only == box;

    /// <summary>A key presses this button.</summary>
    public static void Strike(HitBox button) => Add(null, button);

    /// <summary>The button that was tapped offers something else from now on, such as a higher price: taps that go on do not mean that.</summary>
    public static void Forget() => only = null;

    /// <summary>At the end of each step, when the keys have pressed what they press.</summary>
    internal static void Follow()
    {
        if (Touches.Began)
            Add(Touches.UiPosition, ViewMask.Beneath(Touches.Held));
        else if ((Keys.Pressed(Key.Enter) || Keys.Pressed(Key.Space)) && last < Clock.RealTime)
            Add(null, null);
        else if (Touches.Down || Keys.Held(Key.Enter) || Keys.Held(Key.Space))
            last = Clock.RealTime;
    }

    static void Add(Vector2? at, HitBox? met)
    {
        bool goesOn = Clock.RealTime - last <= Rest && (at is { } here && place is { } there ? Vector2.Distance(here, there) <= Reach : at == place);
        if (met != null && (!met.IsSeen || goesOn && met != only))
            met = null;
        (last, place, only) = (Clock.RealTime, at, met);
    }
}
