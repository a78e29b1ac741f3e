// SOON
public class ViewTiny_ShopBuyRodOption : IView_Tiny
{
    public enum ViewType { Shop }
    public string m_item_id = "", m_rodoption = "";
    public StoreBaseItem m_storeBaseItem = null!;
    public ViewType m_ViewType;
    public ActionGeneric<bool>? m_delegateEvent;
    public void Show() { }
}
