/// <summary>Moves its node along a Bezier curve with up to two control points.</summary>
public class NuTweenPositionCurve : NuTweenPosition
{
    /// <summary>Points in the same space as the two ends, not offsets.</summary>
    public Vector3 tangent1, tangent2;
    public int _nums;

    public int controllerNums
    {
        get => _nums;
        set => _nums = Math.Clamp(value, 0, 2);
    }

    protected override void UpdateValue(float percent) => Value = controllerNums switch
    {
        0 => BezierCurve.GetBezierPos(from, to, percent),
        1 => BezierCurve.GetBezierPos(from, tangent1, to, percent),
        _ => BezierCurve.GetBezierPos(from, tangent1, tangent2, to, percent),
    };
}
