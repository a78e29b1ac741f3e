/// <summary>Whether the network code writes to the log.</summary>
public static class Log
{
    public const bool GO = true;
}
