/// <summary>Tells that a mode has opened. Every use makes a new one.</summary>
public abstract class OpeningNotice : IView_Tiny
{
    public Label m_lblContent, m_lblLvDes;
    public OnclickEnhance m_btnGo;
    public ActionDefault? ActHide;

    bool closing;

    protected abstract int OpenLevel { get; }

    protected override void OnCreated()
    {
        base.OnCreated();
        bDestroyOnClose = true;
        m_btnGo.onClick = _ => Close();
        m_lblContent.Text = LocalizationFish.Get("_Challenge_Cheer", UserInfo.ChallengeOpenLevel);
        m_lblLvDes.Text = LocalizationFish.Get("_NewStage_LvDes", UserInfo.ChallengeOpenLevel);
    }

    /// <summary>Shows it, if the player's level has opened the mode.</summary>
    public void Init()
    {
        // With an OpenLevel of 10, level 9 leaves here without PopUp or OnOpened, and level 10
        // goes on.
        if (Player.m_nLevel < OpenLevel)
            return;
        PopUp();
        OnOpened();
    }

    /// <summary>
    /// The button and the Back key both end here. The flag lets only the first call through, so a
    /// second tap during the fade cannot run OnClosing again. Nothing clears it, so an instance can
    /// be closed once.
    /// </summary>
    public void Close()
    {
        if (closing)
            return;
        closing = true;
        FadeAway();
        OnClosing();
    }

    public override void OnTinyEscape() => Close();

    public override void Out()
    {
        base.Out();
        ActHide?.Invoke();
    }

    protected virtual void OnOpened() { }

    protected virtual void OnClosing() { }
}
