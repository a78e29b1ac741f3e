/// <summary>Stretches a widget.</summary>
public class NuTweenSize : NuTweenValue<Vector2>
{
    const float Near = 0.01f;

    /// <inheritdoc cref="NuTweenAlpha.mSprite"/>
    public Widget mSprite { get => field != null ? field : field = Node.Get<Widget>(); set; }

    protected override Vector2 Value { get => mSprite.Size; set => mSprite.Size = value; }

    public void ResetSprites() => mSprite = null!;

    protected override void UpdateValue(float percent) => Value = Vector2.Lerp(from, to, percent);
    protected override bool IsAt(Vector2 end) => Vector2.LessThanOrEqualAll(Vector2.Abs(Value - end), new Vector2(Near));
}
