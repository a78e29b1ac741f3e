/// <summary>Lets its node grow or shrink: a reward that breathes.</summary>
public class NuTweenScale : NuTweenVector
{
    protected override Vector3 Value
    {
        get => Node.Scale;
        set => Node.Scale = value;
    }

    public static void ScaleTo(Node tran, Vector3 to, float duration) => ScaleTo(tran, tran.Scale, to, duration);

    public static void ScaleTo(Node tran, Vector3 from, Vector3 to, float duration, string curve = "line", Action? onFinished = null) =>
        new NuTweenScale { from = from, to = to }.PlayOnce(tran, duration, curve, onFinished);

    protected override void UpdateValue(float percent) =>
        Value = fixedValue ? new Vector3(percent) : Vector3.Lerp(from, to, percent);
}
