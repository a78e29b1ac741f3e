/// <summary>The forms in which the publisher's services take and give texts.</summary>
public static class SecurityString
{
    public static string MD5Encrypt(string text) => NuUtil.md5(text);
    public static string ToBase64(string text) => NuUtil.EncodeBase64(text);
    public static string FromBase64(string text) => NuUtil.DecodeBase64(text);
}
