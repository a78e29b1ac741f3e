// One payment at a time: first past the guards of minors, then to the store.
public sealed partial class NuSdkManager
{
    /// <summary>Seconds in which a player of known age cannot start another payment, unless the store has answered.</summary>
    const float PauseAfterOrder = 10;
    /// <summary>Seconds that a guard has, who may first ask the player who he is.</summary>
    const float GuardPatience = 120;

    /// <summary>Gets the id of an order that the store confirms late.</summary>
    public Action<string>? onPayAdditional;

    Routine? paying;
    /// <summary>What the guard that was asked has answered; null while it has not.</summary>
    bool? mayPay;

    /// <summary>An order that does not get past the guards, or that comes while another is under way, has failed.</summary>
    public void Pay(PayInfo info)
    {
        if (isDebug && channel is Default_Android nobody)
        {
            nobody.Await(info);
            An_PaySuccess(info.productId);
        }
        else if (paying is { Done: false })
            Refuse(info);
        else
            paying = StartRoutine(PayCR(info));
    }

    public void An_GetCanPay(string text) => mayPay = text == "1";

    public void An_PaySuccess(string orderId)
    {
        EndPayment();
        int price = channel.PaySuccess(orderId);
        // It was called failed before, or an earlier run has ordered it.
        if (price == 0)
            An_PayAdditinal(orderId);
        Inform<ZIBAntiAddiction_Android>(guard => guard.OnPaySuccess(price));
        Inform<AntiAddictionKit_Android>(kit => kit.PaySuccess(price));
    }

    public void An_PayFailed(string orderId)
    {
        EndPayment();
        channel.PayFailed(orderId);
    }

    public void An_PayCanceled(string orderId)
    {
        EndPayment();
        channel.PayCanceled(orderId);
    }

    public void An_PayAdditinal(string orderId)
    {
        DebugLog("budan id: " + orderId);
        onPayAdditional?.Invoke(orderId);
    }

    Steps PayCR(PayInfo info)
    {
        bool isWithStore = false;
        try
        {
            foreach (var guard in specialPlugins.OfType<IPayGuard>())
            {
                mayPay = null;
                double due = Clock.RealTime + GuardPatience;
                if (PhoneGuard.Try(guard.GetType().Name, () => guard.AskWhetherToPay(info)))
                    yield return Until(() => mayPay != null || Clock.RealTime >= due);
                if (mayPay != true)
                    yield break;
            }
            isWithStore = true;
            channel.Pay(info);
            if (isGetPlayerAge == AgeState.Known)
                yield return Seconds(PauseAfterOrder);
        }
        finally
        {
            // A login or an age may have ended the wait.
            if (!isWithStore && this.Alive)
                Refuse(info);
        }
    }

    static void Refuse(PayInfo info) => info.callBack?.Invoke(PayInfo.Failed, info.productId);

    // Before the payer hears the result, for he may answer it with his next order.
    void EndPayment() => StopRoutine(paying);
}
