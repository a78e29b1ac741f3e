/// <summary>How this build is packaged.</summary>
public static class BetaMode
{
    public static bool IsBeta => false;
    public static eSDKMode SDKMode { get; set; } = eSDKMode.C_One;
}

public enum eSDKMode { C_IOS, C_One, A_MergeOne, A_MergeAll, A_MergeOnly3, A_Only4, A_MergeOnly4 }
