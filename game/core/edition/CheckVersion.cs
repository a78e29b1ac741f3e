/// <summary>The version as one number, the way servers want it: "2.5" is 002 005 and the code of the packaging.</summary>
public static class CheckVersion
{
    public const string _strSaveFileName_Version = UserInfo._strSaveFileName_Version;

    public static int ApkVersion { get; private set; }

    /// <summary>A name that is not two or three numbers below 1000 gives 0.</summary>
    public static void ParseVersion(string versionName)
    {
        int[] parts = [.. versionName.Split('.').Select(part => int.TryParse(part, out int number) ? number : -1)];
        bool sound = parts.Length is 2 or 3 && parts.All(part => part is >= 0 and < 1000);
        ApkVersion = sound ? (parts[0] * 1000 + parts[1]) * 1000 + (parts.Length == 3 ? parts[2] : BuildCode) : 0;
    }

    static int BuildCode => BetaMode.SDKMode switch
    {
        eSDKMode.C_IOS => 900,
        eSDKMode.A_MergeOne => BuildManager.GetSDKType() == "cm" ? 101 : 100,
        eSDKMode.A_MergeAll => 700,
        eSDKMode.A_MergeOnly3 => 400,
        eSDKMode.A_Only4 => 500,
        eSDKMode.A_MergeOnly4 => 600,
        _ => 300,
    };
}
