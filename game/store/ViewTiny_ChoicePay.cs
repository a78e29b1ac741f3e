/// <summary>Asks by which wallet the player wants to pay. It knows nothing of orders.</summary>
public class ViewTiny_ChoicePay : StorePopup
{
    public const int Cancelled = 0, Alipay = 1, WeixinPay = 2;

    public OnclickEnhance m_btnAlipay, m_btnWeixinPay, m_btnClose;
    public ActionGeneric<int>? ActJudge;

    /// <summary>
    /// The new judge replaces the old one even when the dialog is already open, since Appear then
    /// returns early but the assignment has run.
    /// </summary>
    public void ShowIt(ActionGeneric<int>? judge)
    {
        ActJudge = judge;
        Appear(BaseDepth);
    }

    public void _Confirm(int choice)
    {
        // Leave is false once the dialog is closing, so a second tap cannot report another choice.
        if (Leave())
            ActJudge?.Invoke(choice);
    }

    public void _Cancel() => _Confirm(Cancelled);

    /// <summary>
    /// Closes without calling the judge, unlike _Cancel, which reports 0.
    /// </summary>
    public void CloseIt() => Leave();

    public override void OnTinyEscape() => _Cancel();

    protected override void OnCreated()
    {
        base.OnCreated();
        m_btnAlipay.onClick = _ => _Confirm(Alipay);
        m_btnWeixinPay.onClick = _ => _Confirm(WeixinPay);
        m_btnClose.onClick = _ => _Cancel();
    }
}
