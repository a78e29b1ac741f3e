/// <summary>Moves its node in a straight line.</summary>
public class NuTweenPosition : NuTweenVector
{
    /// <summary>The points are those of the world, not of the parent.</summary>
    public bool changeGlobal;

    protected override Vector3 Value
    {
        get => changeGlobal ? Node.WorldPosition : Node.Position;
        set
        {
            if (changeGlobal)
                Node.WorldPosition = value;
            else
                Node.Position = value;
        }
    }
}
