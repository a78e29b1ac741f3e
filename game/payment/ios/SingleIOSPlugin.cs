/// <summary>The calls into the native side of the iOS build. In every other build they do nothing.</summary>
public static class SingleIOSPlugin
{
    /// <summary>The answer comes to AppleTrade.IosPayCallBack.</summary>
    public static void ApplePay_Gift(TPayMsg request) => Order("ApplePay_Gift", request);
    public static void ApplePay_Jewel(int index) => Call("ApplePay_Jewel", index);
    /// <summary>Every transaction that is not finished is reported again.</summary>
    public static void ApplePay_Query(TPayMsg request) => Order("ApplePay_Query", request);
    public static void FinishIosTranscation(int key) => Call("FinishIosTranscation", key);
    /// <summary>Shows the system's question for a rating.</summary>
    public static void Evaluate() => Call("Evaluate");

    // These name the method, and some the node, to which the answers shall come.
    public static void InitIosEvaluta(string node, string method) => Call("InitIosEvaluta", node, method);
    public static void GetIosNativeLanguage(string method) => Call("GetIosNativeLanguage", method);
    public static void GetIosNativePayTrack(string method) => Call("GetIosNativePayTrack", method);
    public static void InitIosCallBack(string node, string method) => Call("InitIosCallBack", node, method);
    public static void CheckIosNetState(string node, string method) => Call("CheckIosNetState", node, method);
    public static void InitIosSave(string node, string method) => Call("InitIosSave", node, method);
    public static void InitIosSaveCallBack() => Call("InitIosSaveCallBack");
    public static void Vibrate() => Call("Vibrate");

    public static void Call(string method, params object[] args)
    {
        if (BetaMode.SDKMode == eSDKMode.C_IOS)
            PhoneGuard.Try(method, () => Phone.Call(Phone.Ios, method, args));
    }

    static void Order(string method, TPayMsg request) => Call(method, request.m_strProductId, request.m_nPayType, request.m_iBuyRMB, request.m_strProductDesc);
}
