/// <summary>The keys of a query to a store's own service.</summary>
public static class SDKParamKey
{
    public const string CALLBACK_INFO = "callbackInfo", AMOUNT = "amount", SIGN_TYPE = "signType", CP_ORDER_ID = "cpOrderId", ACCOUNT_ID = "accountId";
}
