using System.Security.Cryptography;
using System.Text;
using System.Text.Json;

namespace Partner;

/// <summary>How the publisher's services read a request and wrap a reply.</summary>
public static class SignedCall
{
    public const string GameId = "2764919";

    /// <summary>The fields of a signed GET. Another signature, or other fields than these in this order, fail the test.</summary>
    /// <param name="fields">With blanks between them.</param>
    public static Dictionary<string, string> Content(WebCall call, string secret, string fields)
    {
        if (call.Method != "GET" || call.RawQuery.Split('&') is not [var first, var second] || !first.StartsWith("content="))
            throw new InvalidDataException("expected a GET with content and sign");
        string content = first["content=".Length..];
        if (second != "sign=" + Convert.ToHexStringLower(MD5.HashData(Encoding.UTF8.GetBytes(content + secret))))
            throw new InvalidDataException("the signature is wrong");
        var values = JsonSerializer.Deserialize<Dictionary<string, string>>(Convert.FromBase64String(content))!;
        return values.Keys.SequenceEqual(fields.Split(' ')) ? values : throw new InvalidDataException($"expected the fields {fields}");
    }

    /// <param name="record">JSON; null when there is no data.</param>
    public static string Envelope(string? record) =>
        $$"""{"result":"{{(record == null ? 0 : 1)}}","content":"{{Convert.ToBase64String(Encoding.UTF8.GetBytes(record ?? ""))}}"}""";
}
