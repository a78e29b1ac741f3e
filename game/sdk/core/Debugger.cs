/// <summary>How the plug-ins speak to whoever is trying them out.</summary>
public static class Debugger
{
    public static bool Message(string msg)
    {
        NuSdkManager.Instance.ShowMessage(msg, NuSdkManager.MESSAGE_LONG);
        return true;
    }

    public static void Log(string msg) => NuSdkManager.DebugLog(msg);
    public static void LogWarnning(string msg) => NuSdkManager.DebugLogWarnning(msg);
    public static void LogError(string msg) => NuSdkManager.DebugLogError(msg);
}
