using System.Net;
using System.Net.Http.Headers;
using System.Text;
using SkiaSharp;

namespace Platform;

/// <summary>Web requests. Each answers exactly once: with the text, or with false and a reason that is fit for a log.</summary>
public static class Web
{
    public const int LongestReply = 1 << 20, LargestPicture = 1024;
    /// <summary>Seconds on the game's clock.</summary>
    public const float Patience = 15;
    const string JsonType = "application/json";

    [OutsideSnapshots] static HttpClient? near, far;
    [OutsideSnapshots] static readonly List<Task> onTheWire = [];

    /// <summary>What carries a request. A test may answer in its place; a failure is an exception.</summary>
    public static Func<HttpRequestMessage, Task<byte[]>> Carrier { get; set; } = Carry;

    public static Request Get(string address, Action<bool, string> answer) => Send(HttpMethod.Get, address, null, false, AsText(answer));

    public static Request Post(string address, HttpContent body, Action<bool, string> answer, bool http10 = false, string? userAgent = null) =>
        Send(HttpMethod.Post, address, body, http10, AsText(answer), userAgent);

    /// <summary>Answers null when there is no picture there, or one that is too large. Release it when it is no longer shown.</summary>
    public static Request GetPicture(string address, Action<Texture?> answer) =>
        Send(HttpMethod.Get, Address.OfPage(address) is null ? "" : address, null, false, (reply, _) => answer(reply is null ? null : Decode(reply)));

    /// <summary>A body that goes out as JSON, without a charset.</summary>
    public static HttpContent Json(string text) => new ByteArrayContent(Encoding.UTF8.GetBytes(text)) { Headers = { ContentType = new(JsonType) } };

    /// <summary>The real carrier.</summary>
    public static Task<byte[]> Carry(HttpRequestMessage request)
    {
        var client = request.RequestUri!.IsLoopback ? near ??= NewClient(proxy: false) : far ??= NewClient(proxy: true);
        var work = Task.Run(async () =>
        {
            using var response = await client.SendAsync(request);
            return await response.EnsureSuccessStatusCode().Content.ReadAsByteArrayAsync();
        });
        onTheWire.RemoveAll(one => one.IsCompleted);
        onTheWire.Add(work);
        Journal.Guard(() => Outside.Await(() => work.IsCompleted, request.RequestUri.Host));
        return work;
    }

    /// <summary>At the end of the game: what was sent last gets a second to arrive.</summary>
    internal static void Finish() => Task.WaitAny([Task.WhenAll(onTheWire)], TimeSpan.FromSeconds(1));

    static Request Send(HttpMethod method, string address, HttpContent? body, bool http10, Action<byte[]?, string> answer, string? userAgent = null)
    {
        var request = new Request();
        var work = Begin(method, address, body, http10, userAgent);
        double due = Clock.RealTime + Patience - Clock.Rounding;
        Errands.When(() => request.Dropped || work.IsCompleted || Clock.RealTime >= due, () =>
        {
            if (request.Dropped)
                return;
            if (work.IsCompletedSuccessfully && work.Result.Length <= LongestReply)
                answer(work.Result, "");
            else
                answer(null, work.Exception?.GetBaseException().Message ?? (work.IsCompletedSuccessfully ? "too long" : "timeout"));
        });
        return request;
    }

    static Task<byte[]> Begin(HttpMethod method, string address, HttpContent? body, bool http10, string? userAgent)
    {
        try
        {
            var message = new HttpRequestMessage(method, Address.OfRequest(address) ?? throw new InvalidOperationException("no address"))
            {
                Content = body,
                Version = http10 ? HttpVersion.Version10 : HttpVersion.Version11,
            };
            if (body?.Headers.ContentType?.MediaType == JsonType)
                message.Headers.Accept.Add(new MediaTypeWithQualityHeaderValue(JsonType));
            if (userAgent != null)
                message.Headers.UserAgent.ParseAdd(userAgent);
            return Carrier(message);
        }
        catch (Exception error)
        {
            return Task.FromException<byte[]>(error);
        }
    }

    static Action<byte[]?, string> AsText(Action<bool, string> answer) =>
        (reply, why) => answer(reply != null, reply is null ? why : Encoding.UTF8.GetString(reply).TrimStart('\uFEFF'));

    static HttpClient NewClient(bool proxy) => new(new SocketsHttpHandler { UseProxy = proxy, UseCookies = false })
    {
        MaxResponseContentBufferSize = LongestReply,
        // The game has given up by then; this only frees the connection.
        Timeout = TimeSpan.FromSeconds(2 * Patience),
    };

    static unsafe Texture? Decode(byte[] file)
    {
        using var codec = SKCodec.Create(new MemoryStream(file));
        if (codec?.Info is not { Width: > 0 and <= LargestPicture, Height: > 0 and <= LargestPicture } size)
            return null;
        var wanted = new SKImageInfo(size.Width, size.Height, SKColorType.Rgba8888, SKAlphaType.Unpremul);
        byte[] pixels = new byte[wanted.BytesSize];
        fixed (byte* into = pixels)
            return codec.GetPixels(wanted, (nint)into) == SKCodecResult.Success ? new(size.Width, size.Height, pixels) : null;
    }
}
