/// <summary>A pop-up that is built for one showing, and that its close button and the Back key fade away.</summary>
public abstract class OncePopup : IView_Tiny
{
    public OnclickEnhance m_btnClose;

    protected override void OnCreated()
    {
        base.OnCreated();
        bDestroyOnClose = true;
        m_btnClose.onClick = _ => Close();
    }

    public void Close() => FadeAway();

    public override void OnTinyEscape() => Close();
}
