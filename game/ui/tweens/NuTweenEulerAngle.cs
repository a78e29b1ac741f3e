/// <summary>Turns its node: a spinner, the burst behind a reward.</summary>
public class NuTweenEulerAngle : NuTweenVector
{
    const float Near = 0.1f;

    protected override Vector3 Value
    {
        get => Node.Angles;
        set => Node.Angles = value;
    }

    protected override bool IsAt(Vector3 end) => Vector3.LessThanOrEqualAll(Vector3.Abs(WithinATurn(Value) - WithinATurn(end)), new Vector3(Near));

    static Vector3 WithinATurn(Vector3 angles) => new(angles.X % 360, angles.Y % 360, angles.Z % 360);
}
