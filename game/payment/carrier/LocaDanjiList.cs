/// <summary>One purchase by SMS, delivered and waiting to be reported.</summary>
public class LocaDanjiList
{
    /// <summary>It still needs an order id.</summary>
    public bool bHaveOrder;
    public string orderId = "";
    /// <summary>In whole yuan, rounded up.</summary>
    public int price;
    public string productId = "";
    /// <summary>The carrier.</summary>
    public int smsId;
    public int state;
    public TPayMsg? tPayMsg;
}
