/// <summary>Which parts of the network code write to the log.</summary>
public static class Log
{
    public const bool ACTLog = true, GO = true;
    public const bool DataCollectV0 = false, HttpPayLog = false, NetLog = false, Rank = false;
}
