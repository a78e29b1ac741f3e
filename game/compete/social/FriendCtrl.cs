/*
 * Holds the three lists behind the friends' screen and carries out what the player does to the
 * people in them. SocialCtrl raises OnDataRefresh with each good reply, and _DataRefresh rebuilds
 * the lists from it. Applying, giving and collecting change the local item at once and put the id
 * in a Batch, which sends it a little later. Waiting applications and gifts override the server's
 * state when the lists are rebuilt, and so does the mark that Preferences keeps of a collected
 * gift.
 */
using static Go.Social;

/// <summary>The player's friends, applicants and strangers worth asking, and what he does to them.</summary>
public sealed class FriendCtrl : SingletonComponent<FriendCtrl>
{
    public const int maxFriend = 20, GiftEnergy = 5;
    const float BatchSeconds = 1;

    readonly Batch applications = new("apply"), collected = new("getEnergy"), gifts = new("sendEnergy");

    public static int EDay { get; private set; }

    public List<FriendItemData> m_listFriendData { get; private set; } = [];
    public List<FriendItemData> m_listNewApplyData { get; private set; } = [];
    public List<RecommendsItemData> m_listRecommendsData { get; private set; } = [];

    /// <summary>Each friend can be given energy once a day.</summary>
    public int maxSendEnergy => m_listFriendData.Count;
    public int remainSendEnergy => m_listFriendData.Count(friend => friend.energySendState == FriendEnergyState.Nil);

    /// <summary>Taps on many rows become one request, a second after the last.</summary>
    sealed class Batch(string code)
    {
        readonly List<long> pending = [];
        double lastAdded;

        public bool Has(int uid) => pending.Contains(uid);

        public void Add(int uid)
        {
            // A second tap on the same player neither doubles the id nor puts off the sending.
            if (Has(uid))
                return;
            pending.Add(uid);
            lastAdded = Clock.RealTime;
            // One routine serves the whole batch. Taps on three players at 0, 0.6 and 1.2 seconds
            // go out together at about 2.2.
            if (pending.Count == 1)
                Instance.StartRoutine(SendSoon());
        }

        public void Send()
        {
            if (pending.Count > 0)
                SocialCtrl.GoGoGo(code, pending);
            // GoGoGo has copied the ids into its own dictionary by now, so clearing does not empty
            // the request.
            pending.Clear();
        }

        Steps SendSoon()
        {
            yield return Until(() => Clock.RealTime - lastAdded >= BatchSeconds);
            if (SingleView<ViewTiny_Friend>.IsLifeOn(needRunning: true))
                ViewMask.LockCircleTime(BatchSeconds);
            Send();
        }
    }

    /// <summary>Logs in, and opens the screen when that has worked.</summary>
    public static void TryShowFriend()
    {
        var spinner = new Spinner(giveUp: () => X.Msg(Contest.NetError, X.Red));
        // A refused reply does not reach the callback, so the last argument ends the spinner for
        // it. A timeout needs no message here, as SocialCtrl has shown one.
        SocialCtrl.GoGoGo("login", null, state =>
        {
            if (!spinner.End())
                return;
            // Show comes before this reply's lists are in place; _DataRefresh runs after it and
            // redraws the screen.
            if (state == SocialCtrl.Success)
                ViewTiny_Friend.Instance.Show();
            else if (state == SocialCtrl.Unsent)
                X.Msg(Contest.NetError, X.Red);
        }, () => spinner.End());
    }

    public void AddToApply(RecommendsItemData stranger)
    {
        applications.Add(stranger.UID);
        stranger.applyState = FriendRecommendApplyState.AlreadySend;
    }

    public void AddToSendEnergy(FriendItemData friend)
    {
        gifts.Add(friend.UID);
        friend.energySendState = FriendEnergyState.Sended;
    }

    /// <summary>Credits the gift at once, and saves it with its mark. False when today's has been collected before.</summary>
    public bool AddToGetEnergy(FriendItemData friend)
    {
        // Set even when nothing is credited, so the row shows the gift as taken.
        friend.energyGetState = FriendEnergyState.GetEnd;
        if (IsCollected(friend.UID))
            return false;
        // The mark and the energy belong together: energy saved without its mark could be
        // collected twice.
        Ledger.AsOne(() =>
        {
            Preferences.Set(MarkOf(friend.UID), EDay);
            MsgManager.Instance.AddEnergy("好友赠送", GiftEnergy);
        });
        collected.Add(friend.UID);
        return true;
    }

