// What a store has taken money for comes, once the partners are themselves again.
public sealed partial class Overseer
{
    /// <summary>By then a start has asked all that it asks, and heard what waited for it.</summary>
    const float MakeUpSeconds = 15;

    public static int Deliveries => Ledger.Orders.listEnd.Count + Ledger.CarrierOrders.m_ListDanji.Count;

    public void AuditTheTill(Partners partners)
    {
        partners.Behave();
        if (Undelivered(partners) is [])
            return;
        game.Restart();
        game.Wait(MakeUpSeconds);
        Assert.True(Undelivered(partners) is [], "Paid for and never delivered: " + string.Join(", ", Undelivered(partners)));
    }

    static string[] Undelivered(Partners partners) =>
    [
        .. partners.Party<Partner.OrderBook>().Orders.Where(order => order.Value.IsPaid && !Ledger.IsDelivered(order.Key)).Select(order => order.Key),
        .. partners.Party<Partner.IosStore>().Purchases.Where(purchase => purchase.IsOpen).Select(purchase => purchase.ProductId),
    ];
}
