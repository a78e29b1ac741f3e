/// <summary>One coin or jewel: it jumps out of where it was put, flies into its counter and makes that pulse.</summary>
public class GoldPosition : Component
{
    const float BurstRadius = 50;
    const float Arrived = 5;

    public bool bCash;

    public void Init(bool isCash) => bCash = isCash;

    protected override void OnFirstFrame() => StartRoutine(Fly());

    static Steps Pulse(RoleValue counter, Node effect)
    {
        counter.m_tmContent.ScaleTo(1.3f, 0.2f);
        yield return Seconds(0.1f);
        RoleValueCtrl.Restart(effect, counter);
        yield return Seconds(0.1f);
        counter.m_tmContent.ScaleTo(1, 0.1f);
    }

    Steps Fly()
    {
        var (sin, cos) = MathF.SinCos(Chance.Range(0, 360));
        Node.MoveTo(new Vector3(sin, cos, 0) * BurstRadius, 0.5f);
        // A little longer than the burst of 0.5 s, so that is over before the next move begins.
        yield return Seconds(0.6f);
        var counters = RoleValueCtrl.Instance;
        RoleValue counter = bCash ? counters.currJewel : counters.currGold;
        if (counter != null)
        {
            // Below the counter's point the target is zero, so the distance left is simply the
            // length of Position.
            Node.MoveBelow(counter.m_tmParticlePoint);
            Node.MoveTo(Vector3.Zero, 1);
            yield return Until(() => Node.Position.Length() <= Arrived);
            // Run by UI_Root, not by this component: the node is destroyed next, while the pulse
            // still has about 0.2 s of waiting ahead.
            UI_Root.Run(Pulse(counter, bCash ? counters.m_goCashGet : counters.m_goGoldGet));
        }
        Node.Destroy();
    }
}
