using System.Text;

public enum PacketType : byte { PacketTypeAsync = 0, PacketTypeSync = 49, PacketTypeBinding = 50, PacketTypePing = 51, PacketInvalid = 4 }

public enum EncryptType : byte { EncryptTypeNo = 48, EncryptTypeYes = 49 }

/// <summary>One frame of the game server's socket: a byte for its type, a byte that says whether it is enciphered, and the payload.</summary>
public sealed class Packet
{
    const int HeadLength = 2;

    public EncryptType entryptType = NetManager.IsEncrypt;
    public PacketType packetType;
    public byte[] ReceiveData = [];
    /// <summary>The payload, and after ParseSend the whole frame. None when it could not be enciphered.</summary>
    public byte[]? SendData;
    /// <summary>Empty when the frame cannot be read.</summary>
    public string strMessage = "";

    bool IsEnciphered => entryptType == EncryptType.EncryptTypeYes;

    /// <summary>Hands the server the key of all later frames.</summary>
    public static Packet BuildBinding(string strDeviceId, string strDesKey)
    {
        var frame = new Packet { packetType = PacketType.PacketTypeBinding };
        byte[] plain = Encoding.UTF8.GetBytes($"{strDeviceId}~{strDesKey}");
        frame.SendData = frame.IsEnciphered ? RSAUtils.Encryption(plain) : plain;
        return frame;
    }

    public static Packet BuildLogin(string strDeviceId, int iChannelId) => ReBuild("PU0001", new PU0001Request(iChannelId, strDeviceId));
    public static Packet Build_ClientInfo() => ReBuild("PS0002", new CheckVer(CheckVersion.ApkVersion));
    public static Packet Build_CDKFind(string strValue) => ReBuild("PEC0001", new exchangeRequest(strValue));
    public static Packet Build_CDKUse(string strCode, int iGiftId) => ReBuild("PEC0002", new ConfirmRequest(strCode, iGiftId));
    public static Packet Build_GetServerTime() => ReBuild("PU0013", new PU0013Request());
    public static Packet Build_ActivityListRequest() => ReBuild("PA0001", new PA0001Request());

    public static Packet ReBuild(string reqCode, VemuRequest request)
    {
        // A typed ampersand would split the message.
        string content = RecordJson.Write(request).Replace("&", @"\u0026");
        byte[] message = Encoding.UTF8.GetBytes(new ProtocolMessage(reqCode, content, token: "").Message);
        return new() { packetType = PacketType.PacketTypeSync, SendData = message };
    }

    public static Packet ReadyReceive(byte[] data) => new() { ReceiveData = data };

    public void ParseSend(string desKey)
    {
        if (SendData is not { } payload)
            return;
        if (IsEnciphered && packetType != PacketType.PacketTypeBinding)
            payload = RSAUtils.DesEncryption(payload, desKey);
        SendData = [(byte)packetType, (byte)entryptType, .. payload];
    }

    /// <returns>False when it is too short to be a frame.</returns>
    public bool ParseReceive(string desKey)
    {
        if (ReceiveData.Length < HeadLength)
            return false;
        (packetType, entryptType) = ((PacketType)ReceiveData[0], (EncryptType)ReceiveData[1]);
        byte[] payload = ReceiveData[HeadLength..];
        strMessage = Encoding.UTF8.GetString(IsEnciphered ? RSAUtils.DesDecryption(payload, desKey) ?? [] : payload);
        return true;
    }
}
