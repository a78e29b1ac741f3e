/// <summary>The folders of bundles by their type.</summary>
public static class AssetBundleConfig
{
    /// <summary>No server hands out resources: all are in the package.</summary>
    public const string StrWebUrl = "";

    public static string PacketBase => $"{TSinglePath.PathURL}{PathTools.Load_StreamingAssetsPath}/";

    public static string GetFileName(FileType emType) => emType.ToString();
    public static string GetFilePath(FileType emType) => GetFileName(emType) + "/";
    public static string _GetDefFilePath(FileType emType) => PacketBase + GetFilePath(emType);
    public static string GetLocalFilePath(FileType emType, bool bTemp) => $"{PathTools.Save_PersistentDataPath}/{(bTemp ? "Temp/" : "")}{GetFilePath(emType)}";
    public static string GetWebFilePath(FileType emType) => StrWebUrl;
    public static string GetServiceFileName(string sysVersion) => $"resources-{sysVersion}.zip";
}
