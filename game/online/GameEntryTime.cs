// SOON
public sealed class GameEntryTime
{
    public static GameEntryTime Instance { get; } = new();

    public string GetTimeNow() => VemuUtil.SafeDateFull(Clock.Now);
}
