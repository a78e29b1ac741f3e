namespace Platform;

/// <summary>What a routine yields: yield return Seconds(0.2f). A plain value, so that waiting allocates nothing.</summary>
public readonly struct Wait
{
    internal enum Kind : byte { Frame, Time, RealTime, EndOfFrame, Condition, Routine, Tween }

    internal readonly Kind For;
    internal readonly double Length;
    internal readonly object? On;

    Wait(Kind kind, double length = 0, object? on = null) => (For, Length, On) = (kind, length, on);

    public static Wait NextFrame => default;
    public static Wait EndOfFrame => new(Kind.EndOfFrame);
    public static Wait Seconds(double seconds) => new(Kind.Time, seconds);
    public static Wait RealSeconds(double seconds) => new(Kind.RealTime, seconds);
    /// <summary>Asked once a frame.</summary>
    public static Wait Until(Func<bool> condition) => new(Kind.Condition, 0, condition);
    public static implicit operator Wait(Routine routine) => new(Kind.Routine, 0, routine);
    public static implicit operator Wait(Tween tween) => new(Kind.Tween, 0, tween);
}
