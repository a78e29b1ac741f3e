/// <summary>A tween of a node's position, scale or angles.</summary>
public abstract class NuTweenVector : NuTweenValue<Vector3>
{
    const float Near = 0.01f;

    /// <summary>Takes the place of the end value when fixedValue is set.</summary>
    public Vector3 delta;

    protected override void UpdateValue(float percent) =>
        Value = fixedValue ? from + delta * percent : Vector3.Lerp(from, to, percent);

    protected override bool IsAt(Vector3 end) => Vector3.LessThanOrEqualAll(Vector3.Abs(Value - end), new Vector3(Near));
}
