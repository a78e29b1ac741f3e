/// <summary>Drives the aquarium level.</summary>
public sealed class SceneCtrl_Aqua : Component
{
    public static SceneCtrl_Aqua Instance;

    public Camera m_camera;
    public ParticleEmitter m_tapEffect;

    public static AquaCoreCtrl AquaCoreCtrl => AquaCoreCtrl.Instance;

    /// <summary>
    /// The level's builder fills both fields before it adds the component, so they are set by the
    /// time this runs.
    /// </summary>
    protected override void OnCreated()
    {
        Instance = this;
        AquaCoreCtrl.Init(this);
        AquaCoreCtrl.ChangeAquarium(Data_AquaCur.m_strCurAquaID, null);
    }

    protected override void OnFrame() => AquaCoreCtrl.Update();

    protected override void OnDestroyed()
    {
        // The sound is stopped while the controller is still set up, before Exit.
        AquaCoreCtrl.StopAmbientSound();
        AquaCoreCtrl.Exit();
        Instance = null!;
    }
}
