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
        var values = JsonSerializer.Deserialize<Dictionary<string, string>>(Text(call, secret))!;
        return values.Keys.SequenceEqual(fields.Split(' ')) ? values : throw new InvalidDataException($"expected the fields {fields}");
    }

    /// <summary>The JSON of a signed GET, as it was written.</summary>
    public static string Text(WebCall call, string secret)
    {
        if (call.Method != "GET" || call.RawQuery.Split('&') is not [var first, var second] || !first.StartsWith("content="))
            throw new InvalidDataException("expected a GET with content and sign");
        string content = first["content=".Length..];
        if (second != "sign=" + Convert.ToHexStringLower(MD5.HashData(Encoding.UTF8.GetBytes(content + secret))))
            throw new InvalidDataException("the signature is wrong");
        return Encoding.UTF8.GetString(Convert.FromBase64String(content));
    }

    /// <summary>The reply of the services that use no envelope.</summary>
    public static string Bare(object record) => Convert.ToBase64String(JsonSerializer.SerializeToUtf8Bytes(record));

    /// <param name="record">JSON; null when there is no data.</param>
    public static string Envelope(string? record) =>
        $$"""{"result":"{{(record == null ? 0 : 1)}}","content":"{{Convert.ToBase64String(Encoding.UTF8.GetBytes(record ?? ""))}}"}""";
}
