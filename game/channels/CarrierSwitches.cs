/// <summary>In builds for all carriers, China Mobile tells how each of them wants offers shown and paid.</summary>
public static class CarrierSwitches
{
    public static void _GetPayType()
    {
        if (BetaMode.SDKMode is eSDKMode.A_Only4 or eSDKMode.A_MergeOnly4)
            SingleAndroidPluginSdk.Instance.AndriodPluginSdk.AndroidPaymentCmBillingPlugin?._Type((_, message) => Take(message));
    }

    /// <param name="message">"key:value" with commas between. A switch that cannot be read stays as it is.</param>
    static void Take(string message)
    {
        var told = new Dictionary<string, bool>();
        foreach (string pair in message.Split(','))
            if (pair.Split(':') is [var key, var value] && int.TryParse(value, out int number))
                told[key] = number != 0;

        var player = UserInfo.Instance;
        Set("chaozhi", ref player.m_bBtnCheapGiftCM, ref player.m_bBtnCheapGiftUnion, ref player.m_bBtnCheapGiftTelecom);
        Set("failure", ref player.m_bBtnFailedGiftCM, ref player.m_bBtnFailedGiftUnion, ref player.m_bBtnFailedGiftTelecom);
        Set("lingqu", ref player.m_bBtnToRewardCM, ref player.m_bBtnToRewardUnion, ref player.m_bBtnToRewardTelecom);
        Set("sdk", ref player.m_bSwitchSmsAndOnlineCM, ref player.m_bSwitchSmsAndOnlineUnion, ref player.m_bSwitchSmsAndOnlineTelecom);
        Set("tuhao", ref player.m_bShowFailedOrCheapCM, ref player.m_bShowFailedOrCheapUnion, ref player.m_bShowFailedOrCheapTelecom);
        Set("zuanbuzu", ref player.m_bSwitchPriceCM, ref player.m_bSwitchPriceUnion, ref player.m_bSwitchPriceTelecom);

        void Set(string kind, ref bool cm, ref bool union, ref bool telcom)
        {
            cm = told.GetValueOrDefault(kind + "_jidi", cm);
            union = told.GetValueOrDefault(kind + "_union", union);
            telcom = told.GetValueOrDefault(kind + "_telcom", telcom);
        }
    }
}
