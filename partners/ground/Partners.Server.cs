using System.Net;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Hosting;
using Microsoft.AspNetCore.Http;
using Microsoft.Extensions.DependencyInjection;
using Microsoft.Extensions.Hosting;

// The web and the socket. On the wire every answer comes at once; delay and silence happen on the game's clock.
public sealed partial class Partners
{
    const string Host = "127.0.0.1", TicketHeader = "X-Ticket";

    readonly Dictionary<(string Key, string Name), Func<WebCall, WebReply>> webAnswers = [];
    readonly Dictionary<string, Func<WebCall, string>> webNames = [];
    /// <summary>Which fault a request has met, for the carrier that holds its reply back.</summary>
    readonly Dictionary<string, Fault> tickets = [];
    readonly CancellationTokenSource closing = new();
    Func<Line, Action<byte[]>>? socketParty;
    WebApplication server = null!;
    int port, ticketCount;

    /// <summary>The socket connection that was made last.</summary>
    public Line? Line { get; private set; }

    string Root => $"http://{Host}:{port}";

    /// <summary>Answers the calls of that name.</summary>
    /// <param name="keys">The edition's keys of the addresses, with blanks between them.</param>
    /// <param name="name">Unless NameCalls says otherwise: the last part of the path that the game adds, or the key where it adds none.</param>
    public void OnWeb(string keys, string name, Func<WebCall, WebReply> answer)
    {
        foreach (string key in keys.Split(' '))
            webAnswers[(key, name)] = answer;
    }

    /// <summary>For addresses whose calls carry their name in the body or the query.</summary>
    public void NameCalls(string keys, Func<WebCall, string> nameOf)
    {
        foreach (string key in keys.Split(' '))
            webNames[key] = nameOf;
    }

    /// <summary>For each new connection, which is heard as "connect": gives what receives its messages.</summary>
    public void OnSocket(Func<Line, Action<byte[]>> greet) => socketParty = greet;

    /// <summary>Something that the server does unasked, such as a push or a cut. In lockstep it has arrived when this returns.</summary>
    public void Unasked(Action act)
    {
        Work("an act of their own", act);
        SocketLine.SettleAll();
    }

    void OpenServer()
    {
        var builder = WebApplication.CreateEmptyBuilder(new());
        builder.WebHost.UseKestrelCore().ConfigureKestrel(kestrel => kestrel.Listen(IPAddress.Loopback, 0));
        builder.Services.AddSingleton<IHostLifetime, NoSignals>();
        server = builder.Build();
        server.UseWebSockets();
        server.Run(http => http.WebSockets.IsWebSocketRequest ? TakeSocket(http) : TakeRequest(http));
        Task.Run(() => server.StartAsync()).Wait();
        port = new Uri(server.Urls.Single()).Port;
    }

    void CloseServer()
    {
        closing.Cancel();
        Task.Run(() => server.DisposeAsync().AsTask()).Wait();
    }

    /// <summary>The real exchange, and then the wait that its fault asks for.</summary>
    Task<byte[]> Carry(HttpRequestMessage request)
    {
        string ticket = $"{++ticketCount}";
        if (request.RequestUri!.Authority == $"{Host}:{port}")
            request.Headers.Add(TicketHeader, ticket);
        else if (!request.RequestUri.IsLoopback && !EditionNames(request.RequestUri.Host))
        {
            Hear(Door.Web, request.RequestUri.Host, "foreign", "");
            throw new HttpRequestException("The partners carry nothing to a host that the edition does not name.");
        }
        var told = new TaskCompletionSource<byte[]>();
        Web.Carry(request).ContinueWith(reply =>
        {
            Fault? fault;
            lock (one)
                tickets.Remove(ticket, out fault);
            if (fault?.Kind == Fault.Kinds.Late)
                After(fault.Seconds, () => told.SetFromTask(reply));
            else if (fault?.Kind is not (Fault.Kinds.Silent or Fault.Kinds.AfterRestart))
                told.SetFromTask(reply);
        }, CancellationToken.None, TaskContinuationOptions.ExecuteSynchronously, TaskScheduler.Default);
        return told.Task;
    }

    async Task TakeRequest(HttpContext http)
    {
        var call = await Read(http.Request);
        WebReply reply = new([], StatusCodes.Status400BadRequest);
        Work($"a request to {call.Key}/{call.Path}", () => reply = Answer(call));

        http.Response.StatusCode = reply.Status;
        // A reply that ends before its length breaks the line.
        http.Response.ContentLength = reply.Bytes.Length + (call.Fault == Fault.Cut ? 1 : 0);
        await http.Response.Body.WriteAsync(reply.Bytes);
        await http.Response.Body.FlushAsync();
    }

    WebReply Answer(WebCall call)
    {
        string name = webNames.GetValueOrDefault(call.Key)?.Invoke(call) ?? (call.Path == "" ? call.Key : call.Path.Split('/')[^1]);
        var fault = call.Fault = Hear(Door.Web, call.Key, name, call.Bytes.Length > 0 ? call.Body : call.RawQuery);
        if (call.Headers.TryGetValue(TicketHeader, out string? ticket))
            tickets[ticket] = fault;
        var answer = webAnswers.GetValueOrDefault((call.Key, name)) ?? throw new InvalidDataException($"nobody knows the call \"{name}\"");
        if (fault.Kind == Fault.Kinds.Says)
            return fault.Text;
        if (fault.Kind == Fault.Kinds.Status)
            return new([], fault.Code);
        var reply = answer(call);
        return fault == Fault.Twice ? reply with { Bytes = [.. reply.Bytes, .. reply.Bytes] } : reply;
    }

    static async Task<WebCall> Read(HttpRequest request)
    {
        using var body = new MemoryStream();
        await request.Body.CopyToAsync(body);
        string[] path = request.Path.Value!.Split('/', 3);
        var headers = request.Headers.ToDictionary(header => header.Key, header => header.Value.ToString(), StringComparer.OrdinalIgnoreCase);
        return new(path[1], request.Method, path.ElementAtOrDefault(2) ?? "", request.QueryString.Value?.TrimStart('?') ?? "", request.Protocol, headers, body.ToArray());
    }

    async Task TakeSocket(HttpContext http)
    {
        string key = http.Request.Path.Value!.Split('/')[1];
        var line = new Line(this, key);
        Action<byte[]>? receive = null;
        Work($"a connection to {key}", () =>
        {
            if (Hear(Door.Socket, key, "connect", "") == Fault.Well)
                receive = (socketParty ?? throw new InvalidDataException("nobody takes it"))(Line = line);
        });
        if (receive == null)
        {
            http.Response.StatusCode = StatusCodes.Status503ServiceUnavailable;
            return;
        }
        using var socket = await http.WebSockets.AcceptWebSocketAsync();
        await line.Talk(socket, receive, closing.Token);
    }

    bool IsSettled(SocketLine game)
    {
        lock (one)
            return Line?.IsSettledWith(game) ?? true;
    }

    /// <summary>Ctrl-C and its kin are the game's.</summary>
    sealed class NoSignals : IHostLifetime
    {
        public Task WaitForStartAsync(CancellationToken _) => Task.CompletedTask;
        public Task StopAsync(CancellationToken _) => Task.CompletedTask;
    }
}
