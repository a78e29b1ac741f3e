/// <summary>The sounds of a level: the air of the place, the fight music and the effects. It lives and ends with its level.</summary>
public sealed class VoiceCtrl_Etc : Component
{
    const int ChristmasAir = 6;
    const float VolumeUnderVideo = 0.01f;
    const float AirFade = 0.4f, FightFade = 0.25f;
    const string InGameEnv_bundle = "BGSea", InGameEffc_bundle = "InGameEffectSound", BackGround_Fishbd = "BackGround_Fish";
    const string AquaEnv_bundle = "BG_AquaWater", AquaEffec_bundle = "AquaEffectSound";

    /// <summary>The clips in the order of <see cref="INGAME_EFFECT_SOUND"/>.</summary>
    static readonly string[] m_strInGameEffect =
    [
        "a_conduct_energy_employ", "a_conduct_gauge_choice_1", "a_conduct_gauge_choice_2", "a_conduct_lose", "a_conduct_god",
        "a_conduct_perfect", "a_conduct_slash", "a_conduct_warning", "b_conduct_count", "b_finish_fish_touch", "c_conduct_big_num",
        "c_conduct_excellent_1", "c_conduct_excellent_2", "c_conduct_excellent_3", "c_conduct_excellent_4", "c_conduct_reel_1",
        "c_conduct_finish_mark", "conduct_casting_1", "conduct_casting_1_1", "conduct_casting_2", "conduct_fish_jump01_1",
        "conduct_fish_jump01_3", "conduct_fish_jump04", "conduct_fish_zoom_in", "conduct_fishing_gut_snaps", "conduct_fishing_rod01",
        "conduct_fishing_rod02", "conduct_reel_2", "conduct_snatch", "finish_renutr_record", "finish_fish", "finish_fish_big",
        "finish_fish_landing", "text_consequence_1", "text_consequence_03", "conduct_surface_2",
    ];
    static readonly string[] m_strAquaEffectSound = ["d_Aquarium_handle", "Aquarium_fishing", "b_Aquarium_move"];
    static readonly string[] m_strInGameBG = ["BGSea", "BGXiMaRaft", "BGHuangRiver", "BGSanYaWindSea", "BGFuhuoSea", "BGMayaLake", "BGChristmas"];
    /// <summary>By spot, which of the airs it has.</summary>
    static readonly int[] airOfSpot = [0, 1, 2, 3, 1, 3, 5, 4, 0];
    /// <summary>Bars of the fight theme at which one can come in, and the seconds of a bar. Each fight takes the next.</summary>
    static readonly int[] entrances = [0, 8, 16, 32, 40];
    const float BarSeconds = 4 * 60 / 138f;
    static int fights;

    readonly SoundBank BG_INGAME_Clip = new(m_strInGameBG);
    readonly SoundBank INGAME_Cips = new(m_strInGameEffect), BG_Clip = new(["BackGround_Fish"]);
    readonly SoundBank BG_Aqua_Clip = new(["BG_AquaWater"]), Aqua_clips = new(m_strAquaEffectSound);
    // Each effect has a source of its own, so that it can be restarted and stopped.
    readonly SoundSource[] allspec_Au = [.. m_strInGameEffect.Select(_ => new SoundSource())];
    readonly SoundSource air = new() { Loop = true, Fade = AirFade }, BG_ = new() { Loop = true, Fade = FightFade }, shared = new();
    bool airIsWanted, tuneWaits;

    /// <summary>That of the level loaded last. Before the first level a silent one.</summary>
    public static VoiceCtrl_Etc Instance { get; private set; } = new();

    /// <summary>Called once with the aquarium's water loop, as soon as it can be played.</summary>
    public ActionGeneric<SoundSource>? ActInitAfter_OnceEnv { get; set; }

    protected override void OnCreated() => Instance = this;

    /// <summary>The clips arrive over the next frames; nobody waits for them.</summary>
    public void Init(SCENE_PROC level, Node owner)
    {
        allspec_Au[(int)INGAME_EFFECT_SOUND.ResultMark].Loop = allspec_Au[(int)INGAME_EFFECT_SOUND.Reeling].Loop = true;
        foreach (var source in (SoundSource[])[air, BG_, shared, .. allspec_Au])
            owner.Add(source);
        ApplySwitches();
        if (level == SCENE_PROC.InGame)
            BG_INGAME_Clip.Load(InGameEnv_bundle, () => INGAME_Cips.Load(InGameEffc_bundle, () => BG_Clip.Load(BackGround_Fishbd, OnPlaceLoaded)));
        else if (level == SCENE_PROC.Aquarium)
            BG_Aqua_Clip.Load(AquaEnv_bundle, () => Aqua_clips.Load(AquaEffec_bundle, OnAquariumLoaded));
    }

