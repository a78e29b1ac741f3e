using System.Collections.Concurrent;
using System.Diagnostics;
using System.Net.WebSockets;
using System.Threading.Channels;

namespace Platform;

/// <summary>One WebSocket connection, used once. It tells Opened if it connects, then whole messages in order, and Closed once in any case.</summary>
[OutsideSnapshots]
public sealed class SocketLine(string address)
{
    public const int LongestMessage = 64 << 10, MostWaiting = 256;
    /// <summary>Seconds on the game's clock.</summary>
    public const float ConnectPatience = 10;

    static readonly TimeSpan quiet = TimeSpan.FromMilliseconds(200);
    static readonly List<SocketLine> lines = [];

    readonly CancellationTokenSource ending = new();
    readonly ConcurrentQueue<(int Frame, Action Tell)> news = [];
    readonly Channel<byte[]> unsent = System.Threading.Channels.Channel.CreateBounded<byte[]>(MostWaiting);
    volatile bool connected;
    volatile int arrived;
    string? closedFor;
    int closedAt;
    double? connectDue;
    long lastBusy;

    public Action? Opened { get; init; }
    public Action<byte[]>? Received { get; init; }
    /// <summary>With the reason.</summary>
    public Action<string>? Closed { get; init; }

    /// <summary>From the step that tells Opened until the line is closed by either side.</summary>
    public bool IsOpen { get; private set; }
    public int FramesSent { get; private set; }
    public int FramesArrived => arrived;

    /// <summary>For lockstep: has the other side dealt with all that was sent, and has all arrived that it sent? If nobody can say, a short quiet counts.</summary>
    public static Func<SocketLine, bool>? Settled { get; set; }

    /// <summary>Told of every attempt to connect.</summary>
    public static event Action<string>? Connecting;

    bool HasEnded => Volatile.Read(ref closedFor) != null;

    public void Connect()
    {
        if (connectDue != null)
            return;
        connectDue = Clock.RealTime + ConnectPatience;
        lines.Add(this);
        Connecting?.Invoke(address);
        if (Address.OfSocket(address) is { } server)
            Task.Run(() => Talk(server));
        else
            End("no address");
        Outside.Await(() => connected || HasEnded, "a socket's handshake");
    }

    /// <summary>A binary message. False when the line is not open.</summary>
    public bool Send(byte[] message)
    {
        if (!IsOpen)
            return false;
        if (message.Length > LongestMessage || !unsent.Writer.TryWrite(message))
        {
            End("too much to send");
            return false;
        }
        FramesSent++;
        Settle();
        return true;
    }

    /// <summary>Nothing is told any more but Closed.</summary>
    public void Close()
    {
        IsOpen = false;
        End("closed");
        news.Clear();
    }

    /// <summary>In lockstep, waits for what the other side has just pushed, on every line.</summary>
    public static void SettleAll() => lines.ForEach(line => line.Settle());

    /// <summary>Ends every line without a word: the game that held them is gone.</summary>
    internal static void AbortAll()
    {
        lines.ForEach(line => line.End("aborted"));
        lines.Clear();
        (Settled, Connecting) = (null, null);
    }

    internal static void StepAll()
    {
        for (int i = 0; i < lines.Count; i++)
            if (!lines[i].Step())
                lines.RemoveAt(i--);
    }

    /// <summary>False when it has told its last.</summary>
    bool Step()
    {
        if (!connected && Clock.RealTime > connectDue)
            End("timeout");
        bool ended = HasEnded;
        while (news.TryPeek(out var next) && next.Frame < Clock.Frame && news.TryDequeue(out next))
            Journal.Guard(next.Tell);
        if (!ended || !news.IsEmpty || closedAt >= Clock.Frame)
            return true;
        IsOpen = false;
        Journal.Guard(Closed, closedFor!);
        return false;
    }

    void Settle()
    {
        Volatile.Write(ref lastBusy, Stopwatch.GetTimestamp());
        Outside.Await(() => HasEnded || (Settled?.Invoke(this) ?? Stopwatch.GetElapsedTime(Volatile.Read(ref lastBusy)) > quiet), "a socket to settle");
    }

    void End(string reason)
    {
        lock (news)
        {
            if (HasEnded)
                return;
            closedAt = Clock.Frame;
            Volatile.Write(ref closedFor, reason);
        }
        _ = ending.CancelAsync();
    }

    void Post(Action tell)
    {
        lock (news)
            if (!HasEnded)
                news.Enqueue((Clock.Frame, tell));
    }

    async Task Talk(Uri server)
    {
        using var socket = new ClientWebSocket();
        socket.Options.KeepAliveInterval = TimeSpan.FromSeconds(30);
        socket.Options.KeepAliveTimeout = TimeSpan.FromSeconds(10);
        if (server.IsLoopback)
            socket.Options.Proxy = null;
        try
        {
            await socket.ConnectAsync(server, ending.Token);
            Post(() =>
            {
                IsOpen = true;
                Opened?.Invoke();
            });
            connected = true;
            End(await await Task.WhenAny(Listen(socket), Speak(socket)));
        }
        catch (Exception error)
        {
            End(error.GetBaseException().Message);
        }
    }

    /// <summary>Answers why it has stopped, as does Speak.</summary>
    async Task<string> Listen(WebSocket socket)
    {
        byte[] buffer = new byte[LongestMessage + 1];
        for (int length = 0; news.Count <= MostWaiting;)
        {
            var piece = await socket.ReceiveAsync(buffer.AsMemory(length), ending.Token);
            if (piece.MessageType == WebSocketMessageType.Close)
                return "closed by the server";
            if ((length += piece.Count) > LongestMessage)
                return "a message is too long";
            if (!piece.EndOfMessage)
                continue;
            byte[] message = buffer[..length];
            length = 0;
            Post(() => Received?.Invoke(message));
            Volatile.Write(ref lastBusy, Stopwatch.GetTimestamp());
            arrived++;
        }
        return "too many messages wait";
    }

    async Task<string> Speak(WebSocket socket)
    {
        await foreach (byte[] message in unsent.Reader.ReadAllAsync(ending.Token))
            await socket.SendAsync(message, WebSocketMessageType.Binary, endOfMessage: true, ending.Token);
        return "closed";
    }
}
