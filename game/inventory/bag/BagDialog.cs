/// <summary>A small dialog, made for one use.</summary>
public abstract class BagDialog : StorePopup
{
    public OnclickEnhance m_btnClose;

    protected override void OnCreated()
    {
        base.OnCreated();
        bDestroyOnClose = true;
    }

    public virtual void Show() => Appear(mPanel.Depth);

    public void CloseAct()
    {
        // OnClosing runs only when Leave returns true, so a subclass can do its closing work
        // there. Escape takes the same path.
        if (Leave())
            OnClosing();
    }

    public override void OnTinyEscape() => CloseAct();

    protected virtual void OnClosing() { }
}
