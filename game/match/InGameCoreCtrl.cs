/// <summary>Where every part of the match finds the others, and its sounds. It outlives the level whose objects it holds.</summary>
public sealed partial class InGameCoreCtrl : SingletonClass<InGameCoreCtrl>
{
    public SceneObject m_SceneObject;
    public CameraCtrl_Main m_CamMain;
    public ParticleEffManager m_ParticleCtrl;
    public VoiceCtrl_Etc m_SoundObject;
    public TwinkleObject m_TwinkleObject;

    public RodCtrl m_ElementCtrl_Rod;
    public LureCtrl m_ElementCtrl_Lure;
    public LineCtrl m_ElementCtrl_Line;
    /// <summary>None before the first bite of a visit.</summary>
    public FishCtrl m_ElementCtrl_Fish;

    public Node m_tmParentForInGame;
    public Node m_goRod, m_goReel, m_goLure, m_goFish, m_objBoat;

    /// <summary>The level is left; its objects go with it.</summary>
    public void Exit()
    {
        m_bLoadingEnd = false;
        PreStart.EndCoroutine(intro);
        PreStart.EndCoroutine(greeting);
        PreStart.EndCoroutine(themeWait);
        InGameStateCtrl.SETCurrent = STATE_INGAME.Init;
    }

    public void Resume()
    {
        Clock.Scale = 1;
        if (InGameInfo.m_bUseStunOk && m_CamMain != null)
            m_CamMain.SetbCamWobble(true);
    }

    /// <summary>Degrees that the reel has turned in this frame.</summary>
    public float GetReelRotAngle() => InGameUICtrl.GetCtrl_Main.GetReelRotAngle();

    public void PlayEffectSound(INGAME_EFFECT_SOUND sound)
    {
        if (m_SoundObject != null)
            m_SoundObject.PlayEffectSound(sound);
    }

    public void StopEffectSound(INGAME_EFFECT_SOUND sound)
    {
        if (m_SoundObject != null)
            m_SoundObject.StopEffectSound(sound);
    }

    public static void SafePlayEffectSound(INGAME_EFFECT_SOUND sound) => Instance.PlayEffectSound(sound);

    public static void SafeStopAllEffectSound()
    {
        foreach (var sound in Enum.GetValues<INGAME_EFFECT_SOUND>())
            Instance.StopEffectSound(sound);
    }

    public void PlayEnvirSound() => m_SoundObject.PlayEnvirSound(Sound_Type.Ingame_Enviro);
    public void StopEnvirSound() => m_SoundObject.StopEnvirSound(Sound_Type.Ingame_Enviro);

    public void ChangeSoundVolume()
    {
        if (m_SoundObject != null)
            m_SoundObject.ApplySwitches();
    }
}
