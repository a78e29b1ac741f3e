// SOON
public class SceneCtrl_InGame : Component
{
    protected override void OnFirstFrame() => Stage.First<SceneObject>().ShowPlace(() =>
    {
        View_Loading.Instance.ValueTo(1);
        if (View_GameStartLoading.Instance == null)
            return;
        View_GameStartLoading.Instance.UpdateProgress_GameLoad(1);
        View_GameStartLoading.Instance.Node.Destroy(0.1f);
    });

    protected override void OnDestroyed() => OtherBundle.ClearOnLeaveScene();
}
