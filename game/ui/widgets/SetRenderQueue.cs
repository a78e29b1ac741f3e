/// <summary>Lets the models and particles below its node be drawn above every pop-up.</summary>
public class SetRenderQueue : Component
{
    const int AboveAll = 3500;

    protected override void OnFirstFrame() => VemuUtil.RenderUpTo(Node, AboveAll);
}
