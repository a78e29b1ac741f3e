/// <summary>A bar with a handle that rides on the end of its fill.</summary>
public sealed class SubCtrl_BendValue2 : Component
{
    public Sprite Target;
    public Node Handle;

    public float ValueTo
    {
        get => Target.FillAmount;
        set
        {
            Target.FillAmount = value;
            Handle.Position = Handle.Position with { X = (Target.FillAmount - 0.5f) * Target.Width };
        }
    }
}
