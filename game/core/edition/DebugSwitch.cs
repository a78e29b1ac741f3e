/// <summary>Logs and features that a build can have. Ask before building a message.</summary>
public static class DebugSwitch
{
    public const bool IosLog = true, PayLog = true;

    // These two are named like the others, but open features.
    public static bool GameEntryLog => Edition.Current.contests;
    public static bool bGameEntryTest => Edition.Current.contestTest;
}
