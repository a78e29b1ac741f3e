/// <summary>Chooses a request's address, and what counts as its success.</summary>
public enum GoProtocol { nil, social, rank, reg, dc, gettime, giftInfo, gameEntry }

/// <summary>One request to the back end.</summary>
public sealed class GoSendArg
{
    /// <summary>Hears once whether it went well, and the reply.</summary>
    public ActionGeneric<bool, object?>? actEndJudge;
    public string code = "";
    /// <summary>The record that travels.</summary>
    public object? o;
    public GoProtocol p;
}
