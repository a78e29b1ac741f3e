/// <summary>The title picture, from the first frame until the first fishing place has loaded. Its bar creeps on by itself and never goes back.</summary>
public sealed class View_GameStartLoading : Component
{
    const float CreepPerSecond = 0.05f, FadeSeconds = 0.25f;

    public Panel m_box;
    public LoadingBar m_bar;
    public Label m_lblDesc, m_lblProgress, m_lblVersion;
    public Picture m_texLogo;
    public Node m_goFailure;
    public Label m_lblFailure;
    public OnclickEnhance m_btnQuit;

    int shownPercent = -1;

    /// <summary>Null once the screen is gone.</summary>
    public static View_GameStartLoading Instance { get; private set; }

    protected override void OnCreated()
    {
        Instance = this;
        // The first picture cannot wait for the switch to the language's own.
        if (Lang.eMode == LangMode.MultiLang)
            m_texLogo.Texture = Lang.ResTex("title/logo");
        m_lblDesc.Text = LocalizationFish.GetLoadingWord(false);
        m_lblVersion.Text = $"{LocalizationFish.GetVersionWord()}: {BuildManager.GetVersion()}({BuildManager.GetVersionCode()})";
    }

    protected override void OnFrame()
    {
        if (!m_goFailure.Active)
            SetPercent(m_bar.Fill + Clock.Delta * CreepPerSecond);
        else if (Keys.Pressed(Key.Escape))
            Device.Quit();
    }

    /// <summary>Until then the picture stands alone.</summary>
    public void ShowProgress() => m_box.FadeTo(1, FadeSeconds);

    public void UpdateProgress_GameLoad(float fPercent)
    {
        SetPercent(fPercent);
        m_lblDesc.Text = LocalizationFish.GetLoadingWord(fPercent >= 1);
    }

    public void Begin_ResourcesLoad(bool bFromLocal) => VemuUtil.SetText(m_lblDesc, bFromLocal ? "_UnzipingRes" : "_DownloadingRes");
    public void UpdateProgress_ResourcesLoad(float fPercent) => SetPercent(fPercent);
    public static void FitSize(Widget texBglogo) => FitMode.FitTextureSize(texBglogo);

    public void SetPercent(float fPercent)
    {
        if (fPercent <= m_bar.Fill)
            return;
        m_bar.Fill = fPercent;
        int percent = (int)(m_bar.Fill * 100);
        if (percent != shownPercent)
            m_lblProgress.Text = $"{shownPercent = percent}%";
    }

    /// <summary>The words stand here because the table of texts may be what is missing.</summary>
    public void ShowFailure()
    {
        m_box.Node.Active = false;
        m_goFailure.Active = true;
        m_lblFailure.Text = Lang.Say(
            "有些游戏文件读不出来。\n重新解压一遍就好，你的鱼都还在。",
            "Some of the game's files can't be read.\nUnpack the game again. Your catches are safe.",
            "Ada berkas gim yang tak terbaca.\nEkstrak ulang ya. Tangkapanmu aman.");
        m_btnQuit.Text.Text = Lang.Say("离开", "Leave", "Keluar");
        m_btnQuit.Node.Get<HitBox>().Clicked += Device.Quit;
    }
}
