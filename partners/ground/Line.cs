using System.Net.WebSockets;
using System.Text;
using System.Threading.Channels;

namespace Partner;

/// <summary>The server's end of one socket connection.</summary>
public sealed class Line(Partners partners, string key)
{
    // Null stands for the cut, which must not overtake what was pushed before it.
    readonly Channel<byte[]?> unsent = System.Threading.Channels.Channel.CreateUnbounded<byte[]?>();
    int pushed, handled;

    public bool IsCut { get; private set; }

    public void Push(byte[] message)
    {
        if (IsCut)
            return;
        pushed++;
        unsent.Writer.TryWrite(message);
    }

    public void Cut()
    {
        IsCut = true;
        unsent.Writer.TryWrite(null);
    }

    /// <summary>Deals with one request that the party has read: lists it as heard, and pushes the answer as its fault has it.</summary>
    /// <param name="answer">Does the work. It gets the fault, to refuse in its own words; null is no answer.</param>
    /// <param name="frame">Wraps the text of a fault as an answer; without it the text goes out bare.</param>
    public void Answer(string name, string text, Func<Fault, byte[]?> answer, Func<string, byte[]>? frame = null)
    {
        var fault = partners.Hear(Door.Socket, key, name, text);
        byte[]? reply = fault.Kind switch
        {
            Fault.Kinds.Says => (frame ?? Encoding.UTF8.GetBytes)(fault.Text),
            Fault.Kinds.Status => null,
            _ => answer(fault),
        };
        if (fault.Kind is Fault.Kinds.Cut or Fault.Kinds.Status)
            Cut();
        else if (reply is null || fault.Kind is Fault.Kinds.Silent or Fault.Kinds.AfterRestart)
            return;
        else if (fault.Kind == Fault.Kinds.Late)
            partners.After(fault.Seconds, () => Push(reply));
        else
            for (int i = fault == Fault.Twice ? 2 : 1; i > 0; i--)
                Push(reply);
    }

    /// <summary>A cut line is settled only when the game's end has noticed, which that asks first.</summary>
    internal bool IsSettledWith(SocketLine game) => !IsCut && handled == game.FramesSent && pushed == game.FramesArrived;

    internal async Task Talk(WebSocket socket, Action<byte[]> receive, CancellationToken gone)
    {
        await Task.WhenAny(Listen(socket, receive, gone), Speak(socket, gone));
        unsent.Writer.TryComplete();
    }

    async Task Listen(WebSocket socket, Action<byte[]> receive, CancellationToken gone)
    {
        byte[] buffer = new byte[SocketLine.LongestMessage + 1];
        for (int length = 0; ;)
        {
            var piece = await socket.ReceiveAsync(buffer.AsMemory(length), gone);
            if (piece.MessageType == WebSocketMessageType.Close)
                return;
            length += piece.Count;
            if (!piece.EndOfMessage)
                continue;
            partners.Work($"a frame at {key}", () =>
            {
                try { receive(buffer[..length]); }
                finally { handled++; }
            });
            length = 0;
        }
    }

    async Task Speak(WebSocket socket, CancellationToken gone)
    {
        while (await unsent.Reader.ReadAsync(gone) is { } message)
            await socket.SendAsync(message, WebSocketMessageType.Binary, endOfMessage: true, gone);
        await socket.CloseOutputAsync(WebSocketCloseStatus.EndpointUnavailable, null, gone);
    }
}
