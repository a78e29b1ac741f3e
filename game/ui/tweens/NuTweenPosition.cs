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

    public static void MoveTo(Node tran, Vector3 to, float duration) => MoveTo(tran, tran.Position, to, duration);

    public static void MoveTo(Node tran, Vector3 from, Vector3 to, float duration, string curve = "line", bool changeGlobo = false, Action? onFinished = null) =>
        new NuTweenPosition { from = from, to = to, changeGlobal = changeGlobo }.PlayOnce(tran, duration, curve, onFinished);
}
