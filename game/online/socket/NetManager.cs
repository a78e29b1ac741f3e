/// <summary>
/// Creates the client when the edition names a server, and drives it frame by frame. Each frame
/// runs the client's timer first, which may dial or drop the line, and then, while connected,
/// writes one waiting frame and reads one. The client reports its line through _ConnectUpdate,
/// which keeps _connectState, and hands messages that come after the login to OnPacket. Without a
/// client, the getters that ask it give -1, an empty string or false.
/// </summary>
public enum Connection_States { NotConnect, Connecting, Connected }

/// <summary>Runs the game server's socket: one frame each way in a step. Without an address or the server's key it has no client.</summary>
public sealed class NetManager : SingletonComponent<NetManager>
{
    public const string GiftCodeReply = "CEP0001";
    const float ClientInfoAfter = 0.2f;

    /// <summary>
    /// Copied into each frame as it is built, so a change leaves frames that already wait as they
    /// are.
    /// </summary>
    public static EncryptType IsEncrypt = EncryptType.EncryptTypeYes;

    static readonly ActionGeneric<string> _receiveJudge = OnPacket;

    public ClientX? _client { get; private set; }
    public Connection_States _connectState { get; private set; }

    static bool HasServer => Edition.Current is { keys.rsaPublicKey: not "", addresses: { socketMain: not "" } or { socketSub: not "" } };

    public string GetDeviceId() => _client?._strDeviceId ?? "";
    public int GetChannelId() => BuildManager.GetChannelId();
    public long GetServerUId() => _client?.m_iServerId ?? -1;
    public long GetUserId() => _client?.m_iPalyerId ?? -1;
    public bool IsUserLoginend() => _client?.IsLogin() ?? false;
    public bool IsWebSocketConnect() => _client?.IsConnet ?? false;

    public void NetConnectRatio(bool isMax) => _client?.RatioChange(isMax);
    public void EnhanceDisConnect() => _client?.EnhanceDisConnect();
    public void WaitConnect() => _connectState = Connection_States.Connecting;

    /// <summary>Dropped while the line is down.</summary>
    public void Send(Packet pak)
    {
        if (IsWebSocketConnect())
            _client!.SendPacket(pak);
    }

    public static void OnPacket(string message)
    {
        var reply = new ProtocolMessage(message);
        var error = reply.Error;
        // The error's code goes first, so that a refused gift code still reaches the receiver,
        // together with its error.
        if ((error?.transcode ?? reply._transcode) == GiftCodeReply && RecordJson.Read<exchangeResponse>(reply._content) is { } gift)
            NetReceiver.Instance.DogReceive_CDKFind(GiftCodeReply, gift, error);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Enabled = HasServer;
        if (Enabled)
            _client = new() { ActConnectUpdate = _ConnectUpdate };
    }

    protected override void OnFirstFrame()
    {
        WaitConnect();
        StartRoutine(_WaitFirstLogin());
    }

    protected override void OnFrame()
    {
        _client?.LoopCheck();
        // Asked after LoopCheck, which must run on a dead line too, since it is what dials.
        if (_client is not { IsConnet: true })
            return;
        _client.OnSend();
        _client.OnReceive(_receiveJudge);
    }

    protected override void OnFocus(bool gained) => _client?.IsPlaying = gained;
    protected override void OnPause(bool paused) => OnFocus(!paused);
    protected override void OnQuit() => OnDestroyed();

    protected override void OnDestroyed()
    {
        // Hangs up while _client is still set, and that reports NotConnect. A second call, after
        // OnQuit, finds null and does nothing.
        _client?.DisConnect();
        _client = null;
    }

    void _ConnectUpdate(bool isConnect)
    {
        // Each dial hangs up first and reports false; Connecting outlasts that, and only Connected
        // falls back to NotConnect.
        if (isConnect || _connectState == Connection_States.Connected)
            _connectState = isConnect ? Connection_States.Connected : Connection_States.NotConnect;
    }

    Steps _WaitFirstLogin()
    {
        yield return Until(IsUserLoginend);
        yield return Seconds(ClientInfoAfter);
        NetSender.Instance.Send_ClientInfo();
    }
}
