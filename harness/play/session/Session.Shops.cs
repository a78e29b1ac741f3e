// The shops behind the counters of the top bar.
public sealed partial class Session
{
    /// <summary>Taps a counter and waits for the pop-up that it leads to.</summary>
    public TShop OpenShop<TCounter, TShop>() where TCounter : RoleValue where TShop : IView_Tiny
    {
        Tap(ViewInner_CommonTop.Instance.Node.AllBelow<TCounter>()[0].m_btnToEvt);
        return Popup<TShop>();
    }
}
