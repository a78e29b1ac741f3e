// SOON
public class InGameCoreCtrl
{
    public LureCtrl m_ElementCtrl_Lure { get; set; } = null!;
    public FishCtrl m_ElementCtrl_Fish { get; set; } = null!;

    public void PlayEffectSound(INGAME_EFFECT_SOUND sound) { }
    public RodCtrl m_ElementCtrl_Rod { get; set; } = null!;
    public LineCtrl m_ElementCtrl_Line { get; set; } = null!;
    public CameraCtrl_Main m_CamMain { get; set; } = null!;
    public ParticleEffManager m_ParticleCtrl { get; set; } = null!;
    public VoiceCtrl_Etc m_SoundObject { get; set; } = null!;
    public TwinkleObject m_TwinkleObject { get; set; } = null!;
    public float GetReelRotAngle() => 0;
    public void StopEffectSound(INGAME_EFFECT_SOUND sound) { }
    public static void SafePlayEffectSound(INGAME_EFFECT_SOUND sound) { }
}
