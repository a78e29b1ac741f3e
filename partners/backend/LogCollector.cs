namespace Partner;

/// <summary>Keeps the log files that testers send.</summary>
public sealed class LogCollector : Party
{
    /// <summary>Each form as it came.</summary>
    public List<string> Uploads { get; } = [];

    protected internal override void Open() => Partners.OnWeb("log", "log", call =>
    {
        Require(call.Method == "POST" && call.Body.Contains("name=log;"));
        Uploads.Add(call.Body);
        return "ok";
    });
}
