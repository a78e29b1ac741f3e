/// <summary>Fades the widget on its node.</summary>
public class NuTweenAlpha : NuTweenSingleBase
{
    /// <summary>
    /// Both isFrom and isTo can hold at once when the two ends lie less than 0.2 apart.
    /// </summary>
    const float Near = 0.1f;

    public float from;
    public float to = 1;

    public float Alpha
    {
        get => mSprite.Alpha;
        set => mSprite.Alpha = value;
    }

    public override bool isFrom => Math.Abs(Alpha - from) < Near;
    public override bool isTo => Math.Abs(Alpha - to) < Near;

    Widget mSprite => field != null ? field : field = Node.Get<Widget>();

    public override void ResetToBegin() => Alpha = from;
    public override void ResetToEnd() => Alpha = to;

    /// <summary>
    /// With fixedValue, percent is the alpha itself, unclamped. Otherwise a curve that overshoots
    /// stops at the end: from 0.2 to 1, a percent of 0.5 gives 0.6 and 1.2 gives 1.
    /// </summary>
    protected override void UpdateValue(float percent) =>
        Alpha = fixedValue ? percent : float.Lerp(from, to, Math.Clamp(percent, 0, 1));
}
