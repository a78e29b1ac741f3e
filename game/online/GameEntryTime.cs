/// <summary>The running server clock of shops and coupons. Without a server it is the device's, and always known.</summary>
public sealed class GameEntryTime : SingletonClass<GameEntryTime>
{
    public static bool IsGetNowTime => true;

    public string GetTimeNow() => VemuUtil.SafeDateFull(Clock.Now);
}
