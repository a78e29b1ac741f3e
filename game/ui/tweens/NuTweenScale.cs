/// <summary>Lets its node grow or shrink: a reward that breathes.</summary>
public class NuTweenScale : NuTweenVector
{
    protected override Vector3 Value
    {
        get => Node.Scale;
        set => Node.Scale = value;
    }

    protected override void UpdateValue(float percent) =>
        Value = fixedValue ? new Vector3(percent) : Vector3.Lerp(from, to, percent);
}
