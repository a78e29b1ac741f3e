using System.Net;
using System.Net.Http.Headers;
using System.Text;
using SkiaSharp;

namespace Platform;

/// <summary>Web requests. Each answers exactly once: with the text, or with false and a reason that is fit for a log.</summary>
public static class Web
{
    public const int LongestReply = 1 << 20, LargestPicture = 1024;
    /// <summary>A larger picture is shrunk as it arrives: an icon needs no more in any window.</summary>
    public const int LargestKept = 256;
    /// <summary>Seconds on the game's clock.</summary>
    public const float Patience = 15;
    /// <summary>The reason when no connection came about: the other side has heard nothing.</summary>
    public const string NotSent = "no connection";
    const string JsonType = "application/json";

    [OutsideSnapshots] static HttpClient? near, far;
    [OutsideSnapshots] static readonly List<Task> onTheWire = [];

    /// <summary>What carries a request. A test may answer in its place; a failure is an exception.</summary>
    public static Func<HttpRequestMessage, Task<byte[]>> Carrier { get; set; } = Carry;

    public static Request Get(string address, Action<bool, string> answer) => Send(HttpMethod.Get, address, null, false, ReadText, AsText(answer));

    public static Request Post(string address, HttpContent body, Action<bool, string> answer, bool http10 = false, string? userAgent = null) =>
        Send(HttpMethod.Post, address, body, http10, ReadText, AsText(answer), userAgent);

    /// <summary>Answers null when there is no picture there, or one that is too large. Release it when it is no longer shown.</summary>
    public static Request GetPicture(string address, Action<Texture?> answer) =>
        Send(HttpMethod.Get, Address.OfPage(address) is null ? "" : address, null, false, ReadPicture, (picture, _) => answer(picture));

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

    static Request Send<T>(HttpMethod method, string address, HttpContent? body, bool http10, Func<byte[], T?> read, Action<T?, string> answer, string? userAgent = null)
        where T : class
    {
        var request = new Request();
        var work = Fetch(method, address, body, http10, userAgent, read);
        double due = Clock.RealTime + Patience - Clock.Rounding;
        Errands.When(() => request.Dropped || work.IsCompleted || Clock.RealTime >= due, () =>
        {
            if (request.Dropped)
                return;
            if (work.IsCompletedSuccessfully)
                answer(work.Result, "");
            else
                answer(null, WhyNot(work.Exception));
        });
        return request;
    }

    static string WhyNot(Exception? fault) => fault?.InnerException is HttpRequestException
    {
        HttpRequestError: HttpRequestError.NameResolutionError or HttpRequestError.ConnectionError or HttpRequestError.SecureConnectionError
    }
        ? NotSent
        : fault?.GetBaseException().Message ?? "timeout";

    /// <summary>The reply is read where it arrives, beside the game.</summary>
    static async Task<T?> Fetch<T>(HttpMethod method, string address, HttpContent? body, bool http10, string? userAgent, Func<byte[], T?> read)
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
        byte[] reply = await Carrier(message);
        return reply.Length <= LongestReply ? read(reply) : throw new InvalidDataException("too long");
    }

    static Action<string?, string> AsText(Action<bool, string> answer) => (text, why) => answer(text != null, text ?? why);

    static string ReadText(byte[] reply) => Encoding.UTF8.GetString(reply).TrimStart('\uFEFF');

    static HttpClient NewClient(bool proxy) => new(new SocketsHttpHandler { UseProxy = proxy, UseCookies = false })
    {
        MaxResponseContentBufferSize = LongestReply,
        // The game has given up by then; this only frees the connection.
        Timeout = TimeSpan.FromSeconds(2 * Patience),
    };

    static Texture? ReadPicture(byte[] reply)
    {
        using var codec = SKCodec.Create(new MemoryStream(reply));
        if (codec?.Info is not { Width: > 0 and <= LargestPicture, Height: > 0 and <= LargestPicture } size)
            return null;
        using var picture = SKBitmap.Decode(codec, new SKImageInfo(size.Width, size.Height, SKColorType.Rgba8888, SKAlphaType.Premul));
        return picture is null ? null : Shrunk(picture);
    }

    static unsafe Texture Shrunk(SKBitmap picture)
    {
        float scale = MathF.Min(1, (float)LargestKept / Math.Max(picture.Width, picture.Height));
        int width = Math.Max((int)(picture.Width * scale), 1), height = Math.Max((int)(picture.Height * scale), 1);
        using var small = picture.Resize(picture.Info.WithSize(width, height), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        byte[] pixels = new byte[width * height * 4];
        fixed (byte* into = pixels)
            small.PeekPixels().ReadPixels(small.Info.WithAlphaType(SKAlphaType.Unpremul), (nint)into, width * 4);
        return new(width, height, pixels);
    }
}
