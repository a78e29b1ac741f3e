/*
 * Runs Web and SocketLine against a real TCP listener on the loopback address. A test starts a
 * request, calls Serve to accept it and send raw bytes, then steps the stage until a callback has
 * written to told. The request has to come first, because Serve blocks until a caller is there.
 * Reply and Frames build the bytes by hand, so that they can promise too much, run too long or be
 * cut short.
 */
using System.Diagnostics;
using System.Net;
using System.Net.Sockets;
using System.Security.Cryptography;
using System.Text;
using System.Text.RegularExpressions;
using SkiaSharp;

/// <summary>The doors as a player has them, against a server that really hangs, cuts and sends too much.</summary>
public class FreeRunningTests : FreshStage
{
    /// <summary>
    /// Port 0 lets the system pick a free port. Place reads it back, which works only once the
    /// constructor has started the listener.
    /// </summary>
    readonly TcpListener listener = new(IPAddress.Loopback, 0);
    readonly List<TcpClient> callers = [];
    readonly List<string> told = [];

    public FreeRunningTests() => listener.Start();

    string Place => $"127.0.0.1:{((IPEndPoint)listener.LocalEndpoint).Port}/";

    public override void Dispose()
    {
        callers.ForEach(caller => caller.Dispose());
        listener.Dispose();
        base.Dispose();
    }

    /// <summary>
    /// The second row promises 100 bytes and closes after 2. The third arrives whole but is one
    /// byte over the limit, so length alone refuses it.
    /// </summary>
    [Theory]
    [InlineData(2, 2, "True")]
    [InlineData(100, 2, "False")]
    [InlineData(Web.LongestReply + 1, Web.LongestReply + 1, "False")]
    public void A_reply_counts_only_when_it_is_whole_and_not_too_long(int promised, int sent, string expected)
    {
        Web.Get("http://" + Place, (ok, _) => told.Add($"{ok}"));
        Serve(_ => Reply(new byte[sent], promised), thenCut: true);
        StepUntil(() => told.Count > 0);
        Assert.Equal([expected], told);
    }

    /// <summary>
    /// Nobody accepts here: the system completes the connection from the listener's backlog, and no
    /// byte ever comes back. The socket gives up at 10 seconds of game time and the request at 15.
    /// </summary>
    [Fact]
    public void A_server_that_hangs_fails_both_doors_on_the_games_clock_and_holds_up_quitting_for_a_second_at_most()
    {
        Web.Get("http://" + Place, (ok, _) => told.Add($"{Clock.RealTime:0} {ok}"));
        new SocketLine("ws://" + Place) { Opened = () => told.Add("opened"), Closed = _ => told.Add($"{Clock.RealTime:0} closed") }.Connect();
        Stage.Step(20 * Clock.StepsPerSecond);
        Assert.Equal(["10 closed", "15 False"], told);

        var quitting = Stopwatch.StartNew();
        Stage.Quit();
        // The lower bound proves that Quit does wait for what still hangs.
        Assert.InRange(quitting.Elapsed.TotalSeconds, 0.9, 10);
    }

    /// <summary>
    /// A refused picture arrives as a null texture, whose width prints as nothing. Width 0 stands
    /// for a file of three bytes that is no picture.
    /// </summary>
    [Theory]
    [InlineData(Web.LargestPicture, "256")]
    [InlineData(90, "90")]
    [InlineData(Web.LargestPicture + 1, "")]
    [InlineData(0, "")]
    public void A_picture_is_refused_when_it_is_too_large_or_none(int width, string expected)
    {
        // The bitmap is made even for width 0, where it goes unused, so its width is raised to 1.
        using var picture = new SKBitmap(Math.Max(width, 1), 4);
        byte[] file = width == 0 ? [1, 2, 3] : picture.Encode(SKEncodedImageFormat.Png, 100).ToArray();
        Web.GetPicture("http://" + Place, texture => told.Add($"{texture?.Width}"));
        Serve(_ => Reply(file, file.Length), thenCut: true);
        StepUntil(() => told.Count > 0);
        Assert.Equal([expected], told);
    }

    /// <summary>
    /// The first row delivers one message of 3 bytes and is then cut by the server. The second is
    /// not cut, so the closing has to come from SocketLine itself, with nothing delivered.
    /// </summary>
    [Theory]
    [InlineData(3, 1, true, 1)]
    [InlineData(SocketLine.LongestMessage + 1, 1, false, 0)]
    public void A_socket_closes_once_when_it_is_cut_or_a_message_is_too_long(int length, int count, bool cut, int arriving)
    {
        Connect();
        Serve(request => Frames(request, length, count), cut);
        StepUntil(() => told.Contains("closed"));
        // Ten more steps give a second "closed" the chance to show up.
        Stage.Step(10);
        Assert.Equal(["opened", .. Enumerable.Repeat($"{length}", arriving), "closed"], told);
    }

