/// <summary>
/// What all Android stores share: an order waits here until the phone tells how it has ended.
/// A store names its handler's methods; one that it does not name is never called.
/// </summary>
/// <param name="exit">Shows the store's own question before leaving.</param>
public abstract class Sdk_Channel_Android(string name, string? login = null, string? exit = null, string? age = null,
    (string Method, Func<PayInfo, object[]> Args)? pay = null) : SdkBase_Channel
{
    const string LogTag = "[game] ";

    readonly Dictionary<string, PayInfo> waitingPay = [];
    string jo = "";

    public override string paramName => $"Android/Channels/Android_{name}";
    public override string objLoadPath => $"Joins/Channels/Android_{name}";

    public override void OnInit() => jo = GetHandler();

    public override void Login() => CallIfNamed(login);
    public override bool Exit() => CallIfNamed(exit);
    public override void DoGetVerifiedInfo() => CallIfNamed(age);

    public override void Pay(PayInfo info)
    {
        Await(info);
        if (pay is not var (method, args) || !CallJavaMethod(method, args(info)))
            PayFailed(info.productId);
    }

    public void Await(PayInfo info) => waitingPay[info.productId] = info;

    public override int PaySuccess(string orderId) => End(orderId, PayInfo.Paid);
    public override void PayFailed(string orderId) => End(orderId, PayInfo.Failed);
    public override void PayCanceled(string orderId) => End(orderId, PayInfo.Cancelled);

    /// <summary>False when the handler has failed, or the phone has handed out none; the caller goes on all the same.</summary>
    public bool CallJavaMethod(string func, params object[] args)
    {
        if (jo == "")
            return false;
        DebugLog("CallJaveMethod:" + func);
        try
        {
            Phone.Call(jo, func, args);
            return true;
        }
        catch (Exception error)
        {
            DebugLogError(error.Message);
            return false;
        }
    }

    public void DebugLog(string msg) => WriteLog("DebugLog", msg);
    public void DebugLogWarnning(string msg) => WriteLog("DebugLogWarnning", msg);
    public void DebugLogError(string msg) => WriteLog("DebugLogError", msg);
    public void ShowToast(string msg, int state) => Phone.Call(MainApplication, "ShowMsg", msg, state);
    public string GetIMEI() => Phone.Call<string>(MainApplication, "GetIMEI") ?? "";

    bool CallIfNamed(string? method)
    {
        if (method != null)
            CallJavaMethod(method);
        return method != null;
    }

    // The order leaves the table first: whatever its payer does, it is never answered twice.
    int End(string orderId, int state)
    {
        if (!waitingPay.Remove(orderId, out var info))
            return 0;
        Journal.Guard(() => info.callBack?.Invoke(state, orderId));
        return info._price;
    }

    static void WriteLog(string method, string msg)
    {
        if (NuSdkManager.Instance.isDebug)
            Phone.Call(MainApplication, method, LogTag + msg);
    }
}
