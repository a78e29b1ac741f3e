using System.Text;
using System.Web;

/// <summary>Form posts in the manner of an old browser, which a store's user service expects. Certificates are checked by the web door.</summary>
public static class HttpsWebRequestUtil
{
    public const string DefaultUserAgent = "Mozilla/4.0 (compatible; MSIE 6.0; Windows NT 5.2)";

    /// <param name="answer">Gets the text, or false and the reason.</param>
    public static void CreatePostHttpResponse(string url, Dictionary<string, string>? parameters, Encoding charset, Action<bool, string> answer)
    {
        string form = string.Join('&', (parameters ?? []).Select(field => $"{HttpUtility.UrlEncode(field.Key, charset)}={HttpUtility.UrlEncode(field.Value, charset)}"));
        var body = new ByteArrayContent(Encoding.ASCII.GetBytes(form)) { Headers = { ContentType = new("application/x-www-form-urlencoded") } };
        Web.Post(url, body, answer, http10: true, DefaultUserAgent);
    }

    /// <param name="action">Gets null when the request has failed.</param>
    public static void LoadHttpsContent(string url, Action<string?>? action) => CreatePostHttpResponse(url, null, Encoding.UTF8, (ok, text) =>
    {
        if (!ok)
            Journal.Write($"{Address.ForLog(url)}: {text}", Severity.Warning);
        action?.Invoke(ok ? text : null);
    });
}
