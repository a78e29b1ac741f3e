/// <summary>Which parts of the network code write to the log.</summary>
public static class Log
{
    public static bool ACTLog => true;
    public static bool DataCollectV0 => false;
    public static bool GO => true;
    public static bool HttpPayLog => false;
    public static bool NetLog => false;
    public static bool Rank => false;
}
