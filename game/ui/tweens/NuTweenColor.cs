/// <summary>Tints a widget.</summary>
public class NuTweenColor : NuTweenValue<Colour>
{
    const float Near = 1e-5f;

    /// <inheritdoc cref="NuTweenAlpha.mSprite"/>
    public Widget mSprite { get => field != null ? field : field = Node.Get<Widget>(); set; }

    protected override Colour Value { get => mSprite.Colour; set => mSprite.Colour = value; }

    public void ResetSprites() => mSprite = null!;

    protected override void UpdateValue(float percent) => Value = Colour.Lerp(from, to, percent);
    protected override bool IsAt(Colour end) => Vector4.Distance(Value.ToVector(), end.ToVector()) < Near;
}
