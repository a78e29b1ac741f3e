// SOON
public class ViewTiny_Upgrade : IView_Tiny
{
    /// <summary>
    /// Looked up through SingleView at each access; nothing is kept here.
    /// </summary>
    public static ViewTiny_Upgrade Instance => SingleView<ViewTiny_Upgrade>.Instance;
    public ActionDefault? ActRefresh;
    public void RefreshData(bool bRod, StoreBaseItem data) { }
    public void Show() { }
}
