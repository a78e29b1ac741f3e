/// <summary>Buys a product of the iOS store by its store id, and takes the store's answers.</summary>
public sealed class IOSSDK : Component
{
    /// <summary>Seconds in which the player may be busy with the store's questions.</summary>
    const float StorePatience = 60;

    static Routine? silence;

    /// <summary>Buys one of the game's products. The receipt will name no price and no goods, so what the buyer has seen is written down first.</summary>
    /// <param name="inTransaction">By the plug-in's gift purchase, which the game finishes itself.</param>
    public static void Buy(TPayMsg tPayMsg, bool inTransaction = false)
    {
        string id = tPayMsg.m_strProductId;
        Ledger.Open.promises[id] = Promise.Of(id, tPayMsg.m_iBuyRMB, tPayMsg.m_nAddCash);
        if (!Ledger.Save())
            HttpPaymentCtrl.Instance.GoPay(null);
        else if (inTransaction)
        {
            SingleIOSPlugin.ApplePay_Gift(tPayMsg);
            AppleTrade.Instance.CheckAgainLater();
        }
        else
        {
            PreStart.EndCoroutine(silence);
            silence = PreStart.GoCoroutine(PreStart.WaitNet(() => FaHuoXiTong.Instance.TellThatItWaits(), StorePatience));
            iOSPay(GameData._dicBillingPointData_Ios[id]._productId_ios);
        }
    }

    public static void iOSPay(string jsonInfo)
    {
        Journal.Write("IosSDK--- iOSPay --- jsonInfo = " + jsonInfo);
        SingleIOSPlugin.Call("iOSPay", jsonInfo);
    }

    protected override void OnFirstFrame() => StartRoutine(AskAgainOnceInGame());

    public void paySuccess(string msg)
    {
        EndWait();
        var paid = OutsideJson.Read(msg);
        if (paid.Text("returnData") is { } receipt && paid.Text("productId") is { } storeId)
            HttpPaymentCtrl.Instance.OnceLoaded(() => HttpPayVerify_Ios.OrderValidation_Ios(receipt, storeId));
        else
            Journal.Write("The store's answer holds no receipt.", Severity.Warning);
    }

    public void payFailed(string msg)
    {
        EndWait();
        Journal.Write("IOSSDK--- -- 支付失败");
    }

    public void SetMaskState(string msg)
    {
        if (msg is "true" or "false")
            ViewMask.LockCircle(msg == "true");
    }

    static void EndWait()
    {
        PreStart.EndCoroutine(silence);
        ViewMask.LockCircle(false);
    }

    static Steps AskAgainOnceInGame()
    {
        yield return Until(() => FishAdHelper.isInGame);
        HttpPayVerify_Ios.AskAgain();
    }
}
