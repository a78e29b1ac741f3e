/// <summary>A pop-up about the fish that was being looked at. Closing it leads back to that fish.</summary>
public abstract class FishQuestion : StorePopup
{
    public OnclickEnhance btnClose;

    /// <summary>The fish's slot in the tank on screen.</summary>
    public int m_nID { get; private set; }

    public virtual void Init(int nID) => m_nID = nID;

    public void Show() => Appear(BaseDepth);

    public void CloseButtonClick()
    {
        if (Leave())
            ViewInner_InAqua.Instance.ReturnToFish(m_nID);
    }

    public override void OnTinyEscape() => CloseButtonClick();

    protected override void OnCreated()
    {
        base.OnCreated();
        btnClose.onClick = _ => CloseButtonClick();
    }
}
