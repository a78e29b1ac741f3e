public enum ReqZibType { CDK, Evaluate, EnergyAd }

/// <param name="m_iPingLun">1 shows the gift-code entry and allows the rating.</param>
/// <param name="m_iEnergyAdMaxPlay">How many videos may give energy.</param>
public sealed record ResAppleZib(int m_iPingLun, int m_iEnergyAdMaxPlay);

/// <summary>The publisher's switches for iOS.</summary>
public sealed class AppleReqZib
{
    const float Patience = 5;

    public static readonly AppleReqZib _instance = new();

    sealed class Entry
    {
        public int pinglun { get; init; }
        public int tilisp { get; init; }
    }

    /// <summary>The configured address ends where the first parameter begins.</summary>
    public string GetUrl => $"{URL.AppleCDK_Switch}{(URL.AppleCDK_Switch.Contains('?') ? "" : "?")}"
        + $"appId={FishTools.gameID}&channel=appstore&version={Uri.EscapeDataString(BuildManager.GetVersion())}";

    /// <param name="action">Hears the switches, or null when none have come in time.</param>
    public void ReqShow(ReqZibType type, ActionGeneric<ResAppleZib?>? action)
    {
        double due = Clock.RealTime + Patience;
        Web.Get(Edition.Current.remoteSwitches && URL.AppleCDK_Switch != "" ? GetUrl : "", (arrived, reply) =>
        {
            var switches = arrived && Clock.RealTime <= due ? Read(reply) : null;
            if (switches is { m_iPingLun: 1 })
                Allow(type);
            action?.Invoke(switches);
        });
    }

    static ResAppleZib? Read(string reply) => RecordJson.Read<List<Entry?>>(reply) is [.., { } last] ? new(last.pinglun, Math.Max(last.tilisp, 0)) : null;

    static void Allow(ReqZibType type)
    {
        if (type == ReqZibType.CDK)
            _ShowCdkOnSetting();
        else if (type == ReqZibType.Evaluate)
            SingleIOSPlugin.Evaluate();
    }

    static void _ShowCdkOnSetting()
    {
        UserInfo.SetData.m_bShowCdkAndPingLun = true;
        if (SingleView<ViewTiny_Setting>.IsLifeOn(needRunning: true))
            SingleView<ViewTiny_Setting>.Instance.PutCDKOnSetting();
    }
}
