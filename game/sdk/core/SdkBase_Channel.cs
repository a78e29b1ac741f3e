/// <summary>A store. As it stands it sells nothing and knows nobody.</summary>
public abstract class SdkBase_Channel : SdkBase
{
    public virtual void Pay(PayInfo info) => info.callBack?.Invoke(PayInfo.Failed, info.productId);
    /// <summary>Answers the order's price in fen; 0 when it was not waiting.</summary>
    public virtual int PaySuccess(string orderId) => 0;
    public virtual void PayFailed(string orderId) { }
    public virtual void PayCanceled(string orderId) { }

    public virtual void Login() { }
    public virtual void LoginResult(bool isSuccess, string msg) { }
    /// <summary>True when the store itself asks whether the player wants to leave.</summary>
    public virtual bool Exit() => false;
    /// <summary>Asks for the player's verified age.</summary>
    public virtual void DoGetVerifiedInfo() { }
}
