/// <summary>A box of rules: those of the coupons, unless the opener writes others.</summary>
public class ViewTiny_CouponOptionDesc : StorePopup
{
    public Label m_lblMainDesc;
    public Node m_title;
    /// <summary>What the winter feast is about: a cap for a fish, a present for you.</summary>
    public Node m_goFeast;
    public PaperFit m_paper;
    public OnclickEnhance m_btnSure;
    /// <summary>When it starts to close.</summary>
    public ActionDefault? m_actHide;

    protected override void OnCreated()
    {
        base.OnCreated();
        bDestroyOnClose = true;
        m_btnSure.onClick = _ => OnTinyEscape();
    }

    public void Open()
    {
        m_paper.Arrange();
        Appear(BaseDepth);
    }

    public override void OnTinyEscape()
    {
        if (Leave())
            m_actHide?.Invoke();
    }
}
