/*
 * Sends requests to the friends' service, judges the replies and hands good ones on. GoGoGo builds
 * the request and passes what comes back to Receive. For a good reply Receive first tells the
 * caller's actJudge and then raises OnDataRefresh; actEnd follows. LogIn starts on the first
 * frame, waits until the player's data and registration are ready, and sets SocialOK when the
 * login succeeds.
 */
using static Go.Social;

/// <summary>The client of the friends' service. Every good reply holds the whole list.</summary>
public sealed class SocialCtrl : SingletonComponent<SocialCtrl>
{
    /// <summary>
    /// The three outcomes that actJudge can hear. Success is also the JudgeState of a good reply;
    /// the negative two are made here.
    /// </summary>
    public const int Success = 1, TimedOut = -1, Unsent = -2;

    static readonly Dictionary<int, string> errors = new()
    {
        [3] = "体力已经赠送",
        [4] = "体力领取失败",
        [5] = "好友数量达到上限",
        [6] = "找不到这个玩家",
        [7] = "对方的好友已满",
        [8] = "申请失败",
        [10] = "您已收到对方的申请",
        [20] = "无法添加自己为好友",
        [21] = "您的好友数量已满",
        [22] = "对方的好友数量已满",
        [23] = "对方已经是你的好友",
        [24] = "已经收到对方的申请",
        [25] = "未能找到这个玩家",
        [31] = "无法继续赠送",
        [32] = "对方尚未赠送",
        [33] = "无法继续领取",
        [39] = "赠送失败",
        [98] = "用户信息校验失败",
        [99] = "数据解析失败",
    };

    /// <summary>The first login has succeeded.</summary>
    public static bool SocialOK { get; private set; }

    public event Action<ResGoCommon>? OnDataRefresh;

    /// <param name="actJudge">Hears the outcome; nothing of a refusal, or of a reply that makes no sense.</param>
    /// <param name="actEnd">Runs last, whatever the outcome.</param>
    public static void GoGoGo(string code, IEnumerable<long>? target, Action<int>? actJudge = null, Action? actEnd = null)
    {
        if (Instance == null)
            return;
        // An id listed twice is sent once; without Distinct, ToDictionary would throw.
        GoUtil.TrySend(new()
        {
            p = GoProtocol.social,
            code = code,
            o = new ReqGoCommon(GoUtil.Get_PlayerInfo(), target?.Distinct().ToDictionary(uid => $"{uid}", _ => 1), GoUtil.UID),
            actEndJudge = (ok, reply) =>
            {
                Instance.Receive(ok ? reply as string : null, actJudge);
                actEnd?.Invoke();
            },
        });
    }

    /// <summary>
    /// A code without an entry shows as its number and a colon.
    /// </summary>
    public static void JudgeCommonErrState(int state) => X.Msg($"{state}:{(errors.TryGetValue(state, out string? text) ? LocalizationFish.Get(text) : "")}", X.Red);

    protected override void OnFirstFrame() => StartRoutine(LogIn());

    static Steps LogIn()
    {
        yield return Until(() => UserInfo.LoadEnd && GoUtil.REGOK);
        GoGoGo("login", null, state =>
        {
            if (state != Success)
                return;
            SocialOK = true;
            EventManager.Notify("socialok");
        });
    }

    /// <summary>
    /// The checks run in order: no reply, timeout, unreadable, refused, another player's UID. Only
    /// a reply that passes them all reaches the listeners, which keeps another account's list out
    /// of theirs. The first two outcomes are told to actJudge, the other three only to the player.
    /// </summary>
    void Receive(string? reply, Action<int>? actJudge)
    {
        if (reply == null)
            actJudge?.Invoke(Unsent);
        else if (reply == GoUtil.Timeout)
        {
            X.Msg("哎呀,超时啦", X.Red);
            actJudge?.Invoke(TimedOut);
        }
        else if (RecordJson.Read<ResGoCommon>(reply) is not { } res)
            Complain("social res parse err.");
        else if (res.JudgeState != Success)
            JudgeCommonErrState(res.JudgeState);
        else if (res.UID != GoUtil.UID)
            Complain("social res uid bupipei.");
        else
        {
            actJudge?.Invoke(Success);
            OnDataRefresh?.Invoke(res);
        }
    }

    /// <summary>It may be a network's login page in place of the answer.</summary>
    static void Complain(string note)
    {
        GoUtil.Note(note);
        X.Msg(Contest.NetError, X.Red);
    }
}
