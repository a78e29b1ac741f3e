/// <summary>The player's name and face, the switches, and the language.</summary>
public partial class ViewTiny_Setting : IView_Tiny
{
    public OnclickEnhance m_btnChangeAvatar, m_btnModifyName, m_btnClose;
    public PaperFit m_paper;
    public Sprite m_sprAvatar;
    public Label m_lblName, m_lblID, m_lblVersion;
    public Toggle m_btnMusic, m_btnEffect, m_btnVIB;
    /// <summary>The line under each switch, which says what it does now.</summary>
    public Label m_lblMusic, m_lblEffect, m_lblVIB;
    /// <summary>Each on a node that is named by its language's code.</summary>
    public Toggle[] m_languages = [];

    static SettingData Settings => UserInfo.SetData;

    protected override void OnCreated()
    {
        base.OnCreated();
        bDestroyOnClose = true;
        m_btnClose.onClick = _ => OnTinyEscape();
        m_btnChangeAvatar.onClick = _ => UI_HeadChoice.Instance.show();
        m_btnModifyName.onClick = _ => SingleView<ViewTiny_ModifyInfo>.Instance.Show();
        // The switches take their stored values before their handlers are bound, so that opening
        // the view does not run OnSwitched with its sound and its save.
        m_btnMusic.IsOn = Settings.m_bBgMusic;
        m_btnEffect.IsOn = Settings.m_bEffect;
        m_btnVIB.IsOn = Settings.m_bVIB;
        // Hides the parent, which takes the switch's surroundings away with it where there is no
        // phone.
        m_btnVIB.Node.Parent!.Active = Phone.IsThere;
        m_btnVIB.Changed += SwitchVIB;
        m_btnMusic.Changed += SwitchBgMusic;
        m_btnEffect.Changed += SwitchEffect;
        foreach (var language in m_languages)
        {
            language.IsOn = language.Node.Name == Lang.Code;
            language.Node.Get<HitBox>().Clicked += () => ChooseLanguage(language.Node.Name);
        }
        // The order matters: ShowPublisher looks at whether BindLogout has left its button active.
        BindLogout();
        ShowPublisher();
        // The settings do not belong to this view. Each handler added here needs its counterpart
        // in OnDestroyed, or the settings would go on calling a destroyed view.
        Settings.OnAvatarChange += OnProfileChange;
        Settings.OnNameChange += OnProfileChange;
        Settings.EvtOnPlayerIdChange += ShowId;
    }

    protected override void OnDestroyed()
    {
        Settings.OnAvatarChange -= OnProfileChange;
        Settings.OnNameChange -= OnProfileChange;
        Settings.EvtOnPlayerIdChange -= ShowId;
    }

    public void Show()
    {
        m_lblVersion.Text = $"{BuildManager.GetVersion()}({BuildManager.GetVersionCode()})";
        ShowId(Settings.IPlayerID);
        Refresh();
        // May add the row for gift codes, so it comes before the arranging. PutCDKOnSetting
        // arranges only when it adds that row, hence the call here for the other cases.
        PutCDKOnSetting();
        m_paper.Arrange();
        PopUp();
    }

    public override void Out()
    {
        VoiceCtrl_UI.Instance.PlayUISound(UI_SOUND.PublicOut);
        base.Out();
    }

    /// <summary>
    /// The setting keeps the player's wish even when the tune does not follow it: switched on
    /// during the feast, true is stored while PlayBgMusic gets false.
    /// </summary>
    void SwitchBgMusic(bool bOn)
    {
        Settings.m_bBgMusic = bOn;
        // The feast has a tune of its own.
        VoiceCtrl_UI.Instance.PlayBgMusic(bOn && !TUI_WorldSphere.sm_bChristmasActivities);
        OnSwitched(bOn);
    }

    void SwitchEffect(bool bOn)
    {
        Settings.m_bEffect = bOn;
        VoiceCtrl_UI.Instance.PlayEffect(bOn);
        OnSwitched(bOn);
    }

    void SwitchVIB(bool bOn)
    {
        Settings.m_bVIB = bOn;
        OnSwitched(bOn);
    }

    /// <summary>
    /// The common end of the three switches. Callers store their setting first, because the save
    /// and the lines under the switches take the stored values.
    /// </summary>
    void OnSwitched(bool on)
    {
        VoiceCtrl_Etc.Instance.ApplySwitches();
        VoiceCtrl_UI.Instance.PlayUISound(on ? UI_SOUND.DuiDui : UI_SOUND.PublicOut);
        UserInfo.SaveNow("Setting");
        Refresh();
    }

    void ChooseLanguage(string code)
    {
        // A tap on the language in use would otherwise send the player on a needless journey.
        if (code == Lang.Code)
            return;
        // Closes first, since LanguageChange waits until no popup is open before it travels.
        Out();
        LanguageChange.To(code);
    }

    /// <summary>
    /// Serves both the avatar and the name event. The value passed is ignored, as Refresh reads the
    /// settings itself.
    /// </summary>
    void OnProfileChange(string _) => Refresh();

    /// <summary>Only a server hands out numbers.</summary>
    void ShowId(int id) => m_lblID.Text = id > 0 ? $"{LocalizationFish.Get("_AccountID")} {id}" : LocalizationFish.Get("_LvShow", Player.m_nLevel);

    /// <summary>
    /// Draws everything from the stored settings and changes none of them, so it may be called at
    /// any time.
    /// </summary>
    void Refresh()
    {
        m_sprAvatar.SpriteName = Settings.m_strAvatar;
        m_lblName.Text = Settings.m_strName;
        m_lblMusic.Text = LocalizationFish.Get(Settings.m_bBgMusic ? "_Set_Music_On" : "_Set_Music_Off");
        m_lblEffect.Text = LocalizationFish.Get(Settings.m_bEffect ? "_Set_Effect_On" : "_Set_Effect_Off");
        m_lblVIB.Text = LocalizationFish.Get(Settings.m_bVIB ? "_Set_Vib_On" : "_Set_Vib_Off");
    }
}
