/// <summary>
/// Decides the last three digits of CheckVersion.ApkVersion when a version has two numbers.
/// </summary>
public enum eSDKMode { C_IOS, C_One, A_MergeOne, A_MergeAll, A_MergeOnly3, A_Only4, A_MergeOnly4 }
