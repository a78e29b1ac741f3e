/// <summary>The game's requests over the socket. While nobody is logged in, nothing is sent.</summary>
public sealed class NetSender : SingletonClass<NetSender>
{
    public bool _CheckNetError(string strCode, bool bPrompt)
    {
        // True means that the request must not go out. Alive is asked first, so a manager that has
        // gone is not asked for its login.
        if (NetManager.Instance.Alive && NetManager.Instance.IsUserLoginend())
            return false;
        Journal.Write($"{strCode}: not logged in");
        if (bPrompt)
            CommonUIReminder.ShowCommonMark("网络连接异常");
        return true;
    }

    public void Send_ClientInfo() => Send("PS0002", Packet.Build_ClientInfo());
    public void Send_CDKFind(string strCode) => Send(nameof(Send_CDKFind), Packet.Build_CDKFind(strCode));
    public void Send_CDKUse(string strCode, int iGiftId) => Send(nameof(Send_CDKUse), Packet.Build_CDKUse(strCode, iGiftId));

    void Send(string what, Packet frame)
    {
        // The frame is already built when this check drops it. NetManager.Send then checks the
        // line itself, and drops without a word.
        if (!_CheckNetError(what, bPrompt: false))
            NetManager.Instance.Send(frame);
    }
}
