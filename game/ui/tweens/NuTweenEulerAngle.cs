/// <summary>Turns its node: a spinner, the burst behind a reward.</summary>
public class NuTweenEulerAngle : NuTweenVector
{
    protected override Vector3 Value
    {
        get => Node.Angles;
        set => Node.Angles = value;
    }
}