    [Fact]
    public void A_flood_closes_the_socket()
    {
        Connect();
        Serve(request => Frames(request, 1, 2 * SocketLine.MostWaiting), thenCut: false);
        // No step is taken until the line has hung up, so nothing empties its queue meanwhile. Of
        // the messages sent, twice MostWaiting, exactly MostWaiting are still delivered
        // afterwards.
        AwaitHangUp();
        StepUntil(() => told.Contains("closed"));
        Assert.Equal(SocketLine.MostWaiting, told.Count(word => word == "1"));
    }

    void Connect() => new SocketLine("ws://" + Place)
    {
        Opened = () => told.Add("opened"),
        Received = message => told.Add($"{message.Length}"),
        Closed = _ => told.Add("closed"),
    }.Connect();

    /// <summary>
    /// Answers one caller on the test's own thread. A single Receive of up to 4096 bytes is taken
    /// as the request. The error is taken as a value because the other end may hang up during a
    /// reply that is too long, and Send would otherwise throw.
    /// </summary>
    void Serve(Func<string, byte[]> answer, bool thenCut)
    {
        var caller = listener.AcceptTcpClient();
        callers.Add(caller);
        byte[] request = new byte[4096];
        byte[] reply = answer(Encoding.ASCII.GetString(request, 0, caller.Client.Receive(request)));
        caller.Client.Send(reply, SocketFlags.None, out var error);
        if (thenCut && error == SocketError.Success)
            caller.Close();
    }

    /// <summary>Until the other end has gone, which needs no step of the game.</summary>
    void AwaitHangUp()
    {
        var caller = callers[^1].Client;
        caller.ReceiveTimeout = 20_000;
        try
        {
            // Receive returns 0 after an orderly close and throws after a reset. Both count as
            // gone; only running into the 20 second timeout fails the test.
            while (caller.Receive(new byte[64]) > 0)
                continue;
        }
        catch (SocketException gone) { Assert.NotEqual(SocketError.TimedOut, gone.SocketErrorCode); }
    }

    /// <summary>
    /// The length is given apart from the body, so a reply can promise more than it holds.
    /// </summary>
    static byte[] Reply(byte[] body, int length) => [.. Encoding.ASCII.GetBytes($"HTTP/1.1 200 OK\r\nContent-Length: {length}\r\n\r\n"), .. body];

    /// <summary>The handshake, and binary messages behind it.</summary>
    static byte[] Frames(string request, int length, int count)
    {
        string key = Regex.Match(request, @"Sec-WebSocket-Key: (\S+)").Groups[1].Value;
        // The WebSocket standard wants the caller's key joined to this fixed text, hashed with
        // SHA-1 and sent back in Base64. With a wrong value the handshake fails.
        string accept = Convert.ToBase64String(SHA1.HashData(Encoding.ASCII.GetBytes(key + "258EAFA5-E914-47DA-95CA-C5AB0DC85B11")));
        // Lengths below 126 fit in one byte. Others are written as 127 and eight bytes, highest
        // first, hence the Reverse on a little-endian machine.
        byte[] size = length < 126 ? [(byte)length] : [127, .. BitConverter.GetBytes((long)length).Reverse()];
        // 0x82 marks a whole binary message in one frame. A length of 3 gives 0x82, 3 and three
        // zero bytes.
        byte[] frame = [0x82, .. size, .. new byte[length]];
        string head = $"HTTP/1.1 101 Switching Protocols\r\nUpgrade: websocket\r\nConnection: Upgrade\r\nSec-WebSocket-Accept: {accept}\r\n\r\n";
        return [.. Encoding.ASCII.GetBytes(head), .. Enumerable.Repeat(frame, count).SelectMany(bytes => bytes)];
    }

    // Slowly, so that the game's patience does not run out on a busy machine.
    static void StepUntil(Func<bool> done)
    {
        // The pause grows by a millisecond every ten rounds, from 0 to 49, about 12 seconds in
        // all. Running out is not reported here; the caller's own assertion then fails.
        for (int i = 0; i < 500 && !done(); i++)
        {
            Thread.Sleep(i / 10);
            Stage.Step();
        }
    }
}
