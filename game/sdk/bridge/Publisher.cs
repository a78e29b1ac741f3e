using System.Text;

/// <summary>The form of every request to the publisher's services, and of their replies.</summary>
public static class Publisher
{
    /// <summary>Whether the service for parameters, notices and gift codes can be asked.</summary>
    public static bool IsThere => Edition.Current is { addresses.publisher: not "", keys.serviceSalt: not "" };

    /// <summary>Compact JSON, in the order given, with every value a text.</summary>
    public static string Content(params (string Key, string Value)[] fields) =>
        $"{{{string.Join(',', fields.Select(field => $"\"{field.Key}\":\"{JSONObject.EncodeJsonEscape(field.Value)}\""))}}}";

    /// <summary>The address of a signed GET. Empty without a host or a secret: the web fails that, and nothing is sent.</summary>
    public static string Signed(string host, string path, string secret, string content) =>
        host == "" || secret == "" ? "" : $"{host}{path}?{SignedQuery(content, secret)}";

    /// <summary>The services want the Base64 as it is, not escaped.</summary>
    public static string SignedQuery(string content, string secret)
    {
        string encoded = Convert.ToBase64String(Encoding.UTF8.GetBytes(content));
        return $"content={encoded}&sign={SecurityString.MD5Encrypt(encoded + secret)}";
    }

    /// <summary>The record in a reply, without any square brackets. Empty when there is none, or none that can be read.</summary>
    public static string Unwrap(string reply)
    {
        var envelope = OutsideJson.Read(reply);
        return envelope.Text("result") is null or "0" ? "" : FromBase64(envelope.Text("content") ?? "").Replace("[", "").Replace("]", "");
    }

    /// <summary>Empty for what is no Base64.</summary>
    public static string FromBase64(string text) => System.Buffers.Text.Base64.IsValid(text) ? Encoding.UTF8.GetString(Convert.FromBase64String(text)) : "";
}
