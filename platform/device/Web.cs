using System.Diagnostics.CodeAnalysis;

namespace Platform;

/// <summary>Web requests. Each answers exactly once, on the main thread, with the text or a failure.</summary>
public static class Web
{
    [OutsideSnapshots] static HttpClient? client;

    /// <summary>What carries a request. A test may answer in its place; a failure is an exception.</summary>
    public static Func<HttpRequestMessage, Task<string>> Carrier { get; set; } = Carry;

    public static void Get(string address, Action<bool, string> answer) => Send(HttpMethod.Get, address, null, answer);

    public static void Post(string address, HttpContent body, Action<bool, string> answer) => Send(HttpMethod.Post, address, body, answer);

    internal static bool IsPage(string address, [NotNullWhen(true)] out Uri? page) =>
        Uri.TryCreate(address, UriKind.Absolute, out page) && page.Scheme is "http" or "https";

    static void Send(HttpMethod method, string address, HttpContent? body, Action<bool, string> answer)
    {
        var work = IsPage(address, out var page)
            ? Begin(new HttpRequestMessage(method, page) { Content = body })
            : Task.FromException<string>(new InvalidOperationException("no address"));
        Errands.After(work, () => answer(work.IsCompletedSuccessfully,
            work.IsCompletedSuccessfully ? work.Result : work.Exception?.GetBaseException().Message ?? "timeout"));
    }

    // Through the task even a carrier that throws at once gives its answer.
    static async Task<string> Begin(HttpRequestMessage request) => await Carrier(request).ConfigureAwait(false);

    static async Task<string> Carry(HttpRequestMessage request)
    {
        client ??= new HttpClient { Timeout = TimeSpan.FromSeconds(15) };
        using var response = await client.SendAsync(request);
        return await response.EnsureSuccessStatusCode().Content.ReadAsStringAsync();
    }
}
