using System.Text;

namespace Partner;

/// <summary>A request as it came over the wire.</summary>
/// <param name="Key">The edition's key of the address.</param>
/// <param name="Path">What the game has added to the address, without the first slash.</param>
/// <param name="RawQuery">Without the question mark, and not decoded.</param>
public sealed record WebCall(string Key, string Method, string Path, string RawQuery, string Protocol, Dictionary<string, string> Headers, byte[] Bytes)
{
    /// <summary>Only a refusal is the party's business; the others happen around it.</summary>
    public Fault Fault { get; internal set; } = Fault.Well;
    public bool Refuses => Fault == Fault.Refuse;

    public string Body => Encoding.UTF8.GetString(Bytes);

    /// <summary>A "+" stays, for bare Base64 travels here.</summary>
    public Dictionary<string, string> Query => Pairs(RawQuery);
    public Dictionary<string, string> Form => Pairs(Body.Replace('+', ' '));

    static Dictionary<string, string> Pairs(string text) => text.Split('&', StringSplitOptions.RemoveEmptyEntries)
        .Select(pair => pair.Split('=', 2)).ToDictionary(pair => pair[0], pair => Uri.UnescapeDataString(pair.ElementAtOrDefault(1) ?? ""));
}

/// <summary>A text, or the bytes of a picture.</summary>
public readonly record struct WebReply(byte[] Bytes, int Status = 200)
{
    public static implicit operator WebReply(string text) => new(Encoding.UTF8.GetBytes(text));
    public static implicit operator WebReply(byte[] bytes) => new(bytes);
}
