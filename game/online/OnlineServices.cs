/// <summary>Puts the clients in place that are there from the first frame. One that has no address is left out, or never speaks.</summary>
public static class OnlineServices
{
    public static void Build(Node boot)
    {
        boot.Add<GoUtil>();
        if (GoUtil.HasAddress(GoProtocol.reg))
            boot.Add<Regist>();
        boot.Add<GameEntryTime.Ticker>();
        boot.Add<GameStartNotice>();
    }
}