    // For whoever knows the players only by their ids.
    public void UpdateFriendEnergy_AlreadyGet(List<long> uids) =>
        m_listFriendData.FindAll(friend => uids.Contains(friend.UID)).ForEach(friend => friend.energyGetState = FriendEnergyState.GetEnd);
    public void UpdateFriendEnergy_SendMark(long uid) =>
        m_listFriendData.FindAll(friend => friend.UID == uid).ForEach(friend => friend.energySendState = FriendEnergyState.Sended);
    public void UpdateRecommendApply_SendMark(long uid) =>
        m_listRecommendsData.FindAll(stranger => stranger.UID == uid).ForEach(stranger => stranger.applyState = FriendRecommendApplyState.AlreadySend);

    protected override void OnFirstFrame() => SocialCtrl.Instance.OnDataRefresh += _DataRefresh;

    protected override void OnQuit()
    {
        // A batch may still be waiting for its second to pass, so it is sent now.
        foreach (var batch in (Batch[])[applications, collected, gifts])
            batch.Send();
    }

    static string MarkOf(int uid) => $"e_{uid}";

    /// <summary>
    /// The stored day must equal EDay: a mark of 212 blocks collecting on day 212 and no longer on
    /// day 213. Without a mark nothing counts as collected, whatever EDay is.
    /// </summary>
    static bool IsCollected(int uid) => Preferences.Has(MarkOf(uid)) && Preferences.GetInt(MarkOf(uid)) == EDay;

    void _DataRefresh(ResGoCommon res)
    {
        // Set first, since AsFriend compares the marks with it below.
        EDay = res.EDay;
        // Entries without a player are dropped here, which AsFriend and AsStranger rely on.
        var all = res.MyFriends?.Friends?.FindAll(one => one.PlayerInfo != null) ?? [];
        m_listNewApplyData = [.. all.Where(one => one.State == ResFriend.Applicant).Select(AsFriend)];
        m_listFriendData = [.. all.Where(one => one.State == ResFriend.Friend).Select(AsFriend).OrderByDescending(one => one.Level).ThenBy(one => one.UID)];
        // States 11 to 14 are strangers, apart from 2 for applicants and 5 for friends. Sorting by
        // state puts those who can still be asked, Nil, on top.
        m_listRecommendsData = [.. all.Where(one => Enum.IsDefined((FriendRecommendApplyState)one.State)).Select(AsStranger)
            .OrderBy(one => one.applyState).ThenBy(one => one.UID)];
        if (res.MyFriends?.Friends != null)
            _TryRefreshFriendView(isInit: false);
    }

    static void _TryRefreshFriendView(bool isInit)
    {
        if (SingleView<ViewTiny_Friend>.IsLifeOn(needRunning: false))
            ViewTiny_Friend.Instance.RefreshCurrView(isInit);
    }

    // What still waits in a batch is not known to the server, and must not be offered again.
    FriendItemData AsFriend(ResFriend one)
    {
        var friend = Copy<FriendItemData>(one.PlayerInfo!);
        friend.energyGetState = IsCollected(friend.UID) ? FriendEnergyState.GetEnd : (FriendEnergyState)one.GetEnergy;
        friend.energySendState = gifts.Has(friend.UID) ? FriendEnergyState.Sended : (FriendEnergyState)one.SendEnergy;
        return friend;
    }

    RecommendsItemData AsStranger(ResFriend one)
    {
        var stranger = Copy<RecommendsItemData>(one.PlayerInfo!);
        stranger.applyState = applications.Has(stranger.UID) ? FriendRecommendApplyState.AlreadySend : (FriendRecommendApplyState)one.State;
        return stranger;
    }

    static T Copy<T>(Go.Player player) where T : Go.Player, new() => new() { Avatar = player.Avatar, Level = player.Level, Name = player.Name, UID = player.UID };
}
