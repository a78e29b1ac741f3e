/// <summary>Buys a product of the iOS store by its store id, and takes the store's answers.</summary>
public sealed class IOSSDK : Component
{
    /// <summary>Buys one of the game's products, if the store has it. Its receipt finds the price where the request has noted it.</summary>
    public static void Buy(TPayMsg tPayMsg)
    {
        if (GameData._dicBillingPointData_Ios.GetValueOrDefault(tPayMsg.m_strProductId)?._productId_ios is { Length: > 0 } storeId)
            iOSPay(storeId);
    }

    public static void iOSPay(string jsonInfo)
    {
        Journal.Write("IosSDK--- iOSPay --- jsonInfo = " + jsonInfo);
        SingleIOSPlugin.Call("iOSPay", jsonInfo);
    }

    protected override void OnFirstFrame() => StartRoutine(AskAgainOnceInGame());

    public void paySuccess(string msg)
    {
        ViewMask.LockCircle(false);
        var paid = OutsideJson.Read(msg);
        if (paid.Text("returnData") is { } receipt && paid.Text("productId") is { } storeId)
            HttpPaymentCtrl.Instance.OnceLoaded(() => HttpPayVerify_Ios.OrderValidation_Ios(receipt, storeId));
        else
            Journal.Write("The store's answer holds no receipt.", Severity.Warning);
    }

    public void payFailed(string msg)
    {
        ViewMask.LockCircle(false);
        Journal.Write("IOSSDK--- -- 支付失败");
    }

    public void SetMaskState(string msg)
    {
        if (msg is "true" or "false")
            ViewMask.LockCircle(msg == "true");
    }

    static Steps AskAgainOnceInGame()
    {
        yield return Until(() => FishAdHelper.isInGame);
        HttpPayVerify_Ios.AskAgain();
    }
}
