// The carrier's switches. They come with the start, three of a kind, and the install's own carrier picks one.
public partial class UserInfo
{
    public bool m_bBtnCheapGiftCM, m_bBtnCheapGiftUnion, m_bBtnCheapGiftTelecom;
    public bool m_bBtnFailedGiftCM, m_bBtnFailedGiftUnion, m_bBtnFailedGiftTelecom;
    public bool m_bBtnToRewardCM, m_bBtnToRewardUnion, m_bBtnToRewardTelecom;
    public bool m_bSwitchSmsAndOnlineCM, m_bSwitchSmsAndOnlineUnion, m_bSwitchSmsAndOnlineTelecom;
    public bool m_bShowFailedOrCheapCM, m_bShowFailedOrCheapUnion, m_bShowFailedOrCheapTelecom;
    public bool m_bSwitchPriceCM, m_bSwitchPriceUnion, m_bSwitchPriceTelecom;

    public static PayType_SanWang Carrier => SingleAndroidPluginSdk.Instance.EPayTypeSanWang;

    /// <summary>The button of an offer says "claim", not "buy".</summary>
    public bool ChangeButtonState() => OfCarrier(m_bBtnToRewardCM, m_bBtnToRewardUnion, m_bBtnToRewardTelecom);

    public bool ShowFailedOrCheap() => OfCarrier(m_bShowFailedOrCheapCM, m_bShowFailedOrCheapUnion, m_bShowFailedOrCheapTelecom);

    public bool SwitchPrice() => OfCarrier(m_bSwitchPriceCM, m_bSwitchPriceUnion, m_bSwitchPriceTelecom);

    /// <summary>True: offers are paid online. False: by the carrier.</summary>
    public bool SwitchSmsAndOnline() =>
        Carrier != PayType_SanWang.mm && !OfCarrier(m_bSwitchSmsAndOnlineCM, m_bSwitchSmsAndOnlineUnion, m_bSwitchSmsAndOnlineTelecom);

    static bool OfCarrier(bool cm, bool union, bool telcom) => Carrier switch
    {
        PayType_SanWang.cm => cm,
        PayType_SanWang.union => union,
        PayType_SanWang.telcom => telcom,
        _ => false,
    };
}
