/// <summary>Puts the clients in place that are there from the first frame. One that has no address is left out, or never speaks.</summary>
public static class OnlineServices
{
    public static void Build(Node boot)
    {
        boot.Add<GoUtil>();
        if (GoUtil.HasAddress(GoProtocol.reg))
            boot.Add<Regist>();
        boot.Add<GameEntryTime.Ticker>();
        Resources.Make("UI/Common/GameStartNotice", UiRoot.Current.Node);
        boot.Add(new GoNoticeHttp { m_ScrollNotice = Resources.Make("UI/Common/ViewTiny_ScrollNotice", UiRoot.Current.Node).Get<ViewTiny_ScrollNotice>() });
    }

    /// <summary>Those that begin with the load chain.</summary>
    public static void Load(Node evt)
    {
        HttpActivityVok._instance.AndroidRequest(BuildManager.GetChannel(), BuildManager.GetVersion(), city: "0");
        evt.Add<NetManager>();
        evt.Add<NetWorkManage>();
        evt.Add<RequieServerListManager>();
        evt.Add<UpdateServerTime>();
        if (DataCollect.IsWanted)
            evt.Add<DataCollect>();
        if (DeZori.Daddy && GoUtil.HasAddress(GoProtocol.rank))
            evt.Add<RankCtrl>();
        if (!DeZori.Daddy || !GoUtil.HasAddress(GoProtocol.social))
            return;
        evt.Add<SocialCtrl>();
        evt.Add<FriendCtrl>();
    }
}
