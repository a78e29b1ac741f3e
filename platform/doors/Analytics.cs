namespace Platform;

/// <summary>Where reports for an analytics service leave the game. On a desktop nobody listens.</summary>
public static class Analytics
{
    public static event Action<(string Service, string Operation, object[] Values)>? Reported;

    public static void Report(string service, string operation, params object[] values) => Journal.Guard(Reported, (service, operation, values));
}
