/// <summary>A call that is due once in every pass of a tween, at a time between 0 and 1.</summary>
public class NuTweenEvent(float time, Action<Node> trigger)
{
    public readonly float time = time;
    public readonly Action<Node> trigger = trigger;
    public bool isInvoke;
}
