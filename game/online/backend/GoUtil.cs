/// <summary>The client of the studio's back end. Whoever asks for something that the edition has no address for hears "failed" a step later.</summary>
public sealed partial class GoUtil : SingletonComponent<GoUtil>
{
    /// <summary>The reply of a request that has left and was not answered. One that has surely never arrived has no reply at all.</summary>
    public const string Timeout = "timeout";
    /// <summary>Of records that wait to be sent, the newest so many are kept.</summary>
    public const int MostUnsent = 100;
    const float DrainSeconds = 10, TrustSeconds = 10, ProbeSeconds = 5, OfflineSeconds = 9;

    readonly Queue<GoSendArg> _dataQueue = [];
    bool _bNetOK = true;
    double _fNetOkTime;

    public static int UID => Regist.UID;
    public static bool REGOK => UID > 0;
    public static int PAYID => HttpPaymentCtrl.PayId;
    /// <summary>Down from a transport error until a probe gets through; meanwhile only the time is asked for.</summary>
    public static bool NETOK => Instance.Alive && Instance._bNetOK;

    static int PlayerLevel => Player?.m_nLevel ?? 0;

    public static bool HasAddress(GoProtocol protocol) => AddressOf(protocol) != "";

    public static Go.Player Get_PlayerInfo() => new()
    {
        UID = UID,
        Name = UserInfo.SetData.m_strName,
        Avatar = UserInfo.SetData.m_strAvatar,
        Level = PlayerLevel,
        BookC = Player?.m_listRecord.Count ?? 0,
    };

    /// <summary>Waits until the player has a user id.</summary>
    public static void TrySend(GoSendArg arg)
    {
        if (REGOK || !HasAddress(arg.p))
            UnCheckSend(arg);
        else if (!HasAddress(GoProtocol.reg))
            Refuse(arg);
        else
            Instance.Hold(arg);
    }

    public static void UnCheckSend(GoSendArg arg)
    {
        if (!HasAddress(arg.p))
            Refuse(arg);
        else if (NETOK || arg.p == GoProtocol.gettime)
            Send(arg);
        else
        {
            Note($"net lost:{arg.code}");
            Refuse(arg);
        }
    }

    /// <summary>Never with a body or a reply: they name the device and the user.</summary>
    public static void Note(string text)
    {
        if (Log.GO)
            Journal.Write(text);
    }

    protected override void OnFirstFrame()
    {
        if (!Enum.GetValues<GoProtocol>().Any(HasAddress))
            return;
        StartRoutine(_NetNetNet());
        StartRoutine(Drain());
    }

    static string AddressOf(GoProtocol protocol) => protocol switch
    {
        GoProtocol.social => Edition.Current.addresses.social,
        GoProtocol.rank => Edition.Current.addresses.rank,
        GoProtocol.reg => Edition.Current.addresses.reg,
        GoProtocol.dc or GoProtocol.gettime => Edition.Current.addresses.dataCollect,
        GoProtocol.giftInfo => Edition.Current.addresses.giftStatis,
        GoProtocol.gameEntry => Edition.Current.addresses.gameEntry,
        _ => "",
    };

    static void Refuse(GoSendArg arg)
    {
        if (arg.actEndJudge is { } hear)
            Errands.NextStep(() => hear(false, null));
    }

    static void Send(GoSendArg arg)
    {
        // The caller may use its request again.
        var (protocol, hear, address) = (arg.p, arg.actEndJudge, AddressOf(arg.p));
        Note($"Go:{protocol}-{arg.code} req");
        if (protocol == GoProtocol.gettime)
            Web.Get(address, Answer);
        else
            Web.Post(address, Web.Json($"{arg.code}={RecordJson.Write(arg.o)}"), Answer);

        void Answer(bool arrived, string text)
        {
            Note(arrived ? $"wwwOK.{protocol}" : $"send error:{text} url:{Address.ForLog(address)}");
            Instance._bNetOK &= arrived;
            var (ok, reply) = arrived ? Judge(protocol, text) : (false, text == Web.NotSent ? null : Timeout);
            hear?.Invoke(ok, reply);
        }
    }

    static (bool Ok, string? Reply) Judge(GoProtocol protocol, string text) => protocol switch
    {
        GoProtocol.dc => (text == "ok", null),
        GoProtocol.giftInfo => (false, null),
        GoProtocol.gettime => ReadServerTime(text) is { } date ? (true, date) : (false, null),
        _ => (true, text),
    };

    void Hold(GoSendArg arg)
    {
        Note($"reg lost:{arg.code}");
        Note($"waitReg.DataInQueue.:{arg.code}");
        _dataQueue.Enqueue(arg);
        if (_dataQueue.Count > MostUnsent)
            Refuse(_dataQueue.Dequeue());
    }

    Steps Drain()
    {
        while (true)
        {
            yield return RealSeconds(DrainSeconds);
            if (!_bNetOK || !REGOK)
                continue;
            while (_dataQueue.TryDequeue(out var oldest))
            {
                TrySend(oldest);
                yield return NextFrame;
            }
        }
    }

    /// <summary>The watchdog: probes the back end for as long as the network counts as down.</summary>
    Steps _NetNetNet()
    {
        while (true)
        {
            yield return NextFrame;
            if (_bNetOK)
                continue;
            if (Clock.RealTime - _fNetOkTime < TrustSeconds)
                yield return RealSeconds(TrustSeconds);
            bool reachable = Device.HasNetwork();
            if (reachable)
                Probe();
            yield return RealSeconds(reachable ? ProbeSeconds : OfflineSeconds);
        }
    }

    void Probe()
    {
        // With no clock to ask, the next request has to find out.
        if (!HasServerClock)
            Recover();
        else
            AskTime(time =>
            {
                _strCacheServerTime.Text = time;
                Recover();
            });
    }

    void Recover() => (_bNetOK, _fNetOkTime) = (true, Clock.RealTime);
}
