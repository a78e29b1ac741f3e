// SOON
public class ViewTiny_Baptize : IView_Tiny
{
    /// <summary>
    /// Null until it is assigned from outside; RefreshData does not store its item here.
    /// </summary>
    public StoreBaseItem m_dataProp = null!;
    public ActionGeneric<bool>? m_delEvent;
    public ActionDefault? m_actBaptize;
    public string m_strPropOption => "";
    public void RefreshData(bool bRod, StoreBaseItem data) { }
    public void Show() { }
}
