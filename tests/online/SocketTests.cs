/*
 * Exercises the socket: connecting, binding with a key, logging in, carrying gift codes, and
 * coming back after a loss. Calls gives the socket requests in the order the partner heard them,
 * which is how most tests prove the sequence. Listen writes the answers to gift codes into told
 * and is called once the game has booted. The last test needs no server and checks the event and
 * queue classes that pass messages on.
 */
using Partner;

public class SocketTests : AtTheServers
{
    /// <summary>
    /// xUnit makes a new instance for each test case, so the list starts empty.
    /// </summary>
    readonly List<string> told = [];

    static NetManager Net => NetManager.Instance;
    GameSocket Server => partners.Party<GameSocket>();
    string[] Calls => [.. partners.Heard.Where(call => call.Door == Door.Socket).Select(call => call.Name)];

    /// <summary>
    /// An answer is either true with a gift or false with an error. Any other combination is noted
    /// as "wrong" and so fails the comparison.
    /// </summary>
    void Listen() => EventManager.Subscribe("CEP0001").Handler = args => told.Add(args switch
    {
        [true, exchangeResponse gift] => $"gift {gift.giftid} of {gift.itemList.Count}",
        [false, ErrorBeans error] => $"error {error.state}",
        _ => "wrong",
    });

    [Fact]
    public void It_binds_logs_in_and_carries_a_gift_code_that_works_once()
    {
        Boot();
        Listen();
        Assert.Equal(["connect", "bind", "PU0001", "PS0002"], Calls);
        // GetUserId adds a fixed number to the id the server gave, while GetServerUId returns it
        // bare.
        Assert.Equal(GameSocket.UserId + 19920606, Net.GetUserId());
        Assert.Equal($$"""{"channelId":{{CheckVersion.ApkVersion}}}""", partners.HeardOf("PS0002")[0].Text);

        NetSender.Instance.Send_CDKFind("lake2026");
        NetSender.Instance.Send_CDKUse("LAKE2026", 71);
        NetSender.Instance.Send_CDKFind("LAKE2026");
        // The ampersand also separates the parts of a message, and the quote ends a JSON text. The
        // code must still arrive whole and be answered as unknown.
        NetSender.Instance.Send_CDKFind("a&\"b");
        Net.Send(Packet.Build_GetServerTime());
        Net.Send(Packet.Build_ActivityListRequest());
        game.Step(10);
        Assert.Equal(["gift 71 of 3", $"error {GameSocket.Used}", $"error {GameSocket.Unknown}"], told);
    }

    [Fact]
    public void Nonsense_on_the_line_is_dropped()
    {
        Boot();
        Listen();
        foreach (string message in new[] { "", "CEP0001&{}", "CEP0001&&{&}", "CEP0001&&null", "CEP0001&&[1]", """CEP0001&&{"state":1e99}""", "ERROR&&7", "OTHER&&{}" })
            Server.Push(message);
        foreach (byte[] frame in new byte[][] { [], [49], [49, 49], [49, 49, 1, 2, 3], [51, 48, 255] })
            partners.Unasked(() => partners.Line!.Push(frame));
        // A good message after the nonsense shows that the line still works. Its null item is
        // dropped, which leaves a gift of 0 items.
        partners.Unasked(() => partners.Line!.Push([.. "10CEP0001&&{\"giftid\":3,\"itemList\":[null]}"u8]));
        game.Step(20);
        Assert.Equal(["gift 3 of 0"], told);
        Assert.True(Net.IsUserLoginend());
    }

    /// <summary>
    /// A refused binding or login leaves the line connected but unusable. An ERROR with an empty
    /// object does the same, while an ERROR with null closes the line, as a cut does.
    /// </summary>
    [Theory]
    [InlineData("bind says Ok", true, true)]
    [InlineData("bind twice", true, true)]
    [InlineData("bind refuse", false, true)]
    [InlineData("PU0001 refuse", false, true)]
    [InlineData("PU0001 says ERROR&&{}", false, true)]
    [InlineData("PU0001 says ERROR&&null", false, false)]
    [InlineData("PU0001 cut", false, false)]
    public void Only_a_good_binding_and_login_let_requests_out(string fault, bool loggedIn, bool connected)
    {
        partners.Obey(fault);
        Begin();
        game.Wait(2);
        NetSender.Instance.Send_CDKFind("LAKE2026");
        game.Step(2);
        // PEC0001 is the code request. It may reach the server only after the login.
        Assert.Equal((loggedIn, connected, loggedIn), (Net.IsUserLoginend(), Net.IsWebSocketConnect(), Calls.Contains("PEC0001")));
    }

