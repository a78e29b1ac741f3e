/// <summary>Lights a boat's lanterns when the hour wants it.</summary>
public sealed class BoatLamps : Component
{
    static readonly Uniform Lamp = "lamp";

    public MeshRenderer Hull;
    public MeshRenderer Halos;

    protected override void OnLate()
    {
        // Without a scene controller the strength is 0, so hull lamps and halos go dark together.
        float strength = SceneEnvCtrlV2.Instance == null ? 0 : SceneEnvCtrlV2.Instance.Mood.Lamps;
        Halos.Enabled = strength > 0;
        // Flickers between 92% and 100% of the strength: 0.5 gives 0.46 to 0.5.
        float flame = strength * (0.96f + 0.04f * (float)Math.Sin(Clock.Time * 9));
        Hull.Material.Set(Lamp, flame);
        Halos.Material.Set(Lamp, flame);
    }
}
