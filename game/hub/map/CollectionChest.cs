/// <summary>One of the three rewards over a place's bar: grey while out of reach, lit and breathing when it can be claimed, ticked afterwards.</summary>
public class CollectionChest : Component
{
    public HitBox box;
    public Sprite icon;
    public NuTweenScale pulse;
    public Node light, forward;
    /// <summary>On the bar: how many fish it takes.</summary>
    public Label need;

    public void Show(int fishNeeded, bool claimable, bool claimed)
    {
        need.SetNumber(fishNeeded);
        icon.Grey = !claimable && !claimed;
        light.Active = claimable;
        forward.Active = claimed;
        box.Enabled = !claimed;
        pulse.Stop();
        icon.Node.Scale = Vector3.One;
        if (claimable)
            pulse.PlayForward();
    }
}
