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
        // Only pairs with exactly one colon and a whole number count, and a repeated key keeps its
        // last value. From "sdk_jidi:1,sdk_union:x" only sdk_jidi is taken, as true.
        var told = new Dictionary<string, bool>();
        foreach (string pair in message.Split(','))
            if (pair.Split(':') is [var key, var value] && int.TryParse(value, out int number))
                told[key] = number != 0;

        // The fields go by reference, so that Set can both read the present value and overwrite
        // it.
        Set("chaozhi", ref User.m_bBtnCheapGiftCM, ref User.m_bBtnCheapGiftUnion, ref User.m_bBtnCheapGiftTelecom);
        Set("failure", ref User.m_bBtnFailedGiftCM, ref User.m_bBtnFailedGiftUnion, ref User.m_bBtnFailedGiftTelecom);
        Set("lingqu", ref User.m_bBtnToRewardCM, ref User.m_bBtnToRewardUnion, ref User.m_bBtnToRewardTelecom);
        Set("sdk", ref User.m_bSwitchSmsAndOnlineCM, ref User.m_bSwitchSmsAndOnlineUnion, ref User.m_bSwitchSmsAndOnlineTelecom);
        Set("tuhao", ref User.m_bShowFailedOrCheapCM, ref User.m_bShowFailedOrCheapUnion, ref User.m_bShowFailedOrCheapTelecom);
        Set("zuanbuzu", ref User.m_bSwitchPriceCM, ref User.m_bSwitchPriceUnion, ref User.m_bSwitchPriceTelecom);

        // Builds three keys from one kind, such as sdk_jidi, sdk_union and sdk_telcom. The present
        // value is the fallback, which is what keeps a switch that the answer left out. The
        // suffixes must match the phone's spelling, "telcom" included.
        void Set(string kind, ref bool cm, ref bool union, ref bool telcom)
        {
            cm = told.GetValueOrDefault(kind + "_jidi", cm);
            union = told.GetValueOrDefault(kind + "_union", union);
            telcom = told.GetValueOrDefault(kind + "_telcom", telcom);
        }
    }
}
