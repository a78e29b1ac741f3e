/// <summary>Tints the widget on its node.</summary>
public class NuTweenColor : NuTweenValue<Colour>
{
    const float Near = 1e-5f;

    protected override Colour Value { get => Node.Get<Widget>().Colour; set => Node.Get<Widget>().Colour = value; }

    protected override void UpdateValue(float percent) => Value = Colour.Lerp(from, to, percent);
    protected override bool IsAt(Colour end) => Vector4.Distance(Value.ToVector(), end.ToVector()) < Near;
}
