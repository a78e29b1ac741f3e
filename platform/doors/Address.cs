using System.Text;

namespace Platform;

/// <summary>Which addresses the doors accept. Each answers null for one that they refuse.</summary>
public static class Address
{
    /// <summary>Http or https; without a scheme https. Its query goes out as it is given.</summary>
    public static Uri? OfRequest(string text) => Of(text, "https", "http", new() { DangerousDisablePathAndQueryCanonicalization = true });

    /// <summary>Ws or wss; without a scheme wss.</summary>
    public static Uri? OfSocket(string text) => Of(text, "wss", "ws", default);

    /// <summary>For a page or a picture that somebody outside has named: it must say http or https itself.</summary>
    public static Uri? OfPage(string? text) => text != null && text.Contains("://") ? Of(text, "https", "http", default) : null;

    /// <summary>Empty where the base is: nothing is asked of a server that has no address.</summary>
    public static string Join(string root, string path) => root == "" ? "" : root + path;

    /// <summary>Without its query and its user, where secrets travel.</summary>
    public static string ForLog(string text) => Uri.TryCreate(text, UriKind.Absolute, out var address) && address.Host != ""
        ? $"{address.Scheme}://{address.Authority}{address.AbsolutePath}"
        : text.Split('?')[0];

    static Uri? Of(string text, string secure, string plain, UriCreationOptions options)
    {
        if (text.Any(char.IsControl))
            return null;
        if (!text.Split('?')[0].Contains("://"))
            text = $"{secure}://{text}";
        if (!Uri.TryCreate(text, UriKind.Absolute, out var read) || read.Host == "" || (read.Scheme != secure && read.Scheme != plain))
            return null;
        int query = text.IndexOf('?');
        return new(read.GetLeftPart(UriPartial.Path) + (query < 0 ? "" : Sendable(text[query..])), options);
    }

    /// <summary>A request line holds no blanks and only ASCII.</summary>
    static string Sendable(string query) =>
        string.Concat(Encoding.UTF8.GetBytes(query).Select(one => one is > 32 and < 127 ? $"{(char)one}" : $"%{one:X2}"));
}
