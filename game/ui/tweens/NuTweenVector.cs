/// <summary>A tween of a node's position, scale or angles.</summary>
public abstract class NuTweenVector : NuTweenSingleBase
{
    const float Near = 0.01f;

    public Vector3 from;
    public Vector3 to;
    /// <summary>Takes the place of the end value when fixedValue is set.</summary>
    public Vector3 delta;

    public override bool isFrom => IsAt(from);
    public override bool isTo => IsAt(to);

    protected abstract Vector3 Value { get; set; }

    public override void ResetToBegin() => Value = from;
    public override void ResetToEnd() => Value = to;

    protected override void UpdateValue(float percent) =>
        Value = fixedValue ? from + delta * percent : Vector3.Lerp(from, to, percent);

    protected virtual bool IsAt(Vector3 end) => Vector3.LessThanOrEqualAll(Vector3.Abs(Value - end), new Vector3(Near));
}
