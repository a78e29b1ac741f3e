/// <summary>Turns its node the shortest way from one rotation to another.</summary>
public class NuTweenRotation : NuTweenValue<Quaternion>
{
    const float Alike = 0.999999f;

    protected override Quaternion Value { get => Node.Rotation; set => Node.Rotation = value; }

    protected override void UpdateValue(float percent) => Value = NuTweenControl.Lerp(from, to, percent);
    protected override bool IsAt(Quaternion end) => Math.Abs(Quaternion.Dot(Value, end)) > Alike;
}
