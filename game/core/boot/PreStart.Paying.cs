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

    public static void SetPayTypeMMorCM(string type) => Player.b_MobileTypeMMorCM = type == "1";

    /// <summary>Only UC gives something for a video once a day.</summary>
    static void _LoadAdCount()
    {
        if (!SDK.Instace.IsUc)
            return;
        User.LoadVideoAdCount();
        User.LoadDateFreeFishing();
        User.LoadDateFreeCopperChest();
    }

    static void TellStoreOfStart()
    {
        if (BetaMode.IsBeta || DebugSwitch.bGameEntryTest || BuildManager.IsEditor())
            return;
        SDK.Android.PaymentVivo?.GameStart();
        if (SDK.Instace.EPayTypeOnline == PayType_Online.mz)
            GoUtil.Evt("MZSplashAd", "1");
    }

    void AddTill()
    {
        m_goEvt.Add<FaHuoXiTong>();
        m_goEvt.Add<HttpPaymentCtrl>().AwaitEarlierSms();
        if (!IsIos)
            return;
        Node.Add<IOSSDK>();
        if (Lang.eMode == LangMode.MultiLang)
            m_goEvt.Add<AppleLanguage>();
        m_goEvt.Add<AppleTrade>();
        m_goEvt.Add<AppleEvaluate>();
        m_goEvt.Add<ApplePayTrack>();
        m_goEvt.Add<IosUIPlugin>();
    }

    /// <summary>When tables and player are there.</summary>
    static void OpenTill()
    {
        Winnings.GiveLeft();
        if (IsIos)
            AppleTrade.Instance.LoadAppleProduct();
        else
            FaHuoXiTong.Instance.LoadPayData();
        if (SDK.Instace.EPayTypeSanWang == PayType_SanWang.union)
            User.LoadUnionGift();
    }
}
