/// <summary>Two buttons for ads that only the iOS build has. They stay hidden until somebody shows them.</summary>
public sealed class IosMenu : SingletonComponent<IosMenu>
{
    public OnclickEnhance m_btnIosAd, m_btnAdEnergy;

    public static bool ViewOnLock => ViewMask.IsLock;

    public void SetAdBtnActive(bool shown) => m_btnIosAd.Node.Active = shown;
    public void SetAdBtnActive_Energy(bool shown) => m_btnAdEnergy.Node.Active = shown;

    protected override void OnCreated()
    {
        base.OnCreated();
        m_btnIosAd.onClick = m_btnAdEnergy.onClick = _ => Press();
        SetAdBtnActive(false);
        SetAdBtnActive_Energy(false);
    }

    // The ad that follows is to release the lock.
    static void Press()
    {
        if (ViewOnLock)
            return;
        ViewMask.Lock(true);
        VoiceCtrl_UI.Instance.PlayUISound(UI_SOUND.PublicIn);
    }
}
