// The shops behind the counters of the top bar.
public sealed partial class Session
{
    /// <summary>Taps a counter and waits for the pop-up that it leads to.</summary>
    public TShop OpenShop<TCounter, TShop>() where TCounter : RoleValue where TShop : IView_Tiny
    {
        Tap(ViewInner_CommonTop.Instance.Node.AllBelow<TCounter>()[0].m_btnToEvt);
        return Popup<TShop>();
    }

    /// <summary>Waits until a pop-up of that kind stands in front.</summary>
    public T Popup<T>() where T : IView_Tiny
    {
        Until(() => OpenPopups.Top is T top && top.mPanel.Alpha == 1 && !ViewMask.IsLock, LongestLock, $"{typeof(T).Name} in front");
        return (T)OpenPopups.Top;
    }
}
