public static class MD5_
{
    /// <summary>In capitals; "err" for a file that is not there.</summary>
    public static string getFileHash(string text, bool isPath) =>
        isPath && !File.Exists(text) ? "err" : (isPath ? NuUtil.md5file(text) : NuUtil.md5(text)).ToUpperInvariant();
}
