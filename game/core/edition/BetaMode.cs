/// <summary>How this build is packaged.</summary>
public static class BetaMode
{
    public static bool IsBeta => Edition.Current.beta;
    public static eSDKMode SDKMode => Edition.Current.mode;
}
