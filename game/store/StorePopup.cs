/// <summary>A shop or one of its dialogs. Shortages open them from anywhere, so each lies above whatever is open when it comes.</summary>
public abstract class StorePopup : IView_Tiny
{
    /// <summary>From the call that opens it to the one that closes it.</summary>
    public bool isShow;

    protected void Appear(int leastDepth, UI_SOUND sound = UI_SOUND.PublicIn, ActionDefault? whenIn = null)
    {
        if (isShow)
            return;
        isShow = true;
        // It may be asked for again while it fades.
        OpenPopups.Remove(this);
        mPanel.Depth = DepthOnTop(leastDepth);
        VoiceCtrl_UI.Instance.PlayUISound(sound);
        ViewEffectCtrl.Show_TinyA1(this, whenIn);
    }

    /// <returns>False when it was closing already.</returns>
    protected bool Leave(ActionDefault? whenGone = null)
    {
        if (!isShow)
            return false;
        isShow = false;
        VoiceCtrl_UI.Instance.PlayUISound(UI_SOUND.PublicOut);
        ViewEffectCtrl.Close_TinyA1(this, whenGone);
        return true;
    }
}
