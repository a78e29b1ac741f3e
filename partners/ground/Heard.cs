public enum Door { Web, Socket, Phone, Analytics, Page, Ping }

/// <summary>One call or report that has reached the partners.</summary>
/// <param name="Step">Of the game that was running.</param>
/// <param name="Target">The edition's key of the address, the phone's target, or the analytics service.</param>
/// <param name="Text">The body, or else the query; of a phone call or a report its values, joined by "|".</param>
public sealed record Heard(int Step, Door Door, string Target, string Name, string Text, object?[] Args)
{
    /// <param name="name">Bare, or with its target in front where that is ambiguous: "social/login".</param>
    public bool Is(string name) => name == Name || name == $"{Target}/{Name}";

    public override string ToString() => $"{Step} {Door} {Target}/{Name}";
}
