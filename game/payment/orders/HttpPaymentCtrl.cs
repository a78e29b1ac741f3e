/// <summary>Where orders for real money go. The desktop game has no store, so an order ends at once and nothing is charged.</summary>
public class HttpPaymentCtrl : SingletonClass<HttpPaymentCtrl>
{
    /// <summary>Takes the orders. Only tests and pictures set one.</summary>
    public ActionGeneric<TPayMsg>? Store;

    /// <summary>Without one, nothing that costs money is offered.</summary>
    public static bool HasStore => Instance.Store != null;

    /// <param name="showPlace">Where the offer was seen, for the statistics.</param>
    public void Pay(TPayMsg msg, string showPlace)
    {
        if (Store is { } store)
            store(msg);
        else
            ViewTiny_Common.InstantiateSimple("_PayError_Request");
    }
}
