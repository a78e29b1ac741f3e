/// <summary>Drives the fishing level: one loading step a frame, then the match.</summary>
public sealed class SceneCtrl_InGame : Component
{
    public static SceneCtrl_InGame Instance;

    InGameCoreCtrl? _inGameCoreCtrl;

    protected override void OnCreated() => Instance = this;

    protected override void OnFirstFrame()
    {
        _inGameCoreCtrl = InGameCoreCtrl.Instance;
        _inGameCoreCtrl.Start();
    }

    protected override void OnFrame()
    {
        // A frame either loads or plays. The match gets its first Update in the frame after the
        // loading step that sets the flag.
        if (_inGameCoreCtrl!.m_bLoadingEnd)
            InGameStateCtrl.Instance.Update();
        else
            _inGameCoreCtrl.Update();
    }

    /// <summary>
    /// Still null if the component goes before its first frame; then there is nothing to exit.
    /// </summary>
    protected override void OnDestroyed() => _inGameCoreCtrl?.Exit();
}
