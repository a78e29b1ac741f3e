// What the boot does for the till.
public sealed partial class PreStart
{
    static bool IsIos => BetaMode.SDKMode == eSDKMode.C_IOS;
    static AndroidPaymentCmBillingPlugin? ChinaMobile => SDK.Android.AndroidPaymentCmBillingPlugin;

    /// <summary>China Mobile has two ways to bill, and knows which applies to this card.</summary>
    public static void GetPayTypeWithMMorCM()
    {
        if (SDK.Instace.EPayTypeSanWang is PayType_SanWang.mm or PayType_SanWang.cm)
            ChinaMobile?._GetPayType((_, type) => SetPayTypeMMorCM(type));
    }

    public static void SetPayTypeMMorCM(string type) => UserInfo.UserData.b_MobileTypeMMorCM = type == "1";

    void AddTill()
    {
        m_goEvt.Add<FaHuoXiTong>();
        m_goEvt.Add<HttpPaymentCtrl>().AwaitEarlierSms();
        if (!IsIos)
            return;
        Node.Add<IOSSDK>();
        m_goEvt.Add<AppleLanguage>();
        m_goEvt.Add<AppleTrade>();
        m_goEvt.Add<AppleEvaluate>();
        m_goEvt.Add<ApplePayTrack>();
        m_goEvt.Add<IosUIPlugin>();
    }

    /// <summary>When tables and player are there.</summary>
    static void OpenTill()
    {
        if (IsIos)
            AppleTrade.Instance.LoadAppleProduct();
        else
            FaHuoXiTong.Instance.LoadPayData();
        if (SDK.Instace.EPayTypeSanWang == PayType_SanWang.union)
            UserInfo.Instance.LoadUnionGift();
    }
}
