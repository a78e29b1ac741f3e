// Where real money or a question comes before the goods.
public partial class MsgManager
{
    ViewTiny_Common confirmation;

    /// <summary>Buys by SMS.</summary>
    /// <param name="CallBack">Gets 0 for paid.</param>
    public void Buy_Danji(TPayMsg tPayMsg, ActionGeneric<int>? CallBack)
    {
        var till = HttpPaymentCtrl.Instance;
        if (!till.BeginSms(tPayMsg))
            return;
        SinglePay.Instance.Pay(tPayMsg.m_nPayType, state =>
        {
            till.EndSms(state);
            CallBack?.Invoke(state);
        });
    }

    /// <summary>Asks before jewels are spent, one question at a time.</summary>
    public void ConfirmConsumeCash(int nCash, ActionDefault? CancelCallBack, ActionDefault? OkCallBack)
    {
        if (confirmation != null)
            return;
        confirmation = ViewTiny_Common.InstantiateIt();
        confirmation.ContentPrice("_ConfirmPayWithJewel", nCash);
        confirmation.ActJudge1 = (box, yes) =>
        {
            box.Hide();
            confirmation = null!;
            (yes ? OkCallBack : CancelCallBack)?.Invoke();
        };
        confirmation.Show();
    }
}