    // A place may be ready before its sounds are.
    void OnPlaceLoaded()
    {
        if (airIsWanted)
            PlayEnvirSound(Sound_Type.Ingame_Enviro);
    }

    void OnAquariumLoaded()
    {
        air.Clip = BG_Aqua_Clip[0];
        ActInitAfter_OnceEnv?.Invoke(air);
        ActInitAfter_OnceEnv = null;
    }

    /// <summary>Sets all volumes by the player's switches for music and effects.</summary>
    public void ApplySwitches()
    {
        SetMusic(SCENE_PROC.InGame, UserInfo.SetData.m_bBgMusic ? OptionInfo.nVolumeBGM : 0);
        SetEffects(SCENE_PROC.InGame, UserInfo.SetData.m_bEffect ? OptionInfo.nVolumeSFX : 0);
    }

    // These two do not ask the switches.
    public void AdjustVolumeBGM(SCENE_PROC level) => SetMusic(level, OptionInfo.nVolumeBGM);
    public void AdjustVolumeSFX(SCENE_PROC level) => SetEffects(level, OptionInfo.nVolumeSFX);

    void SetMusic(SCENE_PROC level, int percent) => SetVolume(percent, level == SCENE_PROC.InGame ? [air, BG_] : [air]);
    void SetEffects(SCENE_PROC level, int percent) => SetVolume(percent, level == SCENE_PROC.InGame ? [shared, .. allspec_Au] : [shared]);
    static void SetVolume(int percent, SoundSource[] sources) => Array.ForEach(sources, source => source.Volume = percent / 100f);

    public void PlayEnvirSound(Sound_Type which)
    {
        if (which == Sound_Type.Ingame_Enviro)
        {
            // The feast's air is a tune of its own.
            if (TUI_WorldSphere.sm_bChristmasActivities)
                VoiceCtrl_UI.Instance.Stop_BGM();
            air.Clip = BG_INGAME_Clip[TUI_WorldSphere.sm_bChristmasActivities ? ChristmasAir : airOfSpot.ElementAtOrDefault(ScenePlaceData.PlaceIndex)];
            airIsWanted = true;
        }
        if (!air.IsPlaying)
            air.Play();
    }

    public void StopEnvirSound(Sound_Type which)
    {
        airIsWanted &= which != Sound_Type.Ingame_Enviro;
        air.Stop();
    }

    public void PlayFightingSound()
    {
        // The tune that the settings started would play across it.
        tuneWaits = VoiceCtrl_UI.Instance.IsTunePlaying;
        VoiceCtrl_UI.Instance.Stop_BGM();
        if (!UserInfo.SetData.m_bBgMusic)
            return;
        BG_.Entrance = entrances[fights++ % entrances.Length] * BarSeconds;
        if (BG_Clip[0] is { } fight)
            Restart(BG_, fight);
        else
            Journal.Write("缺少对应的组件或没有对应音效", Severity.Warning);
    }

    /// <summary>The tune that the fight interrupted comes back.</summary>
    public void StopFightingSound()
    {
        BG_.Stop();
        if (tuneWaits && UserInfo.SetData.m_bBgMusic)
            VoiceCtrl_UI.Instance.PlayBgMusic(true);
        tuneWaits = false;
    }

    /// <summary>The same effect starts anew; different ones overlap.</summary>
    public void PlayEffectSound(INGAME_EFFECT_SOUND effect)
    {
        if (UserInfo.SetData.m_bEffect && effect != INGAME_EFFECT_SOUND.Invalid)
            Restart(allspec_Au[(int)effect], INGAME_Cips[(int)effect]);
    }

    public void SetEffectPitch(INGAME_EFFECT_SOUND effect, float pitch) => allspec_Au[(int)effect].Pitch = pitch;

    public void StopEffectSound(INGAME_EFFECT_SOUND effect)
    {
        if (effect != INGAME_EFFECT_SOUND.Invalid)
            allspec_Au[(int)effect].Stop();
    }

    /// <summary>On top of itself, and to its end.</summary>
    public void PlayNormalEffect(INGAME_EFFECT_SOUND effect) => shared.PlayOnce(INGAME_Cips[(int)effect]);
    public void PlayAQUAEffectSound(AQUA_EFFECT_SOUND effect) => shared.PlayOnce(Aqua_clips[(int)effect]);

    /// <summary>Turns the air down while a video plays.</summary>
    public void SetVoicePause(bool pause) => air.Volume = pause ? Math.Min(air.Volume, VolumeUnderVideo) : BG_.Volume;

    static void Restart(SoundSource source, SoundClip? clip)
    {
        source.Clip = clip;
        source.Play();
    }
}
