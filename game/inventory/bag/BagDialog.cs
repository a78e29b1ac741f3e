/// <summary>A small question of the bag: made for one use, shown once, closed once.</summary>
public abstract class BagDialog : IView_Tiny
{
    public OnclickEnhance m_btnClose;

    bool closing;

    protected override void OnCreated()
    {
        base.OnCreated();
        bDestroyOnClose = true;
    }

    public virtual void Show()
    {
        ViewEffectCtrl.Show_TinyA1(this);
        VoiceCtrl_UI.Instance.PlayUISound(UI_SOUND.PublicIn);
    }

    public void CloseAct()
    {
        if (closing)
            return;
        closing = true;
        VoiceCtrl_UI.Instance.PlayUISound(UI_SOUND.PublicOut);
        OnClosing();
        ViewEffectCtrl.Close_TinyA1(this);
    }

    public override void OnTinyEscape() => CloseAct();

    protected virtual void OnClosing() { }
}
