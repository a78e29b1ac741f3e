public enum IosProjectName { YangBoChuiLun, HuXinYuePian }

public static class IosProjPlugin
{
    /// <summary>Under which name the build stands in the iOS store. Each has its own server for receipts.</summary>
    public static IosProjectName GetProjName { get; set; }
}
