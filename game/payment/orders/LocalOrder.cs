/// <summary>What od.wtf holds.</summary>
public class LocalOrder
{
    /// <summary>Every order ever delivered. It only grows: it is what stops a second delivery.</summary>
    public List<OrderInfo> listEnd = [];
    /// <summary>Ids that the payment server has issued in advance, for carrier orders.</summary>
    public List<string> listUnUse = [];
    public int payId;
}
