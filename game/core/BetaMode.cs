/// <summary>How this build is packaged.</summary>
public static class BetaMode
{
    public static bool IsBeta => false;
    public static eSDKMode SDKMode { get; set; } = eSDKMode.C_One;
}