    [Fact]
    public void A_line_that_drops_comes_back_at_the_next_tick_with_the_same_key()
    {
        Boot();
        partners.Unasked(partners.Line!.Cut);
        game.Step(2);
        Assert.Equal(Connection_States.NotConnect, Net._connectState);
        // The ticks do not restart when the line drops, so the wait is shorter than a full period
        // by the time already gone, for which 30 seconds are allowed.
        Assert.InRange(game.Until(Net.IsUserLoginend, ClientX.UsualPeriod), ClientX.UsualPeriod - 30, ClientX.UsualPeriod);
        game.Wait(1);
        Assert.Equal(["connect", "bind", "PU0001", "PS0002", "connect", "bind", "PU0001"], Calls);
        // The server notes a key at each binding, and the second must repeat the first.
        Assert.Equal(Server.Keys[0], Server.Keys[1]);
    }

    [Fact]
    public void Fast_mode_tries_each_address_twice_gives_a_slow_login_up_and_rests_in_the_background()
    {
        partners.Always("connect", Fault.Refuse);
        Boot();
        Net.NetConnectRatio(true);
        // Stops halfway between two ticks, so the number of attempts does not hang on a boundary.
        game.Wait(3.5f * ClientX.FastPeriod);
        Stage.Focus(false);
        game.Wait(2 * ClientX.FastPeriod);
        // Two more periods have passed in the background and added no attempt. The fifth returns
        // to the main address after two tries at each.
        Assert.Equal(["socketMain", "socketMain", "socketSub", "socketSub", "socketMain"], partners.HeardOf("connect").Select(call => call.Target));

        partners.Always("connect", Fault.Well);
        // Only the first login goes unanswered. It has to be given up for the second to follow.
        partners.Next("PU0001", Fault.Silent);
        Stage.Focus(true);
        game.Until(Net.IsUserLoginend, 4 * ClientX.FastPeriod);
        Assert.Equal(2, partners.HeardOf("PU0001").Length);

        Net._client!._doPing();
        game.Step(2);
        Assert.True(Net._client._bLastPingResult);
        Net._client._doPing();
        // Stopping before the answer is read leaves the result false, although the ping before it
        // succeeded.
        Net._client._stopPing();
        game.Step(2);
        Assert.False(Net._client._bLastPingResult);
    }

    [Fact]
    public void A_line_that_is_given_up_on_purpose_stands_again_within_seconds()
    {
        Boot();
        Assert.Equal((Device.InstallId, 10009, GameSocket.UserId), (Net.GetDeviceId(), Net.GetChannelId(), Net.GetServerUId()));
        foreach (var giveUp in (Action[])[Net.EnhanceDisConnect, Net._client!.TryConnect])
        {
            giveUp();
            // The drop must be seen first, or the next wait would be satisfied by the old line.
            game.Until(() => !Net.IsWebSocketConnect());
            game.Until(Net.IsWebSocketConnect, ClientX.FastPeriod + 0.1f);
            game.Until(Net.IsUserLoginend, 1);
        }

        partners.Unasked(partners.Line!.Cut);
        game.Step(2);
        Assert.True(NetSender.Instance._CheckNetError("", bPrompt: true));
        Assert.Equal("网络连接异常", Session.Toast);
    }

    [Fact]
    public void With_a_key_that_is_none_the_line_stays_unbound()
    {
        Use("online", edition => edition with { keys = new() { rsaPublicKey = "<no key" } });
        Boot();
        // Without a usable key no binding can be sent, so nothing follows the connection.
        Assert.Equal(["connect"], Calls);
    }

    [Fact]
    public void Listeners_hear_before_the_game_and_posted_work_runs_a_piece_at_a_time()
    {
        Session.ClearStage();
        var events = EventManagerNet.Instance;
        var gone = events.addListener("news", (_, _, _) => told.Add("gone"))!;
        events.addListener("news", null);
        events.addListener("news", (_, _, word) => told.Add($"listener {word}"));
        EventManager.Subscribe("news").Handler = args => told.Add($"game {args[0]}");
        // Removal takes the delegate that addListener returned, so that one must be kept.
        events.removeListener("news", gone);
        events.RemoveRedundancies();

        var queue = new UpdateUIinMainThreadQueue();
        queue.postUi("a", word => events.PostNotification("news", null, word));
        queue.postUi("b", word => events.PostNotification("news", null, word));
        queue.update();
        Assert.Equal(1, queue.Count);
        // Removes the listeners but not the game's own handler, so the second message is heard by
        // the game alone.
        events.RemoveEvent("news");
        queue.update();
        Assert.Equal(["listener a", "game a", "game b"], told);
    }
}
