using System.Security.Cryptography;

public enum NetLoopCheckState { Nil, WaitLogin, Connect }

/// <summary>Keeps the connection to the game server: a slow timer connects, to each of two addresses twice in turn, and looks after a line that stands.</summary>
public sealed partial class ClientX
{
    public const float UsualPeriod = 1200, FastPeriod = 3;
    const float LoginPatience = 3;
    const int TriesAnAddress = 2;

    /// <summary>Told of every change of IsConnet.</summary>
    public ActionGeneric<bool>? ActConnectUpdate;

    readonly string _strDesKey = RandomNumberGenerator.GetString("0123456789ABCDEFGHIJKLMNOPQRSTUVWXYZ", RSAUtils.KeyLength);
    SocketLine? _webSocket;
    string address = "";
    bool _bRatioOnMax, _bUrlMain, connecting;
    int _iConnectCount, probes;
    NetLoopCheckState _eLoopCheck;
    float _fffTime, period = UsualPeriod;
    double nextTick;

    public bool IsConnet
    {
        get;
        set
        {
            field = value;
            ActConnectUpdate?.Invoke(value);
        }
    }

    /// <summary>In the background nothing connects.</summary>
    public bool IsPlaying { get; set; } = true;
    public bool _bLastPingResult { get; private set; }

    /// <summary>Once a frame.</summary>
    public void LoopCheck()
    {
        if (_eLoopCheck == NetLoopCheckState.WaitLogin)
            _WaitLogin();
        else if (_eLoopCheck == NetLoopCheckState.Connect)
            _Connect();
        if (Clock.RealTime < nextTick || connecting)
            return;
        nextTick = Clock.RealTime + period;
        _wsConnect();
    }

    /// <summary>In fast mode a line that is down, or has not logged in in time, is tried again within seconds.</summary>
    public void RatioChange(bool isMax)
    {
        _bRatioOnMax = isMax;
        if (!IsLogin())
            IsConnet = false;
        (nextTick, period) = (0, isMax ? FastPeriod : UsualPeriod);
    }

    public void EnhanceDisConnect()
    {
        IsConnet = false;
        (nextTick, period) = (0, FastPeriod);
    }

    public void TryConnect() => _NextState(NetLoopCheckState.Connect);

    /// <summary>For good.</summary>
    public void DisConnect()
    {
        IsPlaying = false;
        nextTick = double.PositiveInfinity;
        Hangup();
    }

    /// <summary>Asks whether the one or the other host can be reached at all.</summary>
    public void _doPing()
    {
        int probe = ++probes;
        string host = _bUrlMain ? Edition.Current.addresses.probeSub : Edition.Current.addresses.probeMain;
        (_bLastPingResult, _bUrlMain) = (false, !_bUrlMain);
        Device.Ping(host, there => _bLastPingResult |= there && probe == probes);
    }

    public void _stopPing() => probes++;

    void _wsConnect()
    {
        if (!IsPlaying)
            Journal.Write("pause wsConnect.");
        // The line pings by itself, and closes when no answer comes.
        else if (IsConnet)
            IsConnet = _webSocket!.IsOpen;
        else
            Dial(NextAddress());
    }

    string NextAddress()
    {
        if (address != "" && ++_iConnectCount < TriesAnAddress)
            return address;
        var (main, sub) = (Edition.Current.addresses.socketMain, Edition.Current.addresses.socketSub);
        address = main == "" || (_bUrlMain && sub != "") ? sub : main;
        (_iConnectCount, _bUrlMain) = (0, !_bUrlMain);
        return address;
    }

    void Dial(string server)
    {
        Hangup();
        SocketLine? line = null;
        line = _webSocket = new(server)
        {
            Opened = _onOpen,
            Received = _onMessage,
            // A line that was given up tells its end when the next one stands already.
            Closed = _ =>
            {
                if (line == _webSocket)
                    Hangup();
            },
        };
        connecting = true;
        line.Connect();
    }

    void Hangup()
    {
        _webSocket?.Close();
        _webSocket = null;
        IsConnet = connecting = false;
        _protocolState = ProtocolState.ProtocolStateInvalid;
    }

    void _onOpen()
    {
        (IsConnet, connecting) = (true, false);
        DoBinding();
    }

    void _NextState(NetLoopCheckState state) => (_eLoopCheck, _fffTime) = (state, 0);

    void _WaitLogin()
    {
        if ((_fffTime += Clock.Delta) > LoginPatience || IsLogin())
            _NextState(!IsLogin() && _bRatioOnMax ? NetLoopCheckState.Connect : NetLoopCheckState.Nil);
    }

    void _Connect()
    {
        IsConnet = false;
        _NextState(NetLoopCheckState.Nil);
    }
}
