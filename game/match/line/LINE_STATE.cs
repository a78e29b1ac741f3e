/// <summary>
/// Values from Ready on index LineCtrl's update table, so their order must match it.
/// </summary>
public enum LINE_STATE
{
    InvalidState = -1,
    Ready, Straight, Curve, CurveCalc, CurveToStraight, LerpCurveToStraight, LineBreaking, PostLineBreaking, Landing, Retry,
}
