/// <summary>Reports a number and moves nothing.</summary>
public class NuTweenFloat : NuTweenSingleBase
{
    public float from, to;
    public Action<float>? onValueChange;

    protected override void UpdateValue(float percent) => onValueChange?.Invoke(fixedValue ? percent : float.Lerp(from, to, percent));
    protected override void PutAt(bool end) => UpdateValue(end ? 1 : 0);
}
