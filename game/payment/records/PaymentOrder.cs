/// <summary>An order as the first generation of channels hands it over.</summary>
public class PaymentOrder
{
    public string? orderId, productId;
    public int state;
}
