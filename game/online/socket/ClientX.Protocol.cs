/// <summary>
/// Carries a fresh line from binding to login and then passes messages on. Opening the line starts
/// DoBinding, an "Ok" leads to DoLogin, and a good login reply lets OnReceive hand later messages
/// to its caller. Both directions go through bounded queues, which OnSend and OnReceive empty by
/// one frame a call. Hanging up sets the state back to ProtocolStateInvalid, in which received
/// frames are taken out and ignored.
/// </summary>
public enum ProtocolState { ProtocolStateBinding, ProtocolStateBinded, ProtocolUserLogin, ProtocolStateInvalid }

// What is said on a line that stands: the binding, the login, and then the game's own messages.
public sealed partial class ClientX
{
    /// <summary>
    /// The player's id is the server's id plus this: a userId of 1000 gives 19921606.
    /// </summary>
    const long PlayerIdOffset = 19920606;

    public readonly string _strDeviceId = EventManagerNet.Instance.deviceId;

    readonly Queue<Packet> _queueReq = [], _queueRes = [];

    public ProtocolState _protocolState { get; private set; } = ProtocolState.ProtocolStateInvalid;
    public string _strToken { get; private set; } = "";
    public long m_iServerId { get; private set; } = -1;
    public long m_iPalyerId { get; private set; } = -1;

    public bool IsLogin() => _protocolState == ProtocolState.ProtocolUserLogin;

    public void SendPacket(Packet pak) => Keep(_queueReq, pak);

    /// <summary>Writes the oldest frame that waits.</summary>
    public void OnSend()
    {
        if (!_queueReq.TryDequeue(out var frame))
            return;
        // Enciphering waits until now and replaces SendData with the whole frame, so each frame
        // may pass here only once. A null SendData means it failed, and the frame is dropped.
        frame.ParseSend(_strDesKey);
        if (frame.SendData != null)
            _webSocket?.Send(frame.SendData);
    }

    /// <summary>Deals with the oldest frame that has come.</summary>
    /// <param name="actJudge">Takes the messages that come after the login.</param>
    public void OnReceive(ActionGeneric<string> actJudge)
    {
        if (!_queueRes.TryDequeue(out var frame) || !frame.ParseReceive(_strDesKey))
            return;
        switch (_protocolState, frame.packetType)
        {
            // Must stand before the next case, which takes everything else that comes while
            // binding as a refusal.
            case (ProtocolState.ProtocolStateBinding, PacketType.PacketTypeBinding) when frame.strMessage == "Ok":
                DoLogin();
                break;
            case (ProtocolState.ProtocolStateBinding, _):
                _protocolState = ProtocolState.ProtocolStateInvalid;
                Journal.Write("Binding Failed,Can't process further.", Severity.Warning);
                break;
            // A reply with an error matches no case and leaves the state at Binded; in fast mode
            // the login timer then drops the line.
            case (ProtocolState.ProtocolStateBinded, PacketType.PacketTypeSync) when new ProtocolMessage(frame.strMessage) is { Error: null } reply:
                onLoginOk(reply);
                break;
            case (ProtocolState.ProtocolUserLogin, PacketType.PacketTypeSync):
                actJudge(frame.strMessage);
                break;
        }
    }

    static void Keep(Queue<Packet> queue, Packet frame)
    {
        queue.Enqueue(frame);
        // A full queue loses its oldest frame, not the new one.
        if (queue.Count > GoUtil.MostUnsent)
            queue.Dequeue();
    }

    void _onMessage(byte[] data) => Keep(_queueRes, Packet.ReadyReceive(data));

    void DoBinding()
    {
        // What the last line has left unread would be taken for a refusal, and this one would never log in.
        _queueRes.Clear();
        Begin(ProtocolState.ProtocolStateBinding, Packet.BuildBinding(_strDeviceId, _strDesKey));
    }

    void DoLogin() => Begin(ProtocolState.ProtocolStateBinded, Packet.BuildLogin(_strDeviceId, EventManagerNet.Instance.GetChannelId));

    void Begin(ProtocolState state, Packet request)
    {
        _protocolState = state;
        SendPacket(request);
        // Restarts the timer, so in fast mode the binding and the login have three seconds each.
        if (_bRatioOnMax)
            _NextState(NetLoopCheckState.WaitLogin);
    }

    void onLoginOk(ProtocolMessage message)
    {
        var reply = RecordJson.Read<PU0001Response>(message._content);
        if (reply == null)
        {
            Journal.Write("[A]ws.Login ex:the reply cannot be read", Severity.Warning);
            // The next tick of the timer then dials again, whereas a refused login leaves the line
            // standing.
            IsConnet = false;
        }
        else if (reply.state != 1)
            _strToken = "Invalid";
        else
        {
            (_protocolState, _strToken) = (ProtocolState.ProtocolUserLogin, message._token!);
            (m_iServerId, m_iPalyerId) = (reply.userId, reply.userId + PlayerIdOffset);
            // Comes last, so that listeners already find the state, token and ids in place.
            EventManager.Notify("loginOk", true);
        }
    }
}
