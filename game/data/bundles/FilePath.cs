/// <summary>The address of a file by where it comes from.</summary>
public static class FilePath
{
    /// <summary>
    /// Joins folder and name with nothing between, since the local and package folders already end
    /// in a slash.
    /// </summary>
    public static string GetFileURL(EFileVersion eFileVersion, FileType eType, string strName, bool bAbsolute) => GetFileURLPath(eFileVersion, eType, bAbsolute) + strName;

    public static string GetFileURLPath(EFileVersion eFileVersion, FileType eType, bool bAbsolute) => eFileVersion switch
    {
        EFileVersion.Local => (bAbsolute ? "" : "file:///") + AssetBundleConfig.GetLocalFilePath(eType, false),
        EFileVersion.Packet => AssetBundleConfig._GetDefFilePath(eType),
        EFileVersion.Web => AssetBundleConfig.GetWebFilePath(eType),
        _ => "",
    };
}
