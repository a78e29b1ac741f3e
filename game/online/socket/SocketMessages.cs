// The records on the game server's socket. Their names and their order are the server's.

public abstract record VemuRequest;

/// <summary>The login.</summary>
public sealed record PU0001Request(int channel, string imei) : VemuRequest;
/// <summary>Despite its name, the number is the game's version.</summary>
public sealed record CheckVer(int channelId) : VemuRequest;
/// <summary>Looks a gift code up.</summary>
public sealed record exchangeRequest(string exchangeCode) : VemuRequest;
/// <summary>Redeems a code that was looked up.</summary>
public sealed record ConfirmRequest(string exchangeCode, int giftId) : VemuRequest;
/// <summary>Asks for the time.</summary>
public sealed record PU0013Request : VemuRequest;
/// <summary>Asks for the activities.</summary>
public sealed record PA0001Request : VemuRequest;

public sealed class PU0001Response
{
    /// <summary>1: logged in.</summary>
    public int state;
    public long userId;
}

public sealed class ErrorBeans
{
    public string message = "";
    public int state;
    /// <summary>The code of the reply in whose place it comes.</summary>
    public string transcode = "";
}

public sealed class exchangeResponse
{
    public string gift = "";
    public int giftid;
    public List<exchangeitem> itemList = [];
    public int state;
}
