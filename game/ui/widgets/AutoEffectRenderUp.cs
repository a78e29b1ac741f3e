/// <summary>Holds an effect that is drawn above the widgets around it.</summary>
public class AutoEffectRenderUp : Component
{
    public bool bLoadTemplate, bRenderUp = true, bStartInActive = true;
    public int iRenderUpTo = 3200;
    public Node templateParticle;

    protected override void OnCreated()
    {
        // The copy is made at creation, so it already hangs below this node when OnFirstFrame
        // hands the node to RenderUpTo.
        if (bLoadTemplate && templateParticle != null)
        {
            var effect = templateParticle.Copy(Node);
            effect.Name = templateParticle.Name;
            VemuUtil.SetParent(effect, Node);
        }
        // With the default true the effect stays hidden after creation until other code activates
        // the node.
        if (bStartInActive)
            Node.Active = false;
    }

    protected override void OnFirstFrame()
    {
        if (bRenderUp)
            VemuUtil.RenderUpTo(Node, iRenderUpTo);
    }
}
