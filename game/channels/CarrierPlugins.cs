using static AndroidPluginSdk;

// The carriers that bill by SMS, one a row.

public sealed class AndroidPaymentCmBillingPlugin() : AndroidPayment("CMBilling", "pay", "exit", "sdk_Type", "Type")
{
    /// <summary>Asks for the switches of all carriers, which come as "key:value" with commas between.</summary>
    public void _Type(Answer done) => Send("Type", done);
}
