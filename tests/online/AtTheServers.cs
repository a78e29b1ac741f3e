using System.Text.Json.Nodes;

/// <summary>A test of the game with partners, who may be told what to do before it boots.</summary>
public abstract class AtTheServers : IDisposable
{
    Partners? started;

    protected Partners partners => started ??= Partners.Start();
    protected Session game { get; private set; } = null!;

    public void Dispose()
    {
        game?.Dispose();
        started?.Dispose();
    }

    protected void Use(string name, Func<Edition, Edition>? change = null) => started = Partners.Start(name, change);

    protected void Boot(string? player = "angler") => game = Session.Boot(player, partners);

    /// <summary>Before the first frame.</summary>
    protected void Begin(string? player = "angler") => game = Session.Begin(player, partners);

    /// <summary>The records of all requests "code=JSON" of that name.</summary>
    protected JsonNode[] Records(string name) => [.. partners.HeardOf(name).Select(call => JsonNode.Parse(call.Text.Split('=', 2)[1])!)];
}
