/// <summary>The sounds of buttons and screens, and the menu music. Every call is harmless while a clip is missing.</summary>
public sealed class VoiceCtrl_UI : VeMu_SingletonVT<VoiceCtrl_UI>
{
    const string Music = "BackGround_Main";

    /// <summary>The clips in the order of <see cref="UI_SOUND"/>.</summary>
    static readonly string[] _arrStrUISound =
    [
        "GoUI", "ShopEquipChance", "DuiDui", "CloseUI_0", "GoFishingScene", "BookClick", "GoBuyEnergy", "BookGetItem", "shop_inbuy",
        "shop_insell", "GoAchieve", "GoBook", "GoAqua", "GoShop", "SellItem", "LevelUp", "LoseJewelGold", "GetJewelGold", "CloseUI_1",
        "CloseUI_2", "Record", "Firework", "GoChest", "ChestUp", "ChestOpen", "random_attribute", "HeadIcon", "CreateItem",
        "AquariumAllTime", "PublicOut", "PublicIn", "AchieveComplete", "BookPageUp", "GoBuyGold", "GoBuyJewel", "Pause", "DropItemGet",
        "GetAchieve",
    ];

    readonly SoundBank _arrUIAudioClip = new(_arrStrUISound), music = new([Music]);
    SoundSource _AudioBGM, _AudioUISound;

    protected override void OnCreated()
    {
        _AudioBGM = Node.Add(new SoundSource { Loop = true, Priority = 0, Fade = 0.4f });
        _AudioUISound = Node.Add<SoundSource>();
    }

    /// <summary>Answers once, also when sounds are missing: the game is playable without them.</summary>
    public void LoadSound(ActionDefault actOnLoaded) => music.Load(Music, () =>
    {
        _AudioBGM.Clip = music[0];
        _arrUIAudioClip.Load("UISound", actOnLoaded);
    });

    public void PlayUISound(UI_SOUND sound)
    {
        if (UserInfo.SetData.m_bEffect)
            _AudioUISound.PlayOnce(_arrUIAudioClip[(int)sound]);
    }

    public void PlayEffect(bool on) => _AudioUISound.Volume = on ? 1 : 0;

    /// <summary>Music that is playing stops, whatever is asked.</summary>
    public void PlayBgMusic(bool on)
    {
        if (on && !_AudioBGM.IsPlaying)
            _AudioBGM.Play();
        else
            _AudioBGM.Stop();
    }

    public void Stop_BGM() => _AudioBGM.Stop();
    public bool IsTunePlaying => _AudioBGM.IsPlaying;
}
