// SOON
public class InGameCoreCtrl
{
    public LureCtrl m_ElementCtrl_Lure { get; set; } = null!;
    public FishCtrl m_ElementCtrl_Fish { get; set; } = null!;

    public void PlayEffectSound(INGAME_EFFECT_SOUND sound) { }
}
