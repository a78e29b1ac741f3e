/// <summary>Builds the keeper of the counters at the start, and leaves.</summary>
public class EtcLoad : Component
{
    protected override void OnCreated()
    {
        UI_ViewPool.Instance.GetCommonUI<RoleValueCtrl>(nameof(RoleValueCtrl));
        Destroy();
    }
}
