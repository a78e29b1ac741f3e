/// <summary>Stretches the widget on its node.</summary>
public class NuTweenSize : NuTweenValue<Vector2>
{
    const float Near = 0.01f;

    protected override Vector2 Value { get => Node.Get<Widget>().Size; set => Node.Get<Widget>().Size = value; }

    protected override void UpdateValue(float percent) => Value = Vector2.Lerp(from, to, percent);
    protected override bool IsAt(Vector2 end) => Vector2.LessThanOrEqualAll(Vector2.Abs(Value - end), new Vector2(Near));
}
