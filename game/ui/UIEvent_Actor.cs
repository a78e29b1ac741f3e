/// <summary>Names of the events that views listen to.</summary>
public static class UIEvent_Actor
{
    /// <summary>The match has changed what the screen should show; its one argument is the new state.</summary>
    public const string INGAME_MAIN = "InGameMain";
}
